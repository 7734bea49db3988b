namespace Brackenloft.Scenes;

/// <summary>Baltiyskaya: a fitness club, and the Burgerholm where the chain chooses its people.</summary>
public sealed partial class Baltiyskaya(Game game) : SceneFrame(game, SceneNumber.Baltiyskaya, "baltiyskaya")
{
    protected override StandUp Fall => new("ansstand", 69, Collapse: 2, Blackout: 3);

    // The buttons bear the number of Parnas, the handlers this scene's own.
    protected override string NameOf(int button) => $"016a{button:000}";

    protected override void FirstPage()
    {
        Place("baltiyskaya", isOutside: true);
        Menu(press010a001, press010a002, press010a003, press010a004, press010a068);
    }

    /// <summary>Walk to Sennaya square.</summary>
    void press010a001() => Walk(37, SceneTable.Sennaya);

    /// <summary>Walk to the Obvodniy channel.</summary>
    void press010a002() => Walk(41, SceneTable.Obvodniy);

    /// <summary>Go down to the metro.</summary>
    [Button(Price = Fare)]
    void press010a068() => EnterMetro(closed: 142, tooPoor: 141, tooDrunk: 140);

    /// <summary>A long way to a closed door, and the same way back.</summary>
    void FindClosed(int minutes, int entry)
    {
        Spend(minutes);
        Show(entry);
        Checks();
        Checks(); // once for each way: a drunk is in danger twice
    }
}
