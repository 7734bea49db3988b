using Brackenloft.Desktop;
using Brackenloft.Desktop.View;
using SkiaSharp;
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
        Assert.Equal([Theme.Night.Warn, Theme.Night.Warn, Theme.Night.Text, Theme.Night.Text], block.StyleRuns.Take(4).Select(run => run.Style.TextColor));
    }
}
