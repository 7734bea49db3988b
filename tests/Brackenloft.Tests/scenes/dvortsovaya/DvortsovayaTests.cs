/*
 * Plays short scenes on the square and checks what the clock, the purse and the stage of the story
 * allow there. Each test gets its own Play from Play.At, whose callback sets the state before the
 * first button, then presses buttons and compares state, place, choices or text. Press hands back
 * a Play, so a walk can be chained and read at its end. Tests share nothing, but what a callback
 * leaves unset comes from Play.At, such as the 5,000 roubles the fainting test counts on.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class DvortsovayaTests
{
    /// <summary>Both drawbridges, from either side: who gets across, and what the way there and back has cost those who don't.</summary>
    [Theory]
    [InlineData(SceneTable.Dvortsovaya, "ans001", 6, "1:04", 32)]
    [InlineData(SceneTable.Dvortsovaya, "ans001", 6, "1:05", -10)]
    [InlineData(SceneTable.Dvortsovaya, "ans001", 6, "2:44", -10)]
    [InlineData(SceneTable.Dvortsovaya, "ans001", 6, "2:45", 32)]
    [InlineData(SceneTable.Dvortsovaya, "ans001", 6, "3:04", 32)]
    [InlineData(SceneTable.Dvortsovaya, "ans001", 6, "3:05", -10)]
    [InlineData(SceneTable.Dvortsovaya, "ans001", 6, "4:50", 32)]
    [InlineData(SceneTable.Dvortsovaya, "ans001", 3, "2:00", 32)]
    [InlineData(SceneTable.Dvortsovaya, "ans001", 4, "2:00", -10)]
    [InlineData(SceneTable.Dvortsovaya, "ans001", 10, "2:00", -10)]
    [InlineData(SceneTable.Dvortsovaya, "ans001", 11, "2:00", 32)]
    [InlineData(SceneTable.Vasilievsky, "012a002", 6, "0:45", 32)]
    [InlineData(SceneTable.Vasilievsky, "012a002", 6, "1:00", -54)]
    [InlineData(SceneTable.Vasilievsky, "012a002", 6, "2:43", 32)]
    [InlineData(SceneTable.Dvortsovaya, "ans002", 1, "1:07", 31)]
    [InlineData(SceneTable.Dvortsovaya, "ans002", 1, "1:08", -24)]
    [InlineData(SceneTable.Gorkovskaya, "014a001", 1, "3:00", -38)]
    [InlineData(SceneTable.Gorkovskaya, "014a001", 1, "4:30", -38)]
    [InlineData(SceneTable.Gorkovskaya, "014a001", 1, "4:31", 31)]
    public void Bridges_go_up_at_night(string from, string way, int month, string time, int minutes)
    {
        var start = TimeOnly.Parse(time);
        var play = Play.At(from, gm => (gm.month, gm.hour, gm.minute) = (month, start.Hour, start.Minute));
        // Read before the press, because the scene and the clock are compared with what they were
        // on this side of the water.
        var (scene, counter, choices) = (play.State.scene, play.State.counter, play.Choices);
        play.Press(way);
        // The sign of minutes says whether the scene changes and its size what the clock loses: 32
        // is a crossing of 32 minutes, -10 is ten minutes gone and still the same bank. The
        // January rows show that ans002 and 014a001 are shut in winter too, while ans001 lets
        // people over in March and November.
        Assert.Equal((minutes > 0, Math.Abs(minutes)), (play.State.scene != scene, play.State.counter - counter));
        // Those turned back must find the same buttons as before, or the detour would have changed
        // more than the time.
        if (minutes < 0) Assert.Equal(choices, play.Choices);
    }

    /// <summary>
    /// Either kind of weather is enough by itself, so rain and snow have a row each besides the dry
    /// one.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "dvortsovaya10")]
    [InlineData(1, 0, "dvortsovaya13")]
    [InlineData(0, 1, "dvortsovaya13")]
    public void People_on_the_square_look_for_shelter_when_something_falls(int rain, int snow, string text)
    {
        var play = Play.At(SceneTable.Dvortsovaya, gm => (gm.hour, gm.minute) = (12, 0));
        (play.Screen.Rain, play.Screen.Snow) = (rain, snow);
        Assert.EndsWith(text, play.Press("ans004").Text);
    }

    [Theory]
    [InlineData(400, 0, 15, "herm")]
    [InlineData(399, 399, 10, "dvortsovaya")]
    public void The_museum_takes_400_roubles(int money, int left, int minutes, string place)
    {
        // The minute is not set here and is compared as it stands on the clock, not as a
        // difference, so the expected 15 and 10 also depend on the minute at which Play.At starts.
        // With 399 roubles the purse stays whole, but ten minutes are lost all the same.
        var play = Play.At(SceneTable.Dvortsovaya, gm => (gm.invMoney, gm.weekday, gm.hour) = (money, 3, 11)).Press("ans005");
        Assert.Equal((left, minutes, place), (play.State.invMoney, play.State.minute, play.Screen.Place));
    }

    [Theory]
    [InlineData(17, 3 * 60)]
    [InlineData(18, 0)]
    public void A_long_visit_needs_an_afternoon(int hour, int minutes)
    {
        var play = Play.At(SceneTable.Dvortsovaya, gm => (gm.hour, gm.weekday) = (hour, 3)).Press("ans005");
        // Taken inside the museum, so that the minutes spent on getting in don't count towards the
        // visit.
        var before = play.State.counter;
        play.Press("ans009");
        // At 18 the button costs no time and leaves the player in the museum; at 17 it takes the
        // full 180 minutes.
        Assert.Equal((minutes, "herm"), (play.State.counter - before, play.Screen.Place));
    }

    [Fact]
    public void Whoever_faints_in_the_museum_at_night_wakes_up_on_the_square()
    {
        var play = Play.At(SceneTable.Dvortsovaya, gm => (gm.hour, gm.weekday) = (18, 3)).Press("ans005");
        // Lowered only after the entrance, so that the strength gives out on ans010 and not at the
        // door.
        play.State.parEnergy = 1;
        play.Press("ans010");
        Assert.EndsWith("dvortsovaya15", play.Text);
        Assert.StartsWith("ans001", play.Choices);
        // The ticket goes first and then a tenth of the rest: 5,000 - 400 = 4,600, and 4,600 / 10
        // * 9 = 4,140.
        Assert.Equal((5000 - 400) / 10 * 9, play.State.invMoney);
    }

    [Fact]
    public void Malaya_Morskaya_street_opens_before_the_raid_and_shows_what_a_blank_page_says()
    {
        Assert.DoesNotContain("ans006", Play.At(SceneTable.Dvortsovaya, gm => gm.qOwl_01 = DoorsStage.MishaFound).Choices);
        var play = Play.At(SceneTable.Dvortsovaya, gm => gm.qOwl_01 = DoorsStage.HollowRaid).Press("ans006");
        Assert.Equal("ans007 ans008 ans012", play.Choices);
        // The flag has to be seen on here, or finding it off after ans012 would prove nothing.
        Assert.True(play.Press("ans008").State.qUltraviolet);
        Assert.False(play.Press("ans012").State.qUltraviolet);
    }

    [Fact]
    public void Whoever_comes_after_the_fire_finds_a_burnt_club()
    {
        var play = Play.At(SceneTable.Dvortsovaya, gm => (gm.qOwl_01, gm.qOwlDuploBurnt) = (DoorsStage.HollowOver, true)).Press("ans006");
        // The same ans006 that leads to three choices before the raid leads here to another place,
        // with only the way out left.
        Assert.Equal(("malmorBurnt", "ans012"), (play.Screen.Place, play.Choices));
        Assert.EndsWith("dvortsovaya37", play.Text);
    }
}
