namespace Brackenloft.Scenes;

/// <summary>The street before the Silver Palace: the hotel with its job office, pay desk and staff door, and the Bosun bar opposite.</summary>
public sealed partial class HotelFront(Game game) : SceneFrame(game, SceneNumber.HotelFront, "hotelfront")
{
    const int CityMap = 100, MetroTicket = 50, FirstStation = 1;

    protected override StandUp Fall => new("ansstand", 39, Collapse: 50, Blackout: 51);

    // The buttons bear the number of Sennaya, the handlers this scene's own.
    protected override string NameOf(int button) => $"008a{button:000}";

    protected override void FirstPage()
    {
        ShowStreet();
        Menu(press003a003, press003a027, press003a006, press003a001, press003a002, gm.cityMap ? null : press003a004, press003a005);
    }

    void ShowStreet() => Place("silverStreet", isOutside: true);

    /// <summary>Walk to Zinger's house.</summary>
    void press003a003() => Walk(5, SceneTable.Zinger);

    /// <summary>Walk to Gostinyi Dvor.</summary>
    void press003a027() => Walk(10, SceneTable.Gostinka);

    /// <summary>Walk up to Nevsky prospect.</summary>
    void press003a006() => Walk(15, SceneTable.Nevsky);

    /// <summary>Buy a city map.</summary>
    [Button(Price = CityMap)]
    void press003a004()
    {
        Spend(3);
        if (TryPayCash(CityMap))
        {
            gm.cityMap = true;
            gm.Feel(mood: -10);
            Show(4);
            Remove(press003a004);
        }
        else Show(5);
        Checks();
    }

    /// <summary>Buy a ticket for the station under the square; the stairs come after it.</summary>
    [Button(Price = MetroTicket)]
    void press003a005()
    {
        if (!MetroStation.Find(FirstStation).IsOpen(gm.hour, gm.minute))
        {
            Show(61);
            return;
        }
        Spend(5);
        if (TryPayCash(MetroTicket))
        {
            gm.station = FirstStation;
            Show(6);
            Menu(press003a044);
        }
        else Show(7);
        Checks();
    }

    /// <summary>Go down to the platform.</summary>
    void press003a044() => Go(SceneTable.Metro);

    /// <summary>Enter the hotel: as a guest, as staff, or as nobody any more.</summary>
    void press003a001()
    {
        if (gm.silverWork) SaveBeforehand();
        Spend(3);
        Place("silver");
        if (gm.uval >= 1)
        {
            gm.uval = 0;
            Return(52);
        }
        else
        {
            Show(2);
            if (gm.silverWork && IsEarly) Append(62);
            if (gm.silverWork) Menu(press003a038, press003a007);
            else LobbyMenu();
            if (gm.silverWork && IsShiftTime) Go(SceneTable.BarShift);
        }
        Checks();
    }

    /// <summary>The shift can begin within the hour, but only for whoever comes in then.</summary>
    bool IsEarly => (gm.shift_day && gm.hour == 7) || (gm.shift_night && gm.hour == 19);

    /// <summary>The day shift is refused to the drunk, the night shift is not.</summary>
    bool IsShiftTime => (gm.shift_day && gm.hour is 8 or 9 && gm.parAlco < 900) || (gm.shift_night && gm.hour is 20 or 21);
}
