/*
 * Paints a cell seen from outside its bars, from the back wall forwards. Scenery sets wall,
 * scratches, window, tube, bench and two sitters, and calls Bars last, since anything drawn later
 * would stand in front of them.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The slammer: a bench, bars, a tube that cannot make up its mind.</summary>
public static class Cell
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#8A9A8C"));
        stage.Block(0, 1, 0, .46, inks.Indoors(Color("#4F6A62")));
        Scratches(stage);
        stage.Window(.64, .72, .60, .86, Color("#6F7A74"), Windows.Rooftops, panes: 5);
        stage.Stand(.36, .10, c =>
        {
            c.Rectangle(-5.2, -.4, 10.4, .5, inks.Ink);
            c.RoundRectangle(-4.8, .1, 9.6, .34, .17, Color("#F2FFF0"));
            // A dull stretch laid over the right of the tube; the glow is centred at -1.6, on the
            // side still lit.
            c.RoundRectangle(1.2, .1, 1.5, .34, .1, Color("#7FA095"));
            c.Glow(-1.6, .3, 8, 7, Color("#CFF5DC"), .75);
        }, above: .90);
        stage.Block(.14, .60, .20, .25, inks.Indoors(Color("#A87A50")));
        foreach (var x in (double[])[.16, .37, .575]) stage.Block(x, x + .008, 0, .20, inks.Ink);
        // The last number matches the top of the bench, .25.
        stage.Sitting(.25, .42, .25);
        stage.Sitting(.47, .40, .25, mirrored: true);
        Bars(stage);
    }

    static void Scratches(Stage stage)
    {
        for (var i = 0; i < 4; i++)
        {
            stage.Stand(.405 + i * .022, .12, c =>
            {
                // Four strokes and the slash below make five, so the four groups count twenty.
                for (var x = 0; x < 4; x++) c.Line(x * .17, -.9, x * .17 + .03, 0, Inks.Paper.Alpha(.55), .05);
                c.Line(-.12, -.2, .68, -.72, Inks.Paper.Alpha(.55), .05);
            }, above: .56);
        }
    }

    static void Bars(Stage stage)
    {
        var iron = stage.Inks.Ink;
        for (var x = .012; x < 1; x += .0345)
        {
            stage.Block(x, x + .0062, 0, 1, iron);
            // A thin bright edge in the colour of the tube's glow. The cross rails follow the bars
            // to lie over them.
            stage.Block(x + .001, x + .002, 0, 1, Mix(iron, Color("#CFF5DC"), .45));
        }
        stage.Block(0, 1, .90, .945, iron);
        stage.Block(0, 1, .10, .145, iron);
        stage.Block(.80, .835, .36, .56, iron);
        stage.Stand(.8175, .1, c =>
        {
            c.Oval(0, -.2, .2, .2, Inks.Ochre);
            c.Rectangle(-.08, -.2, .16, .5, Inks.Ochre);
        }, above: .45);
    }
}
