using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Clocks. None of them agrees with yours.</summary>
public static class Clocks
{
    /// <summary>A round clock showing <paramref name="hours"/>; <paramref name="rod"/> hangs it from the ceiling.</summary>
    public static void Clock(this Stage stage, double at, double above, double radius, double hours, bool rod = true)
    {
        var inks = stage.Inks;
        stage.Stand(at, radius, c =>
        {
            if (rod) c.Rectangle(-.04, -6, .08, 5, inks.Ink);
            c.Oval(0, 0, 1, 1, inks.Ink);
            c.Oval(0, 0, .86, .86, Color("#FFF4D8"));
            for (var i = 0; i < 12; i++) Hand(c, i / 12.0, .66, .78, .06);
            Hand(c, hours / 12, -.1, .45, .11);
            Hand(c, hours % 1, -.14, .70, .07);
            if (rod) c.Glow(0, 0, 2.4, 2.4, inks.Lamp, .35 * inks.Dark);
        }, above);

        void Hand(SKCanvas c, double turn, double from, double to, double width)
        {
            var (x, y) = (Math.Sin(turn * 2 * Math.PI), -Math.Cos(turn * 2 * Math.PI));
            c.Line(x * from, y * from, x * to, y * to, inks.Ink, width);
        }
    }
}
