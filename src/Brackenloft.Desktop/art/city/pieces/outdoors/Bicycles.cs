using SkiaSharp;

namespace Brackenloft.Desktop.Art;

public static class Bicycles
{
    /// <summary>Somebody on a bicycle, its lamp on in the dark.</summary>
    public static void Cyclist(this Stage stage, double at, double tall, SKColor frame) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        Bicycle(c, inks.Ink, inks.Outdoors(frame));
        c.Outline($"M-.14,-.62L.12,-.46L.06,-.14", inks.Ink, .1);
        c.Outline($"M.03,-.12H.14", inks.Ink, .05);
        c.Shape($"M-.24,-.58C-.2,-.8 -.08,-.98 .04,-1C.12,-.98 .12,-.88 .06,-.8L-.04,-.56z", inks.Ink);
        c.Outline($"M.03,-.93L.1,-.74L.22,-.7", inks.Ink, .055);
        c.Oval(.12, -1.1, .075, .09, inks.Ink);
        c.Oval(.3, -.6, .035, .035, inks.Shine);
        c.Glow(.34, -.6, .8, .5, inks.Lamp, .8 * inks.Dark);
    });

    /// <summary>A bicycle without anybody, its wheels on the origin's line, a little longer than one unit.</summary>
    public static void Bicycle(SKCanvas c, SKColor ink, SKColor frame)
    {
        foreach (var x in (double[])[-.3, .34])
        {
            c.Frame(x - .2, -.42, .4, .4, .2, ink, .035);
            c.Oval(x, -.22, .03, .03, ink);
        }
        c.Outline($"M-.3,-.22L-.14,-.54H.24L.04,-.2zM.34,-.22L.22,-.66L.14,-.68M-.14,-.54L.04,-.2", frame, .035);
    }
}
