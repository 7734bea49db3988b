using System.Text;
using System.Text.RegularExpressions;

namespace Brackenloft.Tests.Scenes;

/// <summary>Whole days in the city, played from a new game by buttons alone and compared word for word.</summary>
public sealed partial class TranscriptTests
{
    /// <summary>The buttons in their order; !99 hands in the next roll, which is else the lowest possible one.</summary>
    static readonly Dictionary<string, string[]> Days = new()
    {
        ["first-day"] = [
            "newgame 00a001 00a002 00a004", // at the station
            "inventory phone phone_sp inventory",
            "00a009 00a012 008a001 008a009 008a010 008a011 008a012 008a016 008a020 008a021 008a022", // by minibus to the interview
            "008a005 008a044 ansout", // under the square
            "!99 00a087 002a003 002a004 002a007 002a011 002a015 002a016", // a bed in the hostel
        ],
        ["city-centre"] = [
            "newgame 00a001 00a002 00a004 00a009 00a012 008a027", // to Gostinyi Dvor
            "ans160 ans206 500 back ans178 ans184 ans189 ans193 ans188 ans179 ans198 ans183", // a card, a euro, no deposit
            "ans159 !50 ans175 ans177 ans157", // a pie, and on to Sennaya square
            "008a003 008a004 008a012 008a027 008a015 008a006 ans003 ansout", // a shop that is shut on Mondays, a dream of a flat, the metro
            "ans134 !10 ans144 ans145 ans147 ans135 ans148 ans151 !1,2,3,4 cow13 cow01 cow01 cow01 cow01 cow12", // a candle, and four digits to play under
            "cow01 cow02 cow04 cow03 cow12 cow01 cow02 cow03 cow04 cow12 ans149 ans157 ans001 ansout", // won with the second guess
            "!99 00a090 00a094 00a101 !1,2,3 00a102 00a103 00a104 00a105 00a098 00a096", // three tens at the shooting gallery
            "!1,1 00a091 gop02 !2,9 gop02_5 !2,15 gop02_1 !1 gop02_6 !1 gop02_1 !1 gop02_5", // somebody wants money
        ],
    };

    public static TheoryData<string> Names => [.. Days.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_day_reads_as_it_was_written(string day)
    {
        var play = new Play(new Outside { Texts = Content.Texts });
        var transcript = new StringBuilder();
        foreach (var word in string.Join(' ', Days[day]).Split(' '))
        {
            if (word[0] == '!')
            {
                play.Dice.Plan([.. word[1..].Split(',').Select(int.Parse)]);
                continue;
            }
            var choice = play.Screen.Find(word);
            transcript.AppendLine("> " + Plain(choice.Caption));
            play.Game.Press(choice);
            transcript.AppendLine($"[{play.Screen.Status.Clock}] {Plain(Shown(play.Screen))}").AppendLine();
        }

        // After a wanted change of a text, copy the new transcript from beside the test's own files.
        var actual = transcript.ToString().ReplaceLineEndings("\n");
        var folder = Path.Combine(AppContext.BaseDirectory, "scenes");
        File.WriteAllText(Path.Combine(folder, day + ".new.txt"), actual);
        Assert.Equal(File.ReadAllText(Path.Combine(folder, day + ".txt")), actual);
    }

    static string Shown(Screen screen) =>
        screen.Dialogs.Count > 0 ? screen.Dialogs[^1].Text : screen.Service?.Text ?? string.Join('\n', [screen.Text, .. screen.Log]);

    static string Plain(string text) => Markup().Replace(text.Trim('·', '\n'), "");

    [GeneratedRegex("</?(h|b|good|warn|bad)>")]
    private static partial Regex Markup();
}
