namespace Brackenloft;

/// <summary>Everything the game needs of the world outside, handed in by whoever runs it.</summary>
public sealed record Doors(
    IPreferences Preferences,
    ISaveFolder Saves,
    IDice Dice,
    ITexts Texts,
    ILog Log,
    IPlatform Platform,
    GameSettings Settings);

/// <summary>Small values that outlive a run of the program: language, sizes, slot descriptions.</summary>
public interface IPreferences
{
    int? Number(string key);
    string? Text(string key);
    void Set(string key, int value);
    void Set(string key, string value);
    /// <summary>Makes what was set so far last.</summary>
    void Save();
}

/// <summary>The folder that holds the save files, addressed by file name.</summary>
public interface ISaveFolder
{
    /// <summary>The full path, for log lines.</summary>
    string PathOf(string name);
    bool Exists(string name);
    /// <exception cref="InvalidDataException">The file is longer than <see cref="LongestSave"/>; it has not been read.</exception>
    byte[] Read(string name);
    /// <summary>Puts the new content in place whole or not at all.</summary>
    /// <param name="isFormerKept">Whether the former content takes the place of <see cref="BackupOf"/>, which is left alone otherwise.</param>
    void Replace(string name, string content, bool isFormerKept);
    /// <summary>Moves a file aside under a free name that begins with <paramref name="newName"/>.</summary>
    void SetAside(string name, string newName);

    /// <summary>In bytes. The fullest game takes a fifth of it.</summary>
    const int LongestSave = 1_000_000;

    static string BackupOf(string name) => name + ".bak";
}

/// <summary>The game's written content, one text per place, kind and language.</summary>
public interface ITexts
{
    /// <summary>Language codes: 1 Russian, 3 Japanese, 4 Chinese, any other English.</summary>
    string[] Lines(string place, string kind, int language);
}

public enum LogLevel { Info, Warning, Error }

public interface ILog
{
    void Write(LogLevel level, string message);
}

public interface IPlatform
{
    /// <summary>Two-letter code of the system's language, such as "ru".</summary>
    string SystemLanguage { get; }
    void OpenLink(Uri address);
    void Quit();
}

/// <summary>What a copy of the game may set differently. Other save keys make other copies' saves unreadable.</summary>
public sealed record GameSettings
{
    public string Version { get; init; } = "1.0.0";
    public string SavePassword { get; init; } = "847";
    public string SaveSalt { get; init; } = "Kw3#Tnoq8!Fz5eLm";
    public string SaveVector { get; init; } = "Gh7%ydPs2@Xc9uNb";
    /// <summary>Community page for players in Russian; the menu offers the link only for an https address.</summary>
    public string? CommunityRussian { get; init; }
    /// <summary>Community page for everybody else.</summary>
    public string? CommunityOther { get; init; }
}
