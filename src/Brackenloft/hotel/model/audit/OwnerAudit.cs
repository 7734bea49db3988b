namespace Brackenloft.Hotels;

/// <summary>The owner looks at the cash and at what he is owed.</summary>
static class OwnerAudit
{
    public static bool KeepsManager(HotelModel hotel)
    {
        var dolphin = hotel.dolphin;
        var mood = dolphin.vovanMood;
        if (dolphin.money < 0) mood -= 10;
        // Nothing sets what he got last month, so in a new hotel it is 0 and any debt counts double
        if (dolphin.vovanDebt > dolphin.vovanMoneyPrevMonth) mood -= 2;
        else if (dolphin.vovanDebt > 0) mood--;
        else if (mood != 0) mood += 2;

        dolphin.vovanMood = Math.Clamp(mood, 0, 100);
        if (dolphin.vovanMood == 0) return false;
        dolphin.age++;
        return true;
    }
}
