namespace Brackenloft.Scenes;

// The exchange desk: whole euros and dollars for cash, two roubles dearer to buy than to sell.
public sealed partial class Gostinka
{
    /// <summary>What is being changed, a value of <see cref="gameMaster.bankExchange"/>.</summary>
    const int BuyingEuros = 1, SellingEuros = 2, BuyingDollars = 3, SellingDollars = 4;

    const int Margin = 2;

    static readonly int[] Amounts = [1, 5, 20, 100];

    bool IsBuying => gm.bankExchange is BuyingEuros or BuyingDollars;
    bool IsInEuros => gm.bankExchange is BuyingEuros or SellingEuros;
    int Rate => IsInEuros ? gm.costEuro : gm.costDollars;
    ref long ForeignCash => ref IsInEuros ? ref gm.invEuro : ref gm.invDollars;

    /// <summary>A text of the desk, with today's rates and the foreign money in one's pocket.</summary>
    void ShowRates(int entry)
    {
        Show(entry);
        AppendLine(Caption(65), $"{gm.costEuro + Margin}", Caption(66), $"{gm.costEuro}");
        AppendLine(Caption(67), $"{gm.costDollars + Margin}", Caption(66), $"{gm.costDollars}");
        AppendLine(Caption(68), Grouped(gm.invEuro), Caption(69), Grouped(gm.invDollars), Caption(70));
    }

    /// <summary>Go to the exchange desk.</summary>
    void press178()
    {
        Portrait("kassir_bank");
        ComeToDesk(10, 41);
    }

    /// <summary>Back to the exchange desk.</summary>
    void press193() => ComeToDesk(1, 68);

    void ComeToDesk(int minutes, int entry)
    {
        Spend(minutes);
        gm.bankExchange = 0;
        Menu(press184, gm.invEuro > 0 ? press185 : null, press186, gm.invDollars > 0 ? press187 : null, press188);
        ShowRates(entry);
        ChecksOnTurning(Bank);
    }

    /// <summary>Back to the hall.</summary>
    void press188() => LeaveDesk(1, 51);

    /// <summary>Buy euros.</summary>
    void press184() => ChooseAmount(BuyingEuros);

    /// <summary>Sell euros.</summary>
    void press185() => ChooseAmount(SellingEuros);

    /// <summary>Buy dollars.</summary>
    void press186() => ChooseAmount(BuyingDollars);

    /// <summary>Sell dollars.</summary>
    void press187() => ChooseAmount(SellingDollars);

    void ChooseAmount(int exchange)
    {
        Spend(1);
        gm.bankExchange = exchange;
        AmountMenu();
        ShowRates(46 + exchange);
        ChecksOnTurning(Bank);
    }

    /// <summary>Only what can be paid is offered.</summary>
    void AmountMenu()
    {
        OfferSums(Amounts, amount => IsBuying ? gm.invMoney >= amount * (Rate + Margin) : ForeignCash >= amount, 189, 33, Exchange);
        Offer(press193);
    }

    void Exchange(int choice)
    {
        Spend(1);
        var amount = Amounts[choice];
        gm.invMoney += IsBuying ? -amount * (Rate + Margin) : amount * Rate;
        ForeignCash += IsBuying ? amount : -amount;
        AmountMenu();
        ShowRates(52 + 4 * (gm.bankExchange - 1) + choice);
        Checks(Bank);
    }
}
