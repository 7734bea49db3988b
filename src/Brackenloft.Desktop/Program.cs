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

using var hold = FolderHold.Take(options.DataFolder);
if (hold == null)
{
    TellAlreadyOpen();
    return 3;
}

using var log = new LogFile(Path.Combine(options.DataFolder, "log.txt"));
try
{
    SafeFile.RemoveUnfinished(options.DataFolder, log);
    var platform = new Platform(log);
    var preferences = PreferencesFor(log);
    if (options.Language is { } language) preferences.Set("language", language);
    var doors = new Doors(
        preferences,
        new SaveFolder(options.DataFolder),
        new SystemDice(),
        TextsFor(log),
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
    if (options.Hour is { } hour) game.Screen.Status = game.Screen.Status with { Hour = hour };

    using var window = new GameWindow(game, platform, preferences, options.Size);
    if (options.Shot is { } picture) window.Photograph(picture);
    else window.Run();
    return 0;
}
catch (Exception fault)
{
    log.Write(LogLevel.Error, fault.ToString());
    return 1;
}

Preferences PreferencesFor(ILog log) => new(Path.Combine(options.DataFolder, "preferences.json"), log);

TextFiles TextsFor(ILog log) => new(Path.Combine(AppContext.BaseDirectory, "content", "texts"), log);

void TellAlreadyOpen()
{
    var errors = new StandardError();
    var language = options.Language ?? PreferencesFor(errors).Number("language") ?? 0;
    var texts = new TextTable(TextsFor(errors).Lines("game", "text", language));
    var message = $"{texts.Line(Message.AlreadyOpen)}\n{texts.Line(Message.BackToWindow)}";
    errors.Write(LogLevel.Error, message);
    Platform.Tell(message);
}
