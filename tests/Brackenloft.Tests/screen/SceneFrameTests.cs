/*
 * Tests what a scene does around its pages: naming choices, letting time pass, dropping choices
 * when a case starts over, and recovering from a press that throws. Two tests use a small scene of
 * their own that opens its protected methods to them; others walk real streets by button names.
 * The tests on starting over share two helpers, one that sets the case up and walks to a page, and
 * one that resets the case through the inventory. They compare text and choices before and after,
 * so both must be read before the reset.
 */
namespace Brackenloft.Tests.Screens;

public sealed class SceneFrameTests
{
    /// <summary>A place whose choices are as a test wants them.</summary>
    sealed class Anywhere(Game game, Action<Anywhere> open) : SceneFrame(game, SceneNumber.Nevsky, "anywhere")
    {
        /// <summary>
        /// Null stands for a place without fainting, which the test on exhaustion relies on.
        /// </summary>
        protected override StandUp? Fall => null;
        protected override void Compose() => texts.AddBare(1, 1, 1);
        /// <summary>
        /// Hands the scene itself to the test, which can thus add choices while the page is being
        /// built; what it throws comes out of ComeUp.
        /// </summary>
        protected override void FirstPage() => open(this);
        public void Menu(Action handler) => base.Menu(handler);
        public void Exhaust() => Spend(60);
        public void Check() => Checks();
        /// <summary>
        /// Counts the minutes on their way through, so a test sees how much of the time it spent
        /// did pass.
        /// </summary>
        protected override void Pass(int minutes)
        {
            base.Pass(minutes);
            Passed += minutes;
        }
        public int Passed;
        /// <summary>
        /// This method and the next are there for their names: Menu gets nothing but a handler, and
        /// neither name yields a button.
        /// </summary>
        public void stray() { }
        public void press_06_1() { }
    }

    [Fact]
    public void A_choice_without_a_name_is_refused_with_the_reason()
    {
        var play = Play.At(SceneTable.Nevsky);
        // Three handlers are tried: a lambda, a method whose name holds no number, and one whose
        // number has another form than that of press002a004.
        foreach (var open in new Action<Anywhere>[] { scene => scene.Menu(() => { }), scene => scene.Menu(scene.stray), scene => scene.Menu(scene.press_06_1) })
            Assert.Contains("button of", Assert.Throws<ArgumentException>(() => new Anywhere(play.Game, open).ComeUp(isArrival: true)).Message);
    }

    [Fact]
    public void Nobody_faints_in_a_place_that_knows_no_fainting()
    {
        var play = Play.At(SceneTable.Nevsky, gm => (gm.parEnergy, gm.parAlco) = (1, 1999));
        var scene = new Anywhere(play.Game, _ => { });
        scene.Exhaust();
        scene.Check();
        // All 60 minutes pass although energy was down to 1, and the scene number is still that of
        // the street.
        Assert.Equal((60, 1), (scene.Passed, play.State.scene));
    }

    /// <summary>
    /// Brings a street to the point where the case offers something there, then walks on. Stage and
    /// hour belong together: Ligovsky and Dvortsovaya are set to 21 o'clock, the others to 12. The
    /// state is set before the scene comes up, as its choices are built from it.
    /// </summary>
    static Play InTheOwlCase(string street, string way)
    {
        var play = Play.At(street, gm =>
        {
            (gm.weekday, gm.qOwlStart, gm.qOwlBurger, gm.rel_zheglov) = (2, true, street != SceneTable.Nevsky, 1);
            (gm.hour, gm.qOwl_01, gm.qOwl_02) = street switch
            {
                SceneTable.Ligovsky => (21, DoorsStage.SentToBurrow, 0),
                SceneTable.Dvortsovaya => (21, DoorsStage.HollowRaid, 0),
                SceneTable.Gorkovskaya => (12, DoorsStage.SentToAnya, 0),
                SceneTable.Nevsky => (12, 0, MannersStage.ShiftsOffered),
                SceneTable.Krestovsky => (12, 0, 0),
                SceneTable.Baltiyskaya => (12, 0, MannersStage.ToldByBosun),
                _ => (12, 0, MannersStage.SentToBosun),
            };
        });
        // An empty way must give no presses at all; a plain split would give one empty name.
        return play.Press(way.Split(' ', StringSplitOptions.RemoveEmptyEntries));
    }

