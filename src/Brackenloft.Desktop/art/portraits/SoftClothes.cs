/*
 * Dresses a figure by painting garments over it, placed from its neck and collar height and
 * coloured from its coat, shirt and accent. Necklines, collars, ties and buttons come from the
 * helpers in Body, while this class adds the cut of each garment. Order matters, since later calls
 * cover earlier ones. The fern apron and the peacock waistcoat call the plain garment first and
 * decorate it. Long fronts end at the fixed height 255, whatever the collar.
 */
namespace Brackenloft.Desktop.Art.PortraitKit;

using static Body;

/// <summary>Shirts, aprons, waistcoats and whatever else people wear when nobody salutes.</summary>
public static class SoftClothes
{
    public static void Apron(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        OpenNeck(f, 20);
        ShirtCollar(f, f.Shirt, 15);
        f.Shape($"M{x - 30},{collar + 38}H{x + 32}L{x + 40},255H{x - 38}z", f.Accent);
        // Covers the left 24 units of the bib along the same edge. The left side is the shaded one
        // here, as in the waistcoat and the bow.
        f.Shape($"M{x - 30},{collar + 38}H{x - 6}L{x - 10},255H{x - 38}z", Figure.Dark(f.Accent, .32));
        f.Outline($"M{x - 28},{collar + 40}L{left - 2},{collar}M{x + 30},{collar + 40}L{right + 2},{collar}", f.Accent, 5);
    }

    /// <summary>An apron on which coffee has grown ferns.</summary>
    public static void FernApron(Figure f)
    {
        Apron(f);
        Fern(f, f.Neck.X - 10, 224, .9);
        Fern(f, f.Neck.X + 15, 220, .7);
    }

    static void Fern(Figure f, double x, double y, double size)
    {
        var stain = Pen.Color("#D8C49A", .75);
        f.Outline($"M{x},{y}v{-24 * size}", stain, 1.6);
        // Leaf pairs shorten from 8 to 3.2 times the size on the way up. At size .9 the top pair
        // starts 17.5 above the foot of a stem 21.6 high; the first offset and the rise, both 4,
        // do not scale.
        for (var i = 0; i < 4; i++)
            f.Outline($"M{x},{y - 4 - i * 5 * size}l{(-8 + i * 1.6) * size},-4M{x},{y - 4 - i * 5 * size}l{(8 - i * 1.6) * size},-4", stain, 1.6);
    }

    /// <summary>Two rows of buttons, white however the day went.</summary>
    public static void ChefJacket(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        RoundNeck(f, 2);
        f.Shape($"M{left - 6},{collar - 11}L{x - 1},{collar + 6}L{x - 16},{collar + 14}L{left - 14},{collar}z", Figure.Dark(f.Accent, .35));
        f.Shape($"M{right + 6},{collar - 11}L{x - 1},{collar + 6}L{x + 16},{collar + 14}L{right + 14},{collar}z", f.Accent);
        f.Outline($"M{x + 14},{collar + 12}Q{x + 28},{collar + 30} {x + 26},255", Figure.Dark(f.Coat, .3), 1.8);
        // The buttons take the accent colour, so they are white only on a figure whose accent is
        // white. The left row repeats the right one in shadow.
        Buttons(f, 18, 24, 15, 4, f.Accent);
        Buttons(f, -14, 24, 15, 4, Figure.Dark(f.Accent, .35));
    }

    public static void Tracksuit(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        // The sleeve stripes hang from the build, not the neck: a shoulder value of 70 takes the
        // outer right one from x + 40 to x + 58.
        var (edge, slope) = (f.Face.Build.Shoulders, collar + f.Face.Build.Slope);
        f.Shape($"M{left - 5},{collar - 10}L{x - 2},{collar + 14}V255H{x + 2}V{collar + 14}L{right + 5},{collar - 10}L{right + 9},{collar + 6}L{x + 6},{collar + 24}H{x - 6}L{left - 9},{collar + 6}z", f.Shirt);
        f.Outline($"M{x + edge - 30},{slope - 6}C{x + edge - 12},{slope + 12} {x + edge - 12},{collar + 60} {x + edge - 12},255M{x + edge - 38},{slope - 6}C{x + edge - 20},{slope + 14} {x + edge - 20},{collar + 60} {x + edge - 20},255", f.Shirt, 3);
        f.Outline($"M{x - edge + 30},{slope - 6}C{x - edge + 12},{slope + 12} {x - edge + 12},{collar + 60} {x - edge + 12},255M{x - edge + 38},{slope - 6}C{x - edge + 20},{slope + 14} {x - edge + 20},{collar + 60} {x - edge + 20},255", Figure.Dark(f.Shirt, .4), 3);
        OpenNeck(f, 12);
    }

