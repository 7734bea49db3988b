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
        SceneFrame[] scenes = [.. SceneIndex.Assets.Select(asset => SceneIndex.Create(asset, game))];
        var scene = Array.Find(scenes, scene => scene.TextsOf == place)
            ?? throw new ArgumentException($"no scene {place} among {string.Join(", ", scenes.Select(scene => scene.TextsOf))}");
        var entries = scene.ComposeTexts().Entries.OrderBy(entry => entry.Number).Select(entry => $"{entry.Number}\n    {entry.Text.Trim('\n').Replace("\n", "\n    ")}");
        var captions = scene.ListCaptions(doors.Texts.Lines(place, "captions", game.Wizard.language).Length)
            .Where(caption => caption.Words != "").Select(caption => $"{caption.Words}  {string.Join(", ", caption.Buttons)}".TrimEnd());
        return $"{string.Join('\n', entries)}\n\nCaptions\n{string.Join('\n', captions)}";
    }
}
