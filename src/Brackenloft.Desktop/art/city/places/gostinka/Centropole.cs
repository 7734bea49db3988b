/*
 * Paints the restaurant's dining room: padded wall panels, a curtained window and a row of swags,
 * then the piano, a lone figure at a lectern and four tables. The furniture comes after the walls
 * and from back to front, because the later shape covers the earlier one. TableForTwo draws the
 * same table at any place given to it, and Booked adds a candle to the one by the window, so it
 * must be called after that table and with the same position.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Centropole: velvet, silver, and nobody at all. The table for two by the window is booked.</summary>
public static class Centropole
{
    public static void Scenery(Stage stage)
    {
        stage.BackWall(Color("#6E2A45"));
        // Panels .115 wide with gaps of .027. The fifth ends at .718 and leaves the wall free for
        // the window at .795.
        for (var i = 0; i < 5; i++) Upholstery(stage, .035 + i * .142, .15 + i * .142);
        stage.Window(.795, .945, .13, .90, Inks.Ochre, Windows.Rooftops, panes: 2);
        stage.Curtains(.795, .945, 0, .92, Color("#8C3A58"));
        Swags(stage);

        Piano(stage, .115);
        stage.Person(.232, .60);
        Lectern(stage, .264);
        foreach (var at in (double[])[.395, .535, .675]) TableForTwo(stage, at);
        // .87 is the middle of the window, which runs from .795 to .945.
        TableForTwo(stage, .87);
        Booked(stage, .87);
    }

    static void Upholstery(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var velvet = inks.Indoors(Color("#87385A"));
        // The gilt block is a little larger than the velvet on every side, and what the velvet
        // leaves uncovered becomes the frame.
        stage.Block(from - .004, to + .004, .08, .80, inks.Indoors(Inks.Ochre));
        stage.Fade(from, to, .10, .78, Mix(velvet, inks.Ink, .25), velvet);
        for (var row = 0; row < 7; row++)
        {
            for (var i = 0; i < 6 - row % 2; i++)
            {
                // Even rows have six buttons and odd rows five, moved half a step so that they sit
                // in the gaps. In a panel from .035 to .15 row 0 starts at about .045 and row 1 at
                // about .054.
                var x = from + (to - from) * (i + .5 + row % 2 * .5) / 6;
                stage.Stand(x, .045, c =>
                {
                    c.Outline($"M-1.2,-1.1L0,0L1.2,-1.1", Mix(velvet, inks.Ink, .3), .18);
                    c.Oval(0, 0, .26, .26, inks.Indoors(Inks.Ochre));
                }, above: .16 + row * .093);
            }
        }
    }

    static void Swags(Stage stage)
    {
        const int Count = 9;
        var inks = stage.Inks;
        var velvet = inks.Indoors(Color("#9C4566"));
        var (width, h) = (stage.Width / Count, stage.Ground);
        for (var i = 0; i < Count; i++)
        {
            var x = i * width;
            // Drawn straight on the canvas, where y is 0 at the top. A curve stays short of its
            // control points: with ends at .05 and controls at .2 the cloth hangs to .05 * .25 +
            // .2 * .75 = .1625 of h.
            stage.Canvas.Shape($"M{x},0h{width}v{h * .05}C{x + width * .8},{h * .2} {x + width * .2},{h * .2} {x},{h * .05}z", velvet);
            for (var fold = 1; fold < 3; fold++)
            {
                // The folds reach about .044 and .088 of h, above the hem, so they stay on the
                // cloth.
                stage.Canvas.Outline($"M{x},{h * .01 * fold}C{x + width * .2},{h * .055 * fold} {x + width * .8},{h * .055 * fold} {x + width},{h * .01 * fold}", Mix(velvet, inks.Ink, .35), h * .01);
            }
            // The same curve as the hem, run from left to right, so the gilt follows the edge.
            // Change the two together.
            stage.Canvas.Outline($"M{x},{h * .05}C{x + width * .2},{h * .2} {x + width * .8},{h * .2} {x + width},{h * .05}", inks.Indoors(Inks.Ochre), h * .02);
        }
    }

    static void Piano(Stage stage, double at) => stage.Stand(at, .46, c =>
    {
        var inks = stage.Inks;
        var cloth = inks.Indoors(Color("#D9CDBE"));
        foreach (var x in (double[])[-.72, .62]) c.Shape($"M{x},-.6h.14l-.03,.56h-.08z", inks.Ink);
        c.Outline($"M-.14,-.5L-.08,-.1M.02,-.5L-.04,-.1M-.16,-.08h.2", inks.Ink, .03);
        c.Rectangle(-.98, -.72, 1.86, .17, inks.Ink);
        c.Rectangle(-.98, -.74, .24, .03, Inks.Paper);
        // The cloth comes after the body and stops short of the keys at the left end. Seven small
        // curves bring its hem back from .94 to -.78; after the first, t mirrors the control point
        // before it, so they swing down and up in turn.
        c.Shape($"M-.76,-1.02H-.5L-.46,-.92L.86,-.96Q.94,-.94 .94,-.62q-.1,.1 -.2,0t-.22,.02t-.24,-.02t-.26,.03t-.26,-.03t-.26,.03t-.28,-.04z", cloth);
        foreach (var x in (double[])[-.5, -.2, .1, .4, .7]) c.Outline($"M{x},-.84q.05,.1 0,.2", Mix(cloth, inks.Ink, .3), .02);
        c.RoundRectangle(-1.36, -.4, .32, .08, .03, inks.Ink);
        c.Line(-1.2, -.36, -1.2, 0, inks.Ink, .05);
        c.Rectangle(-1.32, -.04, .24, .04, inks.Ink);
    });

    static void Lectern(Stage stage, double at) => stage.Stand(at, .36, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.05, -.9, .1, .9, inks.Indoors(Inks.Ochre));
        c.Rectangle(-.24, -.05, .48, .05, inks.Indoors(Inks.Ochre));
        c.Shape($"M-.34,-.9L.32,-1.1L.36,-1L-.3,-.8z", inks.Ink);
        c.Shape($"M-.32,-.94L0,-1.08L.3,-1.14V-1.08L0,-1L-.32,-.88z", Inks.Paper);
    });

    static void TableForTwo(Stage stage, double at)
    {
        var inks = stage.Inks;
        var linen = inks.Indoors(Inks.Paper);
        foreach (var side in (int[])[-1, 1])
        {
            // The backrest is drawn on the left of the chair, and mirroring the right-hand one
            // turns both backs outwards. The chairs precede the linen, which hides what reaches
            // under the table.
            stage.Stand(at + side * .041, .36, c =>
            {
                var velvet = inks.Indoors(Color("#B0587A"));
                foreach (var x in (double[])[-.24, .2]) c.Rectangle(x, -.48, .05, .48, inks.Ink);
                c.RoundRectangle(-.3, -1.08, .13, .66, .06, velvet);
                c.RoundRectangle(-.28, -.54, .56, .12, .05, velvet);
            }, mirrored: side > 0);
        }
        stage.Stand(at, .28, c =>
        {
            c.Shape($"M-.6,-1H.6L.68,0H-.68z", linen);
            c.Shape($"M.1,-1H.6L.68,0H.2z", Mix(linen, inks.Ink, .12));
            // The folds spread by 1.12 on their way down, from .4 to .448, because the cloth
            // itself widens from .6 to .68.
            foreach (var x in (double[])[-.4, -.12, .4]) c.Line(x, -.86, x * 1.12, 0, Mix(linen, inks.Ink, .25), .02);
            foreach (var side in (int[])[-1, 1])
            {
                c.Shape($"M{side * .42 - .13},-1l.13,-.3l.13,.3z", linen);
                c.Shape($"M{side * .15 - .07},-1.34h.14q0,.15 -.07,.16q-.07,-.01 -.07,-.16z", inks.Shine.Alpha(.75));
                c.Rectangle(side * .15 - .01, -1.19, .02, .19, inks.Shine.Alpha(.75));
            }
        });
    }

    static void Booked(Stage stage, double at) => stage.Stand(at, .28, c =>
    {
        var inks = stage.Inks;
        // Uses the table's scale of .28, in which the top is at -1, so the candle stands on the
        // cloth between the two glasses.
        c.Rectangle(-.02, -1.3, .04, .3, Inks.Paper);
        c.Shape($"M0,-1.52q.08,.12 0,.22q-.08,-.1 0,-.22z", inks.Shine);
        c.Glow(0, -1.4, 1.6, 1.2, inks.Lamp, .7);
    });
}
