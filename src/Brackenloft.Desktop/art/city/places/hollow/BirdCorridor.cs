/*
 * Paints a wall of doors with a different bird carved on each. Scenery lays down the wall, then
 * the doors, and last the ribs, which arch across from both sides of a door. Door gets its bird as
 * a delegate out of Birds, so a carver needs only a canvas and a colour. Inside a stand the floor
 * is at 0 and up is negative.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The corridor: six oak doors, six lamps. Rooms here have no numbers; one asks for the heron.</summary>
public static class BirdCorridor
{
    /// <summary>
    /// The order here is the order on the wall from left to right, and the length sets the number
    /// and spacing of doors and ribs alike. A seventh bird would narrow the pitch from 1/6 to 1/7
    /// of the width, while Door would keep its own width.
    /// </summary>
    static readonly Action<SKCanvas, SKColor>[] Birds = [Wren, Heron, Swallow, Owl, Swan, Raven];

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.ClubWall(boards: .24, fields: 30, paper: Color("#34604A"));
        for (var i = 0; i < Birds.Length; i++)
        {
            var bird = Birds[i];
            stage.Stand((i + .5) / Birds.Length, .80, c => Door(c, inks, bird));
        }
        // One rib more than there are doors, because they stand on the boundaries from 0 to 1; the
        // first and last are centred on the picture's edges.
        for (var i = 0; i <= Birds.Length; i++)
        {
            // The last argument is half the door pitch, measured in Grounds. With Width four times
            // Ground it is 4 / 6 / 2, about .33, so neighbouring ribs meet over the middle of the
            // door.
            stage.Stand((double)i / Birds.Length, 1, c => Rib(c, inks, stage.Width / stage.Ground / Birds.Length / 2));
        }
    }

    /// <summary>Posts that grow into the ceiling like trees and meet over each door.</summary>
    static void Rib(SKCanvas c, Inks inks, double half)
    {
        var oak = inks.Indoors(HollowStyle.Oak);
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M0,0V-1.01H{side * half}V-.965C{side * half * .62},-.965 {side * .12},-.9 {side * .07},-.5V0z", side < 0 ? Mix(oak, inks.Shine, .1) : Mix(oak, inks.Ink, .25));
            c.Outline($"M{side * half},-.965C{side * half * .62},-.965 {side * .12},-.9 {side * .07},-.5V-.02", inks.Indoors(HollowStyle.Pale), .014);
        }
        c.Rectangle(-.1, -.09, .2, .09, Mix(oak, inks.Ink, .4));
        c.Outline($"M0,-.1V-.96M-.03,-.3V-.7M.03,-.2V-.6", Mix(oak, inks.Ink, .45), .01);
    }

    static void Door(SKCanvas c, Inks inks, Action<SKCanvas, SKColor> bird)
    {
        var (oak, pale) = (inks.Indoors(Color("#94603A")), inks.Indoors(Color("#E8BC7C")));
        c.Arch(-.40, 0, .80, 1.0, Mix(oak, inks.Ink, .5), head: .3);
        c.Arch(-.35, 0, .70, .95, oak, head: .26);
        foreach (var x in (double[])[-.12, .115]) c.Rectangle(x, -.94, .01, .94, Mix(oak, inks.Ink, .4));
        c.Rectangle(-.35, -.2, .5, .03, inks.Indoors(HollowStyle.Brass));
        c.Frame(.22, -.42, .07, .07, .035, inks.Indoors(HollowStyle.Brass), .02);
        c.At(0, -.57, .42, carving =>
        {
            carving.Oval(0, 0, .66, .6, Mix(oak, inks.Ink, .45));
            carving.Frame(-.66, -.6, 1.32, 1.2, .6, Mix(oak, inks.Shine, .2), .04);
            // The bird is drawn twice, first in ink, shifted as a shadow, then in pale wood. The
            // two moves must cancel out, or the pale bird would sit off centre.
            carving.Translate(.025f, .03f);
            bird(carving, inks.Ink.Alpha(.6));
            carving.Translate(-.025f, -.03f);
            bird(carving, pale);
        });
        c.Shape($"M-.11,-1.0C-.1,-1.10 .1,-1.10 .11,-1.0z", inks.Indoors(Color("#3F9A74")));
        c.Oval(0, -1.0, .09, .025, inks.Shine);
        c.Glow(0, -.84, .85, .8, inks.Lamp, .5 + .15 * inks.Dark);
    }

    // Each carving fits a square of one unit around the origin.

    static void Wren(SKCanvas c, SKColor wood)
    {
        c.Shape($"M-.46,-.4L-.2,-.1C-.08,-.26 .08,-.34 .2,-.3C.3,-.34 .38,-.26 .38,-.2L.54,-.14L.37,-.09C.36,.14 .18,.28 0,.26C-.2,.24 -.32,.04 -.46,-.4z", wood);
        c.Outline($"M-.02,.26V.42M.1,.25V.42M-.3,.44H.36", wood, .04);
    }

    static void Heron(SKCanvas c, SKColor wood)
    {
        c.Shape($"M-.42,.14C-.3,-.06 -.1,-.14 .06,-.06C.16,-.16 -.06,-.28 .04,-.42C.08,-.5 .16,-.5 .22,-.46L.52,-.38L.2,-.36C.08,-.3 .3,-.14 .18,.04C.08,.14 -.14,.12 -.42,.14z", wood);
        c.Outline($"M-.04,.1L-.02,.48M.06,.08L.18,.24L.06,.32", wood, .04);
    }

    static void Swallow(SKCanvas c, SKColor wood) =>
        c.Shape($"M.5,-.14L.36,-.2C.26,-.26 .16,-.2 .08,-.14C-.02,-.34 -.24,-.46 -.48,-.46C-.28,-.32 -.18,-.16 -.12,0L-.54,.2L-.22,.14L-.38,.42L.02,.12C.08,.26 .04,.38 -.02,.5C.2,.4 .3,.2 .28,.02C.36,-.02 .38,-.08 .5,-.14z", wood);

    static void Owl(SKCanvas c, SKColor wood)
    {
        c.Shape($"M-.26,-.5Q-.1,-.38 0,-.38T.26,-.5C.28,-.3 .36,-.1 .28,.14C.22,.36 .1,.44 0,.44S-.22,.36 -.28,.14C-.36,-.1 -.28,-.3 -.26,-.5z", wood);
        // The eyes take their opacity from the wood colour, so they stay faint in Door's shadow
        // pass.
        foreach (var x in (double[])[-.12, .12]) c.Oval(x, -.2, .075, .075, Color("#3A2416", wood.Alpha / 255.0));
    }

    static void Swan(SKCanvas c, SKColor wood)
    {
        c.Shape($"M-.5,0C-.34,-.06 -.1,-.2 .1,-.02C.26,0 .2,-.14 .13,-.24C.04,-.42 .2,-.52 .32,-.42L.46,-.32L.3,-.32C.24,-.34 .23,-.3 .25,-.26C.36,-.06 .4,.1 .26,.22C.1,.3 -.3,.32 -.5,0z", wood);
        // Each t mirrors the previous control point, so crests and troughs alternate; four arcs of
        // .22 lead from -.44 to .44.
        c.Outline($"M-.44,.4q.11,-.08 .22,0t.22,0t.22,0t.22,0", wood, .04);
    }

    static void Raven(SKCanvas c, SKColor wood)
    {
        c.Shape($"M-.52,.36L-.22,.0C-.16,-.18 -.02,-.26 .08,-.32C.12,-.48 .3,-.5 .36,-.38L.56,-.28L.34,-.25C.36,.0 .2,.2 .02,.24L-.2,.22z", wood);
        c.Outline($"M.0,.22L.02,.42M.12,.18L.16,.42M-.2,.44H.4", wood, .045);
    }
}
