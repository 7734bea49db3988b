/*
 * Draws a chess board in perspective and then six men on it, each built from a common foot and
 * stem with a head chosen by number. The men's places are given in board units, not in squares.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The game on the washroom's sill. White to move; White has been thinking since Thursday.</summary>
public static class UnfinishedGame
{
    /// <summary>The board lies around the origin, a little more than two units wide.</summary>
    public static void Draw(SKCanvas c, Inks inks)
    {
        var (light, dark) = (inks.Indoors(Color("#F0DCB0")), inks.Indoors(HollowStyle.Oak));
        c.Shape($"M-1.12,.14L-.86,-.16H.86L1.12,.14V.22H-1.12z", Mix(dark, inks.Ink, .3));
        for (var row = 0; row < 4; row++)
        {
            // Each row widens by .06 towards the viewer, and its near edge is the next row's far
            // edge, so the columns run on without a step: .84 to .90 at the back, 1.02 to 1.08 in
            // front. Squares are .066 deep on a pitch of .065, which closes the seams.
            var (far, near, y) = (.84 + row * .06, .84 + (row + 1) * .06, -.14 + row * .065);
            for (var i = 0; i < 8; i++)
            {
                var (a, b) = (i / 4.0 - 1, (i + 1) / 4.0 - 1);
                c.Shape($"M{a * far},{y}H{b * far}L{b * near},{y + .066}H{a * near}z", (i + row) % 2 == 0 ? light : dark);
            }
        }
        foreach (var (x, y, piece, white) in (ReadOnlySpan<(double, double, int, bool)>)[(-.66, -.04, 1, false), (-.34, .02, 0, false), (.02, -.06, 2, false), (.3, .04, 0, true), (.54, -.02, 2, true), (.8, .06, 1, true)])
        {
            c.At(x, y, piece == 0 ? .5 : .72, man => Chessman(man, piece, white ? light : inks.Ink));
        }
    }

    static void Chessman(SKCanvas c, int piece, SKColor color)
    {
        // The stem reaches up to -.6 and every head begins lower than that, so no gap shows
        // between them.
        c.Shape($"M-.2,0L-.17,-.1L-.07,-.18L-.05,-.6H.05L.07,-.18L.17,-.1L.2,0z", color);
        switch (piece)
        {
            case 0:
                c.Oval(0, -.66, .13, .13, color);
                break;
            case 1:
                c.Shape($"M-.14,-.55C-.1,-.7 -.22,-.7 -.22,-.8L-.04,-1L0,-1.08L.05,-1C.2,-.9 .16,-.7 .14,-.55z", color);
                break;
            default:
                c.Shape($"M-.1,-.58L-.17,-.94H.17L.1,-.58z", color);
                c.Outline($"M0,-.94V-1.16M-.08,-1.07H.08", color, .06);
                break;
        }
    }
}
