/*
 * Paints the far layers of an outdoor scene onto the stage's canvas, with sizes taken from its
 * width and ground line and colours from its inks. Heaven lays the gradient first, then the disc,
 * then the clouds that Cloud builds, so later shapes cover earlier ones. FarRoofs, Dome and Spire
 * go in front of that sky. Mist veils what is already painted, so it has to follow them and come
 * before anything meant to stay clear.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The sky and what stands against it far away.</summary>
public static class Sky
{
    /// <summary>A sky in three colours, one large disc and torn flat clouds.</summary>
    public static void Heaven(this Stage stage, int seed, double disc)
    {
        var (canvas, inks) = (stage.Canvas, stage.Inks);
        canvas.FadeDown(0, 0, stage.Width, stage.Ground, (0, inks.SkyTop), (.55, inks.SkyMiddle), (1, inks.Horizon));
        stage.Glow(disc, .58, .68, inks.Shine, stage.Overcast ? .12 : inks.ByLight(.55, .25));
        // The subtraction belongs to the second branch only: an overcast disc keeps a flat .2,
        // while in a clear sky the value from ByLight loses up to .2 as Deep rises to 1.
        stage.Stand(disc, .17, c => c.Oval(0, 0, 1, 1, inks.Shine.Alpha(stage.Overcast ? .2 : inks.ByLight(.8, .55) - .2 * inks.Deep)), above: .58);

        // One generator serves the whole sky. A cloud uses 33 numbers, its height included, so one
        // more draw inside Cloud would reshape the clouds after it.
        var random = new Random(seed);
        for (var band = 0; band < 7; band++)
        {
            // Dividing by 6.0 keeps the fraction: band 3 gives .5, where whole numbers would give
            // 0.
            var color = Mix(Mix(inks.SkyTop, inks.SkyMiddle, band / 6.0), inks.ByLight(SKColors.White, inks.Back), inks.ByLight(.22, .25));
            Cloud(stage, random, .04 + .11 * band + random.NextDouble() * .04, color.Alpha(.62));
        }
    }

    static void Cloud(Stage stage, Random random, double down, SKColor color)
    {
        const int Puffs = 14;
        var thickness = stage.Ground * (.05 + .05 * random.NextDouble());
        var left = stage.Width * (random.NextDouble() * .5 - .1);
        var length = stage.Width * (.45 + random.NextDouble() * .6);
        var axis = stage.Ground * down + thickness * .6;
        SKPoint Point(double share, double drop) => new((float)(left + length * share), (float)(axis + thickness * drop));

        using var cloud = new SKPathBuilder();
        cloud.MoveTo(Point(0, 0));
        for (var i = 1; i <= Puffs; i++)
        {
            // The sine is 0 at both ends and 1 in the middle, which tapers the cloud: at i = 7 the
            // curve ends .35 of a thickness above the axis, at i = 14 back on it.
            var swell = Math.Sin(i * Math.PI / Puffs);
            cloud.QuadTo(Point((i - .5) / Puffs, -swell * (.5 + random.NextDouble() * .6) - .12), Point((double)i / Puffs, -swell * .35));
        }
        // The way back runs from right to left in straight lines with random drops below the axis,
        // which makes the torn underside. Filling joins the last point to the first by itself.
        for (var i = Puffs; i >= 0; i--)
        {
            cloud.LineTo(Point((double)i / Puffs, .02 + Math.Sin(i * Math.PI / Puffs) * .25 * random.NextDouble()));
        }
        using var paint = Fill(color);
        using var path = cloud.Detach();
        stage.Canvas.DrawPath(path, paint);
    }

    /// <summary>Roofs of the next quarter but one, in one ink.</summary>
    public static void FarRoofs(this Stage stage, int seed, double tall, double from = 0, double to = 1)
    {
        var random = new Random(seed);
        var unit = stage.Ground * tall;
        var color = stage.Inks.Far;
        // A step is .18 to .58 of a unit, so tall must be above zero for x to advance, and the
        // last roof may reach past the end.
        for (var x = stage.Across(from); x < stage.Across(to);)
        {
            var (width, height) = (unit * (.18 + random.NextDouble() * .4), unit * (.20 + random.NextDouble() * .16));
            var top = stage.Ground - height;
            // The extra 1 overlaps the next roof, so no thread of sky shows between neighbours.
            stage.Canvas.Rectangle(x, top, width + 1, height, color);
            if (random.Next(3) == 0) stage.Canvas.Rectangle(x + width * .3, top - unit * .05, width * .08, unit * .06, color);
            if (random.Next(3) == 0) stage.Canvas.Shape($"M{x},{top}l{width * .5},{-unit * .06}l{width * .5},{unit * .06}z", color);
            x += width;
        }
    }

    /// <summary>A cathedral dome on its drum; <paramref name="gilt"/> says how much lamp colour its cap has.</summary>
    public static void Dome(this Stage stage, double at, double tall, double gilt = .25)
    {
        var stone = stage.Inks.Far;
        var cap = Mix(stone, stage.Inks.Lamp, gilt);
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(-.30, -.42, .60, .42, stone);
            c.Shape($"M-.336,-.42h.672l-.045,-.03h-.582z", stone);
            c.Rectangle(-.186, -.60, .372, .16, stone);
            for (var i = 0; i < 5; i++) c.Rectangle(-.15 + i * .066, -.58, .027, .11, cap.Alpha(.5));
            c.Shape($"M-.204,-.6C-.225,-.82 -.09,-.86 0,-.90C.09,-.86 .225,-.82 .204,-.6z", cap);
            c.Rectangle(-.03, -.97, .06, .08, stone);
            c.Line(0, -1.08, 0, -.95, stone, .012);
        });
    }

    /// <summary>The gilded needle that can be seen from everywhere.</summary>
    public static void Spire(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        // At Deep 0 the stone is mixed .6 toward the background and looks distant; at Deep 1
        // nothing is mixed in.
        var stone = Mix(inks.Far, inks.Back, .6 - .6 * inks.Deep);
        var needle = Mix(inks.Far, inks.Lamp, inks.ByLight(.7, .45));
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(-.168, -.22, .336, .22, stone);
            c.Rectangle(-.091, -.36, .182, .16, stone);
            c.Rectangle(-.063, -.46, .126, .12, stone);
            c.Shape($"M-.063,-.46C-.056,-.52 -.021,-.52 -.0154,-.56L0,-1L.0154,-.56C.021,-.52 .056,-.52 .063,-.46z", needle);
        });
    }

    /// <summary>Mist over the feet of everything drawn before it.</summary>
    public static void Mist(this Stage stage, double tall, double strength = .7) =>
        stage.Fade(0, 1, 0, tall, stage.Inks.Horizon.Alpha(0), stage.Inks.Horizon.Alpha(strength));
}
