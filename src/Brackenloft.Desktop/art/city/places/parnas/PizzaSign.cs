using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>The name on the pizzeria's glass. It came with the premises.</summary>
public static class PizzaSign
{
    public const string Name = "VEVUDEDIDU";

    /// <summary>The first letter stands in the middle of the origin, one unit high; the next ones follow every <paramref name="step"/>.</summary>
    public static void Draw(SKCanvas c, double step, SKColor color, double line)
    {
        for (var i = 0; i < Name.Length; i++)
        {
            FormattableString strokes = Name[i] switch
            {
                'V' => $"M-.29,-.5L0,.5L.29,-.5",
                'E' => $"M.25,-.5H-.23V.5H.25M-.23,0H.17",
                'U' => $"M-.27,-.5V.2Q-.27,.5 0,.5T.27,.2V-.5",
                'D' => $"M-.25,-.5V.5H-.03Q.31,.5 .31,0T-.03,-.5z",
                _ => $"M0,-.5V.5",
            };
            c.At(i * step, 0, 1, letter => letter.Outline(strokes, color, line));
        }
    }
}
