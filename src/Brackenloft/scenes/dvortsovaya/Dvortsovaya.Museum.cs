namespace Brackenloft.Scenes;

// The palace museum: three hours, or as long as it takes to find the way out.
public sealed partial class Dvortsovaya
{
    const int Ticket = 400;

    static readonly Venue Museum = new(Opens: 10, Closes: 21, Out: 12, Minutes: 10);

    bool IsMuseumOpen => gm.weekday != Clock.Monday && IsOpen(Museum) && (gm.hour, gm.minute) is not (10, < 30);

    /// <summary>Go to the museum.</summary>
    [Button(Price = Ticket)]
    void press005()
    {
        if (!IsMuseumOpen || !TryPay(Ticket))
        {
            var entry = IsMuseumOpen ? 23 : 11;
            Spend(10);
            Show(entry);
            Checks();
            return;
        }
        Place("herm");
        Proceed(15, 13, press009, press010, press011);
        ChecksAndClosing();
    }

    /// <summary>Make a long visit, if there is time for one.</summary>
    void press009()
    {
        if (gm.hour <= 17)
        {
            var seen = Roll(17, 19);
            Spend(180);
            Show(seen);
        }
        else Show(26);
        ChecksAndClosing();
    }

    /// <summary>Make a short visit. It may become a longer one.</summary>
    void press010()
    {
        var (minutes, entry) = Roll(1, 3) switch
        {
            1 => (30, 20),
            2 => (20, 21),
            _ => (62, 22),
        };
        Spend(minutes);
        Show(entry);
        ChecksAndClosing();
    }

    /// <summary>Leave the museum.</summary>
    void press011() => Leave(10, 24);

    /// <summary>The attendants come last: they also carry out whoever has just fainted.</summary>
    void ChecksAndClosing()
    {
        Checks();
        if (!IsOpen(Museum)) SendOutAfterwards(Museum);
    }
}
