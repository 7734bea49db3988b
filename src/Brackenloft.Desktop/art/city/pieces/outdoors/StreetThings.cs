/*
 * Draws street furniture, birds and luggage, mostly through Stand callbacks whose coordinates have
 * their foot at 0 and go up with negative y. Wires is the exception: it draws across the canvas in
 * shares of the stage. Lamplight is multiplied by Dark, so it fades out toward day, and
 * MetroPavilion also asks the metro's opening hours how to look. Pigeon and Pigeons share Bird,
 * and Suitcases repeats its own local Case.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What stands or lies on the ground line of a street.</summary>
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
            // The side is the sign of the offset, so one set of numbers draws both arms, with
            // lanterns at -.11 and .11.
            foreach (var side in (int[])[-1, 1])
            {
                c.Outline($"M0,-.84c0,-.12 {side * .11},-.12 {side * .11},-.03", inks.Ink, .014);
                var x = side * .11;
                c.Shape($"M{x - .028},-.81h.056l-.01,.06h-.036z", inks.ByLight(Color("#F8EBCB"), inks.Shine));
                c.Rectangle(x - .034, -.818, .068, .012, inks.Ink);
                // The caller's glow, the Glow of the inks and the darkness are multiplied, so any
                // of them at zero puts the halo out.
                c.Glow(x, -.78, .34, .34, inks.Lamp, .6 * glow * inks.Glow * inks.Dark);
            }
        });
    }

    /// <summary>Wires over a street, sagging toward its far end.</summary>
    public static void Wires(this Stage stage, double towards)
    {
        for (var i = 0; i < 3; i++)
        {
            // The three wires leave the left edge at .91, .85 and .79 of the height and meet at
            // .20, which gives the depth. The middle point at a quarter of the width pulls them
            // down into a sag.
            stage.Canvas.Outline(
                $"M0,{stage.Up(.91 - .06 * i)}Q{stage.Across(.25)},{stage.Up(.50 - .05 * i)} {stage.Across(towards)},{stage.Up(.20)}",
                stage.Inks.Ink.Alpha(.55), stage.Ground * .0054);
        }
    }

    /// <summary>
    /// The way down to the metro: glass under a roof far too large for it, with a sign in the colour of its <paramref name="line"/>.
    /// Nobody is about in the hours in which its doors open and shut; between them it is dark and the grille is down.
    /// </summary>
    public static void MetroPavilion(this Stage stage, double at, SKColor line)
    {
        var inks = stage.Inks;
        var concrete = inks.ByLight(Color("#D5D6CC"), Color("#4C5C6C"));
        // All stations open and shut within the same hours.
        var doors = MetroStation.Find(1);
        // The first and last minute tell three cases apart. Open at both: light and people. Open
        // at one, as when the doors shut at half past: light but no people. Open at neither: dark
        // glass and the grille.
        var (atFirst, atLast) = (doors.IsOpen(stage.Hour, 0), doors.IsOpen(stage.Hour, 59));
        var isShut = !atFirst && !atLast;
        stage.Stand(at, .44, c =>
        {
            c.Rectangle(-.95, -.72, 1.9, .72, isShut ? Mix(inks.Pane, inks.Back, .35) : inks.ByLight(Mix(inks.Pane, inks.Shine, .3), Mix(inks.Lamp, inks.Shine, .35)));
            if (isShut) for (var y = -.45; y < 0; y += .05) c.Rectangle(-.25, y, .5, .022, Mix(concrete, inks.Ink, .25));
            // Nine posts bound eight panes, since 1.9 / 8 = .2375, and cover the ends of the
            // grille's neighbours and the glass edges.
            for (var i = 0; i <= 8; i++) c.Rectangle(-.96 + i * .2375, -.72, .03, .72, inks.Ink);
            c.Rectangle(-.95, -.5, 1.9, .025, inks.Ink);
            c.Shape($"M-1.3,-.74L-1.2,-.98H1.2L1.3,-.74z", concrete);
            c.Rectangle(-1.3, -.76, 2.6, .04, Mix(concrete, inks.Ink, .4));
            if (!isShut) c.Glow(0, -.4, 1.8, .9, inks.Lamp, .35 * inks.Dark);
            foreach (var (x, size) in (ReadOnlySpan<(double, double)>)[(-.5, .5), (-.36, .46), (.42, .5)])
            {
                // The flags do not change inside the loop, so this leaves at the first figure or
                // not at all.
                if (!atFirst || !atLast) break;
                c.Oval(x, -size + .05, .05, .06, inks.Ink);
                c.Shape($"M{x - .09},0v{-size * .6}q.09,-.12 .18,0V0z", inks.Ink);
            }
            c.Rectangle(-.03, -1.2, .06, .3, inks.Ink);
            c.Oval(0, -1.36, .25, .25, line);
            // The mark is a flight of steps going down to the right, cut into the disc's colour.
            c.Shape($"M-.14,-1.49h.08v.07h.07v.07h.07v.07h.07V-1.23H-.14z", Inks.Paper);
        });
    }

    /// <summary>One pigeon, sitting.</summary>
    public static void Pigeon(this Stage stage, double at, double tall, bool mirrored = false) =>
        stage.Stand(at, tall, c => Bird(c, stage.Inks.Ink), mirrored: mirrored);

    static void Bird(SKCanvas c, SKColor ink)
    {
        c.Shape($"M-.9,-.1L-.3,-.62C0,-.9 .2,-.8 .24,-1C.3,-1.24 .62,-1.2 .62,-.96L.78,-.9L.6,-.84C.66,-.4 .3,-.16 0,-.16z", ink);
        c.Rectangle(.02, -.2, .06, .2, ink);
    }

    /// <summary>Pigeons on the pavement, some of them just leaving.</summary>
    public static void Pigeons(this Stage stage, double at, double tall, int seed)
    {
        var random = new Random(seed);
        var grey = Mix(stage.Inks.Ink, stage.Inks.Back, .35);
        stage.Stand(at, tall, c =>
        {
            for (var i = 0; i < 8; i++)
            {
                // Birds spread to the right of the given place, 1.5 apart plus up to 1 at random.
                // The unit is one bird, not the flock.
                var x = i * 1.5 + random.NextDouble();
                // Of the eight, numbers 2 and 5 are in the air, between 2.5 and 6.5 units up; the
                // other six sit.
                if (i % 3 == 2)
                {
                    var y = -2.5 - random.NextDouble() * 4;
                    c.Shape($"M{x},{y}q-.5,-.9 -1.2,-.8q.5,.3 .8,1.1q.5,.3 .9,-.1q.2,-.8 .8,-1.2q-.9,0 -1.3,1z", grey);
                    continue;
                }
                c.At(x, 0, 1, bird => Bird(bird, grey));
            }
        });
    }

    /// <summary>Luggage waiting for its owners.</summary>
    public static void Suitcases(this Stage stage, double at, double tall) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        Case(-1.1, 0, .9, .62, "#C98A2B");
        Case(-.12, 0, .6, .95, "#2F6F69");
        Case(.56, 0, .85, .55, "#7A5638");
        // This one lies on the first case, whose top is at -.62, and has to come after it to cover
        // its handle.
        Case(-1, -.64, .7, .42, "#5A6E8A");

        void Case(double x, double foot, double width, double height, string hide)
        {
            // The handle is .16 high but rises only .1 above the case, so the body painted next
            // hides its lower part.
            c.Frame(x + width / 2 - .12, foot - height - .1, .24, .16, .05, inks.Ink, .05);
            c.RoundRectangle(x, foot - height, width, height, .07, inks.Indoors(Color(hide)));
            foreach (var strap in (double[])[.2, .74]) c.Rectangle(x + width * strap, foot - height, .06, height, inks.Ink.Alpha(.55));
        }
    });

    /// <summary>A park bench.</summary>
    public static void Bench(this Stage stage, double at, double tall = .2) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        // Outdoors darkens the wood with the day, as no lamp lights a bench.
        var wood = inks.Outdoors(Color("#C07A42"));
        foreach (var x in (double[])[-1.4, 1.34]) c.Rectangle(x, -1.1, .07, 1.1, inks.Ink);
        foreach (var y in (double[])[-1.2, -.94, -.6]) c.Rectangle(-1.6, y, 3.2, .15, wood);
    });
}
