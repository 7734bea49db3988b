using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The first thing you see in hospital: a lamp, and heads bending over you.</summary>
public static class WhiteLight
{
    public static void Scenery(Stage stage)
    {
        var mask = Color("#7FB5B0");
        stage.Fade(0, 1, 0, 1, Color("#C9DEDF"), Color("#EEF5F0"));
        stage.Tiles(0, 1, wide: .0625, tall: .3, Color("#A9C4C6"));
        stage.Stand(.5, .46, c =>
        {
            c.Rectangle(-.06, -2, .12, 1.4, Color("#5F8086"));
            c.Oval(0, 0, 1.9, .96, Color("#8FB0B4"));
            c.Oval(0, .03, 1.78, .87, Color("#DCEBEA"));
            for (var i = 0; i < 7; i++)
            {
                var (x, y) = i == 0 ? (0, 0) : (Math.Sin(i * Math.PI / 3) * 1.15, Math.Cos(i * Math.PI / 3) * .56);
                c.Oval(x, y, .44, .27, Color("#BFE0E4"));
                c.Oval(x, y, .38, .23, SKColors.White);
            }
            c.Glow(0, 0, 6.4, 2.6, SKColors.White, 1);
        }, above: .52);
        Head(stage, .17, 1.05, mask, lean: 14);
        Head(stage, .83, 1.0, mask, lean: -14);
    }

    public static void Ground(Floor floor)
    {
        floor.Mirror(Color("#C4D8D8"), .5);
        floor.Canvas.Glow(floor.Width * .5, floor.Ground, floor.Width * .6, floor.Height * .5, SKColors.White, .8);
    }

    static void Head(Stage stage, double at, double tall, SKColor mask, float lean) => stage.Stand(at, tall, c =>
    {
        var coat = Color("#3F6F76");
        c.RotateDegrees(lean);
        c.Shape($"M-.62,.1C-.6,-.26 -.3,-.3 0,-.3C.3,-.3 .6,-.26 .62,.1z", coat);
        c.Rectangle(-.09, -.4, .18, .16, Color("#A9705A"));
        c.Oval(0, -.58, .2, .25, Color("#C98E68"));
        c.Shape($"M-.21,-.62C-.24,-.96 .24,-.96 .21,-.62z", coat);
        c.Shape($"M-.2,-.54H.2C.2,-.4 .1,-.32 0,-.32C-.1,-.32 -.2,-.4 -.2,-.54z", mask);
        foreach (var x in (double[])[-.08, .08]) c.Oval(x, -.585, .03, .018, Color("#20394A"));
    });
}
