using System.Text;
using System.Text.RegularExpressions;

namespace Brackenloft.Tests.Scenes;

/// <summary>What was pressed, and what was to be read then. Kept beside the tests, and compared word for word.</summary>
static partial class Transcript
{
    public static void Write(StringBuilder transcript, string caption, Screen screen) =>
        transcript.AppendLine("> " + Plain(caption)).AppendLine($"[{screen.Status.Clock}] {Plain(Shown(screen))}").AppendLine();

    public static void Compare(string name, StringBuilder transcript)
    {
        // After a wanted change of a text, copy the new transcript from beside the test's own files.
        var actual = transcript.ToString().ReplaceLineEndings("\n");
        var folder = Path.Combine(AppContext.BaseDirectory, "scenes");
        File.WriteAllText(Path.Combine(folder, name + ".new.txt"), actual);
        Assert.Equal(File.ReadAllText(Path.Combine(folder, name + ".txt")), actual);
    }

    static string Shown(Screen screen) =>
        screen.Dialogs.Count > 0 ? screen.Dialogs[^1].Text : screen.Service?.Text ?? string.Join('\n', [screen.Text, .. screen.Log]);

    static string Plain(string text) => Markup().Replace(text.Trim('·', '\n'), "");

    [GeneratedRegex("</?(h|b|good|warn|bad|faint)>")]
    private static partial Regex Markup();
}
