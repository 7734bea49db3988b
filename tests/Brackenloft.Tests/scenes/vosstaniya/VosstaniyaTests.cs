/*
 * Crosses Vosstaniya square, visits its mall and meets the people who stop a passer-by, checking
 * what each meeting costs or brings. Crossing rolls once for being stopped and, if so, once more
 * for who it is, so dice are planned before the press that sets out. InTheMall plans a quiet
 * crossing and goes in, while Stopped plans an interrupted one and returns with the stranger's
 * choices open. The fights go on from there, with rolls planned for each blow.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class VosstaniyaTests
{
    /// <summary>
    /// The lowest roll that lets the player pass; 20 still stops him.
    /// </summary>
    const int NobodyStops = 21;

    static Play OnTheSquare(Action<gameMaster>? setUp = null) => Play.At(SceneTable.Vosstaniya, setUp);

    /// <summary>
    /// The roll has to be planned between arriving and pressing, or a fair chance of being stopped
    /// would keep the player out of the mall.
    /// </summary>
    static Play InTheMall(Action<gameMaster>? setUp = null)
    {
        var play = OnTheSquare(setUp);
        play.Dice.Plan(NobodyStops);
        return play.Press("00a090");
    }

    /// <summary>
    /// The crossing that was broken off has not taken a minute and has to be started again. The 20
    /// is the highest roll that stops anybody, and the 1 after it picks the one with the gop
    /// choices.
    /// </summary>
    [Fact]
    public void One_crossing_in_five_is_interrupted_and_then_nothing_else_happens()
    {
        var play = OnTheSquare();
        play.Dice.Plan(20, 1);
        play.Press("00a091");
        Assert.Equal((0, "gop01 gop02 gop03"), (play.State.minute, play.Choices));
        play.Dice.Plan(NobodyStops);
        play.Press("gop03", "00a091");
        Assert.EndsWith("vosstaniya4", play.Text);
    }

    /// <summary>
    /// The hour is moved to 23 while the player is already inside. The coffee is then neither sold
    /// nor paid for and he is put out on the square, whereas 00a092 still takes 400 roubles and
    /// lasts until after midnight.
    /// </summary>
    [Fact]
    public void Closing_time_comes_before_the_coffee_but_not_before_the_fun_floor()
    {
        var play = InTheMall(gm => (gm.hour, gm.minute) = (22, 50)).Press("00a093");
        play.State.hour = 23;
        play.Press("00a099");
        Assert.Equal((5000L, "vosstaniya"), (play.State.invMoney, play.Screen.Place));
        Assert.EndsWith("vosstaniya13", play.Text);

        play = InTheMall(gm => gm.hour = 22);
        play.State.hour = 23;
        play.Press("00a092");
        Assert.Equal((4600L, 1), (play.State.invMoney, play.State.hour));
    }

    /// <summary>
    /// Purse and card hold 9500 together, which is just what the gun and one recharge cost.
    /// Recharging with two left gives three and not five, so the count is set and not added to.
    /// </summary>
    [Fact]
    public void A_stun_gun_has_three_charges_however_many_were_left()
    {
        var play = InTheMall(gm => (gm.invMoney, gm.debitCardRub, gm.cardRub) = (8000, true, 1500)).Press("00a095", "00a097");
        Assert.Equal((3, "00a095_1 00a098"), (play.State.shoker_charge, play.Choices));
        play.State.shoker_charge = 2;
        play.Press("00a098", "00a095", "00a097_1");
        Assert.Equal((3, 0L, 0L), (play.State.shoker_charge, play.State.invMoney, play.State.cardRub));
    }

    [Theory]
    [InlineData("00a102 00a102 00a104", new[] { 1, 2, 1, 2 }, 13, 100)]
    [InlineData("00a102 00a103 00a104", new[] { 1, 2, 3 }, 30, 500)]
    [InlineData("00a102 00a102 00a102", new[] { 1, 1, 2 }, 21, 200)]
    [InlineData("00a102 00a102 00a103", new[] { 1, 3, 5, 3, 5 }, 20, 100)]
    [InlineData("00a103 00a103 00a104", new[] { 3, 5, 1, 2, 4 }, 10, 0)]
    public void Three_shots_are_worth_their_sum(string shots, int[] luck, int score, int prize)
    {
        // The game costs all of the 100 roubles, so what is in the purse at the end is the prize
        // alone. The rows stand close to the limits: 20 points bring 100 and 21 bring 200, while
        // 10 bring nothing.
        var play = InTheMall(gm => gm.invMoney = 100).Press("00a094", "00a101");
        play.Dice.Plan(luck);
        play.Press(shots.Split(' ')).Press("00a105");
        Assert.EndsWith($"vosstaniya#54 {score} vosstaniya#50\nvosstaniya#55 {prize} ₽", play.Text);
        Assert.Equal((prize, "00a101 00a098"), (play.State.invMoney, play.Choices));
    }

    // ---- Who stops people

    static Play Stopped(int by, Action<gameMaster>? setUp = null)
    {
        var play = OnTheSquare(setUp);
        // The 1 stops the player for certain; by then picks who it is: 1 for the gop choices, 2
        // for ment, 3 for bomj.
        play.Dice.Plan(1, by);
        return play.Press("00a091");
    }

    /// <summary>
    /// The sum taken grows in steps with the purse. The patrol takes 1000 from 1001 but 300 from
    /// 1000, and whatever there is from 299. The old man gets 100 from 300, 200 from 301 and 500
    /// from 1001.
    /// </summary>
    [Theory]
    [InlineData("ment03", 2, 1001, 1)]
    [InlineData("ment03", 2, 1000, 700)]
    [InlineData("ment03", 2, 299, 0)]
    [InlineData("bomj01", 3, 101, 1)]
    [InlineData("bomj01", 3, 300, 200)]
    [InlineData("bomj01", 3, 301, 101)]
    [InlineData("bomj01", 3, 1001, 501)]
    [InlineData("gop01", 1, 10, 7)]
    public void Strangers_take_what_suits_the_purse(string answer, int by, int before, int after) =>
        Assert.Equal(after, Stopped(by, gm => gm.invMoney = before).Press(answer).State.invMoney);

    [Fact]
    public void Whoever_gives_is_told_how_much() =>
        Assert.EndsWith("vosstaniya48\nvosstaniya#56 200 ₽", Stopped(3, gm => gm.invMoney = 301).Press("bomj01").Text);

    /// <summary>
    /// The whole text is compared, because the farewell has to outlive the change of scene: it
    /// stands below the heading of the new place and above that place's own words.
    /// </summary>
    [Fact]
    public void The_old_man_says_goodbye_at_the_corner() =>
        Assert.Equal("<h>ligovsky77</h>\nvosstaniya90\nligovsky1", Stopped(3).Press("bomj03", "bomj03_2").Text);

    [Fact]
    public void A_stamp_in_the_passport_halves_the_fine()
    {
        Assert.Equal(1000, Stopped(2).Press("ment01").State.fines);
        var play = Stopped(2, gm => gm.propiska = true).Press("ment01");
        Assert.Equal(500, play.State.fines);
        Assert.EndsWith("vosstaniya45\nvosstaniya80\nvosstaniya81\nvosstaniya82", play.Text);
    }

    [Fact]
    public void Arguing_with_the_patrol_ends_in_the_cell() =>
        Assert.Equal(SceneNumber.Police, Stopped(2, gm => gm.parHealth = 50).Press("ment02", "ment02_2", "ment02_3").State.scene);

    // ---- The fist fight

    [Fact]
    public void A_strong_player_wins_the_fight()
    {
        // The opponent's health is negative, as a beaten one would leave it, and has to be set
        // anew when a fight begins. Four blows of 15 + 10 make the 100 that he then has.
        var play = Stopped(1, gm => (gm.parStrength, gm.parVitality, gm.gop_health) = (100, 100, -5)).Press("gop02");
        Assert.Equal(new Portrait("gopnik_1", IsEnemy: true), play.Screen.Portrait);
        var health = play.State.parHealth;
        for (var turn = 0; turn < 4; turn++)
        {
            play.Dice.Plan(2, 9); // he hits, and a tough player feels four of it
            play.Press("gop02_5");
            play.Dice.Plan(2, 15); // 15 and ten more for strength
            play.Press("gop02_1");
        }
        Assert.Equal((1, "gop02_4", 100), (play.State.fight_win, play.Choices, play.State.parMood));
        // Four hits of four points are lost and winning gives ten back, so health ends six below
        // where it was.
        Assert.Equal(health - 4 * 4 + 10, play.State.parHealth);
        Assert.EndsWith("vosstaniya#47 500 ₽", play.Text);
        Assert.Equal(5500, play.State.invMoney);
        Assert.Equal("00a086 00a087 00a089 00a090 00a091 00a088", play.Press("gop02_4").Choices);
    }

    [Fact]
    public void A_lost_fight_costs_two_thirds_of_the_cash_and_nearly_all_health()
    {
        // Nine points of health are exactly what the last blow takes. A first roll of 1 is a miss
        // and needs no second one; a 2 hits, and the next roll is the damage.
        var play = Stopped(1, gm => (gm.parHealth, gm.invMoney) = (9, 100)).Press("gop02");
        play.Dice.Plan(1);
        play.Press("gop02_5");
        Assert.Equal((9, 2), (play.State.parHealth, play.State.minute)); // he missed
        play.Dice.Plan(1);
        play.Press("gop02_1");
        Assert.EndsWith("vosstaniya#46 100", play.Text); // so did the player
        play.Dice.Plan(2, 9);
        play.Press("gop02_5");
        // Of 100 roubles 66 are gone and 34 stay. Health is set to 10 after the defeat, one more
        // than before the blow.
        Assert.Equal((1, 10, 29, 34L), (play.State.fight_loss, play.State.parHealth, play.State.parMood, play.State.invMoney));
    }

    [Fact]
    public void The_stun_gun_ends_a_fight_before_it_begins()
    {
        // With a charged gun the meeting also offers gop02_9, which wins at once but brings 300
        // roubles where the fist fight brought 500.
        var play = Stopped(1, gm => (gm.shoker, gm.shoker_charge) = (true, 1));
        play.Press("gop02_9");
        Assert.Equal((1, 0, 5300L), (play.State.fight_win, play.State.shoker_charge, play.State.invMoney));
        // With the charge used up, the next meeting has only the three usual choices.
        play.Dice.Plan(1, 1);
        Assert.Equal("gop01 gop02 gop03", play.Press("00a091").Choices);
    }
}
