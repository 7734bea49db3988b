namespace Brackenloft.Scenes;

/// <summary>The Hollow as its guests know it. Three regulars' cards on Vince's table are worth one wish.</summary>
public sealed class HollowEvening(Game game) : Mission(game)
{
    const int CardsForAWish = 3;

    bool davaCard, ruslanCard, mishaCard, anyaCard;

    int Cards => new[] { davaCard, ruslanCard, mishaCard, anyaCard }.Count(isWon => isWon);

    protected override void FirstPage()
    {
        Place("duploMalmor", isOutside: true);
        Portrait("zheglov");
        Show(472);
        Menu(toEnter);
    }

    /// <summary>Hand over the five cards.</summary>
    [Button("toEnter", 192)]
    void toEnter()
    {
        gm.card01 = gm.card02 = gm.card03 = gm.card04 = gm.card05 = false;
        gm.blackcard = true;
        ReturnToHall(5, 473);
    }

    /// <summary>Back to the hall.</summary>
    [Button("back", 199)]
    void toBack() => ReturnToHall(1, 476);

    void ReturnToHall(int minutes, int entry)
    {
        Place("duploMain");
        Portrait("empty");
        Proceed(minutes, entry, toBar, toToilet, toDancefloor, toLounge, toKoridor);
    }

    /// <summary>To the corridor, from which guests are led back.</summary>
    [Button("toKoridor", 197)]
    void toKoridor()
    {
        Spend(2);
        Show(492);
    }

    // ---- Three who want to see something first

    /// <summary>To the bar.</summary>
    [Button("toBar", 193)]
    void toBar()
    {
        Place("duploBar");
        Proceed(2, 474, talkToDava, toBack);
    }

    /// <summary>Talk to Dava.</summary>
    [Button("talkToDava", 198)]
    void talkToDava() => Meet("dava", davaCard ? 493 : 475, davaCard ? null : tryDava);

    /// <summary>Try Dava's game: quick hands.</summary>
    [Button("tryDava", 200)]
    void tryDava() => Try(ref davaCard, 3, gm.parAgility >= 80, 477);

    /// <summary>To the dance floor.</summary>
    [Button("toDancefloor", 195)]
    void toDancefloor()
    {
        Place("duploMain");
        Proceed(2, 482, talkToRuslan, toBack);
    }

    /// <summary>Talk to Ruslan.</summary>
    [Button("talkToRuslan", 202)]
    void talkToRuslan() => Meet("ruslan", ruslanCard ? 494 : 483, ruslanCard ? null : tryRuslan);

    /// <summary>Mix Ruslan a cocktail.</summary>
    [Button("tryRuslan", 203)]
    void tryRuslan() => Try(ref ruslanCard, 10, gm.skillCocktails >= 51, 485);

    /// <summary>To the lounge.</summary>
    [Button("toLounge", 196)]
    void toLounge()
    {
        Place("duploLounge");
        Proceed(2, 487, talkToAnya, toBack);
    }

    /// <summary>Talk to Anya.</summary>
    [Button("talkToAnya", 204)]
    void talkToAnya() => Meet("anya", anyaCard ? 495 : 488, anyaCard ? null : tryAnya);

    /// <summary>Taste Anya's three spirits.</summary>
    [Button("tryAnya", 205)]
    void tryAnya() => Try(ref anyaCard, 10, gm.skillAlco >= 51, 490);

    void Meet(string id, int entry, Action? challenge)
    {
        Proceed(5, entry, challenge, toBack);
        Portrait(id);
    }

    /// <summary>Whoever fails is shown out.</summary>
    void Try(ref bool card, int minutes, bool isWon, int entry)
    {
        card = isWon;
        if (isWon)
        {
            Proceed(minutes, entry, toBack);
            return;
        }
        Spend(minutes);
        Lose(entry + 1);
        Portrait("empty");
    }

    // ---- Misha gives his card away, and the back stairs begin here

    /// <summary>To the toilet.</summary>
    [Button("toToilet", 194)]
    void toToilet()
    {
        Place("duploToilet");
        var isFirstVisit = !mishaCard;
        mishaCard = true;
        Proceed(5, isFirstVisit ? 479 : 480, Cards >= CardsForAWish ? throwCards : null, toBack);
        if (isFirstVisit) Portrait("misha");
    }

    /// <summary>Up the back stairs, to lay the cards on Vince's table.</summary>
    [Button("throwCards", 201)]
    void throwCards()
    {
        Place("duploKabinet:1");
        Proceed(10, 481, leave);
        Portrait("vincent");
    }

    /// <summary>Leave, over the street in which Yuri has just got into a taxi.</summary>
    [Button("leave", 206)]
    void leave()
    {
        gm.qOwlFinish = true;
        Go(SceneTable.Obvodniy, game.Texts("obvodniy", "text").Line(419));
    }
}
