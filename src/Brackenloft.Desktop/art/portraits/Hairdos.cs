/*
 * Pairs hair painted before the head with hair painted after it, and holds the functions that
 * paint both. Figure.Draw calls the Behind part first of all and the Front part after the beard,
 * so body and head cover the roots of the one while the other lies on the forehead. Paths are
 * built from the head's centre, half sizes, crown and chin, so they stretch with the build.
 * Several styles share a part: BobBehind serves two, SweptBack and Curtain are also called from
 * other fronts. Nothing is kept between calls.
 */
namespace Brackenloft.Desktop.Art.PortraitKit;

/// <summary>Hair from bald sides to plaits. Parts named Behind lie under the head.</summary>
public static class Hairdos
{
    /// <summary>
    /// A null Behind means the style needs nothing under the head; Figure.Draw skips it.
    /// </summary>
    public static readonly Hairdo Crop = new(null, CropFront);
    public static readonly Hairdo Buzz = new(null, BuzzFront);
    public static readonly Hairdo SideParting = new(null, SideFront);
    public static readonly Hairdo SlickBack = new(null, SlickFront);
    public static readonly Hairdo Quiff = new(null, QuiffFront);
    public static readonly Hairdo Mop = new(null, MopFront);
    public static readonly Hairdo Wild = new(null, WildFront);
    public static readonly Hairdo Balding = new(null, SidesOnly);
    public static readonly Hairdo Curly = new(null, CurlyFront);
    public static readonly Hairdo Perm = new(PermBehind, PermFront);
    public static readonly Hairdo Pixie = new(null, PixieFront);
    public static readonly Hairdo Bob = new(BobBehind, Curtain);
    public static readonly Hairdo StraightFringe = new(BobBehind, FringeFront);
    public static readonly Hairdo Long = new(LongBehind, LongFront);
    public static readonly Hairdo Bun = new(BunBehind, SweptBack);
    public static readonly Hairdo Beehive = new(BeehiveBehind, SweptBack);
    public static readonly Hairdo Tail = new(TailBehind, SweptBack);
    public static readonly Hairdo Plait = new(null, PlaitFront);

    static void CropFront(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        // The path goes up over the skull and comes back along the hairline. The arc stays well
        // short of its control points: on Build.Even these lie at 38 and 33, yet its middle is at
        // (98 + 3 * 38 + 3 * 33 + 98) / 8 = 51.1, just above the crown at 55.
        f.Halved($"M{x - w - 3},{y - 2}C{x - w - 8},{top - 17} {x + w + 6},{top - 22} {x + w + 3},{y - 2}L{x + w - 2},{y - h * .38}C{x + w - 8},{top + 13} {x + 8},{top + 17} {x - 4},{top + 13}C{x - 16},{top + 10} {x - w + 5},{top + 20} {x - w + 2},{y - h * .36}z", f.Hair, f.HairShade);
    }

    static void BuzzFront(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        // Partly transparent, so the skin tints the stubble. It is one plain shape because Halved
        // lays its shade on top of the lit colour, and two transparent layers would make the left
        // side denser.
        f.Shape($"M{x - w - 1},{y - 6}C{x - w - 4},{top - 9} {x + w + 4},{top - 9} {x + w + 1},{y - 6}L{x + w - 4},{y - h * .45}Q{x + w - 8},{top + 12} {x},{top + 12}Q{x - w + 8},{top + 12} {x - w + 4},{y - h * .45}z", f.Hair.Alpha(.82));
    }

    static void SideFront(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        // The parting is the notch at x + 9, top + 3, where the hairline climbs almost to the
        // crown. The first highlight starts there too, so the two have to move together.
        f.Shape($"M{x - w - 4},{y}C{x - w - 10},{top - 14} {x - 4},{top - 27} {x + 18},{top - 14}C{x + w + 6},{top - 10} {x + w + 6},{y - h * .4} {x + w + 2},{y - 2}L{x + w - 3},{y - h * .35}C{x + w - 4},{top + 14} {x + 16},{top + 12} {x + 9},{top + 3}C{x},{top + 16} {x - w + 8},{top + 16} {x - w + 3},{y - h * .32}z", f.Hair);
        f.Outline($"M{x + 9},{top + 2}C{x},{top - 6} {x - 14},{top - 8} {x - 24},{top + 2}M{x + 14},{top - 2}q10,1 13,12", f.HairShine, 1.8);
    }

