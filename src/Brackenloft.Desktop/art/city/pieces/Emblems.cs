/*
 * Draws emblems through methods that all take a canvas and a single colour, so they can be handed
 * around as one kind of drawing. They paint around the origin with y growing downward, and the
 * caller places and scales the canvas first. In one opaque colour overlapping parts melt together,
 * so details show only through the gaps left between shapes. Star builds on SmallStar, and Waves
 * is the water line shared by Chimneys and Gull.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>Reliefs for the end walls of the metro, signs over doors: one colour, inside a circle of radius one.</summary>
public static class Emblems
{
    /// <summary>The star alone, for where its wreath would be too fine to see.</summary>
    public static void SmallStar(SKCanvas c, SKColor color) =>
        c.Shape($"M0,-.62L.15,-.2H.6L.24,.06L.37,.5L0,.24L-.37,.5L-.24,.06L-.6,-.2H-.15z", color);

    public static void Star(SKCanvas c, SKColor color)
    {
        SmallStar(c, color);
        for (var i = 0; i < 14; i++)
        {
            // A turn of 0 points up and grows clockwise. The 14 leaves run from .68 to 2.318 half
            // turns, about 122 to 417 degrees, which leaves the wreath open on the right.
            var turn = Math.PI * (.68 + i * .126);
            c.Oval(Math.Sin(turn) * .78, -Math.Cos(turn) * .78, .07, .07, color);
        }
    }

    public static void Lantern(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.32,-.35h.64l-.12,.66h-.4z", color);
        c.Shape($"M-.4,-.42L0,-.78L.4,-.42z", color);
        c.Rectangle(-.26, .36, .52, .09, color);
        c.Rectangle(-.05, .4, .1, .42, color);
    }

    public static void Globe(SKCanvas c, SKColor color)
    {
        c.Frame(-.6, -.66, 1.2, 1.2, .6, color, .09);
        // Same height and middle as the rim but narrower, so it reads as a meridian. The middle is
        // at y = -.06; .32 above or below it the rim is sqrt(.36 - .1024) = .507 away, which is
        // why the shorter lines stop at .5.
        c.Frame(-.28, -.66, .56, 1.2, .28, color, .06);
        c.Line(-.6, -.06, .6, -.06, color, .06);
        c.Line(-.5, -.38, .5, -.38, color, .06);
        c.Line(-.5, .26, .5, .26, color, .06);
        c.Shape($"M-.3,.82l.14,-.24h.32l.14,.24z", color);
    }

    public static void Arcade(SKCanvas c, SKColor color)
    {
        // Each pair is the top left corner of an opening, and adding .46 gives the foot that Arch
        // wants. The upper two are shifted by half the step of .42, from -.62 to -.41, to stand
        // over the piers between the lower three.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.62, .1), (-.2, .1), (.22, .1), (-.41, -.55), (.01, -.55)])
        {
            c.Arch(x, y + .46, .38, .455, color);
        }
        c.Rectangle(-.72, -.03, 1.44, .06, color);
        c.Rectangle(-.72, .62, 1.44, .08, color);
    }

    public static void Sheaf(SKCanvas c, SKColor color)
    {
        for (var i = -3; i <= 3; i++)
        {
            // Stalks spread at both ends and are drawn together by the control point between. For
            // i = 3 the foot is at .21, the control point at .03 and the tip at .51. The outer
            // ears sit lower, by .04 a step.
            c.Outline($"M{i * .07},.7Q{i * .01},.1 {i * .17},-.45", color, .05);
            c.Oval(i * .18, -.52 + Math.Abs(i) * .04, .06, .16, color);
        }
        c.Rectangle(-.2, .12, .4, .1, color);
    }

    public static void Chimneys(SKCanvas c, SKColor color)
    {
        // Each slope climbs .2 and each drop of .2 returns to -.1, which makes the saw teeth of
        // the roof. The last drop is .6, to reach the base at .3.
        c.Shape($"M-.62,.3v-.4l.3,-.2v.2l.3,-.2v.2l.3,-.2v.6z", color);
        c.Shape($"M.34,.3l.05,-.9h.14l.05,.9z", color);
        c.Outline($"M.46,-.68q-.1,-.16 -.3,-.08", color, .07);
        Waves(c, color, .46);
    }

    public static void Anchor(SKCanvas c, SKColor color)
    {
        c.Frame(-.13, -.76, .26, .26, .13, color, .08);
        c.Rectangle(-.055, -.5, .11, 1.2, color);
        c.Rectangle(-.32, -.36, .64, .1, color);
        c.Outline($"M-.56,.14Q-.5,.68 0,.7Q.5,.68 .56,.14", color, .12);
        c.Shape($"M-.74,.24l.17,-.3l.2,.28z", color);
        c.Shape($"M.74,.24l-.17,-.3l-.2,.28z", color);
    }

    public static void Palace(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.72,-.2L0,-.62L.72,-.2z", color);
        c.Rectangle(-.7, -.14, 1.4, .09, color);
        // The step of .28 puts the last column at .5 to .62, mirroring the first at -.62 to -.5.
        // Changing count, width or step needs a new start to stay centred.
        for (var i = 0; i < 5; i++) c.Rectangle(-.62 + i * .28, 0, .12, .46, color);
        c.Rectangle(-.74, .5, 1.48, .1, color);
    }

    /// <summary>A column with the bows of ships on it and a fire on top.</summary>
    public static void Beacon(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.12,.62l.03,-1.02h.18l.03,1.02z", color);
        c.Rectangle(-.3, .62, .6, .12, color);
        c.Rectangle(-.18, -.5, .36, .08, color);
        c.Shape($"M0,-.88q.2,.2 .1,.34h-.2q-.1,-.14 .1,-.34z", color);
        foreach (var y in (double[])[-.26, .1])
        {
            c.Shape($"M-.1,{y}h-.36q.06,.2 .36,.2z", color);
            c.Shape($"M.1,{y}h.36q-.06,.2 -.36,.2z", color);
        }
    }

    public static void Gull(SKCanvas c, SKColor color)
    {
        c.Shape($"M0,0C-.14,-.34 -.4,-.44 -.74,-.36C-.44,-.3 -.22,-.14 -.06,.14q.06,.06 .12,0C.22,-.14 .44,-.3 .74,-.36C.4,-.44 .14,-.34 0,0z", color);
        Waves(c, color, .38);
        Waves(c, color, .58);
    }

    public static void OpenBook(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.04,-.3C-.2,-.46 -.5,-.48 -.72,-.4V.34C-.5,.26 -.2,.28 -.04,.44z", color);
        c.Shape($"M.04,-.3C.2,-.46 .5,-.48 .72,-.4V.34C.5,.26 .2,.28 .04,.44z", color);
        c.Outline($"M-.7,.46Q-.3,.36 0,.58Q.3,.36 .7,.46", color, .06);
    }

    public static void BigWheel(SKCanvas c, SKColor color)
    {
        c.Frame(-.5, -.68, 1, 1, .5, color, .06);
        for (var i = 0; i < 8; i++)
        {
            var (x, y) = (Math.Sin(i * Math.PI / 4), -Math.Cos(i * Math.PI / 4));
            c.Line(0, -.18, x * .5, y * .5 - .18, color, .035);
            // Only the cabin's place goes round, not its shape, so it hangs upright at the end of
            // its spoke. For i = 2 the spoke ends at .5, -.18 and the cabin spans .41 to .59, with
            // its top .04 above that point.
            c.RoundRectangle(x * .5 - .09, y * .5 - .22, .18, .15, .04, color);
        }
        c.Outline($"M-.34,.74L0,-.18L.34,.74", color, .07);
        c.Rectangle(-.5, .7, 1, .08, color);
    }

    public static void Lyre(SKCanvas c, SKColor color)
    {
        c.Outline($"M-.12,.4C-.7,.2 -.2,-.3 -.5,-.62", color, .12);
        c.Outline($"M.12,.4C.7,.2 .2,-.3 .5,-.62", color, .12);
        c.Rectangle(-.42, -.4, .84, .08, color);
        // The strings draw together toward the foot, from .12 apart at the crossbar to .08 at the
        // base.
        for (var i = -1; i <= 1; i++) c.Line(i * .12, -.4, i * .08, .42, color, .04);
        c.Shape($"M-.2,.4h.4l.1,.28h-.6z", color);
    }

    /// <summary>The head of a fox, in lines as thin as glass tubes.</summary>
    public static void Fox(SKCanvas c, SKColor color)
    {
        c.Outline($"M-.7,-.72L-.62,.02L0,.72L.62,.02L.7,-.72L.28,-.36H-.28z", color, .09);
        c.Outline($"M-.62,.02L-.2,.16L0,.5L.2,.16L.62,.02", color, .07);
        c.Outline($"M-.34,-.12l.16,.08M.34,-.12l-.16,.08", color, .08);
    }

    /// <summary>
    /// Each t mirrors the control point before it, so crest and trough alternate without being
    /// spelled out. Four pieces of .3 reach from -.6 to .6, and y is the line they swing around.
    /// </summary>
    static void Waves(SKCanvas c, SKColor color, double y) =>
        c.Outline($"M-.6,{y}q.15,-.12 .3,0t.3,0t.3,0t.3,0", color, .07);
}
