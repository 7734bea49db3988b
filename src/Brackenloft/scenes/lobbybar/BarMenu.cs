namespace Brackenloft.Scenes;

/// <summary>What the lobby bar serves, in the order of its menu, and who orders what. Codes count from 1.</summary>
static class BarMenu
{
    /// <param name="Minutes">To make it, for whoever has the bar ready; also what it takes off the bar's readiness.</param>
    /// <param name="Craft">How much the maker's skill shortens that, where it isn't as much as the minutes.</param>
    public sealed record Drink(int Price, int Minutes, int Craft)
    {
        public Drink(int price, int minutes) : this(price, minutes, minutes)
        {
        }
    }

    static readonly Drink[] Drinks = [
        new(300, 3, Craft: 5), new(200, 2), new(200, 2), new(250, 2), new(270, 4), // tea and coffee
        new(250, 1), new(100, 1), new(290, 2), // water, juice, beer
        new(300, 1), new(450, 1), new(400, 1), new(650, 2), new(700, 1), new(550, 1), // vodka to gin
        new(500, 2), new(550, 2), new(600, 2), new(900, 2), new(400, 1), new(480, 1), // wines, liqueur, grappa
        new(700, 3), new(600, 3), new(500, 3), new(550, 2), new(450, 2), // Manhattan to Cuba libre
        new(650, 3), new(680, 3), new(470, 3), new(1000, 4), new(900, 3), // Margarita to Piña colada
        new(350, 2), new(550, 3), new(950, 2), new(850, 3), new(1500, 5), // B-52 to the house's White Night
    ];

    public sealed record Dish(int Price, int Minutes);

    static readonly Dish[] Dishes = [
        new(100, 3), new(150, 3), new(300, 5), new(500, 7), new(600, 7), // crisps to fruit
        new(590, 10), new(690, 10), new(520, 10), new(490, 10), new(2500, 10), // tartare to caviar
        new(690, 10), new(580, 10), new(450, 10), new(800, 12), new(990, 12), // salads
        new(600, 15), new(450, 15), new(590, 15), new(880, 15), new(1500, 15), // soups
        new(690, 20), new(890, 20), new(1200, 20), new(800, 20), new(3000, 20), // main courses
        new(500, 5), new(450, 15), new(400, 15), new(350, 5), new(700, 10), // sweets
    ];

    /// <summary>Kinds of guests: the codes they choose from, the mood they bring, and how much longer than others they drink and eat.</summary>
    public sealed record Look((int, int) Drinks, (int, int) Dishes, (int, int) Mood, (int, int) Drinking, (int, int) Eating);

    static readonly Look[] Looks = [
        new((8, 14), (1, 15), (80, 119), (0, 14), (0, 34)), // working men
        new((1, 35), (6, 30), (85, 124), (10, 19), (10, 19)), // tourists
        new((1, 35), (1, 30), (85, 179), (15, 24), (15, 24)), // regulars
        new((15, 35), (6, 30), (42, 99), (5, 24), (20, 44)), // theatre crowd
        new((1, 8), (11, 30), (85, 139), (15, 24), (5, 9)), // family
        new((1, 6), (0, 0), (85, 119), (20, 34), (0, 0)), // office people, who never eat
    ];

    public const int Regulars = 3, OfficePeople = 6;

    public static Drink DrinkOf(int code) => Drinks[code - 1];

    public static Dish DishOf(int code) => Dishes[code - 1];

    public static Look LookOf(int look) => Looks[look - 1];
}
