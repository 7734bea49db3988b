namespace Brackenloft.Scenes;

// The flat on the fourteenth floor: its rooms, each offering what has been bought for it.
public sealed partial class Parnas
{
    /// <summary>Home from the stairwell. Between the rooms the same way has another name.</summary>
    void OfferWayUp() => Offer("016a011", 59, press016a011);

    /// <summary>Leave the flat.</summary>
    void press016a010()
    {
        EnterStairwell(3, 9);
        HomeChecks();
    }

    // ---- The hall

    void HallMenu(bool hasCatalogue = true) => Menu(
        press016a012, press016a013, press016a014,
        gm.pKoridorShellLevel switch { 1 => press016a018, 2 => press016a019, 3 => press016a020, _ => null },
        hasCatalogue ? press016a132 : null, press016a010);

    void EnterHall(int entry)
    {
        StandInHall();
        Spend(1);
        Show(entry);
        Append(gm.pKoridorShellLevel > 0 ? 10 + gm.pKoridorShellLevel : 14);
    }

    void StandInHall() => Place($"parnashall:{gm.pKoridorShellLevel}");

    /// <summary>Go to the hall.</summary>
    void press016a011()
    {
        EnterHall(10);
        HallMenu();
        HomeChecks();
        gm.pEnergy += 3;
    }

    // ---- The rooms

    /// <summary>Go to the room.</summary>
    void press016a012()
    {
        Place($"parnasroom:{gm.pRoomBedLevel}{gm.pRoomTVLevel}{gm.pRoomBookshellLevel}{gm.pRoomCompLevel}{gm.pRoomLevel}");
        Proceed(1, 15 + gm.pRoomLevel, press016a021,
            gm.pRoomTVLevel > 0 ? press016a022 : null, gm.pRoomBookshellLevel > 0 ? press016a023 : null, gm.pRoomCompLevel > 0 ? press016a024 : null,
            press016a011, press016a015);
        HomeChecks();
        LightsFor(1);
    }

    /// <summary>Go to the kitchen.</summary>
    void press016a013()
    {
        Place($"parnaskitchen:{gm.pKitchenFridgeLevel}{gm.pKitchenOwenLevel}{gm.pKitchenLevel}");
        Proceed(1, 19 + gm.pKitchenLevel);
        KitchenMenu();
        HomeChecks();
        LightsFor(1);
    }

    /// <summary>Go to the bathroom.</summary>
    void press016a014()
    {
        Place($"parnasbath:{gm.pBathroomShowerLevel}{gm.pBathroomSaunaLevel}{gm.pBathroomLaundryLevel}");
        Proceed(1, 23 + gm.pBathroomShowerLevel,
            gm.pBathroomShowerLevel == 0 ? press016a027 : press016a028, gm.pBathroomShowerLevel == 3 ? press016a029 : null,
            gm.pBathroomSaunaLevel > 0 ? press016a030 : null, gm.pBathroomLaundryLevel > 0 ? press016a031 : null,
            press016a011);
        if (gm.pBathroomSaunaLevel > 0) Append(27);
        if (gm.pBathroomLaundryLevel > 0) Append(245 + gm.pBathroomLaundryLevel);
        HomeChecks();
        gm.pEnergy += 3;
    }

    /// <summary>Go to the loggia.</summary>
    void press016a015()
    {
        Place($"parnaslodge:{gm.pLodgeGymLevel}");
        Proceed(1, 28 + gm.pLodgeGymLevel,
            gm.pLodgeGymLevel > 0 ? press016a032 : null, gm.pLodgeGymLevel > 1 ? press016a033 : null, gm.pLodgeGymLevel > 2 ? press016a034 : null,
            press016a012);
        HomeChecks();
    }
}
