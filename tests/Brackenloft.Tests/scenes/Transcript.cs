using System.Text;
using System.Text.RegularExpressions;

namespace Brackenloft.Tests.Scenes;

/// <summary>What was pressed and what was said, to be compared word for word with what was read and found good before.</summary>
public sealed partial class Transcript
{
    readonly StringBuilder written = new();

    /// <summary>Presses a button and writes down what comes of it.</summary>
    public void Press(Play play, string button) => Press(play, play.Screen.Find(button));

    /// <summary>For one of several buttons that share a name.</summary>
    public void Press(Play play, Choice choice)
    {
        play.Game.Press(choice);
        Write(choice.Caption, play.Screen);
    }

    /// <summary>Where a press has led.</summary>
    public void Write(string caption, Screen screen) =>
        written.AppendLine("> " + Plain(caption)).AppendLine($"[{screen.Status.Clock}] {Plain(Shown(screen))}").AppendLine();

    /// <summary>What need not be told in full.</summary>
    public void Note(string line) => written.AppendLine(line).AppendLine();

    /// <summary>After a wanted change of a text, copy the new transcript from beside the test's own files.</summary>
    public void Compare(string name)
    {
        var actual = written.ToString().ReplaceLineEndings("\n");
        var folder = Path.Combine(AppContext.BaseDirectory, "scenes");
        File.WriteAllText(Path.Combine(folder, name + ".new.txt"), actual);
        Assert.Equal(File.ReadAllText(Path.Combine(folder, name + ".txt")), actual);
    }

    static string Shown(Screen screen) =>
        screen.Dialogs.Count > 0 ? screen.Dialogs[^1].Text : screen.Service?.Text ?? string.Join('\n', [screen.Text, .. screen.Log]);

    /// <summary>Without markup, and without the dotted lines of a report.</summary>
    static string Plain(string text) => Markup().Replace(text.Trim('·', '\n'), "");

    [GeneratedRegex(@"</?(h|b|good|warn|bad|faint)>|·{9,}\n")]
    private static partial Regex Markup();
}
