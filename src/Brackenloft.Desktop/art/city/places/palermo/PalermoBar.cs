/*
 * Paints the bar from the wall forwards: four mirrors with their shelves, the panel behind the
 * coffee machine, the counter, the things that stand on it, and the stools last. Scenery sets this
 * order and hands each piece to a helper. Mirror opens a smaller stage of its own, in which
 * Bottles fills two shelves. Chance is seeded from fixed numbers, so the helpers ask for the same
 * bottles and lemons at every drawing.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The bar of the Palermo: every bottle is there twice, and an eagle guards the coffee.</summary>
public static class PalermoBar
{
    /// <summary>
    /// Height of the counter as a share of the stage. The mirrors start here and machine, jars and
    /// cups stand on it, so they move together.
    /// </summary>
    const double Top = .30;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Palermo.Walnut);
        (double From, double To)[] mirrors = [(.025, .195), (.22, .39), (.615, .785), (.81, .98)];
        // A seed for each mirror, 440 to 443, keeps their shelves from being stocked alike.
        for (var i = 0; i < mirrors.Length; i++) Mirror(stage, mirrors[i].From, mirrors[i].To, 440 + i);
        stage.Block(.405, .60, 0, 1, inks.Indoors(Color("#5A3426")));
        stage.Glow(.5025, .62, 1.5, inks.Lamp, .55);
        Counter(stage);
        stage.Stand(.5025, .665, c => Machine(c, inks), above: Top);
        // A jar's place doubles as its seed, which turns the lemons differently from jar to jar.
        foreach (var at in (double[])[.335, .381, .425, .58, .624, .670]) stage.Stand(at, .36, c => Jar(c, inks, (int)(at * 1000)), above: Top);
        foreach (var at in (double[])[.07, .10, .13, .80, .83]) stage.Stand(at, .05, c => Cups(c, inks), above: Top);
        foreach (var at in (double[])[.07, .21, .35, .63, .77, .91]) stage.Stool(at, .19);
    }

    /// <summary>The hall behind your back, then the bottles, once from behind and once from the front.</summary>
    static void Mirror(Stage stage, double from, double to, int seed)
    {
        var inks = stage.Inks;
        stage.Niche(from, to, Top, .96, stage.Ground * .20, Palermo.Brass, .028, view =>
        {
            view.Fade(0, 1, 0, 1, inks.Indoors(Color("#5F9A92")), inks.Indoors(Color("#A8CCB8")));
            view.Stand(.5, 1, c =>
            {
                foreach (var x in (double[])[-.38, .38])
                {
                    c.Line(x, -1, x, -.86, inks.Ink, .012);
                    c.Shape($"M{x - .09},-.78q.09,-.14 .18,0z", inks.Indoors(Palermo.Green));
                    c.Oval(x, -.775, .05, .02, inks.Shine);
                    c.Glow(x, -.77, .4, .3, inks.Lamp, .5);
                }
                c.Shape($"M-1,0L.9,-1H1.15L-.6,0z", SKColors.White.Alpha(.12));
            });
            // Heights are shares of the mirror, not of the bar. Both shelves get the same seed,
            // and Bottles adds the height to tell them apart.
            foreach (var board in (double[])[.02, .40]) Bottles(view, board, seed);
        });
    }

    static void Bottles(Stage view, double board, int seed)
    {
        var (c, inks, size) = (view.Canvas, view.Inks, view.Ground * .50);
        // The faint row is drawn first, moved right by .09 and up by .036 of a bottle's size, so
        // the solid row covers most of it and the rest reads as a reflection.
        foreach (var (shift, strength) in (ReadOnlySpan<(double, double)>)[(.09, .32), (0, 1)])
        {
            // The layer fades the finished row as a whole. Fading the parts of a bottle one by one
            // would let them show through each other.
            using var layer = new SKPaint { Color = SKColors.White.Alpha(strength) };
            // Made anew in each pass on purpose: the same seed has to give both rows the same
            // bottles. Mirror 440 uses 442 for the lower shelf and 480 for the upper.
            var random = new Random(seed + (int)(board * 100));
            c.SaveLayer(layer);
            // There is no step here because the callback moves x on by the width that Bottle
            // returns, plus an eighth or so. That width must be above zero, or the loop would not
            // end.
            for (var x = size * (.1 + shift); x < view.Width - size * .15;)
            {
                c.At(x, view.Up(board) - size * shift * .4, size, bottle => x += Wares.Bottle(bottle, random, inks) * size * 1.12);
            }
            c.Restore();
        }
        view.Block(0, 1, board - .02, board, Mix(Palermo.Cream, inks.Pane, .3).Alpha(.85));
    }

    static void Counter(Stage stage)
    {
        var inks = stage.Inks;
        stage.Counter(0, 1, Top - .035, Palermo.Green, Color("#F0E6D4"));
        var brass = inks.Indoors(Palermo.Brass);
        // Fourteen brass diamonds, from .035 to .945; the next would fall at 1.015, past the end
        // of the counter.
        for (var at = .035; at < 1; at += .07) stage.Stand(at, .08, c => c.Shape($"M0,-1L.45,0L0,1L-.45,0z", brass), above: .14);
        stage.Block(0, 1, .035, .05, brass);
    }

    static void Machine(SKCanvas c, Inks inks)
    {
        var (copper, brass) = (inks.Indoors(Color("#E07A44")), inks.Indoors(Color("#F4BC58")));
        var shade = Mix(copper, inks.Ink, .35);
        c.Rectangle(-.36, -.05, .72, .05, inks.Ink);
        c.Rectangle(-.30, -.09, .60, .04, brass);
        c.Rectangle(-.22, -.60, .44, .51, copper);
        c.Rectangle(.08, -.60, .14, .51, shade);
        c.Rectangle(-.18, -.60, .035, .51, Mix(copper, inks.Shine, .6));
        foreach (var y in (double[])[-.61, -.36, -.13]) c.Rectangle(-.24, y, .48, .03, brass);
        // The sign mirrors the centre of each part. A rectangle starts at its left edge, so half
        // the width is taken off after mirroring: the handles' sockets span -.37 to -.29 and .29
        // to .37.
        foreach (var side in (int[])[-1, 1])
        {
            c.Line(side * .22, -.29, side * .34, -.29, brass, .05);
            c.Rectangle(side * .33 - .04, -.31, .08, .07, brass);
            c.Line(side * .33, -.27, side * .46, -.24, inks.Ink, .03);
            c.Rectangle(side * .33 - .045, -.13, .09, .05, Inks.Paper);
        }
        c.At(0, -.475, .075, dial => Plumbing.Gauge(dial, inks, .67));
        c.Shape($"M-.25,-.62C-.25,-.74 -.12,-.79 0,-.79S.25,-.74 .25,-.62z", copper);
        c.Shape($"M.06,-.785C.16,-.77 .25,-.72 .25,-.62H.1Q.12,-.7 .06,-.785z", shade);
        Eagle(c, inks, brass);
    }

    // It has been polished so often that it smiles.
    static void Eagle(SKCanvas c, Inks inks, SKColor brass)
    {
        var shade = Mix(brass, inks.Ink, .35);
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M{side * .03},-.82C{side * .12},-.94 {side * .28},-.98 {side * .44},-.95L{side * .38},-.90L{side * .41},-.87L{side * .32},-.85L{side * .34},-.81L{side * .24},-.80L{side * .24},-.76L{side * .04},-.77z", side < 0 ? brass : Mix(brass, shade, .5));
            c.Outline($"M{side * .36},-.90L{side * .14},-.87M{side * .30},-.85L{side * .13},-.83", shade, .01);
        }
        // The body follows the wings and hides their roots. It is drawn once and not mirrored, so
        // the beak points right.
        c.Shape($"M-.06,-.78C-.09,-.88 -.05,-.93 -.04,-.96C-.04,-1.02 .04,-1.03 .06,-.985L.11,-.965L.05,-.945C.07,-.9 .09,-.86 .06,-.78z", brass);
        c.Oval(.025, -.985, .01, .01, inks.Ink);
        c.Shape($"M-.06,-.79H.06L.03,-.73H-.03z", shade);
    }

    static void Jar(SKCanvas c, Inks inks, int seed)
    {
        c.RoundRectangle(-.30, -.84, .60, .84, .1, Mix(inks.Indoors(Color("#BFD8C8")), inks.Ink, .35));
        // Two lemons to a row, four rows, from the bottom up. The turn stays between -30 and 29
        // degrees; with seed 335 the first gets 5 and the second -8.
        for (var i = 0; i < 8; i++) c.At(i % 2 * .25 - .125, -.12 - i / 2 * .17, .27, lemon => Palermo.Lemon(lemon, inks), turn: (seed + i * 47) % 60 - 30);
        c.Rectangle(-.24, -.78, .05, .68, SKColors.White.Alpha(.45));
        c.Rectangle(-.25, -.92, .50, .1, inks.Indoors(Palermo.Brass));
        c.Oval(0, -.95, .07, .05, inks.Indoors(Palermo.Brass));
    }

    static void Cups(SKCanvas c, Inks inks)
    {
        // Each cup is .8 high but stands only .6 above the last, so it sits in the one below and
        // hides its rim. The alternating shade keeps them apart.
        for (var i = 0; i < 3; i++) c.Shape($"M-.55,{-.9 - i * .6}h1.1l-.15,.8h-.8z", i % 2 == 0 ? Inks.Paper : Mix(Inks.Paper, inks.Ink, .15));
    }
}
