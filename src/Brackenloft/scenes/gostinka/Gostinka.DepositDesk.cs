namespace Brackenloft.Scenes;

// The deposit desk: cash goes in and comes out, and what is asked for is never more than there is.
public sealed partial class Gostinka
{
    /// <summary>Which way the money goes, a value of <see cref="gameMaster.bankExchange"/>.</summary>
    const int PayingIn = 1, TakingOut = 2;

    static readonly int[] FirstSums = [10_000, 50_000, 300_000, 1_000_000], Sums = [5_000, 30_000, 100_000];

    /// <summary>Ask about opening a deposit.</summary>
    void press179()
    {
        Spend(20);
        OfferSums(FirstSums, sum => gm.invMoney >= sum, 194, 38, OpenDeposit);
        Offer(press198);
        Show(42);
        Portrait("vadim_mgr_bank");
        ChecksOnTurning(Bank);
    }

    void OpenDeposit(int choice)
    {
        Spend(10);
        MoveToDeposit(FirstSums[choice]);
        ShowHall(69 + choice);
        if (choice == FirstSums.Length - 1) Portrait("blondie_bank");
        Checks(Bank);
    }

    /// <summary>Open none.</summary>
    void press198()
    {
        Portrait("empty");
        LeaveDesk(3, 73);
    }

    /// <summary>Look at the deposit.</summary>
    void press180()
    {
        Spend(15);
        Menu(press199, press200);
        var value = Grouped(Deposit.Value(gm));
        game.Screen.Text = Words.Join(texts[43], value, Caption(71), $"{Deposit.RateFor(gm.bankVklad)}", Caption(72));
        Portrait("empty");
        Checks(Bank);
    }

    /// <summary>Put the statement away.</summary>
    void press200() => LeaveDesk(3, 75);

    // ---- Paying in and taking out

    /// <summary>Pay into the deposit.</summary>
    void press181()
    {
        Portrait("blondie_bank");
        ChooseSum(PayingIn, 44);
    }

    /// <summary>Take money out of the deposit.</summary>
    void press199() => ChooseSum(TakingOut, 74);

    void ChooseSum(int direction, int entry)
    {
        Spend(5);
        gm.bankExchange = direction;
        SumMenu();
        Show(entry);
        ChecksOnTurning(Bank);
    }

    void SumMenu()
    {
        var available = gm.bankExchange == PayingIn ? gm.invMoney : Deposit.Value(gm);
        OfferSums(Sums, sum => available >= sum, 201, 45, MoveSum);
        Offer(press204, press205);
    }

    void MoveSum(int choice)
    {
        Spend(3);
        var isPayingIn = gm.bankExchange == PayingIn;
        MoveToDeposit(isPayingIn ? Sums[choice] : -Sums[choice]);
        if (gm.bankVklad == 0) ShowHall(83);
        else
        {
            SumMenu();
            Show((isPayingIn ? 76 : 80) + choice);
        }
        Checks(Bank);
    }

    /// <summary>Everything there is: all cash, or the whole deposit.</summary>
    void press204()
    {
        Spend(6);
        var isPayingIn = gm.bankExchange == PayingIn;
        MoveToDeposit(isPayingIn ? gm.invMoney : -Deposit.Value(gm));
        ShowHall(isPayingIn ? 79 : 83);
        Checks(Bank);
    }

    void MoveToDeposit(long sum)
    {
        gm.invMoney -= sum;
        Deposit.Set(gm, Deposit.Value(gm) + sum);
    }

    /// <summary>Back to the hall.</summary>
    void press205()
    {
        Portrait("empty");
        LeaveDesk(3, 84);
    }
}
