using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>Carried things as small signs of one color, from about 24 px.</summary>
public static class Icons
{
    /// <summary>An unknown item is drawn as a parcel.</summary>
    public static void Item(SKCanvas canvas, SKRect box, string item, SKColor color) =>
        Mark.Draw(canvas, Pen.Square(box), ItemDrawings.Of(item), color);
}
