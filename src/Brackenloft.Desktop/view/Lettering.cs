using System.Text.RegularExpressions;
using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Desktop.View;

/// <summary>How a piece of text is set.</summary>
public readonly record struct Type(FontRole Role, float Size, SKColor Color)
{
    public bool Bold { get; init; }
    public TextAlignment Alignment { get; init; }
    public float LineHeight { get; init; } = 1;
    /// <summary>A third of a line of air before each paragraph.</summary>
    public bool HasAir { get; init; }
    /// <summary>If it is not the game's: the names of the languages stand in their own letters.</summary>
    public int? Language { get; init; }
    /// <summary>Whose colours the tags take, if not the page's: lamp light wants dark letters at night as well.</summary>
    public Theme? Theme { get; init; }
}

/// <summary>Sets texts with the tags that the game knows, and remembers what was set: laying out a page costs far more than painting it.</summary>
public sealed partial class Lettering
{
    const int MostBlocks = 600, English = 2;
    const float SmallestTitle = 56;

    static readonly TextPaintOptions Soft = new() { Edging = SKFontEdging.Antialias, SubpixelPositioning = true, Hinting = SKFontHinting.None };
    static readonly string[] Tags = ["h", "b", "good", "warn", "bad", "quiet", "faint"];

    readonly Dictionary<(string, float, Type, int, Theme), TextBlock> blocks = [];
    readonly Dictionary<(string, float, Type, int, bool), float> sizes = [];

    public TextBlock Set(string text, float width, Type type, int language, Theme theme)
    {
        (language, theme) = (type.Language ?? language, type.Theme ?? theme);
        var key = (text, width, type, language, theme);
        if (blocks.TryGetValue(key, out var block)) return block;
        if (blocks.Count >= MostBlocks) blocks.Clear();
        block = new TextBlock { MaxWidth = width, Alignment = type.Alignment };
        // The air is an empty line of small letters.
        var air = StyleOf(null, type with { Size = type.Size / 3 }, language, theme);
        var size = type.Size;
        var whole = Joined(text);
        if (language is 3 or 4) whole = LastCharacter().Replace(whole, "\u2060");
        foreach (var (part, tag) in Parts(whole))
        {
            foreach (var run in Run().Split(part))
            {
                if (run == "") continue;
                var isOrnament = Ornament().IsMatch(run);
                // In a report an ornament is only a fine line between head and figures, and so is its line's end
                if (run != "\n") size = isOrnament && !type.HasAir ? type.Size / 2 : type.Size;
                foreach (var (i, piece) in Pieces(run.Replace(TextTable.NextRow, "\n"), language).Index())
                {
                    var style = StyleOf(tag, type with { Size = size }, isOrnament ? English : language, theme);
                    if (i % 2 == 1) style.LetterSpacing = -style.FontSize / 2;
                    if (piece != "") block.AddText(piece, style);
                }
                if (type.HasAir && run.EndsWith('\n')) block.AddText("\n", air);
            }
        }
        return blocks[key] = block;
    }

    public static void Paint(SKCanvas canvas, TextBlock block, float x, float y) => block.Paint(canvas, new SKPoint(x, y), Soft);

    /// <summary>The largest size up to the type's own at which no word is broken and, if asked, all stands on its lines.</summary>
    public float Fit(string text, float width, Type type, int language, float smallest, bool keepLines = false)
    {
        language = type.Language ?? language;
        var key = (text, width, type, language, keepLines);
        if (sizes.TryGetValue(key, out var size)) return size;
        if (sizes.Count >= MostBlocks) sizes.Clear();

        // Measured without hinting, as it is painted: whole-pixel letters would seem narrower than they are.
        using var font = new SKFont(Fonts.Typeface(Fonts.Family(type.Role, language), type.Bold), type.Size)
        {
            Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true,
        };
        var pieces = Ornament().Replace(Plain(Joined(text)), "").Split(keepLines ? ['\n'] : ['\n', ' ']);
        // Chinese and Japanese lines may break anywhere.
        var widest = language is 3 or 4 && !keepLines ? 0 : pieces.Max(piece => font.MeasureText(piece)) + 1;
        size = widest <= width ? type.Size : Math.Max(type.Size * .99f * width / widest, Math.Min(smallest, type.Size));
        return sizes[key] = size;
    }

    /// <summary>The text with blanks and hyphens that no line ends at.</summary>
    static string Joined(string text) => Particle().Replace(Unit().Replace(text, "\u00A0"), "\u2011");

