/*
 * Plays the opening at the station from a new game, through to the minibus and the next scene. The
 * tests press choice ids and check that the order of errands, a handbook in the bag or a reload
 * never leaves the player without a way on.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class StationTests
{
    [Fact]
    public void The_station_opens_step_by_step_whatever_comes_first()
    {
        var play = new Play().Press("newgame");
        Assert.Contains("station3 5,000 station4", play.Text);
        play.Press("00a001", "00a002");
        Assert.Equal("00a003 00a004 00a005", play.Choices);
        play.Press("00a005", "00a006");
        // The handbook costs 290 of the first 5,000, and only the way onward is left.
        Assert.Equal((true, 4710L, "00a004"), (play.State.bookBible, play.State.invMoney, play.Choices));
        play.Press("00a004", "00a010");
        Assert.Equal(1, play.State.scene);
    }

    [Theory, InlineData(true, "00a012 00a013"), InlineData(false, "00a012")]
    public void In_the_minibus_there_is_time_for_the_handbook(bool hasHandbook, string choices)
    {
        var play = new Play().Press("newgame", "00a001", "00a002", "00a004");
        // Set directly, so both rows reach the minibus by the same presses and differ only in the
        // book.
        play.State.bookBible = hasHandbook;
        play.Press("00a009");
        Assert.Equal(choices, play.Choices);
        if (!hasHandbook) return;
        var (counter, money) = (play.State.counter, play.State.invMoney);
        // Pressed twice to show that reading can be repeated and takes neither time nor money.
        play.Press("00a013", "00a013");
        Assert.EndsWith("station14", play.Text);
        Assert.Equal((counter, money, choices), (play.State.counter, play.State.invMoney, play.Choices));
    }

    [Fact]
    public void A_game_loaded_at_the_station_can_always_go_on()
    {
        var play = new Play().Press("newgame", "00a001", "00a002").Reload();
        // After loading, the first steps are pressed again, so the scene has to offer them anew.
        play.Press("00a001", "00a002", "00a004");
        Assert.Contains("00a010", play.Choices);
    }
}
