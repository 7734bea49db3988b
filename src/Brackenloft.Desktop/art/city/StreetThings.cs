/*
 * Paints the fixtures and vehicles of a street straight onto the stage's canvas, so a later call
 * covers an earlier one. Apart from the wires, each thing goes through Stage.Stand, which puts the
 * origin on the ground line and scales by a share of the ground height: numbers inside the lambdas
 * are in the thing's own units, with negative y upward. Light and dark come from the stage's inks:
 * ByLight picks between paired colours, and the glows are multiplied by Dark, so they vanish when
 * it is 0. Nothing is kept between calls.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What stands or drives on the ground line of a street.</summary>
public static class StreetThings
{
    /// <summary>A street lamp with two lanterns.</summary>
    public static void Lamp(this Stage stage, double at, double tall, double glow = 1)
    {
        var inks = stage.Inks;
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(-.012, -.93, .024, .93, inks.Ink);
            c.Shape($"M-.035,0l.015,-.14h.04l.015,.14z", inks.Ink);
            // One pass per lantern; side mirrors the geometry about the post. For side -1 the arm
            // leaves the post at height .84 and ends at x -.11, height .87, just above the
            // lantern's cap.
            foreach (var side in (int[])[-1, 1])
            {
                c.Outline($"M0,-.84c0,-.12 {side * .11},-.12 {side * .11},-.03", inks.Ink, .014);
                var x = side * .11;
                c.Shape($"M{x - .028},-.81h.056l-.01,.06h-.036z", inks.ByLight(Color("#F8EBCB"), inks.Shine));
                c.Rectangle(x - .034, -.818, .068, .012, inks.Ink);
                // The factors multiply, so a zero in any of them puts the light out. The glow
                // argument lets a caller dim distant lamps without touching the rest of the scene.
                c.Glow(x, -.78, .34, .34, inks.Lamp, .6 * glow * inks.Glow * inks.Dark);
            }
        });
    }

    /// <summary>Wires over a street, sagging toward its far end.</summary>
    public static void Wires(this Stage stage, double towards)
    {
        // Drawn in canvas pixels and not through Stand, because a wire spans the picture. The
        // three start at heights .91, .85 and .79 on the left edge and meet at .20 above the point
        // given. The middle point only pulls the curve down; the wire does not pass through it.
        for (var i = 0; i < 3; i++)
        {
            stage.Canvas.Outline(
                $"M0,{stage.Up(.91 - .06 * i)}Q{stage.Across(.25)},{stage.Up(.50 - .05 * i)} {stage.Across(towards)},{stage.Up(.20)}",
                stage.Inks.Ink.Alpha(.55), stage.Ground * .0054);
        }
    }

    /// <summary>A tram seen from the side, with people in every second window. Trams are red unless told otherwise.</summary>
    public static void Tram(this Stage stage, double at, double tall, SKColor? paint = null)
    {
        // One pane's pitch is (2.9 - .2) / 6 = .45. The glass is drawn .05 narrower, which leaves
        // the dark band showing as a post between windows.
        const double Length = 2.9, Pane = (Length - .2) / 6;
        var inks = stage.Inks;
        // The origin is the tram's left end, not its middle, so it reaches 2.9 times its height to
        // the right of the given place.
        stage.Stand(at, tall, c =>
        {
            c.RoundRectangle(0, -1, Length, .9, .10, paint ?? inks.ByLight(Inks.Red, Color("#8E3328")));
            c.Rectangle(0, -.48, Length, .05, Inks.Paper);
            c.Rectangle(.05, -.90, Length - .1, .40, inks.Ink);
            for (var i = 0; i < 6; i++)
            {
                var x = .1 + i * Pane;
                c.RoundRectangle(x, -.86, Pane - .05, .32, .03, inks.ByLight(Mix(inks.Pane, inks.Shine, .45), Mix(inks.Lamp, inks.Shine, .5)));
                // Windows 1, 3 and 5 go on to get a head and shoulders; 0, 2 and 4 stay empty.
                if (i % 2 == 0) continue;
                c.Oval(x + .18, -.66, .05, .06, inks.Ink);
                c.Rectangle(x + .11, -.61, .14, .07, inks.Ink);
            }
            c.Rectangle(.1, -.1, Length - .2, .07, inks.Ink);
            // Wheel places are shares of the length, here about .52, .87, 2.03 and 2.38, so they
            // move along if Length changes.
            foreach (var wheel in (double[])[.18, .3, .7, .82]) c.Oval(Length * wheel, -.05, .07, .07, inks.Ink);
            c.Outline($"M{Length / 2 - .2},-1l.2,-.22l.2,.22", inks.Ink, .02);
            c.Oval(Length - .07, -.28, .05, .05, inks.Shine);
            // The headlight sits at the right end, so the tram appears to travel right. Its light
            // is centred on the very edge and spills forward past the body.
            c.Glow(Length, -.28, 1.1, .6, inks.Lamp, .8 * inks.Dark);
        });
    }

    /// <summary>A tram coming toward the reader.</summary>
    public static void TramAhead(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        var paint = inks.ByLight(Color("#E6D3A2"), Color("#8A7A5C"));
        var skirt = inks.ByLight(Color("#3E6C84"), Color("#244A60"));
        // Here the origin is the middle of the foot, unlike the tram seen from the side, which is
        // placed by its left end.
        stage.Stand(at, tall, c =>
        {
            c.Outline($"M-.2,-1.16h.4M-.16,-1l.16,-.16l.16,.16", inks.Ink, .025);
            // The T command mirrors the previous control point, so the right half of the roof
            // follows the left. Change the left curve and the right one changes with it.
            c.Shape($"M-.36,-.06L-.38,-.86Q-.36,-1 0,-1T.38,-.86L.36,-.06z", paint);
            // The skirt narrows to .36 on either side at height .06, exactly the body's lower
            // corners. Keep both shapes in step.
            c.Shape($"M-.375,-.4h.75l-.015,.34h-.72z", skirt);
            c.RoundRectangle(-.32, -.84, .64, .38, .04, inks.Ink);
            c.RoundRectangle(-.29, -.81, .58, .32, .03, inks.ByLight(Mix(inks.Pane, inks.Shine, .4), Mix(inks.Lamp, inks.Shine, .4)));
            c.Oval(-.1, -.63, .05, .065, inks.Ink);
            c.Shape($"M-.2,-.49c0,-.12 .2,-.12 .2,0z", inks.Ink);
            c.Rectangle(-.16, -.95, .32, .07, inks.Ink);
            c.Rectangle(-.34, -.06, .68, .06, inks.Ink);
            foreach (var x in (double[])[-.25, .25])
            {
                c.Oval(x, -.25, .05, .05, inks.Shine);
                c.Glow(x, -.25, .5, .4, inks.Lamp, .9 * inks.Dark);
            }
        });
    }

    /// <summary>The way down to the metro: glass under a roof far too large for it.</summary>
    public static void MetroPavilion(this Stage stage, double at)
    {
        var inks = stage.Inks;
        var concrete = inks.ByLight(Color("#D5D6CC"), Color("#4C5C6C"));
        // The size is fixed at .44 of the ground height and the origin is the middle, so the
        // caller chooses only the place. The roof, 2.6 units wide, overhangs the 1.9 units of
        // glass by .35 on each side.
        stage.Stand(at, .44, c =>
        {
            c.Rectangle(-.95, -.72, 1.9, .72, inks.ByLight(Mix(inks.Pane, inks.Shine, .3), Mix(inks.Lamp, inks.Shine, .35)));
            // Nine bars make eight bays of 1.9 / 8 = .2375; the last bar starts at .94, so it
            // straddles the right edge as the first does the left.
            for (var i = 0; i <= 8; i++) c.Rectangle(-.96 + i * .2375, -.72, .03, .72, inks.Ink);
            c.Rectangle(-.95, -.5, 1.9, .025, inks.Ink);
            c.Shape($"M-1.3,-.74L-1.2,-.98H1.2L1.3,-.74z", concrete);
            c.Rectangle(-1.3, -.76, 2.6, .04, Mix(concrete, inks.Ink, .4));
            c.Glow(0, -.4, 1.8, .9, inks.Lamp, .35 * inks.Dark);
            // Each figure is scaled by its own height: at .5 the head's centre is .45 up and the
            // shoulders begin at .30. They come after the bars and so stand in front of them.
            foreach (var (x, size) in (ReadOnlySpan<(double, double)>)[(-.5, .5), (-.36, .46), (.42, .5)])
            {
                c.Oval(x, -size + .05, .05, .06, inks.Ink);
                c.Shape($"M{x - .09},0v{-size * .6}q.09,-.12 .18,0V0z", inks.Ink);
            }
            // The pole is painted before the disc, which hides its upper end, and after the roof,
            // which it overlaps.
            c.Rectangle(-.03, -1.2, .06, .3, inks.Ink);
            c.Oval(0, -1.36, .25, .25, MetroLine.Blue);
            c.Shape($"M-.14,-1.49h.08v.07h.07v.07h.07v.07h.07V-1.23H-.14z", Inks.Paper);
        });
    }

    /// <summary>Pigeons on the pavement, some of them just leaving.</summary>
    public static void Pigeons(this Stage stage, double at, double tall, int seed)
    {
        // A fixed seed gives the same flock on every redraw. The birds draw their numbers in turn,
        // so an extra call to the generator would shift the later ones.
        var random = new Random(seed);
        var grey = Mix(stage.Inks.Ink, stage.Inks.Back, .35);
        stage.Stand(at, tall, c =>
        {
            for (var i = 0; i < 8; i++)
            {
                // Steps of 1.5 with up to 1 of scatter keep neighbours at least .5 apart. The
                // flock therefore spreads to the right of the given place, over less than 11.5
                // units.
                var x = i * 1.5 + random.NextDouble();
                // Birds 2 and 5 are in the air, between 2.5 and 6.5 units up; the other six stand
                // on the ground and get a leg.
                if (i % 3 == 2)
                {
                    var y = -2.5 - random.NextDouble() * 4;
                    c.Shape($"M{x},{y}q-.5,-.9 -1.2,-.8q.5,.3 .8,1.1q.5,.3 .9,-.1q.2,-.8 .8,-1.2q-.9,0 -1.3,1z", grey);
                    continue;
                }
                c.Shape($"M{x - .9},-.25q.5,-.5 1,-.5q.1,-.35 .35,-.3q.25,.05 .2,.3q0,.6 -.6,.6z", grey);
                c.Rectangle(x, -.2, .08, .2, grey);
            }
        });
    }

    /// <summary>A small steamer with a red funnel.</summary>
    public static void Steamer(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        stage.Stand(at, tall, c =>
        {
            c.Shape($"M-.71,-.22h1.54l-.18,.22h-1.21z", inks.Ink);
            // The cabin reaches .02 below the top of the hull, and the funnel .01 into the cabin,
            // so no gap opens between the parts.
            c.Rectangle(-.42, -.47, .58, .27, inks.ByLight(Inks.Paper, Color("#D8CDB0")));
            for (var i = 0; i < 4; i++) c.Rectangle(-.37 + i * .133, -.41, .083, .1, inks.ByLight(inks.Pane, inks.Lamp));
            c.Rectangle(-.17, -.73, .16, .27, Inks.Red);
            c.Rectangle(-.17, -.65, .16, .05, inks.Shine);
            c.Line(.46, -1, .46, -.17, inks.Ink, .013);
            c.Oval(.46, -1, .033, .033, Color("#FF6A3A"));
            c.Glow(-.08, -.33, .83, .58, inks.Lamp, .5 * inks.Dark);
        });
    }

    /// <summary>A taxi waiting with its sign on.</summary>
    public static void Taxi(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        stage.Stand(at, tall, c =>
        {
            c.Shape($"M0,-.2v-.3q.1,-.1 .5,-.12q.35,-.34 .7,-.34h.55q.4,0 .7,.36q.5,.04 .55,.2v.2z", inks.ByLight(Inks.Ochre, Color("#B8822F")));
            c.Shape($"M.62,-.6q.3,-.26 .6,-.26h.14v.26z", inks.Pane);
            c.Shape($"M1.44,-.6v-.26h.3q.3,0 .54,.26z", inks.Pane);
            c.RoundRectangle(1.25, -1.1, .34, .13, .03, inks.Shine);
            // Nine marks, from .9 to 2.18; the next would begin at 2.34, past the limit.
            for (var x = .9; x < 2.3; x += .16) c.Rectangle(x, -.42, .08, .07, inks.Ink);
            // The wheels come after the body because they cover its lower edge, which lies at
            // height .2.
            foreach (var x in (double[])[.55, 2.4])
            {
                c.Oval(x, -.19, .2, .2, inks.Ink);
                c.Oval(x, -.19, .09, .09, inks.Back);
            }
            c.Oval(2.93, -.38, .05, .06, inks.Shine);
            c.Glow(3, -.36, .9, .5, inks.Lamp, .8 * inks.Dark);
        });
    }
}
