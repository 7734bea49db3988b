namespace Brackenloft.Scenes;

/// <summary>Vosstaniya square: four ways on, the Battery mall, and one crossing in five that somebody interrupts.</summary>
public sealed partial class Vosstaniya(Game game) : SceneFrame(game, SceneNumber.Vosstaniya, "vosstaniya")
{
    protected override StandUp Fall => new("stand", 45, Collapse: 66, Blackout: 67);

    protected override string NameOf(int button) => $"00a{button:000}";

    protected override int CaptionOf(int button) => button - (button < 102 ? 85 : 84);

    protected override void FirstPage()
    {
        Place("vosstaniya", isOutside: true);
        Menu(press086, press087, press089, press090, press091, press088);
    }

    /// <summary>Whatever one is about to do on the square, somebody may want something first.</summary>
    void MeetSomebodyOr(Action onward)
    {
        if (Roll(1, 100) <= 20) meeting();
        else onward();
    }

    /// <summary>Walk to Ligovsky prospect.</summary>
    void press086() => MeetSomebodyOr(() => Walk(10, SceneTable.Ligovsky));

    /// <summary>Walk to the hostel.</summary>
    void press087() => MeetSomebodyOr(() => Walk(5, SceneTable.Hostel));

    /// <summary>Walk to Nevsky prospect.</summary>
    void press089() => MeetSomebodyOr(() => Walk(10, SceneTable.Nevsky));

    /// <summary>Go into the mall.</summary>
    void press090() => MeetSomebodyOr(EnterMall);

    /// <summary>Look around the square.</summary>
    void press091() => MeetSomebodyOr(() =>
    {
        Spend(15);
        Show(4);
        Checks();
    });

    /// <summary>Go down to the metro.</summary>
    [Button(Price = Fare)]
    void press088() => MeetSomebodyOr(() => EnterMetro(closed: 69, tooPoor: 68, tooDrunk: 2));
}
