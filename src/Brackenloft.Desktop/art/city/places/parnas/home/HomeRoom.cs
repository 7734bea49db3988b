/*
 * Draws the living room and its floor from five levels: bed, television, books, computer and
 * finish. Scenery paints the wall, window and doors first and the furniture over them. The finish
 * level runs through it all: it picks the wall, the curtains, the lighting and, in Ground, the
 * floor and the rug. Ground reads the same level 4, so both must keep that index for wall and
 * floor to match.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>
/// The room on the fourteenth floor. From left to right everything has a place of its own:
/// bed, bookshelf, desk under the window, loggia door, television.
/// </summary>
public static class HomeRoom
{
    const double Lamp = .152;

    public static void Scenery(Stage stage)
    {
        var (bed, television, books, computer, finish) = (stage.Level(0), stage.Level(1), stage.Level(2), stage.Level(3), stage.Level(4));
        stage.HomeWall(finish);
        stage.HomeWindow(.375, .602, .36, .91);
        stage.Radiator(.415, .565, .2, socks: false);
        foreach (var foot in (double[])[.424, .552]) stage.Block(foot, foot + .003, 0, .05, stage.Inks.Ink);
        stage.LoggiaDoor(.652, view => HomeView.Scenery(view, -2.3));
        // Curtains arrive with finish 2, and change colour above it.
        if (finish >= 2) stage.Curtains(.372, .605, .07, .945, Color(finish == 2 ? "#5F9A98" : "#E0CFA8"));
        HomeBeds.Draw(stage, .048, bed);
        Light(stage, finish);
        // The shelf itself depends on the book level; at 0 the wall stays bare.
        if (books > 0) stage.Shelf(.294, .345, .03, .84, 4, HomeStyle.Pine, 631, Wares.Book, light: .12);
        HomeTelevisions.Draw(stage, .842, television);
        HomeDesks.Draw(stage, .487, computer);
    }

    public static void Ground(Floor floor)
    {
        var finish = floor.Level(4);
        floor.HomeFloor(finish);
        if (finish == 3) Rug(floor);
    }

    static void Light(Stage stage, int finish)
    {
        // Finish 0 has a bare bulb, 1 and 2 a paper shade. From 3 on the heron hangs at the same
        // place across the room, and the light comes from a lamp on the floor.
        if (finish == 0) stage.BareBulb(Lamp, .76);
        else if (finish < 3) stage.PaperLampshade(Lamp);
        else
        {
            Heron(stage, Lamp);
            StandardLamp(stage, .024);
        }
    }

    static void StandardLamp(Stage stage, double at) => stage.Stand(at, .86, c =>
    {
        var inks = stage.Inks;
        var linen = inks.ByLight(Color("#F4E6C4"), Mix(inks.Shine, inks.Lamp, .3));
        c.Rectangle(-.008, -.8, .016, .8, Inks.Ochre);
        c.Rectangle(-.08, -.025, .16, .025, inks.Ink);
        c.Shape($"M-.075,-1H.075L.125,-.76H-.125z", linen);
        c.Rectangle(-.125, -.775, .25, .015, Mix(linen, inks.Ink, .25));
        // The glow grows with Dark and is gone at 0. It comes last so that it falls over shade and
        // pole.
        c.Glow(0, -.8, 1.7, 1.3, inks.Lamp, .85 * inks.Dark);
    });

    /// <summary>The heron from the house across the street, here with all of its legs.</summary>
    static void Heron(Stage stage, double at) => stage.Stand(at, .2, c =>
    {
        var inks = stage.Inks;
        // Here y = 0 is the middle of the picture, not a foot: at size .2 the frame reaches .112
        // above and below the .795 at which it hangs.
        c.Rectangle(-.87, -.56, 1.74, 1.12, inks.Indoors(HomeStyle.Oak));
        c.Rectangle(-.81, -.5, 1.62, 1, inks.Indoors(Inks.Paper));
        var blue = inks.Indoors(Color("#3B78A8"));
        c.Oval(.38, -.16, .19, .19, inks.Indoors(Color("#E8B58C")));
        c.Shape($"M-.62,.02C-.4,-.22 -.1,-.2 .04,-.04C.02,.1 -.2,.14 -.34,.1z", blue);
        c.Outline($"M-.02,-.04C.16,-.1 -.06,-.22 .1,-.34", blue, .055);
        c.Shape($"M.04,-.4L.16,-.38L.4,-.31L.1,-.28z", blue);
        c.Outline($"M-.16,.1L-.13,.4M-.24,.1L-.25,.26L-.15,.2", blue, .026);
        c.Line(-.7, .4, .7, .4, blue, .02);
    }, above: .795);

    static void Rug(Floor floor)
    {
        var (inks, canvas) = (floor.Inks, floor.Canvas);
        // Four cloths lie on top of one another, each drawn further in, so that the rims of the
        // lower ones show as borders. The order has to go from the outside in.
        Cloth(0, "#E2CFA4");
        Cloth(.008, "#2F5F78");
        Cloth(.026, "#C9A468");
        Cloth(.030, "#3F7484");
        foreach (var (y, size, count) in (ReadOnlySpan<(double, double, int)>)[(.036, .010, 13), (.078, .018, 11), (.134, .023, 11)])
        {
            for (var i = 0; i < count; i++)
            {
                // Whole-number division gives the middle index, 6 of 13, so an odd count keeps the
                // row centred on .5. The spacing widens towards the viewer, from about .044 in the
                // back row to .056 in the front one.
                var x = .5 + (i - count / 2) * (.040 + y * .12);
                canvas.Shape($"M{X(x - size * .8)},{Y(y)}L{X(x)},{Y(y - size)}L{X(x + size * .8)},{Y(y)}L{X(x)},{Y(y + size)}z", inks.Indoors(Color(i % 2 == 0 ? "#E2CFA4" : "#2F5F78")));
            }
        }

        double X(double share) => floor.Width * share;

        double Y(double share) => floor.Ground + floor.Height * share;

        void Cloth(double inset, string tone) =>
            canvas.Shape($"M{X(.19 + inset)},{Y(.014 + inset * .2)}H{X(.81 - inset)}L{X(.90 - inset)},{Y(.2 - inset)}H{X(.10 + inset)}z", inks.Indoors(Color(tone)).Alpha(.92));
    }
}
