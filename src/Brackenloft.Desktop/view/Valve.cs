/*
 * Paints a valve into a box from back to front: pipe, water if it is open, body and handle. Draw
 * moves the origin to the box's middle and scales by its height, so the other methods measure in
 * heights, whatever the box's size. Only the handle turns.
 */
using Brackenloft.Desktop.Art;
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.View;

/// <summary>A pipe behind glass, with a lever on it: along the pipe water runs, across it nothing does.</summary>
public static class Valve
{
    public static readonly SKColor Lever = Color("#F3EAD8");
    static readonly SKColor Ink = Glass.CaptionOnLight, Dry = Color("#3C5364"), Wet = Color("#3F8C9C"), Flow = Color("#D8F6F8");

    public static void Draw(SKCanvas canvas, SKRect box, bool isOpen, double light)
    {
        // Clip, shift and scale all end with Restore. The clip comes first, as the box is in the
        // caller's coordinates.
        canvas.Save();
        canvas.ClipRect(SKRect.Inflate(box, -1.5f, -1.5f));
        canvas.Translate(box.MidX, box.MidY);
        canvas.Scale(box.Height);
        // A box of 200 by 50 gives 2: the pipe runs from -2 to 2.
        var half = box.Width / box.Height / 2;
        Pipe(canvas, half, isOpen ? Wet : Mix(Dry, Glass.Digit, light * .3));
        if (isOpen) Water(canvas, half);
        Body(canvas);
        canvas.RotateDegrees(isOpen ? 0 : 90);
        Handle(canvas);
        canvas.Restore();
    }

    static void Pipe(SKCanvas c, double half, SKColor metal)
    {
        c.Rectangle(-half, -.19, half * 2, .38, Ink);
        c.Rectangle(-half, -.165, half * 2, .33, metal);
        c.Rectangle(-half, -.125, half * 2, .035, Mix(metal, SKColors.White, .35));
        c.Rectangle(-half, .085, half * 2, .08, Mix(metal, Ink, .35));
    }

    /// <summary>Arrowheads, all one way.</summary>
    static void Water(SKCanvas c, double half)
    {
        // Starts beyond the handle's end at .46. With half at 2 there are six arrowheads a side;
        // at .72 or less there are none.
        for (var x = .62; x < half - .1; x += .24)
        {
            // Only x is mirrored, not the offsets, so both sides point right.
            foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * x - .05},-.075L{side * x + .03},0L{side * x - .05},.075", Flow, .04);
        }
    }

    static void Body(SKCanvas c)
    {
        foreach (var x in (double[])[-.33, .25]) c.RoundRectangle(x, -.25, .08, .5, .02, Ink);
        c.Oval(0, 0, .27, .27, Ink);
        c.Oval(0, 0, .235, .235, Glass.Sash);
    }

    static void Handle(SKCanvas c)
    {
        c.RoundRectangle(-.46, -.095, .92, .19, .09, Ink);
        c.RoundRectangle(-.43, -.065, .86, .13, .06, Lever);
        c.Oval(0, 0, .085, .085, Ink);
    }
}
