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

    sealed record Picture(SKImage Image, IReadOnlyList<Dial> Dials);

    readonly List<(Wish Wish, Picture Picture)> drawn = [];
    Task<Picture>? work;
    Task? notice;
    Wish wished, inWork, shown;
    Picture? former, current;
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
            var picture = work.GetAwaiter().GetResult();
            work = null;
            // While a window is being pulled larger, most pictures are too late.
            if (inWork == wished) drawn.Add((inWork, picture));
            else picture.Image.Dispose();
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
        (former, current, shown) = (current, row.Picture, wished);
        Forget();
        return true;
    }

    void Begin(Wish wish)
    {
        inWork = wish;
        work = Task.Run(() =>
        {
            using var surface = SKSurface.Create(new SKImageInfo(wish.Size.Width, wish.Size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
            var dials = Backdrops.Draw(surface.Canvas, wish.Size, wish.Place, wish.Hour, wish.Overcast);
            return new Picture(surface.Snapshot(), dials);
        });
        notice = work.ContinueWith(_ => onReady(), TaskScheduler.Default);
    }

    /// <summary>The picture on show and the one fading out are always the last two.</summary>
    void Forget()
    {
        while (drawn.Count > Kept)
        {
            drawn[0].Picture.Image.Dispose();
            drawn.RemoveAt(0);
        }
    }

    /// <summary>The picture as it was drawn, and on its clocks the time of this minute.</summary>
    public void Paint(SKCanvas canvas, SKSizeI size, int hour, int minute)
    {
        if (former == null) canvas.Clear(Inks.Night.SkyTop);
        else if (fade < 1) Show(former, 1);
        if (current != null) Show(current, fade);

        void Show(Picture picture, double strength)
        {
            using var paint = new SKPaint { Color = SKColors.White.Alpha(strength) };
            canvas.Save();
            // Until a resized window has its sharp picture, the old one is stretched.
            canvas.Scale((float)size.Width / picture.Image.Width, (float)size.Height / picture.Image.Height);
            canvas.DrawImage(picture.Image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear), paint);
            foreach (var dial in picture.Dials) dial.ShowTime(canvas, hour, minute, strength);
            canvas.Restore();
        }
    }

    public void Dispose()
    {
        // Whoever is to be told may be gone after this.
        notice?.Wait();
        if (work is { IsCompletedSuccessfully: true }) work.Result.Image.Dispose();
        foreach (var (_, picture) in drawn) picture.Image.Dispose();
    }
}
