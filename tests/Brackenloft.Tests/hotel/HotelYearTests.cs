/*
 * Runs a hotel through 365 days of random decisions and checks that its books, people and rooms
 * stay consistent. Each day Manage changes the hotel, then 24 hours pass, with the clock moved
 * first and dolphinLife told the new time. Money and staff are compared right after the hour 8,
 * when the day's totals are in DayPrev; rooms and number ranges are checked once the 24 hours are
 * over. The seed feeds both the dice and the manager, so a failing year can be repeated.
 */
using Brackenloft.Hotels;

namespace Brackenloft.Tests.Hotels;

/// <summary>A manager who hires, builds and repairs for a year, watched every morning.</summary>
public sealed class HotelYearTests
{
    readonly gameMaster gm = GrandHotel.World();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_year_adds_up_every_day(int seed)
    {
        var hotel = Hiring.Hire(gm, TestDice.Fair(seed));
        var manager = new Random(seed);
        hotel.dolphin.money = 300_000_000;
        hotel.hk.status = hotel.staffarea.status = hotel.spa.status = 1;

        for (var day = 1; day <= 365; day++)
        {
            Manage(hotel, manager, day);
            // Taken after Manage, which spends money without entering it in the ledgers. The sum
            // is a long, so the check itself cannot overflow.
            var money = (long)hotel.dolphin.money;
            for (var hour = 0; hour < 24; hour++)
            {
                HotelClock.Advance(gm, 60);
                // Read before the hour is lived, because the settlement at the turn of the month
                // sets this field back to 0.
                var missing = hotel.finance.inventoryThisMonth;
                Assert.True(hotel.dolphinLife(60, gm.dHour, gm.dDay, gm.dWeekday, gm.dMonth));
                if (gm is { dDay: 1, dHour: 0 }) money -= missing;
                if (gm.dHour != 8) continue;

                money += (long)hotel.finance.inTOTAL.DayPrev - hotel.finance.outTOTAL.DayPrev;
                Assert.Equal(money, hotel.dolphin.money);
                CheckPeople(hotel);
            }
            CheckRooms(hotel);
            CheckNumbers(hotel);
        }
        Assert.Equal(365, hotel.dolphin.age);
        Assert.True(hotel.finance.inALL > 0);
        hotel.saveToGM();
        // A state grown over a whole year must still be accepted when it is loaded again.
        Assert.NotNull(HotelPacker.loadGame(gm, HotelDice.Highest, out _));
    }

    static void Manage(HotelModel hotel, Random random, int day)
    {
        // The owner's claims are wiped daily; left unpaid, they could end the manager's job before
        // the year is over.
        var dolphin = hotel.dolphin;
        (dolphin.vovanDebt, dolphin.vovanMoneyThisMonth) = (0, 0);
        // Random.Next leaves out its upper bound, hence the + 1 that lets Duty.Hr be drawn; levels
        // run from 0 to 10.
        if (day % 3 == 0) GrandHotel.Employ(hotel, random.Next(Duty.Admin, Duty.Hr + 1), random.Next(0, 11));
        if (day % 60 == 0) dolphin.stars = Math.Min(5, dolphin.stars + 1);
        hotel.misc.budgetAdsNextmonth = random.Next(4);
        hotel.finance.budgetFBnextmonth = random.Next(6);

        var facility = Facilities.All[random.Next(Facilities.All.Length)];
        // An entry of Facilities.All stands for one level, so it is built only where the present
        // level is lower.
        if (facility.Built(hotel) < facility.Level)
        {
            GrandHotel.Build(hotel, facility);
            if (facility.Timer is { } timer) timer(hotel) = 2_880;
            dolphin.money -= facility.Price(hotel) / 10;
        }

        // Room slots count from 1, and the + 1 brings the last one into the draw.
        var slot = random.Next(1, HotelModel.RoomSlots + 1);
        var room = hotel.hotelroom[slot];
        if (room.status == RoomStatus.Empty) GrandHotel.BuildRoom(hotel, slot, random.Next(1, 3));
        else if (room.status is RoomStatus.Ready or RoomStatus.Occupied)
        {
            // Repairs go on around a guest
            (room.status, room.construction, room.health) = (RoomStatus.Repair, 1_440, RoomCategory.Of(room).NominalHealth);
            dolphin.money -= 10_000;
        }
    }

    static void CheckRooms(HotelModel hotel)
    {
        // Values of guests from GuestSlots upwards are not guest indexes, so these rooms are left
        // out before guests is used as an index below.
        var let = hotel.Rooms.Where(r => r.guests < HotelModel.GuestSlots).ToArray();
        // Room and guest must point at each other: no guest holds two rooms, each let room is the
        // one its guest names, and equal counts rule out a guest without a room.
        Assert.Equal(let.Length, let.Select(r => r.guests).Distinct().Count());
        Assert.All(let, r => Assert.Equal(r.number, hotel.hotelguests[r.guests].room));
        Assert.Equal(let.Length, hotel.hotelguests.Count(g => g.Staying));
        Assert.All(hotel.Rooms, r => Assert.InRange(r.cleanness, 0, Room.Clean));
        Assert.All(hotel.Rooms, r => Assert.InRange(r.health, 0, 350_000));
    }

    static void CheckPeople(HotelModel hotel)
    {
        foreach (var post in Posts.All)
        {
            // The counters are kept apart from the staff list, so each is compared with a fresh
            // count of it.
            if (post.Crew is { } crew) Assert.Equal(hotel.hotelstaff.Count(s => s.duty == post.Duty), crew.Count(hotel));
        }
        Assert.Equal(hotel.hotelstaff.Count(s => s.Employed), hotel.dolphin.totalStaff);
        Assert.All(hotel.hotelstaff, s => Assert.InRange(s.motivation, 0, 100));
        Assert.All(hotel.hotelstaff, s => Assert.Equal(Staff.LevelOf(s.exp), s.level));
    }

    static void CheckNumbers(HotelModel hotel)
    {
        var finance = hotel.finance;
        Ledger[] all = [.. finance.Incomes, .. finance.Costs, .. hotel.misc.Costs, .. hotel.energy.Meters, .. hotel.boiler.HotMeters, .. hotel.boiler.ColdMeters];
        // Amounts are never negative, so this also catches a sum that has overflowed and wrapped
        // round.
        Assert.All(all, l => Assert.True(l is { DayThis: >= 0, DayPrev: >= 0, WeekThis: >= 0, WeekPrev: >= 0, MonthThis: >= 0, MonthPrev: >= 0 }));
        Assert.True(finance is { inALL: >= 0, outALL: >= 0, inventoryThisMonth: >= 0 });
        Assert.InRange(hotel.dolphin.rating, 0, 1_000);
    }
}
