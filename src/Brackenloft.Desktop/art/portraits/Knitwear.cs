/*
 * Draws knitted and wrapped clothing over a figure's neck and chest, in the figure's own coat,
 * shirt and accent colours. Each public method is one garment, placed by the neck's middle, sides
 * and collar height, so it follows the build of the person. Later shapes cover earlier ones, which
 * makes the order of calls within a garment part of the drawing. Shawl and Tablecloth both start
 * from Wrap, while several garments lean on the helpers of Body for necklines, shirt and shading.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art.PortraitKit;

using static Body;

/// <summary>Whatever keeps the damp out: knitted, wrapped or borrowed.</summary>
public static class Knitwear
{
    public static void Rollneck(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        f.Shape($"M{left - 5},{collar - 12}H{right + 5}L{right + 9},{collar + 6}C{x + 10},{collar + 16} {x - 10},{collar + 16} {left - 9},{collar + 6}z", Figure.Lit(f.Coat, .2));
        // The darker left half lies over the full collar and must come second.
        f.Shape($"M{left - 5},{collar - 12}H{x - 4}L{x - 6},{collar + 13}L{left - 9},{collar + 6}z", f.Coat);
    }

    public static void Scarf(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        f.Shape($"M{left - 11},{collar - 14}H{right + 11}L{right + 16},{collar + 8}C{x + 12},{collar + 22} {x - 12},{collar + 22} {left - 16},{collar + 8}z", f.Accent);
        f.Shape($"M{x + 2},{collar + 10}l18,-3l5,62l-20,4z", f.Accent);
        // Wrap and hanging end share one colour, so this dark strip at the top of the end is what
        // parts them.
        f.Shape($"M{x + 2},{collar + 10}l18,-3l1,12l-19,4z", Figure.Dark(f.Accent, .3));
        // The stripes sit 13 units apart, and each starts one unit further right to follow the
        // slant of the hanging end.
        for (var i = 0; i < 3; i++)
            f.Outline($"M{x + 4 + i},{collar + 32 + i * 13}l19,-3", f.Shirt, 3);
        f.Shape($"M{left - 11},{collar - 14}H{x - 6}L{x - 8},{collar + 17}L{left - 16},{collar + 8}z", Figure.Dark(f.Accent, .35));
    }

    public static void Cardigan(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        // The 54 is also the depth below the collar where the two front edges turn downwards;
        // change them together.
        ShirtFront(f, 54, f.Shirt);
        OpenNeck(f, 16);
        ShirtCollar(f, f.Shirt);
        // The 255 is a fixed height, not one counted from the collar. It lies below the lower edge
        // of the print, so the edge runs out of the picture.
        f.Outline($"M{left - 4},{collar - 8}L{x - 2},{collar + 54}V255", Figure.Dark(f.Coat, .55), 7);
        f.Outline($"M{right + 4},{collar - 8}L{x + 4},{collar + 54}V255", Figure.Lit(f.Coat, .26), 7);
        f.Outline($"M{x + 24},{collar + 62}h26", Figure.Dark(f.Coat, .4), 3);
        Buttons(f, 4, 60, 10, 1, f.Accent);
    }

    /// <summary>Home-knitted, with a zigzag and a hole that shows the shirt.</summary>
    public static void Jumper(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        f.Outline($"M{x - 92},{collar + 42}l10,-9l10,9l10,-9l10,9l10,-9l10,9l10,-9l10,9l10,-9l10,9l10,-9l10,9l10,-9l10,9l10,-9l10,9l10,-9l10,9", f.Accent, 4);
        // Shading comes after the zigzag, so that it falls on the pattern too, and before the neck
        // band, which keeps its own colour.
        ShadePattern(f);
        f.Outline($"M{left - 7},{collar - 8}Q{x},{collar + 26} {right + 7},{collar - 8}", Figure.Lit(f.Coat, .25), 7);
        RoundNeck(f, 4);
        f.Shape($"M{x + 18},{collar + 52}q9,-6 14,2q3,9 -7,11q-11,-2 -7,-13z", Figure.Dark(f.Shirt, .1));
        // The loose threads start at the corners of the hole, such as x + 25, collar + 65, so they
        // must move with it.
        f.Outline($"M{x + 19},{collar + 51}l-5,-4M{x + 32},{collar + 55}l6,-2M{x + 25},{collar + 65}l1,6", Figure.Lit(f.Coat, .3), 1.5);
    }

    /// <summary>A knitted shawl crossed on the chest.</summary>
    public static void Shawl(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        Wrap(f, f.Accent);
        // Each pass moves the pair of lines up by 12 and darkens them further, from .30 through
        // .36 to .42. The gap of 16 in the middle is left for the brass pin.
        for (var i = 0; i < 3; i++)
            f.Outline($"M{x + 8},{collar + 38 - i * 12}L{x + 92},{collar + 64 - i * 12}M{x - 8},{collar + 38 - i * 12}L{x - 92},{collar + 64 - i * 12}", Figure.Dark(f.Accent, .3 + i * .06), 3);
        f.Oval(x - 1, collar + 40, 6, 6, Figure.Brass);
    }

    /// <summary>Somebody's tablecloth, worn against the cold.</summary>
    public static void Tablecloth(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        Wrap(f, f.Shirt);
        // Both sets of stripes are half transparent, so the weave shows stronger where they cross.
        for (var i = -9; i < 10; i++)
            f.Outline($"M{x + i * 13},{collar - 20}l-12,110", f.Accent.Alpha(.55), 5);
        for (var i = 0; i < 7; i++)
            f.Outline($"M{x - 95},{collar + 4 + i * 13}Q{x},{collar - 4 + i * 13} {x + 95},{collar + 4 + i * 13}", f.Accent.Alpha(.55), 5);
        ShadePattern(f);
        OpenNeck(f, 20);
        // The checks run over both flaps alike and hide where one ends, so this line draws the
        // overlap again.
        f.Outline($"M{x + 7},{collar + 10}L{x - 8},{collar + 38}L{x - 3},255", Figure.Ink.Alpha(.5), 2.4);
    }

    /// <summary>
    /// Lays two flaps that cross at the middle. The right one is drawn second and therefore lies on
    /// top, with the left one darkened beneath it.
    /// </summary>
    static void Wrap(Figure f, SKColor color)
    {
        var (x, left, right, collar) = f.Neck;
        f.Shape($"M{left - 4},{collar - 12}L{x - 92},{collar + 10}V{collar + 74}L{x},{collar + 46}L{x + 4},{collar + 22}z", Figure.Dark(color));
        f.Shape($"M{right + 4},{collar - 12}L{x + 92},{collar + 10}V{collar + 76}L{x - 6},{collar + 48}L{x - 4},{collar + 22}z", color);
    }
}
