/*
 * Measures how fast the game starts, answers presses, draws and saves, and prints each result as a
 * table row. Every entry in the group table calls one or more measuring functions and passes their
 * figures to Row. Run starts the real program as a child process; the other functions build a game
 * in this process and drive it through a window, through an off-screen surface or, for the hotel
 * replay, with no picture at all. Logs, preferences and saves share one temporary folder.
 * Preparation is kept outside the timed delegates, so a figure covers only the work its row names.
 */
using System.Diagnostics;
using Brackenloft;
using Brackenloft.Desktop;
using Brackenloft.Desktop.Files;
using Brackenloft.Desktop.View;
using Brackenloft.Hotels;
using Brackenloft.Scenes;
using Brackenloft.Tests;
using Brackenloft.Tests.Hotels;
using SDL;
using SkiaSharp;

// What a player would feel, as medians. Run by hand: dotnet run -c Release --project bench/Brackenloft.Bench [group ...]
const int Presses = 3_600; // an hour of play
// 3,600 presses at 40 a place make 90 journeys; TravelOn wraps round when it runs out of places.
const int PressesInOnePlace = 40;
// Run hands this folder to the child process as --data, while the functions in this process open
// their log, preferences and saves in it directly.
var folder = Directory.CreateTempSubdirectory("brackenloft-bench").FullName;
// The dictionary keeps the written order, so a run without arguments prints its rows in that
// order. A name that isn't a key throws.
var groups = new OrderedDictionary<string, Action>
{
    ["start"] = () =>
    {
        // ToArray finishes all nine starts, one after another, before the median is taken.
        var starts = Enumerable.Range(0, 9).Select(_ => Run(seconds: 2)).ToArray();
        Row("program start to first picture", $"{Median([.. starts.Select(run => run.FirstPicture)]):0} ms");
        Row("idle window, share of one core", $"{Run(seconds: 20).Share:0.0} %");
    },
    ["memory"] = () => Row($"memory after an hour of play, {Presses:N0} presses in all places", $"{MegabytesAfterPlay():0} MB"),
    ["presses"] = () => InBothSizes(size => Row($"a press to the new picture, {SizeOf(size)}", $"{PressToPicture(size):0.0} ms")),
    ["map"] = () => InBothSizes(size =>
    {
        var (first, later) = MapToPicture(size);
        Row($"the city map, opened for the first time, {SizeOf(size)}", $"{first:0} ms");
        Row($"the city map, opened again in another place, {SizeOf(size)}", $"{later:0} ms");
    }),
    ["rain"] = () => InBothSizes(size => Row($"a downpour on Nevsky, share of one core, {SizeOf(size)}", $"{ShareInRain(size):0.0} %")),
    ["pages"] = () =>
    {
        var (page, slowest, save) = Play();
        Row($"the slowest page of the city, after its press ({page})", $"{slowest:0.0} ms");
        Row("the slowest page of the Dolphin's office, after its press", $"{SlowestReport():0.0} ms");
        Row("one save: serialise, encrypt, write, flush", $"{save:0.0} ms");
    },
    ["hotel"] = () =>
    {
        Row("a month away from a full hotel, replayed", $"{Absence(days: 30):0} ms");
        Row("a year away from it", $"{Absence(days: 365):0} ms");
    },
};
try
{
    foreach (var name in args.Length > 0 ? args : [.. groups.Keys]) groups[name]();
    Console.WriteLine($"\n{Environment.ProcessorCount} cores, {DateTime.Now:yyyy-MM-dd}");
}
finally
{
    // Runs even when a group throws. By then the measuring functions have disposed their log
    // files, which an open handle could otherwise keep from being deleted.
    Directory.Delete(folder, recursive: true);
}

static void Row(string what, string figure) => Console.WriteLine($"| {what} | {figure} |");

static string SizeOf(SKSizeI window) => $"{window.Width} x {window.Height}";

static void InBothSizes(Action<SKSizeI> measure)
{
    measure(new SKSizeI(1280, 800));
    measure(new SKSizeI(2560, 1440));
}

// Takes the upper middle value and averages nothing: nine values give the fifth smallest, 120 give
// the 61st. An empty array throws.
static double Median(double[] values) => values.Order().ElementAt(values.Length / 2);

