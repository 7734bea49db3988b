/*
 * Turns the command line into one immutable record that the program reads while starting. Parse
 * begins with the defaults, takes the arguments in pairs of name and value, and replaces the
 * record with a changed copy for each pair. Whatever isn't named stays null or empty, which
 * callers take as "not asked for". A malformed line ends in an exception, and the program answers
 * it with the usage text.
 */
using SkiaSharp;

namespace Brackenloft.Desktop;

/// <summary>What the command line asks for. The game needs none of it; developers play and photograph single pages with it.</summary>
public sealed record Options
{
    public const string Usage = """
        brackenloft [--data folder] [--size 1280x800] [--language 1..4] [--play button,button,...] [--hour 0..23] [--shot picture.png] [--script place]

          --data      where saves and settings lie (also: the variable BRACKENLOFT_DATA);
                      without it --play, --shot and --script leave the player's own alone and keep nothing
          --language  1 Russian, 2 English, 3 Japanese, 4 Chinese
          --play      presses these buttons, by name, before the window opens for the player, and tells the handler of each
          --hour      lights the picture as at this hour
          --shot      saves what the window shows, then ends
          --script    lists a place's texts and captions under their numbers, then ends
        """;

    /// <summary>Null if none was named.</summary>
    public string? DataFolder { get; init; } = Environment.GetEnvironmentVariable("BRACKENLOFT_DATA") is { Length: > 0 } folder ? folder : null;
    public SKSizeI? Size { get; init; }
    public int? Language { get; init; }
    /// <summary>
    /// Empty and never null by default, so it can be counted and looped over without a check.
    /// </summary>
    public string[] Play { get; init; } = [];
    public int? Hour { get; init; }
    public string? Shot { get; init; }
    public string? Script { get; init; }

    /// <summary>A page is only looked at.</summary>
    public bool IsTrial => Play.Length > 0 || Shot != null || Script != null;

    /// <exception cref="FormatException">The line makes no sense.</exception>
    public static Options Parse(string[] arguments)
    {
        // The data folder from the environment is already in here; a --data argument replaces it.
        var options = new Options();
        // Each step takes a name and its value, so a repeated option keeps its last value.
        for (var i = 0; i < arguments.Length; i += 2)
        {
            // In "--size 1280x800 --shot" the last name stands alone and is refused here, before
            // its value is read.
            if (i + 1 == arguments.Length) throw new FormatException(arguments[i] + " needs a value");
            var value = arguments[i + 1];
            options = arguments[i] switch
            {
                "--data" => options with { DataFolder = Path.GetFullPath(value) },
                "--size" => options with { Size = SizeOf(value) },
                "--language" => options with { Language = int.Parse(value) },
                "--play" => options with { Play = value.Split(',', StringSplitOptions.RemoveEmptyEntries) },
                "--hour" => options with { Hour = int.Parse(value) },
                "--shot" => options with { Shot = Path.GetFullPath(value) },
                "--script" => options with { Script = value },
                var unknown => throw new FormatException("unknown option " + unknown),
            };
        }
        return options;
    }

    /// <summary>
    /// "1280x800" splits into two parts. "1280", "1x2x3" and "1280X800" don't, and are refused; a
    /// part that is no number fails in int.Parse.
    /// </summary>
    static SKSizeI SizeOf(string value) => value.Split('x') is [var width, var height]
        ? new SKSizeI(int.Parse(width), int.Parse(height))
        : throw new FormatException(value + " is no size like 1280x800");
}
