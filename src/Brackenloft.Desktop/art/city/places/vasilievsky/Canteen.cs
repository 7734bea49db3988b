/*
 * Paints the canteen from the wall forward: menu, window, cook, counter with its pots, then the
 * tables. Two conditions change the scene independently. The stage's level decides whether it is
 * supper, which empties the queue and the cook's hands, and daylight decides who sits at the
 * tables. The helpers draw in units of their own height, upward from y = 0, except the menu, which
 * is measured from the middle of its board.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The canteen: pots as large as the people who are fed from them, and Faina with a ladle in each hand.</summary>
public static class Canteen
{
    /// <summary>
    /// Height on which the pots and trays stand. The counter itself is asked for .035 lower, so
    /// moving this value moves the counter and everything on it together.
    /// </summary>
    const double Counter = .32;

    static readonly SKColor Cobalt = Color("#2B5FA0"), Steel = Color("#DDE4E2");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        // Starts at .36, below the tiled part's upper edge at .38, so the overlap leaves no gap
        // between wall and tiles.
        stage.Fade(0, 1, .36, 1, inks.ByLight(Color("#E0982C"), Color("#70441E")), inks.ByLight(Color("#FFD34E"), Color("#B97F34")));
        stage.Block(0, 1, 0, .38, inks.Indoors(Color("#F8F1E0")));
        stage.Tiles(0, .38, wide: .0155, tall: .095, inks.Indoors(Color("#D8CDB4")));
        stage.Block(0, 1, .38, .40, inks.Indoors(Cobalt));
        var isSupper = stage.Level() > 0;
        Menu(stage, .115);
        stage.Window(.805, .965, .50, .92, Inks.Paper, Vasilievsky.TowardsTheMasts, panes: 2);
        stage.HangingLamps(.86, Cobalt, .715);
        Faina(stage, .405, isSupper);
        // Has to follow the cook, whose lower half it hides, and precede the pots, which stand on
        // it.
        stage.Counter(.225, .595, Counter - .035, Color("#4F86B8"), Steel);
        Pot(stage, .318, .40, 1.1, Steel);
        Pot(stage, .495, .46, 1.05, Inks.Red);
        Trays(stage, .247);
        Pot(stage, .568, .25, 1, Cobalt);
        Table(stage, .725, served: true);
        Table(stage, .895, served: inks.IsDay);
        if (inks.IsDay)
        {
            // The supper test sits in the loop condition, so at supper nobody queues at all. The
            // remainder mixes the heights: i * 3 % 4 gives 0, 3, 2, 1, 0, which makes .43, .478,
            // .462, .446 and .43.
            for (var i = 0; i < 5 && !isSupper; i++) Hungry(stage, .022 + i * .043, .43 + i * 3 % 4 * .016, i);
            // Sitters are placed by hand near the chairs that Table sets .038 to either side of
            // its centre: .69 and .76 belong to the table at .725, .86 to the one at .895. Move a
            // table and they must move too.
            stage.Sitting(.69, .36, .17);
            stage.Sitting(.76, .36, .17, mirrored: true);
            stage.Sitting(.86, .36, .17, details: c => Book(c, inks));
            KeptFree(stage, .64);
        }
        else stage.Sitting(.76, .36, .17, mirrored: true, details: c => c.Shape($"M-.03,-.77Q.06,-.9 .18,-.79L.27,-.77z", Inks.Paper));
    }

    /// <summary>Soup, fish, duck: whoever can't read is fed as well.</summary>
    static void Menu(Stage stage, double at) => stage.Board(at, .72, .38, 2.9, stage.Inks.Indoors(Color("#7A5238")), stage.Inks.Indoors(Color("#24504C")), c =>
    {
        var chalk = stage.Inks.Indoors(Inks.Paper);
        // Each dish is drawn around its own zero at nine tenths of the size. With centres .95
        // apart all three stay within a board that reaches 1.45 to each side.
        c.At(-.95, 0, .9, soup =>
        {
            soup.Shape($"M-.42,0H.42Q.4,.34 .14,.36H-.14Q-.4,.34 -.42,0z", chalk);
            soup.Line(.1, 0, .42, -.34, chalk, .05);
            foreach (var x in (double[])[-.24, -.06]) soup.Outline($"M{x},-.08q-.08,-.09 0,-.17t0,-.16", chalk, .04);
        });
        c.At(0, .05, .9, fish =>
        {
            fish.Shape($"M-.46,0Q-.1,-.34 .22,-.04L.46,-.24V.24L.22,.04Q-.1,.34 -.46,0z", chalk);
            fish.Oval(-.27, -.04, .035, .035, stage.Inks.Ink);
            fish.Outline($"M-.14,-.14Q-.06,0 -.14,.14", stage.Inks.Ink, .03);
        });
        c.At(.95, .05, .9, duck =>
        {
            duck.Shape($"M-.44,.12C-.42,-.2 -.1,-.34 .14,-.2L.36,-.36L.46,-.26L.3,-.06Q.34,.06 .24,.16z", chalk);
            // The wing has the same colour as the face of the board, so it looks left out of the
            // chalk. Repaint one and the other has to follow.
            duck.Shape($"M-.1,-.06L.16,-.1Q.2,.1 -.02,.1z", stage.Inks.Indoors(Color("#24504C")));
            duck.Rectangle(-.5, .2, 1, .06, chalk);
        });
    });

    /// <summary>By day she has a ladle in each hand. In the evening she puts them down and listens.</summary>
    static void Faina(Stage stage, double at, bool isSupper) => stage.Person(at, .94, details: c =>
    {
        var inks = stage.Inks;
        var (white, steel) = (inks.Indoors(Inks.Paper), inks.Indoors(Color("#9FB0B4")));
        c.Shape($"M-.07,-.74L-.04,-.62H.07L.1,-.74L.13,-.3H-.12z", white);
        c.Shape($"M-.07,-.88Q-.1,-1 .005,-1T.08,-.88z", white);
        c.Rectangle(-.068, -.9, .145, .022, inks.Indoors(Cobalt));
        if (!isSupper)
        {
            // Multiplying by side mirrors ladle and arm. The hand ends at .22, -.75, on the handle
            // that runs from -.72 up to -.98, and the arm comes last so that it lies over the
            // steel.
            foreach (var side in (int[])[-1, 1])
            {
                c.Line(side * .22, -.72, side * .22, -.98, steel, .018);
                c.Shape($"M{side * .22 - .055},-1.01h.11q0,.07 -.055,.07t-.055,-.07z", steel);
                c.Outline($"M{side * .08 + .01},-.72L{side * .17},-.58L{side * .22},-.75", inks.Ink, .05);
            }
        }
        else c.Outline($"M.1,-.71L.16,-.56L.06,-.79", inks.Ink, .045);
    });

    static void Pot(Stage stage, double at, double tall, double wide, SKColor enamel) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var (side, half) = (inks.Indoors(enamel), wide / 2);
        foreach (var x in (double[])[-.22, 0, .22]) c.Outline($"M{x},-.9q-.12,-.14 0,-.28t0,-.28t0,-.26", SKColors.White.Alpha(.7), .06);
        // One wide frame makes both handles: it sticks out .1 on each side, and the body painted
        // next covers its middle.
        c.Frame(-half - .1, -.62, wide + .2, .16, .06, inks.Ink, .045);
        c.RoundRectangle(-half, -.8, wide, .8, .07, side);
        c.Rectangle(half * .45, -.8, half * .55, .74, Mix(side, inks.Ink, .2));
        c.Rectangle(-half * .8, -.72, .07, .6, Mix(side, inks.Shine, .6));
        c.RoundRectangle(-half - .03, -.86, wide + .06, .09, .04, Mix(side, inks.Ink, .35));
    }, above: Counter);

    static void Trays(Stage stage, double at) => stage.Stand(at, .1, c =>
    {
        // Every other tray is shifted by .06, so the pile looks stacked by hand. Trays 1, 4 and 7
        // are ochre.
        for (var i = 0; i < 9; i++) c.RoundRectangle(-.8 + i % 2 * .06, -.2 - i * .2, 1.6, .14, .06, stage.Inks.Indoors(i % 3 == 1 ? Inks.Ochre : Color("#8A5A3A")));
    }, above: Counter);

    static void Table(Stage stage, double at, bool served)
    {
        var inks = stage.Inks;
        foreach (var side in (int[])[-1, 1]) stage.Chair(at + side * .038, .34, mirrored: side > 0);
        stage.Table(at, .28, 1.7, Color("#4F86B8"), c =>
        {
            // The table is drawn either way; leaving here only keeps it bare. The bowls end at y
            // -1, the height of the table top.
            if (!served) return;
            foreach (var x in (double[])[-.45, .4])
            {
                c.Shape($"M{x - .24},-1.28h.48q0,.28 -.16,.28h-.16q-.16,0 -.16,-.28z", inks.Indoors(Inks.Ochre));
                c.Rectangle(x - .24, -1.23, .48, .05, inks.Indoors(Cobalt));
            }
        });
    }

    static void Hungry(Stage stage, double at, double tall, int who) => stage.Person(at, tall, details: c =>
    {
        var inks = stage.Inks;
        // Indexed by the place in the queue, so it needs at least as many colours as the loop in
        // Scenery has people. A sixth person would run past the end.
        SKColor[] scarves = [Cobalt, Inks.Copper, Inks.Ochre, Color("#7A5A8A"), Cobalt];
        c.Outline($"M.03,-.68L.08,-.5L.22,-.51", inks.Ink, .05);
        c.Rectangle(.1, -.54, .3, .035, inks.Indoors(Color("#8A5A3A")));
        c.Shape($"M-.06,-.8H.08V-.74H-.02L-.05,-.5H-.1z", inks.Indoors(scarves[who]));
    });

    static void Book(SKCanvas c, Inks inks)
    {
        c.Outline($"M.06,-.46L.16,-.26L.32,-.38", inks.Ink, .08);
        c.Shape($"M.26,-.62L.44,-.56V-.26L.26,-.32z", inks.Indoors(Inks.Copper));
    }

    /// <summary>Two medical students expect a third.</summary>
    static void KeptFree(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Chair(at, .34);
        // Raised to .178, about where the sitters' .17 puts them, so the bag rests on the seat and
        // not on the floor.
        stage.Stand(at + .004, .14, c =>
        {
            c.Shape($"M-.72,-1.35H.2Q.56,-.9 .6,0H-.72z", inks.Indoors(Inks.Copper));
            c.Oval(0, -.62, .44, .4, Inks.Paper);
            c.RoundRectangle(-.24, -.34, .5, .34, .08, Inks.Paper);
            // Eyes, nose and teeth are ink on top of the paper skull, so they have to come after
            // the oval and the jaw.
            foreach (var x in (double[])[-.15, .19]) c.Oval(x, -.54, .11, .12, inks.Ink);
            c.Shape($"M.02,-.4l.06,.12h-.12z", inks.Ink);
            foreach (var x in (double[])[-.1, .01, .12]) c.Rectangle(x, -.16, .03, .16, inks.Ink);
        }, above: .178);
    }
}
