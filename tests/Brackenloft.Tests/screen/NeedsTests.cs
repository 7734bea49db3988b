/*
 * Plays through what happens when a need runs out or drink gets the better of the player:
 * fainting, arrest, hospital, blackout. The tests go through one helper, which enters the shop,
 * changes the state, plans the dice and presses the button that lets a minute pass. What they
 * compare is the play it returns, with its text, choices and state. Dice are planned just before
 * that press, so the draws of a row meet the checks in the order written.
 */
namespace Brackenloft.Tests.Screens;

public sealed class NeedsTests
{
    /// <summary>One minute in the wonders shop, which ends with all checks.</summary>
    static Play Pass(Action<gameMaster> setUp, params int[] rolls)
    {
        var play = Play.At(SceneTable.Nevsky).Press("Button17");
        // Comes after the shop is entered, so that the press leading in still meets the usual
        // values and only the next one meets these.
        setUp(play.State);
        play.Dice.Plan(rolls);
        return play.Press("Button21");
    }

    [Fact]
    public void Whoever_faints_in_the_street_loses_four_hours_and_a_tenth()
    {
        var play = Pass(gm => (gm.parEnergy, gm.invMoney) = (1, 12_345));
        Assert.Equal("Buttonstand", play.Choices);
        Assert.Equal("<h>nevsky591</h>\nnevsky48", play.Text);
        // The tenth is counted in whole numbers: 12,345 / 10 gives 1,234, which leaves 11,111.
        Assert.Equal((350, 11_111L, 1234L, 14), (play.State.parEnergy, play.State.invMoney, play.State.robbery_total, play.State.hour));
        Assert.True(play.State.outside);

        play.Press("Buttonstand");
        Assert.Equal("Button15 Button16 Button17 Button18 Button19", play.Choices);
    }

    /// <summary>The feast takes 41 minutes and fills only at its end.</summary>
    [Fact]
    public void Whoever_could_faint_over_a_meal_is_warned()
    {
        // A single point decides: 61 brings no warning and 60 does.
        Assert.DoesNotContain("status98", Pass(gm => gm.parHunger = 61).Screen.Status!.Notes);
        Assert.Contains("status98", Pass(gm => gm.parHunger = 60).Screen.Status!.Notes);
    }

    [Fact]
    public void An_arrest_is_explained()
    {
        Assert.Equal("<h>police45</h>\npolice46\npolice1", Pass(gm => gm.parAlco = 1600, 11).Text);
        Assert.Equal("<h>police45</h>\npolice47\npolice1", Pass(gm => gm.parMood = 0).Text);
        // Whoever is already on the way elsewhere isn't arrested.
        var play = Play.At(SceneTable.Nevsky, gm => gm.parMood = 0).Press("Button15");
        Assert.Equal((SceneNumber.HotelFront, "<h>hotelfront138</h>\nhotelfront1"), (play.State.scene, play.Text));
    }

    [Theory]
    [InlineData("mood", 18)]
    [InlineData("health", 17)]
    [InlineData("hunger", 17)]
    [InlineData("mood and health", 17)]
    public void Whoever_runs_out_of_a_need_is_taken_away(string need, int scene)
    {
        var play = Pass(gm =>
        {
            if (need.Contains("mood")) gm.parMood = 0;
            if (need.Contains("health")) gm.parHealth = 0;
            // Starts at 1, not 0, since the minute in the shop uses up the last point.
            if (need == "hunger") gm.parHunger = 1;
        });
        Assert.Equal(scene, play.State.scene);
    }

    /// <summary>
    /// The rows stand on both sides of an edge, as draws 44 and 45 at 1901. Row two ends in the
    /// cell with 400 - 240 = 160, row three in the hospital with 1000 - 480 = 520. Where the scene
    /// stays 1, only the minute counts: 1901 - 1 = 1900.
    /// </summary>
    [Theory]
    [InlineData(1901, 33, 100, 18, 1000)] // arrested, and let be by the second draw
    [InlineData(1901, 45, 11, 18, 400)] // on the way to the hospital the police are quicker
    [InlineData(1901, 45, 12, 17, 1000)]
    [InlineData(1901, 44, 0, 1, 1900)]
    [InlineData(1601, 49, 0, 17, 800)]
    [InlineData(1600, 11, 0, 18, 400)]
    [InlineData(1600, 12, 0, 1, 1599)]
    [InlineData(900, 1, 0, 1, 899)]
    public void Heavy_drinking_ends_by_chance(int alcohol, int roll, int secondRoll, int scene, int alcoholLeft)
    {
        var play = Pass(gm => gm.parAlco = alcohol, roll, secondRoll);
        Assert.Equal(scene, play.State.scene);
        // A night in the cell or the hospital sobers up.
        var sober = scene switch { 18 => 240, 17 => 480, _ => 0 };
        Assert.Equal(Math.Max(alcoholLeft - sober, 0), play.State.parAlco);
    }

    [Fact]
    public void A_blackout_costs_eight_hours_and_a_third_of_the_cash()
    {
        var play = Pass(gm => (gm.parAlco, gm.invMoney) = (2000, 3000), 34);
        Assert.Equal("Buttonstand", play.Choices);
        Assert.Equal((370, 520, 520, 30, 30), (play.State.parEnergy, play.State.parHunger, play.State.parAlco, play.State.parMood, play.State.parHealth));
        // A third of 3,000 is 1,000, which is counted as robbed, and 2,000 stay.
        Assert.Equal((2000L, 1000L), (play.State.invMoney, play.State.robbery_total));
    }
}
