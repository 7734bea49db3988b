using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Green things that somebody is paid to cut.</summary>
public static class Hedges
{
    /// <summary>The green of a clipped leaf at this hour, from the young <paramref name="light"/> of 1 to the old one of 0.</summary>
    public static SKColor Leaf(this Inks inks, double light = .5) =>
        Mix(Mix(Color("#2C5E4C"), Color("#7FA465"), light), inks.Ink, .04 + .50 * inks.Dark + .14 * inks.Deep);

    /// <summary>A hedge cut with a string and a level.</summary>
    public static void Hedge(this Stage stage, double from, double to, double high, int seed)
    {
        var inks = stage.Inks;
        var (leaf, shine, shade) = (inks.Leaf(.4), inks.Leaf(.75), inks.Leaf(.05));
        var random = new Random(seed);
        stage.Stand(from, high, c =>
        {
            var length = stage.Across(to - from) / (stage.Ground * high);
            c.RoundRectangle(0, -1, length, 1.06, .05, leaf);
            c.RoundRectangle(0, -1, length, .12, .05, shine);
            c.Rectangle(0, -.2, length, .2, shade);
            for (var i = 0; i < length * 34; i++)
            {
                var (x, y) = (.04 + random.NextDouble() * (length - .08), -.9 + random.NextDouble() * .84);
                c.Oval(x, y, .022, .012, random.NextDouble() < -y ? shine : shade);
            }
        });
    }

    /// <summary>A box tree cut into balls, the largest at the foot.</summary>
    public static void Topiary(this Stage stage, double at, double tall) => stage.Stand(at, tall, c =>
    {
        const int Balls = 3;
        var inks = stage.Inks;
        c.Rectangle(-.02, -.9, .04, .9, inks.Ink);
        var foot = -.08;
        for (var i = 0; i < Balls; i++)
        {
            var radius = .9 / Balls * (.62 - .12 * i);
            Ball(c, inks, foot - radius, radius);
            foot -= radius * 2 + .03;
        }
    });

    /// <summary>A yew cut into a cone.</summary>
    public static void Cone(this Stage stage, double at, double tall) => stage.Stand(at, tall, c =>
    {
        c.Shape($"M-.24,-.04Q-.16,-.5 0,-1Q.16,-.5 .24,-.04Q0,.02 -.24,-.04z", stage.Inks.Leaf(.45));
        c.Shape($"M.02,-.01Q.1,-.5 0,-1Q.16,-.5 .24,-.04Q.12,0 .02,-.01z", stage.Inks.Leaf(.05));
    });

    static void Ball(SKCanvas c, Inks inks, double y, double radius)
    {
        c.Oval(0, y, radius, radius, inks.Leaf(.45));
        c.Shape($"M{radius * .2},{y - radius * .98}A{radius},{radius} 0 0 1 {radius * .1},{y + radius * .995}Q{radius * .75},{y} {radius * .2},{y - radius * .98}z", inks.Leaf(.05));
    }

    /// <summary>The crowns of an old park, standing behind everything else.</summary>
    public static void TreeTops(this Stage stage, double from, double to, double tall, int seed)
    {
        var random = new Random(seed);
        var unit = stage.Ground * tall;
        for (var x = stage.Across(from); x < stage.Across(to);)
        {
            var (wide, high) = (unit * (.30 + random.NextDouble() * .22), unit * (.72 + random.NextDouble() * .28));
            var color = Mix(stage.Inks.Leaf(.35), stage.Inks.Far, .42 + random.NextDouble() * .25);
            stage.Canvas.RoundRectangle(x - wide * .12, stage.Ground - high, wide * 1.24, high * 1.3, wide * .62, color);
            x += wide;
        }
    }
}
