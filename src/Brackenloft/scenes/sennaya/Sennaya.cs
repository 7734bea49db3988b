namespace Brackenloft.Scenes;

/// <summary>Sennaya square: a pawnshop, an estate agency and a job centre, door by door.</summary>
public sealed partial class Sennaya(Game game) : SceneFrame(game, SceneNumber.Sennaya, "sennaya")
{
    protected override StandUp Fall => new("stand", 19, Collapse: 42, Blackout: 43);

    protected override void Open(bool isArrival)
    {
        game.Adverts.Load(Adverts);
        FirstPage();
    }

    protected override void FirstPage()
    {
        Place("sennaya", isOutside: true);
        Menu(press008a001, press008a002, press008a003, press008a004, press008a005, press008a006);
    }

    /// <summary>Walk to Gostinyi Dvor.</summary>
    void press008a001() => Walk(15, SceneTable.Gostinka);

    /// <summary>Walk to Baltiyskaya.</summary>
    void press008a002() => Walk(37, SceneTable.Baltiyskaya);

    /// <summary>Go down to the metro.</summary>
    [Button(Price = Fare)]
    void press008a006() => EnterMetro(closed: 58, tooPoor: 57, tooDrunk: 56);
}
