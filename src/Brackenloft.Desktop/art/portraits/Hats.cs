/*
 * Paints headgear on top of the finished head and front hair. Each method fits the Feature
 * delegate, is run by Figure.Draw when a Face carries it as its Hat, and measures from the crown
 * and half the head's width, so it widens with the build. The usual order is crown first, then
 * band or brim over its lower edge, then badges and lines. Colours come from the face's accent or
 * coat, or are fixed where the hat looks the same on anyone.
 */
namespace Brackenloft.Desktop.Art.PortraitKit;

public static class Hats
{
    public static void FlatCap(Figure f)
    {
        var (x, _, w, _, top, _) = f.Head;
        f.Halved($"M{x - w - 9},{top + 19}C{x - w - 16},{top - 18} {x + 10},{top - 27} {x + w + 9},{top - 8}C{x + w + 15},{top} {x + w + 12},{top + 12} {x + w + 6},{top + 17}z", f.Accent, Figure.Dark(f.Accent, .4));
        // The peak overlaps the lower edge of the cap and is darker than its shaded half, .55
        // against .4, so it stands out on both sides of the seam.
        f.Shape($"M{x - w - 10},{top + 16}Q{x},{top + 9} {x + w + 8},{top + 13}Q{x + w + 14},{top + 20} {x + w + 8},{top + 23}Q{x},{top + 17} {x - w - 8},{top + 24}z", Figure.Dark(f.Accent, .55));
    }

    public static void Beanie(Figure f)
    {
        var (x, _, w, _, top, _) = f.Head;
        f.Halved($"M{x - w - 4},{top + 20}C{x - w - 8},{top - 28} {x + w + 8},{top - 28} {x + w + 4},{top + 20}z", f.Accent, Figure.Dark(f.Accent));
        f.Canvas.RoundRectangle(x - w - 6, top + 8, w * 2 + 12, 15, 5, Figure.Dark(f.Accent, .22));
        // Nine ribs at steps of w / 4.2 run from the left edge of the head to .9 of w right of
        // centre, 59 to about 122 on Build.Even. They stop 2 short of the cuff's top and bottom.
        for (var i = 0; i < 9; i++)
            f.Canvas.Line(x - w + i * w / 4.2, top + 10, x - w + i * w / 4.2, top + 21, Figure.Dark(f.Accent, .5), 1.4);
    }

    /// <summary>A uniform cap with a red band.</summary>
    public static void PeakedCap(Figure f)
    {
        var (x, _, w, _, top, _) = f.Head;
        f.Halved($"M{x - w - 15},{top - 4}C{x - w},{top - 26} {x + w},{top - 28} {x + w + 15},{top - 6}C{x + w + 12},{top + 3} {x + w + 4},{top + 8} {x + w + 3},{top + 9}H{x - w - 3}z", f.Accent, Figure.Dark(f.Accent, .42));
        // The band hides the base of the crown at top + 9, and the peak then covers the lower edge
        // of the band. Its red is fixed, whatever the accent.
        f.Canvas.Rectangle(x - w - 3, top + 6, w * 2 + 6, 10, Figure.Red);
        f.Shape($"M{x - w - 3},{top + 15}Q{x},{top + 11} {x + w + 3},{top + 15}Q{x + w},{top + 27} {x},{top + 25}Q{x - w},{top + 27} {x - w - 3},{top + 15}z", Figure.Ink);
        f.Oval(x + 1, top - 3, 6, 7, Figure.Brass);
    }

    public static void Klobuk(Figure f)
    {
        var (x, _, w, _, top, _) = f.Head;
        f.Shape($"M{x - w - 3},{top + 15}L{x - w - 6},{top - 26}Q{x},{top - 36} {x + w + 6},{top - 26}L{x + w + 3},{top + 15}Q{x},{top + 8} {x - w - 3},{top + 15}z", Pen.Color("#1D2330"));
        // Works the other way round from Halved: the whole hat is dark and a lighter panel covers
        // its right side. The panel's corner at top - 31 meets the curved upper edge, whose middle
        // is at (-26 - 36) / 2 = -31.
        f.Shape($"M{x + 4},{top + 11}L{x + 6},{top - 31}Q{x + 20},{top - 31} {x + w + 6},{top - 26}L{x + w + 3},{top + 15}z", Pen.Color("#39445A"));
    }

