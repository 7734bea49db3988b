namespace Brackenloft.Scenes;

// What a manager does for himself without leaving the desk.
public sealed partial class Dolphin
{
    // ---- Food

    /// <summary>Have something brought.</summary>
    [Button("food", 207)]
    void order_food()
    {
        Spend(5);
        FoodMenu();
        report.information_0(262);
        Checks();
    }

    void FoodMenu()
    {
        Menu(order_food_sushi, order_food_pizza, order_food_lunch);
        OfferBack(() => Turn("personal"));
    }

    const int Sushi = 500, Pizza = 800, Lunch = 1_200;

    /// <summary>A box of sushi.</summary>
    [Button("sushi", 209, Price = Sushi)]
    void order_food_sushi() => Eat(Sushi, minutes: 45, 263, () => gm.Feel(hunger: 300));

    /// <summary>A pizza.</summary>
    [Button("pizza", 210, Price = Pizza)]
    void order_food_pizza() => Eat(Pizza, minutes: 55, 265, () => gm.Feel(hunger: 500, mood: 5));

    /// <summary>A lunch of three courses.</summary>
    [Button("lunch", 211, Price = Lunch)]
    void order_food_lunch() => Eat(Lunch, minutes: 65, 267, () => gm.Feel(hunger: 1_000, mood: 15, energy: 65));

    /// <param name="entry">The text after the meal; the next one tells that it is too dear.</param>
    void Eat(int price, int minutes, int entry, Action enjoy)
    {
        Spend(5);
        // Paid when it is ordered: a bill may come before the meal
        var isPaid = TryPay(price);
        if (isPaid)
        {
            Spend(minutes);
            enjoy();
            FoodMenu();
        }
        report.information_0(isPaid ? entry : entry + 1);
        Checks();
    }

    // ---- Naps

    /// <summary>Put one's head down on the desk.</summary>
    [Button("sleep", 208)]
    void sleep()
    {
        Spend(1);
        Menu(sleep_30, sleep_60, sleep_240);
        OfferBack(() => Turn("personal"));
        report.information_0(269);
    }

    /// <summary>Nap for half an hour.</summary>
    [Button("sleep30", 212)]
    void sleep_30() => Nap(30, 271);

    /// <summary>Nap for an hour.</summary>
    [Button("sleep60", 213)]
    void sleep_60() => Nap(60, 272);

    /// <summary>Nap for four hours.</summary>
    [Button("sleep240", 214)]
    void sleep_240() => Nap(240, 273);

    const int WokenByHunger = 270;

    void Nap(int minutes, int entry) => report.information_0(SleepFor(minutes) ? entry : WokenByHunger);

    /// <summary>Ten minutes at a time, until hunger wakes the sleeper.</summary>
    /// <returns>Whether it did not.</returns>
    bool SleepFor(int minutes)
    {
        for (; minutes > 0; minutes -= 10)
        {
            if (!DozeOff(hunger: 5)) return false;
        }
        return true;
    }

    bool DozeOff(int hunger)
    {
        Spend(10);
        gm.Feel(energy: 40, hunger: hunger);
        return gm.parHunger >= 180 && !time.IsOver;
    }

    // ---- Reading

    /// <summary>Read what others know about hotels.</summary>
    [Button("lit", 234)]
    void literature()
    {
        Menu(lit_serv, lit_rate, lit_inc, lit_stars);
        OfferBack(() => Turn("personal"));
        report.information_0(5);
    }

    /// <summary>A chapter about service.</summary>
    [Button("lit", 235)]
    void lit_serv() => Read(279);

    /// <summary>A chapter about the rating.</summary>
    [Button("lit", 236)]
    void lit_rate() => Read(280);

    /// <summary>A chapter about income.</summary>
    [Button("lit", 237)]
    void lit_inc() => Read(281);

    /// <summary>A chapter about stars.</summary>
    [Button("lit", 238)]
    void lit_stars() => Read(282);

    void Read(int entry)
    {
        Spend(10);
        report.information_0(entry);
        Checks();
    }
}
