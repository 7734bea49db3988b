using System.Text.Json;

namespace Brackenloft.Desktop.Files;

/// <summary>settings.json beside the program: what this copy of the game sets differently.</summary>
public static class SettingsFile
{
    static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web)
    {
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    /// <exception cref="InvalidDataException">The file is there but unusable. Going on with other save keys would make every save look damaged.</exception>
    public static GameSettings Read(string path)
    {
        if (!File.Exists(path)) return new GameSettings();
        try
        {
            return JsonSerializer.Deserialize<GameSettings>(File.ReadAllText(path), Format) ?? new GameSettings();
        }
        catch (JsonException fault)
        {
            throw new InvalidDataException($"{path} can't be read from line {fault.LineNumber + 1} on");
        }
    }
}
