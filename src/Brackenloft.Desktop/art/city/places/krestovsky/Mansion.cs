/*
 * Paints a mansion's front garden, symmetrical about the middle of the picture, and the gravel
 * before it. Scenery goes from the sky forward, has MansionFront draw the house, then runs one
 * loop over side = -1 and 1 to set out the planting and the gate leaves in pairs. The people come
 * last and depend on the light: the gardener by day, the guard for as long as Deep is exactly
 * zero. Ground mirrors its lawns in the same way.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Raiche mansion from inside its gate: a round porch, and a garden that deserves to be admired.</summary>
public static class Mansion
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 211, disc: .835);
        stage.TreeTops(-.02, 1.02, .74, seed: 212);
        stage.Mist(.5, .35);
        stage.Stand(.5, 1, c => MansionFront.Draw(c, inks));
        foreach (var side in (int[])[-1, 1])
        {
            // A hedge needs its left end first, so the pair can't be had by multiplying with side.
            // The right one's .805 is 1 - .195: change one and the other must follow.
            stage.Hedge(side < 0 ? -.02 : .805, side < 0 ? .195 : 1.02, .34, 213 + side);
            stage.Topiary(.5 + side * .335, .62);
            stage.Cone(.5 + side * .29, .34);
            stage.Cone(.5 + side * .115, .34);
            Roses(stage, .5 + side * .20, seed: 215 + side);
            Gate(stage, .5 + side * .5, mirrored: side > 0);
        }
        if (inks.IsDay) Gardener(stage, .863);
        // They receive until nine.
        if (inks.Deep == 0) Guard(stage, .115);
    }

    /// <summary>Gravel, raked every morning, between two lawns.</summary>
    public static void Ground(Floor floor)
    {
        var inks = floor.Inks;
        floor.Mirror(inks.ByLight(Color("#C2A582"), Color("#2C2C38")), inks.ByLight(.5, .7));
        foreach (var side in (int[])[-1, 1])
        {
            // A share counts outwards from the middle, so .5 is the edge of the floor. The lawn's
            // inner edge runs from .10 at the house to .70 in front, and leaves the picture two
            // thirds of the way down: .4 / .6.
            double X(double share) => floor.Width * (.5 + side * share);
            floor.Canvas.Shape($"M{X(.10)},{floor.Ground}H{X(.51)}V{floor.Height}H{X(.70)}z", inks.Leaf(.55).Alpha(.72));
            floor.Canvas.Shape($"M{X(.10)},{floor.Ground}L{X(.70)},{floor.Height}H{X(.66)}L{X(.097)},{floor.Ground}z", inks.ByLight(Inks.Paper, Color("#5A5A6A")).Alpha(.8));
        }
        // The fixed seed repeats the same gravel at each painting. A pebble draws depth, then x,
        // then colour, so one more call in between would move all that follow.
        var random = new Random(217);
        for (var i = 0; i < 900; i++)
        {
            // The power of 1.4 crowds pebbles towards the house, where near is 0. Their spread
            // follows the lawns: .2 / 2 = .1 to either side at the back, 1.4 / 2 = .7 in front.
            var near = Math.Pow(random.NextDouble(), 1.4);
            var size = floor.Height * (.0008 + .0022 * near);
            floor.Canvas.Oval(floor.Width * (.5 + (random.NextDouble() - .5) * (.2 + 1.2 * near)), floor.Ground + 3 + near * floor.Depth, size * 1.8, size,
                (random.Next(2) == 0 ? inks.Shine : inks.Ink).Alpha(.22));
        }
    }

    static void Roses(Stage stage, double at, int seed) => stage.Stand(at, .13, c =>
    {
        var inks = stage.Inks;
        var random = new Random(seed);
        c.RoundRectangle(-2.6, -.8, 5.2, .85, .2, inks.Leaf(.2));
        for (var i = 0; i < 34; i++)
        {
            var (x, y) = (-2.5 + i * .152, -.95 + random.NextDouble() * .6);
            c.Oval(x, y, .12, .12, inks.Outdoors(i % 3 == 0 ? Inks.Paper : Color("#E6A0A0")));
        }
    });

    /// <summary>The gate, standing open behind whoever has been let in.</summary>
    static void Gate(Stage stage, double at, bool mirrored) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.02, -1, .1, 1, inks.Ink);
        for (var i = 0; i < 5; i++)
        {
            var (x, high) = (.12 + i * .055, .9 - i * i * .012);
            c.Rectangle(x, -high, .013, high, inks.Ink);
            c.Shape($"M{x - .012},{-high}l.0185,-.06l.0185,.06z", inks.Ink);
        }
        foreach (var y in (double[])[-.66, -.3, -.06]) c.Rectangle(.08, y, .272, .018, inks.Ink);
        // A corner radius of half the width turns each square frame into a ring, centred in the
        // gap between two bars.
        for (var i = 0; i < 4; i++) c.Frame(.133 + i * .055, -.64, .042, .042, .021, inks.Ink, .009);
    }, mirrored: mirrored);

    static void Guard(Stage stage, double at) => stage.Person(at, .40, details: c =>
    {
        c.Outline($"M.05,-.68L.17,-.54L.22,-.6", stage.Inks.Ink, .05);
        c.Shape($"M.13,-.66l.2,-.05l.03,.16l-.2,.05z", Inks.Paper);
        c.Shape($"M-.07,-.88q.07,-.1 .14,0l.04,.015h-.18z", stage.Inks.Ink);
    });

    /// <summary>Every ball is round already. He has come to make sure.</summary>
    static void Gardener(Stage stage, double at)
    {
        // Ladder and gardener share this height, which keeps his feet on the top. He is mirrored
        // because his ball, at .835, is to the left of him.
        const double Ladder = .20;
        stage.Stand(at, Ladder, c => c.Outline($"M-.34,0L-.14,-1H.14L.34,0M-.27,-.35H.27M-.21,-.67H.21", stage.Inks.Ink, .07));
        stage.Person(at, .36, above: Ladder, mirrored: true, details: c =>
        {
            c.Outline($"M.04,-.7L.2,-.66", stage.Inks.Ink, .05);
            c.Line(.18, -.7, .4, -.6, Inks.Paper, .03);
            c.Line(.18, -.62, .4, -.72, Inks.Paper, .03);
            c.Shape($"M-.13,-.87h.27l-.06,-.03q-.07,-.09 -.14,0z", Inks.Ochre);
        });
    }
}
