using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What every room of the rented flat has from grandmother: tulips on the wall, white doors, silk shades, lace on everything that holds still.</summary>
public static class GrandmothersHome
{
    public static readonly SKColor Walnut = Color("#6E4229"), Enamel = Color("#F3EAD6"), Apricot = Color("#E88A3C");

    /// <summary>The wallpaper of the room, which can be seen from the hallway and from the balcony too.</summary>
    public static void RoomWallpaper(this Stage stage, double tulip = .17) => stage.Wallpaper(Color("#F2B140"), Color("#B5641E"), tulip);

    /// <summary>Tulips in staggered rows, each <paramref name="tulip"/> high.</summary>
    public static void Wallpaper(this Stage stage, SKColor paper, SKColor print, double tulip)
    {
        var wall = stage.Inks.Indoors(paper);
        stage.Fade(0, 1, 0, 1, Mix(wall, stage.Inks.Indoors(Walnut), .45), wall);
        using var ink = Fill(stage.Inks.Indoors(print).Alpha(.55));
        using var flower = Path($"M0,-.42C.13,-.3 .13,-.14 0,-.04C-.13,-.14 -.13,-.3 0,-.42zM.04,-.02C.24,-.08 .27,-.24 .22,-.38C.14,-.32 .16,-.14 .04,-.02zM-.04,-.02C-.24,-.08 -.27,-.24 -.22,-.38C-.14,-.32 -.16,-.14 -.04,-.02zM-.02,0h.04v.42h-.04zM.02,.38C.06,.16 .18,.1 .3,.08C.28,.24 .18,.36 .02,.38zM-.02,.38C-.06,.16 -.18,.1 -.3,.08C-.28,.24 -.18,.36 -.02,.38z");
        var unit = stage.Ground * tulip;
        var row = 0;
        for (var y = unit * .3; y < stage.Ground + unit; y += unit * .8)
        {
            for (var x = row++ % 2 * unit * .5; x < stage.Width + unit; x += unit) stage.Canvas.At(x, y, unit * .82, c => c.DrawPath(flower, ink));
        }
    }

    /// <summary>The white board along the floor.</summary>
    public static void Skirting(this Stage stage)
    {
        stage.Block(0, 1, 0, .06, stage.Inks.Indoors(Enamel));
        stage.Block(0, 1, .055, .068, Mix(stage.Inks.Indoors(Enamel), stage.Inks.Ink, .4));
    }

    /// <summary>A white door, painted so often that its corners are round. Half a unit wide.</summary>
    public static void WhiteDoor(this Stage stage, double at) => stage.Stand(at, .9, c =>
    {
        var (paint, shade) = (stage.Inks.Indoors(Enamel), Mix(stage.Inks.Indoors(Enamel), stage.Inks.Ink, .28));
        c.Rectangle(-.29, -1.04, .58, 1.04, paint);
        c.Rectangle(-.235, -.985, .47, .985, shade);
        c.Rectangle(-.225, -.975, .45, .975, paint);
        foreach (var (y, high) in (ReadOnlySpan<(double, double)>)[(-.91, .44), (-.39, .3)])
        {
            c.RoundRectangle(-.16, y, .32, high, .03, shade);
            c.RoundRectangle(-.145, y + .02, .29, high - .03, .02, Mix(paint, stage.Inks.Shine, .25));
        }
        c.Oval(.18, -.44, .022, .022, Inks.Ochre);
    });

    /// <summary>A silk shade with a fringe. It is switched on when it gets dark.</summary>
    public static void SilkShade(this Stage stage, double at, double above, double tall = .24, bool hangs = true) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var silk = inks.ByLight(Apricot, Color("#FFA850"));
        if (hangs) c.Line(0, -6, 0, -.9, inks.Ink, .04);
        for (var x = -1.06; x < 1.08; x += .1) c.Line(x, 0, x, .2, Mix(silk, inks.Ink, .25), .05);
        c.Shape($"M-.28,-.94C-.4,-.5 -.8,-.3 -1.12,.02H1.12C.8,-.3 .4,-.5 .28,-.94z", silk);
        foreach (var rib in (double[])[-.56, 0, .56]) c.Outline($"M{rib * .4},-.92Q{rib * .7},-.45 {rib * 1.2},0", Mix(silk, inks.Ink, .25), .035);
        c.Rectangle(-1.12, -.04, 2.24, .08, Mix(silk, inks.Shine, .5));
        c.Glow(0, .1, 5.4, 4.6, inks.Lamp, .75 * inks.Dark);
    }, above);

    /// <summary>A lace edge hanging down from a board; both ends and its height in the canvas's measure.</summary>
    public static void Lace(this SKCanvas canvas, double from, double to, double y, double drop, SKColor thread)
    {
        var points = Math.Max(1, (int)Math.Round((to - from) / drop / 1.1));
        var step = (to - from) / points;
        canvas.Rectangle(from, y, to - from, drop * .3, thread);
        for (var i = 0; i < points; i++)
        {
            var x = from + i * step;
            canvas.Shape($"M{x},{y + drop * .28}h{step}Q{x + step * .9},{y + drop * .85} {x + step / 2},{y + drop}Q{x + step * .1},{y + drop * .85} {x},{y + drop * .28}z", thread);
            canvas.Oval(x + step / 2, y + drop * .52, step * .13, step * .13, Walnut.Alpha(.5));
        }
    }

    /// <summary>A window on the yard with a lace curtain that ends where one wants to look out.</summary>
    public static void YardWindow(this Stage stage, double from, double to, double low, double high, int panes = 2)
    {
        stage.Window(from, to, low, high, Enamel, view => FlatYard.Scenery(view), panes);
        stage.Canvas.Lace(stage.Across(from), stage.Across(to), stage.Up(high), stage.Ground * .10, stage.Inks.Indoors(Inks.Paper).Alpha(.85));
    }
}
