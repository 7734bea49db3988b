using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What keeps a house warm and clean runs along the ceilings of its basement.</summary>
public static class Plumbing
{
    /// <summary>A pipe along the wall; <paramref name="thick"/> is a share of the room's height, as is the way between two flanges.</summary>
    public static void Pipe(this Stage stage, double from, double to, double above, double thick, SKColor metal, double flanges = .9)
    {
        var (inks, h) = (stage.Inks, stage.Ground);
        metal = inks.Indoors(metal);
        stage.Block(from, to, above - thick, above, metal);
        stage.Block(from, to, above - thick * .38, above - thick * .2, Mix(metal, inks.Shine, .45));
        stage.Block(from, to, above - thick, above - thick * .72, Mix(metal, inks.Ink, .35));
        for (var x = stage.Across(from) + h * flanges * .4; x < stage.Across(to) - h * .05; x += h * flanges)
        {
            stage.Canvas.RoundRectangle(x, stage.Up(above + thick * .22), h * .03, h * thick * 1.44, h * .008, Mix(metal, inks.Ink, .3));
        }
    }

    /// <summary>A pipe down the wall.</summary>
    public static void Riser(this Stage stage, double at, double low, double high, double thick, SKColor metal) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        metal = inks.Indoors(metal);
        c.Rectangle(-thick / 2, -high, thick, high - low, metal);
        c.Rectangle(-thick * .3, -high, thick * .18, high - low, Mix(metal, inks.Shine, .45));
        c.Rectangle(thick * .22, -high, thick * .28, high - low, Mix(metal, inks.Ink, .35));
        foreach (var y in (double[])[high, low + .035]) c.RoundRectangle(-thick * .72, -y, thick * 1.44, .035, .01, Mix(metal, inks.Ink, .3));
    });

    /// <summary>A pipe that drips from <paramref name="above"/>. It was reported; the bucket is the answer.</summary>
    public static void Leak(this Stage stage, double at, double above)
    {
        const double Size = .15;
        var water = Color("#9FD8E4");
        stage.Stand(at, Size, c =>
        {
            foreach (var y in (double[])[.1 - above / Size, -2.9, -1.7]) c.Shape($"M0,{y}q.11,.2 0,.26q-.11,-.06 0,-.26z", water);
            Bucket(c, stage.Inks, stage.Inks.Indoors(Color("#C9D2D0")));
            c.Oval(0, -.94, .54, .1, Mix(water, stage.Inks.Ink, .25));
        });
    }

    /// <summary>A bucket as high as a unit, its handle up.</summary>
    public static void Bucket(SKCanvas c, Inks inks, SKColor paint)
    {
        c.Outline($"M-.5,-.94Q0,-1.5 .5,-.94", inks.Ink, .05);
        c.Shape($"M-.54,-.94H.54L.4,0H-.4z", paint);
        c.Shape($"M.16,-.94H.54L.4,0H.14z", Mix(paint, inks.Ink, .25));
    }

    /// <summary>A round handwheel on its spindle, one unit from hub to rim.</summary>
    public static void Handwheel(SKCanvas c, SKColor paint, SKColor ink)
    {
        c.Frame(-.86, -.86, 1.72, 1.72, .86, paint, .28);
        for (var i = 0; i < 3; i++)
        {
            var (x, y) = (Math.Sin(i * Math.PI / 3) * .8, Math.Cos(i * Math.PI / 3) * .8);
            c.Line(-x, -y, x, y, paint, .17);
        }
        c.Oval(0, 0, .24, .24, ink);
    }

    /// <summary>A dial in a brass ring. <paramref name="reading"/> runs from 0 to 1.</summary>
    public static void Gauge(SKCanvas c, Inks inks, double reading)
    {
        c.Oval(0, 0, 1, 1, inks.Indoors(Color("#D9A544")));
        c.Oval(0, 0, .8, .8, Mix(Inks.Paper, inks.Ink, .12 * inks.Dark));
        for (var i = 0; i <= 6; i++)
        {
            var (x, y) = Direction(i / 6.0);
            c.Line(x * .52, y * .52, x * .70, y * .70, inks.Ink, .07);
        }
        var (tipX, tipY) = Direction(reading);
        c.Line(-tipX * .16, -tipY * .16, tipX * .58, tipY * .58, inks.Ink, .12);
        c.Oval(0, 0, .13, .13, inks.Ink);

        static (double X, double Y) Direction(double share) => (Math.Sin((share - .5) * 4.2), -Math.Cos((share - .5) * 4.2));
    }
}
