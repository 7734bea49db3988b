/*
 * Covers the street before the hotel: getting the barman's job, the staff door, wages, the
 * barman's stories, an informant and the map. Tests write the needed flags into the state, press
 * choices by name and compare what has changed. Tests that depend on a shift also call
 * BarJob.SetDayKind, since they write the day of the rota straight into work_cycle. Several press
 * the same choice again to show that it answers differently once its story is told or the price
 * can be paid.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class HotelFrontTests
{
    [Fact]
    public void A_phone_call_and_a_morning_make_a_barman()
    {
        var play = Play.At(SceneTable.HotelFront, gm => gm.sobesed = true);
        play.Press("008a001", "008a009", "008a010", "008a011", "008a013", "008a015", "008a020", "008a021", "008a022");
        Assert.Equal((true, 8, 13), (play.State.silverWork, play.State.work_cycle, play.State.hour));
        Assert.StartsWith("008a003 008a027 008a006 008a001 008a002", play.Choices);
    }

    /// <summary>
    /// The first choice tells open from closed. On weekday 1 hour 14 is still served and 15 is not;
    /// on weekday 6 even noon is too late.
    /// </summary>
    [Theory]
    [InlineData(1, 10, true)]
    [InlineData(1, 14, true)]
    [InlineData(1, 15, false)]
    [InlineData(6, 12, false)]
    public void The_job_office_keeps_its_hours(int weekday, int hour, bool isOpen)
    {
        var play = Play.At(SceneTable.HotelFront, gm => (gm.sobesed, gm.weekday, gm.hour) = (true, weekday, hour));
        play.Press("008a001", "008a009", "008a010");
        Assert.Equal(isOpen ? "008a011" : "008a003", play.Screen.Choices[0].Name);
    }

    /// <summary>
    /// Day 1 of the rota lets one in at 8 and 9, day 5 at 21, and day 3 not at 8. An alcohol of 910
    /// closes the door at 9 but not at 21. Three minutes pass whether one is let in or not.
    /// </summary>
    [Theory]
    [InlineData(1, 8, 899, true)]
    [InlineData(1, 9, 910, false)] // they smell one's breath in the morning
    [InlineData(1, 10, 0, false)]
    [InlineData(1, 20, 0, false)]
    [InlineData(5, 21, 910, true)]
    [InlineData(5, 22, 0, false)]
    [InlineData(3, 8, 0, false)]
    public void The_staff_door_leads_to_the_bar_when_a_shift_begins(int dayOfRota, int hour, int alcohol, bool isLetIn)
    {
        var play = Play.At(SceneTable.HotelFront, gm => (gm.silverWork, gm.work_cycle, gm.hour, gm.parAlco) = (true, dayOfRota, hour, alcohol));
        // Has to follow the setup, because it works from the work_cycle written there.
        BarJob.SetDayKind(play.State);
        play.Dice.Plan(99); // nobody minds the drunk today
        var minutes = play.State.counter;
        play.Press("008a001");
        Assert.Equal(isLetIn ? "ans001 ansauto" : "008a038 008a007", play.Choices);
        Assert.Equal(3, play.State.counter - minutes);
    }

    [Fact]
    public void Who_leaves_the_bar_loses_nothing_from_before_the_shift()
    {
        var play = Play.At(SceneTable.HotelFront, gm => (gm.silverWork, gm.work_cycle, gm.hour) = (true, 1, 8));
        BarJob.SetDayKind(play.State);
        // A sum unlike the starting 5000. The test saves nothing itself, so finding 42 in slot0
        // proves that the game was saved after this line and before the shift took over.
        play.State.invMoney = 42;
        play.Press("008a001", "ans001", "main_menu", "exit", "yes", "loadgame", "slot0");
        Assert.Equal((42L, SceneNumber.HotelFront), (play.State.invMoney, play.State.scene));
    }

    /// <summary>
    /// The hint belongs to the hour before a shift: 7 on day 1, 19 on day 5. The whole text is
    /// compared, so a row without the hint also proves that nothing else was added.
    /// </summary>
    [Theory]
    [InlineData(1, 6, false)]
    [InlineData(1, 7, true)]
    [InlineData(1, 10, false)]
    [InlineData(5, 7, false)]
    [InlineData(5, 19, true)]
    [InlineData(3, 7, false)]
    public void Whoever_comes_early_for_a_shift_is_told_to_come_in_again(int dayOfRota, int hour, bool isTold)
    {
        var play = Play.At(SceneTable.HotelFront, gm => (gm.silverWork, gm.work_cycle, gm.hour) = (true, dayOfRota, hour));
        BarJob.SetDayKind(play.State);
        Assert.Equal("<h>hotelfront139</h>\nhotelfront2" + (isTold ? "\nhotelfront143" : ""), play.Press("008a001").Text);
    }

    [Fact]
    public void Salary_is_counted_out_in_cash()
    {
        var play = Play.At(SceneTable.HotelFront, gm => (gm.silverWork, gm.work_cycle, gm.salary) = (true, 3, 12_000));
        play.Press("008a001", "008a038");
        // The 12,000 join the starting 5000. They move from salary to total_salary, so they cannot
        // be fetched twice.
        Assert.Equal((17_000L, 12_000, 0), (play.State.invMoney, play.State.total_salary, play.State.salary));
        Assert.EndsWith("hotelfront#45 12,000", play.Text);
    }

    [Fact]
    public void The_barman_begins_three_stories()
    {
        var play = Play.At(SceneTable.HotelFront).Press("008a002", "008a024", "008a030", "008a032");
        Assert.Equal((true, false), (play.State.qOwlStart, play.State.qRedStart));
        // One press has left qRedStart false, so the stories do not all begin at once. The last of
        // these presses finds none left to begin and gets hotelfront66.
        play.Press("008a032", "008a032", "008a032");
        Assert.Equal((true, true), (play.State.qRedStart, play.State.qManiacStart));
        Assert.EndsWith("hotelfront66", play.Text);
    }

    /// <summary>What has become of two of them he tells once. The port's is not over for whoever has only bought the notebook.</summary>
    [Fact]
    public void The_barman_ends_two_stories()
    {
        var play = Play.At(SceneTable.HotelFront, gm => gm.qOwlStart = gm.qRedStart = gm.qManiacStart = gm.ikonka = gm.qManiacEvidence = true);
        Assert.EndsWith("hotelfront89", play.Press("008a002", "008a024", "008a030", "008a032").Text);
        Assert.EndsWith("hotelfront66", play.Press("008a032").Text);
        // qManiacEvidence has been set from the start and was not enough. With this flag the same
        // choice brings hotelfront90 once, then falls back to hotelfront66.
        play.State.qManiacKnowKsusha = true;
        Assert.EndsWith("hotelfront90", play.Press("008a032").Text);
        Assert.EndsWith("hotelfront66", play.Press("008a032").Text);
    }

    /// <summary>
    /// The price is 500. With 499 both purse and stage stay as they are and the choice can be
    /// pressed again; with 500 the purse is emptied and the stage goes from 30 to 50.
    /// </summary>
    [Fact]
    public void The_informant_has_his_price()
    {
        var play = Play.At(SceneTable.HotelFront, gm => (gm.qOwl_02, gm.invMoney, gm.skillBar) = (30, 499, 50));
        play.Press("008a002", "008a026", "008a041", "008a042");
        Assert.Equal((30, 499L), (play.State.qOwl_02, play.State.invMoney));
        play.State.invMoney = 500;
        play.Press("008a042");
        Assert.Equal((50, 0L), (play.State.qOwl_02, play.State.invMoney));
    }

    [Fact]
    public void A_map_bought_is_a_map_on_the_panel()
    {
        var play = Play.At(SceneTable.HotelFront).Press("008a004", "map");
        // The ! relies on the map being open after the press; if it were not, the test would fail
        // here with an exception.
        Assert.Equal(16, play.Screen.Map!.Names.Count);
        Assert.Equal("map inventory main_menu", Play.Names(play.Screen.Pressable));
    }
}
