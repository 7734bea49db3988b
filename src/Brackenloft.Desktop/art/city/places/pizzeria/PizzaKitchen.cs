/*
 * Paints the pizzeria's kitchen from back to front. Scenery sets the wall and tiles, hangs the
 * order slips, has Larder fill the shelf, and then places cooks, counter, dough and oven, each
 * over what came before. Cook dresses a figure in linen and leaves the arms to a callback, which
 * is how Seryoga and his colleagues differ. Positions are fractions of the stage, and the two
 * constants keep shelf, slips and oven clear of each other.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The kitchen of Vevudedidu: the long shelf from dough to sherry, and an oven that can be felt from the door.</summary>
public static class PizzaKitchen
{
    // On the right, where the fields for the pizza leave the picture free.
    const double Oven = .876, ShelfEnd = .735;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#EDE6D2"));
        stage.Tiles(0, 1, wide: .0184, tall: .0735, inks.Indoors(Color("#C9C4B0")));
        stage.Block(0, 1, .46, .50, inks.Indoors(Color("#3F7A4E")));
        Slips(stage);
        Larder.Shelf(stage, .012, ShelfEnd, low: .575, high: .85);
        // The cooks go before the counter, which then covers their legs; the dough has to follow
        // it, as it lies on top.
        Cooks(stage);
        stage.Counter(.02, .71, .25, Color("#7E9A84"), Color("#F6F0E2"));
        Dough(stage);
        BrickOven.Draw(stage, Oven);
    }

    /// <summary>Orders, in the order in which they were shouted.</summary>
    static void Slips(Stage stage)
    {
        // The fixed seed hangs the same slips at each drawing.
        var (inks, random) = (stage.Inks, new Random(231));
        stage.Block(0, ShelfEnd + .01, .975, .99, inks.Ink);
        // Steps are .022, .033 or .044, and a slip is .016 wide, so at least .006 stays free
        // between two. The bound keeps the last one left of ShelfEnd.
        for (var x = .012; x < ShelfEnd - .02; x += .022 + random.Next(3) * .011)
        {
            var tall = .055 + random.NextDouble() * .03;
            stage.Block(x, x + .016, .98 - tall, .98, inks.Indoors(Inks.Paper));
            // Longer slips carry more lines: at tall = .07 the limit is .92, which gives lines at
            // .955, .942 and .929. The slip's lower edge is at .91, so the writing stays on the
            // paper.
            for (var line = .955; line > .99 - tall; line -= .013) stage.Block(x + .003, x + .012, line - .004, line, inks.Ink.Alpha(.5));
        }
    }

    /// <summary>Seryoga has asked for a pen. Everybody has one.</summary>
    static void Cooks(Stage stage)
    {
        var inks = stage.Inks;
        Seryoga(stage, .365, .56);
        // The arm with the pen points to the figure's right, so those standing beyond Seryoga at
        // .365 are mirrored and the pens come at him from both sides.
        foreach (var (at, mirrored) in (ReadOnlySpan<(double, bool)>)[(.235, false), (.50, true), (.60, true)])
        {
            Cook(stage, at, .51, c =>
            {
                c.Outline($"M.07,-.7L.2,-.6L.25,-.76", inks.Ink, .05);
                c.Line(.25, -.76, .28, -.92, Inks.Ochre, .022);
            }, mirrored);
        }
    }

    /// <summary>Flour to the elbows, wherever he is.</summary>
    public static void Seryoga(Stage stage, double at, double tall) => Cook(stage, at, tall, c =>
    {
        var ink = stage.Inks.Ink;
        foreach (var side in (int[])[-1, 1])
        {
            c.Outline($"M{side * .08},-.7L{side * .21},-.62", ink, .06);
            c.Outline($"M{side * .21},-.62L{side * .25},-.84", ink, .075);
            // The flour is narrower than the forearm beneath it, .045 against .075, which leaves a
            // dark rim of .015 on either side.
            c.Outline($"M{side * .215},-.65L{side * .25},-.84", Inks.Paper, .045);
        }
    });

    /// <summary>
    /// Here one unit is the figure's height, with the feet at 0. The arms come after the apron so
    /// that they can cross it, and the hat rises above -1, so a cook stands a little taller than
    /// tall says.
    /// </summary>
    public static void Cook(Stage stage, double at, double tall, Action<SKCanvas> arms, bool mirrored = false) => stage.Person(at, tall, mirrored, details: c =>
    {
        var linen = stage.Inks.Indoors(Inks.Paper);
        c.Shape($"M-.05,-.68H.07L.12,-.24H-.1z", linen);
        c.Shape($"M-.055,-.89v-.04C-.12,-.98 -.05,-1.04 .005,-1.01C.06,-1.04 .13,-.98 .065,-.93v.04z", linen);
        arms(c);
    });

    static void Dough(Stage stage)
    {
        var (inks, flour) = (stage.Inks, stage.Inks.Indoors(Color("#F6EBD2")));
        foreach (var at in (double[])[.07, .105, .14, .175]) stage.Stand(at, .055, c => c.Shape($"M-.8,0C-.8,-1.1 .8,-1.1 .8,0z", flour), above: .284);
        // Units are .05 of the height, hence the large numbers across: the heap is 6.4 wide and
        // the rolling pin lies beside it from 4. The lift of .284, shared by all the dough, must
        // follow the counter if that moves.
        stage.Stand(.365, .05, c =>
        {
            c.Shape($"M-3.2,0Q-1.6,-.3 -.9,-.7Q0,-1.3 .8,-.7Q1.6,-.2 3.2,0z", flour);
            c.RoundRectangle(4.4, -.5, 2.6, .5, .2, inks.Indoors(Color("#C99A62")));
            c.Rectangle(4, -.34, 3.4, .18, inks.Indoors(Color("#C99A62")));
        }, above: .284);
        stage.Stand(.655, .05, c =>
        {
            c.RoundRectangle(-1.8, -.34, 3.6, .34, .16, inks.Indoors(Inks.Ochre));
            c.RoundRectangle(-1.5, -.44, 3, .18, .08, inks.Indoors(Color("#F3E3BF")));
            foreach (var x in (double[])[-1, -.1, .8]) c.RoundRectangle(x, -.54, .4, .14, .07, inks.Indoors(Color("#A04A3E")));
        }, above: .284);
    }
}
