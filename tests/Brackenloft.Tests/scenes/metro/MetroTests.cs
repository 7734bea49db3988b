namespace Brackenloft.Tests.Scenes;

public sealed class MetroTests
{
    [Theory]
    [InlineData(1, 6, 10)]
    [InlineData(6, 1, 11)]
    [InlineData(1, 13, 36)]
    [InlineData(13, 1, 33)]
    public void A_ride_takes_its_minutes(int from, int to, int minutes)
    {
        var play = Play.At(SceneTable.Metro, gm => gm.station = from).Press($"ans{to:000}");
        Assert.Equal((to, minutes), (play.State.station, play.State.minute));
    }

    [Theory]
    [InlineData(0, 30, 20)]
    [InlineData(0, 31, 1)]
    [InlineData(4, 59, 1)]
    [InlineData(5, 0, 20)]
    public void The_metro_closes_for_the_night(int hour, int minute, int scene)
    {
        var play = Play.At(SceneTable.Metro, gm => (gm.station, gm.hour, gm.minute) = (1, hour, minute));
        Assert.Equal(scene, play.State.scene);
        Assert.Equal(scene == 1 ? "game" + Message.ClosedExit : null, play.Screen.Dialogs.SingleOrDefault()?.Text);
    }

    [Fact]
    public void A_ride_past_closing_ends_in_the_street()
    {
        var play = Play.At(SceneTable.Metro, gm => (gm.station, gm.hour, gm.minute) = (1, 23, 55)).Press("ans013");
        Assert.Equal(1, play.State.scene);
    }

    /// <summary>A street with a station, reduced to its stairs.</summary>
    sealed class Stairs(Game game) : SceneFrame(game, 4, "stairs")
    {
        protected override StandUp Fall => new("ansstand", 1, 1, 1);
        protected override void Compose() => texts.AddBare(1, 69, 1);
        protected override void FirstPage() => Menu(press088);
        public void press088() => EnterMetro(station: 1, closed: 69, tooPoor: 68, tooDrunk: 2);
    }

    [Theory]
    [InlineData(5, 43, 60, 0, "stairs69", 0)]
    [InlineData(5, 44, 60, 0, "", 3)]
    [InlineData(0, 25, 60, 899, "", 3)]
    [InlineData(0, 26, 60, 0, "stairs69", 0)]
    [InlineData(12, 0, 59, 0, "stairs68", 0)]
    [InlineData(12, 0, 60, 900, "stairs2", 3)]
    public void The_turnstile_wants_an_open_door_a_fare_and_a_steady_walk(int hour, int minute, int money, int alcohol, string refusal, int minutes)
    {
        var play = Play.At(SceneTable.Nevsky);
        var stairs = new Stairs(play.Game);
        stairs.ComeUp(isArrival: true);
        (play.State.hour, play.State.minute, play.State.invMoney, play.State.parAlco) = (hour, minute, money, alcohol);
        play.Dice.Plan(99);
        stairs.press088();
        Assert.Equal(minute + minutes, play.State.minute);
        if (refusal != "") Assert.Equal(refusal, play.Text);
        else Assert.Equal((1, 0L), (play.State.station, play.State.invMoney));
    }
}
