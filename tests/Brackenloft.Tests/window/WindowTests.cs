/*
 * Runs a GameWindow on SDL's dummy video driver and checks how the game answers to keys, clicks
 * and window events. The constructor starts a new game and opens the window on its first page;
 * Send then puts events into SDL's queue and lets the window take one turn. Results are read from
 * the game's state and screen, from the stored settings and files of Outside, or from photographs
 * of the window compared byte by byte. SDL's state belongs to the whole process, so the driver
 * hint must be set before a window opens, and the old window must be closed before the next.
 */
using System.Runtime.InteropServices;
using Brackenloft.Desktop;
using SDL;
using SkiaSharp;
using static SDL.SDL_Scancode;
using static SDL.SDL3;

namespace Brackenloft.Tests.Window;

/// <summary>The real window without a display: events go in as the system sends them, the game answers.</summary>
public sealed class WindowTests : IDisposable
{
    // Middles of the first two choices in a window of 1280 x 800
    const float X = 400, First = 472, Second = 535;

    readonly Outside outside = new();
    readonly Platform platform;
    readonly Game game;
    GameWindow window;

    public WindowTests()
    {
        // Has to come first: SDL chooses its driver when video starts, and a later hint would
        // change nothing.
        DoWithoutDisplay();
        platform = new Platform(outside);
        game = new Game(outside.Doors(new TestDice()) with { Platform = platform });
        game.StartNew(0);
        game.Step(0);
        window = new GameWindow(game, platform, outside, new SKSizeI(1280, 800));
        // Takes the first page through the window before any test sends an event to it.
        window.Turn();
    }

    public void Dispose() => window.Dispose();

    /// <summary>SDL forgets this with its last window.</summary>
    static void DoWithoutDisplay() => SDL_SetHint("SDL_VIDEO_DRIVER", "dummy");

    void Reopen()
    {
        window.Dispose();
        DoWithoutDisplay();
        // Passes no size, unlike the constructor, so the window has to take the one that is
        // stored.
        window = new GameWindow(game, platform, outside);
    }

    /// <summary>The only window that is open.</summary>
    static unsafe SDL_Window* Native
    {
        get
        {
            // SDL allocates this list for the caller, and the using gives it back.
            using var windows = SDL_GetWindows();
            return windows![0];
        }
    }

    static unsafe bool Is(SDL_WindowFlags state) => (SDL_GetWindowFlags(Native) & state) != 0;

    string Choices => Play.Names(game.Screen.Choices);

    unsafe void Send(params SDL_Event[] events)
    {
        // All events are queued before the one turn, so those of a single call meet within the
        // same turn. Tests of quick keys and double clicks depend on it.
        foreach (var happened in events)
        {
            // The address of a loop variable can't be taken, hence the copy. SDL copies the event
            // into its queue, so the local needn't outlive the call.
            var copy = happened;
            SDL_PushEvent(&copy);
        }
        window.Turn();
    }

