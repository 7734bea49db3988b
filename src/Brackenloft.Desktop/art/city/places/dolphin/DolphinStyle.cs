using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What makes a room one of the Dolphin's: bottle green, river blue, brass, and the sea wherever a decorator could fit it in.</summary>
public static class DolphinStyle
{
    public static readonly SKColor Bottle = Color("#2C6452"), River = Color("#2F6480"), Brass = Color("#E0A850"), Ivory = Color("#F2E6CA"), Mahogany = Color("#70402C");

    /// <summary>A wide sheet of glass toward the river, divided only from top to bottom, so that nothing crosses the view.</summary>
    public static void WideWindow(this Stage stage, double from, double to, double low, double high, SKColor frame, Action<Stage> view, int panes = 1)
    {
        frame = stage.Inks.Indoors(frame);
        var (bar, post) = (.026, stage.Ground * .026 / stage.Width);
        stage.Block(from - post * 2, to + post * 2, low - bar * 2, high + bar * 2, frame);
        stage.Block(from - post * .6, to + post * .6, low - bar * .6, high + bar * .6, Mix(frame, stage.Inks.Ink, .3));
        stage.Glass(from, to, low, high, view);
        for (var i = 1; i < panes; i++) stage.Block(from + (to - from) * i / panes - post / 2, from + (to - from) * i / panes + post / 2, low, high, frame);
        stage.Block(from - post * 4, to + post * 4, low - bar * 3.6, low - bar * 1.6, Mix(frame, stage.Inks.Shine, .35));
    }

    /// <summary>A lamp in the shape of a scallop on the wall.</summary>
    public static void ShellLamp(this Stage stage, double at, double above, double size) =>
        stage.Stand(at, size, c => ShellLamp(c, stage.Inks), above);

    /// <summary>The same lamp where a wall runs into the depth.</summary>
    public static void ShellLamp(SKCanvas c, Inks inks)
    {
        var brass = inks.Indoors(Brass);
        c.Rectangle(-.08, -.1, .16, .55, brass);
        Shell(c, inks.Shine, inks.Lamp);
        c.Rectangle(-.2, -.06, .4, .12, brass);
        c.Glow(0, -.45, 4, 4, inks.Lamp, .3 + .35 * inks.Dark);
    }

    /// <summary>A scallop standing on the origin, one unit high.</summary>
    public static void Shell(SKCanvas c, SKColor shell, SKColor rib)
    {
        c.Shape($"M-.16,0L-.56,-.36C-.7,-.5 -.62,-.66 -.5,-.68C-.5,-.84 -.34,-.92 -.24,-.88C-.16,-1.02 .16,-1.02 .24,-.88C.34,-.92 .5,-.84 .5,-.68C.62,-.66 .7,-.5 .56,-.36L.16,0z", shell);
        for (var i = -2; i <= 2; i++) c.Line(i * .05, -.05, i * .2, -.86 + Math.Abs(i) * .1, rib, .035);
    }

    /// <summary>A row of brass waves along the wall; <paramref name="tall"/> is the height of a crest.</summary>
    public static void Waves(this Stage stage, double from, double to, double above, double tall, SKColor color)
    {
        using var waves = new SKPathBuilder();
        var (unit, y) = (stage.Ground * tall, stage.Up(above));
        for (var x = stage.Across(from); x < stage.Across(to); x += unit * 2)
        {
            waves.MoveTo((float)x, (float)y);
            waves.CubicTo((float)(x + unit * .5), (float)y, (float)(x + unit * .6), (float)(y - unit), (float)(x + unit * 1.3), (float)(y - unit));
            waves.CubicTo((float)(x + unit * 1.9), (float)(y - unit), (float)(x + unit * 1.8), (float)(y - unit * .3), (float)(x + unit * 1.35), (float)(y - unit * .45));
            waves.MoveTo((float)(x + unit * 1.2), (float)y);
            waves.LineTo((float)(x + unit * 2), (float)y);
        }
        using var path = waves.Detach();
        using var paint = Stroke(color, unit * .2);
        stage.Canvas.Save();
        stage.Canvas.ClipRect(Box(stage.Across(from), 0, stage.Across(to - from), stage.Ground));
        stage.Canvas.DrawPath(path, paint);
        stage.Canvas.Restore();
    }

    /// <summary>Wallpaper of fish scales, each <paramref name="scale"/> wide.</summary>
    public static void Scales(this Stage stage, SKColor paper, SKColor print, double scale = .13)
    {
        stage.BackWall(paper);
        using var arcs = new SKPathBuilder();
        var unit = stage.Ground * scale;
        var row = 0;
        for (var y = .0; y < stage.Ground + unit; y += unit * .5)
        {
            for (var x = row++ % 2 * unit * .5 - unit; x < stage.Width + unit; x += unit)
            {
                arcs.AddArc(Box(x, y - unit * .5, unit, unit), 0, 180);
                arcs.AddArc(Box(x + unit * .25, y - unit * .25, unit * .5, unit * .5), 0, 180);
            }
        }
        using var path = arcs.Detach();
        using var paint = Stroke(stage.Inks.Indoors(print).Alpha(.55), unit * .06);
        stage.Canvas.DrawPath(path, paint);
    }
}
