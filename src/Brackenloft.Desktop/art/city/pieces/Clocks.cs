using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Clocks. Some have stopped; those that go get their hands from whoever shows the picture.</summary>
public static class Clocks
{
    /// <summary>A round clock that goes; <paramref name="rod"/> hangs it from the ceiling.</summary>
    public static void Clock(this Stage stage, double at, double above, double radius, bool rod = true, int minutesSlow = 0) => stage.Stand(at, radius, c =>
    {
        Face(c, stage.Inks, rod);
        stage.Dials.Add(new Dial(c.TotalMatrix, stage.Inks.Ink, minutesSlow));
    }, above);

    /// <summary>A round clock on the wall that always shows the same <paramref name="hours"/>.</summary>
    public static void StoppedClock(this Stage stage, double at, double above, double radius, double hours) => stage.Stand(at, radius, c =>
    {
        Face(c, stage.Inks, rod: false);
        Dial.Hands(c, stage.Inks.Ink, hours);
    }, above);

    static void Face(SKCanvas c, Inks inks, bool rod)
    {
        if (rod) c.Rectangle(-.04, -6, .08, 5, inks.Ink);
        c.Oval(0, 0, 1, 1, inks.Ink);
        c.Oval(0, 0, .86, .86, Color("#FFF4D8"));
        for (var i = 0; i < 12; i++) Dial.Hand(c, inks.Ink, i / 12.0, .66, .78, .06);
        if (rod) c.Glow(0, 0, 2.4, 2.4, inks.Lamp, .35 * inks.Dark);
    }
}

/// <summary>Where in a picture a clock goes. The picture lasts an hour and its mirror in the ground has no hands: these are painted over it.</summary>
/// <param name="Place">From the clock's own measure, with its radius as the unit, to the picture.</param>
public sealed record Dial(SKMatrix Place, SKColor Ink, int MinutesSlow)
{
    /// <param name="strength">Less than 1 while the picture fades in.</param>
    public void ShowTime(SKCanvas canvas, int hour, int minute, double strength = 1)
    {
        canvas.Save();
        canvas.Concat(Place);
        Hands(canvas, Ink.Alpha(strength), hour + (minute - MinutesSlow) / 60.0);
        canvas.Restore();
    }

    internal static void Hands(SKCanvas c, SKColor ink, double hours)
    {
        Hand(c, ink, hours / 12, -.1, .45, .11);
        Hand(c, ink, hours, -.14, .70, .07);
    }

    internal static void Hand(SKCanvas c, SKColor ink, double turn, double from, double to, double width)
    {
        var (x, y) = (Math.Sin(turn * 2 * Math.PI), -Math.Cos(turn * 2 * Math.PI));
        c.Line(x * from, y * from, x * to, y * to, ink, width);
    }
}
