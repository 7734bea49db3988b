using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What gives light in rooms.</summary>
public static class Lamps
{
    /// <summary>Lamps on long cords, one at each place; <paramref name="above"/> is the height of the light.</summary>
    public static void HangingLamps(this Stage stage, double above, SKColor shade, params double[] places)
    {
        var inks = stage.Inks;
        foreach (var at in places)
        {
            stage.Stand(at, .15, c =>
            {
                Shade(c, inks, shade);
                c.Oval(0, .12, .42, .2, inks.Shine);
                c.Glow(0, .3, 4.6, 4.6, inks.Lamp, .45 + .2 * inks.Dark);
            }, above);
        }
    }

    /// <summary>The same lamps, switched off.</summary>
    public static void DarkLamps(this Stage stage, double above, SKColor shade, params double[] places)
    {
        foreach (var at in places) stage.Stand(at, .15, c => Shade(c, stage.Inks, shade), above);
    }

    static void Shade(SKCanvas c, Inks inks, SKColor shade)
    {
        c.Line(0, -8, 0, -.2, inks.Ink, .05);
        c.Shape($"M-1,.1C-.7,-.6 .7,-.6 1,.1z", inks.Indoors(shade));
    }

    /// <summary>A bulb on a wire, the first lamp of every new flat and the last of every cellar.</summary>
    /// <param name="always">It burns by day as well: there is no window.</param>
    public static void BareBulb(this Stage stage, double at, double above, bool always = false) => stage.Stand(at, .1, c =>
    {
        var inks = stage.Inks;
        var light = always ? 1 : inks.Dark;
        c.Outline($"M.15,-9C-.1,-5 .1,-3 0,-1", inks.Ink, .07);
        c.Rectangle(-.17, -1.1, .34, .5, inks.Ink);
        c.Shape($"M-.15,-.62C-.2,-.4 -.42,-.3 -.42,.02A.42,.42 0 0 0 .42,.02C.42,-.3 .2,-.4 .15,-.62z", Mix(Mix(inks.Shine, inks.Back, .25), inks.Shine, light));
        c.Outline($"M-.12,-.2L-.06,.05L0,-.1L.06,.05L.12,-.2", Mix(inks.Ink, inks.Lamp, light), .05);
        c.Glow(0, 0, 7, 7, inks.Lamp, .65 * light);
    }, above);

    /// <summary>Five candles on a hoop of brass; <paramref name="size"/> is 1 where it hangs nearest.</summary>
    public static void Chandelier(this Stage stage, double at, double above, double size = 1) => stage.Stand(at, .25 * size, c =>
    {
        var inks = stage.Inks;
        c.Line(0, -3, 0, 0, Inks.Ochre, .05);
        c.Outline($"M-1.7,-.35C-1.5,.3 -.5,.2 0,.1C.5,.2 1.5,.3 1.7,-.35", Inks.Ochre, .07);
        c.Outline($"M-.9,-.4C-.8,.1 -.3,.2 0,.1C.3,.2 .8,.1 .9,-.4", Inks.Ochre, .07);
        foreach (var x in (double[])[-1.7, -.9, 0, .9, 1.7])
        {
            c.Rectangle(x - .06, -.62, .12, .3, Inks.Paper);
            c.Shape($"M{x},-.9q.13,.16 0,.3q-.13,-.14 0,-.3z", inks.Shine);
            c.Oval(x, .12 + (x == 0 ? .2 : 0), .05, .1, SKColors.White.Alpha(.8));
            c.Glow(x, -.7, 1.5, 1.5, inks.Lamp, .45);
        }
    }, above);

    /// <summary>A round table lamp with a coloured glass shade.</summary>
    public static void DeskLamp(this Stage stage, double at, double above, double tall, SKColor glass)
    {
        var inks = stage.Inks;
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(-.2, -.08, .4, .08, inks.Ink);
            c.Rectangle(-.03, -.7, .06, .7, Inks.Ochre);
            c.Shape($"M-.48,-.58C-.42,-.98 .42,-.98 .48,-.58z", inks.Indoors(glass));
            c.Rectangle(-.44, -.6, .88, .05, inks.Shine);
            c.Glow(0, -.5, 2, 1.7, inks.Lamp, .6);
        }, above);
    }
}
