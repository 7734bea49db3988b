namespace Brackenloft.Hotels;

/// <summary>Housekeeping, restaurant and lobby bar: not built, at work, or standing idle for want of staff or repair.</summary>
public static class DepartmentStatus
{
    public const int None = 0, Working = 1, Idle = 2;
}
