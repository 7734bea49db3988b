using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Draws one thing on a shelf, its foot at the origin, the room above the board one unit high. Returns how wide it is.</summary>
public delegate double Ware(SKCanvas canvas, Random random, Inks inks);

/// <summary>Shelves that fill a wall.</summary>
public static class Shelves
{
    /// <summary>
    /// A case of <paramref name="boards"/> boards filled with <paramref name="ware"/> (see <see cref="Wares"/>).
    /// The same <paramref name="seed"/> fills it the same way.
    /// </summary>
    public static void Shelf(this Stage stage, double from, double to, double low, double high, int boards, SKColor wood, int seed, Ware ware, double light = .5)
    {
        var (canvas, inks) = (stage.Canvas, stage.Inks);
        var random = new Random(seed);
        var (left, width) = (stage.Across(from), stage.Across(to - from));
        var board = (high - low) / boards;
        wood = inks.Indoors(wood);
        stage.Block(from, to, low, high, Mix(wood, inks.Ink, .25));
        canvas.Fade(Box(left, stage.Up(high), width, stage.Ground * (high - low)), new SKPoint(0, 1), SKBlendMode.Screen,
            (0, inks.Lamp.Alpha(light * .15)), (1, inks.Lamp.Alpha(light)));

        canvas.Save();
        canvas.ClipRect(Box(left, 0, width, stage.Ground));
        var unit = stage.Ground * board * .94;
        for (var row = 0; row < boards; row++)
        {
            var foot = stage.Up(low + row * board);
            for (var x = left + unit * .12; x < left + width - unit * .35;)
            {
                canvas.At(x, foot, unit, c => x += ware(c, random, inks) * unit);
            }
            canvas.Rectangle(left, foot - stage.Ground * .004, width, stage.Ground * .024, Mix(wood, inks.Ink, .6));
        }
        canvas.Restore();
        var post = stage.Ground * .035;
        canvas.Rectangle(left - post, stage.Up(high), post, stage.Ground * (high - low), wood);
        canvas.Rectangle(left + width, stage.Up(high), post, stage.Ground * (high - low), wood);
        canvas.Rectangle(left - post, stage.Up(high) - post * .6, width + post * 2, post, Mix(wood, inks.Shine, .15));
    }
}
