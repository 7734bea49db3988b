namespace Brackenloft.Scenes;

/// <summary>The Obvodniy channel: a pier, the metro, and the police department, where the owl case comes together.</summary>
public sealed partial class Obvodniy(Game game) : SceneFrame(game, SceneNumber.Obvodniy, "obvodniy")
{
    protected override StandUp Fall => new("Buttonstand", 59, Collapse: 32, Blackout: 33);

    /// <summary>Whoever has lost a mission begins again from here, and is told how.</summary>
    protected override void Open(bool isArrival)
    {
        FirstPage();
        RecallPlan(123);
        if (IsInvited) Append(130);
    }

    protected override void FirstPage()
    {
        Place("obvodniy", isOutside: true);
        Menu(press009a001, press009a002, press009a003, press009a004, press009a017);
    }

    /// <summary>Walk to Baltiyskaya.</summary>
    void press009a001() => Walk(41, SceneTable.Baltiyskaya);

    /// <summary>Walk to Ligovsky prospect.</summary>
    void press009a002() => Walk(15, SceneTable.Ligovsky);

    /// <summary>Go down to the metro.</summary>
    [Button(Price = Fare)]
    void press009a017() => EnterMetro(closed: 47, tooPoor: 46, tooDrunk: 45);
}
