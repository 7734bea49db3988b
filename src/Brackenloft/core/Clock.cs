namespace Brackenloft;

/// <summary>Stretches of time, in minutes.</summary>
public static class Clock
{
    public const int Day = 24 * 60;
}
