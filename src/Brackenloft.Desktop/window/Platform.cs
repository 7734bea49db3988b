using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Brackenloft.Desktop;

public sealed class Platform(ILog log) : IPlatform
{
    /// <summary>The player has asked to end the program.</summary>
    public bool IsQuitting { get; private set; }

    public unsafe string SystemLanguage
    {
        get
        {
            using var wishes = SDL_GetPreferredLocales();
            return wishes is { Count: > 0 } ? Marshal.PtrToStringUTF8((nint)wishes[0].language) ?? "en" : "en";
        }
    }

    public void OpenLink(Uri address)
    {
        if (address.Scheme != Uri.UriSchemeHttps) return;
        if (!SDL_OpenURL(address.AbsoluteUri)) log.Write(LogLevel.Warning, $"{address} did not open: {SDL_GetError()}");
    }

    /// <summary>A box of the system's own, for a program without a window.</summary>
    public static unsafe void Tell(string message) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, "Brackenloft", message, null);

    public void Quit() => IsQuitting = true;
}
