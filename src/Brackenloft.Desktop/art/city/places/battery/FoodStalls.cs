/*
 * Draws a food stall in a given colour and leaves the picture on its sign to a delegate. FoodStall
 * layers kitchen, cook, counter and awning, then calls dish on a canvas moved and scaled to the
 * sign. Bowl, Slice, Cup and Fish fit that delegate: they draw around the origin, within about one
 * unit, in the colour they are handed.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The kitchens of the food court.</summary>
public static class FoodStalls
{
    /// <summary>A kitchen behind a hatch, its dish on a round sign.</summary>
    public static void FoodStall(this Stage stage, double at, string paint, Action<SKCanvas, SKColor> dish) => stage.Stand(at, 1, c =>
    {
        const double Half = .34;
        var inks = stage.Inks;
        var cloth = inks.Indoors(Color(paint));
        c.Rectangle(-Half, -.50, Half * 2, .50, Mix(cloth, inks.Ink, .35));
        c.Rectangle(-Half + .04, -.40, Half * 2 - .08, .22, Mix(inks.Lamp, inks.Shine, .35));
        c.Bust(-.1, -.18, .15, inks.Ink);
        c.Rectangle(-.13, -.345, .06, .035, inks.Indoors(Inks.Paper));
        c.Rectangle(-Half - .02, -.19, Half * 2 + .04, .03, inks.Indoors(Inks.Paper));
        for (var i = 0; i < 8; i++)
        {
            // Stripes are .72 / 8 = .09 apart, and the path below has that .09 written in; another
            // Half needs another width there.
            var x = -Half - .02 + i * (Half * 2 + .04) / 8;
            c.Shape($"M{x},-.50h.09v.09q-.045,.05 -.09,0z", i % 2 == 0 ? cloth : inks.Indoors(Inks.Paper));
        }
        c.Oval(.0, -.58, .115, .115, cloth);
        c.Oval(.0, -.58, .095, .095, inks.Indoors(Inks.Paper));
        // One dish unit becomes .075, inside the paper disc's .095, so a drawing of about one unit
        // keeps a margin.
        c.At(0, -.58, .075, sign => dish(sign, Mix(cloth, inks.Ink, .2)));
    });

    public static void Bowl(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.8,-.05H.8Q.7,.7 .25,.75H-.25Q-.7,.7 -.8,-.05z", color);
        c.Line(-.1, -.2, .7, -.9, color, .1);
        c.Line(-.35, -.2, .4, -.95, color, .1);
    }

    public static void Slice(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.75,-.5Q0,-.95 .75,-.5L0,.9z", color);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.25, -.3), (.25, -.25), (0, .2)]) c.Oval(x, y, .13, .13, Inks.Paper);
    }

    public static void Cup(SKCanvas c, SKColor color)
    {
        // T mirrors the control point at .3 about -.1 to -.5, so both lower corners curve alike.
        c.Shape($"M-.6,-.2H.4V.4Q.3,.7 -.1,.7T-.6,.4z", color);
        c.Outline($"M.4,0q.4,.05 .3,.3t-.35,.15M-.3,-.4q.15,-.15 0,-.4M.05,-.4q.15,-.15 0,-.4", color, .11);
    }

    public static void Fish(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.85,0C-.4,-.55 .2,-.5 .45,-.08L.85,-.4V.4L.45,.08C.2,.5 -.4,.55 -.85,0z", color);
        c.Oval(-.45, -.08, .08, .08, Inks.Paper);
    }
}
