/*
 * Paints the kitchen from back to front: tiled wall, range with its pots, hood, then the pans,
 * steam, garlic and lasagne in front. Range, Pot and Hood share the constants for the range's two
 * ends and its top, so they move together, but the pans, the steam and the height of the rail are
 * plain numbers that must be adjusted by hand. Things that stand are drawn upward with negative y,
 * and things that hang are drawn downward from their hook with positive y.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The kitchen of the Palermo: copper over a range as long as a tram, garlic enough for any occasion, and Sunday's lasagne, all of it.</summary>
public static class PalermoKitchen
{
    /// <summary>
    /// From and To are fractions of the stage's width, RangeTop a fraction of its ground height.
    /// Their middle, .435, is where the big pot and the steam stand.
    /// </summary>
    const double From = .17, To = .70, RangeTop = .33;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#5F9CB0"));
        stage.Tiles(0, 1, wide: .0184, tall: .115, inks.Indoors(Color("#4A8298")));
        Majolica(stage, .43);
        Range(stage);
        Hood(stage);
        (double At, double Size)[] pans = [(.215, .13), (.265, .11), (.31, .095), (.35, .08), (.52, .08), (.56, .095), (.605, .11), (.655, .13)];
        // The pans mirror each other around .435 (.215 + .655 = .87, twice the middle), and the
        // gap from .35 to .52 leaves room for the big pot. The .735 is the lower edge of the rail
        // that Hood draws, so Hood has to come first for the handles to lie over it.
        foreach (var (at, size) in pans) stage.Stand(at, size, c => Pan(c, inks), above: .735);
        stage.Stand(.435, .40, c => Steam.Cloud(c, SKColors.White, 421), above: .50);
        foreach (var (at, tall) in (ReadOnlySpan<(double, double)>)[(.028, .62), (.066, .74), (.104, .55), (.138, .68)]) stage.Stand(at, tall, c => Garlic(c, inks), above: 1);
        stage.HangingLamps(.80, Palermo.Copper, .755);
        Lasagne(stage, .885);
    }

    /// <summary>A band of painted tiles, every second one a lemon.</summary>
    static void Majolica(Stage stage, double above)
    {
        var inks = stage.Inks;
        stage.Block(0, 1, above - .065, above + .065, inks.Indoors(Palermo.Cream));
        // Turns the band's height of .13 into a fraction of the width, which keeps the tiles
        // square on any stage. With a ground of 600 and a width of 3900 it is 78 / 3900 = .02.
        var tile = .13 * stage.Ground / stage.Width;
        // Running on to 1 + tile lets the last tile be cut by the right edge instead of leaving a
        // bare strip. The lambda shares the one loop variable i, so the alternation holds only
        // while Stand calls it at once.
        for (var (x, i) = (tile / 2, 0); x < 1 + tile; x += tile, i++)
        {
            stage.Stand(x, .1, c =>
            {
                if (i % 2 == 0) Palermo.Lemon(c, inks);
                else c.Shape($"M0,-.5Q.1,-.1 .5,0Q.1,.1 0,.5Q-.1,.1 -.5,0Q-.1,-.1 0,-.5z", inks.Indoors(Color("#2F6C94")));
            }, above);
        }
    }

    static void Range(Stage stage)
    {
        var inks = stage.Inks;
        var iron = Mix(inks.Ink, Color("#3E4E5C"), .6);
        stage.Fade(From, To, 0, RangeTop, iron, inks.Ink);
        stage.Block(From - .004, To + .004, RangeTop - .03, RangeTop, Mix(iron, inks.Shine, .3));
        stage.Block(From, To, .235, .25, inks.Indoors(Palermo.Brass));
        const int Ovens = 5;
        for (var i = 0; i < Ovens; i++)
        {
            // Centres each oven in its fifth of the range: .223, .329, .435, .541 and .647.
            var at = From + (To - From) * (i + .5) / Ovens;
            // The size is RangeTop, so in here -1 is the top of the range and the doors and knobs
            // scale with it.
            stage.Stand(at, RangeTop, c =>
            {
                c.RoundRectangle(-.78, -.64, 1.56, .54, .05, Mix(iron, inks.Shine, .1));
                // Only the middle oven burns, right under the big pot, which Pot picks by the same
                // index 2.
                c.RoundRectangle(-.56, -.50, 1.12, .28, .04, i == 2 ? Color("#FF9A4A") : inks.Ink);
                if (i == 2) c.Glow(0, -.36, 1.7, .9, inks.Lamp, .6);
                for (var knob = -2; knob <= 2; knob++) c.Oval(knob * .3, -.81, .06, .06, inks.Indoors(Palermo.Brass));
            });
            Pot(stage, at, i);
        }
    }

    static void Pot(Stage stage, double at, int which) => stage.Stand(at, .19, c =>
    {
        var inks = stage.Inks;
        var metal = inks.Indoors(which % 2 == 0 ? Color("#C8D2D0") : Palermo.Copper);
        // Index 2 is the big pot. The others are .5 high and .44 wide to each side when even, .54
        // when odd, so the wider ones are the copper ones.
        var (half, high) = which == 2 ? (.62, .92) : (.44 + which % 2 * .1, .5);
        // The flames go first, under the pot. A curve with its control point at -.16 peaks at
        // -.08, just past the pot's bottom at -.06, so the tips vanish behind the metal.
        for (var x = -half + .1; x < half; x += .14) c.Shape($"M{x - .05},0q.05,-.16 .1,0z", Color("#8FD0F0"));
        c.RoundRectangle(-half, -high - .06, half * 2, high, .06, metal);
        c.Rectangle(half * .5, -high, half * .4, high - .1, Mix(metal, inks.Ink, .22));
        c.Rectangle(-half - .05, -high - .1, half * 2 + .1, .08, Mix(metal, inks.Shine, .4));
        foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * half},{-high * .7}h{side * .14}v.14h{-side * .14}", inks.Ink, .05);
    }, above: RangeTop);

    static void Hood(Stage stage)
    {
        var (inks, w, h) = (stage.Inks, stage.Width, stage.Ground);
        var copper = inks.Indoors(Color("#B8683C"));
        // Drawn straight on the canvas in its own units, where y runs down from the top: h * .20
        // is the same height as .80 on the stage. The trim from .775 to .815 later covers this
        // lower edge.
        stage.Canvas.Shape($"M{w * (From - .012)},{h * .20}L{w * (From + .05)},0H{w * (To - .05)}L{w * (To + .012)},{h * .20}z", copper);
        for (var i = 1; i < 9; i++)
        {
            // Each seam joins points at the same ninth of the lower and the upper edge, so the
            // seams lean with the sides. At i = 0 and 9 they would fall on the sides themselves,
            // hence 1 to 8.
            var (foot, head) = (From - .012 + (To - From + .024) * i / 9, From + .05 + (To - From - .10) * i / 9);
            stage.Canvas.Line(w * foot, h * .20, w * head, 0, Mix(copper, inks.Ink, .3), h * .008);
        }
        stage.Block(From - .014, To + .014, .775, .815, Mix(copper, inks.Shine, .35));
        stage.Block(From, To, .735, .75, inks.Ink);
    }

    static void Pan(SKCanvas c, Inks inks)
    {
        var copper = inks.Indoors(Color("#E8884A"));
        c.Line(0, -.1, 0, .9, inks.Ink, .13);
        // The disc's top is at .69 and the handle ends at .9, so the disc must follow the handle
        // to hide its end.
        c.Oval(0, 1.55, .86, .86, copper);
        c.Oval(0, 1.55, .68, .68, Mix(copper, inks.Ink, .25));
        c.Outline($"M-.6,1.3A.65,.65 0 0 1 -.1,.92", Mix(copper, inks.Shine, .8), .08);
    }

    static void Garlic(SKCanvas c, Inks inks)
    {
        var (straw, skin) = (inks.Indoors(Color("#C8A868")), inks.Indoors(Color("#F8EEDC")));
        c.Line(0, 0, 0, .9, straw, .03);
        for (var i = 0; i < 11; i++)
        {
            // Even bulbs go left (-.055) and odd ones right (.055), each .07 lower than the last,
            // from .2 to .9 along the straw.
            var (x, y) = ((i % 2 * 2 - 1) * .055, .2 + i * .07);
            c.Shape($"M{x},{y - .08}C{x + .01},{y - .04} {x + .075},{y - .03} {x + .07},{y + .02}Q{x + .05},{y + .06} {x},{y + .055}Q{x - .05},{y + .06} {x - .07},{y + .02}C{x - .075},{y - .03} {x - .01},{y - .04} {x},{y - .08}z", skin);
            c.Outline($"M{x},{y - .04}q.03,.04 .01,.085M{x - .015},{y - .03}q-.03,.03 -.015,.07", Mix(skin, Color("#A0688A"), .5), .008);
        }
        c.Shape($"M0,.95l-.05,.1h.03l.02,-.06l.02,.06h.03z", straw);
    }

    /// <summary>Dava bakes for everybody who owes him money. The tower never gets lower.</summary>
    static void Lasagne(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        const int Tins = 7;
        var inks = stage.Inks;
        var steel = inks.Indoors(Color("#D4DCDA"));
        foreach (var x in (double[])[-.36, .32]) c.Rectangle(x, -.16, .04, .16, inks.Ink);
        c.Rectangle(-.44, -.19, .88, .045, inks.Indoors(Palermo.Walnut));
        for (var i = 0; i < Tins; i++)
        {
            // The sine gives each tin a small shift that is the same at each drawing: 0 for the
            // first, about .032 for the second. Tins rise by .092 but are .095 high, so each hides
            // the rim of the gap below it.
            var (x, y) = (Math.Sin(i * 1.9) * .03 + i * .004, -.19 - i * .092);
            c.RoundRectangle(x - .27, y - .095, .54, .04, .018, inks.Indoors(Color("#E8A848")));
            c.Rectangle(x - .265, y - .075, .53, .012, inks.Indoors(Color("#A84A34")));
            c.Shape($"M{x - .31},{y - .066}h.62v.016h-.04l-.025,.05h-.49l-.025,-.05h-.04z", steel);
            c.Shape($"M{x + .1},{y - .05}h.17l-.025,.05h-.145z", Mix(steel, inks.Ink, .25));
        }
        // Placed just over the top tin, whose upper edge is at -.742 - .095 = -.837. A different
        // number of tins needs a new height here.
        c.At(.02, -.86, .22, steam => Steam.Cloud(steam, SKColors.White, 423, .5));
    });
}
