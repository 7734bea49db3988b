/*
 * Fills a counter through two callbacks handed to DrawCounter: one for what is behind it, one for
 * what is upon it. Barrels goes into the first and Taps into the second at the same .885, so the
 * barrels appear above the taps that they feed. Mugs and taps stand at Top, and changing that
 * height moves them together with the shelves and barrels.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The bar: what was the café's counter, with bottles behind it and six taps that all come from three barrels.</summary>
public static class DolphinBar
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.DrawCounter(rank: 2, Color("#2F5F4E"), behind: () =>
        {
            // Boards .156 wide start every .183, which leaves gaps of .027: .222 to .378, .405 to
            // .561 and .588 to .744.
            for (var i = 0; i < 3; i++) stage.Shelf(.222 + i * .183, .378 + i * .183, Top + .01, .93, 3, Color("#8A4E30"), 331 + i, Wares.Bottle, light: .6);
            Barrels(stage, .885);
            stage.Person(.485, .74, mirrored: true, details: c =>
            {
                c.Shape($"M-.04,-.76h.09l-.04,.24z", Inks.Paper);
                c.Outline($"M.08,-.69L.2,-.56L.23,-.66", inks.Ink, .05);
                c.RoundRectangle(.18, -.76, .09, .11, .015, Color("#F0B040"));
                c.Rectangle(.175, -.79, .1, .04, Inks.Paper);
            });
            stage.HangingLamps(.78, DolphinStyle.Brass, .30, .39, .575, .665);
        }, upon: () =>
        {
            foreach (var at in (double[])[.285, .305, .452, .63]) Beer(stage, at);
            Taps(stage, .885);
            stage.Sitting(.412, .36, .20);
            stage.Sitting(.567, .36, .20, mirrored: true);
        });
    }

    const double Top = LobbyCounter.Top;

    static void Barrels(Stage stage, double at)
    {
        var inks = stage.Inks;
        var (wood, hoop) = (inks.Indoors(Color("#B0703E")), inks.Indoors(Color("#3A4A4C")));
        stage.Glow(at, .62, .7, inks.Lamp, .5);
        // Two barrels below and one in the hollow between them. The lower centres are 2.08 apart
        // and the upper one is about 2.06 from both, just over twice the radius of 1.02, so they
        // nearly touch without overlapping.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-1.04, -1), (1.04, -1), (0, -2.78)])
        {
            stage.Stand(at, .175, c =>
            {
                c.Oval(x, y, 1.02, 1.02, hoop);
                c.Oval(x, y, .92, .92, Mix(wood, inks.Ink, .3));
                c.Oval(x, y, .80, .80, wood);
                for (var i = -2; i <= 2; i++)
                {
                    // Half the length of a joint between staves, by Pythagoras in the lid of
                    // radius .80: .64 is its square and .0625 that of the spacing .25. The middle
                    // joint reaches .80, the outer ones about .62. An i of 4 would put a negative
                    // number under the root and yield NaN.
                    var reach = Math.Sqrt(.64 - i * i * .0625);
                    c.Line(x + i * .25, y - reach, x + i * .25, y + reach, Mix(wood, inks.Ink, .35), .04);
                }
                c.Oval(x, y + .5, .09, .09, inks.Ink);
            }, above: Top + .02);
        }
    }

    /// <summary>A mug that has just been put down.</summary>
    static void Beer(Stage stage, double at) => stage.Stand(at, .095, c =>
    {
        // The handle comes first because it begins at .30 and the mug reaches .34, which hides its
        // inner edge.
        c.Frame(.3, -.72, .3, .44, .12, stage.Inks.Shine.Alpha(.8), .08);
        c.RoundRectangle(-.34, -.86, .68, .86, .06, Color("#F0B040"));
        c.Rectangle(-.2, -.7, .1, .6, stage.Inks.Shine.Alpha(.7));
        c.RoundRectangle(-.4, -1.02, .8, .3, .14, Inks.Paper);
    }, above: Top);

    static void Taps(Stage stage, double at) => stage.Stand(at, .40, c =>
    {
        var inks = stage.Inks;
        var (brass, shade) = (Color("#E8B050"), Color("#A86E30"));
        foreach (var x in (double[])[-.62, .62])
        {
            c.Rectangle(x - .09, -.6, .18, .6, brass);
            c.Rectangle(x + .03, -.6, .06, .6, shade);
            c.Rectangle(x - .14, -.05, .28, .05, shade);
        }
        c.RoundRectangle(-.92, -.74, 1.84, .24, .12, brass);
        c.RoundRectangle(-.86, -.71, 1.72, .05, .025, Mix(brass, inks.Shine, .75));
        c.Rectangle(-.86, -.57, 1.72, .04, shade);
        // The length of this array sets the number of taps. Six of them at .30 apart run from -.75
        // to .75; a seventh at 1.05 would hang beyond the pipe, which ends at .92.
        SKColor[] handles = [Color("#2F6C88"), Inks.Paper, Color("#2F7C5C"), Inks.Red, Color("#2A3A48"), Inks.Ochre];
        for (var i = 0; i < handles.Length; i++)
        {
            var x = -.75 + i * .30;
            c.Rectangle(x - .03, -.84, .06, .12, shade);
            c.Shape($"M{x - .045},-.82L{x - .08},-1.16Q{x},-1.26 {x + .08},-1.16L{x + .045},-.82z", handles[i]);
            c.Outline($"M{x},-.52v.07q0,.05 .03,.07", brass, .055);
        }
        // One of them always runs.
        c.Line(.18, -.38, .18, -.22, Color("#F0B040"), .035);
        // The glass is centred on .18, where the spout of the fourth tap ends (-.75 + 3 * .30 +
        // .03). These numbers don't follow the loop, so whoever moves the taps must move stream
        // and glass too.
        c.RoundRectangle(.08, -.30, .2, .28, .02, inks.Shine.Alpha(.4));
        c.Rectangle(.09, -.20, .18, .17, Color("#F0B040"));
        c.Rectangle(.09, -.23, .18, .05, Inks.Paper);
        c.Rectangle(-.50, -.03, 1, .03, shade);
    }, above: Top);
}
