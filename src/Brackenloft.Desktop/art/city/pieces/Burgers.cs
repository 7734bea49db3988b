/*
 * Paints three foods from fixed shapes around the origin, with y growing downward, so the caller
 * must place and scale the canvas first. Later shapes cover earlier ones, which makes the order of
 * calls the layering.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What Burgerholm sells, as it is painted on its boards, each around the middle of a square of one unit.</summary>
public static class Burgers
{
    public static void Bun(SKCanvas c)
    {
        c.Shape($"M-.42,-.06C-.42,-.42 .42,-.42 .42,-.06z", Color("#E0A43C"));
        foreach (var x in (double[])[-.2, 0, .2]) c.Oval(x, -.2 - (x == 0 ? .05 : 0), .03, .02, Inks.Paper);
        c.Rectangle(-.45, -.04, .9, .06, Color("#8FBF5A"));
        c.RoundRectangle(-.42, .04, .84, .12, .05, Color("#7A3F2A"));
        c.Shape($"M-.42,.18h.84q0,.16 -.12,.16h-.6q-.12,0 -.12,-.16z", Color("#D9963A"));
    }

    public static void Fries(SKCanvas c)
    {
        // The tops step through -.36, -.30 and -.24 and start again. The ends, at .14 to .26,
        // vanish behind the bag painted next.
        for (var i = 0; i < 7; i++) c.Rectangle(-.24 + i * .07, -.36 + i % 3 * .06, .05, .5, Color("#FFD27A"));
        c.Shape($"M-.3,-.06q.3,.14 .6,0l-.07,.44h-.46z", Inks.Paper);
    }

    public static void Cup(SKCanvas c)
    {
        c.Line(.04, -.2, .16, -.44, Inks.Paper, .04);
        c.Rectangle(-.25, -.24, .5, .07, Inks.Paper);
        c.Shape($"M-.22,-.16h.44l-.07,.54h-.3z", Color("#E0A43C"));
    }
}
