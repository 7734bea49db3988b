/*
 * Paints the street side of the house from back to front, since later strokes cover earlier ones.
 * Scenery lays sky, distance and neighbours, then hands the facade to Front, which sets wall and
 * posts before it calls the helpers for roof, window, shutters, meter and lantern. Those helpers
 * share one drawing space: zero is the ground, heights are negative, and the x passed in places
 * the piece. Scenery alone decides where on the stage that space lands and how large it is.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Lao has ducked between two houses. One sees a lantern, a window full of steam, and a bicycle that never gets stolen.</summary>
public static class LaoFront
{
    /// <summary>
    /// Height of the wall and posts only. Roof, window and lantern carry their own numbers; the
    /// tiles end at -.60 and so overlap the wall by .02, a margin to keep when this changes.
    /// </summary>
    const double Eaves = .62;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        // A copy for the two neighbours, whose Lit is cut to .6; stage itself keeps the full value
        // for the rest.
        var quiet = stage with { Inks = inks with { Lit = inks.Lit * .6 } };
        stage.Heaven(seed: 451, disc: .40);
        stage.FarRoofs(seed: 452, tall: 1.7, from: .1, to: .85);
        stage.Mist(.9, .6);
        quiet.House(-.04, .29, new House(4.4, 3, Mix(inks.Walls[5], inks.Back, .2), 453, Shops: false));
        quiet.House(.815, .33, new House(4.2, 3, Mix(inks.Walls[3], inks.Back, .2), 454, Shops: false));
        // Comes before the front, so the roof hides whatever part of the cloud hangs behind it.
        stage.Stand(.585, .30, c => Steam.Cloud(c, inks.ByLight(SKColors.White, Color("#9FB4C0")), 455, .7), above: .83);
        stage.Stand(.485, .87, c => Front(c, inks));
        stage.Stand(.245, .56, c => Bicycles.Bicycle(c, inks.Ink, inks.Outdoors(Lao.Bamboo)));
        stage.Lamp(.772, .80);
        if (inks.IsDay) stage.Umbrella(.822, .42, Inks.Copper);
    }

    static void Front(SKCanvas c, Inks inks)
    {
        const double Half = 1.62;
        var (wall, wood) = (inks.Outdoors(Color("#7FA69A")), inks.Outdoors(Color("#8A5C3C")));
        c.Rectangle(-Half, -Eaves, Half * 2, Eaves, wall);
        c.Rectangle(-Half, -.09, Half * 2, .09, Mix(wall, inks.Ink, .5));
        // Each x is a left edge and a post is .07 wide: the last starts at 1.55 and ends flush
        // with the wall at 1.62.
        foreach (var x in (double[])[-Half, -.50, .55, Half - .07]) c.Rectangle(x, -Eaves, .07, Eaves, wood);
        Roof(c, inks);
        Window(c, inks, -.40, .92);
        Shutters(c, inks, .64, wood);
        Meter(c, inks, -1.05);
        Lantern(c, inks, 1.40);
    }

    static void Roof(SKCanvas c, Inks inks)
    {
        var tile = inks.Outdoors(Color("#4A6472"));
        // The chimney's foot at -.66 is lower than the ridge, so the tiles must be painted after
        // it to hide it.
        c.Rectangle(.66, -.92, .1, .26, inks.Ink);
        c.Shape($"M.61,-.91L.71,-.98L.81,-.91z", inks.Ink);
        c.Shape($"M-1.84,-.60Q-1.6,-.64 -1.46,-.83H1.46Q1.6,-.64 1.84,-.60z", tile);
        // Spacing grows from .115 at the ridge to .138 at the eaves, so the seams fan out: the
        // outermost runs from 1.38 to 1.656.
        for (var i = -12; i <= 12; i++) c.Line(i * .115, -.83, i * .138, -.60, Mix(tile, inks.Ink, .4), .016);
        for (var i = -13; i < 13; i++) c.Arch(i * .139, -.585, .125, .045, Mix(tile, inks.Shine, inks.ByLight(.2, .1)), head: .03);
        c.RoundRectangle(-1.52, -.87, 3.04, .05, .02, Mix(tile, inks.Ink, .3));
        c.Rectangle(-1.7, -.585, 3.4, .025, inks.Ink);
    }

    /// <summary>Steamed up, but one can count heads: there are five.</summary>
    static void Window(SKCanvas c, Inks inks, double x, double wide)
    {
        var fog = inks.ByLight(Color("#DCE6DE"), Mix(inks.Lamp, inks.Shine, .55));
        c.Rectangle(x - .035, -.525, wide + .07, .40, inks.Outdoors(Color("#5A3C2C")));
        c.FadeDown(x, -.495, wide, .34, (0, fog), (1, Mix(fog, inks.ByLight(inks.Pane, Color("#C8783C")), .35)));
        // The heads rest on -.155, the lower edge of the pane (-.495 + .34).
        foreach (var (at, size) in (ReadOnlySpan<(double, double)>)[(.085, .20), (.235, .17), (.40, .19), (.545, .21), (.765, .21)]) c.Bust(x + at, -.155, size, Mix(fog, inks.Ink, .55));
        foreach (var (at, top, fall) in (ReadOnlySpan<(double, double, double)>)[(.16, -.47, .09), (.47, -.48, .12), (.66, -.47, .16), (.88, -.47, .20)]) c.Line(x + at, top, x + at, top + fall, Mix(fog, inks.Ink, .30), .009);
        foreach (var bar in (double[])[.305, .61]) c.Rectangle(x + bar, -.50, .022, .35, inks.Outdoors(Color("#5A3C2C")));
        c.Rectangle(x - .07, -.135, wide + .14, .035, inks.Outdoors(Lao.Bamboo));
        c.Glow(x + wide / 2, -.3, 1.1, .6, inks.Lamp, .5 * inks.Dark);
    }

    static void Shutters(SKCanvas c, Inks inks, double x, SKColor wood)
    {
        c.Rectangle(x - .02, -.545, .62, .545, Mix(wood, inks.Ink, .6));
        // Leaves .135 wide in steps of .145 leave .01 of the dark backing visible as a gap.
        for (var i = 0; i < 4; i++)
        {
            var left = x + i * .145;
            c.Rectangle(left, -.52, .135, .52, Mix(wood, inks.Shine, i % 2 == 0 ? .14 : .05));
            for (var y = -.47; y < -.14; y += .055) c.Rectangle(left + .02, y, .095, .016, Mix(wood, inks.Ink, .5));
        }
        c.Oval(x + .27, -.10, .016, .016, Inks.Ochre);
        c.Rectangle(x - .05, -.02, .68, .02, Mix(inks.Ink, inks.Back, .5));
    }

    static void Meter(SKCanvas c, Inks inks, double x)
    {
        // The wire's two pieces end .01 inside the box, which is painted over them.
        c.Outline($"M{x + .12},-.58V-.44M{x + .12},-.24V-.09", inks.Ink, .018);
        c.RoundRectangle(x, -.45, .24, .22, .02, inks.Outdoors(Color("#C8CEC6")));
        c.Rectangle(x + .04, -.41, .16, .06, inks.Ink);
        c.Shape($"M{x + .13},-.33l-.05,.05h.04l-.02,.04l.06,-.055h-.04z", inks.Outdoors(Color("#5A3C2C")));
    }

    static void Lantern(SKCanvas c, Inks inks, double x)
    {
        const double Y = -.37;
        c.Line(x, -.60, x, Y - .14, inks.Ink, .014);
        c.Glow(x, Y, .85, .62, Color("#FF7A3C"), .75 * inks.Dark);
        // The share of orange follows the dark: .25 when Dark is 0, .70 when it is 1.
        c.Oval(x, Y, .165, .145, Mix(Inks.Red, Color("#F0643C"), .25 + .45 * inks.Dark));
        foreach (var rib in (double[])[.05, .11]) c.Frame(x - rib, Y - .143, rib * 2, .286, rib, Mix(Inks.Red, inks.Ink, .3), .008);
        foreach (var y in (double[])[Y - .165, Y + .13]) c.RoundRectangle(x - .07, y, .14, .035, .01, inks.Ink);
        foreach (var side in (double[])[-.025, 0, .025]) c.Line(x + side * .6, Y + .16, x + side, Y + .27, Inks.Ochre, .01);
    }
}
