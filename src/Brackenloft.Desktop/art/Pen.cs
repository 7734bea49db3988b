using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>Short names for the flat shapes that every picture of the game is made of. Coordinates are doubles, paths are SVG path data.</summary>
public static class Pen
{
    public static SKColor Color(string hex, double alpha = 1) => SKColor.Parse(hex).Alpha(alpha);

    public static SKColor Alpha(this SKColor color, double alpha) =>
        color.WithAlpha((byte)Math.Round(255 * Math.Clamp(alpha, 0, 1)));

    /// <summary>The colour that lies <paramref name="share"/> of the way from one to the other.</summary>
    public static SKColor Mix(SKColor from, SKColor to, double share)
    {
        share = Math.Clamp(share, 0, 1);
        byte Channel(byte a, byte b) => (byte)Math.Round(a + (b - a) * share);
        return new SKColor(
            Channel(from.Red, to.Red), Channel(from.Green, to.Green), Channel(from.Blue, to.Blue), Channel(from.Alpha, to.Alpha));
    }

    public static SKRect Box(double x, double y, double width, double height) =>
        new((float)x, (float)y, (float)(x + width), (float)(y + height));

    /// <summary>The largest square in the middle of the box.</summary>
    public static SKRect Square(SKRect box)
    {
        var side = Math.Min(box.Width, box.Height);
        return Box(box.MidX - side / 2, box.MidY - side / 2, side, side);
    }

    /// <summary>Path data with numbers written the same on every machine: <c>Path($"M{x},{y}h{w}z")</c>.</summary>
    public static SKPath Path(FormattableString data) => SKPath.ParseSvgPathData(FormattableString.Invariant(data));

    public static SKPaint Fill(SKColor color) => new() { Color = color, IsAntialias = true };

    public static SKPaint Stroke(SKColor color, double width, SKStrokeCap cap = SKStrokeCap.Round) => new()
    {
        Color = color,
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = (float)width,
        StrokeCap = cap,
        StrokeJoin = SKStrokeJoin.Round,
    };

    /// <summary>Draws something small in its own measure: its origin lies at the given point, one unit is <paramref name="size"/>.</summary>
    /// <param name="turn">Degrees clockwise.</param>
    public static void At(this SKCanvas canvas, double x, double y, double size, Action<SKCanvas> draw, double turn = 0)
    {
        canvas.Save();
        canvas.Translate((float)x, (float)y);
        canvas.RotateDegrees((float)turn);
        canvas.Scale((float)size);
        draw(canvas);
        canvas.Restore();
    }

    public static void Rectangle(this SKCanvas canvas, double x, double y, double width, double height, SKColor color)
    {
        using var paint = Fill(color);
        canvas.DrawRect(Box(x, y, width, height), paint);
    }

    public static void RoundRectangle(this SKCanvas canvas, double x, double y, double width, double height, double radius, SKColor color)
    {
        using var paint = Fill(color);
        canvas.DrawRoundRect(Box(x, y, width, height), (float)radius, (float)radius, paint);
    }

    public static void Frame(this SKCanvas canvas, double x, double y, double width, double height, double radius, SKColor color, double line)
    {
        using var paint = Stroke(color, line);
        canvas.DrawRoundRect(Box(x, y, width, height), (float)radius, (float)radius, paint);
    }

    public static void Line(this SKCanvas canvas, double x1, double y1, double x2, double y2, SKColor color, double width)
    {
        using var paint = Stroke(color, width, SKStrokeCap.Butt);
        canvas.DrawLine((float)x1, (float)y1, (float)x2, (float)y2, paint);
    }

    public static void Oval(this SKCanvas canvas, double x, double y, double radiusX, double radiusY, SKColor color)
    {
        using var paint = Fill(color);
        canvas.DrawOval((float)x, (float)y, (float)radiusX, (float)radiusY, paint);
    }

    /// <summary>An opening with a round head, standing on <paramref name="foot"/>. A head lower than half the width makes it flat.</summary>
    public static void Arch(this SKCanvas canvas, double x, double foot, double width, double height, SKColor color, double? head = null)
    {
        var round = head ?? width / 2;
        canvas.Shape($"M{x},{foot}v{round - height}a{width / 2},{round} 0 0 1 {width},0v{height - round}z", color);
    }