    /// <summary>A paper-light till visor: hair shows above it.</summary>
    public static void Visor(Figure f)
    {
        var (x, _, w, _, top, _) = f.Head;
        // The band rises only to top + 1, which leaves the hair over the crown uncovered.
        f.Halved($"M{x - w - 3},{top + 20}Q{x - w - 3},{top + 5} {x},{top + 1}Q{x + w + 3},{top + 4} {x + w + 3},{top + 20}Q{x},{top + 10} {x - w - 3},{top + 20}z", f.Accent, Figure.Dark(f.Accent));
        f.Shape($"M{x - w - 4},{top + 20}Q{x},{top + 8} {x + w + 4},{top + 19}Q{x + w + 17},{top + 27} {x + w + 10},{top + 30}Q{x},{top + 16} {x - w - 9},{top + 31}Q{x - w - 13},{top + 27} {x - w - 4},{top + 20}z", Figure.Dark(f.Accent, .45));
        f.Oval(x + 3, top + 8, 5, 4, Figure.Brass);
    }

    public static void HardHat(Figure f)
    {
        var (x, _, w, _, top, _) = f.Head;
        f.Halved($"M{x - w - 5},{top + 14}C{x - w - 8},{top - 34} {x + w + 8},{top - 34} {x + w + 5},{top + 14}z", f.Accent, Figure.Dark(f.Accent, .34));
        // The ridge stands proud of the shell: the shell's arc peaks at 22 above the crown, while
        // the ridge goes up to 25 at its sides and 26.5 in the middle. The brim follows and closes
        // off its foot.
        f.Shape($"M{x - 4},{top + 8}V{top - 25}q5,-3 10,0V{top + 8}z", Figure.Lit(f.Accent, .5));
        f.Shape($"M{x - w - 12},{top + 13}Q{x},{top + 4} {x + w + 12},{top + 12}Q{x + w + 14},{top + 20} {x + w + 8},{top + 20}Q{x},{top + 13} {x - w - 8},{top + 21}Q{x - w - 15},{top + 20} {x - w - 12},{top + 13}z", Figure.Dark(f.Accent, .25));
    }

    /// <summary>A fisherman's oilskin hat, in the colour of the coat.</summary>
    public static void Souwester(Figure f)
    {
        var (x, _, w, _, top, _) = f.Head;
        f.Halved($"M{x - w - 1},{top + 12}C{x - w - 2},{top - 28} {x + w + 2},{top - 30} {x + w + 1},{top + 12}z", f.Coat, Figure.Dark(f.Coat, .34));
        // The brim covers the base of the crown and is lighter in both tones, so the two parts
        // separate although they share the coat's colour. Its ends droop to top + 39, which on
        // Build.Even is 94, close to the eye line.
        f.Halved($"M{x - w - 3},{top + 5}Q{x},{top - 4} {x + w + 3},{top + 5}C{x + w + 18},{top + 15} {x + w + 26},{top + 30} {x + w + 21},{top + 39}Q{x + w + 4},{top + 22} {x},{top + 16}Q{x - w - 4},{top + 22} {x - w - 21},{top + 39}C{x - w - 26},{top + 30} {x - w - 18},{top + 15} {x - w - 3},{top + 5}z", Figure.Lit(f.Coat, .25), Figure.Dark(f.Coat, .24));
        f.Outline($"M{x + 6},{top - 19}Q{x + 9},{top - 8} {x + 8},{top}", Figure.Dark(f.Coat, .3), 1.6);
    }

    public static void Beret(Figure f)
    {
        var (x, _, w, _, top, _) = f.Head;
        // A seam of -12 moves the edge of the shade further left than usual, to between x - 6 and
        // x - 12. The stalk below grows from the highest point, at top - 21.
        f.Halved($"M{x - w - 2},{top + 15}C{x - w - 24},{top + 4} {x - w - 6},{top - 21} {x + 6},{top - 21}C{x + w + 10},{top - 21} {x + w + 18},{top - 2} {x + w + 2},{top + 10}Q{x},{top + 4} {x - w - 2},{top + 15}z", f.Accent, Figure.Dark(f.Accent), -12);
        f.Outline($"M{x + 5},{top - 21}q0,-5 4,-7", Figure.Dark(f.Accent, .2), 3.4);
    }

