/*
 * Paints a hotel lounge whose contents depend on two stage levels. Scenery is the way in, and its
 * order of calls is the order of depth: wall, windows, the right-hand corner, then lamps, seats
 * and tables in front. Level 1 above zero puts a bandstand where the chess table was and shortens
 * the row of windows; level 0 above zero brings in guests. The helpers place things by fractions
 * of the stage's width and draw the furniture in units local to the piece, with y negative upward.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The lounge: tall windows, deep armchairs, and, once there is music, a white piano in a shell.</summary>
public static class Lounge
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#3F7C98"));
        stage.Dado(.10, Color("#25506A"), DolphinStyle.Brass);
        var (hasGuests, hasMusic) = (stage.Level(0) > 0, stage.Level(1) > 0);
        // Both cases keep one pitch, (.685 - .035) / 5 = (.945 - .035) / 7 = .13, so the first
        // five windows stay put and music only takes away the last two. Change an end and its
        // count together.
        TallWindows(stage, .035, hasMusic ? .685 : .945, hasMusic ? 5 : 7);
        if (hasMusic) Bandstand(stage, .865);
        else ChessCorner(stage, .845, hasGuests);
        FloorLamp(stage, .232);
        FloorLamp(stage, .505);
        Seat(stage, .095, DolphinStyle.Bottle, guest: hasGuests);
        LowTable(stage, .152);
        Seat(stage, .198, DolphinStyle.Bottle, guest: false);
        Seat(stage, .335, Color("#C98A3C"), guest: false, wide: 2.5);
        LowTable(stage, .412);
        // Daylight chooses between two readers: this one sits here by day, and the mirrored one at
        // .675 takes over otherwise.
        Seat(stage, .468, Inks.Red, guest: hasGuests && inks.IsDay);
        Seat(stage, .575, DolphinStyle.Bottle, guest: false);
        LowTable(stage, .625);
        Seat(stage, .675, DolphinStyle.Bottle, guest: hasGuests && !inks.IsDay, mirrored: true);
    }

    /// <summary>One river behind all of them.</summary>
    static void TallWindows(Stage stage, double from, double to, int count)
    {
        const double Low = .16, High = .96;
        var (canvas, inks) = (stage.Canvas, stage.Inks);
        var (step, frame) = (stage.Across(to - from) / count, stage.Ground * .03);
        var wide = step * .68;
        // The openings are gathered into one path so that one clip and one Glass call serve the
        // whole row. A view for each window would start the river afresh every time.
        using var openings = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            var x = stage.Across(from) + step * i + (step - wide) / 2;
            // The ivory arch is one frame wider on either side and one frame higher than the
            // opening. Its head is .31 of Ground against the opening's .28, which keeps the border
            // even round the curve.
            canvas.Arch(x - frame, stage.Up(Low), wide + frame * 2, stage.Ground * (High - Low) + frame, inks.Indoors(DolphinStyle.Ivory), head: stage.Ground * .31);
            // Straight sides of .96 - .16 - .28 = .52 and an arch of .28 fill the .80 between Low
            // and High.
            using var opening = Path($"M{x},{stage.Up(Low)}v{-stage.Ground * (High - Low - .28)}a{wide / 2},{stage.Ground * .28} 0 0 1 {wide},0v{stage.Ground * (High - Low - .28)}z");
            openings.AddPath(opening);
        }
        using var glass = openings.Detach();
        // The clip must be gone before the bars are drawn. Otherwise the sills, which reach past
        // the glass, and the furniture that follows would be cut to the window shapes.
        canvas.Save();
        canvas.ClipPath(glass, antialias: true);
        stage.Glass(from, to, Low, High, view => view.River(disc: .5, .09, .31, .68, .92));
        canvas.Restore();
        for (var i = 0; i < count; i++)
        {
            var middle = stage.Across(from) + step * (i + .5);
            canvas.Rectangle(middle - frame * .25, stage.Up(High), frame * .5, stage.Ground * (High - Low), inks.Indoors(DolphinStyle.Ivory));
            canvas.Rectangle(middle - wide / 2, stage.Up(.68), wide, frame * .5, inks.Indoors(DolphinStyle.Ivory));
            canvas.Rectangle(middle - wide / 2 - frame * 2, stage.Up(Low), wide + frame * 4, frame * .9, Mix(inks.Indoors(DolphinStyle.Ivory), inks.Shine, .4));
        }
    }

    /// <summary>The same position since lunch. The boy knows what he would do.</summary>
    static void ChessCorner(Stage stage, double at, bool hasGuests)
    {
        var inks = stage.Inks;
        // Chairs are sized by Ground but placed by Width, so the gap is .42 of Ground turned into
        // a share of Width. The cap of .066 holds until Ground drops below about .157 of Width;
        // then the chairs draw closer.
        var apart = Math.Min(.066, stage.Ground / stage.Width * .42);
        FloorLamp(stage, at + apart + .048);
        // The onlooker comes before the chairs and the table, so they cover whatever they overlap
        // of him.
        if (hasGuests) stage.Person(at + .004, .50);
        foreach (var side in (int[])[-1, 1])
        {
            stage.Armchair(at + side * apart, side < 0 ? Color("#C98A3C") : DolphinStyle.Bottle, .37);
            if (hasGuests) stage.Sitting(at + side * apart, .37, .16, mirrored: side > 0);
        }
        stage.Stand(at, .25, c =>
        {
            var (wood, pale) = (inks.Indoors(DolphinStyle.Mahogany), inks.Indoors(DolphinStyle.Ivory));
            c.Rectangle(-.05, -.9, .1, .9, wood);
            c.Rectangle(-.34, -.07, .68, .07, wood);
            c.Rectangle(-.66, -1, 1.32, .12, wood);
            for (var i = 0; i < 8; i++) c.Rectangle(-.56 + i * .14, -1, .14, .06, i % 2 == 0 ? pale : inks.Ink);
            foreach (var (x, tall, isWhite) in (ReadOnlySpan<(double, double, bool)>)[(-.48, .30, true), (-.30, .20, true), (-.12, .36, true), (.10, .20, false), (.30, .36, false), (.48, .26, false)])
            {
                var piece = isWhite ? pale : inks.Ink;
                // Pieces stand on the table top at y -1. With tall at .36 the stem ends at -1.252
                // and the head is centred just above that, at -1.27.
                c.Shape($"M{x - .07},-1L{x - .025},{-.9 - tall * .5}H{x + .025}L{x + .07},-1z", piece);
                c.Oval(x, -1 - tall * .75, .05, .06, piece);
                c.Line(x, -1, x, -1 - tall * .7, piece, .05);
            }
        });
    }

    /// <summary>A shell for the sound, a step for the applause.</summary>
    static void Bandstand(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .98, c =>
        {
            var (rose, rib) = (inks.Indoors(Color("#F2C9A4")), inks.Indoors(Color("#C98A68")));
            c.Shape($"M-.70,0C-.76,-.5 -.5,-.94 0,-.98C.5,-.94 .76,-.5 .70,0z", inks.Indoors(DolphinStyle.Brass));
            for (var i = 0; i < 9; i++)
            {
                // Nine wedges of 20 degrees fan from left to right. The control point lies on a
                // larger ellipse than the corners, which makes the outer edge bulge: the middle
                // wedge peaks near -.954, still inside the brass rim at -.98.
                var (a, b) = (Math.PI * i / 9, Math.PI * (i + 1) / 9);
                var color = i % 2 == 0 ? rose : Mix(rose, rib, .45);
                c.Shape($"M0,-.05L{-Math.Cos(a) * .67},{-.08 - Math.Sin(a) * .82}Q{-Math.Cos((a + b) / 2) * .76},{-.08 - Math.Sin((a + b) / 2) * .94} {-Math.Cos(b) * .67},{-.08 - Math.Sin(b) * .82}z", color);
            }
            c.Rectangle(-.67, -.12, 1.34, .12, Mix(rose, rib, .6));
            c.Glow(0, -.4, .9, .8, inks.Lamp, .35 + .25 * inks.Dark);
            c.Rectangle(-.82, -.09, 1.64, .09, inks.Indoors(DolphinStyle.Mahogany));
            c.Rectangle(-.84, -.105, 1.68, .03, inks.Indoors(DolphinStyle.Brass));
            for (var i = 0; i < 7; i++) c.Oval(-.69 + i * .23, -.045, .022, .022, inks.Shine);
        });
        // The step's brass edge tops out at .105 * .98, about .10 of the stage's height, and the
        // piano is raised by that much to stand on it.
        stage.Stand(at + .01, .44, c => Piano(c, inks), above: .10);
    }

    static void Piano(SKCanvas c, Inks inks)
    {
        var (white, shade) = (inks.ByLight(Color("#FFF8E6"), Color("#EFE4CC")), inks.ByLight(Color("#C9BFA8"), Color("#A89C88")));
        // The raised lid and its inner face go first, so that the case drawn over them hides their
        // lower edge.
        c.Shape($"M-.62,-.68L-.44,-1.36C0,-1.42 .3,-1.14 .86,-1.06L.76,-.68z", white);
        c.Shape($"M-.52,-.70L-.38,-1.26C0,-1.32 .28,-1.06 .74,-.98L.67,-.70z", shade);
        c.Line(.1, -.7, .26, -1.1, inks.Ink, .025);
        c.Rectangle(-.78, -.70, 1.56, .28, white);
        c.Rectangle(-.78, -.48, 1.56, .06, shade);
        c.Rectangle(-.94, -.56, .2, .14, white);
        c.Rectangle(-.94, -.60, .2, .045, inks.Ink);
        foreach (var leg in (double[])[-.70, .0, .60]) c.Shape($"M{leg},-.43h.12l-.03,.43h-.06z", shade);
        c.RoundRectangle(-1.36, -.36, .34, .08, .03, inks.Indoors(DolphinStyle.River));
        foreach (var leg in (double[])[-1.32, -1.1]) c.Rectangle(leg, -.3, .04, .3, inks.Ink);
    }

    /// <summary>
    /// The chair is drawn before its guest, and both take the same .37, so change the two together.
    /// A wide of 2.5 makes a sofa of it. The sitter is nudged .004 to the left, or to the right
    /// when mirrored.
    /// </summary>
    static void Seat(Stage stage, double at, SKColor plush, bool guest, double wide = 1.1, bool mirrored = false)
    {
        stage.Armchair(at, plush, .37, wide);
        if (guest) stage.Sitting(at - (mirrored ? -.004 : .004), .37, .16, mirrored, c => Newspaper(c, stage.Inks));
    }

    static void Newspaper(SKCanvas c, Inks inks)
    {
        // The arm ends inside the page, which is painted over it and hides the hand.
        c.Outline($"M.08,-.44L.24,-.3L.38,-.36", inks.Ink, .08);
        c.Shape($"M.32,-.24L.36,-.66L.62,-.6L.56,-.2z", Inks.Paper);
        for (var line = 0; line < 4; line++) c.Line(.39, -.56 + line * .08, .55, -.53 + line * .08, inks.Ink.Alpha(.5), .02);
    }

    static void LowTable(Stage stage, double at) => stage.Stand(at, .17, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.04, -.9, .08, .9, inks.Indoors(DolphinStyle.Brass));
        c.Rectangle(-.4, -.07, .8, .07, inks.Indoors(DolphinStyle.Brass));
        c.Rectangle(-.75, -1, 1.5, .12, inks.Indoors(DolphinStyle.Mahogany));
        // The cup's curve bottoms out at -1.3 + .3 = -1, exactly on the table top.
        c.Shape($"M-.1,-1.3h.36q0,.3 -.18,.3t-.18,-.3z", Inks.Paper);
    });

    static void FloorLamp(Stage stage, double at) => stage.Stand(at, .70, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.012, -.86, .024, .86, inks.Indoors(DolphinStyle.Brass));
        c.Rectangle(-.1, -.03, .2, .03, inks.Indoors(DolphinStyle.Brass));
        c.Shape($"M-.1,-1H.1L.2,-.76H-.2z", inks.ByLight(DolphinStyle.Ivory, inks.Shine));
        c.Rectangle(-.2, -.78, .4, .03, inks.Lamp);
        // The glow lies over the finished lamp and strengthens as inks.Dark rises.
        c.Glow(0, -.8, .8, .8, inks.Lamp, .25 + .35 * inks.Dark);
    });
}
