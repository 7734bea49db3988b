using Brackenloft.Hotels;

namespace Brackenloft.Scenes;

/// <summary>Krestovsky island: the Dolphin hotel, and the mansion of the Raiches.</summary>
public sealed partial class Krestovsky(Game game) : SceneFrame(game, SceneNumber.Krestovsky, "krestovsky")
{
    protected override StandUp Fall => new("ansstand", 57, Collapse: 2, Blackout: 3);

    /// <summary>Marina is called on before the case, and once more when it is over and her son is at home.</summary>
    bool IsMarinaWaiting => gm.qOwlBurger && !gm.qOwlSledovatel || gm.qOwl_01 == DoorsStage.HollowOver && gm.qOwlYuriAlive;

    protected override void FirstPage()
    {
        Place($"krestovsky:{HotelPacker.StarsOf(gm)}", isOutside: true);
        Menu(press015a001, IsMarinaWaiting ? press015a002 : null, press015a056, press015a003);
    }

    protected override bool IsOwlCasePage => game.Screen.Place is "mansion" or "mansionhall" or "study";

    protected override Action[] OwlCaseChoices => [press015a002];

    protected override void Checks()
    {
        alcocheck();
        energycheck();
    }

    /// <summary>Walk to Gorkovskaya.</summary>
    void press015a001() => Walk(54, SceneTable.Gorkovskaya);

    /// <summary>Walk to the Dolphin hotel.</summary>
    void press015a056() => Walk(10, SceneTable.Dolphin);

    /// <summary>Go down to the metro.</summary>
    [Button(Price = Fare)]
    void press015a003() => EnterMetro(closed: 6, tooPoor: 5, tooDrunk: 4);
}