    public static void ChefHat(Figure f)
    {
        var (x, _, w, _, top, _) = f.Head;
        var shade = Pen.Color("#A9AFAE");
        f.Halved($"M{x - w - 1},{top + 3}C{x - w - 24},{top - 8} {x - w - 10},{top - 32} {x - 18},{top - 25}C{x - 10},{top - 38} {x + 18},{top - 38} {x + 21},{top - 25}C{x + w + 13},{top - 32} {x + w + 24},{top - 7} {x + w + 1},{top + 3}z", Figure.Cream, shade);
        // The band starts 3 above the foot of the puffed top and so hides the join; the creases
        // begin just above it.
        f.Halved($"M{x - w - 3},{top}H{x + w + 3}V{top + 17}Q{x},{top + 10} {x - w - 3},{top + 17}z", Figure.Lit(Figure.Cream, .5), Figure.Dark(shade, .12));
        f.Outline($"M{x + 6},{top - 2}q-2,-9 1,-16M{x + 21},{top - 2}q2,-8 6,-13", shade, 1.7);
    }

    /// <summary>A cook's scarf, knotted at the back.</summary>
    public static void CooksScarf(Figure f)
    {
        var (x, _, w, _, top, _) = f.Head;
        f.Halved($"M{x - w - 5},{top + 22}C{x - w - 9},{top - 17} {x + w + 9},{top - 19} {x + w + 5},{top + 20}Q{x},{top + 6} {x - w - 5},{top + 22}z", f.Accent, Figure.Dark(f.Accent));
        f.Shape($"M{x + w + 2},{top + 15}q17,-8 17,4q-3,7 -16,1z", f.Accent);
        // The dots have fixed offsets from the crown that do not grow with the head. The outermost
        // reaches 26 + 2.4 = 28.4, still inside the narrowest build's half width of 30.
        foreach (var (right, down) in new[] { (-20, 4), (-8, -4), (6, 1), (17, -5), (26, 6) })
            f.Oval(x + right, top + down, 2.4, 2.4, Figure.Cream);
    }

    public static void NursesCap(Figure f)
    {
        var (x, _, w, _, top, _) = f.Head;
        f.Halved($"M{x - w + 3},{top + 2}L{x - w - 2},{top - 21}Q{x},{top - 29} {x + w + 2},{top - 22}L{x + w - 3},{top + 1}Q{x},{top - 7} {x - w + 3},{top + 2}z", Figure.Cream, Pen.Color("#A4B0B0"));
        // The cross is 16 by 16 and centred on x: arms of 5 on either side of a bar 6 wide.
        f.Shape($"M{x - 3},{top - 22}h6v5h5v6h-5v5h-6v-5h-5v-6h5z", Figure.Red);
    }

    public static void SweatBand(Figure f)
    {
        var (x, _, w, _, top, _) = f.Head;
        // Both edges bend by the same amount, so the band stays about 10 deep; it lies below the
        // crown and lets the hair show above.
        f.Halved($"M{x - w - 2},{top + 16}Q{x},{top + 6} {x + w + 2},{top + 15}V{top + 26}Q{x},{top + 16} {x - w - 2},{top + 27}z", f.Accent, Figure.Dark(f.Accent));
    }

    /// <summary>Headphones with a microphone: half of him is in another game.</summary>
    public static void Headset(Figure f)
    {
        var (x, y, w, _, top, _) = f.Head;
        f.Outline($"M{x - w - 5},{y}C{x - w - 8},{top - 23} {x + w + 8},{top - 25} {x + w + 5},{y}", Figure.Ink, 6);
        f.Outline($"M{x + 8},{top - 17}Q{x + w},{top - 10} {x + w + 3},{y - 20}", f.Accent, 2);
        // The cups follow the headband because they cover its ends, which stop at half the width
        // of each cup.
        f.Canvas.RoundRectangle(x - w - 12, y - 10, 14, 26, 6, Figure.Ink);
        f.Canvas.RoundRectangle(x + w - 2, y - 10, 14, 26, 6, f.Accent);
        // The boom leaves the right cup and ends by the mouth line, so the microphone follows the
        // height of the head. Hats come after mouth and beard, which keeps it in front of both.
        f.Outline($"M{x + w + 6},{y + 15}Q{x + w + 4},{f.MouthLine + 6} {x + 20},{f.MouthLine + 5}", Figure.Ink, 2.6);
        f.Oval(x + 18, f.MouthLine + 5, 5, 3.6, Figure.Ink);
    }
}
