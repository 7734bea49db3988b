/*
 * Lays out pages on an off-screen Skia surface and checks where things come to stand. A Screen
 * comes from a scene played through Play or is built by hand; StoryView or StatusView draws it on
 * a Sheet, and the Hand given to that Sheet afterwards holds the pressable boxes (Targets) and the
 * scrolling parts (Scrolls, Zones) to be checked. Where boxes say too little, tests read pixels
 * back from the surface. The surface keeps what was drawn before, so tests that compare several
 * drawings by their pixels clear it in between.
 */
using Brackenloft.Desktop.Art;
using Brackenloft.Desktop.View;
using Brackenloft.Hotels;
using Brackenloft.Tests.Hotels;
using SkiaSharp;

namespace Brackenloft.Tests.Window;

/// <summary>What of a page the player sees without scrolling.</summary>
public sealed class PageTests : IDisposable
{
    /// <summary>
    /// The order matters: most tests take the first size, [..2] picks the two widest windows, and
    /// [..3] leaves out the smallest, which must therefore stay last.
    /// </summary>
    static readonly SKSizeI[] Sizes = [new(1280, 800), new(1366, 768), new(1024, 768), new(1000, 700)];

    /// <summary>
    /// As wide as the widest and as high as the highest of the sizes, 1366 and 800, so that no
    /// window drawn here reaches beyond the pixels that can be read back.
    /// </summary>
    readonly SKSurface surface = SKSurface.Create(new SKImageInfo(1366, 800));
    readonly Lettering lettering = new();
    readonly Prints prints = new();

    /// <summary>
    /// xUnit makes a new instance for each test case, so surface and prints live for one case only
    /// and no drawing is handed on to the next.
    /// </summary>
    public void Dispose()
    {
        prints.Dispose();
        surface.Dispose();
    }

    /// <summary>
    /// Text size 22 is what the game returns to on Ctrl+0, and 31 is the largest a player can set;
    /// tests of cramped pages pass the latter.
    /// </summary>
    Sheet Paper(int language, SKSizeI size, Hand hand, Theme? theme = null, float textSize = 22) => new(surface.Canvas, size, 1, hand, lettering, prints)
    {
        Theme = theme ?? Theme.Day, Language = language, TextSize = textSize, ChoiceHeight = 80,
    };

    /// <summary>
    /// Takes a new hand for each drawing, so the result holds the targets and scroll offsets of
    /// this page alone. Tests in which focus or scrolling must outlast a drawing keep a hand of
    /// their own and call StoryView themselves.
    /// </summary>
    Hand Draw(Screen screen, int language, SKSizeI size)
    {
        var hand = new Hand();
        StoryView.Draw(Paper(language, size, hand), screen);
        return hand;
    }

