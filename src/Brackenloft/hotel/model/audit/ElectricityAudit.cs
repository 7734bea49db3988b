/*
 * Adds the day's use of electricity to one meter per area and sets the price per unit. Run fixes
 * the tariff, then fills the meters for departments, the electric kettle, climate and guest rooms.
 * No money moves here: DayClose later multiplies the metered use by the tariff and books the
 * meters. Department statuses decide much of the load, so DepartmentAudit has to set them first.
 */
namespace Brackenloft.Hotels;

/// <summary>Reads the day's electricity meters and sets the tariff.</summary>
static class ElectricityAudit
{
    // By level, from 0
    static readonly int[] Kitchen = [0, 216_000, 432_000, 616_320], Restaurant = [0, 37_440, 74_880, 97_920];
    static readonly int[] SecurityEquipment = [0, 43_200, 86_400, 144_000], Workshop = [0, 14_400, 28_800, 43_200];
    // By room category
    static readonly int[] GuestRoom = [0, 3_750, 5_130, 7_860, 12_840, 40_800];

    public static void Run(HotelModel hotel, int month)
    {
        SetTariff(hotel);
        Departments(hotel);
        // Rounded down on purpose: this meter moves in whole steps of 1,440
        if (hotel.boiler.electricKettle == 1) hotel.energy.eBO.Add(12 * KettleLoad(hotel) / 1_440 * 1_440);
        Climate(hotel, month);
        Rooms(hotel);
    }

    static void SetTariff(HotelModel hotel)
    {
        // Each working piece of equipment takes its own amount off, and all three together bring
        // the tariff from 645 down to 325. It is built anew every day, so equipment that breaks
        // down loses its discount at the next audit.
        var tariff = 645;
        if (hotel.energy is { switchSystem: 1, healthSwitchSystem: > 0 }) tariff -= 35;
        if (hotel.energy is { controlSystem: 1, healthControlSystem: > 0 }) tariff -= 95;
        if (hotel.energy is { gasGenerator: 1, healthGasGenerator: > 0 }) tariff -= 190;
        hotel.dolphin.energyCity = tariff;
    }

    static void Departments(HotelModel hotel)
    {
        var (energy, hk, area, spa, fo, fb, lobby) = (hotel.energy, hotel.hk, hotel.staffarea, hotel.spa, hotel.fo, hotel.fb, hotel.lobby);

        // Equipment fields serve as factors, so a 0 drops its term from the sum.
        energy.eHK.Add((hk.status == DepartmentStatus.Working ? 4_320 : 0) + 7_200 * hk.laundry + 10_080 * hk.chemic);
        energy.eSA.Add(2_880 * area.status + 2_880 * area.lockers + 7_200 * area.cantine + 4_320 * area.commonRoom);
        energy.eSPA.Add(7_200 * spa.massageroom + 43_200 * spa.sauna + 21_600 * spa.gym + 79_200 * spa.pool);
        energy.eFO.Add(4_320 + 30_240 * fo.receptionSize + 30_240 * fo.fomOffice + 64_800 * fo.bookOffice);
        // The restaurant draws power only while it works. At the bar, lounge and music are metered
        // in any case, and the rest only when the department works.
        if (fb.status == DepartmentStatus.Working) energy.eFB.Add(Kitchen[fb.kitchen] + Restaurant[fb.restLevel]);
        energy.eLB.Add(21_600 * lobby.lounge + 21_600 * lobby.music);
        if (lobby.status == DepartmentStatus.Working) energy.eLB.Add(43_200 * lobby.cafe + 43_200 * lobby.bar + 21_600 * lobby.cocktailbar);
        energy.eSEC.Add(SecurityEquipment[hotel.security.equipment]);
        energy.eEN.Add(Workshop[hotel.engineering.equipment]);
    }

    /// <summary>Hot water that an electric kettle has to make.</summary>
    static int KettleLoad(HotelModel hotel)
    {
        // Only demand is summed here; Run turns it into power. A load of 500 gives 12 * 500 =
        // 6,000, which is rounded down to 5,760.
        var (hk, area, spa, fo, fb, lobby) = (hotel.hk, hotel.staffarea, hotel.spa, hotel.fo, hotel.fb, hotel.lobby);

        var load = hotel.Rooms.Where(r => r.Occupied).Sum(r => WaterAudit.GuestRoom[r.category]);
        load += 30 * fo.receptionSize + 10 * fo.fomOffice + 20 * fo.bookOffice + 20 * hotel.security.equipment;
        if (fb.status == DepartmentStatus.Working) load += WaterAudit.KitchenHot[fb.kitchen] + WaterAudit.KitchenHot[fb.restLevel];
        if (lobby.status == DepartmentStatus.Working) load += WaterAudit.HotAtTheBar(lobby);
        if (hk.status == DepartmentStatus.Working) load += 50 + 100 * (hk.laundry + hk.chemic);
        load += 20 * area.lockers + 20 * area.cantine + 10 * area.commonRoom;
        // Counts people, not places, so vacancies on the staff list use no water.
        load += 10 * hotel.hotelstaff.Count(s => s.Employed);
        return load + WaterAudit.HotInTheSpa(spa);
    }

    /// <summary>Heating in the cold months, which an own kettle shares; cooling from April to October.</summary>
    static void Climate(HotelModel hotel, int month)
    {
        var (dolphin, boiler) = (hotel.dolphin, hotel.boiler);
        int[] statuses = [hotel.hk.status, hotel.energy.status, hotel.staffarea.status, hotel.spa.status];
        // Only the built part of each floor counts, its area less what is still free.
        var load = 288_000 + 57_600 * statuses.Count(s => s == DepartmentStatus.Working)
            + Floor(dolphin.floor_2_square - dolphin.floor_2_freeSquare)
            + Floor(dolphin.floor_3_square - dolphin.floor_3_freeSquare)
            + Floor(dolphin.floor_4_square - dolphin.floor_4_freeSquare);

        // Cooling takes 60 per cent of the load, and kettles make no difference to it.
        if (month is >= 4 and <= 10) load = load / 100 * 60;
        else
        {
            // Each kettle saves a share of what the one before left, so the savings do not simply
            // add up. With all three, 1,000,000 becomes 950,000, then 855,000, then 726,750.
            load -= load / 100 * 5 * boiler.electricKettle;
            load -= load / 100 * 10 * boiler.dieselKettle;
            load -= load / 100 * 15 * boiler.gasKettle;
        }
        hotel.energy.eCON.Add(load);

        // Multiplying before dividing keeps the 1.33 in whole numbers: 100 built gives 133 * 1,440
        // = 191,520.
        static int Floor(int built) => built * 133 / 100 * 1_440;
    }

    static void Rooms(HotelModel hotel)
    {
        foreach (var r in hotel.Rooms)
        {
            // The dice are rolled for empty rooms too, so the number of draws does not depend on
            // how many are occupied. A roll of -20 lowers a category 1 room from 3,750 to 3,000.
            var habits = hotel.dice.Roll(-20, 20);
            if (r.Occupied) hotel.energy.eRM.Add(GuestRoom[r.category] + habits * GuestRoom[r.category] / 100);
        }
        // A fixed load that is there even when no room is occupied.
        hotel.energy.eRM.Add(108_000);
    }
}
