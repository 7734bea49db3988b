namespace Brackenloft.Scenes;

// The zoo. The gate sells tickets for an hour longer than the animals can be seen.
public sealed partial class Gorkovskaya
{
    const int ZooTicket = 500;

    /// <summary>Entry 10 once more, to stand below another text.</summary>
    const int KeeperClosing = 60;

    bool AreTicketsSold => gm.hour is >= 10 and < 19;

    bool AreGroundsOpen => gm.hour is >= 10 and < 18;

    /// <summary>Go to the zoo.</summary>
    void press014a003() => GoToGate(10, AreTicketsSold ? 8 : 9);

    /// <summary>Go back to the gate. The ticket is no longer good.</summary>
    void press014a012() => GoToGate(5, 27);

    void GoToGate(int minutes, int entry)
    {
        StandAtGate();
        Proceed(minutes, entry, AreTicketsSold ? press014a007 : null, press014a008);
        Checks();
    }

    /// <summary>The gate stands open as long as there are tickets.</summary>
    void StandAtGate() => Place(AreTicketsSold ? "zoo:1" : "zoo", isOutside: true);

    /// <summary>Buy a ticket.</summary>
    [Button(Price = ZooTicket)]
    void press014a007()
    {
        if (TryPay(ZooTicket)) Proceed(10, 21, press014a009, press014a010, press014a011, press014a012);
        else Show(22);
    }

    /// <summary>Go back to the square.</summary>
    void press014a008()
    {
        Spend(10);
        Return(23);
    }

    /// <summary>See the monkeys.</summary>
    void press014a009() => See("monkeys", 32, 24);

    /// <summary>See the bears.</summary>
    void press014a010() => See("bears", 34, 25);

    /// <summary>See the wolves.</summary>
    void press014a011() => See("wolves", 28, 26);

    void See(string animals, int minutes, int entry)
    {
        Place(animals, isOutside: true);
        Spend(minutes);
        Show(entry);
        Checks();
        if (AreGroundsOpen) return;
        var hasSeenThem = !IsOnTheFloor;
        StandAtGate();
        Spend(5);
        Menu(press014a008);
        // Whoever has come late has still paid to see one of them.
        if (hasSeenThem) Append(KeeperClosing);
        else Show(10);
        Checks();
        Portrait("empty");
    }
}
