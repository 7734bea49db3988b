using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>Fire that has an oven to itself. A candle needs only a dot.</summary>
public static class Flames
{
    /// <summary>One tongue of fire standing at the given point; <paramref name="wide"/> is half its width.</summary>
    public static void Flame(this SKCanvas c, double x, double foot, double wide, double high, SKColor color) =>
        c.Shape($"M{x - wide},{foot}C{x - wide * 1.1},{foot - high * .5} {x - wide * .1},{foot - high * .55} {x + wide * .15},{foot - high}C{x + wide * .3},{foot - high * .6} {x + wide * 1.2},{foot - high * .5} {x + wide},{foot}z", color);
}
