/*
 * Paints the washroom from the wall forward: marble first, then the window, the chess board in
 * front of its lower edge, the basins, the half-open door and the towels. The window is given a
 * painter for its own view, which fills the pane with frosted light instead of a landscape. The
 * rest is placed by fractions of the stage and drawn in local units, with y growing downward and
 * the floor at 0. The marble's veins come from a seeded generator, so they depend on the order in
 * which its numbers are drawn.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The washroom: marble, brass, a game nobody has finished, and a stair that the architect's plan doesn't know.</summary>
public static class HollowWashroom
{
    static readonly SKColor Marble = Color("#C4D6C6"), DeepMarble = Color("#2F5E50");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        Slabs(stage);
        stage.Window(.045, .205, .44, .92, HollowStyle.Oak, Frosted, panes: 2);
        stage.Stand(.125, .37, c => UnfinishedGame.Draw(c, inks), above: .42);
        Basins(stage, .45);
        BackStair(stage, .815);
        stage.Stand(.945, 1, c => Towels(c, inks));
    }

    /// <summary>Nobody looks in, and the men on the sill stand out well.</summary>
    static void Frosted(Stage view)
    {
        var glass = Mix(view.Inks.Pane, view.Inks.Horizon, view.Inks.ByLight(.42, .95));
        view.Fade(0, 1, 0, 1, Mix(glass, view.Inks.SkyTop, .35), glass);
        view.Glow(.76, .62, .5, view.Inks.Shine, .4);
    }

    static void Slabs(Stage stage)
    {
        const int Count = 9;
        var inks = stage.Inks;
        stage.BackWall(Marble);
        stage.Block(0, 1, 0, .36, inks.Indoors(DeepMarble));
        var random = new Random(421);
        for (var i = 0; i < Count; i++)
        {
            // The cast keeps the division from being done in whole numbers, which would put all
            // nine joints at 0; joint 3 runs from .3333 to .3347.
            stage.Block((double)i / Count, (double)i / Count + .0014, 0, 1, inks.Ink.Alpha(.35));
            for (var vein = 0; vein < 3; vein++)
            {
                var (x, y, low) = (stage.Across((i + random.NextDouble() * .6) / Count), stage.Up(.38 + random.NextDouble() * .55), vein == 2);
                // The third vein of each slab moves down onto the dark panel. Its first height has
                // already been drawn and is thrown away, so a slab uses seven random numbers;
                // saving that one would shift every vein after it.
                if (low) y = stage.Up(.05 + random.NextDouble() * .2);
                // The stroke climbs 1.7 times h. A low vein therefore ends at .25 + .085 = .335 at
                // the highest, just under the brass strip that begins at .345.
                var h = stage.Ground * (low ? .05 : .12);
                stage.Canvas.Outline($"M{x},{y}q{h * .6},{-h * .2} {h},{-h}t{h * .9},{-h * .7}", (low ? inks.Indoors(Marble) : inks.Indoors(DeepMarble)).Alpha(.35), stage.Ground * .007);
            }
        }
        // Drawn last, to cover the edge at .36 where the dark panel meets the pale marble.
        stage.Block(0, 1, .345, .375, inks.Indoors(HollowStyle.Brass));
    }

    /// <summary>Three basins on one slab; each has a tap with a long neck and a mirror with ears.</summary>
    static void Basins(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var (brass, stone) = (inks.Indoors(HollowStyle.Brass), inks.Indoors(Color("#EFF2E6")));
        foreach (var x in (double[])[-1.2, 1.16]) c.Rectangle(x, -.3, .04, .3, brass);
        // Bowls and taps come before the slab, whose front then hides the bowls' rims at -.3;
        // drawn the other way round, the bowls would hang in front of the stone.
        foreach (var x in (double[])[-.8, 0, .8])
        {
            c.At(x, -.77, .82, mirror =>
            {
                mirror.Shape($"M-.25,-.14L-.22,-.27L-.08,-.22H.08L.22,-.27L.25,-.14C.34,.2 .14,.23 0,.23S-.34,.2 -.25,-.14z", brass);
                mirror.Oval(0, 0, .205, .185, Mix(inks.Pane, inks.Shine, .35));
                mirror.Shape($"M-.12,.1L.02,-.16H.1L-.05,.14z", SKColors.White.Alpha(.25));
            });
            // T mirrors the control point before it, so the neck comes down in the same bend with
            // which it went up.
            c.Outline($"M{x},-.38V-.48Q{x},-.54 {x + .06},-.54T{x + .12},-.46", brass, .036);
            foreach (var side in (int[])[-1, 1]) c.Outline($"M{x + side * .13},-.39V-.43M{x + side * .13 - .035},-.435h.07", brass, .026);
            c.Shape($"M{x - .27},-.3H{x + .27}Q{x + .2},-.12 {x},-.12T{x - .27},-.3z", Mix(stone, inks.Ink, .15));
            c.Outline($"M{x},-.12V-.04H{x + .1}", brass, .03);
        }
        c.Rectangle(-1.26, -.38, 2.52, .085, stone);
        c.Rectangle(-1.26, -.31, 2.52, .02, Mix(stone, inks.Ink, .35));
        foreach (var x in (double[])[-.4, .4])
        {
            c.Rectangle(x - .012, -.7, .024, .12, brass);
            c.Shape($"M{x - .06},-.7L{x - .09},-.84H{x + .09}L{x + .06},-.7z", Mix(inks.Lamp, inks.Shine, .5));
            c.Glow(x, -.76, .7, .6, inks.Lamp, .5);
        }
    });

    /// <summary>The door stands half open. Behind it somebody forgot to hide a way out.</summary>
    static void BackStair(Stage stage, double at) => stage.Stand(at, .93, c =>
    {
        var inks = stage.Inks;
        var oak = inks.Indoors(HollowStyle.Oak);
        c.Rectangle(-.42, -1.02, .84, 1.02, oak);
        c.Rectangle(-.35, -.96, .70, .96, Mix(inks.Ink, inks.Indoors(Color("#4A5A54")), .35));
        c.Save();
        // The steps are .7 wide and start further right each time, the last at .335, so they run
        // far past the opening's edge at .35, and the handrail leaves through the top. The clip
        // cuts both off, and it has to be lifted before the door leaf, which lies outside the
        // opening.
        c.ClipRect(Box(-.35, -.96, .70, .96));
        for (var i = 0; i < 8; i++)
        {
            var (x, y) = (-.12 + i * .065, -i * .115);
            c.Rectangle(x, y - .115, .7, .115, Mix(inks.Indoors(Color("#B4A888")), inks.Ink, .08 + i * .07));
            c.Rectangle(x - .012, y - .125, .7, .022, Mix(inks.Indoors(Color("#E0D4B0")), inks.Ink, i * .07));
        }
        c.Outline($"M-.08,-.42L.4,-1.26", inks.Indoors(HollowStyle.Brass), .022);
        c.Restore();
        c.Shape($"M-.35,-.96L-.72,-1.04V.0H-.72L-.35,0z", Mix(oak, inks.Shine, .14));
        // The panels' upper edges rise .05 over .24, the same slope as the leaf's own edge, which
        // rises .08 over .37.
        foreach (var (top, foot) in (ReadOnlySpan<(double, double)>)[(-.90, -.54), (-.44, -.1)]) c.Shape($"M-.41,{top}L-.65,{top - .05}V{foot}H-.41z", Mix(oak, inks.Ink, .25));
        c.Oval(-.66, -.48, .026, .03, inks.Indoors(HollowStyle.Brass));
    });

    static void Towels(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.2, -.72, .4, .025, inks.Indoors(HollowStyle.Brass));
        c.Rectangle(-.16, -.72, .15, .36, inks.Indoors(Inks.Paper));
        c.Rectangle(.01, -.72, .15, .28, inks.Indoors(Inks.Paper));
        // Each stripe sits .06 above its towel's hem: the long towel ends at -.72 + .36 = -.36,
        // the short one at -.44.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.16, -.42), (.01, -.5)]) c.Rectangle(x, y, .15, .025, inks.Indoors(HollowStyle.Green));
    }
}
