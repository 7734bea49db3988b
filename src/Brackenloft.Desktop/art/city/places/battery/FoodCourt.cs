/*
 * Paints a hall under a glass dome with four food stalls, a fountain and tables. Scenery works
 * from far to near: the sky, the dome over it, the wall below Spring, and then the things that
 * stand before that wall. Dome draws in canvas units, which it gets from the stage's Across, Up
 * and Ground, while Fountain and Trays draw in the small units that Stand sets up.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The food court: a dome of glass, a fountain, and the rain trying to join in.</summary>
public static class FoodCourt
{
    /// <summary>
    /// Shares of the stage. Spring is where dome and wall meet, and both Scenery and Dome rely on
    /// it. Crown lies above 1, the top of the picture, so the ribs meet out of sight.
    /// </summary>
    const double Left = .10, Right = .90, Spring = .40, Crown = 1.16;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 341, disc: .68);
        Dome(stage);
        stage.Block(0, 1, 0, Spring, inks.Indoors(Color("#E5B58E")));
        stage.FoodStall(.075, "#3F7F86", FoodStalls.Bowl);
        stage.FoodStall(.215, "#C9853A", FoodStalls.Slice);
        stage.FoodStall(.785, "#6A5A8C", FoodStalls.Cup);
        stage.FoodStall(.925, "#5F8A4E", FoodStalls.Fish);
        stage.Block(0, 1, Spring - .015, Spring + .02, inks.Indoors(Inks.Copper));

        Fountain(stage, .5);
        foreach (var (at, eats) in (ReadOnlySpan<(double, bool)>)[(.145, false), (.295, true), (.385, false), (.615, true), (.705, false), (.855, false)]) Table(stage, at, eats);
        Trays(stage, .445);
    }

    static void Dome(Stage stage)
    {
        var inks = stage.Inks;
        var (canvas, h, iron) = (stage.Canvas, stage.Ground, inks.Indoors(Color("#F0E0CC")));
        double x1 = stage.Across(Left), x2 = stage.Across(Right), foot = stage.Up(Spring), rise = h * (Crown - Spring), middle = stage.Across(.5), half = (x2 - x1) / 2;
        for (var i = -6; i <= 6; i++)
        {
            // Each rib is a quarter of an ellipse, as wide as its foot is far from the middle.
            var reach = half * Math.Sin(i * Math.PI / 12);
            canvas.Outline($"M{middle + reach},{foot}C{middle + reach},{foot - rise * .55} {middle + reach * .55},{foot - rise} {middle},{foot - rise}", iron, h * .016);
        }
        foreach (var share in (double[])[.32, .60, .82])
        {
            // Puts the ends of the ring on the outer ellipse: at share .60 the root is .8, so the
            // ring reaches .8 of half to either side.
            var (width, y) = (half * Math.Sqrt(1 - share * share), foot - rise * share);
            canvas.Outline($"M{middle - width},{y}Q{middle},{y + h * .09} {middle + width},{y}", iron, h * .012);
        }
        var wall = inks.Indoors(Color("#B9785C"));
        // Fills what lies outside the dome on the left, along the outer rib's curve. It comes
        // after ribs and rings to cover stroke ends that stick out, and the copper outline below
        // then hides the seam.
        canvas.Shape($"M0,0H{middle}V{foot - rise}C{middle - half * .55},{foot - rise} {x1},{foot - rise * .55} {x1},{foot}H0z", wall);
        canvas.Shape($"M{stage.Width},0H{middle}V{foot - rise}C{middle + half * .55},{foot - rise} {x2},{foot - rise * .55} {x2},{foot}H{stage.Width}z", wall);
        foreach (var side in (int[])[-1, 1])
            canvas.Outline($"M{middle + side * half},{foot}C{middle + side * half},{foot - rise * .55} {middle + side * half * .55},{foot - rise} {middle},{foot - rise}", inks.Indoors(Inks.Copper), h * .04);
        foreach (var at in (double[])[.045, .955]) stage.HangingLamps(.73, Inks.Copper, at);
    }

    static void Fountain(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var (stone, water) = (inks.Indoors(Color("#F2E4D0")), Mix(inks.Indoors(Color("#9AD4DA")), SKColors.White, .3));
        // Jets come before the stone, so bowl and basin cover the places where they start and
        // land.
        foreach (var side in (int[])[-1, 1])
        {
            c.Outline($"M0,-.80C{side * .06},-.94 {side * .17},-.9 {side * .19},-.55", water.Alpha(.9), .016);
            c.Outline($"M0,-.80C{side * .03},-.9 {side * .09},-.88 {side * .1},-.57", water.Alpha(.8), .012);
            c.Outline($"M{side * .2},-.53C{side * .32},-.56 {side * .42},-.4 {side * .43},-.2", water.Alpha(.9), .018);
            c.Outline($"M{side * .16},-.53C{side * .24},-.54 {side * .3},-.4 {side * .31},-.2", water.Alpha(.75), .014);
        }
        c.Shape($"M-.03,-.5L-.02,-.82H.02L.03,-.5z", stone);
        c.Shape($"M-.23,-.55H.23Q.17,-.44 .04,-.43L.07,-.18H-.07L-.04,-.43Q-.17,-.44 -.23,-.55z", stone);
        c.Shape($"M.04,-.55H.23Q.17,-.44 .04,-.43L.07,-.18H.02z", Mix(stone, inks.Ink, .18));
        // Rim and basin cover this oval from -.215 down, which leaves a thin strip of water, -.235
        // to -.215, in sight.
        c.Oval(0, -.2, .52, .035, water);
        c.Shape($"M-.56,-.2H.56L.48,0H-.48z", stone);
        c.Shape($"M.1,-.2H.56L.48,0H.1z", Mix(stone, inks.Ink, .15));
        c.Rectangle(-.58, -.215, 1.16, .04, Mix(stone, inks.Shine, .5));
        for (var i = -2; i <= 2; i++) c.Shape($"M{i * .18},-.155l.05,.055l-.05,.055l-.05,-.055z", inks.Indoors(Inks.Copper));
    });

    static void Table(Stage stage, double at, bool eats)
    {
        var inks = stage.Inks;
        foreach (var side in (int[])[-1, 1]) stage.Chair(at + side * .026, .27, mirrored: side > 0);
        if (eats) stage.Sitting(at - .026, .32, .135);
        stage.Stand(at, .24, c =>
        {
            c.Rectangle(-.04, -.95, .08, .95, inks.Ink);
            c.Rectangle(-.28, -.05, .56, .05, inks.Ink);
            c.RoundRectangle(-.5, -1, 1, .1, .04, inks.Indoors(Color("#F7EDDC")));
            c.Rectangle(-.32, -1.06, .5, .06, inks.Indoors(Inks.Copper));
            c.Shape($"M-.2,-1.06l-.04,-.24h.2l-.04,.24z", Inks.Ochre);
            c.Shape($"M.02,-1.06q.07,-.16 .14,0z", inks.Indoors(Color("#A85A3C")));
        });
    }

    /// <summary>The tower of trays that somebody ought to take away.</summary>
    static void Trays(Stage stage, double at) => stage.Stand(at, .5, c =>
    {
        var inks = stage.Inks;
        string[] paints = ["#2F7F78", "#D9A13E", "#B8402C", "#5F7F9A"];
        c.Rectangle(-.17, -.3, .34, .3, inks.Indoors(Color("#7A5A4C")));
        // The shift i * 7 % 5 runs 0, 2, 4, 1, 3 and repeats, so the pile is crooked but the same
        // at each drawing. Paints alternate 0, 1 up to i = 7 and then go 3, 2, 3, 1, 3: tray 9 is
        // picked out, and the even trays after 7 take 3.
        for (var i = 0; i < 13; i++) c.RoundRectangle(-.19 + i * 7 % 5 * .012, -.34 - i * .042, .34, .034, .012, inks.Indoors(Color(paints[i == 9 ? 2 : i % 2 + i / 7 % 2 * 2 == 2 ? 3 : i % 2])));
    });
}