// The whole program in its window, resting at the main menu
(double FirstPicture, double Share) Run(double seconds)
{
    var program = Path.Combine(AppContext.BaseDirectory, "Brackenloft.Desktop.dll");
    using var process = Process.Start("dotnet", [program, "--data", folder, "--size", "1280x800"]);
    // Leaves the start-up work out of the processor share, which is counted only from the next
    // line on.
    Thread.Sleep(2000);
    var before = process.TotalProcessorTime;
    Thread.Sleep(TimeSpan.FromSeconds(seconds));
    // Process caches what it has read; without this the second reading could repeat the first.
    process.Refresh();
    // One second of processor time within 20 seconds gives 5 %. Work on several threads can add up
    // to more than 100 %.
    var share = (process.TotalProcessorTime - before).TotalSeconds / seconds * 100;
    process.Kill();
    // Kill returns before the process is gone. The next start needs the folder released, or the
    // program would end at once because another copy holds it.
    process.WaitForExit();
    var line = File.ReadLines(Path.Combine(folder, "log.txt")).First(line => line.Contains("First picture"));
    // The figure is the last word but one: a line ending in "412 ms" gives 412.
    return (double.Parse(line.Split(' ')[^2]), share);
}

// The same window in this process, so that nothing has to steer it from outside
double MegabytesAfterPlay()
{
    using var log = new LogFile(Path.Combine(folder, "log.txt"));
    var platform = new Platform(log);
    var game = NewGame(log, platform);
    using var window = Open(game, platform, log, new SKSizeI(1280, 800));
    var random = new Random(1);
    for (var i = 0; i < Presses; i++)
    {
        // True at press 0 as well, so play begins in the first place of the list and not on the
        // opening page.
        if (i % PressesInOnePlace == 0) TravelOn(game, i / PressesInOnePlace, random);
        Choose(game, random);
        // Time enough for most of the pictures behind the pages, which are drawn beside the game
        for (var watch = Stopwatch.StartNew(); watch.ElapsedMilliseconds < 40;)
        {
            // Pushed before each turn, so that Turn handles an event and doesn't wait for a frame.
            // With at least 40 ms for each press, the whole run takes no less than 144 seconds.
            WakeWindow();
            window.Turn();
            Thread.Sleep(5);
        }
    }
    // Counts the whole process, this bench included, in millions of bytes.
    return Environment.WorkingSet / 1e6;
}

// From the press to the display, everything at rest before it
double PressToPicture(SKSizeI size)
{
    const int Journeys = 40, PressesEach = 3;
    using var log = new LogFile(Path.Combine(folder, "log.txt"));
    var platform = new Platform(log);
    var game = NewGame(log, platform);
    using var window = Open(game, platform, log, size);
    var random = new Random(3);
    return Median([.. Enumerable.Range(0, Journeys * PressesEach).Select(i =>
    {
        // Travelling happens before ToPicture starts its clock, so the 120 timings hold presses
        // only, three in each of 40 places.
        if (i % PressesEach == 0) TravelOn(game, i / PressesEach, random);
        return ToPicture(window, () => Choose(game, random));
    })]);
}

(double First, double Later) MapToPicture(SKSizeI size)
{
    using var log = new LogFile(Path.Combine(folder, "log.txt"));
    var platform = new Platform(log);
    var game = NewGame(log, platform);
    (double First, double Later)[] openings = [.. Enumerable.Range(0, 9).Select(_ =>
    {
        // A new window for each of the nine rounds makes the first opening a first one again; the
        // game itself is kept.
        using var window = Open(game, platform, log, size); // it has drawn no map yet
        // The tuple is evaluated from left to right, so Nevsky gets the window's first map and
        // HotelFront its second.
        return (OpenIn(window, SceneTable.Nevsky), OpenIn(window, SceneTable.HotelFront));
    })];
    return (Median([.. openings.Select(opening => opening.First)]), Median([.. openings.Select(opening => opening.Later)]));

    double OpenIn(GameWindow window, string place)
    {
        game.State.cityMap = true;
        game.Go(place);
        // The move to the new place is finished here, and ToPicture times nothing but the press on
        // the map.
        game.Step(0);
        return ToPicture(window, () => game.Press("map"));
    }
}

double ShareInRain(SKSizeI size)
{
    using var log = new LogFile(Path.Combine(folder, "log.txt"));
    var platform = new Platform(log);
    var game = NewGame(log, platform);
    game.Go(SceneTable.Nevsky);
    game.Step(0);
    (game.Screen.Rain, game.Screen.Snow) = (9999, 0);
    using var window = Open(game, platform, log, size);
    // Lets the window finish its opening work before the processor time is read.
    window.Settle();
    var (watch, before) = (Stopwatch.StartNew(), Environment.CpuUsage.TotalTime);
    while (watch.Elapsed.TotalSeconds < 10) window.Turn();
    // Divides by the time that really passed, since the last turn may end a little after ten
    // seconds. 1.5 seconds of work in 10 give 15 %.
    return (Environment.CpuUsage.TotalTime - before) / watch.Elapsed * 100;
}

