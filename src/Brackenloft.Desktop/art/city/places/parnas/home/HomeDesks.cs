/*
 * Draws the computer corner: nothing at level 0, then a folding table with a laptop, a proper
 * desk, and a gaming desk with two monitors. Draw picks the method by level and lets the stage
 * place it. Table tops and whatever stands on them are measured from the shared height Top. Tower,
 * Monitor and Screen are the common parts, and the laptop uses Screen directly, without a stand.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What stands under the window once there is a computer in the flat.</summary>
public static class HomeDesks
{
    /// <summary>
    /// Height of all three table tops above the floor. It is a positive number while up is
    /// negative, hence the -Top everywhere below.
    /// </summary>
    const double Top = .33;

    static readonly SKColor Light = Color("#9FE0E4");

    public static void Draw(Stage stage, double at, int level)
    {
        // Has to come before the lookup: the array starts with level 1, so level 0 would ask for
        // index -1. Levels above 3 are out of range too.
        if (level == 0) return;
        Action<SKCanvas, Inks>[] desks = [FoldingTable, Desk, Cockpit];
        stage.Stand(at, 1, c => desks[level - 1](c, stage.Inks));
    }

    /// <summary>A laptop without the letter that everybody needs, and a paint bucket to sit on.</summary>
    static void FoldingTable(SKCanvas c, Inks inks)
    {
        var (top, bucket) = (inks.Indoors(Color("#CDB68A")), inks.Indoors(Color("#E6E0D0")));
        // The crossed legs end at -.31, inside the thickness of the top, which is painted next and
        // hides their ends.
        c.Outline($"M-.28,0L.24,{.02 - Top}M.28,0L-.24,{.02 - Top}", inks.Indoors(Color("#6E7A80")), .018);
        c.Rectangle(-.36, -Top, .72, .03, top);
        c.Rectangle(-.36, -Top + .022, .72, .01, Mix(top, inks.Ink, .4));
        c.Shape($"M-.2,{-Top}h.3l.03,-.012h-.36z", Mix(inks.Ink, inks.Back, .3));
        Screen(c, inks, -.2, -Top - .225, .3, .2);
        c.Shape($"M.2,{-Top}v-.06h.06v.06z", inks.Indoors(Color("#4F7C8C")));
        c.Shape($"M.38,-.17h.2l-.025,.17h-.15z", bucket);
        c.Rectangle(.37, -.185, .22, .02, Mix(bucket, inks.Ink, .3));
        c.Rectangle(.4, -.12, .157, .05, inks.Indoors(Color("#5F9A98")));
    }

    static void Desk(SKCanvas c, Inks inks)
    {
        var wood = inks.Indoors(HomeStyle.Pine);
        c.Rectangle(-.5, -Top, .05, Top, Mix(wood, inks.Ink, .25));
        c.Rectangle(.22, -Top, .28, Top - .02, Mix(wood, inks.Ink, .2));
        // Gives three drawers, at -.3, -.205 and -.11, each .08 high with a gap of .015. The next,
        // at -.015, is past the limit.
        for (var y = .03 - Top; y < -.06; y += .095)
        {
            c.Rectangle(.24, y, .24, .08, wood);
            c.Rectangle(.33, y + .03, .06, .012, inks.Ink);
        }
        c.Rectangle(-.53, -Top - .01, 1.06, .04, Mix(wood, inks.Shine, .2));
        Tower(c, inks, -.42, .15, lit: false);
        Monitor(c, inks, -.14, .42, .26);
        c.RoundRectangle(-.31, -Top - .025, .34, .018, .006, inks.Ink);
        c.Shape($"M.3,{-Top - .01}v-.06h.07v.06z", inks.Indoors(Inks.Paper));
        foreach (var (x, tall) in (ReadOnlySpan<(double, double)>)[(.32, .13), (.35, .15)]) c.Line(x, -Top - .06, x + .01, -Top - tall, Inks.Ochre, .01);
        // Turns the canvas left to right so that the chair faces the other way, and its x of -.03
        // becomes .03. Nothing in this method turns it back, so whatever should not be mirrored
        // must be drawn before this.
        c.Scale(-1, 1);
        c.At(-.03, 0, .34, chair => Furniture.Chair(chair, inks.Ink));
    }

    /// <summary>Ready for take-off at any hour of the night.</summary>
    static void Cockpit(SKCanvas c, Inks inks)
    {
        var top = inks.Indoors(Color("#4A5460"));
        foreach (var x in (double[])[-.56, .5]) c.Shape($"M{x},0h.06l-.01,{-Top}h-.04z", inks.Ink);
        Tower(c, inks, .3, .17, lit: true);
        c.Rectangle(-.62, -Top - .01, 1.24, .04, top);
        c.Rectangle(-.62, -Top + .026, 1.24, .01, Light.Alpha(.85));
        // Centred at -.32 and .32 and .5 wide, the two screens leave a gap of .14 in the middle,
        // behind the chair.
        foreach (var x in (double[])[-.32, .32]) Monitor(c, inks, x, .5, .29);
        c.Glow(0, -Top + .03, .75, .16, Light, .2 + .25 * inks.Dark);
        // Comes last because the chair stands in front of the desk and hides part of it.
        Chair(c, inks);
    }

    static void Chair(SKCanvas c, Inks inks)
    {
        var (hide, stripe) = (Mix(inks.Ink, inks.Back, .12), inks.Indoors(Color("#3FA09C")));
        c.Outline($"M-.13,-.02L0,-.07L.13,-.02M0,-.07V-.18", inks.Ink, .024);
        foreach (var x in (double[])[-.13, 0, .13]) c.Oval(x, -.016, .02, .016, inks.Ink);
        c.RoundRectangle(-.16, -.24, .32, .09, .03, hide);
        foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * .14},-.2L{side * .19},-.24V-.32H{side * .17}", inks.Ink, .022);
        c.Shape($"M-.1,-.2C-.17,-.34 -.15,-.44 -.11,-.52L-.1,-.64Q0,-.69 .1,-.64L.11,-.52C.15,-.44 .17,-.34 .1,-.2z", hide);
        foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * .07},-.23C{side * .12},-.36 {side * .1},-.44 {side * .07},-.52", stripe, .022);
        c.RoundRectangle(-.05, -.61, .1, .05, .02, stripe);
    }

    static void Tower(SKCanvas c, Inks inks, double x, double wide, bool lit)
    {
        c.RoundRectangle(x, -.26, wide, .25, .01, Mix(inks.Ink, inks.Back, lit ? 0 : .35));
        // An unlit tower shows one small lamp, a lit one two rings. The rings are square frames
        // whose corner radius, .042, is half their side, which makes them circles.
        if (!lit) c.Oval(x + wide / 2, -.22, .01, .01, Light);
        else foreach (var y in (double[])[-.19, -.08]) c.Frame(x + wide / 2 - .042, y - .042, .084, .084, .042, Light, .012);
    }

    static void Monitor(SKCanvas c, Inks inks, double x, double wide, double high)
    {
        c.Rectangle(x - .08, -Top - .022, .16, .014, inks.Ink);
        c.Rectangle(x - .02, -Top - .07, .04, .06, inks.Ink);
        // Here x is the middle of the monitor, but Screen wants the left edge. The stand reaches
        // .01 above the screen's lower edge, and drawing the screen afterwards hides that joint.
        Screen(c, inks, x - wide / 2, -Top - .06 - high, wide, high);
    }

    static void Screen(SKCanvas c, Inks inks, double x, double y, double wide, double high)
    {
        c.RoundRectangle(x, y, wide, high, .012, inks.Ink);
        c.Rectangle(x + .013, y + .013, wide - .026, high - .026, Mix(Light, inks.Ink, .1));
        c.Rectangle(x + .013, y + .013, wide - .026, .026, Color("#3F7C8C"));
        // Fills the height with lines of text: four on the laptop (.2 high), six at .26, seven at
        // .29. The factor i * 3 % 4 runs 0, 3, 2, 1, so the lengths go .45, .93, .77, .61 of the
        // usable width and then repeat.
        for (var i = 0; y + .06 + i * .032 < y + high - .03; i++) c.Rectangle(x + .035, y + .06 + i * .032, (wide - .08) * (.45 + i * 3 % 4 * .16), .012, Color("#2F5F78"));
        c.Glow(x + wide / 2, y + high / 2, wide, high * 1.3, Light, .1 + .25 * inks.Dark);
    }
}
