/*
 * Paints the outdoor scene of a half-built district, back to front. Scenery fixes the order: sky,
 * far blocks, mist, cranes and slabs, then the hoarding, the pavilion, birches and people, since
 * whatever is painted later covers what is already there. Places along the ground are shares of
 * the stage width, while the Stand callbacks draw in units of their own height, with y negative
 * upwards from the foot.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The last station in the north. Half of the district is still being built, and whoever lives in the other half asks the way.</summary>
public static class Parnas
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        var steel = inks.Outdoors(Color("#E0A43C"));
        stage.Heaven(seed: 601, disc: .535);
        FarDistrict(stage);
        stage.Mist(.5, .6);
        stage.TowerCrane(.70, .93, steel, mirrored: true, reach: .70, rope: .09, load: NewDistrict.Kite);
        stage.Slab(-.01, .0335, NewDistrict.PaintedSlab(inks, 21, 25, 1, 603));
        stage.Slab(.135, .029, NewDistrict.PaintedSlab(inks, 20, 25, 4, 604));
        stage.Slab(.262, .033, NewDistrict.PaintedSlab(inks, 18, 20, 0, 605) with { Bare = 8 });
        stage.TowerCrane(.385, .98, steel, mirrored: true, reach: .62, rope: .02, load: c => Panel(c, inks));
        stage.HeronBlock(.795);
        PathToTheHangars(stage, .735);
        Hoarding(stage, .595);
        stage.MetroPavilion(.105, MetroLine.Blue);
        foreach (var (at, tall) in (ReadOnlySpan<(double, double)>)[(.225, .42), (.275, .46), (.325, .40), (.41, .45), (.665, .45), (.972, .47)])
        {
            // The position in thousandths picks the side: .225 gives 225, odd, and stays as it is;
            // .41 gives 410, even, and is mirrored. The cast cuts off decimals, so a product just
            // under a whole number would turn the birch round.
            stage.YoungBirch(at, tall, mirrored: (int)(at * 1000) % 2 == 0);
        }
        AskingTheWay(stage, .478);
        if (inks.IsDay) stage.Umbrella(.93, .35, Inks.Copper);
    }

    /// <summary>
    /// Must run before the mist, which then veils these blocks but not the nearer ones.
    /// </summary>
    static void FarDistrict(Stage stage)
    {
        var inks = stage.Inks;
        var stone = Mix(inks.Far, inks.Horizon, .2);
        foreach (var (at, width, high) in (ReadOnlySpan<(double, double, double)>)[(.485, .03, .36), (.60, .04, .46), (.65, .03, .55), (.70, .035, .4), (.955, .05, .6)])
        {
            stage.Block(at, at + width, 0, high, stone);
            // A stripe is .002 wide and starts more than .002 before the right edge, so none
            // sticks out. A block has to be higher than .08, or the stripes from .05 to high - .03
            // have no height left.
            for (var x = at + .003; x < at + width - .002; x += .005) stage.Block(x, x + .002, .05, high - .03, Mix(stone, inks.Back, .35));
        }
        stage.StripedChimneys(.452, .80);
    }

    /// <summary>
    /// Hangs from the origin: the sling legs meet at 0,0 and positive y runs down to the panel.
    /// </summary>
    static void Panel(SKCanvas c, Inks inks)
    {
        c.Outline($"M-.05,.05L0,0L.05,.05", inks.Ink, .005);
        c.Rectangle(-.06, .05, .12, .08, inks.Outdoors(Color("#C9C4B2")));
        c.Rectangle(-.02, .07, .04, .035, inks.Ink);
    }

    /// <summary>The school that will open in 2016.</summary>
    static void Hoarding(Stage stage, double at) => stage.Stand(at, .46, c =>
    {
        var inks = stage.Inks;
        var paper = inks.Outdoors(Color("#DCE6DC"));
        foreach (var x in (double[])[-.6, .54]) c.Rectangle(x, -.9, .06, .9, inks.Ink);
        c.Rectangle(-.72, -1.02, 1.44, .78, inks.Ink);
        c.Rectangle(-.69, -.99, 1.38, .72, paper);
        var (wall, roof) = (inks.Outdoors(Color("#DDA960")), inks.Outdoors(Color("#A87058")));
        c.Rectangle(-.62, -.62, .72, .28, wall);
        c.Shape($"M-.4,-.62L-.26,-.78L-.12,-.62z", roof);
        // The third window is left out because the door stands there: -.57 + 2 * .135 is -.30, the
        // door's own left edge.
        for (var i = 0; i < 5; i++) if (i != 2) c.Rectangle(-.57 + i * .135, -.55, .08, .1, paper);
        c.Rectangle(-.30, -.5, .08, .16, inks.Ink);
        c.Rectangle(-.69, -.34, 1.38, .07, inks.Outdoors(Color("#8FA86A")));
        for (var i = 0; i < 4; i++) c.Digit("2016"[i] - '0', .22 + i * .13, -.72, .2, inks.Ink, .14);
        for (var i = 0; i < 2; i++) c.Rectangle(.16, -.54 + i * .07, i == 0 ? .46 : .3, .03, inks.Ink.Alpha(.5));
        // The ink triangle hides the corner of the paper. The flap after it shares the edge from
        // .56,-.99 to .69,-.79, so the sheet looks peeled.
        c.Shape($"M.69,-.99v.2l-.13,-.2z", inks.Ink);
        c.Shape($"M.56,-.99l.13,.2l-.15,-.03z", Mix(paper, inks.Ink, .25));
    });

    /// <summary>Everybody knows where it goes and nobody has been there.</summary>
    static void PathToTheHangars(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var (grass, clay, iron) = (inks.Outdoors(Color("#8FA066")), inks.Outdoors(Color("#D8C49A")), Mix(inks.Back, inks.Ink, .2));
        foreach (var (x, wide) in (ReadOnlySpan<(double, double)>)[(-.17, .15), (-.01, .19)])
        {
            c.Shape($"M{x},-.1v-.1q{wide / 2},-.12 {wide},0v.1z", iron);
            c.Rectangle(x + wide * .35, -.19, wide * .3, .09, Mix(iron, inks.Ink, .35));
        }
        // Painted after the hangars, so the hill covers their feet.
        c.Shape($"M-.36,0Q-.24,-.13 0,-.13T.375,-.09V0z", grass);
        c.Shape($"M-.12,0C.02,-.03 .16,-.05 .09,-.075S-.03,-.1 .03,-.13H.05C.02,-.105 .16,-.1 .19,-.07S.14,-.02 .12,0z", clay);
        c.Rectangle(.245, -.4, .018, .4, inks.Ink);
        c.Shape($"M.33,-.38H.16L.11,-.335L.16,-.29H.33z", inks.Outdoors(Color("#5F8A9C")));
        for (var i = 0; i < 3; i++) c.Rectangle(.17 + i * .05, -.345, .035, .02, inks.Outdoors(Inks.Paper));
    });

    /// <summary>Both of them are sure.</summary>
    static void AskingTheWay(Stage stage, double at)
    {
        var ink = stage.Inks.Ink;
        // Both arms reach out to x = .32, but only this figure is mirrored, so the two point
        // opposite ways.
        stage.Person(at, .35, mirrored: true, details: c => c.Outline($"M.05,-.7L.32,-.78", ink, .05));
        stage.Person(at + .023, .33, details: c => c.Outline($"M.05,-.7L.32,-.64", ink, .05));
    }
}
