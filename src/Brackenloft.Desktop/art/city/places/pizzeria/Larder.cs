/*
 * Draws a wooden shelf split into equal sections and fills each with one kind of food. Shelf is
 * the entry point: it lays the dark back, runs the painters listed in Sections from left to right,
 * and puts posts and boards over the result. A painter gets a canvas scaled to its own section,
 * with x running from about -.42 to .42 and y going negative upwards, so none of them knows where
 * it stands. Vegetables and Fruit share Crate, which has to come after their goods.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The shelf of the pizzeria, in eleven sections.</summary>
public static class Larder
{
    /// <summary>
    /// The order here is the order on the shelf, and the length sets the width of a section, so
    /// another entry narrows the rest. The painters share one signature to fit the list, even where
    /// inks goes unused.
    /// </summary>
    static readonly Action<SKCanvas, Inks>[] Sections =
        [Dough, Sauces, Meat, Fish, Vegetables, Fruit, Cheese, Greens, Spices, Exotics, Bottles];

    /// <summary>
    /// The arguments are fractions of the stage: from and to across, low and high upwards.
    /// </summary>
    public static void Shelf(Stage stage, double from, double to, double low, double high)
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#8A5A38"));
        var wide = (to - from) / Sections.Length;
        stage.Block(from, to, low, high, Mix(wood, inks.Ink, .45));
        for (var i = 0; i < Sections.Length; i++)
        {
            // Half a step puts the origin in the middle of the section, and low + .02 is the top
            // of the bottom board drawn below. The lambda reads i when it runs, so it has to run
            // before the loop moves on.
            stage.Stand(from + (i + .5) * wide, high - low, c => Sections[i](c, inks), above: low + .02);
        }
        // One post more than there are sections, since both ends need one. They come after the
        // goods and cover what touches a boundary.
        for (var i = 0; i <= Sections.Length; i++) stage.Block(from + i * wide - .002, from + i * wide + .002, low, high, wood);
        stage.Block(from - .004, to + .004, low - .01, low + .02, wood);
        stage.Block(from - .004, to + .004, high - .01, high + .015, Mix(wood, inks.Shine, .2));
    }

    // Each section is one unit high and nearly as wide, its floor at the origin.

    static void Dough(SKCanvas c, Inks inks)
    {
        var (flour, shade) = (Color("#F3E6C8"), Color("#D6BF94"));
        // Three lumps below and two above, set over the gaps: i = 3 gives x = -.135, y = -.25. A
        // curve with its handles .34 up peaks at three quarters of that, .255, so the upper row
        // starts level with the lower tops.
        for (var i = 0; i < 5; i++)
        {
            var (x, y) = (i < 3 ? -.27 + i * .27 : -.135 + (i - 3) * .27, i < 3 ? 0 : -.25);
            c.Shape($"M{x - .14},{y}C{x - .15},{y - .34} {x + .15},{y - .34} {x + .14},{y}z", i % 2 == 0 ? flour : shade);
        }
    }

    static void Sauces(SKCanvas c, Inks inks)
    {
        SKColor[] sauce = [Color("#C4573A"), Color("#EFDDB0"), Color("#6E8A3E")];
        for (var i = 0; i < 3; i++)
        {
            var x = -.41 + i * .28;
            c.RoundRectangle(x, -.5, .25, .5, .05, sauce[i]);
            // The lid reaches down to -.49, just past the top of the jar at -.5, so no gap shows
            // between them.
            c.Rectangle(x + .02, -.58, .21, .09, Inks.Paper);
            c.Rectangle(x + .05, -.32, .15, .14, Inks.Paper);
        }
    }

    static void Meat(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.42, -.88, .84, .03, inks.Ink);
        for (var i = 0; i < 3; i++)
        {
            var x = -.34 + i * .13;
            // The string ends at -.78, inside the sausage that starts at -.8 and is drawn over it.
            // The offset of .045 is half the sausage's width.
            c.Line(x + .045, -.88, x + .045, -.78, Inks.Paper, .015);
            c.RoundRectangle(x, -.8, .09, .55, .045, Color(i % 2 == 0 ? "#A04A3E" : "#C4705A"));
        }
        c.Line(.24, -.88, .24, -.7, Inks.Paper, .02);
        c.Shape($"M.24,-.74C.34,-.6 .42,-.4 .34,-.22C.28,-.1 .14,-.12 .09,-.24C.04,-.42 .16,-.6 .24,-.74z", Color("#D08A74"));
        c.Oval(.22, -.24, .07, .055, Inks.Paper);
    }

    static void Fish(SKCanvas c, Inks inks)
    {
        for (var i = 0; i < 3; i++)
        {
            var y = -.16 - i * .24;
            var skin = Color(i == 1 ? "#E0907A" : "#9FBFC8");
            c.Shape($"M-.4,{y}C-.2,{y - .17} .1,{y - .15} .24,{y - .02}L.4,{y - .12}V{y + .11}L.24,{y + .02}C.1,{y + .13} -.2,{y + .13} -.4,{y}z", skin);
            c.Oval(-.27, y - .03, .022, .022, inks.Ink);
        }
    }

    static void Vegetables(SKCanvas c, Inks inks)
    {
        // Only the tops are meant to show: the crate's upper slat begins at -.38 and hides the
        // rest.
        foreach (var x in (double[])[-.24, 0, .24]) c.Oval(x, -.44, .14, .13, Color("#C4573A"));
        c.Shape($"M-.08,-.5C-.14,-.8 -.04,-.86 .06,-.82C.12,-.7 .14,-.6 .1,-.5z", Color("#6A4A7A"));
        Crate(c, inks);
    }

    static void Fruit(SKCanvas c, Inks inks)
    {
        foreach (var (x, color) in (ReadOnlySpan<(double, string)>)[(-.25, "#E0A43C"), (0, "#8FB45A"), (.25, "#E08A3C")]) c.Oval(x, -.45, .14, .14, Color(color));
        c.Oval(-.12, -.66, .13, .13, Color("#E0A43C"));
        c.Shape($"M.14,-.58C.04,-.66 .08,-.78 .13,-.86C.2,-.78 .26,-.66 .14,-.58z", Color("#B9C46A"));
        Crate(c, inks);
    }

    /// <summary>
    /// The front of a crate, without a back. Slats come first, then the posts over their ends; the
    /// posts reach the floor, while the slats stop .02 above it.
    /// </summary>
    static void Crate(SKCanvas c, Inks inks)
    {
        foreach (var y in (double[])[-.38, -.18]) c.Rectangle(-.41, y, .82, .16, inks.Indoors(Color("#C99A62")));
        foreach (var x in (double[])[-.41, .34]) c.Rectangle(x, -.38, .07, .38, inks.Indoors(Color("#A87A48")));
    }

    static void Cheese(SKCanvas c, Inks inks)
    {
        c.RoundRectangle(-.4, -.26, .8, .26, .06, Color("#E0A43C"));
        c.RoundRectangle(-.36, -.48, .72, .21, .06, Color("#F0DCA4"));
        c.Shape($"M-.3,-.5L.3,-.74V-.5z", Color("#F2C766"));
        // The holes must stay under the slanting edge of the wedge, which lies at -.5 - .4 * (x +
        // .3): at x = .2 that is -.7, and the hole sits at -.62.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(.06, -.56), (.2, -.62), (-.1, -.53)]) c.Oval(x, y, .03, .025, Color("#C98A2B"));
    }

    static void Greens(SKCanvas c, Inks inks)
    {
        for (var i = 0; i < 3; i++)
        {
            var x = -.27 + i * .27;
            for (var leaf = -2; leaf <= 2; leaf++)
            {
                // The middle leaf reaches -.74 and the outer ones -.56, as each step sideways
                // costs .09. All start at -.22, below the pot's rim at -.26, so the pot drawn next
                // hides the roots.
                c.Shape($"M{x},-.22Q{x + leaf * .05 - .06},-.5 {x + leaf * .06},{-.74 + Math.Abs(leaf) * .09}Q{x + leaf * .05 + .06},-.5 {x},-.22z", Color(leaf % 2 == 0 ? "#5E9A5A" : "#3F7A4E"));
            }
            c.Shape($"M{x - .11},-.26h.22l-.03,.26h-.16z", Color("#B9714E"));
        }
    }

    static void Spices(SKCanvas c, Inks inks)
    {
        string[] dust = ["#B4502E", "#E0A43C", "#6E7A44", "#3A3030", "#C98A4A", "#D8C49A"];
        c.Rectangle(-.42, -.46, .84, .035, inks.Ink);
        for (var i = 0; i < 8; i++)
        {
            // Four jars to a row: i / 4 is a whole-number division, giving 0 for the first four
            // and 1 for the rest, which stand on the board at -.46. Jar 5 lands at x = -.195, y =
            // -.46.
            var (x, y) = (-.4 + i % 4 * .205, i / 4 * -.46);
            // Stepping by five in a list of six walks it backwards, 0, 5, 4, 3, 2, 1, then 0 and 5
            // again, so neighbours differ.
            c.RoundRectangle(x, y - .3, .17, .3, .03, Color(dust[i * 5 % 6]));
            c.Rectangle(x, y - .36, .17, .07, Inks.Paper);
        }
    }

    static void Exotics(SKCanvas c, Inks inks)
    {
        c.RoundRectangle(-.34, -.5, .34, .5, .16, Color("#D99A3C"));
        // The leaves spread from a common foot at -.46, inside the body that begins at -.5, and
        // are drawn over it.
        for (var i = -2; i <= 2; i++) c.Shape($"M-.21,-.46L{-.17 + i * .1},{-.86 + Math.Abs(i) * .09}L-.13,-.46z", Color("#3F7A4E"));
        for (var y = -.4; y < -.05; y += .11) c.Line(-.33, y, -.01, y + .07, Color("#A86A28"), .018);
        c.Oval(.22, -.17, .18, .17, Color("#6E4630"));
        c.Oval(.22, -.17, .12, .11, Inks.Paper);
    }

    static void Bottles(SKCanvas c, Inks inks)
    {
        SKColor[] glass = [Color("#5E7A3E"), Color("#7C2F3A"), Color("#C98A2B")];
        for (var i = 0; i < 3; i++)
        {
            var x = -.38 + i * .28;
            c.RoundRectangle(x, -.54, .2, .54, .04, glass[i]);
            // The neck is centred, .065 + .07 + .065 being the body's .2, and runs .04 into the
            // body in the same colour, which hides the joint.
            c.Rectangle(x + .065, -.8, .07, .3, glass[i]);
            c.Rectangle(x, -.34, .2, .16, Inks.Paper);
        }
    }
}
