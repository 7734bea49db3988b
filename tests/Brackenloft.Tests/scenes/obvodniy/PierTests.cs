/*
 * Plays the pier of the Obvodniy scene by button ids and checks what 009a005 leads to without a
 * rod and with one. OnThePier prepares the state, arrives in the scene and presses 009a004. The
 * theory then plans one roll and presses 009a005, so the plan has to be in place before that press
 * uses it up.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class PierTests
{
    static Play OnThePier(Action<gameMaster>? setUp = null) => Play.At(SceneTable.Obvodniy, setUp).Press("009a004");

    [Fact]
    public void Without_a_rod_one_can_only_leave()
    {
        var play = OnThePier().Press("009a005");
        Assert.Equal("009a006", play.Choices);
        Assert.Equal("009a001 009a002 009a003 009a004 009a017", play.Press("009a006").Choices);
    }

    /// <summary>The last roll of each band and the first of the next, on agility 0 and, for the rarest, 100.</summary>
    [Theory]
    [InlineData(0, 200, "obvodniy6", null, 1)]
    [InlineData(0, 201, "obvodniy7", null, 2)]
    [InlineData(0, 300, "obvodniy7", null, 2)]
    [InlineData(0, 301, "obvodniy8", null, 1)]
    [InlineData(0, 350, "obvodniy8", null, 1)]
    [InlineData(0, 351, "obvodniy9", null, 1)]
    [InlineData(0, 390, "obvodniy9", null, 1)]
    [InlineData(0, 391, "obvodniy10", null, 1)]
    [InlineData(0, 430, "obvodniy10", null, 1)]
    [InlineData(0, 431, "obvodniy18", null, 1)]
    [InlineData(0, 445, "obvodniy18", null, 1)]
    [InlineData(0, 446, "obvodniy19", null, 1)]
    [InlineData(0, 460, "obvodniy19", null, 1)]
    [InlineData(0, 461, "obvodniy11", nameof(gameMaster.kulon), 1)]
    [InlineData(0, 1060, "obvodniy11", nameof(gameMaster.kulon), 1)]
    [InlineData(0, 1061, "obvodniy15", nameof(gameMaster.statue), 1)]
    [InlineData(0, 1160, "obvodniy15", nameof(gameMaster.statue), 1)]
    [InlineData(0, 1161, "obvodniy12", nameof(gameMaster.goldchain), 1)]
    [InlineData(100, 1130, "obvodniy12", nameof(gameMaster.goldchain), 1)]
    [InlineData(100, 1131, "obvodniy14", nameof(gameMaster.saber), 1)]
    [InlineData(100, 1170, "obvodniy14", nameof(gameMaster.saber), 1)]
    [InlineData(100, 1171, "obvodniy13", nameof(gameMaster.muskeet), 1)]
    [InlineData(100, 1190, "obvodniy13", nameof(gameMaster.muskeet), 1)]
    [InlineData(100, 1191, "obvodniy16\nobvodniy17", nameof(gameMaster.oldcoin), 1)]
    public void An_hour_brings_up_what_luck_and_agility_allow(int agility, int roll, string text, string? found, int hours)
    {
        // Agility shifts the upper bands: a roll of 1161 falls into the obvodniy12 band at agility
        // 0, but into the obvodniy14 band, 1131 to 1170, at agility 100.
        var play = OnThePier(gm => (gm.udochka, gm.parAgility, gm.hour) = (true, agility, 10));
        play.Dice.Plan(roll);
        play.Press("009a005");
        // Including the end of the heading pins the whole result: nothing may be printed between
        // heading and text, or after the text.
        Assert.EndsWith("</h>\n" + text, play.Text);
        Assert.Equal((10 + hours, "009a005 009a006"), (play.State.hour, play.Choices));
        string[] valuables = [nameof(gameMaster.kulon), nameof(gameMaster.statue), nameof(gameMaster.goldchain),
            nameof(gameMaster.saber), nameof(gameMaster.muskeet), nameof(gameMaster.oldcoin)];
        // Both sides filter the same array, so their order agrees. With found null both must be
        // empty, and a second valuable gained by mistake fails too. The cast unboxes, so these
        // fields have to stay int.
        Assert.Equal(valuables.Where(name => name == found), valuables.Where(name => (int)typeof(gameMaster).GetField(name)!.GetValue(play.State)! == 1));
    }
}
