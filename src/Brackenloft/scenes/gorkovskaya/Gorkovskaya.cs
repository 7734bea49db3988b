namespace Brackenloft.Scenes;

/// <summary>Gorkovskaya: a zoo, a park, and a kitchen on the fourth floor where Anya lives.</summary>
public sealed partial class Gorkovskaya(Game game) : SceneFrame(game, SceneNumber.Gorkovskaya, "gorkovskaya")
{
    protected override StandUp Fall => new("ansstand", 33, Collapse: 2, Blackout: 3);

    protected override void FirstPage() => Square(DoorsStage.SentToAnya);

    /// <param name="anyaFrom">The stage of the case from which on one may call on Anya.</param>
    void Square(int anyaFrom)
    {
        var hasAnyaLeft = gm.qOwl_01 >= DoorsStage.MishaFound;
        Place(hasAnyaLeft ? "gorkovskaya:1" : "gorkovskaya", isOutside: true);
        var isStranger = hasAnyaLeft && gm.rel_anya < AnyasTrust.Much;
        Menu(press014a001, press014a002, press014a003, press014a004, gm.qOwl_01 >= anyaFrom && !isStranger ? press014a005 : null, press014a006);
    }

    protected override bool IsOwlCasePage => game.Screen.Place is "anya" or "roof" || IsOffered(press014a024);

    protected override Action[] OwlCaseChoices => [press014a005];

    /// <summary>Whoever comes to here knows Anya's name, if not where she lives.</summary>
    protected override void pressstand()
    {
        Square(DoorsStage.ToldByFox);
        Show(1);
    }

    protected override void Checks()
    {
        alcocheck();
        energycheck();
    }

    /// <summary>Walk to Dvortsovaya square.</summary>
    void press014a001() => Cross(IsGorkovskayaBridgeUp, 19, 12, SceneTable.Dvortsovaya, up: 7);

    /// <summary>Walk to Krestovsky island.</summary>
    void press014a002() => Walk(54, SceneTable.Krestovsky);

    /// <summary>Go down to the metro.</summary>
    [Button(Price = Fare)]
    void press014a006() => EnterMetro(closed: 6, tooPoor: 5, tooDrunk: 4);

    // ---- The park

    /// <summary>Go to the park.</summary>
    void press014a004()
    {
        Place("park", isOutside: true);
        Proceed(3, 11, press014a013, press014a014);
        Checks();
    }

    /// <summary>Take a walk.</summary>
    void press014a013() => Stay(20, Roll(28, 32));

    /// <summary>Go back to the square.</summary>
    void press014a014() => Leave(5, 33);
}