    /// <summary>Combed straight back, with lighter temples.</summary>
    static void SlickFront(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        f.Halved($"M{x - w - 3},{y + 2}C{x - w - 8},{top - 21} {x + w + 8},{top - 24} {x + w + 3},{y + 2}L{x + w - 3},{y - h * .34}C{x + w - 3},{top + 12} {x + 12},{top + 14} {x},{top + 5}C{x - 12},{top + 14} {x - w + 3},{top + 12} {x - w + 3},{y - h * .34}z", f.Hair, f.HairShade);
        // The pale wedge starts from the same two points as the right sideburn in the path above,
        // so it keeps to the edge of the hair. It has to follow the dark shape, which would cover
        // it.
        f.Shape($"M{x + w + 3},{y + 2}L{x + w - 3},{y - h * .34}L{x + w + 2},{y - h * .55}Q{x + w + 5},{y - h * .3} {x + w + 3},{y + 2}z", Pen.Color("#C9CDCB"));
        f.Outline($"M{x + 5},{top + 3}q7,-5 15,-1M{x + 15},{top + 9}q6,-5 12,2", f.HairShine, 1.7);
    }

    static void QuiffFront(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        // The crest starts low at the left temple and leans right. Its control points are 26 and
        // 30 above the crown, which brings the middle of the curve to 23 above it.
        f.Halved($"M{x - w - 2},{y - 2}C{x - w - 5},{top + 4} {x - w + 2},{top - 4} {x - w + 8},{top - 6}C{x - 16},{top - 26} {x + 22},{top - 30} {x + w + 4},{top - 10}C{x + w + 6},{top + 4} {x + w + 5},{y - h * .4} {x + w + 2},{y - 2}L{x + w - 3},{y - h * .4}C{x + w - 3},{top + 14} {x + 18},{top + 6} {x + 2},{top + 9}C{x - 12},{top + 12} {x - w + 4},{top + 12} {x - w + 3},{y - h * .4}z", f.Hair, f.HairShade);
        f.Outline($"M{x + 4},{top + 3}C{x + 2},{top - 10} {x + 14},{top - 15} {x + 26},{top - 10}M{x + 14},{top + 2}q4,-8 14,-6", f.HairShine, 1.8);
    }

    static void MopFront(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        // The last points zigzag to form the fringe. A smaller share of h lies lower on the face:
        // on Build.Even the tips at about .3 hang to 86.5 and the notches at .52 go up to 76.6,
        // all above the eye line at 99.1.
        f.Halved($"M{x - w - 5},{y + 5}C{x - w - 16},{top + 6} {x - w},{top - 16} {x - 14},{top - 13}C{x - 6},{top - 25} {x + 16},{top - 23} {x + 20},{top - 13}C{x + w + 8},{top - 14} {x + w + 13},{top + 12} {x + w + 5},{y + 4}L{x + w - 2},{y - h * .3}L{x + w - 9},{y - h * .52}L{x + 15},{y - h * .32}L{x + 7},{y - h * .55}L{x - 4},{y - h * .3}L{x - 11},{y - h * .52}L{x - w + 5},{y - h * .28}z", f.Hair, f.HairShade);
        f.Outline($"M{x + 8},{top - 12}q-4,8 2,19M{x + 20},{top - 8}q1,8 8,17", f.HairShine, 1.8);
    }

    /// <summary>A comb has been tried and given up.</summary>
    static void WildFront(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        // The outer edge is made of straight lines so that the tufts stay pointed; only the
        // hairline at the end is curved. Tufts stand out up to 20 beyond the head at the sides and
        // 22 above the crown.
        f.Halved($"M{x - w - 2},{y + 8}L{x - w - 17},{y - 3}L{x - w - 8},{y - 12}L{x - w - 20},{top + 16}L{x - w - 5},{top + 12}L{x - w - 6},{top - 10}L{x - 17},{top - 3}L{x - 10},{top - 21}L{x + 3},{top - 6}L{x + 17},{top - 22}L{x + 21},{top - 4}L{x + w + 9},{top - 9}L{x + w + 6},{top + 10}L{x + w + 20},{top + 15}L{x + w + 9},{y - 13}L{x + w + 17},{y - 2}L{x + w + 2},{y + 8}L{x + w - 4},{y - h * .42}Q{x + w - 9},{top + 8} {x},{top + 7}Q{x - w + 9},{top + 8} {x - w + 4},{y - h * .42}z", f.Hair, f.HairShade);
    }

