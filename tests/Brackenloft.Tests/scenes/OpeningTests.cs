/*
 * Plays the opening scenes through their buttons: station, street, burger shifts, hostel, hotel
 * front, metro, cell and hospital. Play.At starts a game in one scene with the state a test needs,
 * Press follows the named buttons, and then state, text and remaining choices are compared. Where
 * chance matters, Dice.Plan lays down the coming rolls in the order in which the game asks for
 * them, so it has to be called just before the press that uses them. Texts appear as the name of
 * their table and a number, not as prose.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class OpeningTests
{
    // ---- Station

    [Fact]
    public void The_station_opens_step_by_step_whatever_comes_first()
    {
        var play = new Play().Press("newgame");
        Assert.Contains("station3 5000 station4", play.Text);
        play.Press("00a001", "00a002");
        Assert.Equal("00a003 00a004 00a005", play.Choices);
        // The side way to the book costs 290 of the 5,000 and uses up its own buttons, so that
        // 00a004 alone remains.
        play.Press("00a005", "00a006");
        Assert.Equal((true, 4710L, "00a004"), (play.State.bookBible, play.State.invMoney, play.Choices));
        play.Press("00a004", "00a010");
        Assert.Equal(1, play.State.scene);
    }

    [Fact]
    public void A_game_loaded_at_the_station_can_always_go_on()
    {
        var play = new Play().Press("newgame", "00a001", "00a002");
        play.Game.SavePlayer();
        play.Game.LoadPlayer(0);
        // After loading, Step(0) sets the scene going again. The station then starts from 00a001,
        // although the saved game was already past it.
        play.Game.Step(0);
        play.Press("00a001", "00a002", "00a004");
        Assert.Contains("00a010", play.Choices);
    }

    // ---- Nevsky

    [Fact]
    public void Meals_take_the_card_the_wonders_shop_wants_cash()
    {
        // The round costs 333: the whole 100 in cash and 233 from the card. The shop then refuses
        // the calendula, though 4,767 are left on the card.
        var play = Play.At(SceneTable.Nevsky, gm => (gm.invMoney, gm.cardRub, gm.debitCardRub) = (100, 5000, true));
        play.Press("Button18", "Button28", "Button30", "Button17", "Button21", "Button22");
        Assert.Equal((0L, 4767L, false), (play.State.invMoney, play.State.cardRub, play.State.calendula));
        Assert.EndsWith("nevsky13", play.Text);
    }

    [Fact]
    public void The_first_card_lies_under_the_tray()
    {
        var play = Play.At(SceneTable.Nevsky, gm => gm.qOwlStart = true).Press("Button18", "Button37", "Button31");
        Assert.Equal((true, true), (play.State.qOwlBurger, play.State.card01));
        Assert.DoesNotContain("Button31", play.Choices);
    }

    [Fact]
    public void The_wine_course_wants_a_recommendation()
    {
        // Without the recommendation the button leads back to the five choices of the street. With
        // it the course can be taken twice in a row, and both skills then stand at 20.
        var play = Play.At(SceneTable.Nevsky).Press("Button19", "Button34");
        Assert.Equal("Button15 Button16 Button17 Button18 Button19", play.Choices);
        play.State.qAlexandriaRecomendation = true;
        play.Press("Button19", "Button34", "Button19", "Button34");
        Assert.Equal((20, 20), (play.State.skillAlco, play.State.skillWaiter));
    }

    [Fact]
    public void A_closed_street_costs_nothing()
    {
        // The refusal comes as a dialog, and neither scene nor clock moves.
        var play = Play.At(SceneTable.HotelFront).Press("008a003");
        Assert.Equal("game" + Message.ClosedWay, play.Screen.Dialogs.Single().Text);
        Assert.Equal((3, 0), (play.State.scene, play.State.minute));
    }

    [Fact]
    public void The_way_to_the_closed_square_leads_to_the_hostel_and_back()
    {
        // The ten minutes and the change of scene are there once the dialogs are closed, and the
        // way back needs its dialogs closed too.
        var play = Play.At(SceneTable.Nevsky).Press("Button16").CloseDialogs();
        Assert.Equal((2, 10), (play.State.scene, play.State.minute));
        play.Press("002a008").CloseDialogs();
        Assert.Equal(1, play.State.scene);
    }

    // ---- Burgerholm shifts

    static Play AtWork(int preference, int relation = 0) => Play.At(SceneTable.Nevsky, gm =>
    {
        (gm.qOwl_02, gm.qOwlStart) = (160, true);
        // Slot 5 is the manager's opinion, which the test of the replies reads back. Slots 1 to 3
        // hold the same preference, so it does not matter which of them a situation looks at.
        gm.owlBK = [1, preference, preference, preference, 0, relation, 0];
    });

    /// <summary>
    /// The opinions are those gained by replies 1, 2 and 3. Preferences 1 and 3 mirror each other,
    /// with a loss at the far end, while preference 2 rewards the middle reply and punishes neither
    /// of the others.
    /// </summary>
    [Theory]
    [InlineData(1, "-1 0 1")]
    [InlineData(2, "0 1 0")]
    [InlineData(3, "1 0 -1")]
    public void The_manager_likes_one_kind_of_reply(int preference, string opinions)
    {
        var gained = new List<int>();
        for (var reply = 1; reply <= 3; reply++)
        {
            var play = AtWork(preference).Press("owlbk");
            play.Dice.Plan(100, 2, 1, 5); // minutes, order of the replies, situation 5
            play.Press("owl");
            // Captions go in threes by situation: for situation 5 the replies are nevsky#53 to
            // nevsky#55. The reply is looked up by caption because its place among the choices
            // depends on the rolled order.
            var caption = "nevsky#" + (37 + 3 * 5 + reply);
            play.Game.Press(play.Screen.Choices.Single(choice => choice.Caption == caption));
            gained.Add(play.State.owlBK![5]);

            // A situation takes 17 texts and a reply 5 of them: the outcome first, then the
            // manager's remark, which stands in reverse order of preference. Reply 1 in situation
            // 5 gives 74 + 85 + 5 - 3 = 161, and for preference 1 the remark is 164.
            var outcome = 74 + 17 * 5 + 5 * reply - 3;
            Assert.Contains($"nevsky{outcome}\nnevsky{outcome + 4 - preference}\n", play.Text);
        }
        Assert.Equal(opinions, string.Join(' ', gained));
    }

    [Fact]
    public void Three_situations_make_a_day()
    {
        // A situation takes two presses, one to meet it and one to reply, so six make three
        // situations. The button owlbk is still offered afterwards but then leads to nevsky89
        // alone.
        var play = AtWork(1).Press("owlbk", "owl", "owl", "owl", "owl", "owl", "owl");
        Assert.Contains("owlbk", play.Choices);
        play.Press("owlbk");
        Assert.EndsWith("nevsky89", play.Text);
    }

    [Fact]
    public void A_friend_gets_dinner_and_the_fifth_card()
    {
        // With a relation of 10 the dinner comes at the fifth press, moves the story from 160 to
        // 170 and ends in the street.
        var play = AtWork(1, relation: 10).Press("owlbk", "owl", "owl", "owl", "owl", "owl");
        Assert.Equal((true, 170, "Button15 Button16 Button17 Button18 Button19"), (play.State.card05, play.State.qOwl_02, play.Choices));
    }

    // ---- Hostel

    [Theory]
    [InlineData(900, 1440 - 2, 0)]
    [InlineData(899, 0, 899)]
    public void A_bunk_is_paid_in_cash(int cash, int minutes, int cashLeft)
    {
        // The bunk costs 900. With 899 in cash it is refused in spite of 9,000 on the card. The
        // paid day is 1,440 minutes, of which two have run off by the time it is looked at.
        var play = Play.At(SceneTable.Hostel, gm => (gm.invMoney, gm.cardRub, gm.debitCardRub) = (cash, 9000, true));
        play.Press("002a003", "002a004").Press("002a007");
        Assert.Equal((minutes, cashLeft), (play.State.parTeremokDays, play.State.invMoney));
    }

    /// <summary>
    /// Brings the player to bed with a long stay paid for. The caller's setUp runs after that
    /// default, so it can shorten the stay. Lying down takes one minute, which the tests below
    /// allow for in their starting values.
    /// </summary>
    static Play InBunk(Action<gameMaster> setUp) => Play.At(SceneTable.Hostel, gm =>
    {
        gm.parTeremokDays = 10_000;
        setUp(gm);
    }).Press("002a011", "002a015");

    [Theory]
    [InlineData(6, 57, 1)]
    [InlineData(6, 58, 0)] // it is seven by the time one lies down
    [InlineData(22, 0, 9 * 60 - 2)]
    public void Sleep_ends_at_seven(int hour, int minute, int slept)
    {
        // The added minute and the one for lying down make two: 6:57 in the row is 6:59 in bed and
        // leaves one minute of sleep, and 22:00 is 22:02 and leaves 538.
        var play = InBunk(gm => (gm.hour, gm.minute, gm.parHunger) = (hour, minute + 1, 2000));
        var before = play.State.counter;
        play.Press("002a016");
        Assert.Equal((7, 0), (play.State.hour, play.State.minute));
        // Whoever lies down at seven sharp sleeps round the clock until the next seven, which the
        // table writes as 0.
        Assert.Equal(slept == 0 ? 1440 : slept, play.State.counter - before);
    }

    [Fact]
    public void Four_hours_of_sleep_refresh()
    {
        // The odd 1 in both values is used up by lying down. Four hours then give 3 points of
        // energy a minute, 720 together, and take half a point of hunger a minute, 120 together.
        var play = InBunk(gm => (gm.parEnergy, gm.parHunger) = (501, 1001)).Press("002a018");
        Assert.Equal((500 + 720, 1000 - 120), (play.State.parEnergy, play.State.parHunger));
    }

    [Fact]
    public void A_stay_that_runs_out_ends_the_sleep()
    {
        // After lying down 60 minutes of the stay are left, fewer than the four hours asked for,
        // so the player is woken and has to leave the bed.
        var play = InBunk(gm => gm.parTeremokDays = 61).Press("002a018");
        Assert.Equal("<h>hostel112</h>\nhostel107", play.Text);
        Assert.Equal("002a008 002a003 002a001 002a009", play.Choices);
    }

    /// <summary>
    /// One minute parts the two rows. With 261 paid the player wakes in the bunk with the money
    /// untouched; with 260 there is just ansstand to press, and 500 are gone.
    /// </summary>
    [Theory]
    [InlineData(261, "002a012 002a015 002a020 002a021 002a022", 5000)]
    [InlineData(260, "ansstand", 4500)]
    public void Whoever_faints_with_hours_paid_falls_into_bed(int minutesLeft, string choices, int cash)
    {
        var play = Play.At(SceneTable.Hostel, gm => (gm.parTeremokDays, gm.parEnergy) = (minutesLeft, 1)).Press("002a010");
        Assert.Equal((choices, cash), (play.Choices, play.State.invMoney));
    }

    [Fact]
    public void Only_a_poster_seen_to_the_end_pays()
    {
        // The poster closed early brings nothing, and it can be opened again. Watched to the end
        // it pays 300.
        var play = InBunk(_ => { }).Press("002a023", "002a012", "002a014", "closeAdvert");
        Assert.Equal(5000, play.State.invMoney);
        play.Press("002a014").WatchAdvert();
        Assert.Equal(5300, play.State.invMoney);
    }

    [Fact]
    public void Books_teach_beginners()
    {
        // Reading raises a skill that is below 50. The bar skill at 49 takes its 2 and passes the
        // mark to 51, the one at 50 stays, and the cocktails begin with 2. The page has three
        // lines of text all the same.
        var play = InBunk(gm => (gm.bookBible, gm.skillBar, gm.skillAlco) = (true, 49, 50)).Press("002a023", "002a020");
        play.Dice.Plan(2, 2, 2);
        play.Press("002a024");
        Assert.Equal((51, 50, 2), (play.State.skillBar, play.State.skillAlco, play.State.skillCocktails));
        Assert.Equal("<h>hostel113</h>\nhostel87\nhostel91\nhostel89", play.Text);
    }

    // ---- Hotel front

    [Fact]
    public void A_phone_call_and_a_morning_make_a_barman()
    {
        var play = Play.At(SceneTable.HotelFront, gm => gm.sobesed = true);
        play.Press("008a001", "008a009", "008a010", "008a011", "008a013", "008a015", "008a020", "008a021", "008a022");
        Assert.Equal((true, 8, 13), (play.State.silverWork, play.State.work_cycle, play.State.hour));
        Assert.StartsWith("008a003 008a027 008a006 008a001 008a002", play.Choices);
    }

    [Theory]
    [InlineData(1, 10, true)]
    [InlineData(1, 14, true)]
    [InlineData(1, 15, false)]
    [InlineData(6, 12, false)]
    public void The_job_office_keeps_its_hours(int weekday, int hour, bool isOpen)
    {
        // The first choice tells whether the office is open: 008a011 goes on, 008a003 leads away.
        // On a Monday it still receives at 14:00 but not at 15:00, and on Saturday not even at
        // noon.
        var play = Play.At(SceneTable.HotelFront, gm => (gm.sobesed, gm.weekday, gm.hour) = (true, weekday, hour));
        play.Press("008a001", "008a009", "008a010");
        Assert.Equal(isOpen ? "008a011" : "008a003", play.Screen.Choices[0].Name);
    }

    [Fact]
    public void Salary_is_counted_out_in_cash()
    {
        var play = Play.At(SceneTable.HotelFront, gm => (gm.silverWork, gm.work_cycle, gm.salary) = (true, 3, 12_000));
        play.Press("008a001", "008a038");
        Assert.Equal((17_000L, 12_000, 0), (play.State.invMoney, play.State.total_salary, play.State.salary));
        // The number of the text, 45, and the sum of 12,000 stand together without a gap.
        Assert.EndsWith("hotelfront#4512000", play.Text);
    }

    [Fact]
    public void The_barman_begins_three_stories()
    {
        // One press of 008a032 begins one story, so the owl has started while the red one has not.
        // The further presses bring the other two.
        var play = Play.At(SceneTable.HotelFront).Press("008a002", "008a024", "008a030", "008a032");
        Assert.Equal((true, false), (play.State.qOwlStart, play.State.qRedStart));
        play.Press("008a032", "008a032", "008a032");
        Assert.Equal((true, true), (play.State.qRedStart, play.State.qManiacStart));
        Assert.EndsWith("hotelfront66", play.Text);
    }

    [Fact]
    public void The_informant_has_his_price()
    {
        var play = Play.At(SceneTable.HotelFront, gm => (gm.qOwl_02, gm.invMoney, gm.skillBar) = (30, 499, 50));
        play.Press("008a002", "008a026", "008a041", "008a042");
        Assert.Equal((30, 499L), (play.State.qOwl_02, play.State.invMoney));
        // The price is 500. At 499 nothing was taken and the same button stayed, so it can be
        // pressed again once the missing rouble is there.
        play.State.invMoney = 500;
        play.Press("008a042");
        Assert.Equal((50, 0L), (play.State.qOwl_02, play.State.invMoney));
    }

    [Fact]
    public void A_map_bought_is_a_map_on_the_panel()
    {
        var play = Play.At(SceneTable.HotelFront).Press("008a004", "map");
        Assert.Equal(13, play.Screen.Map!.Stations.Count);
        Assert.Equal("map inventory main_menu", Play.Names(play.Screen.Pressable));
    }

    // ---- Metro

    [Theory]
    [InlineData(1, 6, 10)]
    [InlineData(6, 1, 11)]
    [InlineData(1, 13, 36)]
    [InlineData(13, 1, 33)]
    public void A_ride_takes_its_minutes(int from, int to, int minutes)
    {
        // Button names have three digits, so station 6 is ans006. The clock starts at a full hour,
        // so its minutes are the length of the ride, which differs by direction: 10 from 1 to 6,
        // but 11 back.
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
        // The last minute inside is 0:30, and from 5:00 one may stay again. In between the player
        // is put out into scene 1 with a dialog, while scene 20 is the metro itself.
        var play = Play.At(SceneTable.Metro, gm => (gm.station, gm.hour, gm.minute) = (1, hour, minute));
        Assert.Equal(scene, play.State.scene);
        Assert.Equal(scene == 1 ? "game" + Message.ClosedExit : null, play.Screen.Dialogs.SingleOrDefault()?.Text);
    }

    [Fact]
    public void A_ride_past_closing_ends_in_the_street()
    {
        // This ride takes 36 minutes, so it ends at 0:31, the first minute at which the metro is
        // shut.
        var play = Play.At(SceneTable.Metro, gm => (gm.station, gm.hour, gm.minute) = (1, 23, 55)).Press("ans013");
        Assert.Equal(1, play.State.scene);
    }

    /// <summary>A street with a station, reduced to its stairs.</summary>
    sealed class Stairs(Game game) : SceneFrame(game, 4, "stairs")
    {
        protected override StandUp Fall => new("ansstand", 1, 1, 1);
        protected override void Compose() => texts.AddBare(1, 69, 1);
        protected override void Open(bool isArrival) => Menu(press088);
        /// <summary>
        /// The numbers name the texts for a refusal, so a test can read the reason from stairs69,
        /// stairs68 or stairs2.
        /// </summary>
        public void press088() => EnterMetro(station: 1, closed: 69, tooPoor: 68, tooDrunk: 2);
    }

    /// <summary>
    /// The entrance opens at 5:44 and lets in until 0:25, narrower hours than those of the trains.
    /// The fare is 60. A shut door or a missing rouble takes no time, but at 900 of alcohol the
    /// three minutes are gone although the player does not get through.
    /// </summary>
    [Theory]
    [InlineData(5, 43, 60, 0, "stairs69", 0)]
    [InlineData(5, 44, 60, 0, "", 3)]
    [InlineData(0, 25, 60, 899, "", 3)]
    [InlineData(0, 26, 60, 0, "stairs69", 0)]
    [InlineData(12, 0, 59, 0, "stairs68", 0)]
    [InlineData(12, 0, 60, 900, "stairs2", 3)]
    public void The_turnstile_wants_an_open_door_a_fare_and_a_steady_walk(int hour, int minute, int money, int alcohol, string refusal, int minutes)
    {
        // Nevsky serves merely to get a running game, on which the stairs are then set.
        var play = Play.At(SceneTable.Nevsky);
        var stairs = new Stairs(play.Game);
        // The stairs have to be opened before the state is set, so that the arrival cannot change
        // the clock, the money or the alcohol under test.
        stairs.ComeUp(isArrival: true);
        (play.State.hour, play.State.minute, play.State.invMoney, play.State.parAlco) = (hour, minute, money, alcohol);
        play.Dice.Plan(99);
        stairs.press088();
        Assert.Equal(minute + minutes, play.State.minute);
        if (refusal != "") Assert.Equal(refusal, play.Text);
        else Assert.Equal((1, 0L), (play.State.station, play.State.invMoney));
    }

    // ---- Cell and hospital

    [Fact]
    public void Only_an_arrival_in_the_cell_is_fined()
    {
        var play = Play.At(SceneTable.Police);
        Assert.Equal((1, 5000, 14, true), (play.State.arrests, play.State.fines, play.State.hour, play.State.prison));
        Assert.Equal("main_menu", Play.Names(play.Screen.PanelButtons));
        // The test saves nothing itself before this. Returning to the cell by loading must not
        // count as a second arrest, so arrests, fines and hour stay as they were.
        play.Game.LoadPlayer(0);
        play.Game.Step(0);
        Assert.Equal((1, 5000, 14), (play.State.arrests, play.State.fines, play.State.hour));
        play.Press("00a001", "00a002", "00a003").CloseDialogs();
        Assert.Equal((1, false), (play.State.scene, play.State.prison));
    }

    [Theory]
    [InlineData(6, 6, 1000, 100)]
    [InlineData(1, 1, -1000, 100)]
    [InlineData(3, 4, -1000, 70)]
    public void Three_rounds_of_dice_are_for_a_thousand_and_a_tie_hurts(int first, int second, int won, int health)
    {
        // The game needs kubiki to be set before the player comes to the cell.
        var play = Play.At(SceneTable.Police, gm => gm.kubiki = true).Press("00a001", "00a005", "00a006");
        for (var round = 0; round < 3; round++)
        {
            // My luck, his move "turn over", his luck; then I turn his dice over
            play.Dice.Plan(7 - first, 7 - second, 2, 2, first, second);
            play.Press("00a009", "00a012", "00a013");
        }
        Assert.Equal((5000 + won, health), (play.State.invMoney, play.State.parHealth));
    }

    [Fact]
    public void Dice_stay_dice_whatever_is_done_to_them()
    {
        var game = new Brackenloft.Scenes.Opening.DiceGame(TestDice.Fair(7));
        for (var i = 0; i < 20_000; i++)
        {
            // The two remainders run through all nine pairs of a kind of throw and a way of
            // meddling.
            var pair = game.Meddle(game.Throw(i % 3), i / 3 % 3);
            Assert.InRange(pair.First, 1, 6);
            Assert.InRange(pair.Second, 1, 6);
        }
    }

    [Theory]
    [InlineData(10_000, 9500, true)]
    [InlineData(520, 494, false)]
    [InlineData(19, 19, false)]
    public void The_hospital_takes_a_twentieth(int cash, int left, bool isTreatmentOffered)
    {
        // On arrival strength falls from 15 to 5, while an agility of 9 stays whole.
        var play = Play.At(SceneTable.Hospital, gm => (gm.invMoney, gm.parStrength, gm.parAgility) = (cash, 15, 9));
        Assert.Equal((5, 9, 18), (play.State.parStrength, play.State.parAgility, play.State.hour));
        play.Press("hos01", "hos02");
        Assert.Equal(left, play.State.invMoney);
        // The twentieth is rounded down: 520 pays 26, and 19 pays nothing, though the bill is
        // still told, as 0 ₽.
        Assert.EndsWith(cash / 20 + " ₽", play.Text);
        Assert.Equal(isTreatmentOffered, play.Choices.Contains("hos03"));
    }

    [Fact]
    public void A_night_in_the_ward_ends_with_the_doctor()
    {
        var play = Play.At(SceneTable.Hospital, gm => gm.hour = 15);
        // The ten is planned after hos01, so that it is there for the night which hos05 begins.
        // The player wakes at 8:10 on the second day.
        play.Press("hos01").Dice.Plan(10);
        play.Press("hos05");
        Assert.Equal((8, 10, 2, "hos02"), (play.State.hour, play.State.minute, play.State.day, play.Choices));
    }
}
