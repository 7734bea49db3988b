/*
 * Presses a fixed chain of buttons from the new game to the hostel bed and writes down each
 * caption, the clock and the text shown after it. The transcript is compared with a stored one, so
 * a changed word, minute or button name fails the test.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Brackenloft.Tests.Scenes;

/// <summary>The first day in the city, played by buttons alone and compared word for word.</summary>
public sealed partial class FirstDayTests
{
    /// <summary>
    /// The five routes are played as one chain, so each begins on the screen where the one before
    /// it ends.
    /// </summary>
    const string Station = "newgame 00a001 00a002 00a004";
    const string PhoneCall = "inventory phone phone_sp inventory";
    const string ByMinibusToTheInterview = "00a009 00a012 008a001 008a009 008a010 008a011 008a012 008a016 008a020 008a021 008a022";
    const string ByMetroToNevsky = "008a005 008a044 ans004 ansout closeMessage";
    const string HostelBed = "Button16 closeMessage 002a003 002a004 002a007 002a011 002a015 002a016";

    [Fact]
    public void The_first_day_reads_as_it_was_written()
    {
        var play = new Play(new Outside { Texts = Content.Texts });
        var transcript = new StringBuilder();
        foreach (var name in string.Join(' ', Station, PhoneCall, ByMinibusToTheInterview, ByMetroToNevsky, HostelBed).Split(' '))
        {
            var choice = play.Screen.Find(name);
            transcript.AppendLine("> " + Plain(choice.Caption));
            play.Game.Press(choice);
            transcript.AppendLine($"[{play.Screen.Status.Clock}] {Plain(Shown(play.Screen))}").AppendLine();
        }

        // After a wanted change of a text, copy the new transcript from beside the test's own files.
        var actual = transcript.ToString().ReplaceLineEndings("\n");
        var folder = Path.Combine(AppContext.BaseDirectory, "scenes");
        // Written before the comparison, so that a failing run leaves it behind.
        File.WriteAllText(Path.Combine(folder, "first-day.new.txt"), actual);
        Assert.Equal(File.ReadAllText(Path.Combine(folder, "first-day.txt")), actual);
    }

    /// <summary>
    /// The topmost dialog hides a service page, and that hides the scene.
    /// </summary>
    static string Shown(Screen screen) =>
        screen.Dialogs.Count > 0 ? screen.Dialogs[^1].Text : screen.Service?.Text ?? screen.Text;

    static string Plain(string text) => Markup().Replace(text.Trim('·', '\n'), "");

    [GeneratedRegex("</?(h|b|good|warn|bad)>")]
    private static partial Regex Markup();
}
