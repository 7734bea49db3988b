/*
 * Draws the kitchen, and lends its parts to other rooms: the open fridge's kitchen reuses Checks,
 * Dresser and TeaTable, and the hallway's doorway reuses Paint and Checks. Scenery paints the wall
 * and tiles first, then the furniture, and lets the small things follow whatever they stand on or
 * hang over. The lent methods take their colours from the stage they are given, so a dimmed stage
 * gives a dimmed kitchen.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The kitchen: the fridge on one side, the stove on the other, and tea between them.</summary>
public static class FlatKitchen
{
    public static readonly SKColor Paint = Color("#9AD0BF");

    public static void Scenery(Stage stage)
    {
        stage.BackWall(Paint);
        Checks(stage);
        FlatFridge.Closed(stage, .065, .92);
        Dresser(stage, .195);
        stage.YardWindow(.325, .50, .40, .90, panes: 2);
        // The jars get the window's own edges, and Sill sets them at .40, the window's lower edge.
        // Change these numbers together.
        Sill(stage, .325, .50);
        stage.Chair(.575, .42);
        stage.Chair(.745, .42, mirrored: true);
        TeaTable(stage, .66);
        stage.SilkShade(.66, .79, .20);
        Onions(stage, .79);
        FlatStove.Stove(stage, .895, .42, 2);
        FlatStove.Kettle(stage, .87, .19, .42);
        Pans(stage, .895);
    }

    /// <summary>The tiles along the lower wall, apricot and cream.</summary>
    public static void Checks(Stage stage, double high = .36, double tile = .09)
    {
        var inks = stage.Inks;
        stage.Block(0, 1, 0, high, inks.Indoors(Color("#F5E3BC")));
        var side = tile * stage.Ground;
        // Rounding keeps a tiny error in the division from adding or losing a row: .36 / .09 gives
        // 4. The height should be a multiple of the tile, since .40 would still give 4 rows and
        // leave a plain strip.
        for (var row = 0; row < Math.Round(high / tile); row++)
        {
            // Only every second square is painted, as the cream is already there. Odd rows start
            // one square further in. A rectangle grows downward, so its top is the upper edge of
            // the row, hence row + 1.
            for (var x = row % 2 * side; x < stage.Width; x += side * 2) stage.Canvas.Rectangle(x, stage.Up((row + 1) * tile), side, side, inks.Indoors(Color("#EFB070")));
        }
        stage.Block(0, 1, high, high + .025, inks.Indoors(GrandmothersHome.Enamel));
    }

    public static void Dresser(Stage stage, double at)
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(GrandmothersHome.Walnut);
        stage.Shelf(at - .06, at + .06, .42, .93, 2, GrandmothersHome.Walnut, 175, Plate, light: .3);
        stage.Block(at - .070, at + .070, 0, .40, wood);
        stage.Block(at - .075, at + .075, .38, .42, Mix(wood, inks.Shine, .3));
        // The doors lie evenly about the middle: -.062 to -.004 and .004 to .062.
        foreach (var x in (double[])[at - .062, at + .004])
        {
            stage.Block(x, x + .058, .05, .33, Mix(wood, inks.Ink, .3));
            stage.Block(x + .004, x + .054, .07, .31, Mix(wood, inks.Shine, .1));
        }
        // The lace is drawn on the canvas itself, so its places are converted from shares first.
        // Its height, .675, is halfway between .42 and .93, where the two-row shelf is divided.
        stage.Canvas.Lace(stage.Across(at - .06), stage.Across(at + .06), stage.Up(.675), stage.Ground * .05, inks.Indoors(Inks.Paper));
    }

    /// <summary>
    /// Draws one plate standing on zero and returns .78, slightly more than its width of .72. The
    /// random number decides only between a blue and an ochre rim.
    /// </summary>
    static double Plate(SKCanvas c, Random random, Inks inks)
    {
        var rim = inks.Indoors(random.Next(2) == 0 ? Color("#3F6FA8") : Inks.Ochre);
        c.Oval(.36, -.38, .36, .38, inks.Indoors(Color("#F8F1E2")));
        c.Frame(.08, -.68, .56, .6, .28, rim, .06);
        c.Oval(.36, -.38, .1, .1, rim);
        return .78;
    }

    static void Sill(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        for (var i = 0; i < 4; i++)
        {
            var pickles = i % 2 == 0 ? Color("#6E9A4A") : Inks.Ochre;
            // Spreads four jars evenly with .022 kept free at both ends. From .325 to .50 they
            // stand at .347, about .391, about .434 and .478.
            stage.Stand(from + .022 + i * (to - from - .044) / 3, .17, c =>
            {
                c.RoundRectangle(-.32, -.86, .64, .86, .12, inks.Indoors(Color("#D4E8E0")).Alpha(.85));
                for (var p = 0; p < 6; p++) c.Oval(-.15 + p % 2 * .3, -.16 - p / 2 * .22, .13, .11, inks.Indoors(pickles));
                c.Rectangle(-.3, -1, .6, .16, inks.Indoors(Inks.Paper));
            }, above: .40);
        }
    }

    public static void TeaTable(Stage stage, double at) => stage.Table(at, .38, 1.9, GrandmothersHome.Walnut, c =>
    {
        var inks = stage.Inks;
        var blue = inks.Indoors(Color("#3F6FA8"));
        c.Rectangle(-1, -1.02, 2, .34, inks.Indoors(Inks.Paper));
        // The stripes let the cloth through, and so does the band across them. Where they cross
        // the blue is denser, 1 - .45 * .45 or about .80, which gives the check.
        for (var x = -.94; x < .95; x += .24) c.Rectangle(x, -1.02, .12, .34, blue.Alpha(.55));
        c.Rectangle(-1, -.92, 2, .11, blue.Alpha(.55));
        c.At(0, -1, 1, tea => Furniture.Samovar(tea, inks));
        foreach (var x in (double[])[-.66, .52])
        {
            c.Shape($"M{x},-1.2h.22q0,.18 -.11,.18t-.11,-.18z", inks.Indoors(Color("#F8F1E2")));
            c.Rectangle(x - .04, -1.04, .3, .03, blue);
        }
    });

    static void Onions(Stage stage, double at) => stage.Stand(at, .4, c =>
    {
        var inks = stage.Inks;
        c.Line(0, -1, 0, -.1, inks.Indoors(Color("#A98A55")), .04);
        // Onions alternate left and right of the string and sit .09 apart, half their height, so
        // they overlap and hide most of it. Numbers 1, 4 and 7 are the lighter ones.
        for (var i = 0; i < 9; i++) c.Oval(i % 2 == 0 ? -.08 : .09, -.82 + i * .09, .1, .09, inks.Indoors(i % 3 == 1 ? Color("#D8843C") : Color("#C4703A")));
    }, above: .48);

    static void Pans(Stage stage, double at) => stage.Stand(at, .26, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-1.9, -1.06, 3.8, .07, inks.Ink);
        foreach (var (x, size) in (ReadOnlySpan<(double, double)>)[(-1.4, .36), (-.5, .3), (.28, .26), (.94, .22), (1.5, .18)])
        {
            c.Rectangle(x - .04, -1, .08, .5, inks.Ink);
            // Adding the size to the centre puts the top of each pan at -.5, where its handle
            // ends, whatever its size. The largest has its centre at -.14 and hangs down to .22,
            // below the drawing's zero.
            c.Oval(x, -.5 + size, size, size, inks.Indoors(Color("#C87F4C")));
            c.Oval(x, -.5 + size, size * .72, size * .72, Mix(inks.Indoors(Color("#C87F4C")), inks.Shine, .35));
        }
    }, above: .68);
}
