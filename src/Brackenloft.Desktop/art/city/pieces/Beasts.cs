/*
 * Paints animals from fixed outlines, in units of their own height, with up as negative y; the
 * caller moves and scales the canvas first. Each is built in layers: limbs on the far side in the
 * shade colour, then the body, then paler patches, eyes and claws on top. The order matters,
 * because the body hides the upper ends of the far limbs. Several patches repeat points of the
 * body's outline, so an outline and its patch have to be changed together.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Draws an animal from the side, looking right, one unit high, its feet at the origin. What lies in the shade has a colour of its own.</summary>
public delegate void Beast(SKCanvas canvas, SKColor fur, SKColor shade);

/// <summary>
/// The wolves and bears fit the Beast delegate and can be handed over as one. The monkey, the
/// elephant and the gulls take other arguments and cannot.
/// </summary>
public static class Beasts
{
    /// <summary>The same fur where it is lighter. At night that is still dark.</summary>
    static SKColor Pale(SKColor fur, double share = .4)
    {
        // The brightest channel decides how light the highlight may be. With 51 of 255 it is .2,
        // so the tint is only .36 of the way from black to paper; without this, dark fur would get
        // glaring patches.
        var brightness = Math.Max(fur.Red, Math.Max(fur.Green, fur.Blue)) / 255.0;
        return Mix(fur, Mix(SKColors.Black, Inks.Paper, brightness * 1.8), share);
    }

    /// <summary>A wolf sitting, its throat to the sky.</summary>
    public static void HowlingWolf(SKCanvas c, SKColor fur, SKColor shade)
    {
        // The tail and the far foreleg come first, so that the body covers the places where they
        // join it.
        c.Shape($"M-.26,0C-.42,.02 -.62,-.01 -.72,-.1C-.6,-.17 -.44,-.18 -.3,-.16z", shade);
        c.Shape($"M.1,-.4L.2,-.02L.17,0H.34L.32,-.05L.27,-.06L.26,-.4z", shade);
        c.Shape($"M.1,0H.25L.23,-.05L.19,-.06L.21,-.3C.31,-.36 .35,-.5 .3,-.64C.29,-.71 .3,-.75 .33,-.79L.43,-.9L.4,-.93L.33,-.87L.42,-1L.38,-1.02L.25,-.91C.2,-.91 .15,-.9 .11,-.87L-.04,-.92L.01,-.78C-.05,-.7 -.1,-.64 -.14,-.56C-.26,-.42 -.37,-.3 -.36,-.1C-.35,-.03 -.3,0 -.24,0H.06C.06,-.05 .02,-.06 -.03,-.06C.06,-.12 .09,-.2 .1,-.28z", fur);
        // The throat and chest share the curve from the shoulder to the jaw with the body's
        // outline above. If only one of them is altered, fur shows past the patch or the patch
        // leaves the body.
        c.Shape($"M.3,-.64C.29,-.71 .3,-.75 .33,-.79L.25,-.8C.19,-.68 .19,-.5 .21,-.3C.31,-.36 .35,-.5 .3,-.64z", Pale(fur));
        c.Outline($"M-.14,-.3C-.02,-.34 .06,-.24 -.02,-.1", shade, .02);
    }

    /// <summary>A wolf standing and waiting to see who comes.</summary>
    public static void StandingWolf(SKCanvas c, SKColor fur, SKColor shade)
    {
        // One path holds two closed shapes, the far hind leg and the far foreleg.
        c.Shape($"M-.62,-.5L-.46,-.27L-.53,0H-.38L-.33,-.26L-.2,-.44zM.26,-.4L.36,-.2L.35,0H.49L.48,-.05L.44,-.06L.46,-.42z", shade);
        c.Shape($"M-.62,-.68C-.8,-.66 -.9,-.44 -.98,-.2C-1,-.1 -.9,-.12 -.84,-.2C-.76,-.26 -.68,-.38 -.6,-.46z", shade);
        c.Shape($"M.44,-.94L.53,-1.08L.56,-.92z", shade);
        c.Shape($"M-.58,0H-.74L-.71,-.05L-.63,-.27C-.72,-.38 -.76,-.58 -.66,-.69C-.5,-.78 -.2,-.73 .02,-.79C.14,-.86 .24,-.94 .34,-.96L.38,-1.1L.47,-.97C.55,-.95 .6,-.91 .64,-.85L.84,-.78V-.71L.67,-.68L.57,-.61L.53,-.63L.5,-.52L.45,-.53C.43,-.42 .38,-.36 .32,-.3L.29,-.06L.32,-.05V0H.15L.18,-.06L.16,-.3C0,-.27 -.18,-.32 -.34,-.41L-.48,-.25L-.56,-.05z", fur);
        // The muzzle, throat and chest reuse the body's points from the nose down to .32,-.3, so
        // the pale edge falls exactly on the outline.
        c.Shape($"M.84,-.71L.67,-.68L.57,-.61L.53,-.63L.5,-.52L.45,-.53C.43,-.42 .38,-.36 .32,-.3C.3,-.46 .4,-.6 .56,-.72z", Pale(fur));
        c.Oval(.56, -.84, .018, .018, shade);
    }

    /// <summary>A bear on its way somewhere.</summary>
    public static void WalkingBear(SKCanvas c, SKColor fur, SKColor shade)
    {
        // Both far legs, set apart from the near ones so that the stride shows; the body then
        // covers their tops.
        c.Shape($"M-.62,-.4L-.42,0H-.18L-.22,-.08L-.34,-.4zM.3,-.5L.4,-.08L.38,0H.62L.58,-.08L.62,-.5z", shade);
        c.Shape($"M-.86,0C-.8,-.16 -.88,-.34 -.86,-.54C-.82,-.82 -.5,-.88 -.2,-.86C.06,-.84 .2,-1 .42,-.96C.52,-.94 .58,-.9 .66,-.86C.66,-.96 .78,-.98 .82,-.88C.92,-.84 .98,-.74 1.02,-.66L1.16,-.58C1.18,-.5 1.12,-.46 1.04,-.46C.92,-.44 .8,-.44 .7,-.48C.62,-.42 .5,-.36 .42,-.3L.3,-.08L.34,0H.06L.1,-.1C.12,-.2 .08,-.28 .04,-.32C-.14,-.26 -.32,-.28 -.46,-.34C-.58,-.26 -.6,-.16 -.58,0z", fur);
        c.Oval(.93, -.7, .022, .022, shade);
    }

    /// <summary>A bear asleep, chin on its paws, twice as long as it is high.</summary>
    public static void SleepingBear(SKCanvas c, SKColor fur, SKColor shade)
    {
        c.Shape($"M-1.05,0C-1.2,-.5 -1,-.95 -.5,-1C-.1,-1.04 .3,-.98 .56,-.74C.8,-.5 .9,-.2 .86,0z", fur);
        // The hind leg, and the foreleg below, lie inside the body's outline. In plain fur they
        // would disappear, hence the mix with the shade.
        c.Shape($"M-.62,0C-.9,-.1 -.86,-.5 -.5,-.5C-.2,-.5 -.12,-.3 -.14,-.17H.08C.2,-.16 .2,0 .08,0z", Mix(fur, shade, .45));
        c.Shape($"M.3,-.46C.34,-.2 .6,-.18 .8,-.17H1.34C1.46,-.16 1.46,0 1.34,0H.5C.28,-.06 .24,-.26 .3,-.46z", Mix(fur, shade, .45));
        foreach (var x in (double[])[.06, 1.32]) c.Outline($"M{x},-.1v.06M{x - .07},-.1v.06", shade, .022);
        // The far ear goes under the head, which hides its lower part; the near ear is painted
        // after the head and stays whole.
        c.Oval(.52, -.71, .11, .11, shade);
        c.Shape($"M.42,-.46C.42,-.7 .66,-.78 .84,-.7C.98,-.64 1.02,-.5 1.08,-.42L1.28,-.34C1.36,-.28 1.34,-.17 1.24,-.15H.74C.54,-.16 .42,-.28 .42,-.46z", Pale(fur, .12));
        c.Oval(.56, -.68, .1, .1, fur);
        // The muzzle's front repeats the curve of the head, so both must change together. The nose
        // follows and covers the tip.
        c.Shape($"M1.06,-.41L1.28,-.34C1.36,-.28 1.34,-.17 1.24,-.15H.98C.92,-.24 .96,-.36 1.06,-.41z", Pale(fur, .5));
        c.Oval(1.27, -.3, .06, .045, shade);
        // A short line sagging in the middle makes the eye look shut.
        c.Outline($"M.82,-.46q.06,.05 .12,0", shade, .028);
    }

    /// <summary>A monkey sitting on something its tail can hang from. <paramref name="arm"/> is the way its arm takes from the shoulder.</summary>
    public static void Monkey(SKCanvas c, SKColor fur, SKColor shade, SKColor skin, FormattableString arm)
    {
        // The tail runs to about half a unit below the origin, which is the seat and not the
        // ground, so there must be room beneath it.
        c.Outline($"M-.24,-.06C-.4,.02 -.36,.3 -.3,.42C-.24,.56 -.38,.62 -.42,.5", shade, .05);
        c.Shape($"M-.1,-.62C-.3,-.46 -.38,-.2 -.28,-.02Q-.1,.04 .14,0C.28,-.2 .24,-.5 .14,-.66z", fur);
        c.Outline($"M.02,-.1L.3,-.3L.3,0L.4,.02", shade, .11);
        c.Oval(.05, -.76, .19, .19, fur);
        c.Shape($"M.12,-.9C.22,-.9 .26,-.82 .27,-.76C.34,-.74 .34,-.62 .24,-.61C.14,-.6 .08,-.66 .08,-.74z", skin);
        c.Oval(-.02, -.76, .05, .06, skin);
        c.Oval(.2, -.79, .02, .022, shade);
        // The arm is painted last and passes over body and face. Its path is in the monkey's own
        // units, so it scales with the animal.
        c.Outline(arm, Mix(fur, shade, .45), .09);
    }

    /// <summary>An elephant of any <paramref name="length"/>.</summary>
    public static void Elephant(SKCanvas c, double length, SKColor hide, SKColor shade)
    {
        c.Shape($"M.3,-.5L.36,0H.58L.6,-.5z", shade);
        c.Outline($"M.04,-.76C-.1,-.64 -.06,-.44 -.12,-.32", shade, .035);
        // Only this middle part stretches. For length 2 it ends at 1.3 while the front part begins
        // at 1.0, and the overlap of .3 hides the seam. The belly runs back to .5, so the length
        // should be at least 1.2.
        c.Shape($"M.08,0C.1,-.2 0,-.35 0,-.58C0,-.82 .15,-.93 .4,-.93H{length - .7}V-.38H.5Q.36,-.34 .34,0z", hide);
        // Head, trunk and forelegs are drawn from an origin at the given length, so they keep
        // their shape however long the body is. Their back and belly heights, .93 and .38, have to
        // match the middle part.
        c.At(length, 0, 1, front =>
        {
            front.Shape($"M-.95,-.5L-.9,0H-.68L-.6,-.5z", shade);
            front.Shape($"M-1,-.93H-.8C-.66,-.93 -.6,-.9 -.54,-.86C-.44,-1.02 -.14,-1.02 -.06,-.8C0,-.64 .02,-.5 .03,-.36C.05,-.16 .2,-.14 .24,-.4H.34C.36,.04 -.1,.04 -.12,-.34C-.14,-.44 -.2,-.48 -.28,-.46L-.36,-.34L-.38,0H-.64L-.66,-.32Q-.8,-.38 -1,-.38z", hide);
            front.Shape($"M-.19,-.5C-.16,-.36 -.06,-.3 .07,-.31C-.04,-.34 -.1,-.42 -.1,-.5z", Pale(hide, .8));
            front.Shape($"M-.46,-.88C-.24,-.94 -.2,-.66 -.32,-.44C-.42,-.34 -.66,-.44 -.7,-.62C-.72,-.78 -.62,-.84 -.46,-.88z", shade);
            front.Oval(-.13, -.7, .025, .03, shade);
            foreach (var x in (double[])[-.6, -.53, -.46]) front.Oval(x, -.01, .03, .03, shade);
        });
        foreach (var x in (double[])[.13, .2, .27]) c.Oval(x, -.01, .03, .03, shade);
    }

    /// <summary>A gull on something it considers its own, looking left.</summary>
    public static void Gull(SKCanvas c, Inks inks) =>
        Gull(c, inks.ByLight(Color("#FBF6EA"), Color("#B9C0C8")), inks.ByLight(Color("#8A9AA4"), Color("#4C5C70")), inks.Ink);

    /// <summary>
    /// The same gull in colours the caller picks; legs and bill stay ochre. The legs go first so
    /// that the body hides their upper ends.
    /// </summary>
    public static void Gull(SKCanvas c, SKColor feathers, SKColor wing, SKColor ink)
    {
        foreach (var x in (double[])[-.02, .12]) c.Line(x, -.22, x, 0, Inks.Ochre, .03);
        c.Shape($"M-.3,-.62C-.34,-.9 -.22,-1 -.1,-.98C.06,-.96 .06,-.78 .04,-.66C.2,-.6 .4,-.48 .56,-.26C.3,-.16 -.02,-.14 -.16,-.26C-.28,-.36 -.28,-.5 -.3,-.62z", feathers);
        c.Shape($"M0,-.56C.2,-.62 .5,-.4 .78,-.2C.5,-.2 .16,-.22 .04,-.34C-.02,-.42 -.04,-.5 0,-.56z", wing);
        // The dark wing tip shares the point .78,-.2 with the wing, so the two must move together.
        c.Shape($"M.5,-.32L.78,-.2L.5,-.22z", ink);
        c.Shape($"M-.29,-.87L-.5,-.8L-.47,-.74L-.3,-.77z", Inks.Ochre);
        c.Oval(-.17, -.86, .026, .026, ink);
    }
}
