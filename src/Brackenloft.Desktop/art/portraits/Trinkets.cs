/*
 * Adds small things to a figure by painting over it. Some are placed from the neck and collar
 * height, others from the head or mouth, so they follow each figure's proportions. Four pendants
 * share Cord, which they call first so that the pendant lies on top of it. The class keeps no
 * state, and no trinket relies on another.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art.PortraitKit;

/// <summary>Small things worn on the body or stuck in the hair.</summary>
public static class Trinkets
{
    public static void Towel(Figure f)
    {
        // Here collar is lowered by the slope of the build, since the towel lies out on the
        // shoulder and not at the neck.
        var (x, collar) = (f.Neck.X, f.Neck.Collar + f.Face.Build.Slope);
        f.Shape($"M{x + 26},{collar - 14}q14,-5 27,7l6,76h-31z", Figure.Cream);
        f.Shape($"M{x + 26},{collar - 14}q4,-2 8,-1l3,78h-9z", Pen.Color("#B9B5A6"));
        f.Outline($"M{x + 29},{collar + 34}l29,-1M{x + 29},{collar + 41}l30,-1", Figure.Red, 3);
    }

    public static void Cigarette(Figure f)
    {
        var (x, y) = (f.Head.X, f.MouthLine);
        f.Outline($"M{x + 11},{y + 1}l19,5", Figure.Cream, 3.6);
        // The ember sits exactly where the stroke ends: 11 + 19 across and 1 + 5 down.
        f.Oval(x + 30, y + 6, 2.6, 2.6, Pen.Color("#FF7A3A"));
        f.Outline($"M{x + 32},{y + 2}q8,-10 2,-20t6,-26", Pen.Color("#FFF3D6", .55), 2.2);
    }

    public static void Pens(Figure f)
    {
        var (x, y) = (f.Neck.X, f.Neck.Collar);
        f.Outline($"M{x + 36},{y + 38}v22M{x + 43},{y + 38}v22", Figure.Brass, 2.6);
        // The pocket goes on after the pens and hides them from y + 46 down, leaving 8 of their 22
        // units in view.
        f.Shape($"M{x + 29},{y + 46}h24v24h-24z", Figure.Dark(f.Coat, .18));
    }

    public static void NameTag(Figure f)
    {
        // The upper left corner of the plate, not its middle.
        var (x, y) = (f.Neck.X + 28, f.Neck.Collar + 34);
        f.Canvas.RoundRectangle(x, y, 34, 15, 2, Figure.Brass);
        f.Canvas.Rectangle(x + 5, y + 5, 22, 2, Figure.Ink);
        f.Canvas.Rectangle(x + 5, y + 9, 15, 2, Figure.Ink);
    }

    public static void Whistle(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        Cord(f, collar + 42, Figure.Red);
        f.Canvas.RoundRectangle(x - 4, collar + 42, 22, 8, 2, Pen.Color("#D6DADA"));
        f.Oval(x + 1, collar + 49, 8.5, 8.5, Pen.Color("#D6DADA"));
        f.Oval(x + 1, collar + 49, 3.4, 3.4, Figure.Ink);
    }

    public static void Lanyard(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        Cord(f, collar + 38, f.Accent);
        // Begins one unit above the cord's lowest point, so that no gap shows.
        f.Canvas.RoundRectangle(x - 13, collar + 37, 27, 34, 3, Figure.Cream);
        f.Oval(x + 1, collar + 48, 6, 6, f.Coat);
        f.Canvas.Rectangle(x - 8, collar + 58, 18, 2.4, Figure.Ink);
    }

    public static void KeyOnNeck(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        Cord(f, collar + 34, Figure.Ink);
        f.Canvas.Frame(x - 5, collar + 32, 11, 11, 5.5, Figure.Brass, 3.4);
        f.Outline($"M{x},{collar + 44}v21M{x},{collar + 63}h7M{x},{collar + 57}h5", Figure.Brass, 3.6);
    }

    public static void Corkscrew(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        Cord(f, collar + 34, Figure.Cream);
        f.Canvas.RoundRectangle(x - 13, collar + 34, 27, 7, 3.5, Pen.Color("#7A4A2C"));
        f.Outline($"M{x},{collar + 41}v6q7,2 0,5q-7,2 0,5q7,2 0,5q-6,2 0,6", Pen.Color("#E2E6E4"), 2.6);
    }

    /// <summary>
    /// The bottom is a height in the figure's coordinates, not a distance from the collar. Two
    /// curves run there from the sides of the neck and meet in a shallow V.
    /// </summary>
    static void Cord(Figure f, double bottom, SKColor color)
    {
        var (x, left, right, collar) = f.Neck;
        f.Outline($"M{left - 3},{collar - 4}Q{left},{bottom - 12} {x},{bottom}Q{right},{bottom - 12} {right + 3},{collar - 4}", color, 2.4);
    }

    public static void Brooch(Figure f)
    {
        var (x, y) = (f.Neck.X + 29, f.Neck.Collar + 36);
        // Eight rays, 45 degrees apart and 10 long; the oval then covers their inner 4 units.
        for (var i = 0; i < 8; i++)
            f.Outline($"M{x},{y}l{10 * Math.Cos(i * Math.PI / 4)},{10 * Math.Sin(i * Math.PI / 4)}", Pen.Color("#E4E9EA"), 3);
        f.Oval(x, y, 4, 4, Pen.Color("#4E88A8"));
    }

    public static void Earrings(Figure f)
    {
        var (x, y, w, _, _, _) = f.Head;
        f.Oval(x + w + 3, y + 17, 3.6, 5.4, Figure.Brass);
        // The left one is smaller and darker, being on the shaded side.
        f.Oval(x - w - 3, y + 17, 3.2, 5, Figure.Dark(Figure.Brass, .3));
    }

    public static void Earpiece(Figure f)
    {
        var (x, y, w, _, _, _) = f.Head;
        f.Outline($"M{x + w + 2},{y + 3}q8,3 3,10t3,11t-5,15", Pen.Color("#E2E6E4"), 2);
        f.Oval(x + w + 1, y + 3, 3, 3, Figure.Ink);
    }

    public static void PencilInHair(Figure f)
    {
        var (x, y) = (f.Head.X + f.Head.W - 6, f.Head.Top + 3);
        f.Outline($"M{x - 16},{y + 18}L{x + 15},{y - 12}", Figure.Brass, 4.6);
        f.Outline($"M{x + 15},{y - 12}l4,-4", Figure.Red, 4.6);
    }

    public static void PenBehindEar(Figure f)
    {
        var (x, y) = (f.Head.X + f.Head.W, f.Head.Y);
        f.Outline($"M{x - 6},{y - 7}l20,-8", Pen.Color("#2F63A8"), 4.2);
        // Continues the pen in a straight line: 8 up over 20 across is the same slope as 1.6 over
        // 4.
        f.Outline($"M{x + 14},{y - 15}l4,-1.6", Figure.Cream, 4.2);
    }

    /// <summary>One spot of mustard on a perfect tie.</summary>
    public static void Mustard(Figure f) => f.Shape($"M{f.Neck.X - 1},{f.Neck.Collar + 34}q6,-5 8,1q1,5 -2,6q0,6 -3,2q-6,-2 -3,-9z", Pen.Color("#F2C230"));
}
