/*
 * Checks the raid on the Hollow: the keypad, the valves, the office, the fights with Vince and
 * Kesha, and what is told afterwards. Enter builds the start that the tests share, with rolls
 * planned ahead, and each test then walks on by pressing choices. Fights are played in loops for
 * as long as a choice is offered, with Rest before each blow so that the player lasts. Some tests
 * keep a button and press it again, to check that one from an earlier screen does no harm.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class HollowTests
{
    /// <summary>At the back door, with both letters that matter there.</summary>
    static Play Enter(Action<gameMaster>? setUp = null, params int[] rolls)
    {
        // The state is set in the street and the mission is then entered through Arrive. The
        // callback comes after the defaults, so a test can override them.
        var play = Play.At(SceneTable.Obvodniy, gm =>
        {
            (gm.qOwl_01, gm.shoker, gm.shoker_charge, gm.qVinceLetter01, gm.qVinceLetter04) = (DoorsStage.HollowRaid, true, 9, true, true);
            setUp?.Invoke(gm);
        });
        // The rolls are planned before the arrival, so they are in place for whatever is drawn
        // from there on.
        play.Dice.Plan(rolls);
        return play.Arrive(SceneTable.Mission).Press("018a097", "018a099");
    }

    static void Type(Play play, string digits)
    {
        foreach (var digit in digits) play.Press("num" + digit);
    }

    [Fact]
    public void The_keypad_takes_nine_figures_at_a_time()
    {
        var play = Enter().Press("018a100");
        Type(play, "81357012");
        // The star stands for the one figure still to come.
        Assert.EndsWith("81357012*", play.Text);
        Type(play, "8");
        Assert.Contains("ERROR", play.Text);
        // After the error the entry is empty again; otherwise these eight figures would not fit.
        Type(play, "81357012");
        // The button is kept as an object so that it can be pressed once more after the code has
        // been accepted and the screen has moved on.
        var last = play.Screen.Find("num9");
        play.Game.Press(last);
        Assert.Equal("sec_1_vince", play.Screen.Portrait?.Id);
        play.Game.Press(last); // a tenth
        Assert.Equal("018a105 018a106", play.Choices);
    }

    /// <summary>A valve is to be turned when an odd number of those in its row and column are shut.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Any_valves_can_be_opened(int seed)
    {
        // The seed makes each random board repeatable.
        var random = new Random(seed);
        var play = Enter(null, [.. Enumerable.Range(0, 16).Select(_ => random.Next(2))]).Press("018a101", "018a126", "018a127");
        var valves = play.Screen.Board!.Pressable.ToArray();
        // A valve turns together with its row and column, and the two characters of a caption name
        // these. The choice is made from the first state of the board, before anything is turned.
        // With a single valve shut, the seven in its cross are pressed: it turns seven times and
        // ends open, its neighbours in the cross turn four times and the rest twice, so they stay
        // as they were.
        foreach (var valve in valves.Where(valve => valves.Count(other => (other.Caption[0] == valve.Caption[0] || other.Caption[1] == valve.Caption[1]) && other.IsOpen == false) % 2 == 1))
        {
            // Each press is looked up again by caption, because a button of an earlier board no
            // longer counts.
            play.Game.Press(play.Screen.Board!.Pressable.Single(now => now.Caption == valve.Caption));
        }
        Assert.Null(play.Screen.Board);
        Assert.Equal("018a129", play.Choices); // the key is in the workshop
    }

    [Fact]
    public void A_valve_pressed_twice_at_once_turns_once()
    {
        var play = Enter().Press("018a101", "018a126", "018a127");
        var valve = play.Screen.Board!.Pressable.First();
        play.Game.Press(valve);
        play.Game.Press(valve);
        // Seven is a row and a column of four, less the valve they share. A second turn would have
        // undone the first.
        Assert.Equal(7, play.Screen.Board!.Pressable.Count(now => now.IsOpen == true));
    }

    /// <summary>Whoever is called hears the fight begin, and then a lamp falls.</summary>
    [Fact]
    public void Without_gas_nothing_burns()
    {
        foreach (var isGasOff in new[] { false, true })
        {
            var play = Enter(null, [.. Enumerable.Repeat(1, 16)]).Press("018a101", "018a113", "018a106", "018a108", "018a131", "018a113");
            // The detour shuts off the gas; with sixteen ones planned, no valve has to be turned
            // on the way.
            if (isGasOff) play.Press("018a107", "018a126", "018a128", "018a129", "018a113");
            play.Press("018a109", "018a148", "018a149", "018a150", "018a153", "018a158", "018a162", "kick");
            Assert.Equal(!isGasOff, play.Text.Contains("missions#315"));
        }
    }

    /// <summary>The figures: Vince is at his desk, and his stick is out of its stand.</summary>
    [Theory]
    [InlineData("018a148 018a149 018a150 018a153 018a158 018a161", "1")]
    [InlineData("018a148 018a150 018a153 018a158 018a162", "00")]
    [InlineData("018a148 018a150 018a153 018a158 018a162 !5 kick", "01")]
    [InlineData("018a148 018a150 018a153 018a158 018a161 money_1", "00")]
    [InlineData("018a148 018a149 018a150 018a152 018a155 018a156 018a157 018a160", "01")]
    [InlineData("018a148 018a149 018a150 018a152 018a155 018a156 018a157 018a160 018a163 018a174 018a109", "01")]
    public void The_office_is_seen_as_it_is_told(string buttons, string seen)
    {
        var play = Enter().Press("018a101", "018a113", "018a106", "018a109");
        Assert.Equal("duploKabinet:1", play.Screen.Place);
        foreach (var word in buttons.Split(' '))
        {
            // A word with an exclamation mark plans a roll and presses nothing: !5 plans a 5 for
            // the kick that follows.
            if (word[0] == '!') play.Dice.Plan(int.Parse(word[1..]));
            else play.Press(word);
        }
        // Behind the colon stands a digit for each figure, 1 if it is to be seen. 01 is an empty
        // desk with the stick out of its stand.
        Assert.Equal("duploKabinet:" + seen, play.Screen.Place);
    }

    /// <summary>He is told to go home, and neither the panel nor the journal goes on as if there were something left to do.</summary>
    [Fact]
    public void Whoever_leaves_Yuri_in_the_fire_is_not_thanked()
    {
        var play = Enter(gm => (gm.qOwlStart, gm.parStrength) = (true, 100))
            .Press("018a101", "018a113", "018a106", "018a109", "018a148", "018a149", "018a150", "018a153", "018a158", "018a162");
        // The number of kicks depends on the dice, so the fight goes on until the choice
        // disappears.
        while (play.Has("kick"))
        {
            Rest(play);
            play.Press("kick");
        }
        Rest(play);
        play.Press("018a174", "018a111", "takeExt2", "018a113");
        Assert.Contains("missions534", play.Screen.Mission);
        play.Press("exit", "yes");
        Assert.DoesNotContain("missions534", play.Screen.Mission);
        play.Press("goWithZheglov", "nowWhat");
        Assert.Contains("missions541", play.Text);
        Assert.DoesNotContain("missions722", play.Text);
        play.Press("goHome1", "goHome2", "inventory", "quests", "questOwl");
        Assert.EndsWith("service152\nservice77", play.Screen.Service!.Text);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_takes_the_envelope_is_beyond_help_and_hunger(bool isZheglovListening)
    {
        var play = Enter().Press("018a101", "018a113", "018a106", "018a109", "018a148");
        if (isZheglovListening) play.Press("018a149");
        play.Press("018a150", "018a153", "018a158", "018a161", "money_1");
        // The line missions544 depends on 018a149 having been pressed earlier, while the ending is
        // the same in both cases.
        Assert.Equal(isZheglovListening, play.Text.Contains("missions544"));
        Assert.EndsWith("missions586", play.Text);
        Assert.DoesNotContain("status98", play.Screen.Status!.Notes);
    }

    [Fact]
    public void Vinces_envelope_is_found_once_in_a_lifetime()
    {
        // The player starts without money, so the 500,000 can come from nowhere but the envelope.
        var play = Enter(gm => (gm.parStrength, gm.invMoney) = (100, 0)).Press("018a101", "018a113", "018a106", "018a108", "018a131", "018a113")
            .Press("018a109", "018a148", "018a150", "018a153", "018a158", "018a161", "money_2");
        while (play.Has("key"))
        {
            Rest(play);
            play.Press("key");
        }
        Assert.Equal(500_000, play.Press("018a173").State.invMoney);
        // The choice is still offered after the find; searching again must leave the sum as it is.
        Assert.Equal(500_000, play.Press("018a173").State.invMoney);
    }

    [Theory]
    [InlineData("018a139")]
    [InlineData("018a140")]
    [InlineData("018a141")]
    [InlineData("018a142")]
    public void Kesha_can_be_fought_with_what_the_armoury_issued_and_left_lying(string weapon)
    {
        // Without gas the way to him does not burn
        var play = Enter(gm => (gm.policeJack, gm.policeSpray, gm.policeFlashball, gm.parStrength) = (true, true, true, 100), [.. Enumerable.Repeat(1, 16)])
            .Press("018a101", "018a113", "018a106", "018a108", "018a131", "018a113", "018a107", "018a126", "018a128", "018a129", "018a113", "018a109", "018a148", "018a150", "018a153", "018a158", "018a162");
        while (play.Has("kick"))
        {
            Rest(play);
            play.Press("kick");
        }
        Rest(play);
        play.Press("018a172", "018a174", "018a110");
        for (var blow = 0; !play.Has("018a138"); blow++)
        {
            Rest(play);
            var health = play.Screen.Portrait!.Health;
            // A weapon may stop being offered before Kesha is beaten; the rest of the fight then
            // goes on with 018a142.
            play.Press(play.Has(weapon) ? weapon : "018a142");
            // After the last blow no enemy is shown, so health is compared while he still stands.
            // Each blow has to take something off.
            if (play.Screen.Portrait is { IsEnemy: true } kesha) Assert.True(kesha.Health < health);
        }
        play.Press("018a113", "018a110");
        // Leaving and coming back must not bring the fight back.
        Assert.Equal("018a138 018a113", play.Choices);
    }

    /// <summary>
    /// Restores health and energy directly in the state, without passing through the game, so no
    /// time goes by.
    /// </summary>
    static void Rest(Play play) => (play.State.parHealth, play.State.parEnergy) = (100, 2000);
}
