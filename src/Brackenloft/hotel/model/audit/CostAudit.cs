/*
 * Adds the day's flat and contract costs to the finance ledgers, from where DayClose.Run takes
 * them into the day's total. Run charges each item only if its equipment or contract is there, and
 * leaves the two parts of the cleaning contract to helpers. The tables are indexed by contract
 * level or room category, so those values must stay within the tables.
 */
namespace Brackenloft.Hotels;

/// <summary>The day's costs that no meter counts: fuel, the canteen, musicians and four contracts.</summary>
static class CostAudit
{
    /// <summary>
    /// Indexed by hk.outsource. Level 0 has a rate of 0 with a divisor of 1, so that no contract
    /// costs nothing and the division still works.
    /// </summary>
    static readonly (int Rate, int Divisor)[] CleaningRates = [(0, 1), (29_952_000, 130), (49_968_000, 120), (79_920_000, 110)];
    static readonly int[] SecurityFirm = [0, 3_000, 6_500, 12_000], Maintenance = [0, 1_500, 3_000, 6_000];
    // Per star, and flat, by room category
    static readonly (int Star, int Flat)[] Laundry = [(0, 0), (100, 50), (150, 100), (300, 150), (450, 250), (600, 350)];

    public static void Run(HotelModel hotel)
    {
        var (finance, boiler, hk, stars) = (hotel.finance, hotel.boiler, hotel.hk, hotel.dolphin.stars);

        if (boiler is { dieselKettle: 1, health: > 0 }) finance.dieselKettle.Add(1_200);
        if (boiler is { gasKettle: 1, health: > 0 }) finance.gasKettle.Add(1_028);
        if (hotel.staffarea is { cantine: 1, healthCantine: > 0 }) finance.cantine.Add(256 * hotel.dolphin.totalStaff);
        if (hotel.lobby.music == 1) finance.music.Add(1_000 * stars + 1_000);

        // The contract level is already in the rate for rooms, but multiplies the cost of
        // facilities. Level 2 with a working sauna and gym adds 2 * (1,000 + 1,300) = 4,600 to the
        // rooms; level 0 adds nothing.
        finance.outsourceHK.Add(CleaningOfRooms(hotel) + hk.outsource * (1_000 + CleaningOfFacilities(hotel)));
        // Linen goes out when the hotel cannot wash it itself. An occupied category 1 room in a
        // three-star hotel then costs 3 * 100 + 50 = 350.
        if (hk.laundry == 0 || hk.cleaners == 0 || hk.status == DepartmentStatus.Idle)
            finance.outsourceLA.Add(hotel.Rooms.Where(r => r.Occupied).Sum(r => stars * Laundry[r.category].Star + Laundry[r.category].Flat));
        finance.outsourceSEC.Add(SecurityFirm[hotel.security.chop]);
        finance.outsourceEN.Add(Maintenance[hotel.engineering.outsource]);
    }

    static int CleaningOfRooms(HotelModel hotel)
    {
        var (rate, divisor) = CleaningRates[hotel.hk.outsource];
        // The division by 1,000 comes after the sum, so fractions add up. At level 1 a category 1
        // room comes to 230,400, and three of them cost 691 rather than 3 * 230.
        return hotel.Rooms.Where(r => r.Occupied).Sum(r => rate * r.category / divisor) / 1_000;
    }

    /// <summary>Per level of the contract.</summary>
    static int CleaningOfFacilities(HotelModel hotel)
    {
        var (spa, area, fb) = (hotel.spa, hotel.staffarea, hotel.fb);
        var cost = 0;
        if (spa is { massageroom: 1, massageHealth: > 0 }) cost += 200;
        if (spa is { sauna: 1, saunaHealth: > 0 }) cost += 300;
        if (spa is { gym: 1, gymHealth: > 0 }) cost += 1_000;
        if (spa is { pool: 1, poolHealth: > 0 }) cost += 500;
        if (area is { lockers: 1, healthLockers: > 0 }) cost += 50;
        if (area is { cantine: 1, healthCantine: > 0 }) cost += 100;
        if (area is { commonRoom: 1, healthRoom: > 0 }) cost += 250;
        if (fb.restHealth > 0) cost += 500 * fb.restLevel;
        if (fb.kitchenHealth > 0) cost += 500 * fb.kitchen;
        return cost;
    }
}
