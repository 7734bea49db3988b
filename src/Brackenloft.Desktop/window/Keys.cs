/*
 * Turns SDL key positions and modifiers into calls on Controls. Press looks at the modifiers
 * first, then at digits, then at the other keys, and its result tells only that a key was matched,
 * not what Controls did with it. Nothing is stored between calls. Press consults neither
 * IsFullScreen nor Repeats, so its caller has to ask them itself.
 */
using Brackenloft.Desktop.View;
using SDL;
using static SDL.SDL_Scancode;

namespace Brackenloft.Desktop;

/// <summary>Keys by their position, so that the digits work on every layout, with or without Shift.</summary>
public static class Keys
{
    /// <summary>F11 or Alt and Enter: to the full screen, or back from it.</summary>
    public static bool IsFullScreen(SDL_Scancode key, SDL_Keymod mod) =>
        key == SDL_SCANCODE_F11 || key is SDL_SCANCODE_RETURN or SDL_SCANCODE_KP_ENTER && (mod & SDL_Keymod.SDL_KMOD_ALT) != 0;

    /// <summary>Held down, the keys that only move go on doing so. None that presses something does.</summary>
    public static bool Repeats(SDL_Scancode key) => key is SDL_SCANCODE_UP or SDL_SCANCODE_DOWN or SDL_SCANCODE_LEFT or SDL_SCANCODE_RIGHT
        or SDL_SCANCODE_TAB or SDL_SCANCODE_PAGEUP or SDL_SCANCODE_PAGEDOWN;

    /// <returns>Whether the key means something here.</returns>
    public static bool Press(Controls controls, SDL_Scancode key, SDL_Keymod mod)
    {
        // Tested before the digits, so that Ctrl and 0 resets the text size and doesn't count as
        // the digit 0.
        if ((mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0) return PressWithControl(controls, key);
        // Without this, Alt and Enter, which IsFullScreen accepts, would confirm as well.
        if ((mod & SDL_Keymod.SDL_KMOD_ALT) != 0) return false;
        if (DigitOf(key) is { } digit)
        {
            controls.Digit(digit);
            return true;
        }
        // Shift matters to Tab alone. Home and End pass infinite page counts, which ScrollPages
        // has to cope with.
        return key switch
        {
            SDL_SCANCODE_UP => Do(() => controls.Move(0, -1)),
            SDL_SCANCODE_DOWN => Do(() => controls.Move(0, 1)),
            SDL_SCANCODE_LEFT => Do(() => controls.Move(-1, 0)),
            SDL_SCANCODE_RIGHT => Do(() => controls.Move(1, 0)),
            SDL_SCANCODE_TAB => Do(() => controls.Tab((mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0 ? -1 : 1)),
            SDL_SCANCODE_RETURN or SDL_SCANCODE_KP_ENTER or SDL_SCANCODE_SPACE => Do(controls.Confirm),
            SDL_SCANCODE_ESCAPE => Do(controls.Escape),
            SDL_SCANCODE_PAGEUP => Do(() => controls.ScrollPages(-1)),
            SDL_SCANCODE_PAGEDOWN => Do(() => controls.ScrollPages(1)),
            SDL_SCANCODE_HOME => Do(() => controls.ScrollPages(float.NegativeInfinity)),
            SDL_SCANCODE_END => Do(() => controls.ScrollPages(float.PositiveInfinity)),
            _ => false,
        };
    }

    static bool PressWithControl(Controls controls, SDL_Scancode key) => key switch
    {
        SDL_SCANCODE_EQUALS or SDL_SCANCODE_KP_PLUS => Do(() => controls.ResizeText(1)),
        SDL_SCANCODE_MINUS or SDL_SCANCODE_KP_MINUS => Do(() => controls.ResizeText(-1)),
        SDL_SCANCODE_0 or SDL_SCANCODE_KP_0 => Do(() => controls.ResizeText(0)),
        _ => false,
    };

    /// <summary>
    /// Counts from the 1 key: for 3 the distance is 2, plus 1 gives 3. Zero needs its own arm,
    /// since its scancode follows that of 9. Null means no digit, as 0 is one.
    /// </summary>
    static int? DigitOf(SDL_Scancode key) => key switch
    {
        >= SDL_SCANCODE_1 and <= SDL_SCANCODE_9 => key - SDL_SCANCODE_1 + 1,
        >= SDL_SCANCODE_KP_1 and <= SDL_SCANCODE_KP_9 => key - SDL_SCANCODE_KP_1 + 1,
        SDL_SCANCODE_0 or SDL_SCANCODE_KP_0 => 0,
        _ => null,
    };

    /// <summary>
    /// Gives a void call the value true, so that it fits into a switch arm.
    /// </summary>
    static bool Do(Action press)
    {
        press();
        return true;
    }
}
