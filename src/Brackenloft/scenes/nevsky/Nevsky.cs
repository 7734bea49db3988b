namespace Brackenloft.Scenes;

/// <summary>Nevsky prospect: the street between the station, the Silver Palace and Vosstaniya square, and three doors to try.</summary>
public sealed partial class Nevsky(Game game) : SceneFrame(game, SceneNumber.Nevsky, "nevsky")
{
    protected override StandUp Fall => new("Buttonstand", 26, Collapse: 34, Blackout: 35);

    protected override string NameOf(int button) => $"Button{button}";

    protected override int CaptionOf(int button) => button - 14;

    protected override void FirstPage()
    {
        ShowStreet();
        StreetMenu();
        if (gm.qOwl_02 is MannersStage.ShiftsOffered or MannersStage.ShiftsWorked) Offer(owl01_press);
    }

    protected override bool IsOwlCasePage => game.Screen.Choices.Exists(choice => choice.Name == "owl");

    protected override Action[] OwlCaseChoices => [press037, press031, owl01_press];

    void StreetMenu() => Menu(press015, press016, press017, press018, press019);

    void ShowStreet() => Place("nevsky", isOutside: true);

    /// <summary>Walk to the Silver Palace.</summary>
    void press015() => Walk(15, SceneTable.HotelFront);

    /// <summary>Walk to Vosstaniya square.</summary>
    void press016() => Walk(10, SceneTable.Vosstaniya);
}
