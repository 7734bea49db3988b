namespace Brackenloft.Scenes;

// The Vevudedidu pizzeria, as its guests see it. Staff pay half, and know the way to the kitchen.
public sealed partial class Parnas
{
    /// <param name="Caption">Line of its name; the same for staff stands six lines on.</param>
    sealed record PizzaDish(int Caption, int Price, int Hunger, int Entry);

    static readonly PizzaDish[] Pizzas = [new(212, 350, 500, 360), new(213, 480, 800, 361), new(214, 500, 900, 362), new(215, 590, 1100, 363)];

    public static readonly Venue PizzaPlace = new(Opens: 11, Closes: 23, Out: 357);

    /// <summary>Go to Vevudedidu.</summary>
    void press016a008()
    {
        if (IsShut()) return;
        Place("vevudedidu");
        Proceed(12, gm.pizzaWork ? 356 : 355);
        foreach (var pizza in Pizzas)
        {
            var (caption, price) = gm.pizzaWork ? (pizza.Caption + 6, pizza.Price / 2) : (pizza.Caption, pizza.Price);
            Offer("pizza", caption, () => Eat(pizza, price), price);
        }
        Offer(pizza_mgr, pizza_exit, gm.pizzaWork ? pizza_WORK : null);
        Checks();
    }

    void Eat(PizzaDish pizza, int price)
    {
        if (IsShut()) return;
        if (!TryPay(price))
        {
            Show(359);
            return;
        }
        Spend(30);
        gm.Feel(hunger: pizza.Hunger);
        Show(pizza.Entry);
        Checks();
    }

    /// <summary>Have a word with the manager.</summary>
    [Button("mgr", 216)]
    void pizza_mgr()
    {
        if (IsShut()) return;
        Spend(5);
        Show(364);
        Checks();
    }

    /// <summary>Whoever is still at a table after eleven is shown out.</summary>
    bool IsShut()
    {
        if (IsOpen(PizzaPlace)) return false;
        StandInYard(0, PizzaPlace.Out);
        return true;
    }

    /// <summary>Leave the pizzeria.</summary>
    [Button("exit", 217)]
    void pizza_exit() => EnterYard(5, 385);

    /// <summary>Go to work.</summary>
    [Button("work", 237)]
    void pizza_WORK() => Go(SceneTable.Pizzeria);
}
