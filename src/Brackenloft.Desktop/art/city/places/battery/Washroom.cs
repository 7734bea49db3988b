/*
 * Paints a washroom onto a Stage from back to front. Scenery is the entry point: wall, tiles and
 * chequers go down first and the fittings follow, and since later strokes cover earlier ones, the
 * order of calls is the order of depth. Fittings are placed by fractions across the stage. Those
 * drawn in a Stand callback use local units, with x 0 at the middle, y 0 at the foot and negative
 * y going up. Between calls the class keeps nothing but fixed colours and spacing.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Eight basins, eight mirrors, one hand dryer with the voice of an aeroplane.</summary>
public static class Washroom
{
    const int Basins = 8;
    /// <summary>
    /// The row runs from .245 to .245 + 7 * .0705 = .7385, between the cubicles, which end at .185,
    /// and the dryer at .865. Another basin or a wider Step eats into that last gap.
    /// </summary>
    const double First = .245, Step = .0705;
    static readonly SKColor Tile = Color("#EFC7A8"), Petrol = Color("#2F6E7C"), China = Color("#FBF5EA");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Tile);
        stage.Tiles(0, 1, .0155, .10, inks.Indoors(Color("#D9A98C")));
        Chequers(stage);
        Cubicles(stage, .012, .185);
        // Mirrors and basins share one position formula, so basin i stays under mirror i. Counting
        // starts at 0: the sixth mirror is cracked and the third tap runs.
        for (var i = 0; i < Basins; i++) Mirror(stage, First + i * Step, isCracked: i == 5);
        for (var i = 0; i < Basins; i++) Basin(stage, First + i * Step, runs: i == 2);
        Dryer(stage, .865);
        WetFloor(stage, .945);
    }

    /// <summary>Two rows of small dark tiles along the wall.</summary>
    static void Chequers(Stage stage)
    {
        const double Side = .055;
        var (h, petrol) = (stage.Ground, stage.Inks.Indoors(Petrol));
        for (var (x, i) = (.0, 0); x < stage.Width; x += h * Side, i++)
        {
            // Up gives the top edge and the square hangs down from it, hence the 1 +: in the lower
            // row tile 0 has its top at .055 and tile 1 at .11. The extra .5 of width overlaps the
            // next column, so rounding leaves no hairline.
            foreach (var low in (double[])[.0, .92]) stage.Canvas.Rectangle(x, stage.Up(low + Side * (1 + i % 2)), h * Side + .5, h * Side, petrol);
        }
    }

    /// <summary>Three doors. The last one is shut, and has been for a while.</summary>
    static void Cubicles(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var (paint, step) = (inks.Indoors(Petrol), (to - from) / 3);
        stage.Block(from, to, .10, .84, Mix(paint, inks.Ink, .5));
        for (var i = 0; i < 3; i++)
        {
            // Each door stops .002 short of its bay on both sides. The first also loses 45% of a
            // step, ending near .042 instead of .066, so the dark block behind it shows as an open
            // gap.
            var (left, right) = (from + i * step + .002, from + (i + 1) * step - .002 - (i == 0 ? step * .45 : 0));
            stage.Block(left, right, .12, .82, i == 0 ? Mix(paint, inks.Ink, .2) : Mix(paint, inks.Shine, .12));
            stage.Stand(right - .008, .05, c =>
            {
                c.Oval(0, 0, .8, .8, inks.Indoors(China));
                c.Shape($"M-.5,0A.5,.5 0 0 1 .5,0z", i == 2 ? Inks.Red : inks.Indoors(Color("#4FA07A")));
            }, above: .46);
        }
        // Three bays need four posts. Each reaches .002 to either side of a boundary, which covers
        // the gaps the doors left, so the posts must come after the doors.
        for (var i = 0; i <= 3; i++) stage.Block(from + i * step - .002, from + i * step + .002, 0, .86, inks.Indoors(Color("#C4D0D0")));
        stage.Block(from - .003, to + .003, .84, .87, inks.Indoors(Color("#C4D0D0")));
    }

    static void Mirror(Stage stage, double at, bool isCracked) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var glass = inks.Indoors(Color("#A9D0D0"));
        c.Arch(-.165, -.45, .33, .46, inks.Indoors(Petrol));
        c.Arch(-.14, -.475, .28, .41, glass);
        c.Shape($"M-.08,-.475L.06,-.84L.11,-.78L-.01,-.475z", SKColors.White.Alpha(.35));
        if (isCracked) c.Outline($"M.14,-.62L.05,-.66L-.02,-.6L-.14,-.64M.05,-.66L.02,-.8M-.02,-.6L.01,-.475", inks.Ink.Alpha(.6), .007);
        c.RoundRectangle(-.07, -.935, .14, .035, .015, Mix(China, SKColors.White, .5));
        c.Glow(0, -.9, .3, .24, Color("#DDF4F4"), .25 + .2 * inks.Dark);
    });

    static void Basin(Stage stage, double at, bool runs) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var (china, chrome) = (inks.Indoors(China), inks.Indoors(Color("#D4E0E0")));
        // Pipe and trap go first, so that the bowl, whose underside is at -.19, hides the pipe's
        // upper end at -.22.
        c.Rectangle(-.028, -.22, .056, .14, chrome);
        c.Outline($"M0,-.1Q0,-.06 .05,-.06T.1,-.12", Mix(chrome, inks.Ink, .2), .022);
        c.Shape($"M-.19,-.35H.19Q.18,-.2 .05,-.19H-.05Q-.18,-.2 -.19,-.35z", china);
        c.Shape($"M.04,-.35H.19Q.18,-.2 .05,-.19H.02Q.06,-.26 .04,-.35z", Mix(china, inks.Ink, .16));
        c.RoundRectangle(-.205, -.38, .41, .045, .02, Mix(china, SKColors.White, .4));
        c.Outline($"M0,-.38V-.455H.055V-.43", Mix(chrome, inks.Ink, .3), .022);
        c.Oval(-.12, -.395, .03, .018, inks.Indoors(Color("#7FB59A")));
        // The water shares x .055 with the spout drawn above, so the two must be moved together.
        if (runs) c.Line(.055, -.42, .055, -.375, Color("#BFEAF4"), .014);
    });

    static void Dryer(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var chrome = inks.Indoors(Color("#D8E4E4"));
        // Each t mirrors the control point before it, so one q is enough to make the air swing
        // right, left and right again.
        foreach (var x in (double[])[-.12, -.04, .04, .12]) c.Outline($"M{x},-.43q.04,.05 0,.1t0,.1t0,.1", inks.Indoors(China).Alpha(.85), .016);
        c.RoundRectangle(-.25, -.84, .5, .36, .1, chrome);
        c.RoundRectangle(.06, -.84, .19, .36, .08, Mix(chrome, inks.Ink, .2));
        c.Shape($"M-.19,-.5H.19L.13,-.43H-.13z", inks.Ink);
        c.Oval(-.02, -.67, .095, .095, inks.Indoors(Petrol));
        // Only M and V are absolute here; to move the hand up or down, change both of their y
        // values.
        c.Shape($"M-.07,-.66V-.7q.01,-.03 .02,0v-.025q.01,-.03 .02,0q.01,-.03 .02,0v.01q.012,-.03 .022,0v.07q-.01,.04 -.042,.04t-.042,-.095z", inks.Indoors(China));
        c.Rectangle(-.2, -.8, .28, .018, Mix(chrome, SKColors.White, .7));
        c.Rectangle(-.02, -1, .04, .16, Mix(chrome, inks.Ink, .35));
    });

    static void WetFloor(Stage stage, double at) => stage.Stand(at, .42, c =>
    {
        var inks = stage.Inks;
        var board = inks.Indoors(Inks.Ochre);
        // The far leg comes first, so that the front board overlaps it at the top.
        c.Shape($"M.08,-1L.36,0H.24L.02,-.9z", Mix(board, inks.Ink, .4));
        c.Shape($"M-.1,-1H.12L.28,0H-.28z", board);
        c.Oval(.04, -.79, .04, .045, inks.Ink);
        c.Outline($"M.02,-.7L-.04,-.52L.1,-.42L.06,-.24M-.04,-.52L-.15,-.32M.01,-.66L.13,-.62M0,-.66L-.1,-.58", inks.Ink, .04);
        c.Outline($"M-.16,-.16q.05,-.05 .1,0t.1,0t.1,0", inks.Ink, .025);
    });
}
