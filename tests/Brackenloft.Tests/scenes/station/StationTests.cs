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
        Assert.Equal((true, 4710L, "00a004"), (play.State.bookBible, play.State.invMoney, play.Choices));
        play.Press("00a004", "00a010");
        Assert.Equal(1, play.State.scene);
    }

    [Fact]
    public void A_game_loaded_at_the_station_can_always_go_on()
    {
        var play = new Play().Press("newgame", "00a001", "00a002").Reload();
        play.Press("00a001", "00a002", "00a004");
        Assert.Contains("00a010", play.Choices);
    }
}
