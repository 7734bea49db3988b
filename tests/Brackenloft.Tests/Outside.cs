/*
 * Plays the preferences, the save folder, the texts, the log and the platform for a game under
 * test, all in one object. Doors hands this object to the game in each of those roles, with the
 * dice added. What the game does to the outside ends up in the public collections and flags, where
 * a test can prepare or inspect it.
 */
using System.Text;

namespace Brackenloft.Tests;

/// <summary>A world outside that lives in memory: two games in one test don't meet.</summary>
public sealed class Outside : IPreferences, ISaveFolder, ITexts, ILog, IPlatform
{
    public readonly Dictionary<string, object> Stored = [];
    public readonly Dictionary<string, string> Files = [];
    public readonly List<string> Logged = [];
    public readonly List<Uri> Opened = [];
    public bool HasQuit, IsFull;

    public string SystemLanguage { get; set; } = "en";
    public GameSettings Settings { get; init; } = new();

    /// <summary>The shipped texts, or null for lines that tell their own place and number.</summary>
    public ITexts? Texts { get; init; }

    public Doors Doors(IDice dice) => new(this, this, dice, Texts ?? this, this, this, Settings);

    /// <summary>
    /// A missing key and a value of the other type both give null, so a stored string reads here as
    /// a number never set.
    /// </summary>
    public int? Number(string key) => Stored.GetValueOrDefault(key) as int?;
    public string? Text(string key) => Stored.GetValueOrDefault(key) as string;
    public void Set(string key, int value) => Stored[key] = value;
    public void Set(string key, string value) => Stored[key] = value;
    void IPreferences.Save()
    {
    }

    public string PathOf(string name) => "/" + name;
    public bool Exists(string name) => Files.ContainsKey(name);
    public byte[] Read(string name) => Encoding.Latin1.GetBytes(Files[name]);
    public void Replace(string name, string content, bool isFormerKept)
    {
        // Fails before anything is touched, so a full disk leaves the former file and its backup
        // as they were.
        if (IsFull) throw new IOException("No space left on device");
        // The backup has to be taken first, because the next statement overwrites the former
        // content.
        if (isFormerKept && Files.TryGetValue(name, out var former)) Files[ISaveFolder.BackupOf(name)] = former;
        Files[name] = content;
    }
    public void SetAside(string name, string newName)
    {
        Files[newName] = Files[name];
        Files.Remove(name);
    }

    /// <summary>Line 12 of the hostel's texts reads "hostel12", its caption 3 "hostel#3".</summary>
    public string[] Lines(string place, string kind, int language) =>
        [.. Enumerable.Range(1, 900).Select(line => place + (kind == "captions" ? "#" : "") + line)];

    public void Write(LogLevel level, string message) => Logged.Add(message);
    public void OpenLink(Uri address) => Opened.Add(address);
    public void Quit() => HasQuit = true;
}