    static void SidesOnly(Figure f)
    {
        var (x, y, w, h, _, _) = f.Head;
        foreach (var side in (int[])[-1, 1])
        {
            // Follows the skull up to the temple and ends on its outline: anything beyond looks like a horn.
            double Across(double share, double beyond = 0) => x + side * (w * share + beyond);
            // Share scales with the head and beyond adds fixed units outwards, mirrored by side.
            // The upper end, .84 of w across and .56 of h up, is practically on an ellipse of
            // those half sizes, as .84 * .84 + .56 * .56 = 1.02. Each side lies wholly in light or
            // shade, so it needs no seam.
            f.Shape($"M{Across(1, 2)},{y + 7}C{Across(1, 7)},{y - h * .12} {Across(1, 4)},{y - h * .38} {Across(.84)},{y - h * .56}C{Across(.80)},{y - h * .40} {Across(.92)},{y - h * .28} {Across(.90)},{y - h * .12}L{Across(1, -3)},{y + 6}z", side < 0 ? f.HairShade : f.Hair);
        }
    }

    static void CurlyFront(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        for (var i = 0; i < 15; i++)
        {
            // The curls run from 194 degrees at the left over 90 at the top, where i is 7, to -14
            // at the right. The divisor must stay 14.0, since whole-number division would keep the
            // angle unchanged until the last curl. The sine is subtracted because y grows
            // downwards.
            var angle = Math.PI * (1.08 - i / 14.0 * 1.16);
            // The radii cycle through 12, 14 and 16, with the height one step ahead of the width,
            // so neighbouring curls differ in shape.
            f.Oval(x + Math.Cos(angle) * (w + 2), y - h * .46 - Math.Sin(angle) * (h * .60), 12 + i % 3 * 2, 12 + (i + 1) % 3 * 2, i < 6 ? f.HairShade : f.Hair);
        }
        // A second row covers the forehead from -.72 to .72 of w. Its ends hang 4.8 lower than its
        // middle, and curls 18 wide overlap at steps of .24 of w.
        for (var i = 0; i < 7; i++)
            f.Oval(x - w * .72 + i * w * .24, top + 6 + Math.Abs(3 - i) * 1.6, 9, 9, i < 3 ? f.HairShade : f.Hair);
        // The squared step makes the highlights fall away faster towards the right: from 9 above
        // the crown to 16 below it.
        for (var i = 0; i < 6; i++)
            f.Outline($"M{x - 6 + i * 8},{top - 9 + i * i}q5,-5 9,1", f.HairShine, 1.7);
    }

    static void PermBehind(Figure f)
    {
        var (x, y, w, _, top, _) = f.Head;
        // Reaches 20 lower at the sides than PermFront, so it stays in view beside the cheeks.
        // Both use the default seam, which keeps light and shade in line between the layers.
        f.Halved($"M{x - w - 9},{y + 24}C{x - w - 28},{y - 2} {x - w - 16},{top - 20} {x},{top - 21}C{x + w + 16},{top - 20} {x + w + 28},{y - 2} {x + w + 9},{y + 24}z", f.Hair, f.HairShade);
    }

    /// <summary>Rollers, thirty years of them.</summary>
    static void PermFront(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        // Three curves dipping between points near top + 12 give the fringe its scallops.
        f.Halved($"M{x - w - 8},{y + 4}C{x - w - 17},{top - 8} {x - 22},{top - 18} {x},{top - 17}C{x + 22},{top - 18} {x + w + 17},{top - 8} {x + w + 8},{y + 4}Q{x + w - 5},{y - 5} {x + w - 3},{y - h * .42}Q{x + w - 14},{top + 20} {x + 12},{top + 12}Q{x + 2},{top + 22} {x - 10},{top + 12}Q{x - w + 10},{top + 22} {x - w + 3},{y - h * .4}Q{x - w + 4},{y - 5} {x - w - 8},{y + 4}z", f.Hair, f.HairShade);
        f.Outline($"M{x + 6},{top - 8}q12,-5 17,5q-4,7 -11,3M{x + 27},{top + 1}q11,2 11,13q-6,5 -11,-1M{x + w + 6},{top + 22}q7,6 3,15M{x - 14},{top - 5}q8,-8 16,-2", f.HairShine, 1.8);
    }