    /// <summary>
    /// Makes key presses only; a held key is one with repeat set, as the system reports it, without
    /// a release.
    /// </summary>
    static SDL_Event Key(SDL_Scancode key, SDL_Keymod mod = 0, bool repeat = false)
    {
        var happened = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_KEY_DOWN };
        (happened.key.scancode, happened.key.mod, happened.key.repeat) = (key, mod, repeat);
        return happened;
    }

    /// <summary>
    /// Button 1 is the left one. SDL counts clicks itself, so the second of a double click has to
    /// say so here.
    /// </summary>
    static SDL_Event Mouse(bool isDown, float y, byte clicks = 1, float x = X)
    {
        var happened = new SDL_Event { type = (uint)(isDown ? SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN : SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP) };
        (happened.button.button, happened.button.clicks, happened.button.x, happened.button.y) = (1, clicks, x, y);
        return happened;
    }

    static SDL_Event Motion(float y)
    {
        var happened = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_MOUSE_MOTION };
        (happened.motion.x, happened.motion.y) = (X, y);
        return happened;
    }

    byte[] PhotographAfter(SDL_Event happened)
    {
        Send(happened);
        return Photograph();
    }

    byte[] Photograph()
    {
        var path = Path.GetTempFileName();
        window.Photograph(path);
        var picture = File.ReadAllBytes(path);
        File.Delete(path);
        return picture;
    }

    /// <summary>With a saved game in the first slot.</summary>
    void LeaveForMainMenu()
    {
        game.Go(SceneTable.Nevsky);
        game.Step(0);
        game.Press("main_menu");
        game.Press("exit");
        // The presses went straight to the game, so the window needs a turn to learn of the new
        // page.
        window.Turn();
    }

    [Fact]
    public void The_mouse_presses_what_it_went_down_and_up_on()
    {
        Assert.Equal("00a002 00a001", Choices);
        // Going down on one choice and up on another must press neither.
        Send(Mouse(true, First), Mouse(false, Second));
        Assert.Equal("00a002 00a001", Choices);
        // The second choice is 00a001. Once taken it is gone from the list, and only 00a002 is
        // left; many tests below use this as proof of a single press.
        Send(Mouse(true, Second), Mouse(false, Second));
        Assert.Equal("00a002", Choices);
    }

    [Fact]
    public void A_double_click_makes_one_choice()
    {
        // The second click comes down on what is left after the first, in the same turn, and must
        // not press it.
        Send(Mouse(true, Second), Mouse(false, Second), Mouse(true, First, clicks: 2), Mouse(false, First, clicks: 2));
        Assert.Equal("00a002", Choices);
        // A click that counts as a first one does press there, so the choice was not simply dead.
        Send(Mouse(true, First), Mouse(false, First));
        Assert.DoesNotContain("00a002", Choices);
    }

    /// <summary>A window manager may hold the second report back until the button is up.</summary>
    [Theory]
    [InlineData(true, 100, false)]
    [InlineData(false, 100, true)] // SDL passed over the first
    [InlineData(true, 101, true)] // another click, however soon
    public unsafe void A_press_that_the_display_reports_again_after_its_end_is_no_second_one(bool isFirstTaken, uint time, bool isSecondTaken)
    {
        const int Press = 4, Release = 5;
        var presses = new X11Presses();
        bool Takes(int kind, uint time, bool isDown)
        {
            var details = new X11Presses.Details { Kind = kind, Time = new CULong(time), Button = 1 };
            // The details live on the stack and the pointer to them is good for this call only;
            // what must be remembered from one report to the next is kept in presses.
            return presses.Takes(new X11Presses.Event { Type = 35, Kind = kind, Details = &details }, isDown);
        }

        Assert.True(Takes(Press, 100, isDown: false));
        // The last argument says whether SDL holds the button for pressed. False here means that
        // the first report never reached it.
        Assert.True(Takes(Release, 100, isFirstTaken));
        // Refused only if the time is that of a press already taken: with 100 and a taken press it
        // is the same one again, with 101 it is new.
        Assert.Equal(isSecondTaken, Takes(Press, time, isDown: false));
    }

    [Theory]
    [InlineData(SDL_SCANCODE_2)]
    [InlineData(SDL_SCANCODE_KP_2)]
    public void Digits_choose_and_a_held_key_does_not_go_on_choosing(SDL_Scancode two)
    {
        // A key held since an earlier page reports only repeats, and those choose nothing.
        Send(Key(two, repeat: true));
        Assert.Equal("00a002 00a001", Choices);
        Send(Key(two), Key(two, repeat: true), Key(SDL_SCANCODE_1, repeat: true));
        Assert.Equal("00a002", Choices);
    }

    [Fact]
    public void Two_quick_keys_are_two_choices_each_on_its_own_page()
    {
        // The 2 takes 00a001, and the 1 then has to mean the first choice of the page that
        // follows, though both keys were waiting in the same turn.
        Send(Key(SDL_SCANCODE_2), Key(SDL_SCANCODE_1));
        Assert.Equal(1, game.State.ans001);
        Assert.Equal(1, game.State.ans002);
    }

    [Fact]
    public void Arrows_move_and_enter_confirms_but_only_on_the_same_page()
    {
        // Nothing has the focus yet, so Enter has nothing to confirm.
        Send(Key(SDL_SCANCODE_RETURN));
        Assert.Equal("00a002 00a001", Choices);
        // Two steps down reach the second choice and the first Enter takes it. The second Enter
        // and the space meet a new page without a focus, and must not take 00a002.
        Send(Key(SDL_SCANCODE_DOWN), Key(SDL_SCANCODE_DOWN), Key(SDL_SCANCODE_RETURN), Key(SDL_SCANCODE_RETURN), Key(SDL_SCANCODE_SPACE));
        Assert.Equal("00a002", Choices);
    }

    [Theory]
    [InlineData(SDL_SCANCODE_DOWN, true)]
    [InlineData(SDL_SCANCODE_TAB, true)]
    [InlineData(SDL_SCANCODE_END, false)]
    public void A_held_arrow_goes_on_and_so_does_end_but_a_held_enter_presses_nothing(SDL_Scancode key, bool repeat)
    {
        // The first arrow takes the first choice and the key under test the second, which is also
        // the last. The Enter below shows where the focus is by what it leaves over.
        Send(Key(SDL_SCANCODE_DOWN), Key(key, repeat: repeat), Key(SDL_SCANCODE_RETURN, repeat: true));
        Assert.Equal("00a002 00a001", Choices);
        Send(Key(SDL_SCANCODE_RETURN));
        Assert.Equal("00a002", Choices);
    }

    [Fact]
    public void No_key_and_no_click_ever_breaks_the_page()
    {
        SDL_Scancode[] keys = [
            SDL_SCANCODE_UP, SDL_SCANCODE_DOWN, SDL_SCANCODE_LEFT, SDL_SCANCODE_RIGHT, SDL_SCANCODE_TAB, SDL_SCANCODE_RETURN,
            SDL_SCANCODE_ESCAPE, SDL_SCANCODE_PAGEUP, SDL_SCANCODE_PAGEDOWN, SDL_SCANCODE_HOME, SDL_SCANCODE_END, SDL_SCANCODE_1, SDL_SCANCODE_3, SDL_SCANCODE_5, SDL_SCANCODE_6,
        ];
        // The fixed seed repeats the same keys and clicks on each run.
        var random = new Random(7);
        // Up to 200 turns of one click and four keys. The keys may find their way to the exit,
        // after which there is no page to test.
        for (var turn = 0; turn < 200 && !platform.IsQuitting; turn++)
        {
            var y = random.Next(800);
            Send([Mouse(true, y), Mouse(false, y), .. Enumerable.Range(0, 4).Select(_ => Key(keys[random.Next(keys.Length)]))]);
        }
        Assert.NotEmpty(game.Screen.Pressable);
        Assert.DoesNotContain(outside.Logged, line => line.Contains(" failed: ")); // the window survives a press that fails
    }

    [Fact]
    public void Escape_opens_the_menu_and_closes_it_and_text_grows_in_between()
    {
        Send(Key(SDL_SCANCODE_ESCAPE));
        Assert.Equal("menu", game.Screen.Dialogs.Single().Name);
        // From 22 to 23, and the open menu must show the new size at once.
        Send(Key(SDL_SCANCODE_EQUALS, SDL_Keymod.SDL_KMOD_LCTRL));
        Assert.Equal("23", game.Screen.Dialogs.Single().Steppers[0].Value);
        // The right Ctrl key has to do as well as the left one, and 0 brings back 22 after the
        // menu has closed.
        Send(Key(SDL_SCANCODE_ESCAPE), Key(SDL_SCANCODE_0, SDL_Keymod.SDL_KMOD_RCTRL));
        Assert.Empty(game.Screen.Dialogs);
        Assert.Equal(22, game.Wizard.fontsize);
    }

    [Fact]
    public void A_keypads_digits_are_entered_by_their_own_keys()
    {
        game.State.hour = 12;
        game.Go(SceneTable.Zinger);
        game.Step(0);
        foreach (var button in "ans135 ans148 ans151 cow13".Split(' ')) game.Press(button);
        Send(Key(SDL_SCANCODE_0), Key(SDL_SCANCODE_KP_3), Key(SDL_SCANCODE_7));
        Assert.Contains("037*", game.Screen.Text); // the seven stands on the other page
    }

    [Fact]
    public void Arrows_walk_over_a_board_and_digits_belong_to_the_choices_below()
    {
        game.Go(SceneTable.Pizzeria);
        game.Step(0);
        // Enter presses the part of the board reached by the arrows, after which only one other
        // can still be pressed.
        Send(Key(SDL_SCANCODE_DOWN), Key(SDL_SCANCODE_DOWN), Key(SDL_SCANCODE_RIGHT), Key(SDL_SCANCODE_RETURN));
        Assert.Equal("cheese", Play.Names(game.Screen.Board!.Pressable));
        Send(Key(SDL_SCANCODE_4));
        Assert.Null(game.Screen.Board);
    }

    [Theory]
    [InlineData(SDL_SCANCODE_TAB)]
    [InlineData(SDL_SCANCODE_DOWN)]
    public void In_the_main_menu_the_keyboard_begins_with_a_new_game(SDL_Scancode key)
    {
        LeaveForMainMenu();
        const float Chinese = 728;
        // Leaves the pointer and the last press on a language button, from which the keyboard must
        // not go on.
        Send(Mouse(true, Chinese, x: 1143), Mouse(false, Chinese, x: 1143));
        Assert.Equal(4, game.Wizard.language);

        Send(Key(key), Key(SDL_SCANCODE_RETURN));
        Assert.Equal("newgame", game.Screen.Dialogs.Single().Name);
    }

    [Fact]
    public void A_digit_pressed_too_often_writes_no_game_over()
    {
        LeaveForMainMenu();
        // The first slot holds a saved game, so these digits run into a question. Those left over
        // must not answer it.
        Send(Key(SDL_SCANCODE_1), Key(SDL_SCANCODE_1), Key(SDL_SCANCODE_1), Key(SDL_SCANCODE_2));
        Assert.Equal("question", game.Screen.Dialogs[^1].Name);
    }

    [Fact]
    public void Enter_pressed_twice_on_the_way_to_the_main_menu_does_not_end_the_program()
    {
        // Escape opens the menu and three tabs lead to the entry that leaves the game. The second
        // Enter falls on the main menu, where nothing may have the focus yet.
        Send(Key(SDL_SCANCODE_ESCAPE), Key(SDL_SCANCODE_TAB), Key(SDL_SCANCODE_TAB), Key(SDL_SCANCODE_TAB), Key(SDL_SCANCODE_RETURN), Key(SDL_SCANCODE_RETURN));
        Assert.NotNull(game.Screen.Title);
        Assert.False(platform.IsQuitting);
    }

    [Theory]
    [InlineData(SDL_SCANCODE_LEFT, true)]
    [InlineData(SDL_SCANCODE_RIGHT, false)]
    [InlineData(SDL_SCANCODE_DOWN, false)]
    [InlineData(SDL_SCANCODE_TAB, false)]
    public void Only_the_arrow_that_points_to_yes_says_yes(SDL_Scancode key, bool isYes)
    {
        Assert.Equal(0, game.State.ans001);
        Question.Ask(game, Message.LeaveUnsaved, () => game.State.ans001 = 1);
        // The first Enter comes before any choice has the focus and must not answer. Only then
        // does the arrow pick an answer for the second Enter, and the question closes with either
        // one.
        Send(Key(SDL_SCANCODE_RETURN), Key(key), Key(SDL_SCANCODE_RETURN));
        Assert.Equal((isYes ? 1 : 0, 0), (game.State.ans001, game.Screen.Dialogs.Count));
    }

    [Fact]
    public void A_resting_pointer_gives_way_to_the_keyboards_choice()
    {
        Send(Mouse(true, First - 200), Mouse(false, First - 200)); // over nothing
        // The order counts: the first photograph is of the page with nothing lit, the second with
        // the pointer on the first choice.
        var (dark, underPointer) = (Photograph(), PhotographAfter(Motion(First)));
        Assert.False(dark.SequenceEqual(underPointer));
        // A key puts out the light under the pointer although that hasn't moved, and the page
        // looks as it did with nothing lit.
        Assert.True(dark.SequenceEqual(PhotographAfter(Key(SDL_SCANCODE_HOME))));
        // Even a movement to the same spot gives the pointer its light back.
        Assert.True(underPointer.SequenceEqual(PhotographAfter(Motion(First))));
    }

    [Fact]
    public void A_fault_that_ends_the_program_saves_first()
    {
        game.Press("00a001");
        game.Screen.Text = null!; // can't be drawn
        // The fault must still come out of Run, so that the program ends, but only after the game
        // has been written.
        Assert.ThrowsAny<Exception>(window.Run);
        Assert.Contains("save.vrnd", outside.Files.Keys);
    }

    [Fact]
    public void A_resting_pointer_sets_the_text_from_its_smallest_to_its_largest()
    {
        const float Minus = 594, Plus = 702, Row = 470;
        Send(Key(SDL_SCANCODE_ESCAPE));
        foreach (var (x, end) in new[] { (Minus, 14), (Plus, 31), (Minus, 14) })
        {
            // 17 is the whole way from 14 to 31, so on the way up not one click may be lost. On
            // the first way down 8 clicks suffice from 22, and the other 9 must not go below 14.
            for (var i = 0; i < 17; i++) Send(Mouse(true, Row, x: x), Mouse(false, Row, x: x));
            Assert.Equal(end, game.Wizard.fontsize);
        }
    }

    [Theory]
    [InlineData(SceneTable.Station, false)]
    [InlineData(SceneTable.HotelFront, true)]
    public void Rain_falls_in_the_street_but_not_under_the_station_roof(string place, bool falls)
    {
        game.Go(place);
        game.Step(0);
        (game.Screen.Rain, game.Screen.Snow) = (9999, 0);
        var pictures = Enumerable.Range(0, 2).Select(_ =>
        {
            // The rain moves with real time, so two photographs taken at once could be alike even
            // in the street.
            Thread.Sleep(50);
            return Photograph();
        }).ToArray();
        Assert.Equal(falls, !pictures[0].SequenceEqual(pictures[1]));
    }

    [Theory]
    [InlineData(SDL_SCANCODE_F11, SDL_Keymod.SDL_KMOD_NONE)]
    [InlineData(SDL_SCANCODE_RETURN, SDL_Keymod.SDL_KMOD_LALT)]
    public void The_full_screen_is_one_key_away_and_so_is_the_way_back(SDL_Scancode key, SDL_Keymod mod)
    {
        // Puts the focus on a choice first, so that the Enter in Alt+Enter would have something to
        // press if it were taken for a confirmation.
        Send(Key(SDL_SCANCODE_DOWN), Key(key, mod));
        Assert.True(Is(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));
        Send(Key(key, mod));
        Assert.False(Is(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));
        Assert.Equal("00a002 00a001", Choices);
    }

    [Fact]
    public unsafe void A_window_opens_as_it_was_left_and_never_larger_than_its_display()
    {
        outside.Set("windowWidth", 800);
        outside.Set("windowHeight", 5_000);
        Reopen();
        SDL_Rect usable;
        int width, height;
        SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &usable);
        SDL_GetWindowSize(Native, &width, &height);
        // The stored width fits and is kept, while the height of 5000 is cut to what the display
        // has to offer.
        Assert.Equal((800, usable.h), (width, height));

        SDL_SetWindowSize(Native, 900, 600);
        Send(Key(SDL_SCANCODE_F11));
        // Run comes to its end because quitting has been asked for already.
        platform.Quit();
        window.Run();
        // The width from before the full screen is stored, not that of the display.
        Assert.Equal(900, outside.Number("windowWidth"));
    }

    [Fact]
    public void Closing_the_window_saves_first_and_asks_when_it_cannot()
    {
        var close = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED };
        // Makes saving fail, so closing must turn into a question instead of losing the game.
        outside.IsFull = true;
        Send(close);
        Assert.False(platform.IsQuitting);
        Assert.Equal("question", game.Screen.Dialogs.Single().Name);

        outside.IsFull = false;
        // Works while the question from the first attempt is still open.
        Send(close);
        Assert.True(platform.IsQuitting);
        Assert.Contains("save.vrnd", outside.Files.Keys);
    }
}
