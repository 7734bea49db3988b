namespace Brackenloft.Scenes;

// The bank's hall, open on weekdays from ten to eight. Whoever is inside when Saturday begins is served all the same.
public sealed partial class Gostinka
{
    bool IsBankClosed => gm.hour is < 10 or > 19;

    void BankChecks()
    {
        PutOut(IsBankClosed, 10, minutes: 5);
        Checks();
    }

    void HallMenu() => Menu(
        press178, gm.bankVklad == 0 ? press179 : null, gm.bankVklad > 0 ? press180 : null, gm.bankVklad > 0 ? press181 : null,
        press182, gm.debitCardRub ? null : press206, atm, press183);

    void ShowHall(int entry)
    {
        gm.bankExchange = 0;
        HallMenu();
        Show(entry);
    }

    /// <summary>From any desk back to the hall.</summary>
    void LeaveDesk(int minutes, int entry)
    {
        Spend(minutes);
        ShowHall(entry);
        BankChecks();
    }

    /// <summary>Go into the bank.</summary>
    void press160()
    {
        Spend(4);
        if (IsBankClosed || gm.weekend) Show(9);
        else
        {
            Place("bank");
            ShowHall(8);
        }
        Checks();
    }

    /// <summary>Take a ticket and wait, for nothing.</summary>
    void press182()
    {
        Spend(84);
        Show(45);
        Portrait("empty");
        BankChecks();
    }

    /// <summary>Get a debit card, and stand at the cash machine with it.</summary>
    [Button("ans206", 54)]
    void press206()
    {
        Spend(91);
        gm.debitCardRub = true;
        MachineMenu(isPuttingIn: true);
        Show(90);
        BankChecks();
    }

    /// <summary>Leave the bank.</summary>
    void press183() => Leave(3, 46);
}
