/*
 * Guards the hotel's daily bookkeeping against unintended change. SecondDay builds a hotel from
 * each seed from 1 to 12, runs it for 48 hours and returns its figures; the test lays them out as
 * a table and compares it with a stored text file. The random numbers come from the seeds, so a
 * difference points to a changed rule or a changed order of draws.
 */
using Brackenloft.Hotels;

namespace Brackenloft.Tests.Hotels;

/// <summary>The second day of a dozen hotels that are open throughout, each line of their books compared with the figures that were found good before.</summary>
public sealed class HotelDayTests
{
    /// <summary>
    /// The titles are matched to SecondDay's figures by position alone, so both lists must be
    /// changed together. The first 25 are ledgers, the last ten are states of the hotel.
    /// </summary>
    static readonly string[] Columns = [
        "rooms", "restaurant", "room service", "lobby bar", "laundry", "dry cleaning", "spa",
        "energy", "cold water", "hot water", "diesel", "gas", "canteen", "music", "cleaners", "linen", "guards", "technicians",
        "front office", "food", "housekeeping", "personnel", "repairs", "wages", "adverts",
        "stolen", "rating", "manager", "owner", "staff", "level", "mood", "guests", "cleanness", "health",
    ];

    /// <summary>After a wanted change of a rule, copy the new table from beside the test's own files.</summary>
    [Fact]
    public void A_day_earns_and_costs_what_it_did()
    {
        long[][] hotels = [.. Enumerable.Range(1, 12).Select(SecondDay)];
        // Each line is one figure across the twelve hotels: a title 13 characters wide, then
        // numbers set right in 9.
        var actual = string.Concat(Columns.Select((column, i) => $"{column,-13}{string.Concat(hotels.Select(figures => $"{figures[i],9}"))}\n"));
        var folder = Path.Combine(AppContext.BaseDirectory, "hotel");
        // Written before the comparison, so the new table is there even when the test fails.
        File.WriteAllText(Path.Combine(folder, "hotel-day.new.txt"), actual);
        Assert.Equal(File.ReadAllText(Path.Combine(folder, "hotel-day.txt")), actual);
    }

    static long[] SecondDay(int seed)
    {
        var gm = GrandHotel.World();
        var hotel = GrandHotel.AtRandom(gm, new Random(seed));
        // Overrides what chance may have closed. Kitchen and restaurant levels follow the seed:
        // seed 5 gives 1 + 5 % 3 = 3 and 1 + 5 / 3 % 3 = 2.
        hotel.fb.status = hotel.lobby.status = hotel.hk.status = DepartmentStatus.Working;
        (hotel.fb.kitchen, hotel.fb.restLevel, hotel.lobby.cafe, hotel.fb.roomService) = (1 + seed % 3, 1 + seed / 3 % 3, 1, 1);
        foreach (var facility in Facilities.All) facility.Health(hotel) = facility.NominalHealth;
        // Two full days bring the daily closing round twice, so DayPrev below holds the second
        // day.
        for (var hour = 0; hour < 2 * 24; hour++)
        {
            // The clock moves first, since the hotel is told the hour that has just been reached.
            HotelClock.Advance(gm, 60);
            hotel.dolphinLife(60, gm.dHour, gm.dDay, gm.dWeekday, gm.dMonth);
        }
        var (dolphin, finance) = (hotel.dolphin, hotel.finance);
        return [
            .. finance.Incomes.Concat(finance.Costs).Append(hotel.misc.spentAds).Select(ledger => ledger.DayPrev),
            finance.inventoryThisMonth, dolphin.rating, dolphin.yourRate, dolphin.vovanMood,
            dolphin.totalStaff, dolphin.totalLvl, dolphin.totalMtv, dolphin.totalGuests, hotel.Rooms.Sum(room => room.cleanness), hotel.Rooms.Sum(room => room.health),
        ];
    }
}