    static void PixieFront(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        // The strands of the fringe hang lower towards the left, with tips at .36, .3 and .2 of h
        // above the middle; the side locks end below it, at y + 12 and y + 14.
        f.Halved($"M{x - w - 1},{y + 12}L{x - w - 6},{y}C{x - w - 11},{top - 16} {x + w + 8},{top - 24} {x + w + 6},{y - 2}L{x + w + 1},{y + 14}L{x + w - 4},{y - 4}L{x + w - 5},{y - h * .42}L{x + w - 16},{top + 16}L{x + 6},{y - h * .36}L{x + 1},{top + 22}L{x - 14},{y - h * .3}L{x - 16},{top + 26}L{x - w + 4},{y - h * .2}z", f.Hair, f.HairShade);
        f.Outline($"M{x + 11},{top + 1}q-8,5 -9,15M{x + 17},{top + 3}q8,5 10,15", f.HairShine, 1.8);
    }

    static void BobBehind(Figure f)
    {
        var (x, _, w, _, top, chin) = f.Head;
        // A seam of 18 puts the edge of the shade between x + 24 and x + 18, right of the centre,
        // so the hair around the neck is mostly dark and only the right side catches light.
        f.Halved($"M{x - w - 10},{chin - 4}C{x - w - 18},{top - 26} {x + w + 18},{top - 26} {x + w + 10},{chin - 4}C{x + w + 6},{chin + 8} {x + w - 6},{chin + 4} {x + w - 10},{chin - 6}H{x - w + 10}C{x - w + 4},{chin + 4} {x - w - 8},{chin + 8} {x - w - 10},{chin - 4}z", f.Hair, f.HairShade, 18);
    }

    static void LongBehind(Figure f)
    {
        var (x, y, w, h, top, chin) = f.Head;
        // Laid wholly in shade, so that the lit lock from LongFront stands out against it. The
        // body is painted afterwards and covers whatever falls behind the shoulders.
        f.Shape($"M{x - w - 9},{y - h * .2}C{x - w - 12},{top - 22} {x + w + 12},{top - 22} {x + w + 9},{y - h * .2}C{x + w + 14},{chin} {x + w + 20},{chin + 28} {x + w + 8},{chin + 52}H{x - w - 10}C{x - w - 20},{chin + 28} {x - w - 14},{chin} {x - w - 9},{y - h * .2}z", f.HairShade);
    }

    static void Curtain(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        // The locks part at x + 13, top + 4 and fall to y + 8 on both sides. Both highlights start
        // close to that parting.
        f.Shape($"M{x - w - 7},{y + 8}C{x - w - 12},{top - 28} {x + w + 12},{top - 28} {x + w + 7},{y + 8}C{x + w + 3},{y - h * .3} {x + w - 6},{top + 18} {x + 13},{top + 4}C{x},{top + 22} {x - w + 4},{y - h * .5} {x - w - 7},{y + 8}z", f.Hair);
        f.Outline($"M{x + 14},{top + 2}C{x + 28},{top + 8} {x + w},{top + 26} {x + w + 4},{y - 6}M{x + 6},{top - 4}C{x - 10},{top + 4} {x - 24},{top + 14} {x - w - 1},{y - 10}", f.HairShine, 1.8);
    }

    static void LongFront(Figure f)
    {
        // The curtain comes first; the long lock starts at y - 8, within its right end, and has
        // the same colour, so the two read as one fall of hair. Being a front part, the lock lies
        // over the coat.
        Curtain(f);
        var (x, y, w, _, _, chin) = f.Head;
        f.Shape($"M{x + w - 1},{y - 4}C{x + w + 9},{y + 16} {x + w - 1},{chin} {x + w + 2},{chin + 40}H{x + w + 16}C{x + w + 15},{chin} {x + w + 12},{y + 12} {x + w + 6},{y - 8}z", f.Hair);
    }

