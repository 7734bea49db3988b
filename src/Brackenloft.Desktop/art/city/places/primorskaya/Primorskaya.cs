/*
 * Paints a windy street near the sea, by day and by night. Scenery works from far to near: sky and
 * distant cranes, mist, nearer cranes, houses, washing, pavilion and bus stop, with Dunes last so
 * that sand lies over the feet of it all. The garment outlines are shared by Washing and Runaway.
 * Daylight decides what is shown as well as its colours: the clothes, the flying shirt, the gulls
 * and most of the people are left out when IsDay is false.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The last houses before the sea. The wind has sand in it, and somebody's washing.</summary>
public static class Primorskaya
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        var steel = inks.ByLight(Mix(inks.Back, inks.Ink, .5), Mix(inks.Far, inks.Horizon, .25 * inks.Deep));
        stage.Heaven(seed: 201, disc: .535);
        stage.Fade(0, 1, 0, .17, Mix(inks.Far, inks.Back, .6), inks.Horizon);
        stage.Crane(.045, .78, Mix(inks.Far, inks.Back, .5));
        stage.Crane(.80, .82, Mix(inks.Far, inks.Back, .5));
        // The mist covers what is already there, so the two cranes above it look distant and the
        // three below stay sharp.
        stage.Mist(.4, .5);
        stage.Crane(.13, .97, steel, rope: .34);
        stage.Crane(.335, .90, steel, mirrored: true, rope: .24);
        stage.Crane(.95, .98, steel, mirrored: true, rope: .3);
        LowHouses(stage, -.02, ("#D9B98A", 5.2), ("#8FB4B0", 4), ("#E3D3B4", 4.4));
        LowHouses(stage, .82, ("#A8C0BC", 4.4), ("#D8A888", 4.8), ("#E3D3B4", 4));
        Washing(stage, .567);
        if (inks.IsDay) Runaway(stage);
        stage.MetroPavilion(.735, MetroLine.Green);
        BusStop(stage, .362);
        Dunes(stage);
    }

    public static void Ground(Floor floor) => floor.Mirror(floor.Inks.ByLight(Color("#B59A6C"), Color("#3A3840")), floor.Inks.ByLight(.55, .7));

    static void LowHouses(Stage stage, double at, params (string Paint, double Width)[] houses)
    {
        const double Storey = .145;
        var inks = stage.Inks;
        foreach (var (paint, width) in houses)
        {
            stage.House(at, Storey, new House(width, 2, inks.ByLight(Color(paint), Mix(inks.Walls[3], Color(paint), .12)), (int)(width * 10), Shops: false, Fine: false));
            // A house's width is counted in storeys, while at is a fraction of the stage's width.
            // Width plus a gap of .1, times Storey, gives a share of the ground height, and Ground
            // / Width turns that into a share of the width.
            at += (width + .1) * Storey * stage.Ground / stage.Width;
        }
    }

    /// <summary>It dries in ten minutes, if it is still there.</summary>
    static void Washing(Stage stage, double at)
    {
        var inks = stage.Inks;
        (SKColor Cloth, FormattableString Cut)[] line =
        [
            (Color("#3F7F96"), Trousers), (Inks.Paper, Sheet),
            (Inks.Ochre, Shirt), (Color("#8FB4B0"), Skirt),
        ];
        stage.Stand(at, 1, c =>
        {
            foreach (var x in (double[])[-.54, .64]) c.Rectangle(x - .01, -.68, .02, .68, inks.Ink);
            // The curve sags to -.63 in the middle, the height from which the clothes hang.
            c.Outline($"M-.54,-.66Q0,-.6 .64,-.66", inks.Ink, .01);
            // Posts and rope remain when it isn't day; only the clothes are taken in.
            if (!inks.IsDay) return;
            for (var i = 0; i < line.Length; i++)
            {
                // Save and Restore keep one garment's transforms from adding to the next.
                c.Save();
                c.Translate((float)(-.34 + i * .28), -.63f);
                // Points are scaled first, then skewed, then moved, the reverse of the order
                // written. The top edge, at y = 0, stays on the rope, while a hem at .36 * .7 =
                // .252 is blown about .21 to the left.
                c.Skew(-.85f, .04f);
                c.Scale(.8f, .7f);
                c.Shape(line[i].Cut, line[i].Cloth);
                c.Restore();
            }
        });
    }

    /// <summary>
    /// Each outline hangs down from y = 0 and is centred on x = 0, so it can be pinned, skewed or
    /// turned at the point where it is held.
    /// </summary>
    static readonly FormattableString
        Shirt = $"M-.09,0H-.035Q0,.05 .035,0H.09L.24,.1L.2,.18L.09,.13V.36H-.09V.13L-.2,.18L-.24,.1z",
        Trousers = $"M-.08,0H.08L.1,.4H.02L0,.12L-.02,.4H-.1z",
        Sheet = $"M-.15,0H.15V.36H-.15z",
        Skirt = $"M-.07,0H.07L.13,.3H-.13z";

    /// <summary>One shirt has left for Vasilievsky island. The gulls keep their distance.</summary>
    static void Runaway(Stage stage)
    {
        var inks = stage.Inks;
        stage.Stand(.405, .72, c =>
        {
            c.RotateDegrees(24);
            c.Shape(Shirt, Inks.Red);
        }, above: .92);
        // The tuple gives height before size, but Stand takes them the other way round.
        foreach (var (at, above, size) in (ReadOnlySpan<(double, double, double)>)[(.475, .90, .07), (.445, .80, .045), (.625, .88, .06)])
        {
            stage.Stand(at, size, c => c.Outline($"M-1,-.2Q-.5,-.6 0,0Q.5,-.6 1,-.3", inks.Ink, .13), above);
        }
    }

    /// <summary>The bus comes when the shift is over, or a little before.</summary>
    static void BusStop(Stage stage, double at)
    {
        var inks = stage.Inks;
        var glass = inks.ByLight(Mix(inks.Pane, inks.Shine, .5), Mix(inks.Pane, inks.Lamp, .45));
        stage.Stand(at, .5, c =>
        {
            c.Rectangle(-.72, -.86, 1.44, .8, glass);
            // Four posts, at -.74, -.26, .22 and .70, over the edges of the glass.
            for (var i = 0; i < 4; i++) c.Rectangle(-.74 + i * .48, -.9, .035, .9, inks.Ink);
            c.Rectangle(-.5, -.27, 1, .05, inks.Ink);
            c.Shape($"M-.86,-.9L-.8,-1H.84L.9,-.9z", inks.ByLight(Color("#3E7F8C"), Color("#2A5560")));
            c.Rectangle(.96, -1.2, .035, 1.2, inks.Ink);
            c.RoundRectangle(.80, -1.46, .36, .34, .05, inks.Indoors(Color("#3E6C9A")));
            c.RoundRectangle(.86, -1.38, .24, .16, .03, Inks.Paper);
            c.Rectangle(.88, -1.35, .2, .06, inks.Indoors(Color("#3E6C9A")));
            foreach (var x in (double[])[.91, 1.05]) c.Oval(x, -1.215, .025, .025, Inks.Paper);
            // Its strength follows Dark, so by full daylight, with Dark at 0, the lamp adds
            // nothing.
            c.Glow(0, -.7, 1.3, .9, inks.Lamp, .5 * inks.Dark);
        });
        stage.Docker(at + .02, .36, mirrored: true);
        // The one docker above waits at any hour; the others stand here only by day.
        if (!inks.IsDay) return;
        stage.Docker(at - .028, .35);
        stage.Docker(at - .006, .37);
        stage.Person(at + .075, .36, mirrored: true, details: c => c.Shape($"M-.06,-.79H.07V-.72L.36,-.74L.6,-.82L.56,-.7L.34,-.64L-.06,-.7z", Inks.Copper));
    }

    /// <summary>What the wind has brought so far, and what is on its way.</summary>
    static void Dunes(Stage stage)
    {
        var inks = stage.Inks;
        var sand = inks.ByLight(Color("#DDBB80"), Color("#5C5450"));
        foreach (var (at, wide, tall) in (ReadOnlySpan<(double, double, double)>)[(.10, 1.1, .09), (.30, .8, .07), (.54, 1.3, .08), (.625, .7, .11), (.84, 1, .09), (.97, .8, .12)])
        {
            stage.Stand(at, 1, c =>
            {
                c.Shape($"M{-wide / 2},0Q{-wide * .2},{-tall * .2} {-wide * .06},{-tall}Q{wide * .1},{-tall * .3} {wide / 2},0z", sand);
                // The shaded side reuses the left curve of the dune, so the two edges coincide up
                // to the crest at -.06 of the width. Change both together.
                c.Shape($"M{-wide / 2},0Q{-wide * .2},{-tall * .2} {-wide * .06},{-tall}Q{-wide * .1},{-tall * .3} {wide * .04},0z", Mix(sand, inks.Ink, .16));
                // Five blades bent to the left like the washing; the remainders by 2 and 3 vary
                // their bend and length without chance.
                for (var i = 0; i < 5; i++) c.Outline($"M{wide * .08 + i * .02},{-tall * .3}q-.02,{-.07 - i % 2 * .03} -.09,{-.08 - i % 3 * .02}", Mix(inks.Ink, Color("#6E7F5A"), .5), .007);
            });
        }
        // A fixed seed repeats the same streaks, as long as the three draws keep their order.
        var random = new Random(202);
        for (var i = 0; i < 46; i++)
        {
            // These go straight to the canvas, so fractions are turned into its own measures here.
            // The power of 1.6 crowds the streaks near the ground: a draw of .5 gives a height of
            // about .235, well below the middle of the range from .03 to .65.
            var (x, y, length) = (random.NextDouble() * stage.Width, stage.Up(.03 + Math.Pow(random.NextDouble(), 1.6) * .62), stage.Ground * (.12 + .3 * random.NextDouble()));
            stage.Canvas.Outline($"M{x},{y}q{-length * .5},{-length * .06} {-length},{length * .03}", sand.Alpha(.55), stage.Ground * .007);
        }
    }
}
