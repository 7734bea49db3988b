using System.Diagnostics;
using Brackenloft;
using Brackenloft.Desktop;
using Brackenloft.Desktop.Files;
using Brackenloft.Desktop.View;
using Brackenloft.Hotels;
using Brackenloft.Tests.Hotels;
using SDL;
using SkiaSharp;

// What a player would feel, as medians. Run by hand: dotnet run -c Release --project bench/Brackenloft.Bench
const int Presses = 2_000;
var folder = Directory.CreateTempSubdirectory("brackenloft-bench").FullName;
try
{
    var starts = Enumerable.Range(0, 9).Select(_ => Run(seconds: 2)).ToArray();
    var idle = Run(seconds: 20);
    var megabytes = MegabytesAfterPlay();
    var (press, save) = Play();
    Console.WriteLine($"""
        | program start to first picture | {Median([.. starts.Select(run => run.FirstPicture)]):0} ms |
        | a press with new text to the new picture, 1280 x 800 | {press:0.0} ms |
        | the slowest page of the Dolphin's office, after its press | {SlowestReport():0.0} ms |
        | one save: serialise, encrypt, write, flush | {save:0.0} ms |
        | idle window, share of one core | {idle.Share:0.0} % |
        | memory after {Presses:N0} choices | {megabytes:0} MB |
        | a month away from a full hotel, replayed | {Absence(days: 30):0} ms |
        | a year away from it | {Absence(days: 365):0} ms |

        {Environment.ProcessorCount} cores, {DateTime.Now:yyyy-MM-dd}
        """);
}
finally
{
    Directory.Delete(folder, recursive: true);
}

static double Median(double[] values) => values.Order().ElementAt(values.Length / 2);

// The whole program in its window, resting at the main menu
(double FirstPicture, double Share) Run(double seconds)
{
    var program = Path.Combine(AppContext.BaseDirectory, "Brackenloft.Desktop.dll");
    using var process = Process.Start("dotnet", [program, "--data", folder, "--size", "1280x800"]);
    Thread.Sleep(2000);
    var before = process.TotalProcessorTime;
    Thread.Sleep(TimeSpan.FromSeconds(seconds));
    process.Refresh();
    var share = (process.TotalProcessorTime - before).TotalSeconds / seconds * 100;
    process.Kill();
    process.WaitForExit();
    var line = File.ReadLines(Path.Combine(folder, "log.txt")).First(line => line.Contains("First picture"));
    return (double.Parse(line.Split(' ')[^2]), share);
}

// The same window in this process, so that nothing has to steer it from outside
double MegabytesAfterPlay()
{
    using var log = new LogFile(Path.Combine(folder, "log.txt"));
    var platform = new Platform(log);
    var game = NewGame(log, platform);
    using var window = new GameWindow(game, platform, new Preferences(Path.Combine(folder, "preferences.json"), log), new SKSizeI(1280, 800));
    for (var i = 0; i < Presses; i++)
    {
        Choose(game, i);
        WakeWindow();
        window.Turn();
    }
    return Environment.WorkingSet / 1e6;
}

(double Press, double Save) Play()
{
    using var log = new LogFile(Path.Combine(folder, "log.txt"));
    var game = NewGame(log, new Platform(log));
    using var view = new GameView(game, () => { });
    using var surface = SKSurface.Create(new SKImageInfo(1280, 800));
    view.Resize(new SKSizeI(1280, 800), 1);

    // A text seen before is remembered as it was set, so only new ones count.
    HashSet<string> seen = [];
    List<double> presses = [];
    for (var i = 0; i < Presses; i++)
    {
        var taken = Time(() =>
        {
            Choose(game, i);
            view.Advance(.001);
            view.Paint(surface.Canvas);
        });
        if (seen.Add(game.Screen.Text)) presses.Add(taken);
    }
    double[] saves = [.. Enumerable.Range(0, 100).Select(_ => Time(() => game.SavePlayer()))];
    return (Median([.. presses]), Median(saves));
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
        GrandHotel.AtRandom(game.State, new Random(hotel)).saveToGM();
        (game.State.dolphinwork, game.State.parHunger) = (true, 2_000);
        game.Go(SceneTable.Dolphin);
        game.Step(0);
        Paint();
        OpenAll(["Building", "Building_0", "Building_1", "Building_2", "Building_3", "Building_4"]);
        OpenAll(["Management", "management_fo", "management_fb", "management_hk", "management_hr", "management_fin", "management_en", "management_sec"]);
        game.Press("Management");
        game.Press("management_hr");
        OpenAll(["management_hr_salaries"]);
    }
    return times.Values.Max(page => Median([.. page]));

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

Game NewGame(ILog log, Platform platform)
{
    var texts = new TextFiles(Path.Combine(AppContext.BaseDirectory, "content", "texts"), log);
    var game = new Game(new Doors(
        new Preferences(Path.Combine(folder, "preferences.json"), log), new SaveFolder(folder), new SystemDice(), texts, log, platform, new GameSettings()));
    game.StartNew(0);
    game.Step(0);
    return game;
}

static void Choose(Game game, int number)
{
    if (game.Screen.Dialogs.Count > 0) game.Press(game.Screen.Dialogs[^1].Cancel!);
    else game.Press(game.Screen.Choices[number % game.Screen.Choices.Count]);
}

// A press comes with an event; without one, the window waits for its next frame
static unsafe void WakeWindow()
{
    var happened = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_USER };
    SDL3.SDL_PushEvent(&happened);
}

static double Absence(int days) => Median([.. Enumerable.Range(0, 9).Select(_ =>
{
    var gm = GrandHotel.World();
    var hotel = GrandHotel.Open(gm, new SystemDice());
    hotel.dolphin.vovanPercent = 0; // an unpaid owner would end the year early
    gm.dolphinTime = days * 24 * 60;
    return Time(() =>
    {
        if (!GrandHotel.Time(hotel).CatchUp()) throw new InvalidOperationException("The manager was dismissed on the way.");
    });
})]);

static double Time(Action work)
{
    var watch = Stopwatch.StartNew();
    work();
    return watch.Elapsed.TotalMilliseconds;
}
