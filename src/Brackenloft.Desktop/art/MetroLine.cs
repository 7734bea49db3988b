using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>The colours of the five metro lines, on the plan and underground alike.</summary>
public static class MetroLine
{
    public static readonly SKColor
        Red = Pen.Color("#B8402C"), Orange = Pen.Color("#DC8427"), Blue = Pen.Color("#2B5F96"), Green = Pen.Color("#2C7D55"), Purple = Pen.Color("#74488C");
}