    /// <summary>
    /// The language goes in as a stored setting, as the game would find it from an earlier session,
    /// together with the real texts, since the length of the translations is what these tests are
    /// about.
    /// </summary>
    static Play Enter(string asset, int language, Action<gameMaster> setUp) =>
        Play.At(asset, setUp, new Outside { Texts = Content.Texts, Stored = { ["language"] = language } });

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void All_stations_are_in_sight_in_every_window(int language)
    {
        var play = Enter(SceneTable.Metro, language, gm => gm.station = 3);
        // Guards the next line: a short list would fit in any window and prove nothing.
        Assert.True(play.Screen.Choices.Count > 12);
        // Furthest is how far a zone can be scrolled, so 0 means that the whole list fits. The
        // last argument is a tolerance of one pixel for rounding.
        foreach (var size in Sizes) Assert.Equal(0, Draw(play.Screen, language, size).Scrolls["choices"].Furthest, 1f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void The_question_at_the_end_of_a_long_story_is_in_sight(int language)
    {
        var play = Enter(SceneTable.Nevsky, language, gm => gm.qOwl_02 = MannersStage.ShiftsOffered).Press("owlbk");
        var hand = Draw(play.Screen, language, Sizes[0]);
        // Makes sure that the story is long enough to matter: more than ten line breaks are at
        // least twelve lines.
        Assert.True(play.Text.Count(letter => letter == '\n') > 10);
        // Looks at the zones of the whole page, because the question could be pushed out of sight
        // in the text as well as among the choices.
        Assert.All(hand.Zones, zone => Assert.Equal(0, zone.Furthest, 1f));
    }

    [Fact]
    public void A_long_story_keeps_its_air_and_scrolls_while_notes_beside_the_bars_tables_stand_close()
    {
        var screen = new Screen { Text = string.Join('\n', Enumerable.Repeat("“I have told you all that I know about the hotel, and a little more than that,” says Varvara, and looks at the clock.", 12)) };
        screen.Choices.Add(new Choice("leave", "Leave", () => { }));
        // It is not enough that the text scrolls a little; 100 pixels show that the paragraphs
        // were not pressed together to make them nearly fit.
        Assert.True(Draw(screen, 2, Sizes[0]).Scrolls["text"].Furthest > 100);

        screen.Text = string.Join('\n', Enumerable.Repeat("Soup — in 14 min", 10));
        // One table is enough to turn the page into that of the bar, where the ten notes must fit
        // without scrolling.
        screen.BarTables = [new TableCard("Table 1", 2, "", [], 4, false)];
        Assert.Equal(0, Draw(screen, 2, Sizes[0]).Scrolls["text"].Furthest, 1f);
    }

    [Fact]
    public void A_story_that_goes_on_below_never_seems_to_end_with_a_paragraph()
    {
        var screen = new Screen { Text = string.Join('\n', Enumerable.Repeat("She has a good deal to say about the hotel, and looks at the clock before every word of it.", 20)) };
        // 27 heights from 700 to 778. In steps of three pixels the lower edge of the text falls
        // now within a line, now between two paragraphs, and the second case is the one that could
        // look like an end.
        for (var height = 700; height < 780; height += 3)
        {
            // Without this, letters left from the height before would be counted too.
            surface.Canvas.Clear();
            var zone = Draw(screen, 2, new SKSizeI(1000, height)).Scrolls["text"].Zone;
            using var page = surface.Snapshot();
            using var bitmap = SKBitmap.FromImage(page);
            // Counts dark pixels in the lowest 20 rows of the text zone, 300 columns wide. Of
            // these 6000 pixels more than 50 must belong to letters; a gap between paragraphs at
            // the edge would leave next to none.
            var letters = Enumerable.Range((int)zone.Left, 300).Sum(x => Enumerable.Range((int)zone.Bottom - 20, 20).Count(y => bitmap.GetPixel(x, y).Red < 190));
            Assert.True(letters > 50, $"{letters} at {height}");
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void The_bars_manager_is_heard_to_the_end_in_large_letters(int language)
    {
        var play = Enter(SceneTable.BarShift, language, _ => { });
        var hand = new Hand();
        // Doesn't go through Draw, which has no way to pass the larger text size.
        StoryView.Draw(Paper(language, new SKSizeI(1024, 768), hand, textSize: 31), play.Screen);
        Assert.Equal(2, hand.Targets.Count);
        Assert.All(hand.Zones, zone => Assert.Equal(0, zone.Furthest, 1f));
    }

    [Fact]
    public void The_windows_behind_the_bars_tables_show_hour_and_weather()
    {
        var screen = new Screen { BarTables = [new TableCard("Table 1", 0, "", [], 4, false)] };
        var night = Above(23);
        var day = Above(9);
        // Compares averages, as single pixels may be dark by day and bright at night. A difference
        // of 20 levels of red is one that can be seen.
        Assert.True(day.Average(pixel => pixel.Red) > night.Average(pixel => pixel.Red) + 20);
        screen.Rain = 5000;
        var rain = Above(9);
        // Both were taken at nine o'clock, so only the rain can make the difference. Arrays are
        // compared pixel by pixel.
        Assert.NotEqual(day, rain);
        (screen.Rain, screen.Snow) = (0, 900);
        Assert.NotEqual(rain, Above(9));

        // Returns 48,000 pixels of the strip from x 100 to 899 and y 50 to 109. Only the hour is
        // set here; rain and snow stay as the test has left them on the shared screen.
        SKColor[] Above(int hour)
        {
            screen.Status = Status.Empty with { Hour = hour };
            surface.Canvas.Clear();
            Draw(screen, 2, Sizes[0]);
            using var page = surface.Snapshot();
            using var bitmap = SKBitmap.FromImage(page);
            return [.. Enumerable.Range(50, 60).SelectMany(y => Enumerable.Range(100, 800).Select(x => bitmap.GetPixel(x, y)))];
        }
    }

    [Fact]
    public void A_story_moves_off_the_picture_as_far_as_the_choices_leave_room()
    {
        var screen = new Screen { Text = string.Join('\n', Enumerable.Repeat("She has a good deal to say about the hotel.", 8)) };
        // The same story once above two choices and once above five, where less room is left to
        // move down.
        var (few, many) = (Lay(2), Lay(5));
        Assert.True(few.Text > 200 && few.Text > many.Text + 20, $"{few}, {many}"); // the picture's ground lies at 204
        // Only the story may move: the buttons must keep their size, whatever their number.
        Assert.Equal(many.Choice, few.Choice);

        (float Text, SKSize Choice) Lay(int choices)
        {
            // The screen is shared by both calls, so the choices of the first would otherwise be
            // counted in the second.
            screen.Choices.Clear();
            for (var i = 0; i < choices; i++) screen.Choices.Add(new Choice($"{i}", "Wait in front of the hotel until the porter has found the key to the lift", () => { }));
            var hand = Draw(screen, 2, Sizes[0]);
            return (hand.Scrolls["text"].Zone.Top, hand.Targets[0].Box.Size);
        }
    }

    /// <summary>Or the next click on the same spot would hit another one.</summary>
    [Fact]
    public void Choices_stay_under_the_hand_while_only_the_story_changes()
    {
        var screen = new Screen { Choices = { new Choice("wait", "Wait", () => { }), new Choice("leave", "Leave", () => { }) } };
        // One hand goes through all the drawings, as in a window that stays open; with a new one
        // for each, this would be a test of separate pages.
        var hand = new Hand();
        var first = Below(8);
        // Seven lines fewer would let the choices move up, but as they are the same choices their
        // top must not change by even a fraction.
        Assert.Equal(first, Below(1));
        screen.Choices.RemoveAt(1);
        // With another list of choices the place is free to change, and now the short story does
        // let them rise.
        Assert.True(Below(1) < first);

        float Below(int lines)
        {
            screen.Text = string.Join('\n', Enumerable.Repeat("She has a good deal to say about the hotel.", lines));
            // Emptied first, so that index 0 is a box of the drawing that follows and not of the
            // one before.
            hand.Targets.Clear();
            StoryView.Draw(Paper(2, Sizes[0], hand), screen);
            return hand.Targets[0].Box.Top;
        }
    }

    [Fact]
    public void A_face_below_a_long_text_is_not_squeezed_into_a_strip()
    {
        var screen = new Screen { Portrait = new Portrait("varvara"), Choices = { new Choice("wait", "Wait", () => { }) } };
        screen.Text = "A word.";
        var usual = Draw(screen, 2, Sizes[0]).Targets.Single().Box;
        screen.Text = string.Join('\n', Enumerable.Repeat("She has a good deal to say about the hotel.", 16));
        var low = Draw(screen, 2, Sizes[0]).Targets.Single().Box;
        // What the picture loses in height it loses in width as well, and the choice follows it
        Assert.True(low.Top > usual.Top + 50 && low.Left < usual.Left - 50, $"{usual}, {low}");
        // The right edge stays while the left one moves out by more than 50, so the choice has
        // become wider and not merely shifted.
        Assert.Equal(usual.Right, low.Right);
    }

    [Fact]
    public void Rows_below_a_long_report_can_be_scrolled_into_sight()
    {
        // Only the second row gets a choice, which is why the page has a single target although
        // the table has two rows.
        var last = new Choice("last", "", () => { });
        var screen = new Screen
        {
            Text = string.Join('\n', Enumerable.Repeat("A line of the report.", 15)),
            Table = new Table([new Column("Name", 1)], [new Row(["First"]), new Row(["Last"], last)]),
        };
        var hand = Draw(screen, 2, Sizes[0]);
        var row = hand.Targets.Single();
        // Rows are reached by pointer and focus only; digits are left to the choices.
        Assert.Null(row.Digit);
        // Moving the focus must also scroll its target into sight.
        hand.FocusNext(1);
        var scroll = row.Within!;
        // The box was measured before scrolling and the page isn't drawn again, so the offset is
        // taken off by hand. The bottom must lie at least one row height below the top of the zone
        // and at most a pixel below its end, which means that the whole row is seen.
        Assert.InRange(row.Box.Bottom - scroll.Offset, scroll.Zone.Top + row.Box.Height, scroll.Zone.Bottom + 1);
    }

    /// <summary>Both lists are far longer than their zones.</summary>
    static Screen Wages()
    {
        // The names row0 to row39 and wage0 to wage39 tell the tests below which of the two lists
        // has the focus.
        var screen = new Screen { Text = "Whose?", Table = new Table([new Column("Name", 1)], [.. Enumerable.Range(0, 40).Select(i => new Row([$"{i}"], new Choice($"row{i}", "", () => { })))]) };
        for (var i = 0; i < 40; i++) screen.Choices.Add(new Choice($"wage{i}", "Set pay for Olga Panasyuk", () => { }));
        return screen;
    }

    /// <summary>Presses a key, then draws the page anew as the window does.</summary>
    string? Focus(Hand hand, Screen screen, Action press)
    {
        // The key must come before the lists are emptied, since it looks for its way among the
        // targets of the last drawing. Scrolls is left alone: it carries the offsets from which
        // the next drawing starts.
        press();
        hand.Targets.Clear();
        hand.Zones.Clear();
        StoryView.Draw(Paper(2, Sizes[0], hand), screen);
        return hand.Focus?.Name;
    }

    [Fact]
    public void Arrows_lead_to_what_is_in_sight()
    {
        var screen = Wages();
        var hand = Draw(screen, 2, Sizes[0]);
        // Moves the table away from its beginning, so that the rows in sight are neither its first
        // nor its last.
        Focus(hand, screen, () => hand.Scrolls["table"].MoveBy(360));
        hand.Focus = screen.Choices[0];
        // The long list stands in two columns, wage0 beside wage1 and wage2 below wage0, so one
        // step down skips a number.
        Assert.Equal("wage2", Focus(hand, screen, () => hand.FocusTowards(0, 1)));
        Assert.Equal("wage0", Focus(hand, screen, () => hand.FocusTowards(0, -1)));
        // Above wage0 there are no more choices, so the focus passes into the table.
        Focus(hand, screen, () => hand.FocusTowards(0, -1));
        var row = hand.Targets.Single(target => target.Choice == hand.Focus);
        Assert.StartsWith("row", row.Choice.Name);
        // After the new drawing the box already allows for scrolling. The focus must have landed
        // on one of the lowest rows in sight, not on row39, which is last in the list but hidden.
        Assert.InRange(row.Box.Bottom, row.Within!.Zone.Bottom - 2 * row.Box.Height, row.Within.Zone.Bottom);

        // The wheel has taken the page away from the focus
        Focus(hand, screen, () => hand.Scrolls["table"].MoveBy(600));
        Focus(hand, screen, () => hand.FocusTowards(0, 1));
        // 360 and 600 make 960. More than 900 shows that the arrow went on from the rows now in
        // sight; had it gone on from the row focused before, the table would have been taken back
        // towards 360.
        Assert.True(hand.Scrolls["table"].Offset > 900);
    }

    [Fact]
    public void Home_end_and_page_keys_take_the_focus_along_its_own_list()
    {
        var screen = Wages();
        var hand = Draw(screen, 2, Sizes[0]);
        hand.Focus = screen.Choices[1];
        // Infinity stands for the End key and negative infinity for Home; finite numbers are
        // pages.
        Assert.Equal("wage39", Focus(hand, screen, () => hand.ScrollPages(float.PositiveInfinity)));
        // Home returns to wage1 and not to wage0, because the focus keeps to its column, here the
        // right one with the odd numbers.
        Assert.Equal("wage1", Focus(hand, screen, () => hand.ScrollPages(float.NegativeInfinity)));
        // A page is four rows of two here: 1 + 4 * 2 = 9.
        Assert.Equal("wage9", Focus(hand, screen, () => hand.ScrollPages(1)));
        // The table must not move along, as the focus is in the other list.
        Assert.Equal(0, hand.Scrolls["table"].Offset);
        Assert.All(hand.Targets.Where(target => target.Choice == hand.Focus), target => Assert.True(target.Box.Bottom < target.Within!.Zone.Bottom));
    }

    [Fact]
    public void Home_leads_back_to_the_words_before_a_table()
    {
        var screen = Wages();
        screen.Text = "<h>Office</h>\nWhose?\nThree more lines\nstand before\nthe names.";
        screen.IsReport = true;
        var hand = Draw(screen, 2, Sizes[0]);
        hand.Focus = screen.Table!.Rows[0].Press;
        Assert.Equal("row39", Focus(hand, screen, () => hand.ScrollPages(float.PositiveInfinity)));
        Assert.Equal("row0", Focus(hand, screen, () => hand.ScrollPages(float.NegativeInfinity)));
        // To show row0 alone, a smaller step back would do. Offset 0 means that the lines before
        // the table are in sight again as well.
        Assert.All(hand.Scrolls.Values, scroll => Assert.Equal(0, scroll.Offset));
    }

    [Fact]
    public void A_warning_can_be_read_on_a_lit_row_at_night()
    {
        var screen = new Screen { Table = new Table([new Column("Name", 1)], [new Row(["Olga <bad>▼▼▼</bad>"], new Choice("row", "", () => { }))]) };
        var hand = Draw(screen, 2, Sizes[0]);
        var row = hand.Targets.Single().Box;
        // Lights the row: the pointer is put on its middle and time moves on, so that the next
        // drawing shows it lit.
        hand.Pointer = new SKPoint(row.MidX, row.MidY);
        hand.Advance(1);
        hand.Advance(1);
        StoryView.Draw(Paper(2, Sizes[0], hand, Theme.Night), screen);
        // The page is drawn for the night, yet the warning must be printed in the day's colour for
        // bad news. Printed fails when it finds no pixel of it.
        Printed(Theme.Day.Bad, row);
    }

    [Fact]
    public void A_long_caption_stays_inside_its_panel_button()
    {
        var hand = new Hand();
        var screen = new Screen { Status = Status.Empty with { Clock = "21:00", Temperature = "+5 °C", Conditions = [new Condition("元気", 7, false)] }, PanelButtons = { new Choice("sides", "左右を入れ替える", () => { }) } };
        StatusView.Draw(Paper(3, Sizes[2], hand, textSize: 31), screen);
        var box = hand.Targets.Single().Box;
        // Searches two pixels less at the sides but twelve more above and below, so that a caption
        // running out of the button is found and measured too. With a button 40 high it may be at
        // most 25 high, and at least 5, so that a mere speck doesn't pass.
        Assert.InRange(Printed(Glass.Caption, SKRect.Inflate(box, -2, 12)).Height, 5, box.Height / 2 + 5);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void A_hotel_floor_is_seen_whole_while_builders_are_at_work(int language)
    {
        foreach (var seed in new[] { 2, 3 }) // fifteen rooms of all kinds and conditions
        {
            var play = Enter(SceneTable.Dolphin, language, gm =>
            {
                (gm.hour, gm.weekday) = (10, 2);
                // A fixed seed gives the same hotel on each run, so a failure can be repeated.
                var hotel = GrandHotel.AtRandom(gm, new Random(seed));
                hotel.finance.auditDay = 0;
                // Writes the hotel back into the game's state, from which the page is made;
                // changes to the object alone would not be seen there.
                hotel.saveToGM();
            }).Press("Building", "Building_3");
            foreach (var size in Sizes[..2]) Assert.Equal(0, Draw(play.Screen, language, size).Scrolls["text"].Furthest, 1f);
        }
    }

    /// <summary>Fifteen rooms and what they cost, as on the hotel's drawing of a floor.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Short_figures_of_a_report_stand_side_by_side_before_they_scroll(bool hasTable)
    {
        // 22 short lines, from Room 201 to Room 222, too many to stand below one another with the
        // heading.
        var figures = Enumerable.Range(1, 22).Select(i => $"Room {200 + i}: <good>fine</good>");
        var screen = new Screen { IsReport = true, Text = "<h>Office</h>\nGuest rooms.\n<faint>····················</faint>\n" + string.Join('\n', figures) };
        screen.Choices.Add(new Choice("back", "Go back", () => { }));
        // The row has no choice of its own. The table only takes room away from the figures.
        if (hasTable) screen.Table = new Table([new Column("Name", 1)], [new Row(["Only one"])]);
        Assert.All(Draw(screen, 2, Sizes[0]).Scrolls, scroll => Assert.Equal(0, scroll.Value.Furthest, 1f));
    }

    [Fact]
    public void A_note_under_a_name_makes_its_row_higher()
    {
        string[] names = ["First", "Second\n<bad>wants to leave</bad>", "Third"];
        var screen = new Screen { Table = new Table([new Column("Name", 1)], [.. names.Select(name => new Row([name], new Choice(name, "", () => { })))]) };
        SKRect[] rows = [.. Draw(screen, 2, Sizes[0]).Targets.Select(target => target.Box)];
        // The note needs a line of its own, so the second row must gain more than 20 pixels over a
        // plain one.
        Assert.True(rows[1].Height > rows[0].Height + 20);
        // The row after it must begin where the higher one ends, with neither gap nor overlap.
        Assert.Equal(rows[1].Bottom, rows[2].Top, 1f);
    }

    [Fact]
    public void A_list_too_long_for_its_zone_stands_in_two_columns()
    {
        var screen = new Screen { Text = "Whom?" };
        for (var i = 0; i < 40; i++) screen.Choices.Add(new Choice($"{i}", "Dismiss Olga Panasyuk", () => { }));
        // Boxes of one column share their left edge, so the number of different left edges is the
        // number of columns.
        foreach (var size in Sizes) Assert.Equal(2, Draw(screen, 2, size).Targets.Select(target => target.Box.Left).Distinct().Count());
    }

    /// <summary>The longest texts and the fullest lists of the city centre.</summary>
    [Theory]
    [InlineData(SceneTable.Gostinka, "ans158 ans164")]
    [InlineData(SceneTable.Gostinka, "ans160 ans179 ans194")]
    [InlineData(SceneTable.Sennaya, "008a003 008a007")]
    [InlineData(SceneTable.Sennaya, "008a005 008a016 008a033 008a035 work10")]
    [InlineData(SceneTable.Zinger, "ans134 ans147 ans135 ans148")]
    public void Long_pages_are_seen_whole(string asset, string buttons)
    {
        for (var language = 1; language <= 4; language++)
        {
            var play = Enter(asset, language, gm =>
            {
                (gm.hour, gm.weekday, gm.invMoney) = (asset == SceneTable.Sennaya ? 10 : 12, 2, 10_000);
                (gm.kulon, gm.goldchain, gm.muskeet, gm.saber, gm.statue, gm.oldcoin) = (1, 1, 1, 1, 1, 1);
                gm.bookBible = gm.bookBarista = gm.shoker = gm.udochka = true;
            });
            // Has to come before the presses, because they may already roll the dice.
            play.Dice.Plan(asset == SceneTable.Sennaya ? [2] : []);
            // The buttons are a path through the scene and must be pressed in this order, as a
            // later one may appear only after the one before.
            play.Press(buttons.Split(' '));
            foreach (var size in Sizes[..3]) // in the smallest window such texts scroll
                Assert.All(Draw(play.Screen, language, size).Scrolls, scroll => Assert.True(scroll.Value.Furthest < 2, $"{scroll.Key}, language {language}, {size}"));
        }
    }

    /// <summary>The middle of everything printed in a colour, and how far it reaches, within a part of the page.</summary>
    SKRect Printed(SKColor color, SKRect part)
    {
        using var page = surface.Snapshot();
        using var bitmap = SKBitmap.FromImage(page);
        var found = SKRect.Empty;
        for (var y = (int)part.Top; y < part.Bottom; y++)
        {
            for (var x = (int)part.Left; x < part.Right; x++)
            {
                // Counts exact matches only, so the softened edges of letters and shapes are left
                // out. The first match starts a square of one pixel, and each further one widens
                // it: matches at (10, 5) and (14, 7) give a rectangle 5 wide and 3 high.
                if (bitmap.GetPixel(x, y) == color) found = found.IsEmpty ? SKRect.Create(x, y, 1, 1) : SKRect.Union(found, SKRect.Create(x, y, 1, 1));
            }
        }
        // Lets callers use this as a plain check that the colour occurs at all; without a match
        // there is no rectangle to return.
        Assert.False(found.IsEmpty);
        return found;
    }

    [Fact]
    public void The_plan_shows_spot_and_storey_beside_all_choices()
    {
        // A grid of five by five in reading order: index 12 is column 3, row 3. No way leads on
        // from the last column or from the last row.
        PlanSpot[] spots = [.. Enumerable.Range(0, 25).Select(i => new PlanSpot(i % 5 + 1, i / 5 + 1, i % 5 < 4, i < 20, i == 12))];
        foreach (var size in Sizes)
        {
            // The house stands in the right fifth of the frame.
            var frame = new SKRect(.03f * size.Width, .555f * size.Height, .222f * size.Width, .95f * size.Height);
            // SKRect is a value type, so both are copies, and moving their edges leaves the frame
            // as it is. At a width of 1280 the frame reaches from 38 to 284, and map and house
            // meet at 247.
            var (map, house) = (frame, frame);
            map.Right = house.Left = frame.Right - 37;
            SKRect before = default, storey = default;
            for (var step = 0; step < 5; step++)
            {
                // The lit spot of the step before would otherwise be found again and stretch the
                // rectangle.
                surface.Canvas.Clear();
                // Six places further in the list is one column to the right and one row down: 0,
                // 6, 12, 18 and 24 run along the diagonal. The storey goes up by one at the same
                // time.
                var screen = new Screen { Plan = new FloorPlan(step, spots, step * 6) };
                for (var i = 0; i < 5; i++) screen.Choices.Add(new Choice($"way{i}", "Somewhere else", () => { }));
                var hand = Draw(screen, 2, size);

                Assert.Equal(5, hand.Targets.Count);
                Assert.All(hand.Targets, target => Assert.True(target.Box.Left > frame.Right));
                var (here, lit) = (Printed(Glass.Lit, map), Printed(Glass.Lit, house));
                if (step > 0)
                {
                    Assert.True(here.Left > before.Right && here.Top > before.Bottom, $"from {before} to {here}");
                    // y grows downwards, so a higher storey must end at or above the top of the
                    // one before.
                    Assert.True(lit.Bottom <= storey.Top, $"storey {step} at {lit}");
                }
                (before, storey) = (here, lit);
            }
        }
    }

    [Fact]
    public void A_plan_has_a_wall_wherever_no_way_leads()
    {
        SKColor Between(bool isOpen)
        {
            surface.Canvas.Clear();
            // Only the way between the first two spots differs between the calls. The index 2 puts
            // the player on the third spot, in the far corner, where its mark can't cover the
            // pixel that is read.
            Draw(new Screen { Plan = new FloorPlan(0, [new(1, 1, isOpen, false, false), new(2, 1, false, false, false), new(5, 5, false, false, false)], 2) }, 2, Sizes[0]);
            using var page = surface.Snapshot();
            using var bitmap = SKBitmap.FromImage(page);
            // Lies between the first two spots at 1280 x 800 only; a change to the plan's place or
            // scale has to be followed here.
            return bitmap.GetPixel(98, 498);
        }

        Assert.True(Between(isOpen: true).Red > 245);
        Assert.True(Between(isOpen: false).Red < 225);
    }

    [Fact]
    public void A_valves_lever_lies_along_the_pipe_only_when_it_is_open()
    {
        // With four valves to a row, every third one open gives each row and column both kinds, so
        // mixed-up rows and columns would be noticed.
        var isOpen = (int i) => i % 3 == 0;
        Choice[] valves = [.. Enumerable.Range(0, 16).Select(i => new Choice($"valve{i}", "", () => { }) { IsOpen = isOpen(i) })];
        foreach (var size in Sizes)
        {
            surface.Canvas.Clear();
            var hand = Draw(new Screen { Board = new Board(4, 4, valves) }, 2, size);
            // The loop below pairs targets with valves by index, which holds only if they are
            // drawn in the board's order.
            Assert.Equal(valves, hand.Targets.Select(target => target.Choice));
            foreach (var (i, target) in hand.Targets.Index())
            {
                var lever = Printed(Valve.Lever, target.Box);
                Assert.Equal(isOpen(i), lever.Width > 2 * lever.Height);
                // Not the same as the line before: a square or slanting lever is neither wide nor
                // high enough, and would pass for a closed valve with one check and for an open
                // one with the other.
                Assert.Equal(!isOpen(i), lever.Height > 2 * lever.Width);
            }
        }
    }

    /// <summary>The picture stays the same for an hour, its clock must not. The one in the station is four minutes slow, by its own text.</summary>
    [Theory]
    [InlineData(SceneTable.Vosstaniya, 0)]
    [InlineData(SceneTable.Station, 4)]
    public void A_public_clock_shows_the_time_of_the_page(string asset, int minutesSlow)
    {
        var play = Play.At(asset);
        using var view = new GameView(play.Game, () => { });
        using var bitmap = new SKBitmap(1280, 800);
        using var canvas = new SKCanvas(bitmap);
        view.Resize(bitmap.Info.Size, 1);
        // Place is the matrix that takes points of the clock's face, with its centre at 0, 0, to
        // the picture. Exactly one clock is expected.
        var clock = Assert.Single(Backdrops.Draw(canvas, bitmap.Info.Size, play.Screen.Place, 15)).Place;

        // Directions on the face with y growing downwards: the full hour points up to (0, -1), a
        // quarter past to the right.
        foreach (var (minute, x, y) in (ReadOnlySpan<(int, float, float)>)[(0, 0, -1), (15, 1, 0), (30, 0, 1), (45, -1, 0)])
        {
            (play.State.hour, play.State.minute) = (15, minute + minutesSlow);
            play.Arrive(asset);
            // Advances at least once after arriving, before it asks whether the view has settled;
            // a picture caught in between could still show the old time.
            for (view.Advance(.1); !view.IsSettled; view.Advance(.1)) Thread.Sleep(5);
            view.Paint(canvas);
            Assert.True(IsDark(x, y), $"no minute hand at {minute}");
            Assert.False(IsDark(-x, -y), $"a second minute hand at {minute}");
        }

        // Beyond the end of the hour hand, before the marks
        bool IsDark(float x, float y)
        {
            var point = clock.MapPoint(x * .57f, y * .57f);
            return bitmap.GetPixel((int)point.X, (int)point.Y).Red < 150;
        }
    }
}
