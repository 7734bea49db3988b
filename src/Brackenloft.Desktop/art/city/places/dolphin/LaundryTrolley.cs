using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Everything the Dolphin sleeps on, on its way to the machines or back.</summary>
public static class LaundryTrolley
{
    /// <summary>A canvas bag in a frame on wheels, heaped with sheets. <paramref name="things"/> lies on top; the rim of the bag is at -.74.</summary>
    public static void Draw(Stage stage, double at, double tall, SKColor canvas, bool mirrored = false, Action<SKCanvas>? things = null) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var (cloth, linen, steel) = (inks.Indoors(canvas), inks.Indoors(Color("#F6F1E6")), inks.Indoors(Color("#C9D2D0")));
        foreach (var (x, y, wide, high) in (ReadOnlySpan<(double, double, double, double)>)[(-.34, -.80, .26, .18), (.30, -.80, .28, .20), (0, -.86, .30, .22), (-.12, -.76, .34, .14)])
        {
            c.Oval(x, y, wide, high, linen);
            c.Outline($"M{x - wide * .6},{y - high * .1}Q{x},{y - high * .7} {x + wide * .5},{y + high * .1}", Mix(linen, inks.Ink, .22), .02);
        }
        c.Shape($"M-.60,-.74H.60L.50,-.16H-.50z", cloth);
        c.Shape($"M.20,-.74H.60L.50,-.16H.18z", Mix(cloth, inks.Ink, .18));
        foreach (var x in (double[])[-.30, -.04]) c.Line(x, -.70, x * .86, -.18, Mix(cloth, inks.Ink, .25), .018);
        things?.Invoke(c);
        c.Rectangle(-.64, -.77, 1.28, .05, steel);
        c.Outline($"M-.62,-.76L-.74,-1.0H-.82", steel, .045);
        c.Rectangle(-.56, -.17, 1.12, .05, steel);
        foreach (var x in (double[])[-.46, .46])
        {
            c.Oval(x, -.06, .065, .065, inks.Ink);
            c.Oval(x, -.06, .025, .025, steel);
        }
    }, mirrored: mirrored);

    /// <summary>The sock that nobody has lost. Its heel lies at the origin; it is one unit long.</summary>
    public static void Sock(SKCanvas c, Inks inks)
    {
        c.Shape($"M-.2,-.8H.16V-.24L.5,-.06Q.62,.2 .36,.22L-.06,.16Q-.24,.08 -.2,-.12z", Inks.Red);
        c.Rectangle(-.23, -.84, .42, .16, Mix(Inks.Red, inks.Shine, .55));
    }
}
