using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Things that stand in rooms or hang on their walls.</summary>
public static class Furniture
{
    /// <summary>A plain chair from the side, its back at the left.</summary>
    public static void Chair(this Stage stage, double at, double tall = .34, bool mirrored = false) =>
        stage.Stand(at, tall, c => Chair(c, stage.Inks.Ink), mirrored: mirrored);

    /// <summary>A chair one unit high, its feet at the origin.</summary>
    public static void Chair(SKCanvas c, SKColor ink)
    {
        c.Rectangle(-.28, -.52, .62, .07, ink);
        c.Rectangle(-.28, -1.05, .06, 1.05, ink);
        c.Rectangle(.28, -.5, .05, .5, ink);
    }

    /// <summary>A table with four legs. <paramref name="things"/> draws what lies on it, in the table's measure: its top is at -1.</summary>
    public static void Table(this Stage stage, double at, double tall, double wide, SKColor wood, Action<SKCanvas> things) => stage.Stand(at, tall, c =>
    {
        foreach (var x in (double[])[.1 - wide / 2, wide / 2 - .18]) c.Rectangle(x, -.92, .08, .92, stage.Inks.Ink);
        c.Rectangle(-wide / 2, -1, wide, .1, stage.Inks.Indoors(wood));
        things(c);
    });

