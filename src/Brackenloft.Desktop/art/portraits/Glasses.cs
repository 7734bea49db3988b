/*
 * Paints spectacles over the finished face. Each public method fits the Feature delegate, so a
 * Face can carry it, and takes its position from the figure's head and eye measures, so the frames
 * follow the build. Lenses are painted one side at a time, glass before rim or glint, and the
 * bridge is added after both. Nothing is kept between calls.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art.PortraitKit;

public static class Glasses
{
    /// <summary>
    /// Left is -1 and right is 1; multiplying a horizontal offset by it mirrors that offset.
    /// </summary>
    static readonly int[] BothSides = [-1, 1];

    public static void RoundGlasses(Figure f)
    {
        var (x, y, gap) = (f.Head.X, f.EyeLine, f.EyeGap);
        foreach (var side in BothSides)
        {
            f.Oval(x + side * gap, y, 13, 13, Pen.Color("#FFF3D6", .20));
            // A corner radius of half the side turns the square frame into a circle around the
            // lens.
            f.Canvas.Frame(x + side * gap - 13, y - 13, 26, 26, 13, Figure.Ink, 2.6);
            f.Outline($"M{x + side * gap + 2},{y - 8}q6,2 7,8", SKColors.White.Alpha(.7), 1.8);
        }
        // The bridge spans what the two lens radii leave free: on Build.Fine the gap is 14.1, so
        // 2.2 remain.
        f.Outline($"M{x - gap + 13},{y - 2}Q{x},{y - 6} {x + gap - 13},{y - 2}M{x + gap + 13},{y - 2}L{x + f.Head.W + 2},{y - 4}", Figure.Ink, 2.4);
    }

    public static void SquareGlasses(Figure f)
    {
        var (x, y, gap) = (f.Head.X, f.EyeLine, f.EyeGap);
        foreach (var side in BothSides)
        {
            f.Canvas.RoundRectangle(x + side * gap - 14, y - 9, 28, 20, 4, Pen.Color("#FFF3D6", .18));
            f.Canvas.Frame(x + side * gap - 14, y - 9, 28, 20, 4, Figure.Ink, 3.2);
        }
        f.Outline($"M{x - gap + 13},{y - 2}H{x + gap - 13}", Figure.Ink, 3);
    }

    public static void DarkGlasses(Figure f)
    {
        var (x, y, gap) = (f.Head.X, f.EyeLine, f.EyeGap);
        foreach (var side in BothSides)
        {
            f.Shape($"M{x + side * gap - 15},{y - 8}h30l-2,12q-3,8 -13,8t-13,-8z", Figure.Ink);
            f.Outline($"M{x + side * gap - 2},{y - 4}l9,0", Pen.Color("#FFC465"), 2.4);
        }
        // The bridge runs from lens centre to lens centre, because it vanishes against lenses of
        // the same ink.
        f.Outline($"M{x - gap},{y - 6}H{x + gap}M{x + gap + 12},{y - 6}L{x + f.Head.W + 3},{y - 4}", Figure.Ink, 3.4);
    }

    /// <summary>Upswept frames in the accent colour.</summary>
    public static void CatEyeGlasses(Figure f)
    {
        var (x, y, gap) = (f.Head.X, f.EyeLine, f.EyeGap);
        foreach (var side in BothSides)
        {
            var centre = x + side * gap;
            // Only x is multiplied by side, so the outer corner is the raised one on both sides:
            // 17 out and 13 up, against 12 in and 6 up for the inner corner.
            FormattableString rim = $"M{centre - side * 12},{y - 6}L{centre + side * 17},{y - 13}Q{centre + side * 15},{y + 10} {centre},{y + 10}Q{centre - side * 13},{y + 9} {centre - side * 12},{y - 6}z";
            f.Shape(rim, Pen.Color("#FFF3D6", .2));
            f.Outline(rim, Figure.Dark(f.Accent, .3), 3);
        }
        f.Outline($"M{x - gap + 12},{y - 4}H{x + gap - 12}", Figure.Dark(f.Accent, .3), 2.6);
    }

    /// <summary>Half-moons low on the nose: their owner looks over them.</summary>
    public static void ReadingGlasses(Figure f)
    {
        var (x, y, gap) = (f.Head.X, f.EyeLine + 7, f.EyeGap);
        foreach (var side in BothSides)
        {
            FormattableString rim = $"M{x + side * gap - 12},{y}h24q0,11 -12,11t-12,-11z";
            f.Shape(rim, Pen.Color("#FFF3D6", .3));
            f.Outline(rim, Figure.Brass, 2.2);
        }
        f.Outline($"M{x - gap + 12},{y}Q{x},{y - 4} {x + gap - 12},{y}M{x + gap + 12},{y}L{x + f.Head.W + 2},{y - 8}", Figure.Brass, 2);
    }

    /// <summary>One pair for the client, one in the hair for the money.</summary>
    public static void TwoPairs(Figure f)
    {
        ReadingGlasses(f);
        var (x, y) = (f.Head.X, f.Head.Top + 4);
        // This pair sits at a fixed 15 from the centre, not at the eye gap: lenses 24 wide leave 6
        // between them, the length of the bridge below.
        foreach (var side in BothSides)
        {
            f.Canvas.RoundRectangle(x + side * 15 - 12, y - 8, 24, 15, 5, Pen.Color("#BFE0E0", .45));
            f.Canvas.Frame(x + side * 15 - 12, y - 8, 24, 15, 5, f.Accent, 3);
        }
        f.Outline($"M{x - 3},{y - 3}h6", f.Accent, 3);
    }
}
