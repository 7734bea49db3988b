namespace Brackenloft.Scenes;

// The canteen: three menus a day, three dishes on each. What was on the menu at the door stays on it.
public sealed partial class Vasilievsky
{
    /// <param name="Button">Number of its button and line of its name.</param>
    sealed record Dish(int Button, int Price, int Minutes, int Hunger, int Health = 0, int Mood = 0, int Energy = 0)
    {
        /// <summary>The text for whoever has eaten it; the next one is for whoever can't pay.</summary>
        public int Entry => 17 + 2 * (Button - Breakfast[0].Button);
    }

    static readonly Dish[]
        Breakfast = [
            new(6, 120, 15, Hunger: 140, Health: 5),
            new(7, 300, 25, Hunger: 360, Health: 10, Energy: 50),
            new(8, 450, 40, Hunger: 580, Health: 15, Mood: 5, Energy: 100),
        ],
        Lunch = [
            new(9, 250, 20, Hunger: 300),
            new(10, 350, 30, Hunger: 450, Health: 5, Energy: 30),
            new(11, 550, 40, Hunger: 700, Health: 15, Mood: 5, Energy: 50),
        ],
        Supper = [
            new(12, 200, 15, Hunger: 250),
            new(13, 400, 30, Hunger: 510, Health: 5),
            new(14, 800, 40, Hunger: 1100, Health: 15, Mood: 15, Energy: 100),
        ];

    static readonly Venue Canteen = new(Opens: 7, Closes: 22, Out: 9, Minutes: 6);

    /// <summary>Go to the canteen.</summary>
    void press012a003()
    {
        if (!IsOpen(Canteen))
        {
            Show(8);
            return;
        }
        Spend(6);
        var (dishes, entry) = Bands.Pick(gm.hour, (17, (Supper, 7)), (12, (Lunch, 6)), (7, (Breakfast, 5)));
        Place($"stolovka:{(dishes == Supper ? 1 : 0)}"); // nobody queues for supper
        Menu();
        foreach (var dish in dishes) Offer(dish.Button, () => Eat(dish), dish.Price);
        Offer(press012a015);
        Show(entry);
        energycheck();
    }

    void Eat(Dish dish)
    {
        if (Deal(TryPay(dish.Price), dish.Entry))
        {
            Spend(dish.Minutes);
            gm.Feel(dish.Health, dish.Hunger, dish.Mood, dish.Energy);
        }
        PutOutAfterwards(Canteen);
    }

    /// <summary>Leave the canteen.</summary>
    void press012a015()
    {
        Spend(6);
        Return(35);
    }
}
