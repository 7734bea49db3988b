/*
 * Paints the yard behind the house from the sky forward: fence, two walls, iron stair, door,
 * seats, bins and cat. Wall serves both sides and takes its windows and bare patches as lists of
 * positions in fractions of the stage. Stair, Door, Bin and Cat draw around an origin on their own
 * ground line, and Scenery sets their place and size. The order matters where things touch: the
 * walls hide the fence's ends, and the cat needs its bin beneath it.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Behind the Lao: an iron stair for fires, a lamp for arguments, and two crates for the five who smoke.</summary>
public static class LaoYard
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 491, disc: .355);
        stage.FarRoofs(seed: 492, tall: 1.9, from: .2, to: .55);
        stage.Mist(.7);
        // Runs from .17 to .50 and so passes behind both walls, which begin and end at .235 and
        // .475. They have to be painted after it.
        Fence(stage, .17, .50);
        Wall(stage, .0, .235, Color("#8E9A94"), [.05, .12, .19], [(.005, .50), (.20, .30)], 493);
        Wall(stage, .475, 1, Color("#B08A70"), [.90, .96], [(.49, .22), (.665, .78), (.715, .16), (.845, .42), (.97, .30)], 494);
        stage.Stand(.60, 1, c => Stair(c, inks));
        stage.Stand(.785, 1, c => Door(c, inks));
        foreach (var (at, paint) in (ReadOnlySpan<(double, SKColor)>)[(.862, Color("#3F7A8C")), (.918, Color("#D8963C"))]) stage.Stand(at, .30, c => Lao.Crate(c, inks, paint));
        // Stands midway between the two seats at .862 and .918.
        stage.Stand(.890, .05, c =>
        {
            c.Shape($"M-.7,-1.1H.7L.55,0H-.55z", inks.Outdoors(Color("#C8CEC6")));
            c.Outline($"M.1,-1.1L.5,-1.5", Inks.Paper, .16);
            c.Outline($"M.56,-1.8q-.3,-.9 0,-1.8t0,-1.8", Inks.Paper.Alpha(.5), .12);
        });
        (double At, SKColor Paint, bool Open)[] bins = [(.045, Color("#3F7460"), false), (.125, Color("#3F7460"), true), (.405, Color("#5A6A78"), false)];
        foreach (var (at, paint, open) in bins) stage.Stand(at, .42, c => Bin(c, inks, paint, open));
        // Sits on the third bin, which must stay closed and at the same .405. That lid tops out at
        // .98 * .42 = .41, so the paws sink in slightly and do not float.
        stage.Stand(.405, .22, c => Cat(c, inks), above: .405);
    }

    /// <summary>Plaster that has let go here and there, with a few windows that would rather not look.</summary>
    static void Wall(Stage stage, double from, double to, SKColor plaster, double[] windows, (double X, double Y)[] patches, int seed)
    {
        var (inks, random) = (stage.Inks, new Random(seed));
        var wall = inks.Outdoors(plaster);
        stage.Fade(from, to, 0, 1, wall, Mix(wall, inks.Ink, .25));
        foreach (var (x, y) in patches)
        {
            for (var row = 0; row < 3; row++)
            {
                for (var brick = 0; brick < 2 + row % 2; brick++)
                {
                    // Odd rows hold three bricks instead of two and start half a brick further
                    // left, so a patch has ragged sides. The .001 between bricks shows plaster.
                    var left = x + (brick - row % 2 * .5) * .0125;
                    stage.Block(left, left + .0115, y + row * .045, y + row * .045 + .036, Mix(inks.Outdoors(Color("#A85C40")), wall, .35));
                }
            }
        }
        foreach (var at in windows)
        {
            // One draw per window from a fixed seed, so each window keeps its own threshold: a
            // rising Lit adds windows and puts none out. At Lit 0 no window is lit; at 1 each has
            // a chance of .8.
            var lit = random.NextDouble() < inks.Lit * .8;
            stage.Block(at - .017, at + .017, .58, .90, Mix(wall, inks.Shine, inks.ByLight(.3, .12)));
            stage.Block(at - .013, at + .013, .61, .87, lit ? inks.Lamp : inks.Pane);
            // The bars go over the glass, whichever colour it got.
            stage.Block(at - .001, at + .001, .61, .87, Mix(wall, inks.Ink, .3));
            stage.Block(at - .013, at + .013, .77, .785, Mix(wall, inks.Ink, .3));
        }
        foreach (var edge in (double[])[from, to - .005]) stage.Block(edge, edge + .005, 0, 1, Mix(wall, inks.Ink, .35));
    }

    static void Fence(Stage stage, double from, double to)
    {
        var wood = stage.Inks.Outdoors(Color("#8A6A4E"));
        // The tops repeat every four boards, at .36, .372, .384 and .396, and every third board is
        // darker. Together the pattern returns only after twelve.
        for (var (x, i) = (from, 0); x < to; x += .0105, i++) stage.Block(x, x + .0095, 0, .36 + i * 5 % 4 * .012, i % 3 == 0 ? Mix(wood, stage.Inks.Ink, .2) : wood);
        stage.Block(from, to, .27, .29, Mix(wood, stage.Inks.Ink, .4));
    }

    static void Stair(SKCanvas c, Inks inks)
    {
        var iron = inks.ByLight(inks.Ink, Mix(inks.Ink, inks.Back, .25));
        // Each flight climbs .50. The second starts at .42, where the first ended, and runs back
        // the other way.
        foreach (var (low, left, right) in (ReadOnlySpan<(double, double, double)>)[(0, -.46, .42), (.50, .42, -.46)])
        {
            c.Line(left, -low, right, -low - .50, iron, .03);
            c.Line(left, -low - .17, right, -low - .67, iron, .016);
            for (var step = 1; step < 10; step++)
            {
                // Places the tread on the slanting beam: step 5 of the first flight is at x -.02,
                // y -.25.
                var (x, y) = (left + (right - left) * step / 10, -low - .05 * step);
                c.Rectangle(x - .05, y - .008, .10, .016, iron);
                // The handrail runs .17 above the beam all the way, so a post of that length ends
                // exactly on it.
                if (step % 2 == 1) c.Line(x, y, x, y - .17, iron, .01);
            }
        }
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(.34, -.50), (-.72, -1.0)])
        {
            c.Rectangle(x, y, .36, .03, iron);
            c.Rectangle(x, y - .17, .36, .016, iron);
            // Five posts, the last at .35. The limit of .37 leaves room for rounding, so that one
            // is not lost.
            for (var post = x; post < x + .37; post += .0875) c.Rectangle(post, y - .17, .01, .17, iron);
        }
        c.Line(.68, -.48, .52, -.30, iron, .016);
    }

    static void Door(SKCanvas c, Inks inks)
    {
        var steel = inks.Outdoors(Color("#4F8A7C"));
        c.Rectangle(-.20, -.60, .40, .60, Mix(steel, inks.Ink, .6));
        c.Rectangle(-.17, -.57, .34, .57, steel);
        foreach (var y in (double[])[-.52, -.27]) c.Rectangle(-.13, y, .26, .20, Mix(steel, inks.Ink, .2));
        c.Rectangle(.10, -.31, .03, .08, Inks.Ochre);
        c.Rectangle(-.24, -.025, .48, .025, Mix(inks.Ink, inks.Back, .5));
        c.Outline($"M-.0,-.86H.10V-.80", inks.Ink, .02);
        c.Shape($"M-.02,-.72C.0,-.82 .20,-.82 .22,-.72z", inks.Ink);
        c.Oval(.10, -.71, .065, .03, inks.ByLight(Inks.Paper, inks.Shine));
        // Comes last to fall on door and lamp alike, and its strength grows with Dark.
        c.Glow(.10, -.66, 1.0, .85, inks.Lamp, .75 * inks.Dark);
    }

    static void Bin(SKCanvas c, Inks inks, SKColor paint, bool open)
    {
        var metal = inks.Outdoors(paint);
        foreach (var x in (double[])[-.36, .36]) c.Oval(x, -.06, .07, .07, inks.Ink);
        c.Shape($"M-.50,-.84H.50L.44,-.08H-.44z", metal);
        // The ribs lean inwards towards the foot, as the sides do.
        foreach (var x in (double[])[-.26, 0, .26]) c.Line(x, -.76, x * .9, -.16, Mix(metal, inks.Ink, .35), .035);
        if (open)
        {
            c.Oval(-.16, -.88, .22, .16, inks.Ink);
            c.Oval(.18, -.86, .2, .14, Mix(inks.Ink, inks.Back, .4));
            c.Outline($"M.1,-.94Q.24,-1.16 .34,-.98M-.04,-.94Q.04,-1.2 .14,-1.14", inks.Outdoors(Color("#F8E4A8")), .03);
            c.Shape($"M.46,-.84L.62,-1.5L.70,-1.48L.54,-.82z", Mix(metal, inks.Ink, .2));
        }
        else c.Shape($"M-.56,-.84Q-.5,-.98 0,-.98T.56,-.84z", Mix(metal, inks.Ink, .25));
        // The rim follows both cases, since it crosses the lid and the rubbish alike.
        c.Rectangle(-.54, -.86, 1.08, .06, Mix(metal, inks.Shine, .15));
    }

    /// <summary>The only one here who is paid in fish.</summary>
    static void Cat(SKCanvas c, Inks inks)
    {
        // The tail hangs below the origin, down the front of the bin, and the body painted next
        // covers its root.
        c.Outline($"M-.24,-.05C-.6,-.02 -.62,.24 -.5,.34", inks.Ink, .08);
        c.Shape($"M-.3,0C-.36,-.4 -.1,-.56 .04,-.6L.02,-.92L.12,-.82H.24L.34,-.92V-.66C.36,-.54 .28,-.5 .24,-.46C.3,-.3 .28,-.1 .28,0z", inks.Ink);
        foreach (var x in (double[])[.13, .24]) c.Oval(x, -.7, .028, .03, inks.ByLight(Inks.Ochre, inks.Shine));
    }
}
