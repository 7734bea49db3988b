namespace Brackenloft.Hotels;

/// <summary>Work that a firm can do for the hotel, at three levels.</summary>
/// <param name="Page">The page of the department.</param>
/// <param name="HasOwn">The hotel does it itself, so no contract can be signed.</param>
/// <param name="Signed">The text for the first level; those for the other two follow.</param>
/// <param name="Ended">None if the contract simply goes from the page.</param>
public sealed record Contract(string Page, Field Level, Predicate<HotelModel> HasOwn, int Signed, int Refused, int? Ended, int MinutesToEnd = 15)
{
    public const int MinutesToSign = 15;

    public static readonly Contract
        Cleaning = new("management_hk", h => ref h.hk.outsource, h => h.hk.status == DepartmentStatus.Working, 132, 135, 136, MinutesToEnd: 5),
        Maintenance = new("management_en", h => ref h.engineering.outsource, h => h.engineering.engineers != 0, 227, 231, null),
        Guards = new("management_sec", h => ref h.security.chop, h => h.security.officers != 0, 235, 239, 238);

    /// <returns>The text that tells how it went.</returns>
    public int Sign(HotelModel hotel, int level)
    {
        if (HasOwn(hotel)) return Refused;
        Level(hotel) = level;
        return Signed + level - 1;
    }
}
