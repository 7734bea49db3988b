/*
 * Drives the title screen, the in-game menu and their dialogs: languages, slots, saving and
 * loading, the map, leaving and text size. Outside stands for everything beyond the game, such as
 * stored settings, files, opened addresses and quitting, so tests look there for lasting effects.
 * Handing the same Outside to a second Play acts as a restart. Most button lists walk through
 * several dialogs in turn, and a missing "back" or "no" would leave the next button out of reach.
 */
namespace Brackenloft.Tests.Screens;

public sealed class MenuTests
{
    /// <summary>
    /// Creating the game is enough to choose a language and store it. Ukrainian gets 1, which is
    /// Russian, and Japanese, for which there is nothing of its own here, gets 2, English.
    /// </summary>
    [Theory]
    [InlineData("uk", 1, "Новая Игра")]
    [InlineData("ja", 2, "New Game")]
    public void The_first_run_speaks_Russian_or_English(string system, int language, string label)
    {
        var play = new Play(new Outside { SystemLanguage = system });
        Assert.Equal(language, play.Outside.Stored["language"]);
        Assert.Contains(label, play.Screen.Title!.Panes[0].Caption);
    }

    [Fact]
    public void Each_empty_slot_tells_the_epigraph_drawn_for_it()
    {
        var play = new Play();
        play.Game.Step(0);
        // One roll for each slot described, in the order asked: slots 0 and 5 both get a 3 and so
        // the same line, and slot 1 gets the 8.
        play.Dice.Plan(3, 8, 3);
        string[] lines = [.. new[] { 0, 1, 5 }.Select(play.Game.Descriptions.Describe)];
        Assert.NotEqual(lines[0], lines[1]);
        Assert.Equal(lines[0], lines[2]); // whatever the other slots say
    }

    [Fact]
    public void A_chosen_language_is_spoken_at_the_next_start()
    {
        // Shared by both games, so the second one finds the language that the first has stored.
        var outside = new Outside();
        new Play(outside).Press("language4");
        Assert.Contains("新游戏", new Play(outside).Screen.Title!.Panes[0].Caption);
    }

    [Fact]
    public void The_first_game_starts_at_once_the_next_one_asks_for_a_slot()
    {
        var play = new Play().Press("newgame");
        Assert.Equal("00a002 00a001", play.Choices);
        play.Arrive(SceneTable.Nevsky).Press("main_menu", "exit");

        // Slot 0 holds the game that was just left, so taking it has to be confirmed. Slot 2 is
        // empty and starts at once.
        play.Press("newgame", "slot0");
        Assert.Equal("question", play.Screen.Dialogs[^1].Name);
        play.Press("no", "slot2");
        Assert.Equal((2, 0), (play.State.socket, play.State.scene));
    }

    /// <summary>
    /// Slot 0 is asked about and declined, and then the load list describes all slots again. That
    /// must not change newslot, which still says 0 until slot 3 is chosen and confirmed.
    /// </summary>
    [Fact]
    public void Describing_slots_leaves_the_open_question_alone()
    {
        var play = Play.At(SceneTable.Nevsky);
        play.Press("main_menu", "save", "slot3", "closeMessage", "main_menu", "exit", "newgame", "slot0", "no", "back", "loadgame", "back");
        Assert.Equal(0, play.State.newslot);
        play.Press("newgame", "slot3", "yes");
        Assert.Equal(3, play.State.socket);
    }

    [Fact]
    public void A_slot_is_known_by_place_date_and_money()
    {
        var gm = new gameMaster
        {
            language = 2, scene = 1, day = 5, monthtex = "June", year = 2020, hour = 9, minute = 5, texweekday = "Friday", invMoney = 5000, cardRub = 70,
        };
        // Slots count from 0 but are shown from 1, so 2 becomes #3. The 70 on the card are left
        // out as long as debitCardRub is false.
        Assert.Equal("<b>#3▐</b> Nevsky prospect\n5 June 2020, 9:05, Friday\nCash: 5,000 ₽", SlotDescription.Of(gm, 2));
        (gm.language, gm.debitCardRub) = (1, true);
        // In Russian the thousands are parted by a no-break space, so an ordinary one in the
        // expected text would fail.
        Assert.EndsWith("\nНаличные: 5\u00A0000 ₽ | Карта: 70 ₽", SlotDescription.Of(gm, 2));
    }

