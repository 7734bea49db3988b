using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The kitchen of the player's own flat. Its figures: fridge, oven, kitchen set. The walls are done when the cupboards come.</summary>
public static class HomeKitchen
{
    const double SetFrom = .315, OvenAt = .615, TableAt = .84;

    public static void Scenery(Stage stage)
    {
        var (fridge, oven, set) = (stage.Level(0), stage.Level(1), stage.Level(2));
        Wall(stage, set);
        HomeFridge.Draw(stage, .072, fridge);
        stage.HomeWindow(.158, .282, .40, .92, panes: 2, middle: .4);
        stage.Radiator(.17, .27, .22, socks: false);
        if (fridge == 0) ColdSill(stage, .158, .282);
        else Onions(stage, .178);

        var setTo = oven < 2 ? OvenAt + .05 : OvenAt - HomeOven.Half(oven) * stage.Ground / stage.Width;
        HomeKitchenSet.Draw(stage, SetFrom, setTo, set, headroom: oven == 1 ? .52 : 0);
        HomeOven.Draw(stage, OvenAt, oven, HomeKitchenSet.TopOf(set));
        Action<Stage> table = set switch { 0 => Stool, 1 => CardboardBox, 2 => Table, _ => Bar };
        table(stage);
    }

    /// <summary>Panels would only catch the steam.</summary>
    static void Wall(Stage stage, int set)
    {
        if (set < 3)
        {
            stage.HomeWall(set);
            return;
        }
        stage.BackWall(Color("#3C6E58"));
        stage.HomeSkirting(Color("#E8DCC0"), .08);
    }

    /// <summary>Milk, cheese and half a sausage, as near to the winter as they can get.</summary>
    static void ColdSill(Stage stage, double from, double to) => stage.Stand((from + to) / 2, 1, c =>
    {
        var inks = stage.Inks;
        c.Shape($"M-.28,-.4v-.13l.05,-.06l.05,.06v.13z", inks.Indoors(Color("#F6F3E8")));
        c.Rectangle(-.28, -.49, .1, .035, inks.Indoors(Color("#4A78A0")));
        c.Shape($"M-.1,-.4v-.06l.14,-.04v.1z", inks.Indoors(Color("#E8C15A")));
        c.RoundRectangle(.1, -.45, .2, .05, .025, inks.Indoors(Color("#B0705C")));
        c.Oval(.3, -.425, .018, .025, inks.Indoors(Color("#E0A890")));
    });

