/*
 * Paints a person's head in layers, working from the measurements and traits held by the Figure.
 * Draw is the way in: ears first, then the filled face outline, then shading, cheek, stubble and
 * wrinkles inside that outline, and eyes and nostril last. Light comes from the right, so the left
 * ear, the left eye and the left of the face take shaded colours. The helpers share no state of
 * their own, yet several repeat the same nose size of 7 times Face.Nose, which has to stay equal
 * among them.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art.PortraitKit;

/// <summary>The head itself: ears, the two planes of the face, eyes and brows.</summary>
static class Heads
{
    static readonly SKColor EyeWhite = Pen.Color("#F6E9D6");

    public static void Draw(Figure f)
    {
        // The face is filled after the ears and hides their inner halves.
        Ears(f);
        var (x, y, w, h, top, chin) = f.Head;
        // The w of the head is half its width, so jaw and point are also distances from the middle
        // line, used once to each side.
        var jaw = w * f.Face.Build.Jaw;
        var point = w * f.Face.Build.Chin;
        // The explicit type matters: with var this would become a string in the current culture,
        // and a decimal comma would spoil the path. The same outline serves for the fill and for
        // the bounds of the shading.
        FormattableString outline =
            $"M{x - w},{y - h * .15}C{x - w},{top - h * .12} {x + w},{top - h * .12} {x + w},{y - h * .15}C{x + w + 1},{y + h * .3} {x + jaw + 2},{y + h * .58} {x + jaw},{y + h * .66}C{x + jaw * .8},{y + h * .86} {x + point},{chin} {x},{chin}C{x - point},{chin} {x - jaw * .8},{y + h * .86} {x - jaw},{y + h * .66}C{x - jaw - 2},{y + h * .58} {x - w - 1},{y + h * .3} {x - w},{y - h * .15}z";
        f.Shape(outline, f.Skin);
        // The shade and the cheek run out to 60 units either side of the middle, so they rely on
        // being held within the outline.
        f.Within(outline, () =>
        {
            ShadedSide(f);
            Cheek(f, jaw, point);
            if (f.Face.Beard == Beards.Stubble)
                Beards.Shadow(f);
            Wrinkles(f);
        });
        Eye(f, -1);
        Eye(f, 1);
        Nostril(f);
    }

    static void Ears(Figure f)
    {
        var (x, y, w, _, _, _) = f.Head;
        f.Oval(x - w - 1, y + 3, 6, 10, f.SkinShade);
        f.Oval(x + w + 1, y + 3, 6, 10, f.Skin);
        f.Outline($"M{x + w + 1},{y - 2}q4,4 0,10", f.SkinShade, 1.6);
    }

    /// <summary>The edge of the shade runs down the forehead and draws the nose, the lips and the chin on its way.</summary>
    static void ShadedSide(Figure f)
    {
        var (x, _, w, h, top, chin) = f.Head;
        // A Face.Nose of 1 gives a tip of 7 and pushes the edge of the shade about 5 units right
        // of the middle.
        var (eye, nose, mouth, tip) = (f.EyeLine, f.NoseLine, f.MouthLine, 7 * f.Face.Nose);
        f.Shape($"M{x - 60},{top - 20}H{x - w * .18}C{x - w * .30},{top + h * .4} {x - 5},{eye - 16} {x - 5},{eye - 5}L{x - 3},{eye + 5}L{x + tip * .72},{nose - 3}C{x + tip * .75},{nose + 3} {x + 1},{nose + 4} {x - 4},{nose + 4}L{x - 3},{mouth - 5}L{x + 2},{mouth - 1}L{x - 2},{mouth + 2}L{x + 1},{mouth + 7}L{x - 5},{mouth + 11}C{x - 2},{chin - 6} {x + 4},{chin - 3} {x + 8},{chin + 4}H{x - 60}z", f.SkinShade);
    }

    static void Cheek(Figure f, double jaw, double point)
    {
        var (x, y, w, h, _, chin) = f.Head;
        f.Shape($"M{x + jaw * 1.25},{y + h * .18}C{x + jaw * .85},{y + h * .5} {x + jaw * .9},{y + h * .7} {x + point},{chin + 3}H{x + 60}V{y}z", Pen.Mix(f.Skin, f.SkinShade, .38));
        f.Oval(x + w * .52, f.NoseLine - 2, 8, 5, Pen.Color("#D9604A", .22));
    }

    static void Wrinkles(Figure f)
    {
        if (f.Face.Age == 0)
            return;
        var (x, _, _, h, top, _) = f.Head;
        var line = f.SkinShade.Alpha(.9);
        f.Outline($"M{x + 7 * f.Face.Nose + 3},{f.NoseLine}q6,6 4,14", line, 1.5);
        f.Outline($"M{x + 10},{f.EyeLine + 9}q8,4 15,0", line, 1.3);
        f.Outline($"M{x + 2},{top + h * .42}q12,-3 22,1M{x + 3},{top + h * .54}q11,-3 20,1", line, f.Face.Age * 1.2);
    }

    /// <summary>
    /// Side is -1 for the left eye and 1 for the right. It places the eye, mirrors lash and brow,
    /// and picks the shaded white for the left.
    /// </summary>
    static void Eye(Figure f, int side)
    {
        var x = f.Head.X + side * f.EyeGap;
        var y = f.EyeLine;
        var open = f.Face.Mood.Eyes;
        // Both lids bend towards y as open falls; at 0 they coincide and the white has no area.
        f.Shape($"M{x - 9},{y + 1}Q{x},{y - 6 * open} {x + 9},{y + 1}Q{x},{y + 5 * open} {x - 9},{y + 1}z", side > 0 ? EyeWhite : Pen.Mix(f.SkinShade, EyeWhite, .45));
        // The pupil stops widening once open passes 1.05 but still grows taller.
        f.Oval(x + .8, y, 3.5 * Math.Min(1.15, open + .1), 3.7 * open, Figure.Ink);
        if (open > .5)
            f.Oval(x + 2.1, y - 1.3, 1.1, 1.1, SKColors.White);
        f.Outline($"M{x - 9.5},{y + 1}Q{x},{y - 6.6 * open} {x + 9.5},{y + .5}", Figure.Ink, 2.1);
        if (f.Face.Lashes)
            f.Outline($"M{x + side * 8},{y - .5}l{side * 5},-4", Figure.Ink, 2);
        // Wide eyes lift the brow: an open of 1.25 sets it 13 units above the eye, not 12.
        Brow(f, side, x, y - 12 - (open - 1) * 4);
    }

    static void Brow(Figure f, int side, double x, double y)
    {
        var tilt = f.Face.Mood.Tilt;
        var color = Pen.Mix(f.HairShade, f.Face.Age > 1 ? Pen.Color("#9AA0A2") : f.HairShade, .7);
        // The first point is the end near the nose. A positive tilt lowers it and raises the outer
        // end by less: a tilt of 5 puts them at y + 5 and y.
        f.Outline($"M{x - side * 8},{y + tilt}Q{x + side * 2},{y - 4} {x + side * 11},{y + 2 - tilt * .4}", color, f.Face.Brows);
    }

    static void Nostril(Figure f)
    {
        var tip = 7 * f.Face.Nose;
        f.Outline($"M{f.Head.X + tip * .2},{f.NoseLine + 3}q{tip * .4},1.5 {tip * .75},-2", Figure.Dark(f.SkinShade, .45), 1.7);
    }
}
