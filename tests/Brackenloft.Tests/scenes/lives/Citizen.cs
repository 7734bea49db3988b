namespace Brackenloft.Tests.Scenes;

/// <summary>
/// Somebody who has only been given a new game and lives in the city by its buttons alone: nothing is set, every rouble is earned, and the dice are fair.
/// Keeps a diary in which everyday things are told the first time, and what matters every time.
/// </summary>
public partial class Citizen(int seed)
{
    readonly HashSet<(string Place, string Button)> known = [];
    string? untold;

    public Play Play { get; } = new(new Outside { Texts = Content.Texts }, TestDice.Fair(seed));

    public Transcript Diary { get; } = new();

    /// <summary>Nothing is written down.</summary>
    public bool IsQuiet;

    public gameMaster State => Play.State;

    public long Money => State.invMoney + State.cardRub;

    public bool Sees(string button) => Play.Has(button);

    /// <summary>Presses buttons. What comes of each is written down when it is new; 002a024*12 presses so often, and the last time counts.</summary>
    public Citizen Do(string buttons) => Press(buttons, button => known.Add((Play.Screen.Place, button)));

    /// <summary>Does what reads differently every time, or matters.</summary>
    public Citizen Tell(string buttons) => Press(buttons, _ => true);

    /// <summary>For one of several buttons that share a name.</summary>
    public Citizen Tell(Choice choice) => Press(choice, isTold: true);

    /// <summary>The first of several buttons that is there.</summary>
    public string Offered(string buttons) => buttons.Split(' ').First(Sees);

    /// <summary>Does the same until something has happened.</summary>
    public Citizen Until(Func<bool> hasHappened, string buttons)
    {
        for (var patience = 200; !hasHappened(); patience--)
        {
            Assert.True(patience > 0, $"{buttons} changes nothing: {Play.Text}");
            Do(buttons);
        }
        return this;
    }

    /// <summary>Lives through something and only writes down where it ends.</summary>
    public void Briefly(Action passage)
    {
        var wasQuiet = IsQuiet;
        IsQuiet = true;
        passage();
        IsQuiet = wasQuiet;
        Write();
    }

    public void Note(string what)
    {
        if (!IsQuiet) Diary.Note($"{Play.Screen.Status.Date}, {Play.Screen.Status.Clock}: {what}");
    }

    Citizen Press(string buttons, Func<string, bool> isTold)
    {
        foreach (var button in buttons.Split(' '))
        {
            var (name, times) = button.Split('*') is [var repeated, var often] ? (repeated, int.Parse(often)) : (button, 1);
            for (; times > 0; times--)
            {
                Press(Play.Screen.Find(name), times == 1 && !IsQuiet && isTold(name));
                while (GetPastWhoeverAsks()) Press(Play.Screen.Find(name), isTold: false);
            }
        }
        return this;
    }

    Citizen Press(Choice choice, bool isTold)
    {
        untold = choice.Caption;
        Play.Game.Press(choice);
        Play.CloseDialogs(); // there is a poster every Monday
        if (isTold) Write();
        return this;
    }

    void Write()
    {
        if (IsQuiet || untold == null) return;
        Diary.Write(untold, Play.Screen);
        untold = null;
    }

    /// <summary>One in five is stopped on Vosstaniya square: one runs from thugs, accepts the patrol's fine, and listens to the old man.</summary>
    bool GetPastWhoeverAsks()
    {
        string[] answers = ["gop03", "gop01", "ment01", "bomj02"];
        if (Array.Find(answers, Sees) is not { } answer) return false;
        Do(answer);
        return true;
    }
}
