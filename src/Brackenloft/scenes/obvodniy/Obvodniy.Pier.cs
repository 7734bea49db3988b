namespace Brackenloft.Scenes;

// The pier: an hour a cast. Half the time there is a pendant on the hook, and what is worth more comes to agile hands.
public sealed partial class Obvodniy
{
    /// <summary>What hangs on the hook after an hour, and what of it is kept.</summary>
    /// <param name="Hours">When it takes longer. Whole hours leave the weather as it is.</param>
    sealed record Catch(int Entry, Action<gameMaster>? Keep = null, int Hours = 0);

    const int BestRoll = 1200;

    static readonly (long From, Catch Catch)[] Catches = [
        (1291, new(16, gm => gm.oldcoin += 1)),
        (1271, new(13, gm => gm.muskeet += 1)),
        (1231, new(14, gm => gm.saber += 1)),
        (1161, new(12, gm => gm.goldchain += 1)),
        (1061, new(15, gm => gm.statue += 1)),
        (461, new(11, gm => gm.kulon += 1)),
        (446, new(18)),
        (431, new(17)),
        (391, new(10)),
        (351, new(9)),
        (301, new(8)),
        (201, new(7, Hours: 2)),
        (int.MinValue, new(6)),
    ];

    /// <summary>Go to the pier.</summary>
    void press009a004()
    {
        Proceed(5, 3, press009a005, press009a006);
        Checks();
    }

    /// <summary>Cast the line.</summary>
    void press009a005()
    {
        if (gm.udochka)
        {
            var found = Bands.Pick(Roll(1, BestRoll) + gm.parAgility, Catches);
            if (found.Hours > 0) SpendHours(found.Hours);
            else Spend(60);
            found.Keep?.Invoke(gm);
            Show(found.Entry);
        }
        else Proceed(5, 4, press009a006);
        Checks();
    }

    /// <summary>Leave the pier.</summary>
    void press009a006() => Leave(5, 5);
}
