using Brackenloft.Desktop.Art;
using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>
/// The picture behind everything. It is drawn beside the game, so that no press ever waits for it, and fades into the one before.
/// </summary>
/// <param name="onReady">Called from the drawing thread.</param>
public sealed class BackdropView(Action onReady) : IDisposable
{
    public const double FadeSeconds = .6;
    const int Kept = 5;

    readonly record struct Wish(string Place, int Hour, bool Overcast, SKSizeI Size);

    readonly List<(Wish Wish, SKImage Image)> drawn = [];
    Task<SKImage>? work;
    Task? notice;
    Wish wished, inWork, shown;
    SKImage? former, current;
    double fade = 1;

    /// <summary>The wished picture is there and fully shown.</summary>
    public bool IsSettled => current != null && shown == wished && fade >= 1;

    public bool IsFading => fade < 1;

    public bool HasPicture => current != null;

    public void Want(string place, int hour, bool overcast, SKSizeI size) => wished = new Wish(place, hour, overcast, size);

    /// <returns>Whether the picture has changed.</returns>
    public bool Advance(double seconds)
    {
        var isNew = TakeOver();
        if (fade >= 1) return isNew;
        fade = Math.Min(1, fade + seconds / FadeSeconds);
        return true;
    }

    bool TakeOver()
    {
        if (work is { IsCompleted: true })
        {
            var image = work.GetAwaiter().GetResult();
            work = null;
            // While a window is being pulled larger, most pictures are too late.
            if (inWork == wished) drawn.Add((inWork, image));
            else image.Dispose();
        }
        if (shown == wished && current != null) return false;

        var ready = drawn.FindIndex(row => row.Wish == wished);
        if (ready < 0)
        {
            if (work == null) Begin(wished);
            return false;
        }
        var row = drawn[ready];
        drawn.RemoveAt(ready);
        drawn.Add(row);
        // A window being resized gets its sharp picture at once.
        fade = shown with { Size = wished.Size } == wished ? 1 : 0;
        (former, current, shown) = (current, row.Image, wished);
        Forget();
        return true;
    }

    void Begin(Wish wish)
    {
        inWork = wish;
        work = Task.Run(() =>
        {
            using var surface = SKSurface.Create(new SKImageInfo(wish.Size.Width, wish.Size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
            Backdrops.Draw(surface.Canvas, wish.Size, wish.Place, wish.Hour, wish.Overcast);
            return surface.Snapshot();
        });
        notice = work.ContinueWith(_ => onReady(), TaskScheduler.Default);
    }

    /// <summary>The picture on show and the one fading out are always the last two.</summary>
    void Forget()
    {
        while (drawn.Count > Kept)
        {
            drawn[0].Image.Dispose();
            drawn.RemoveAt(0);
        }
    }

    public void Paint(SKCanvas canvas, SKSizeI size)
    {
        var whole = new SKRect(0, 0, size.Width, size.Height);
        if (former == null) canvas.Clear(Inks.Night.SkyTop);
        else if (fade < 1) canvas.DrawImage(former, whole, new SKSamplingOptions(SKFilterMode.Linear));
        if (current == null) return;
        using var paint = new SKPaint { Color = SKColors.White.Alpha(fade) };
        canvas.DrawImage(current, whole, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    public void Dispose()
    {
        // Whoever is to be told may be gone after this.
        notice?.Wait();
        if (work is { IsCompletedSuccessfully: true }) work.Result.Dispose();
        foreach (var (_, image) in drawn) image.Dispose();
    }
}
