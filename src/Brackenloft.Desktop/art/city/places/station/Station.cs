/*
 * Paints a train shed in perspective, in two halves: Scenery for what stands, Ground for the wet
 * floor. Both take their depth from Middle. WaitingRooms draws a long flat wall, and Recede is
 * what sets it into the distance.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The train shed under its glass roof, open at the far end. The clock over the exit runs four minutes slow.</summary>
public static class Station
{
    /// <summary>
    /// Vault, train, waiting rooms, clock and floor seams all use this point. Give one of them
    /// another value and its lines no longer run to the same place as the rest.
    /// </summary>
    const double Middle = .47;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        var iron = Mix(inks.Ink, inks.Back, .25);
        stage.Heaven(seed: 17, disc: .60);
        stage.FarRoofs(seed: 8, tall: .9, from: .3, to: .64);
        stage.Spire(.56, .62);
        stage.Mist(.3);
        new Vault(Middle, .19, .74).Draw(stage, near: iron.Alpha(.10), far: inks.Horizon.Alpha(.05), rib: iron);
        stage.Train(left: true, Middle, inks.ByLight(Inks.Copper, Color("#1E5A58")), Inks.Paper);
        stage.Recede(left: false, Middle, .30, c => WaitingRooms(c, inks));

        stage.Clock(Middle, above: .60, radius: .17, minutesSlow: 4);
        stage.Lamp(.66, .55);
        stage.Traveller(.33, .34);
        stage.Traveller(.43, .20, mirrored: true);
        stage.Person(.445, .19);
        stage.Traveller(.60, .30, mirrored: true);
        stage.Traveller(.86, .44, luggage: Inks.Red);
    }

    public static void Ground(Floor floor)
    {
        floor.Wet();
        floor.Seams(Middle, floor.Inks.Shine, .12, -.3, .2, .74, 1.24);
        floor.Shimmer(Middle, .5);
    }

    static void WaitingRooms(SKCanvas c, Inks inks)
    {
        const double Depth = 58;
        var wall = Mix(inks.Walls[3], inks.Ink, .1);
        c.Rectangle(-1, -2.5, Depth + 1, 2.5, wall);
        c.Rectangle(-1, -2.5, Depth + 1, .2, Mix(wall, inks.Shine, .3));
        // Two loop variables of different types, declared as a tuple: x is the position and i the
        // number of the bay. Stopping 2 short of Depth keeps the last arch whole; there are 27,
        // the last starting at 54.4.
        for (var (x, i) = (-.2, 0); x < Depth - 2; x += 2.1, i++)
        {
            // One bay in three, beginning with the second, gets plain pane colour; the others are
            // lit.
            var glass = i % 3 == 1 ? inks.Pane : Mix(inks.Lamp, inks.Shine, inks.ByLight(.6, .3));
            c.Arch(x - .1, 0, 1.6, 2.05, Mix(wall, inks.Ink, .35));
            c.Arch(x, 0, 1.4, 1.9, glass);
            c.Rectangle(x, -1.25, 1.4, .08, Mix(wall, inks.Ink, .5));
            c.Rectangle(x + .66, -1.9, .08, 1.9, Mix(wall, inks.Ink, .5));
        }
    }
}
