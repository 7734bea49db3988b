using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

public static class Paint
{
    /// <summary>A colour under the open sky: no lamp keeps it awake when the day goes.</summary>
    public static SKColor Outdoors(this Inks inks, SKColor color) => Mix(color, inks.Ink, .04 + .42 * inks.Dark + .16 * inks.Deep);
}
