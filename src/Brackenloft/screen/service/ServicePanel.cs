namespace Brackenloft;

/// <summary>The panel of carried things, figures and quests. It always opens on the things.</summary>
public sealed class ServicePanel
{
    readonly Game game;
    readonly TextTable texts, captions;
    readonly ServicePage page = new();

    public ServicePanel(Game game)
    {
        this.game = game;
        texts = game.Texts("service", "text");
        captions = game.Texts("service", "captions");
    }

    public gameMaster State => game.State;
    public Game Game => game;
    public int Language => game.Wizard.language;

    public string Line(int number) => texts.Line(number);
    public string Caption(int number) => captions.Line(number);

    public string Text
    {
        get => page.Text;
        set => page.Text = value;
    }

    public void Open()
    {
        if (State.dorvikmode) AddTab("cheats", 211, new DeveloperPage(this).pressCheats);
        AddTab("stats", 1, new StatsPage(this).pressStats);
        AddTab("quests", 3, new Journal(this).pressQuests);
        AddTab("inventory", 4, new Inventory(this).pressInventory);
        game.Screen.Service = page;
        page.Tabs[^1].Press();
    }

    void AddTab(string name, int caption, Action press) => page.Tabs.Add(new Choice(name, Caption(caption), () =>
    {
        page.OpenTab = name;
        ClearEntries();
        press();
    }));

    // ---- What the pages build with

    public void ClearEntries()
    {
        page.Entries.Clear();
        page.Counts.Clear();
        page.Sections.Clear();
        ClearUses();
    }

    void ClearUses()
    {
        page.OpenEntry = null;
        page.Uses.Clear();
    }

    public void AddEntry(string name, int caption, Action press, int count = 1)
    {
        if (count > 1) page.Counts[name] = count;
        page.Entries.Add(new Choice(name, Caption(caption), () =>
        {
            ClearUses();
            page.OpenEntry = name;
            press();
        }));
    }

    /// <summary>Figures under a heading. Without any, the heading is left out as well.</summary>
    public void AddSection(int heading, IEnumerable<Figure> figures)
    {
        Figure[] known = [.. figures];
        if (known.Length > 0) page.Sections.Add(new Section(Line(heading), known));
    }

    /// <summary>An entry that acts at once and has nothing to open.</summary>
    public void AddShortcut(string name, int caption, Action press) => page.Entries.Add(new Choice(name, Caption(caption), press));

    /// <summary>Keeps the picture of a thing that is still there after its use.</summary>
    public void KeepOpen(string entry) => page.OpenEntry = entry;

    public void AddUse(string name, int caption, Action press) => page.Uses.Add(new Choice(name, Caption(caption), press));
}
