/*
 * Lists what can be torn down on a floor and carries out the choice. Offers builds a Wreck for
 * each thing that stands, with its cash back already worked out and the tearing down packed as an
 * action. Demolish runs that action, stops the timers of whatever is no longer built, spends the
 * time and then books the money.
 */
namespace Brackenloft.Hotels;

/// <summary>
/// Something that can be torn down, and what the hotel gets for it.
/// <paramref name="Door"/> is the room's number, null for all else.
/// </summary>
public sealed record Wreck(int Caption, int? Door, int CashBack, Action TearDown);

/// <summary>Tearing down what is no longer wanted. It takes a quarter of an hour and pays a little.</summary>
public sealed class Demolition(HotelModel hotel, HotelTime time)
{
    const int RoomCaption = 177;

    /// <summary>
    /// The lists are lazy: conditions and cash back are worked out while the caller goes through
    /// them. Upstairs only rooms that are exactly Ready are offered, and one of category 3 pays
    /// 150,000.
    /// </summary>
    public IEnumerable<Wreck> Offers(int floor) => floor switch
    {
        0 => BasementOffers(),
        1 => GroundFloorOffers(),
        _ => hotel.Rooms.Where(r => r.floor == floor && r.status == RoomStatus.Ready)
            .Select(r => new Wreck(RoomCaption, r.number, r.category * 50_000, () => TearDown(r))),
    };

    public Reply Demolish(Wreck wreck)
    {
        // Comes first, because the loop below finds the timers to stop by Built being 0.
        wreck.TearDown();
        // The builders leave with it, or the next audit would take the gap for a bar at work
        foreach (var facility in Facilities.All.Where(f => f.Timer != null && f.Built(hotel) == 0)) facility.Timer!(hotel) = 0;
        // If Spend returns false, the thing stays torn down but nothing is paid.
        if (!time.Spend(15)) return Reply.Dismissed;
        hotel.dolphin.money += wreck.CashBack;
        return Reply.Done(0);
    }

    IEnumerable<Wreck> BasementOffers()
    {
        var (hk, boiler, energy, staff, spa) = (hotel.hk, hotel.boiler, hotel.energy, hotel.staffarea, hotel.spa);

        // The department goes as a whole, and the equipment in it sets the sum: household and
        // laundry without chemic pay 60,000, bare walls 0.
        if (hk.status > 0) yield return Offer(178, Department.Housekeeping, (hk.household + hk.laundry + hk.chemic) * 30_000);
        if (boiler.status > 0)
            yield return Offer(179, Department.BoilerRoom,
                boiler switch { { gasKettle: 1 } => 80_000, { dieselKettle: 1 } => 50_000, { electricKettle: 1 } => 30_000, _ => 0 });
        if (energy.status > 0)
            yield return Offer(180, Department.EnergyCentre,
                energy.switchSystem * 10_000 + energy.controlSystem * 30_000 + energy.gasGenerator * 100_000);
        if (staff.status > 0)
            yield return Offer(181, Department.StaffRooms, staff.lockers * 5_000 + staff.cantine * 15_000 + staff.commonRoom * 20_000);
        if (spa.status > 0)
            yield return Offer(182, Department.SpaRooms,
                spa.massageroom * 10_000 + spa.sauna * 10_000 + spa.gym * 150_000 + spa.pool * 30_000);
    }

    IEnumerable<Wreck> GroundFloorOffers()
    {
        var (fo, fb, lobby, security, engineering) = (hotel.fo, hotel.fb, hotel.lobby, hotel.security, hotel.engineering);

        // The reception shrinks to size 1 and is not offered below that. Size 3 pays 90,000.
        if (fo.receptionSize > 1) yield return new(166, null, fo.receptionSize * 30_000, () => fo.receptionSize = 1);
        if (fo.fomOffice > 0) yield return new(167, null, 30_000, () => fo.fomOffice = 0);
        if (fo.bookOffice > 0) yield return new(168, null, 50_000, () => fo.bookOffice = 0);
        // Losing either the kitchen or the restaurant sets the status they share to 0, while the
        // other keeps its level.
        if (fb.kitchen > 0) yield return new(169, null, fb.kitchen * 80_000, () => fb.kitchen = fb.status = 0);
        if (fb.restLevel > 0) yield return new(170, null, fb.restLevel * 50_000, () => fb.restLevel = fb.status = 0);
        if (fb.cave > 0) yield return new(171, null, 90_000, () => fb.cave = 0);
        // The bar can only be bought after the cafe and the cocktail bar after the bar, so testing
        // the cafe covers all three, and they go together.
        if (lobby.cafe > 0)
            yield return new(172, null, (lobby.cafe + lobby.bar + lobby.cocktailbar) * 30_000,
                () => lobby.status = lobby.cafe = lobby.bar = lobby.cocktailbar = 0);
        if (lobby.lounge > 0) yield return new(173, null, 50_000, () => lobby.lounge = 0);
        if (lobby.music > 0) yield return new(174, null, 100_000, () => lobby.music = 0);
        if (security.equipment > 0) yield return new(175, null, security.equipment * 10_000, () => security.equipment = 0);
        if (engineering.equipment > 0) yield return new(176, null, engineering.equipment * 10_000, () => engineering.equipment = 0);
    }

    Wreck Offer(int caption, Department department, int cashBack) => new(caption, null, cashBack, () => department.Clear(hotel));

    void TearDown(Room room)
    {
        // The area is looked up from the room as it stands, so it is given back before Clear.
        RoomBuilding.FreeArea(hotel, room.floor) += RoomCategory.Of(room).Area;
        room.Clear();
    }
}
