namespace Brackenloft.Tests;

/// <summary>
/// A game as a test plays it:
/// <code>
/// var play = Play.At(SceneTable.Hostel, gm => gm.invMoney = 900);
/// play.Press("002a003", "002a004");
/// </code>
/// </summary>
public sealed class Play
{
    public readonly Outside Outside;
    public readonly TestDice Dice;
    public readonly Game Game;

    public Play(Outside? outside = null, TestDice? dice = null)
    {
        Outside = outside ?? new Outside();
        Dice = dice ?? new TestDice();
        Game = new Game(Outside.Doors(Dice));
    }

    public gameMaster State => Game.State;
    public Screen Screen => Game.Screen;
    public string Text => Screen.Text;
    public string Choices => Names(Screen.Choices);

    /// <summary>Whether the scene offers a choice of that name.</summary>
    public bool Has(string name) => Screen.Choices.Exists(choice => choice.Name == name);

    public static string Names(IEnumerable<Choice> choices) => string.Join(" ", choices.Select(choice => choice.Name));

    /// <summary>A new game whose player has just arrived somewhere.</summary>
    public static Play At(string asset, Action<gameMaster>? setUp = null, Outside? outside = null)
    {
        var play = new Play(outside).StartNew();
        setUp?.Invoke(play.State);
        play.Arrive(asset);
        return play;
    }

    public Play StartNew(int slot = 0)
    {
        Game.StartNew(slot);
        Game.Step(0);
        return this;
    }

    public Play Arrive(string asset)
    {
        Game.Go(asset);
        Game.Step(0);
        return this;
    }

    public Play Press(params string[] names)
    {
        foreach (var name in names) Game.Press(name);
        return this;
    }

    /// <summary>Saves, and opens the game again from its slot.</summary>
    public Play Reload()
    {
        Game.SavePlayer();
        Game.LoadPlayer(State.socket);
        Game.Step(0);
        return this;
    }

    /// <summary>Sees a poster to its end and closes it.</summary>
    public Play WatchAdvert()
    {
        Game.Step(60);
        return Press("closeAdvert");
    }

    public Play CloseDialogs()
    {
        while (Screen.Dialogs.Count > 0) Game.Press(Screen.Dialogs[^1].Cancel!);
        return this;
    }
}
