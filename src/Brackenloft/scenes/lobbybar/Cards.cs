namespace Brackenloft.Scenes;

// What the screen tells of the tables: a card for each, and which choices lead to work.
public sealed partial class LobbyBar
{
    /// <summary>How often each line has been read in this shift.</summary>
    readonly Dictionary<string, int> read = [];

    /// <summary>
    /// Lines that are read night after night hold several versions, divided by bars. They take turns, and every shift begins with another one.
    /// </summary>
    string InTurn(string line)
    {
        const int Stride = 7; // shares no factor with the usual numbers of versions, so all of them come first some night
        var versions = line.Split('|');
        var turn = read[line] = read.GetValueOrDefault(line) + 1;
        return versions[(gm.total_shifts * Stride + turn - 1) % versions.Length].Trim();
    }

    /// <summary>A text of the bar itself.</summary>
    void Tell(int entry) => game.Screen.Text = $"{texts.Heading(55)}\n{InTurn(texts[entry])}";

    /// <summary>A text that belongs to the table in hand, and says so.</summary>
    void ShowForTable(string text) => game.Screen.Text = $"<h>{Caption(CaptionOfTable + gm.activeTable)}</h>\n{text}";

    void Answer(int caption) => ShowForTable(InTurn(Caption(caption)));

    protected override void Compose()
    {
        texts.AddBare(1, 2, line: 1);
        texts.AddBare(7, 10, line: 3);
        texts.AddBare(12, 58, line: 8);
    }

    public override void Refresh()
    {
        if (game.Screen.Bar == BarLayout.Stacked)
        {
            game.Screen.BarTables = [];
            return;
        }
        game.Screen.BarTables = [.. gm.bar.Select(CardOf)];
        game.Screen.PanelButtons.Add(new Choice("changeButton", Caption(64), game.Wizard.silver_replace));
        var choices = game.Screen.Choices;
        for (var i = 0; i < choices.Count; i++) choices[i] = choices[i] with { IsDim = !IsWorthwhile(choices[i].Name) };
    }

    /// <summary>Whether there is anything to do behind a choice. The others can be pressed all the same.</summary>
    bool IsWorthwhile(string button) => button.Split('_') switch
    {
        ["ans009"] => Array.Exists(gm.bar, NeedsVisit),
        ["ans009", "1" or "2" or "3" or "4"] => NeedsVisit(TableOf(button)),
        ["ans010"] => Array.Exists(gm.bar, HasDrinksToMake),
        ["ans010", "1" or "2" or "3" or "4"] => HasDrinksToMake(TableOf(button)),
        ["ans011"] => Array.Exists(gm.bar, table => IsAllReady(table, table.spdo)),
        ["ans012"] => Array.Exists(gm.bar, table => IsAllReady(table, table.spfo)),
        _ => true,
    };

    BarTable TableOf(string button) => gm.bar[button[^1] - '1'];

    static bool NeedsVisit(BarTable table) =>
        CanOrder(table) || CanOffer(table.drinkstatus) || CanOffer(table.foodstatus) || table.billstatus == 1 || table.guestnumber == Left;

    static bool HasDrinksToMake(BarTable table) => table.drinkstatus == Ordered && !IsAllReady(table, table.spdo);

    // ---- Cards

    TableCard CardOf(BarTable table, int index)
    {
        var name = texts.Line(115 + index);
        var isInHand = gm.activeTable == index + 1;
        if (table.guestnumber == 0) return new(name, 0, "", [texts.Line(56)], 0, IsCalling: false) { IsInHand = isInHand };
        if (table.guestnumber == Left) return new(name, 0, "", [Urgent(texts.Line(65))], 0, IsCalling: true) { IsInHand = isInHand };

        // A single guest has words of their own, further down.
        var isAlone = table.guestnumber == 1;
        var (areDrinksReady, isFoodReady) = (IsAllReady(table, table.spdo), IsAllReady(table, table.spfo));
        string[] lines = [
            texts.Line(56 + table.guestnumber),
            Words.List([Word(65, 26, table.guesttype), Word(67, 26, table.guestlook)], gm.language),
            areDrinksReady ? Urgent(texts.Line(119)) : StatusWord(73, table.drinkstatus),
            isFoodReady ? Urgent(texts.Line(120)) : StatusWord(78, table.foodstatus),
            table.billstatus == 0 ? "" : Urgent(Word(83, 24, table.billstatus)),
            Word(86, 23, 1 + Bands.Pick(table.mood, (171, 4), (121, 3), (81, 2), (41, 1), (0, 0))),
        ];
        var isCalling = areDrinksReady || isFoodReady || table.billstatus != 0 || CanOrder(table)
            || table.drinkstatus is Ordered or Finished || table.foodstatus == Finished;
        return new(name, table.guestnumber, table.bill == 0 ? "" : $"{table.bill} ₽", [.. lines.Where(line => line != "")], (table.mood * 7 + 199) / 200, isCalling)
        {
            IsInHand = isInHand, Look = table.guestlook,
        };

        string Word(int before, int toSingle, int value) => texts.Line(before + value + (isAlone ? toSingle : 0));

        string StatusWord(int before, int status) => status switch
        {
            Nothing => "",
            Calling => Urgent(Word(before, 24, status)),
            _ => Word(before, 24, status),
        };
    }

    static string Urgent(string words) => $"<warn>{words}</warn>";
}
