using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The two ultraviolet lamps of the street. They burn by day as well, and nothing else there is violet.</summary>
public static class VioletLamps
{
    static readonly SKColor Light = Color("#A468FF"), Bright = Color("#EBDCFF"), Polish = Color("#5A14B4");

    /// <summary>One banknote at a time, held under the lamp.</summary>
    public static void ExchangeBooth(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var (wall, trim) = (inks.Indoors(Color("#3F6670")), inks.Indoors(Inks.Paper));
        c.Rectangle(-.29, -.60, .58, .60, wall);
        c.Rectangle(-.29, -.05, .58, .05, Mix(wall, inks.Ink, .5));
        for (var x = -.2; x < .25; x += .1) c.Rectangle(x - .004, -.2, .008, .15, Mix(wall, inks.Ink, .4));
        c.Glow(0, -.39, .85, .75, Light, .2 + .7 * inks.Dark);
        Lit(c, -.235, -.535, .47, .31);
        c.Bust(-.09, -.225, .22, inks.Ink);
        c.At(.1, -.35, 1.2, Banknote, turn: -12);
        c.Rectangle(-.27, -.235, .54, .035, trim);
        c.Rectangle(-.34, -.64, .68, .05, trim);
        c.Oval(0, -.80, .175, .175, inks.Ink);
        c.Oval(0, -.80, .155, .155, trim);
        c.At(0, -.80, .235, sign => sign.Outline($"M.24,-.2C.16,-.36 -.24,-.36 -.24,-.14C-.24,.08 .25,-.08 .25,.15C.25,.37 -.18,.36 -.26,.18M0,-.46V.46", inks.Ink, .1));
    });

    static void Banknote(SKCanvas c)
    {
        c.Rectangle(-.095, -.055, .19, .11, Bright);
        c.Frame(-.08, -.04, .16, .08, 0, Polish, .008);
        c.Oval(0, 0, .025, .028, Polish);
    }

    /// <summary>A plaster hand with five different nails, all of them violet in this light.</summary>
    public static void NailStudio(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var frame = inks.Indoors(Inks.Paper);
        c.Rectangle(-.46, -.48, .92, .48, Mix(inks.Ink, inks.Back, .25));
        c.Rectangle(-.49, -.51, .98, .04, frame);
        c.Glow(-.12, -.26, .9, .75, Light, .2 + .7 * inks.Dark);
        Lit(c, -.42, -.45, .60, .39);
        c.At(-.11, -.06, .37, Hand);
        c.Rectangle(-.44, -.075, .64, .03, frame);
        c.Rectangle(.23, -.45, .19, .45, inks.Indoors(Color("#4B5F74")));
        c.Rectangle(.265, -.41, .12, .24, inks.Pane);
        c.Oval(.255, -.13, .012, .012, Inks.Ochre);
    });

    /// <summary>The back of a hand, one unit high, its wrist at the origin.</summary>
    static void Hand(SKCanvas c)
    {
        (double X, double Y, double Turn, double Length)[] fingers = [(-.19, -.46, -14, .31), (-.07, -.5, -4, .41), (.06, -.5, 5, .38), (.17, -.45, 16, .28), (-.2, -.24, -52, .3)];
        c.Shape($"M-.13,0L-.15,-.12C-.25,-.2 -.27,-.36 -.25,-.47Q0,-.58 .23,-.46C.25,-.3 .2,-.2 .14,-.12L.13,0z", Bright);
        foreach (var (x, y, turn, length) in fingers)
        {
            c.At(x, y, 1, finger =>
            {
                finger.RoundRectangle(-.052, -length, .104, length + .1, .052, Bright);
                finger.Shape($"M-.042,{-length + .1}V{-length - .03}Q0,{-length - .11} .042,{-length - .03}V{-length + .1}Q0,{-length + .13} -.042,{-length + .1}z", Polish);
            }, turn);
        }
    }

    /// <summary>A pane with the tube of the lamp along its upper edge.</summary>
    static void Lit(SKCanvas c, double x, double y, double width, double high)
    {
        c.FadeDown(x, y, width, high, (0, Mix(Light, Bright, .35)), (1, Mix(Light, Polish, .45)));
        c.RoundRectangle(x + width * .12, y + .02, width * .76, .022, .011, SKColors.White);
    }
}
