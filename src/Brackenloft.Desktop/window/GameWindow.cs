using System.Diagnostics;
using System.Runtime.InteropServices;
using Brackenloft.Desktop.View;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Brackenloft.Desktop;

/// <summary>The native window: brings events to the game's view and its pictures to the display.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    const double LongestStep = 1, HiddenWait = .25;
    const string Maximized = "windowMaximized";
    /// <summary>In milliseconds. Shorter than usual: quick readers click quickly.</summary>
    const string DoubleClick = "250";
    /// <summary>The page shrinks with its window; below this nobody could read it.</summary>
    static readonly SKSizeI SmallestSize = new(640, 400);

    readonly Game game;
    readonly Platform platform;
    readonly IPreferences preferences;
    readonly GameView view;
    readonly X11Presses presses = new();
    readonly SDL_Window* window;
    readonly Stopwatch clock = Stopwatch.StartNew();
    readonly PosixSignalRegistration[] endings;
    double lastStep;
    bool isShown;

    SDL_Surface* picture;
    /// <summary>Draws into the picture's pixels.</summary>
    SKSurface? frame;

    public GameWindow(Game game, Platform platform, IPreferences preferences, SKSizeI? size = null)
    {
        (this.game, this.platform, this.preferences) = (game, platform, preferences);
        SDL_SetAppMetadata("Brackenloft", game.Settings.Version, "brackenloft");
        AvoidGraphicsDriver();
        SDL_SetHint("SDL_MOUSE_DOUBLE_CLICK_TIME", DoubleClick);
        Check(SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO));
        if (SDL_GetCurrentVideoDriver() == "x11")
        {
            XSetIOErrorHandler(displayLost = _ => EndWithoutDisplay());
            presses.Watch();
        }
        var first = size ?? FirstSize();
        var flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (size == null && preferences.Number(Maximized) == 1) flags |= SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
        window = SDL_CreateWindow("Brackenloft", first.Width, first.Height, flags);
        Check(window != null);
        SDL_SetWindowMinimumSize(window, SmallestSize.Width, SmallestSize.Height);
        if (size == null) MakeRoomForBorders();
        Check(SDL_GetWindowSurface(window) != null);
        view = new GameView(game, Wake);
        endings = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, EndOn))];
        FitView();
    }

    /// <summary>
    /// Pictures come finished from the processor. A graphics driver would only pass them on, for twice the memory and, without a card,
    /// many times the work. macOS shows nothing without one.
    /// </summary>
    static void AvoidGraphicsDriver()
    {
        if (OperatingSystem.IsMacOS()) return;
        SDL_SetHint("SDL_FRAMEBUFFER_ACCELERATION", "0");
    }

    /// <summary>The size of last time or, where the system does not enlarge things itself, one that suits the display; never more than fits there.</summary>
    SKSizeI FirstSize()
    {
        var display = SDL_GetPrimaryDisplay();
        var content = Math.Max(1, SDL_GetDisplayContentScale(display));
        var usual = GameView.UsualSize;
        var (width, height) = (preferences.Number("windowWidth") ?? (int)(usual.Width * content), preferences.Number("windowHeight") ?? (int)(usual.Height * content));
        SDL_Rect usable;
        if (SDL_GetDisplayUsableBounds(display, &usable)) (width, height) = (Math.Min(width, usable.w), Math.Min(height, usable.h));
        return new SKSizeI(Math.Max(width, SmallestSize.Width), Math.Max(height, SmallestSize.Height));
    }

    /// <summary>How thick a title bar is, the system tells only once the window stands.</summary>
    void MakeRoomForBorders()
    {
        SDL_SyncWindow(window);
        SDL_Rect usable;
        int top, left, bottom, right, width, height;
        if (Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED)
            || !SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &usable)
            || !SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right)
            || !SDL_GetWindowSize(window, &width, &height)) return;
        var (widest, highest) = (usable.w - left - right, usable.h - top - bottom);
        if (width <= widest && height <= highest) return;

        (width, height) = (Math.Min(width, widest), Math.Min(height, highest));
        SDL_SetWindowSize(window, width, height);
        SDL_SetWindowPosition(window, usable.x + left + (widest - width) / 2, usable.y + top + (highest - height) / 2);
        SDL_SyncWindow(window);
    }

    public void Run()
    {
        try
        {
            while (!platform.IsQuitting) Turn();
        }
        catch // a fault while drawing, mostly: the game itself is whole
        {
            game.End();
            throw;
        }
        RememberSize();
    }

    /// <summary>One turn of the loop: waits for something to do, then handles events, time and picture.</summary>
    public void Turn()
    {
        SDL_Event next;
        var wait = IsHidden ? HiddenWait : view.NextFrame;
        if (wait > 0 && SDL_WaitEventTimeout(&next, (int)Math.Ceiling(wait * 1000))) Handle(next);
        while (SDL_PollEvent(&next)) Handle(next);

        var now = clock.Elapsed.TotalSeconds;
        var elapsed = Math.Min(now - lastStep, LongestStep); // a machine that slept does not make up for it
        lastStep = now;
        game.Step(elapsed);
        view.Advance(elapsed);
        if (view.NextFrame == 0 && !IsHidden) Present();
    }

    /// <summary>Turns until nothing fades or is in work any more.</summary>
    public void Settle()
    {
        do Turn();
        while (!view.IsSettled);
    }

    /// <summary>Saves what the display would show once everything has come to rest.</summary>
    public void Photograph(string path)
    {
        Settle();
        Present();
        using var pixels = frame!.PeekPixels();
        using var file = File.Create(path);
        pixels.Encode(file, SKEncodedImageFormat.Png, 90);
    }

    // ---- Events

    void Handle(SDL_Event happened)
    {
        // What a press hits depends on the page as it is now, not as it was last painted.
        view.LayOut();
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                if (!platform.IsQuitting) game.Close();
                break;
            case SDL_EventType.SDL_EVENT_TERMINATING:
                game.End();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                PointTo(happened.motion.x, happened.motion.y);
                return; // the light that it switches on says what to paint
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                PointTo(-1, -1);
                return;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                PointTo(happened.button.x, happened.button.y);
                view.Controls.PointerDown(isRepeated: happened.button.clicks > 1);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                PointTo(happened.button.x, happened.button.y);
                view.Controls.PointerUp();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                view.Controls.Wheel(happened.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !happened.key.repeat && Keys.IsFullScreen(happened.key.scancode, happened.key.mod):
                RememberSize(); // the full screen hides it
                SDL_SetWindowFullscreen(window, !Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));
                return; // the new size says what to paint
            case SDL_EventType.SDL_EVENT_KEY_DOWN when !happened.key.repeat || Keys.Repeats(happened.key.scancode):
                if (!Keys.Press(view.Controls, happened.key.scancode, happened.key.mod)) return;
                view.Controls.TakeToKeys();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED or SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_SCALE_CHANGED:
                FitView();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                break;
            default:
                return;
        }
        view.Renew();
    }

    void PointTo(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(window);
        view.Controls.PointTo(view.PointAt(x * density, y * density));
    }

    /// <summary>A closed terminal or a system going down ends the game like a closed window, without a question.</summary>
    static void EndOn(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Push(SDL_EventType.SDL_EVENT_TERMINATING);
    }

    /// <summary>Called from other threads.</summary>
    static void Wake() => Push(SDL_EventType.SDL_EVENT_USER);

    static void Push(SDL_EventType type)
    {
        var happened = new SDL_Event { type = (uint)type };
        SDL_PushEvent(&happened);
    }

    // ---- Picture

    bool IsHidden => Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN);

    /// <summary>Whether the window is in one of these states.</summary>
    bool Has(SDL_WindowFlags states) => (SDL_GetWindowFlags(window) & states) != 0;

    void FitView()
    {
        int width, height;
        Check(SDL_GetWindowSizeInPixels(window, &width, &height));
        if (width <= 0 || height <= 0) return;
        view.Resize(new SKSizeI(width, height), SDL_GetWindowDisplayScale(window));
        if (frame?.Canvas.DeviceClipBounds is { } old && old.Width == width && old.Height == height) return;

        DropFrame();
        picture = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        Check(picture != null);
        frame = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque), picture->pixels, picture->pitch);
    }

    void Present()
    {
        view.Paint(frame!.Canvas);
        // Asked for anew each time, as every change of size replaces it. The copy gives it the display's own format.
        SDL_BlitSurface(picture, null, SDL_GetWindowSurface(window), null);
        SDL_UpdateWindowSurface(window);
        if (isShown || !view.HasPicture) return;
        isShown = true;
        game.Log($"First picture after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0} ms");
    }

    void DropFrame()
    {
        frame?.Dispose();
        SDL_DestroySurface(picture);
    }

    // ---- Leaving

    void RememberSize()
    {
        if (Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN)) return;
        var isMaximized = Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED);
        preferences.Set(Maximized, isMaximized ? 1 : 0);
        int width, height;
        if (!isMaximized && SDL_GetWindowSize(window, &width, &height))
        {
            preferences.Set("windowWidth", width);
            preferences.Set("windowHeight", height);
        }
        preferences.Save();
    }

    /// <summary>Kept for as long as it may be called.</summary>
    LostDisplay? displayLost;

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    delegate int LostDisplay(nint display);

    [DllImport("libX11.so.6")]
    static extern nint XSetIOErrorHandler(LostDisplay handler);

    /// <summary>The display is gone, and its library ends the program as soon as this has returned.</summary>
    int EndWithoutDisplay()
    {
        game.Log("The display is gone");
        game.End();
        return 0;
    }

    static void Check(bool isFine)
    {
        if (!isFine) throw new InvalidOperationException("The window can't be opened: " + SDL_GetError());
    }

    public void Dispose()
    {
        foreach (var ending in endings) ending.Dispose();
        view.Dispose();
        DropFrame();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }
}
