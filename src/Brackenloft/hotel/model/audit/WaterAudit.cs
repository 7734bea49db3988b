/*
 * Books one day's water for rooms, departments, staff and spa on the boiler's meters. Hot water
 * goes through Boiler.UseHot, which charges the hotel's own kettle or the city meter; cold water
 * goes straight to the department's meter. The local function Use pairs the two for users with the
 * usual ratio.
 */
namespace Brackenloft.Hotels;

/// <summary>Reads the day's water meters. Most users take twice as much cold water as hot.</summary>
static class WaterAudit
{
    /// <summary>Hot water, by room category and by the kitchen's level.</summary>
    internal static readonly int[] GuestRoom = [0, 150, 160, 180, 220, 330], KitchenHot = [0, 200, 600, 1_000];

    /// <summary>
    /// Restaurant holds hot water, which Use doubles for the cold; KitchenCold is separate because
    /// the kitchen breaks that ratio.
    /// </summary>
    static readonly int[] KitchenCold = [0, 500, 1_000, 1_500], Restaurant = [0, 400, 800, 1_250];

    public static void Run(HotelModel hotel)
    {
        var (boiler, hk, area, spa, fo, fb, lobby) = (hotel.boiler, hotel.hk, hotel.staffarea, hotel.spa, hotel.fo, hotel.fb, hotel.lobby);

        foreach (var r in hotel.Rooms)
        {
            // Rolled before the occupancy check, so the number of rolls depends on the rooms and
            // not on who is staying.
            var habits = hotel.dice.Roll(-20, 20);
            if (!r.Occupied) continue;
            // Habits vary only the hot water: category 1 at -20 uses 120 hot but still 300 cold.
            boiler.UseHot(boiler.hRM, GuestRoom[r.category] + habits * GuestRoom[r.category] / 100);
            boiler.cRM.Add(2 * GuestRoom[r.category]);
        }

        // Bookers count only when there is a booking office, as the product is otherwise zero.
        Use(boiler.hFO, boiler.cFO, 60 * (fo.administrators + fo.fomOffice + fo.bookOffice * fo.bookers));
        Use(boiler.hSEC, boiler.cSEC, 40 * hotel.security.equipment);
        if (fb.status == DepartmentStatus.Working)
        {
            boiler.UseHot(boiler.hFB, KitchenHot[fb.kitchen]);
            boiler.cFB.Add(KitchenCold[fb.kitchen]);
            Use(boiler.hFB, boiler.cFB, Restaurant[fb.restLevel]);
        }
        if (lobby.status == DepartmentStatus.Working) Use(boiler.hLB, boiler.cLB, HotAtTheBar(lobby));
        if (hk.status == DepartmentStatus.Working) Use(boiler.hHK, boiler.cHK, 50 * hk.maids + 100 * hk.cleaners * (hk.laundry + hk.chemic));
        Use(boiler.hSA, boiler.cSA, 80 * area.lockers + 200 * area.cantine + 150 * area.commonRoom + 30 * hotel.dolphin.totalStaff);
        Use(boiler.hSPA, boiler.cSPA, HotInTheSpa(spa));

        void Use(Ledger hotMeter, Ledger coldMeter, int hot)
        {
            boiler.UseHot(hotMeter, hot);
            coldMeter.Add(2 * hot);
        }
    }

    internal static int HotAtTheBar(Lobby lobby) => 100 * (lobby.cafe + lobby.bar + lobby.cocktailbar);

    internal static int HotInTheSpa(Spa spa) => 400 * spa.massageroom + 600 * spa.sauna + 800 * spa.gym + 2_200 * spa.pool;
}