    /// <summary>A text cut around each mark that stands too far from the next. These marks are every second piece.</summary>
    static string[] Pieces(string text, int language) => language switch
    {
        3 => JapaneseGap().Split(text),
        4 => ChineseGap().Split(text),
        _ => [text],
    };

    /// <summary>The blank inside a figure, between it and what it counts, behind a bullet, or before a dash. A line never ends there.</summary>
    [GeneratedRegex(@" ((?<=\d )(?=[\p{L}₽%]|\d{3}\b)|(?<=• )(?=\w)|(?=—))")]
    private static partial Regex Unit();

    /// <summary>The hyphen before a Russian particle, as in что-то. A line never ends there either.</summary>
    [GeneratedRegex(@"(?<=\p{L})-(?=(то|ка|либо|нибудь|таки)\b)")]
    private static partial Regex Particle();

    /// <summary>Where a paragraph's last character begins, whatever marks and tags stand around it. In Chinese and Japanese it would often stand on a line alone.</summary>
    [GeneratedRegex(@"(?<![「『（〈《【“‘])(?=[「『（〈《【“‘]*\w(</\w+>|[^\w\n\u2028<>])*([\n\u2028]|$))")]
    private static partial Regex LastCharacter();

    /// <summary>A mark with half its square free on the side of another mark. A printed book closes that gap. A last character's joiner may stand in it.</summary>
    [GeneratedRegex("([、。，．」』）〉》】](?=\u2060?[、。，．：；！？」』）〉》】「『（〈《【])|[「『（〈《【](?=[「『（〈《【]))")]
    private static partial Regex JapaneseGap();

    /// <summary>In Chinese, quotation marks fill a square as well, and colons and exclamation marks leave its right half free.</summary>
    [GeneratedRegex("([、。，．：；！？」』）〉》】”’](?=\u2060?[、。，．：；！？」』）〉》】”’「『（〈《【“‘])|[「『（〈《【“‘](?=[「『（〈《【“‘]))")]
    private static partial Regex ChineseGap();

    /// <summary>A row of dots is an ornament. Chinese and Japanese fonts would set each as wide as a letter.</summary>
    [GeneratedRegex("(·{3,})")]
    private static partial Regex Ornament();

    /// <summary>Where a run ends: around an ornament and behind a paragraph.</summary>
    [GeneratedRegex(@"(·{3,})|(?<=\n)")]
    private static partial Regex Run();

    static string Plain(string text) => string.Concat(Parts(text).Select(part => part.Text));

    static Style StyleOf(string? tag, Type type, int language, Theme theme)
    {
        var isHeading = tag == "h";
        var role = isHeading ? FontRole.Story : type.Role;
        if (role == FontRole.Title && type.Size < SmallestTitle) role = FontRole.Story;
        // The Chinese and Japanese families stand on taller lines than the others.
        var lineHeight = isHeading ? 1.12f : type.LineHeight;
        if (language is 3 or 4) lineHeight *= role == FontRole.Interface ? .92f : 1.02f;
        return new Style
        {
            FontFamily = Fonts.Family(role, language),
            FontSize = isHeading ? type.Size * 1.5f : type.Size,
            FontWeight = type.Bold || tag is not (null or "quiet" or "faint") ? 700 : 400,
            LineHeight = lineHeight,
            TextColor = tag switch { "good" => theme.Good, "warn" => theme.Warn, "bad" => theme.Bad, "quiet" => theme.Quiet, "faint" => theme.Line, _ => type.Color },
        };
    }

    /// <summary>Text between tags, with the innermost tag that is open there. Anything else in angle brackets is text.</summary>
    static IEnumerable<(string Text, string? Tag)> Parts(string text)
    {
        var open = new Stack<string>();
        var (from, at) = (0, 0);
        while ((at = text.IndexOf('<', at)) >= 0)
        {
            var end = text.IndexOf('>', at);
            var tag = end < 0 ? "" : text[(at + 1)..end];
            var isClosing = tag.StartsWith('/');
            if (!Tags.Contains(tag.TrimStart('/')))
            {
                at++;
                continue;
            }
            if (at > from) yield return (text[from..at], open.Count > 0 ? open.Peek() : null);
            // Inside another tag <b> changes nothing: the others are bold already, and what is quiet or faint stays thin.
            if (!isClosing) open.Push(tag == "b" && open.Count > 0 ? open.Peek() : tag);
            else if (open.Count > 0) open.Pop();
            from = at = end + 1;
        }
        if (from < text.Length) yield return (text[from..], open.Count > 0 ? open.Peek() : null);
    }
}
