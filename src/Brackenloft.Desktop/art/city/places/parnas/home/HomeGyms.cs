/*
 * Draws the sports equipment, which adds up with the level instead of being exchanged. Level 0
 * shows a broken snow shovel; level 1 brings wall bars and a balance board, level 2 a barbell and
 * level 3 a rowing machine. Draw fetches the inks once and hands each piece to the stage at its
 * own position, with the floor at y = 0 and heights negative.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What people buy in January. Each thing stays when the next one comes.</summary>
public static class HomeGyms
{
    public static void Draw(Stage stage, int level)
    {
        var inks = stage.Inks;
        // Returns early because the shovel, at .80, stands almost where the balance board goes at
        // .815.
        if (level == 0)
        {
            stage.Stand(.80, 1, c => SnowShovel(c, inks));
            return;
        }
        stage.Stand(.934, 1, c => WallBars(c, inks));
        stage.Stand(.815, 1, c => BalanceBoard(c, inks));
        // The tests use >=, so level 3 has the barbell as well as the rowing machine.
        if (level >= 2) stage.Stand(.635, 1, c => Barbell(c, inks));
        if (level >= 3) stage.Stand(.30, 1, c => RowingMachine(c, inks));
    }

    /// <summary>It came with the flat. On the fourteenth floor nobody has found out what for.</summary>
    static void SnowShovel(SKCanvas c, Inks inks)
    {
        var (wood, scoop) = (inks.Indoors(Color("#B98A56")), inks.Indoors(Color("#7F9CA4")));
        // Blade and stump are grouped so that the turn of 8 tilts them as one. The broken-off
        // handle is drawn outside the group and stays flat on the floor.
        c.At(0, 0, 1, shovel =>
        {
            shovel.Rectangle(-.013, -.52, .026, .4, wood);
            shovel.Shape($"M-.013,-.51L-.008,-.57L.002,-.53L.008,-.58L.013,-.51z", wood);
            shovel.Shape($"M-.15,-.26H.15L.17,-.03L.05,-.01L.02,-.07L-.02,0L-.17,.015z", scoop);
            // The factor 1.1 spreads the ribs with the widening blade: the one at -.09 ends at
            // -.099.
            foreach (var x in (double[])[-.09, -.03, .06, .11]) shovel.Line(x, -.24, x * 1.1, -.04, Mix(scoop, inks.Ink, .3), .009);
            shovel.Rectangle(-.16, -.275, .32, .025, Mix(scoop, inks.Ink, .4));
        }, turn: 8);
        c.Line(-.62, -.014, -.2, -.014, wood, .026);
        c.Shape($"M-.2,-.027l.06,.006l-.04,.008l.05,.008l-.07,.005z", wood);
        c.Outline($"M-.62,-.014v-.05M-.62,-.014h-.03", wood, .026);
    }

    static void WallBars(SKCanvas c, Inks inks)
    {
        var pine = inks.Indoors(HomeStyle.Pine);
        // Ten bars, from -.9 down to about -.11. Each shadow is painted first and shows .004 below
        // its bar.
        for (var y = -.9; y < -.06; y += .088)
        {
            c.Rectangle(-.3, y + .018, .6, .012, inks.Ink.Alpha(.25));
            c.RoundRectangle(-.3, y, .6, .026, .012, Mix(pine, inks.Shine, .15));
        }
        // The posts follow the bars because they cover their ends, from .27 to .3 on either side.
        foreach (var x in (double[])[-.32, .27])
        {
            c.Rectangle(x, -.96, .05, .96, pine);
            c.Rectangle(x + .036, -.96, .014, .96, Mix(pine, inks.Ink, .3));
        }
    }

    static void BalanceBoard(SKCanvas c, Inks inks)
    {
        // Centre height equals radius, so the roller just touches the floor. A new radius needs a
        // new height, and a new pivot for the plank at -.142.
        c.Oval(0, -.065, .065, .065, inks.Indoors(Color("#3F7C8C")));
        c.Oval(0, -.065, .03, .03, inks.Ink);
        c.At(0, -.142, 1, plank =>
        {
            plank.RoundRectangle(-.27, -.014, .54, .03, .012, inks.Indoors(HomeStyle.Pine));
            plank.RoundRectangle(-.2, -.022, .4, .012, .005, inks.Ink);
        }, turn: -19);
    }

    static void Barbell(SKCanvas c, Inks inks)
    {
        var (steel, pad) = (inks.ByLight(Color("#5C6E78"), Color("#A4B0B8")), inks.Indoors(Color("#2F5F78")));
        foreach (var x in (double[])[-.24, .24])
        {
            c.Rectangle(x - .018, -.6, .036, .6, inks.Ink);
            c.Rectangle(x - .09, -.022, .18, .022, inks.Ink);
            // A small cradle, open at the top; the bar, drawn later at -.605, lies in it.
            c.Outline($"M{x - .035},-.63V-.57H{x + .035}V-.6", inks.Ink, .018);
        }
        c.Shape($"M-.085,-.36H.085L.12,-.2H-.12z", Mix(pad, inks.Shine, .2));
        c.Rectangle(-.12, -.2, .24, .06, pad);
        foreach (var x in (double[])[-.09, .06]) c.Rectangle(x, -.14, .03, .14, inks.Ink);
        c.Rectangle(-.64, -.605, 1.28, .018, steel);
        // The three discs on each side are .37, .28 and .19 high and all centred on -.595, the
        // height of the bar. Whoever changes a height has to move its top by half the difference.
        // Subtracting half the width after multiplying by side keeps left and right symmetrical.
        foreach (var side in (int[])[-1, 1])
        {
            c.RoundRectangle(side * .42 - .025, -.78, .05, .37, .015, inks.Indoors(Inks.Copper));
            c.RoundRectangle(side * .48 - .022, -.735, .044, .28, .015, inks.Ink);
            c.RoundRectangle(side * .53 - .016, -.69, .032, .19, .012, inks.Indoors(Inks.Ochre));
        }
    }

    /// <summary>From here one could row to Kronstadt, if it weren't for the glass.</summary>
    static void RowingMachine(SKCanvas c, Inks inks)
    {
        var (steel, hull) = (inks.ByLight(Color("#7C929C"), Color("#A4B0B8")), inks.Indoors(Color("#3F5566")));
        c.Rectangle(-.6, -.02, .24, .02, inks.Ink);
        c.Shape($"M-.5,-.02L-.46,-.24h.05L-.38,-.02z", hull);
        // The rail drops by .07 on its way to the right, so a seat moved along it needs a new
        // height too.
        c.Shape($"M-.36,-.2L.68,-.13V-.1L-.36,-.16z", steel);
        c.Shape($"M.6,-.12h.035L.66,0H.56z", hull);
        c.Oval(-.44, -.27, .175, .175, hull);
        c.Oval(-.44, -.27, .14, .14, Mix(hull, inks.Ink, .5));
        // Eight spokes, 45 degrees apart, from .03 to .13 off the hub and so inside the inner disc
        // of .14. With i = 0 the sine is 0 and the cosine 1, which points straight down.
        for (var i = 0; i < 8; i++)
        {
            var (x, y) = (Math.Sin(i * Math.PI / 4), Math.Cos(i * Math.PI / 4));
            c.Line(-.44 + x * .03, -.27 + y * .03, -.44 + x * .13, -.27 + y * .13, Mix(hull, inks.Shine, .3), .012);
        }
        c.Outline($"M-.44,-.42L-.36,-.62", hull, .02);
        c.RoundRectangle(-.43, -.7, .14, .1, .012, inks.Ink);
        c.Rectangle(-.415, -.685, .11, .07, Color("#9FE0E4"));
        c.Line(-.28, -.3, -.02, -.34, inks.Ink, .008);
        c.RoundRectangle(-.03, -.41, .022, .14, .01, inks.Ink);
        c.Shape($"M-.24,-.17l.04,-.1l.05,.01l-.01,.1z", inks.Ink);
        c.RoundRectangle(.12, -.225, .2, .045, .02, inks.Ink);
        c.Rectangle(.16, -.185, .12, .04, hull);
    }
}
