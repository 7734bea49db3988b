namespace Brackenloft;

/// <summary>Carries the minutes that actions have added into hours, days, weeks, months and years, with what hangs on each.</summary>
public sealed class Calendar(gameMaster gm, Screen screen, IDice dice)
{
    /// <summary>Carries the clock over once. Without elapsed minutes it changes nothing.</summary>
    /// <returns>Whether a new week has begun.</returns>
    public bool Carry()
    {
        CarryMinutes();
        CarryHours();
        var isNewWeek = CarryWeek();
        BarJob.SetDayKind(gm);
        CarryMonth();

        gm.weekend = gm.weekday > 5;
        gm.nighttime = gm.hour is > 19 or < 7;
        if (gm.year >= 2016) gm.visYear = (gm.year - 2016) % 4 == 0;
        return isNewWeek;
    }

    void CarryMinutes()
    {
        if (gm.minute < 60) return;
        gm.hour += gm.minute / 60;
        gm.minute %= 60;
        if (gm.weather < 18) Weather.Change(gm, screen, dice);
    }

    void CarryHours()
    {
        if (gm.hour < 24) return;
        var days = gm.hour / 24;
        gm.hour %= 24;
        gm.day += days;
        gm.weekday += days;

        if (gm.qOwl_02 == MannersStage.ShiftsWorked && gm.owlBK != null) gm.owlBK[6] = 0;
        // Banks keep Tuesday to Friday: the change into Monday still counts as day 8 here.
        var ratesMove = gm.weekday <= 5;
        if (ratesMove) WalkRates();
        if (gm.work_cycle == 0) return;
        if (ratesMove) WalkRates();
        BarJob.NextDay(gm);
    }

    void WalkRates()
    {
        var (euroWay, dollarWay) = (dice.Roll(1, 3), dice.Roll(1, 3));
        var (euroStep, dollarStep) = (dice.Roll(0, 4), dice.Roll(0, 4));
        gm.costEuro = Math.Max(gm.costEuro + Sign(euroWay) * euroStep, 3);
        gm.costDollars = Math.Max(gm.costDollars + Sign(dollarWay) * dollarStep, 2);

        static int Sign(int way) => way switch { 1 => 1, 2 => -1, _ => 0 };
    }

    bool CarryWeek()
    {
        if (gm.weekday < 8) return false;
        gm.weekday = (gm.weekday - 1) % 7 + 1;
        world.playerStats(gm);
        return true;
    }

    /// <summary>At most one month a step; the next step carries the rest.</summary>
    void CarryMonth()
    {
        var length = gm.month switch
        {
            2 => gm.visYear ? 29 : 28,
            4 or 6 or 9 or 11 => 30,
            _ => 31,
        };
        if (gm.day <= length) return;
        gm.day -= length;
        gm.month += 1;
        if (gm.month <= 12) return;
        gm.month = 1;
        gm.year += 1;
    }
}
