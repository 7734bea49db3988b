/*
 * Paints a grocer's shop from the wall forward: shelves, crates, cashier, counter, scales and one
 * customer. Scenery hands Grocery to the shelf as the way to draw a single item, and the shelf
 * moves on by the width it returns. When the hour is deep enough, Shutter closes over the bottles
 * before the cashier is drawn, so she stays in front of it. Bag, Pan and Cat are pieces of larger
 * figures and draw within their coordinates.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The grocer's: everything a fridge could want, and a cat that is weighed every day.</summary>
public static class Grocer
{
    /// <summary>
    /// The scales stand at this height, and the counter is drawn .035 lower to meet them.
    /// </summary>
    const double Counter = .30;

    static readonly SKColor Mint = Color("#BFE0CC");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Fade(0, 1, 0, 1, inks.ByLight(Color("#C85A78"), Color("#5A2E4C")), inks.ByLight(Color("#F4A0A8"), Color("#9C5468")));
        stage.Dado(.14, Color("#A84A68"), Inks.Paper);
        stage.Shelf(.02, .275, .36, .94, 3, Mint, 241, Grocery, light: .3);
        Vegetables(stage, .018);
        stage.Shelf(.59, .79, .36, .94, 2, Mint, 242, Wares.Bottle, light: .3);
        // Reaches .005 past the bottle shelf on each side and .01 above it, so no edge of the
        // shelf shows.
        if (inks.Deep > .4) Shutter(stage, .585, .795);
        Cashier(stage, .66);
        stage.Counter(.35, .80, Counter - .035, Mint, Inks.Paper);
        Scales(stage, .46);
        stage.HangingLamps(.86, Mint, .314, .818);
        stage.Window(.848, .978, .22, .92, Inks.Paper, Vasilievsky.TowardsTheShip, panes: 2);
        stage.Traveller(.312, .56);
    }

    /// <summary>What keeps: tins, cartons, jars, cheese under its own weight.</summary>
    static double Grocery(SKCanvas c, Random random, Inks inks)
    {
        string[] paints = ["#2F7F78", "#E0A43C", "#3E6C9A", "#F1E4C8", "#6E9A4A", "#C87F4C"];
        // Colour first, then kind: two draws for each item, even for cheese, which has a colour of
        // its own. Adding, dropping or swapping a draw changes every item after it on the shelf.
        var paint = inks.Indoors(Color(paints[random.Next(paints.Length)]));
        switch (random.Next(4))
        {
            case 0:
                for (var row = 0; row < 2; row++)
                {
                    c.Rectangle(0, -.38 * (row + 1), .3, .36, paint);
                    c.Rectangle(0, -.38 * (row + 1) + .1, .3, .15, Inks.Paper);
                }
                // The width to move on by, item plus gap: .3 of tin and .04 of air. A new kind
                // must start at x 0, stand on y 0 and return more than its own width, or its
                // neighbour will overlap it.
                return .34;
            case 1:
                c.Rectangle(0, -.8, .42, .8, paint);
                c.Oval(.21, -.42, .13, .15, Inks.Paper);
                return .47;
            case 2:
                c.RoundRectangle(0, -.56, .36, .56, .08, paint);
                c.Rectangle(.03, -.66, .3, .12, Inks.Paper);
                return .42;
            default:
                c.Shape($"M0,0V-.4L.34,-.6L.7,-.4V0z", inks.Indoors(Color("#F2C24A")));
                foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(.14, -.2), (.36, -.34), (.52, -.14)]) c.Oval(x, y, .06, .05, inks.Indoors(Color("#C88A2C")));
                return .76;
        }
    }

    static void Vegetables(Stage stage, double from)
    {
        (string Paint, double Wide, double High)[] heaps = [("#E8862E", .07, .07), ("#8FB86A", .12, .11), ("#6A3F78", .08, .11), ("#F0C840", .08, .07), ("#5E8F4A", .06, .12)];
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#B98A58"));
        stage.Stand(from, 1, c =>
        {
            // Turns a share of the picture's width into this stand's units, which follow the
            // ground's height, and divides it among the heaps. Another entry in the table makes
            // all the crates narrower.
            var step = stage.Across(.261) / stage.Ground / heaps.Length;
            for (var i = 0; i < heaps.Length; i++)
            {
                var (paint, wide, high) = heaps[i];
                // The cast rounds down. If step were .5, pieces .07 wide would give 8.4, so 8. A
                // crate too narrow for a single piece stays empty, for the loops below then do
                // nothing.
                var (x, count) = (i * step, (int)(step / wide / .85));
                // Upper row first, so the lower one overlaps it.
                for (var row = 1; row >= 0; row--)
                {
                    for (var n = 0; n < count - row; n++)
                    {
                        // Centres the row on its crate. The 2.0 keeps the half: eight pieces run
                        // from -3.5 to 3.5 and the seven above from -3 to 3, which sets them over
                        // the gaps. Spacing is .8 of the width, so neighbours touch, and every
                        // second piece is a little darker.
                        c.Oval(x + step / 2 + (n - (count - row - 1) / 2.0) * wide * .8, -.18 - row * high * .55, wide / 2, high / 2, Mix(inks.Indoors(Color(paint)), inks.Ink, (n + row) % 2 * .15));
                    }
                }
                // The crate covers the lower half of the bottom row, whose centres lie exactly on
                // its rim at -.18.
                c.Rectangle(x + .008, -.18, step - .016, .18, wood);
                for (var y = -.12; y < 0; y += .06) c.Rectangle(x + .008, y, step - .016, .01, Mix(wood, inks.Ink, .5));
            }
        });
    }

    /// <summary>At night nothing is poured, and so that nobody asks, nothing is seen.</summary>
    static void Shutter(Stage stage, double from, double to)
    {
        var steel = stage.Inks.Indoors(Mint);
        stage.Block(from, to, .36, .95, steel);
        // Thirteen grooves, from .39 to .93; the last ends at .94, just under the upper edge.
        for (var y = .39; y < .94; y += .045) stage.Block(from, to, y, y + .01, Mix(steel, stage.Inks.Ink, .4));
    }

    /// <summary>She lifts every bag herself before she lets anybody go home with it.</summary>
    static void Cashier(Stage stage, double at) => stage.Person(at, .84, details: c =>
    {
        var inks = stage.Inks;
        c.Shape($"M-.06,-.82C-.1,-.98 .1,-1 .08,-.84C.02,-.9 -.02,-.9 -.03,-.8z", inks.Indoors(Inks.Ochre));
        c.Oval(.0, -.97, .045, .04, inks.Indoors(Inks.Ochre));
        c.Shape($"M-.06,-.74L-.04,-.64H.07L.09,-.74L.13,-.3H-.12z", inks.Indoors(Inks.Paper));
        // Between the apron and the arm, so that the arm passes over the bag. The hand ends at
        // -.8, inside the handle, whose top is at -.41 - 1.1 * .42, about -.87.
        Bag(c, inks);
        c.Outline($"M.09,-.71L.16,-.6L.3,-.8", inks.Ink, .045);
    });

    static void Bag(SKCanvas canvas, Inks inks) => canvas.At(.34, -.41, .42, c =>
    {
        var cloth = inks.Indoors(Color("#F6C84A"));
        // Greens and loaf begin below the bag's rim at -.78 and are painted before the cloth,
        // which hides their lower ends.
        for (var i = -1; i <= 1; i++) c.Line(-.1, -.7, -.28 + i * .1, -1.2, inks.Indoors(Color("#5E8F4A")), .06);
        c.Shape($"M.1,-.6L.24,-1.2Q.34,-1.28 .4,-1.16L.3,-.6z", inks.Indoors(Color("#C8843C")));
        c.Shape($"M-.44,-.78H.44Q.66,-.1 .4,0H-.4Q-.66,-.1 -.44,-.78z", cloth);
        c.Outline($"M-.26,-.76Q-.2,-1.1 0,-1.1T.26,-.76", Mix(cloth, inks.Ink, .4), .06);
        foreach (var y in (double[])[-.5, -.3]) c.Rectangle(-.5, y, 1, .08, inks.Indoors(Color("#2B5FA0")));
    });

    /// <summary>The cat weighs as much as eleven tins. Yesterday it was ten.</summary>
    static void Scales(Stage stage, double at) => stage.Stand(at, .66, c =>
    {
        var inks = stage.Inks;
        var brass = inks.Indoors(Color("#E6AA3E"));
        c.Shape($"M-.24,0L-.18,-.07H.18L.24,0z", inks.Ink);
        c.Rectangle(-.025, -.95, .05, .9, brass);
        c.Outline($"M-.62,-.78L.62,-.92", brass, .045);
        c.Oval(0, -.85, .07, .07, inks.Ink);
        // The beam's ends differ by .14 and so do the pans, each hanging .66 below its end. To
        // tilt the scales, change beam, pans, cat and tins together.
        Pan(c, inks, -.62, -.78, -.12);
        Pan(c, inks, .62, -.92, -.26);
        c.At(-.62, -.13, .5, cat => Cat(cat, inks));
        for (var i = 0; i < 6; i++)
        {
            // A pyramid of three, two and one. Each row starts half a step (.07) further in and
            // stands .14 higher: tin 3 is at .48, -.41, between tins 0 and 1. The lowest row rests
            // just inside the right pan's rim.
            var (x, y) = i < 3 ? (.41 + i * .14, -.27) : i < 5 ? (.48 + (i - 3) * .14, -.41) : (.55, -.55);
            c.Rectangle(x, y - .13, .13, .13, inks.Indoors(Color(i % 2 == 0 ? "#2F7F78" : "#3E6C9A")));
            c.Rectangle(x, y - .09, .13, .05, Inks.Paper);
        }
    }, above: Counter);

    static void Pan(SKCanvas c, Inks inks, double x, double top, double y)
    {
        foreach (var side in (int[])[-1, 1]) c.Line(x, top, x + side * .3, y, inks.Ink, .01);
        c.Shape($"M{x - .32},{y - .02}h.64q-.06,.1 -.2,.1h-.24q-.14,0 -.2,-.1z", inks.Indoors(Color("#E6AA3E")));
    }

    static void Cat(SKCanvas c, Inks inks)
    {
        var (fur, stripe) = (inks.Indoors(Color("#E8862E")), inks.Indoors(Color("#A8501E")));
        // Tail first and body over it, so the root is hidden; in the same way the head comes after
        // the ears and covers their base. The tail's end falls below zero and hangs over the edge
        // of the pan.
        c.Outline($"M.3,-.06Q.62,.02 .56,.3", fur, .09);
        c.Shape($"M-.4,0C-.5,-.4 -.26,-.62 0,-.62C.26,-.62 .5,-.4 .4,0z", fur);
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M{side * .25},-.82L{side * .24},-1.1L{side * .03},-.94z", fur);
            foreach (var y in (double[])[-.4, -.28, -.16]) c.Line(side * .42, y, side * .24, y + .02, stripe, .04);
        }
        c.Oval(0, -.74, .29, .24, fur);
        foreach (var side in (int[])[-1, 1])
        {
            // These steps are relative, so the sign is turned round: each closed eye starts at .17
            // from the middle and curves inward to .07.
            c.Outline($"M{side * .17},-.76q{-side * .05},.05 {-side * .1},0", inks.Ink, .03);
            c.Line(side * .12, -.66, side * .38, -.68, Inks.Paper, .015);
        }
        c.Shape($"M-.04,-.7h.08l-.04,.05z", inks.Ink);
        foreach (var x in (double[])[-.08, 0, .08]) c.Line(x, -.97, x, -.88, stripe, .035);
    }
}
