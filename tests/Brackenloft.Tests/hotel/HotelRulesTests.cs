/*
 * Checks single rules of the hotel model against exact figures: guest chance, cleaning, repairs,
 * notice, wear, income and the month's settlement. A test puts a few fields straight into the
 * state it needs, then calls a rule directly or lets hours pass through dolphinLife, and compares
 * what the fields hold afterwards. Daily figures are read from DayPrev, so a day has to be closed
 * before they can be checked. xUnit builds the class anew for each test case, so changes to the
 * shared hotel do not reach the next one.
 */
using Brackenloft.Hotels;

namespace Brackenloft.Tests.Hotels;

public sealed class HotelRulesTests
{
    readonly HotelModel hotel = Hiring.Hire(GrandHotel.World(), HotelDice.Highest);

    void Tick(int hour, int day = 5, int weekday = 5, int minutes = 60) => hotel.dolphinLife(minutes, hour, day, weekday, month: 1);

    /// <summary>
    /// Closes one day by living hours 7 and 8 in that order. The date stays on day 5, so no month
    /// is settled however often this runs.
    /// </summary>
    void Audit()
    {
        Tick(7);
        Tick(8);
    }

    /// <summary>
    /// Rating alone does not decide: at rating 700 and price level 3, four stars and advertising at
    /// 1 lift the chance from 40 to 100.
    /// </summary>
    [Theory]
    [InlineData(700, 0, 3, 0, 40)]
    [InlineData(30, 0, 5, 3, 40)]
    [InlineData(500, 0, 2, 3, 99)]
    [InlineData(700, 4, 3, 1, 100)]
    public void Chance_of_a_guest(int rating, int stars, int priceLevel, int ads, int expected)
    {
        (hotel.dolphin.rating, hotel.dolphin.stars, hotel.fo.priceLevel, hotel.misc.budgetAds) = (rating, stars, priceLevel, ads);
        Assert.Equal(expected, CheckIn.Chance(hotel, bookers: 20));
    }

    [Fact]
    public void A_guest_pays_on_arrival_and_leaves_the_room_free()
    {
        var lucky = new HotelModel(GrandHotel.World(), new TestDice());
        lucky.createStartPackage();
        lucky.fo.priceLevel = 2;
        lucky.dolphinLife(60, 9, 5, 5, 1);
        lucky.dolphinLife(60, 14, 5, 5, 1);
        Assert.Equal(3 * 3_750, lucky.finance.inFo.DayThis);
        // One night only: the same afternoon's review and checkout have already taken place
        Assert.All(lucky.Rooms.Take(3), r => Assert.Equal((RoomStatus.Ready, Room.NoGuest), (r.status, r.guests)));
        Assert.Equal(0, lucky.dolphin.totalGuests);
    }

    [Fact]
    public void Maids_clean_as_far_as_they_can()
    {
        hotel.hk.maids = 1;
        GrandHotel.Employ(hotel, Duty.Maid, level: 0);
        hotel.finance.budgetHK = 0;
        // 500 units, halved without equipment, less 60 for the budget: 190
        Assert.Equal(190, Cleaning.Capacity(hotel));
        foreach (var room in hotel.Rooms.Take(3)) room.cleanness = 0;
        Cleaning.Run(hotel);
        // One unit restores 72 points. The first room takes 100 of the 190 units to reach 7,200,
        // the second gets the other 90 and stops at 6,480, and nothing is left for the third.
        Assert.Equal([7_200, 90 * 72, 0], hotel.Rooms.Take(3).Select(r => r.cleanness));
    }

    [Theory]
    [InlineData(Room.NoGuest, RoomStatus.Ready)]
    [InlineData(7, RoomStatus.Occupied)]
    [InlineData(Room.Player, RoomStatus.PlayerRoom)]
    public void A_repaired_room_returns_to_whoever_holds_it(int holder, int status)
    {
        var room = hotel.hotelroom[1];
        (room.status, room.construction, room.guests) = (RoomStatus.Repair, 30, holder);
        // The 30 minutes of work end inside this hour of 60, and the remainder must stop at 0, not
        // at -30. The new status follows from guests, which the repair leaves alone.
        Tick(9);
        Assert.Equal((status, 0, holder), (room.status, room.construction, room.guests));
    }

    [Fact]
    public void Notice_lasts_a_fortnight()
    {
        var maid = GrandHotel.Employ(hotel, Duty.Maid, level: 1);
        maid.leaveTime = Staff.Notice;
        for (var day = 1; day <= 13; day++) Audit();
        // Thirteen audits leave 1,440 minutes, one day, and the maid still counts. The fourteenth
        // clears both her duty and the counter.
        Assert.Equal((Duty.Maid, 1_440, 1), (maid.duty, maid.leaveTime, hotel.hk.maids));
        Audit();
        Assert.Equal((Duty.None, 0), (maid.duty, hotel.hk.maids));
        Assert.Equal(Duty.Admin, hotel.hotelstaff[0].duty);
    }

