/*
 * Draws the bathroom from the wall forward: tiles first, then the window that cuts into them, then
 * the curtain, tub, heater, basin, socks and washing machine. Scenery alone decides where things
 * stand across the room, while the methods build each thing in its own units, with the foot or
 * centre at zero. Fixed colours mostly pass through Indoors or ByLight, so that the room follows
 * the light of the stage's inks. The yard outside is the same FlatYard scenery the balcony uses.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The bathroom: a tub on lion's paws, and tiles with little ships, no two of them bound the same way.</summary>
public static class FlatBathroom
{
    /// <summary>
    /// Where the tiles end, as a share of Ground. It must equal four rows of .19, the row count and
    /// tile size in ShipTiles, or the blue border will no longer sit on the last row.
    /// </summary>
    const double TilesEnd = .76;

    static readonly SKColor Cobalt = Color("#2F62A8"), Mint = Color("#8CCBB4");

    public static void Scenery(Stage stage)
    {
        stage.BackWall(Color("#3A6FB4"));
        ShipTiles(stage);
        // The window reaches from .60 to .93 and so crosses the tiles' upper edge at .76. It has
        // to come after them.
        stage.Window(.485, .565, .60, .93, GrandmothersHome.Enamel, view => FlatYard.Scenery(view), panes: 2);
        Curtain(stage, .055, .165);
        Tub(stage, .225);
        Heater(stage, .425);
        Basin(stage, .665);
        Socks(stage, .76, .985);
        Washer(stage, .875);
    }

    static void ShipTiles(Stage stage)
    {
        const double Tile = .19;
        var inks = stage.Inks;
        var (white, blue) = (inks.Indoors(Color("#F2EFE4")), inks.Indoors(Cobalt));
        stage.Block(0, 1, 0, TilesEnd, white);
        // Adds columns until one would start beyond the right edge, so the last may be cut off.
        // With a Ground of 800 a tile is 152 wide, and a stage 1600 wide gets 11 columns.
        for (var i = 0; i * Tile * stage.Ground < stage.Width; i++)
        {
            for (var row = 0; row < 4; row++)
            {
                var left = (i + row) % 2 == 0;
                stage.Canvas.At((i + .5) * Tile * stage.Ground, stage.Up(row * Tile + Tile / 2), stage.Ground * Tile, c =>
                {
                    c.Frame(-.5, -.5, 1, 1, 0, Mix(white, inks.Ink, .25), .03);
                    // Leaves the tile with only its frame. The sum divides by 4 just where i % 4
                    // equals row, so each row has one empty tile in every four columns, shifted by
                    // one from row to row: column 1, row 1 gives 3 + 5 = 8.
                    if ((i * 3 + row * 5) % 4 == 0) return;
                    // Turns the ship round when column and row add up to an odd number, so direct
                    // neighbours sail opposite ways. The frame is already drawn and is symmetrical
                    // anyway.
                    if (!left) c.Scale(-1, 1);
                    c.Shape($"M-.3,.1H.32L.2,.26H-.2z", blue.Alpha(.75));
                    c.Shape($"M-.02,-.32V.05H-.26zM.04,-.26Q.24,-.1 .22,.05H.04z", blue.Alpha(.75));
                });
            }
        }
        stage.Block(0, 1, TilesEnd - .01, TilesEnd + .035, blue);
        stage.Block(0, 1, TilesEnd + .035, TilesEnd + .045, white);
    }

    static void Curtain(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var cloth = inks.Indoors(Color("#F0B454"));
        stage.Block(0, .40, .93, .945, inks.Ink);
        stage.Stand(from, .9, c =>
        {
            // The width in units of this drawing, which is scaled by .9 of Ground; hence the
            // second division. The six folds share it evenly.
            var wide = stage.Across(to - from) / stage.Ground / .9;
            for (var i = 0; i < 6; i++)
            {
                var (x, step) = (i * wide / 6, wide / 6);
                // After the starting point the path is relative: across one fold, down .82 with a
                // slight bulge, back along the hem and up. Odd folds are darker, which is what
                // makes them look like folds.
                c.Shape($"M{x},-1.02h{step}q.03,.5 0,.82q{-step / 2},.05 {-step},0q.03,-.4 0,-.82z", i % 2 == 0 ? cloth : Mix(cloth, inks.Ink, .18));
                c.Oval(x + step / 2, -1.03, .018, .025, inks.Shine);
            }
        });
    }

    static void Tub(Stage stage, double at) => stage.Stand(at, .44, c =>
    {
        var inks = stage.Inks;
        var (enamel, brass) = (inks.Indoors(Color("#FBF7EC")), inks.Indoors(Inks.Ochre));
        c.Outline($"M1.5,-.9V-2Q1.5,-2.16 1.34,-2.16H1.1", brass, .06);
        c.Shape($"M.92,-2.02h.36l-.06,-.16h-.24z", brass);
        c.Outline($"M1.5,-1.22H1.26V-1.1", brass, .07);
        foreach (var x in (double[])[-1.1, .98]) c.Shape($"M{x},-.2C{x - .14},-.1 {x + .02},-.06 {x - .1},0H{x + .2}C{x + .24},-.1 {x + .14},-.12 {x + .16},-.2z", brass);
        // The foam's centres lie at -.98, the tub's upper edge. The enamel drawn next hides the
        // lower halves, and only the tops rise above the rim.
        foreach (var (x, size) in (ReadOnlySpan<(double, double)>)[(-1, .16), (-.76, .22), (-.45, .17), (-.2, .24), (.12, .18), (.36, .13)]) c.Oval(x, -.98, size, size, Mix(enamel, Color("#BFE4EE"), .5));
        c.Shape($"M-1.5,-.98H1.4C1.38,-.5 1.24,-.14 .9,-.14H-.96C-1.3,-.14 -1.46,-.5 -1.5,-.98z", enamel);
        c.Shape($"M-1.42,-.7C-1.34,-.3 -1.2,-.14 -.96,-.14H.9C1.2,-.14 1.3,-.4 1.36,-.7C1,-.34 -1,-.34 -1.42,-.7z", Mix(enamel, inks.Ink, .2));
        c.RoundRectangle(-1.6, -1.04, 3.1, .12, .06, Mix(enamel, inks.Shine, .3));
        Duck(c, .72, -1.02);
    });

    /// <summary>
    /// Draws straight in the caller's units, with foot as the line the duck sits on and the rest
    /// measured from it. The tub passes -1.02, just inside the rim, so the duck goes on after the
    /// rim.
    /// </summary>
    static void Duck(SKCanvas c, double x, double foot)
    {
        c.Shape($"M{x - .2},{foot}C{x - .3},{foot - .2} {x - .26},{foot - .24} {x - .2},{foot - .2}C{x - .1},{foot - .14} {x - .02},{foot - .18} {x + .02},{foot - .2}H{x + .18}C{x + .24},{foot - .1} {x + .16},{foot} {x + .1},{foot}z", Inks.Ochre);
        c.Oval(x + .1, foot - .28, .1, .1, Inks.Ochre);
        c.Shape($"M{x + .18},{foot - .3}l.12,.04l-.12,.04z", GrandmothersHome.Apricot);
        c.Oval(x + .13, foot - .3, .018, .018, SKColors.Black);
    }

    /// <summary>It has to be asked nicely.</summary>
    static void Heater(Stage stage, double at) => stage.Stand(at, .5, c =>
    {
        var inks = stage.Inks;
        var copper = inks.Indoors(Color("#C87F4C"));
        c.Rectangle(-.05, -1.4, .1, .5, Mix(copper, inks.Ink, .4));
        c.RoundRectangle(-.24, -1, .48, .9, .1, copper);
        c.Rectangle(-.16, -.92, .06, .72, Mix(copper, inks.Shine, .5));
        c.RoundRectangle(-.1, -.42, .22, .18, .04, inks.Ink);
        foreach (var x in (double[])[-.05, .01, .07]) c.Shape($"M{x},-.38q.05,.08 0,.12q-.05,-.04 0,-.12z", Color("#7FD4FF"));
        // These pipes run past zero, from -.1 to .4, and so hang below the point where the heater
        // stands. At a scale of .5 and a height of .42 they end at .22 above the floor.
        foreach (var x in (double[])[-.14, .1]) c.Rectangle(x, -.1, .04, .5, Mix(copper, inks.Ink, .3));
    }, above: .42);

    static void Basin(Stage stage, double at)
    {
        var inks = stage.Inks;
        var enamel = inks.Indoors(Mint);
        stage.Stand(at, .46, c =>
        {
            c.Shape($"M-.09,0L-.06,-.7H.06L.09,0z", Mix(enamel, inks.Ink, .2));
            c.Shape($"M-.46,-.96H.46C.44,-.7 .24,-.62 0,-.62C-.24,-.62 -.44,-.7 -.46,-.96z", enamel);
            c.RoundRectangle(-.5, -1, 1, .08, .04, Mix(enamel, inks.Shine, .3));
            c.Outline($"M0,-1V-1.14H.12V-1.08", Inks.Ochre, .05);
            c.Rectangle(-.36, -1.16, .14, .16, inks.Indoors(Color("#5FA89C")));
            c.Line(-.3, -1.14, -.36, -1.34, Inks.Ochre, .03);
        });
        // The mirror is centred on .72, not standing on it. Its radius is 1.1 * .17 = .187, so it
        // ends at about .533 and clears the basin, whose top is at .46.
        stage.Stand(at, .17, c =>
        {
            c.Oval(0, 0, 1.1, 1.1, inks.Indoors(Inks.Ochre));
            c.Oval(0, 0, .96, .96, inks.Indoors(Color("#A9CFCB")));
            c.Shape($"M-.5,.6L.4,-.7L.6,-.5L-.24,.8z", SKColors.White.Alpha(.4));
        }, above: .72);
        foreach (var side in (int[])[-1, 1])
        {
            // The lamps' distance from the middle is a share of the stage's width, while the
            // mirror's size follows Ground. Check both when the proportions change. The glow grows
            // with Dark and is gone when Dark is 0.
            stage.Stand(at + side * .042, .07, c =>
            {
                c.Oval(0, 0, 1, 1, inks.ByLight(Inks.Paper, inks.Shine));
                c.Glow(0, 0, 11, 11, inks.Lamp, .6 * inks.Dark);
            }, above: .72);
        }
    }

    static void Socks(Stage stage, double from, double to) => stage.Stand(from, .24, c =>
    {
        var inks = stage.Inks;
        var length = stage.Across(to - from) / stage.Ground / .24;
        SKColor[] wool = [Inks.Ochre, Color("#5FA89C"), Inks.Paper, Color("#7A5A8A")];
        c.Outline($"M-.2,-.1Q{length / 2},.16 {length + .4},-.12", inks.Ink, .03);
        // Seven socks take turns with four colours, so the first three colours come twice and the
        // last hangs alone. The socks keep their spacing of .8 whatever the length of the line.
        for (var i = 0; i < 7; i++) c.Shape($"M{.3 + i * .8},.02h.34v.62l.28,.2v.18h-.5l-.12,-.16z", inks.Indoors(wool[i % 4]));
    }, above: .90);

    static void Washer(Stage stage, double at) => stage.Stand(at, .46, c =>
    {
        var inks = stage.Inks;
        var enamel = inks.Indoors(Mint);
        c.RoundRectangle(-.45, -1, .9, .98, .08, enamel);
        c.Rectangle(-.45, -.82, .9, .03, Mix(enamel, inks.Ink, .4));
        c.Oval(0, -.42, .31, .31, inks.Ink);
        // The glass is smaller than the dark disc beneath it, .25 against .31, and what is left
        // showing is the door's ring.
        c.Oval(0, -.42, .25, .25, inks.Indoors(Color("#8FC4D4")));
        c.Shape($"M-.24,-.36Q-.1,-.48 .02,-.36T.24,-.38Q.2,-.16 0,-.17T-.24,-.36z", inks.Indoors(Inks.Paper));
        foreach (var x in (double[])[.2, .32]) c.Oval(x, -.91, .04, .04, inks.Ink);
        c.Lace(-.42, .42, -1.02, .14, inks.Indoors(Inks.Paper));
    });
}
