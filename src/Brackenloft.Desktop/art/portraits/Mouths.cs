/*
 * Draws the mouth of a face and the marks on it, such as freckles, a scar or bruises. Each method
 * is independent and places its strokes from the figure's head, eye, nose and mouth positions, so
 * they follow the proportions of the face. The filled outline in Heads.Draw would cover them, so
 * they belong after it. Heights grow downwards, which means a corner with a smaller y is a raised
 * one.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art.PortraitKit;

/// <summary>Mouths, and the marks a face carries.</summary>
public static class Mouths
{
    /// <summary>
    /// Most mouths darken this colour for the line between the lips; Painted gets its colour from
    /// the caller instead.
    /// </summary>
    static readonly SKColor Lip = Pen.Color("#8E3A36");

    public static void Flat(Figure f)
    {
        var (x, y) = (f.Head.X, f.MouthLine);
        f.Outline($"M{x - 10},{y}Q{x},{y + 1} {x + 11},{y - .5}", Figure.Dark(Lip, .5), 2.4);
        f.Outline($"M{x - 3},{y + 7}h8", f.SkinShade, 2);
    }

    public static void Smile(Figure f)
    {
        var (x, y) = (f.Head.X, f.MouthLine);
        // A curve passes only halfway to its control point: the middle lies 2.5 below the mouth
        // line, with the corners 2 and 4 above it.
        f.Outline($"M{x - 12},{y - 2}Q{x + 1},{y + 8} {x + 14},{y - 4}", Figure.Dark(Lip, .45), 2.6);
        f.Outline($"M{x + 14},{y - 6}q3,2 2,5", f.SkinShade, 1.6);
    }

    /// <summary>One corner knows more than the other.</summary>
    public static void Smirk(Figure f)
    {
        var (x, y) = (f.Head.X, f.MouthLine);
        // The right corner ends 6 units higher than the left, and only that side gets a crease.
        f.Outline($"M{x - 9},{y + 1}Q{x + 4},{y + 3} {x + 14},{y - 5}", Figure.Dark(Lip, .45), 2.6);
        f.Outline($"M{x + 15},{y - 8}q4,3 1,7", f.SkinShade, 1.6);
    }

    public static void Grin(Figure f)
    {
        var (x, y) = (f.Head.X, f.MouthLine);
        f.Shape($"M{x - 12},{y - 3}Q{x},{y - 1} {x + 14},{y - 5}Q{x + 10},{y + 9} {x},{y + 8}Q{x - 9},{y + 7} {x - 12},{y - 3}z", Figure.Dark(Lip, .6));
        // The teeth are smaller than the dark shape beneath, which stays visible around them as
        // the lips.
        f.Shape($"M{x - 9},{y - 2}Q{x},{y} {x + 11},{y - 3.5}L{x + 9},{y + 1}Q{x},{y + 3} {x - 7},{y + 1.5}z", Figure.Cream);
    }

    public static void Sour(Figure f)
    {
        var (x, y) = (f.Head.X, f.MouthLine);
        // The middle rises half a unit above the mouth line while both corners hang 3 below.
        f.Outline($"M{x - 11},{y + 3}Q{x},{y - 4} {x + 12},{y + 3}", Figure.Dark(Lip, .5), 2.6);
    }

    public static void Lips(Figure f) => Painted(f, Pen.Color("#B13A3A"));

    /// <summary>
    /// Mixing in the person's own skin keeps the lips close to the complexion.
    /// </summary>
    public static void PaleLips(Figure f) => Painted(f, Pen.Mix(f.Skin, Pen.Color("#A8473F"), .62));

    /// <summary>
    /// Takes one colour for the whole mouth and darkens it for the parting line. The upper edge
    /// peaks about 4 above the mouth line on the left and dips to 3 at the middle, which forms the
    /// bow.
    /// </summary>
    static void Painted(Figure f, SKColor color)
    {
        var (x, y) = (f.Head.X, f.MouthLine);
        f.Shape($"M{x - 11},{y}Q{x - 4},{y - 6} {x},{y - 3}Q{x + 4},{y - 6} {x + 12},{y - 1}Q{x + 4},{y + 8} {x - 1},{y + 7}Q{x - 7},{y + 6} {x - 11},{y}z", color);
        f.Outline($"M{x - 10},{y}Q{x},{y + 2} {x + 11},{y - 1}", Figure.Dark(color, .5), 1.4);
    }

    /// <summary>Caught in the middle of a word.</summary>
    public static void Talking(Figure f)
    {
        var (x, y) = (f.Head.X, f.MouthLine);
        f.Shape($"M{x - 8},{y - 2}Q{x + 1},{y - 5} {x + 10},{y - 2}Q{x + 9},{y + 8} {x + 1},{y + 8}Q{x - 7},{y + 8} {x - 8},{y - 2}z", Figure.Dark(Lip, .6));
        f.Shape($"M{x - 4},{y + 6}Q{x + 1},{y + 2} {x + 7},{y + 5}Q{x + 1},{y + 9} {x - 4},{y + 6}z", Lip);
    }

    /// <summary>Teeth shut, corners down.</summary>
    public static void Snarl(Figure f)
    {
        var (x, y) = (f.Head.X, f.MouthLine);
        f.Shape($"M{x - 11},{y + 5}Q{x - 7},{y - 4} {x + 1},{y - 3}Q{x + 9},{y - 5} {x + 13},{y + 4}Q{x + 1},{y + 7} {x - 11},{y + 5}z", Figure.Dark(Lip, .6));
        f.Shape($"M{x - 8},{y + 3}Q{x},{y - 3} {x + 10},{y + 2.5}Q{x},{y + 4} {x - 8},{y + 3}z", Figure.Cream);
        // The two gaps between teeth must come last, over the cream.
        f.Outline($"M{x - 3},{y - 1}v5M{x + 3},{y - 1}v5", Figure.Dark(Lip, .6), .9);
    }

    public static void Freckles(Figure f)
    {
        var (x, y) = (f.Head.X, f.NoseLine - 4);
        // The pairs are offsets right and down from a point 4 above the nose line, so (21, 4)
        // lands level with the nose line on the right cheek.
        foreach (var (right, down) in new[] { (-19, 0), (-14, 4), (-11, -2), (9, -2), (13, 3), (17, -1), (21, 4), (16, 7), (0, -4) })
            f.Oval(x + right, y + down, 1.3, 1.3, Pen.Color("#A8562F", .8));
    }

    public static void Mole(Figure f) => f.Oval(f.Head.X + 15, f.MouthLine - 7, 1.8, 1.8, Figure.Ink);

    public static void Scar(Figure f)
    {
        // Starts from the same right eye position that Heads.Eye uses with a side of 1, moved 5
        // outwards.
        var (x, y) = (f.Head.X + f.EyeGap + 5, f.EyeLine);
        // The two strokes leave a gap from 11 above the eye line to 9 below it, so the scar seems
        // to pass behind the eye.
        f.Outline($"M{x + 2},{y - 20}l-4,9M{x - 4},{y + 9}l-5,17", Pen.Mix(f.Skin, Figure.Red, .55), 2);
    }

    /// <summary>A black eye and a split lip.</summary>
    public static void Bruised(Figure f)
    {
        var (x, y) = (f.Head.X + f.EyeGap, f.EyeLine);
        // The bruise starts below the eye and is partly transparent, so the skin and its shading
        // show through.
        f.Shape($"M{x - 12},{y + 3}Q{x},{y + 9} {x + 12},{y + 1}Q{x + 13},{y + 15} {x + 1},{y + 16}Q{x - 11},{y + 15} {x - 12},{y + 3}z", Pen.Color("#5B2F5E", .62));
        f.Outline($"M{x - 9},{y - 22}l11,5M{x - 5},{y - 25}l3,8", Pen.Color("#8E2A26"), 2);
        // The split runs from 4 above the mouth line to 4 below and crosses the lips, so the mouth
        // has to be there first.
        f.Outline($"M{f.Head.X + 7},{f.MouthLine - 4}l3,8", Pen.Color("#8E2A26"), 3);
    }
}
