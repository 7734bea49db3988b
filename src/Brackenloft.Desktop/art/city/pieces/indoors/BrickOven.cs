/*
 * Paints the oven from back to front in a measure where its full height is 1 and the floor is y =
 * 0. The chimney comes first so that the dome covers its foot; the bricks are clipped to the dome,
 * and the clip is lifted before logs, arch, fire and ledge go on top. The glow comes last, to fall
 * over all of it, and is stronger the darker the stage is.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>A brick oven from the floor to the ceiling. Its fire is never let out.</summary>
public static class BrickOven
{
    public static void Draw(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        const double Half = .47, High = .84, Sill = .32;
        var inks = stage.Inks;
        var (brick, joint) = (inks.Indoors(Color("#B8643F")), inks.Indoors(Color("#8E4A30")));
        c.Shape($"M-.2,-.78L-.13,-1H.13L.2,-.78z", joint);
        c.Save();
        using (var dome = Path($"M{-Half},0V-.45C{-Half},-.72 -.28,{-High} 0,{-High}C.28,{-High} {Half},-.72 {Half},-.45V0z")) c.ClipPath(dome, antialias: true);
        c.Rectangle(-Half, -High, Half * 2, High, brick);
        for (var row = 0; row < 15; row++)
        {
            var y = -row * .06;
            c.Rectangle(-Half, y, Half * 2, .007, joint);
            // Odd rows start half a brick, .065, further in, so the upright joints are staggered.
            for (var x = -Half + row % 2 * .065; x < Half; x += .13)
            {
                // Picks the lighter bricks by arithmetic, not chance, so they stay the same in
                // each painting. In row 3 the first brick is at -.405: 21 + (int)-16.2 = 5, which
                // divides by 5.
                if ((row * 7 + (int)(x * 40)) % 5 == 0) c.Rectangle(x, y - .053, .123, .053, Mix(brick, inks.Shine, .14));
                c.Rectangle(x, y - .06, .007, .06, joint);
            }
        }
        // Shades the rounded right side, and must come before Restore or it would spill past the
        // dome.
        c.Fade(Box(.1, -High, Half - .1, High), new SKPoint(1, 0), SKBlendMode.SrcOver, (0, inks.Ink.Alpha(0)), (1, inks.Ink.Alpha(.35)));
        c.Restore();
        Logs(c, inks);
        c.Arch(-.33, -Sill, .66, .39, inks.Indoors(Color("#E0B084")));
        for (var i = 1; i < 12; i++)
        {
            var turn = Math.PI * i / 12;
            // The joints radiate from the middle of the arch's round head, .06 above the sill.
            // They run from .26, the radius of the opening that Fire paints next, to .33, the
            // outer edge.
            c.Line(-Math.Cos(turn) * .26, -Sill - .06 - Math.Sin(turn) * .26, -Math.Cos(turn) * .33, -Sill - .06 - Math.Sin(turn) * .33, joint, .007);
        }
        Fire(c, inks, Sill);
        c.Rectangle(-Half - .02, -Sill - .005, Half * 2 + .04, .045, inks.Indoors(Color("#D8CDB8")));
        c.Glow(0, -Sill - .13, .75, .62, Color("#FF9A4A"), .35 + .25 * inks.Dark);
    });

    static void Fire(SKCanvas c, Inks inks, double sill)
    {
        c.Arch(-.26, -sill, .52, .32, Mix(inks.Ink, Color("#5A2418"), .7));
        // Goes from the large red tongues to the small pale one, since each is painted over those
        // before it. The highest, .26, stays below the opening's .32.
        foreach (var (x, wide, high, color) in (ReadOnlySpan<(double, double, double, string)>)
            [(-.15, .09, .19, "#E0682E"), (-.03, .11, .26, "#E0682E"), (.11, .10, .21, "#E0682E"), (-.11, .06, .13, "#FFB545"), (.01, .07, .18, "#FFB545"), (.12, .055, .13, "#FFB545"), (.01, .035, .09, "#FFF1D0")])
        {
            c.Flame(x, -sill, wide, high, Color(color));
        }
    }

    static void Logs(SKCanvas c, Inks inks)
    {
        c.Arch(-.27, -.03, .54, .22, inks.Ink, head: .1);
        // Logs lie .095 apart and are .09 wide, so they just miss each other; the upper four rest
        // over the gaps of the lower five.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.19, -.075), (-.095, -.075), (0, -.075), (.095, -.075), (.19, -.075), (-.14, -.155), (-.045, -.155), (.05, -.155), (.145, -.155)])
        {
            c.Oval(x, y, .045, .042, inks.Indoors(Color("#7A4E30")));
            c.Oval(x, y, .033, .03, inks.Indoors(Color("#D8AC74")));
        }
    }
}
