/*
 * Paints a shop hall from left to right: a perfume counter, three arched shops, a flower stand and
 * the doors. Scenery sets the shares of the width and the order: wall and built-in parts first,
 * then the columns in the gaps between them, then clock, flowers and people in front. Arcade draws
 * inside the nested stage that Niche hands it, where 0 to 1 spans one shop. Perfumery hands Flacon
 * to Shelf as the painter of single bottles.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Battery's ground floor: perfume at one end, flowers at the other, and between them a clock for people who wait.</summary>
public static class GroundFloor
{
    static readonly SKColor Rose = Color("#E0A79C"), Cream = Color("#F6E8D6");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Rose);
        Arcade(stage, .315, .665, 3);
        Perfumery(stage, .02, .275);
        Doors(stage, .815, .985);
        foreach (var at in (double[])[.295, .685, .80]) stage.Column(at, .13, Cream, Color("#8A5A5E"));
        BigClock(stage, .49);
        Flowers(stage, .742);
        stage.Person(.352, .50);
        stage.Traveller(.60, .50, mirrored: true);
        // Whatever follows this line appears by day alone.
        if (!inks.IsDay) return;
        stage.Scarf(.655, .48, Inks.Ochre);
    }

    /// <summary>Shops under round arches.</summary>
    static void Arcade(Stage stage, double from, double to, int count)
    {
        var inks = stage.Inks;
        var step = (to - from) / count;
        for (var i = 0; i < count; i++)
        {
            // A for loop has one i for all its turns, and the lambda below captures what it uses.
            // The copy keeps the right number even if the lambda runs after i has moved on.
            var shown = i;
            stage.Niche(from + (i + .06) * step, from + (i + .94) * step, 0, .82, stage.Ground * .34, Cream, .035, shop =>
            {
                shop.Fade(0, 1, 0, 1, Mix(inks.Lamp, inks.Shine, .25), Mix(inks.Lamp, inks.Shine, .75));
                // The windows at .24 take displays 0, 1, 2 across three arches and those at .76
                // take 3, 4, 5, so none repeats while All holds six or more. With fewer, the
                // remainder wraps round.
                foreach (var (at, turn) in (ReadOnlySpan<(double, int)>)[(.24, 0), (.76, 3)])
                {
                    shop.Stand(at, .62, c =>
                    {
                        c.Rectangle(-.24, -.12, .48, .12, inks.Indoors(Color("#8A5A5E")));
                        c.At(0, -.12, 1, window => Displays.All[(shown + turn) % Displays.All.Count](window, inks.Indoors(Color("#7A4A62"))));
                    });
                }
                shop.Block(.49, .51, 0, 1, inks.Indoors(Cream));
            });
        }
    }

    static void Perfumery(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        stage.Shelf(from, to, .30, .93, 2, Color("#6E3A5A"), 321, Flacon, light: .45);
        stage.Person((from + to) / 2 - .02, .60, details: c => c.Shape($"M-.1,-.72H.12L.09,-.4H-.08z", inks.Indoors(Color("#E9C9D4"))));
        // Painted after the shopkeeper, so the counter stands in front of her.
        stage.Counter(from, to, .27, Color("#8A4A6C"), Cream);
        // The big bottle stands at .305, the counter's .27 plus .035, the same step SecurityRoom
        // allows above its desk. A change to the counter's height must move it too.
        stage.Stand(to - .04, .52, c =>
        {
            var glass = inks.Indoors(Color("#E58FA6"));
            c.RoundRectangle(-.32, -.66, .64, .66, .1, glass);
            c.RoundRectangle(-.25, -.42, .5, .36, .06, Mix(glass, Inks.Ochre, .55));
            c.Rectangle(-.24, -.62, .06, .54, inks.Shine.Alpha(.6));
            c.Rectangle(-.1, -.76, .2, .1, Inks.Ochre);
            c.Oval(0, -.86, .14, .12, inks.Indoors(Cream));
        }, above: .305);
    }

    static double Flacon(SKCanvas c, Random random, Inks inks)
    {
        string[] glasses = ["#E58FA6", "#8FC9C4", "#E9B45C", "#B79AD0", "#F2DCC0"];
        // Two draws per bottle, colour and then shape. Swapping them or adding one changes this
        // bottle and those after it for a given seed.
        var glass = inks.Indoors(Color(glasses[random.Next(glasses.Length)]));
        switch (random.Next(3))
        {
            case 0: c.Oval(.17, -.2, .17, .2, glass); break;
            case 1: c.RoundRectangle(.02, -.42, .3, .42, .04, glass); break;
            default: c.Shape($"M0,0L.1,-.44H.24L.34,0z", glass); break;
        }
        // Neck, stopper and shine are common to the three bodies, so a new body must also be
        // centred on x .17.
        c.Rectangle(.12, -.52, .1, .14, inks.Indoors(Inks.Ochre));
        c.Oval(.17, -.58, .08, .08, glass);
        c.Rectangle(.09, -.3, .035, .2, SKColors.White.Alpha(.5));
        // The bodies are at most .34 wide, so the .44 handed back to Shelf leaves .10 over.
        return .44;
    }

    /// <summary>Everybody meets under it, and everybody is late.</summary>
    static void BigClock(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, 1, c =>
        {
            foreach (var x in (double[])[-.14, .14]) c.Line(x, -1, x, -.86, Inks.Ochre, .018);
            c.Shape($"M-.36,-.88Q0,-1.04 .36,-.88z", inks.Indoors(Inks.Copper));
            foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * .3},-.86C{side * .52},-.8 {side * .5},-.5 {side * .24},-.4", inks.Indoors(Inks.Copper), .04);
            c.Shape($"M-.14,-.36H.14L0,-.24z", inks.Indoors(Inks.Copper));
        });
        // The clock face goes over the copper frame. It gets no rod, as the two ochre lines above
        // already hang it.
        stage.Clock(at, above: .63, radius: .285, rod: false);
    }

    static void Flowers(Stage stage, double at) => stage.Stand(at, .84, c =>
    {
        var inks = stage.Inks;
        SKColor[] petals = [Color("#F2C14E"), Color("#F4EDE0"), Color("#D86A86"), Color("#9A7AC0"), Color("#E98A5A")];
        // The highest tier comes first, with its foot at -.4, so the lower ones are painted in
        // front of it.
        for (var step = 2; step >= 0; step--)
        {
            var foot = -step * .2;
            c.Rectangle(-.36, foot - .04, .72, step * .2 + .04, inks.Indoors(Color("#7A5640")));
            for (var i = 0; i < 4; i++)
            {
                // Shifting by step * 2 keeps the tiers from lining up: from the top they start
                // with petals 4, 2 and 0.
                var (x, petal) = (-.27 + i * .18, inks.Indoors(petals[(i + step * 2) % petals.Length]));
                // stem * stem % 3 is 0 for the middle stem and 1 for the other four, which stand
                // .02 higher. The next loop repeats the formula so that the heads sit on the
                // stems.
                for (var stem = -2; stem <= 2; stem++) c.Line(x, foot - .12, x + stem * .035, foot - .26 - stem * stem % 3 * .02, inks.Indoors(Color("#3F7A4E")), .014);
                for (var stem = -2; stem <= 2; stem++) c.Oval(x + stem * .035, foot - .27 - stem * stem % 3 * .02, .03, .03, stem % 2 == 0 ? petal : Mix(petal, inks.Ink, .15));
                c.Shape($"M{x - .07},{foot - .15}h.14l-.02,.12h-.1z", inks.Indoors(Color("#A9B8BC")));
            }
        }
        foreach (var x in (double[])[-.4, .38]) c.Rectangle(x, -.92, .025, .92, inks.Ink);
        // The slanted .02 and the level .095 add up to .115, the distance between stripes, so they
        // join without gaps.
        for (var i = 0; i < 8; i++) c.Shape($"M{-.46 + i * .115},-.8v-.1l.02,-.12h.095v.22q-.0575,.07 -.115,0z", i % 2 == 0 ? inks.Indoors(Color("#4F8A6A")) : inks.Indoors(Inks.Paper));
    });

    static void Doors(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        stage.Window(from, to, .02, .90, Color("#6E5560"), Windows.Rooftops, panes: 1);
        var (frame, middle) = (inks.Indoors(Cream), (from + to) / 2);
        stage.Block(middle - .047, middle + .047, .64, .70, frame);
        // side moves the centre of a part, and the half width is taken off and added after it, so
        // left stays below right on both sides. The low panel, .023 give or take .018, runs from
        // .005 to .041 and just fills the space between the posts.
        foreach (var side in (int[])[-1, 1])
        {
            stage.Block(middle + side * .044 - .003, middle + side * .044 + .003, 0, .66, frame);
            stage.Block(middle + side * .003 - .002, middle + side * .003 + .002, 0, .66, frame);
            stage.Block(middle + side * .023 - .018, middle + side * .023 + .018, 0, .09, frame);
            stage.Block(middle + side * .010 - .0018, middle + side * .010 + .0018, .24, .44, Inks.Ochre);
        }
    }
}
