namespace Brackenloft.Tests.Scenes;

/// <summary>
/// A long story as it is played by somebody who has only been given a new game: nothing is set, every rouble is earned, and the dice are fair.
/// What matters is written down word for word, and of what one does every day only the last page.
/// </summary>
public sealed partial class Diary(int seed)
{
    bool isBrief;
    string? lastCaption;

    public Play Play { get; } = new(new Outside { Texts = Content.Texts }, TestDice.Fair(seed));

    public Transcript Written { get; } = new();

    public bool Sees(string button) => Play.Has(button);

    /// <summary>Presses buttons and writes down where each of them leads; 002a024*12 presses so often, and writes down the last time.</summary>
    public void Do(string buttons)
    {
        foreach (var button in buttons.Split(' '))
        {
            var (name, times) = button.Split('*') is [var repeated, var often] ? (repeated, int.Parse(often)) : (button, 1);
            for (; times > 0; times--) Press(name);
            Write();
        }
    }

    /// <summary>Presses buttons and writes down where the last of them leads.</summary>
    public void Briefly(string buttons) => Briefly(() => Do(buttons));

    /// <summary>Lives through something and writes down where it ends.</summary>
    public void Briefly(Action passage)
    {
        var wasBrief = isBrief;
        isBrief = true;
        passage();
        isBrief = wasBrief;
        Write();
    }

    /// <summary>Does the same until something has happened, and writes down the last time.</summary>
    public void Until(Func<bool> hasHappened, string button) => Briefly(() =>
    {
        for (var patience = 200; !hasHappened(); patience--)
        {
            Assert.True(patience > 0, button + " changes nothing");
            Press(button);
        }
    });

    /// <summary>Presses the first of these that is offered.</summary>
    void Choose(string buttons) => Do(buttons.Split(' ').First(Sees));

    void Press(string button)
    {
        if (Play.Screen.Dialogs is [.., { Name: "advert" }]) Play.CloseDialogs(); // there is one every Monday
        Press(Play.Screen.Find(button));
        // On Vosstaniya square one in five is stopped on the way: by somebody to run from, a patrol, or an old man with a story.
        if ("gop03 gop01 ment01 bomj02".Split(' ').FirstOrDefault(Sees) is not { } answer) return;
        Play.Press(answer);
        Press(button);
    }

    void Press(Choice choice)
    {
        lastCaption = choice.Caption;
        Play.Game.Press(choice);
    }

    void Write()
    {
        if (isBrief || lastCaption == null) return;
        Written.Write(lastCaption, Play.Screen);
        lastCaption = null;
    }
}