    [Fact]
    public void Empty_slots_say_so_and_are_dim_where_there_is_nothing_to_load()
    {
        var play = Play.At(SceneTable.Nevsky);
        // Opens a list, notes its first two slots and closes it again, so that the next list can
        // be opened from the same menu. The first slot holds the running game and has no note; the
        // second is empty.
        string Slots(string list)
        {
            play.Press(list);
            // The query is run only by the Join below, after the dialog has closed, but on the
            // slots of the dialog that was open here.
            var shown = play.Screen.Dialogs[^1].Slots.Take(2).Select(slot => slot.Note + (slot.IsDim ? " dim" : ""));
            play.Press("back");
            return string.Join(", ", shown);
        }
        play.Press("main_menu");
        Assert.Equal(", menu16", Slots("save"));
        Assert.Equal(", menu16 dim", Slots("load"));
        play.Press("exit");
        Assert.Equal(", menu16", Slots("newgame"));
        Assert.Equal(", menu16 dim", Slots("loadgame"));
    }

    [Fact]
    public void A_description_does_not_outlive_its_slot()
    {
        var play = Play.At(SceneTable.Nevsky).Press("main_menu", "save", "slot3", "closeMessage", "main_menu", "save");
        Assert.Contains("Nevsky", play.Screen.Dialogs[^1].Slots[3].Caption);
        // The names are copied by ToArray first, because the loop removes entries from the
        // collection it would otherwise be walking through.
        foreach (var file in play.Outside.Files.Keys.Where(name => name.StartsWith("save3")).ToArray()) play.Outside.Files.Remove(file);
        play.Press("back", "load");
        Assert.DoesNotContain("Nevsky", play.Screen.Dialogs[^1].Slots[3].Caption);
    }

    /// <summary>
    /// The hotel front needs a press before the map can be asked for; the other rows leave way
    /// empty. Real texts are used in all four languages, since the name on the map and the heading
    /// of the place have to match word for word.
    /// </summary>
    [Theory]
    [InlineData(SceneTable.Nevsky)]
    [InlineData(SceneTable.Hostel)]
    [InlineData(SceneTable.HotelFront, "008a001")]
    public void The_map_shows_the_player_under_the_name_that_the_place_has(string scene, params string[] way)
    {
        for (var language = 1; language <= 4; language++)
        {
            var outside = new Outside { Texts = Content.Texts };
            // Stored before the game is created, which reads it at the start.
            outside.Set("language", language);
            var play = Play.At(scene, gm => gm.cityMap = true, outside).Press(way);
            play.Press("map");
            var map = play.Screen.Map!;
            // Here counts places from 1, the list of names from 0.
            Assert.StartsWith($"<h>{map.Names[map.Here!.Value - 1]}</h>", play.Text);
        }
    }

    /// <summary>
    /// Of these addresses only the one with https gets a button; plain http, a file and no address
    /// at all leave it out.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/ru", true)]
    [InlineData("http://example.org", false)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData(null, false)]
    public void Only_a_safe_community_address_is_offered(string? address, bool isOffered)
    {
        var play = new Play(new Outside { Settings = new GameSettings { CommunityOther = address } });
        Assert.Equal(isOffered, play.Screen.Title!.Community != null);
        if (!isOffered) return;
        play.Press("community");
        Assert.Equal(address, play.Outside.Opened.Single().ToString());
    }

