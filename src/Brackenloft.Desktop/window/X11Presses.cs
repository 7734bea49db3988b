using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Brackenloft.Desktop;

/// <summary>
/// X11 reports each press for the mouse and again for the pointer that it moves, and SDL takes the two for one only while the button is down.
/// A window manager that looks at clicks first holds the second report back, after a very short click until the button is up again.
/// Both carry the time of the press by the display's clock. SDL's own stamps tell when it was read: after a pause those of two clicks lie as close.
/// </summary>
public sealed unsafe class X11Presses
{
    const int Extended = 35, Press = 4, Release = 5, Left = 1;

    readonly Hook hook;
    CULong lastPress, lastClick;

    public X11Presses() => hook = (_, happened) => Takes(*(Event*)happened, (SDL_GetMouseState(null, null) & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) != 0);

    public void Watch() => SDL_SetX11EventHook((delegate* unmanaged[Cdecl]<nint, nint, SDLBool>)Marshal.GetFunctionPointerForDelegate(hook), 0);

    /// <param name="isDown">SDL has taken a press and waits for its end. Some first reports it passes over, and then it needs the second.</param>
    /// <returns>Whether SDL shall see it.</returns>
    public bool Takes(in Event happened, bool isDown)
    {
        if (happened is not { Type: Extended, Kind: Press or Release } || happened.Details == null || happened.Details->Button != Left) return true;
        if (happened.Kind == Press)
        {
            lastPress = happened.Details->Time;
            return !lastPress.Equals(lastClick);
        }
        if (isDown) lastClick = lastPress;
        return true;
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    delegate SDLBool Hook(nint unused, nint happened);

    /// <summary>As Xlib lays out what an extension reports.</summary>
    public struct Event
    {
        public int Type;
        public CULong Serial;
        public int IsSent;
        public nint Display;
        public int Extension, Kind;
        public uint Cookie;
        public Details* Details;
    }

    /// <summary>The beginning of what XInput tells of a button.</summary>
    public struct Details
    {
        public int Type;
        public CULong Serial;
        public int IsSent;
        public nint Display;
        public int Extension, Kind;
        public CULong Time;
        public int Device, Source, Button;
    }
}
