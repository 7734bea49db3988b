/*
 * Paints the interior of an estate agency. Scenery runs from back to front: wall, pinned pictures,
 * key board, window, furniture, then the person and the counter, and what is drawn later covers
 * what came before. The picture methods all draw on a bare canvas, which lets Scenery keep them in
 * one array and hand each to a board. WardrobeBack takes a whole Stage instead, because it fills
 * the window with a scene of its own.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The estate agency: flats on paper, keys on a board, and for a view the back of somebody's wardrobe.</summary>
public static class EstateAgency
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#8FC0DC"));
        stage.Block(0, 1, 0, .07, inks.Indoors(Inks.Paper));
        Action<SKCanvas>[] flats = [SlabBlock, Plan, Sunset, Plan, SlabBlock, Ceiling];
        for (var i = 0; i < flats.Length; i++)
        {
            // Delegates compare equal when they hold the same static method, so this picks out
            // entries 1 and 3. Wrapping Plan in a lambda inside the array would break the match,
            // and the floor plans would lose their blue boards.
            var isPlan = flats[i] == Plan;
            // Centres run from .06 to .50. A plan is .40 tall and square, a view .32 tall and 1.3
            // times as wide (.416), so both come out nearly equally wide and the row looks even.
            stage.Board(.06 + i * .088, i % 2 == 0 ? .72 : .66, isPlan ? .40 : .32, isPlan ? 1 : 1.3, inks.Indoors(Inks.Paper), inks.Indoors(Color(isPlan ? "#2F5F9A" : "#F3D9A8")), flats[i]);
        }
        KeyBoard(stage, .655);
        stage.Window(.77, .955, .20, .93, Inks.Paper, WardrobeBack, panes: 1);
        stage.Armchair(.075, Color("#E08A4A"));
        stage.Plant(.145, .46);
        stage.Chair(.245);
        stage.Person(.36, .60, details: c =>
        {
            c.Outline($"M.07,-.7L.17,-.72L.06,-.84", inks.Ink, .05);
            c.RoundRectangle(.045, -.92, .04, .13, .02, Inks.Red);
        });
        // Comes after the person, whose legs it hides; the lamp that follows stands on it.
        stage.Counter(.30, .42, .24, Color("#E9DDC0"), Color("#C99A5B"));
        stage.DeskLamp(.405, .275, .24, Inks.Ochre);
        stage.Armchair(.50, Color("#E08A4A"));
        stage.Plant(.585, .36);
    }

    static void SlabBlock(SKCanvas c)
    {
        c.Rectangle(-.65, -.5, 1.3, 1, Color("#9CC7C4"));
        c.Rectangle(-.36, -.36, .5, .86, Color("#F1E4C8"));
        c.Rectangle(.2, -.16, .3, .66, Color("#D9A95B"));
        // Integer division gives the row and the remainder the column, four windows across and
        // five down. The last, i = 19, lands at x .02 and y .26, still inside the pale block.
        for (var i = 0; i < 20; i++) c.Rectangle(-.31 + i % 4 * .11, -.3 + i / 4 * .14, .06, .07, Color("#3D5967"));
    }

    static void Plan(SKCanvas c) => c.Outline($"M-.4,-.4H.4V.4H-.4zM-.4,0h.3M.06,0H.4M-.02,-.4v.26M.1,0v.2M.1,.3v.1M-.4,.2h.24M.4,-.2h-.14", Inks.Paper, .045);

    static void Sunset(SKCanvas c)
    {
        c.Rectangle(-.65, -.5, 1.3, 1, Color("#F0B27A"));
        c.Oval(.1, .12, .24, .24, Color("#FFF1D0"));
        // Painted after the sun so that everything below .14 sinks behind the water. The sun's
        // centre is at .12, so slightly more than half stays visible.
        c.Rectangle(-.65, .14, 1.3, .36, Color("#4F7F9A"));
    }

    // Albert is proud of this one.
    static void Ceiling(SKCanvas c)
    {
        c.Rectangle(-.65, -.5, 1.3, 1, Color("#E9DDC0"));
        // The corner radius is half the side, which turns each square frame into a ring.
        foreach (var size in (double[])[.34, .24]) c.Frame(-size, -size, size * 2, size * 2, size, Color("#B9A88A"), .03);
        c.Oval(0, 0, .1, .1, Color("#7A5A44"));
    }

    static void KeyBoard(Stage stage, double at) => stage.Board(at, .66, .5, .82, stage.Inks.Indoors(Color("#8A5A38")), stage.Inks.Indoors(Color("#C99A5B")), c =>
    {
        for (var i = 0; i < 15; i++)
        {
            // Two hooks are left empty: second in the middle row and fourth in the bottom one.
            // Thirteen keys remain.
            if (i is 6 or 13) continue;
            var (x, y) = (-.3 + i % 5 * .15, -.38 + i / 5 * .29);
            c.Frame(x - .032, y, .064, .064, .032, stage.Inks.Ink, .018);
            c.Rectangle(x - .011, y + .06, .022, .13, stage.Inks.Ink);
            c.Rectangle(x, y + .13, .04, .022, stage.Inks.Ink);
        }
    });

    static void WardrobeBack(Stage stage)
    {
        var inks = stage.Inks;
        var oak = inks.Indoors(Color("#B07C48"));
        Windows.Rooftops(stage);
        stage.Block(.12, .86, 0, .80, oak);
        // Twelve boards of .0617 fill the span from .12 to about .86; the loop draws only the
        // eleven joints between them, not the outer edges.
        for (var i = 1; i < 12; i++) stage.Block(.12 + i * .0617, .125 + i * .0617, 0, .80, Mix(oak, inks.Ink, .3));
        foreach (var x in (double[])[.12, .353, .594, .83]) stage.Block(x, x + .03, 0, .80, Mix(oak, inks.Ink, .25));
        foreach (var y in (double[])[.08, .42]) stage.Block(.12, .86, y, y + .05, Mix(oak, inks.Shine, .2));
        stage.Block(.10, .88, .78, .83, Mix(oak, inks.Ink, .35));
        stage.Block(.08, .90, .83, .88, Mix(oak, inks.Shine, .15));
        stage.Stand(.48, .2, c =>
        {
            c.Rectangle(-.5, -.4, 1, .7, Inks.Paper);
            foreach (var y in (double[])[-.25, -.08, .09]) c.Rectangle(-.36, y, .72, .05, inks.Ink.Alpha(.6));
        }, above: .62);
    }
}
