namespace Brackenloft.Scenes;

/// <summary>The kitchen of the Vevudedidu pizzeria. Its shelves can be looked at; nothing is cooked yet, and the clock stands still.</summary>
public sealed partial class Pizzeria(Game game) : SceneFrame(game, SceneNumber.Pizzeria, "pizzeria")
{
    protected override StandUp? Fall => null;

    protected override void Compose()
    {
        var kitchen = texts.Heading(1);
        texts.AddSpan(1, kitchen, 2, 8);
        texts.AddEach(2, 300, kitchen, 3);
    }

    protected override void Open(bool isArrival)
    {
        pizza = ReadPizza();
        FirstPage();
    }

    protected override void FirstPage()
    {
        Place("pizzakitchen");
        create_buttons_1();
        Menu();
        game.Screen.Choices.AddRange([Planned("finish", 18), Planned("prepare", 19), Planned("takeabreak", 20)]);
        Offer(exit);
    }

    /// <summary>Work that the kitchen shows and does not have yet.</summary>
    Choice Planned(string name, int caption) => ChoiceOf(name, caption, NotYet) with { IsDim = true };

    void NotYet()
    {
    }

    /// <summary>Go out into the street.</summary>
    [Button("exit", 21)]
    void exit() => Walk(0, SceneTable.Parnas);

    // ---- The shelves

    void create_buttons_1() => game.Screen.Board = new Board(3, 5, [
        ChoiceOf(cook_dough), ChoiceOf(cook_sauce), ChoiceOf(cook_meat), ChoiceOf(cook_fish), ChoiceOf(cook_vegs),
        ChoiceOf(cook_fruits), ChoiceOf(cook_cheese), ChoiceOf(cook_greens), ChoiceOf(cook_spices), ChoiceOf(cook_exotics),
        ChoiceOf(cook_misc), Planned("techs", 14), Planned("remake", 15), Planned("bake", 16), Planned("garnish", 17),
    ]);

    // Each opens the shelf of its name
    [Button("dough", 3)] void cook_dough() => OpenShelf(Category.dough);
    [Button("sauce", 4)] void cook_sauce() => OpenShelf(Category.sauce);
    [Button("meat", 5)] void cook_meat() => OpenShelf(Category.meat);
    [Button("fish", 6)] void cook_fish() => OpenShelf(Category.fish);
    [Button("vegs", 7)] void cook_vegs() => OpenShelf(Category.vegs);
    [Button("fruits", 8)] void cook_fruits() => OpenShelf(Category.fruits);
    [Button("cheese", 9)] void cook_cheese() => OpenShelf(Category.cheese);
    [Button("greens", 10)] void cook_greens() => OpenShelf(Category.greens);
    [Button("spices", 11)] void cook_spices() => OpenShelf(Category.spices);
    [Button("exotics", 12)] void cook_exotics() => OpenShelf(Category.exotics);
    [Button("misc", 13)] void cook_misc() => OpenShelf(Category.misc);

    /// <summary>What the pizzeria's level allows, and behind it the way back. All of these buttons bear the shelf's name.</summary>
    void OpenShelf(Category shelf)
    {
        var offered = Ingredient.All.Where(ingredient => ingredient.Category == shelf && ingredient.Level <= gm.pizza_lvl);
        game.Screen.Board = new Board(4, 5, [
            .. offered.Select(ingredient => ChoiceOf(shelf.ToString(), ingredient.Caption, NotYet)),
            ChoiceOf(shelf.ToString(), 32, cook_back),
        ]);
    }

    /// <summary>Back to all shelves.</summary>
    void cook_back() => create_buttons_1();
}