    /// <summary>A samovar on its foot, a little lower than one unit.</summary>
    public static void Samovar(SKCanvas c, Inks inks)
    {
        var brass = inks.Indoors(Color("#E6AA3E"));
        c.Rectangle(-.2, -.08, .4, .06, brass);
        c.Rectangle(-.07, -.2, .14, .14, brass);
        c.Shape($"M-.13,-.16C-.3,-.3 -.3,-.5 -.26,-.64H.26C.3,-.5 .3,-.3 .13,-.16z", brass);
        c.Rectangle(-.2, -.4, .05, .2, Mix(brass, inks.Shine, .7));
        c.Rectangle(-.3, -.68, .6, .05, Mix(brass, inks.Ink, .3));
        c.Shape($"M-.14,-.68h.28l-.04,-.14h-.2z", brass);
        c.Line(-.24, -.28, -.44, -.28, brass, .06);
        foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * .28},-.56q{side * .16},.02 {side * .02},.14", Mix(brass, inks.Ink, .4), .05);
    }

    /// <summary>A high desk to stand at, seen from the front. <paramref name="things"/> draws what lies on its slope, which begins at -1.</summary>
    public static void Lectern(this Stage stage, double at, double tall, double wide, SKColor wood, Action<SKCanvas> things)
    {
        wood = stage.Inks.Indoors(wood);
        stage.Stand(at, tall, c =>
        {
            var half = wide / 2;
            c.Shape($"M{-half * .8},0L{-half * .9},-.84H{half * .9}L{half * .8},0z", Mix(wood, stage.Inks.Ink, .2));
            c.Rectangle(-half * .6, -.7, half * 1.2, .52, Mix(wood, stage.Inks.Ink, .4));
            c.Rectangle(-half * .92, -.06, half * 1.84, .06, Mix(wood, stage.Inks.Ink, .5));
            c.Shape($"M{-half * 1.1},-.84L{-half * .95},-1.08H{half * .95}L{half * 1.1},-.84z", Mix(wood, stage.Inks.Shine, .12));
            c.Rectangle(-half * 1.1, -.86, half * 2.2, .06, Mix(wood, stage.Inks.Shine, .4));
            things(c);
        });
    }

    /// <summary>A deep armchair, seen from the front; from twice the width on it is a sofa.</summary>
    public static void Armchair(this Stage stage, double at, SKColor plush, double tall = .34, double wide = 1.1)
    {
        plush = stage.Inks.Indoors(plush);
        stage.Stand(at, tall, c =>
        {
            var half = wide / 2;
            c.RoundRectangle(-half, -1, wide, .9, .2, plush);
            foreach (var arm in (double[])[-half - .15, half - .15]) c.RoundRectangle(arm, -.62, .3, .56, .12, Mix(plush, stage.Inks.Ink, .25));
            c.RoundRectangle(.13 - half, -.46, wide - .26, .2, .08, Mix(plush, stage.Inks.Shine, .2));
        });
    }

    /// <summary>A bar stool.</summary>
    public static void Stool(this Stage stage, double at, double tall) => stage.Stand(at, tall, c =>
    {
        c.RoundRectangle(-.5, -1.1, 1, .16, .08, stage.Inks.Indoors(Color("#8A4A3A")));
        c.Rectangle(-.05, -1, .1, 1, stage.Inks.Ink);
        c.Rectangle(-.35, -.06, .7, .06, stage.Inks.Ink);
    });

    /// <summary>A bed seen from its side, the pillow at the left.</summary>
    public static void Bed(this Stage stage, double at, double tall, SKColor blanket, bool taken = false, double above = 0, bool mirrored = false)
    {
        var inks = stage.Inks;
        var sheet = inks.Indoors(Color("#EFE8D8"));
        blanket = inks.Indoors(blanket);
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(0, -.42, 3.6, .1, inks.Ink);
            c.Rectangle(0, -.95, .1, .95, inks.Ink);
            c.Rectangle(3.5, -.75, .1, .75, inks.Ink);
            c.RoundRectangle(.1, -.62, 3.4, .22, .06, sheet);
            c.RoundRectangle(.14, -.80, .72, .24, .1, sheet);
            if (taken)
            {
                c.Oval(.62, -.84, .17, .15, inks.Indoors(Color("#C98E68")));
                c.Shape($"M.47,-.9c.06,-.14 .26,-.12 .3,0z", inks.Ink);
                c.Shape($"M.8,-.6C.9,-.98 1.3,-.98 2,-.9C2.7,-.86 2.9,-1.0 3.3,-.8V-.4H.8z", blanket);
                c.Shape($"M.8,-.6C.84,-.8 .92,-.87 1.06,-.92L1.26,-.93C1.1,-.82 1.02,-.7 1,-.4H.8z", sheet);
            }
            else c.Shape($"M1.1,-.7C1.8,-.76 2.6,-.68 3.5,-.68V-.36H1.1z", blanket);
        }, above, mirrored);
    }

    /// <summary>Two beds, one over the other, with a ladder at the foot.</summary>
    public static void Bunk(this Stage stage, double at, double tall, SKColor lower, SKColor upper, bool mirrored = false)
    {
        stage.Bed(at, tall * .4, lower, mirrored: mirrored);
        stage.Bed(at, tall * .4, upper, taken: true, above: tall * .52, mirrored: mirrored);
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(0, -1.02, .05, 1.02, stage.Inks.Ink);
            c.Rectangle(1.39, -1.02, .05, 1.02, stage.Inks.Ink);
            c.Rectangle(1.16, -.98, .03, .98, stage.Inks.Ink);
            for (var y = -.9; y < -.05; y += .17) c.Rectangle(1.16, y, .26, .03, stage.Inks.Ink);
        }, mirrored: mirrored);
    }

    /// <summary>A radiator with other people's socks on it.</summary>
    public static void Radiator(this Stage stage, double from, double to, double tall, bool socks)
    {
        var inks = stage.Inks;
        var iron = inks.Indoors(Color("#D8CDB0"));
        stage.Stand(from, tall, c =>
        {
            var length = stage.Across(to - from) / (stage.Ground * tall);
            for (var x = 0.0; x < length; x += .2) c.RoundRectangle(x, -1, .15, .86, .06, iron);
            c.Rectangle(0, -.85, length, .05, Mix(iron, inks.Ink, .3));
            if (!socks) return;
            SKColor[] wool = [Inks.Copper, Inks.Red, Inks.Ochre, Color("#4A78A0")];
            for (var i = 0; i * .55 + .6 < length; i++)
            {
                c.Shape($"M{.2 + i * .55},-1.05h.2v.42l.16,.1v.12h-.3l-.06,-.1z", inks.Indoors(wool[i % 4]));
            }
        });
    }

    /// <summary>A plant in a tub; every office has one and nobody waters it.</summary>
    public static void Plant(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        var leaf = inks.Indoors(Color("#2F6F5C"));
        stage.Stand(at, tall, c =>
        {
            for (var i = -3; i <= 3; i++)
            {
                var (x, y) = (i * .13, -.98 + Math.Abs(i) * .13);
                c.Shape($"M0,-.2C{x * .4 - .08},{y * .6} {x - .06},{y} {x * 1.25},{y}C{x + .1},{y * .7} {x * .4 + .08},{y * .4} 0,-.2z", i % 2 == 0 ? leaf : Mix(leaf, inks.Ink, .3));
            }
            c.Shape($"M-.17,-.27h.34l-.05,.27h-.24z", inks.Indoors(Color("#A0604A")));
        });
    }

    /// <summary>A row of coats on hooks under a board that hangs <paramref name="above"/> the floor.</summary>
    public static void CoatHooks(this Stage stage, double from, double above, int count, int seed, double size = .3) => stage.Stand(from, size, c =>
    {
        var inks = stage.Inks;
        SKColor[] cloth = [Color("#3F6A70"), Color("#8A6A3A"), Color("#5A4A5E"), Color("#6E7A4A"), Color("#B9A07A")];
        c.Rectangle(-.1, 0, count * .3, .05, inks.Indoors(Color("#6A3C24")));
        for (var i = 0; i < count; i++)
        {
            var (x, fall) = (i * .3, .5 + (i + seed) * 3 % 4 * .08);
            c.Shape($"M{x - .04},.02h.08l.09,.12l.04,{fall}h-.34l.04,{-fall}z", inks.Indoors(cloth[(i + seed) % cloth.Length]));
        }
    }, above);

    /// <summary>A framed board on the wall; <paramref name="content"/> draws in a square of one unit around the middle.</summary>
    public static void Board(this Stage stage, double at, double above, double tall, double wide, SKColor frame, SKColor ground, Action<SKCanvas> content) =>
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(-wide / 2 - .05, -.55, wide + .1, 1.1, frame);
            c.Rectangle(-wide / 2, -.5, wide, 1, ground);
            content(c);
        }, above);

    /// <summary>A board of notices that nobody takes down.</summary>
    public static void Notices(this Stage stage, double at, double above) =>
        stage.Board(at, above, .34, 1.7, stage.Inks.Indoors(Color("#7A5238")), stage.Inks.Indoors(Color("#B98A58")), c =>
        {
            var random = new Random(4);
            for (var i = 0; i < 8; i++)
            {
                var (x, y) = (-.76 + i % 4 * .4, -.4 + i / 4 * .44);
                var paper = i == 5 ? Inks.Red : i % 3 == 1 ? Inks.Ochre : Inks.Paper;
                c.Rectangle(x, y + random.NextDouble() * .06, .27, .34, stage.Inks.Indoors(paper));
                for (var line = 0; line < 3; line++) c.Rectangle(x + .04, y + .13 + line * .07, .19, .02, stage.Inks.Ink.Alpha(.5));
            }
        });

    /// <summary>Red, on its hook, checked once a year by somebody with a pen.</summary>
    public static void Extinguisher(this Stage stage, double at) => stage.Stand(at, .26, c =>
    {
        c.RoundRectangle(-.17, -.78, .34, .78, .12, Inks.Red);
        c.Rectangle(-.17, -.46, .34, .16, Inks.Paper);
        c.Rectangle(-.05, -.92, .10, .16, stage.Inks.Ink);
        c.Line(-.05, -.9, .14, -.98, stage.Inks.Ink, .06);
        c.Outline($"M.04,-.86Q.32,-.84 .28,-.36", stage.Inks.Ink, .05);
    }, above: .29);
}
