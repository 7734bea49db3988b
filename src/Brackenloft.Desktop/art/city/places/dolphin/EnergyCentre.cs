/*
 * Draws a control room whose right side depends on the level of the third extension: three more
 * cabinets, or a generator in their place. Cabinets, switch and generator are drawn in units of
 * their own size through Stand. Tray and Cable work straight on the canvas, where y grows downward
 * from the ceiling and lengths are fractions of the stage's height. Both take their colours from
 * Cables by the same index, so a cable matches its strand in the tray.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The energy centre: a hundred small lamps, each of which means something to somebody, and a generator waiting for its evening.</summary>
public static class EnergyCentre
{
    static readonly SKColor Steel = Color("#6E8CA4"), Yellow = Color("#E2AC3A");
    static readonly SKColor[] Cables = [Color("#E08A3A"), Color("#2F9A94"), Color("#E9DDC0")];

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#3E4E74"));
        stage.Dado(.07, Color("#2A3654"), Yellow);
        Tray(stage);
        // Asked once and used twice below, so that cabinets and generator can't both take the
        // right side.
        var hasGenerator = stage.Level(3) > 0;
        for (var i = 0; i < 6; i++) Cabinet(stage, .052 + i * .086, i);
        Switch(stage, .592, .56);
        // Cables hang whether or not there is a generator, and come before it so that it is
        // painted over their ends.
        for (var i = 0; i < 3; i++) Cable(stage, .52 + i * .012, .735 + i * .014, i);
        stage.HangingLamps(.80, Yellow, .655);
        // With a generator the condition fails at once and nothing is drawn. Otherwise the numbers
        // go on from 6 to 8, which gives these cabinets lamps and fronts of their own.
        for (var i = 0; i < 3 && !hasGenerator; i++) Cabinet(stage, .765 + i * .086, 6 + i);
        if (hasGenerator) Generator(stage, .845);
        stage.Person(.655, .60, mirrored: !inks.IsDay, details: c =>
        {
            c.Shape($"M-.07,-.88C-.07,-.97 .08,-.97 .08,-.88L.12,-.875V-.865H-.07z", Yellow);
            c.Outline($"M.03,-.68L.08,-.52L.20,-.56", inks.Ink, .05);
            c.Shape($"M.14,-.66L.27,-.62L.24,-.46L.11,-.50z", Inks.Paper);
        });
    }

    /// <summary>A ladder under the ceiling on which the cables lie.</summary>
    static void Tray(Stage stage)
    {
        var (inks, h) = (stage.Inks, stage.Ground);
        // Strands .024 thick lie .026 apart, which leaves a thin line of wall between them.
        for (var i = 0; i < 3; i++) stage.Canvas.Rectangle(0, h * (.015 + i * .026), stage.Width, h * .024, inks.Indoors(Cables[i]));
        stage.Block(0, 1, .90, .915, inks.Indoors(Steel));
        for (var x = h * .2; x < stage.Width; x += h * .42) stage.Canvas.Rectangle(x, 0, h * .02, h * .10, inks.Indoors(Steel));
    }

    static void Cabinet(Stage stage, double at, int number) => stage.Stand(at, .80, c =>
    {
        // A fixed seed for each cabinet keeps its lamps the same whenever the room is redrawn,
        // while neighbours differ.
        var (inks, random) = (stage.Inks, new Random(260 + number));
        var paint = inks.Indoors(number == 3 ? Color("#88A4B4") : Steel);
        c.Rectangle(-.31, -1, .62, 1, Mix(paint, inks.Ink, .45));
        c.Rectangle(-.29, -.98, .58, .93, paint);
        c.Rectangle(.20, -.98, .09, .93, Mix(paint, inks.Ink, .16));
        c.RoundRectangle(-.23, -.92, .40, .38, .02, inks.Ink);
        for (var row = 0; row < 5; row++)
        {
            for (var column = 0; column < 5; column++)
            {
                // Of ten equally likely numbers, 0 to 3 give green, 4 to 6 the lamp colour and 7
                // to 9 a dark lamp. The 25 draws come before those for the dials, so another row
                // or column would change their readings too.
                var light = random.Next(10) switch { < 4 => Color("#7FE0B0"), < 7 => inks.Lamp, _ => Mix(inks.Ink, Steel, .35) };
                c.Oval(-.18 + column * .075, -.87 + row * .07, .022, .022, light);
            }
        }
        c.Glow(-.03, -.73, .42, .36, Color("#9FE8C0"), .15 + .3 * inks.Dark);
        // Even numbers wear the warning triangle, odd ones two dials.
        if (number % 2 == 0)
        {
            c.Shape($"M-.03,-.47L.13,-.19H-.19z", Yellow);
            c.Shape($"M-.01,-.40L-.08,-.29H-.03L-.05,-.21L.03,-.32H-.02z", inks.Ink);
        }
        else
        {
            foreach (var x in (double[])[-.12, .07]) c.At(x, -.36, .085, dial => Plumbing.Gauge(dial, inks, random.NextDouble()));
        }
        for (var slit = 0; slit < 3; slit++) c.Rectangle(-.20, -.14 + slit * .025, .34, .010, inks.Ink.Alpha(.6));
        c.Rectangle(.225, -.56, .03, .12, inks.Ink);
    });

    /// <summary>The one lever everybody has been warned of.</summary>
    static void Switch(Stage stage, double at, double above) => stage.Stand(at, .30, c =>
    {
        // The board reaches .62 up and down from its origin, so the height passed in is that of
        // its middle, not its foot.
        var inks = stage.Inks;
        c.Rectangle(-.42, -.62, .84, 1.24, inks.Indoors(Color("#E9DDC0")));
        c.Rectangle(-.34, -.54, .68, 1.08, inks.Indoors(Color("#33405E")));
        foreach (var x in (double[])[-.18, .12]) foreach (var y in (double[])[-.36, .26]) c.Rectangle(x, y, .07, .14, Yellow);
        // The blades run along the middle of the contacts, at -.145 and .155, and reach into both
        // the upper and the lower ones: the switch is closed.
        foreach (var x in (double[])[-.165, .135]) c.Line(x + .02, .34, x + .02, -.34, inks.Indoors(Color("#D8874A")), .05);
        c.Rectangle(-.2, -.46, .44, .07, inks.Ink);
        c.Rectangle(-.03, -.76, .10, .34, inks.Ink);
        c.Oval(.02, -.80, .15, .15, Inks.Red);
    }, above);

    /// <summary>As thick as an arm, from the ceiling into the generator.</summary>
    static void Cable(Stage stage, double from, double to, int number)
    {
        var (inks, h) = (stage.Inks, stage.Ground);
        var (color, x1, x2) = (inks.Indoors(Cables[number]), stage.Across(from), stage.Across(to));
        // The start lies within the strand of the same number: for cable 0 that is .03, between
        // .015 and .039. The ends are staggered at .30, .235 and .17 above the floor.
        var (top, foot) = (h * (.03 + number * .026), stage.Up(.30 - number * .065));
        var low = stage.Up(.02 + .05 * (2 - number));
        // One curve in three strokes, widest first: a dark edge, the colour, and a thin shine. In
        // another order the wide stroke would bury the others.
        foreach (var (tone, width) in (ReadOnlySpan<(SKColor, double)>)[(Mix(color, inks.Ink, .4), .046), (color, .032), (Mix(color, inks.Shine, .5), .007)])
        {
            // The last control point is as high as the end, so the cable levels out and runs
            // straight on for the final stretch.
            stage.Canvas.Outline($"M{x1},{top}C{x1 + h * .1},{low + h * .2} {x1 + h * .5},{low + h * .05} {x2 - h * .3},{foot}L{x2 + h * .1},{foot}", tone, h * width);
        }
    }

    static void Generator(Stage stage, double at) => stage.Stand(at, .66, c =>
    {
        var inks = stage.Inks;
        var (body, shade) = (inks.Indoors(Yellow), Mix(inks.Indoors(Yellow), inks.Ink, .3));
        // The exhaust starts at -.90, below the top of the housing at -.96, and is drawn first so
        // that the housing hides its end.
        c.Outline($"M.46,-.90V-1.18Q.46,-1.28 .56,-1.28H.64Q.74,-1.28 .74,-1.38V-1.7", inks.Indoors(Color("#A9B8BC")), .11);
        c.RoundRectangle(.36, -1.08, .20, .10, .02, inks.Ink);
        c.Rectangle(-1.12, -.12, 2.24, .12, inks.Ink);
        foreach (var x in (double[])[-.9, .78]) c.Rectangle(x, -.06, .16, .06, shade);
        c.RoundRectangle(-1.06, -.96, 2.12, .85, .07, body);
        c.Rectangle(-1.06, -.30, 2.12, .19, shade);
        c.Rectangle(-1.0, -.90, 2.0, .035, Mix(body, inks.Shine, .5));
        c.Oval(-.62, -.54, .335, .335, inks.Ink);
        // Seven copies of one blade turned about the hub, some 51.4 degrees apart. The 360.0 keeps
        // the division from dropping the fraction.
        for (var i = 0; i < 7; i++) c.At(-.62, -.54, 1, blade => blade.Shape($"M0,0Q.02,-.20 .14,-.27Q-.06,-.32 -.07,-.16z", inks.Indoors(Color("#A9C4D0"))), turn: i * 360.0 / 7);
        // Squares with corners as round as half their side, which makes them circles: the guard
        // before the fan, so it follows the blades.
        foreach (var radius in (double[])[.32, .22, .12]) c.Frame(-.62 - radius, -.54 - radius, radius * 2, radius * 2, radius, inks.Indoors(Color("#E9DDC0")), .014);
        c.Oval(-.62, -.54, .05, .05, inks.Indoors(Color("#E9DDC0")));
        for (var i = 0; i < 6; i++) c.Rectangle(-.16 + i * .075, -.78, .035, .40, shade);
        c.RoundRectangle(.40, -.82, .54, .46, .03, inks.Ink);
        foreach (var (x, reading) in (ReadOnlySpan<(double, double)>)[(.53, .2), (.77, .65)]) c.At(x, -.68, .095, dial => Plumbing.Gauge(dial, inks, reading));
        for (var i = 0; i < 5; i++) c.Oval(.48 + i * .095, -.46, .026, .026, i < 3 ? Color("#7FE0B0") : inks.Lamp);
        c.Glow(.67, -.56, .7, .5, inks.Lamp, .15 + .25 * inks.Dark);
    });
}
