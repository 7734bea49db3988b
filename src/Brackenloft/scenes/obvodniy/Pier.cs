namespace Brackenloft.Scenes;

// The pier: an hour a cast. Half the time there is a pendant on the hook, and what is worth more comes to agile hands.
public sealed partial class Obvodniy
{
    /// <summary>What a cast from this roll on brings up, if it is something to keep.</summary>
    sealed record Catch(int From, int Entry, Action<gameMaster>? Keep = null);

    const int BestRoll = 1200, Tangled = 7;

    static readonly Catch[] Catches = [
        new(1291, 16, gm => gm.oldcoin += 1),
        new(1271, 13, gm => gm.muskeet += 1),
        new(1231, 14, gm => gm.saber += 1),
        new(1161, 12, gm => gm.goldchain += 1),
        new(1061, 15, gm => gm.statue += 1),
        new(461, 11, gm => gm.kulon += 1),
        new(446, 18),
        new(431, 17),
        new(391, 10),
        new(351, 9),
        new(301, 8),
        new(201, Tangled),
        new(int.MinValue, 6),
    ];

    /// <summary>Go to the pier.</summary>
    void press009a004()
    {
        Talk(5, 3, press009a005, press009a006);
        Checks();
    }

    /// <summary>Cast the line.</summary>
    void press009a005()
    {
        if (gm.udochka)
        {
            var roll = Roll(1, BestRoll) + gm.parAgility;
            var found = Array.Find(Catches, found => roll >= found.From)!;
            if (found.Entry == Tangled) SpendHours(2);
            else Spend(60);
            found.Keep?.Invoke(gm);
            Show(found.Entry);
        }
        else Talk(5, 4, press009a006);
        Checks();
    }

    /// <summary>Leave the pier.</summary>
    void press009a006() => Leave(5, 5);
}
