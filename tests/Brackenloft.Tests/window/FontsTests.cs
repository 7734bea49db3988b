/*
 * Checks that the shipped fonts can draw what the game writes in each of its four languages. One
 * test lays out sample lines and looks at the fonts and glyphs that were picked; another goes
 * through the characters of the text files and collects those that no permitted font covers. Both
 * ask Fonts for the family of a role and a language, so a change to that choice shows here first.
 */
using Brackenloft.Desktop;
using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Tests.Window;

public sealed class FontsTests
{
    [Theory]
    [InlineData(1, "Съешь ещё этих мягких французских булок — № 5 → 60 ₽", false)]
    [InlineData(2, "“Café”… £5, 60 ₽ −3 °C", false)]
    [InlineData(3, "骨、直、今日の「宿代」は６０₽です。", true)]
    [InlineData(4, "骨、直，今天的“房钱”是60₽。", true)]
    public void Lines_are_drawn_with_shipped_glyphs_of_their_language(int language, string line, bool eastern)
    {
        foreach (var role in Enum.GetValues<FontRole>())
        {
            var family = Fonts.Family(role, language);
            var text = new TextBlock();
            text.AddText(line, new Style { FontFamily = family, FontSize = 22 });
            text.Layout();

            // Falling back to another font is allowed, as long as that one is a Noto font too.
            Assert.All(text.FontRuns, run => Assert.StartsWith("Noto", run.Typeface.FamilyName));
            // Glyph 0 is what a font draws for a character it lacks, usually an empty box.
            Assert.DoesNotContain(text.FontRuns, run => run.Glyphs.AsSpan().Contains((ushort)0));
            // The first character must come from the family itself: 骨 is drawn differently in
            // Japanese and Chinese.
            if (eastern) Assert.Equal(family, text.FontRuns[0].Typeface.FamilyName);
        }
    }

    [Fact]
    public void Bold_text_gets_the_bold_file()
    {
        var family = Fonts.Family(FontRole.Story, 1);
        Assert.Equal((int)SKFontStyleWeight.Bold, Fonts.Typeface(family, bold: true).FontWeight);
        Assert.Equal((int)SKFontStyleWeight.Normal, Fonts.Typeface(family).FontWeight);
    }

    [Fact]
    public void Every_character_of_the_texts_is_in_the_fonts_of_its_language()
    {
        var missing = new List<string>();
        for (var language = 1; language <= 4; language++)
        {
            foreach (var file in Directory.EnumerateFiles(Content.Folder, $"*.{TextFiles.CodeOf(language)}.txt", SearchOption.AllDirectories))
            {
                // Runes keep characters beyond U+FFFF whole, and those below the blank, such as
                // line breaks, need no glyph.
                var unknown = File.ReadAllText(file).EnumerateRunes().Distinct().Where(rune => rune.Value >= ' ' && !IsCovered(rune.Value, language));
                // Gathers the failures of all languages first, so one run names each file and
                // character.
                missing.AddRange(unknown.Select(rune => $"{file}: {rune} U+{rune.Value:X4}"));
            }
        }
        Assert.Empty(missing);
    }

    /// <summary>Chinese characters must not be borrowed from the other language's font; signs and Latin letters may come from any.</summary>
    static bool IsCovered(int character, int language) =>
        new[] { FontRole.Story, FontRole.Interface }.Select(role => Fonts.Family(role, language)).All(family =>
            Fonts.Contains(Fonts.Typeface(family), character)
            || (character is < 0x3000 or > 0x9FFF
                && Fonts.Shipped.MatchCharacter(family, 400, 5, SKFontStyleSlant.Upright, [], character) is not null));
}
