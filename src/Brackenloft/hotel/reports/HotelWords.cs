namespace Brackenloft.Hotels;

/// <summary>Turns the hotel's figures into words.</summary>
public sealed class HotelWords(HotelModel hotel, ServiceLines serv)
{
    /// <summary>Best to worst; the last one is for things that no longer work.</summary>
    const int Conditions = 32, RoomConditions = 71, HotelRatings = 144, RestaurantRatings = 554, ManagerRatings = 155;

    public string JobTitle(int duty) => duty is >= Duty.Admin and <= Duty.Hr ? serv[TitleOf(duty)] : "";

    /// <summary>A post's title is followed by its eleven level words.</summary>
    static int TitleOf(int duty) => 166 + 12 * (duty - 1);

    public string level_text(int duty, int level)
    {
        if (duty is < Duty.Admin or > Duty.Hr) return "";
        var word = level is >= 0 and <= 10 ? serv[TitleOf(duty) + 1 + level] : "";
        return $"{word} ({level})";
    }

    /// <summary>A duration in years of 360 days, months of 30, days and hours. Days are always told, years and months when there are any.</summary>
    public string time_converter(int minutes)
    {
        const int day = Clock.Day, month = 30 * day, year = 12 * month;
        var text = "";
        if (minutes >= year) text += $"{Words.Join(serv[382], $"{minutes / year}")} | ";
        if (minutes >= month) text += $"{Words.Join(serv[383], $"{minutes % year / month}")} | ";
        return $"{text}{Words.Join(serv[384], $"{Math.Max(0, minutes % month / day)}")} | {Words.Join(serv[385], $"{minutes % day / 60}")}";
    }

    /// <summary>Five even steps of the nominal health, and 5 for what is worn out.</summary>
    public static int ConditionStep(int health, int nominal) => health <= 0 ? 5 : 4 - (int)Math.Min(4, 5L * (health - 1) / nominal);

    public string Condition(int health, int nominal) => Colored(Conditions, ConditionStep(health, nominal));

    /// <summary>Trolleys and vacuum cleaners wear by a scale of their own.</summary>
    public string HouseholdCondition(int health) => Colored(Conditions, Bands.Index(health, 105_001, 80_001, 55_001, 30_001, 1));

    public string Condition(Room room) =>
        room.category == 0 ? "" : Colored(RoomConditions, ConditionStep(room.health, RoomCategory.Of(room).NominalHealth));

    string Colored(int first, int step) => Toned(serv[first + step], isBad: step == 5, isPoor: step >= 3);

    static string Toned(string word, bool isBad, bool isPoor) => isBad ? $"<bad>{word}</bad>" : isPoor ? $"<warn>{word}</warn>" : word;

    public string rating_hotel() => Rating(HotelRatings, hotel.dolphin.rating);

    public string rating_player() => Rating(ManagerRatings, hotel.dolphin.yourRate);

    string Rating(int first, int rating)
    {
        var step = Math.Clamp(10 - (rating + 49) / 100, 0, 10);
        return Toned(serv[first + step], isBad: step >= 8, isPoor: step >= 6);
    }

    public string rating_rest() =>
        serv[RestaurantRatings + Bands.Index(hotel.fb.restRate, 2_950, 2_800, 2_500, 2_000, 1_500, 1_000, 500, 300, 200, 50)];

    /// <summary>The owner's mood. One of the lines between is nobody's.</summary>
    public string OwnersMood => serv[Bands.Pick(hotel.dolphin.vovanMood, (91, 507), (61, 508), (31, 509), (0, 511))];

    /// <summary>Half the usual price to double; null for a level that does not exist.</summary>
    public string? Price(int level) => level is >= 1 and <= 5 ? serv[96 - level] : null;

    /// <summary>None, or one of three levels whose words begin with <paramref name="first"/>.</summary>
    public string? Contract(int level, int first) => level switch { 0 => serv[15], >= 1 and <= 3 => serv[first + level - 1], _ => null };
}
