/*
 * Works out a day's visitors, water and income for the restaurant and the lobby bar. Both public
 * methods take the same path: a quality figure sets a random range of visitors, hotel guests who
 * can afford the price level are added, and PriceReaction scales the sum. The result is stored,
 * charged to the water meters and multiplied by a drawn bill. Price levels must be 1 to 5, because
 * the tables are indexed by level minus one.
 */
namespace Brackenloft.Hotels;

/// <summary>A day's trade of the restaurant and the lobby bar.</summary>
static class VenueAudit
{
    // The bill of one visitor, by price level
    static readonly (int From, int Below)[] RestaurantBill = [(300, 1_000), (1_000, 1_500), (1_500, 3_000), (1_500, 4_000), (2_500, 4_500)];
    static readonly (int From, int Below)[] BarBill = [(300, 1_200), (600, 1_600), (800, 3_500), (1_000, 4_000), (1_500, 6_000)];

    /// <summary>Visitors won or lost, per cent, by price level and by how good the house is (0 the best).</summary>
    static readonly int[][] PriceReaction = [[20, 15, 10, 5, 0], [15, 10, 5, 0, -20], [10, 5, 0, -20, -40], [5, 0, -20, -40, -60], [0, -20, -40, -60, -80]];

    public static void Restaurant(HotelModel hotel)
    {
        var (fb, finance, dice) = (hotel.fb, hotel.finance, hotel.dice);
        var quality = (Food(fb) + Service(fb)) / 2;
        // Budget level 3 changes nothing; at level 5 a quality of 100 becomes 130.
        quality += quality * finance.budgetFB switch { 5 => 30, 4 => 20, 2 => -20, 1 => -30, _ => 0 } / 100;
        fb.restRate = Reviews.rate_calculator(hotel.restRates, Math.Clamp(quality, 10, 3_000));

        var fame = hotel.misc.budgetAds + 1;
        var most = (fb.restRate / 10 + 15) * fame;
        // With a rate of 1,000 and no advertising this rolls 15 to 56. The 301 caps the roll at
        // 300, since Draw excludes the upper bound.
        var visitors = Draw(dice, ((fb.restRate / 40 + 5) * fame / 2, most < 604 ? most / 2 : 301));
        visitors += GuestsWhoCanPay(hotel, fb.priceLevel);
        visitors = React(visitors, fb.priceLevel, fb.restRate switch { >= 2_800 => 0, >= 2_000 => 1, >= 1_000 => 2, >= 300 => 3, _ => 4 });
        // The cap comes after the price reaction, so without waiters nobody is served, however
        // good the rate.
        visitors = Math.Min(visitors, fb.waiters * Math.Max(1, fb.waitersLvl) * 4);
        fb.restDailyGuests = visitors;
        UseWater(hotel.boiler.cFB, hotel.boiler.hFB, visitors);

        // The bill is drawn even when the restaurant is not working, so the status does not change
        // how many rolls are made.
        var bill = Draw(dice, RestaurantBill[fb.priceLevel - 1]);
        if (fb.status == DepartmentStatus.Working) finance.inRe.Add((long)bill * visitors + Breakfasts(hotel, 500));
    }

    static int Food(Fb fb)
    {
        var (chef, cooks) = (Math.Max(1, fb.chefLvl), Math.Max(1, fb.cooksLvl));
        // A level of 0 counts as 1, so only a missing kitchen brings this to zero. Kitchen 1, chef
        // level 2 and cooks level 3 give 50; too few cooks leave 34, and no chef as well leaves
        // 23.
        var food = fb.kitchen * chef * (chef + cooks) * 5;
        if (fb.cooks < 2 * fb.kitchen) food -= food / 3;
        if (fb.chef == 0) food -= food / 3;
        return food;
    }

    static int Service(Fb fb)
    {
        var (manager, waiters, sommelier) = (Math.Max(1, fb.mgrLvl), Math.Max(1, fb.waitersLvl), Math.Max(1, fb.somLvl));
        // Multiplying before dividing by 9 keeps the precision: restaurant level 1 with every
        // staff level at 1 gives 90 / 9 = 10.
        var service = fb.restLevel * manager * (manager + waiters + sommelier) * 5 * 6 / 9;
        if (fb.waiters < 4 * fb.restLevel) service -= service / 3;
        if (fb.managers == 0) service -= service / 3;
        if (fb.sommelier == 1) service += service / 5;
        return service;
    }

    public static void LobbyBar(HotelModel hotel)
    {
        var (lobby, dice) = (hotel.lobby, hotel.dice);
        var standing = Math.Max(1, lobby.bartendersLvl) * lobby.Places;
        if (lobby.bartenders < lobby.cafe + 2 * lobby.bar + lobby.cocktailbar) standing -= standing / 3;

        var fame = hotel.misc.budgetAds + 1;
        var most = standing * fame;
        var visitors = Draw(dice, ((standing / 3 + 3) * fame / 2, most < 324 ? most / 2 : 161));
        visitors += GuestsWhoCanPay(hotel, lobby.priceLevel);
        visitors = React(visitors, lobby.priceLevel, standing switch { >= 70 => 0, >= 55 => 1, >= 40 => 2, >= 15 => 3, _ => 4 });
        lobby.dailyGuests = visitors;
        UseWater(hotel.boiler.cLB, hotel.boiler.hLB, visitors);

        var bill = Draw(dice, BarBill[lobby.priceLevel - 1]);
        // Leaving here also skips the breakfasts below, while visitors and water are already
        // booked.
        if (lobby is not { bartenders: > 0, barHealth: > 0, cafe: 1 }) return;
        hotel.finance.inLb.Add((long)bill * visitors);
        // The bar serves breakfast when the restaurant cannot
        if (hotel.fb.status != DepartmentStatus.Working) hotel.finance.inLb.Add(Breakfasts(hotel, 300));
    }

    static int Breakfasts(HotelModel hotel, int price) => hotel.dolphin.stars * hotel.dolphin.totalGuests * price;

    static int GuestsWhoCanPay(HotelModel hotel, int priceLevel) => hotel.hotelguests.Count(g => g.Staying && g.rich >= priceLevel);

    /// <summary>
    /// Thirty visitors at price level 5 in the worst band lose 80 per cent, leaving 6.
    /// </summary>
    static int React(int visitors, int priceLevel, int band) => visitors + visitors * PriceReaction[priceLevel - 1][band] / 100;

    /// <summary>Visitors' hot water is bought from the city, even by a hotel that heats its own.</summary>
    static void UseWater(Ledger cold, Ledger hot, int visitors)
    {
        cold.Add(20 * visitors);
        hot.Add(10 * visitors);
    }

    /// <summary>An empty range, as of a hotel without a bar, gives its lower bound.</summary>
    static int Draw(IDice dice, (int From, int Below) range) => dice.Roll(range.From, range.Below - 1);
}
