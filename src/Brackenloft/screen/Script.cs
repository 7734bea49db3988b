using Brackenloft.Scenes;

namespace Brackenloft;

/// <summary>A place's texts and captions under their numbers, put together by the code that plays: from a Show(58) to its words in one step.</summary>
public static class Script
{
    /// <summary>Every line begins with its own number.</summary>
    sealed class Numbered(ITexts texts) : ITexts
    {
        public string[] Lines(string place, string kind, int language) =>
            [.. texts.Lines(place, kind, language).Select((line, index) => line == "" ? "" : $"[{index + 1}] {line}")];
    }

    /// <exception cref="ArgumentException">No scene reads that place's texts.</exception>
    public static string Of(string place, Doors doors)
    {
        var game = new Game(doors with { Texts = new Numbered(doors.Texts) });
        var scenes = SceneIndex.All(game).ToLookup(scene => scene.TextsOf);
        if (!scenes.Contains(place)) throw new ArgumentException($"no scene {place} among {string.Join(", ", scenes.Select(scene => scene.Key))}");
        var entries = scenes[place].First().ComposeTexts().Entries.OrderBy(entry => entry.Number)
            .Select(entry => $"{entry.Number}\n    {entry.Text.Trim('\n').Replace("\n", "\n    ")}");
        var last = doors.Texts.Lines(place, "captions", game.Wizard.language).Length;
        var captions = scenes[place].SelectMany(scene => scene.ListCaptions(last)).GroupBy(caption => caption.Words)
            .Where(caption => caption.Key != "").Select(caption => $"{caption.Key}  {string.Join(", ", caption.SelectMany(each => each.Buttons).Distinct())}".TrimEnd());
        return $"{string.Join('\n', entries)}\n\nCaptions\n{string.Join('\n', captions)}";
    }
}
