using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Steam that has a room to itself. A single cup needs only a line.</summary>
public static class Steam
{
    /// <summary>A cloud rising from the origin, one unit high and about half as wide, thinner toward its top.</summary>
    public static void Cloud(SKCanvas c, SKColor color, int seed, double strength = .6)
    {
        const int Puffs = 9;
        var random = new Random(seed);
        using var cloud = new SKPathBuilder();
        for (var i = 0; i < Puffs; i++)
        {
            var up = i / (Puffs - 1.0);
            var size = .09 + .13 * up + .05 * random.NextDouble();
            var sway = Math.Sin(seed + up * 5) * .12 * (.3 + up);
            cloud.AddOval(Box(sway - size, -up * .84 - size * .7, size * 2, size * 1.4));
        }
        using var path = cloud.Detach();
        using var fade = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(0, -1), [color.Alpha(strength), color.Alpha(strength * .6), color.Alpha(0)], [0, .5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = fade };
        c.DrawPath(path, paint);
    }
}
