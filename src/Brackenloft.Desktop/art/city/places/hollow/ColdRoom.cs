/*
 * Paints a refrigerated room whose ice is laid over nearly everything in it. Scenery goes from
 * back to front: tiles, frost, pipes, the hook rail, and then the lamp, crate and door that stand
 * before them. Frost draws directly on the canvas in stage measures, while the other pieces use
 * stands whose unit is a share of Ground. The shared colour Ice ties them together, and frost
 * comes from a fixed seed so that it doesn't flicker between paintings.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The cold room. Somebody has put a tablecloth on the crate: even here the house has manners.</summary>
public static class ColdRoom
{
    /// <summary>
    /// Goes to the drawing calls as it is or with less opacity, not through inks.Indoors as the
    /// materials do.
    /// </summary>
    static readonly SKColor Ice = Color("#DDF4FA");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#C9DEE6"));
        stage.Tiles(0, 1, .032, .15, inks.Indoors(Color("#8FAEBC")));
        Frost(stage);
        stage.Stand(.30, 1, c => Pipes(c, inks));
        Hooks(stage, .02, .735);
        stage.Stand(.475, 1, c => Lamp(c, inks));
        stage.Stand(.475, .42, c => Crate(c, inks));
        stage.Stand(.87, 1, c => Door(c, inks));
    }

    /// <summary>It grows out of the corners and from the ceiling.</summary>
    static void Frost(Stage stage)
    {
        // One generator feeds both loops, so an extra draw anywhere changes all the frost that
        // follows it, down to the specks near the floor.
        var random = new Random(471);
        // The random step of .006 to .02 of the width is mostly narrower than an icicle, so they
        // overlap into a ragged fringe.
        for (var x = -.01; x < 1; x += .006 + .014 * random.NextDouble())
        {
            // Squaring the random number makes short icicles the common case. The cubed distance
            // from .45 adds nothing there, but about .03 of Ground at the left edge and .05 at the
            // right, which builds up the corners.
            var (wide, fall) = (stage.Ground * (.04 + .07 * random.NextDouble()), stage.Ground * (.03 + .13 * Math.Pow(random.NextDouble(), 2) + .3 * Math.Pow(Math.Abs(x - .45), 3)));
            stage.Canvas.Shape($"M{stage.Across(x)},0h{wide}Q{stage.Across(x) + wide * .6},{fall * .3} {stage.Across(x) + wide * .5},{fall}Q{stage.Across(x) + wide * .4},{fall * .3} {stage.Across(x)},0z", Ice.Alpha(.85 - .25 * stage.Inks.Dark));
        }
        for (var i = 0; i < 60; i++)
        {
            // The product of two random numbers leans towards 0, so the specks gather low down:
            // their height averages .1 and stays under .4.
            var (x, y) = (stage.Across(random.NextDouble()), stage.Up(random.NextDouble() * random.NextDouble() * .4));
            stage.Canvas.Oval(x, y, stage.Ground * .01, stage.Ground * .01, Ice.Alpha(.5));
        }
    }

    static void Pipes(SKCanvas c, Inks inks)
    {
        var metal = inks.Indoors(Color("#9FB9C4"));
        // One stroke makes the whole coil: each T mirrors the control point before it, which
        // rounds the bend evenly into the next run, .12 lower.
        c.Outline($"M-1.5,-.32H1.0Q1.08,-.32 1.08,-.26T1.0,-.2H-1.3Q-1.38,-.2 -1.38,-.14T-1.3,-.08H1.1", Mix(metal, inks.Ink, .35), .05);
        c.Outline($"M-1.5,-.33H1.0M-1.3,-.21H1.0M-1.3,-.09H1.1", Ice, .022);
        // The remainder i * 5 % 4 runs 0, 1, 2, 3 and repeats, so the icicles are .05, .062, .074
        // and .086 long in turn.
        for (var i = 0; i < 13; i++) c.Shape($"M{-1.3 + i * .18},-.325h.05l-.025,{.05 + i * 5 % 4 * .012}z", Ice);
    }

    /// <summary>All of them empty, and somehow that doesn't help.</summary>
    static void Hooks(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var steel = Mix(inks.Indoors(Color("#7F98A4")), inks.Ink, .3);
        stage.Block(from, to, .835, .87, steel);
        stage.Block(from, to, .86, .87, Ice);
        for (var i = 0; i < 9; i++)
        {
            // This place falls at about .457 of the width, next to the lamp that Scenery hangs at
            // .475.
            if (i is 5) continue;
            // With above set, the stand's origin is at the rail, so positive y leads downwards
            // here.
            stage.Stand(from + (to - from) * (i + .5) / 9, .3, c =>
            {
                c.Rectangle(-.1, -.07, .2, .13, inks.Ink);
                c.Outline($"M0,0V.5Q.0,.62 -.08,.7C-.2,.86 -.08,1.02 .06,.98C.18,.95 .2,.84 .16,.74", Mix(steel, inks.Ink, .2), .055);
                c.Outline($"M-.015,.1V.5", Ice.Alpha(.8), .02);
            }, above: .85);
        }
    }

    static void Lamp(SKCanvas c, Inks inks)
    {
        c.Glow(0, -.76, 1.5, 1.2, Color("#BFEFFF"), .75);
        // Twelve spokes stand 30 degrees apart, long and short in turn, the first pointing
        // straight up because y is the negative cosine. They begin .12 from the centre, and the
        // lamp's disc of radius .125, drawn later, hides their inner ends.
        for (var i = 0; i < 12; i++)
        {
            var turn = i * Math.PI / 6;
            var (x, y, far) = (Math.Sin(turn), -Math.Cos(turn), i % 2 == 0 ? .31 : .25);
            c.Line(x * .12, -.76 + y * .12, x * far, -.76 + y * far, Ice, .012);
            foreach (var side in (double[])[-.35, .35])
            {
                // Twigs leave the spoke at .74 and .52 of its length and end .35 radians, about 20
                // degrees, to either side of it. Being shares of far, they shrink with the short
                // spokes.
                c.Line(x * far * .74, -.76 + y * far * .74, Math.Sin(turn + side) * far * .92, -.76 - Math.Cos(turn + side) * far * .92, Ice, .010);
                c.Line(x * far * .52, -.76 + y * far * .52, Math.Sin(turn + side) * far * .70, -.76 - Math.Cos(turn + side) * far * .70, Ice, .010);
            }
        }
        c.Rectangle(-.02, -1, .04, .13, inks.Ink);
        c.Oval(0, -.76, .125, .125, inks.Ink);
        c.Oval(0, -.76, .10, .10, SKColors.White);
        c.Outline($"M-.05,-.85V-.67M.05,-.85V-.67M-.11,-.76H.11", inks.Ink, .012);
    }

    static void Crate(SKCanvas c, Inks inks)
    {
        var (wood, cloth, check) = (inks.Indoors(Color("#B08A5C")), inks.Indoors(Color("#FBF6EA")), inks.Indoors(Inks.Red));
        c.Rectangle(-.8, -.9, 1.6, .9, Mix(wood, inks.Ink, .5));
        for (var y = -.62; y < -.05; y += .22) c.Rectangle(-.8, y, 1.6, .18, wood);
        foreach (var x in (double[])[-.8, .68]) c.Rectangle(x, -.9, .12, .9, Mix(wood, inks.Ink, .25));
        c.Save();
        using (var drape = Path($"M-.92,-1H.92L.96,-.5L.62,-.66L.3,-.42L0,-.64L-.32,-.42L-.64,-.66L-.96,-.5z"))
        {
            // The canvas keeps the clip after the path is disposed of; only Restore ends it. Cloth
            // and checks are painted to -.3, lower than the hem's deepest point at -.42, so the
            // hem alone shapes the edge.
            c.ClipPath(drape, antialias: true);
        }
        c.Rectangle(-1, -1, 2, .7, cloth);
        // Upright and level bands are both .55 opaque, so where they cross the red covers 1 - .45
        // * .45, about .8. That gives the darker squares of the check.
        for (var x = -.98; x < 1; x += .2) c.Rectangle(x, -1, .1, .7, check.Alpha(.55));
        for (var y = -.96; y < -.3; y += .2) c.Rectangle(-1, y, 2, .1, check.Alpha(.55));
        c.Restore();
        c.Rectangle(-.93, -1.03, 1.86, .05, cloth);
        c.Oval(-.1, -1.05, .34, .045, inks.Indoors(Color("#E6EEF0")));
        c.Shape($"M-.3,-1.07Q-.1,-1.3 .12,-1.07z", inks.Indoors(Color("#C47A3A")));
        c.Shape($"M.42,-1.04L.39,-1.3H.63L.6,-1.04z", Ice.Alpha(.8));
        c.Shape($"M.41,-1.04L.4,-1.18H.62L.6,-1.04z", Color("#8FC6DA"));
    }

    /// <summary>As thick as a dictionary. The handle on this side came off long ago.</summary>
    static void Door(SKCanvas c, Inks inks)
    {
        var steel = inks.Indoors(Color("#9DB4BE"));
        c.Rectangle(-.5, -.96, 1.0, .96, Mix(steel, inks.Ink, .55));
        c.RoundRectangle(-.43, -.90, .86, .86, .05, steel);
        c.RoundRectangle(-.36, -.83, .72, .72, .04, Mix(steel, inks.Shine, .35));
        c.RoundRectangle(-.15, -.74, .30, .24, .04, inks.Ink);
        c.RoundRectangle(-.12, -.71, .24, .18, .03, Mix(inks.Lamp, inks.Shine, .3));
        c.Shape($"M-.12,-.71h.12l-.12,.1z", Ice);
        c.Shape($"M.12,-.53h-.1l.1,-.09z", Ice);
        foreach (var y in (double[])[-.8, -.24]) c.Rectangle(.36, y, .16, .08, inks.Ink);
        c.Oval(-.28, -.38, .035, .035, inks.Ink);
        // Drawn last, because these icicles hang from the frame across the gap and onto the door
        // leaf.
        foreach (var (x, fall) in (ReadOnlySpan<(double, double)>)[(-.4, .1), (-.3, .06), (-.1, .08), (.1, .05), (.26, .11), (.38, .07)]) c.Shape($"M{x - .05},-.92h.1l-.05,{fall}z", Ice);
    }
}
