namespace Brackenloft;

/// <summary>The written content as it ships: <c>place/kind.language.txt</c>, one numbered line per line.</summary>
public sealed class TextFiles(string folder) : ITexts
{
    public static string CodeOf(int language) => language switch { 1 => "ru", 3 => "ja", 4 => "zh", _ => "en" };

    public string[] Lines(string place, string kind, int language) =>
        File.ReadAllText(Path.Combine(folder, place, $"{kind}.{CodeOf(language)}.txt")).TrimEnd('\n').Split('\n');

    /// <summary>Whoever starts the game is to learn at once that texts are missing, and not by a blank page.</summary>
    /// <exception cref="IOException">There are none, or one of them lacks a language.</exception>
    public void CheckComplete()
    {
        const int Languages = 4;
        var texts = Directory.GetFiles(folder, "*.txt", SearchOption.AllDirectories).ToLookup(file => Path.ChangeExtension(Path.ChangeExtension(file, null), null));
        if (texts.Count == 0) throw new FileNotFoundException("There are no texts in " + folder);
        if (texts.FirstOrDefault(text => text.Count() < Languages) is { } text) throw new FileNotFoundException($"{text.Key} lacks a language");
    }
}