    public static void Blouse(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        OpenNeck(f, 40);
        Lapels(f, f.Coat, 58);
        // The control point at collar + 26 pulls the chain down only to about collar + 13.5, where
        // it meets the pendant centred at collar + 15.
        f.Outline($"M{left + 2},{collar + 1}Q{x},{collar + 26} {right - 2},{collar + 1}", Figure.Brass, 1.8);
        f.Oval(x, collar + 15, 3, 3, f.Accent);
    }

    /// <summary>A blouse tied at the throat in a large soft bow.</summary>
    public static void BowBlouse(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        f.Shape($"M{left - 6},{collar - 12}H{right + 6}L{right + 8},{collar + 6}H{left - 8}z", Figure.Dark(f.Accent, .2));
        f.Shape($"M{x},{collar + 8}l-7,42l-15,-4l14,-38zM{x},{collar + 8}C{x - 12},{collar - 8} {x - 32},{collar - 5} {x - 31},{collar + 8}C{x - 31},{collar + 21} {x - 12},{collar + 22} {x},{collar + 8}z", Figure.Dark(f.Accent, .32));
        f.Shape($"M{x},{collar + 8}l9,44l16,-5l-16,-39zM{x},{collar + 8}C{x + 12},{collar - 8} {x + 32},{collar - 5} {x + 31},{collar + 8}C{x + 31},{collar + 21} {x + 12},{collar + 22} {x},{collar + 8}z", f.Accent);
        // Drawn last because both halves of the bow start at this point and the knot has to hide
        // the seam.
        f.Oval(x, collar + 8, 6, 6.5, Figure.Dark(f.Accent, .45));
    }

    /// <summary>Grey silk, a high neck, two rows of pearls.</summary>
    public static void SilkAndPearls(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        RoundNeck(f, 6);
        f.Outline($"M{x + 28},{collar + 12}Q{x + 18},{collar + 44} {x + 32},255M{x + 46},{collar + 24}Q{x + 40},{collar + 46} {x + 48},255", Figure.Lit(f.Coat, .45), 2.4);
        for (var row = 0; row < 2; row++)
            for (var i = 0; i <= 12; i++)
            {
                // Thirteen pearls, 15 degrees apart, run from the right side under the neck to the
                // left. Pearl 6, at 90 degrees, is the lowest: collar + 12 in the first row,
                // collar + 22 in the second. Those after 7 hang on the left and turn grey.
                var angle = Math.PI * i / 12;
                f.Oval(x + Math.Cos(angle) * (right - left + 8 + row * 12) / 2, collar - 2 + Math.Sin(angle) * (14 + row * 10), 2.7, 2.7, i > 7 ? Pen.Color("#A9A79F") : Figure.Cream);
            }
    }

    /// <summary>The striped shirt of a sailor.</summary>
    public static void Stripes(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        // The ends lie 14 lower than the control point, so each stripe arches up by 7: the first
        // crosses the middle at collar + 7.
        for (var i = 0; i < 8; i++)
            f.Outline($"M{x - 95},{collar + 14 + i * 11}Q{x},{collar + i * 11} {x + 95},{collar + 14 + i * 11}", f.Accent, 4.6);
        // The stripes have to be complete before they are shaded, and the neckline comes after
        // both.
        ShadePattern(f);
        RoundNeck(f, 10);
    }

    /// <summary>A waistcoat in the accent colour over shirt sleeves.</summary>
    public static void Waistcoat(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        OpenNeck(f, 16);
        // The two halves meet in the middle from collar + 48 down; above that the V stays open for
        // the shirt.
        f.Shape($"M{left - 6},{collar - 8}L{x - 36},{collar + 4}L{x - 44},{collar + 32}L{x - 38},255H{x}V{collar + 48}z", Figure.Dark(f.Accent, .4));
        f.Shape($"M{right + 6},{collar - 8}L{x + 36},{collar + 4}L{x + 44},{collar + 32}L{x + 38},255H{x}V{collar + 48}z", f.Accent);
        ShirtCollar(f, f.Shirt, 14);
        Buttons(f, 5, 56, 11, 2, Figure.Brass);
    }

