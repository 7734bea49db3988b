/*
 * Draws two places of service onto a stage. The counter is laid out in shares of the stage, the
 * pay window in local units that Stand puts in place. Both paint from back to front, so the order
 * of calls decides what covers what.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Where one is served.</summary>
public static class Counters
{
    /// <summary>The counter that runs along the foot of the wall.</summary>
    public static void Counter(this Stage stage, double from, double to, double high, SKColor front, SKColor top)
    {
        front = stage.Inks.Indoors(front);
        stage.Fade(from, to, 0, high, front, Mix(front, stage.Inks.Ink, .5));
        // Seams fall only between fields: a run of .5 gives 7 fields and 6 seams, and one shorter
        // than .14 stays a single field.
        var fields = Math.Max(1, (int)((to - from) / .07));
        for (var i = 1; i < fields; i++)
        {
            var x = from + (to - from) * i / fields;
            stage.Block(x - .0012, x + .0012, 0, high, Mix(front, stage.Inks.Ink, .55));
        }
        stage.Block(from - .006, to + .006, high - .01, high + .035, stage.Inks.Indoors(top));
        stage.Block(from - .006, to + .006, high + .025, high + .035, Mix(top, stage.Inks.Shine, .5));
    }

    /// <summary>The lit window with a grating behind which somebody counts money.</summary>
    public static void PayWindow(this Stage stage, double at) => stage.Stand(at, .9, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.46, -1, .92, 1, inks.Indoors(Color("#7A5644")));
        c.Arch(-.36, -.34, .72, .57, Mix(inks.Lamp, inks.Shine, .5), head: .27);
        c.Bust(0, -.34, .3, inks.Ink);
        c.Oval(.02, -.665, .035, .03, inks.Ink);
        // The limit lies half a step past the last bar at .3, so rounding in the repeated .1 can't
        // lose it.
        for (var x = -.3; x < .35; x += .1) c.Line(x, -.9, x, -.42, Inks.Ochre, .012);
        c.Rectangle(-.5, -.35, 1, .05, Inks.Paper);
        c.Rectangle(-.5, -1.02, 1, .05, inks.Indoors(Inks.Ochre));
        c.Glow(0, -.55, .9, .6, inks.Lamp, .4);
    });
}
