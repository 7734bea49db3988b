namespace Brackenloft.Hotels;

/// <summary>The hotel's copy inside the game's state. Its layout is that of the save files.</summary>
public static class HotelPacker
{
    const int DataLength = 663, RoomBlock = 10, PersonBlock = 13;

    /// <summary>Hands the hotel over as it is now: whatever time passes from here on is still to be lived through.</summary>
    public static void saveToGM(this HotelModel hotel)
    {
        var gm = hotel.gm;
        gm.hoteldata = NewArray(nameof(gm.hoteldata));
        gm.hotelroom_New = NewArray(nameof(gm.hotelroom_New));
        gm.hotelguests_New = NewArray(nameof(gm.hotelguests_New));
        gm.hotelstaff_New = NewArray(nameof(gm.hotelstaff_New));
        Walk(hotel, gm.hoteldata, gm.hotelroom_New, gm.hotelguests_New, gm.hotelstaff_New, loading: false);
        gm.hotelrates = [.. hotel.hotelRates];
        gm.restrates = [.. hotel.restRates];
        HotelClock.SetToWorld(gm);
        gm.dolphinTime = 0;
    }

    /// <summary>The hotel as it was handed over, or null and what is wrong with the copy. The state stays untouched.</summary>
    public static HotelModel? loadGame(gameMaster gm, IDice dice, out string? damage)
    {
        if (gm is not
            {
                hoteldata.Length: >= DataLength, hotelroom_New.Length: >= 449,
                hotelguests_New.Length: >= 3_913, hotelstaff_New.Length: >= 3_913,
                hotelrates.Length: 15, restrates.Length: 15,
            })
        {
            damage = "part of the hotel is missing";
            return null;
        }

        var hotel = new HotelModel(gm, dice) { hotelRates = [.. gm.hotelrates], restRates = [.. gm.restrates] };
        Walk(hotel, gm.hoteldata, gm.hotelroom_New, gm.hotelguests_New, gm.hotelstaff_New, loading: true);
        damage = HotelCheck.Damage(hotel);
        return damage is null ? hotel : null;
    }

    /// <summary>The hotel's stars, for whoever only sees it from outside.</summary>
    public static int StarsOf(gameMaster gm)
    {
        if (gm.hoteldata is not { Length: >= DataLength } data) return 0;
        var dolphin = new Hotel();
        // The record of the hotel as a whole is the first one
        dolphin.Walk(new(data, 1, loading: true));
        return Math.Clamp(dolphin.stars, 0, 5);
    }

    static int[] NewArray(string name) => new int[SaveSchema.Lengths[name]];

    static void Walk(HotelModel hotel, int[] data, int[] rooms, int[] guests, int[] staff, bool loading)
    {
        var walk = new SlotWalk(data, 1, loading);
        hotel.dolphin.Walk(walk);
        hotel.hk.Walk(walk);
        hotel.boiler.Walk(walk);
        hotel.energy.Walk(walk);
        hotel.staffarea.Walk(walk);
        hotel.spa.Walk(walk);
        hotel.fo.Walk(walk);
        hotel.fb.Walk(walk);
        hotel.lobby.Walk(walk);
        hotel.finance.Walk(walk);
        hotel.engineering.Walk(walk);
        hotel.security.Walk(walk);
        hotel.misc.Walk(walk);

        for (var i = 0; i < HotelModel.RoomSlots; i++) hotel.Rooms[i].Walk(new(rooms, RoomBlock * i + 1, loading));
        for (var i = 0; i < HotelModel.GuestSlots; i++) hotel.hotelguests[i].Walk(new(guests, PersonBlock * i + 1, loading));
        for (var i = 0; i < HotelModel.StaffSlots; i++) hotel.hotelstaff[i].Walk(new(staff, PersonBlock * i + 1, loading));
    }
}
