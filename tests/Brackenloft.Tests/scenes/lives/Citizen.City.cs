namespace Brackenloft.Tests.Scenes;

// What one does every day: walk, eat, sleep, work.
public partial class Citizen
{
    /// <summary>Short ways on foot. All others are taken by metro, unless it is closed.</summary>
    static readonly (int From, int To, string Button)[] Walks = [
        (SceneNumber.Hostel, SceneNumber.Vosstaniya, "002a008"), (SceneNumber.Vosstaniya, SceneNumber.Hostel, "00a087"),
        (SceneNumber.Vosstaniya, SceneNumber.Nevsky, "00a089"), (SceneNumber.Nevsky, SceneNumber.Vosstaniya, "Button16"),
        (SceneNumber.Nevsky, SceneNumber.HotelFront, "Button15"), (SceneNumber.HotelFront, SceneNumber.Nevsky, "008a006"),
        (SceneNumber.HotelFront, SceneNumber.Gostinka, "008a027"), (SceneNumber.Gostinka, SceneNumber.HotelFront, "ans162"),
        (SceneNumber.Gostinka, SceneNumber.Sennaya, "ans157"), (SceneNumber.Sennaya, SceneNumber.Gostinka, "008a001"),
        (SceneNumber.Vosstaniya, SceneNumber.Ligovsky, "00a086"), (SceneNumber.Ligovsky, SceneNumber.Vosstaniya, "111"),
        (SceneNumber.Ligovsky, SceneNumber.Obvodniy, "106"), (SceneNumber.Obvodniy, SceneNumber.Ligovsky, "009a002"),
    ];

    /// <summary>The metro's entrances, in the order of its stations.</summary>
    static readonly string[] Entrances = ["00a088", "112", "ans157", "ans163", "008a006", "009a017", "016a068", "ans013", "012a059", "ans004", "014a006", "015a003", "016a004"];

    /// <summary>From street to street, by as few others as possible.</summary>
    public Citizen GoTo(int street)
    {
        while (State.scene != street) Do(FindWay(street) ?? throw new InvalidOperationException($"{Play.Screen.Status.Clock}: no way from {State.scene} to {street}"));
        return this;
    }

    string? FindWay(int street)
    {
        var reached = new HashSet<int> { State.scene };
        var ends = new Queue<(int Street, string? Begin)>([(State.scene, null)]);
        while (ends.TryDequeue(out var end))
        {
            if (end.Street == street) return end.Begin;
            foreach (var (to, buttons) in WaysFrom(end.Street))
            {
                if (reached.Add(to)) ends.Enqueue((to, end.Begin ?? buttons));
            }
        }
        return null;
    }

    IEnumerable<(int To, string Buttons)> WaysFrom(int street)
    {
        foreach (var walk in Walks.Where(walk => walk.From == street)) yield return (walk.To, walk.Button);
        var station = MetroStation.Under(street);
        if (station < 1 || station > MetroStation.Count || State.hour < 6) yield break;
        for (var other = 1; other <= MetroStation.Count; other++)
        {
            if (other != station) yield return (SceneNumber.FirstMetroStreet + other - 1, $"{Entrances[station - 1]} ans{other:000} ansout");
        }
    }

    // ---- The bar of the Silver Palace

    /// <summary>From the first morning in the city, or any later one, to the job: a telephone call, an interview, three hours of showing what one can do.</summary>
    public Citizen ApplyAtTheSilverPalace() =>
        Do("008a001 008a009 008a010 008a011 008a012 008a016 008a020 008a021 008a022");

    /// <summary>Whether it is time to set off for a shift.</summary>
    public bool IsShiftDue => State.shift_day && State.hour is 7 or 8 || State.shift_night && State.hour is 19 or 20;

    /// <summary>From wherever one is to the till handed in, twelve hours later.</summary>
    /// <returns>Nobody, if something on the way has made it too late.</returns>
    public Waiter? WorkAtTheBar()
    {
        GoTo(SceneNumber.HotelFront).Do("008a001");
        // Shifts begin at eight, and whoever is early goes round the block
        while (State.scene != SceneNumber.BarShift)
        {
            Do("008a007");
            if (!IsShiftDue) return null;
            Do("008a001");
        }
        var waiter = new Waiter(Play).WorkTheShift();
        Do("ans019");
        return waiter;
    }

    public bool AreWagesDue => State.salary > 0 && !State.weekend && State.hour is >= 9 and < 16;

    public void FetchWages() => GoTo(SceneNumber.HotelFront).Do("008a001 008a038 008a007");

    // ---- Food and a bed in the first weeks

    /// <summary>At Burgerholm, once one is hungry enough: the Mainland feast, or lunch for those who count their money.</summary>
    public void EatOut(int enough = 1000)
    {
        if (State.parHunger < enough && State.invMoney > 350) GoTo(SceneNumber.Nevsky).Do($"Button18 {(State.invMoney > 700 ? "Button29" : "Button28")} Button30");
    }

    /// <summary>A few chapters, and to bed until the next shift or the next morning, or later after a long night.</summary>
    public void SleepAtHostel(int chapters = 0)
    {
        const int Rested = 1000, DayPrice = 900;
        EatOut();
        if (State.parTeremokDays < Clock.Day && State.invMoney < DayPrice)
        {
            SleepAtShelter();
            return;
        }
        GoTo(SceneNumber.Hostel);
        if (State.parTeremokDays < Clock.Day)
        {
            Do("002a003");
            Do(Offered(Money > 9000 ? "002a006 002a028" : Money > 3300 ? "002a005 002a027" : "002a004 002a026")).Do("002a007");
        }
        Do("002a011");
        if (chapters > 0) Do($"002a020 002a024*{chapters} 002a023");
        var wake = State switch
        {
            { salary: > 0, weekend: false, hour: 7 or 8 } => "002a019",
            { shift_night: true, hour: < 19 } => "002a017",
            _ => "002a016",
        };
        Do("002a015 " + wake).Until(() => State.parEnergy >= Rested, "002a018").Do("002a023 002a022");
        EatOut();
    }

    /// <summary>Soup and sleep for nothing, until early in the morning or in the evening.</summary>
    void SleepAtShelter() =>
        GoTo(SceneNumber.Ligovsky).Do("107 113 114").Until(() => State.hour is >= 4 and < 8 or >= 16 and < 20, "114").Do("113 116");

    // ---- The rented flat on Vasilievsky island

    /// <summary>Cooks, and sleeps until the next shift or the next morning.</summary>
    public void SleepOnTheIsland()
    {
        GoTo(SceneNumber.Vasilievsky);
        if (State.holodosVaska + State.paketProduktov < 3000 && Money > 3000) Do("012a005 012a046 012a048 012a047");
        Do("012a004");
        Cook();
        Do("012a017 012a024").Do(State is { shift_night: true, hour: < 19 } ? "012a029" : "012a028").Do("012a032 012a040");
        Cook();
        Do("012a019");
    }

    /// <summary>From the hall to the stove and back.</summary>
    void Cook()
    {
        if (State.parHunger >= 1000) return;
        Do("012a016 012a020");
        while (State.parHunger < 1000 && State.holodosVaska >= Groceries.Meal)
        {
            Do("012a021 012a022");
            Do(Offered("012a043 012a042"));
        }
        Do("012a040");
    }
}