// The window reads its own Preferences from the same file that NewGame uses for the game.
GameWindow Open(Game game, Platform platform, LogFile log, SKSizeI size) =>
    new(game, platform, new Preferences(Path.Combine(folder, "preferences.json"), log), size);

static double ToPicture(GameWindow window, Action press)
{
    // Must stay outside the timing, or work left over from the previous page would be charged to
    // this press.
    window.Settle();
    return Time(() =>
    {
        press();
        WakeWindow();
        window.Turn();
    });
}

(string Page, double Slowest, double Save) Play()
{
    using var log = new LogFile(Path.Combine(folder, "log.txt"));
    var game = NewGame(log, new Platform(log));
    using var view = new GameView(game, () => { });
    using var surface = SKSurface.Create(new SKImageInfo(1280, 800));
    view.Resize(new SKSizeI(1280, 800), 1);

    // A text seen before is remembered as it was set, so only new ones count.
    HashSet<string> seen = [];
    List<(string Page, double Taken)> presses = [];
    var random = new Random(2);
    for (var i = 0; i < Presses; i++)
    {
        if (i % PressesInOnePlace == 0) TravelOn(game, i / PressesInOnePlace, random);
        // Covers handling the press, advancing the view and painting it off screen; no window or
        // display takes part.
        var taken = Time(() =>
        {
            Choose(game, random);
            view.Advance(.001);
            view.Paint(surface.Canvas);
        });
        var screen = game.Screen;
        // Read after the press, so the time goes to the page that was opened. A map gets the press
        // number as its text and therefore counts each time, while other pages count only when
        // their text is new.
        var (page, text) = screen switch
        {
            { Map: not null } => ("map", $"{i}"),
            { Service: { } service } => ("things, figures and quests", service.Text),
            _ => ($"{screen.Place}: {screen.Text.Split('\n')[0]}", screen.Text),
        };
        if (seen.Add(text)) presses.Add((page, taken));
    }
    // A page needs five timings to compete, so that a single slow moment can't win. If no page has
    // five, MaxBy throws.
    var slowest = presses.GroupBy(press => press.Page, press => press.Taken).Where(page => page.Count() >= 5)
        .Select(page => (page.Key, Median([.. page]))).MaxBy(page => page.Item2);
    double[] saves = [.. Enumerable.Range(0, 100).Select(_ => Time(() => game.SavePlayer()))];
    return (slowest.Key, slowest.Item2, Median(saves));
}

// Every page of the office, in twenty large hotels with other figures and names
double SlowestReport()
{
    using var log = new LogFile(Path.Combine(folder, "log.txt"));
    var game = NewGame(log, new Platform(log));
    using var view = new GameView(game, () => { });
    using var surface = SKSurface.Create(new SKImageInfo(1280, 800));
    view.Resize(new SKSizeI(1280, 800), 1);
    var times = new Dictionary<string, List<double>>();
    for (var hotel = 0; hotel < 20; hotel++)
    {
        game.Go(SceneTable.Krestovsky);
        game.Step(0);
        // The seeds 0 to 19 give the same twenty hotels in every run. The hotel is stored in the
        // state before the Dolphin is entered.
        GrandHotel.AtRandom(game.State, new Random(hotel)).saveToGM();
        (game.State.dolphinwork, game.State.parHunger) = (true, 2_000);
        game.Go(SceneTable.Dolphin);
        game.Step(0);
        // Draws the entrance page untimed, so its cost isn't added to the first page of the
        // office.
        Paint();
        OpenAll(["Building", "Building_0", "Building_1", "Building_2", "Building_3", "Building_4"]);
        OpenAll(["Management", "management_fo", "management_fb", "management_hk", "management_hr", "management_fin", "management_en", "management_sec"]);
        // The salaries lie two levels down, so both pages above are opened again here without
        // being timed.
        game.Press("Management");
        game.Press("management_hr");
        OpenAll(["management_hr_salaries"]);
    }
    return times.Values.Max(page => Median([.. page]));

    // The first name is a menu and the rest are pages inside it. The menu stays open while each
    // page is timed and left by Back; the last Back leaves the menu too. Pages not on offer are
    // skipped.
    void OpenAll(string[] pages)
    {
        foreach (var page in pages)
        {
            if (!game.Screen.Choices.Exists(choice => choice.Name == page)) continue;
            var taken = Time(() =>
            {
                game.Press(page);
                Paint();
            });
            if (!times.TryGetValue(page, out var before)) times[page] = before = [];
            before.Add(taken);
            if (page != pages[0]) game.Press("Back");
        }
        game.Press("Back");
    }

    void Paint()
    {
        view.Advance(.001);
        view.Paint(surface.Canvas);
    }
}

