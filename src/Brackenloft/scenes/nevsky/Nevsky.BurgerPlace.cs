namespace Brackenloft.Scenes;

// Burgerholm from the guest's side: four meals, a worried young man at the corner table, a card under the tray liner.
public sealed partial class Nevsky
{
    const int Coffee = 59, Burger = 149, Lunch = 333, Feast = 599;

    /// <summary>Go into Burgerholm.</summary>
    void press018()
    {
        Spend(5);
        StandInBurgerholm();
        Show(!IsOwlCaseOpen ? 3 : gm.qOwlBurger ? 37 : 36);
        Menu(press026, press027, press028, press029, press030);
        if (IsOwlCaseOpen) Offer(press037, gm.card01 ? null : press031);
        Checks();
    }

    /// <summary>The corner table is taken until Yuri has vanished.</summary>
    void StandInBurgerholm() => Place($"burger:{(gm.qOwlBurger ? 1 : 0)}");

    /// <summary>Have a coffee.</summary>
    [Button(Price = Coffee)]
    void press026() => Eat(Coffee, minutes: 5, bought: 14, energy: 65);

    /// <summary>Eat a burger.</summary>
    [Button(Price = Burger)]
    void press027() => Eat(Burger, minutes: 10, bought: 16, health: 10, hunger: 120);

    /// <summary>Order lunch.</summary>
    [Button(Price = Lunch)]
    void press028() => Eat(Lunch, minutes: 15, bought: 18, health: 15, hunger: 333, mood: 10);

    /// <summary>Order the feast.</summary>
    [Button(Price = Feast)]
    void press029() => Eat(Feast, minutes: 40, bought: 20, health: 25, hunger: 760, mood: 25, energy: 100);

    /// <param name="bought">The text of the meal; the next one tells that the money does not reach.</param>
    void Eat(int price, int minutes, int bought, int health = 0, int hunger = 0, int mood = 0, int energy = 0)
    {
        Spend(1);
        if (Deal(TryPay(price), bought))
        {
            Spend(minutes);
            gm.Feel(health: health, hunger: hunger, mood: mood, energy: energy);
        }
        Portrait("daria");
        Checks();
    }

    /// <summary>Sit down with Yuri, or later at his empty table.</summary>
    [Button("Button37", 27)]
    void press037()
    {
        Spend(3);
        Show(gm.qOwlBurger ? 39 : 38);
        gm.qOwlBurger = true;
        StandInBurgerholm();
        Portrait("yuri");
    }

    /// <summary>Lift the paper on the tray: the first owl card.</summary>
    void press031()
    {
        Spend(1);
        gm.card01 = true;
        Show(22);
        Remove(press031);
        Portrait("empty");
        Checks();
    }

    /// <summary>Back out to the prospect.</summary>
    void press030() => Leave(1);
}
