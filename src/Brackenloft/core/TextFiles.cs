namespace Brackenloft;

/// <summary>The written content as it ships: <c>place/kind.language.txt</c>, one numbered line per line.</summary>
public sealed class TextFiles(string folder, ILog log) : ITexts
{
    public static string CodeOf(int language) => language switch { 1 => "ru", 3 => "ja", 4 => "zh", _ => "en" };

    public string[] Lines(string place, string kind, int language)
    {
        var path = Path.Combine(folder, place, $"{kind}.{CodeOf(language)}.txt");
        if (File.Exists(path)) return File.ReadAllText(path).TrimEnd('\n').Split('\n');
        log.Write(LogLevel.Error, "No texts in " + path);
        return [];
    }
}
