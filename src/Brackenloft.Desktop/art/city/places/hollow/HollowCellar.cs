/*
 * Paints a brick wall with four arched openings and pipes running across it. Scenery pairs each
 * position with a method that fills the opening; Vault builds the ring of bricks and hands that
 * method a smaller Stage covering just the niche. The fillers therefore measure from 0 to 1 within
 * their own opening and must draw on the view they receive. Pipes, gauge and bulbs come
 * afterwards, because they hang in front of the wall.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The cellar: brick vaults older than the house, pipes younger than the wine, and a small iron door with a wheel.</summary>
public static class HollowCellar
{
    static readonly SKColor Brick = Color("#9A6450");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Brick);
        stage.Bricks(Color("#6A4034"), Color("#B47C62"));
        (double At, Action<Stage> Content)[] vaults = [(.125, Barrels), (.375, Depth), (.625, Crates), (.875, IronDoor)];
        foreach (var (at, content) in vaults) Vault(stage, at, content);
        stage.Pipe(0, 1, .955, .07, Color("#5C8A7C"), flanges: 1.1);
        stage.Pipe(0, .76, .865, .045, Color("#C47A42"), flanges: .8);
        // Takes the copper pipe, which ends at .76, down to the floor; its top at .89 overlaps
        // that pipe at .865.
        stage.Riser(.75, .0, .89, .05, Color("#C47A42"));
        stage.Stand(.50, .085, c => Plumbing.Gauge(c, inks, .62), above: .62);
        stage.Riser(.50, .68, .84, .035, Color("#C47A42"));
        foreach (var at in (double[])[.25, .655]) stage.BareBulb(at, .60, always: true);
    }

    /// <summary>An opening under a ring of bricks set on edge.</summary>
    static void Vault(Stage stage, double at, Action<Stage> content)
    {
        const double Half = .096, High = .74, Stones = 17;
        var (inks, canvas) = (stage.Inks, stage.Canvas);
        var (x, radius, head) = (stage.Across(at), stage.Across(Half), stage.Ground * .44);
        // The height at which the sides end and the curve begins. The arch is half an ellipse,
        // radius wide to each side and head high, and the bricks and the niche must agree on both.
        var spring = stage.Up(High) + head;
        for (var i = 0; i < Stones; i++)
        {
            // A brick fills .06 to .94 of its slot of about 10.6 degrees, leaving a joint on both
            // sides. The angle starts at the left, and the ninth brick is the keystone.
            var (a, b) = (Math.PI * (i + .06) / Stones, Math.PI * (i + .94) / Stones);
            var ring = stage.Ground * .09;
            var color = inks.Indoors(i % 3 == 1 ? Color("#C08A6C") : Color("#AE7458"));
            canvas.Shape($"M{x - Math.Cos(a) * radius},{spring - Math.Sin(a) * head}L{x - Math.Cos(a) * (radius + ring)},{spring - Math.Sin(a) * (head + ring)}L{x - Math.Cos(b) * (radius + ring)},{spring - Math.Sin(b) * (head + ring)}L{x - Math.Cos(b) * radius},{spring - Math.Sin(b) * head}z", color);
        }
        stage.Niche(at - Half, at + Half, 0, High, head, Color("#6A4034"), .02, view =>
        {
            // The dark background has to come first, since content paints over it.
            view.Fade(0, 1, 0, 1, Mix(inks.Ink, inks.Indoors(Brick), .15), Mix(inks.Ink, inks.Indoors(Brick), .55));
            content(view);
        });
    }

    static void Barrels(Stage view)
    {
        view.Stand(.5, .235, c =>
        {
            // Barrels have radius 1, so the lower two touch the floor. The third centre is the
            // root of 1.02² + 1.75², about 2.03, from each of them, just over two radii, so it
            // rests on both without overlapping.
            foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-1.02, -1), (1.02, -1), (0, -2.75)]) c.At(x, y, 1, barrel => Barrel(barrel, view.Inks));
        });
    }

    static void Barrel(SKCanvas c, Inks inks)
    {
        var oak = inks.Indoors(HollowStyle.Pale);
        c.Oval(0, 0, 1, 1, inks.Ink);
        c.Oval(0, 0, .93, .93, Mix(oak, inks.Ink, .45));
        c.Oval(0, 0, .8, .8, oak);
        // Each seam ends on the rim of the lid, whose radius is .8 and whose square is .64. An x
        // beyond .8 would make the root NaN.
        for (var x = -.6; x < .7; x += .24) c.Line(x, -Math.Sqrt(.64 - x * x), x, Math.Sqrt(.64 - x * x), Mix(oak, inks.Ink, .4), .04);
        c.Rectangle(-.79, -.1, 1.58, .2, Mix(oak, inks.Ink, .25));
        c.Rectangle(-.07, .36, .14, .24, inks.Indoors(HollowStyle.Brass));
    }

    /// <summary>It goes on. Nobody has needed to know how far.</summary>
    static void Depth(Stage view)
    {
        var inks = view.Inks;
        // Largest first, since each further arch is painted inside the one before. Half-widths
        // shrink from .40 to .13 and the ink share grows from .35 to .86, which makes the passage
        // recede.
        for (var i = 0; i < 4; i++)
        {
            var half = .40 - i * .09;
            view.Canvas.Arch(view.Across(.5 - half), view.Ground, view.Across(half * 2), view.Ground * (.88 - i * .17), Mix(inks.Indoors(Brick), inks.Ink, .35 + i * .17), head: view.Ground * (.5 - i * .1));
        }
        view.Stand(.5, .2, c =>
        {
            c.Shape($"M-.5,0C-.56,-.3 -.3,-.5 -.06,-.46L.2,-.62L.24,-.76L.34,-.66L.46,-.76L.5,-.6C.56,-.44 .46,-.36 .4,-.3L.42,0z", inks.Ink);
            foreach (var x in (double[])[.32, .43]) c.Oval(x, -.55, .035, .035, Color("#BFE0A0"));
        });
    }

    static void Crates(Stage view)
    {
        view.Boxes(.40, .56, 2);
        // Every bottle has a generator with its own seed, so adding or moving one leaves the
        // others as they are.
        foreach (var (at, seed) in (ReadOnlySpan<(double, int)>)[(.72, 447), (.78, 444), (.84, 449)]) view.Stand(at, .32, c => Wares.Bottle(c, new Random(seed), view.Inks));
    }

    static void IronDoor(Stage view) => view.Stand(.5, .72, c =>
    {
        var inks = view.Inks;
        var iron = inks.Indoors(Color("#6F8C94"));
        c.Arch(-.48, 0, .96, 1.0, Mix(iron, inks.Ink, .5));
        c.Arch(-.41, 0, .82, .92, iron);
        c.Shape($"M.12,0V-.9C.3,-.86 .41,-.7 .41,-.51V0z", Mix(iron, inks.Ink, .16));
        for (var i = 0; i < 9; i++)
        {
            // Dividing by 8 for nine rivets puts one at each end of the half circle and the fifth
            // at its top.
            var turn = Math.PI * i / 8;
            c.Oval(-Math.Cos(turn) * .36, -.51 - Math.Sin(turn) * .35, .02, .02, Mix(iron, inks.Ink, .6));
        }
        foreach (var y in (double[])[-.72, -.18]) c.Rectangle(-.54, y, .34, .07, inks.Ink);
        c.At(.02, -.45, .21, wheel => Plumbing.Handwheel(wheel, Inks.Red, inks.Ink));
    });
}
