/*
 * Measures how text is set: fitting a line to a width, colours under bold words, line breaks and
 * the spacing of marks. Each test sets real text through Lettering and reads the resulting block,
 * without drawing it. The texts may carry tags such as <h> or <b>, which give style and no width
 * of their own.
 */
using System.Text.RegularExpressions;
using Brackenloft.Desktop;
using Brackenloft.Desktop.View;
using SkiaSharp;
using Topten.RichTextKit;
using Topten.RichTextKit.Utils;
using Type = Brackenloft.Desktop.View.Type;

namespace Brackenloft.Tests.Window;

public class LetteringTests
{
    /// <summary>What is measured as narrow enough must be so when it is set, or a word breaks in its button.</summary>
    [Theory]
    [InlineData(1, "Настроение: хоть пой")]
    [InlineData(2, "Mood: singing")]
    [InlineData(3, "おなか: ちょうどいい")]
    [InlineData(4, "2020年6月1日 星期一")]
    public void A_line_fitted_to_a_width_stays_one_line(int language, string line)
    {
        var lettering = new Lettering();
        // Odd steps of size and width, about 4,000 pairs for each line, find the roundings at
        // which a line that was measured to fit still wraps.
        for (var size = 14f; size < 31; size += .37f)
        {
            var type = new Type(FontRole.Interface, size, SKColors.Black);
            for (var width = 140; width < 400; width += 3)
            {
                var fitting = type with { Size = lettering.Fit(line, width, type, language, smallest: 5, keepLines: true) };
                Assert.Equal(1, lettering.Set(line, width, fitting, language, Theme.Day).LineCount);
            }
        }
    }

    [Fact]
    public void Bold_words_keep_the_colour_around_them()
    {
        var type = new Type(FontRole.Interface, 17, Theme.Night.Text);
        var block = new Lettering().Set("<warn><b>The bill</b>, please</warn> <b>now</b>", 400, type, 2, Theme.Night);
        // Four runs: "The bill" and ", please" in the warning colour, then the blank and "now" in
        // that of the text.
        Assert.Equal([Theme.Night.Warn, Theme.Night.Warn, Theme.Night.Text, Theme.Night.Text], block.StyleRuns.Take(4).Select(run => run.Style.TextColor));
    }

    /// <summary>Every text of the game, as wide as a story page and as narrow as the notes beside tables.</summary>
    [Theory]
    [InlineData(1, "^—")]
    [InlineData(2, "^—")]
    [InlineData(3, @"^[\p{P}\p{Cf}]*\w\W*$")]
    [InlineData(4, @"^[\p{P}\p{Cf}]*\w\W*$")]
    public void No_paragraph_goes_on_with_a_dash_or_ends_with_a_lonely_character(int language, string wrong)
    {
        var lettering = new Lettering();
        var type = new Type(FontRole.Story, 22, SKColors.Black);
        var texts = Directory.EnumerateFiles(Content.Folder, $"*.{TextFiles.CodeOf(language)}.txt", SearchOption.AllDirectories)
            .SelectMany(File.ReadAllLines).SelectMany(line => line.Split('|'));
        // The first line is skipped, as a paragraph may well begin with a dash. The pattern for
        // languages 3 and 4 finds a line with a single word character and otherwise only marks.
        var further = texts.SelectMany(text => new[] { 870, 402 }.SelectMany(width => LinesOf(lettering.Set(text, width, type, language, Theme.Day)).Skip(1))).ToList();
        // Guards against an empty search: with no files or no wrapped lines, the next check would
        // pass without having looked at anything.
        Assert.True(further.Count > 5_000);
        Assert.DoesNotContain(further, line => Regex.IsMatch(line, wrong));
    }

    /// <summary>
    /// A line can consist of several runs, so their code points are joined again before the pattern
    /// sees them.
    /// </summary>
    static IEnumerable<string> LinesOf(TextBlock block) =>
        block.Lines.Select(line => string.Concat(line.Runs.Select(run => Utf32Utils.FromUtf32(run.CodePoints))));

    /// <summary>In squares: two marks that meet share one where their glyphs leave room.</summary>
    [Theory]
    [InlineData(3, "いや。「はい", 5.5f)]
    [InlineData(3, "「『はい』」、と", 6.5f)]
    [InlineData(3, "指す。「靴」", 5.5f)]
    [InlineData(3, "はい！」と……。", 8)]
    [InlineData(3, "<h>はい</h>\nはい、", 3)]
    [InlineData(4, "他说：“好。”", 6)]
    [InlineData(4, "好，《书》。", 5)]
    [InlineData(4, "好……，好", 5)]
    public void Neighbouring_marks_close_up(int language, string text, float squares)
    {
        var type = new Type(FontRole.Interface, 20, SKColors.Black);
        // The first row has six characters, but 。 and 「 together give up half a square: 5.5 × 20 =
        // 110, give or take 1. The width of 400 keeps the samples from wrapping; in the row with
        // two lines the wider one counts, はい、 with 3 squares.
        Assert.Equal(squares * type.Size, new Lettering().Set(text, 400, type, language, Theme.Day).MeasuredWidth, 1f);
    }
}
