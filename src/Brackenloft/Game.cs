using Brackenloft.Scenes;

namespace Brackenloft;

/// <summary>
/// One run of the program. A press is always the same sequence: the handler, the status step, the scene that it asked for, the status step.
/// </summary>
public sealed class Game
{
    readonly Doors doors;
    readonly Calendar calendar;
    (string Asset, bool IsLoaded, string Why)? requested;
    StatusPanel? status;
    PanelButtons? panelButtons;
    SceneFrame? scene;
    readonly List<int> messagesOnArrival = [];
    readonly Dictionary<(string Place, string Kind, int Language), TextTable> texts = [];
    bool isNewWeek, isSaveDue;

    public gameMaster State { get; } = new();
    public Screen Screen { get; } = new();
    public wizard Wizard { get; }
    public SlotFiles Slots { get; }
    public SlotDescription Descriptions { get; }
    public Adverts Adverts { get; }
    public IDice Dice => doors.Dice;
    public GameSettings Settings => doors.Settings;
    public IPlatform Platform => doors.Platform;

    /// <summary>Grows whenever the screen may have changed.</summary>
    public int Revision { get; private set; }

    /// <summary>The game at its main menu.</summary>
    public Game(Doors doors)
    {
        this.doors = doors;
        Slots = new SlotFiles(doors);
        Descriptions = new SlotDescription(doors, Slots);
        Wizard = new wizard(doors.Preferences, doors.Log, Screen);
        Adverts = new Adverts(this);
        calendar = new Calendar(State, Screen, doors.Dice);
        State.gameVersion = Settings.Version;
        ShowMainMenu();
    }

    public void Log(string message, LogLevel level = LogLevel.Info) => doors.Log.Write(level, message);

    /// <summary>A place's texts in the player's language.</summary>
    public TextTable Texts(string place, string kind)
    {
        var key = (place, kind, Wizard.language);
        if (!texts.TryGetValue(key, out var table)) texts[key] = table = new TextTable(doors.Texts.Lines(place, kind, Wizard.language));
        return table;
    }

    /// <summary>The texts that were opened so far.</summary>
    public IEnumerable<(string Place, string Kind, TextTable Table)> OpenedTexts => texts.Select(text => (text.Key.Place, text.Key.Kind, text.Value));

    // ---- Playing

    /// <summary>Presses the first button of that name among those that can be pressed.</summary>
    public void Press(string name) => Press(Screen.Find(name));

    /// <summary>A choice that has left the screen does nothing.</summary>
    public void Press(Choice choice)
    {
        if (!Screen.Pressable.Contains(choice)) return;
        choice.Press();
        Settle();
        Revision++;
    }

    /// <summary>Presses for a player, who must lose nothing by a fault of ours: the page and the game go back to what they were before, and say so.</summary>
    public void PressSafely(Choice choice)
    {
        scene?.StoreLiveState();
        var before = new Checkpoint(State, Screen);
        var (sceneBefore, statusBefore, buttonsBefore) = (scene, status, panelButtons);
        try
        {
            Press(choice);
        }
        catch (Exception fault) when (fault is not OutOfMemoryException)
        {
            Log($"{choice.Name} in scene {State.scene} failed: {fault}", LogLevel.Error);
            before.Restore();
            (scene, status, panelButtons) = (sceneBefore, statusBefore, buttonsBefore);
            (requested, Mishap, isNewWeek, isSaveDue) = (null, "", false, false);
            messagesOnArrival.Clear();
            // What such a scene holds itself may be half changed, so it is read anew.
            if (scene is { HoldsLiveState: true }) Open(SceneTable.Find(State.scene)!.Asset, isLoaded: true);
            Tell(Message.PressFailed);
            Revision++;
        }
    }

    /// <summary>Lets real time pass. The game's own time does not depend on it.</summary>
    public void Step(double seconds)
    {
        if (requested != null)
        {
            Settle();
            Revision++;
        }
        if (Adverts.Step(seconds)) Revision++;
    }

    /// <summary>The player closes the window: the same as leaving by the menu, and then the program ends.</summary>
    public void Close()
    {
        if (scene == null) Platform.Quit();
        else new GameMenu(this).Leave(Platform.Quit);
        Revision++;
    }

    /// <summary>The system ends the program: the same, but nobody can be asked.</summary>
    public void End()
    {
        if (scene != null) SaveOnLeaving();
        Platform.Quit();
    }

    void Settle()
    {
        StatusStep();
        while (requested is { } request)
        {
            requested = null;
            Open(request.Asset, request.IsLoaded);
            Screen.Text = TextTable.Begin(Screen.Text, Mishap, request.Why);
            StatusStep();
        }
        Mishap = "";
        // What is to be read waits for the last scene: shown before, it would go down with the one that was left.
        if (isNewWeek && status != null) Adverts.Show("Weekend");
        isNewWeek = false;
        messagesOnArrival.ForEach(Tell);
        messagesOnArrival.Clear();
    }

    void StatusStep()
    {
        if (status == null) return;
        isNewWeek |= calendar.Carry();
        BarJob.Settle(State);
        Needs.KeepInRange(State);
        Levels.KeepInRange(State);
        status.NameTheDay();
        Screen.Status = status.Compose(Screen.Mission);
        panelButtons!.Offer();
        scene!.Refresh();
        if (isSaveDue) SavePlayer();
    }

