namespace Brackenloft.Scenes;

// The shop that never closes: groceries, drinks by day, a terminal for the flat's bills, a cash machine.
public sealed partial class Parnas
{
    const int Liqueur = 600, Vodka = 400, Wine = 750, Whisky = 1500;

    /// <param name="Entry">The text for whoever has bought it.</param>
    sealed record Pack(int Price, int Units, int Minutes, int Caption, int Entry);

    static readonly Pack[] Packs = [new(100, 330, 10, 192, 311), new(500, 1650, 15, 193, 312), new(1000, 3333, 20, 194, 313)];

    void ShopMenu() => Menu(shop_food, shop_alco, shop_terminal, shop_bankomat, shop_exit);

    /// <summary>Go to the shop.</summary>
    void press016a006()
    {
        Place("parnasshop");
        Spend(5);
        shop_back();
    }

    /// <summary>Back to the middle of the shop.</summary>
    [Button("back", 191)]
    void shop_back()
    {
        ShopMenu();
        Show(309);
        Checks();
    }

    /// <summary>Leave the shop.</summary>
    [Button("exit", 190)]
    void shop_exit() => EnterYard(5, 324);

    // ---- Groceries

    /// <summary>Go to the food.</summary>
    [Button("food", 186)]
    void shop_food()
    {
        if (gm.paketProduktov > Groceries.BagSize - 100)
        {
            Show(315);
            return;
        }
        Proceed(1, 310);
        foreach (var pack in Packs)
        {
            if (CanPay(pack.Price)) Offer($"{pack.Price}", pack.Caption, () => Buy(pack), pack.Price);
        }
        game.Screen.Choices.Add(FillingUp);
        Offer(shop_back);
        Checks();
    }

    protected override Choice FillingUp => ChoiceOf("max", 195, shop_max, Groceries.PriceOfFillingUp(gm));

    void Buy(Pack pack)
    {
        world.payment(gm, pack.Price);
        var isAllIn = Groceries.Store(ref gm.paketProduktov, pack.Units, Groceries.BagSize);
        FinishShopping(pack.Minutes, pack.Entry, isAllIn);
    }

    void FinishShopping(int minutes, int entry, bool isAllIn = true)
    {
        Spend(minutes);
        ShopMenu();
        Show(entry);
        if (!isAllIn) Continue(Caption(236));
        Checks();
    }

    /// <summary>Fill up the bag, or spend everything on the attempt.</summary>
    void shop_max()
    {
        var price = Groceries.PriceOfFillingUp(gm);
        if (TryPay(price))
        {
            gm.paketProduktov = Groceries.BagSize;
            FinishShopping(20, 313);
            return;
        }
        // An overdrawn card buys nothing.
        var all = Math.Max(gm.totalMoney, 0);
        gm.paketProduktov += Groceries.UnitsFor(all);
        world.payment(gm, all);
        FinishShopping(40, 314);
    }

    // ---- Drinks

    /// <summary>Go to the drinks.</summary>
    [Button("alco", 187)]
    void shop_alco()
    {
        if (!AreDrinksSold)
        {
            Show(317);
            return;
        }
        Proceed(5, 316, shop_jager, shop_vodka, shop_wine, shop_whisky, shop_back);
        Checks();
    }

    /// <summary>Buy a flask of herbal liqueur.</summary>
    [Button("jager", 196, Price = Liqueur)]
    void shop_jager() => BuyBottle(Liqueur, ref gm.flyagkaJager, 318);

    /// <summary>Buy vodka.</summary>
    [Button("vodka", 197, Price = Vodka)]
    void shop_vodka() => BuyBottle(Vodka, ref gm.vodka, 319);

    /// <summary>Buy wine.</summary>
    [Button("wine", 198, Price = Wine)]
    void shop_wine() => BuyBottle(Wine, ref gm.wine, 320);

    /// <summary>Buy whisky.</summary>
    [Button("whisky", 199, Price = Whisky)]
    void shop_whisky() => BuyBottle(Whisky, ref gm.whisky, 321);

    void BuyBottle(int price, ref bool bottle, int entry)
    {
        BuyBottle(price, ref bottle, entry, tooPoor: 322, isCarried: 323);
        Checks();
    }

    // ---- The cash machine

    /// <summary>Go to the cash machine.</summary>
    [Button("bankomat", 189)]
    void shop_bankomat()
    {
        Spend(3);
        Show(329);
        MachineMenu();
    }

    void MachineMenu()
    {
        Menu();
        OfferNotes(gm.cardRub, 201, all: 205, 330, (sum, entry) =>
        {
            TakeCash(sum, entry);
            MachineMenu();
        });
        Offer(shop_back);
    }
}
