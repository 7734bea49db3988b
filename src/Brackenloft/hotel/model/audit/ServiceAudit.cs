/*
 * Earns the day's side income, each method for one service and each leaving early when its
 * equipment, staff or department is not ready. Takings go to finance ledgers, and the spa's water
 * to the boiler's meters, so all of it must happen before DayClose books them. Most amounts come
 * from the dice, scaled by guests, staff level, rating or price level.
 */
namespace Brackenloft.Hotels;

/// <summary>A day's trade of the laundry, the dry cleaning, room service and the spa.</summary>
static class ServiceAudit
{
    public static void Laundry(HotelModel hotel)
    {
        var hk = hotel.hk;
        if (hk.laundry != 1 || hk.cleaners < 1) return;
        // Ten guests, a roll of 250 and cleaners of level 3 earn 10 * 250 * 3 / 5 = 1,500.
        // Cleaners of average level 0 work as if at level 1.
        hotel.finance.inLa.Add(hotel.dolphin.totalGuests * hotel.dice.Roll(200, 299) * Math.Max(1, hk.cleanersLvl) / 5);
    }

    public static void DryCleaning(HotelModel hotel)
    {
        var hk = hotel.hk;
        if (hk.chemic != 1 || hk.cleaners < 1) return;
        var demand = hotel.dice.Roll(300, 500);
        // Advertising and the housekeeping budget shift the demand before the rating scales it. A
        // roll of 400 with advertising at 2 gives 700, and a rating of 600 makes that 1,400 per
        // cleaner.
        demand += hotel.misc.budgetAds switch { 1 => 100, 2 => 300, 3 => 500, _ => 0 };
        demand += hotel.finance.budgetHK switch { 5 => 120, 4 => 100, 2 => -20, 1 => -30, _ => 0 };
        // The rating of the day's reviews may still lie below 0
        var perCleaner = Math.Max(0L, demand * hotel.dolphin.rating / 300);
        hotel.finance.inCh.Add(perCleaner * hk.cleaners * Math.Max(1, hk.cleanersLvl));
    }

    // By wealth: a guest orders when the draw reaches the first number, and pays the second per price level
    static readonly (int From, int Price)[] Orders = [(101, 0), (91, 500), (71, 1_000), (51, 2_000), (31, 3_000), (21, 6_000)];

    public static void RoomService(HotelModel hotel)
    {
        var fb = hotel.fb;
        if (fb.status != DepartmentStatus.Working || fb.roomService != 1) return;
        foreach (var guest in hotel.hotelguests)
        {
            if (!guest.Staying || guest.rich < 1) continue;
            var (from, price) = Orders[guest.rich];
            // A guest of wealth 3 orders at a draw of 51 or more, which is half the time, and at
            // price level 4 pays 2,000 * 4 = 8,000.
            if (hotel.dice.Roll(1, 100) >= from) hotel.finance.inRs.Add(price * fb.priceLevel);
        }
    }

    static readonly int[] MassageByWealth = [0, 300, 500, 800, 1_000, 1_500];

    public static void Spa(HotelModel hotel)
    {
        var (spa, income, rating) = (hotel.spa, hotel.finance.inSpa, hotel.dolphin.rating);
        if (spa is { massageroom: 1, massageHealth: > 0, massageroomConstruction: <= 0 })
        {
            income.Add(hotel.hotelguests.Sum(g => MassageByWealth[g.rich]));
            // The count is dropped because massage uses no water. A rating of 800 brings 2 visits
            // here, 8 to the sauna, 80 to the gym and 13 to the pool.
            Visits(rating / 300, 300, 1_499);
        }
        if (spa is { sauna: 1, saunaHealth: > 0, saunaConstruction: <= 0 }) UseWater(Visits(rating / 100, 500, 1_899));
        if (spa is { gym: 1, gymHealth: > 0, gymConstruction: <= 0 }) UseWater(Visits(rating / 10, 300, 499));
        if (spa is { pool: 1, poolHealth: > 0, poolConstruction: <= 0 }) UseWater(Visits(rating / 60, 1_000, 2_999));

        // Somebody always comes
        int Visits(int count, int cheapest, int dearest)
        {
            // A rating that is low or even negative still yields one visit.
            count = Math.Max(1, count);
            for (var i = 0; i < count; i++) income.Add(hotel.dice.Roll(cheapest, dearest));
            return count;
        }

        void UseWater(int visits)
        {
            // Where the hotel heats its own water, the hot share is drawn from the cold supply.
            // Eight visits then put 240 on the cold meter, instead of 160 there and 80 on the hot
            // one.
            hotel.boiler.cSPA.Add(20 * visits);
            (hotel.boiler.HeatsWater ? hotel.boiler.cSPA : hotel.boiler.hSPA).Add(10 * visits);
        }
    }
}
