/*
 * Checks what the passing of time brings: dates, bank rates, temperature, the weekly advert,
 * missed shifts and monthly pay. Some tests push a clock field past its range and let one call of
 * Calendar.Carry sort it out with planned rolls. Others call BarJob.Settle on a bare state, or
 * play through scenes and buttons so that the game itself moves the calendar.
 */
namespace Brackenloft.Tests.Core;

public sealed class CalendarTests
{
    static (gameMaster Gm, bool IsNewWeek) Carry(Action<gameMaster> setUp, params int[] rolls)
    {
        var gm = new gameMaster();
        // The reset comes before setUp, which changes its values, and has dice of its own, so the
        // planned rolls are left for the calendar.
        NewGame.Reset(gm, new TestDice(), "1", 2);
        setUp(gm);
        return (gm, new Calendar(gm, new Screen(), new TestDice(rolls)).Carry());
    }

    [Theory]
    [InlineData("2020-12-31 23:59", 1, "2021-1-1 0:0")]
    [InlineData("2020-2-28 23:10", 130, "2020-2-29 1:20")]
    [InlineData("2021-2-28 23:10", 130, "2021-3-1 1:20")]
    [InlineData("2020-6-30 12:00", 1440, "2020-7-1 12:0")]
    public void Minutes_become_dates(string from, int minutes, string to)
    {
        var parts = from.Split('-', ' ', ':').Select(int.Parse).ToArray();
        var (gm, _) = Carry(gm =>
        {
            (gm.year, gm.month, gm.day, gm.hour, gm.minute) = (parts[0], parts[1], parts[2], parts[3], parts[4] + minutes);
            // The flag for a leap year is set by hand to suit the year given, since 28 February
            // leads to the 29th in 2020 and to March in 2021.
            gm.visYear = gm.year % 4 == 0;
        });
        Assert.Equal(to, $"{gm.year}-{gm.month}-{gm.day} {gm.hour}:{gm.minute}");
    }

    [Theory]
    [InlineData(1, 1, 2, true)]
    [InlineData(4, 1, 5, true)]
    [InlineData(5, 1, 6, false)]
    [InlineData(7, 1, 1, false)]
    [InlineData(2, 2, 4, true)]
    [InlineData(4, 2, 6, false)]
    public void Banks_move_their_rates_from_Tuesday_to_Friday(int weekday, int days, int newWeekday, bool moves)
    {
        var (gm, isNewWeek) = Carry(gm =>
        {
            gm.weekday = weekday;
            gm.hour += 24 * days;
        }, 1, 2, 4, 3);
        Assert.Equal(newWeekday, gm.weekday);
        Assert.Equal(moves ? (64, 47) : (60, 50), (gm.costEuro, gm.costDollars));
        // Weekdays run from 1 to 7 and no row spans a whole week, so a smaller number afterwards
        // means that a new week has begun.
        Assert.Equal(newWeekday < weekday, isNewWeek);
    }

    [Theory]
    [InlineData(1, -24, -3, -25)]
    [InlineData(12, 2, 0, -2)]
    [InlineData(7, 11, 0, 14)]
    public void The_air_stays_within_the_month(int month, int temperature, int step, int expected)
    {
        // Minute 60 lets one hour pass. In the first row -24 with a step of -3 would be -27 but
        // stops at -25; the other rows plan no step and are still pulled to a limit, as from 11 to
        // 14 in July.
        var (gm, _) = Carry(gm => (gm.month, gm.temperature, gm.minute) = (month, temperature, 60), 31, step);
        Assert.Equal(expected, gm.temperature);
    }

    [Fact]
    public void The_fifth_missed_shift_ends_the_job_at_its_start()
    {
        var play = Play.At(SceneTable.Nevsky, gm => (gm.silverWork, gm.work_cycle) = (true, 8));
        for (var day = 1; day <= 9; day++)
        {
            // The job must still be there at the start of all nine rounds, so only the last one
            // can end it.
            Assert.True(play.State.silverWork);
            play.State.minute += 1440;
            play.Press("Button19").CloseDialogs().Press("Button35");
        }
        Assert.Equal((false, 1, 0, false), (play.State.silverWork, play.State.uval, play.State.work_cycle, play.State.shift_day));
    }

    [Fact]
    public void The_weekly_advert_outlives_a_change_of_scene()
    {
        var play = Play.At(SceneTable.Nevsky);
        (play.State.weekday, play.State.hour) = (7, 24);
        // Hour 24 on weekday 7 makes the week turn during this arrival, and the advert must still
        // be open afterwards.
        play.Arrive(SceneTable.Hostel);
        Assert.Equal("advert", play.Screen.Dialogs.Single().Name);
    }

    [Theory]
    [InlineData(true, 0, 3500, 0)]
    [InlineData(true, 1, 2000, 0)] // the work day that has just begun is charged in advance
    [InlineData(false, 0, 0, 3500)]
    public void The_month_ends_with_pay_less_fines(bool hasCard, int missed, int card, int owed)
    {
        var gm = new gameMaster
        {
            silverWork = true, debitCardRub = hasCard, zp_raschet = true, day = 1, shifts = 3, income = 50_000, fines = 2000, progul = missed,
        };
        BarJob.Settle(gm);
        // With 2000 in fines taken off, 3500 means 5500 earned. The same sum goes to the card or,
        // without one, is owed as salary, and the fines are cleared.
        Assert.Equal((card, owed, 0), (gm.cardRub, gm.salary, gm.fines));
    }

    [Fact]
    public void Nobody_is_dismissed_in_the_middle_of_a_shift()
    {
        var gm = new gameMaster { silverWork = true, progul = 5, scene = 19 };
        BarJob.Settle(gm);
        Assert.True(gm.silverWork);
    }
}
