/*
 * Paints a kitchen onto a Stage from back to front: Scenery lays the wall first and the furniture
 * and cook later, so the order of its calls is the depth of the room. Places across are shares of
 * the stage's width, and heights count up from the floor. Inside a Stand callback the origin is
 * the foot of the thing, one unit is its height and negative y goes up. Rooftop borrows Cardigan
 * and Hair for its sitting figure, and lends its View to the window here.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Anya's kitchen: soup on the stove, and a chair from which the door can be seen.</summary>
public static class AnyasKitchen
{
    /// <summary>
    /// Kept without any light on it, so that each user adds its own: Indoors in Cook, Outdoors on
    /// the roof.
    /// </summary>
    public static readonly SKColor Cardigan = Color("#3F8A5C");

    static readonly SKColor Copper = Color("#C4602E");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Fade(0, 1, 0, 1, inks.Indoors(Color("#D97F4C")), inks.Indoors(Color("#FBC98A")));
        Wallpaper(stage);
        Door(stage, .055);
        stage.CoatHooks(.115, .80, 2, seed: 1, size: .5);
        Splashback(stage, .185, .40);
        Pans(stage, .295);
        Stove(stage, .235);
        Cook(stage, .302);
        stage.Window(.455, .625, .34, .92, Inks.Paper, Rooftop.View, panes: 2);
        stage.Radiator(.475, .605, .20, socks: false);
        (stage with { Ground = stage.Up(.33) }).Plant(.478, .40);
        stage.HangingLamps(.80, Color("#3F8A86"), .735);
        // The chairs stand .06 to either side of the table's .735 and come before it, so that the
        // table covers whatever it overlaps.
        stage.Chair(.675, .40);
        stage.Chair(.795, .40, mirrored: true);
        stage.Table(.735, .33, 2.1, Color("#9A5A34"), Supper);
        stage.Shelf(.86, .975, .05, .90, 4, Color("#8A4A2C"), 252, Crockery, light: .35);

        // Drawn in the table's units, where the top lies at -1: the bowls end at -1.12 + .12 and
        // the bottle at -1.42 + .42, so both rest on it.
        void Supper(SKCanvas c)
        {
            foreach (var x in (double[])[-.6, .55])
            {
                c.Shape($"M{x - .2},-1.12h.4q-.04,.12 -.2,.12t-.2,-.12z", Inks.Paper);
            }
            c.RoundRectangle(-.08, -1.42, .14, .42, .03, inks.Indoors(Color("#2F6F5C")));
            c.Rectangle(-.04, -1.6, .06, .2, inks.Indoors(Color("#2F6F5C")));
            c.Rectangle(-.08, -1.28, .14, .16, Inks.Paper);
        }
    }

    /// <summary>Hair that can be told from the far end of a bar; <paramref name="x"/> and <paramref name="y"/> are the middle of the head.</summary>
    public static void Hair(SKCanvas c, double x, double y, double size) => c.At(x, y, size, head =>
        head.Shape($"M.95,-.5C.8,-1.35 -.5,-1.6 -1.15,-.8C-1.5,-.3 -1.4,.5 -1.65,1.25L-.1,1.05C-.35,.4 -.2,-.2 .95,-.5z", Copper));

    static void Wallpaper(Stage stage)
    {
        var print = stage.Inks.Indoors(Color("#E0A458"));
        for (var i = 0; i < 150; i++)
        {
            // Five rows of thirty, with odd rows pushed half a step aside: i = 31 gives row 1,
            // column 1, hence 1.5 / 30 = .05 across and .14 + .18 = .32 up.
            var (row, column) = (i / 30, i % 30);
            stage.Stand((column + row % 2 * .5) / 30, .05, c => c.Shape($"M0,-.8Q.5,-.4 0,.5Q-.5,-.4 0,-.8z", print), above: .14 + row * .18);
        }
        stage.Block(0, 1, 0, .05, stage.Inks.Indoors(Color("#9A5A34")));
    }

    static void Door(Stage stage, double at) => stage.Stand(at, .88, c =>
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#8A4A2C"));
        c.Rectangle(-.27, -1.03, .54, 1.03, Mix(wood, inks.Shine, .25));
        c.Rectangle(-.22, -.98, .44, .98, wood);
        foreach (var y in (double[])[-.9, -.42]) c.Rectangle(-.16, y, .32, .34, Mix(wood, inks.Ink, .25));
        c.Oval(0, -.73, .025, .025, inks.Shine);
        // The chain starts on the leaf at .12 and passes its edge at .22 to end over the frame, so
        // it must be drawn after both.
        c.Outline($"M.12,-.52Q.2,-.42 .28,-.52", Inks.Ochre, .02);
        c.Oval(.16, -.46, .03, .03, Inks.Ochre);
    });

    static void Splashback(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var tile = inks.Indoors(Color("#3F8A86"));
        stage.Block(from, to, .05, .66, tile);
        for (var at = from; at < to; at += .0125) stage.Block(at, at + .001, .05, .66, Mix(tile, inks.Shine, .35));
        for (var y = .08; y < .66; y += .08) stage.Block(from, to, y, y + .006, Mix(tile, inks.Shine, .35));
    }

    /// <summary>
    /// Draws one piece rightwards from x = 0 and returns its breadth with a gap added: the plate
    /// covers 0 to .6 and returns .66. The glaze is drawn from random before the shape; swapping
    /// the two would change what a given seed yields.
    /// </summary>
    static double Crockery(SKCanvas c, Random random, Inks inks)
    {
        SKColor[] glazes = [Inks.Paper, Color("#3F8A86"), Color("#E0A43C"), Color("#D8703A")];
        var glaze = inks.Indoors(glazes[random.Next(glazes.Length)]);
        switch (random.Next(3))
        {
            case 0:
                c.Oval(.3, -.32, .3, .32, glaze);
                c.Oval(.3, -.32, .18, .2, Mix(glaze, inks.Ink, .18));
                return .66;
            case 1:
                c.RoundRectangle(0, -.52, .3, .52, .05, glaze);
                c.Rectangle(.02, -.62, .26, .1, Mix(glaze, inks.Ink, .5));
                return .36;
            default:
                // The handle goes first, so that the cup's body covers its inner half.
                c.Frame(.22, -.26, .16, .16, .08, glaze, .05);
                c.Shape($"M0,-.36H.3Q.3,0 .2,0H.1Q0,0 0,-.36z", glaze);
                return .46;
        }
    }

    /// <summary>Copper pans on a rail, the largest nearest to hand.</summary>
    static void Pans(Stage stage, double from)
    {
        var inks = stage.Inks;
        stage.Block(from - .01, from + .11, .95, .965, inks.Ink);
        for (var i = 0; i < 4; i++)
        {
            // Each pan is .012 smaller than the last: .085, .073, .061, .049. The body hangs below
            // the standing point, and the largest reaches down to .86 - 1.9 * .085, about .70,
            // clear of the tiles that end at .66.
            stage.Stand(from + i * .03, .085 - i * .012, c =>
            {
                c.Line(0, -1.2, 0, 0, inks.Ink, .14);
                c.Oval(0, .9, 1, 1, inks.Indoors(Copper));
                c.Oval(0, .9, .74, .74, inks.Indoors(Color("#E08A4A")));
            }, above: .86);
        }
    }

    static void Stove(Stage stage, double at)
    {
        var inks = stage.Inks;
        var enamel = inks.Indoors(Color("#F4EEDC"));
        stage.Stand(at, .40, c =>
        {
            c.RoundRectangle(-.48, -1, .96, .96, .05, enamel);
            c.Rectangle(-.38, -.66, .76, .5, Mix(enamel, inks.Ink, .75));
            c.Rectangle(-.38, -.72, .76, .04, inks.Ink);
            for (var x = -.36; x < .4; x += .18) c.Oval(x, -.84, .045, .045, inks.Ink);
            c.Rectangle(-.52, -1.03, 1.04, .06, inks.Ink);
            foreach (var x in (double[])[-.05, .05, .15, .25, .35]) c.Shape($"M{x - .03},-1.03q.03,-.12 .06,0z", Color("#7FC8E8"));
            // Comes after the flames, whose tips at -1.09 reach just past the bottom of the pot at
            // -1.08 and are covered there.
            Pot(c, inks);
        });
    }

    static void Pot(SKCanvas c, Inks inks)
    {
        c.RoundRectangle(-.1, -1.52, .56, .44, .06, inks.Indoors(Inks.Red));
        c.Rectangle(-.13, -1.54, .62, .06, Inks.Paper);
        foreach (var (x, sway) in (ReadOnlySpan<(double, double)>)[(.05, .1), (.2, -.1), (.34, .1)]) c.Outline($"M{x},-1.62q{sway},-.14 0,-.26t0,-.26", Inks.Paper.Alpha(.75), .035);
    }

    static void Cook(Stage stage, double at) => stage.Person(at, .72, mirrored: true, details: c =>
    {
        var inks = stage.Inks;
        c.Shape($"M-.12,-.34C-.12,-.5 -.11,-.68 -.07,-.77C-.03,-.81 .04,-.81 .08,-.77C.13,-.65 .14,-.5 .145,-.34z", inks.Indoors(Cardigan));
        c.Outline($"M.02,-.7L.15,-.62L.29,-.9", Mix(inks.Indoors(Cardigan), inks.Ink, .3), .06);
        // The spoon's lower end is at .86 * .72, about .62 up, level with the pot's rim at 1.54 *
        // .40. A new height for the cook or the stove parts them.
        c.Line(.26, -1, .35, -.86, Color("#C99A5B"), .025);
        Hair(c, .005, -.86, .062);
    });
}
