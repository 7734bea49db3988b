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
            if (OperatingSystem.IsLinux()) return LanguageOf(Environment.GetEnvironmentVariable);
            using var wishes = SDL_GetPreferredLocales();
            return wishes is { Count: > 0 } ? Marshal.PtrToStringUTF8((nint)wishes[0].language) ?? "en" : "en";
        }
    }

    /// <summary>The language that the variables of a Linux session name. SDL looks at LANG alone, which the others overrule.</summary>
    public static string LanguageOf(Func<string, string?> variable)
    {
        var locale = Array.Find([variable("LC_ALL"), variable("LC_MESSAGES"), variable("LANG")], value => value is { Length: > 0 }) ?? "C";
        if (locale is "C" or "POSIX" || locale.StartsWith("C.", StringComparison.Ordinal)) return "en";
        var wishes = variable("LANGUAGE") is { Length: > 0 } list ? list : locale;
        return wishes.Split(':', '_', '.', '@')[0];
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
