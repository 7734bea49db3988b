namespace Brackenloft.Scenes;

// The flat's kitchen, with a fridge that comments on what it holds.
public sealed partial class Vasilievsky
{
    const int FridgeSize = 10_000;

    /// <summary>What the fridge says, from crammed to nearly empty: captions from this line on. Then what it says to a poor player, and when it is empty.</summary>
    const int FirstRemark = 63, RemarkOnMoney = 71, RemarkOnNothing = 72;

    void Kitchen() => Menu(press012a020, press012a021, press012a040);

    void CookingMenu() => Menu(
        gm.holodosVaska >= 1 ? press012a041 : null,
        gm.holodosVaska >= Groceries.Meal ? press012a042 : null,
        gm.holodosVaska >= Groceries.LargeMeal ? press012a043 : null,
        Groceries.CanMakeSandwich(gm, gm.holodosVaska) ? press012a044 : null,
        press012a023);

    /// <summary>Go to the kitchen.</summary>
    void press012a016() => Enter("vaskakitchen", 1, 36, Kitchen);

    /// <summary>Go back to the kitchen.</summary>
    void press012a023() => Enter("vaskakitchen", 0, 44, Kitchen);

    /// <summary>Open the fridge, and put away what one has bought.</summary>
    void press012a020()
    {
        Spend(1);
        var isShopping = gm.paketProduktov > 0;
        Show(isShopping ? 41 : 40);
        var isAllIn = Groceries.Store(ref gm.holodosVaska, isShopping ? gm.paketProduktov : 0, FridgeSize);
        gm.paketProduktov = 0;
        Place(gm.holodosVaska == 0 ? "vaskafridgeempty" : "vaskafridge");
        Remark();
        HomeChecks();
        // Said last, so that no other news can hide it.
        if (!isAllIn) Continue(Caption(61));
    }

    void Remark()
    {
        if (gm.holodosVaska == 0)
        {
            Continue(Caption(RemarkOnNothing));
            return;
        }
        var level = Groceries.FillLevel(gm.holodosVaska);
        Continue(Caption(FirstRemark + level));
        if (level == Groceries.NearlyEmpty && gm.invMoney < 200) Continue(Caption(RemarkOnMoney));
    }

    /// <summary>Go to the stove.</summary>
    void press012a021() => Enter("vaskastove", 1, 42, () => Menu(press012a022, press012a023));

    /// <summary>Choose what to cook.</summary>
    void press012a022() => Enter("vaskastove", 1, 43, CookingMenu);

    /// <summary>Have a bite from the fridge.</summary>
    void press012a041()
    {
        var bite = Math.Min(gm.holodosVaska, 100);
        Spend(5);
        gm.holodosVaska -= bite;
        gm.Feel(hunger: bite);
        Enter("vaskakitchen", 0, bite < 100 ? 86 : 85, Kitchen);
    }

    /// <summary>Cook a meal.</summary>
    void press012a042()
    {
        Spend(25);
        Groceries.CookMeal(gm, ref gm.holodosVaska);
        Enter("vaskakitchen", 0, 87, Kitchen);
    }

    /// <summary>Cook a large meal.</summary>
    void press012a043()
    {
        Spend(60);
        Groceries.CookLargeMeal(gm, ref gm.holodosVaska);
        Enter("vaskakitchen", 0, 88, Kitchen);
    }

    /// <summary>Make sandwiches, until the food runs out or the bag holds enough of them.</summary>
    void press012a044()
    {
        do
        {
            Groceries.MakeSandwich(gm, ref gm.holodosVaska);
            Spend(3);
        }
        while (Groceries.CanMakeSandwich(gm, gm.holodosVaska));
        Enter("vaskakitchen", 0, gm.buterbrod < Groceries.MostSandwiches ? 89 : 90, Kitchen);
    }
}
