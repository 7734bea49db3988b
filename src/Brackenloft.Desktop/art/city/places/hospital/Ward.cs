/*
 * Paints the ward from the wall forward: the window, five beds along the right side, then the
 * large bed on the left with its drip, monitor and bedside table. Day and night part ways only at
 * the end, where the lamps differ and the doctor is present by day alone. Bed sizes are limited by
 * the stage's width as well as its height, so that a narrow stage shrinks them instead of pushing
 * them into each other.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The ward: your bed, a drip, five neighbours, and the window with everybody else's weather.</summary>
public static class Ward
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#C4D4C4"));
        stage.Dado(.36, Color("#7FA898"), Inks.Paper);
        stage.Window(.60, .80, .55, .93, Inks.Paper, Windows.Rooftops);
        stage.Curtains(.60, .80, .50, .96, Color("#E3DCC4"));
        bool[] taken = [true, false, true, true, false];
        // The beds stand at .485, .597 and so on to .933, and the array's length decides how many
        // there are. A sixth would be centred at 1.045, off the stage.
        for (var i = 0; i < taken.Length; i++) Neighbour(stage, .485 + i * .112, taken[i]);
        // Half the ground height at most, or less when 3.6 units of that size would take up more
        // than .34 of the stage's width.
        stage.Bed(.10, Math.Min(.50, stage.Across(.34) / stage.Ground / 3.6), Color("#4F8A9A"), taken: true);
        Drip(stage, .085);
        Monitor(stage, .335, .64);
        stage.Stand(.052, .30, c =>
        {
            c.Rectangle(-.35, -.9, .7, .9, inks.Indoors(Inks.Paper));
            c.Rectangle(-.3, -.6, .6, .05, inks.Ink.Alpha(.5));
            foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.15, -1), (.07, -1), (-.04, -1.17)]) c.Oval(x, y, .11, .11, Color("#E08A3C"));
        });
        // Night ends the method here, so whatever is added below is seen only by day.
        if (!inks.IsDay)
        {
            stage.DarkLamps(.82, Color("#5F9088"), .24);
            return;
        }
        stage.HangingLamps(.82, Color("#5F9088"), .24);
        stage.Person(.392, .62, mirrored: true, details: c => Coat(c, inks));
    }

    /// <summary>Dr Lapina, awake as far as one can see from here.</summary>
    static void Coat(SKCanvas c, Inks inks)
    {
        var white = inks.Indoors(Color("#F6F4EA"));
        c.Shape($"M-.125,-.22c0,-.2 0,-.42 .05,-.54c.04,-.04 .12,-.04 .16,0c.05,.12 .065,.34 .07,.54z", white);
        c.Shape($"M-.03,-.785H.05L.01,-.62z", inks.Ink);
        c.Line(.01, -.62, .01, -.22, Mix(white, inks.Ink, .3), .01);
        c.Outline($"M.09,-.70L.10,-.50L.01,-.46", Mix(white, inks.Ink, .3), .014);
        c.Oval(-.055, -.885, .035, .035, inks.Ink);
    }

    /// <summary>One of the five others, seen from the foot of the bed. Where the window is narrow they stand closer.</summary>
    static void Neighbour(Stage stage, double at, bool taken) => stage.Stand(at, Math.Min(.52, stage.Across(.105) / stage.Ground), c =>
    {
        var inks = stage.Inks;
        var (sheet, blanket) = (inks.Indoors(Color("#EFE8D8")), inks.Indoors(Color("#4F8A9A")));
        foreach (var x in (double[])[-.42, .38]) c.Rectangle(x, -1.16, .04, 1, inks.Ink);
        c.Rectangle(-.42, -1.16, .84, .05, inks.Ink);
        c.Shape($"M-.38,-.94H.38L.45,-.28H-.45z", sheet);
        c.RoundRectangle(-.29, -1.06, .58, .24, .08, Mix(sheet, inks.Shine, .35));
        if (taken)
        {
            c.Oval(0, -.90, .12, .13, inks.Indoors(Color("#C98E68")));
            c.Shape($"M-.125,-.92C-.13,-1.09 .13,-1.09 .125,-.92Q0,-1.0 -.125,-.92z", inks.Ink);
            c.Shape($"M-.40,-.74Q-.2,-.86 0,-.84T.40,-.74L.47,-.24H-.47z", blanket);
            // The turned-down sheet repeats the blanket's upper edge exactly before it turns back;
            // change one curve and the other has to follow.
            c.Shape($"M-.40,-.74Q-.2,-.86 0,-.84T.40,-.74L.41,-.67Q.2,-.78 0,-.77T-.41,-.67z", sheet);
            c.Outline($"M-.16,-.62Q-.12,-.5 -.18,-.34M.14,-.62Q.12,-.48 .17,-.34", Mix(blanket, inks.Ink, .25), .02);
        }
        else c.Shape($"M-.41,-.66H.41L.47,-.24H-.47z", blanket);
        // The foot of the bed is nearest to the viewer, so its posts and rails come after the
        // blanket.
        foreach (var x in (double[])[-.51, .45]) c.Rectangle(x, -.52, .06, .52, inks.Ink);
        c.Rectangle(-.5, -.50, 1, .055, inks.Ink);
        c.Rectangle(-.5, -.20, 1, .055, inks.Ink);
        for (var x = -.3; x < .35; x += .2) c.Rectangle(x - .012, -.48, .024, .3, inks.Ink);
    });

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
        // The origin is the middle of the screen, so the pole runs down through positive y. It
        // ends at 2.6 * .24 = .624 below .64, just above the floor.
        c.Rectangle(-.04, .4, .08, 2.2, stage.Inks.Ink);
        c.RoundRectangle(-.7, -.5, 1.4, 1, .08, stage.Inks.Ink);
        c.Rectangle(-.6, -.4, 1.2, .8, Color("#14343A"));
        // The steps up and down add up to nothing, so the pulse returns to its line at .05 and
        // ends at .55, as far from the middle as it began. A changed peak needs an equal change
        // elsewhere.
        c.Outline($"M-.55,.05h.3l.08,-.14l.1,.4l.12,-.6l.1,.44l.06,-.1h.34", Color("#8FF0C0"), .05);
        c.Glow(0, 0, 1.4, 1.2, Color("#6FE0B0"), .35);
    }, above);
}
