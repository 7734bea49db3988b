using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What lies below the ground line: a mirror of the picture above, and whatever is drawn on it.</summary>
public sealed record Floor(SKCanvas Canvas, double Width, double Height, double Ground, Inks Inks, SKImage Above)
{
    /// <summary>How far each thing in the picture has come; see <see cref="Stage.Level"/>.</summary>
    public string Levels { get; init; } = "";

    public int Level(int thing = 0) => Stage.LevelIn(Levels, thing);

    public double Depth => Height - Ground;

    /// <summary>The picture flipped and stretched down to the foot of the window, blurred, then darkened downward.</summary>
    public void Mirror(SKColor tone, double clarity)
    {
        // The blur is far wider downward than across: a quarter of the lines is enough to hold it.
        const int Coarse = 4;
        var stretch = Math.Max(1, Depth / Ground * 1.02) / Coarse;
        using var surface = SKSurface.Create(new SKImageInfo((int)Width, (int)Math.Ceiling(Depth / Coarse)));
        using (var blur = SKImageFilter.CreateBlur((float)(Width * .0022), (float)(Height * .02 / Coarse)))
        using (var layer = new SKPaint { ImageFilter = blur, Color = SKColors.White.Alpha(clarity) })
        {
            surface.Canvas.Clear(tone);
            surface.Canvas.SaveLayer(layer);
            surface.Canvas.Translate(0, (float)(Ground * stretch));
            surface.Canvas.Scale(1, (float)-stretch);
            surface.Canvas.DrawImage(Above, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            surface.Canvas.Restore();
        }
        using var mirror = surface.Snapshot();
        Canvas.DrawImage(mirror, Box(0, Ground, Width, Depth), new SKSamplingOptions(SKFilterMode.Linear));
        Canvas.FadeDown(0, Ground, Width, Depth, (0, tone.Alpha(.05)), (.45, tone.Alpha(.35)), (1, Mix(tone, Inks.Ink, .5).Alpha(.88)));
    }

    /// <summary>Wet asphalt.</summary>
    public void Wet() => Mirror(Inks.Street, Inks.ByLight(.62, .78));

    /// <summary>Still water with thin ripples, as grey as the street unless it has a <paramref name="tone"/> of its own.</summary>
    public void Water(int seed, SKColor? tone = null)
    {
        Mirror(tone ?? Inks.Street, Inks.ByLight(.7, .85));
        var random = new Random(seed);
        for (var i = 0; i < 260; i++)
        {
            var near = Math.Pow(random.NextDouble(), 1.3);
            var length = Width * (.01 + .06 * near) * (.4 + random.NextDouble());
            var color = random.Next(3) == 0 ? Inks.Shine : Inks.Ink;
            Canvas.Oval(random.NextDouble() * Width, Ground + 3 + near * Depth, length, Math.Max(.5, 1.1 * (.3 + near)), color.Alpha(.10 + .10 * random.NextDouble()));
        }
    }

    /// <summary>A waxed or tiled floor of a room.</summary>
    public void Polished(SKColor tone, double clarity = .8) => Mirror(Inks.Indoors(tone), clarity);

    /// <summary>Seams that run from the vanishing point to the lower edge: rails, kerbs, rows of tiles.</summary>
    public void Seams(double towards, SKColor color, double strength, params double[] feet)
    {
        var from = Width * towards;
        var width = Width / 800;
        foreach (var foot in feet)
        {
            Canvas.Shape($"M{from},{Ground}L{Width * foot - width},{Height}h{width * 2}z", color.Alpha(strength));
        }
    }

    /// <summary>The light of the sky lying on the road at the far end.</summary>
    public void Shimmer(double at, double strength)
    {
        Canvas.Glow(Width * at, Ground + 4, Width * .10, Height * .05, Inks.Shine, strength);
        Canvas.Glow(Width * at, Ground + Height * .1, Width * .05, Height * .34, Inks.Shine, strength * .6);
    }
}