    /// <summary>An onion in a glass of water, grown for its green.</summary>
    static void Onions(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        for (var i = -1; i <= 1; i++) c.Outline($"M0,-.5q{i * .02},-.08 {i * .05},-.15", inks.Indoors(Color("#5E9A4C")), .018);
        c.Oval(0, -.49, .04, .04, inks.Indoors(Color("#C98A4A")));
        c.RoundRectangle(-.04, -.48, .08, .08, .01, inks.Indoors(Color("#CFE4E0")).Alpha(.85));
    });

    static void Stool(Stage stage)
    {
        stage.BareBulb(TableAt, .80);
        stage.Stand(TableAt, 1, c =>
        {
            DrawStool(c, stage.Inks, 0);
            Noodles(c, stage.Inks, -.02, -.28);
        });
    }

    static void DrawStool(SKCanvas c, Inks inks, double x)
    {
        var wood = inks.Indoors(HomeStyle.Pine);
        c.Shape($"M{x - .13},-.25h.04L{x - .12},0h-.04zM{x + .09},-.25h.04L{x + .16},0h-.04z", Mix(wood, inks.Ink, .3));
        c.Rectangle(x - .13, -.13, .26, .025, Mix(wood, inks.Ink, .4));
        c.RoundRectangle(x - .18, -.28, .36, .04, .01, wood);
    }

    /// <summary>Supper out of a cup, a fork standing in it.</summary>
    static void Noodles(SKCanvas c, Inks inks, double x, double foot)
    {
        c.Line(x + .02, foot - .1, x + .06, foot - .2, inks.Indoors(Inks.Paper), .014);
        c.Shape($"M{x - .065},{foot - .12}h.13l-.025,.12h-.08z", inks.Indoors(Inks.Ochre));
        c.Rectangle(x - .057, foot - .08, .114, .03, inks.Indoors(Inks.Paper));
        c.Outline($"M{x - .03},{foot - .15}q-.03,-.04 0,-.08t0,-.08", SKColors.White.Alpha(.5), .012);
    }

    static void CardboardBox(Stage stage)
    {
        stage.BareBulb(TableAt, .80);
        stage.Stand(TableAt, 1, c =>
        {
            var inks = stage.Inks;
            var card = inks.Indoors(Color("#C49A64"));
            c.Rectangle(-.3, -.34, .6, .34, card);
            c.Rectangle(.2, -.34, .1, .34, Mix(card, inks.Ink, .15));
            c.Rectangle(-.05, -.34, .07, .12, Mix(card, inks.Shine, .4));
            c.Outline($"M-.2,-.06v-.1M-.23,-.13l.03,-.04l.03,.04M-.12,-.06v-.1M-.15,-.13l.03,-.04l.03,.04", inks.Ink.Alpha(.6), .012);
            c.Rectangle(-.34, -.37, .68, .035, Mix(card, inks.Shine, .25));
            Noodles(c, inks, -.14, -.37);
            c.Oval(.12, -.385, .11, .018, inks.Indoors(Inks.Paper));
            DrawStool(c, inks, .56);
        });
    }

    static void Table(Stage stage)
    {
        Lights(stage, .78, Color("#F1ECDD"), TableAt);
        stage.Chair(TableAt - .095, .37);
        stage.Chair(TableAt + .095, .37, mirrored: true);
        stage.Table(TableAt, .34, 2.1, Color("#E9DDC0"), c =>
        {
            var inks = stage.Inks;
            c.Shape($"M-.24,-1.22h.48q-.04,.22 -.24,.22t-.24,-.22z", inks.Indoors(Color("#3E6E9A")));
            foreach (var (x, color) in (ReadOnlySpan<(double, string)>)[(-.12, "#D8A24A"), (.12, "#8FB86A"), (0, "#E0B46C")]) c.Oval(x, -1.28, .11, .1, inks.Indoors(Color(color)));
            foreach (var x in (double[])[-.74, .56]) c.RoundRectangle(x, -1.18, .18, .18, .03, inks.Indoors(Inks.Paper));
        });
    }

    static void Bar(Stage stage)
    {
        var inks = stage.Inks;
        Lights(stage, .87, Color("#C98A3C"), TableAt - .065, TableAt, TableAt + .065);
        stage.Stand(TableAt, 1, c =>
        {
            var (cream, oak) = (inks.Indoors(Color("#E9E0C6")), inks.Indoors(Color("#B57F4A")));
            c.Rectangle(-.6, -.47, 1.2, .47, cream);
            for (var x = -.6; x < .55; x += .3) c.Frame(x + .04, -.42, .22, .34, 0, Mix(cream, inks.Ink, .22), .01);
            c.Rectangle(-.6, -.04, 1.2, .04, inks.Ink);
            c.Rectangle(-.68, -.52, 1.36, .055, oak);
            c.Rectangle(-.68, -.52, 1.36, .012, Mix(oak, inks.Shine, .4));
            c.Shape($"M-.1,-.6h.26q-.02,.08 -.13,.08t-.13,-.08z", inks.Indoors(Color("#5E9C98")));
            foreach (var (x, color) in (ReadOnlySpan<(double, string)>)[(-.04, "#D8A24A"), (.04, "#8FB86A"), (.1, "#E0B46C")]) c.Oval(x, -.62, .042, .04, inks.Indoors(Color(color)));
            c.RoundRectangle(.26, -.7, .07, .18, .015, inks.Indoors(Color("#2F6F5C")));
            c.Rectangle(.28, -.76, .03, .08, inks.Indoors(Color("#2F6F5C")));
            foreach (var x in (double[])[-.44, -.34]) c.RoundRectangle(x, -.58, .06, .06, .01, inks.Indoors(Inks.Paper));
        });
        foreach (var side in (int[])[-1, 1]) stage.Stool(TableAt + side * .05, .33);
    }

    /// <summary>Switched on when it gets dark.</summary>
    static void Lights(Stage stage, double above, SKColor shade, params double[] places)
    {
        if (stage.Inks.Dark < .25) stage.DarkLamps(above, shade, places);
        else stage.HangingLamps(above, shade, places);
    }
}
