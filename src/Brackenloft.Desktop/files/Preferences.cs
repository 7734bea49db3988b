/*
 * Keeps the settings in memory as JSON values: the constructor loads the file once, Number and
 * Text answer from the dictionary, and Set changes only the dictionary. Nothing reaches the disk
 * before Save, which writes the whole dictionary through SafeFile, so entries that no caller asked
 * for are written back too.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brackenloft.Desktop.Files;

/// <summary>The player's settings in one small file. A file that can't be read or written costs settings, never the game.</summary>
public sealed class Preferences : IPreferences
{
    static readonly JsonSerializerOptions Readable = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly string path;
    readonly ILog log;
    readonly Dictionary<string, JsonNode?> values;
    bool isChanged;

    public Preferences(string path, ILog log)
    {
        (this.path, this.log) = (path, log);
        // Load uses path and log, so both fields have to be set before it.
        values = Load();
    }

    /// <summary>
    /// A missing key, a null and a value that is no int all give null; the text "5" is no number
    /// here.
    /// </summary>
    public int? Number(string key) => values.GetValueOrDefault(key) is JsonValue value && value.TryGetValue(out int number) ? number : null;

    public string? Text(string key) => values.GetValueOrDefault(key) is JsonValue value && value.TryGetValue(out string? text) ? text : null;

    public void Set(string key, int value)
    {
        if (Number(key) == value) return;
        values[key] = value;
        isChanged = true;
    }

    public void Set(string key, string value)
    {
        if (Text(key) == value) return;
        values[key] = value;
        isChanged = true;
    }

    public void Save()
    {
        if (!isChanged) return;
        try
        {
            SafeFile.Write(path, JsonSerializer.Serialize(values, Readable));
            // Reached only after a successful write: after a failed one the mark stays and the
            // next Save tries again.
            isChanged = false;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            log.Write(LogLevel.Warning, "Settings are not kept: " + fault.Message);
        }
    }

    Dictionary<string, JsonNode?> Load()
    {
        if (!File.Exists(path)) return [];
        try
        {
            SafeFile.CheckLength(path);
            // Of a key that stands there twice, the last one counts.
            return JsonSerializer.Deserialize<Dictionary<string, JsonNode?>>(File.ReadAllText(path)) ?? [];
        }
        catch (Exception fault) when (fault is JsonException or InvalidDataException or IOException or UnauthorizedAccessException)
        {
            log.Write(LogLevel.Warning, $"{path} can't be read, the settings start afresh: {fault.Message}");
            return [];
        }
    }
}