    /// <summary>Otherwise the old choices would go on working in the new case.</summary>
    [Theory]
    [InlineData(SceneTable.Nevsky, "owlbk")]
    [InlineData(SceneTable.Baltiyskaya, "016a004 016a024")]
    [InlineData(SceneTable.Dvortsovaya, "ans006 ans007")]
    [InlineData(SceneTable.Krestovsky, "015a002 015a005")]
    [InlineData(SceneTable.Obvodniy, "009a003 009a007")]
    [InlineData(SceneTable.Gorkovskaya, "014a005")]
    public void Whoever_starts_the_owl_case_over_leaves_what_belongs_to_it(string street, string way)
    {
        var play = InTheOwlCase(street, way);
        StartCaseOver(play);
        // The measure is the same street at noon without the case. Where the case was played at 21
        // o'clock, the choices must still be the same.
        Assert.Equal(Play.At(street, gm => gm.hour = 12).Choices, play.Choices);
        Assert.True(play.State.outside);
    }

    /// <summary>
    /// The last value carries the blank on the side where a neighbour stands: " owlbk" closes the
    /// list, "126_1 " opens it. Cut out with its blank, it leaves a list that can be compared as it
    /// is.
    /// </summary>
    [Theory]
    [InlineData(SceneTable.Nevsky, "Button18 Button26", " Button37 Button31")] // a coffee at Burgerholm
    [InlineData(SceneTable.Nevsky, "", " owlbk")]
    [InlineData(SceneTable.HotelFront, "008a002 008a026", "008a040 008a041 008a042 ")]
    [InlineData(SceneTable.Ligovsky, "110 124 126", "126_1 ")]
    [InlineData(SceneTable.Ligovsky, "110 124 126 126_1", "126_2 126_3 ")]
    [InlineData(SceneTable.Krestovsky, "", " 015a002")]
    [InlineData(SceneTable.Gorkovskaya, "", " 014a005")]
    [InlineData(SceneTable.Dvortsovaya, "", " ans006")]
    [InlineData(SceneTable.Sennaya, "008a003 008a008", "008a010 ")]
    public void On_other_pages_only_the_owl_cases_choices_go(string street, string way, string gone)
    {
        var play = InTheOwlCase(street, way);
        var (text, choices) = (play.Text, play.Choices);
        // Without this a choice that never was there would count as gone.
        Assert.Contains(gone, choices);
        StartCaseOver(play);
        Assert.Equal((text, choices.Replace(gone, "")), (play.Text, play.Choices));
    }

    /// <summary>
    /// The first press opens the inventory and the last closes it, so the page beneath is on the
    /// screen again when the test compares.
    /// </summary>
    static void StartCaseOver(Play play) => play.Press("inventory", "quests", "questOwl", "reset", "yes", "inventory");

    [Theory]
    [InlineData(SceneTable.Sennaya, "008a005 008a016 008a033 008a035 work10")] // a banquet, paid at its end
    [InlineData(SceneTable.Vosstaniya, "00a091 gop02")] // a fight
    [InlineData(SceneTable.Parnas, "016a002 016a005 016a011")] // one's own flat
    [InlineData(SceneTable.HotelFront, "008a002 008a024 008a030")] // a talk with Ivanych
    [InlineData(SceneTable.Baltiyskaya, "016a004")] // Burgerholm's hall
    [InlineData(SceneTable.Gorkovskaya, "014a004")] // the park, alone
    public void All_else_goes_on_when_the_owl_case_starts_over(string street, string way)
    {
        var play = Play.At(street, gm => (gm.hour, gm.weekday, gm.qOwlStart, gm.kvartiraParnas) = (street == SceneTable.Sennaya ? 8 : 12, 2, true, FlatState.Owned));
        play.Press(way.Split(' '));
        var (text, choices, place) = (play.Text, play.Choices, play.Screen.Place);
        // Makes sure the way has left the first page, or the comparison below would prove little.
        Assert.NotEqual(Play.At(street).Choices, choices);
        StartCaseOver(play);
        // The false at the end shows that the case really was reset while the page stayed.
        Assert.Equal((text, choices, place, false), (play.Text, play.Choices, play.Screen.Place, play.State.qOwlStart));
    }

