/*
 * Paints interiors onto a Stage by laying flat shapes over one another, roughly from the back wall
 * forward to furniture and people. The public methods take canvas and palette from their argument
 * and keep nothing between calls, while the private helpers each draw one prop for the scene that
 * calls them. Positions and heights are fractions of the stage, with heights rising from the
 * floor; code inside Stand uses the prop's own units instead, where negative y points up. Later
 * shapes cover earlier ones, so the order of calls is part of the picture.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Places where people stay: some by choice.</summary>
public static class Rooms
{
    /// <summary>The Teremok: bunks, one big window, one lamp, socks on the radiator.</summary>
    public static void Hostel(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#C08A58"));
        for (var y = .1; y < 1; y += .125) stage.Block(0, 1, y, y + .014, inks.Indoors(Color("#8A5A38")));
        stage.Window(.37, .64, .33, .93, Inks.Paper, view =>
        {
            // The view's stage is only as large as the glass, so .42 and .8 are fractions of the
            // window and not of the room. The spire comes after the rooftops and therefore stands
            // in front of them.
            Room.Rooftops(view);
            view.Spire(.42, .8);
        }, panes: 4);
        stage.Curtains(.37, .64, .24, .96, Inks.Copper);
        stage.Radiator(.42, .59, .25, socks: true);
        stage.Bunk(.02, .86, Color("#4A78A0"), Color("#A0604A"));
        Lockers(stage, .25, .335);
        stage.Bunk(.70, .86, Color("#C98A2B"), Color("#5B7F8A"));
        stage.Bunk(1.10, .86, Color("#8A6AA8"), Color("#6E7F5A"), mirrored: true);
        // .505 is the middle of the window, (.37 + .64) / 2, so the lamp hangs before the glass;
        // it has to move if the window does.
        stage.HangingLamps(.74, Inks.Copper, .505);
        stage.Sitting(.40, .34, .16);
    }

    /// <summary>
    /// The range is split evenly by the number of colours, so another colour makes every door
    /// narrower. From .25 to .335 with three doors, each step is about .028.
    /// </summary>
    static void Lockers(Stage stage, double from, double to)
    {
        SKColor[] doors = [Color("#5B7F8A"), Color("#B98A58"), Color("#6E8F78")];
        var step = (to - from) / doors.Length;
        for (var i = 0; i < doors.Length; i++)
        {
            var x = from + i * step;
            var door = stage.Inks.Indoors(doors[i]);
            // A door fills 94% of its step; the rest stays unpainted and shows as the gap between
            // lockers.
            stage.Block(x, x + step * .94, .02, .62, door);
            // Gives three slits, at .50, .53 and .56, since the next one, .59, is past the limit.
            for (var slit = .50; slit < .58; slit += .03) stage.Block(x + step * .25, x + step * .7, slit, slit + .01, Mix(door, stage.Inks.Ink, .5));
            stage.Block(x + step * .75, x + step * .84, .28, .34, stage.Inks.Ink);
        }
    }

    /// <summary>The Silver Palace: marble columns, a chandelier, keys behind the desk.</summary>
    public static void Lobby(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#7F9AA8"));
        stage.Panelling(.34, Color("#566F80"), 12);
        stage.Window(.08, .20, .16, .90, Inks.Paper, Room.Rooftops);
        stage.Curtains(.08, .20, .08, .94, Color("#2F5A70"));
        stage.Window(.80, .92, .16, .90, Inks.Paper, Room.Rooftops);
        stage.Curtains(.80, .92, .08, .94, Color("#2F5A70"));
        // The key rack and both clerks come before the counter, which then hides their lower
        // parts. Drawn later, the clerks would stand in front of their own desk.
        Keys(stage, .385, .615);
        stage.Person(.45, .62);
        stage.Person(.56, .60, mirrored: true);
        stage.Counter(.36, .64, .26, Color("#3E5468"), Color("#DCE3E2"));
        // .295 is the top of the counter: its height .26 plus the .035 that Counter adds for the
        // slab. Change both together or the lamps float or sink.
        stage.DeskLamp(.385, .295, .2, Color("#DCE3E2"));
        stage.DeskLamp(.615, .295, .2, Color("#DCE3E2"));
        // The four places mirror each other about the middle, .035 with .965 and .27 with .73, and
        // frame the two windows.
        foreach (var x in (double[])[.035, .27, .73, .965]) Column(stage, x);
        stage.Chandelier(.50, above: .73);
        stage.Plant(.315, .46);
        stage.Plant(.685, .46);
        stage.Traveller(.335, .52, luggage: Inks.Red);
        stage.Armchair(.14, Color("#2F6F78"));
        stage.Armchair(.85, Color("#2F6F78"));
        stage.Sitting(.845, .36, .15);
    }

    /// <summary>
    /// Draws 48 pigeonholes in four rows of twelve on a dark board. The rows sit at fixed heights
    /// to suit the board's .30 to .86, so only the width follows the arguments.
    /// </summary>
    static void Keys(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        stage.Block(from - .008, to + .008, .30, .86, inks.Indoors(Color("#5E4636")));
        for (var i = 0; i < 48; i++)
        {
            // The remainder picks the column and the whole-number division picks the row, counted
            // from the bottom. With the lobby's range, i = 13 is column 1, row 1: x is .385 + .23
            // * 1.1 / 12, about .406, and y is .46.
            var (x, y) = (from + (to - from) * (i % 12 + .1) / 12, .33 + i / 12 * .13);
            stage.Block(x, x + (to - from) / 15, y, y + .105, Mix(inks.Ink, inks.Lamp, .18));
            // This is true for multiples of five, so ten of the 48 holes stay empty and the rack
            // looks used.
            if (i * 7 % 5 == 0) continue;
            // The key's offsets are absolute while the hole's width is (to - from) / 15, so a rack
            // narrower than .135 would let keys stick out of their holes.
            stage.Block(x + .005, x + .0075, y + .03, y + .085, Inks.Ochre);
            stage.Block(x + .0035, x + .009, y + .02, y + .045, Inks.Ochre);
        }
    }

    /// <summary>
    /// With a size of 1 the column spans the full height, from 0 at the floor to -1 at the ceiling.
    /// Foot and capital are wider than the shaft and come last, so they cover its ends and the
    /// vein.
    /// </summary>
    static void Column(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var marble = stage.Inks.Indoors(Color("#E3E4DC"));
        c.Rectangle(-.11, -1, .22, 1, marble);
        c.Rectangle(.02, -1, .09, 1, Mix(marble, stage.Inks.Ink, .22));
        c.Outline($"M-.08,-.2q.08,-.2 .03,-.34t.06,-.3", Mix(marble, stage.Inks.Ink, .3), .008);
        c.Rectangle(-.15, -.08, .30, .08, Mix(marble, stage.Inks.Ink, .35));
        c.Rectangle(-.15, -1, .30, .07, Inks.Ochre);
    });

    /// <summary>The slammer: a bench, bars, a tube that cannot make up its mind.</summary>
    public static void Cell(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#8A9A8C"));
        stage.Block(0, 1, 0, .46, inks.Indoors(Color("#4F6A62")));
        Scratches(stage);
        stage.Window(.64, .72, .60, .86, Color("#6F7A74"), Room.Rooftops, panes: 5);
        stage.Stand(.36, .10, c =>
        {
            c.Rectangle(-5.2, -.4, 10.4, .5, inks.Ink);
            c.RoundRectangle(-4.8, .1, 9.6, .34, .17, Color("#F2FFF0"));
            // A dull patch over part of the lit tube, so it must follow it. The glow is centred on
            // the other side, at -1.6, which leaves this stretch looking dead.
            c.RoundRectangle(1.2, .1, 1.5, .34, .1, Color("#7FA095"));
            c.Glow(-1.6, .3, 8, 7, Color("#CFF5DC"), .75);
        }, above: .90);
        stage.Block(.14, .60, .20, .25, inks.Indoors(Color("#A87A50")));
        foreach (var x in (double[])[.16, .37, .575]) stage.Block(x, x + .008, 0, .20, inks.Ink);
        // Both sitters get .25, the height of the bench's upper edge.
        stage.Sitting(.25, .42, .25);
        stage.Sitting(.47, .40, .25, mirrored: true);
        // Last of all, so that the bars stand between the viewer and everything in the cell.
        Bars(stage);
    }

    /// <summary>
    /// Four tallies of five: four uprights, then one slanting stroke that runs from left of the
    /// first to right of the last and so crosses them all.
    /// </summary>
    static void Scratches(Stage stage)
    {
        for (var i = 0; i < 4; i++)
        {
            stage.Stand(.405 + i * .022, .12, c =>
            {
                for (var x = 0; x < 4; x++) c.Line(x * .17, -.9, x * .17 + .03, 0, Inks.Paper.Alpha(.55), .05);
                c.Line(-.12, -.2, .68, -.72, Inks.Paper.Alpha(.55), .05);
            }, above: .56);
        }
    }

    static void Bars(Stage stage)
    {
        var iron = stage.Inks.Ink;
        // Yields 29 bars, the last starting at .978. Each is .0062 wide, which leaves gaps of
        // about .028 to see through.
        for (var x = .012; x < 1; x += .0345)
        {
            stage.Block(x, x + .0062, 0, 1, iron);
            // The same tint as the glow of the tube in Cell, so the bars seem lit by it; change
            // the two together.
            stage.Block(x + .001, x + .002, 0, 1, Mix(iron, Color("#CFF5DC"), .45));
        }
        stage.Block(0, 1, .90, .945, iron);
        stage.Block(0, 1, .10, .145, iron);
        stage.Block(.80, .835, .36, .56, iron);
        // .8175 is the middle of the lock plate, which runs from .80 to .835.
        stage.Stand(.8175, .1, c =>
        {
            c.Oval(0, -.2, .2, .2, Inks.Ochre);
            c.Rectangle(-.08, -.2, .16, .5, Inks.Ochre);
        }, above: .45);
    }

    /// <summary>The first thing you see in hospital: a lamp, and heads bending over you.</summary>
    public static void WhiteLight(Stage stage)
    {
        // Colours here and in Head are used as written, without Inks.Indoors, so the palette
        // doesn't tint this scene.
        var mask = Color("#7FB5B0");
        stage.Fade(0, 1, 0, 1, Color("#C9DEDF"), Color("#EEF5F0"));
        for (var x = 0.0; x < 1; x += .0625) stage.Block(x, x + .0015, 0, 1, Color("#A9C4C6"));
        for (var y = .1; y < 1; y += .3) stage.Block(0, 1, y, y + .008, Color("#A9C4C6"));
        stage.Stand(.5, .46, c =>
        {
            c.Rectangle(-.06, -2, .12, 1.4, Color("#5F8086"));
            c.Oval(0, 0, 1.9, .96, Color("#8FB0B4"));
            c.Oval(0, .03, 1.78, .87, Color("#DCEBEA"));
            for (var i = 0; i < 7; i++)
            {
                // Bulb 0 takes the centre and the other six sit 60 degrees apart on a flattened
                // ring; bulb 1 lands near (1.0, .28). Without the special case bulb 0 would fall
                // on bulb 6 at (0, .56) and leave the middle empty.
                var (x, y) = i == 0 ? (0, 0) : (Math.Sin(i * Math.PI / 3) * 1.15, Math.Cos(i * Math.PI / 3) * .56);
                c.Oval(x, y, .44, .27, Color("#BFE0E4"));
                c.Oval(x, y, .38, .23, SKColors.White);
            }
            c.Glow(0, 0, 6.4, 2.6, SKColors.White, 1);
        }, above: .52);
        // Positive degrees turn clockwise, so the left head tips right and the right one tips
        // left, both toward the middle.
        Head(stage, .17, 1.05, mask, lean: 14);
        Head(stage, .83, 1.0, mask, lean: -14);
    }

    static void Head(Stage stage, double at, double tall, SKColor mask, float lean) => stage.Stand(at, tall, c =>
    {
        var coat = Color("#3F6F76");
        // Turning the canvas before the first shape tilts shoulders, face and mask as one about
        // the stand's origin.
        c.RotateDegrees(lean);
        c.Shape($"M-.62,.1C-.6,-.26 -.3,-.3 0,-.3C.3,-.3 .6,-.26 .62,.1z", coat);
        c.Rectangle(-.09, -.4, .18, .16, Color("#A9705A"));
        c.Oval(0, -.58, .2, .25, Color("#C98E68"));
        c.Shape($"M-.21,-.62C-.24,-.96 .24,-.96 .21,-.62z", coat);
        c.Shape($"M-.2,-.54H.2C.2,-.4 .1,-.32 0,-.32C-.1,-.32 -.2,-.4 -.2,-.54z", mask);
        foreach (var x in (double[])[-.08, .08]) c.Oval(x, -.585, .03, .018, Color("#20394A"));
    });

    /// <summary>
    /// Both steps scale with the floor's own size. The glow goes on after the mirror and is centred
    /// on the line floor.Ground, halfway across.
    /// </summary>
    public static void WhiteFloor(Floor floor)
    {
        floor.Mirror(Color("#C4D8D8"), .5);
        floor.Canvas.Glow(floor.Width * .5, floor.Ground, floor.Width * .6, floor.Height * .5, SKColors.White, .8);
    }

    /// <summary>The ward: your bed, a drip, the window with everybody else's weather.</summary>
    public static void Ward(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#C4D4C4"));
        stage.Block(0, 1, 0, .36, inks.Indoors(Color("#7FA898")));
        // Straddles the paint's upper edge at .36 and hides the seam.
        stage.Block(0, 1, .35, .37, inks.Indoors(Inks.Paper));
        stage.Window(.40, .60, .30, .92, Inks.Paper, Room.Rooftops);
        stage.Curtains(.40, .60, .22, .95, Color("#E3DCC4"));
        stage.Radiator(.44, .56, .18, socks: false);
        stage.Bed(.10, .50, Color("#4F8A9A"), taken: true);
        stage.Bed(.68, .50, Color("#4F8A9A"));
        Drip(stage, .085);
        Monitor(stage, .335, .62);
        stage.Stand(.64, .30, c =>
        {
            c.Rectangle(-.35, -.9, .7, .9, inks.Indoors(Inks.Paper));
            c.Rectangle(-.3, -.6, .6, .05, inks.Ink.Alpha(.5));
            // Two fruits rest on the cabinet top at -.9, and the third sits above and between
            // them.
            foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.15, -1), (.07, -1), (-.04, -1.17)]) c.Oval(x, y, .11, .11, Color("#E08A3C"));
        });
        stage.HangingLamps(.80, Color("#5F9088"), .24);
        stage.Person(.375, .60, mirrored: true);
    }

    /// <summary>
    /// The tube starts at (.085, -.77), the middle of the bag's lower edge, so moving the bag means
    /// moving the tube.
    /// </summary>
    static void Drip(Stage stage, double at) => stage.Stand(at, .86, c =>
    {
        c.Rectangle(-.01, -1, .02, 1, stage.Inks.Ink);
        c.Rectangle(-.1, -.02, .2, .02, stage.Inks.Ink);
        c.Rectangle(-.08, -1, .16, .02, stage.Inks.Ink);
        c.RoundRectangle(.03, -.97, .11, .2, .03, Color("#DDF0EC"));
        c.Rectangle(.03, -.86, .11, .07, Color("#8FC4C0"));
        c.Outline($"M.085,-.77C.08,-.5 .3,-.6 .34,-.36", Color("#DDF0EC"), .008);
    });

    static void Monitor(Stage stage, double at, double above) => stage.Stand(at, .24, c =>
    {
        // The pole ends 2.6 units below the screen's centre, or .624 at this size, which just
        // reaches the floor from the .62 that Ward passes. Another height needs another length.
        c.Rectangle(-.04, .4, .08, 2.2, stage.Inks.Ink);
        c.RoundRectangle(-.7, -.5, 1.4, 1, .08, stage.Inks.Ink);
        c.Rectangle(-.6, -.4, 1.2, .8, Color("#14343A"));
        // The steps of the trace add up to 1.1 across and nothing down, so it ends at .55, level
        // with its start and as far from the screen's edge.
        c.Outline($"M-.55,.05h.3l.08,-.14l.1,.4l.12,-.6l.1,.44l.06,-.1h.34", Color("#8FF0C0"), .05);
        c.Glow(0, 0, 1.4, 1.2, Color("#6FE0B0"), .35);
    }, above);
}
