namespace Brackenloft.Scenes;

// The shop: groceries at any hour, drinks by day.
public sealed partial class Vasilievsky
{
    const int LargePack = 1000, MediumPack = 500, SmallPack = 100, Liqueur = 400, Vodka = 300, Wine = 650, Whisky = 1200, Spray = 350;

    /// <summary>What they want to see before they fill up a bag, however little is missing.</summary>
    const int FillingUpFrom = 3000;

    /// <summary>Go to the shop.</summary>
    void press012a005()
    {
        Place("magaz");
        Proceed(10, 16, press012a046, press012a053, SprayOnSale, press012a047);
        Checks();
    }

    /// <summary>Whoever has no fridge to fill is not sent to the groceries twice.</summary>
    void ShopMenu() => Menu(HasFlat ? press012a046 : null, press012a053, SprayOnSale, press012a047);

    /// <summary>Go back to the shelves.</summary>
    void press012a052()
    {
        Spend(1);
        ShopMenu();
        Show(16);
        Checks();
    }

    /// <summary>Leave the shop.</summary>
    void press012a047() => Leave(10, 93);

    // ---- Household goods

    Action? SprayOnSale => gm.wd40 ? null : press012a073;

    /// <summary>Buy a lubricant spray, for a door that sticks.</summary>
    [Button(Price = Spray)]
    void press012a073()
    {
        if (Deal(TryPay(Spray), 124))
        {
            gm.wd40 = true;
            Spend(5);
            Remove(press012a073);
        }
        Checks();
    }

    // ---- Groceries

    /// <summary>Go to the groceries.</summary>
    void press012a046()
    {
        if (gm.paketProduktov > Groceries.BagSize - 100) Show(94);
        else
        {
            Proceed(10, 92);
            game.Screen.Choices.Add(FillingUp);
            Offer(press012a049, press012a050, press012a051, press012a052);
        }
        Checks();
    }

    protected override Choice FillingUp => ChoiceOf(NameOf(48), CaptionOf(48), press012a048, Groceries.PriceOfFillingUp(gm));

    /// <summary>Fill up the bag.</summary>
    void press012a048()
    {
        if (CanPay(FillingUpFrom))
        {
            var entry = gm.paketProduktov < 1 ? 95 : 96;
            world.payment(gm, Groceries.PriceOfFillingUp(gm));
            gm.paketProduktov = Groceries.BagSize;
            Spend(40);
            ShopMenu();
            Show(entry);
        }
        else Show(97);
        Checks();
    }

    /// <summary>Buy a large pack.</summary>
    [Button(Price = LargePack)]
    void press012a049() => BuyPack(LargePack, units: 3334, minutes: 20, entry: 98);

    /// <summary>Buy a medium pack.</summary>
    [Button(Price = MediumPack)]
    void press012a050() => BuyPack(MediumPack, units: 1650, minutes: 10, entry: 100);

    /// <summary>Buy a small pack.</summary>
    [Button(Price = SmallPack)]
    void press012a051() => BuyPack(SmallPack, units: 330, minutes: 10, entry: 102);

    void BuyPack(int price, int units, int minutes, int entry)
    {
        var isAllIn = true;
        if (Deal(TryPay(price), entry))
        {
            isAllIn = Groceries.Store(ref gm.paketProduktov, units, Groceries.BagSize);
            Spend(minutes);
            ShopMenu();
        }
        Checks();
        if (!isAllIn) Continue(Caption(62));
    }

    // ---- Drinks

    /// <summary>Go to the drinks.</summary>
    void press012a053()
    {
        if (!AreDrinksSold)
        {
            Show(119);
            return;
        }
        Proceed(5, 104, press012a054, press012a055, press012a056, press012a057, press012a052);
        energycheck();
    }

    /// <summary>Buy a flask of herbal liqueur.</summary>
    [Button(Price = Liqueur)]
    void press012a054() => BuyBottle(Liqueur, ref gm.flyagkaJager, 105);

    /// <summary>Buy vodka.</summary>
    [Button(Price = Vodka)]
    void press012a055() => BuyBottle(Vodka, ref gm.vodka, 108);

    /// <summary>Buy wine.</summary>
    [Button(Price = Wine)]
    void press012a056() => BuyBottle(Wine, ref gm.wine, 111);

    /// <summary>Buy whisky, while somebody keeps an eye on the customers.</summary>
    [Button(Price = Whisky)]
    void press012a057()
    {
        BuyBottle(Whisky, ref gm.whisky, 114);
        alcocheck();
    }

    /// <param name="entry">The text of the sale. Those for whoever can't pay, and for whoever still has one, follow it.</param>
    void BuyBottle(int price, ref bool bottle, int entry)
    {
        BuyBottle(price, ref bottle, entry, tooPoor: entry + 1, isCarried: entry + 2);
        energycheck();
    }
}
