/*
 * Draws two arched approaches and, between them, two towers with raised leaves. The four positions
 * are shares of the stage's width, while drawing inside a Stand callback uses road heights, with
 * the water at y 0 and the road at -1. Draw works out one angle for both leaves and mirrors the
 * right tower, so the halves stay symmetrical.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>A drawbridge over the river, raised for the ships of the night.</summary>
public sealed record Bridge(double From, double LeftPier, double RightPier, double To)
{
    // All lengths below are in road heights: the road lies one unit above the water.
    const double Road = .081, LeafLength = 4.13, Hinge = .38;
    const double UsualAngle = 58, ReachOverGap = .36;

    public void Draw(Stage stage)
    {
        // The spans end at the middle of the towers, which are painted afterwards and cover the
        // joints.
        Span(stage, From, LeftPier);
        Span(stage, RightPier, To);
        var angle = LeafAngle(stage);
        stage.Stand(LeftPier, Road, c => Pier(c, stage.Inks, angle));
        stage.Stand(RightPier, Road, c => Pier(c, stage.Inks, angle), mirrored: true);
    }

    /// <summary>The narrower the window, the steeper the leaves: a ship must always find a way between them.</summary>
    double LeafAngle(Stage stage)
    {
        // How far a leaf may reach sideways from its hinge: .36 of the gap on either side leaves
        // about .28 open.
        var reach = ReachOverGap * stage.Across(RightPier - LeftPier) / (stage.Ground * Road) - Hinge;
        // A gap of 5 gives a reach of 1.42 and about 70 degrees; a gap of 10 would allow 39, so 58
        // holds. The clamp keeps Acos defined and yields 90 when no reach is left.
        return Math.Max(UsualAngle, Math.Acos(Math.Clamp(reach / LeafLength, 0, 1)) * 180 / Math.PI);
    }

    static void Pier(SKCanvas c, Inks inks, double angle)
    {
        c.Rectangle(-.62, -1.2, 1.24, 1.2, inks.Ink);
        c.Rectangle(-.42, -2.12, .84, .96, inks.Ink);
        c.Shape($"M-.54,-2.12h1.08l-.27,-.42h-.54z", inks.Ink);
        c.Rectangle(-.13, -1.87, .26, .38, inks.Lamp);
        c.Glow(0, -1.67, 1.35, 1.35, inks.Lamp, .7 * inks.Dark);
        c.At(Hinge, -1, 1, leaf => Leaf(leaf, inks), turn: -angle);
    }

    /// <summary>
    /// Drawn lying flat from the hinge; Pier's negative turn raises it, lamps and railing included.
    /// </summary>
    static void Leaf(SKCanvas c, Inks inks)
    {
        c.Shape($"M0,0H{LeafLength}v.19L.1,.6z", inks.Ink);
        for (var i = 1; i < 11; i++) c.Line(LeafLength * i / 11, 0, LeafLength * i / 11, -.23, inks.Ink, .025);
        c.Line(0, -.23, LeafLength, -.23, inks.Ink, .03);
        for (var i = 0; i < 4; i++)
        {
            var x = LeafLength * (.16 + .26 * i);
            c.Line(x, 0, x, -.58, inks.Ink, .035);
            c.Oval(x, -.58, .1, .1, inks.Shine);
            c.Glow(x, -.58, .96, .96, inks.Lamp, .8 * inks.Dark);
        }
    }

    static void Span(Stage stage, double from, double to)
    {
        var length = stage.Across(to - from) / (stage.Ground * Road);
        // Rounding down keeps arches at least 2.2 wide, unless only one fits: a length of 7 gives
        // three of 2.33.
        var arches = Math.Max(1, (int)(length / 2.2));
        var arch = length / arches;
        stage.Stand(from, Road, c =>
        {
            var ink = stage.Inks.Ink;
            c.Rectangle(0, -1, length, .25, ink);
            for (var x = 0.0; x < length; x += arch)
            {
                c.Shape($"M{x},-.77h{arch}V0h{-arch * .08}C{x + arch * .86},-.75 {x + arch * .14},-.75 {x + arch * .08},0H{x}z", ink);
            }
            for (var x = 0.0; x < length; x += .23) c.Line(x, -1, x, -1.23, ink, .02);
            c.Line(0, -1.23, length, -1.23, ink, .027);
        });
    }
}
