namespace Brackenloft.Hotels;

/// <summary>The moment up to which the hotel has been lived through. It stands still while the manager is away.</summary>
public static class HotelClock
{
    public static void SetToWorld(gameMaster gm)
    {
        (gm.dYear, gm.dMonth, gm.dDay) = (gm.year, gm.month, gm.day);
        (gm.dWeekday, gm.dHour, gm.dMinute) = (gm.weekday, gm.hour, gm.minute);
    }

    /// <summary>False in old saves whose hotel never had a clock; what they owe it was counted before the hiring.</summary>
    public static bool IsSet(gameMaster gm) =>
        gm.dYear is > 0 and < 9_000 && gm.dMonth is >= 1 and <= 12
        && gm.dDay >= 1 && gm.dDay <= DateTime.DaysInMonth(gm.dYear, gm.dMonth) && gm.dWeekday is >= 1 and <= 7
        // Hours and minutes may wait to be carried, but not for years
        && gm.dHour is >= 0 and < 1_000 && gm.dMinute is >= 0 and < 100_000;

    public static void Advance(gameMaster gm, int minutes)
    {
        var today = new DateTime(gm.dYear, gm.dMonth, gm.dDay);
        var now = today.AddHours(gm.dHour).AddMinutes(gm.dMinute + minutes);
        var midnights = (now.Date - today).Days;
        (gm.dYear, gm.dMonth, gm.dDay, gm.dHour, gm.dMinute) = (now.Year, now.Month, now.Day, now.Hour, now.Minute);
        gm.dWeekday = (gm.dWeekday - 1 + midnights) % 7 + 1;
    }

    /// <summary>When the last minutes of the world's clock began. Inside an action that clock runs on without being carried.</summary>
    public static (int Hour, int Day, int Weekday, int Month) Before(gameMaster gm, int minutes)
    {
        var today = new DateTime(gm.year, gm.month, gm.day);
        var then = today.AddHours(gm.hour).AddMinutes(gm.minute - minutes);
        var midnights = (then.Date - today).Days;
        return (then.Hour, then.Day, ((gm.weekday - 1 + midnights) % 7 + 7) % 7 + 1, then.Month);
    }
}
