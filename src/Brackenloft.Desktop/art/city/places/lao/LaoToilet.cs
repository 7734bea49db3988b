/*
 * Paints the toilet flat first and gives it depth afterwards. Wall, tiles, pipe, window, mirror,
 * basin, towel and cubicle go onto a back wall as wide as the stage; then Corners lays slanting
 * side walls and a ceiling over its margins, and the mop stands in front of that. Corners and part
 * of Pipe draw straight on the canvas in its own units, with y growing downwards and the floor at
 * stage.Ground. The other helpers draw around an origin that Scenery chooses through stage.Stand,
 * or use fractions of the stage.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>A room for one at a time. Whoever cracked the mirror did not wait.</summary>
public static class LaoToilet
{
    /// <summary>
    /// The edges of the back wall that stay in view. Corners covers what lies beyond, so anything
    /// meant for the back wall belongs between them; the cubicle ends at .909.
    /// </summary>
    const double Left = .16, Right = .93, Ceiling = .93;

    static readonly SKColor Mint = Color("#9CC8BC");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Mint);
        stage.Tiles(0, .56, wide: .0158, tall: .1, inks.Indoors(Color("#76A498")));
        stage.Block(0, 1, .555, .585, inks.Indoors(Color("#2F6A72")));
        Pipe(stage);
        // Yard is handed over as the painter of the view behind the panes and gets a Stage of its
        // own.
        stage.Window(.545, .625, .66, .89, Lao.Porcelain, Yard, panes: 2);
        stage.Stand(.365, 1, c => Mirror(c, inks), above: .70);
        // After the mirror, because the tap rises to 1.22 * .42 = .51 and the mirror's frame comes
        // down to .49.
        stage.Stand(.365, .42, c => Basin(c, inks));
        stage.Stand(.465, .42, c => Towel(c, inks), above: .62);
        Cubicle(stage, .70, .905);
        // Has to follow all that hangs on the back wall and come before the mop, which stands
        // nearer than the side wall.
        Corners(stage);
        stage.Stand(.235, .72, c => Mop(c, inks));
        stage.BareBulb(.48, .80, always: true);
    }

    /// <summary>The side walls and the ceiling, which make the room as small as it is.</summary>
    static void Corners(Stage stage)
    {
        var (inks, w, h) = (stage.Inks, stage.Width, stage.Ground);
        var wall = Mix(inks.Indoors(Mint), inks.Ink, .38);
        var tile = Mix(wall, inks.Ink, .25);
        // The outer edges lie .06 beyond the stage on either side, so the slanting walls leave no
        // gap at the border.
        foreach (var (corner, edge) in (ReadOnlySpan<(double, double)>)[(Left, -.06), (Right, 1.06)])
        {
            stage.Canvas.Shape($"M{w * corner},{h}V{h * (1 - Ceiling)}L{w * edge},{-h * .5}V{h}z", wall);
            // A joint at height y in the corner reaches 1.6 * y at the outer edge: .1 climbs to
            // .16 and .5 to .8. In the corner it meets the back wall's tiles, which are .1 tall
            // too.
            for (var y = .1; y < .57; y += .1) stage.Canvas.Line(w * corner, h * (1 - y), w * edge, h * (1 - y * 1.6), tile, h * .008);
            // Continues the painted band round the corner: .415 and .445 from the top are its .585
            // and .555 from the floor.
            stage.Canvas.Shape($"M{w * corner},{h * .415}L{w * edge},{h * .07}V{h * .12}L{w * corner},{h * .445}z", Mix(inks.Indoors(Color("#2F6A72")), inks.Ink, .2));
            stage.Canvas.Line(w * corner, h, w * corner, h * (1 - Ceiling), Mix(wall, inks.Ink, .4), h * .012);
        }
        stage.Canvas.Shape($"M{w * Left},{h * (1 - Ceiling)}H{w * Right}L{w * 1.06},{-h * .5}H{-w * .06}z", Mix(inks.Indoors(Lao.Porcelain), inks.Ink, .45));
    }

    static void Yard(Stage view)
    {
        view.Heaven(seed: 481, disc: .7);
        view.FarRoofs(seed: 482, tall: 1.6);
    }

    static void Pipe(Stage stage)
    {
        var (inks, h) = (stage.Inks, stage.Ground);
        var (x, iron) = (stage.Across(.655), inks.Indoors(Color("#B8703C")));
        stage.Canvas.Outline($"M{x},{h}V{h * .12}", Mix(iron, inks.Ink, .4), h * .05);
        // The lighter stroke is narrower and moved to the left, which leaves more shade on the
        // right and makes the pipe look round.
        stage.Canvas.Outline($"M{x - h * .006},{h}V{h * .12}", iron, h * .03);
        // The clamps are centred on .655 by their own numbers, so they have to move along with the
        // pipe. Here y counts from the top and is turned round for Block.
        foreach (var y in (double[])[.3, .62, .9]) stage.Block(.6485, .6615, 1 - y, 1 - y + .035, Mix(iron, inks.Ink, .5));
    }

    static void Mirror(SKCanvas c, Inks inks)
    {
        var glass = inks.Indoors(Color("#D4ECEA"));
        var crack = Mix(glass, inks.Ink, .7);
        c.RoundRectangle(-.27, -.21, .54, .42, .03, inks.Indoors(Color("#8A5C3C")));
        c.Rectangle(-.24, -.18, .48, .36, glass);
        c.Shape($"M-.24,.18L.06,-.18H.17L-.12,.18z", SKColors.White.Alpha(.4));
        // This shard and the next share their corners with the cracks below, and all of them start
        // from .09, .02. Moving that point means changing it in each path.
        c.Shape($"M.09,.02L.24,-.10V-.18H.12z", Mix(glass, inks.Ink, .22));
        c.Shape($"M.09,.02L.24,.12V.18H.05z", Mix(glass, inks.Ink, .14));
        c.Outline($"M.09,.02L.12,-.18M.09,.02L.24,-.10M.09,.02L.24,.12M.09,.02L.05,.18M.09,.02L-.09,.08L-.24,.05M.09,.02L-.05,-.08L-.10,-.18M.015,.045L.03,.11L.062,.13M.10,-.06L.16,-.037L.19,-.06", crack, .009);
        c.Oval(.09, .02, .018, .018, crack);
    }

    static void Basin(SKCanvas c, Inks inks)
    {
        var china = inks.Indoors(Lao.Porcelain);
        // The foot reaches up to -.66, behind the bowl that is painted over it.
        c.Rectangle(-.12, -.66, .24, .66, Mix(china, inks.Ink, .25));
        c.Shape($"M-.56,-.88H.56C.54,-.62 .34,-.52 .16,-.52H-.16C-.34,-.52 -.54,-.62 -.56,-.88z", china);
        c.RoundRectangle(-.62, -.95, 1.24, .1, .04, Mix(china, SKColors.White, .5));
        c.Outline($"M-.04,-.95V-1.14Q-.04,-1.22 .06,-1.22T.16,-1.10", inks.Indoors(Color("#D8A850")), .06);
        c.Line(-.14, -1.05, .02, -1.05, inks.Indoors(Color("#D8A850")), .05);
        c.Shape($"M.16,-1.06q.05,.08 0,.11q-.05,-.03 0,-.11z", Color("#9FE0EC"));
        c.RoundRectangle(.32, -1.01, .2, .07, .03, inks.Indoors(Color("#E8A0A0")));
    }

    static void Towel(SKCanvas c, Inks inks)
    {
        // The hook is the origin, and the towel falls from it into positive y.
        c.Oval(0, 0, .06, .06, inks.Ink);
        c.Shape($"M-.04,0H.04L.16,.62L.08,.70L0,.63L-.08,.70L-.16,.60z", inks.Indoors(Inks.Red));
        c.Outline($"M0,.08L.02,.6M-.02,.1L-.09,.6", Mix(inks.Indoors(Inks.Red), inks.Ink, .35), .02);
    }

    /// <summary>One door. It does not reach the floor, and neither does the light behind it.</summary>
    static void Cubicle(Stage stage, double from, double to)
    {
        const double Low = .11, High = .80;
        var inks = stage.Inks;
        var (wood, door) = (inks.Indoors(Color("#2F6A72")), inks.Indoors(Color("#4F94A0")));
        stage.Block(from, to, 0, High + .03, wood);
        // The dark inside goes down to the floor while the door stops at Low, and that difference
        // is the gap under the door.
        stage.Block(from + .045, to - .045, 0, High, Mix(inks.Ink, wood, .2));
        stage.Block(from + .047, to - .047, Low, High, door);
        for (var x = from + .058; x < to - .05; x += .0138) stage.Block(x, x + .0012, Low, High, Mix(door, inks.Ink, .35));
        foreach (var y in (double[])[.20, .66]) stage.Block(from + .047, to - .047, y, y + .05, Mix(door, inks.Shine, .15));
        stage.Block(from - .004, to + .004, High + .02, High + .05, Mix(wood, inks.Shine, .2));
        stage.Stand(to - .060, .1, c =>
        {
            c.RoundRectangle(-.24, -.34, .48, .68, .08, inks.Indoors(Color("#D8A850")));
            c.Shape($"M-.14,.06A.14,.14 0 0 1 .14,.06z", inks.Indoors(Color("#4F8A5C")));
        }, above: .46);
        // Centred on the door, halfway between from and to.
        stage.Stand((from + to) / 2, .11, c =>
        {
            c.Outline($"M-.5,.2V-.4Q0,-.9 .5,-.4V.2", inks.Indoors(Lao.Porcelain), .12);
            c.Oval(0, .1, .34, .34, inks.Indoors(Lao.Porcelain));
            c.Arch(-.14, .42, .28, .4, inks.Ink);
        }, above: .58);
    }

    static void Mop(SKCanvas c, Inks inks)
    {
        c.Line(.02, -.28, .16, -1.0, inks.Indoors(Lao.Bamboo), .028);
        foreach (var i in (int[])[-2, -1, 0, 1, 2]) c.Outline($"M.03,-.36Q{i * .05},-.3 {i * .055},-.2", inks.Indoors(Lao.Porcelain), .04);
        // The bucket comes after the mop and hides the ends of its strands, which reach -.2 while
        // the rim is at -.27.
        c.Shape($"M-.17,-.27H.17L.13,0H-.13z", inks.Indoors(Color("#D8963C")));
        c.Outline($"M-.16,-.26Q0,-.10 .16,-.26", inks.Ink, .016);
    }
}
