/*
 * Checks the fitness club: what a pass costs and how long it lasts, what the sports add to
 * strength, vitality and agility, and what becomes of visitors who are drunk, weak or exhausted.
 * InTheClub hands the player a pass, goes in and only then fixes the body's figures, and Body
 * reads the three traits back in the order in which the tests expect them. Moving about costs
 * energy and satiety too, so some tests add that cost to their numbers or set them only in the
 * hall.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class FitnessClubTests
{
    /// <summary>In the club with a pass, in the best shape unless a test says otherwise.</summary>
    static Play InTheClub(Action<gameMaster>? setUp = null)
    {
        // The pass is written straight into fitdays as a moment ten days ahead of the counter. The
        // figures below are set after the entry, so its cost does not count.
        var play = Play.At(SceneTable.Baltiyskaya, gm => gm.fitdays = gm.counter + 10 * Clock.Day).Press("016a003");
        (play.State.parEnergy, play.State.parHunger, play.State.parHealth) = (1500, 1500, 100);
        (play.State.parStrength, play.State.parVitality, play.State.parAgility) = (10, 10, 10);
        // Runs last, so a test's own numbers win over the defaults.
        setUp?.Invoke(play.State);
        return play;
    }

    static (int, int, int) Body(Play play) => (play.State.parStrength, play.State.parVitality, play.State.parAgility);

    [Theory]
    [InlineData("016a007", 1200, 3)]
    [InlineData("016a008", 5200, 30)]
    [InlineData("016a009", 32_000, 365)]
    public void A_pass_opens_the_club_until_its_last_minute(string pass, int price, int days)
    {
        // With one less than the price the press must sell nothing and leave the same passes on
        // offer; with the exact price it goes through and leaves 0.
        var play = Play.At(SceneTable.Baltiyskaya, gm => gm.invMoney = price - 1).Press("016a003", "016a006", pass);
        Assert.Equal("016a007 016a008 016a009 016a010", play.Choices);
        play.State.invMoney = price;
        play.Press(pass);
        Assert.Equal(("016a006 016a011 016a012 016a018 016a022 016a023", 0L), (play.Choices, play.State.invMoney));
        // While a pass is valid the reception sells no other, and only the way back remains.
        Assert.Equal("016a010", play.Press("016a006").Choices);
        play.State.counter += days * Clock.Day - 6; // one minute is left, and leaving the reception takes it
        Assert.Equal("016a006 016a023", play.Press("016a010").Choices);
    }

    /// <summary>Energy, satiety and health on both sides of what counts as good, and what comes of it.</summary>
    [Theory]
    [InlineData("016a013", 1401, 1151, 70, 0, 3, "21 24 27 30")]
    [InlineData("016a013", 1400, 1150, 69, 0, 2, "22 25 28 31")]
    [InlineData("016a013", 999, 1850, 50, 0, 1, "23 26 28 32")]
    [InlineData("016a013", 999, 399, 49, 0, 0, "23 26 29 33")]
    [InlineData("016a014", 1401, 1850, 70, 2, 1, "36 39 42 45")]
    [InlineData("016a014", 1400, 1150, 69, 1, 1, "37 40 43 46")]
    [InlineData("016a015", 1000, 399, 49, 0, 1, "52 56 59 62")]
    public void A_workout_is_worth_what_one_brings_to_it(string workout, int energy, int hunger, int health, int strength, int vitality, string entries)
    {
        // The way into the hall costs 8 energy and 8 satiety. They are added here so that the
        // workout finds exactly the row's numbers, which lie right at the limits.
        var play = InTheClub(gm => (gm.parEnergy, gm.parHunger, gm.parHealth) = (energy + 8, hunger + 8, health)).Press("016a012", workout);
        Assert.Equal((10 + strength, 10 + vitality, 10), Body(play));
        // The entries in the rows are 16 lower than the texts' numbers, so 21 means baltiyskaya37.
        // The first three tell of energy, satiety and health, the fourth of the gain. A satiety of
        // 1850 gets entry 26 before a run, the same as 399, but 39 before 016a014, ahead of the 40
        // for 1150.
        Assert.EndsWith(string.Join(' ', entries.Split(' ').Select(entry => $"baltiyskaya{int.Parse(entry) + 16}")), play.Text);
    }

    [Fact]
    public void Whoever_is_in_no_state_to_run_soon_gets_off()
    {
        // After the way into the hall 900 and 300 are left, and the short run takes 40 of each.
        // The player stays in the hall instead of waking up elsewhere.
        var play = InTheClub(gm => (gm.parEnergy, gm.parHunger, gm.parHealth) = (908, 308, 49)).Press("016a012", "016a013");
        Assert.Equal((860, 260, "fithall"), (play.State.parEnergy, play.State.parHunger, play.Screen.Place));
    }

    [Theory]
    [InlineData("016a014", 34, 11, 20)]
    [InlineData("016a015", 5, 13, 0)]
    public void Whoever_is_in_no_state_to_lift_anything_wakes_up_in_the_lobby(string workout, int health, int hour, int minute)
    {
        var play = InTheClub(gm => (gm.parEnergy, gm.parHunger, gm.parHealth) = (900, 390, 49)).Press("016a012");
        (play.State.hour, play.State.minute) = (10, 0);
        // The clock was set to 10:00 in the hall, so the waking time measures this press alone: 80
        // minutes for 016a014, three hours for 016a015.
        play.Press(workout);
        Assert.Equal((health, hour, minute, "fitness"), (play.State.parHealth, play.State.hour, play.State.minute, play.Screen.Place));
        Assert.StartsWith("016a006", play.Choices);
    }

    [Theory]
    [InlineData(50, 5, "baltiyskaya51")]
    [InlineData(51, 100, "baltiyskaya50")]
    public void Drink_and_sport_do_not_mix(int roll, int health, string text)
    {
        var play = InTheClub(gm => gm.parAlco = 158).Press("016a012");
        // Planned only in the hall, so that the workout takes this roll. Up to 50 health drops to
        // 5, from 51 it stays at 100, and both ways end in the street.
        play.Dice.Plan(roll);
        play.Press("016a013");
        Assert.Equal((health, "ansstand"), (play.State.parHealth, play.Choices));
        Assert.EndsWith(text, play.Text);
        Assert.Equal("baltiyskaya", play.Press("ansstand").Screen.Place);
    }

    [Fact]
    public void Other_sport_has_its_price()
    {
        // 1500 pays for the training and adds three to strength and vitality; one less adds
        // nothing.
        Assert.Equal((13, 13, 10), Body(InTheClub(gm => gm.invMoney = 1500).Press("016a012", "016a016")));
        Assert.Equal((10, 10, 10), Body(InTheClub(gm => gm.invMoney = 1499).Press("016a012", "016a016")));
        var swimmer = InTheClub().Press("016a018", "016a019", "016a020");
        Assert.Equal((11, 11, 10), Body(swimmer));
        Assert.Equal((1500 - 12 - 200 - 180, "pool"), (swimmer.State.parEnergy, swimmer.Screen.Place));
    }

    /// <summary>
    /// The limits are inclusive: 1400, 1150 and 70 together earn two points of agility, and one
    /// point less in any of them earns none.
    /// </summary>
    [Theory]
    [InlineData(1400, 1150, 70, 12)]
    [InlineData(1399, 1150, 70, 10)]
    [InlineData(1400, 1149, 70, 10)]
    [InlineData(1400, 1150, 69, 10)]
    public void Balls_are_only_thrown_at_people_who_can_take_it(int energy, int hunger, int health, int agility) =>
        Assert.Equal((10, 10, agility), Body(InTheClub(gm => (gm.parEnergy, gm.parHunger, gm.parHealth) = (energy, hunger, health)).Press("016a022")));

    [Theory]
    [InlineData(0)] // closing time, too
    [InlineData(12)]
    [InlineData(22)]
    public void Whoever_faints_at_the_wall_bars_wakes_up_stronger_in_the_street(int hour)
    {
        var play = InTheClub().Press("016a012");
        (play.State.parEnergy, play.State.hour) = (52, hour);
        // Energy is cut to 52 in the hall, so it runs out during the workout itself. The gain must
        // still be credited: baltiyskaya62 is entry 46 of the workout rows, the one for one point
        // each of strength and vitality, and it follows the entry for fainting.
        play.Press("016a014");
        Assert.Equal(("ansstand", "baltiyskaya"), (play.Choices, play.Screen.Place));
        Assert.Equal((11, 11, 10), Body(play));
        Assert.EndsWith("baltiyskaya2 baltiyskaya62", play.Text);
    }
}
