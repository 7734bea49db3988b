/*
 * Draws the laundry corner for a given level. Draw hangs up the washing first, for levels below 3,
 * and then stands the machine or bare pipes at the same place, so that these cover the cloth where
 * they meet. FrontLoader and WasherDrier share Drum for their round doors; heights are negative
 * and y 0 is the floor.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The corner of the laundry. The better the machine, the less hangs on the line.</summary>
public static class HomeWasher
{
    /// <summary>
    /// Raw, so it goes through Indoors where it is used. The gleams on glass take the pure
    /// SKColors.White instead and skip that step.
    /// </summary>
    static readonly SKColor White = Color("#F6F3E8");

    public static void Draw(Stage stage, double at, int level)
    {
        if (level < 3) Line(stage, at, level);
        // The last arm takes any other level, so one above 3 still gives the washer-drier instead
        // of throwing.
        Action<SKCanvas, Inks> draw = level switch { 0 => Pipes, 1 => TopLoader, 2 => FrontLoader, _ => WasherDrier };
        stage.Stand(at, 1, c => draw(c, stage.Inks));
    }

    static void Line(Stage stage, double at, int level) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        SKColor[] cloth = [Color("#E9DDC0"), Color("#5E8AA0"), Color("#D8A24A"), Color("#6E9A84")];
        c.Outline($"M-.6,-.95Q0,-.88 .6,-.96", inks.Ink, .01);
        foreach (var x in (double[])[-.6, .6]) c.Oval(x, -.955, .018, .018, inks.Ink);
        // Level 0 hangs a single shirt at -.1; levels 1 and 2 hang four pieces, at -.5, -.23, .04
        // and .31. The index also picks the colour, so more pieces need more entries in cloth.
        for (var i = 0; i < (level == 0 ? 1 : 4); i++)
        {
            var x = level == 0 ? -.1 : -.5 + i * .27;
            // Even pieces are shirts, odd ones a pair of socks in a single path, the second .11 to
            // the right of the first.
            if (i % 2 == 0) Shirt(c, x, -.92, inks.Indoors(cloth[i]));
            else c.Shape($"M{x},-.92h.07v.16l.07,.05v.04h-.11l-.03,-.04zM{x + .11},-.92h.07v.16l.07,.05v.04h-.11l-.03,-.04z", inks.Indoors(cloth[i]));
        }
    });

    /// <summary>
    /// x and y mark the left end of the collar. All that follows is relative, so the shirt can hang
    /// anywhere; its hem is .30 lower.
    /// </summary>
    static void Shirt(SKCanvas c, double x, double y, SKColor color) =>
        c.Shape($"M{x},{y}l.06,0q.04,.03 .08,0l.06,0l.08,.09l-.05,.04l-.04,-.03v.2h-.18v-.2l-.04,.03l-.05,-.04z", color);

    /// <summary>Two pipes that lead to nothing yet, and a socket without its cover.</summary>
    static void Pipes(SKCanvas c, Inks inks)
    {
        var steel = inks.Indoors(HomeStyle.Steel);
        foreach (var (x, handle) in (ReadOnlySpan<(double, string)>)[(-.12, "#3F78A8"), (.04, "#C98A4A")])
        {
            c.Line(x, 0, x, -.3, steel, .03);
            // Covers the pipe's upper end, which stops at -.3, inside this cap.
            c.Rectangle(x - .028, -.33, .056, .05, Mix(steel, inks.Ink, .4));
            c.RoundRectangle(x - .045, -.24, .09, .028, .01, inks.Indoors(Color(handle)));
        }
        c.Oval(.3, -.34, .05, .05, inks.Ink);
        c.Outline($"M.3,-.34q.06,.06 .01,.12M.3,-.34q.0,.08 -.05,.1", inks.Indoors(Color("#D8A24A")), .012);
    }

    /// <summary>On its last walk it got as far as its cable.</summary>
    static void TopLoader(SKCanvas c, Inks inks)
    {
        var enamel = inks.Indoors(Color("#9CC4B0"));
        c.Oval(.47, -.3, .04, .04, inks.Indoors(White));
        // The cable begins at .16, inside the machine, whose right side is at .20. The body is
        // drawn afterwards and hides that end.
        c.Line(.16, -.26, .47, -.3, inks.Ink, .014);
        // Inside this callback x 0 is the machine's left side, not its middle; At moves the whole
        // .3 to the left.
        c.At(-.3, 0, 1, tub =>
        {
            foreach (var x in (double[])[.04, .4]) tub.Rectangle(x, -.05, .06, .05, inks.Ink);
            tub.RoundRectangle(0, -.46, .5, .42, .05, enamel);
            tub.Rectangle(.38, -.44, .1, .38, Mix(enamel, inks.Ink, .18));
            tub.Rectangle(0, -.38, .5, .012, Mix(enamel, inks.Ink, .4));
            tub.Shape($"M.04,-.46Q.06,-.53 .25,-.53T.46,-.46z", Mix(enamel, inks.Shine, .35));
            tub.Rectangle(.22, -.555, .06, .03, inks.Ink);
            tub.Oval(.14, -.22, .06, .06, inks.Indoors(White));
            tub.Line(.14, -.22, .17, -.26, inks.Ink, .014);
        });
    }

    static void FrontLoader(SKCanvas c, Inks inks)
    {
        var white = inks.Indoors(White);
        c.RoundRectangle(-.23, -.48, .46, .47, .03, white);
        c.Rectangle(-.23, -.4, .46, .012, Mix(white, inks.Ink, .3));
        c.Rectangle(-.2, -.46, .13, .04, Mix(white, inks.Ink, .15));
        c.Oval(.02, -.44, .022, .022, inks.Ink);
        // With a radius of .15 the door spans -.35 to -.05, between the panel line at -.4 and the
        // bottom of the casing.
        Drum(c, inks, -.2, .15, inks.Indoors(HomeStyle.Steel));
        // Starting at -.48 - tall puts the foot of each on the machine's top, whatever its height.
        foreach (var (x, tall, color) in (ReadOnlySpan<(double, double, string)>)[(-.17, .12, "#4A78A0"), (-.07, .09, "#D8A24A")]) c.RoundRectangle(x, -.48 - tall, .08, tall, .01, inks.Indoors(Color(color)));
    }

    /// <summary>
    /// Drawn as a circle of radius 1 and scaled by size, the gleam's stroke included. At .15 the
    /// dark ring inside the rim has a radius of .12.
    /// </summary>
    static void Drum(SKCanvas c, Inks inks, double y, double size, SKColor rim) => c.At(0, y, size, d =>
    {
        // Largest first, since each smaller oval covers the middle of the one before and leaves a
        // ring.
        d.Oval(0, 0, 1, 1, rim);
        d.Oval(0, 0, .8, .8, inks.Ink);
        d.Oval(0, 0, .72, .72, Mix(inks.Indoors(Color("#5C7C88")), inks.Ink, .45));
        d.Outline($"M-.5,-.2Q-.4,-.5 -.1,-.56", SKColors.White.Alpha(.6), .08);
    });

    /// <summary>It washes, dries, and will say how long that takes. Nothing hangs on a line any more.</summary>
    static void WasherDrier(SKCanvas c, Inks inks)
    {
        var (steel, wood) = (inks.Indoors(Color("#BCC8CB")), inks.Indoors(HomeStyle.Oak));
        c.RoundRectangle(-.3, -.62, .6, .61, .03, steel);
        c.Rectangle(-.3, -.5, .6, .01, Mix(steel, inks.Ink, .35));
        c.RoundRectangle(-.1, -.595, .36, .075, .01, inks.Ink);
        c.Shape($"M.16,-.52L.2,-.595H.23L.19,-.52z", SKColors.White.Alpha(.2));
        Drum(c, inks, -.25, .21, inks.Indoors(Color("#4C5C66")));
        c.Rectangle(-.5, -.78, 1, .03, wood);
        SKColor[] linen = [Color("#E9DDC0"), Color("#6E93A6"), Color("#E0A45C")];
        for (var pile = 0; pile < 3; pile++)
        {
            // The piles hold 3, 2 and 3 pieces. Adding pile to the colour index makes neighbours
            // start with different linen, and .045 between pieces .042 thick leaves a fine line.
            for (var i = 0; i < 3 - pile % 2; i++) c.RoundRectangle(-.46 + pile * .24, -.825 - i * .045, .2, .042, .015, inks.Indoors(linen[(i + pile) % 3]));
        }
        // Ends at -.78, the top of the shelf, and stands to the right of the last pile, which ends
        // at .22.
        c.RoundRectangle(.3, -.91, .12, .13, .02, inks.Indoors(Color("#4A78A0")));
        c.Rectangle(.33, -.94, .06, .035, inks.Indoors(White));
    }
}
