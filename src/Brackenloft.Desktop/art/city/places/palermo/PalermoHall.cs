/*
 * Paints the dining hall onto a Stage from back to front, so whatever is drawn later covers what
 * is already there. Scenery is the way in: wall, panelling and shelf come first, then a niche
 * whose view Bay paints, then lamps, tables and the trolley with its cakes. Positions on the stage
 * are fractions of its width and ground height, while drawing inside Stand uses local units with
 * the foot at 0 and negative y going up. Nothing is kept between calls, and Bay seeds its own
 * generator, so its view comes out alike at each drawing.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The hall of the Palermo: a painted bay over checked tables, and a trolley that nobody has ever sent away.</summary>
public static class PalermoHall
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#E8A86A"));
        stage.Panelling(.30, Palermo.Green, 26);
        stage.Shelf(.018, .135, .36, .90, 3, Palermo.Walnut, 411, Wares.Bottle, light: .5);
        // Bay is handed over as a callback and gets a Stage of its own, so its fractions run over
        // the opening and not over the hall.
        stage.Niche(.195, .735, .345, .965, stage.Ground * .34, Palermo.Cream, .035, Bay);
        // The lamps hang at .165 and .765, each .03 outside an edge of the niche (.195 to .735),
        // so they frame the view instead of crossing it.
        stage.HangingLamps(.70, Palermo.Green, .165, .765);
        stage.Glow(.465, .3, 2.6, inks.Lamp, .22);
        foreach (var at in (double[])[.085, .245, .395, .545, .695]) Table(stage, at);
        stage.Stand(.895, .86, c => Trolley(c, inks));
        stage.Glow(.895, .5, 1, inks.Lamp, .25);
    }

    /// <summary>The bay as Dava's mother described it. The painter had never been there either.</summary>
    static void Bay(Stage view)
    {
        var inks = view.Inks;
        // The view is toned by a fixed share of ink rather than by Indoors, which keeps it apart
        // from the furniture in front of it.
        SKColor Tint(string hex) => Mix(Color(hex), inks.Ink, .16);
        view.Fade(0, 1, 0, 1, Tint("#5FA8B4"), Tint("#F8D8A0"));
        view.Stand(.30, .17, c => c.Oval(0, 0, 1, 1, Tint("#FBEBC4")), above: .62);
        view.Stand(.66, 1, c =>
        {
            // The shapes reach down to -.2, but the water painted afterwards rises to .30 and
            // hides their feet, so the shoreline stays straight.
            c.Shape($"M-2.3,-.3L-1.3,-.44L-.7,-.40L1.9,-.34V-.2H-2.3z", Tint("#A8A8B0"));
            c.Shape($"M-1.05,-.26L-.74,-.5L-.62,-.72L-.44,-.84L-.2,-.80L-.02,-.88L.26,-.82L.4,-.6L.62,-.5L.86,-.32L1.1,-.26z", Tint("#7A6E92"));
            c.Shape($"M-.02,-.88L.26,-.82L.4,-.6L.62,-.5L.86,-.32L1.1,-.26H.2L.06,-.46L.12,-.64z", Tint("#5A5478"));
            c.Shape($"M-.44,-.84L-.5,-.6L-.4,-.5L-.52,-.3H-.62L-.56,-.54z", Tint("#A08CA4"));
        });
        view.Fade(0, 1, 0, .30, Tint("#3F8E9C"), Tint("#2A6A84"));
        view.Stand(.5, 1, c =>
        {
            // The fixed seed keeps houses and ripples in place from one drawing to the next. Both
            // loops share the generator, so one more house, or one more draw per house, moves all
            // the ripples.
            var random = new Random(412);
            string[] houses = ["#F4DCB0", "#E8A070", "#D88464", "#F0C888"];
            for (var x = -.3; x < 2.2; x += .085)
            {
                var tall = .07 + random.NextDouble() * .08;
                // The foot stays at -.26 whatever the height: a house of .10 starts at -.38 and is
                // .12 high. That is just below the waterline at -.30, so no gap opens between town
                // and sea.
                c.Rectangle(x, -.28 - tall, .08, tall + .02, Tint(houses[random.Next(4)]));
                c.Rectangle(x + .028, -.25 - tall, .022, .03, Tint("#5A5478"));
            }
            foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(-1.5, -.13, .32), (-.72, -.2, .2), (.55, -.09, .28)])
            {
                // The sails are sized from the mast: with y -.13 and size .32 the mast runs from
                // -.13 up to -.45, well over the horizon at -.30.
                c.Shape($"M{x},{y}v{-size}q{size * .55},{size * .4} {size * .6},{size * .92}zM{x - size * .06},{y}v{-size * .8}l{-size * .38},{size * .74}z", Tint("#FFF6E0"));
                c.Shape($"M{x - size * .5},{y + .01}h{size * 1.2}l{-size * .16},{size * .16}h{-size * .8}z", Tint("#7A3F34"));
            }
            // The ripples lie between -.02 and -.24, below the horizon, and come last so that they
            // can also cross the hulls.
            for (var i = 0; i < 26; i++) c.Rectangle(-2.4 + random.NextDouble() * 4.8, -.02 - random.NextDouble() * .22, .1 + random.NextDouble() * .12, .008, Tint("#BFE0D8").Alpha(.7));
        });
    }

    /// <summary>
    /// Both chairs are drawn before the table so that the cloth hangs over them. To move a table,
    /// change only its position, as the chairs follow at .047 to either side.
    /// </summary>
    static void Table(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Chair(at - .047, .33);
        stage.Chair(at + .047, .33, mirrored: true);
        stage.Stand(at, .30, c =>
        {
            c.Rectangle(-.05, -.5, .1, .5, inks.Ink);
            c.Rectangle(-.26, -.05, .52, .05, inks.Ink);
            // The path holds native memory, hence the using block. The post below ends at -.5 and
            // the hem hangs to -.42 in the middle, so the cloth hides the top of the post.
            using (var cloth = Path($"M-.62,-1H.62L.72,-.44L.54,-.34L.36,-.42L.18,-.32L0,-.42L-.18,-.32L-.36,-.42L-.54,-.34L-.72,-.44z")) Palermo.Checks(c, cloth, .1, inks);
            c.Rectangle(-.62, -1.02, 1.24, .05, inks.Indoors(Palermo.Cream));
            foreach (var x in (double[])[-.4, .4]) c.Rectangle(x - .14, -1.06, .28, .04, SKColors.White.Alpha(.9));
            c.Shape($"M-.1,-1.02C-.16,-1.2 -.04,-1.24 -.035,-1.4H.035C.04,-1.24 .16,-1.2 .1,-1.02z", inks.Indoors(Color("#4E7A4A")));
            c.Shape($"M-.115,-1.02q-.03,-.1 .03,-.15h.17q.06,.05 .03,.15z", inks.Indoors(Color("#D8B070")));
        });
    }

    static void Trolley(SKCanvas c, Inks inks)
    {
        var brass = inks.Indoors(Palermo.Brass);
        foreach (var x in (double[])[-.42, .38]) c.Rectangle(x, -.86, .035, .78, brass);
        c.Outline($"M.4,-.8H.52V-.7", brass, .035);
        foreach (var x in (double[])[-.4, .4])
        {
            c.Oval(x, -.07, .07, .07, inks.Ink);
            c.Oval(x, -.07, .028, .028, brass);
        }
        // A board's y is its upper edge, and the cakes take the same number as their foot. Moving
        // the board at -.55 means moving both calls below it too.
        foreach (var y in (double[])[-.19, -.55]) c.Rectangle(-.46, y, .92, .035, inks.Indoors(Palermo.Walnut));
        LayerCake(c, inks, -.24, -.55);
        Cannoli(c, inks, .17, -.55);
        c.Shape($"M-.4,-.19V-.35H.02V-.19z", inks.Indoors(Color("#F4E2BC")));
        foreach (var y in (double[])[-.35, -.275]) c.Rectangle(-.4, y, .42, .03, inks.Indoors(Color("#6A3C28")));
        foreach (var x in (double[])[.12, .28])
        {
            c.Shape($"M{x - .07},-.19l.025,-.14q.045,-.04 .09,0l.025,.14z", SKColors.White.Alpha(.9));
            c.Shape($"M{x - .05},-.31q.05,-.06 .1,0l.01,.06q-.02,.02 -.04,-.02q-.03,.06 -.08,-.01z", inks.Indoors(Color("#9A3F4A")));
        }
    }

    static void LayerCake(SKCanvas c, Inks inks, double x, double foot)
    {
        c.Rectangle(x - .19, foot - .03, .38, .03, Inks.Paper);
        // Layer 0 rests on the plate at foot - .03 and each next one sits .05 higher, so four of
        // them end at foot - .23, under the icing that starts at foot - .26.
        for (var i = 0; i < 4; i++) c.Rectangle(x - .16, foot - .08 - i * .05, .32, .05, inks.Indoors(i % 2 == 0 ? Color("#8A9A4E") : Palermo.Cream));
        c.Shape($"M{x - .17},{foot - .26}h.34v.07q-.03,.04 -.06,0q-.03,.06 -.07,0q-.03,.03 -.06,0q-.04,.07 -.08,0q-.03,.03 -.06,0t-.07,0z", SKColors.White.Alpha(.92));
        foreach (var dx in (double[])[-.12, -.04, .04, .12]) c.Oval(x + dx, foot - .28, .024, .024, inks.Indoors(Inks.Red));
    }

    static void Cannoli(SKCanvas c, Inks inks, double x, double foot)
    {
        for (var i = 0; i < 6; i++)
        {
            // Six pieces make a pyramid of three, two and one. For i = 3 and 4 the offsets are
            // -.065 and .065, over the gaps of the lowest row. Rows are .085 apart and a piece is
            // .09 high, so they touch.
            var (dx, y) = i < 3 ? ((i - 1) * .13, foot - .045) : i < 5 ? ((i - 3.5) * .13, foot - .13) : (0, foot - .215);
            c.Oval(x + dx, y, .06, .045, inks.Indoors(Color("#C4843C")));
            c.Oval(x + dx, y, .038, .028, SKColors.White);
        }
    }
}
