/*
 * Paints the part of a portrait below the head and supplies the pieces that garments are built
 * from. Draw lays down the bare neck, fills the body outline with the coat colour, shades it, then
 * hands the Figure to the face's own garment, which calls back into the helpers here. Later shapes
 * cover earlier ones, so the order of calls decides what shows. Helpers measure from the neck's
 * centre line and collar height, and add no offset of their own for the head.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art.PortraitKit;

/// <summary>Neck and shoulders, and the cuts a tailor needs: open necks, shirt fronts, lapels.</summary>
static class Body
{
    public static void Draw(Figure f)
    {
        NeckAndThroat(f);
        f.Within(Outline(f), () =>
        {
            // This fill hides the neck from 7 above the collar down, so a garment that shows skin
            // has to paint it again through OpenNeck or RoundNeck.
            f.Canvas.Rectangle(0, f.Neck.Collar - 7, 190, 160, f.Coat);
            Shade(f, Figure.Dark(f.Coat, .48));
            f.Face.Clothes(f);
        });
    }

    /// <summary>
    /// Shoulders is a half-width: 80 makes the base 160 wide. A larger Slope lowers the shoulders
    /// but not the collar. Returning a FormattableString leaves number formatting to the receiver;
    /// a string made here would follow the current culture, and a decimal comma would break the
    /// path.
    /// </summary>
    static FormattableString Outline(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        var (shoulders, slope, neck) = (f.Face.Build.Shoulders, collar + f.Face.Build.Slope, f.Face.Build.Neck);
        return $"M{x - shoulders},{250}C{x - shoulders - 2},{slope + 18} {x - shoulders + 10},{slope + 4} {x - shoulders + 26},{slope - 3}C{x - neck},{collar + 5} {left - 2},{collar + 2} {left - 1},{collar - 9}H{right + 1}C{right + 2},{collar + 2} {x + neck},{collar + 5} {x + shoulders - 26},{slope - 3}C{x + shoulders - 10},{slope + 4} {x + shoulders + 2},{slope + 18} {x + shoulders},{250}z";
    }

    static void NeckAndThroat(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        var (_, y, _, h, _, chin) = f.Head;
        f.Shape($"M{left},{y + h * .4}V{collar + 6}L{x},{collar + 34}L{right},{collar + 6}V{y + h * .4}z", f.Skin);
        // Goes over the full neck shape, covering its left half and a band under the chin, so it
        // must come second.
        f.Shape($"M{left},{y + h * .4}V{collar + 6}L{x},{collar + 34}L{x + 4},{chin + 15}C{x + 12},{chin + 9} {right},{chin + 2} {right},{chin - 5}V{y + h * .4}z", f.SkinShade);
    }

    /// <summary>The side of the body turned from the lamp, and the crease of the right sleeve.</summary>
    public static void Shade(Figure f, SKColor color)
    {
        var (x, collar, shoulders) = (f.Neck.X, f.Neck.Collar, f.Face.Build.Shoulders);
        f.Shape($"M{x - 95},{collar - 7}H{x - 10}L{x - 24},{collar + 46}L{x - 10},{255}H{x - 95}z", color);
        f.Shape($"M{x + shoulders - 22},{255}L{x + shoulders - 30},{collar + 48}L{x + shoulders - 15},{255}z", color);
    }

    /// <summary>For cloth with a pattern: the pattern first, then this over it.</summary>
    public static void ShadePattern(Figure f) => Shade(f, Figure.Ink.Alpha(.4));

    /// <summary>Skin down to a point below the collar.</summary>
    public static void OpenNeck(Figure f, double depth)
    {
        var (x, left, right, collar) = f.Neck;
        f.Within($"M{left - 1},{collar - 12}V{collar - 7}L{x},{collar + depth}L{right + 1},{collar - 7}V{collar - 12}z", () => Throat(f));
    }

    /// <summary>A round neckline, as wide as the neck and a bit.</summary>
    public static void RoundNeck(Figure f, double depth)
    {
        var (x, left, right, collar) = f.Neck;
        f.Within($"M{left - 6},{collar - 12}Q{left - 2},{collar + depth} {x},{collar + depth}Q{right + 2},{collar + depth} {right + 6},{collar - 12}z", () => Throat(f));
    }

    /// <summary>
    /// Both shapes are larger than the necklines that cut them, and the shade overlaps the lit skin
    /// by 2 so no seam shows. They end at collar + 50; a deeper neckline would show cloth below
    /// that.
    /// </summary>
    static void Throat(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        f.Shape($"M{x - 4},{collar + 50}L{x + 2},{collar + 2}C{x + 10},{collar - 4} {right - 2},{collar - 11} {right - 2},{collar - 14}H{right + 12}V{collar + 50}z", f.Skin);
        f.Shape($"M{left - 12},{collar - 14}V{collar + 50}H{x - 2}L{x + 4},{collar + 2}C{x + 12},{collar - 4} {right},{collar - 11} {right},{collar - 14}z", f.SkinShade);
    }

    /// <summary>A wedge of shirt between the lapels, with its left half in the shade.</summary>
    public static void ShirtFront(Figure f, double depth, SKColor color)
    {
        var (x, left, right, collar) = f.Neck;
        f.Shape($"M{left - 3},{collar - 7}L{x},{collar + depth}L{right + 3},{collar - 7}z", color);
        // Laid over the whole wedge, so only the right half keeps the plain colour.
        f.Shape($"M{left - 3},{collar - 7}L{x},{collar + depth}L{x - 3},{collar - 7}z", Figure.Dark(color, .35));
    }

    public static void ShirtCollar(Figure f, SKColor color, double spread = 12)
    {
        var (x, left, right, collar) = f.Neck;
        f.Shape($"M{left - 3},{collar - 9}L{x},{collar + 10}L{x - spread},{collar + 22}z", Figure.Dark(color, .22));
        f.Shape($"M{right + 3},{collar - 9}L{x},{collar + 10}L{x + spread},{collar + 22}z", color);
    }

    public static void Tie(Figure f, SKColor color)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        f.Shape($"M{x - 5},{collar + 12}h10l3,8l3,54h-22l3,-54z", color);
        // The knot ends at collar + 20, where the tie below it starts to widen more slowly.
        f.Shape($"M{x - 6},{collar + 8}h12l-3,12h-6z", Figure.Dark(color, .25));
    }

    public static void BowTie(Figure f, SKColor color)
    {
        var (x, y) = (f.Neck.X, f.Neck.Collar + 13);
        f.Shape($"M{x},{y - 2}L{x - 17},{y - 8}v17L{x},{y + 3}z", Figure.Dark(color, .3));
        f.Shape($"M{x},{y - 2}L{x + 17},{y - 8}v17L{x},{y + 3}z", color);
        f.Canvas.RoundRectangle(x - 4, y - 4, 8, 9, 2, Figure.Dark(color, .45));
    }

    public static void Lapels(Figure f, SKColor color, double depth)
    {
        // The step from 34 out to 24 and back to 30 cuts the notch. Both lapels meet on the centre
        // line at depth, which has to exceed 30 to lie below the notch.
        var (x, left, right, collar) = f.Neck;
        f.Shape($"M{left - 5},{collar - 8}L{x - 34},{collar + 16}L{x - 24},{collar + 26}L{x - 30},{collar + 30}L{x},{collar + depth}z", Figure.Dark(color, .35));
        f.Shape($"M{right + 5},{collar - 8}L{x + 34},{collar + 16}L{x + 24},{collar + 26}L{x + 30},{collar + 30}L{x},{collar + depth}z", Figure.Lit(color, .12));
    }

    /// <summary>
    /// A negative right puts the row left of centre, and a count of 0 draws nothing. From 38 with
    /// step 13 and count 3 gives heights 38, 51 and 64 below the collar.
    /// </summary>
    public static void Buttons(Figure f, double right, double from, double step, int count, SKColor color)
    {
        for (var i = 0; i < count; i++)
            f.Oval(f.Neck.X + right, f.Neck.Collar + from + i * step, 2.8, 2.8, color);
    }
}
