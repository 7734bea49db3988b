using Brackenloft.Desktop.Art.PortraitKit;
using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>Portraits of the people one talks to, printed like the posters behind them.</summary>
public static class Portraits
{
    static readonly Dictionary<string, Face> Faces = Cast.All.ToDictionary(face => face.Id);

    /// <summary>Fills the box with a portrait. An id that names nobody, such as "empty", draws nothing.</summary>
    public static void Draw(SKCanvas canvas, SKRect box, string id)
    {
        if (Faces.TryGetValue(id, out var face) && box.Width > 0 && box.Height > 0)
            Print.Draw(canvas, box, face);
    }
}