    static void FringeFront(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        // The fringe is almost level: its ends are at .38 of h above the middle and its control
        // point at .46, so it rises only to .42 in the centre.
        f.Halved($"M{x - w - 8},{y + 18}C{x - w - 13},{top - 30} {x + w + 13},{top - 30} {x + w + 8},{y + 18}L{x + w - 1},{y + 10}V{y - h * .38}Q{x},{y - h * .46} {x - w + 1},{y - h * .38}V{y + 10}z", f.Hair, f.HairShade);
        f.Outline($"M{x + 8},{top + 4}q4,7 3,15M{x + 19},{top + 6}q4,7 4,14", f.HairShine, 1.8);
    }

    static void SweptBack(Figure f)
    {
        var (x, y, w, h, top, _) = f.Head;
        // Lies close to the skull: on Build.Even the middle of the arc is at 54.75 and the crown
        // at 55. That leaves a bun or beehive behind the head visible above it.
        f.Shape($"M{x - w - 3},{y - 4}C{x - w - 7},{top - 14} {x + w + 7},{top - 14} {x + w + 3},{y - 4}L{x + w - 2},{y - h * .4}C{x + w - 8},{top + 12} {x + 10},{top + 8} {x + 4},{top + 5}C{x - 10},{top + 8} {x - w + 6},{top + 14} {x - w + 2},{y - h * .4}z", f.Hair);
        f.Outline($"M{x + 7},{top + 3}C{x + 17},{top + 4} {x + 25},{top + 10} {x + w - 3},{top + 23}", f.HairShine, 1.8);
    }

    static void BunBehind(Figure f)
    {
        var (x, top) = (f.Head.X, f.Head.Top);
        // Spans top - 28 to top + 2, so its lowest part tucks in behind the head and no gap shows.
        f.Oval(x + 3, top - 13, 17, 15, f.Hair);
        f.Outline($"M{x - 8},{top - 14}c4,-9 16,-10 20,-2", f.HairShine, 2);
    }

    static void BeehiveBehind(Figure f)
    {
        var (x, y, w, _, top, _) = f.Head;
        // Here the two curves meet at top - 28, so the hair really reaches that height. Its flat
        // base at y - 10 is hidden by the head.
        f.Halved($"M{x - w - 3},{y - 10}C{x - w - 10},{top - 12} {x - 22},{top - 28} {x + 2},{top - 28}C{x + 26},{top - 28} {x + w + 10},{top - 12} {x + w + 3},{y - 10}z", f.Hair, f.HairShade);
        f.Outline($"M{x + 2},{top - 12}C{x + 6},{top - 20} {x + 20},{top - 20} {x + 27},{top - 5}M{x + 5},{top - 21}q9,-2 15,4", f.HairShine, 1.8);
    }

    static void TailBehind(Figure f)
    {
        var (x, y, w, _, top, chin) = f.Head;
        // Starts and ends inside the right edge of the head, which hides the root, and runs to a
        // point 16 below the chin.
        f.Shape($"M{x + w - 6},{top + 8}C{x + w + 34},{top - 2} {x + w + 30},{y + 20} {x + w + 17},{chin + 16}C{x + w + 18},{y + 10} {x + w + 12},{y - 8} {x + w - 8},{y - 10}z", f.Hair);
    }

    /// <summary>A plait over the right shoulder, tied in the accent colour.</summary>
    static void PlaitFront(Figure f)
    {
        SweptBack(f);
        var (x, y, w, _, _, chin) = f.Head;
        for (var i = 0; i < 7; i++)
        {
            // Even strands sit left and in shade, odd ones right and lit, which gives the woven
            // look. Each is 16 high at steps of 11, so it covers the foot of the one before.
            var side = i % 2 == 0 ? -1 : 1;
            var (left, down) = (x + w + 4 - i * 1.2 + side * 3, y + 14 + i * 11);
            f.Shape($"M{left - 8},{down - 8}q12,-4 16,5q-1,12 -11,11q-7,-5 -5,-16z", side < 0 ? f.HairShade : f.Hair);
        }
        // The tie is measured from the chin, the strands from the middle of the head. On
        // Build.Even the last strand ends at 188 and the tie starts at 189; the tuft below begins
        // where the tie stops, at chin + 50.
        f.Canvas.RoundRectangle(x + w - 11, chin + 44, 15, 6, 2, f.Accent);
        f.Shape($"M{x + w - 9},{chin + 50}h11l2,16q-7,4 -14,0z", f.Hair);
    }
}
