/*
 * Paints an entrance hall from the wall forward: panels, skirting, clock, tea table, chairs, a
 * window on the garden, sconces, and the staircase that MansionStairs draws. Places across are
 * shares of the stage's width, while the painters that use Stand work in units of the object's own
 * height, with y negative upwards. Garden isn't called directly but handed to the window, which
 * gives it a view of its own to paint. Ground lays the chequered floor separately.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The hall of the Raiches: tea for whoever waits, a garden to be praised, and stairs that lead up to an owl.</summary>
public static class MansionHall
{
    /// <summary>
    /// MansionStairs uses three of these as well. They are raw colours: what is drawn directly goes
    /// through Indoors first, while Table, Window and Curtains are handed them as they are.
    /// </summary>
    public static readonly SKColor Ivory = Color("#F3E4C4"), Walnut = Color("#5A3828"), Teal = Color("#2F6A62"), Plaster = Color("#FFF8E8");

    public static void Scenery(Stage stage)
    {
        var wall = stage.Inks.Indoors(Ivory);
        stage.Fade(0, 1, 0, 1, Mix(wall, stage.Inks.Ink, .16), wall);
        // The panels leave room for the window from .405 to .56. The sconces at .155 and .650 are
        // the middles of the first and the last panel, so whoever moves a panel must move what
        // hangs on it.
        foreach (var (from, to) in (ReadOnlySpan<(double, double)>)[(.105, .205), (.214, .337), (.346, .390), (.575, .725)]) Moulding(stage, from, to);
        stage.Block(0, 1, 0, .06, stage.Inks.Indoors(Walnut));
        TallClock(stage, .055);
        TeaTable(stage, .274);
        foreach (var at in (double[])[.130, .181, .364, .602, .650, .698]) Chair(stage, at);
        GardenWindow(stage, .405, .56);
        Sconces(stage, .155, .650);
        MansionStairs.Flight(stage, .865);
    }

    /// <summary>Marble in two colours, laid in squares.</summary>
    public static void Ground(Floor floor)
    {
        const int Rows = 9;
        floor.Polished(Color("#D8C8A8"), .6);
        var dark = floor.Inks.Indoors(Color("#2F5A58")).Alpha(.34);
        // The power makes rows deeper towards the viewer: the first takes about 3% of the depth,
        // the last about 17%. X uses the same power, and only so do the sides of the tiles join
        // into straight lines. Without the cast, row / Rows would be 0 for all but the last edge.
        double Y(int row) => floor.Ground + floor.Depth * Math.Pow((double)row / Rows, 1.6);
        double X(int tile, int row) => floor.Width * (.5 + tile * (.05 + .11 * Math.Pow((double)row / Rows, 1.6)));
        for (var row = 0; row < Rows; row++)
        {
            // Odd rows start one tile later, which makes the chequer. At the wall a tile is .05
            // wide, so eleven to the left reach .55, past the edge at .5.
            for (var tile = -11 + row % 2; tile < 11; tile += 2)
            {
                floor.Canvas.Shape($"M{X(tile, row)},{Y(row)}H{X(tile + 1, row)}L{X(tile + 1, row + 1)},{Y(row + 1)}H{X(tile, row + 1)}z", dark);
            }
        }
    }

    static void Moulding(Stage stage, double from, double to)
    {
        var (canvas, inks) = (stage.Canvas, stage.Inks);
        var (x, width, line) = (stage.Across(from), stage.Across(to - from), stage.Ground * .012);
        canvas.Rectangle(x, stage.Up(.93), width, stage.Ground * .80, inks.Indoors(Color("#E8AE98")));
        canvas.Frame(x, stage.Up(.93), width, stage.Ground * .80, 0, inks.Indoors(Plaster), line);
    }

    /// <summary>It shows five, the hour at which he used to come home.</summary>
    static void TallClock(Stage stage, double at)
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Walnut);
        stage.Stand(at, .95, c =>
        {
            c.Rectangle(-.17, -.22, .34, .22, wood);
            c.Rectangle(-.19, -.05, .38, .05, Mix(wood, inks.Ink, .4));
            c.Rectangle(-.125, -.66, .25, .46, wood);
            c.Rectangle(-.08, -.60, .16, .34, inks.Ink);
            c.Line(0, -.62, .02, -.36, Inks.Ochre, .014);
            c.Oval(.02, -.35, .045, .045, Inks.Ochre);
            c.Rectangle(-.18, -.94, .36, .30, wood);
            c.Shape($"M-.21,-.93Q-.1,-.94 0,-1Q.1,-.94 .21,-.93V-.90H-.21z", Mix(wood, inks.Shine, .2));
            c.Rectangle(-.20, -.655, .40, .025, Mix(wood, inks.Shine, .2));
        });
        // The dial goes on after the case, and in shares of the stage instead of the case's units:
        // the middle of the head, .79 × .95, comes to about .75.
        stage.StoppedClock(at, .745, .125, 5);
    }

    /// <summary>One of six. One of the six doesn't creak.</summary>
    static void Chair(Stage stage, double at) => stage.Stand(at, .56, c =>
    {
        var inks = stage.Inks;
        var (wood, plush) = (inks.Indoors(Walnut), inks.Indoors(Teal));
        foreach (var side in (int[])[-1, 1])
        {
            // Multiplying each x by side, the widths too, gives the second leg as a true mirror
            // image.
            c.Shape($"M{side * .22},-.42h{side * -.07}L{side * .17},0h{side * .03}z", wood);
            c.Line(side * .13, -.46, side * .1, -.62, wood, .04);
        }
        c.Oval(0, -.77, .2, .23, wood);
        c.Oval(0, -.77, .15, .18, plush);
        c.RoundRectangle(-.23, -.48, .46, .12, .05, Mix(plush, inks.Shine, .15));
        c.Rectangle(-.23, -.40, .46, .05, wood);
    });

    static void TeaTable(Stage stage, double at)
    {
        var inks = stage.Inks;
        // Whoever waits for somebody leaves one light on.
        stage.DeskLamp(at + .035, .36, .34, Color("#E6D3A2"));
        stage.Table(at, .36, 1.9, Walnut, c =>
        {
            c.At(-.3, -1, 1.3, tea => Furniture.Samovar(tea, inks));
            // The cups are .16 deep from a rim at -1.16, so their bottoms rest on the table top at
            // -1.
            foreach (var x in (double[])[-.86, .12, .29]) c.Shape($"M{x - .08},-1.16h.16q0,.16 -.08,.16t-.08,-.16z", Inks.Paper);
        });
    }

    /// <summary>The window from which the garden has been praised, whatever lay on it.</summary>
    static void GardenWindow(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        stage.Window(from, to, .10, .94, Plaster, Garden, panes: 2);
        stage.Curtains(from, to, .04, .965, Teal);
    }

    static void Garden(Stage view)
    {
        const double Lawn = .22;
        var inks = view.Inks;
        // Raising the ground line to the far edge of the lawn lets sky, trees and hedge stand
        // there. Lawn and path are then painted with view, whose ground is still the bottom of the
        // window.
        var garden = view with { Ground = view.Up(Lawn) };
        garden.Heaven(seed: 231, disc: .59);
        garden.TreeTops(-.1, 1.1, .6, seed: 232);
        garden.Hedge(-.05, 1.05, .34, 233);
        view.Fade(0, 1, 0, Lawn, inks.Leaf(.9), inks.Leaf(.6));
        view.Canvas.Shape($"M{view.Across(.47)},{view.Up(Lawn)}H{view.Across(.53)}L{view.Across(.68)},{view.Ground}H{view.Across(.32)}z", inks.ByLight(Color("#DCC4A0"), Color("#4A4854")));
        foreach (var at in (double[])[.27, .73]) garden.Topiary(at, .8);
    }

    static void Sconces(Stage stage, params double[] places)
    {
        var inks = stage.Inks;
        foreach (var at in places)
        {
            stage.Stand(at, .2, c =>
            {
                c.Outline($"M0,.4V0M-.4,-.1Q-.4,.2 0,.2Q.4,.2 .4,-.1", Inks.Ochre, .07);
                foreach (var x in (double[])[-.4, .4])
                {
                    c.Rectangle(x - .06, -.42, .12, .32, Inks.Paper);
                    // Once Deep is above zero the candles stay but have neither flame nor glow.
                    // Before that the glow grows with Dark, from .2 up.
                    if (inks.Deep > 0) continue;
                    c.Shape($"M{x},-.75q.14,.17 0,.32q-.14,-.15 0,-.32z", inks.Shine);
                    c.Glow(x, -.5, 1.6, 1.6, inks.Lamp, .2 + .3 * inks.Dark);
                }
            }, above: .74);
        }
    }
}
