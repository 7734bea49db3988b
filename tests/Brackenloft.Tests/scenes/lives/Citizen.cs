namespace Brackenloft.Tests.Scenes;

/// <summary>
/// Somebody who lives in the city by its buttons alone: walks, eats, sleeps, works, and decides by what a player sees.
/// Keeps a diary in which everything is told in full the first time.
/// </summary>
public sealed class Citizen(Play play, Transcript diary)
{
    readonly HashSet<(string Place, string Button)> known = [];

    /// <summary>Nothing of everyday life is written down.</summary>
    public bool IsQuiet;

    public gameMaster State => play.State;

    public long Money => State.invMoney + State.cardRub;

    /// <summary>From one street to the next, on foot or by metro.</summary>
    static readonly (int From, int To, string Buttons)[] Ways = [
        (SceneNumber.Hostel, SceneNumber.Vosstaniya, "002a008"), (SceneNumber.Vosstaniya, SceneNumber.Hostel, "00a087"),
        (SceneNumber.Vosstaniya, SceneNumber.Nevsky, "00a089"), (SceneNumber.Nevsky, SceneNumber.Vosstaniya, "Button16"),
        (SceneNumber.Nevsky, SceneNumber.HotelFront, "Button15"), (SceneNumber.HotelFront, SceneNumber.Nevsky, "008a006"),
        (SceneNumber.HotelFront, SceneNumber.Gostinka, "008a027"), (SceneNumber.Gostinka, SceneNumber.HotelFront, "ans162"),
        (SceneNumber.Gostinka, SceneNumber.Sennaya, "ans157"), (SceneNumber.Sennaya, SceneNumber.Gostinka, "008a001"),
        (SceneNumber.Gostinka, SceneNumber.Vasilievsky, "ans163 ans009 ansout"), (SceneNumber.Vasilievsky, SceneNumber.Gostinka, "012a059 ans004 ansout"),
        (SceneNumber.Gostinka, SceneNumber.Parnas, "ans163 ans013 ansout"), (SceneNumber.Parnas, SceneNumber.Gostinka, "016a004 ans004 ansout"),
    ];

    /// <summary>Presses one button after the other. What comes of it is written down when it is new.</summary>
    public Citizen Do(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            if (!IsQuiet && known.Add((play.Screen.Place, button))) diary.Press(play, button);
            else play.Press(button);
            play.CloseDialogs();
        }
        return this;
    }

    /// <summary>Does what reads differently every time.</summary>
    public Citizen Tell(string button)
    {
        diary.Press(play, button);
        play.CloseDialogs();
        return this;
    }

    /// <summary>The first of several that is offered.</summary>
    public Citizen DoFirst(params string[] buttons) => Do(buttons.First(play.Has));

    public void Note(string what) => diary.Note($"{play.Screen.Status.Date}, {play.Screen.Status.Clock}: {what}");

    /// <summary>From street to street. The map is a tree, so there is one way.</summary>
    public Citizen GoTo(int street)
    {
        for (var streets = 0; State.scene != street; streets++)
        {
            Assert.True(streets < 20, $"{play.Screen.Status.Clock}: no way from {State.scene} to {street}, but {play.Text}");
            var way = FindWay(State.scene, street, cameFrom: -1)!;
            foreach (var button in way.Split(' '))
            {
                Do(button);
                GetPastWhoeverAsks();
                if (State.scene != SceneNumber.Metro) break; // somebody has come between
            }
        }
        return this;
    }

    static string? FindWay(int from, int to, int cameFrom)
    {
        foreach (var way in Ways)
        {
            if (way.From != from || way.To == cameFrom) continue;
            if (way.To == to || FindWay(way.To, to, from) != null) return way.Buttons;
        }
        return null;
    }

    /// <summary>On Vosstaniya square somebody may want something: one runs from thugs, pays the patrol, and listens to the old man.</summary>
    void GetPastWhoeverAsks()
    {
        string[] answers = ["gop03", "gop01", "ment01", "bomj02"];
        if (Array.Find(answers, play.Has) is { } answer) Do(answer);
    }

    // ---- The bar of the Silver Palace

    /// <summary>Whether it is time to set off for a shift.</summary>
    public bool IsShiftDue => State.shift_day && State.hour is 7 or 8 || State.shift_night && State.hour is 19 or 20;

    /// <summary>From wherever one is to the till handed in, twelve hours later.</summary>
    public Waiter WorkAtTheBar()
    {
        GoTo(SceneNumber.HotelFront).Do("008a001");
        // Shifts begin at eight, and whoever is early goes round the block
        while (State.scene != SceneNumber.BarShift) Do("008a007", "008a001");
        var waiter = new Waiter(play).WorkTheShift();
        Do("ans019");
        return waiter;
    }

    // ---- Food and a bed in the first weeks

    /// <summary>The Mainland feast at Burgerholm, once one is hungry enough for it.</summary>
    public void EatOut()
    {
        if (State.parHunger < 1300 && State.invMoney > 700) GoTo(SceneNumber.Nevsky).Do("Button18", "Button29", "Button30");
    }

    /// <summary>Until the next shift, or the next morning.</summary>
    public void SleepAtHostel()
    {
        EatOut();
        GoTo(SceneNumber.Hostel);
        if (State.parTeremokDays < Clock.Day)
        {
            Do("002a003");
            if (Money > 9000) DoFirst("002a006", "002a028");
            else if (Money > 3300) DoFirst("002a005", "002a027");
            else DoFirst("002a004", "002a026");
            Do("002a007");
        }
        var wake = State switch
        {
            { salary: > 0, weekend: false, hour: 7 or 8 } => "002a019",
            { shift_night: true, hour: < 19 } => "002a017",
            _ => "002a016",
        };
        Do("002a011", "002a015", wake, "002a023", "002a022");
        EatOut();
    }

    // ---- The rented flat on Vasilievsky island

    /// <summary>Cooks, and sleeps until the next shift or the next morning.</summary>
    public void SleepOnTheIsland()
    {
        GoTo(SceneNumber.Vasilievsky);
        if (State.holodosVaska + State.paketProduktov < 3000 && Money > 3000) Do("012a005", "012a046", "012a048", "012a047");
        Do("012a004");
        Cook();
        Do("012a017", "012a024", State is { shift_night: true, hour: < 19 } ? "012a029" : "012a028", "012a032", "012a040");
        Cook();
        Do("012a019");
    }

    /// <summary>From the hall to the stove and back.</summary>
    void Cook()
    {
        if (State.parHunger >= 1000) return;
        Do("012a016", "012a020");
        while (State.parHunger < 1000 && State.holodosVaska >= Groceries.Meal) Do("012a021", "012a022").DoFirst("012a043", "012a042");
        Do("012a040");
    }
}
