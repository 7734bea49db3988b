/*
 * Draws one of four beds, picked by level, in side view or, for the widest, from the foot. Draw
 * hands the chosen method to the stage, which places it with the head end at the given position.
 * Every bed is then drawn from x = 0 towards Long, with the floor at y = 0 and heights negative.
 * Bedding is painted after the frame or mattress that carries it.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Four ways to lie down, each about a fifth of the room long.</summary>
public static class HomeBeds
{
    /// <summary>
    /// Shared length of the beds, in the units of their drawings. Many inner points, such as
    /// pillows and folds, are fixed numbers, so changing this alone would stretch frames but leave
    /// those where they are.
    /// </summary>
    const double Long = 1.24;

    static readonly SKColor Linen = Color("#F6F0E0");

    /// <param name="from">Where the head of the bed is.</param>
    public static void Draw(Stage stage, double from, int level)
    {
        // The order of the array is the order of the levels, 0 to 3. A level outside that range
        // throws an index error, as nothing here limits it.
        Action<SKCanvas, Inks>[] beds = [AirMattress, FoldingBed, PineBed, WideBed];
        stage.Stand(from, 1, c => beds[level](c, stage.Inks));
    }

    /// <summary>The builders left it behind, and it has been losing air since.</summary>
    static void AirMattress(SKCanvas c, Inks inks)
    {
        var (rubber, bag) = (inks.Indoors(Color("#5C7C96")), inks.Indoors(Color("#7E8A5E")));
        // The top edge runs from -.115 to -.105 but is pulled towards -.075, so the middle sags to
        // about -.09.
        c.Shape($"M.02,0C-.03,-.02 -.03,-.1 .03,-.115Q.5,-.075 {Long - .08},-.105C{Long},-.1 {Long},-.01 {Long - .05},0z", rubber);
        for (var x = .1; x < Long - .1; x += .1) c.Outline($"M{x},-.1Q{x + .018},-.05 {x},-.008", Mix(rubber, inks.Ink, .35), .01);
        c.Rectangle(.86, -.075, .07, .05, inks.Indoors(Color("#C9B48A")));
        c.Shape($"M.05,-.105C.03,-.2 .1,-.2 .17,-.185S.31,-.2 .3,-.1z", inks.Indoors(Linen));
        c.Shape($"M.4,-.09C.42,-.17 .52,-.2 .62,-.15S.84,-.2 .92,-.14S1.06,-.1 1.08,-.03Q.9,-.05 .78,-.02T.5,-.03z", bag);
        c.Outline($"M.46,-.11Q.6,-.06 .72,-.1T1,-.07", Mix(bag, inks.Ink, .35), .012);
    }

    /// <summary>It remembers everybody who has slept on it.</summary>
    static void FoldingBed(SKCanvas c, Inks inks)
    {
        var (tube, tick) = (inks.Indoors(Color("#B9C2C2")), inks.Indoors(Color("#DCCFB0")));
        // Crossed legs at both ends and a single one in the middle, which stops at -.18 because
        // the mattress hangs lowest there.
        c.Outline($"M.08,0L.2,-.22M.26,0L.14,-.22M.56,0V-.18M.98,0L1.1,-.22M1.16,0L1.04,-.22", tube, .02);
        c.Outline($"M0,-.36L.06,-.23H{Long}", tube, .026);
        c.Shape($"M.02,-.4C.06,-.31 .1,-.29 .2,-.28Q.66,-.22 {Long - .03},-.3V-.23Q.66,-.13 .1,-.21L.0,-.34z", tick);
        // The sine pushes the stripes down along with the sag: at x = .16 by about .012, near the
        // middle, x = .63, by the full .03.
        for (var x = .16; x < Long - .06; x += .07) c.Line(x, -.275 + .03 * Math.Sin(x * 2.5), x, -.2 + .03 * Math.Sin(x * 2.5), inks.Indoors(Color("#6F8CA0")), .014);
        c.Shape($"M.07,-.34C.08,-.42 .2,-.4 .28,-.37S.36,-.28 .3,-.265L.12,-.28z", inks.Indoors(Linen));
        c.Shape($"M.5,-.28C.56,-.37 .8,-.32 1.16,-.33C1.2,-.28 1.19,-.2 1.18,-.12L1.02,-.1Q.98,-.17 .9,-.17T.56,-.2z", inks.Indoors(Color("#8C7A5A")));
        foreach (var y in (double[])[-.255, -.225]) c.Outline($"M.56,{y}Q.8,{y - .03} 1.18,{y}", inks.Indoors(Color("#C9B48A")), .01);
    }

    static void PineBed(SKCanvas c, Inks inks)
    {
        var (pine, cover) = (inks.Indoors(HomeStyle.Pine), inks.Indoors(Color("#7FA08A")));
        var shade = Mix(pine, inks.Ink, .3);
        // Head post .62 high, foot post .42. Each is .06 wide, which is why the boards between
        // them start at .06 and are Long - .12 wide.
        foreach (var (x, high) in (ReadOnlySpan<(double, double)>)[(0, .62), (Long - .06, .42)])
        {
            c.Rectangle(x, -high, .06, high, pine);
            c.Rectangle(x + .042, -high, .018, high, shade);
            c.Oval(x + .03, -high, .042, .035, pine);
        }
        c.Rectangle(.06, -.23, Long - .12, .1, pine);
        c.Rectangle(.06, -.15, Long - .12, .02, shade);
        c.RoundRectangle(.06, -.31, Long - .12, .1, .03, inks.Indoors(Linen));
        c.RoundRectangle(.08, -.4, .27, .12, .05, inks.Indoors(Color("#FFFAEC")));
        c.Outline($"M.12,-.31q.1,.02 .2,0", Mix(inks.Indoors(Linen), inks.Ink, .3), .008);
        c.Shape($"M.38,-.34Q.8,-.38 {Long - .06},-.34V-.19Q.8,-.17 .38,-.2z", cover);
        for (var x = .47; x < Long - .1; x += .13) c.Line(x, -.352, x, -.185, Mix(cover, inks.Shine, .4), .022);
        foreach (var y in (double[])[-.305, -.24]) c.Line(.38, y, Long - .06, y, Mix(cover, inks.Shine, .4).Alpha(.7), .018);
        // The turned-back edge of the cover comes last, hiding the ends of the lengthwise stripes
        // that begin at .38.
        c.Shape($"M.38,-.34Q.42,-.345 .45,-.347V-.196L.38,-.2z", inks.Indoors(Color("#FFFAEC")));
    }

    /// <summary>Seen from its foot, because its width is what it cost.</summary>
    static void WideBed(SKCanvas c, Inks inks)
    {
        // Ten channels of .124 make exactly 1.24, the value of Long. If either the length or the
        // count changes, this has to change too.
        const double Channel = .124;
        var (blue, white) = (inks.Indoors(Color("#3E6FA0")), inks.Indoors(Color("#FFFAEC")));
        c.RoundRectangle(-.01, -.67, Long + .02, .67, .07, Mix(blue, inks.Ink, .35));
        for (var i = 0; i < 10; i++)
        {
            // Each channel is .01 narrower than its share, so the dark backboard shows through as
            // a seam.
            c.RoundRectangle(i * Channel + .005, -.65, Channel - .01, .62, .045, blue);
            c.RoundRectangle(i * Channel + .02, -.62, .022, .5, .011, Mix(blue, inks.Shine, .3));
        }
        foreach (var x in (double[])[.1, .65])
        {
            c.RoundRectangle(x, -.5, .49, .19, .07, white);
            c.Outline($"M{x + .06},-.335q.18,.02 .36,0", Mix(white, inks.Ink, .3), .008);
        }
        c.RoundRectangle(.44, -.44, .36, .15, .06, inks.Indoors(Color("#D9A860")));
        c.Shape($"M.03,-.3Q.62,-.38 {Long - .03},-.3L{Long},-.07H0z", white);
        c.Shape($"M.012,-.21Q.62,-.27 {Long - .012},-.21L{Long + .004},-.05H-.004z", inks.Indoors(Color("#6FA0C0")));
        // The folds spread away from the middle at .62: the one at .2 ends at .179, the one at
        // 1.05 at about 1.07.
        foreach (var x in (double[])[.2, .45, .8, 1.05]) c.Outline($"M{x},-.225Q{x + (x - .62) * .03},-.14 {x + (x - .62) * .05},-.06", Mix(inks.Indoors(Color("#6FA0C0")), inks.Ink, .25), .01);
        c.Rectangle(0, -.05, Long, .035, blue);
        // Both feet stand .06 in from their side: the right one starts at 1.13 and is .05 wide.
        foreach (var x in (double[])[.06, Long - .11]) c.Rectangle(x, -.02, .05, .02, inks.Ink);
    }
}
