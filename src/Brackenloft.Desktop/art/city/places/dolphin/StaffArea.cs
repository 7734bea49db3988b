/*
 * Draws the staff room from the wall forwards: lockers, cellar windows, clock and lamps, then the
 * eaters, the table before them and the dishes on it, with coat and fridge at the right. Scenery
 * holds the places across the room and hands them to small methods that each draw one thing.
 * Eaters and bowls share one list of places, so each eater has a bowl in front. Table, bowls and
 * pots also share a scale, which makes y = -1 the table top for all three. Daylight decides who is
 * eating and what passes the windows.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The staff area: one long table, as much of the street as passes the cellar window, and a coat that has hung there for years.</summary>
public static class StaffArea
{
    static readonly SKColor Mustard = Color("#D8B56A"), Green = Color("#3F7460");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#E2CFA0"));
        stage.Dado(.34, Color("#8FA884"), Color("#5C7A5E"));
        Lockers(stage, .015, .215);
        CellarWindow(stage, .275, .405);
        CellarWindow(stage, .545, .675);
        stage.Clock(.475, .76, .11, rod: false);
        stage.HangingLamps(.86, Green, .243, .725);
        double[] places = [.30, .375, .53, .585];
        for (var i = 0; i < places.Length; i++)
        {
            // By day all four sit here. At night only the third stays, the one in the ochre hat,
            // while the bowls remain for everybody.
            if (inks.IsDay || i == 2) Eater(stage, places[i], i);
        }
        // The table follows the eaters so that its top covers the line where their bodies end, and
        // the dishes follow the table.
        LongTable(stage, .255, .70);
        foreach (var at in places) Bowl(stage, at);
        foreach (var at in (double[])[.335, .455, .645]) Pot(stage, at);
        Coat(stage, .825);
        Fridge(stage, .935);
    }

    /// <summary>A cook, a porter, an engineer, a maid: whoever eats keeps the hat on.</summary>
    static void Eater(Stage stage, double at, int post) => stage.Stand(at, .26, c =>
    {
        var inks = stage.Inks;
        // The legs go down from the seat line: 1.04 of a scale of .26 is .27, just the height at
        // which the eater is placed.
        foreach (var x in (double[])[-.28, .10]) c.Rectangle(x, 0, .18, 1.04, inks.Ink);
        c.Bust(0, 0, 1, inks.Ink);
        // The origin moves up to the head, so each hat below is drawn around its own brim.
        c.Translate(0, -.92f);
        switch (post)
        {
            case 0:
                c.Shape($"M-.20,0L-.22,-.26C-.42,-.46 -.14,-.62 0,-.48C.14,-.62 .42,-.46 .22,-.26L.20,0z", Inks.Paper);
                break;
            case 1:
                c.Shape($"M-.20,0Q-.18,-.26 0,-.26T.20,0H.36V.04H-.20z", inks.Indoors(Color("#2F6A82")));
                break;
            case 2:
                c.Shape($"M-.24,0Q-.20,-.28 0,-.28T.24,0z", Inks.Ochre);
                c.Rectangle(-.28, -.02, .56, .05, Inks.Ochre);
                break;
            // The last of the four places lands here, and so would any that were added to the list
            // without a hat of their own.
            default:
                c.Oval(0, -.20, .12, .11, inks.Ink);
                c.Shape($"M-.19,-.02Q0,-.22 .19,-.02L.15,.04Q0,-.10 -.15,.04z", Inks.Paper);
                break;
        }
    }, above: .27);

    static void Lockers(Stage stage, double from, double to)
    {
        const int Count = 7;
        var inks = stage.Inks;
        var step = (to - from) / Count;
        // One dark block lies behind all the doors. Each door stops .001 short on both sides, and
        // the block shows through as the seam.
        stage.Block(from - .004, to + .004, 0, .87, inks.Ink);
        for (var i = 0; i < Count; i++)
        {
            var (x, door) = (from + i * step, inks.Indoors(i == 2 ? Color("#6F9A80") : Green));
            // The fifth locker stands open: a dark inside, a shelf, a garment and a pair of shoes.
            // The continue keeps the closed door from being painted over them.
            if (i == 4)
            {
                stage.Block(x + .001, x + step - .001, .05, .84, Mix(inks.Ink, door, .35));
                stage.Block(x + .001, x + step - .001, .68, .70, door);
                stage.Stand(x + step / 2, .3, c =>
                {
                    c.Shape($"M-.05,-1.9h.1l.16,.14l.06,.9h-.54l.06,-.9z", inks.Indoors(Color("#F2EBDA")));
                    c.RoundRectangle(-.22, -.36, .2, .18, .05, inks.Indoors(Color("#8A5A3A")));
                    c.RoundRectangle(.02, -.36, .2, .18, .05, inks.Indoors(Color("#8A5A3A")));
                });
                continue;
            }
            stage.Block(x + .001, x + step - .001, .05, .84, door);
            stage.Block(x + step * .80, x + step - .001, .05, .84, Mix(door, inks.Ink, .2));
            // Four slits, each .012 high and .028 apart, from .70 up to .796, well under the
            // door's upper edge at .84.
            for (var slit = 0; slit < 4; slit++) stage.Block(x + step * .24, x + step * .72, .70 + slit * .028, .712 + slit * .028, Mix(door, inks.Ink, .5));
            stage.Block(x + step * .30, x + step * .66, .56, .62, Inks.Paper);
            stage.Block(x + step * .70, x + step * .78, .38, .46, Inks.Ochre);
        }
        // The suitcase stands at .87, the top of the dark block, so both numbers change together.
        stage.Stand(from + step * 1.4, .1, c =>
        {
            c.RoundRectangle(-.9, -.62, 1.8, .62, .08, inks.Indoors(Color("#A9713E")));
            c.Rectangle(-.9, -.40, 1.8, .06, inks.Indoors(Color("#7A4E30")));
            c.Outline($"M-.2,-.62v-.14h.4v.14", inks.Ink, .08);
        }, above: .87);
    }

    /// <summary>High under the ceiling, level with the pavement: shoes all day, and at night a lamp post.</summary>
    static void CellarWindow(Stage stage, double from, double to) => stage.Window(from, to, .60, .92, Inks.Paper, view =>
    {
        var inks = view.Inks;
        view.Fade(0, 1, 0, 1, inks.SkyMiddle, inks.Horizon);
        view.Hedge(-.1, 1.1, .62, 271);
        view.Block(0, 1, 0, .12, inks.ByLight(Color("#A9A490"), Color("#343C48")));
        // At night the lamp post takes the place of the walkers, and the return leaves them out.
        if (!inks.IsDay)
        {
            view.Stand(.66, 1, c =>
            {
                c.Rectangle(-.03, -1, .06, 1, inks.Ink);
                c.Rectangle(-.09, -.16, .18, .16, inks.Ink);
                c.Glow(0, -1, 1.2, .9, inks.Lamp, .6);
            });
            return;
        }
        // The second walker is mirrored only in the window that starts right of the middle. At
        // .275 both go the same way, at .545 they go opposite ways.
        foreach (var (at, mirrored) in (ReadOnlySpan<(double, bool)>)[(.24, false), (.72, from > .5)])
        {
            view.Stand(at, 1, c =>
            {
                // The figure begins at 1.1 times the height of the view, above its upper edge, so
                // the window shows no more than legs and hem.
                c.Shape($"M-.20,-1.1H.20L.34,-.16H.24L0,-.80L-.22,-.14H-.32z", inks.Ink);
                c.Shape($"M.23,-.17h.12l.16,.07v.06h-.28zM-.34,-.15h.13l.14,.07v.06h-.27z", inks.Indoors(Color("#8A5A3A")));
            }, mirrored: mirrored);
        }
    }, panes: 2);

    static void LongTable(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#A9713E"));
        stage.Stand(from, .28, c =>
        {
            // The length in table heights, the unit inside this drawing. If the stage is four
            // times as wide as its ground height, .445 * 4 / .28 is about 6.4.
            var length = stage.Across(to - from) / stage.Ground / .28;
            // The trestles keep .25 from the ends and one stands in the middle, so they spread
            // with the table. The top is painted later and hides their upper ends.
            foreach (var x in (double[])[.25, length / 2, length - .25]) c.Shape($"M{x - .04},-.92h.08L{x + .22},0h-.1L{x},-.7L{x - .12},0h-.1z", inks.Ink);
            c.Rectangle(.1, -.46, length - .2, .09, Mix(wood, inks.Ink, .35));
            // These carry the bench. It comes after the trestles and therefore stands on the near
            // side.
            foreach (var x in (double[])[.5, length / 3, length * 2 / 3, length - .6]) c.Rectangle(x, -.4, .07, .4, Mix(wood, inks.Ink, .5));
            c.Rectangle(0, -1, length, .11, wood);
            c.Rectangle(0, -1.01, length, .03, Mix(wood, inks.Shine, .4));
        });
    }

    static void Bowl(Stage stage, double at) => stage.Stand(at, .28, c =>
    {
        // The bowl's foot is at -1.18 + .18 = -1, on the table top. That holds only while the
        // scale here, in Pot and in LongTable is the same .28.
        c.Shape($"M-.20,-1.18h.40q-.02,.18 -.13,.18h-.14q-.11,0 -.13,-.18z", stage.Inks.Indoors(Inks.Paper));
        c.Rectangle(-.19, -1.14, .38, .03, stage.Inks.Indoors(Color("#3E7C9C")));
        c.Rectangle(.34, -1.17, .12, .17, stage.Inks.Indoors(Mustard));
    });

    static void Pot(Stage stage, double at) => stage.Stand(at, .28, c =>
    {
        var (inks, blue) = (stage.Inks, stage.Inks.Indoors(Color("#3E7C9C")));
        c.RoundRectangle(-.30, -1.42, .60, .42, .06, blue);
        c.Rectangle(.12, -1.40, .18, .38, Mix(blue, inks.Ink, .2));
        c.Rectangle(-.34, -1.46, .68, .06, inks.Indoors(Color("#DDE4E2")));
        // Steam starts at -1.52, a little above the lid at -1.46, so it does not touch the pot.
        foreach (var x in (double[])[-.1, .1]) c.Outline($"M{x},-1.52q-.1,-.12 0,-.24t0,-.22", SKColors.White.Alpha(.7), .045);
    });

    /// <summary>Nobody takes it, nobody wears it, and everybody hangs their own beside it.</summary>
    static void Coat(Stage stage, double at) => stage.Stand(at, .78, c =>
    {
        var inks = stage.Inks;
        var (shade, fur) = (Mix(Inks.Red, inks.Ink, .32), inks.Indoors(Color("#E8D2A8")));
        c.Rectangle(-.44, -1.05, .88, .07, inks.Indoors(Color("#7A4E30")));
        // Three hooks on the rail; the coat hangs at the middle one, at x = 0.
        foreach (var x in (double[])[-.36, 0, .36]) c.Outline($"M{x},-1.0v.08q.05,.05 .07,-.02", Inks.Ochre, .02);
        c.Shape($"M-.05,-.93L-.17,-.86L-.31,-.42L-.22,-.38L-.18,-.50L-.26,-.10H.26L.18,-.50L.22,-.38L.31,-.42L.17,-.86L.05,-.93z", Inks.Red);
        // The shaded half follows the right outline of the red shape point by point, from .17,-.86
        // to .26,-.10. A change to the cut has to be made in both.
        c.Shape($"M.02,-.80L.17,-.86L.31,-.42L.22,-.38L.18,-.50L.26,-.10H.04z", shade);
        c.Outline($"M-.18,-.50L-.15,-.68M.18,-.50L.15,-.68", Mix(shade, inks.Ink, .3), .012);
        c.Shape($"M-.12,-.93Q0,-1.0 .12,-.93Q.16,-.84 .04,-.72L0,-.66L-.04,-.72Q-.16,-.84 -.12,-.93z", fur);
        c.Shape($"M-.05,-.91Q0,-.94 .05,-.91L0,-.78z", Mix(shade, inks.Ink, .4));
        c.Rectangle(-.27, -.14, .54, .05, fur);
        for (var i = 0; i < 4; i++) c.Oval(-.03, -.60 + i * .115, .018, .018, Inks.Ochre);
        // Only the place is mirrored, not the shape: the boots start at -.14 and .02 and both
        // point to the right.
        foreach (var side in (int[])[-1, 1]) c.Shape($"M{side * .08 - .06},0V-.13h.09v.06l.08,.03V0z", inks.Ink);
    });

    static void Fridge(Stage stage, double at)
    {
        // The scale of the fridge and the footing of the samovar both come from this, so a taller
        // fridge lifts what stands on it.
        const double High = .62;
        var inks = stage.Inks;
        stage.Stand(at, High, c =>
        {
            var paint = inks.Indoors(Color("#F2EBDA"));
            c.RoundRectangle(-.26, -1, .52, 1, .05, paint);
            c.Rectangle(.17, -.97, .09, .94, Mix(paint, inks.Ink, .14));
            // The line parts the upper door from the lower one, and each has its handle on the
            // left, away from the shaded side.
            c.Rectangle(-.26, -.70, .52, .015, Mix(paint, inks.Ink, .4));
            c.Rectangle(-.22, -.64, .025, .18, inks.Ink);
            c.Rectangle(-.22, -.88, .025, .13, inks.Ink);
            foreach (var (x, y, note) in (ReadOnlySpan<(double, double, SKColor)>)[(-.10, -.62, Mustard), (.02, -.56, Color("#8FC4C0")), (-.06, -.44, Mustard)])
            {
                c.Rectangle(x, y, .10, .11, inks.Indoors(note));
                c.Rectangle(x + .02, y + .04, .06, .01, inks.Ink.Alpha(.6));
            }
        });
        // Set .01 lower than the top of the fridge, so that no gap shows between them.
        stage.Stand(at, .20, c => Furniture.Samovar(c, inks), above: High - .01);
    }
}
