namespace Brackenloft;

/// <summary>Something the player can press. Names stay the same in every language; several buttons may share one.</summary>
public sealed record Choice(string Name, string Caption, Action Press)
{
    /// <summary>A quiet word beside the caption.</summary>
    public string Note { get; init; } = "";
    /// <summary>There is nothing behind it yet.</summary>
    public bool IsDim { get; init; }
    /// <summary>The digit that it enters, on a keypad: the key of that digit presses it, wherever it stands.</summary>
    public int? Digit { get; init; }
    /// <summary>The digits that it turns up. Their keys need not wait for that.</summary>
    public IReadOnlyList<Choice> Behind { get; init; } = [];
    /// <summary>Set for a valve: its handle lies along the pipe when open, across it when shut.</summary>
    public bool? IsOpen { get; init; }
}

/// <summary>
/// What the player sees, as plain data: scenes and panels write it, the window draws it, tests read it.
/// Texts may hold <c>&lt;h&gt;heading&lt;/h&gt;</c>, <c>&lt;b&gt;bold&lt;/b&gt;</c> and the colours <c>&lt;good&gt;</c>, <c>&lt;warn&gt;</c>, <c>&lt;bad&gt;</c>, <c>&lt;quiet&gt;</c>, <c>&lt;faint&gt;</c>.
/// </summary>
public sealed class Screen
{
    public string Text = "";
    /// <summary>The record of a game in progress. It stays below the text, whatever that says.</summary>
    public readonly List<string> Log = [];
    public readonly List<Choice> Choices = [];
    public Portrait? Portrait;
    /// <summary>A fight goes on, also while no enemy is in sight.</summary>
    public bool IsFight;

    /// <summary>Which picture stands behind everything.</summary>
    public string Place = "menu";
    /// <summary>Particles a second while the player is outdoors: rain up to 9,999, snow up to 1,999.</summary>
    public int Rain, Snow;

    public Status Status = Status.Empty;
    public readonly List<Choice> PanelButtons = [];
    public ServicePage? Service;
    public CityPlan? Map;
    public BarLayout Bar;
    /// <summary>The task in hand during a mission, as the last line of the status panel.</summary>
    public string Mission = "";
    /// <summary>The text is a page of figures, to be read from its top.</summary>
    public bool IsReport;
    /// <summary>A report's table, under its text.</summary>
    public Table? Table;
    /// <summary>Fields to press, above text and choices.</summary>
    public Board? Board;
    /// <summary>The storey around the player, in the place of a portrait.</summary>
    public FloorPlan? Plan;
    /// <summary>The four tables of the lobby bar, while a shift lasts.</summary>
    public IReadOnlyList<TableCard> BarTables = [];

    /// <summary>The main menu's own page; nothing else shows while it is there.</summary>
    public TitlePage? Title;
    /// <summary>Panels over the picture. Only the last one can be pressed.</summary>
    public readonly List<Dialog> Dialogs = [];

    /// <summary>Takes away what belongs to one scene. Place, weather and status go on until the next one has set its own.</summary>
    public void Clear() => TakeOver(new Screen { Place = Place, Rain = Rain, Snow = Snow, Status = Status });

    /// <summary>Shows what another screen shows.</summary>
    public void TakeOver(Screen other)
    {
        (Text, Portrait, IsFight, Place, Rain, Snow, Status) = (other.Text, other.Portrait, other.IsFight, other.Place, other.Rain, other.Snow, other.Status);
        (Service, Map, Bar, Mission, IsReport, Table, Board, Plan, BarTables, Title) =
            (other.Service, other.Map, other.Bar, other.Mission, other.IsReport, other.Table, other.Board, other.Plan, other.BarTables, other.Title);
        Refill(Log, other.Log);
        Refill(Choices, other.Choices);
        Refill(PanelButtons, other.PanelButtons);
        Refill(Dialogs, other.Dialogs);
    }

    static void Refill<T>(List<T> list, List<T> content)
    {
        list.Clear();
        list.AddRange(content);
    }

    /// <summary>The first button of that name among those that can be pressed.</summary>
    /// <exception cref="ArgumentException">There is none.</exception>
    public Choice Find(string name) => Pressable.FirstOrDefault(choice => choice.Name == name)
        ?? throw new ArgumentException($"no button {name} among {string.Join(", ", Pressable.Select(choice => choice.Name))}");