// The same game in every run, so that two builds can be compared
Game NewGame(ILog log, Platform platform)
{
    var texts = new TextFiles(Path.Combine(AppContext.BaseDirectory, "content", "texts"));
    var game = new Game(new Doors(
        new Preferences(Path.Combine(folder, "preferences.json"), log), new SaveFolder(folder), TestDice.Fair(1), texts, log, platform, new GameSettings()));
    game.StartNew(0);
    game.Step(0);
    return game;
}

// After some presses in one place comes the next: the whole city, the bar, a furnished flat, the hotel, every mission
static void TravelOn(Game game, int journey, Random random)
{
    int[] missions = [DoorsStage.PalermoRaid, DoorsStage.LaoByFront, DoorsStage.MallWithZheglov, DoorsStage.HollowRaid];
    // The missions come last, one entry for each. Mission is taken out of the ordinary places
    // because the index from the end, used below, fits only these final entries.
    string[] places = [.. SceneIndex.Assets.Except([SceneTable.Station, SceneTable.Mission, SceneTable.Aspid]), .. missions.Select(_ => SceneTable.Mission)];
    var place = journey % places.Length;

    // Each journey starts a new game, so nothing done in one place carries over to the next.
    game.StartNew(0);
    game.Step(0);
    var gm = game.State;
    (gm.hour, gm.weekday, gm.invMoney, gm.station, gm.parTeremokDays, gm.kvartiraVaska, gm.kvartiraParnas) = (12, 2, 100_000, 1, 9_000, 9_000, FlatState.Owned);
    foreach (var (level, best) in Flat.Furnishings) level(gm) = best;
    // With 60 ordinary places and four missions the list has 64 entries: place 60 gives ^4, the
    // first mission, and place 63 gives ^1, the last.
    if (places[place] == SceneTable.Mission) gm.qOwl_01 = missions[^(places.Length - place)];
    if (places[place] == SceneTable.Dolphin) GrandHotel.AtRandom(gm, random).saveToGM();
    game.Go(places[place]);
    game.Step(0);
}

static void Choose(Game game, Random random)
{
    var screen = game.Screen;
    if (screen.Dialogs.Count > 0)
    {
        // Only the topmost dialog is answered, and the page below it gets no press in this call.
        if (screen.Dialogs[^1].Cancel is { } cancel) game.PressSafely(cancel);
        else game.Step(60); // an advert that wants to be seen
        return;
    }
    // One press in ten may hit anything pressable, and so does every press when a service page or
    // the map is open or the story offers no choices. The list must not be empty, as one entry is
    // always picked.
    Choice[] choices = [.. random.Next(10) == 0 || screen.Choices.Count == 0 || screen.Service != null || screen.Map != null ? screen.Pressable : screen.Choices];
    game.PressSafely(choices[random.Next(choices.Length)]);
}

// A press comes with an event; without one, the window waits for its next frame
static unsafe void WakeWindow()
{
    var happened = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_USER };
    // SDL copies the event into its queue, so a local variable is enough.
    SDL3.SDL_PushEvent(&happened);
}

static double Absence(int days) => Median([.. Enumerable.Range(0, 9).Select(_ =>
{
    var gm = GrandHotel.World();
    var hotel = GrandHotel.Open(gm, new SystemDice());
    hotel.dolphin.vovanPercent = 0; // an unpaid owner would end the year early
    // In minutes: 30 days are 43,200 and 365 days 525,600.
    gm.dolphinTime = days * 24 * 60;
    return Time(() =>
    {
        // A replay cut short would look fast, so it stops the bench and yields no figure.
        if (!GrandHotel.Time(hotel).CatchUp()) throw new InvalidOperationException("The manager was dismissed on the way.");
    });
})]);

static double Time(Action work)
{
    var watch = Stopwatch.StartNew();
    work();
    return watch.Elapsed.TotalMilliseconds;
}
