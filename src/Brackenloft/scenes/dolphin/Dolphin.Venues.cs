using Brackenloft.Hotels;

namespace Brackenloft.Scenes;

// The ground floor's venues, where the manager eats and drinks on the house, and accounting.
public sealed partial class Dolphin
{
    /// <summary>Sit in the lounge.</summary>
    [Button("lounge", 219)]
    void f_1_lounge()
    {
        Enter(1, $"lounge:{GuestsUp}{(hotel.lobby is { music: 1, musicConstruction: <= 0 } ? 1 : 0)}", InLounge, Now(284, QuietLounge));
        Menu(lobbyzone);
        ChecksOnFoot();
    }

    /// <summary>What the lobby bar has grown to: its hours, its picture, its texts and what it serves.</summary>
    sealed record BarStage(Venue Hours, string Picture, int Place, int Entry);

    static readonly BarStage
        CafeStage = new(new(7, 23, Out: 286), "cafe", InCafe, 285),
        BeerStage = new(new(7, 2, Out: 288), "bar", AtBar, 287),
        CocktailStage = new(new(0, 24, Out: 290), "cocktail", AtBar, 289);

    /// <summary>Go to the café, or to the bar that it has become.</summary>
    void f_1_bar()
    {
        var stage = hotel.lobby.bar == 0 ? CafeStage : hotel.lobby.cocktailbar == 0 ? BeerStage : CocktailStage;
        if (IsServing(hotel.lobby.status, stage.Hours))
        {
            Enter(2, stage.Picture, stage.Place, stage.Entry);
            Menu(cafe_coffee, cafe_lunch);
            if (stage != CafeStage) Offer(bar_beer, bar_cognac);
            if (stage == CocktailStage) Offer(cocktail_clover, cocktail_sour, cocktail_pina);
            Offer(lobbyzone);
        }
        ChecksOnFoot();
    }

    /// <summary>A closed venue says so, from the lobby.</summary>
    bool IsServing(int status, Venue hours)
    {
        var isServing = status == DepartmentStatus.Working && IsOpen(hours);
        if (!isServing) Tell(InLobby, hours.Out);
        return isServing;
    }

    int Counter => hotel.lobby.bar == 1 ? AtBar : InCafe;

    /// <summary>Have a coffee.</summary>
    [Button("coffee", 241)]
    void cafe_coffee() => Consume(7, Counter, 293, price: 30, () => gm.Feel(energy: 20));

    /// <summary>Have a bite to eat.</summary>
    [Button("lunch", 242)]
    void cafe_lunch() => Consume(20, Counter, 296, price: 300, () => gm.Feel(energy: 5, hunger: 300));

    /// <summary>Have a beer.</summary>
    [Button("beer", 243)]
    void bar_beer() => Consume(10, AtBar, 298, price: 100, () => gm.Feel(mood: 10, alcohol: 100));

    /// <summary>Have a cognac.</summary>
    [Button("cognac", 244)]
    void bar_cognac() => Consume(10, AtBar, 301, price: 200, () => gm.Feel(mood: 15, alcohol: 200));

    /// <summary>Have a Clover Club.</summary>
    [Button("clover", 286)]
    void cocktail_clover() => Consume(20, AtBar, 305, price: 150, () => gm.Feel(mood: 15, alcohol: 100));

    /// <summary>Have a whisky sour.</summary>
    [Button("sour", 287)]
    void cocktail_sour() => Consume(20, AtBar, 308, price: 200, () => gm.Feel(mood: 15, alcohol: 120));

    /// <summary>Have a piña colada.</summary>
    [Button("pina", 288)]
    void cocktail_pina() => Consume(20, AtBar, 311, price: 90, () => gm.Feel(mood: 15, alcohol: 80));

    /// <summary>The hotel pays, whether it can or not.</summary>
    void Consume(int minutes, int place, int entry, int price, Action enjoy)
    {
        Spend(minutes);
        Tell(place, entry);
        enjoy();
        hotel.dolphin.money -= price;
        ChecksOnFoot();
    }

    // ---- Restaurant

    static readonly Venue RestaurantHours = new(7, 23, Out: 313);

    /// <summary>The restaurant.</summary>
    [Button("rest", 222)]
    void f_1_rest()
    {
        if (IsServing(hotel.fb.status, RestaurantHours))
        {
            var size = hotel.fb.restLevel is 1 or 2 ? hotel.fb.restLevel : 3;
            Enter(4, $"rest{size}", InRestaurant, 313 + size);
            Menu(gm.hour switch { < 12 => rest_buffet, < 18 => rest_lunch, _ => rest_dinner }, lobbyzone);
        }
        ChecksOnFoot();
    }

    /// <summary>Have breakfast.</summary>
    [Button("breakfast", 245)]
    void rest_buffet() => Dine(20, 317, price: 500, energy: 40);

    /// <summary>Have lunch.</summary>
    [Button("lunch", 246)]
    void rest_lunch() => Dine(25, 318, price: 650, energy: 20);

    /// <summary>Have dinner.</summary>
    [Button("dinner", 247)]
    void rest_dinner() => Dine(45, 319, price: 800, energy: 40);

    void Dine(int minutes, int entry, int price, int energy) => Consume(minutes, InRestaurant, entry, price, () =>
        // A full stomach only makes one sleepy
        gm.Feel(energy: gm.parHunger < 1_500 ? energy : 0, hunger: 1_200));

    // ---- Accounting

    static readonly Venue AccountingHours = new(7, 13, Out: 329);

    /// <summary>Roza Ilyinichna's office.</summary>
    [Button("rest", 223)]
    void f_1_buh()
    {
        if (!IsOpen(AccountingHours))
        {
            Tell(InLobby, AccountingHours.Out);
            return;
        }
        Enter(2, "buh", InAccounting, 328);
        Menu(buh_1, buh_2, lobbyzone);
        ChecksOnFoot();
        PortraitOnFoot("buh_dolphin");
    }

    /// <summary>Ask about the money. Whatever else she says, Roza Ilyinichna keeps count of what goes missing.</summary>
    [Button("buh", 248)]
    void buh_1()
    {
        Spend(5);
        Tell(InAccounting, 330);
        if (hotel.finance.inventoryThisMonth > 0)
            Remark(texts[MissingThings], report.Rubles(hotel.finance.inventoryThisMonth));
        ChecksOnFoot();
    }

    /// <summary>Ask about the abacus.</summary>
    [Button("buh", 249)]
    void buh_2() => StayAt(InAccounting, 5, 331);
}
