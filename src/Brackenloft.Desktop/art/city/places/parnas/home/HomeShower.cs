/*
 * Draws one of four ways to wash, chosen by level: a tub under a tap, a tray with hose and
 * curtain, a glass cabin, or a bath. Draw picks the method and runs it on a stand, with y = 0 on
 * the floor. Each method paints from back to front, so pipes and fittings come before the tub,
 * curtain or glass that covers them.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Four ways to get clean on the fourteenth floor.</summary>
public static class HomeShower
{
    static readonly SKColor White = Color("#F8F5EA");

    public static void Draw(Stage stage, double at, int level)
    {
        Action<SKCanvas, Inks> draw = level switch { 0 => ColdTap, 1 => HoseAndCurtain, 2 => Cabin, _ => Bath };
        // At .93 the bath's 1.68 shrinks to about 1.56, close to the width of the curtain rail.
        stage.Stand(at, level == 3 ? .93 : 1, c => draw(c, stage.Inks));
    }

    /// <summary>A zinc tub on two bricks.</summary>
    static void ColdTap(SKCanvas c, Inks inks)
    {
        var zinc = inks.Indoors(Color("#8FA3AA"));
        // This is the tap shared with the kitchen, not the method it stands in. It is drawn first
        // so that the tub stands in front of its pipe.
        HomeThings.ColdTap(c, inks, -.06);
        foreach (var x in (double[])[-.3, .2]) c.Rectangle(x, -.07, .16, .07, inks.Indoors(Color("#A8705A")));
        // The tub's bottom at -.07 is the top of the bricks.
        c.Shape($"M-.42,-.3H.48L.4,-.07H-.34z", zinc);
        foreach (var y in (double[])[-.22, -.15]) c.Rectangle(-.38, y, .82, .01, Mix(zinc, inks.Ink, .3));
        c.Shape($"M-.42,-.3H-.2L-.17,-.07H-.34z", Mix(zinc, inks.Shine, .3));
        c.RoundRectangle(-.45, -.325, .96, .04, .02, Mix(zinc, inks.Shine, .45));
        c.RoundRectangle(-.32, -.355, .12, .035, .015, inks.Indoors(Color("#D8A24A")));
    }

    static void HoseAndCurtain(SKCanvas c, Inks inks)
    {
        var (steel, cloth) = (inks.Indoors(HomeStyle.Steel), inks.Indoors(Color("#3F8A9A")));
        c.RoundRectangle(-.72, -.1, 1.44, .1, .03, inks.Indoors(White));
        c.Rectangle(-.72, -.04, 1.44, .04, Mix(inks.Indoors(White), inks.Ink, .25));
        c.Outline($"M.2,-.38H.32V-.34", steel, .04);
        c.Outline($"M.24,-.36C.2,-.12 .5,-.1 .5,-.4S.36,-.7 .36,-.8", Mix(steel, inks.Ink, .25), .022);
        // The shower head is painted after the hose and hides its end at (.36, -.8).
        c.Shape($"M.38,-.88L.18,-.82L.22,-.75L.4,-.8z", steel);
        c.Line(-.78, -.93, .78, -.93, Mix(steel, inks.Ink, .4), .025);
        foreach (var x in (double[])[-.79, .77]) c.RoundRectangle(x, -.965, .025, .07, .01, Mix(steel, inks.Ink, .4));
        for (var i = 0; i < 7; i++)
        {
            // Seven folds of .11 reach from -.74 to .03, so the curtain is half drawn and leaves
            // the shower head in view. Every other fold is darker, and each has a ring over its
            // middle.
            var x = -.74 + i * .11;
            c.Shape($"M{x},-.91h.11q.02,.45 0,.8q-.055,.03 -.11,0q.02,-.4 0,-.8z", i % 2 == 0 ? cloth : Mix(cloth, inks.Ink, .16));
            c.Oval(x + .055, -.925, .012, .02, steel);
        }
        // Eight ducks in rows of three, the last row with two. i / 3 has to stay a whole-number
        // division, since it is the row; the middle row is shifted by .1. Duck 4 lands at (-.29,
        // -.55).
        for (var i = 0; i < 8; i++) c.At(-.63 + i % 3 * .24 + i / 3 % 2 * .1, -.78 + i / 3 * .23, .085, duck => HomeThings.Duck(duck, inks.Indoors(Inks.Paper)));
    }

    static void Cabin(SKCanvas c, Inks inks)
    {
        var (white, steel) = (inks.Indoors(White), inks.Indoors(HomeStyle.Steel));
        var glass = Mix(inks.Indoors(Color("#7FB4BE")), inks.Shine, .1);
        c.Rectangle(-.5, -.88, 1, .8, Mix(white, inks.Ink, .1));
        c.Rectangle(-.08, -.84, .16, .72, Mix(steel, inks.Ink, .2));
        foreach (var y in (double[])[-.52, -.43, -.34]) c.Oval(0, y, .028, .028, white);
        c.Outline($"M0,-.8H.2V-.74", steel, .025);
        c.Shape($"M.1,-.71h.2l-.04,-.045h-.12z", steel);
        c.Rectangle(-.4, -.46, .22, .015, steel);
        // Subtracting its height puts the foot of each bottle on the shelf at -.46.
        foreach (var (x, tall, color) in (ReadOnlySpan<(double, double, string)>)[(-.38, .12, "#D8A24A"), (-.31, .09, "#5E8A5E"), (-.25, .13, "#F1E4C8")]) c.RoundRectangle(x, -.46 - tall, .05, tall, .01, inks.Indoors(Color(color)));
        // Half-clear glass goes over the fittings and dims them; posts, handles, tray and roof
        // follow because they are in front of it.
        c.Rectangle(-.5, -.88, 1, .76, glass.Alpha(.5));
        foreach (var x in (double[])[-.36, .14]) c.Shape($"M{x},-.16L{x + .2},-.84H{x + .28}L{x + .08},-.16z", SKColors.White.Alpha(.22));
        // The posts are .04 wide, so these left edges centre them on -.5, 0 and .5. The handles go
        // on either side of the middle one.
        foreach (var x in (double[])[-.52, -.02, .48]) c.Rectangle(x, -.9, .04, .8, white);
        foreach (var x in (double[])[-.07, .045]) c.Rectangle(x, -.56, .022, .2, inks.Ink);
        c.RoundRectangle(-.56, -.15, 1.12, .15, .04, white);
        c.Rectangle(-.54, -.06, 1.08, .012, Mix(white, inks.Ink, .3));
        c.Shape($"M-.56,-.87Q-.54,-.96 -.4,-.97H.4Q.54,-.96 .56,-.87z", white);
    }

    /// <summary>A bath as long as a person, a brass plate for the rain, and a board for the book.</summary>
    static void Bath(SKCanvas c, Inks inks)
    {
        var (white, brass, oak) = (inks.Indoors(White), inks.Indoors(Inks.Ochre), inks.Indoors(HomeStyle.Oak));
        // The pipe starts at -.3, behind the bath, which is painted later and hides its foot.
        c.Outline($"M.66,-.3V-.93H.3V-.85", brass, .03);
        c.RoundRectangle(.02, -.86, .56, .045, .02, brass);
        // Nine holes spread evenly under the plate, from .06 to .544.
        for (var i = 0; i < 9; i++) c.Rectangle(.06 + i * .058, -.825, .02, .016, Mix(brass, inks.Ink, .45));
        c.Shape($"M-.8,-.42H.8C.79,-.2 .72,-.05 .56,-.05H-.56C-.72,-.05 -.79,-.2 -.8,-.42z", white);
        c.Shape($"M-.77,-.26C-.74,-.12 -.68,-.05 -.56,-.05H.56C.68,-.05 .74,-.12 .77,-.26C.5,-.13 -.5,-.13 -.77,-.26z", Mix(white, inks.Ink, .2));
        c.RoundRectangle(-.84, -.45, 1.68, .05, .025, Mix(white, inks.Shine, .4));
        c.Rectangle(-.46, -.05, .92, .05, Mix(white, inks.Ink, .4));
        // The board lies across the rim with its upper face at -.475, where the book and the cup
        // both end.
        c.Rectangle(-.5, -.475, .4, .03, oak);
        c.RoundRectangle(-.46, -.525, .22, .05, .01, inks.Indoors(Color("#8A6AA8")));
        // The pages start .01 further right than the cover, which leaves its spine showing on the
        // left.
        c.Rectangle(-.45, -.512, .21, .024, inks.Indoors(Inks.Paper));
        c.RoundRectangle(-.2, -.55, .06, .075, .01, inks.Indoors(Inks.Paper));
    }
}
