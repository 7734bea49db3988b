/*
 * Composes whole street scenes on a stage, painting from back to front: sky, distant roofs and
 * towers, mist, then houses or a bridge, and last the lamps, vehicles and people. That order is
 * what makes near things cover far ones, so a moved call changes what hides what. The avenue comes
 * in two parts, one for the stage and one for the floor, which share a single vanishing point.
 * Porch and BosunWindow are pieces of the silver street and draw through Stage.Stand.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The places under the open sky.</summary>
public static class Streets
{
    /// <summary>The river at dusk: the bridge is up, a steamer goes through.</summary>
    public static void RaisedBridge(Stage stage)
    {
        stage.Heaven(seed: 11, disc: .655);
        stage.FarRoofs(seed: 9, tall: .47);
        stage.Dome(.50, .47, gilt: .35);
        stage.Dome(.455, .27);
        stage.Dome(.545, .27);
        stage.Spire(.80, .67);
        // The mist goes over the domes and the spire but under the rows of houses, so only the
        // distance is veiled.
        stage.Mist(.28, .6);
        stage.Row(-.015, .40, storey: .047, seed: 21);
        stage.Row(.885, 1.02, storey: .047, seed: 22);
        // The steamer is painted after the bridge and stands at .645, between the piers at .535
        // and .775. Move the piers and it has to move too.
        new Bridge(From: .36, LeftPier: .535, RightPier: .775, To: .93, Raised: true).Draw(stage);
        stage.Steamer(.645, .19);
        foreach (var x in (double[])[.06, .17, .28, .945]) stage.Lamp(x, .195, glow: .9);
    }

    /// <summary>
    /// The share of the width where the avenue vanishes. Walls, wires, road seams and shimmer run
    /// to it, so a change here moves them together; lamps and walkers have places of their own and
    /// would not follow.
    /// </summary>
    const double NevskyEnd = .47;

    /// <summary>The avenue: two walls of houses, the needle at its end, a tram.</summary>
    public static void Nevsky(Stage stage)
    {
        stage.Heaven(seed: 5, disc: .415);
        stage.FarRoofs(seed: 4, tall: .91, from: .2, to: .8);
        stage.Dome(.535, .64);
        stage.Spire(NevskyEnd - .003, 1);
        stage.Mist(.39);
        stage.StreetWall(left: true, NevskyEnd, seed: 5);
        stage.StreetWall(left: false, NevskyEnd, seed: 12);
        // Called on the canvas because this glow needs two radii, one from the width and one from
        // the ground height, while Stage.Glow takes a single one. Coming after the walls, it lies
        // over their far ends.
        stage.Canvas.Glow(stage.Across(NevskyEnd), stage.Up(.09), stage.Across(.17), stage.Ground * .67, stage.Inks.Horizon, stage.Inks.ByLight(.9, .65));

        // Heights shrink toward the vanishing point: lamps about .23 away from it are .71 tall,
        // those about .11 away .41. The walkers below follow the same rule, from .45 far out to
        // .18 close to it.
        stage.Lamp(.245, .71);
        stage.Lamp(.36, .41, glow: .8);
        stage.Lamp(.585, .41, glow: .8);
        stage.Lamp(.715, .71);
        stage.Wires(NevskyEnd);
        stage.Tram(.487, .26);

        stage.Umbrella(.085, .45, Inks.Copper);
        stage.Umbrella(.305, .35, Inks.Ochre);
        stage.Traveller(.335, .30);
        stage.Traveller(.40, .21);
        stage.Umbrella(.435, .18, Inks.Copper);
        stage.Umbrella(.655, .32, Inks.Ochre);
        stage.Traveller(.93, .42);
    }

    /// <summary>
    /// The avenue's road surface. It needs the same vanishing point as the stage, or the seams
    /// would not meet the walls.
    /// </summary>
    public static void NevskyRoad(Floor floor)
    {
        floor.Wet();
        floor.Seams(NevskyEnd, floor.Inks.Ink, .13, -.78, 1.9);
        floor.Seams(NevskyEnd, floor.Inks.Shine, .11, .10, .32, .84, 1.06);
        floor.Shimmer(NevskyEnd, floor.Inks.ByLight(.7, .6));
    }

    /// <summary>The hotel's front in cold silver light; the only yellow window belongs to the bar across the street.</summary>
    public static void SilverStreet(Stage stage)
    {
        var inks = stage.Inks;
        // A copy of the stage whose windows are unlit; the given stage keeps its own inks. Both
        // share one canvas, so the houses drawn through the copy land in the same picture, while
        // everything else here uses the lit stage.
        var quiet = stage with { Inks = inks with { Lit = 0 } };
        var silver = Color("#DDEBF0");
        stage.Heaven(seed: 23, disc: .70);
        stage.FarRoofs(seed: 14, tall: .9);
        stage.Mist(.4);
        quiet.House(-.04, .15, new House(8.2, 4, inks.Walls[4], 5, Shops: false));
        quiet.House(.155, .168, new House(19, 5, Mix(inks.Walls[3], silver, .25), 6, Shops: false));
        Porch(stage, .41, silver);
        quiet.House(.835, .15, new House(9, 3, Mix(inks.Walls[1], inks.Ink, .25), 8, Shops: false));
        BosunWindow(stage, .90);

        stage.Lamp(.20, .60);
        stage.Lamp(.72, .60);
        stage.Taxi(.555, .20);
        stage.Umbrella(.355, .40, Inks.Copper);
        stage.Traveller(.455, .36, mirrored: true);
        stage.Umbrella(.785, .36, Inks.Ochre);
    }

    /// <summary>
    /// The glass entrance, drawn in units of its own height. Its glow starts at .25 and rises to
    /// .60 when Dark is 1, so it shines even in full light.
    /// </summary>
    static void Porch(Stage stage, double at, SKColor light) => stage.Stand(at, .42, c =>
    {
        var ink = stage.Inks.Ink;
        c.Rectangle(-1.0, -.86, 2.0, .86, Mix(light, ink, stage.Inks.ByLight(.25, .05)));
        for (var i = 0; i <= 4; i++) c.Rectangle(-1.02 + i * .5, -.86, .04, .86, ink);
        c.Rectangle(-1.0, -.62, 2.0, .03, ink);
        c.Shape($"M-1.25,-.86h2.5l.14,.2h-2.78z", Color("#3E5F78"));
        c.Rectangle(-1.39, -.68, 2.78, .05, light);
        foreach (var x in (double[])[-1.3, 1.26]) c.Rectangle(x, -.66, .04, .66, ink);
        c.Glow(0, -.4, 2.4, 1.5, light, .25 + .35 * stage.Inks.Dark);
    });

    static void BosunWindow(Stage stage, double at) => stage.Stand(at, .27, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.95, -.86, 1.9, .72, inks.Ink);
        c.Rectangle(-.88, -.79, 1.76, .58, Mix(inks.Lamp, inks.Shine, .3));
        foreach (var x in (double[])[-.5, -.2, .45])
        {
            c.Oval(x, -.5, .08, .1, inks.Ink);
            c.Shape($"M{x - .17},-.21c0,-.26 .34,-.26 .34,0z", inks.Ink);
        }
        c.Rectangle(-.02, -.79, .04, .58, inks.Ink);
        c.Glow(0, -.5, 2.3, 1.7, inks.Lamp, .45 + .35 * inks.Dark);
        // The sign gets its own origin and scale, in which the disc has radius 1. Save and Restore
        // must stay paired, since Stand restores the canvas after this lambda and would otherwise
        // return to the wrong state.
        c.Save();
        c.Translate(-1.2f, -1.05f);
        c.Scale(.32f);
        c.Oval(0, 0, 1, 1, inks.Ink);
        Emblems.Anchor(c, inks.Lamp);
        c.Restore();
    });
}
