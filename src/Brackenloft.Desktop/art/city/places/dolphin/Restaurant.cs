/*
 * Paints one restaurant in three sizes; Small, Medium and Grand are separate ways in, and none
 * needs another to have run. They share the furniture helpers and the order of painting: walls and
 * windows first, then tables, with diners and waiter over them. Diners are chosen by table number,
 * and in the two smaller rooms also by daylight. Positions are fractions of the stage, except in
 * Arcade and Valance, which work out canvas coordinates for shapes that must meet exactly.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>
/// The Dolphin's restaurant grows with the house: fifteen seats and a hatch, forty-five and the river, ninety and a lobster.
/// The green, the brass rail and the wave along the ceiling stay.
/// </summary>
public static class Restaurant
{
    /// <summary>Fifteen seats. Whatever the hatch gives is what there is.</summary>
    public static void Small(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#9DB59A"));
        Panels(stage, .36, 22);
        stage.Waves(0, 1, .905, .085, inks.Indoors(DolphinStyle.Bottle));
        StuffedPike.Draw(stage, .155, .68);
        stage.Window(.315, .485, .43, .87, Inks.Paper, view => view.River(disc: .78, .40), panes: 2);
        Valance(stage, .315, .485, .87);
        Specials(stage, .605, .66);
        KitchenHatch.Draw(stage, .855);
        stage.Plant(.968, .50);
        for (var i = 0; i < 5; i++)
        {
            var at = .075 + i * .148;
            stage.Checked(at, .27, i == 3 ? null : c => Cruet(c, inks));
            // By day the left-hand chairs of tables 1 and 3 are taken, otherwise only that of
            // table 3. Table 3 has a guest opposite as well and is the one without a cruet.
            if (inks.IsDay ? i is 1 or 3 : i == 3) stage.Sitting(at - .041, .35, .155);
            if (i == 3) stage.Sitting(at + .041, .35, .155, mirrored: true);
        }
        stage.HangingLamps(.80, DolphinStyle.River, .075, .255, .535, .70);
        Waiter(stage, .775, .62, tray: false);
    }

    /// <summary>Forty-five seats: white linen, and a wall taken down for the river.</summary>
    public static void Medium(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#4F8A74"));
        Panels(stage, .36, 22);
        stage.Waves(0, 1, .905, .085, inks.Indoors(DolphinStyle.Brass));
        KitchenHatch.Doors(stage, .052);
        // Windows are .25 wide, so the gaps between them are centred on .405 and .695, where the
        // sconces go. Move a window and its sconces must move too.
        foreach (var (from, berths) in (ReadOnlySpan<(double, double[])>)[(.135, [.3, .78]), (.425, [.55]), (.715, [.86])])
        {
            stage.Window(from, from + .25, .36, .86, Inks.Paper, view =>
            {
                // The windows have views of their own, so only the last is given a disc within its
                // width; the others pass -1.
                view.River(disc: from > .7 ? .74 : -1, berths);
                // The with expression makes a copy whose ground line is raised to .18, so the
                // steamer sits higher while the view itself keeps its Ground.
                if (from > .7) (view with { Ground = view.Up(.18) }).Steamer(.34, .84);
            }, panes: 4);
        }
        foreach (var x in (double[])[.405, .695]) Sconce(stage, x, .62);
        for (var i = 0; i < 7; i++)
        {
            var at = .135 + i * .132;
            stage.White(at, .27, DolphinStyle.River, lamp: i % 2 == 1);
            // The && binds tighter than the ||: tables 2 and 5 are taken at any hour, table 0 only
            // by day.
            if (i is 2 or 5 || i == 0 && inks.IsDay) stage.Sitting(at - .041, .35, .155);
            if (i is 2 or 3) stage.Sitting(at + .041, .35, .155, mirrored: true);
        }
        // Stands between table 2 at .399 and table 3 at .531.
        Waiter(stage, .468, .60, tray: true);
    }

    /// <summary>Ninety seats under crystal, and more river than wall.</summary>
    public static void Grand(Stage stage)
    {
        stage.BackWall(DolphinStyle.Bottle);
        // The river fills the whole width without a clip. Arcade then paints the wall around its
        // openings, and the panelling covers the piers' feet, so these three calls must keep their
        // order.
        stage.Glass(0, 1, .20, 1, view => view.River(disc: .935, .06, .20, .335, .52, .66, .795));
        Arcade(stage);
        Panels(stage, .20, 30);
        // These are the centres of the four bays in Arcade, (i + .5) / 4.
        foreach (var at in (double[])[.125, .375, .625, .875]) Crystal(stage, at);
        // Six tables end at .695, which leaves the right-hand side free for the trolley and the
        // waiter.
        for (var i = 0; i < 6; i++)
        {
            var at = .07 + i * .125;
            stage.White(at, .27, Color("#2F7F78"), lamp: true);
            if (i is 1 or 4) stage.Sitting(at - .041, .35, .155);
            if (i is 0 or 1 or 3) stage.Sitting(at + .041, .35, .155, mirrored: true);
        }
        LobsterTrolley.Draw(stage, .872);
        Waiter(stage, .957, .62, tray: false, mirrored: true);
    }

    static void Panels(Stage stage, double high, int fields)
    {
        stage.Panelling(high, DolphinStyle.Bottle, fields);
        // The rail overlaps the panelling by .005 and hides its upper edge.
        stage.Block(0, 1, high - .005, high + .015, stage.Inks.Indoors(DolphinStyle.Brass));
    }

    /// <summary>What was left of the tablecloths.</summary>
    static void Valance(Stage stage, double from, double to, double high)
    {
        const int Folds = 14;
        var (blue, white, step) = (stage.Inks.Indoors(DolphinStyle.River), stage.Inks.Indoors(Inks.Paper), (to - from) / Folds);
        for (var i = 0; i < Folds; i++)
        {
            var (x, wide) = (stage.Across(from + i * step), stage.Across(step));
            // An arc with a radius of half the strip's width closes it with a half-round scallop
            // at the bottom. The rail drawn afterwards covers the upper edges.
            stage.Canvas.Shape($"M{x},{stage.Up(high)}h{wide}v{stage.Ground * .11}a{wide / 2},{wide / 2} 0 0 1 {-wide},0z", i % 2 == 0 ? blue : white);
        }
        stage.Block(from - .006, to + .006, high - .005, high + .015, DolphinStyle.Brass);
    }

    static void Specials(Stage stage, double at, double above) => stage.Board(at, above, .36, .95, stage.Inks.Indoors(DolphinStyle.Brass), stage.Inks.Indoors(Color("#1F3E3A")), c =>
    {
        var chalk = stage.Inks.Indoors(Inks.Paper);
        c.Shape($"M-.3,-.22Q-.06,-.4 .16,-.24L.32,-.36V-.08L.16,-.2Q-.06,-.04 -.3,-.22z", chalk);
        foreach (var (y, wide) in (ReadOnlySpan<(double, double)>)[(.08, .58), (.2, .44), (.32, .52)]) c.Rectangle(-.3, y, wide, .035, chalk.Alpha(.75));
    });

    static void Cruet(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.16, -1.2, .09, .18, inks.Indoors(Inks.Paper));
        c.Rectangle(-.03, -1.2, .09, .18, inks.Indoors(Color("#6A4430")));
        c.Shape($"M.13,-1.03v-.24l.04,-.12h.05l.04,.12v.24z", inks.Indoors(Inks.Ochre));
    }

    static void Sconce(Stage stage, double at, double above) => stage.Stand(at, .1, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.08, -.2, .16, 1.3, DolphinStyle.Brass);
        c.Shape($"M-.6,.1L-.3,-.9H.3L.6,.1z", Mix(inks.Lamp, inks.Shine, .5));
        // Sizes are in units of this small stand, so 4 means .4 of the stage's height.
        c.Glow(0, -.3, 4, 4, inks.Lamp, .35 + .25 * inks.Dark);
    }, above);

    /// <summary>Green piers, and between them round-headed openings as wide as they are high.</summary>
    static void Arcade(Stage stage)
    {
        const int Bays = 4;
        var (inks, h, bay) = (stage.Inks, stage.Ground, stage.Width / Bays);
        var (wall, brass) = (inks.Indoors(DolphinStyle.Bottle), inks.Indoors(DolphinStyle.Brass));
        // Measured from the top of the canvas downward, unlike the fractions elsewhere. The feet
        // at .82 are .18 above the floor, hidden behind the panelling of .20. A bay has to be
        // wider than two piers, .18 of the height, or there is no opening left.
        var (foot, spring, pier) = (h * .82, h * .42, h * .09);
        for (var i = 0; i < Bays; i++)
        {
            var (left, right) = (i * bay + pier, (i + 1) * bay - pier);
            var half = (right - left) / 2;
            stage.Canvas.Shape($"M{i * bay},0H{(i + 1) * bay}V{foot}H{right}V{spring}A{half},{h * .36} 0 0 0 {left},{spring}V{foot}H{i * bay}z", wall);
            stage.Canvas.Outline($"M{left},{foot}V{spring}A{half},{h * .36} 0 0 1 {right},{spring}V{foot}", brass, h * .018);
            // Bars end where they meet the arch. Its crown is at .42 - .36 = .06, and halfway out
            // the curve has dropped to about .11.
            for (var bar = 1; bar < 4; bar++) stage.Canvas.Line(left + half * bar / 2, bar == 2 ? h * .06 : h * .11, left + half * bar / 2, foot, brass, h * .009);
            stage.Canvas.Line(left, spring, right, spring, brass, h * .009);
            // An inner pier is drawn by both its neighbours. That is needed, because the next
            // bay's wall paints over the right half of what the previous one drew.
            foreach (var x in (double[])[i * bay, (i + 1) * bay])
            {
                stage.Canvas.Rectangle(x - pier * .62, spring, pier * 1.24, foot - spring, Mix(wall, inks.Shine, .10));
                stage.Canvas.Rectangle(x - pier * .8, spring - h * .03, pier * 1.6, h * .04, brass);
            }
        }
    }

    /// <summary>Three hoops of glass drops, one below the other.</summary>
    static void Crystal(Stage stage, double at) => stage.Stand(at, .40, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.015, -1, .03, .5, DolphinStyle.Brass);
        foreach (var (half, y) in (ReadOnlySpan<(double, double)>)[(.30, -.46), (.62, -.22), (.34, .08)])
        {
            // The cast drops the fraction and the loop includes both ends: .30 * 22 = 6.6 becomes
            // 6 and gives seven drops. A hoop under about .046 would give 0 and make x a division
            // of zero by zero.
            var drops = (int)(half * 22);
            for (var i = 0; i <= drops; i++)
            {
                var x = -half + half * 2 * i / drops;
                c.Shape($"M{x},{y}l.028,.11l-.028,.09l-.028,-.09z", i % 2 == 0 ? Mix(inks.Shine, SKColors.White, .5) : Mix(inks.Lamp, inks.Shine, .4));
            }
            // The hoop follows its drops so that it covers their upper tips.
            c.Rectangle(-half - .03, y - .04, half * 2 + .06, .05, DolphinStyle.Brass);
        }
        for (var i = -2; i <= 2; i++)
        {
            // Five candles, .28 apart, stand on the middle hoop, whose upper edge is at -.26.
            c.Rectangle(i * .28 - .02, -.38, .04, .13, Inks.Paper);
            c.Shape($"M{i * .28},-.54q.06,.08 0,.16q-.06,-.08 0,-.16z", inks.Shine);
        }
        c.Glow(0, -.15, 1.5, 1.1, inks.Lamp, .45 + .2 * inks.Dark);
    }, above: .70);

    /// <summary>
    /// Shirt front and apron are painted over the figure in its own units. Without a tray the
    /// callback stops there; with one it adds the raised arm and the covered dish.
    /// </summary>
    static void Waiter(Stage stage, double at, double tall, bool tray, bool mirrored = false) => stage.Person(at, tall, mirrored, details: c =>
    {
        var inks = stage.Inks;
        c.Shape($"M-.02,-.77h.07l-.035,.2z", Inks.Paper);
        c.Shape($"M-.115,-.44H.125L.14,-.18H-.12z", inks.Indoors(Inks.Paper));
        if (!tray) return;
        c.Outline($"M.06,-.70L.20,-.62L.22,-.90", inks.Ink, .05);
        c.Rectangle(.04, -.94, .36, .025, inks.Shine);
        c.Shape($"M.10,-.94a.12,.11 0 0 1 .24,0z", inks.Indoors(Color("#E4EAE6")));
        c.Oval(.22, -1.06, .016, .016, inks.Shine);
    });
}
