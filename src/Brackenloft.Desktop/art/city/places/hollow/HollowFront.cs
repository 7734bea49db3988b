/*
 * Paints the club's facade, whole or burnt down, in layers from back to front. Draw sets up one
 * upright drawing space through stage.Stand, with y at 0 on the pavement and -1 at the wall's top,
 * and the helpers share its coordinates. Wall, windows, oak and door go down in that order, each
 * covering part of what came before. A burnt front takes the same path, but smoke goes in first, a
 * clip cuts the masonry to a broken outline, and soot darkens what is left. The owl comes last in
 * both cases.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The street front of the Hollow: an oak grown into the wall, a door in its trunk, and the owl that has seen you.</summary>
public static class HollowFront
{
    /// <summary>The whole front, <paramref name="tall"/> from the pavement to its cornice.</summary>
    /// <param name="isBurnt">Only wall, oak and owl are left.</param>
    public static void Draw(Stage stage, double at, double tall = 1, bool isBurnt = false)
    {
        // Half the wall's width in wall heights, so the front is 2.84 wide for a height of 1.
        // Cornice, brick joints and corner strips are measured from it, but windows, soot and the
        // Ruin outline hold their own numbers and have to be changed along with it.
        const double Half = 1.42;
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#6E5570"), Color("#33263E"));
        var (oak, seam) = (inks.ByLight(Color("#B07C48"), Color("#7A5234")), Mix(wall, inks.Ink, .35));
        stage.Stand(at, tall, c =>
        {
            // Pairs with the Restore before the owl, so the clip set for a burnt front ends there.
            c.Save();
            if (isBurnt)
            {
                // Smoke has to come before the clip, or it would be cut off at the broken edge it
                // should rise above.
                Smoke(c, inks);
                using var left = SKPath.ParseSvgPathData(Ruin);
                // From here to the Restore, paint lands only inside the ruin, so the code below
                // can draw a whole front without knowing about the fire.
                c.ClipPath(left, antialias: true);
            }
            c.Shape($"M{-Half - .06},-1.03L{-Half + .08},-1.16H{Half - .08}L{Half + .06},-1.03z", Mix(inks.Ink, inks.Back, .35));
            c.Rectangle(-Half - .06, -1.04, Half * 2 + .12, .04, Mix(wall, inks.Shine, .14));
            c.Rectangle(-Half, -1, Half * 2, 1, wall);
            for (var row = 0; row < 10; row++)
            {
                c.Rectangle(-Half, -.1 * row - .1, Half * 2, .006, seam);
                // Odd rows start .14 further right, half of the .28 brick, so the upright joints
                // don't line up from one row to the next.
                for (var x = -Half + row % 2 * .14; x < Half; x += .28) c.Rectangle(x, -.1 * row - .1, .006, .1, seam);
            }
            foreach (var x in (double[])[-Half, Half - .09]) c.Rectangle(x, -1, .09, 1, Mix(wall, inks.Shine, .14));
            c.Rectangle(-Half, -.07, Half * 2, .07, Mix(wall, inks.Ink, .5));
            foreach (var side in (int[])[-1, 1]) DarkWindow(c, inks, side * .98);
            Oak(c, oak, Mix(oak, inks.Ink, .4));
            Door(c, inks, oak);
            // Still under the clip, so the soot blackens the remaining wall and not the sky above
            // it.
            if (isBurnt) Soot(c, inks);
            c.Restore();
            // Drawn after the Restore because the ruin would behead it: the eyes sit at -.57 - .7
            // * .40 = -.85, while the broken wall there reaches only about -.8.
            c.At(0, -.57, .40, owl => Owl(owl, inks));
        });
    }

    /// <summary>What the fire has left of the front.</summary>
    const string Ruin = "M-1.5,0V-.62L-1.3,-.7L-1.22,-.62L-1.05,-.86L-.9,-.8L-.8,-.93L-.62,-.84L-.5,-.9L-.34,-.76L-.1,-.82L.12,-.76L.3,-.86L.44,-.8L.55,-.96L.7,-.9L.82,-.74L1,-.8L1.1,-.62L1.3,-.58L1.38,-.44L1.5,-.4V0z";

    static void Smoke(SKCanvas c, Inks inks)
    {
        var smoke = Mix(inks.Ink, inks.Horizon, .35);
        // The clouds start at -.6, below the ruin's edge at these three places (roughly -.82), so
        // the wall painted afterwards hides where they begin.
        foreach (var (x, tall, seed) in (ReadOnlySpan<(double, double, int)>)[(-.95, .9, 3), (-.1, 1.2, 5), (.75, 1, 8)]) c.At(x, -.6, tall, cloud => Steam.Cloud(cloud, smoke, seed, .8));
    }

    /// <summary>Black above every opening, and over the leaves.</summary>
    static void Soot(SKCanvas c, Inks inks)
    {
        c.Rectangle(-1.5, -1.2, 3, 1.2, inks.Ink.Alpha(.38));
        // The same centres as the two windows and the door. Each streak widens from .13 to .26 on
        // either side as it climbs.
        foreach (var x in (double[])[-.98, 0, .98]) c.Shape($"M{x - .13},-.3L{x - .26},-1H{x + .26}L{x + .13},-.3z", inks.Ink.Alpha(.5));
    }

    /// <summary>Small, and too high to look in. There is nothing to see: the club is shut.</summary>
    static void DarkWindow(SKCanvas c, Inks inks, double x)
    {
        // An arch is given by its left side and its foot, not its top: this one stands at -.27 and
        // rises .33 to -.60. The pane inside ends at -.575, where the upright bar begins.
        c.Arch(x - .125, -.27, .25, .33, inks.Ink);
        c.Arch(x - .1, -.295, .2, .28, Mix(inks.Ink, inks.Pane, .6));
        c.Rectangle(x - .006, -.575, .012, .28, inks.Ink);
        c.Rectangle(x - .1, -.44, .2, .012, inks.Ink);
        c.Rectangle(x - .15, -.28, .3, .03, Mix(inks.Ink, inks.Back, .4));
    }

    /// <summary>
    /// Takes the wood twice: dark for trunk and boughs, the lighter one for leaves and the streaks
    /// on the bark. One half is described and repeated with x multiplied by -1 and 1.
    /// </summary>
    static void Oak(SKCanvas c, SKColor wood, SKColor dark)
    {
        c.Shape($"M-.52,0C-.38,-.1 -.36,-.3 -.34,-.5C-.4,-.62 -.3,-.68 0,-.66C.3,-.68 .4,-.62 .34,-.5C.36,-.3 .38,-.1 .52,0z", dark);
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M{side * .1},-.66C{side * .3},-.54 {side * .5},-.62 {side * .7},-.72S{side * 1.1},-.74 {side * 1.28},-.84C{side * 1.1},-.68 {side * .9},-.64 {side * .72},-.62S{side * .46},-.46 {side * .3},-.44z", dark);
            c.Outline($"M{side * .62},-.68Q{side * .66},-.82 {side * .8},-.9M{side * .9},-.7Q{side * 1.06},-.66 {side * 1.2},-.7M{side * .44},-.58Q{side * .52},-.76 {side * .56},-.86", dark, .03);
            foreach (var (x, y, turn) in (ReadOnlySpan<(double, double, float)>)[(.8, -.9, 30), (.7, -.8, -30), (1.28, -.84, 60), (1.2, -.7, 90), (1.0, -.77, 10), (.56, -.86, 0), (1.06, -.62, 140), (.86, -.58, 170)])
            {
                // Place and turn both change sign with the side; a leaf turned 30 on the right is
                // turned -30 on the left, which keeps the crown symmetrical.
                c.At(side * x, y, 1, leaf => HollowStyle.OakLeaf(leaf, wood), turn: side * turn);
            }
        }
        foreach (var side in (int[])[-1, 1])
        {
            c.Outline($"M{side * .44},-.03C{side * .34},-.14 {side * .34},-.34 {side * .31},-.52M{side * .36},-.06Q{side * .31},-.14 {side * .31},-.26M{side * .36},-.5Q{side * .5},-.55 {side * .64},-.64M{side * .76},-.66L{side * 1.02},-.7", Mix(dark, wood, .45), .009);
        }
    }

    static void Door(SKCanvas c, Inks inks, SKColor oak)
    {
        c.Arch(-.27, 0, .54, .56, inks.Ink);
        c.Arch(-.235, -.03, .47, .495, oak);
        // Joints between the planks, .03 shorter for each step from the middle so they stay under
        // the arch. The middle one runs from -.51 and the outer ones from -.45, and they all end
        // at -.03.
        for (var i = -2; i <= 2; i++) c.Rectangle(i * .085 - .004, -.51 + Math.Abs(i) * .03, .008, .48 - Math.Abs(i) * .03, Mix(oak, inks.Ink, .45));
        foreach (var y in (double[])[-.36, -.13])
        {
            c.Rectangle(-.235, y, .36, .022, inks.Ink);
            c.Oval(.125, y + .011, .022, .022, inks.Ink);
        }
        c.Frame(.13, -.26, .055, .055, .0275, Inks.Ochre, .014);
        c.Rectangle(-.34, -.03, .68, .03, Mix(inks.Ink, inks.Back, .5));
    }

    /// <summary>The owl of the cards, one unit high, with its feet at the origin.</summary>
    static void Owl(SKCanvas c, Inks inks)
    {
        var (plume, wing) = (inks.ByLight(Color("#F1E0B8"), Color("#C9B48E")), inks.ByLight(Color("#C99A5B"), Color("#8A6844")));
        var shade = Mix(wing, inks.Ink, .3);
        foreach (var side in (int[])[-1, 1])
        {
            c.Save();
            // Flips the x axis for the left wing, so one set of paths serves both. The wings come
            // before the body, which covers their roots.
            c.Scale(side, 1);
            c.Shape($"M.2,-.8C.5,-1.02 .9,-1.06 1.3,-.94Q1.3,-.78 1.13,-.76Q1.1,-.6 .93,-.6Q.88,-.44 .72,-.46Q.66,-.3 .5,-.33Q.42,-.2 .2,-.26z", shade);
            c.Shape($"M.2,-.82C.5,-1.02 .86,-1.06 1.22,-.95Q1.16,-.84 1,-.84Q.94,-.72 .78,-.74Q.7,-.62 .55,-.65Q.44,-.54 .2,-.58z", wing);
            c.Outline($"M.94,-.6L.76,-.72M.73,-.46L.56,-.64M.51,-.34L.4,-.57M1.13,-.76L.98,-.83", Mix(shade, inks.Ink, .3), .018);
            c.Restore();
        }
        c.Shape($"M-.37,-1.05Q-.26,-.94 -.14,-.95Q0,-.99 .14,-.95Q.26,-.94 .37,-1.05C.37,-.9 .35,-.8 .36,-.66C.4,-.3 .2,-.02 0,-.02S-.4,-.3 -.36,-.66C-.35,-.8 -.37,-.9 -.37,-1.05z", plume);
        for (var row = 0; row < 4; row++)
        {
            // Breast feathers in rows of four, three, two and one, each .13 wide and centred. The
            // 2.0 keeps the half: a row of three starts at -1.5 * .13 = -.195, not at -.13.
            for (var i = 0; i < 4 - row; i++) c.Outline($"M{(i - (4 - row) / 2.0) * .13},{-.44 + row * .1}q.065,.07 .13,0", wing, .025);
        }
        foreach (var x in (double[])[-.16, .16])
        {
            c.Oval(x, -.7, .155, .155, inks.Ink);
            // The eyes take Ochre as it is, while plumage and wings go through ByLight.
            c.Oval(x, -.7, .12, .12, Inks.Ochre);
            c.Oval(x, -.7, .06, .06, inks.Ink);
        }
        c.Shape($"M-.055,-.62h.11L0,-.5z", Inks.Ochre);
        foreach (var x in (double[])[-.13, .07]) c.Outline($"M{x},-.04v.08M{x + .06},-.04v.08", Inks.Ochre, .035);
    }
}
