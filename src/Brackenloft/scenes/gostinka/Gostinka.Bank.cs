namespace Brackenloft.Scenes;

// The bank's hall, open on weekdays from ten to eight.
public sealed partial class Gostinka
{
    static readonly Venue Bank = new(Opens: 10, Closes: 20, Out: 10, Minutes: 5);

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
        ChecksOnTurning(Bank);
    }

    /// <summary>A button for each sum that is covered. Names and captions count on from the first.</summary>
    void OfferSums(int[] sums, Func<int, bool> isCovered, int firstButton, int firstCaption, Action<int> choose)
    {
        Menu();
        for (var i = 0; i < sums.Length; i++)
        {
            var choice = i;
            if (isCovered(sums[i])) Offer($"ans{firstButton + i}", firstCaption + i, () => choose(choice));
        }
    }

    /// <summary>Go into the bank.</summary>
    void press160()
    {
        Spend(4);
        if (IsOpen(Bank) && !gm.weekend)
        {
            Place("bank");
            ShowHall(8);
        }
        else Show(9);
        Checks();
    }

    /// <summary>Take a ticket and wait, for nothing.</summary>
    void press182()
    {
        Spend(84);
        Show(45);
        Portrait("empty");
        Checks(Bank);
    }

    /// <summary>Get a debit card, and stand at the cash machine with it.</summary>
    [Button("ans206", 54)]
    void press206()
    {
        Spend(91);
        gm.debitCardRub = true;
        MachineMenu(isPuttingIn: true);
        Show(90);
        Checks(Bank);
    }

    /// <summary>Leave the bank.</summary>
    void press183() => Leave(3, 46);
}
