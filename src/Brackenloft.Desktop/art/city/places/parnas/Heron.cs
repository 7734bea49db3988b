/*
 * Draws a tall block with an unfinished heron on its wall. HeronBlock sets the inhabited side
 * first, then the wall with its joints, then the bird, and last the painters' cradle in front.
 * Wall and cradle are measured in ground heights from the left corner, while Bird has a unit of
 * its own that has to be moved and scaled onto the wall. LegsEnd is where both meet: the bird
 * stops there and the cradle hangs just below.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The block with the blue heron. It was to stand on the ground, but the paint ran out at the tenth floor.</summary>
public static class Heron
{
    /// <summary>
    /// With 25 floors in .95, a floor is .038 high, so .40 is about ten and a half floors up.
    /// </summary>
    const double Wide = .70, High = .95, LegsEnd = .40;

    /// <summary>The painted wall, its left corner at <paramref name="at"/>, with the inhabited side next to it.</summary>
    public static void HeronBlock(this Stage stage, double at)
    {
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#EADFC4"), Mix(Color("#7C8494"), inks.Ink, .25 * inks.Deep));
        var side = Mix(wall, inks.Ink, inks.ByLight(.3, .5));
        // The slab is placed by a share of the width, but Wide is in ground heights, so it is
        // converted: on a stage twice as wide as its ground height, .70 becomes .35. High / 25
        // keeps the floors of the side level with the lines on the wall.
        stage.Slab(at + Wide * stage.Ground / stage.Width, High / 25, new Slab(9, 25, side, Mix(side, inks.Ink, .15), 611));
        stage.Stand(at, 1, c =>
        {
            c.Rectangle(0, -High, Wide, High, wall);
            for (var floor = 1; floor < 25; floor++) c.Rectangle(0, -High * floor / 25, Wide, .003, Mix(wall, inks.Ink, .14));
            foreach (var x in (double[])[.233, .467]) c.Rectangle(x, -High, .003, High, Mix(wall, inks.Ink, .14));
            c.Rectangle(-.01, -High - .015, Wide + .02, .025, side);
            c.Rectangle(0, -.05, Wide, .05, side);
            c.Save();
            // This fits the bird to the wall. The bill at -.58 lands at .014, the tail at .54
            // lands at .653, and the crown comes to about .94, just under the edge at .95.
            c.Translate(.345f, (float)-LegsEnd);
            c.Scale(.57f, .54f);
            Bird(c, inks, wall);
            c.Restore();
            Cradle(c, inks);
        });
    }

    // One unit from where the legs stop to the crown of the head.
    static void Bird(SKCanvas c, Inks inks, SKColor wall)
    {
        // Each paint takes on ink as it gets darker, from .04 up to .32 when Dark and Deep are
        // both 1.
        SKColor Coat(string hex) => Mix(Color(hex), inks.Ink, .04 + .16 * inks.Dark + .12 * inks.Deep);
        var (blue, deep, pale) = (Coat("#2F6FA6"), Coat("#173A66"), Mix(Coat("#9CC3DA"), wall, .2));
        foreach (var (x, end) in (ReadOnlySpan<(double, double)>)[(.05, .0), (.17, -.05)])
        {
            c.Line(x, -.36, x, end, deep, .032);
            c.Oval(x, -.17, .027, .03, deep);
            // Three drips of uneven length: i * 2 % 3 gives 0, 2 and 1, so they end .03, .07 and
            // .05 below the leg.
            for (var i = 0; i < 3; i++) c.Line(x - .012 + i * .011, end - .01, x - .012 + i * .011, end + .03 + i * 2 % 3 * .02, deep, .008);
            // The legs go on as faint outlines to .6 below the paint, with toes. On the wall that
            // is about .08 above the ground, so they stay clear of the dark base.
            c.Outline($"M{x - .016},{end + .11}V.6M{x + .016},{end + .11}V.6M{x},.6L{x - .16},.64M{x},.6L{x + .1},.64", deep.Alpha(.35), .006);
        }
        c.Outline($"M-.15,-.93C.03,-.95 .06,-.82 -.04,-.75C-.16,-.67 -.2,-.62 -.12,-.5", pale, .085);
        c.Shape($"M-.2,-.56C-.12,-.72 .14,-.72 .28,-.6C.42,-.5 .5,-.36 .54,-.2C.4,-.25 .3,-.28 .16,-.29C0,-.3 -.18,-.38 -.2,-.56z", blue);
        c.Shape($"M.02,-.62C.2,-.66 .36,-.5 .54,-.2C.36,-.3 .08,-.36 .02,-.62z", deep);
        c.Outline($"M.1,-.57C.22,-.54 .34,-.44 .44,-.32M.16,-.62C.26,-.6 .36,-.52 .42,-.42", blue, .014);
        c.Shape($"M-.2,-.56L-.26,-.34L-.17,-.44L-.16,-.3L-.08,-.42L-.04,-.31L.02,-.46z", pale);
        c.Shape($"M-.2,-.99C-.08,-1.03 .02,-.96 .04,-.9L.24,-.8L-.0,-.86C-.08,-.88 -.12,-.94 -.2,-.95z", deep);
        c.Shape($"M-.24,-.97L-.58,-.86L-.2,-.88z", Coat("#D98A34"));
        c.Oval(-.19, -.93, .055, .045, pale);
        c.Oval(-.2, -.94, .014, .014, deep);
    }

    // The painters went for more blue. It still hangs there, with an empty tin.
    static void Cradle(SKCanvas c, Inks inks)
    {
        // These are wall units again, so the bird's scale has to be undone before. The ropes start
        // inside the plank and run up to the roof.
        foreach (var x in (double[])[.285, .545]) c.Line(x, -LegsEnd + .085, x, -High, inks.Ink.Alpha(.35), .004);
        c.Rectangle(.265, -LegsEnd + .08, .30, .018, inks.Ink);
        c.Rectangle(.265, -LegsEnd + .03, .30, .007, inks.Ink);
        foreach (var x in (double[])[.265, .41, .558]) c.Rectangle(x, -LegsEnd + .03, .007, .06, inks.Ink);
        // The tin is .035 high and starts .035 above the plank, so it stands exactly on it.
        c.Shape($"M.475,{-LegsEnd + .045}h.045l-.006,.035h-.033z", inks.Outdoors(Inks.Paper));
    }
}
