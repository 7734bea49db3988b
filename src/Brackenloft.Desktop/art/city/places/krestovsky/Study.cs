/*
 * Paints a study from the back wall forward: stripes, panelling, shelf, coat stand, window, desk,
 * calendar and armchair. Ledger and Garden are handed over as callbacks, one to fill the shelf
 * with books and one to paint what the window shows. Most painters work in units of their object's
 * own height with y negative upwards, so anything on top of the desk is told the desk's .46 to
 * stand on. Walls and furniture have fixed places, and light comes in through Inks.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Yuri's study: everything lies at right angles, the armchair watches the door, and one coat has stayed behind.</summary>
public static class Study
{
    static readonly SKColor Walnut = Color("#5A3828");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#E0845A"));
        Stripes(stage);
        stage.Panelling(.26, Color("#EADFC8"), 22);
        stage.Shelf(.015, .205, .05, .95, 5, Walnut, 221, Ledger, light: .15);
        CoatStand(stage, .275);
        stage.Window(.365, .605, .30, .93, Color("#F4EBDA"), Garden, panes: 3);
        stage.Curtains(.365, .605, .04, .965, Color("#2F5A58"));
        Desk(stage, .745);
        Calendar(stage, .92);
        stage.Armchair(.92, Color("#2F6A62"), .46);
    }

    /// <summary>Below is the garden, and behind the hedge the street and the water.</summary>
    static void Garden(Stage view)
    {
        const double Lawn = .16, Water = .62;
        var inks = view.Inks;
        // Each copy of the view has its own ground line, and the scene is built from the farthest
        // to the nearest: trees at .62, boats at .50, hedges at .16. The bands of water and lawn
        // are painted in between and cover what hangs below those lines.
        var far = view with { Ground = view.Up(Water) };
        far.Heaven(seed: 222, disc: .70);
        far.TreeTops(0, 1, .62, seed: 223);
        view.Fade(0, 1, 0, Water, Mix(inks.Horizon, Color("#8FB4A4"), .6), inks.Street);
        var shore = view with { Ground = view.Up(.50) };
        Boats.Yacht(shore, .31, .78, Color("#2E5E7A"));
        Boats.Yacht(shore, .80, .62, Color("#8A5A3C"), mirrored: true);
        var garden = view with { Ground = view.Up(Lawn) };
        garden.Hedge(-.02, .445, .44, 224);
        garden.Hedge(.555, 1.02, .44, 225);
        // The extra .01 lets the grass overlap the foot of the hedges, so no seam shows.
        view.Fade(0, 1, 0, Lawn + .01, inks.Leaf(.9), inks.Leaf(.6));
        view.Canvas.Shape($"M{view.Across(.46)},{view.Up(Lawn)}H{view.Across(.54)}L{view.Across(.66)},{view.Ground}H{view.Across(.34)}z", inks.ByLight(Color("#DCC4A0"), Color("#4A4854")));
        // The visitor stands in the opening between the hedges, .445 to .555, and only while Deep
        // is exactly zero.
        if (inks.Deep == 0) garden.Person(.525, .42);
        foreach (var at in (double[])[.15, .85]) view.Topiary(at, .66);
    }

    static void Stripes(Stage stage)
    {
        // Stripes begin at .26, the height given to the panelling. Each is .004 wide in a step of
        // .0125.
        for (var x = .005; x < 1; x += .0125) stage.Block(x, x + .004, .26, 1, stage.Inks.Ink.Alpha(.10));
    }

    /// <summary>Sorted by height, then by colour, then once more to be sure.</summary>
    static double Ledger(SKCanvas c, Random random, Inks inks)
    {
        string[] covers = ["#2F5A58", "#E2D3B0", "#C98A2B"];
        for (var i = 0; i < 9; i++)
        {
            var tall = .84 - i * .035;
            // Whole-number division gives three books to each cover: 0 to 2, 3 to 5, 6 to 8. A
            // tenth book would run past the end of covers.
            c.Rectangle(i * .145, -tall, .13, tall, inks.Indoors(Color(covers[i / 3])));
            c.Rectangle(i * .145 + .028, -tall + .1, .075, .14, inks.Indoors(i / 3 == 1 ? Walnut : Inks.Paper));
        }
        // The last book ends at 8 × .145 + .13 = 1.29, so the width returned leaves .08 free after
        // the row. No number is taken from random, and each row comes out the same.
        return 1.37;
    }

    /// <summary>The coat that he didn't take, buttoned up to the collar.</summary>
    static void CoatStand(Stage stage, double at) => stage.Stand(at, .9, c =>
    {
        var inks = stage.Inks;
        var cloth = inks.Indoors(Color("#C9B28A"));
        c.Rectangle(-.014, -1, .028, 1, inks.Ink);
        c.Outline($"M-.14,0L0,-.1L.14,0M-.16,-.98Q-.1,-.84 0,-.88Q.1,-.84 .16,-.98", inks.Ink, .028);
        c.Shape($"M-.05,-.86H.05L.17,-.79L.22,-.42H.15L.17,-.2H-.17L-.15,-.42H-.22L-.17,-.79z", cloth);
        // The right half of the same outline again, darker, for the fold. If the coat changes
        // shape, both paths must change.
        c.Shape($"M0,-.86H.05L.17,-.79L.22,-.42H.15L.17,-.2H0z", Mix(cloth, inks.Ink, .15));
        c.Shape($"M-.07,-.88H.07L.05,-.8L0,-.76L-.05,-.8z", Mix(cloth, inks.Ink, .3));
        for (var y = -.72; y < -.3; y += .1) c.Oval(0, y, .014, .014, inks.Ink);
    });

    /// <summary>He crosses off every day in the evening. One evening he wasn't there.</summary>
    static void Calendar(Stage stage, double at)
    {
        const int Days = 28, Last = 17;
        var inks = stage.Inks;
        stage.Board(at, .74, .36, 1.3, inks.Indoors(Walnut), inks.Indoors(Inks.Paper), c =>
        {
            c.Rectangle(-.65, -.5, 1.3, .14, inks.Indoors(Color("#2F5A58")));
            for (var i = 0; i < Days; i++)
            {
                // i / 7 is a whole number, the week, and i % 7 the day in it. The last cross, i =
                // 16, falls in the third row and the third column.
                var (x, y) = (-.59 + i % 7 * .17, -.29 + i / 7 * .19);
                c.Rectangle(x, y, .15, .16, Mix(inks.Indoors(Inks.Paper), inks.Ink, .14));
                if (i < Last) c.Outline($"M{x + .035},{y + .035}l.08,.09m0,-.09l-.08,.09", Inks.Red, .026);
            }
        });
    }

    static void Desk(Stage stage, double at)
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#6E4630"));
        stage.Stand(at, .46, c =>
        {
            c.Rectangle(-.40, -.9, .8, .42, Mix(wood, inks.Ink, .5));
            c.Rectangle(-1.22, -.9, .84, .9, wood);
            // Three drawers, at -.84, -.56 and -.28; the next would start at the floor.
            for (var y = -.84; y < -.1; y += .28)
            {
                c.Rectangle(-1.15, y, .70, .23, Mix(wood, inks.Ink, .28));
                c.Rectangle(-.88, y + .09, .16, .04, Inks.Ochre);
            }
            // At this scale the safe is .84 wide and about .90 high, the same as the drawers on
            // the left, and so carries the other end of the desk top.
            c.At(.80, -.45, .42, safe => Safe(safe, inks));
            c.Rectangle(-1.3, -1, 2.6, .1, Mix(wood, inks.Shine, .25));
        });
        stage.DeskLamp(at - .062, .46, .36, Color("#E6D3A2"));
        stage.Stand(at + .012, .14, c =>
        {
            // Sorted by length.
            for (var i = 0; i < 9; i++)
            {
                var tall = .92 - i * .08;
                c.Rectangle(i * .13, -tall, .075, tall, i % 2 == 0 ? Inks.Ochre : inks.Indoors(Color("#2F6A62")));
                c.Shape($"M{i * .13},{-tall}l.0375,-.13l.0375,.13z", Inks.Paper);
            }
            // The holder comes after the pencils and hides their feet. At .2 it is lower than the
            // shortest, which is .92 - 8 × .08 = .28 without its point.
            c.Rectangle(-.07, -.2, 1.26, .2, inks.Ink);
            for (var i = 0; i < 5; i++) c.Rectangle(1.42, -.05 - i * .055, .62, .04, Inks.Paper);
        }, above: .46);
    }

    /// <summary>The safe in the side of the desk. Its code has eight figures, its keypad four keys.</summary>
    static void Safe(SKCanvas c, Inks inks)
    {
        var steel = inks.Indoors(Color("#8FA9AE"));
        c.Rectangle(-1, -1.07, 2, 2.14, Mix(steel, inks.Ink, .55));
        c.RoundRectangle(-.86, -.93, 1.72, 1.86, .1, steel);
        for (var key = 0; key < 4; key++)
        {
            // The keys fill row by row, 1 and 2 above 3 and 4: key 2 gives column 0 and row 1, and
            // shows a 3. x and y are the middle of a key, which is why its rectangle starts half a
            // width and half a height before them.
            var (x, y) = (-.46 + key % 2 * .42, -.42 + key / 2 * .46);
            c.RoundRectangle(x - .18, y - .2, .36, .4, .05, inks.Ink);
            c.Digit(key + 1, x, y, .26, Inks.Paper, .16);
        }
        c.Oval(.5, -.2, .24, .24, inks.Ink);
        c.Oval(.5, -.2, .15, .15, Inks.Ochre);
        c.Line(.5, -.2, .5, .34, inks.Ink, .1);
        foreach (var y in (double[])[-.7, .7]) c.Rectangle(-.98, y - .14, .14, .28, inks.Ink);
    }
}