    /// <summary>Everything that can be pressed right now. An open panel's own button comes before a tab of the same name.</summary>
    public IEnumerable<Choice> Pressable
    {
        get
        {
            if (Dialogs.Count > 0) return Dialogs[^1].Pressable;
            if (Title != null) return Title.Pressable;
            if (Service != null) return [.. PanelButtons, .. Service.Pressable];
            if (Map != null) return PanelButtons;
            return [
                .. Choices, .. Choices.SelectMany(choice => choice.Behind), .. Table?.Rows.Select(row => row.Press).OfType<Choice>() ?? [],
                .. Board?.Pressable ?? [], .. PanelButtons,
            ];
        }
    }
}

/// <summary>Who looks at the player. An enemy's frame carries health, 0 to 1.</summary>
public sealed record Portrait(string Id, bool IsEnemy = false, double Health = 1);

/// <summary>Where text and choices of the lobby bar stand: one above the other, or side by side under the tables.</summary>
public enum BarLayout { None, Stacked, ChoicesLeft, ChoicesRight }

/// <summary>A condition as a word, with seven little windows: lit ones tell how well the player is, or how drunk.</summary>
public sealed record Condition(string Word, int Lit, bool IsBad);

public sealed record Figure(string Label, string Value);

/// <summary>Figures under a heading.</summary>
public sealed record Section(string Heading, IReadOnlyList<Figure> Figures);

/// <summary>The status panel from top to bottom.</summary>
public sealed record Status(
    string Clock, string Temperature, string Date, IReadOnlyList<Condition> Conditions, IReadOnlyList<string> Stays,
    IReadOnlyList<Figure> Figures, IReadOnlyList<string> Notes, int Hour, int Minute, bool IsOutside)
{
    public static readonly Status Empty = new("", "", "", [], [], [], [], 12, 0, true);
}

/// <summary>The panel of things, figures and quests: tabs and entries at the left, the open entry at the right.</summary>
public sealed class ServicePage
{
    public string Text = "";
    /// <summary>Name of the open tab and of the open entry; the entry's name also chooses its poster.</summary>
    public string? OpenTab, OpenEntry;
    public readonly List<Choice> Tabs = [], Entries = [], Uses = [];
    /// <summary>How many there are of an entry's thing, by the entry's name, where it is more than one.</summary>
    public readonly Dictionary<string, int> Counts = [];
    /// <summary>Figures below the text, on a page without entries.</summary>
    public readonly List<Section> Sections = [];

    public IEnumerable<Choice> Pressable => [.. Tabs, .. Entries, .. Uses];
}

/// <summary>The drawn plan of the city.</summary>
/// <param name="Names">The thirteen metro stations, then Nevsky prospect, the hostel and the Silver Palace.</param>
/// <param name="Here">The number of the place where the player is, counted from 1, if it is one of these.</param>
public sealed record CityPlan(IReadOnlyList<string> Names, int? Here);

public sealed class TitlePage
{
    public required string Name, Tagline;
    /// <summary>The four tall panes: new game, load, help, exit.</summary>
    public required IReadOnlyList<Choice> Panes;
    public required IReadOnlyList<Choice> Languages;
    public required int Language;
    public Choice? Community;

    public IEnumerable<Choice> Pressable => Community == null ? [.. Panes, .. Languages] : [.. Panes, .. Languages, Community];
}

/// <summary>A setting that moves in steps: its label and value, then minus, plus and default.</summary>
public sealed record Stepper(string Label, string Value, Choice Minus, Choice Plus, Choice Default);

/// <summary>A panel in the middle: the in-game menu, a slot list, a question, a message, an advert.</summary>
public sealed class Dialog
{
    /// <summary>What it is, for whoever looks for it: "menu", "save", "load", "question", "message", "help", "advert".</summary>
    public required string Name;
    public string Text = "";
    /// <summary>Save slots with their descriptions of up to three lines.</summary>
    public IReadOnlyList<Choice> Slots = [];
    public IReadOnlyList<Choice> Buttons = [];
    public IReadOnlyList<Stepper> Steppers = [];
    /// <summary>The venue on an advert's poster, and the seconds until it has been seen.</summary>
    public string? Poster;
    public double SecondsLeft;
    /// <summary>What Escape does, if anything.</summary>
    public Choice? Cancel;

    public IEnumerable<Choice> Pressable => [.. Slots, .. Buttons, .. Steppers.SelectMany(stepper => new[] { stepper.Minus, stepper.Plus, stepper.Default })];
}
