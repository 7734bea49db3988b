namespace Brackenloft;

/// <summary>The menu inside the game: back, save, load, leave, and the display settings.</summary>
public sealed class GameMenu(Game game)
{
    readonly TextTable texts = game.Texts("menu", "text");

    gameMaster gm => game.State;
    List<Dialog> Dialogs => game.Screen.Dialogs;

    public void activateMenu()
    {
        var back = new Choice("back", texts.Line(1), Dialogs.Clear);
        List<Choice> buttons = [back];
        if (gm.scene is not (SceneNumber.Station or SceneNumber.Mission)) buttons.Add(new Choice("save", texts.Line(2), saveGameBut));
        buttons.Add(new Choice("load", texts.Line(3), loadGameBut));
        buttons.Add(new Choice("exit", texts.Line(6), exitBut));

        Dialogs.Clear();
        Dialogs.Add(new Dialog { Name = "menu", Buttons = buttons, Steppers = Steppers(), Cancel = back });
    }

    // ---- Settings

    Stepper[] Steppers()
    {
        var wizard = game.Wizard;
        return [
            Stepper("font", 11, wizard.fontsize, wizard.fontMinus, wizard.fontPlus, wizard.fontDefault),
            Stepper("height", 12, wizard.answerHeight, wizard.answerHeightMinus, wizard.answerHeightPlus, wizard.answerHeightDefault),
        ];
    }

    Stepper Stepper(string name, int line, int value, Action minus, Action plus, Action usual) => new(
        texts.Line(line), value.ToString(),
        new Choice(name + "Minus", "−", AndRefresh(minus)),
        new Choice(name + "Plus", "+", AndRefresh(plus)),
        new Choice(name + "Default", texts.Line(13), AndRefresh(usual)));

    Action AndRefresh(Action change) => () =>
    {
        change();
        activateMenu();
    };

    // ---- Slots

    void saveGameBut()
    {
        if (game.LeaveQuestion == null) ShowSaveSlots();
        else Question.Ask(game, Message.SaveShift, ShowSaveSlots); // in a mission there is nothing to save
    }

    void ShowSaveSlots() => ShowSlots("save", 2, saveGame);

    void loadGameBut() => ShowSlots("load", 3, slot =>
    {
        if (game.Slots.Exists(slot)) BreakOff(() => game.LoadPlayer(slot));
    });

    /// <summary>The lists show the stored lines: no file is read while a game is in progress.</summary>
    void ShowSlots(string name, int line, Action<int> choose) => Dialogs.Add(SlotList.Create(
        game, name, $"{texts.Line(line)}\n{texts.Line(10)}<b> #{gm.socket + 1}</b>", game.Descriptions.Stored, choose,
        new Choice("back", texts.Line(15), () => Dialogs.RemoveAt(Dialogs.Count - 1))));

    void saveGame(int slot)
    {
        if (!game.Slots.Exists(slot))
        {
            SaveInto(slot);
            return;
        }
        gm.newslot = slot;
        Question.Overwrite(game, () => SaveInto(gm.newslot));
    }

    /// <summary>The slot becomes the current one only when the save has worked.</summary>
    void SaveInto(int slot)
    {
        var former = gm.socket;
        gm.socket = slot;
        Dialogs.Clear();
        if (game.SavePlayer()) game.Tell(Message.Saved);
        else gm.socket = former;
    }

    // ---- Leaving

    void exitBut() => Leave(() => game.Go(SceneTable.Menu));

    /// <summary>Saves first where the place allows it, and asks before anything is lost.</summary>
    public void Leave(Action leave) => BreakOff(() =>
    {
        if (game.SaveOnLeaving()) leave();
        else Question.Ask(game, Message.LeaveUnsaved, leave);
    });

    void BreakOff(Action leave)
    {
        if (game.LeaveQuestion is { } question) Question.Ask(game, question, leave);
        else leave();
    }
}
