/*
 * Paints the hostel's entrance hall from back to front. Scenery starts with the wallpaper, sets
 * doors and furniture against it, and finishes at the desk on the right. There the order matters:
 * key rack and woman come first, the counter then hides her lower edge, and the scarf goes over
 * the counter's front. Places are fractions of the stage, while the drawings handed to Stand use
 * local units with y growing downward from their foot.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Teremok's hall: numbered doors, a sofa for residents, and a scarf that has left its desk behind.</summary>
public static class HostelHall
{
    /// <summary>
    /// Counter, desk lamp, knitter and scarf take their places from these fractions. DeskTop lies
    /// .035 above the height passed to Counter, and Scarf also uses it as its drawing unit, so a
    /// new value resizes the scarf as well.
    /// </summary>
    const double DeskFrom = .80, DeskTo = .972, DeskTop = .30;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        Wallpaper(stage);
        // Numbers start at 1, hence the - 1: the doors stand at .058, .136 and .214.
        for (var number = 1; number <= 3; number++) Door(stage, .058 + (number - 1) * .078, number);
        stage.CoatHooks(.266, .70, 3, 2, .52);
        SlipperNotice(stage, .44);
        stage.Armchair(.44, Color("#3F7A7C"), .40, wide: 2.9);
        stage.Shelf(.555, .635, .34, .92, 3, Color("#8A5A38"), 12, Wares.Book);
        stage.Radiator(.556, .634, .25, socks: false);
        stage.Plant(.69, .62);
        KeyRack(stage, .905, .965);
        Tamara(stage, .862);
        stage.Counter(DeskFrom, DeskTo, DeskTop - .035, Color("#7A4A34"), Color("#D2A468"));
        stage.DeskLamp(.822, DeskTop, .34, Inks.Copper);
        Scarf(stage, .868);
        stage.Block(0, 1, 0, .012, inks.Ink.Alpha(.35));
    }

    static void Wallpaper(Stage stage)
    {
        stage.BackWall(Color("#DDBB7C"));
        var stripe = stage.Inks.Indoors(Color("#C79A5C")).Alpha(.35);
        // The stripes begin at .2, the height the dado is given afterwards, so no stripe runs on
        // below it.
        for (var x = .006; x < 1; x += .018) stage.Block(x, x + .005, .2, 1, stripe);
        stage.Dado(.2, Color("#8C5B40"), Color("#E6CE9C"));
    }

    static void Door(Stage stage, double at, int number) => stage.Stand(at, .86, c =>
    {
        var inks = stage.Inks;
        var door = inks.Indoors(Color("#4F7A78"));
        c.Rectangle(-.225, -1.035, .45, 1.035, inks.Indoors(Color("#F0E2C0")));
        c.Rectangle(-.18, -.985, .36, .985, door);
        // The upper panel begins at -.66 and the number plate ends at -.715, so the two stay clear
        // of each other.
        foreach (var (top, height) in new[] { (-.66, .2), (-.4, .3) }) c.Rectangle(-.12, top, .24, height, Mix(door, inks.Ink, .25));
        c.Oval(0, -.8, .085, .085, Inks.Paper);
        c.Digit(number, 0, -.8, .09, inks.Ink, .16);
        c.Oval(.135, -.43, .018, .018, Inks.Ochre);
    });

    /// <summary>Everybody is asked to bring their own.</summary>
    static void SlipperNotice(Stage stage, double at) => stage.Board(at, .73, .34, 1.5, stage.Inks.Indoors(Color("#7A5238")), stage.Inks.Indoors(Inks.Paper), c =>
    {
        foreach (var (x, cloth) in new[] { (-.36, Color("#4A78A0")), (.3, Inks.Copper) })
        {
            // The path closes at y = .16, where the sole begins. The soles run from x - .27 to x +
            // .30, so the pair at -.36 and .3 leaves a gap between -.06 and .03.
            c.Shape($"M{x - .26},.16C{x - .3},-.02 {x - .16},-.1 {x - .02},-.08L{x + .24},.06C{x + .32},.1 {x + .32},.16 {x + .28},.16z", stage.Inks.Indoors(cloth));
            c.Rectangle(x - .27, .16, .57, .06, stage.Inks.Ink);
        }
    });

    /// <summary>Ten keys a row, and one hook that is always empty.</summary>
    static void KeyRack(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var edge = .004;
        stage.Block(from - edge, to + edge, .55, .95, inks.Indoors(Color("#6A4030")));
        for (var i = 0; i < 20; i++)
        {
            // i % 5 is the column and i / 5, a whole-number division, the row below: four rows of
            // five. Hook 13 is in column 3 of row 2, at x = .947 and height .736.
            var x = from + (i % 5 + .5) * (to - from) / 5;
            stage.Stand(x, .07, c =>
            {
                c.Oval(0, 0, .12, .12, inks.Ink);
                // This leaves only the drawing of hook 13, after its hook is painted; the loop
                // goes on with the next one.
                if (i == 13) return;
                c.Frame(-.16, .02, .32, .32, .16, Inks.Ochre, .1);
                c.Line(0, .34, 0, .9, Inks.Ochre, .13);
                c.Line(0, .82, .2, .82, Inks.Ochre, .11);
            }, above: .92 - i / 5 * .092);
        }
    }

    /// <summary>Behind her desk, needles up.</summary>
    static void Tamara(Stage stage, double at) => stage.Stand(at, .44, c =>
    {
        var inks = stage.Inks;
        c.Shape($"M-.42,0C-.42,-.34 -.3,-.46 -.1,-.5H.1C.3,-.46 .42,-.34 .42,0z", inks.Ink);
        c.Oval(0, -.68, .15, .18, inks.Ink);
        c.Oval(0, -.9, .1, .08, inks.Ink);
        // The side of -1 or 1 mirrors one needle into two, leaning outward as they rise.
        foreach (var side in (int[])[-1, 1]) c.Line(side * .02, -.02, side * .34, -.36, inks.Shine, .03);
    }, above: DeskTop - .04);

    /// <summary>From the needles over the desk, down to the floor, and on towards the stairs.</summary>
    static void Scarf(Stage stage, double at) => stage.Stand(at, DeskTop, c =>
    {
        var wool = Inks.Red;
        var stripe = stage.Inks.Indoors(Color("#F0D9A8"));
        const double Half = .17;
        // One unit is the desk's height, so the strip starts a tenth above the desk top and ends a
        // tenth above the floor.
        c.Rectangle(-Half, -1.1, 2 * Half, 1, wool);
        for (var y = -.94; y < -.2; y += .26) c.Rectangle(-Half, y, 2 * Half, .09, stripe);
        // Three layers on the floor, the lowest the longest
        for (var layer = 0; layer < 3; layer++)
        {
            // Layer 0 starts at -2.9 and layer 2 at -1.2, each .12 higher than the last. At .13
            // thick they overlap by .01, so no wall shows between them.
            var (left, top) = (-2.9 + layer * .85, -.14 - layer * .12);
            // The lower layers also stick out further on the right, by .2, .1 and 0, and take more
            // ink, which sets them apart.
            c.RoundRectangle(left, top, Half - left + .1 * (2 - layer), .13, .06, Mix(wool, stage.Inks.Ink, .10 * (2 - layer)));
            for (var x = left + .2; x < Half - .1; x += .5) c.Rectangle(x, top, .11, .13, stripe);
        }
    });
}
