using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>Portraits, posters and plans that have been drawn before, in the pixels of the window.</summary>
public sealed class Prints : IDisposable
{
    const int Most = 24;

    readonly Dictionary<(string, SKSizeI), SKImage> images = [];

    public void Paint(SKCanvas canvas, float scale, string name, SKRect box, Action<SKCanvas, SKRect> draw)
    {
        var size = new SKSizeI((int)Math.Ceiling(box.Width * scale), (int)Math.Ceiling(box.Height * scale));
        if (size.Width <= 0 || size.Height <= 0) return;
        if (!images.TryGetValue((name, size), out var image))
        {
            if (images.Count >= Most) Dispose();
            using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
            surface.Canvas.Scale(scale);
            draw(surface.Canvas, new SKRect(0, 0, box.Width, box.Height));
            images[(name, size)] = image = surface.Snapshot();
        }
        canvas.DrawImage(image, new SKRect(box.Left, box.Top, box.Left + size.Width / scale, box.Top + size.Height / scale), new SKSamplingOptions(SKFilterMode.Linear));
    }

    public void Dispose()
    {
        foreach (var image in images.Values) image.Dispose();
        images.Clear();
    }
}