    public static void Shape(this SKCanvas canvas, FormattableString data, SKColor color)
    {
        using var paint = Fill(color);
        using var path = Path(data);
        canvas.DrawPath(path, paint);
    }

    public static void Outline(this SKCanvas canvas, FormattableString data, SKColor color, double width)
    {
        using var paint = Stroke(color, width);
        using var path = Path(data);
        canvas.DrawPath(path, paint);
    }

    /// <summary>A gradient from top to bottom through the given stops.</summary>
    public static void FadeDown(this SKCanvas canvas, double x, double y, double width, double height, params (double At, SKColor Color)[] stops) =>
        canvas.Fade(Box(x, y, width, height), new SKPoint(0, 1), SKBlendMode.SrcOver, stops);

    public static void Fade(this SKCanvas canvas, SKRect box, SKPoint direction, SKBlendMode mode, params (double At, SKColor Color)[] stops)
    {
        using var shader = SKShader.CreateLinearGradient(
            box.Location,
            new SKPoint(box.Left + box.Width * direction.X, box.Top + box.Height * direction.Y),
            [.. stops.Select(stop => stop.Color)],
            [.. stops.Select(stop => (float)stop.At)],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { BlendMode = mode, IsAntialias = true, IsDither = true, Shader = shader };
        canvas.DrawRect(box, paint);
    }

    /// <summary>
    /// One colour turning into another on the way down, as a stretched picture: for what is drawn on every page,
    /// working out a gradient pixel by pixel would take ten times as long.
    /// </summary>
    public static SKShader Blend(SKColor from, SKColor to, float top, float height)
    {
        const int Steps = 64;
        using var strip = new SKBitmap(1, Steps);
        strip.Pixels = [.. Enumerable.Range(0, Steps).Select(step => Mix(from, to, step / (Steps - 1.0)))];
        using var image = SKImage.FromBitmap(strip);
        // The first and last pixel have their middles at both ends.
        var each = height / (Steps - 1);
        return image.ToShader(
            SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear), SKMatrix.CreateScaleTranslation(1, each, 0, top - each / 2));
    }

    /// <summary>Light around a lamp: radial, added to what is there.</summary>
    public static void Glow(this SKCanvas canvas, double x, double y, double radiusX, double radiusY, SKColor color, double strength = 1)
    {
        var unitCircle = SKMatrix.CreateTranslation((float)x, (float)y).PreConcat(SKMatrix.CreateScale((float)radiusX, (float)radiusY));
        using var shader = SKShader.CreateRadialGradient(
            new SKPoint(0, 0), 1,
            [color.Alpha(strength), color.Alpha(strength * .45), color.Alpha(strength * .12), color.Alpha(0)],
            [0f, .25f, .6f, 1f],
            SKShaderTileMode.Clamp, unitCircle);
        using var paint = new SKPaint { BlendMode = SKBlendMode.Screen, IsDither = true, Shader = shader };
        canvas.DrawRect(Box(x - radiusX, y - radiusY, radiusX * 2, radiusY * 2), paint);
    }

    /// <summary>The printed grain that lies over every surface.</summary>
    public static void Grain(this SKCanvas canvas, double x, double y, double width, double height, double strength)
    {
        using var paint = new SKPaint
        {
            BlendMode = SKBlendMode.SoftLight,
            Color = SKColors.White.Alpha(strength),
            Shader = GrainTile.Value,
        };
        canvas.DrawRect(Box(x, y, width, height), paint);
    }

    static readonly Lazy<SKShader> GrainTile = new(() =>
    {
        const int Side = 256;
        var noise = new Random(3);
        using var tile = new SKBitmap(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        for (var i = 0; i < Side * Side; i++)
        {
            var grey = (byte)(128 + (noise.NextDouble() + noise.NextDouble() - 1) * 120);
            tile.SetPixel(i % Side, i / Side, new SKColor(grey, grey, grey));
        }
        using var image = SKImage.FromBitmap(tile);
        return image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat);
    });
}
