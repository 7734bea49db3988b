namespace Brackenloft.Scenes;

/// <summary>The Teremok hostel: a lobby for everybody, a bunk for those who have paid.</summary>
public sealed partial class Hostel(Game game) : SceneFrame(game, SceneNumber.Hostel, "hostel")
{
    protected override StandUp Fall => new("ansstand", 29, Collapse: 51, Blackout: 52) { BlurredFrom = 1900, BlurredUpTo = int.MaxValue };

    protected override Bed? FindBed(int minutesNeeded) =>
        gm.parTeremokDays >= minutesNeeded ? new Bed(53, () => RoomMenu(canRead: true)) : null;

    bool HasStay => gm.parTeremokDays >= 1;

    protected override void Open(bool isArrival)
    {
        game.Adverts.Load(TelevisionAdverts);
        FirstPage();
    }

    protected override void FirstPage()
    {
        Place("hostel");
        Menu(press002a008, HasStay ? press002a011 : null, press002a003, press002a001, press002a009, HasStay ? press002a010 : null);
    }

    void RoomMenu(bool canRead)
    {
        Place("bunk");
        Menu(press002a012, press002a015, canRead ? press002a020 : null, press002a021, press002a022);
    }

    protected override void pressstand()
    {
        Menu(HasStay ? press002a011 : null, press002a001, press002a003, press002a008, press002a009, HasStay ? press002a010 : null);
        Show(55);
    }

    // ---- The lobby

    /// <summary>Search the lobby: Vince's first letter, for those who know whose it is.</summary>
    void press002a001()
    {
        Spend(5);
        Show(FindLetter(ref gm.qVinceLetter01) ? 3 : 4);
        Checks();
    }

    /// <summary>Go out to Vosstaniya square.</summary>
    void press002a008() => Walk(5, SceneTable.Vosstaniya);

    /// <summary>Sit on the sofa, for as long as a guest may.</summary>
    void press002a009()
    {
        Spend(1);
        if (HasStay)
        {
            Show(13);
            Spend(9);
            gm.Feel(health: 5, mood: 5);
        }
        else Show(14);
        Checks();
    }

    /// <summary>Wander round the lobby.</summary>
    void press002a010()
    {
        Spend(1);
        Show(Roll(15, 19));
        Checks();
    }

    /// <summary>Go to the bunk.</summary>
    void press002a011() => GoToBunk(1);

    // ---- The reception

    const int DayPrice = 900, ThreeDaysPrice = 2500, WeekPrice = 5800;

    /// <summary>Go up to the desk.</summary>
    void press002a003()
    {
        Spend(3);
        Show(6);
        if (HasStay) Menu(press002a026, press002a027, press002a028, press002a007);
        else Menu(press002a004, press002a005, press002a006, press002a007);
        Portrait("admin_teremok");
        Checks();
    }

    /// <summary>Pay for a day.</summary>
    [Button(Price = DayPrice)]
    void press002a004() => Rent(1, DayPrice, 7, 49);

    /// <summary>Pay for three days.</summary>
    [Button(Price = ThreeDaysPrice)]
    void press002a005() => Rent(3, ThreeDaysPrice, 9, 68);

    /// <summary>Pay for a week.</summary>
    [Button(Price = WeekPrice)]
    void press002a006() => Rent(7, WeekPrice, 11, 69);

    /// <summary>Stay another day.</summary>
    [Button(Price = DayPrice)]
    void press002a026() => Rent(1, DayPrice, 8, 70);

    /// <summary>Stay another three days.</summary>
    [Button(Price = ThreeDaysPrice)]
    void press002a027() => Rent(3, ThreeDaysPrice, 10, 71);

    /// <summary>Stay another week.</summary>
    [Button(Price = WeekPrice)]
    void press002a028() => Rent(7, WeekPrice, 12, 72);

    void Rent(int days, int price, int paid, int tooPoor)
    {
        Spend(1);
        if (TryPayCash(price))
        {
            gm.parTeremokDays += days * Clock.Day;
            Show(paid);
            Menu(press002a026, press002a027, press002a028, press002a007);
        }
        else Show(tooPoor);
        Checks();
    }

    /// <summary>Leave the desk.</summary>
    void press002a007() => ReturnToLobby();

    /// <summary>Go out to the lobby.</summary>
    void press002a022() => ReturnToLobby();

    void ReturnToLobby() => Leave(1, 55);
}
