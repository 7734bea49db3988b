using Brackenloft.Desktop.Art;
using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>Portraits, posters and plans that have been drawn before, in the pixels of the window.</summary>
public sealed class Prints : IDisposable
{
    const int Most = 24;

    readonly Dictionary<(string, SKSizeI), SKImage> images = [];
    SKShader? paper;
    (SKColor Color, int Side) paperKind;

    public void Paint(SKCanvas canvas, float scale, string name, SKRect box, Action<SKCanvas, SKRect> draw, double strength = 1)
    {
        var size = new SKSizeI((int)Math.Ceiling(box.Width * scale), (int)Math.Ceiling(box.Height * scale));
        if (size.Width <= 0 || size.Height <= 0) return;
        if (!images.TryGetValue((name, size), out var image))
        {
            if (images.Count >= Most) Clear();
            images[(name, size)] = image = Print(size, scale, canvas => draw(canvas, new SKRect(0, 0, box.Width, box.Height)));
        }
        using var paint = new SKPaint { Color = SKColors.White.Alpha(strength) };
        // On whole pixels, or it would blur.
        var target = SKRect.Create(MathF.Round(box.Left * scale) / scale, MathF.Round(box.Top * scale) / scale, size.Width / scale, size.Height / scale);
        canvas.DrawImage(image, target, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    /// <summary>A press waits for these pictures, so all cores fill them, each a band at a time.</summary>
    static SKImage Print(SKSizeI size, float scale, Action<SKCanvas> draw)
    {
        const int Band = 64;
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(new SKRect(0, 0, size.Width / scale, size.Height / scale)));
        using var drawing = recorder.EndRecording();
        using var print = new SKBitmap(new SKImageInfo(size.Width, size.Height));
        Parallel.For(0, (size.Height + Band - 1) / Band, band =>
        {
            var top = band * Band;
            using var surface = SKSurface.Create(print.Info.WithSize(size.Width, Math.Min(Band, size.Height - top)), print.GetAddress(0, top), print.RowBytes);
            surface.Canvas.Translate(0, -top);
            surface.Canvas.Scale(scale);
            surface.Canvas.DrawPicture(drawing);
        });
        print.SetImmutable(); // or the image would copy it
        return SKImage.FromBitmap(print);
    }

    /// <summary>
    /// A panel's paper with its grain, as a tile in the pixels of the window and without transparency:
    /// printing or enlarging the grain anew on every page would take longer than all the rest.
    /// </summary>
    public SKShader PaperOf(Theme theme, float scale)
    {
        const int Side = 256;
        var side = (int)MathF.Round(Side * scale);
        if (paper is { } kept && (theme.Panel, side) == paperKind) return kept;
        paper?.Dispose();
        paperKind = (theme.Panel, side);
        using var print = SKSurface.Create(new SKImageInfo(Side, Side));
        print.Canvas.Clear(theme.Panel);
        print.Canvas.Grain(0, 0, Side, Side, theme.Grain);
        using var surface = SKSurface.Create(new SKImageInfo(side, side, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
        surface.Canvas.Scale((float)side / Side);
        surface.Canvas.DrawSurface(print, 0, 0);
        using var tile = surface.Snapshot();
        return paper = tile.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKMatrix.CreateScale(1 / scale, 1 / scale));
    }

    public void Dispose()
    {
        Clear();
        paper?.Dispose();
    }

    /// <summary>Forgets all pictures: the window has another size, or there are too many.</summary>
    public void Clear()
    {
        foreach (var image in images.Values) image.Dispose();
        images.Clear();
    }
}
