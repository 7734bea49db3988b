using System.Diagnostics;
using Brackenloft;
using Brackenloft.Desktop;
using Brackenloft.Desktop.Files;
using Brackenloft.Desktop.View;
using Brackenloft.Hotels;
using Brackenloft.Tests.Hotels;
using SkiaSharp;

// What a player would feel, as medians. Run by hand: dotnet run -c Release --project bench/Brackenloft.Bench
var folder = Directory.CreateTempSubdirectory("brackenloft-bench").FullName;
try
{
    var starts = Enumerable.Range(0, 9).Select(_ => Run(seconds: 2)).ToArray();
    var idle = Run(seconds: 20);
    var (press, save) = Play();
    Console.WriteLine($"""
        | program start to first picture | {Median([.. starts.Select(run => run.FirstPicture)]):0} ms |
        | a press with new text to the new picture, 1280 x 800 | {press:0.0} ms |
        | one save: serialise, encrypt, write, flush | {save:0.0} ms |
        | idle window, share of one core | {idle.Share:0.0} % |
        | memory | {idle.Megabytes:0} MB |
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
(double FirstPicture, double Share, double Megabytes) Run(double seconds)
{
    var program = Path.Combine(AppContext.BaseDirectory, "Brackenloft.Desktop.dll");
    using var process = Process.Start("dotnet", [program, "--data", folder, "--size", "1280x800"]);
    Thread.Sleep(2000);
    var before = process.TotalProcessorTime;
    Thread.Sleep(TimeSpan.FromSeconds(seconds));
    process.Refresh();
    var share = (process.TotalProcessorTime - before).TotalSeconds / seconds * 100;
    var megabytes = process.WorkingSet64 / 1e6;
    process.Kill();
    process.WaitForExit();
    var line = File.ReadLines(Path.Combine(folder, "log.txt")).First(line => line.Contains("First picture"));
    return (double.Parse(line.Split(' ')[^2]), share, megabytes);
}

(double Press, double Save) Play()
{
    using var log = new LogFile(Path.Combine(folder, "log.txt"));
    var texts = new TextFiles(Path.Combine(AppContext.BaseDirectory, "content", "texts"), log);
    var game = new Game(new Doors(
        new Preferences(Path.Combine(folder, "preferences.json"), log), new SaveFolder(folder), new SystemDice(), texts, log, new Platform(log), new GameSettings()));
    using var view = new GameView(game, () => { });
    using var surface = SKSurface.Create(new SKImageInfo(1280, 800));
    view.Resize(new SKSizeI(1280, 800), 1);
    game.StartNew(0);
    game.Step(0);

    // A text seen before is remembered as it was set, so only new ones count.
    HashSet<string> seen = [];
    List<double> presses = [];
    for (var i = 0; i < 2000; i++)
    {
        var taken = Time(() =>
        {
            if (game.Screen.Dialogs.Count > 0) game.Press(game.Screen.Dialogs[^1].Cancel!);
            else game.Press(game.Screen.Choices[i % game.Screen.Choices.Count]);
            view.Advance(.001);
            view.Paint(surface.Canvas);
        });
        if (seen.Add(game.Screen.Text)) presses.Add(taken);
    }
    double[] saves = [.. Enumerable.Range(0, 100).Select(_ => Time(() => game.SavePlayer()))];
    return (Median([.. presses]), Median(saves));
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
