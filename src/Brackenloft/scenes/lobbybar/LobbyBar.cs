namespace Brackenloft.Scenes;

/// <summary>
/// The Silver Palace's lobby bar: twelve hours as waiter and bartender of four tables. Every action that takes time moves
/// the tables on; a shift that is broken off or loaded is lost.
/// </summary>
public sealed partial class LobbyBar(Game game) : SceneFrame(game, SceneNumber.BarShift, "lobbybar")
{
    const int StaffMeals = 3, Coffee = 30, CaptionOfTable = 9;

    /// <summary>Nobody faints here: who has no strength left is taken to hospital.</summary>
    protected override StandUp? Fall => null;

    protected override bool IsSavedOnArrival => false;

    public override int? LeaveQuestion => IsOffered(press_sp001) ? null : Message.LeaveShift;

    protected override string NameOf(int button) => $"ans{button:000}";

    /// <summary>The first nine captions have the numbers of their buttons, those of a waiter's work come after the tables'.</summary>
    protected override int CaptionOf(int button) => button <= 9 ? button : button + 6;

    protected override void Open(bool isArrival)
    {
        game.Adverts.Load(Placement);
        EndShift();
        FirstPage();
        Tell(1);
        if (gm.total_shifts == 0) AppendLine(texts.Line(121)); // the manager explains the work
    }

    protected override void FirstPage()
    {
        Place("lobbybar");
        game.Wizard.silver_design_0();
        Menu(press_sp001, press_sp_auto);
    }

    /// <summary>What a waiter can do next. Guests can only be waited for while there are none.</summary>
    void WaiterMenu()
    {
        var hasOrderedDrinks = Array.Exists(gm.bar, table => table.drinkstatus == Ordered);
        Menu(
            IsEmpty ? press_sp002 : press_sp009,
            hasOrderedDrinks ? press_sp010 : null,
            hasOrderedDrinks ? press_sp011 : null,
            Array.Exists(gm.bar, table => table.foodstatus >= Ordered) ? press_sp012 : null,
            press_sp003,
            press_sp018);
    }

    bool IsEmpty => Array.TrueForAll(gm.bar, table => table.guestnumber == 0);

    /// <summary>Look around for guests, or go on waiting.</summary>
    void press_sp002()
    {
        Spend(10);
        SeatGuests(chance: 30);
        if (!IsEmpty) WaiterMenu();
        shiftControl();
    }

    /// <summary>Back to the waiter's choices.</summary>
    [Button("ans009_back", 15)]
    void press_sp009_back()
    {
        gm.activeTable = 0;
        WaiterMenu();
    }

    /// <summary>The same from the counter and the kitchen hatch, where the button is called after the way there.</summary>
    void OfferWayBack(string button) => Offer(button + "_back", 15, press_sp009_back);

    /// <summary>A button for each table that has something to be done, and one back.</summary>
    void TableMenu(string button, Predicate<BarTable> isListed, Action<int> choose)
    {
        Menu();
        for (var number = 1; number <= gm.bar.Length; number++)
        {
            var table = number;
            if (isListed(gm.bar[table - 1])) Offer($"{button}_{table}", CaptionOfTable + table, () => choose(table));
        }
        OfferWayBack(button);
    }

    // ---- A quiet moment

    /// <summary>What else there is to do behind a counter.</summary>
    void press_sp003()
    {
        Menu(press_sp004, gm.dinners < StaffMeals ? press_sp005 : null, gm.lobbyTips >= Coffee ? press_sp006 : null, press_sp008, press_sp009_back);
        Tell(7);
    }

    /// <summary>Stock and tidy the bar.</summary>
    void press_sp004() => Pause(8, () => gm.barReadiness += Roll(5, 14) + gm.skillBar / 5);

    /// <summary>Eat with the staff.</summary>
    void press_sp005() => Pause(9, () =>
    {
        gm.Feel(hunger: 240);
        gm.dinners += 1;
    });

    /// <summary>Drink a coffee out of the tips.</summary>
    [Button(Price = Coffee)]
    void press_sp006() => Pause(10, () =>
    {
        gm.lobbyTips -= Coffee;
        gm.Feel(energy: 30);
    });

    /// <summary>Talk to whoever is there.</summary>
    void press_sp008() => Pause(12, () => AppendLine(InTurn(texts[12 + Roll(1, 10)])));

    void Pause(int entry, Action effect)
    {
        Spend(10);
        Tell(entry);
        effect();
        WaiterMenu();
        shiftControl();
    }

    // ---- Texts

    protected override int FirstTurn => gm.total_shifts;

    /// <summary>A text of the bar itself.</summary>
    void Tell(int entry) => game.Screen.Text = $"{texts.Heading(55)}\n{InTurn(texts[entry])}";

    /// <summary>A text that belongs to the table in hand, and says so.</summary>
    void ShowForTable(string text) => game.Screen.Text = $"<h>{Caption(CaptionOfTable + gm.activeTable)}</h>\n{text}";

    void Answer(int caption) => ShowForTable(InTurn(Caption(caption)));

    protected override void Compose()
    {
        texts.AddBare(1, 2, line: 1);
        texts.AddBare(7, 11, line: 3);
        texts.AddBare(12, 58, line: 8);
    }
}
