namespace Brackenloft.Scenes;

// The computer: news, bills, fines, and ways to lose an hour. From the second one on it can also earn money.
public sealed partial class Parnas
{
    bool IsOnline => gm.pInternet > 0;

    /// <summary>Turn on the computer.</summary>
    void press016a024()
    {
        Spend(1);
        comp_functions();
        HomeChecks();
        LightsFor(1);
    }

    /// <summary>What the computer can do.</summary>
    [Button("back", 74)]
    void comp_functions()
    {
        var canWork = gm.pRoomCompLevel > 1;
        Menu(press016a086, press016a087, press016a088, canWork ? press016a093 : null, canWork ? press016a099 : null, press016a074);
        Show(119 + gm.pRoomCompLevel);
    }

    /// <summary>What a computer takes a minute, by its grade, and the lamps beside it.</summary>
    /// <param name="lampMinutes">Where they burn for longer than the work lasts.</param>
    void ComputeFor(int minutes, int? lampMinutes = null)
    {
        gm.pEnergy += minutes * gm.pRoomCompLevel switch { 1 => 1, 2 => 6, 3 => 10, _ => 0 };
        LightsFor(lampMinutes ?? minutes);
    }

    /// <summary>Tries to get online. That there is no connection is only seen after a while.</summary>
    bool TryConnect()
    {
        if (IsOnline) return true;
        Spend(3);
        Show(124);
        ComputeFor(3);
        return false;
    }

    /// <summary>Read the news.</summary>
    void press016a086()
    {
        if (!TryConnect()) return;
        Spend(15);
        ShowInRoom(game.Texts(TextsOf, "news").Line(11 + Roll(1, 5)));
        HomeChecks();
        ComputeFor(15);
    }

    // ---- Bills and fines, which only the card pays

    /// <summary>Look at the bills.</summary>
    void press016a087()
    {
        if (!TryConnect()) return;
        Spend(10);
        Show(123);
        AppendStatement();
        BillsMenu();
        HomeChecks();
        ComputeFor(10);
    }

    void BillsMenu()
    {
        Menu();
        if (gm.pTotalDebt > 0) Offer(105, press016a105, gm.pTotalDebt);
        Offer(press016a110, comp_functions);
    }

    /// <summary>Pay all bills.</summary>
    void press016a105()
    {
        // A bill may have come meanwhile, and the sum on the button is the old one.
        if (!PayByCard(() => TryPayBills(ref gm.cardRub, () => gm.pTotalDebt), 125)) BillsMenu();
    }

    /// <summary>Look at the police fines.</summary>
    void press016a110()
    {
        if (!TryConnect()) return;
        Proceed(10, 199);
        if (gm.fines > 0) Offer(112, press016a112, gm.fines);
        Offer(comp_functions);
        flCheck();
        HomeChecks();
        ComputeFor(10);
    }

    /// <summary>Pay the fines.</summary>
    void press016a112() => PayByCard(TryPayFines, 200);

    bool TryPayFines()
    {
        if (gm.cardRub < gm.fines) return false;
        Spend(10);
        gm.cardRub -= gm.fines;
        gm.fines = 0;
        return true;
    }

    bool PayByCard(Func<bool> tryPay, int entry)
    {
        if (!gm.debitCardRub || !tryPay())
        {
            Show(gm.debitCardRub ? 126 : 127);
            return false;
        }
        comp_functions();
        Show(entry);
        HomeChecks();
        ComputeFor(10);
        return true;
    }

    // ---- Pastimes

    /// <summary>Pass the time.</summary>
    void press016a088()
    {
        Menu(press016a090, press016a091, press016a092, gm.pRoomCompLevel > 1 ? press016a089 : null, comp_functions);
        Show(128);
    }

    /// <summary>Play a game, against others while there is a connection.</summary>
    void press016a089() => PassTime(45, mood: 10, () => 143 + Roll(1, gm.pInternet == 1 ? 5 : 3));

    /// <summary>Wander about the net. Some have left a picture of a clock there.</summary>
    void press016a090() => PassTimeOnline(25, mood: 5, () => 128 + Math.Min(Roll(1, 5), gm.ans003 > 0 ? 5 : 4), lampMinutes: 45);

    /// <summary>Have a quick look at this and that.</summary>
    void press016a091() => PassTimeOnline(15, mood: 1, () => 133 + Roll(1, 5));

    void PassTimeOnline(int minutes, int mood, Func<int> entry, int? lampMinutes = null)
    {
        if (!IsOnline && gm.parHunger > 179) Show(124);
        else PassTime(minutes, mood, entry, lampMinutes);
    }

    void PassTime(int minutes, int mood, Func<int> entry, int? lampMinutes = null)
    {
        if (IsWokenByHunger(115)) return;
        Spend(minutes);
        gm.Feel(mood: mood);
        Show(entry());
        HomeChecks();
        ComputeFor(minutes, lampMinutes);
    }
}
