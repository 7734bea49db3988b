using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Battery: galleries around a glass hall, and the gun they are named after.</summary>
public static class Mall
{
    const double Storey = .335;
    static readonly Action<SKCanvas, SKColor>[] Displays = [Dress, Boot, Cake, Bear, Hat, Teapot];

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 31, disc: .44);
        stage.FarRoofs(seed: 21, tall: .7, from: .3, to: .7);
        stage.Mist(.5);
        GlassWall(stage, .5);
        stage.Glow(.5, .35, 1.3, inks.Shine, .45 * inks.Dark);
        stage.HangingLamps(.80, Color("#D9A39A"), .355, .645);
        for (var floor = 0; floor < 3; floor++)
        {
            Gallery(stage, 0, .305, floor, seed: floor);
            Gallery(stage, .695, 1, floor, seed: floor + 2);
        }
        Escalator(stage, .405, .305, 0, Storey);
        Escalator(stage, .595, .695, 0, Storey);
        Cannon(stage, .5);
        stage.Traveller(.43, .25);
        stage.Person(.572, .25, mirrored: true);
        stage.Traveller(.10, .25, mirrored: true);
        stage.Person(.235, .25);
        stage.Traveller(.80, .25);
        stage.Person(.93, .25, mirrored: true);
    }

    static void GlassWall(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var iron = stage.Inks.Indoors(Color("#6E5560"));
        for (var i = -5; i <= 5; i++) c.Line(i * .22, 0, i * .22, -1, iron, .014);
        for (var y = -.2; y > -1; y -= .2) c.Line(-1.3, y, 1.3, y, iron, .01);
    });

    static void Gallery(Stage stage, double from, double to, int floor, int seed)
    {
        var inks = stage.Inks;
        var plaster = inks.Indoors(Color("#D9A39A"));
        var cream = inks.Indoors(Color("#F4E6D4"));
        var low = floor * Storey;
        stage.Block(from, to, low, low + Storey, plaster);
        stage.Stand(from, Storey, c =>
        {
            const int Shops = 3;
            var length = stage.Across(to - from) / (stage.Ground * Storey);
            SKColor[] signs = [Color("#2F6F78"), Color("#5B4270"), Color("#C98A2B"), Color("#3E5C7C")];
            for (var i = 0; i < Shops; i++)
            {
                var (x, width) = (length * (i + .06) / Shops, length * .88 / Shops);
                var sign = inks.Indoors(signs[(seed + i) % signs.Length]);
                c.Rectangle(x, -.84, width, .84, Mix(sign, inks.Ink, .35));
                c.Rectangle(x + .05, -.64, width - .1, .64, Mix(inks.Lamp, inks.Shine, inks.ByLight(.8, .45)));
                c.Rectangle(x + width * .64, -.64, .04, .64, sign);
                c.Rectangle(x, -.84, width, .17, sign);
                c.At(x + width * .33, 0, 1, window => Displays[(seed * 2 + i) % Displays.Length](window, Mix(sign, inks.Ink, .15)));
            }
        }, above: low);
        stage.Block(from, to, low + Storey - .045, low + Storey, cream);
        if (floor == 0) return;
        stage.Person(from + .06 + floor * .07, .25, above: low);
        stage.Person(from + .2 - floor * .03, .24, mirrored: true, above: low);
        stage.Block(from, to, low, low + .1, inks.Indoors(Color("#A9CFCB")).Alpha(.6));
        stage.Block(from, to, low + .1, low + .115, inks.Ink);
    }

    static void Escalator(Stage stage, double foot, double head, double low, double high)
    {
        var inks = stage.Inks;
        var (x1, y1, x2, y2, h) = (stage.Across(foot), stage.Up(low), stage.Across(head), stage.Up(high), stage.Ground);
        for (var i = 1; i < 4; i++) stage.Person(foot + (head - foot) * i * .25, .24, mirrored: head < foot, above: low + (high - low) * i * .25);
        stage.Canvas.Shape($"M{x1},{y1}L{x2},{y2}v{h * .08}L{x1 + (x2 - x1) * .2},{y1}z", inks.Ink);
        stage.Canvas.Shape($"M{x1},{y1}L{x2},{y2}v{-h * .1}L{x1},{y1 - h * .1}z", inks.Indoors(Color("#A9CFCB")).Alpha(.7));
        stage.Canvas.Outline($"M{x1},{y1 - h * .1}L{x2},{y2 - h * .1}", inks.Ink, h * .018);
    }

    static void Cannon(Stage stage, double at) => stage.Stand(at, .62, c =>
    {
        var inks = stage.Inks;
        var bronze = inks.Indoors(Color("#3F5A50"));
        var stone = inks.Indoors(Color("#A8746E"));
        c.Rectangle(-.62, -.26, 1.24, .26, stone);
        c.Rectangle(-.68, -.3, 1.36, .05, Mix(stone, inks.Ink, .15));
        c.Rectangle(-.68, -.05, 1.36, .05, Mix(stone, inks.Ink, .25));
        c.Shape($"M-.62,-.3L-.02,-.66H.16L.1,-.5L-.44,-.3z", inks.Ink);
        c.Save();
        c.Translate(.02f, -.66f);
        c.RotateDegrees(-20);
        c.Oval(-.53, 0, .055, .05, bronze);
        c.Shape($"M-.48,-.12L.72,-.075V.075L-.48,.12C-.52,.06 -.52,-.06 -.48,-.12z", bronze);
        c.Rectangle(.68, -.1, .08, .2, bronze);
        foreach (var x in (double[])[-.36, -.08, .3, .62]) c.Rectangle(x, -.125, .035, .25, Inks.Ochre);
        c.Line(-.44, -.07, .68, -.035, inks.Shine.Alpha(.5), .02);
        c.Restore();
        Bag(c, .715, -.9);
        c.Frame(-.18, -.72, .42, .42, .21, inks.Ink, .05);
        for (var i = 0; i < 4; i++)
        {
            var (x, y) = (Math.Sin(i * Math.PI / 4) * .2, Math.Cos(i * Math.PI / 4) * .2);
            c.Line(.03 - x, -.51 - y, .03 + x, -.51 + y, inks.Ink, .03);
        }
        c.Oval(.03, -.51, .05, .05, Inks.Ochre);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(.34, -.36), (.46, -.36), (.4, -.46)]) c.Oval(x, y, .06, .06, inks.Ink);
    });

    // Somebody always hangs one there.
    static void Bag(SKCanvas c, double x, double y)
    {
        c.Outline($"M{x - .05},{y + .12}L{x},{y - .1}L{x + .05},{y + .12}", Inks.Paper, .014);
        c.Shape($"M{x - .09},{y + .11}h.18l.02,.24h-.22z", Inks.Red);
        c.Rectangle(x - .04, y + .18, .08, .08, Inks.Paper);
    }

    static void Dress(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.1,-.56h.05q.05,.07 .1,0h.05l-.02,.2l.16,.3h-.48l.16,-.3z", color);
        c.Rectangle(-.01, -.1, .02, .1, color);
    }

    static void Boot(SKCanvas c, SKColor color) => c.Shape($"M-.12,-.46h.2v.26l.2,.08v.12h-.4z", color);

    static void Cake(SKCanvas c, SKColor color)
    {
        c.Rectangle(-.24, -.18, .48, .12, color);
        c.Rectangle(-.16, -.32, .32, .12, color);
        c.Oval(0, -.38, .05, .05, color);
        c.Rectangle(-.03, -.06, .06, .06, color);
    }

    static void Bear(SKCanvas c, SKColor color)
    {
        c.Oval(0, -.15, .15, .16, color);
        c.Oval(0, -.38, .11, .1, color);
        foreach (var side in (int[])[-1, 1])
        {
            c.Oval(side * .09, -.47, .045, .045, color);
            c.Oval(side * .15, -.05, .07, .05, color);
        }
    }

    static void Hat(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.28,-.26h.56v.05h-.56z", color);
        c.Shape($"M-.15,-.27l.03,-.2h.24l.03,.2z", color);
        c.Rectangle(-.02, -.21, .04, .21, color);
    }

    static void Teapot(SKCanvas c, SKColor color)
    {
        c.Oval(0, -.17, .17, .15, color);
        c.Oval(0, -.35, .04, .04, color);
        c.Outline($"M.14,-.12L.28,-.28", color, .05);
        c.Outline($"M-.15,-.25c-.16,-.02 -.14,.16 0,.16", color, .035);
    }
}
