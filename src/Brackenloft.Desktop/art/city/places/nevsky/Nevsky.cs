/*
 * Paints the avenue in two halves: Scenery draws sky, houses, tram and people on a Stage, and
 * Ground draws the wet pavement on a Floor. NevskyEnd ties them together, because walls, wires,
 * seams and shimmer all have to meet at the same point.
 */
namespace Brackenloft.Desktop.Art;

/// <summary>The avenue: two walls of houses, the needle at its end, a tram.</summary>
public static class Nevsky
{
    const double NevskyEnd = .47;

    public static void Scenery(Stage stage)
    {
        stage.Heaven(seed: 5, disc: .415);
        stage.FarRoofs(seed: 4, tall: .91, from: .2, to: .8);
        stage.Dome(.535, .64);
        stage.Spire(NevskyEnd - .003, 1);
        // Mist comes after the far roofs, dome and spire but before the house walls, so it veils
        // only the distance.
        stage.Mist(.39);
        stage.StreetWall(left: true, NevskyEnd, seed: 5);
        stage.StreetWall(left: false, NevskyEnd, seed: 12);
        stage.Canvas.Glow(stage.Across(NevskyEnd), stage.Up(.09), stage.Across(.17), stage.Ground * .67, stage.Inks.Horizon, stage.Inks.ByLight(.9, .65));

        stage.Lamp(.245, .71);
        stage.Lamp(.36, .41, glow: .8);
        stage.Lamp(.585, .41, glow: .8);
        stage.Lamp(.715, .71);
        stage.Wires(NevskyEnd);
        stage.Tram(.487, .26);

        // Figures shrink toward NevskyEnd: .45 at .085, .30 at .335, .18 at .435. A new one has to
        // fit that scale to look right.
        stage.Umbrella(.085, .45, Inks.Copper);
        stage.Umbrella(.305, .35, Inks.Ochre);
        stage.Traveller(.335, .30);
        stage.Traveller(.40, .21);
        stage.Umbrella(.435, .18, Inks.Copper);
        stage.Umbrella(.655, .32, Inks.Ochre);
        stage.Traveller(.93, .42);
    }

    public static void Ground(Floor floor)
    {
        floor.Wet();
        floor.Seams(NevskyEnd, floor.Inks.Ink, .13, -.78, 1.9);
        floor.Seams(NevskyEnd, floor.Inks.Shine, .11, .10, .32, .84, 1.06);
        floor.Shimmer(NevskyEnd, floor.Inks.ByLight(.7, .6));
    }
}
