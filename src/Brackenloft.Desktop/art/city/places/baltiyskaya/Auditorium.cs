/*
 * Paints a lecture room from the back wall forward, so each later call covers whatever it
 * overlaps. Scenery places things in fractions of the stage, while the helpers draw in small units
 * of their own with y growing downwards. For a desk zero is the floor, for the stopwatch it is the
 * centre of the dial. CrossSection walks a table of layers from top to bottom, and each layer
 * brings along the function that gives it its texture.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The auditorium: school desks for grown people, the burger as geologists would see it, and a stopwatch.</summary>
public static class Auditorium
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#A6C0D8"));
        stage.Panelling(.26, Color("#58789A"), 22);
        CrossSection(stage, .16);
        stage.Window(.545, .975, .50, .92, Inks.Paper, Windows.Rooftops, panes: 7);
        stage.HangingLamps(.80, Color("#E9DDC0"), .495);
        stage.Person(.337, .62);
        stage.Lectern(.405, .36, 1.2, Color("#8A5A38"), _ => { });
        Stopwatch(stage, .405);
        for (var i = 0; i < 5; i++)
        {
            var at = .545 + i * .092;
            // By day four of the five desks are taken; i == 2, at .729, stays empty. The sitter is
            // painted before his desk, so the desk covers the part of him behind it.
            if (inks.IsDay && i != 2) stage.Sitting(at + .028, .36, .18, mirrored: true, details: c => c.Outline($"M.04,-.46L.22,-.3L.42,-.34", inks.Ink, .08));
            SchoolDesk(stage, at);
        }
    }

    /// <summary>Bench and desk in one piece, made for children of ten.</summary>
    static void SchoolDesk(Stage stage, double at) => stage.Stand(at, .34, c =>
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#B9793E"));
        c.Rectangle(-.42, -.06, 1.15, .06, inks.Ink);
        c.Shape($"M-.3,0l.06,-.72h.09l.02,.72z", inks.Ink);
        c.Rectangle(.46, -.5, .07, .5, inks.Ink);
        c.Rectangle(.3, -.54, .42, .07, wood);
        c.Rectangle(.68, -.96, .06, .96, inks.Ink);
        c.Rectangle(.65, -.98, .06, .3, wood);
        c.Shape($"M-.48,-.84L.1,-.7v.09L-.48,-.75z", Mix(wood, inks.Shine, .25));
        c.Shape($"M-.44,-.74L.04,-.62v.1H-.44z", Mix(wood, inks.Ink, .3));
        // The sheet drops .07 over .3, almost the slope of the desk top (.14 over .58), so it lies
        // flat on it.
        c.Shape($"M-.36,-.84l.3,.07v-.03l-.3,-.07z", Inks.Paper);
    });

    static void Stopwatch(Stage stage, double at)
    {
        // Case and dial share these two numbers. The case is drawn in units of Radius around the
        // height Above, and the dial painted afterwards leaves only the outer .1 of the 1.1 oval
        // showing as a rim.
        const double Above = .612, Radius = .19;
        stage.Stand(at, Radius, c =>
        {
            var inks = stage.Inks;
            c.Frame(-.24, -1.62, .48, .34, .16, Inks.Ochre, .09);
            c.Rectangle(-.11, -1.34, .22, .3, Inks.Ochre);
            foreach (var side in (float[])[-40, 40]) c.At(0, 0, 1, button => button.Rectangle(-.09, -1.22, .18, .2, side > 0 ? Inks.Red : Inks.Ochre), turn: side);
            c.Oval(0, 0, 1.1, 1.1, Inks.Ochre);
            c.Rectangle(-.3, .98, .6, .22, inks.Ink);
        }, above: Above);
        // At 2:10:55 both hands of a clock lie on each other: a stopwatch has only one.
        stage.StoppedClock(at, Above, Radius, hours: 24 / 11.0);
    }

    /// <summary>Layer under layer, with its depth at the side and a sample of each in the key.</summary>
    static void CrossSection(Stage stage, double at) => stage.Board(at, .56, .74, 2.1, stage.Inks.Ink, stage.Inks.Indoors(Inks.Paper), c =>
    {
        const double Left = -.82, Right = .52;
        var ink = stage.Inks.Ink;
        (double Thick, string Color, Action<double, double> Grain)[] layers =
        [
            (.25, "#DFA04A", Seeds), (.07, "#86B45A", Folds), (.09, "#D8795A", Pores), (.07, "#F0C050", Nothing),
            (.16, "#7A4A32", Rubble), (.05, "#F0E2B8", Nothing), (.15, "#C98A40", Pores),
        ];
        // The thicknesses add up to .84, so the layers run from -.42 to .42, exactly the length of
        // the depth scale. A layer that grows has to take its share from another.
        var y = -.42;
        for (var i = 0; i < layers.Length; i++)
        {
            var (thick, hex, grain) = layers[i];
            var color = stage.Inks.Indoors(Color(hex));
            // The first layer is a dome on a flat base. The others have waved edges whose steps of
            // .4, .4 and .54 make 1.34, the distance from Left to Right, so moving either edge
            // means changing the steps too.
            if (i == 0) c.Shape($"M{Left},{y + thick}C{Left},{y - .05} {Right},{y - .05} {Right},{y + thick}z", color);
            else c.Shape($"M{Left},{y}q.2,.035 .4,0t.4,0t.54,0v{thick}q-.34,.035 -.54,0t-.4,0t-.4,0z", color);
            grain(y, thick);
            var key = -.4 + i * .122;
            c.Line(Right + .02, y + thick / 2, .70, key + .04, ink, .008);
            c.Rectangle(.72, key, .22, .08, color);
            c.Frame(.72, key, .22, .08, 0, ink, .008);
            y += thick;
        }
        c.Line(-.92, -.42, -.92, .42, ink, .012);
        for (var i = 0; i <= 12; i++) c.Line(-.92, -.42 + i * .07, i % 3 == 0 ? -.85 : -.885, -.42 + i * .07, ink, .01);

        void Seeds(double top, double thick)
        {
            foreach (var (x, down) in (ReadOnlySpan<(double, double)>)[(-.5, .12), (-.3, .07), (-.12, .1), (.06, .07), (.24, .13), (-.2, .18), (.12, .18)]) c.Oval(x, top + down, .03, .016, Inks.Paper);
        }

        void Folds(double top, double thick)
        {
            for (var x = Left + .06; x < Right - .08; x += .12) c.Outline($"M{x},{top + .05}q.03,-.04 .06,0", ink.Alpha(.6), .012);
        }

        void Pores(double top, double thick)
        {
            // The sine scatters the pores between .15 and .65 of the thickness, and the same way
            // at each repaint.
            for (var x = Left + .08; x < Right - .04; x += .11) c.Oval(x, top + thick * (.4 + .25 * Math.Sin(x * 40)), .022, .012, ink.Alpha(.4));
        }

        void Rubble(double top, double thick)
        {
            // The depths .07 and .13 are fixed and thick is not consulted: they fit the layer of
            // .16 and would spill out of a much thinner one.
            for (var x = Left + .05; x < Right - .06; x += .09)
            {
                c.Shape($"M{x},{top + .07}l.03,-.03l.03,.02l-.01,.03z", ink.Alpha(.6));
                c.Shape($"M{x + .04},{top + .13}l.03,-.03l.02,.03z", Inks.Paper.Alpha(.35));
            }
        }

        // Lets the loop call grain for plain layers without testing for null.
        static void Nothing(double top, double thick) { }
    });
}
