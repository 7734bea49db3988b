namespace Brackenloft.Scenes;

// The safe in the wardrobe: three currencies, any amount.
public sealed partial class Parnas
{
    /// <param name="Button">Number of the button that opens the menu for putting it away, and line of its caption. The next one is for taking.</param>
    sealed record Currency(int Slot, int Button, string Sign, ValueOf<long> Pocket);

    static readonly Currency[] Currencies = [
        new(Roubles, 52, "₽", gm => ref gm.invMoney),
        new(1, 54, "$", gm => ref gm.invDollars),
        new(2, 56, "€", gm => ref gm.invEuro),
    ];

    /// <summary>Small change is only counted out by those who have little.</summary>
    const int SmallChange = 50, Wealth = 1000;

    static readonly int[] SafeSums = [10, SmallChange, 100, 500, 1000, 5000, 30_000, 100_000];

    ref long SourceOf(Currency currency, bool isPutting)
    {
        if (isPutting) return ref currency.Pocket(gm);
        return ref Stored[currency.Slot];
    }

    void OfferCurrencies(bool isPutting)
    {
        foreach (var currency in Currencies)
        {
            var button = isPutting ? currency.Button : currency.Button + 1;
            if (SourceOf(currency, isPutting) > 0) Offer(button, () => MoneyMenu(currency, isPutting));
        }
    }

    void MoneyMenu(Currency currency, bool isPutting)
    {
        var source = SourceOf(currency, isPutting);
        Menu();
        for (var i = 0; i < SafeSums.Length; i++)
        {
            var sum = SafeSums[i];
            if (source < sum || currency.Slot == Roubles && sum <= SmallChange && source >= Wealth) continue;
            Offer(60 + i, () => MoveMoney(currency, isPutting, sum));
        }
        if (source > 0) Offer(68, () => MoveMoney(currency, isPutting, SourceOf(currency, isPutting)));
        Offer(press016a069);
    }

    void MoveMoney(Currency currency, bool isPutting, long sum)
    {
        SourceOf(currency, isPutting) -= sum;
        SourceOf(currency, !isPutting) += sum;
        ShowRow(isPutting ? 62 : 63, $"{Grouped(sum)} {currency.Sign}");
        MoneyMenu(currency, isPutting);
        koridor_list();
    }

    /// <summary>Back to what else is kept here.</summary>
    void press016a069()
    {
        Show(60);
        koridor_inventory();
        koridor_list();
    }
}
