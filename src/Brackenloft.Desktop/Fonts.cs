using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Desktop;

public enum FontRole
{
    /// <summary>The game's name, from 56 px up: its hairlines vanish below.</summary>
    Title,
    /// <summary>Story text and, in bold, headings and the clock.</summary>
    Story,
    /// <summary>Choices, entries, tables, status.</summary>
    Interface,
}

/// <summary>
/// The typefaces that ship with the game, each read from its file when the first text needs it.
/// Using this class in any way also makes every text block draw with them and never with fonts of the machine.
/// </summary>
public sealed class Fonts : FontMapper, ICharacterMatcher
{
    /// <summary>One family, in regular and bold.</summary>
    sealed record Face(string Family, bool Serif, Lazy<SKTypeface> Regular, Lazy<SKTypeface> Bold)
    {
        public SKTypeface Of(int weight) => (weight >= (int)SKFontStyleWeight.SemiBold ? Bold : Regular).Value;
    }

    static readonly Face[] Faces =
    [
        Row("Noto Sans", "NotoSans", ".ttf"),
        Row("Noto Serif", "NotoSerif", ".ttf"),
        Row("Noto Serif Display", "NotoSerifDisplay", ".ttf", boldOnly: true),
        Row("Noto Sans CJK JP", "NotoSansJP", ".otf"),
        Row("Noto Serif CJK JP", "NotoSerifJP", ".otf"),
        Row("Noto Sans CJK SC", "NotoSansSC", ".otf"),
        Row("Noto Serif CJK SC", "NotoSerifSC", ".otf"),
    ];

    public static readonly Fonts Shipped = new();

    // An explicit static constructor: naming a family is enough to have the shipped files in use everywhere.
    static Fonts()
    {
        Default = Shipped;
        FontFallback.CharacterMatcher = Shipped;
    }

    Fonts() { }

    /// <summary>The family for a use in a language: 1 Russian, 2 English, 3 Japanese, 4 Chinese.</summary>
    public static string Family(FontRole role, int language) => (role, language) switch
    {
        (FontRole.Interface, 3) => "Noto Sans CJK JP",
        (FontRole.Interface, 4) => "Noto Sans CJK SC",
        (FontRole.Interface, _) => "Noto Sans",
        (_, 3) => "Noto Serif CJK JP",
        (_, 4) => "Noto Serif CJK SC",
        (FontRole.Title, _) => "Noto Serif Display",
        _ => "Noto Serif",
    };

    public static SKTypeface Typeface(string family, bool bold = false) =>
        Find(family).Of((int)(bold ? SKFontStyleWeight.Bold : SKFontStyleWeight.Normal));

    public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) =>
        Find(style.FontFamily).Of(style.FontWeight);

    /// <summary>
    /// A typeface for a character that the text's own family lacks, such as the rouble sign in Japanese or an arrow in Russian:
    /// of the same style if there is one.
    /// </summary>
    public SKTypeface? MatchCharacter(
        string familyName, int weight, int width, SKFontStyleSlant slant, string[] bcp47, int character)
    {
        var serif = Find(familyName).Serif;
        return Faces
            .OrderBy(face => face.Serif != serif)
            .Select(face => face.Of(weight))
            .FirstOrDefault(typeface => Contains(typeface, character));
    }

    public static bool Contains(SKTypeface typeface, int character)
    {
        using var font = new SKFont(typeface);
        return font.ContainsGlyph(character);
    }

    static Face Find(string? family) => Array.Find(Faces, face => face.Family == family) ?? Faces[0];

    static Face Row(string family, string file, string extension, bool boldOnly = false)
    {
        var bold = Load($"{file}-Bold{extension}");
        return new Face(family, family.Contains("Serif"), boldOnly ? bold : Load($"{file}-Regular{extension}"), bold);
    }

    static Lazy<SKTypeface> Load(string file) => new(() =>
    {
        var path = Path.Combine(AppContext.BaseDirectory, "content", "fonts", file);
        return SKTypeface.FromFile(path) ?? throw new FileNotFoundException($"The font {file} is missing from the game's folder.", path);
    });
}
