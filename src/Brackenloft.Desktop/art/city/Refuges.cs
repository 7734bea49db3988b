/*
 * Paints two interiors, the night shelter and the cathedral. Both public methods start with the
 * back wall and work forward, so architecture comes first, then light and furniture, with people
 * placed among them. Most helpers draw in local units through Stand, where the foot is 0 and up is
 * negative; Alcove and LightShafts draw straight on the stage's canvas, where 0 is the top and
 * Ground the floor. Several helpers add arms or hands to figures drawn elsewhere, and those depend
 * on matching positions and heights.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Places that let everybody in.</summary>
public static class Refuges
{
    /// <summary>The night shelter: old cellar vaults, one table, one lamp, soup for whoever comes.</summary>
    public static void Shelter(Stage stage)
    {
        stage.BackWall(Color("#7C8A90"));
        // Neighbouring alcoves lie .02 apart, and the back wall seen in these gaps forms the
        // piers.
        foreach (var (from, to) in (ReadOnlySpan<(double, double)>)[(.012, .205), (.225, .345), (.365, .635), (.655, .785), (.805, .993)])
        {
            Alcove(stage, from, to);
        }
        stage.Bunk(.022, .80, Color("#5B7F8A"), Color("#8A6A50"));
        stage.Bunk(.985, .80, Color("#6E7F5A"), Color("#7A6A88"), mirrored: true);
        Coats(stage, .24);
        stage.Glow(.5, .45, 1.2, stage.Inks.Lamp, .4);
        stage.HangingLamps(.70, Color("#3F5F6E"), .50);
        CardTable(stage, .50);
        SoupPot(stage, .70);
        stage.Person(.755, .55, mirrored: true);
        stage.Scarf(.663, .54, Color("#C9A883"));
        // The two positions repeat those of the scarfed figure and the mirrored person above, and
        // Helping repeats their heights of .54 and .55. Moving a figure without its arm would part
        // them.
        Helping(stage, ladle: .663, bowl: .755);
    }

    static void Alcove(Stage stage, double from, double to)
    {
        var stone = stage.Inks.Indoors(Color("#A39C88"));
        var (left, width, height) = (stage.Across(from), stage.Across(to - from), stage.Ground);
        // The sides rise to .36 of the height measured from the top. The control points at .03
        // pull the curve up without being reached: with a ground of 1000 the arch springs at 360
        // and its crown lies at about 112.
        stage.Canvas.Shape($"M{left},{height}V{height * .36}C{left},{height * .03} {left + width},{height * .03} {left + width},{height * .36}V{height}z", stone);
    }

    static void Coats(Stage stage, double at) => stage.Stand(at, .36, c =>
    {
        var inks = stage.Inks;
        // The rail hangs at 1.72 times the local height of .36, so at about .62 of the stage's
        // ground height.
        c.Rectangle(-.05, -1.72, 1.7, .07, inks.Indoors(Color("#7A5238")));
        SKColor[] cloth = [Color("#4F6A6E"), Color("#6E5A44"), Color("#5A5468"), Color("#8A7A5A")];
        for (var i = 0; i < cloth.Length; i++)
        {
            // Multiplication comes before addition here, so coats fall .8 and .94 by turns.
            var (x, fall) = (.18 + i * .42, .8 + i % 2 * .14);
            c.Shape($"M{x - .05},-1.66h.1l.12,.14l.05,{fall}h-.44l.05,{-fall}z", inks.Indoors(cloth[i]));
            foreach (var boot in (double[])[x - .16, x + .04]) c.Shape($"M{boot},0v-.34h.1v.22l.06,.05v.07z", inks.Ink);
        }
    });

    static void SoupPot(Stage stage, double at) => stage.Stand(at, .25, c =>
    {
        var inks = stage.Inks;
        var pot = inks.Indoors(Color("#D3DDE1"));
        c.Rectangle(-.62, -1, 1.24, 1, inks.Ink);
        c.Rectangle(-.4, -.66, .8, .3, Color("#E08A3C"));
        // Four bars, from -.3 to .3, painted over the fire.
        for (var x = -.3; x < .4; x += .2) c.Rectangle(x, -.66, .05, .3, inks.Ink);
        c.Rectangle(-.7, -1.06, 1.4, .08, Mix(inks.Ink, inks.Shine, .25));
        // The pot reaches down to -1.04 and so overlaps the stove plate, leaving no gap beneath
        // it.
        c.RoundRectangle(-.48, -1.72, .96, .68, .08, pot);
        c.Rectangle(.2, -1.7, .28, .62, Mix(pot, inks.Ink, .25));
        c.Rectangle(-.54, -1.76, 1.08, .08, Mix(pot, inks.Shine, .4));
        foreach (var x in (double[])[-.2, .05, .28]) c.Outline($"M{x},-1.9c-.14,-.16 .14,-.24 0,-.42s.1,-.2 .02,-.34", inks.Shine.Alpha(.5), .06);
    });

    // One has the ladle, the other has the bowl.
    static void Helping(Stage stage, double ladle, double bowl)
    {
        var ink = stage.Inks.Ink;
        stage.Stand(ladle, .54, c =>
        {
            c.Line(.26, -1.06, .33, -.76, Mix(ink, stage.Inks.Shine, .6), .022);
            c.Outline($"M.05,-.66L.17,-.7L.28,-.95", ink, .05);
        });
        // Mirrored like the person holding the bowl, so that the arm reaches left towards the
        // ladle.
        stage.Stand(bowl, .55, c =>
        {
            c.Outline($"M.06,-.68L.1,-.5L.2,-.55", ink, .05);
            c.Shape($"M.14,-.64h.2q-.02,.1 -.1,.1t-.1,-.1z", Inks.Paper);
        }, mirrored: true);
    }

    // Two play, the others know better.
    static void CardTable(Stage stage, double at)
    {
        var inks = stage.Inks;
        // The onlookers come first and so stand behind players and table.
        foreach (var x in (double[])[-.028, .034]) stage.Person(at + x, .59);
        // One pass for each player. The right one is mirrored, so both face the table, and stool,
        // body and arms share the same offset of .085.
        foreach (var side in (int[])[-1, 1])
        {
            stage.Block(at + side * .085 - .02, at + side * .085 + .02, .14, .17, inks.Indoors(Color("#7A5238")));
            foreach (var leg in (double[])[-.016, .012]) stage.Block(at + side * .085 + leg, at + side * .085 + leg + .004, 0, .14, inks.Ink);
            // The .17 is the top of the stool's seat, and the arms below are lifted by the same
            // amount. All three have to agree.
            stage.Sitting(at + side * .085, .36, .17, mirrored: side > 0);
            stage.Stand(at + side * .085, .36, c =>
            {
                c.Outline($"M.02,-.46L.2,-.3L.38,-.36", inks.Ink, .09);
                foreach (var lean in (float[])[-24, 0, 24])
                {
                    // Each card turns around the hand at (.4, -.36). Without restoring the canvas,
                    // shifts and turns would add up, and the second card would lean by -24 instead
                    // of standing upright.
                    c.Save();
                    c.Translate(.4f, -.36f);
                    c.RotateDegrees(lean);
                    c.Rectangle(-.05, -.18, .1, .16, lean == 0 ? Inks.Ochre : Inks.Paper);
                    c.Restore();
                }
            }, above: .17, mirrored: side > 0);
        }
        // The table is drawn last so that it covers the players' knees.
        stage.Stand(at, .30, c =>
        {
            c.Rectangle(-1.2, -1, 2.4, .09, inks.Indoors(Color("#C99A5B")));
            foreach (var x in (double[])[-1.05, .97]) c.Rectangle(x, -.92, .08, .92, inks.Ink);
            foreach (var x in (double[])[-.3, .1, .2]) c.Rectangle(x, -1.03, .16, .03, Inks.Paper);
        });
    }

    /// <summary>The cathedral: lapis columns, a golden wall of icons, light falling in from far above.</summary>
    public static void Sobor(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#2F4470"));
        foreach (var x in (double[])[.13, .87]) Fresco(stage, x);
        IconWall(stage, .5);
        // The pillars follow the frescoes and the icon wall, so they stand in front of both, with
        // one on either side of each fresco.
        foreach (var x in (double[])[.045, .225, .775, .955]) Pillar(stage, x);
        // Nil in full daylight; the lamps count only as it gets dark.
        stage.Glow(.5, .35, 1.8, inks.Lamp, .45 * inks.Dark);
        LightShafts(stage);
        foreach (var x in (double[])[.13, .269, .731, .87]) Candles(stage, x);
        stage.Scarf(.345, .33, Color("#E9DDC0"));
        stage.Person(.43, .34);
        stage.Scarf(.60, .32, Color("#B8402C"), mirrored: true);
        stage.Person(.655, .35, mirrored: true);
    }

    static void Fresco(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        c.Shape($"M-.26,-.36v-.3c0,-.4 .52,-.4 .52,0v.3z", Inks.Ochre);
        c.Shape($"M-.22,-.4v-.26c0,-.34 .44,-.34 .44,0v.26z", Mix(inks.SkyMiddle, inks.Shine, inks.ByLight(.3, .05)));
        // The middle bar starts higher, under the crown of the arch, yet all three end at -.40:
        // -.91 + .51 and -.87 + .47.
        for (var i = -1; i <= 1; i++) c.Rectangle(i * .11 - .008, i == 0 ? -.91 : -.87, .016, i == 0 ? .51 : .47, inks.Ink);
        for (var y = -.8; y < -.4; y += .13) c.Rectangle(-.22, y, .44, .014, inks.Ink);
    });

    static void IconWall(Stage stage, double at)
    {
        var inks = stage.Inks;
        var gold = inks.Indoors(Color("#D9A040"));
        stage.Stand(at, 1, c =>
        {
            c.Rectangle(-1.36, -.9, 2.72, .9, gold);
            // Nine icons spaced .3 apart run from -1.2 to 1.2.
            for (var i = 0; i < 9; i++) Icon(c, inks, -1.2 + i * .3, -.64, .24, i);
            for (var i = 0; i < 8; i++)
            {
                // Places 3 and 4, at about -.16 and .16, are left free for the gate, which spans
                // -.24 to .24.
                if (i is 3 or 4) continue;
                Icon(c, inks, -1.14 + i * .326, -.14, .36, i + 2);
            }
            foreach (var y in (double[])[-.94, -.6, -.1]) c.Rectangle(-1.4, y, 2.8, .04, Mix(gold, inks.Shine, .4));
            c.Shape($"M-.24,0v-.4c0,-.24 .48,-.24 .48,0v.4z", Mix(gold, inks.Shine, .5));
            c.Line(0, -.57, 0, 0, inks.Ink, .012);
            // Both leaves of the gate come from one set of numbers, with side flipping them around
            // the centre line.
            foreach (var side in (int[])[-1, 1])
            {
                for (var i = 0; i < 3; i++) c.Frame(side * .115 - .08, -.43 + i * .14, .16, .11, .05, gold, .016);
                foreach (var x in (double[])[.02, .2]) c.Line(side * x, -.45, side * x, 0, gold, .012);
            }
        });
    }

    static void Icon(SKCanvas c, Inks inks, double x, double foot, double tall, int seed)
    {
        SKColor[] robes = [Color("#2F6F78"), Color("#7C3A34"), Color("#3E5C8C"), Color("#5E6F4A")];
        // The icon is drawn about 1 high with its foot at 0, then moved and scaled, so its width
        // grows along with tall. Restoring gives the next icon on the same canvas a fresh start.
        c.Save();
        c.Translate((float)x, (float)foot);
        c.Scale((float)tall);
        c.Shape($"M-.32,0v-.72c0,-.38 .64,-.38 .64,0v.72z", inks.Indoors(Color("#F0D48A")));
        // The seed wraps around the four robes, so 9 gives robe 1. It must not be negative, or the
        // index would be too.
        c.Shape($"M-.22,0C-.22,-.3 -.16,-.48 0,-.48C.16,-.48 .22,-.3 .22,0z", inks.Indoors(robes[seed % 4]));
        c.Oval(0, -.6, .19, .19, inks.Indoors(Color("#E8B04A")));
        c.Oval(0, -.6, .1, .13, inks.Indoors(Color("#8A5A40")));
        c.Restore();
    }

    static void Pillar(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var lapis = inks.Indoors(Color("#3F66A8"));
        c.Rectangle(-.15, -1, .3, 1, lapis);
        // A light and a dark strip over the flat blue make the column look round.
        c.Rectangle(-.15, -1, .06, 1, Mix(lapis, inks.Shine, .25));
        c.Rectangle(.05, -1, .1, 1, Mix(lapis, inks.Ink, .35));
        c.Rectangle(-.2, -.12, .4, .12, Inks.Ochre);
        c.Rectangle(-.18, -.16, .36, .04, Mix(Inks.Ochre, inks.Shine, .5));
    });

    static void LightShafts(Stage stage)
    {
        var (w, h) = (stage.Width, stage.Ground);
        var light = stage.Inks.Shine.Alpha(stage.Inks.ByLight(.22, .1));
        // Each shaft leans right and widens from .05 to .09 of the width. The first enters between
        // .30 and .35 and meets the floor between .41 and .50.
        foreach (var x in (double[])[.30, .42, .54]) stage.Canvas.Shape($"M{w * x},0h{w * .05}L{w * (x + .2)},{h}h{-w * .09}z", light);
    }

    static void Candles(Stage stage, double at) => stage.Stand(at, .28, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.05, -1, .1, 1, Inks.Ochre);
        c.Shape($"M-.3,0h.6l-.2,-.1h-.2z", Inks.Ochre);
        c.Shape($"M-.5,-1.05h1l-.1,.12h-.8z", Inks.Ochre);
        for (var i = 0; i < 7; i++)
        {
            // i * 3 % 4 runs 0, 3, 2, 1, 0, 3, 2, so heights go .2, .35, .3, .25 and again, uneven
            // but the same at each drawing.
            var (x, tall) = (-.42 + i * .14, .2 + i * 3 % 4 * .05);
            c.Rectangle(x - .02, -1.05 - tall, .04, tall, Inks.Paper);
            // The flame's centre sits .05 above the top of its candle, whatever the height.
            c.Oval(x, -1.1 - tall, .03, .065, inks.Shine);
        }
        c.Glow(0, -1.35, 1.7, 1.3, inks.Lamp, .55);
    });
}
