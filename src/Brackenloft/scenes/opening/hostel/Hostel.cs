/*
 * Runs the hostel's lobby and reception and opens the room to those with paid time left. That time
 * is a single balance in minutes: Rent adds to it, HasStay and FindBed read it, and the menus
 * leave out the room and other guest choices once it is gone. Reception and room both go back
 * through ReturnToLobby, which restores the lobby menu and clears the portrait.
 */
namespace Brackenloft.Scenes.Opening;

/// <summary>The Teremok hostel: a lobby for everybody, a bunk for those who have paid.</summary>
public sealed partial class Hostel(Game game) : SceneFrame(game, SceneNumber.Hostel, "hostel")
{
    const int Day = 1440;

    protected override bool HasOneExit => true;
    protected override StandUp Fall => new("ansstand", 29, Collapse: 51, Blackout: 52);

    /// <summary>
    /// A bed needs enough paid time for the whole sleep: 300 minutes left will not cover 480, and
    /// the answer is then null.
    /// </summary>
    protected override Bed? FindBed(int minutesNeeded) =>
        gm.parTeremokDays >= minutesNeeded ? new Bed(53, () => Menu(press002a012, press002a015, press002a020, press002a021, press002a022)) : null;

    /// <summary>
    /// parTeremokDays counts minutes in spite of its name, so a single minute left still makes a
    /// guest.
    /// </summary>
    bool HasStay => gm.parTeremokDays >= 1;

    protected override void Open(bool isArrival)
    {
        game.Adverts.Load("TV_ads");
        Place("hostel");
        LobbyMenu();
    }

    void LobbyMenu() => Menu(
        press002a008, HasStay ? press002a011 : null, press002a003, press002a001, press002a009, HasStay ? press002a010 : null);

    void RoomMenu() => Menu(
        press002a012, press002a015, gm.parAlco <= 1249 ? press002a020 : null, press002a021, press002a022);

    protected override void pressstand()
    {
        // The same six choices as LobbyMenu, in another order.
        Menu(HasStay ? press002a011 : null, press002a001, press002a003, press002a008, press002a009, HasStay ? press002a010 : null);
        Show(55);
    }

    // ---- The lobby

    /// <summary>Vince's first letter, for those who know whose it is.</summary>
    void press002a001()
    {
        Spend(5);
        // Worked out before the flag is set, so the text below still tells of the find; a second
        // look gets entry 4.
        var isThere = gm.qOwlStart && !gm.qOwlFinish && !gm.qVinceLetter01;
        if (isThere) gm.qVinceLetter01 = true;
        Show(isThere ? 3 : 4);
        Checks();
    }

    void press002a008() => Walk(5, SceneTable.Vosstaniya);

    void press002a009()
    {
        Spend(1);
        if (HasStay)
        {
            Show(13);
            // Guests stay ten minutes in all and gain mood and health; others lose only the first
            // minute.
            Spend(9);
            gm.parMood += 5;
            gm.parHealth += 5;
        }
        else Show(14);
        Checks();
    }

    void press002a010()
    {
        Spend(1);
        Show(Roll(15, 19));
        Checks();
    }

    void press002a011()
    {
        Spend(1);
        Show(20);
        RoomMenu();
        RoomChecks();
    }

    // ---- The reception

    sealed record Stay(int Days, int Price);

    /// <summary>
    /// Each stay is sold by two buttons, a first rent and an extension, which share its price
    /// through PriceOf and Rent.
    /// </summary>
    static readonly Stay OneDay = new(1, 900), ThreeDays = new(3, 2500), Week = new(7, 5800);

    protected override int PriceOf(string handler) => handler switch
    {
        nameof(press002a004) or nameof(press002a026) => OneDay.Price,
        nameof(press002a005) or nameof(press002a027) => ThreeDays.Price,
        nameof(press002a006) or nameof(press002a028) => Week.Price,
        _ => 0,
    };

    void press002a003()
    {
        Spend(3);
        Show(6);
        if (HasStay) Menu(press002a026, press002a027, press002a028, press002a007);
        else Menu(press002a004, press002a005, press002a006, press002a007);
        Portrait("admin_teremok");
        Checks();
    }

    void press002a004() => Rent(OneDay, 7, 49);
    void press002a005() => Rent(ThreeDays, 9, 68);
    void press002a006() => Rent(Week, 11, 69);
    void press002a026() => Rent(OneDay, 8, 70);
    void press002a027() => Rent(ThreeDays, 10, 71);
    void press002a028() => Rent(Week, 12, 72);

    void Rent(Stay stay, int paid, int tooPoor)
    {
        Spend(1);
        if (TryPayCash(stay.Price))
        {
            // New time is added to what is left: three days on top of 600 minutes make 4920. The
            // menu then changes to the extension buttons, since the buyer is now a guest.
            gm.parTeremokDays += stay.Days * Day;
            Show(paid);
            Menu(press002a026, press002a027, press002a028, press002a007);
        }
        else Show(tooPoor);
        // Checks runs whether or not the payment went through.
        Checks();
    }

    void press002a007() => ReturnToLobby();

    void press002a022() => ReturnToLobby();

    void ReturnToLobby()
    {
        Spend(1);
        Show(55);
        LobbyMenu();
        Portrait("empty");
        Checks();
    }
}
