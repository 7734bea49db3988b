/*
 * Paints an office onto a Stage: shelves and a safe on the left, a window in the middle, a clerk
 * at her desk on the right. Scenery fixes the order, and what is painted later stands in front.
 * Safe and Desk open their own Stand, while Roza, Screen and Abacus receive a canvas that the
 * caller has already moved and scaled, so they draw around their own foot at 0,0. Nothing is kept
 * between calls.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Accounting: a year on every shelf, a safe, and a computer whose sums are checked on the abacus.</summary>
public static class Accounting
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#C9C07A"));
        stage.Dado(.30, Color("#6F8A62"), DolphinStyle.Ivory);
        // Shelves are .104 wide and start .118 apart, which leaves .014 between them; the third
        // ends at .358, clear of the safe at .437.
        for (var i = 0; i < 3; i++) stage.Shelf(.018 + i * .118, .122 + i * .118, .05, .93, 4, Color("#8A5E3C"), 310 + i, Wares.Folder, light: .2);
        Safe(stage, .437);
        stage.WideWindow(.515, .665, .36, .90, DolphinStyle.Ivory, Riverside.River, panes: 2);
        stage.Radiator(.53, .65, .22, socks: false);
        stage.HangingLamps(.84, Color("#3F7F6A"), .437, .735, .945);
        // She must be painted before the desk and share its position. The desk top lies at 1.06 *
        // .32 = .34 of Ground, so all of her below about .47 of her own units disappears behind
        // it.
        stage.Stand(.838, .72, c => Roza(c, inks));
        Desk(stage, .838);
    }

    /// <summary>Head and shoulders behind the desk, a shawl against the draught from the safe.</summary>
    static void Roza(SKCanvas c, Inks inks)
    {
        var shawl = inks.Indoors(Color("#3F7C8A"));
        c.Shape($"M-.26,0C-.28,-.44 -.2,-.62 -.06,-.66H.06C.2,-.62 .28,-.44 .26,0z", inks.Ink);
        c.Shape($"M-.27,-.2C-.28,-.48 -.2,-.64 -.07,-.68L0,-.5L.07,-.68C.2,-.64 .28,-.48 .27,-.2L0,-.36z", shawl);
        c.Oval(0, -.80, .085, .105, inks.Ink);
        c.Oval(0, -.93, .06, .05, inks.Ink);
        // The frame is placed by its left edge: the lenses run from -.076 to -.008 and from .008
        // to .076, leaving .016 for the bridge.
        foreach (var side in (int[])[-1, 1]) c.Frame(side * .042 - .034, -.835, .068, .062, .031, inks.Indoors(DolphinStyle.Brass), .009);
    }

    static void Desk(Stage stage, double at) => stage.Stand(at, .32, c =>
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#9A6840"));
        c.Rectangle(-2.3, -1, 4.6, 1, wood);
        // Gives five panels, at -2.2, -1.31, -.42, .47 and 1.36. The last ends at 2.2, so the
        // front is symmetrical; a new width needs a new step and limit.
        for (var x = -2.2; x < 2.1; x += .89) c.Rectangle(x, -.82, .84, .7, Mix(wood, inks.Ink, .2));
        c.Rectangle(-2.4, -1.06, 4.8, .12, Mix(wood, inks.Shine, .3));
        // Screen and abacus have their foot at -1.06, the upper edge of the desk top. Between them
        // they leave -.62 to .36 free, and the topmost sheet of paper ends just inside that, at
        // .36.
        c.At(-1.35, -1.06, 1.3, screen => Screen(screen, inks));
        c.At(1.3, -1.06, 1.3, frame => Abacus(frame, inks));
        for (var i = 0; i < 3; i++) c.Rectangle(-.40 + i * .03, -1.10 - i * .05, .7, .035, Inks.Paper);
    });

    /// <summary>Its columns end in a sum that has been crossed out by hand.</summary>
    static void Screen(SKCanvas c, Inks inks)
    {
        var grey = inks.Indoors(Color("#DCD6BE"));
        c.Rectangle(-.2, -.12, .4, .12, Mix(grey, inks.Ink, .35));
        c.RoundRectangle(-.56, -1.04, 1.12, .94, .06, grey);
        c.RoundRectangle(-.47, -.95, .94, .72, .04, Color("#1F4A4C"));
        for (var row = 0; row < 5; row++)
        {
            // The operators run from left to right, so row * 3 % 4 gives 0, 3, 2, 1, 0 and widths
            // of .2, .38, .32, .26, .2: uneven, but the same in every frame.
            c.Rectangle(-.4, -.88 + row * .12, .2 + row * 3 % 4 * .06, .05, Color("#8FE0C0"));
            // The same amount is added to x and taken from the width, so every figure ends at .40
            // and the column is flush right.
            c.Rectangle(.12 + row * 2 % 3 * .05, -.88 + row * .12, .28 - row * 2 % 3 * .05, .05, Color("#8FE0C0"));
        }
        c.Glow(0, -.6, 1, .9, Color("#7FE0C0"), .3);
    }

    /// <summary>The red beads are what the hotel owes.</summary>
    static void Abacus(SKCanvas c, Inks inks)
    {
        const int Wires = 7, Beads = 10;
        var (wood, light, dark) = (inks.Indoors(Color("#6A3A24")), inks.Indoors(Color("#F0B860")), inks.Indoors(Color("#3A2A28")));
        c.Rectangle(-.72, -1.12, 1.44, 1.12, wood);
        c.Rectangle(-.63, -1.03, 1.26, .94, inks.Indoors(Color("#F2E3BC")));
        for (var wire = 0; wire < Wires; wire++)
        {
            var y = -.96 + wire * .134;
            c.Line(-.63, y, .63, y, dark, .018);
            // Gives 1, 4, 2, 5, 3, 1, 4 from the top wire down. It stays between 1 and 5 of the
            // ten beads, so both ends of a wire are occupied.
            var counted = wire * 3 % 5 + 1;
            for (var i = 0; i < Beads; i++)
            {
                // Counted beads pack from the left end, the rest from the right. On the top wire
                // bead 0 sits at -.58 and bead 1 at -.156; the wider gap between the two groups is
                // what makes the count readable.
                var x = i < counted ? -.58 + i * .092 : .58 - (Beads - 1 - i) * .092;
                // The red wire is tested first, so its two middle beads are red as well and not
                // dark.
                c.Oval(x, y, .04, .058, wire == 3 ? Inks.Red : i is 4 or 5 ? dark : light);
            }
        }
    }

    static void Safe(Stage stage, double at) => stage.Stand(at, .62, c =>
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(Color("#3F6E72"));
        foreach (var x in (double[])[-.32, .22]) c.Rectangle(x, -.06, .1, .06, inks.Ink);
        c.RoundRectangle(-.4, -1, .8, .95, .04, steel);
        // A dark plate with a lighter one inset by .02 leaves a thin groove all round, which reads
        // as the edge of the door.
        c.RoundRectangle(-.33, -.93, .66, .81, .03, Mix(steel, inks.Ink, .4));
        c.RoundRectangle(-.31, -.91, .62, .77, .03, Mix(steel, inks.Shine, .12));
        foreach (var y in (double[])[-.82, -.32]) c.Rectangle(-.39, y, .07, .12, inks.Indoors(DolphinStyle.Brass));
        c.Oval(.02, -.62, .13, .13, inks.Indoors(DolphinStyle.Brass));
        c.Oval(.02, -.62, .085, .085, inks.Ink);
        c.Line(.02, -.62, .07, -.68, Inks.Paper, .02);
        for (var i = 0; i < 3; i++)
        {
            // Three spokes 120 degrees apart. The minus makes the first point upwards, because y
            // grows downwards: i = 0 gives (0, -.14).
            var (x, y) = (Math.Sin(i * Math.PI * 2 / 3) * .14, -Math.Cos(i * Math.PI * 2 / 3) * .14);
            c.Line(.02, -.32, .02 + x, -.32 + y, inks.Indoors(DolphinStyle.Brass), .035);
            c.Oval(.02 + x, -.32 + y, .03, .03, inks.Indoors(DolphinStyle.Brass));
        }
        // Whatever does not fit into it stands on it.
        c.Rectangle(-.3, -1.14, .34, .14, inks.Indoors(Color("#A9784A")));
        c.Shape($"M.12,-1.13h.18l-.02,.13h-.14z", Inks.Paper);
        c.Outline($"M.3,-1.1q.07,.03 -.01,.07", Inks.Paper, .02);
    });
}
