namespace Brackenloft.Hotels;

/// <summary>Sums that a long and rich game could push past 32 bits stop at the edge instead of changing their sign.</summary>
public static class Saturated
{
    public static int Int(long value) => (int)Math.Clamp(value, int.MinValue, int.MaxValue);
}
