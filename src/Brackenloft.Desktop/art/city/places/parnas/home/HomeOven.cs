/*
 * Draws what stands in the cooker's place: a loose cable, a small cooker on a crate or worktop, an
 * electric cooker, or a restaurant range. Draw chooses by level and by the height of the worktop
 * beside it, where 0 means there is none. Half tells the kitchen how much of the cupboard row the
 * floor-standing cookers take up, so it has to keep pace with the widths drawn here. Pot and
 * Kettle are shared, and are placed by the height of the surface they stand on.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What there is to cook on. Without it, there is a cable.</summary>
public static class HomeOven
{
    /// <summary>Half the room that a cooker takes out of the row of cupboards; what is smaller stands on them.</summary>
    public static double Half(int level) => level switch { < 2 => 0, 2 => .235, _ => .33 };

    /// <param name="top">How high the board is on which something small can stand; 0 if there is none.</param>
    public static void Draw(Stage stage, double at, int level, double top)
    {
        var inks = stage.Inks;
        // With a worktop but no cooker nothing is drawn. The exact test for 0 works because the
        // kitchen set returns a plain 0 when it has no top.
        if (level == 0 && top == 0) stage.Stand(at, 1, c => Cable(c, inks));
        if (level == 1)
        {
            if (top == 0) stage.Stand(at, 1, c => HomeThings.Crate(c, inks));
            // Without a worktop the crate was painted just before, and the cooker goes on its top;
            // above lifts the whole drawing, so TableTop can count from its own feet.
            stage.Stand(at, 1, c => TableTop(c, inks), above: top > 0 ? top : HomeThings.CrateTop);
        }
        if (level == 2) stage.Stand(at, 1, c => Electric(c, inks));
        if (level > 2) stage.Stand(at, 1, c => Restaurant(c, inks));
    }

    /// <summary>The cable has been waiting for a cooker since the electrician left.</summary>
    static void Cable(SKCanvas c, Inks inks)
    {
        c.RoundRectangle(-.06, -.34, .12, .12, .015, inks.Indoors(HomeStyle.Plastic));
        c.Oval(0, -.28, .025, .025, inks.Ink);
        c.Outline($"M0,-.28C.16,-.26 .02,-.03 .14,-.025S.3,-.02 .32,-.06", inks.Ink, .022);
        // The three wires start at (.32, -.06), where the cable's curve ends. Change that end and
        // this point has to move too.
        foreach (var (x, y, color) in (ReadOnlySpan<(double, double, SKColor)>)[(-.03, -.05, Color("#3F78A8")), (.01, -.06, Inks.Ochre), (.04, -.04, Color("#8A5A3C"))]) c.Line(.32, -.06, .32 + x, -.06 + y, inks.Indoors(color), .014);
    }

    static void TableTop(SKCanvas c, Inks inks)
    {
        var white = inks.Indoors(Color("#E4DFD0"));
        c.RoundRectangle(-.23, -.25, .46, .24, .02, white);
        foreach (var x in (double[])[-.2, .15]) c.Rectangle(x, -.02, .05, .02, inks.Ink);
        c.RoundRectangle(-.2, -.215, .29, .17, .015, inks.Ink);
        c.Shape($"M-.17,-.06L-.08,-.2H-.03L-.12,-.06z", SKColors.White.Alpha(.2));
        foreach (var y in (double[])[-.19, -.13, -.07]) c.Oval(.16, y, .02, .02, inks.Ink);
        foreach (var x in (double[])[-.2, .03]) c.Rectangle(x, -.27, .17, .025, inks.Ink);
        var pan = inks.Indoors(Color("#6E93A6"));
        // The pan ends at -.27, the upper face of the left hotplate.
        c.RoundRectangle(-.19, -.37, .15, .1, .01, pan);
        c.Line(-.05, -.35, .06, -.38, inks.Ink, .018);
    }

    static void Electric(SKCanvas c, Inks inks)
    {
        var white = inks.Indoors(Color("#F4F1E6"));
        var shade = Mix(white, inks.Ink, .3);
        c.Rectangle(-.21, -.03, .42, .03, inks.Ink);
        c.RoundRectangle(-.23, -.44, .46, .41, .015, white);
        c.RoundRectangle(-.17, -.3, .34, .17, .02, inks.Ink);
        c.Shape($"M-.12,-.15L-.02,-.28H.05L-.05,-.15z", SKColors.White.Alpha(.2));
        c.Rectangle(-.17, -.335, .34, .016, shade);
        c.Rectangle(-.23, -.095, .46, .01, shade);
        for (var i = 0; i < 5; i++) c.Oval(-.16 + i * .08, -.385, .018, .018, inks.Ink);
        c.Rectangle(-.235, -.455, .47, .025, inks.Ink);
        // -.455 is the upper face of the hob painted just before. A new hob height has to be
        // passed to pot and kettle as well.
        Pot(c, inks, -.1, -.455, .9, Color("#D8A24A"));
        Kettle(c, inks, .12, -.455);
    }

    /// <summary>Black, heavy, and meant for forty guests. It hopes that some will come.</summary>
    static void Restaurant(SKCanvas c, Inks inks)
    {
        var (iron, brass) = (Mix(inks.Indoors(Color("#2B3238")), inks.Shine, .05), inks.Indoors(Inks.Ochre));
        var edge = Mix(iron, inks.Shine, .25);
        c.Shape($"M-.3,-.76H.3L.17,-.9H-.17z", iron);
        c.Rectangle(-.13, -1, .26, .11, iron);
        c.Rectangle(-.31, -.77, .62, .03, brass);
        foreach (var x in (double[])[-.29, .23]) c.Rectangle(x, -.05, .06, .05, brass);
        c.Rectangle(-.32, -.45, .64, .41, iron);
        // Two oven doors of unequal width: the wide one runs from -.29 to .07, the narrow one from
        // .1 to .29. The reddish pane painted after the loop lies in the wide one.
        foreach (var (x, wide) in (ReadOnlySpan<(double, double)>)[(-.29, .36), (.1, .19)])
        {
            c.Frame(x, -.32, wide, .24, .01, edge, .01);
            c.Rectangle(x + .03, -.29, wide - .06, .02, brass);
        }
        c.RoundRectangle(-.23, -.23, .24, .1, .01, Mix(iron, Color("#B5552E"), .45));
        for (var i = 0; i < 7; i++) c.Oval(-.27 + i * .09, -.385, .02, .02, brass);
        c.Rectangle(-.335, -.47, .67, .03, edge);
        Pot(c, inks, -.17, -.47, 1.2, Color("#C87F4C"));
        Pot(c, inks, .04, -.47, .8, Color("#C87F4C"));
        Kettle(c, inks, .22, -.47);
    }

    static void Pot(SKCanvas c, Inks inks, double x, double foot, double size, SKColor color) => c.At(x, foot, size, pot =>
    {
        // Callers pass the plain colour and it is tinted here; passing one that went through
        // Indoors already would tint it twice.
        color = inks.Indoors(color);
        pot.RoundRectangle(-.075, -.12, .15, .12, .012, color);
        pot.Rectangle(-.085, -.13, .17, .02, Mix(color, inks.Ink, .4));
        pot.Rectangle(-.055, -.1, .016, .08, Mix(color, inks.Shine, .5));
        pot.Oval(0, -.14, .015, .012, inks.Ink);
    });

    static void Kettle(SKCanvas c, Inks inks, double x, double foot)
    {
        var enamel = inks.Indoors(Color("#5E9C98"));
        // The handle goes before the body, which rises to .12 above the foot and covers the
        // handle's ends at .1. No scaling here: the offsets are added straight to x and foot.
        c.Outline($"M{x - .045},{foot - .1}q.045,-.1 .09,0", inks.Ink, .014);
        c.Shape($"M{x + .04},{foot - .04}L{x + .11},{foot - .11}L{x + .09},{foot - .12}L{x + .03},{foot - .08}z", enamel);
        c.Shape($"M{x - .075},{foot}q-.01,-.12 .075,-.12t.075,.12z", enamel);
    }
}
