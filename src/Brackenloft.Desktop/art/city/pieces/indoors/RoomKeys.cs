using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Keys of hotel rooms, each with a drop of blue enamel that is too heavy to be taken home.</summary>
public static class RoomKeys
{
    /// <summary>A key hanging from the origin, one unit long.</summary>
    public static void Key(SKCanvas c, Inks inks)
    {
        var (brass, enamel) = (inks.Indoors(Color("#F0B850")), inks.Indoors(Color("#4FA0B4")));
        c.Frame(-.13, 0, .26, .26, .13, brass, .07);
        c.Line(-.08, .22, -.2, .84, brass, .09);
        c.Line(-.19, .8, -.03, .83, brass, .07);
        c.Line(-.165, .66, -.04, .685, brass, .07);
        c.Shape($"M.06,.22C.14,.5 .34,.6 .34,.8C.34,1.06 -.02,1.06 -.02,.8C-.02,.62 .04,.5 .06,.22z", enamel);
        c.Oval(.1, .8, .04, .07, inks.Shine.Alpha(.8));
    }

    /// <summary>A board with a hook for every room. Where a key is missing, somebody sleeps or should have left by eleven.</summary>
    public static void KeyBoard(this Stage stage, double from, double to, double low, double high, int columns, int rows)
    {
        var inks = stage.Inks;
        var (wood, felt) = (inks.Indoors(Color("#7A4A2C")), inks.Indoors(Color("#1F3F3A")));
        var edge = stage.Ground * .035 / stage.Width;
        stage.Block(from - edge, to + edge, low - .035, high + .035, wood);
        stage.Block(from - edge, to + edge, high + .02, high + .035, Mix(wood, inks.Shine, .35));
        stage.Block(from, to, low, high, felt);
        var (step, drop) = ((to - from) / columns, (high - low) / rows);
        for (var row = 0; row < rows; row++)
        {
            stage.Block(from, to, high - row * drop - .004, high - row * drop + .012, Mix(wood, inks.Shine, .12));
            for (var i = 0; i < columns; i++)
            {
                var at = from + (i + .5) * step;
                stage.Stand(at, drop * .72, c =>
                {
                    c.Oval(0, 0, .07, .07, inks.Indoors(Inks.Ochre));
                    if ((i * 5 + row * 3) % 7 > 1) Key(c, inks);
                }, above: high - (row + .16) * drop);
            }
        }
    }
}
