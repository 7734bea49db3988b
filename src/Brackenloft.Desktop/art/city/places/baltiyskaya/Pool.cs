/*
 * Draws a swimming hall from two places. Scenery paints the wall side and Ground the water before
 * it; they share Middle and Lane, so the numbered blocks stand at the heads of the lanes.
 * ThroughGlass puts hall and water on one stage, with a lane width of its own. Both views use
 * Hall, Underwater, Lanes and Swimmer, and later strokes cover earlier ones, so the calls run from
 * back to front.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The pool: nine lanes, one swimmer, and somebody on a high chair to count them.</summary>
public static class Pool
{
    // The lanes run toward the reader on the right, where no text covers them.
    const double Middle = .868, Lane = .115;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        Hall(stage);
        stage.Clock(.58, .40, .09, rod: false);
        // i = -7 gives number 1 at .868 - .805 = .063; i = 0 gives number 8 on Middle, the
        // swimmer's lane.
        for (var i = -7; i <= 1; i++) Block(stage, Middle + i * Lane, i + 8);
        Chair(stage, .812);
        // The .52 repeats the height Chair gives to Stand, so the two change together.
        if (inks.IsDay) stage.Sitting(.810, .25, .52);
        LifeBelt(stage, .70);
        if (inks.IsDay)
        {
            stage.Person(.235, .42, details: Whistle);
            Waiting(stage, .448, Inks.Ochre);
            Waiting(stage, .485, Inks.Copper);
        }
        else Skimmer(stage, .335);
    }

    public static void Ground(Floor floor)
    {
        var (canvas, inks) = (floor.Canvas, floor.Inks);
        floor.Water(141, Tone(inks));
        Underwater(canvas, inks, floor.Width, floor.Ground, floor.Depth, Middle, Lane);
        Lanes(canvas, inks, floor.Width, floor.Ground, floor.Height, Middle, Lane);
        canvas.At(floor.Width * Middle, floor.Ground + floor.Depth * .155, floor.Ground * .34, c => Swimmer(c, inks));
    }

    /// <summary>The same pool from somewhere else: through a pane of glass.</summary>
    public static void ThroughGlass(Stage stage)
    {
        const double Edge = .5;
        var (inks, far) = (stage.Inks, stage.Ground * Edge);
        // The copy with a smaller Ground squeezes the hall into the upper half, while stage keeps
        // its full Ground for the water.
        Hall(stage with { Ground = far });
        stage.Fade(0, 1, 0, Edge, Mix(Tone(inks), inks.Shine, .35), Tone(inks));
        Underwater(stage.Canvas, inks, stage.Width, far, stage.Ground, .5, .17);
        Lanes(stage.Canvas, inks, stage.Width, far, stage.Ground, .5, .17);
        stage.Canvas.At(stage.Width * .5, stage.Ground * .78, stage.Ground * .26, c => Swimmer(c, inks));
    }

    /// <summary>In the evening the light comes from below, one lamp to a lane.</summary>
    static void Underwater(SKCanvas canvas, Inks inks, double width, double far, double depth, double middle, double lane)
    {
        // Lamps sit at whole multiples of lane, the ropes at the halves. A Dark of 0 leaves no
        // light.
        for (var i = -8; i <= 8; i++) canvas.Glow(width * (middle + i * lane), far + depth * .03, width * lane * .55, depth * .2, Color("#A8FFF0"), .8 * inks.Dark);
    }

    static SKColor Tone(Inks inks) => inks.ByLight(Color("#3FA5A8"), Color("#1F7F8C"));

    /// <summary>Tiles up to the windows, and windows up to the roof.</summary>
    static void Hall(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#A9D8CE"));
        stage.Tiles(0, .50, wide: .0125, tall: .07, inks.Indoors(Color("#86BDB6")));
        // Covers the top .06 of the tiles, so it has to follow them.
        stage.Block(0, 1, .44, .50, inks.Indoors(Color("#2F7F8C")));
        stage.Window(0, 1, .56, .93, Color("#E8EFE4"), Sky, panes: 1);
        // The window is a single pane, and these strokes painted over it divide it. i = 3 gives a
        // pillar from .289 to .311, its dark edge from .305, and a thin bar at .35.
        for (var i = 0; i <= 10; i++)
        {
            stage.Block(i / 10.0 - .011, i / 10.0 + .011, .50, 1, inks.Indoors(Color("#C4E4DA")));
            stage.Block(i / 10.0 + .005, i / 10.0 + .011, .50, 1, inks.Indoors(Color("#86BDB6")));
            stage.Block((i + .5) / 10 - .0012, (i + .5) / 10 + .0012, .56, .93, inks.Indoors(Color("#E8EFE4")));
        }
        stage.Block(0, 1, 0, .05, inks.Indoors(Color("#E8EFE4")));

        static void Sky(Stage view)
        {
            view.Heaven(seed: 142, disc: .45);
            view.FarRoofs(seed: 143, tall: 1);
        }
    }

    /// <summary>Ropes of floats, from the far wall at <paramref name="far"/> to the lower edge at <paramref name="near"/>.</summary>
    static void Lanes(SKCanvas canvas, Inks inks, double width, double far, double near, double middle, double lane)
    {
        const double Step = .016;
        // The ropes all aim at one vanishing point, eye above the far wall: y = far - eye = .07 *
        // far, at middle.
        var eye = far * .93;
        SKColor[] floats = [inks.Indoors(Inks.Paper), inks.Indoors(Inks.Ochre)];
        for (var rope = -10; rope <= 10; rope++)
        {
            // way runs from 0 at the wall toward 1 at the reader. At .5 the factor 1 / (1 - way)
            // is 2, so the rope is twice as far from middle and has come down by eye.
            var start = (rope + .5) * lane;
            (double X, double Y) At(double way) => (width * (middle + start / (1 - way)), far + eye * (1 / (1 - way) - 1));
            for (var i = 0; ; i++)
            {
                var (x1, y1) = At(i * Step);
                // The second test ends the loop at i = 60, where way is .96, well before the
                // division by 1 - way could reach zero.
                if (y1 > near || i * Step > .95) break;
                var (x2, y2) = At((i + .78) * Step);
                // Ropes only spread away from middle, so one that has left the picture sideways
                // does not come back.
                if (x1 < -width * .1 || x1 > width * 1.1) break;
                // Whole-number division colours the floats in fours: 0 to 3 paper, 4 to 7 ochre,
                // then paper again. The thickness grows by the same factor as the spacing.
                canvas.Line(x1, y1, x2, y2, floats[i / 4 % 2], eye * .022 / (1 - i * Step));
            }
        }
    }

    static void Swimmer(SKCanvas c, Inks inks)
    {
        foreach (var (y, half) in (ReadOnlySpan<(double, double)>)[(-.16, .26), (.03, .48), (.12, .66)]) c.Oval(0, y, half, .018, inks.Shine.Alpha(.55));
        c.Shape($"M-.3,.03Q-.22,-.17 0,-.18T.3,.03z", inks.Ink);
        c.Outline($"M.2,-.08L.44,-.36L.56,.0", inks.Ink, .085);
        c.Oval(0, -.2, .12, .14, inks.Ink);
        c.Shape($"M-.125,-.22C-.13,-.4 .13,-.4 .125,-.22z", Inks.Ochre);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(.64, -.06), (.5, -.1), (.7, -.14)]) c.Oval(x, y, .025, .025, inks.Shine);
    }

    static void Block(Stage stage, double at, int number) => stage.Stand(at, .17, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.3, -.8, .6, .8, inks.Indoors(Color("#2F7F8C")));
        c.Shape($"M-.42,-.8l.06,-.16h.72l.06,.16z", inks.Indoors(Inks.Paper));
        c.Digit(number, 0, -.4, .5, Inks.Paper, .13);
    });

    static void Chair(Stage stage, double at) => stage.Stand(at, .52, c =>
    {
        var frame = stage.Inks.Indoors(Color("#F4F1E4"));
        foreach (var side in (int[])[-1, 1]) c.Line(side * .17, -1, side * .27, 0, frame, .05);
        // The rungs follow the slant of the legs: at i = 1 the half width is .17 + .02 * 4 = .25,
        // just where the leg is at y = -.2.
        for (var i = 1; i < 5; i++) c.Line(-.17 - .02 * (5 - i), -i * .2, .17 + .02 * (5 - i), -i * .2, frame, .035);
        c.Rectangle(-.24, -1.02, .52, .06, frame);
        c.Line(-.2, -1, -.25, -1.5, frame, .05);
    });

    static void LifeBelt(Stage stage, double at) => stage.Stand(at, .085, c =>
    {
        c.Frame(-.7, -.7, 1.4, 1.4, .7, Inks.Paper, .5);
        // The arc's middle lies at y = -.7, on the ring's radius, so each quarter turn lays it on
        // the belt again.
        for (var i = 0; i < 4; i++) c.At(0, 0, 1, stripe => stripe.Outline($"M-.28,-.64Q0,-.76 .28,-.64", Inks.Red, .5), turn: 45 + i * 90);
    }, above: .30);

    static void Waiting(Stage stage, double at, SKColor cap) => stage.Athlete(at, .40, cap, c =>
    {
        foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * .1},-.72L{side * .2},-.58L{side * .08},-.47", stage.Inks.Ink, .045);
        c.Shape($"M-.055,-.88C-.05,-.96 .06,-.96 .065,-.88z", stage.Inks.Indoors(cap));
    });

    static void Whistle(SKCanvas c)
    {
        c.Line(.03, -.76, .07, -.62, Inks.Paper, .014);
        c.Oval(.07, -.6, .025, .025, Inks.Ochre);
    }

    /// <summary>Shortly before closing somebody fishes for goggles.</summary>
    static void Skimmer(Stage stage, double at) => stage.Person(at, .42, details: c =>
    {
        c.Outline($"M.04,-.7L.2,-.54", stage.Inks.Ink, .055);
        // The pole's end at (.95, -.02) lies inside the net drawn next; move both together.
        c.Line(-.05, -.78, .95, -.02, Inks.Paper, .02);
        c.Frame(.9, -.09, .2, .08, .03, Inks.Paper, .02);
    });
}