    // ---- Scenes

    /// <summary>Asks for a scene. It comes up after the handler; the last one asked for wins.</summary>
    /// <param name="why">What the player reads there first, where that is not plain.</param>
    public void Go(string asset, string why = "") => requested = (asset, false, why);

    /// <summary>How the player has fallen in this press, if so.</summary>
    public string Mishap { get; private set; } = "";

    /// <summary>The player has fallen. A scene that comes up in the same press begins with that, or nobody would read it.</summary>
    public void TellMishap(string text) => Mishap = TextTable.BodyOf(text);

    /// <summary>Another scene has been asked for.</summary>
    public bool IsMoving => requested != null;

    /// <summary>Nothing of the case may go on where the player is.</summary>
    public void LeaveOwlCase() => scene?.LeaveOwlCase();

    void Open(string asset, bool isLoaded)
    {
        // The scene left behind hands over what it holds, unless a loaded game has just replaced it all.
        if (!isLoaded) scene?.StoreLiveState();
        if (asset == SceneTable.Menu)
        {
            ShowMainMenu();
            return;
        }

        scene = SceneIndex.Create(asset, this);
        Screen.Clear();
        State.language = Wizard.language;
        status = new StatusPanel(State, Texts("status", "text"));
        panelButtons = new PanelButtons(this, status);
        Adverts.Load("Weekend");
        scene.ComeUp(isArrival: !isLoaded);
    }

    void ShowMainMenu()
    {
        (scene, status) = (null, null);
        Screen.Clear();
        new LegacySaves(doors, Slots).Convert();
        new MainMenu(this).Show();
    }

    /// <summary>Puts a line of the game's own messages before the player, to be read and closed.</summary>
    public void Tell(int line)
    {
        var texts = Texts("game", "text");
        var close = new Choice("closeMessage", texts.Line(Message.Understood), () => Screen.Dialogs.RemoveAt(Screen.Dialogs.Count - 1));
        Screen.Dialogs.Add(new Dialog { Name = "message", Text = texts.Line(line), Buttons = [close], Cancel = close });
    }

    /// <summary>Keeps a message until the next scene is there.</summary>
    public void TellOnArrival(int line) => messagesOnArrival.Add(line);

    // ---- Games and slots

    /// <summary>Begins a new game in a slot. Its first save comes with the first scene after the station.</summary>
    public void StartNew(int slot)
    {
        State.socket = slot;
        NewGame.Reset(State, Dice, Settings.Version, Wizard.language);
        (Screen.Snow, Screen.Rain) = (0, Dice.Roll(3000, 9999));
        Go(SceneTable.Station);
    }

    /// <summary>Opens the game saved in a slot. An empty slot does nothing, a damaged one says so; both leave the game in progress alone.</summary>
    /// <returns>Whether the saved game comes up now.</returns>
    public bool LoadPlayer(int slot)
    {
        if (!Slots.Exists(slot)) return false;
        bool isBackup;
        try
        {
            isBackup = Slots.Read(slot, State);
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Log($"Decryption error in slot {slot}: {fault.Message}", LogLevel.Error);
            Tell(Message.DamagedSave);
            return false;
        }

        State.socket = slot; // a file copied from another slot would save over the original
        (Screen.Rain, Screen.Snow) = (0, 0); // it rained in the game before
        requested = (SceneTable.Find(State.scene)?.Asset ?? SceneTable.Nevsky, true, "");
        if (State.gameVersion == null)
        {
            State.parHygiene = 20_000;
            State.gameVersion = Settings.Version;
        }
        if (isBackup) TellOnArrival(Message.BackupServed);
        return true;
    }

    /// <summary>Saves at the end of this status step, when the clock has been carried over: no save shows 17:78 or 30 o'clock.</summary>
    public void SaveSoon() => isSaveDue = true;

    /// <summary>Saves into the current slot, and tells the player when that fails.</summary>
    public bool SavePlayer()
    {
        var isSafe = TrySave();
        if (!isSafe) Tell(Message.SaveFailed);
        return isSafe;
    }

    /// <summary>What would be lost if the player left now, as a question.</summary>
    public int? LeaveQuestion => scene?.LeaveQuestion;

    /// <returns>Whether the game is safe, or has nothing to save where the player is.</returns>
    public bool SaveOnLeaving() => State.scene is SceneNumber.BarShift or SceneNumber.Mission || WithoutGear(TrySave);

    /// <summary>Saves what the player keeps. Baton, spray and rubber-bullet gun belong to the police, and are signed for anew.</summary>
    public bool WithoutGear(Func<bool> save)
    {
        var gear = (State.policeJack, State.policeSpray, State.policeFlashball);
        State.policeJack = State.policeSpray = State.policeFlashball = false;
        var isSafe = save();
        (State.policeJack, State.policeSpray, State.policeFlashball) = gear;
        return isSafe;
    }

    /// <returns>Whether the game is safe.</returns>
    public bool TrySave()
    {
        isSaveDue = false;
        scene?.StoreLiveState();
        try
        {
            Slots.Write(State, State.socket);
            Log("Json saved in " + Slots.PathOf(State.socket));
            Descriptions.Store(State.socket, SlotDescription.Of(State, State.socket));
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log($"Saving into slot {State.socket} failed: {fault.Message}", LogLevel.Error);
            return false;
        }
    }
}
