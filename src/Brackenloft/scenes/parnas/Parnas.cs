namespace Brackenloft.Scenes;

/// <summary>Parnas, the end of the line: a street, a courtyard with three venues, an industrial zone, and a flat of one's own.</summary>
public sealed partial class Parnas(Game game) : SceneFrame(game, SceneNumber.Parnas, "parnas")
{
    /// <summary>The length of the latest stretch of time: what lamps and taps have been on for.</summary>
    int multiplier;

    protected override StandUp Fall => new("pressstand", 1, Collapse: 2, Blackout: 3);

    bool OwnsFlat => gm.kvartiraParnas == FlatState.Owned;

    protected override void Open(bool isArrival)
    {
        if (gm.kvartiraParnas == FlatState.NotOwned || gm.parnasInventory == null) gm.parnasInventory = Flat.EmptyStorage();
        FirstPage();
    }

    protected override void FirstPage()
    {
        Place("parnas", isOutside: true);
        Menu(press016a002, press016a003, press016a004);
    }

    protected override void Pass(int minutes)
    {
        multiplier = minutes;
        base.Pass(minutes);
    }

    void YardMenu() => Menu(OwnsFlat ? press016a005 : null, press016a006, press016a007, press016a008, press016a009);

    void StairwellMenu()
    {
        Menu();
        OfferWayUp();
        Offer(press016a017, press016a016);
    }

    /// <summary>Go down to the metro.</summary>
    [Button(Price = Fare)]
    void press016a004() => EnterMetro(closed: 6, tooPoor: 5, tooDrunk: 4);

    /// <summary>Go into the courtyard.</summary>
    void press016a002() => EnterYard(10, 7);

    /// <summary>Out of whichever door, into the courtyard.</summary>
    void EnterYard(int minutes, int entry)
    {
        StandInYard(minutes, entry);
        Checks();
        Portrait("empty");
    }

    void StandInYard(int minutes, int entry)
    {
        Place("dvor", isOutside: true);
        Spend(minutes);
        YardMenu();
        Show(entry);
    }

    /// <summary>Go back to the street.</summary>
    void press016a009()
    {
        Spend(10);
        Return();
    }

    /// <summary>Go into the building where one lives.</summary>
    void press016a005()
    {
        EnterStairwell(7, 8);
        Checks();
    }

    void EnterStairwell(int minutes, int entry)
    {
        Place("paradka");
        Spend(minutes);
        StairwellMenu();
        Show(entry);
    }

    /// <summary>Out of the building. The way home ends with a save, and so does the way out.</summary>
    void press016a016()
    {
        StandInYard(7, 44);
        game.SaveSoon();
    }
}
