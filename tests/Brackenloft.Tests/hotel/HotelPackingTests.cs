/*
 * Checks how a hotel is packed into the number arrays of a gameMaster and unpacked again. saveToGM
 * writes the arrays, and HotelPacker.loadGame builds a hotel from them or returns null with a
 * description of the damage. The tests pin fixed positions, make round trips in both directions,
 * and spoil one value at a time in a good copy. Hiring a manager already fills the arrays, so a
 * test can load without saving first.
 */
using Brackenloft.Hotels;

namespace Brackenloft.Tests.Hotels;

public sealed class HotelPackingTests
{
    /// <summary>
    /// The test framework creates the class anew for each test, so arrays spoiled in one do not
    /// reach another.
    /// </summary>
    readonly gameMaster gm = GrandHotel.World();

    [Fact]
    public void Fields_lie_where_save_files_have_them()
    {
        var hotel = GrandHotel.Open(gm, HotelDice.Highest);
        // Each of these fields is given the number of the slot it should land in, so one loop
        // below can check that data[slot] equals slot.
        hotel.finance.energy.DayPrev = 484;
        hotel.finance.energy.DayThis = 505;
        hotel.finance.outsourceSEC.WeekThis = 585;
        hotel.finance.outTOTAL.DayThis = 599;
        hotel.boiler.cRM.WeekThis = 201;
        hotel.boiler.cBO.MonthPrev = 253;
        hotel.energy.eCON.WeekPrev = 308;
        hotel.misc.spentTransfer.MonthThis = 648;
        hotel.misc.budgetAdsNextmonth = 3;
        hotel.misc.concMtv = 662;
        hotel.finance.inFo.DayThis = 434;
        hotel.finance.spentHK.MonthPrev = 537;
        hotel.saveToGM();

        var data = gm.hoteldata!;
        foreach (var slot in new[] { 484, 505, 585, 599, 201, 253, 308, 648, 662, 434, 537 }) Assert.Equal(slot, data[slot]);
        Assert.Equal((1_000_000_000, 700, 20_000), (data[15], data[12], data[123]));
        Assert.Equal((1, 3, 3, 3, 3), (data[124], data[370], data[561], data[605], data[652]));
        // A room takes ten numbers, counted from slot 1, with its own number at offset 2: slot 45
        // has it at (45 - 1) * 10 + 2 = 442.
        Assert.Equal((201, 415), (gm.hotelroom_New![2], gm.hotelroom_New[442]));
        Assert.Equal([2, 85, 279, 1], gm.hotelstaff_New![1..5]);
    }

    [Fact]
    public void Every_slot_finds_its_way_back()
    {
        // Supplies the arrays for rooms, guests, staff and ratings, which a load needs as well;
        // only hoteldata is then replaced.
        Hiring.Hire(gm, HotelDice.Highest);
        // Small numbers fit every limit, and neighbours differ
        var data = Enumerable.Range(0, 700).Select(i => i is >= 1 and <= 662 ? 1 + i % 3 : 0).ToArray();
        // Given as a copy, so that saving into the array cannot alter the expected values.
        gm.hoteldata = [.. data];
        var hotel = HotelPacker.loadGame(gm, HotelDice.Highest, out var damage);
        Assert.Null(damage);
        hotel!.saveToGM();
        Assert.Equal(data, gm.hoteldata);
    }

    [Fact]
    public void A_hotel_in_full_swing_survives_the_night()
    {
        var hotel = GrandHotel.Open(gm, TestDice.Fair(4));
        GrandHotel.Time(hotel).plusday();
        hotel.saveToGM();
        // Copied by value, or the second save might be compared with itself.
        var before = Copy(gm);
        var again = HotelPacker.loadGame(gm, HotelDice.Highest, out _)!;
        // Makes sure there are guests to pack; with an empty hotel the comparison would prove
        // little.
        Assert.Contains(again.hotelguests, g => g.Staying);
        again.saveToGM();
        Assert.Equal(before, Copy(gm));
        Assert.Equal(gm.hotelrates, again.hotelRates);
    }

    /// <summary>
    /// Expects each array to be present, as spreading a null throws.
    /// </summary>
    static int[][] Copy(gameMaster gm) =>
        [[.. gm.hoteldata!], [.. gm.hotelroom_New!], [.. gm.hotelguests_New!], [.. gm.hotelstaff_New!], [.. gm.hotelrates!], [.. gm.restrates!]];

    /// <summary>
    /// Pairs the expected message with one act of harm. Rooms take ten numbers, so 10 + n is field
    /// n of the second room, 202; staff take 13, so 13 + 3 lies in employee 1.
    /// </summary>
    public static TheoryData<string, Action<gameMaster>> Damages => new()
    {
        { "part of the hotel is missing", gm => gm.hoteldata = null },
        { "part of the hotel is missing", gm => gm.hotelroom_New = new int[448] },
        { "part of the hotel is missing", gm => gm.restrates = new int[14] },
        { "hotel rating: 15", gm => gm.hotelrates![0] = 15 },
        { "rating: 1001", gm => gm.hoteldata![12] = 1_001 },
        { "days of the hotel rating", gm => gm.hotelrates![14] = int.MaxValue },
        { "days of the restaurant rating", gm => gm.restrates![1] = 9 },
        { "maintenance contract: 4", gm => gm.hoteldata![605] = 4 },
        { "room prices: 0", gm => gm.hoteldata![370] = 0 },
        { "room 202", gm => gm.hotelroom_New![10 + 3] = 6 },
        { "room 202", gm => gm.hotelroom_New![10 + 8] = 301 },
        { "room 202", gm => gm.hotelroom_New![10 + 6] = RoomStatus.Occupied },
        { "employee 1", gm => gm.hotelstaff_New![13 + 3] = 280 },
        { "guest 0", gm => gm.hotelguests_New![5] = 6 },
    };

    [Theory]
    [MemberData(nameof(Damages), DisableDiscoveryEnumeration = true)]
    public void A_damaged_copy_is_refused_whole(string expected, Action<gameMaster> harm)
    {
        // Start from a complete hotel, so that the harm done next is the only thing to report.
        Hiring.Hire(gm, HotelDice.Highest);
        harm(gm);
        Assert.Null(HotelPacker.loadGame(gm, HotelDice.Highest, out var damage));
        Assert.Equal(expected, damage);
    }
}
