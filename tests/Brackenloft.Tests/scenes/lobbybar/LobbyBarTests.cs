/*
 * Checks a bar shift by laying out dice rolls, pressing buttons and comparing the state and the
 * text keys on the screen. OnShift starts a shift and seats the first table as a test wants it,
 * Visit opens that table's page, and NobodyComes supplies the rolls of a tick without arrivals.
 * Rolls are used up in the order in which they were planned, so the plan has to follow the order
 * in which the game draws them. The later tests run whole shifts, by a Waiter with fair dice or
 * automatically, and look at adverts, saving and the cards.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class LobbyBarTests
{
    /// <summary>
    /// Statuses of drinkstatus and foodstatus. The tests also use 0 for no wish, 1 for nothing had
    /// yet and 5 for used up.
    /// </summary>
    const int Calling = 2, Ordered = 3, Served = 4;

    /// <summary>A shift with one table taken, on a weekday by day, and nobody else coming.</summary>
    static Play OnShift(Action<BarTable> seat, Action<gameMaster>? setUp = null)
    {
        var play = Play.At(SceneTable.BarShift, gm => (gm.hour, gm.weekday) = (9, 2));
        // Starting a shift draws one roll before those of the first tick, which are 4 × 4 for the
        // doors and 4 × 2 for the wishes, 24 in all.
        play.Dice.Plan(100);
        NobodyComes(play);
        play.Press("ans001");
        var table = play.State.bar[0];
        (table.guestnumber, table.guesttype, table.guestlook, table.mood) = (1, 1, 1, 100);
        // Runs after the defaults, so a test names only what differs; setUp comes last and can
        // overwrite the table as well.
        seat(table);
        setUp?.Invoke(play.State);
        // Entering and leaving a menu, for which no rolls are planned, brings up a screen made
        // after the table was changed.
        play.Press("ans003", "ans009_back");
        return play;
    }

    /// <summary>The rolls of one tick: four for each table's door, two for each table's wishes.</summary>
    static void NobodyComes(Play play) => play.Dice.Plan([.. Enumerable.Repeat(100, 24)]);

    /// <summary>
    /// The two presses together are given the rolls of one tick. The page stays open, ready for the
    /// next press.
    /// </summary>
    static Play Visit(Play play)
    {
        NobodyComes(play);
        return play.Press("ans009", "ans009_1");
    }

    [Fact]
    public void A_table_is_served_from_its_first_wish_to_its_last_glass()
    {
        var play = OnShift(table => (table.guestnumber, table.drinkstatus, table.foodstatus) = (2, Calling, Calling));
        var (gm, table) = (play.State, play.State.bar[0]);

        Visit(play);
        // Taking an order draws the tick first and then the drinks and dishes, one of each per
        // guest. Planned the other way round, the tick would use up the 8, 14, 2 and 11.
        NobodyComes(play);
        play.Dice.Plan(8, 14, 2, 11); // beer and gin, nuts and an Olivier salad
        play.Press("ans013");
        // An order is charged at once, long before the bill is asked for: 1,680 in all.
        Assert.Equal((Ordered, Ordered, 290 + 550 + 150 + 690), (table.drinkstatus, table.foodstatus, table.bill));
        Assert.Equal("<h>lobbybar#10</h>\nlobbybar#131 • lobbybar#101 • lobbybar#110 <faint>• • • • • • </faint>\nlobbybar122", play.Text);
        Assert.Equal("ans009_back", play.Choices);

        play.Press("ans009_back", "ans010", "ans010_1");
        Assert.Equal("ansspdo08 ansspdo14 ans010_back", play.Choices);
        Assert.Equal("<h>lobbybar#10</h>\nlobbybar#139  • lobbybar#72  • lobbybar#78 <faint> •  •  •  •  •  • </faint>", play.Text);
        // Making a drink takes its button away and lets time pass, so each press needs rolls of
        // its own.
        foreach (var drink in new[] { "ansspdo08", "ansspdo14" })
        {
            NobodyComes(play);
            play.Press(drink);
        }
        Assert.Equal("<h>lobbybar#10</h>\nlobbybar32", play.Text);

        play.Press("ans010_back", "ans011");
        NobodyComes(play);
        // The roll after the tick decides how long the glasses last: a 4 gives 19 minutes.
        play.Dice.Plan(4);
        play.Press("ans011_1");
        Assert.Equal((Served, gm.worktime, gm.worktime + 19, 2), (table.drinkstatus, table.t_drink, table.tend_drink, gm.drinks));

        play.Press("ans011_back");
        NobodyComes(play);
        play.Press("ans018");
        Assert.StartsWith("<h>lobbybar#155</h>\nlobbybar#101 lobbybar#158\nlobbybar#110 lobbybar#156 3 lobbybar#157\n<b>lobbybar#160</b>\nlobbybar#159", play.Text);
    }

    /// <summary>
    /// The rows fit bill / 10 * mood / 80 in whole numbers: 1999 gives 199, and 199 * 100 / 80 is
    /// 248, while a bill of 9 gives 0. A roll of 30 leaves nothing, and 31 is enough for a tip.
    /// </summary>
    [Theory]
    [InlineData(80, 1500, 31, 150)]
    [InlineData(100, 1999, 31, 248)]
    [InlineData(100, 1999, 30, 0)]
    [InlineData(200, 1000, 100, 250)]
    [InlineData(1, 5000, 31, 6)]
    [InlineData(100, 9, 31, 0)]
    public void Guests_tip_as_they_feel(int mood, int bill, int roll, int tip)
    {
        var play = Visit(OnShift(table => (table.guestnumber, table.mood, table.bill) = (3, mood, bill)));
        // Paying draws its own rolls before those of the tick, unlike taking an order. The first
        // decides on the tip, and the last turns up as the 7 dollars.
        play.Dice.Plan(roll, 20, 7);
        NobodyComes(play);
        play.Press("ans017");

        var (gm, table) = (play.State, play.State.bar[0]);
        Assert.Equal((bill, tip, 1, 3, 7L, 0L), (gm.lobbyMoney, gm.lobbyTips, gm.tables, gm.guests, gm.invDollars, gm.invEuro));
        Assert.StartsWith($"<h>lobbybar#10</h>\nlobbybar#151 {Numbers.Money(bill, language: 2)}. lobbybar#152 {Numbers.Money(tip, language: 2)}\nlobbybar#153 7 $.\n", play.Text);
        // A guestnumber of 9 does not mean nine people: it marks a table that has been left and
        // must be cleared with ans016, which sets it to 0.
        Assert.Equal((9, 0, 0), (table.guestnumber, table.mood, table.bill));

        play.Press("ans009_back");
        Visit(play);
        Assert.Equal("ans016 ans009_back", play.Choices);
        NobodyComes(play);
        Assert.Equal(0, play.Press("ans016").State.bar[0].guestnumber);
    }

    /// <summary>
    /// The rows come in pairs around the limits: a second drink is taken up to 30, by regulars up
    /// to 61; regulars take a first dish up to 70 and another up to 20.
    /// </summary>
    [Theory]
    [InlineData("ans014", 1, 1, 100, true)] // who has had nothing yet never says no
    [InlineData("ans014", 5, 1, 30, true)]
    [InlineData("ans014", 5, 1, 31, false)]
    [InlineData("ans014", 5, 3, 61, true)] // regulars
    [InlineData("ans014", 5, 3, 62, false)]
    [InlineData("ans015", 1, 3, 70, true)]
    [InlineData("ans015", 1, 3, 71, false)]
    [InlineData("ans015", 5, 3, 20, true)]
    [InlineData("ans015", 5, 3, 21, false)]
    public void An_offer_is_taken_or_not(string offer, int status, int look, int roll, bool isTaken)
    {
        var isDrink = offer == "ans014";
        var play = Visit(OnShift(table =>
        {
            table.guestlook = look;
            if (isDrink) table.drinkstatus = status;
            else table.foodstatus = status;
        }));
        var table = play.State.bar[0];
        var (mood, minutes) = (table.mood, play.State.worktime);
        play.Dice.Plan(roll);
        if (!isDrink) NobodyComes(play);
        play.Press(offer);

        // A refusal puts the status to 0 and costs no time. Acceptance orders and charges at once,
        // takes a minute and lifts the mood. Either way the offer is gone afterwards.
        Assert.Equal(isTaken ? Ordered : 0, isDrink ? table.drinkstatus : table.foodstatus);
        Assert.Equal(isTaken, table.bill > 0);
        Assert.Equal(isTaken ? 1 : 0, play.State.worktime - minutes);
        Assert.Equal(isTaken, table.mood > mood);
        Assert.DoesNotContain(offer, play.Choices);
    }

    /// <summary>
    /// Tea takes 4 minutes from a full bar, 7 from an empty one and 2 with a barista skill of 100.
    /// Bar skill spares the readiness: three portions of 35 use up 5 without it and 3 with it.
    /// Readiness stops at 0.
    /// </summary>
    [Theory]
    [InlineData(1, 100, 0, 0, 1, 4, 97)] // tea from a full bar
    [InlineData(1, 0, 0, 0, 1, 7, 0)]
    [InlineData(1, 100, 100, 0, 1, 2, 97)]
    [InlineData(35, 50, 0, 0, 3, 10, 45)]
    [InlineData(35, 50, 0, 100, 3, 10, 47)]
    [InlineData(6, 1, 0, 100, 8, 9, 0)]
    public void A_drink_is_made_for_all_who_ordered_it(int code, int readiness, int barista, int bar, int portions, int minutes, int readinessLeft)
    {
        var play = OnShift(
            table =>
            {
                (table.guestnumber, table.drinkstatus) = (portions, Ordered);
                // One entry per guest, so the same drink shows up as several buttons of one name.
                Array.Fill(table.drinkorder, code, 0, portions);
            },
            gm => (gm.barReadiness, gm.skillBarista, gm.skillBar) = (readiness, barista, bar));
        var button = $"ansspdo{code:00}";
        play.Press("ans010", "ans010_1");
        Assert.Equal(portions, play.Screen.Choices.Count(choice => choice.Name == button));

        var begun = play.State.worktime;
        play.Press(button);
        Assert.Equal("ans010_back", play.Choices);
        Assert.Equal(minutes, play.State.worktime - begun);
        // A single press has made all the portions: each now stands at 2, and no button is left
        // but the way back.
        Assert.Equal(2 * portions, play.State.bar[0].spdo.Sum());
        // Drinks are numbered from 1 and the array from 0. The entry is 1 whatever the number of
        // portions.
        Assert.Equal((1, readinessLeft), (play.State.ans_spdo[code - 1], play.State.barReadiness));
    }

    /// <summary>
    /// An arrival roll of 5 brings guests and 6 does not. A type roll of 70 still gives type 1, and
    /// 71 gives type 2. The same look roll of 100 means look 5 for type 2 but look 4 for type 1.
    /// </summary>
    [Theory]
    [InlineData(5, 1, 1, 1, 1, 1, 1)]
    [InlineData(6, 1, 1, 1, 0, 0, 0)]
    [InlineData(1, 100, 71, 100, 8, 2, 5)]
    [InlineData(1, 29, 70, 100, 1, 1, 4)]
    [InlineData(1, 50, 70, 91, 3, 1, 6)]
    public void Groups_come_by_chance(int arrival, int size, int type, int look, int guests, int guesttype, int guestlook)
    {
        var play = Play.At(SceneTable.BarShift, gm => (gm.hour, gm.weekday) = (9, 2));
        // The leading 100 belongs to the start of the shift; the next four are the first table's
        // door. The 24 rolls added below keep the other tables empty.
        play.Dice.Plan(100, arrival, size, type, look, 10);
        NobodyComes(play);
        play.Press("ans001");

        var table = play.State.bar[0];
        Assert.Equal((guests, guesttype, guestlook), (table.guestnumber, table.guesttype, table.guestlook));
        if (guests == 0) return;
        Assert.Equal(guestlook == 6 ? 0 : 1, table.foodstatus); // office people never eat
        Assert.Equal("ans003 ans009", play.Choices);
    }

    /// <summary>
    /// One tick takes 10 off a mood of 100 when somebody calls or the plates are empty. With both
    /// statuses at 0 the table asks for the bill instead, and the mood holds.
    /// </summary>
    [Theory]
    [InlineData(1, 2, 0, 90)] // calling
    [InlineData(4, 1, 0, 100)]
    [InlineData(0, 0, 1, 100)]
    [InlineData(4, 5, 0, 90)] // plates empty
    public void Waiting_spoils_the_mood(int drinks, int food, int bill, int mood)
    {
        var play = OnShift(table => (table.drinkstatus, table.foodstatus) = (drinks, food));
        NobodyComes(play);
        play.Press("ans003", "ans004");
        Assert.Equal((mood, bill), (play.State.bar[0].mood, play.State.bar[0].billstatus));
    }

    /// <summary>
    /// No mood leads to the police, no health to the hospital, and hunger or energy of 5 is low
    /// enough for one more tick to end the shift. In the last row both mood and hunger fail, and
    /// the hospital goes first.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 900, 900, SceneNumber.Police, 2)]
    [InlineData(90, 0, 900, 900, SceneNumber.Hospital, 2)]
    [InlineData(90, 100, 5, 900, SceneNumber.Hospital, 2)]
    [InlineData(90, 100, 900, 5, SceneNumber.Hospital, 1)] // a collapse at work is no missed shift
    [InlineData(0, 100, 5, 900, SceneNumber.Hospital, 2)]
    public void Whoever_breaks_down_loses_the_shift(int mood, int health, int hunger, int energy, int scene, int missed)
    {
        var play = OnShift(table => table.bill = 500, gm =>
        {
            (gm.parMood, gm.parHealth, gm.parHunger, gm.parEnergy) = (mood, health, hunger, energy);
            (gm.progul, gm.lobbyTips, gm.invMoney) = (2, 900, 70);
        });
        play.Press("ans003", "ans004");
        var gm = play.State;
        // The 900 in tips and the open bill are gone, and the shift is not counted. Of the two
        // missed shifts set above, a collapse from lack of energy takes one away.
        Assert.Equal((scene, missed, false, 0, 0, 0), (gm.scene, gm.progul, gm.infoblock, gm.lobbyTips, gm.total_shifts, gm.bar[0].bill));
        Assert.Contains("</h>\nlobbybar7\n", play.Text);
    }

    [Fact]
    public void The_page_at_a_table_speaks_of_that_table()
    {
        var play = OnShift(table => table.drinkstatus = Calling);
        (play.State.bar[1].guestnumber, play.State.bar[1].foodstatus) = (3, Calling);
        Visit(play);
        Assert.StartsWith($"<h>lobbybar#10</h>\n{play.Screen.BarTables[0].Lines[0]}", play.Text);
        NobodyComes(play);
        // Buttons count tables from 1 and the arrays from 0, so ans009_2 opens bar[1].
        play.Press("ans009_back", "ans009", "ans009_2");
        Assert.StartsWith($"<h>lobbybar#11</h>\n{play.Screen.BarTables[1].Lines[0]}", play.Text);
    }

    [Fact]
    public void A_quiet_moment_feeds_rests_and_tidies()
    {
        var play = OnShift(_ => { }, gm => (gm.lobbyTips, gm.parEnergy, gm.parHunger, gm.barReadiness, gm.skillBar) = (59, 900, 900, 50, 20));
        play.Press("ans003", "ans006", "ans003");
        Assert.Equal("ans004 ans005 ans008 ans009_back", play.Choices);
        // Three meals at 10 roubles bring the tips from 59 to 29, after which ans005 is no longer
        // offered.
        play.Press("ans005", "ans003", "ans005", "ans003", "ans005", "ans003");
        Assert.Equal("ans004 ans008 ans009_back", play.Choices);
        play.Press("ans004");

        var gm = play.State;
        // That makes 880 for energy, 1,570 for hunger and 59 for readiness. Hunger is a reserve
        // here: eating raises it.
        Assert.Equal((29, 900 + 30 - 50, 900 + 3 * 240 - 50, 50 + 5 + 4), (gm.lobbyTips, gm.parEnergy, gm.parHunger, gm.barReadiness));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_good_waiter_is_paid_to_the_rouble(int seed)
    {
        var play = new Play(dice: TestDice.Fair(seed)).StartNew();
        (play.State.hour, play.State.weekday, play.State.progul) = (9, 6, 1);
        play.Arrive(SceneTable.BarShift);
        var waiter = new Waiter(play).WorkTheShift();

        Assert.InRange(waiter.Guests, 20, 200);
        // A quarter is also the tip that a mood of 200 gives in the theory above, 250 on 1,000.
        Assert.InRange(waiter.Tips, 1, waiter.Takings / 4);
        string[] figures = [
            "<h>lobbybar#132</h>", $"lobbybar#133 {Numbers.Money(waiter.Takings, language: 2)}", $"lobbybar#134 {Numbers.Money(waiter.Tips, language: 2)}", $"lobbybar#135 {waiter.Tables}",
            $"lobbybar#136 {waiter.Guests}", $"lobbybar#137 {waiter.Drinks}", $"lobbybar#138 {waiter.Dishes}", "lobbybar131",
        ];
        // The waiter's notebook is kept apart from the game's own totals, so the closing page is
        // checked against a second count.
        Assert.Equal(figures, play.Text.Split('\n'));

        // A double click pays once.
        var settle = play.Screen.Find("ans019");
        play.Game.Press(settle);
        // Presses the choice kept from the earlier screen once more. A second payment would show
        // in the money, the tips and the shift counts below.
        play.Game.Press(settle);
        var gm = play.State;
        // Only the tips are paid out in cash; the takings go to income.
        Assert.Equal((SceneNumber.HotelFront, 5000L + waiter.Tips, waiter.Tips, waiter.Takings), (gm.scene, gm.invMoney, gm.total_tips, gm.income));
        Assert.Equal((1, 1, 0, false), (gm.shifts, gm.total_shifts, gm.progul, gm.infoblock));
        Assert.Equal((waiter.Tables, waiter.Guests, waiter.Drinks, waiter.Dishes), (gm.total_tables, gm.total_guests, gm.total_drinks, gm.total_foods));
        Assert.True(play.Outside.Files.Count > 0);
    }

    [Fact]
    public void A_shift_can_run_by_itself()
    {
        var play = Play.At(SceneTable.BarShift, gm => (gm.hour, gm.weekday) = (21, 2));
        // After its first roll a table reads guests, drinks a head and dishes a head: 4, 2, 1
        // makes 8 drinks and 4 dishes, and 3, 1, 0 makes 3 drinks. For the fourth only the first
        // roll is given.
        play.Dice.Plan(9, 4, 2, 1, 20, 1, 1, 0, 15, 3, 1, 0, 29); // four tables, the last of which is left to chance
        play.Press("ansauto").WatchAdvert();
        Assert.Equal("ans019", play.Choices);
        Assert.Empty(play.Screen.BarTables);
        // 4 × 1600, 1 × 500, 3 × 500, 1 × 500 roubles
        var gm = play.State;
        Assert.Equal((8900, 320 + 33 + 51 + 33, 4, 9, 8 + 1 + 3 + 1, 4), (gm.lobbyMoney, gm.lobbyTips, gm.tables, gm.guests, gm.drinks, gm.foods));
        Assert.Equal((881, 8), (gm.parHunger, gm.hour));
        // The tips, 320 + 33 + 51 + 33 = 437, are all that is paid at once.
        Assert.Equal(5000 + 437, play.Press("ans019").State.invMoney);
    }

    [Fact]
    public void A_shift_into_the_new_week_does_not_end_in_one_advert_twice()
    {
        var play = Play.At(SceneTable.BarShift, gm => (gm.hour, gm.weekday) = (21, 7)).Press("ansauto");
        // The shift runs from the last day of the week into the next, and the dialogs are left
        // open to be counted. The same poster shown twice would give 1.
        Assert.Equal(2, play.Screen.Dialogs.Select(advert => advert.Poster).Distinct().Count());
    }

    [Theory]
    [InlineData(60, "Loading Ad: Silver_autoshift", "Ad Loaded: Silver_autoshift", "Advert completed: Silver_autoshift", "Ad Loaded: Silver_autoshift")]
    [InlineData(1, "Loading Ad: Silver_autoshift", "Ad Loaded: Silver_autoshift")]
    public void The_log_tells_whether_the_advert_was_seen_to_its_end(double seconds, params string[] lines)
    {
        var play = Play.At(SceneTable.BarShift).Press("ansauto");
        play.Game.Step(seconds);
        play.Press("closeAdvert");
        // Lines about other adverts are left out. After 60 seconds a completion is logged and
        // another advert loaded; closing after one second logs neither.
        Assert.Equal(lines, play.Outside.Logged.Where(line => line.EndsWith("Silver_autoshift")));
    }

    [Fact]
    public void A_saved_shift_is_over()
    {
        var play = OnShift(table => table.bill = 500, gm => gm.lobbyTips = 900).Reload();
        // Loading puts one outside the hotel with the 5,000 of the start, so the 900 in tips is
        // not paid out.
        Assert.Equal((SceneNumber.HotelFront, 5000L), (play.State.scene, play.State.invMoney));
        play.Arrive(SceneTable.BarShift);
        Assert.Equal((0, 0, "ans001 ansauto"), (play.State.lobbyTips, play.State.bar[0].bill, play.Choices));
    }

    [Fact]
    public void The_cards_tell_who_waits_for_what()
    {
        // The second table has been left and waits to be cleared, and the fourth stays untouched
        // as the empty case.
        var play = OnShift(table => (table.guesttype, table.guestlook, table.drinkstatus, table.foodstatus, table.mood, table.bill) = (2, 3, Served, 1, 100, 1500),
            gm => (gm.bar[1].guestnumber, gm.bar[2].guestnumber, gm.bar[2].guesttype, gm.bar[2].guestlook, gm.bar[2].drinkstatus, gm.bar[2].mood) = (9, 3, 1, 6, Calling, 171));
        var cards = play.Screen.BarTables;
        Assert.Equal(["lobbybar57", "lobbybar93, lobbybar96", "lobbybar101", "lobbybar103", "lobbybar112"], cards[0].Lines);
        // The card has a mood scale of its own, on which 100 shows as 4.
        Assert.Equal(("lobbybar115", 1, "1,500 ₽", 4, false), (cards[0].Name, cards[0].Guests, cards[0].Bill, cards[0].Mood, cards[0].IsCalling));
        // A table to be cleared shows no guests in spite of its 9, but still calls for the waiter.
        Assert.Equal((0, true), (cards[1].Guests, cards[1].IsCalling));
        Assert.Equal(["lobbybar59", "lobbybar66, lobbybar73", "<warn>lobbybar75</warn>", "lobbybar91"], cards[2].Lines);
        Assert.Equal((0, false, "lobbybar56"), (cards[3].Guests, cards[3].IsCalling, cards[3].Lines.Single()));

        Assert.Equal(BarLayout.ChoicesLeft, play.Screen.Bar);
        Assert.Equal(BarLayout.ChoicesRight, play.Press("changeButton").Screen.Bar);
    }
}
