/*
 * Paints the storeroom from the plank wall forward: two stacks of flour sacks, a stack of bottle
 * crates, the lamps, the dragon on its trestles and a trolley with a torn sack. Scenery fixes the
 * order, and what is called later covers what came before. Sacks and Crates both build from the
 * floor up, so an upper row overlaps the one that carries it. Dragon does the same within one
 * drawing, handing ready-mixed colours to Roll and then to Head.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The storeroom: flour for a siege, and a dragon that works one day a year.</summary>
public static class LaoStoreroom
{
    public static void Scenery(Stage stage)
    {
        stage.BackWall(Color("#9A8468"));
        Boards(stage);
        Sacks(stage, .0, .345, 9, 471);
        Sacks(stage, .70, .80, 3, 472);
        Crates(stage, .84);
        stage.HangingLamps(.80, Lao.Jade, .385, .665);
        Dragon(stage, .525);
        Trolley(stage, .663);
    }

    static void Boards(Stage stage)
    {
        var inks = stage.Inks;
        var seam = inks.Indoors(Color("#6E5A46"));
        // Seven seams divide the wall into eight boards of .125; the joints below rely on the same
        // height.
        for (var y = .125; y < 1; y += .125) stage.Block(0, 1, y, y + .008, seam);
        // Stepping by 3 modulo 8 scatters the joints: they fall on boards 0, 3, 6, 1 and so on,
        // and each board has had one before any gets its second.
        for (var (x, i) = (.03, 0); x < 1; x += .061, i++) stage.Block(x, x + .001, i * 3 % 8 * .125, i * 3 % 8 * .125 + .125, seam);
        stage.Block(0, 1, .955, 1, inks.Indoors(Color("#5E4430")));
    }

    /// <summary>Laid like bricks; the lowest have not seen daylight for years.</summary>
    static void Sacks(Stage stage, double from, double to, int wide, int seed)
    {
        const double High = .165;
        var (inks, random) = (stage.Inks, new Random(seed));
        // Width of one sack as a share of the stage, so a stack fills its range whatever the
        // count.
        var step = (to - from) / wide;
        for (var row = 0; row < 6; row++)
        {
            // Odd rows have one sack fewer and sit half a step to the right. With nine in a row,
            // the first row has centres at .5 to 8.5 steps and the next at 1 to 8.
            for (var i = 0; i < wide - row % 2; i++)
            {
                var (tone, stamp) = (random.NextDouble(), random.Next(3));
                // Three shares of ink add up: a base of .06, up to .14 by chance, and .025 for
                // each row above, so the lowest row is .125 darker than the top one.
                var cloth = Mix(inks.Indoors(Color("#F0DDB4")), inks.Ink, .06 + tone * .14 + (5 - row) * .025);
                // Turns the step into the sack's own unit, which is High times the ground height.
                // The sacks therefore touch their neighbours on a stage of any proportions.
                var half = stage.Across(step) / stage.Ground / High * .5;
                // Rows rise by only .985 of a sack's height, so each one settles a little into the
                // row below and no light shows between them.
                stage.Stand(from + (i + .5 + row % 2 * .5) * step, High, c =>
                {
                    c.Shape($"M{-half},-.12Q{-half * 1.04},-.5 {-half * .94},-.9Q0,-1.08 {half * .94},-.9Q{half * 1.04},-.5 {half},-.12Q0,.06 {-half},-.12z", cloth);
                    c.Shape($"M{-half},-.12Q{-half * .98},-.24 {-half * .98},-.34Q0,-.1 {half * .98},-.34Q{half * .98},-.24 {half},-.12Q0,.06 {-half},-.12z", Mix(cloth, inks.Ink, .28));
                    c.Outline($"M{-half * .9},-.86l-.05,-.1M{half * .9},-.86l.05,-.1", Mix(cloth, inks.Ink, .4), .05);
                    if (stamp == 0) c.At(0, -.56, .26, ear => Emblems.Sheaf(ear, inks.Indoors(Lao.Glaze)));
                }, above: row * High * .985);
            }
        }
    }

    static void Crates(Stage stage, double from)
    {
        SKColor[] plastic = [Color("#3F7A8C"), Color("#D8963C"), Color("#4F8A5C")];
        for (var row = 0; row < 4; row++)
        {
            for (var i = 0; i < 3; i++)
            {
                // The top row keeps just its middle crate.
                if (row == 3 && i != 1) continue;
                // Moves the colours on by two in each row: 0 1 2, then 2 0 1, then 1 2 0. No crate
                // stands on one of its own colour.
                var color = plastic[(row * 2 + i) % 3];
                // A row rises by .205, but the bottles reach .78 * .31 = .24, so the next crate
                // hides their tops.
                stage.Stand(from + i * .056 + row % 2 * .004, .31, c => Lao.BottleCrate(c, stage.Inks, color), above: row * .205);
            }
        }
    }

    /// <summary>Rolled up like a carpet. It has kept one eye open since February.</summary>
    static void Dragon(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var (paper, gold, dark) = (inks.Indoors(Color("#D84A34")), inks.Indoors(Color("#F6BC48")), inks.Indoors(Color("#7A2A2A")));
        foreach (var x in (double[])[-.52, .34])
        {
            c.Shape($"M{x - .1},0L{x + .03},-.2H{x + .07}L{x + .2},0H{x + .14}L{x + .05},-.12L{x - .04},0z", inks.Indoors(Color("#6A4630")));
        }
        // The tail starts inside the roll and must be drawn before it, so that it seems to come
        // out from behind.
        c.Outline($"M.36,-.42C.62,-.50 .66,-.30 .78,-.34", gold, .035);
        Roll(c, paper, gold, dark);
        Head(c, inks, paper, gold, dark);
    });

    static void Roll(SKCanvas c, SKColor paper, SKColor gold, SKColor dark)
    {
        const int Folds = 11;
        for (var i = 0; i < Folds; i++)
        {
            // Folds run from right to left, .12 wide in steps of .088, each lying .032 over the
            // last. The final one is at -.42, where the head covers it.
            var x = .46 - i * .088;
            c.RoundRectangle(x - .06, -.64, .12, .52, .06, i % 2 == 0 ? paper : Mix(paper, dark, .45));
            c.Shape($"M{x - .045},-.62L{x + .01},-.74L{x + .05},-.62z", gold);
            foreach (var y in (double[])[-.5, -.36, -.22]) c.Outline($"M{x - .035},{y}q.035,.05 .07,0", gold, .014);
        }
        c.Oval(.50, -.38, .09, .255, dark);
        c.Outline($"M.50,-.57C.58,-.55 .58,-.22 .50,-.21C.44,-.24 .44,-.48 .50,-.49C.54,-.48 .54,-.3 .50,-.3", gold, .018);
        foreach (var x in (double[])[-.30, .24]) c.Rectangle(x, -.65, .03, .54, Lao.Bamboo);
    }

    static void Head(SKCanvas c, Inks inks, SKColor paper, SKColor gold, SKColor dark)
    {
        var white = inks.Indoors(Lao.Porcelain);
        // The mane goes first, because the skull has to cover its roots.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.46, -.74), (-.40, -.58), (-.42, -.42)]) c.Shape($"M{x - .1},{y - .06}Q{x + .1},{y - .08} {x + .16},{y + .07}Q{x + .04},{y + .02} {x - .08},{y + .12}z", inks.Indoors(Lao.Jade));
        c.Shape($"M-.54,-.80C-.56,-.92 -.46,-.98 -.38,-.97C-.44,-.93 -.46,-.88 -.45,-.78z", gold);
        c.Shape($"M-.46,-.78C-.62,-.88 -.74,-.80 -.78,-.70C-.88,-.72 -1.04,-.70 -1.06,-.58Q-1.06,-.50 -.98,-.48H-.62L-.44,-.40z", paper);
        c.Shape($"M-.98,-.47H-.60L-.44,-.40Q-.46,-.26 -.60,-.27C-.76,-.28 -.92,-.30 -.98,-.36Q-.84,-.40 -.74,-.40z", Mix(paper, dark, .4));
        // Five teeth hang from the upper jaw's edge at -.48 and need both jaws painted already.
        for (var i = 0; i < 5; i++) c.Shape($"M{-.97 + i * .07},-.485h.06l-.03,.07z", white);
        c.Oval(-.665, -.70, .085, .085, white);
        c.Oval(-.685, -.69, .04, .04, inks.Ink);
        c.Outline($"M-.77,-.79Q-.66,-.86 -.57,-.77", gold, .035);
        c.Oval(-1.0, -.61, .03, .025, dark);
        c.Outline($"M-1.04,-.56C-1.14,-.50 -1.12,-.38 -1.20,-.34M-.96,-.50C-1.04,-.40 -1.0,-.30 -1.08,-.24", gold, .018);
    }

    static void Trolley(Stage stage, double at) => stage.Stand(at, .2, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.7, -.36, 1.4, .12, inks.Indoors(Color("#8A5C3C")));
        // Centre -.13 and radius .13 put the wheels exactly on the floor.
        foreach (var x in (double[])[-.5, .5]) c.Oval(x, -.13, .14, .13, inks.Ink);
        c.Shape($"M-.56,-.36Q-.62,-.8 -.5,-1.0Q0,-1.16 .5,-1.0Q.62,-.8 .56,-.36z", inks.Indoors(Color("#F0DDB4")));
        c.Shape($"M-.1,-1.04Q.04,-.9 -.02,-.7L.08,-.5L.14,-.72Q.18,-.9 .12,-1.04z", inks.Indoors(Color("#FFFBF0")));
    });
}
