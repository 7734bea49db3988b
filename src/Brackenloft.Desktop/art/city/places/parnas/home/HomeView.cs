using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What the flat on the fourteenth floor looks out on: two chimneys, two cranes, a city that isn't finished, and behind it the gulf.</summary>
public static class HomeView
{
    const double Horizon = -.40;

    /// <summary>
    /// The view for a window of any size; a square one still shows a chimney and a crane.
    /// The stripes of the chimneys are the one red thing of a room that has this window.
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
            Chimney(c, inks, .12, .93);
            Chimney(c, inks, .27, .84);
            TowerCrane(c, inks, -.37, .86, reach: .52);
            TowerCrane(c, inks, 1.72, .92, reach: -.62);
            Skeleton(c, inks, -.62, .44, .50);
            Skeleton(c, inks, 1.36, .60, .56);
            Block(c, inks, -1.42, .62, .78, inks.Walls[3], 602);
            Block(c, inks, -2.62, .50, .60, inks.Walls[4], 603);
            Block(c, inks, .50, .66, .70, inks.Walls[4], 604);
            Block(c, inks, 2.12, .56, .80, inks.Walls[3], 605);
            Block(c, inks, 2.86, .70, .58, inks.Walls[2], 606);
            LowHouses(c, inks);
        });
    }

    static void Gulf(SKCanvas c, Inks inks)
    {
        c.Rectangle(-5, Horizon, 10, -Horizon, inks.Back);
        c.Rectangle(-5, Horizon, 10, .05, Mix(inks.Horizon, inks.Far, .35));
        c.Rectangle(-5, Horizon, 10, .008, inks.Shine.Alpha(.7));
    }

    static void FarBlocks(SKCanvas c, Inks inks)
    {
        var random = new Random(607);
        for (var x = -1.9; x < 4; x += .05 + random.NextDouble() * .12)
        {
            var (wide, high) = (.06 + random.NextDouble() * .12, .03 + random.NextDouble() * .13);
            c.Rectangle(x, Horizon - high, wide, high + .1, Mix(inks.Far, inks.Horizon, .12 * random.Next(3)));
        }
        c.FadeDown(-5, Horizon - .12, 10, .24, (0, inks.Horizon.Alpha(0)), (1, inks.Horizon.Alpha(.45)));
    }

    /// <summary>It keeps the district warm. Its lamps are for pilots who have lost their way.</summary>
    static void Chimney(SKCanvas c, Inks inks, double x, double high)
    {
        const int Rings = 7;
        var (red, white) = (Mix(Inks.Red, inks.Ink, .45 * inks.Dark), Mix(Inks.Paper, inks.Ink, .45 * inks.Dark));
        c.Outline($"M{x},{-high - .02}q.03,-.05 .1,-.04t.13,-.03t.2,-.01", inks.Shine.Alpha(inks.ByLight(.6, .22)), .045);
        c.Shape($"M{x - .03},{-high * .5}h.06L{x + .044},0h-.088z", Mix(white, inks.Back, .5));
        double Half(double y) => .024 + .016 * (1 - y / high);
        for (var ring = 0; ring < Rings; ring++)
        {
            var (top, foot) = (high - ring * .085, high - (ring + 1) * .085);
            c.Shape($"M{x - Half(top)},{-top}H{x + Half(top)}L{x + Half(foot)},{-foot}H{x - Half(foot)}z", ring % 2 == 0 ? red : white);
        }
        c.Rectangle(x + .008, -high, .022, Rings * .085, inks.Ink.Alpha(.16));
        c.Rectangle(x - .03, -high, .06, .014, inks.Ink);
        foreach (var y in (double[])[high - .02, high - .26])
        {
            c.Oval(x, -y, .007, .007, Color("#FF7A5C", inks.Dark));
            c.Glow(x, -y, .09, .09, Color("#FF5A3C"), .7 * inks.Dark);
        }
    }

    static void TowerCrane(SKCanvas c, Inks inks, double x, double high, double reach)
    {
        var steel = Mix(Inks.Ochre, inks.Ink, .08 + .5 * inks.Dark);
        var side = Math.Sign(reach);
        c.Line(x - .012, 0, x - .012, -high, steel, .007);
        c.Line(x + .012, 0, x + .012, -high, steel, .007);
        for (var y = .3; y < high - .02; y += .03) c.Line(x - .012, -y, x + .012, -y - .03, steel, .005);
        c.Rectangle(x - side * .18, -high, reach + side * .18, .012, steel);
        c.Rectangle(x - side * .18, -high, side * .07, .05, inks.Ink);
        c.Outline($"M{x - side * .16},{-high}L{x},{-high - .09}L{x + reach * .75},{-high}", steel, .005);
        c.Line(x, -high, x, -high - .09, steel, .012);
        c.Rectangle(x + side * .016, -high + .012, side * .035, .035, inks.ByLight(steel, inks.Pane));
        c.Line(x + reach * .66, -high, x + reach * .66, -high + .17, inks.Ink, .004);
        c.Rectangle(x + reach * .66 - .035, -high + .17, .07, .018, inks.Ink);
    }

    /// <summary>Floors and pillars; the flats in it are all sold.</summary>
    static void Skeleton(SKCanvas c, Inks inks, double x, double wide, double high)
    {
        var concrete = Mix(inks.Walls[4], inks.Back, .4);
        c.Rectangle(x, -high, wide, high, Mix(inks.Pane, inks.Back, .35));
        for (var y = 0.0; y < high + .01; y += .05) c.Rectangle(x - .012, -high + y, wide + .024, .014, concrete);
        for (var post = 0.0; post < wide; post += .088) c.Rectangle(x + post, -high - .03, .016, high, concrete);
    }

    // The same people are awake behind the same windows at every hour.
    static void Block(SKCanvas c, Inks inks, double x, double wide, double high, SKColor wall, int seed)
    {
        const double Storey = .044, Bay = .046;
        var random = new Random(seed);
        wall = Mix(wall, inks.Back, .2);
        c.Rectangle(x, -high, wide, high, wall);
        c.Rectangle(x + wide * .82, -high, wide * .18, high, Mix(wall, inks.Ink, .3));
        c.Rectangle(x - .006, -high - .006, wide + .012, .014, Mix(wall, inks.Ink, .45));
        c.Rectangle(x + wide * .2, -high - .035, wide * .14, .035, Mix(wall, inks.Ink, .3));
        for (var y = -high + .024; y < 0; y += Storey)
        {
            for (var bay = x + .022; bay < x + wide * .82 - .03; bay += Bay)
            {
                var lit = random.NextDouble() < inks.Lit * .8;
                var glow = random.Next(3) * .25;
                c.Rectangle(bay, y, .027, .024, lit ? Mix(inks.Lamp, inks.Shine, glow) : Mix(inks.Pane, inks.SkyMiddle, glow * .6));
            }
        }
    }

    /// <summary>Old houses of nine storeys, from above.</summary>
    static void LowHouses(SKCanvas c, Inks inks)
    {
        var random = new Random(608);
        for (var (x, i) = (-3.9, 0); x < 4; i++)
        {
            var (wide, high) = (.44 + random.NextDouble() * .3, .13 + i % 3 * .05);
            var roof = Mix(inks.Street, inks.Back, i % 2 * .5);
            Block(c, inks, x, wide, high, inks.Walls[2 + i * 3 % 4], 610 + i);
            c.Shape($"M{x},{-high}l.05,-.055h{wide - .02}l-.03,.055z", roof);
            foreach (var vent in (double[])[.2, .5, .74]) c.Rectangle(x + wide * vent, -high - .06, .03, .04, Mix(roof, inks.Ink, .5));
            x += wide + .06;
        }
    }
}
