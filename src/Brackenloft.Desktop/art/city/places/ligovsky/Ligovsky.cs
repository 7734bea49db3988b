/*
 * Paints a shabby street with a cellar club in it, and separately the wet ground before it.
 * Scenery works from the sky forwards: walls, tram and pharmacy sign, then the house with the
 * cellar, then the people. Both public methods take their vanishing point from LigovskyEnd, so the
 * seams in the ground run to the same place as the walls. Whether the club is open is asked once,
 * and the answer decides the neon, the door and the queue together.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Tired walls, a tram, a pharmacy, and the cellar with the neon fox. While it is open, there is a queue.</summary>
public static class Ligovsky
{
    const double LigovskyEnd = .56;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        // The copy has new walls and shares the rest with stage. Even walls are mixed with the
        // background colour and odd ones with a grey green, and the light sets how strongly. Only
        // the street walls and the house are drawn through it, so the other things keep their
        // clean colours.
        var tired = stage with { Inks = inks with { Walls = [.. inks.Walls.Select((wall, i) => Mix(wall, i % 2 == 0 ? inks.Back : Color("#6E7F72"), inks.ByLight(.55, .3)))] } };
        stage.Heaven(seed: 32, disc: .53);
        stage.FarRoofs(seed: 33, tall: .8, from: .3, to: .8);
        stage.Mist(.45);
        tired.StreetWall(left: true, LigovskyEnd, seed: 40);
        tired.StreetWall(left: false, LigovskyEnd, seed: 38);
        stage.Recede(left: true, LigovskyEnd, .25, c => Wear(c, inks));
        stage.Wires(LigovskyEnd);
        stage.TramAhead(LigovskyEnd, .40);
        PharmacyCross(stage, .245, .60);

        // Walls[1] needs at least two wall colours in the Inks, or this line throws. The house
        // must precede Cellar, whose sign and door are painted onto it.
        tired.House(.80, .29, new House(6.2, 3, tired.Inks.Walls[1], 39, Shops: false));
        var isOpen = stage.IsOpen(Scenes.Ligovsky.Burrow);
        Cellar(stage, .885, isOpen);
        stage.Umbrella(.672, .34, Inks.Copper);
        if (isOpen) Queue(stage);
        stage.Lamp(.36, .45);
        stage.Traveller(.13, .40);
        stage.Umbrella(.31, .34, Inks.Ochre);
    }

    public static void Ground(Floor floor)
    {
        floor.Wet();
        floor.Seams(LigovskyEnd, floor.Inks.Shine, .16, .30, .46, .66, .82);
        floor.Shimmer(LigovskyEnd, floor.Inks.ByLight(.5, .45));
    }

    static void Queue(Stage stage)
    {
        foreach (var (at, tall) in (ReadOnlySpan<(double, double)>)[(.70, .35), (.718, .32), (.757, .34), (.80, .36), (.818, .33)]) stage.Person(at, tall);
        stage.Traveller(.738, .36);
        stage.Person(.775, .33, mirrored: true);
        stage.Person(.945, .39, mirrored: true);
    }

    /// <summary>Drainpipes, and damp below the eaves.</summary>
    static void Wear(SKCanvas c, Inks inks)
    {
        // The fixed seed gives the same stains at each redraw; a changing one would make the damp
        // flicker.
        var random = new Random(35);
        for (var x = .7; x < 26; x += 1.9)
        {
            c.Rectangle(x, -4.2, .025, 4.2, inks.Ink.Alpha(.6));
            // A stain is .3 wide at the top and .08 at the bottom, and between 1 and 2.4 long.
            c.Shape($"M{x - .12},-4.1h.3l-.1,{1 + random.NextDouble() * 1.4}h-.08z", inks.Ink.Alpha(.16));
        }
    }

    static void PharmacyCross(Stage stage, double at, double above) => stage.Stand(at, .09, c =>
    {
        var green = Color("#3FBF8A");
        // The bracket reaches from -2.2 to the centre and is drawn first, so the cross hides its
        // end.
        c.Rectangle(-2.2, -.05, 2.2, .1, stage.Inks.Ink);
        c.Rectangle(-1, -.36, 2, .72, green);
        c.Rectangle(-.36, -1, .72, 2, green);
        c.Glow(0, 0, 4, 4, green, .25 + .5 * stage.Inks.Dark);
    }, above);

    static void Cellar(Stage stage, double at, bool isOpen)
    {
        var inks = stage.Inks;
        // Closed, the sign is still drawn, but in a dull red mixed with ink and without a glow.
        var neon = isOpen ? Color("#FF6A5A") : Mix(inks.Ink, Color("#D8685A"), .55);
        stage.Stand(at, .2, c =>
        {
            c.Oval(0, 0, 1.25, 1.25, inks.Ink);
            Emblems.Fox(c, neon);
            if (isOpen) c.Glow(0, 0, 3.2, 3.2, neon, .2 + .6 * inks.Dark);
        }, above: .66);
        stage.Stand(at, .36, c =>
        {
            c.Arch(-.44, 0, .88, .92, inks.Ink);
            if (isOpen)
            {
                c.Arch(-.32, 0, .64, .78, Mix(inks.Ink, neon, .3 + .5 * inks.Dark));
                // Dark bars across the lit opening make the stairs. They thin from .07 to .02 and
                // the gaps shrink from .05 to .04, so the steps seem to recede.
                foreach (var (y, high) in (ReadOnlySpan<(double, double)>)[(-.07, .07), (-.17, .05), (-.25, .035), (-.31, .02)]) c.Rectangle(-.32, y, .64, high, inks.Ink);
            }
            else ShutDoor(c, inks);
            foreach (var side in (int[])[-1, 1])
            {
                c.Line(side * .62, 0, side * .62, -.42, inks.Ink, .035);
                c.Line(side * .62, -.4, side * .36, -.2, inks.Ink, .03);
            }
        });
    }

    /// <summary>Two steel leaves, a handle to try, and a notice to read afterwards.</summary>
    static void ShutDoor(SKCanvas c, Inks inks)
    {
        var steel = inks.Outdoors(Color("#7C8A90"));
        // The same arch as the lit opening in Cellar, so both states fill the frame alike.
        c.Arch(-.32, 0, .64, .78, steel);
        foreach (var y in (double[])[-.44, -.12]) c.Rectangle(-.32, y, .64, .025, Mix(steel, inks.Ink, .35));
        c.Rectangle(-.012, -.78, .024, .78, inks.Ink);
        c.Rectangle(.05, -.36, .035, .14, inks.Ink);
        c.Rectangle(-.24, -.41, .15, .19, inks.Outdoors(Inks.Paper));
        for (var i = 0; i < 3; i++) c.Rectangle(-.215, -.375 + i * .045, .1, .014, inks.Ink);
    }
}
