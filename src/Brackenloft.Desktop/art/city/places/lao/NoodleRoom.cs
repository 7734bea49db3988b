/*
 * Paints a noodle restaurant from back to front on the Stage given to Scenery, which calls the
 * private helpers in turn. Later strokes cover earlier ones, so the wall, slats and cloths come
 * before the lamps, table, counter and cat. Positions are fractions of the stage, while the
 * callbacks given to Stand draw in small coordinates of their own, where negative y is up. Colours
 * mostly pass through the stage's Inks, so the room follows its light.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The room of the Lao: one table for everybody, bowls up to the lamps, and a cat that waves at those who leave as well.</summary>
public static class NoodleRoom
{
    /// <summary>
    /// Bowls and cat stand at this height, and the counter is built from .035 less. Moving one
    /// without the other would leave them floating or sunk.
    /// </summary>
    const double CounterTop = .34;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Lao.Jade);
        Slats(stage);
        Cloths(stage, .715, .995);
        double[] lamps = [.07, .175, .28, .385, .49, .595];
        // Even lamps hang at .70 and odd ones at .78, so neighbours are not level.
        for (var i = 0; i < lamps.Length; i++) BasketLamp(stage, lamps[i], i % 2 == 0 ? .70 : .78);
        LongTable(stage, .035, .635);
        stage.Counter(.715, 1.01, CounterTop - .035, Color("#8A5C3C"), Lao.Bamboo);
        (double At, int Count)[] piles = [(.735, 8), (.770, 11), (.805, 9), (.972, 10)];
        // The piles leave the stretch from .805 to .972 free, and the cat sits near its middle, at
        // .887.
        foreach (var (at, count) in piles) stage.Stand(at, .20, c => Lao.Bowls(c, inks, count - 1), above: CounterTop);
        // Standing on .34 and .56 tall, the cat reaches about .90, past the cloths' lower edge at
        // .77. It must therefore be drawn after Cloths.
        stage.Stand(.887, .56, c => LuckyCat(c, inks), above: CounterTop);
        stage.Glow(.887, .62, .9, inks.Lamp, .35);
    }

    static void Slats(Stage stage)
    {
        var wood = stage.Inks.Indoors(Color("#3F6A62"));
        stage.Block(0, 1, 0, .46, wood);
        // A dark line .0022 wide every .0125 turns the plain panel into about eighty slats.
        for (var x = .0; x < 1; x += .0125) stage.Block(x, x + .0022, 0, .46, Mix(wood, stage.Inks.Ink, .4));
        // The bamboo rail starts at .45, just under the slats' upper ends at .46, and so hides
        // them.
        stage.Block(0, 1, .45, .475, stage.Inks.Indoors(Lao.Bamboo));
    }

    /// <summary>Short cloths over the counter: one bows on the way in.</summary>
    static void Cloths(Stage stage, double from, double to)
    {
        const int Count = 6;
        var inks = stage.Inks;
        var (cloth, step) = (inks.Indoors(Color("#2F567E")), (to - from) / Count);
        stage.Block(from - .006, 1, .945, .965, inks.Indoors(Lao.Bamboo));
        for (var i = 0; i < Count; i++)
        {
            // With .715 to .995 shared by six, a cloth gets about .047. Taking .001 off both sides
            // leaves a slit of .002 between neighbours.
            stage.Block(from + i * step + .001, from + (i + 1) * step - .001, .77, .945, i % 2 == 0 ? cloth : Mix(cloth, inks.Ink, .2));
            stage.Stand(from + (i + .5) * step, .06, c => c.Outline($"M-.9,.2q.45,-.6 .9,0t.9,0M-.9,.7q.45,-.6 .9,0t.9,0", inks.Indoors(Lao.Porcelain), .13), above: .87);
        }
    }

    static void BasketLamp(Stage stage, double at, double above) => stage.Stand(at, .15, c =>
    {
        var inks = stage.Inks;
        var straw = inks.Indoors(Color("#E8BC70"));
        // The cord runs eight units up, far beyond the shade, so that it leaves the picture at the
        // top from either hanging height.
        c.Line(0, -8, 0, -.7, inks.Ink, .05);
        c.Shape($"M-.16,-.8H.16C.7,-.6 .9,-.2 .94,.16H-.94C-.9,-.2 -.7,-.6 -.16,-.8z", straw);
        // A rib's upper end has a quarter of its lower offset: -.6 below becomes -.15 above, just
        // inside the neck's edge at -.16.
        foreach (var x in (double[])[-.6, -.3, 0, .3, .6]) c.Line(x * .25, -.78, x, .14, Mix(straw, inks.Ink, .4), .04);
        c.Outline($"M-.78,-.2H.78M-.52,-.52H.52", Mix(straw, inks.Ink, .4), .04);
        c.Oval(0, .2, .46, .17, inks.Shine);
        c.Glow(0, .3, 4.4, 4.4, inks.Lamp, .35 + .2 * inks.Dark);
    }, above);

    static void LongTable(Stage stage, double from, double to)
    {
        const double High = .32;
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#C88A4E"));
        stage.Block(from + .02, to - .02, High - .12, High - .09, Mix(wood, inks.Ink, .55));
        // The outer legs end flush with the rail: the last starts at to - .028, is .008 wide and
        // stops at to - .02.
        foreach (var at in (double[])[from + .02, (from + to) / 2, to - .028]) stage.Block(at, at + .008, 0, High, Mix(wood, inks.Ink, .6));
        stage.Block(from, to, High - .055, High, wood);
        stage.Block(from, to, High - .014, High, Mix(wood, inks.Shine, .4));
        var places = 0;
        // From .035 to .635 the first place is at .08 and the ninth at .608; a tenth would pass
        // the limit of .615. Places 1, 4 and 7, counted from zero, get chopsticks and steam.
        for (var at = from + .045; at < to - .02; at += .066, places++)
        {
            var warm = places % 3 == 1;
            // The loop shares one variable at, and the steam reads it inside this callback. The
            // right value depends on the callback running before the loop moves on; warm is fresh
            // in each round.
            stage.Stand(at, .17, c =>
            {
                Lao.Bowl(c, inks);
                if (!warm) return;
                c.Line(.1, -.36, .62, -.72, inks.Indoors(Color("#7A4630")), .04);
                c.Line(.04, -.36, .54, -.78, inks.Indoors(Color("#7A4630")), .04);
                c.At(-.1, -.40, 1.3, steam => Steam.Cloud(steam, SKColors.White, (int)(at * 1000), .5));
            }, above: High);
            stage.Stand(at, .21, c =>
            {
                foreach (var side in (int[])[-1, 1]) c.Line(side * .2, -.9, side * .34, 0, inks.Ink, .07);
                c.Line(-.28, -.35, .28, -.35, inks.Ink, .05);
                c.RoundRectangle(-.4, -1, .8, .15, .05, inks.Indoors(Lao.Jade));
            });
        }
    }

    static void LuckyCat(SKCanvas c, Inks inks)
    {
        var (fur, gold) = (inks.Indoors(Color("#FFF8E6")), inks.Indoors(Color("#F0B23C")));
        var shade = Mix(fur, inks.Ink, .2);
        c.RoundRectangle(-.36, -.08, .72, .08, .03, gold);
        // The wave is three paws, faintest first, so the solid one lies on top of its own trail.
        // The body follows and covers their lower ends.
        foreach (var (turn, strength) in (ReadOnlySpan<(float, double)>)[(34, .22), (17, .45), (0, 1)]) Paw(c, turn, fur.Alpha(strength), gold.Alpha(strength));
        c.Shape($"M-.28,-.07C-.36,-.3 -.26,-.5 -.14,-.54H.14C.26,-.5 .36,-.3 .28,-.07z", fur);
        c.Shape($"M.14,-.54C.26,-.5 .36,-.3 .28,-.07H.12C.2,-.24 .2,-.4 .14,-.54z", shade);
        c.Shape($"M-.25,-.74L-.23,-.99L-.07,-.90H.07L.23,-.99L.25,-.74C.29,-.56 .16,-.49 0,-.49S-.29,-.56 -.25,-.74z", fur);
        // One set of numbers serves both halves of the face, as side flips the sign of x. The
        // eye's curve uses -side because it runs from the outer corner inwards, from .15 to .07.
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M{side * .2},-.93L{side * .205},-.84L{side * .12},-.88z", inks.Indoors(Color("#E08A7A")));
            c.Outline($"M{side * .15},-.70q{-side * .04},-.045 {-side * .08},0", inks.Ink, .02);
            c.Outline($"M{side * .14},-.62L{side * .24},-.63M{side * .14},-.59L{side * .23},-.57", inks.Ink.Alpha(.6), .008);
        }
        c.Shape($"M-.022,-.655h.044L0,-.63z", inks.Indoors(Color("#E08A7A")));
        c.Outline($"M-.05,-.60q.025,.03 .05,0q.025,.03 .05,0", inks.Ink, .014);
        c.Shape($"M-.19,-.535Q0,-.45 .19,-.535V-.49Q0,-.41 -.19,-.49z", Inks.Red);
        c.Oval(0, -.43, .045, .045, gold);
        c.RoundRectangle(-.13, -.36, .23, .25, .1, gold);
        c.Frame(-.045, -.275, .06, .06, .01, Mix(gold, inks.Ink, .5), .015);
        c.Oval(.16, -.22, .06, .08, fur);
    }

    /// <summary>
    /// The paw turns about a point .05 above its lower end, so the three positions fan out from one
    /// shoulder.
    /// </summary>
    static void Paw(SKCanvas c, float turn, SKColor fur, SKColor gold) => c.At(-.24, -.44, 1, paw =>
    {
        paw.RoundRectangle(-.14, -.47, .14, .52, .07, fur);
        paw.Rectangle(-.14, -.30, .14, .03, gold);
    }, turn: -turn);
}
