/*
 * Checks how time reaches the hotel: the calendar arithmetic of HotelClock, the hours a manager
 * works, and CatchUp, which lives through the time stored in dolphinTime. The tests set the clock
 * fields of gm directly, run one step and read the clock and the hotel's age back. Autosave and
 * farewell are passed in as callbacks, so the tests can count them.
 */
using Brackenloft.Hotels;

namespace Brackenloft.Tests.Hotels;

public sealed class HotelTimeTests
{
    readonly gameMaster gm = GrandHotel.World();

    /// <summary>
    /// The cases cover the turn of the year with weekday 7 going back to 1, February with and
    /// without a leap day, and a minute field already past 59: 75 + 10 = 85 carries into the hour
    /// and leaves 25.
    /// </summary>
    [Theory]
    [InlineData("2018-12-31 23:30", 7, 60, "2019-01-01 00:30", 1)]
    [InlineData("2020-02-28 23:50", 5, 60, "2020-02-29 00:50", 6)]
    [InlineData("2018-02-28 23:50", 3, 60, "2018-03-01 00:50", 4)]
    [InlineData("2018-05-10 10:75", 4, 10, "2018-05-10 11:25", 4)]
    public void The_hotels_clock_follows_the_calendar(string from, int weekday, int minutes, string to, int newWeekday)
    {
        // Cuts the numbers out by position, because a date parser would refuse the time 10:75.
        int Part(int start, int length) => int.Parse(from.AsSpan(start, length));
        (gm.dYear, gm.dMonth, gm.dDay, gm.dHour, gm.dMinute, gm.dWeekday) = (Part(0, 4), Part(5, 2), Part(8, 2), Part(11, 2), Part(14, 2), weekday);
        HotelClock.Advance(gm, minutes);
        Assert.Equal(to, $"{gm.dYear}-{gm.dMonth:00}-{gm.dDay:00} {gm.dHour:00}:{gm.dMinute:00}");
        Assert.Equal(newWeekday, gm.dWeekday);
    }

    [Fact]
    public void A_new_manager_owes_nothing_for_the_time_before_him()
    {
        // Has to be set before hiring, since hiring is what must discard the waiting time.
        gm.dolphinTime = 90 * Clock.Day;
        var hotel = Hiring.Hire(gm, HotelDice.Highest);
        Assert.True(GrandHotel.Time(hotel).CatchUp());
        Assert.Equal(0, hotel.dolphin.age);
        Assert.Equal((2018, 1, 1, 6), (gm.dYear, gm.dMonth, gm.dDay, gm.dHour));
    }

    [Fact]
    public void A_damaged_clock_costs_the_absence_but_not_the_hotel()
    {
        var hotel = Hiring.Hire(gm, HotelDice.Highest);
        (gm.dHour, gm.dolphinTime) = (int.MaxValue, 10 * Clock.Day);
        Assert.True(GrandHotel.Time(hotel).CatchUp());
        // The stored time is dropped as well, so the ten days are not tried again later.
        Assert.Equal((0, 6, 0), (hotel.dolphin.age, gm.dHour, gm.dolphinTime));
    }

    /// <summary>
    /// The largest int stands for far more than a year. The surplus above 365 days is thrown away,
    /// as dolphinTime must end at 0 in that case too.
    /// </summary>
    [Theory]
    [InlineData(10, 0)]
    [InlineData(30 * Clock.Day, 30)]
    [InlineData(int.MaxValue, 365)]
    public void An_absence_is_lived_through_without_saving_and_for_a_year_at_most(int away, int days)
    {
        var hotel = GrandHotel.Open(gm, TestDice.Fair(1));
        // An owner who is never paid would not wait for a year
        hotel.dolphin.vovanPercent = 0;
        var saves = 0;
        gm.dolphinTime = away;
        Assert.True(GrandHotel.Time(hotel, () => saves++).CatchUp());
        Assert.Equal((days, 0, 0), (hotel.dolphin.age, gm.dolphinTime, saves));
    }

    [Fact]
    public void The_game_is_saved_after_the_days_audit()
    {
        var hotel = Hiring.Hire(gm, HotelDice.Highest);
        var saved = new List<int>();
        // Reads hoteldata at the moment of the callback, so the result shows what had been packed
        // by then, and its single element shows that three hours of work saved once.
        var time = GrandHotel.Time(hotel, autosave: () => saved.Add(gm.hoteldata![6]));
        time.work_1_hour();
        gm.hour = 8;
        time.work_1_hour();
        time.work_1_hour();
        Assert.Equal([1], saved);
        Assert.Equal(180, gm.minute);
    }

    [Fact]
    public void Dismissal_ends_everything_at_once()
    {
        var hotel = Hiring.Hire(gm, HotelDice.Highest);
        (hotel.dolphin.vovanMood, hotel.dolphin.money) = (5, -1);
        var (farewells, saves) = (0, 0);
        var time = GrandHotel.Time(hotel, () => saves++, () => farewells++);
        gm.dolphinTime = 10 * Clock.Day;
        // False tells the caller that the manager is out: none of the ten days is lived and
        // nothing is saved.
        Assert.False(time.CatchUp());
        Assert.Equal((1, 0, 0, -1), (farewells, saves, hotel.dolphin.age, hotel.dolphin.money));
    }

    /// <summary>
    /// The limit itself still counts as hungry: 200 gives one minute, 201 the full hour.
    /// </summary>
    [Theory]
    [InlineData(200, 1)]
    [InlineData(201, 60)]
    public void A_hungry_manager_works_a_minute(int hunger, int minutes)
    {
        gm.parHunger = hunger;
        GrandHotel.Time(Hiring.Hire(gm, HotelDice.Highest)).work_1_hour();
        Assert.Equal((minutes, minutes), (gm.minute, gm.counter));
    }
}
