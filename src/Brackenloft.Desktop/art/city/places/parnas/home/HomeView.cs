using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What the flat on the fourteenth floor looks out on: two chimneys, two cranes, a city that isn't finished, and behind it the gulf.</summary>
public static class HomeView
{
    const double Horizon = -.40, Storey = .044;

    /// <summary>
    /// The view for a window of any size; a square one still shows a chimney and a crane.
    /// The kite on the crane is the one red thing of a room that has this window.
    /// </summary>
    /// <param name="middle">Where the chimneys stand, as a share of the window's width.</param>
    public static void Scenery(Stage stage, double middle = .5)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 601, disc: middle - .16);
        stage.Stand(middle, 1, c =>
        {
            Gulf(c, inks);
            FarBlocks(c, inks);
            c.At(.195, 0, .93, boilerHouse => NewDistrict.StripedChimneys(boilerHouse, inks));
            Crane(c, inks, -.53, .86, 1, NewDistrict.Kite);
            Crane(c, inks, 1.72, .92, -1);
            Block(c, inks, -.62, 10, 12, 0, bare: 9);
            Block(c, inks, 1.36, 14, 13, 2, bare: 10);
            Block(c, inks, -1.42, 14, 18, 0);
            Block(c, inks, -2.62, 12, 14, 1);
            Block(c, inks, .50, 15, 16, 4);
            Block(c, inks, 2.12, 13, 18, 3);
            Block(c, inks, 2.86, 16, 13, 1);
            Block(c, inks, 4.05, 14, 17, 0);
            LowHouses(c, inks);
        });
    }

    static void Gulf(SKCanvas c, Inks inks)
    {
        c.Rectangle(-7, Horizon, 14, -Horizon, Mix(inks.Back, inks.SkyTop, .35));
        c.Rectangle(-7, Horizon, 14, .008, inks.Shine.Alpha(.7));
        for (var i = 0; i < 26; i++) c.Rectangle(-4.2 + i * 5 % 26 * .1, Horizon + .022 + i % 4 * .026, .07 + i % 3 * .05, .006, inks.Shine.Alpha(.4));
        Ferry(c, inks, -1.96);
    }

    /// <summary>It goes to places where the flats are finished.</summary>
    static void Ferry(SKCanvas c, Inks inks, double x)
    {
        var white = Mix(Inks.Paper, inks.Back, .1 + .4 * inks.Dark);
        c.Shape($"M{x},{Horizon + .008}h.34l-.04,.04h-.27z", inks.Ink);
        c.Rectangle(x + .05, Horizon - .03, .22, .04, white);
        c.Rectangle(x + .09, Horizon - .055, .13, .026, white);
        c.Rectangle(x + .07, Horizon - .015, .18, .01, inks.ByLight(inks.Pane, inks.Lamp));
        c.Shape($"M{x + .13},{Horizon - .055}l.008,-.04h.035l.008,.04z", inks.Ink);
    }

    static void FarBlocks(SKCanvas c, Inks inks)
    {
        var random = new Random(607);
        for (var x = -1.5; x < 6; x += .05 + random.NextDouble() * .12)
        {
            var (wide, high) = (.06 + random.NextDouble() * .12, .03 + random.NextDouble() * .13);
            c.Rectangle(x, Horizon - high, wide, high + .1, Mix(inks.Far, inks.Horizon, .12 * random.Next(3)));
        }
        c.FadeDown(-7, Horizon - .12, 14, .24, (0, inks.Horizon.Alpha(0)), (1, inks.Horizon.Alpha(.45)));
    }

    static void Crane(SKCanvas c, Inks inks, double x, double tall, int side, Action<SKCanvas>? load = null)
    {
        c.Save();
        c.Translate((float)x, 0);
        c.Scale((float)tall * side, (float)tall);
        NewDistrict.TowerCrane(c, inks, Mix(Inks.Ochre, inks.Ink, .08 + .5 * inks.Dark), reach: .62, rope: .06, load);
        c.Restore();
    }

    static void Block(SKCanvas c, Inks inks, double x, int width, int floors, int paint, int bare = 0) =>
        c.At(x, 0, Storey, block => (Distant(NewDistrict.PaintedSlab(inks, width, floors, paint, 602 + width * floors), inks) with { Bare = bare }).Draw(block, inks));

    static Slab Distant(Slab slab, Inks inks) => slab with { Wall = Mix(slab.Wall, inks.Back, .3), Trim = Mix(slab.Trim, inks.Back, .4) };

    /// <summary>Old houses of nine storeys, from above.</summary>
    static void LowHouses(SKCanvas c, Inks inks)
    {
        var random = new Random(608);
        for (var (x, i) = (-6.4, 0); x < 6; i++)
        {
            var (width, floors) = (random.Next(10, 17), 3 + i % 3);
            var (wide, high) = (width * Storey, floors * Storey);
            var wall = Mix(inks.Walls[2 + i * 3 % 4], inks.Back, .2);
            var roof = Mix(inks.Street, inks.Back, i % 2 * .5);
            c.At(x, 0, Storey, house => new Slab(width, floors, wall, wall, 610 + i).Draw(house, inks));
            c.Shape($"M{x},{-high}l.05,-.055h{wide - .02}l-.03,.055z", roof);
            foreach (var vent in (double[])[.2, .5, .74]) c.Rectangle(x + wide * vent, -high - .06, .03, .04, Mix(roof, inks.Ink, .5));
            x += wide + .06;
        }
    }
}