    [Fact]
    public void A_press_that_fails_costs_the_player_nothing()
    {
        var play = Play.At(SceneTable.Nevsky, gm => gm.owlBK = new int[7]).Press("Button18");
        // The state is kept in its written form, since the object itself goes on changing and
        // could not serve as a record.
        var (text, choices, state) = (play.Text, play.Choices, SaveSchema.Write(play.State));
        // The choice is added before PressSafely begins, so it belongs to the screen that has to
        // come back; hence the " broken" after the former choices below.
        play.Game.PressSafely(Add(play, "broken", () =>
        {
            (play.State.invMoney, play.State.owlBK![3], play.State.minute) = (0, 9, 999);
            play.Game.Go(SceneTable.Hostel);
            play.Screen.Choices.Clear();
            play.Screen.Text = "";
            throw new InvalidOperationException("broken");
        }));
        Assert.Equal("game" + Message.PressFailed, play.Screen.Dialogs.Single().Text);
        Assert.Contains(play.Outside.Logged, line => line.Contains("broken"));
        play.CloseDialogs();
        Assert.Equal((text, choices + " broken"), (play.Text, play.Choices));
        Assert.Equal(state, SaveSchema.Write(play.State));
        // The choices must also work again, not just be listed.
        Assert.Equal(1, play.Press("Button30").State.scene);
    }

    static Choice Add(Play play, string name, Action press)
    {
        var choice = new Choice(name, name, press);
        play.Screen.Choices.Add(choice);
        return choice;
    }

    [Fact]
    public void A_screen_takes_over_all_that_another_shows()
    {
        // Fills the fields with values that a new Screen does not have. A field that is equal in
        // both from the start would pass even if TakeOver forgot it, so a new field needs a value
        // here too.
        var full = Play.At(SceneTable.Nevsky, gm => gm.cityMap = true).Press("Button18", "Button26", "inventory").Screen;
        (full.Table, full.BarTables, full.Mission, full.Bar, full.Rain, full.Snow) = (new Table([], []), [null!], "m", BarLayout.Stacked, 1, 2);
        (full.Map, full.Title) = (new CityPlan([], null), new TitlePage { Name = "", Tagline = "", Panes = [], Languages = [], Language = 1 });
        full.Dialogs.Add(new Dialog { Name = "menu" });
        var copy = new Screen();
        copy.TakeOver(full);
        // Goes through the public fields by reflection, so that a field added later is compared
        // without a change to this line.
        foreach (var field in typeof(Screen).GetFields()) Assert.Equal(field.GetValue(full), field.GetValue(copy));
    }

    [Fact]
    public void The_script_leads_from_a_number_to_its_words()
    {
        var script = Script.Of("hostel", new Outside().Doors(new TestDice())).Split('\n');
        // A number stands alone on its line, with its texts indented below it; the search is for
        // the whole line "13", not for a line that contains it.
        Assert.Equal(["13", "    <h>[112] hostel112</h>", "    [46] hostel46"], script.SkipWhile(line => line != "13").Take(3));
        Assert.Contains("[4] hostel#4  002a004 press002a004", script);
        Assert.Throws<ArgumentException>(() => Script.Of("nowhere", new Outside().Doors(new TestDice())));
    }
}
