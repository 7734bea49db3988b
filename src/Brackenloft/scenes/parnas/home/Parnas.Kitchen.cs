namespace Brackenloft.Scenes;

// The kitchen: groceries become a stock, and the stock becomes meals.
public sealed partial class Parnas
{
    void KitchenMenu() => Menu(
        gm.paketProduktov > 0 ? press016a113 : null,
        gm.pKitchenFridgeLevel > 0 ? press016a025 : gm.pKitchenFood > 0 ? press016a114 : null,
        gm.pKitchenOwenLevel > 0 ? press016a026 : null,
        gm.pKitchenLevel > 0 && gm.pKitchenFood >= 30 ? press016a119 : null,
        gm.pKitchenLevel > 0 && gm.pKitchenFood >= 50 ? press016a120 : null,
        gm.pKitchenLevel > 0 ? press016a131 : null,
        press016a011);

    void OfferKitchen() => Offer("back_kitchen", 74, press016a013);

    /// <summary>Put the groceries away. A full bag takes ten minutes.</summary>
    void press016a113()
    {
        var minutes = gm.paketProduktov / 1000;
        Spend(minutes);
        Groceries.Store(ref gm.pKitchenFood, gm.paketProduktov, int.MaxValue);
        gm.paketProduktov = 0;
        ReturnTo(press016a013, 210);
        HomeChecks();
        LightsFor(minutes);
    }

    /// <summary>Open the fridge.</summary>
    void press016a025()
    {
        Proceed(3, 203 + gm.pKitchenFridgeLevel);
        AppendFood();
        FridgeMenu();
        HomeChecks();
        LightsFor(3);
    }

    void FridgeMenu()
    {
        Menu(gm.pKitchenFood > 0 ? press016a114 : null);
        OfferKitchen();
    }

    /// <summary>The body takes a unit a minute, so the stock can be told in days.</summary>
    void AppendFood()
    {
        if (gm.pKitchenFood > 0) AppendRow(207, $"{gm.pKitchenFood / Clock.Day}");
        else Append(208);
    }

    /// <summary>Eat something from the stock. The last bite fills as well as any.</summary>
    void press016a114()
    {
        Spend(3);
        Show(209);
        gm.pKitchenFood = Math.Max(gm.pKitchenFood - 50, 0);
        gm.Feel(hunger: 50);
        AppendFood();
        if (gm.pKitchenFridgeLevel > 0) FridgeMenu();
        else KitchenMenu();
        HomeChecks();
        LightsFor(5);
        gm.pColdWater += 2;
        gm.pHotWater += 1;
    }

    // ---- The oven

    /// <summary>See what can be cooked.</summary>
    void press016a026()
    {
        Proceed(1, 210 + gm.pKitchenOwenLevel,
            gm.pKitchenFood >= 1 ? press016a115 : null,
            gm.pKitchenFood >= Groceries.Meal ? press016a116 : null,
            gm.pKitchenFood >= Groceries.LargeMeal ? press016a117 : null,
            Groceries.CanMakeSandwich(gm, gm.pKitchenFood) ? press016a118 : null);
        OfferKitchen();
        HomeChecks();
        LightsFor(1);
    }

    /// <summary>Fry something quick.</summary>
    void press016a115()
    {
        Spend(5);
        var bite = Math.Min(gm.pKitchenFood, 100);
        gm.pKitchenFood -= bite;
        gm.Feel(hunger: bite);
        Serve(214, atNight: 5);
    }

    /// <summary>Cook a meal.</summary>
    void press016a116()
    {
        Spend(25);
        Groceries.CookMeal(gm, ref gm.pKitchenFood);
        Serve(215, atNight: 3);
    }

    /// <summary>Cook a large meal.</summary>
    void press016a117()
    {
        Spend(60);
        Groceries.CookLargeMeal(gm, ref gm.pKitchenFood);
        Serve(216, atNight: 5);
    }

    /// <summary>Back at the oven, with the dish on the table.</summary>
    void Serve(int entry, int atNight)
    {
        ReturnTo(press016a026, entry);
        HomeChecks();
        HeatOven(atNight);
    }

    /// <summary>Make sandwiches, until the food runs out or the bag holds enough of them.</summary>
    void press016a118()
    {
        do
        {
            Spend(3);
            Groceries.MakeSandwich(gm, ref gm.pKitchenFood);
            HeatOven(atNight: 5);
        }
        while (Groceries.CanMakeSandwich(gm, gm.pKitchenFood));
        ReturnTo(press016a026, 217);
        HomeChecks();
    }

    /// <summary>The better the oven, the less it burns.</summary>
    void HeatOven(int atNight) => Cook(60 >> gm.pKitchenOwenLevel - 1, atNight);

    void Cook(int power, int atNight)
    {
        gm.pEnergy += multiplier * power;
        AtNight(multiplier * atNight);
        gm.pColdWater += multiplier;
        gm.pHotWater += multiplier / 2;
    }

    // ---- Coffee and tea, which a good barista makes faster and stronger

    /// <summary>Make coffee.</summary>
    void press016a119() => Brew(minutes: 20, energy: 120, mood: 5, entry: 217);

    /// <summary>Make tea.</summary>
    void press016a120() => Brew(minutes: 10, energy: 30, mood: 3, entry: 220);

    /// <param name="entry">Behind it is a text for each kind of kitchen.</param>
    void Brew(int minutes, int energy, int mood, int entry)
    {
        Spend(5 * gm.pKitchenLevel - gm.skillBarista / 20 + minutes);
        gm.Feel(energy: gm.skillBarista * gm.pKitchenLevel + energy, mood: mood);
        ReturnTo(press016a013, entry + gm.pKitchenLevel);
        HomeChecks();
        Cook(20 - 5 * gm.pKitchenLevel, atNight: 5);
    }
}
