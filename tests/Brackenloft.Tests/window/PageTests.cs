using Brackenloft.Desktop.View;
using SkiaSharp;

namespace Brackenloft.Tests.Window;

/// <summary>What of a page the player sees without scrolling.</summary>
public sealed class PageTests : IDisposable
{
    static readonly SKSizeI[] Sizes = [new(1280, 800), new(1366, 768), new(1024, 768), new(1000, 700)];

    readonly SKSurface surface = SKSurface.Create(new SKImageInfo(1366, 800));
    readonly Lettering lettering = new();
    readonly Prints prints = new();

    public void Dispose()
    {
        prints.Dispose();
        surface.Dispose();
    }

    Hand Draw(Screen screen, int language, SKSizeI size)
    {
        var hand = new Hand();
        StoryView.Draw(new Sheet(surface.Canvas, size, 1, hand, lettering, prints)
        {
            Theme = Theme.Day, Language = language, TextSize = 22, ChoiceHeight = 80,
        }, screen);
        return hand;
    }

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
        Assert.True(play.Screen.Choices.Count > 12);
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
        Assert.True(play.Text.Count(letter => letter == '\n') > 10);
        Assert.All(hand.Zones, zone => Assert.Equal(0, zone.Furthest, 1f));
    }

    [Fact]
    public void Rows_below_a_long_report_can_be_scrolled_into_sight()
    {
        var last = new Choice("last", "", () => { });
        var screen = new Screen
        {
            Text = string.Join('\n', Enumerable.Repeat("A line of the report.", 15)),
            Table = new Table([new Column("Name", 1)], [new Row(["First"]), new Row(["Last"], last)]),
        };
        var hand = Draw(screen, 2, Sizes[0]);
        var row = hand.Targets.Single();
        Assert.Null(row.Digit);
        hand.FocusNext(1);
        var scroll = row.Within!;
        Assert.InRange(row.Box.Bottom - scroll.Offset, scroll.Zone.Top + row.Box.Height, scroll.Zone.Bottom + 1);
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
            play.Dice.Plan(asset == SceneTable.Sennaya ? [2] : []);
            play.Press(buttons.Split(' '));
            foreach (var size in Sizes[..3]) // in the smallest window such texts scroll
                Assert.All(Draw(play.Screen, language, size).Scrolls, scroll => Assert.True(scroll.Value.Furthest < 2, $"{scroll.Key}, language {language}, {size}"));
        }
    }
}