    [Fact]
    public void What_was_torn_down_earns_nothing()
    {
        var grand = GrandHotel.Open(GrandHotel.World(), HotelDice.Highest);
        void Day()
        {
            grand.dolphinLife(60, 7, 5, 5, 1);
            grand.dolphinLife(60, 8, 5, 5, 1);
        }

        Day();
        Assert.True(grand.finance.inSpa.DayPrev > 0 && grand.finance.inRe.DayPrev > 0);
        grand.spa.massageroom = grand.spa.sauna = grand.spa.gym = grand.spa.pool = 0;
        grand.fb.restLevel = grand.fb.status = 0;
        // Two days pass, so that the one held in DayPrev began after the demolition.
        Day();
        Day();
        Assert.Equal((0, 0, DepartmentStatus.Idle), (grand.finance.inSpa.DayPrev, grand.finance.inRe.DayPrev, grand.fb.status));
    }

    [Fact]
    public void A_hotel_raised_by_shortcut_lives_on()
    {
        hotel.maximus();
        Assert.Equal(18, Facilities.Standing(hotel).Count());
        Assert.Equal(0, hotel.hk.outsource);
        GrandHotel.Time(hotel).plusday();
        Assert.Equal((3, 2), (hotel.dolphin.age, hotel.dolphin.totalStaff));
        Assert.True(hotel.finance.inSpa.DayPrev > 0);
    }

    [Fact]
    public void Guests_who_hate_the_house_take_no_money_out_of_it()
    {
        (hotel.hk.status, hotel.hk.chemic, hotel.hk.healthChemic) = (1, 1, 1_000_000);
        GrandHotel.Employ(hotel, Duty.Cleaner, level: 1);
        Tick(7);
        // The rating is brought back to 0 only at the end of the hour
        hotel.dolphin.rating = -30;
        Tick(8);
        Assert.Equal(0, hotel.finance.inCh.DayPrev);
    }

    [Fact]
    public void The_best_security_stops_thefts_but_brings_nothing_back()
    {
        (hotel.security.chop, hotel.security.control, hotel.security.equipment, hotel.security.equipmentHealth) = (3, 3, 3, 1_500_000);
        hotel.finance.inventoryThisMonth = 500;
        Audit();
        // Equality guards both sides: a theft would raise the figure, and a negative loss would
        // lower it.
        Assert.Equal(500, hotel.finance.inventoryThisMonth);
    }

    /// <summary>
    /// The second and fourth cases differ only in the contract, yet wear is 960 against 315: a
    /// signed firm takes the place of the hotel's own engineer, even where he does better.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 3, 4_320)]
    [InlineData(2, 10, 3, 5, 960)]
    [InlineData(0, 5, 1, 3, 738)]
    [InlineData(0, 10, 3, 5, 315)]
    public void Wear_depends_on_who_looks_after_the_house(int contract, int engineer, int workshop, int budget, int expected)
    {
        if (engineer > 0) GrandHotel.Employ(hotel, Duty.Engineer, engineer);
        hotel.engineering.engineers = engineer > 0 ? 1 : 0;
        (hotel.engineering.outsource, hotel.engineering.equipment, hotel.finance.budgetEN) = (contract, workshop, budget);
        Assert.Equal(expected, hotel.DailyWear);
    }

    [Fact]
    public void The_month_settles_with_the_owner_and_the_manager()
    {
        Tick(9, day: 4);
        hotel.finance.inTOTAL.MonthThis = 3_000_000;
        hotel.finance.outTOTAL.MonthThis = 349_001;
        hotel.finance.inventoryThisMonth = 150_000;
        hotel.finance.budgetFOnextmonth = 5;
        hotel.dolphin.vovanMoneyThisMonth = 70;

        Tick(0, day: 1);
        Tick(1, day: 1);
        // The 70 still due to the owner moves into the debt before the new month's share takes its
        // field.
        Assert.Equal((70, 990_000, 19_850_000), (hotel.dolphin.vovanDebt, hotel.dolphin.vovanMoneyThisMonth, hotel.dolphin.money));
        // Missing inventory is booked as a cost when the month turns: 349,001 + 150,000 = 499,001.
        // The budget chosen for next month comes into force at the same moment.
        Assert.Equal((5, 499_001, 0), (hotel.finance.budgetFO, hotel.finance.outTOTAL.MonthPrev, hotel.finance.inventoryThisMonth));

        Tick(0, day: 2);
        Tick(1, day: 2);
        Assert.Equal((52_500, 20_000), (hotel.dolphin.yourZP, hotel.dolphin.avans));
    }
}