    /// <summary>
    /// The 42 roubles exist only in memory until leaving writes them down, so finding them after
    /// loading proves the save. The jacket is gone from it.
    /// </summary>
    [Fact]
    public void Leaving_takes_the_police_gear_and_saves()
    {
        var play = Play.At(SceneTable.Nevsky, gm => gm.policeJack = true);
        play.State.invMoney = 42;
        play.Press("main_menu", "exit", "loadgame", "slot0");
        Assert.Equal((42L, false, 1), (play.State.invMoney, play.State.policeJack, play.State.scene));
    }

    /// <summary>
    /// A full disk turns leaving into a question. The gear may be taken only once the player really
    /// goes, so answering "no" has to leave it with him.
    /// </summary>
    [Fact]
    public void Who_stays_because_saving_failed_keeps_the_police_gear()
    {
        var play = Play.At(SceneTable.Nevsky, gm => gm.policeJack = true);
        play.Outside.IsFull = true;
        play.Press("main_menu", "exit", "no");
        Assert.True(play.State.policeJack);
    }

    [Theory]
    [InlineData(SceneTable.BarShift, "ans001")]
    [InlineData(SceneTable.BarShift, "ansauto closeAdvert")]
    [InlineData(SceneTable.Mission, "018a001")]
    public void What_no_save_holds_is_never_broken_off_without_a_question(string scene, string begin)
    {
        var play = Play.At(scene, gm => gm.qOwl_01 = DoorsStage.PalermoRaid).Press(begin.Split(' '));
        // Gives slot 3 a file, so that loading it comes as far as the question.
        play.Outside.Files["save3.vrnd"] = play.Outside.Files.GetValueOrDefault("save.vrnd", "");
        var (text, choices) = (play.Text, play.Choices);

        play.Press("main_menu", "exit", "no", "load", "slot3", "no", "back", "back");
        play.Game.Close();
        play.Game.Close(); // an impatient click
        play.Press("no");
        // Closing twice asks only once: a single "no" has cleared everything, and text and choices
        // are as they were before the menu was opened.
        Assert.Empty(play.Screen.Dialogs);
        Assert.Equal((text, choices, false), (play.Text, play.Choices, play.Outside.HasQuit));

        play.Game.Close();
        play.Press("yes");
        Assert.True(play.Outside.HasQuit);
    }

    [Fact]
    public void A_shift_that_is_saved_is_said_not_to_last()
    {
        // Before the shift begins, saving opens the list of slots straight away. After ans001 a
        // warning comes first, and only "yes" leads on to the slots.
        var play = Play.At(SceneTable.BarShift).Press("main_menu", "save", "back", "back").Press("ans001", "main_menu", "save");
        Assert.Equal("game" + Message.SaveShift, play.Screen.Dialogs[^1].Text);
        play.Press("yes", "slot2", "closeMessage");
        Assert.True(play.Outside.Exists("save2.vrnd"));
    }

    /// <summary>
    /// End quits in the middle of a shift where Close would ask, because nobody may be there to
    /// answer.
    /// </summary>
    [Fact]
    public void A_system_that_ends_the_program_is_not_asked()
    {
        var play = Play.At(SceneTable.BarShift).Press("ans001");
        play.Game.End();
        Assert.True(play.Outside.HasQuit);
    }

    /// <summary>
    /// In the opening scene of a new game the menu goes without its save button, while loading and
    /// leaving remain.
    /// </summary>
    [Fact]
    public void The_station_offers_no_saving_by_hand()
    {
        var play = new Play().Press("newgame", "main_menu");
        Assert.Equal("back load exit", Play.Names(play.Screen.Dialogs[^1].Buttons));
    }

    [Fact]
    public void Text_size_stops_at_its_ends()
    {
        var play = Play.At(SceneTable.Nevsky).Press("main_menu");
        // Twelve presses are more than the way from the default 22 to the upper end at 31 needs,
        // so the surplus ones must change nothing.
        for (var i = 0; i < 12; i++) play.Press("fontPlus");
        Assert.Equal(31, play.Outside.Stored["fontsize"]);
        play.Press("fontDefault", "heightMinus");
        Assert.Equal((22, 75), (play.Outside.Stored["fontsize"], play.Outside.Stored["answerHeight"]));
    }
}
