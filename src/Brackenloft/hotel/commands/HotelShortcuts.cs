/*
 * Writes the finished state straight into the hotel's fields, past the purchases and their rules,
 * so no money is paid and no minutes pass. What the purchases would keep in step, such as levels,
 * places, condition and timers, therefore has to be set here by hand.
 */
namespace Brackenloft.Hotels;

/// <summary>For whoever works on the game and wants to see a grown hotel at once.</summary>
public static class HotelShortcuts
{
    /// <summary>
    /// Condition also has a price: for the gas kettle Kettles divides this by 40,000, which gives
    /// 249, so its trade-in is about two and a half times what it costs.
    /// </summary>
    const int LikeNew = 9_999_999;

    /// <summary>Five stars and every department at its best. Staff and rooms stay as they are; the next audit counts the staff anew.</summary>
    public static void maximus(this HotelModel hotel)
    {
        var (fo, fb, lobby) = (hotel.fo, hotel.fb, hotel.lobby);
        var (hk, boiler, energy) = (hotel.hk, hotel.boiler, hotel.energy);
        var (area, spa, engineering, security) = (hotel.staffarea, hotel.spa, hotel.engineering, hotel.security);

        hotel.dolphin.stars = 5;

        (fo.receptionSize, fo.fomOffice, fo.bookOffice) = (3, 1, 1);
        fo.fom = fo.bookers = 0;

        (fb.kitchen, fb.restLevel, fb.restPlaces) = (3, 3, 90);
        fb.cave = fb.roomService = 1;
        fb.kitchenHealth = fb.restHealth = LikeNew;
        fb.waiters = fb.cooks = fb.managers = fb.chef = fb.sommelier = 0;

        lobby.lounge = lobby.cafe = lobby.bar = lobby.cocktailbar = lobby.music = 1;
        lobby.barHealth = LikeNew;
        lobby.bartenders = 0;
        // The same price level for reception, restaurant and lobby.
        fo.priceLevel = fb.priceLevel = lobby.priceLevel = 3;

        hk.status = hk.household = hk.laundry = hk.chemic = 1;
        hk.healthHousehold = hk.healthLaundry = hk.healthChemic = LikeNew;
        hk.outsource = hk.maids = hk.cleaners = 0;
        // A timer left running would hold up the other purchases of the department.
        hk.hkConstruction = hk.laundryConstruction = hk.chemicConstruction = 0;

        boiler.status = boiler.gasKettle = 1;
        // Only one kettle may stand. TradeIn asks for the electric one first, so a leftover would
        // be valued instead of the gas kettle.
        boiler.electricKettle = boiler.dieselKettle = 0;
        boiler.health = LikeNew;
        boiler.electricKettleConstruction = boiler.dieselKettleConstruction = boiler.gasKettleConstruction = 0;

        energy.status = energy.switchSystem = energy.controlSystem = energy.gasGenerator = 1;
        energy.healthSwitchSystem = energy.healthControlSystem = energy.healthGasGenerator = LikeNew;
        energy.energyConstruction = energy.switchSystemConstruction = energy.controlSystemConstruction = energy.gasEnergyConstruction = 0;

        area.status = area.lockers = area.cantine = area.commonRoom = 1;
        area.healthLockers = area.healthCantine = area.healthRoom = LikeNew;

        spa.status = spa.massageroom = spa.sauna = spa.gym = spa.pool = 1;
        spa.massageHealth = spa.saunaHealth = spa.gymHealth = spa.poolHealth = LikeNew;
        spa.spaConstruction = spa.massageroomConstruction = spa.saunaConstruction = spa.gymConstruction = spa.poolConstruction = 0;

        // Guards come from the firm at its third level, which is why the hotel's own officers are
        // set to 0 below.
        engineering.equipment = security.equipment = security.chop = 3;
        engineering.outsource = engineering.engineers = security.officers = 0;
        engineering.equipmentConstruction1 = engineering.equipmentConstruction2 = engineering.equipmentConstruction3 = 0;
        security.equipmentConstruction1 = security.equipmentConstruction2 = security.equipmentConstruction3 = 0;
    }
}
