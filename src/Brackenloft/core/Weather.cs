namespace Brackenloft;

/// <summary>What falls in the coming hour, and how warm it is.</summary>
public static class Weather
{
    /// <summary>It falls when a roll up to <paramref name="Days"/> is at most <paramref name="Wet"/>.</summary>
    readonly record struct Month(int Days, int Wet, bool Snows, int Coldest, int Warmest);

    static readonly Month[] Months = [
        new(31, 9, true, -25, 4),
        new(28, 7, true, -25, 6),
        new(31, 10, false, -15, 12),
        new(30, 13, false, -1, 10),
        new(31, 16, false, 7, 20),
        new(30, 18, false, 11, 25),
        new(31, 17, false, 14, 35),
        new(31, 17, false, 13, 32),
        new(30, 20, false, 6, 20),
        new(31, 20, false, 1, 12),
        new(30, 16, true, -12, 4),
        new(31, 10, true, -30, -2),
    ];

    public static void Change(gameMaster gm, Screen screen, IDice dice)
    {
        if (gm.month is < 1 or > 12) return;
        var month = Months[gm.month - 1];
        screen.Rain = screen.Snow = 0;
        if (dice.Roll(1, month.Days) <= month.Wet)
        {
            if (month.Snows) screen.Snow = dice.Roll(100, 1999);
            else screen.Rain = dice.Roll(0, 9999);
        }
        gm.temperature = Math.Clamp(gm.temperature + dice.Roll(-3, 3), month.Coldest, month.Warmest);
    }
}
