/*
 * Draws three dogs on a canvas whose origin lies on the ground beneath the animal and whose y
 * grows downwards, so heights are negative. A pose is painted from back to front: the tail comes
 * before the body, and the head goes over it. The sitting and the trotting dog share one head,
 * while the sleeper has its own, low over the paws. Place and size are the caller's business.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The dogs of the industrial zone. They know everybody and have forgiven most.</summary>
public static class Dogs
{
    /// <summary>Sitting upright, looking right, one unit high, as if on duty.</summary>
    public static void Sitting(SKCanvas c, SKColor fur, SKColor shade)
    {
        c.Outline($"M-.3,-.08C-.52,-.08 -.56,-.3 -.44,-.36", fur, .08);
        c.Shape($"M.1,-.66C-.12,-.6 -.36,-.34 -.36,-.1Q-.36,0 -.26,0H.02C.06,-.1 .1,-.16 .12,-.22V0H.3L.28,-.06L.24,-.07C.24,-.3 .34,-.5 .28,-.66z", fur);
        // The chest follows the front edge of the body drawn just before, so whoever bends that
        // edge has to bend this one too.
        c.Shape($"M.28,-.66C.34,-.5 .26,-.36 .25,-.26C.16,-.34 .14,-.5 .14,-.62z", Mix(fur, Inks.Paper, .35));
        Head(c, fur, shade);
    }

    /// <summary>Trotting up to see who it is, its tail already sure.</summary>
    public static void Walking(SKCanvas c, SKColor fur, SKColor shade)
    {
        // The far legs come first and in shade. The near ones are part of the body's outline and
        // have to lie over them.
        c.Shape($"M-.5,-.4L-.36,-.2L-.4,0H-.28L-.24,-.2L-.2,-.36zM.1,-.4L.22,-.2L.32,-.02H.42L.32,-.22L.26,-.4z", shade);
        c.Outline($"M-.5,-.56C-.66,-.6 -.72,-.84 -.54,-.86", fur, .08);
        c.Shape($"M-.56,-.5C-.56,-.66 -.4,-.64 -.2,-.62C0,-.62 .08,-.7 .14,-.78L.34,-.66C.34,-.5 .26,-.4 .2,-.34L.16,0H.04L.04,-.3C-.1,-.26 -.24,-.28 -.34,-.32L-.5,-.2L-.54,0H-.66L-.62,-.24C-.56,-.3 -.56,-.4 -.56,-.5z", fur);
        c.At(.06, -.04, 1, head => Head(head, fur, shade));
    }

    /// <summary>Asleep with one ear up.</summary>
    public static void Lying(SKCanvas c, SKColor fur, SKColor shade)
    {
        // Lying down, the dog is about two units wide but reaches only .68 at the ear, so at a
        // size of .20 it rises less than .14.
        c.Outline($"M-.84,-.2C-1.02,-.2 -1.06,-.04 -.9,-.04H-.6", fur, .1);
        c.Shape($"M-.9,0C-1,-.3 -.8,-.5 -.52,-.48C-.24,-.46 .06,-.5 .2,-.34L.36,0z", fur);
        c.Outline($"M-.42,-.04C-.4,-.26 -.62,-.34 -.76,-.24M-.3,-.045H-.46", Mix(fur, shade, .45), .035);
        c.Shape($"M.2,-.12H.86Q.94,-.1 .92,0H.2z", Mix(fur, shade, .3));
        c.Shape($"M.08,-.22C.06,-.46 .24,-.56 .42,-.48C.52,-.44 .56,-.36 .64,-.32L.8,-.28Q.86,-.14 .74,-.12H.34C.18,-.12 .1,-.16 .08,-.22z", fur);
        c.Shape($"M.12,-.42L.16,-.68L.32,-.5L.22,-.34z", shade);
        c.Oval(.8, -.26, .045, .04, shade);
        c.Outline($"M.44,-.36q.04,.04 .09,.02", shade, .026);
    }

    /// <summary>
    /// The coordinates fit the neck of the sitting dog. Another pose has to move the canvas first,
    /// as the trotting one does by .06 and -.04.
    /// </summary>
    static void Head(SKCanvas c, SKColor fur, SKColor shade)
    {
        c.Shape($"M.04,-.68C.02,-.86 .1,-.96 .24,-.94C.34,-.92 .36,-.86 .42,-.82L.56,-.78Q.58,-.68 .5,-.67L.32,-.62C.2,-.56 .08,-.58 .04,-.68z", fur);
        c.Shape($"M.06,-.86L.08,-1.04L.24,-.92L.14,-.76z", shade);
        c.Oval(.55, -.77, .035, .035, shade);
        c.Oval(.33, -.82, .022, .022, shade);
    }
}
