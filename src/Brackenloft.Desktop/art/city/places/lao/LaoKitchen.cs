/*
 * Paints the kitchen from the tiled wall forward: ladles, stove, pots with their steam, noodles on
 * rods, the counter, the chopping block and last the lamps. Two ways of measuring meet here. Calls
 * such as stage.Block take fractions of the stage with heights counted up from the floor, while
 * the painters given to stage.Stand draw around their own origin, where up is negative. Stove and
 * Scenery must agree on the height of the stove and on where its three fires burn.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The kitchen of the Lao: pots one could bathe in, and today's noodles out to dry.</summary>
public static class LaoKitchen
{
    /// <summary>
    /// Stove builds up to this height; Scenery stands the pots on it and measures their steam from
    /// it.
    /// </summary>
    const double StoveTop = .30;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#A8C0A4"));
        stage.Tiles(0, .62, wide: .0125, tall: .078, inks.Indoors(Color("#86A284")));
        stage.Block(0, 1, .615, .64, inks.Indoors(Color("#2F6A5C")));
        Ladles(stage, .395);
        // The fires inside burn at .072, .187 and .305, the same places as the pots below. The two
        // lists are separate, so a pot that moves needs its fire moved too.
        Stove(stage, .012, .365);
        (double At, double Tall, string Metal)[] pots = [(.072, .40, "#C8D2CE"), (.187, .48, "#A8B8BA"), (.305, .38, "#C8D2CE")];
        for (var i = 0; i < pots.Length; i++)
        {
            var (at, tall, metal) = pots[i];
            stage.Stand(at, tall, c => Pot(c, inks, inks.Indoors(Color(metal))), above: StoveTop);
            // Two clouds a pot, .018 to either side. They start at nine tenths of the pot's
            // height, so for the first pot at .30 + .40 * .9 = .66, just under its rim at .70.
            foreach (var side in (int[])[-1, 1]) stage.Stand(at + side * .018, .52, c => Steam.Cloud(c, SKColors.White, 461 + i * 2 + side, .62), above: StoveTop + tall * .9);
        }
        // Before the trough, so the counter stands in front of the rods' posts.
        Washing(stage, .445, .775);
        Trough(stage, .45, .77);
        Block(stage, .885);
        stage.HangingLamps(.84, Color("#2F6A5C"), .835, .935);
    }

    static void Stove(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var clay = inks.Indoors(Color("#A8684A"));
        stage.Fade(from, to, 0, StoveTop, clay, Mix(clay, inks.Ink, .45));
        for (var row = 0; row < 4; row++)
        {
            stage.Block(from, to, row * .07, row * .07 + .007, Mix(clay, inks.Ink, .4));
            // Odd rows start .011 later, half of a .022 brick, which gives the masonry its bond.
            // The fourth row ends at .28, under the rim that is painted from .27 to .30.
            for (var x = from + row % 2 * .011; x < to; x += .022) stage.Block(x, x + .001, row * .07, row * .07 + .07, Mix(clay, inks.Ink, .4));
        }
        stage.Block(from - .004, to + .004, StoveTop - .03, StoveTop, inks.Indoors(Color("#E0D2B4")));
        foreach (var at in (double[])[.072, .187, .305])
        {
            stage.Stand(at, .20, c =>
            {
                c.Arch(-.52, 0, 1.04, .98, inks.Ink, head: .4);
                // Order is the effect: tall orange tongues first, shorter yellow ones over them,
                // the pale core last.
                foreach (var (x, high, color) in (ReadOnlySpan<(double, double, string)>)[(-.24, .56, "#E0682E"), (.2, .60, "#E0682E"), (-.02, .74, "#E0682E"), (-.12, .38, "#FFB545"), (.12, .42, "#FFB545"), (0, .28, "#FFF1D0")])
                {
                    c.Flame(x, 0, .17, high, Color(color));
                }
                c.Glow(0, -.3, 2.2, 1.7, Color("#FF9A4A"), .55);
            });
        }
    }

    static void Pot(SKCanvas c, Inks inks, SKColor metal)
    {
        c.Shape($"M-.56,-.94H.56V-.1Q.54,0 .42,0H-.42Q-.54,0 -.56,-.1z", metal);
        c.Rectangle(.28, -.94, .2, .9, Mix(metal, inks.Ink, .25));
        c.Rectangle(-.46, -.90, .07, .82, Mix(metal, SKColors.White, .5));
        c.RoundRectangle(-.62, -1, 1.24, .1, .05, Mix(metal, SKColors.White, .35));
        // One path serves both handles: side flips the sign of each horizontal move, so the left
        // one goes out to the left and comes back.
        foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * .56},-.72h{side * .12}v.2h{-side * .12}", inks.Ink, .05);
        c.Outline($"M-.44,-.5H.44", Mix(metal, inks.Ink, .25), .02);
    }

    /// <summary>
    /// The origin is the rail, not the floor, so the ladles hang into positive y.
    /// </summary>
    static void Ladles(Stage stage, double at) => stage.Stand(at, .42, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.26, 0, .52, .03, inks.Ink);
        foreach (var (x, size) in (ReadOnlySpan<(double, double)>)[(-.17, .10), (.02, .085), (.18, .07)])
        {
            c.Line(x, .01, x, .62, inks.Indoors(Lao.Bamboo), .03);
            c.Shape($"M{x - size},.58h{size * 2}q0,{size * 1.2} {-size},{size * 1.2}t{-size},{-size * 1.2}z", inks.Indoors(Color("#B8C4C0")));
        }
    }, above: .58 + .30);

    /// <summary>Three rods from wall to wall, as in a yard on a Monday.</summary>
    static void Washing(Stage stage, double from, double to)
    {
        // The fixed seed hangs the same noodles at each repaint. Numbers are drawn in order, one
        // per skein and one per strand, so a change in either count reshuffles what follows.
        var (inks, random) = (stage.Inks, new Random(465));
        var (dough, shade) = (inks.Indoors(Color("#F8E4A8")), inks.Indoors(Color("#D8B874")));
        // The back rod comes first. Its shift of .012 sets its skeins behind the gaps of the front
        // ones, and a shift above zero also marks the row that is painted darker.
        foreach (var (shift, above, fall) in (ReadOnlySpan<(double, double, double)>)[(.012, .955, .30), (0, .90, .42)])
        {
            stage.Block(from - .012, to + .012, above - .012, above + .012, inks.Indoors(Color("#8A5C3C")));
            for (var skein = from + shift + .012; skein < to - .022; skein += .036)
            {
                var length = fall + random.NextDouble() * .09;
                // Nine strands at .0027 make a skein about .024 wide; with a step of .036 that
                // leaves a gap of about .012.
                for (var i = 0; i < 9; i++)
                {
                    var x = skein + i * .0027;
                    var end = above - length + random.NextDouble() * .035;
                    stage.Block(x, x + .0021, end, above + .018, shift > 0 ? Mix(shade, inks.Ink, .25) : i % 3 == 2 ? shade : dough);
                }
            }
        }
        foreach (var at in (double[])[from - .008, to + .002]) stage.Block(at, at + .006, .24, 1, inks.Indoors(Color("#6A4630")));
    }

    static void Trough(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var flour = inks.Indoors(Color("#FBF3E0"));
        stage.Counter(from - .01, to + .01, .24, Color("#4F7A6A"), Color("#D8AC70"));
        // Dough and rolling pin lie at .275, a number of their own that has to follow the
        // counter's .24.
        foreach (var at in (double[])[.50, .535, .57]) stage.Stand(at, .075, c => c.Shape($"M-.8,0C-.8,-1.1 .8,-1.1 .8,0z", flour), above: .275);
        stage.Stand(.69, .06, c =>
        {
            c.Shape($"M-4,0Q-2,-.1 -1.4,-.5H1.4Q2,-.1 4,0z", flour);
            c.RoundRectangle(-2.2, -.96, 4.4, .5, .25, inks.Indoors(Color("#B87A48")));
        }, above: .275);
    }

    /// <summary>The block came with the house, the cleaver came with Ruslan.</summary>
    static void Block(Stage stage, double at) => stage.Stand(at, .62, c =>
    {
        var inks = stage.Inks;
        var (wood, steel) = (inks.Indoors(Color("#B0784A")), inks.Indoors(Color("#D4DEE0")));
        foreach (var x in (double[])[-.36, -.05, .26]) c.Rectangle(x, -.24, .10, .24, Mix(wood, inks.Ink, .5));
        c.Rectangle(-.42, -.56, .84, .36, wood);
        c.Rectangle(.16, -.56, .26, .36, Mix(wood, inks.Ink, .25));
        c.Oval(0, -.56, .42, .09, Mix(wood, inks.Shine, .35));
        // Two half arcs, out by twice the radius and back, close a flat ellipse: ring .25 is .055
        // high, about as flat as the oval of the top.
        foreach (var ring in (double[])[.12, .25]) c.Outline($"M{-ring},-.56a{ring},{ring * .22} 0 0 0 {ring * 2},0a{ring},{ring * .22} 0 0 0 {-ring * 2},0", Mix(wood, inks.Ink, .2), .01);
        foreach (var y in (double[])[-.44, -.28]) c.Rectangle(-.425, y, .85, .022, inks.Ink);
        // The blade's edge is at zero in here, so it meets the wood at -.55 and the whole cleaver
        // tilts as one piece.
        c.At(-.04, -.55, 1, cleaver =>
        {
            cleaver.Shape($"M-.22,0V-.27Q-.2,-.3 -.16,-.3H.27V0z", steel);
            cleaver.Rectangle(-.22, -.045, .49, .045, Mix(steel, SKColors.White, .6));
            cleaver.Oval(-.16, -.24, .022, .022, inks.Ink);
            cleaver.RoundRectangle(.26, -.29, .34, .08, .03, inks.Ink);
        }, turn: -14);
        foreach (var x in (double[])[-.34, -.28]) c.Oval(x, -.57, .045, .025, inks.Indoors(Color("#7FB05A")));
    });
}
