/*
 * Starts the game: reads the options, claims the data folder, opens the log, builds the game's
 * services and then lists a script, takes a picture or runs the window. The exit code is 0 for
 * success, 1 for a fault while running, 2 for a bad command line and 3 when the folder is already
 * held.
 */
using Brackenloft;
using Brackenloft.Desktop;
using Brackenloft.Desktop.Files;

Options options;
try
{
    options = Options.Parse(args);
}
catch (Exception fault) when (fault is FormatException or OverflowException)
{
    Console.Error.WriteLine($"{fault.Message}\n\n{Options.Usage}");
    return 2;
}

var texts = new TextFiles(Path.Combine(AppContext.BaseDirectory, "content", "texts"));
// Disposal runs backwards: the log closes first, then the hold is released, and the data folder
// goes last.
using var data = new DataFolder(options);
var logPath = Path.Combine(data.Path, "log.txt");
using var hold = FolderHold.Take(data.Path);
if (hold == null)
{
    // The log isn't open yet, so complaints go to standard error.
    var message = Words(new StandardError(), Message.AlreadyOpen, Message.BackToWindow);
    Console.Error.WriteLine(message);
    Platform.Tell(message);
    return 3;
}

using var log = new LogFile(logPath);
try
{
    // Only done while holding the folder; otherwise it could remove what another running copy is
    // still writing.
    SafeFile.RemoveUnfinished(data.Path, log);
    texts.CheckComplete();
    var platform = new Platform(log);
    var preferences = PreferencesFor(log);
    if (options.Language is { } language) preferences.Set("language", language);
    var doors = new Doors(
        preferences,
        new SaveFolder(data.Path),
        new SystemDice(),
        texts,
        log,
        platform,
        SettingsFile.Read(Path.Combine(AppContext.BaseDirectory, "settings.json")));
    if (options.Script is { } place)
    {
        Console.WriteLine(Script.Of(place, doors));
        return 0;
    }

    var game = new Game(doors);
    foreach (var button in options.Play)
    {
        Console.WriteLine($"{button}  {game.Screen.Find(button).Press.Method}");
        game.Press(button);
    }
    // Set after the presses, which may change the status themselves.
    if (options.Hour is { } hour) game.Screen.Status = game.Screen.Status with { Hour = hour };

    using var window = new GameWindow(game, platform, preferences, options.Size);
    if (options.Shot is { } picture) window.Photograph(picture);
    else window.Run();
    return 0;
}
catch (Exception fault)
{
    log.Write(LogLevel.Error, fault.ToString());
    // Script and picture runs end without a box, leaving the fault to the log and the exit code.
    if (options is { Script: null, Shot: null }) Platform.Tell($"{Words(log, Message.Fatal)}\n{logPath}\n\n{fault.GetBaseException().Message}");
    return 1;
}

Preferences PreferencesFor(ILog log) => new(Path.Combine(data.Path, "preferences.json"), log);

// For a box of the system's own: in the player's language, if there are texts at all
string Words(ILog log, params int[] lines)
{
    try
    {
        // The command line wins over the stored preference, and 0 stands in when neither names a
        // language.
        var language = options.Language ?? PreferencesFor(log).Number("language") ?? 0;
        var table = new TextTable(texts.Lines("game", "text", language));
        return string.Join('\n', lines.Select(table.Line));
    }
    catch (IOException)
    {
        return "Brackenloft can't go on.";
    }
}
