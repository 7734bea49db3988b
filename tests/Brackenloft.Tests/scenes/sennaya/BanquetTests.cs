/*
 * Works banquet shifts at Sennaya, where each answer changes the pay and the last press hands it
 * over. Begin brings the player to the first party with a chosen situation. In buttons such as
 * work1123 the last three digits are party, situation and answer, so the planned situation and the
 * button pressed must agree.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class BanquetTests
{
    /// <summary>At the first party of a shift, rested, fed and of even temper unless a test says otherwise.</summary>
    static Play Begin(int situation, Action<gameMaster>? setUp = null)
    {
        // The 77 and the true flag are leftovers from an earlier shift; expected pay without the
        // 77 shows that a new one clears them.
        var play = Play.At(SceneTable.Sennaya, gm => (gm.hour, gm.CZsalary, gm.CZbarrespect) = (8, 77, true));
        play.Press("008a005", "008a016", "008a033", "008a035");
        // Planned before work10, which draws the first situation. Needs are set after it, and
        // setUp last, so that a test has the final word.
        play.Dice.Plan(situation);
        play.Press("work10");
        (play.State.parEnergy, play.State.parHunger, play.State.parMood) = (2000, 2000, 60);
        setUp?.Invoke(play.State);
        return play;
    }

    [Fact]
    public void A_good_night_pays_for_skill_and_friends()
    {
        var play = Begin(2, gm => (gm.skillWaiter, gm.skillBar, gm.parStrength) = (60, 60, 60));
        play.Dice.Plan(1); // the silver wedding comes next
        play.Press("work1122", "work1next", "work1211");
        Assert.EndsWith("sennaya147\nsennaya148\nsennaya149", play.Text);
        play.Press("work1next", "work1313", "work1end");
        Assert.EndsWith("sennaya253 6,000 ₽", play.Text);
        // The 6,000 earned comes on top of the 5,000 already in hand.
        Assert.Equal((11_000L, 3, "sennaya", false), (play.State.invMoney, play.State.hour, play.Screen.Place, play.State.CZbarrespect));
    }

    [Theory]
    [InlineData("work1111", 1, 29, 0, 2500)]
    [InlineData("work1111", 1, 30, 0, 3000)]
    [InlineData("work1113", 1, 0, 1400, 2700)]
    [InlineData("work1113", 1, 0, 1401, 3300)]
    [InlineData("work1131", 3, 59, 0, 500)]
    [InlineData("work1131", 3, 60, 0, 3000)]
    [InlineData("work1132", 3, 0, 0, 1500)]
    public void A_value_on_the_threshold_is_enough(string answer, int situation, int skill, int energy, int pay)
    {
        // Skill is enough at exactly 30 or 60, but energy of 1,400 still gets the lower pay and
        // 1,401 the higher.
        var play = Begin(situation, gm => (gm.skillWaiter, gm.parEnergy) = (skill, energy)).Press(answer);
        Assert.Equal((pay, "work1next"), (play.State.CZsalary, play.Choices));
    }

    [Theory]
    [InlineData(150, 100, 8000, "work1next")]
    [InlineData(149, 100, 500, "work1end")]
    [InlineData(499, 99, 500, "work1end")]
    public void A_toast_wants_one_glass_and_a_light_heart(int alcohol, int mood, int pay, string next)
    {
        // Both conditions must hold. Missing either by one leaves 500 and ends the shift after the
        // first party.
        var play = Begin(2, gm => (gm.parAlco, gm.parMood) = (alcohol, mood)).Press("work1123");
        Assert.Equal((pay, next), (play.State.CZsalary, play.Choices));
    }

    [Fact]
    public void Nobody_owes_the_banquet_house_anything()
    {
        var play = Begin(3).Press("work1131", "work1next", "work1212", "work1next");
        // The debt is larger than what the last answer can bring in, so the payout is held at 0
        // and the 5,000 in hand stays whole.
        play.State.CZsalary = -1500;
        play.Press("work1312", "work1end");
        Assert.Equal(5000, play.State.invMoney);
        Assert.EndsWith("sennaya253 0 ₽", play.Text);
    }

    [Fact]
    public void Every_situation_and_outcome_has_its_own_lines()
    {
        var script = Script.Of("sennaya", new Outside().Doors(new TestDice())).Split('\n');
        // Finds the line that is exactly the entry's number and collects the bracketed part of the
        // indented lines below it. A missing entry gives an empty string, which fails the
        // comparison.
        string Lines(int entry) => string.Join(' ', script.SkipWhile(line => line != $"{entry}").Skip(1).TakeWhile(line => line.StartsWith("    ")).Select(line => line.Trim().Split('[', ']')[1]));
        Assert.Equal("371 83 102 103 104 105", Lines(1120));
        Assert.Equal("371 118 119 120", Lines(1123));
        Assert.Equal("371 139", Lines(2133));
        Assert.Equal("372 141 143 144", Lines(1210));
        Assert.Equal("372 197", Lines(2233));
        Assert.Equal("373 199 235", Lines(1330));
        Assert.Equal("373 251", Lines(2333));
    }
}
