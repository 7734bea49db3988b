/*
 * Paints six small pictures with fixed colours on whatever canvas the caller has scaled and
 * clipped. Each method lays a background from x = -1 to 1 and then works forward, so later shapes
 * hide the joins of earlier ones. The portraits and the still life share the Ground helper, while
 * the landscapes fade their own skies. A frame more than twice as wide as high would run past the
 * backgrounds.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The museum's pictures. Each fills a square one unit high, the middle of its foot at the origin; narrow frames cut its sides.</summary>
public static class Paintings
{
    /// <summary>
    /// Public because the museum's guard wears the one and knits with the other; a change here
    /// alters both.
    /// </summary>
    public static readonly SKColor Shawl = Color("#3E9A94"), Wool = Color("#E8A93C");

    static readonly SKColor Night = Color("#22303C"), Skin = Color("#E3B48E"), Linen = Color("#F3E8D2"), Umber = Color("#3A2A24");

    public static void Ruff(SKCanvas c)
    {
        Ground(c, Color("#4F5E4C"), Night);
        c.Shape($"M-.34,0C-.34,-.3 -.24,-.5 0,-.52C.24,-.5 .34,-.3 .34,0z", Color("#1B2028"));
        // Four buttons, at -.4, -.31, -.22 and -.13; the next would be -.04, past the limit.
        for (var y = -.4; y < -.05; y += .09) c.Oval(0, y, .016, .016, Wool);
        c.Oval(0, -.53, .25, .085, Linen);
        // Eleven folds fan out from .10 to .225 on each side, which keeps them within the collar's
        // half width of .25.
        for (var i = -5; i <= 5; i++) c.Line(i * .02, -.56, i * .045, -.47, Color("#B9AE98"), .008);
        c.Oval(0, -.69, .095, .135, Skin);
        c.Shape($"M.0,-.82C.1,-.82 .1,-.7 .09,-.62Q.04,-.56 0,-.55z", Color("#B98560"));
        // The beard must follow both collar and face, since it hides the place where they meet.
        c.Shape($"M-.09,-.63Q0,-.68 .09,-.63L.0,-.47z", Umber);
        c.Shape($"M-.11,-.7C-.13,-.86 .13,-.86 .11,-.7C.08,-.78 -.08,-.78 -.11,-.7z", Umber);
        foreach (var x in (double[])[-.04, .04]) c.Oval(x, -.71, .013, .012, Umber);
    }

    public static void Storm(SKCanvas c)
    {
        c.FadeDown(-1, -1, 2, 1, (0, Color("#2F4658")), (.6, Color("#D9B98A")), (1, Color("#7F8E84")));
        c.Shape($"M-1,-1H1V-.8C.6,-.66 .5,-.86 .2,-.74S-.3,-.82 -.5,-.68S-.8,-.8 -1,-.7z", Color("#26394A"));
        // Hull, masts and sails share one turned block, so the ship heels as a whole. It is
        // painted before the two nearer seas, which wash over the foot of the hull.
        c.At(.06, -.26, 1, ship =>
        {
            ship.Shape($"M-.26,-.1H.3L.2,.08H-.18z", Umber);
            foreach (var (x, tall) in (ReadOnlySpan<(double, double)>)[(-.13, .42), (.03, .54), (.17, .38)])
            {
                ship.Line(x, 0, x, -tall - .05, Umber, .012);
                // Sail heights are shares of the mast. For the mast of .54 the lower sail stops at
                // .297 and the upper runs from .335 to .54, leaving a strip of bare mast between
                // them.
                ship.Shape($"M{x - .075},{-tall * .55}Q{x + .1},{-tall * .4} {x - .085},-.14H{x + .05}Q{x + .14},{-tall * .35} {x + .05},{-tall * .55}z", Linen);
                ship.Shape($"M{x - .05},{-tall}Q{x + .07},{-tall * .8} {x - .06},{-tall * .62}H{x + .04}Q{x + .1},{-tall * .8} {x + .035},{-tall}z", Linen);
            }
        }, turn: -13);
        c.Shape($"M-1,0V-.2C-.7,-.14 -.6,-.36 -.4,-.3C-.44,-.2 -.3,-.14 -.1,-.2C.1,-.28 .2,-.1 .4,-.2C.5,-.3 .6,-.34 .7,-.28C.64,-.2 .8,-.16 1,-.2V0z", Color("#2F6F78"));
        c.Shape($"M-1,0V-.08C-.7,-.04 -.5,-.18 -.3,-.1S.1,-.02 .3,-.1S.7,-.04 1,-.1V0z", Color("#1F4E5C"));
        // The foam is placed by hand along the crests of the two seas above, so moving a wave
        // means moving its line here.
        c.Outline($"M-.6,-.28Q-.5,-.36 -.39,-.3M.5,-.27Q.6,-.34 .7,-.28M-.3,-.1Q-.2,-.05 -.06,-.06M.3,-.1Q.4,-.06 .55,-.06", Linen, .018);
    }

    public static void Knitter(SKCanvas c)
    {
        Ground(c, Color("#7A5A44"), Umber);
        c.Rectangle(-.29, -.94, .2, .3, Color("#C9D3BE"));
        c.Outline($"M-.19,-.94v.3M-.29,-.8h.2", Umber, .014);
        c.Shape($"M-.34,0C-.34,-.2 -.26,-.28 -.2,-.34H.2C.28,-.28 .34,-.2 .34,0z", Color("#2C3A54"));
        c.Shape($"M-.22,-.2C-.24,-.46 -.14,-.56 0,-.56C.14,-.56 .24,-.46 .22,-.2L0,-.14z", Shawl);
        c.Oval(0, -.67, .085, .11, Skin);
        // Shadow over the right half of the face, laid on before the hood so that the hood gives
        // it a clean edge.
        c.Shape($"M0,-.78C.1,-.77 .1,-.6 0,-.56z", Color("#BF8A66"));
        c.Shape($"M-.16,-.5C-.18,-.74 -.1,-.83 0,-.83S.18,-.74 .16,-.5L.07,-.57C.11,-.68 .07,-.75 0,-.75S-.11,-.68 -.07,-.57z", Shawl);
        foreach (var x in (double[])[-.035, .035]) c.Outline($"M{x - .015},-.67q.015,.012 .03,0", Umber, .01);
        c.Line(-.12, -.32, .06, -.2, Linen, .013);
        c.Line(.12, -.32, -.06, -.2, Linen, .013);
        // The needles cross at (0, -.24) and the ball reaches up to -.26, so painting it last
        // hides the crossing.
        c.Oval(0, -.18, .085, .08, Wool);
        c.Outline($"M-.06,-.2Q0,-.25 .06,-.19M-.06,-.15Q0,-.2 .07,-.15", Color("#A8702A"), .01);
    }

    public static void Breakfast(SKCanvas c)
    {
        Ground(c, Color("#44505A"), Color("#1E2830"));
        // The cloth is .5 wide on each side, half as far as the backdrop, so a broad frame would
        // show its ends.
        c.Shape($"M-.5,-.32H.5V0H-.5z", Linen);
        c.Shape($"M-.06,-.32H.5V0H.06z", Color("#CFC2A8"));
        c.Shape($"M-.21,-.34C-.29,-.5 -.22,-.6 -.17,-.66V-.78H-.06V-.66C-.01,-.6 .05,-.5 -.03,-.34z", Color("#8FA8B4"));
        c.Outline($"M-.05,-.66C.07,-.68 .08,-.5 .01,-.46", Color("#8FA8B4"), .02);
        c.Shape($"M-.18,-.62C-.24,-.52 -.22,-.42 -.17,-.36H-.13C-.18,-.44 -.18,-.54 -.14,-.62z", Linen);
        c.Oval(.14, -.39, .07, .06, Color("#F0C83C"));
        c.Oval(.06, -.35, .055, .055, Color("#E08A3C"));
        c.Oval(-.02, -.2, .21, .05, Color("#7F9098"));
        // Goes on after the plate, with its tail and nose reaching to the rim on either side.
        c.Shape($"M-.2,-.22C-.08,-.32 .08,-.3 .13,-.22L.21,-.28V-.15L.13,-.2C.06,-.14 -.1,-.14 -.2,-.22z", Color("#4F7F8A"));
        c.Oval(-.13, -.225, .012, .012, Linen);
    }

    public static void Rider(SKCanvas c)
    {
        c.FadeDown(-1, -1, 2, 1, (0, Color("#5F8296")), (.75, Color("#F0D9A8")), (1, Color("#6E7F5A")));
        c.Shape($"M-1,-.24Q-.3,-.4 .1,-.24T1,-.28V0H-1z", Color("#5A6B48"));
        // Half size and leaning back. Horse and rider are turned together, so the rider's seat is
        // worked out on a level horse.
        c.At(.02, -.12, .5, rider =>
        {
            rider.Horse(Linen);
            rider.Shape($"M-.02,-.92C-.2,-1.06 -.36,-1 -.56,-1.1C-.62,-.8 -.46,-.56 -.1,-.62z", Inks.Red);
            rider.Shape($"M-.14,-.6C-.14,-.84 -.08,-.98 .02,-.98S.14,-.8 .1,-.62L.16,-.36L.07,-.34L0,-.56z", Night);
            rider.Outline($"M.06,-.88L.26,-1.02L.34,-1.26", Night, .06);
            rider.Oval(.03, -1.08, .06, .075, Skin);
            rider.Shape($"M-.14,-1.1L.02,-1.26L.16,-1.12z", Night);
        }, turn: -24);
    }

    public static void Cypresses(SKCanvas c)
    {
        c.FadeDown(-1, -1, 2, 1, (0, Color("#4A6E9A")), (.7, Color("#F2C9A0")), (1, Color("#B9A070")));
        c.Oval(.08, -.62, .1, .1, Color("#FFF1D0"));
        c.Shape($"M-1,-.34L-.2,-.5L.3,-.36L1,-.46V0H-1z", Color("#7C86A0"));
        c.Shape($"M-1,-.24Q0,-.36 1,-.2V0H-1z", Color("#7F8A50"));
        foreach (var (x, foot, tall) in (ReadOnlySpan<(double, double, double)>)[(-.17, -.14, .66), (-.04, -.2, .42), (.2, -.16, .36)])
        {
            // Starts and ends at the tip, foot - tall: the first tree, with its foot at -.14 and
            // .66 tall, peaks at -.80. The two sides mirror each other about x.
            c.Shape($"M{x},{foot - tall}C{x + .08},{foot - tall * .5} {x + .06},{foot - .04} {x},{foot}C{x - .06},{foot - .04} {x - .08},{foot - tall * .5} {x},{foot - tall}z", Color("#24463C"));
        }
        // Follows the trees and so passes in front of any trunk it meets.
        c.Shape($"M.05,0Q.2,-.14 .04,-.27L.07,-.27Q.3,-.14 .26,0z", Linen);
    }

    /// <summary>
    /// Lightest halfway up, at y = -.5, and dark at top and bottom, which sets the sitter off from
    /// the corners.
    /// </summary>
    static void Ground(SKCanvas c, SKColor light, SKColor dark) => c.FadeDown(-1, -1, 2, 1, (0, dark), (.5, light), (1, dark));
}
