/*
 * Draws beards and moustaches on a portrait, one style to a method that takes the figure. Points
 * are built from the head's measures and the nose and mouth lines, so a style follows the face.
 * The short, full and long beards go through Grown and differ in length alone.
 */
namespace Brackenloft.Desktop.Art.PortraitKit;

public static class Beards
{
    /// <summary>Lies in the skin, so the head draws it as a shadow.</summary>
    public static void Stubble(Figure f) { }

    internal static void Shadow(Figure f)
    {
        var (x, _, w, _, _, chin) = f.Head;
        var nose = f.NoseLine;
        // At .30 opacity the skin shows through. The upper edge dips from 8 above the nose line at
        // the cheeks to 6 below it in the middle.
        f.Shape($"M{x - w - 2},{nose - 8}C{x - w * .5},{nose + 6} {x - 8},{nose + 5} {x},{nose + 6}C{x + 8},{nose + 5} {x + w * .5},{nose + 6} {x + w + 2},{nose - 8}V{chin + 6}H{x - w - 2}z", f.HairShade.Alpha(.30));
    }

    public static void Moustache(Figure f)
    {
        var (x, nose, mouth) = (f.Head.X, f.NoseLine, f.MouthLine);
        // The middle is at x + 1, so the tips at x + 21 and x - 19 lie 20 to either side; there
        // the lower edge stays 2 above the mouth line.
        f.Halved($"M{x + 1},{nose + 5}C{x + 10},{nose + 4} {x + 17},{nose + 10} {x + 21},{mouth + 3}C{x + 12},{mouth + 1} {x + 6},{mouth} {x + 1},{mouth - 2}C{x - 6},{mouth} {x - 12},{mouth + 1} {x - 19},{mouth + 3}C{x - 15},{nose + 10} {x - 8},{nose + 4} {x + 1},{nose + 5}z", f.Hair, f.HairShade, -1);
    }

    /// <summary>It hangs over the mouth and reaches the jaw.</summary>
    public static void Walrus(Figure f)
    {
        var (x, nose, mouth) = (f.Head.X, f.NoseLine, f.MouthLine);
        f.Halved($"M{x + 1},{nose + 4}C{x + 13},{nose + 2} {x + 25},{nose + 10} {x + 26},{mouth + 17}C{x + 21},{mouth + 17} {x + 15},{mouth + 10} {x + 1},{mouth + 6}C{x - 13},{mouth + 10} {x - 19},{mouth + 17} {x - 24},{mouth + 17}C{x - 23},{nose + 10} {x - 11},{nose + 2} {x + 1},{nose + 4}z", f.Hair, f.HairShade, -1);
        f.Outline($"M{x + 6},{nose + 8}q9,2 13,13M{x + 5},{nose + 13}q6,1 9,7", f.HairShine, 1.4);
    }

    /// <summary>Waxed, with the tips turned up.</summary>
    public static void Curled(Figure f)
    {
        var (x, y) = (f.Head.X, f.NoseLine + 9);
        f.Outline($"M{x + 1},{y}q10,0 15,4q7,3 9,-3q1,-5 -4,-4M{x + 1},{y}q-10,0 -14,4q-7,3 -9,-3q-1,-5 4,-4", f.Hair, 3.2);
    }

    public static void Pencil(Figure f)
    {
        var (x, y) = (f.Head.X, f.MouthLine - 6);
        f.Outline($"M{x - 13},{y + 2}L{x - 1},{y - 2}M{x + 3},{y - 2}L{x + 15},{y + 1}", f.Hair, 2.6);
    }

    public static void Goatee(Figure f)
    {
        var (x, nose, mouth, chin) = (f.Head.X, f.NoseLine, f.MouthLine, f.Head.Chin);
        f.Shape($"M{x - 9},{mouth + 6}Q{x},{mouth + 10} {x + 10},{mouth + 5}Q{x + 11},{chin + 4} {x + 1},{chin + 9}Q{x - 9},{chin + 4} {x - 9},{mouth + 6}z", f.Hair);
        f.Outline($"M{x - 14},{mouth + 1}Q{x - 10},{nose + 7} {x},{nose + 8}Q{x + 11},{nose + 7} {x + 15},{mouth}", f.Hair, 3);
    }

    public static void ShortBeard(Figure f) => Grown(f, 4);

    public static void FullBeard(Figure f) => Grown(f, 12);

    public static void LongBeard(Figure f) => Grown(f, 44);

    /// <summary>
    /// The length is how far the tip hangs below the chin: 4, 12 or 44.
    /// </summary>
    static void Grown(Figure f, double length)
    {
        var (x, y, w, _, _, chin) = f.Head;
        var (nose, mouth) = (f.NoseLine, f.MouthLine);
        // The outline goes down beside the mouth, under it and up again, which leaves the lips
        // bare; the sides are pulled down by .7 of the length.
        f.Halved($"M{x - w - 1},{y + 2}C{x - w * .9},{nose + 2} {x - w * .55},{nose + 6} {x - 13},{nose + 8}L{x - 12},{mouth + 5}Q{x},{mouth + 11} {x + 13},{mouth + 4}L{x + 14},{nose + 8}C{x + w * .55},{nose + 6} {x + w * .9},{nose + 2} {x + w + 1},{y + 2}C{x + w + 5},{mouth + 8} {x + w * .75},{chin + length * .7} {x + 3},{chin + length}C{x - w * .75},{chin + length * .7} {x - w - 5},{mouth + 8} {x - w - 1},{y + 2}z", f.Hair, f.HairShade, -2);
        // Four strands, starting from x + 4 to x + 19, end 4 + .75 * length below their start: 7
        // for the short beard, 37 for the long.
        for (var i = 0; i < 4; i++)
            f.Outline($"M{x + 4 + i * 5},{mouth + 10}q{2 - i},{2 + length * .5} {-2 - i},{4 + length * .75}", f.HairShine.Alpha(.6), 1.4);
        // Comes last to fill the gap that the outline leaves between nose and mouth.
        Moustache(f);
    }
}
