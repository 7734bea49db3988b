/*
 * Paints the hostel's bedroom. Scenery works from the plank wall through window, radiator, bunks
 * and lockers to the television and a seated guest. The view outside is a scene of its own: Well
 * is handed to the window as a callback and draws on the stage it receives, with Pane for the
 * windows of the back wall. Television works in local units above the floor, Lockers in fractions
 * of the stage.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Teremok behind its hall: bunks, one big window on the yard, one lamp, socks on the radiator, and a serial.</summary>
public static class HostelRoom
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#C08A58"));
        for (var y = .1; y < 1; y += .125) stage.Block(0, 1, y, y + .014, inks.Indoors(Color("#8A5A38")));
        stage.Window(.37, .64, .33, .93, Inks.Paper, Well, panes: 4);
        stage.Curtains(.37, .64, .24, .96, Inks.Copper);
        stage.Radiator(.42, .59, .25, socks: true);
        stage.Bunk(.02, .86, Color("#4A78A0"), Color("#A0604A"));
        Lockers(stage, .25, .335);
        stage.Bunk(.765, .86, Color("#C98A2B"), Color("#5B7F8A"));
        stage.Bunk(1.165, .86, Color("#8A6AA8"), Color("#6E7F5A"), mirrored: true);
        stage.HangingLamps(.74, Inks.Copper, .505);
        stage.Stand(.703, 1, c => Television(c, inks));
        stage.Chair(.61, .32);
        // The sitter shares the chair's .61 and is painted after it, so the two have to move
        // together.
        stage.Sitting(.61, .34, .16);
    }

    /// <summary>A courtyard as deep as a well: three walls, other people's windows, and not much sky.</summary>
    static void Well(Stage view)
    {
        // The fixed seed gives the same sequence of numbers at every redraw, so windows don't
        // flicker on and off. The back wall uses the first 16 numbers and each side wall the next
        // 8; an extra draw in between changes every window after it.
        var (inks, random) = (view.Inks, new Random(21));
        var wall = Mix(inks.Walls[4], inks.Back, .25);
        view.Fade(0, 1, .5, 1, inks.SkyMiddle, inks.Horizon);
        view.Block(.27, .73, 0, .86, wall);
        view.Block(.26, .74, .84, .88, Mix(wall, inks.Ink, .45));
        for (var row = 0; row < 4; row++)
        {
            for (var column = 0; column < 4; column++) Pane(view, .30 + column * .108, .15 + row * .175, .066, .11, random, wall);
        }
        foreach (var side in (int[])[-1, 1])
        {
            // The left wall takes .34 ink and the right only .12, as if light fell from one side.
            var flank = Mix(side < 0 ? wall : inks.Walls[4], inks.Ink, side < 0 ? .34 : .12);
            // Depth 0 is the edge of the view, at 0 or 1; depth 1 lies at .23 or .77.
            double X(double depth) => view.Across(.5 + side * (.5 - depth * .23));
            // Everything on the side walls runs toward the back one.
            double Y(double depth, double above) => view.Up(.42 + (above - .42) * (1.55 - depth * .55));
            // Y stretches heights around eye level at .42, by 1.55 at depth 0 and by 1 at depth 1.
            // The near roof edge at .9 therefore comes out at 1.164, above the view, and the line
            // falls to .88 at the far end.
            view.Canvas.Shape($"M{X(0)},{Y(0, .9)}L{X(1)},{Y(1, .88)}V{view.Ground}H{X(0)}z", flank);
            view.Canvas.Outline($"M{X(0)},{Y(0, .9)}L{X(1)},{Y(1, .88)}", Mix(flank, inks.Ink, .5), view.Ground * .03);
            for (var i = 0; i < 8; i++)
            {
                // i % 2 picks the nearer or farther window, i / 2 the row. The rows use the same
                // .15 and .175 as the back wall, so at depth 1 they would meet its heights.
                var (near, low) = (.12 + i % 2 * .44, .15 + i / 2 * .175);
                var glass = random.NextDouble() < inks.Lit ? inks.Lamp : inks.Pane;
                view.Canvas.Shape($"M{X(near)},{Y(near, low)}V{Y(near, low + .11)}L{X(near + .28)},{Y(near + .28, low + .11)}V{Y(near + .28, low)}z", glass);
            }
        }
        view.Block(.27, .73, 0, .07, Mix(inks.Street, inks.Ink, .2));
    }

    static void Pane(Stage view, double x, double low, double wide, double high, Random random, SKColor wall)
    {
        var inks = view.Inks;
        view.Block(x - .008, x + wide + .008, low - .015, low + high + .015, Mix(wall, inks.Shine, inks.ByLight(.35, .15)));
        // NextDouble stays below 1, so Lit = 0 lights no window and Lit = 1 lights them all. The
        // caller's Random is passed in because a new one here would repeat its first number for
        // every pane.
        view.Block(x, x + wide, low, low + high, random.NextDouble() < inks.Lit ? inks.Lamp : inks.Pane);
    }

    /// <summary>Alejandra has just heard the truth.</summary>
    static void Television(SKCanvas c, Inks inks)
    {
        var wood = inks.Indoors(Color("#6A4030"));
        c.Rectangle(-.27, -.34, .54, .30, wood);
        c.Rectangle(-.29, -.36, .58, .035, Mix(wood, inks.Shine, .3));
        c.Rectangle(-.005, -.32, .01, .26, Mix(wood, inks.Ink, .5));
        foreach (var x in (double[])[-.24, .20]) c.Rectangle(x, -.04, .04, .04, inks.Ink);
        c.Outline($"M0,-.76L-.15,-.95M0,-.76L.13,-.97", inks.Ink, .013);
        c.RoundRectangle(-.27, -.76, .54, .40, .035, inks.Indoors(Color("#3E4648")));
        c.Rectangle(-.235, -.725, .38, .33, Color("#8FD0D4"));
        c.Save();
        // The clip repeats the screen's box and keeps shoulders and hair inside it. Restore must
        // follow before the knobs, since they sit at .205 and the screen ends at .145.
        c.ClipRect(Box(-.235, -.725, .38, .33));
        c.Bust(-.12, -.395, .22, Color("#5A3A60"));
        c.Shape($"M-.18,-.50Q-.20,-.63 -.12,-.63T-.06,-.50L-.08,-.59Q-.12,-.61 -.155,-.58z", Color("#C0603A"));
        c.Bust(.06, -.395, .22, Color("#2A4468"));
        c.Restore();
        foreach (var y in (double[])[-.68, -.60]) c.Oval(.205, y, .02, .02, inks.Indoors(Inks.Paper));
        for (var y = -.52; y < -.41; y += .025) c.Rectangle(.18, y, .05, .009, inks.Ink);
        c.Glow(-.05, -.56, .8, .65, Color("#8FD0D4"), .18 + .3 * inks.Dark);
    }

    static void Lockers(Stage stage, double from, double to)
    {
        SKColor[] doors = [Color("#5B7F8A"), Color("#B98A58"), Color("#6E8F78")];
        // The row is divided by the number of colours, so another colour makes narrower lockers
        // rather than a longer row. Doors fill .94 of a step, and the rest is the gap.
        var step = (to - from) / doors.Length;
        for (var i = 0; i < doors.Length; i++)
        {
            var x = from + i * step;
            var door = stage.Inks.Indoors(doors[i]);
            stage.Block(x, x + step * .94, .02, .62, door);
            // Three slits, at .50, .53 and .56.
            for (var slit = .50; slit < .58; slit += .03) stage.Block(x + step * .25, x + step * .7, slit, slit + .01, Mix(door, stage.Inks.Ink, .5));
            stage.Block(x + step * .75, x + step * .84, .28, .34, stage.Inks.Ink);
        }
    }
}
