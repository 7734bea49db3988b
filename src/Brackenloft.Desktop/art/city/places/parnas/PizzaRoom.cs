/*
 * Paints a pizzeria from the guests' side. Scenery works back to front: wall, kitchen doorway,
 * pizzas, the window with its lettering, then the oven, Seryoga, lamps and telephone, and the
 * tables last so that they stand in front. Name must follow the window, because it paints on the
 * finished glass. BrickOven, PizzaKitchen, Larder, PizzaSign and SlabYard supply parts of the
 * picture, which the methods here put in place.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The guests' side of Vevudedidu. Its name can be read from outside; from inside it makes as much sense.</summary>
public static class PizzaRoom
{
    static readonly SKColor Green = Color("#3F7A4E"), Cream = Color("#F2EAD2");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Fade(0, 1, 0, 1, inks.Indoors(Color("#E3BC8C")), inks.Indoors(Color("#FBE6C2")));
        stage.Dado(.30, Green, Inks.Paper);
        KitchenDoor(stage, .205);
        for (var i = 0; i < 3; i++) Pizza(stage, .398 + i * .087, i);
        stage.Window(.665, .982, .36, .90, Green, SlabYard.Scenery, panes: 2);
        Name(stage, .665, .982);
        BrickOven.Draw(stage, .085);
        PizzaKitchen.Seryoga(stage, .278, .66);
        // Each lamp hangs midway between two pizzas: .398 and .485 give .4415, .485 and .572 give
        // .5285. If the pizzas move, these numbers must follow.
        stage.HangingLamps(.86, Green, .4415, .5285);
        Telephone(stage, .332);
        foreach (var (at, taken) in (ReadOnlySpan<(double, bool)>)[(.405, true), (.56, false), (.715, true), (.89, true)]) Table(stage, at, taken);
    }

    static void KitchenDoor(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Block(at - .032, at + .032, 0, .82, inks.Indoors(Color("#2C5A3A")));
        stage.Glass(at - .026, at + .026, 0, .79, kitchen =>
        {
            kitchen.BackWall(Cream);
            kitchen.Tiles(0, 1, wide: .2, tall: .1, inks.Indoors(Color("#C9C4B0")));
            // Runs far past 0 and 1 on both sides, so neither end of the shelf shows in the
            // doorway.
            Larder.Shelf(kitchen, -2.7, 3.3, .73, .97);
        });
        PizzaKitchen.Cook(stage, at + .004, .56, c => c.Outline($"M.07,-.7L.17,-.6", inks.Ink, .05));
    }

    /// <summary>The menu: round, and without words, because of the shouting.</summary>
    static void Pizza(Stage stage, double at, int kind) => stage.Stand(at, .18, c =>
    {
        var inks = stage.Inks;
        c.Oval(0, 0, 1, 1, inks.Indoors(Color("#C98A4A")));
        c.Oval(0, 0, .86, .86, inks.Indoors(Color("#F0CE80")));
        // Indexed by kind, which must be 0, 1 or 2; anything else throws.
        SKColor[] topping = [inks.Indoors(Color("#B4583E")), inks.Indoors(Color("#5E8F4A")), inks.Indoors(Color("#8A6A58"))];
        for (var i = 0; i < 8; i++)
        {
            // A spiral: each piece turns 2.4 radians further and sits .06 further out, from .2 to
            // .62. With its own .14 it stays inside the cheese, which ends at .86.
            var (x, y) = (Math.Sin(i * 2.4) * (.2 + i * .06), Math.Cos(i * 2.4) * (.2 + i * .06));
            c.Oval(x, y, .14, kind == 1 ? .07 : .14, topping[kind]);
        }
        for (var i = 0; i < 4; i++) c.Line(-Math.Sin(i * .785) * .98, -Math.Cos(i * .785) * .98, Math.Sin(i * .785) * .98, Math.Cos(i * .785) * .98, inks.Indoors(Color("#A8703A")), .03);
    }, above: .68);

    /// <summary>Painted on the glass from outside.</summary>
    static void Name(Stage stage, double from, double to)
    {
        const double Tall = .17;
        var step = (to - from) / PizzaSign.Name.Length;
        stage.Stand(to - step / 2, Tall, c =>
        {
            // PizzaSign.Draw counts in letter heights, so the step, a share of the stage width, is
            // brought to canvas units and divided by the height of a letter. The stand is mirrored
            // and starts half a step from the right end, so the letters run leftwards and read
            // backwards from inside.
            var apart = stage.Across(step) / (stage.Ground * Tall);
            // The broad dark stroke goes first and leaves a rim around the narrow light one.
            PizzaSign.Draw(c, apart, stage.Inks.Indoors(Color("#24543A")), .36);
            PizzaSign.Draw(c, apart, Inks.Paper, .17);
        }, above: .625, mirrored: true);
    }

    /// <summary>Somebody is still ordering.</summary>
    static void Telephone(Stage stage, double at) => stage.Stand(at, .2, c =>
    {
        var ink = stage.Inks.Ink;
        c.RoundRectangle(-.3, -.45, .6, .8, .1, Inks.Red);
        c.Oval(0, .02, .19, .19, Inks.Paper);
        c.Oval(0, .02, .08, .08, ink);
        c.Outline($"M.2,.3C.1,.6 .5,.6 .3,.85T.3,1.15", ink, .045);
        c.Outline($"M.3,1.2V1.6", Inks.Red, .16);
        foreach (var y in (double[])[1.2, 1.6]) c.Outline($"M.3,{y}H.2", Inks.Red, .2);
    }, above: .68);

    static void Table(Stage stage, double at, bool taken)
    {
        var inks = stage.Inks;
        if (taken) stage.FaceToFace(at, .042);
        else foreach (var side in (int[])[-1, 1]) stage.Chair(at + side * .042, .32, mirrored: side > 0);
        stage.Stand(at, .3, c =>
        {
            const int Squares = 9;
            c.Rectangle(-.04, -.6, .08, .6, inks.Ink);
            c.Rectangle(-.25, -.05, .5, .05, inks.Ink);
            for (var i = 0; i < Squares * 4; i++)
            {
                // Column plus row decides the colour, so neighbours differ in both directions.
                // Squares are .002 larger than their spacing, so no seams show.
                c.Rectangle(-.72 + i % Squares * .16, -1 + i / Squares * .12, .162, .122, inks.Indoors((i % Squares + i / Squares) % 2 == 0 ? Green : Cream));
            }
            c.Shape($"M-.4,-1.06H.3L.22,-1H-.32z", inks.Ink);
            c.Shape($"M-.36,-1.06Q-.05,-1.2 .26,-1.06z", inks.Indoors(Color("#E8B060")));
            c.RoundRectangle(.42, -1.3, .13, .3, .04, inks.Indoors(Color("#6E8A3E")));
            c.Rectangle(.46, -1.42, .05, .14, inks.Indoors(Color("#6E8A3E")));
        });
    }
}
