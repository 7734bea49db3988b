using Brackenloft.Desktop.Art;
using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>
/// The game's screen as a picture, in three layers: the place behind, rain or snow, and the interface.
/// Each is drawn again only when it has changed.
/// </summary>
public sealed class GameView : IDisposable
{
    /// <summary>The window for which all measures are given, and the smallest in which everything has room.</summary>
    public static readonly SKSizeI UsualSize = new(1280, 800), SmallestSize = new(1000, 700);

    const double WeatherFrame = 1 / 25.0, AnimationFrame = 1 / 60.0, Idle = .25;

    readonly Game game;
    readonly Hand hand = new();
    readonly Lettering lettering = new();
    readonly Prints prints = new();
    readonly BackdropView backdrop;

    SKSurface? panels;
    SKSizeI size;
    float scale = 1;
    int shownRevision = -1;
    double night = -1, seconds, sinceWeather;
    bool arePanelsCurrent, isFrameCurrent;

    public Controls Controls { get; }

    /// <param name="onPictureReady">Called from another thread when there is something new to paint.</param>
    public GameView(Game game, Action onPictureReady)
    {
        this.game = game;
        Controls = new Controls(game, hand);
        backdrop = new BackdropView(onPictureReady);
    }

    Screen Screen => game.Screen;
    bool IsBright => Screen is { Title: null, Bar: BarLayout.None, IsFight: false, Portrait: not { IsEnemy: true } } && Screen.Status.Hour is >= 7 and < 20;

    double WishedNight => IsBright ? 0 : 1;

    /// <summary>Indoors this is seen through the windows.</summary>
    bool IsOvercast => Screen.Title == null && (Screen.Rain > 0 || Screen.Snow > 0);

    bool HasWeather => IsOvercast && Screen.Status.IsOutside && !Backdrops.HasRoof(Screen.Place);

    /// <summary>Nothing is on its way any more: no fade, no picture in work.</summary>
    public bool IsSettled => backdrop.IsSettled && !IsMoving;

    bool IsMoving => backdrop.IsFading || hand.IsAnimating || night != WishedNight;

    /// <summary>The place behind the panels has been drawn at least once.</summary>
    public bool HasPicture => backdrop.HasPicture;

    /// <summary>How long the page may stay as it is; 0 when it must be painted now.</summary>
    public double NextFrame =>
        !isFrameCurrent ? 0
        : IsMoving ? AnimationFrame
        : HasWeather ? Math.Max(WeatherFrame - sinceWeather, .001)
        : Idle;

    /// <param name="displayScale">How much larger than usual this display shows things.</param>
    public void Resize(SKSizeI pixels, float displayScale)
    {
        size = pixels;
        // As large as the display shows things, as long as the page has room for it all.
        scale = Math.Max(Math.Min(displayScale, TimesThatFit(SmallestSize)), TimesThatFit(UsualSize));
        panels?.Dispose();
        panels = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        prints.Clear();
        Renew();
    }

    float TimesThatFit(SKSizeI page) => Math.Min((float)size.Width / page.Width, (float)size.Height / page.Height);

    /// <summary>Something has changed that only the caller knows of.</summary>
    public void Renew() => arePanelsCurrent = isFrameCurrent = false;

    /// <summary>Where the window keeps its pointer, in the page's own measure.</summary>
    public SKPoint PointAt(float x, float y) => new(x / scale, y / scale);

    /// <summary>Lets fades, lights and weather move on.</summary>
    public void Advance(double elapsed)
    {
        seconds += elapsed;
        sinceWeather += elapsed;
        if (game.Revision != shownRevision) Renew();
        if (hand.Advance(elapsed)) Renew();

        if (night != WishedNight)
        {
            var step = elapsed / BackdropView.FadeSeconds;
            night = night < 0 ? WishedNight : Math.Clamp(WishedNight, night - step, night + step);
            Renew();
        }

        backdrop.Want(Screen.Place, Screen.Status.Hour, IsOvercast, size);
        if (backdrop.Advance(elapsed) || HasWeather && sinceWeather >= WeatherFrame) isFrameCurrent = false;
    }

    public void Paint(SKCanvas canvas)
    {
        LayOut();
        backdrop.Paint(canvas, size, Screen.Status.Hour, Screen.Status.Minute);
        if (HasWeather) DrawWeather(canvas);
        // DrawSurface would copy the whole page first.
        using var page = panels!.Snapshot();
        canvas.DrawImage(page, 0, 0, SKSamplingOptions.Default);
        isFrameCurrent = true;
    }

    void DrawWeather(SKCanvas canvas)
    {
        const double MostRain = 9999, MostSnow = 1999;
        sinceWeather = 0;
        var (kind, strength) = Screen.Snow > 0 ? (WeatherKind.Snow, Screen.Snow / MostSnow) : (WeatherKind.Rain, Screen.Rain / MostRain);
        WeatherLayer.Draw(canvas, size, Backdrops.GroundLine(Screen.Place), kind, strength, seconds, Inks.At(Screen.Status.Hour));
    }

    /// <summary>Draws the interface if it is not current. Presses need it to know what is where.</summary>
    public void LayOut()
    {
        if (game.Revision != shownRevision)
        {
            Controls.TurnPage();
            shownRevision = game.Revision;
            Renew();
        }
        if (arePanelsCurrent || panels == null) return;
        arePanelsCurrent = true;

        var canvas = panels.Canvas;
        canvas.Clear(SKColors.Transparent);
        canvas.Save();
        canvas.Scale(scale);
        hand.Targets.Clear();
        hand.Zones.Clear();
        DrawPage(new Sheet(canvas, new SKSize(size.Width / scale, size.Height / scale), scale, hand, lettering, prints)
        {
            Theme = Theme.At(night),
            Language = game.Wizard.language,
            TextSize = Math.Clamp(game.Wizard.fontsize, 14, 40),
            ChoiceHeight = Math.Clamp(game.Wizard.answerHeight, 30, 160),
        });
        canvas.Restore();
    }

    void DrawPage(Sheet sheet)
    {
        if (Screen.Title is { } title)
        {
            TitleView.Draw(sheet, title);
        }
        else
        {
            if (Screen.Service is { } service) ServiceView.Draw(sheet, service);
            else if (Screen.Map is { } map) MapView.Draw(sheet, map);
            else StoryView.Draw(sheet, Screen);
            StatusView.Draw(sheet, Screen);
        }
        // A question or message leaves the panel it is about in sight; other panels replace each other.
        var first = Math.Max(0, Screen.Dialogs.FindLastIndex(dialog => dialog.Name is not ("question" or "message")));
        for (var i = first; i < Screen.Dialogs.Count; i++) DialogView.Draw(sheet, Screen.Dialogs[i], isFirst: i == first);
    }

    public void Dispose()
    {
        backdrop.Dispose();
        panels?.Dispose();
        prints.Dispose();
    }
}
