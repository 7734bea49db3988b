/*
 * Paints the station hall from the inside. Station lays down the sky and the town first, then the
 * vault, the train on one side, the waiting rooms on the other, and last the clock and the
 * travellers, so the order of its calls decides what covers what. Platform paints the floor
 * separately and meets the hall through the shared Middle.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The railway station.</summary>
public static class Halls
{
    /// <summary>
    /// Vault, both receding sides, clock, floor seams and shimmer take this one value, so moving it
    /// keeps hall and floor lined up.
    /// </summary>
    const double Middle = .47;

    /// <summary>The train shed under its glass roof, open at the far end. The clock over the exit runs four minutes slow.</summary>
    public static void Station(Stage stage)
    {
        var inks = stage.Inks;
        var iron = Mix(inks.Ink, inks.Back, .25);
        stage.Heaven(seed: 17, disc: .60);
        stage.FarRoofs(seed: 8, tall: .9, from: .3, to: .64);
        stage.Spire(.56, .62);
        stage.Mist(.3);
        new Vault(Middle, .19, .74).Draw(stage, near: iron.Alpha(.10), far: inks.Horizon.Alpha(.05), rib: iron);
        stage.Recede(-.02, Middle, .30, c => Train.Coaches(c, inks, inks.ByLight(Inks.Copper, Color("#1E5A58")), Inks.Paper));
        stage.Recede(1.02, Middle, .30, c => WaitingRooms(c, inks));

        stage.Clock(Middle, above: .60, radius: .17, hours: 9.93);
        stage.Lamp(.66, .55);
        stage.Traveller(.33, .34);
        stage.Traveller(.43, .20, mirrored: true);
        stage.Person(.445, .19);
        stage.Traveller(.60, .30, mirrored: true);
        stage.Traveller(.86, .44, luggage: Inks.Red);
    }

    public static void Platform(Floor floor)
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
        // Steps of 2.1 from -.2 give 27 windows, the last at 54.4, which ends well inside the
        // wall's right edge at 58.
        for (var (x, i) = (-.2, 0); x < Depth - 2; x += 2.1, i++)
        {
            // Windows 1, 4, 7 and so on stay dark, the others are lit.
            var glass = i % 3 == 1 ? inks.Pane : Mix(inks.Lamp, inks.Shine, inks.ByLight(.6, .3));
            c.Shape($"M{x - .1},0v-1.25c0,-1.05 1.6,-1.05 1.6,0v1.25z", Mix(wall, inks.Ink, .35));
            c.Shape($"M{x},0v-1.2c0,-.95 1.4,-.95 1.4,0v1.2z", glass);
            c.Rectangle(x, -1.25, 1.4, .08, Mix(wall, inks.Ink, .5));
            c.Rectangle(x + .66, -1.9, .08, 1.9, Mix(wall, inks.Ink, .5));
        }
    }
}
