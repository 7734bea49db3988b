/*
 * Plays the street around the shelter: a night's sleep there, the brochure, the queue for free
 * services, paid work and the club called the Burrow. OnTheProspect enters the street, and
 * InTheClub goes on from there at 20:00 unless the caller sets another hour. Tests plan rolls just
 * before the press that needs them and then compare time, purse, stage or choices. Limits are
 * tested from both sides, as with 17 and 18 for the queue.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class LigovskyTests
{
    static Play OnTheProspect(Action<gameMaster>? setUp = null) => Play.At(SceneTable.Ligovsky, setUp);

    [Theory]
    [InlineData(100, 100, "ligovsky14")]
    [InlineData(101, 91, "ligovsky14\nligovsky19 10 ₽")]
    public void The_shelter_takes_care_of_sleepers_but_not_of_their_purses(int before, int after, string text)
    {
        // Both rows get the same rolls, 1 and 10, so the purse alone makes the difference: 100 is
        // left alone, 101 loses the 10.
        var play = OnTheProspect(gm => (gm.invMoney, gm.parEnergy, gm.parHunger) = (before, 1000, 1000)).Press("107");
        play.Dice.Plan(1, 10);
        play.Press("114");
        Assert.Equal((after, 1350, 870), (play.State.invMoney, play.State.parEnergy, play.State.parHunger));
        Assert.EndsWith(text, play.Text);
    }

    /// <summary>
    /// The stop shows the brochure once qRedStart is set. After 121 has taken it, 109 still opens
    /// but has nothing left except 122.
    /// </summary>
    [Fact]
    public void The_brochure_lies_at_the_bus_stop_while_somebody_looks_for_the_corner()
    {
        Assert.DoesNotContain("109", OnTheProspect().Choices);
        var play = OnTheProspect(gm => gm.qRedStart = true);
        Assert.EndsWith("ligovsky1\nligovsky76", play.Text);
        play.Press("109", "121");
        Assert.True(play.State.qBroshure);
        Assert.Equal("122", play.Press("109").Choices);
        Assert.EndsWith("ligovsky1\nligovsky76", play.Press("122").Text); // the stop can still be walked to
    }

    [Theory]
    [InlineData(17, "117 118 119 120")]
    [InlineData(18, "118 119 120")]
    public void The_free_queue_ends_at_six(int hour, string services) =>
        Assert.Equal(services, OnTheProspect(gm => gm.hour = hour).Press("108").Choices);

    [Fact]
    public void Work_begins_at_five_and_whoever_comes_too_late_is_sent_home()
    {
        var play = OnTheProspect(gm => gm.hour = 16).Press("108", "119");
        Assert.EndsWith("ligovsky39", play.Text);
        // Moves the clock on without leaving the queue, so the choice refused at 16 is pressed
        // again. It then runs to 5 in the morning and adds 961 to the starting 5000.
        play.State.hour = 17;
        play.Press("119");
        Assert.Equal((5, 5961L), (play.State.hour, play.State.invMoney));

        play = OnTheProspect(gm => (gm.hour, gm.minute) = (20, 55)).Press("108", "118");
        // Fifteen minutes from 20:55 lead past 21:00: the way is lost time, and the purse stays at
        // 5000.
        Assert.Equal((21, 10, 5000L), (play.State.hour, play.State.minute, play.State.invMoney));
        Assert.EndsWith("ligovsky64", play.Text);
    }

    /// <summary>
    /// Hunger outweighs tiredness: when both run out, the night ends in the hospital. In all three
    /// cases the story must follow straight after the heading, so the change of scene may not
    /// swallow it.
    /// </summary>
    [Theory]
    [InlineData(730, 1500, SceneNumber.Ligovsky)] // faints on the way out
    [InlineData(1500, 730, SceneNumber.Hospital)]
    [InlineData(730, 730, SceneNumber.Hospital)]
    public void A_nights_work_is_told_whatever_comes_of_it(int energy, int hunger, int scene)
    {
        var play = OnTheProspect(gm => (gm.hour, gm.parEnergy, gm.parHunger) = (17, energy, hunger)).Press("108", "119");
        Assert.Equal(scene, play.State.scene);
        Assert.Contains("</h>\nligovsky38", play.Text);
    }

    // ---- The Burrow

    static Play InTheClub(Action<gameMaster>? setUp = null) => OnTheProspect(gm =>
    {
        gm.hour = 20;
        setUp?.Invoke(gm);
    }).Press("110");

    /// <summary>
    /// qUltraviolet is set on entering and cleared by 110_1 or by fainting. When the club closes at
    /// six the visitor is back in the street with the flag still set, and the test holds on to
    /// that.
    /// </summary>
    [Fact]
    public void The_clubs_lamps_go_out_with_whoever_leaves_properly()
    {
        var play = InTheClub();
        Assert.True(play.State.qUltraviolet);
        Assert.False(play.Press("110_1").State.qUltraviolet);

        play = InTheClub(gm => gm.parEnergy = 30).Press("125", "131"); // danced to the end of one's strength
        Assert.Equal((false, "ansstand"), (play.State.qUltraviolet, play.Choices));

        play = InTheClub();
        play.State.hour = 6;
        play.Press("124");
        Assert.Equal((true, "ligovsky"), (play.State.qUltraviolet, play.Screen.Place));
    }

    /// <summary>
    /// Strong arms mean more than 50 and cost nothing, so 50 fails even with 100 dollars in hand.
    /// The other way takes exactly 100 dollars, and 99 are neither enough nor taken.
    /// </summary>
    [Theory]
    [InlineData("126_2", 50, 100, DoorsStage.SentToBurrow, 100)]
    [InlineData("126_2", 51, 0, DoorsStage.ToldByFox, 0)]
    [InlineData("126_3", 0, 99, DoorsStage.SentToBurrow, 99)]
    [InlineData("126_3", 0, 100, DoorsStage.ToldByFox, 0)]
    public void Fox_talks_for_dollars_or_for_strong_arms(string way, int strength, int dollars, int stage, int dollarsLeft)
    {
        var play = InTheClub(gm => (gm.qOwl_01, gm.parStrength, gm.invDollars) = (DoorsStage.SentToBurrow, strength, dollars));
        play.Press("124", "126", "126_1", way);
        Assert.Equal((stage, dollarsLeft, stage == DoorsStage.ToldByFox), (play.State.qOwl_01, play.State.invDollars, play.State.qOwlInformator));
    }

    [Theory]
    [InlineData(80, 800, 1200)]
    [InlineData(81, 200, 600)]
    public void A_night_out_ends_at_seven(int luck, int money, int hunger)
    {
        var play = InTheClub(gm => (gm.hour, gm.minute, gm.invMoney) = (2, 15, 1000)).Press("125");
        // This roll leads to the choice between 131_1 and 131_2. The second, planned after it,
        // decides the cost: up to 80 the night takes 200 of the 1000, from 81 it takes 800.
        play.Dice.Plan(81);
        play.Press("131");
        Assert.Equal("131_1 131_2", play.Choices);
        play.Dice.Plan(luck);
        play.Press("131_1");
        Assert.Equal((7, 0, money, hunger), (play.State.hour, play.State.minute, play.State.invMoney, play.State.parHunger));
    }
}