    /// <summary>A waistcoat that looks back at you.</summary>
    public static void PeacockWaistcoat(Figure f)
    {
        Waistcoat(f);
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        // These are offsets, so right is a distance here and not the side of the neck. Each eye is
        // three ovals, largest first, whose centres slip down by 2 and then 3.
        foreach (var (right, down) in new[] { (-27, 20), (26, 20), (-29, 44), (29, 44), (-14, 60), (15, 62) })
        {
            f.Oval(x + right, collar + down, 7, 9, Pen.Color("#7FB05A"));
            f.Oval(x + right, collar + down + 2, 4.6, 5.6, Figure.Brass);
            f.Oval(x + right, collar + down + 3, 2.6, 3.2, Pen.Color("#27417C"));
        }
        BowTie(f, Pen.Color("#C5583C"));
    }

    public static void Singlet(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        // Bare skin goes first, in a band 190 wide from x 0 wherever the neck is; the singlet
        // drawn last leaves part of it open.
        f.Canvas.Rectangle(0, collar - 14, 190, 120, f.Skin);
        Shade(f, f.SkinShade);
        RoundNeck(f, 12);
        f.Halved($"M{x - 38},{collar - 8}L{x - 24},{collar - 8}Q{x - 22},{collar + 34} {x},{collar + 34}Q{x + 22},{collar + 34} {x + 24},{collar - 8}L{x + 38},{collar - 8}Q{x + 34},{collar + 34} {x + 52},{collar + 50}V255H{x - 52}V{collar + 50}Q{x - 34},{collar + 34} {x - 38},{collar - 8}z", f.Coat, Figure.Dark(f.Coat, .42));
    }

    public static void PoloShirt(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        f.Canvas.Rectangle(0, collar + 46, 190, 9, f.Accent);
        ShadePattern(f);
        OpenNeck(f, 22);
        ShirtCollar(f, f.Accent, 20);
        f.Outline($"M{x},{collar + 22}v18", Figure.Dark(f.Coat, .4), 2);
    }

    /// <summary>A shirt that has been ironed for this, and a tie.</summary>
    public static void ShirtAndTie(Figure f)
    {
        OpenNeck(f, 8);
        // The collar has to lie over the tie, so the tie is drawn before it.
        Tie(f, f.Accent);
        ShirtCollar(f, Figure.Lit(f.Coat, .5), 16);
        f.Outline($"M{f.Neck.X + 24},{f.Neck.Collar + 42}h22v20", Figure.Dark(f.Coat, .3), 1.8);
    }

    /// <summary>Rolled sleeves and braces.</summary>
    public static void Braces(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        OpenNeck(f, 28);
        ShirtCollar(f, Figure.Lit(f.Coat, .3), 18);
        f.Outline($"M{x + 32},{collar + 2}Q{x + 30},{collar + 40} {x + 26},255", f.Accent, 7);
        f.Outline($"M{x - 32},{collar + 2}Q{x - 30},{collar + 40} {x - 26},255", Figure.Dark(f.Accent, .4), 7);
        Buttons(f, 0, 38, 15, 3, Figure.Dark(f.Coat, .5));
    }

    /// <summary>Dungarees in the accent colour, decorated by the work itself.</summary>
    public static void PaintedDungarees(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        f.Outline($"M{x - 30},{collar - 2}L{x - 22},{collar + 44}", Figure.Dark(f.Accent, .35), 9);
        f.Outline($"M{x + 30},{collar - 2}L{x + 22},{collar + 44}", f.Accent, 9);
        // The bib begins at collar + 36 and the straps end at collar + 44, so it covers their last
        // 8 units.
        f.Halved($"M{x - 30},{collar + 36}H{x + 30}L{x + 42},255H{x - 42}z", f.Accent, Figure.Dark(f.Accent, .35));
        RoundNeck(f, 8);
        foreach (var (right, down, size, color) in new[] { (-14, 50, 4.5, "#E0A43C"), (6, 58, 3.2, "#C5583C"), (18, 48, 4.0, "#F4EAD8"), (-4, 64, 3.0, "#7FC4C0") })
            f.Oval(x + right, collar + down, size, size * .8, Pen.Color(color));
    }

    /// <summary>A fastened white tunic with accent piping.</summary>
    public static void Tunic(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        RoundNeck(f, 1);
        // One path holds the collar edge and the front edge, so both get the same colour and
        // width.
        f.Outline($"M{left - 5},{collar - 8}Q{x},{collar + 14} {right + 5},{collar - 8}M{x + 12},{collar + 4}L{x + 26},{collar + 26}V255", f.Accent, 4);
        Buttons(f, 19, 34, 14, 3, f.Accent);
    }
}
