namespace Brackenloft.Scenes;

/// <summary>Ligovsky prospect: a night shelter, a polyclinic and a nightclub, and for a while a bus stop where something was left.</summary>
public sealed partial class Ligovsky(Game game) : SceneFrame(game, SceneNumber.Ligovsky, "ligovsky")
{
    protected override StandUp Fall => new("ansstand", 39, Collapse: 67, Blackout: 68) { BlurredUpTo = 1899 };

    protected override string NameOf(int button) => $"{button}";

    protected override int CaptionOf(int button) => button - (button < 111 ? 105 : 104);

    bool IsRedCornerOpen => gm.qRedStart && !gm.qRedFinish;

    protected override void Open(bool isArrival)
    {
        gm.qUltraviolet = false;
        FirstPage();
    }

    protected override void FirstPage()
    {
        Place("ligovsky", isOutside: true);
        Menu(press106, press111, press107, press108, press110, IsRedCornerOpen ? press109 : null, press112);
    }

    /// <summary>Nobody is carried out of the club with its lamps.</summary>
    protected override void BreakOff() => gm.qUltraviolet = false;

    /// <summary>Walk to the Obvodniy channel.</summary>
    void press106() => Walk(15, SceneTable.Obvodniy);

    /// <summary>Walk to Vosstaniya square.</summary>
    void press111() => Walk(10, SceneTable.Vosstaniya);

    /// <summary>Go down to the metro.</summary>
    [Button(Price = Fare)]
    void press112() => EnterMetro(closed: 71, tooPoor: 70, tooDrunk: 69);

    // ---- The bus stop with the Red Corner's brochure

    /// <summary>Walk over to the bus stop.</summary>
    void press109()
    {
        Proceed(5, 5, gm.qBroshure || gm.qBroshureNew ? null : press121, press122);
        Checks();
    }

    /// <summary>Take the brochure.</summary>
    void press121()
    {
        Spend(1);
        gm.qBroshure = true;
        Return(44);
        Checks();
    }

    /// <summary>Walk on.</summary>
    void press122() => Leave(1);
}
