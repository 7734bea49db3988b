/*
 * Checks the shipped text files in four languages, and the texts that scenes compose from them.
 * The list of files is taken from the Russian ones, and the file theories run once for each place
 * and kind. A missing translation fails as well, because reading its file throws.
 */
using System.Text.RegularExpressions;
using Brackenloft.Scenes;

namespace Brackenloft.Tests;

/// <summary>What holds for every text, whoever wrote it.</summary>
public sealed partial class ContentTests
{
    static readonly string[] Languages = ["ru", "en", "ja", "zh"];

    /// <summary>Place and kind, such as "hostel/captions".</summary>
    public static readonly string[] AllFiles = [.. Directory.EnumerateFiles(Content.Folder, "*.ru.txt", SearchOption.AllDirectories)
        .Select(path => Path.GetRelativePath(Content.Folder, path).Replace('\\', '/').Replace(".ru.txt", ""))];

    public static TheoryData<string> Files => [.. AllFiles];

    [Theory]
    [MemberData(nameof(Files))]
    public void Every_language_has_every_line(string file)
    {
        var texts = Languages.ToDictionary(code => code, code => File.ReadAllText(Path.Combine(Content.Folder, $"{file}.{code}.txt")));
        Assert.All(texts.Values, text => Assert.DoesNotContain('\r', text));
        // Joined lines get their blanks where the script has blanks
        Assert.All(texts.Values, text => Assert.DoesNotContain(text.Split('\n'), line => line != line.Trim(' ')));

        // Lists the numbers of the lines that aren't blank: "a", "", "b" gives "1 3". Equal counts
        // wouldn't be enough, since the game asks for a line by its number.
        var written = texts.ToDictionary(text => text.Key, text => string.Join(' ', text.Value.TrimEnd('\n').Split('\n')
            .Select((line, index) => (line, number: index + 1)).Where(line => line.line.Trim() != "").Select(line => line.number)));
        Assert.All(Languages, code => Assert.Equal(written["ru"], written[code]));
    }

    [Theory]
    [MemberData(nameof(Files))]
    public void Chinese_and_Japanese_keep_their_own_punctuation(string file)
    {
        foreach (var code in new[] { "ja", "zh" })
        {
            var text = File.ReadAllText(Path.Combine(Content.Folder, $"{file}.{code}.txt"));
            Assert.Empty(NarrowPunctuation().Matches(text).Select(match => match.Value));
        }
    }

    /// <summary>
    /// Finds a narrow mark right after a kana or a Chinese character. The comma in "3,000" is left
    /// alone, and the optional last character only adds context to the failure message.
    /// </summary>
    [GeneratedRegex(@"[\u3040-\u30FF\u4E00-\u9FFF][,;?!][\u3040-\u30FF\u4E00-\u9FFF]?")]
    private static partial Regex NarrowPunctuation();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void No_scene_composes_a_text_with_a_hole(int language)
    {
        var play = new Play(new Outside { Texts = Content.Texts }).Press("language" + language);
        play.State.station = 1;
        foreach (var scene in SceneIndex.All(play.Game))
        {
            // A missing piece shows up as a blank entry, an empty line in the middle, a line break
            // at the end or an empty heading. Line breaks at the start are allowed, hence the
            // TrimStart.
            Assert.All(scene.ComposeTexts().Entries, entry => Assert.False(
                entry.Text.Trim() == "" || entry.Text.TrimStart('\n').Contains("\n\n") || entry.Text.EndsWith('\n') || entry.Text.Contains("<h></h>"),
                $"{scene.TextsOf}, entry {entry.Number}: {entry.Text}"));
        }
    }
}
