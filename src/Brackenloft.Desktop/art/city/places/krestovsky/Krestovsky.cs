/*
 * Paints a riverside view from back to front: sky and treetops, two villas, the hedges that hide
 * their feet, gates, a hotel, then the embankment and the boats. What stands on land uses bank, a
 * copy of the stage whose ground line is raised by Quay, and what floats uses the stage itself;
 * the embankment fills the strip between. Scenery calls the private painters, which work in units
 * of their own height with y negative upwards. Ground lays the water separately.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The island of the rich, from the water: hedges, gates without names, covered boats, and a hotel with most of a dolphin.</summary>
public static class Krestovsky
{
    const double Quay = .09;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        // Embankment builds its wall to the same Quay. Both must read the one constant, or the
        // houses would float above the wall or sink behind it.
        var bank = stage with { Ground = stage.Up(Quay) };
        stage.Heaven(seed: 201, disc: .565);
        bank.TreeTops(-.02, 1, .62, seed: 202);
        stage.Mist(.5, .4);
        Villa(bank, .250, inks.Walls[3], somebody: 0);
        Villa(bank, .450, inks.Walls[5], somebody: 2);
        bank.MetroPavilion(.086, MetroLine.Purple);
        // Hedges come after the villas, whose walls are drawn right down to the ground. The gaps
        // belong to the gates: one hedge ends at .302, the next begins at .354, and the gate
        // stands midway at .328.
        bank.Hedge(.174, .302, .41, 203);
        bank.Hedge(.354, .517, .41, 204);
        bank.Hedge(.569, .655, .41, 205);
        bank.Hedge(.918, 1.02, .41, 206);
        Gate(bank, .328);
        Gate(bank, .543);
        DolphinHotel.Front(bank, .80, stage.Level());
        Embankment(stage);
        if (inks.IsDay)
        {
            Jogger(bank, .395, late: false);
            Jogger(bank, .425, late: true);
            bank.Umbrella(.676, .31, Inks.Ochre);
        }
        Boats.Yacht(stage, .225, .92, Color("#2E5E7A"));
        Boats.Launch(stage, .487, .20);
        Boats.Dinghy(stage, .352, .12);
        Boats.Yacht(stage, .632, .80, Color("#8A5A3C"), mirrored: true);
    }

    public static void Ground(Floor floor) => floor.Water(seed: 207, floor.Inks.ByLight(Color("#5F8A78"), Color("#16303A")));

    /// <summary>All that a hedge lets one see of a house.</summary>
    static void Villa(Stage stage, double at, SKColor wall, int somebody) => stage.Stand(at, .56, c =>
    {
        var inks = stage.Inks;
        var (trim, shade) = (Mix(wall, inks.Shine, inks.ByLight(.45, .15)), Mix(wall, inks.Ink, .35));
        c.Rectangle(.22, -1.52, .11, .34, shade);
        c.Rectangle(.20, -1.54, .15, .04, trim);
        c.Shape($"M-.66,-1.02L-.42,-1.38H.42L.66,-1.02z", Mix(inks.Ink, inks.Back, .35));
        c.Rectangle(-.56, -1.02, 1.12, 1.02, wall);
        c.Rectangle(-.62, -1.05, 1.24, .05, trim);
        // The pane with index somebody is lit once day is over: 2 picks the third, at -.44 + 2 ×
        // .25 = .06. An index outside 0 to 3 lights none.
        for (var i = 0; i < 4; i++)
        {
            var x = -.44 + i * .25;
            c.Rectangle(x - .02, -.95, .17, .4, trim);
            c.Rectangle(x, -.93, .13, .38, i == somebody && !inks.IsDay ? inks.Lamp : inks.Pane);
            c.Rectangle(x + .057, -.93, .016, .38, trim);
        }
    });

    static void Gate(Stage stage, double at) => stage.Stand(at, .46, c =>
    {
        var inks = stage.Inks;
        var stone = inks.ByLight(Color("#E4DAC2"), Color("#4C5666"));
        c.Fade(Box(-.28, -.8, .56, .8), new SKPoint(0, 1), SKBlendMode.SrcOver, (0, inks.Leaf(.5).Alpha(.0)), (1, inks.Leaf(.2).Alpha(.7)));
        for (var i = 0; i <= 8; i++)
        {
            // The bars arch towards the middle: i = 4 gives .94, and both ends give .94 - 4 × .035
            // = .80.
            var (x, high) = (-.28 + i * .07, .94 - Math.Abs(i - 4) * .035);
            c.Rectangle(x - .008, -high, .016, high, inks.Ink);
            c.Shape($"M{x - .022},{-high}L{x},{-high - .06}L{x + .022},{-high}z", inks.Ink);
        }
        c.Rectangle(-.28, -.16, .56, .025, inks.Ink);
        c.Rectangle(-.28, -.72, .56, .025, inks.Ink);
        c.Rectangle(-.015, -.94, .03, .94, inks.Ink);
        foreach (var x in (double[])[-.34, .34])
        {
            c.Rectangle(x - .065, -.98, .13, .98, stone);
            c.Rectangle(x + .02, -.98, .045, .98, Mix(stone, inks.Ink, .25));
            c.Rectangle(x - .085, -1.02, .17, .05, stone);
            c.Oval(x, -1.08, .06, .06, stone);
        }
    });

    static void Jogger(Stage stage, double at, bool late) => stage.Stand(at, .31, c => Treadmills.Runner(c, stage.Inks.Ink, late));

    static void Embankment(Stage stage) => stage.Stand(0, Quay, c =>
    {
        var inks = stage.Inks;
        var planks = inks.ByLight(Color("#B9A684"), Color("#343C48"));
        // One unit here is Ground × Quay pixels, so dividing the width by that gives the length in
        // the units the loops count in. The last plank may run past the edge.
        var length = stage.Width / (stage.Ground * Quay);
        c.Rectangle(0, -1, length, 1, Mix(planks, inks.Ink, .5));
        for (var x = .0; x < length; x += .62) c.Rectangle(x, -.78, .5, .78, Mix(planks, inks.Ink, .22));
        c.Rectangle(0, -1, length, .26, planks);
        c.Rectangle(0, -1, length, .08, Mix(planks, inks.Shine, inks.ByLight(.5, .15)));
        for (var x = 1.6; x < length; x += 4.1) c.Shape($"M{x},-1v-.32h-.08v-.14h.44v.14h-.08v.32z", inks.Ink);
    });
}
