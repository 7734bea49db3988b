namespace Brackenloft.Scenes;

// What the screen tells of the tables: a card for each, and which choices lead to work.
public sealed partial class LobbyBar
{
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
        for (var i = 0; i < choices.Count; i++)
        {
            // The keyboard's focus stays on a choice that remains the same.
            var isDim = !IsWorthwhile(choices[i].Name);
            if (choices[i].IsDim != isDim) choices[i] = choices[i] with { IsDim = isDim };
        }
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
        CanOrder(table) || CanOffer(table.drinkstatus) || CanOffer(table.foodstatus) || WantsToPay(table) || table.guestnumber == Left;

    static bool HasDrinksToMake(BarTable table) => table.drinkstatus == Ordered && !IsAllReady(table, table.spdo);

    // ---- Cards

    TableCard CardOf(BarTable table, int index)
    {
        // Every word for a mood has lit windows of its own.
        var mood = Bands.Pick(table.mood, (171, 7), (146, 6), (121, 5), (81, 4), (61, 3), (41, 2), (1, 1), (0, 0));
        var bill = table.bill == 0 ? "" : Money(table.bill);
        return new(texts.Line(115 + index), IsTaken(table) ? table.guestnumber : 0, bill, LinesOf(table), mood, IsCalling(table))
        {
            Look = table.guestlook, HasGlasses = table.guestnumber == Left || table.drinkstatus >= Served, IsInHand = gm.activeTable == index + 1,
        };
    }

    /// <summary>How things stand at a table.</summary>
    string[] LinesOf(BarTable table) => table.guestnumber switch
    {
        0 => [texts.Line(56)],
        Left => [Urgent(texts.Line(65))],
        _ => [.. Describe(table).Where(line => line != "")],
    };

    /// <summary>Whether the next thing that happens at a table is up to the player.</summary>
    static bool IsCalling(BarTable table) =>
        table.guestnumber == Left || WantsToPay(table) || IsAllReady(table, table.spfo)
        || table.drinkstatus is Calling or Ordered or Finished || table.foodstatus is Calling or Finished;

    /// <summary>Who they are, what they wait for, how they feel.</summary>
    string[] Describe(BarTable table)
    {
        return [
            texts.Line(56 + table.guestnumber),
            Words.List([Word(65, table.guesttype, 26), Word(67, table.guestlook, 26)], gm.language),
            IsAllReady(table, table.spdo) ? Urgent(texts.Line(119)) : Progress(73, table.drinkstatus, isOurs: true),
            IsAllReady(table, table.spfo) ? Urgent(texts.Line(120)) : Progress(78, table.foodstatus, isOurs: false),
            WantsToPay(table) ? Urgent(Word(83, 1, 24)) : "",
            Word(86, Bands.Pick(table.mood, (171, 5), (121, 4), (81, 3), (41, 2), (0, 1)), 23),
        ];

        // A single guest has words of their own, so many lines further down.
        string Word(int before, int value, int toSingle) => texts.Line(before + value + (table.guestnumber == 1 ? toSingle : 0));

        // Ordered drinks are ours to make; the food is the kitchen's.
        string Progress(int before, int status, bool isOurs)
        {
            if (status == Nothing) return "";
            var words = Word(before, status, 24);
            return status is Calling or Finished || status == Ordered && isOurs ? Urgent(words) : words;
        }
    }

    /// <summary>Something that waits for the player, and is lit.</summary>
    static string Urgent(string words) => $"<warn>{words}</warn>";
}
