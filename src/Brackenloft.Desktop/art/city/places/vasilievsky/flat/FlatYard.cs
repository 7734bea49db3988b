/*
 * Paints the view from the flat: sky, distant roofs and mist, then a ship behind a row of five
 * houses. Scenery hangs ship and houses on one middle, so a caller can slide the whole view
 * sideways. House fills its front with windows and asks Neighbour for a figure in each. Every
 * house has its own seed, which keeps its windows the same from one drawing to the next.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What the balcony and all windows of the flat look out on.</summary>
public static class FlatYard
{
    /// <param name="middle">Where the ship lies.</param>
    public static void Scenery(Stage stage, double middle = .5)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 161, disc: middle - .13);
        stage.FarRoofs(seed: 162, tall: 1.5);
        stage.Mist(.6);
        stage.Stand(middle, 1, c =>
        {
            // The ship comes before the houses. The one in front of it has only two floors, with
            // its roof ridge at .57 + .06 = .63, so the upper parts of the ship rise above it
            // between taller neighbours.
            Ship(c, inks);
            House(c, inks, -.66, 1.32, 2, inks.Walls[3], 163);
            // The houses join without gaps: -2.02 + 1.36 = -.66, where the low house begins. A new
            // width means shifting its neighbours.
            House(c, inks, -2.02, 1.36, 3, inks.Walls[0], 164);
            House(c, inks, -3.7, 1.68, 3, inks.Walls[4], 165);
            House(c, inks, .66, 1.62, 3, inks.Walls[1], 166);
            House(c, inks, 2.28, 1.5, 3, inks.Walls[2], 167);
        });
    }

    static void Ship(SKCanvas c, Inks inks)
    {
        var white = Mix(Inks.Paper, inks.Back, inks.ByLight(.05, .62));
        var shade = Mix(white, inks.Ink, .45);
        c.Line(-.44, -.5, -.44, -.97, shade, .014);
        c.Line(-.54, -.86, -.34, -.86, shade, .01);
        foreach (var foot in (double[])[-.62, -.2]) c.Line(-.44, -.95, foot, -.6, shade, .006);
        c.Rectangle(-.4, -.68, .86, .2, white);
        c.Rectangle(-.3, -.78, .42, .12, white);
        c.Rectangle(-.33, -.79, .48, .02, shade);
        c.Rectangle(-.27, -.755, .36, .04, inks.ByLight(inks.Pane, inks.Lamp));
        for (var x = -.34; x < .42; x += .09) c.Oval(x, -.625, .02, .02, inks.ByLight(inks.Pane, inks.Lamp));
        c.Shape($"M.16,-.68L.2,-.95H.37L.41,-.68z", Mix(Inks.Ochre, inks.Ink, inks.ByLight(0, .35)));
        // The band's lower corners lie on the funnel's slanting sides at that height, so its edges
        // stay flush.
        c.Shape($"M.192,-.895L.2,-.95H.37L.378,-.895z", inks.Ink);
    }

    // The same people live behind the same windows at every hour.
    static void House(SKCanvas c, Inks inks, double x, double width, int floors, SKColor wall, int seed)
    {
        const double Storey = .27, Wide = .125, High = .175;
        var random = new Random(seed);
        var (trim, shade, top) = (Mix(wall, inks.Shine, inks.ByLight(.3, .12)), Mix(wall, inks.Ink, .35), -floors * Storey - .03);
        for (var chimney = x + .2; chimney < x + width - .1; chimney += .62) c.Rectangle(chimney, top - .11, .08, .1, shade);
        c.Shape($"M{x},{top}l.05,-.06h{width - .1}l.05,.06z", Mix(inks.Ink, inks.Back, .35));
        c.Rectangle(x, top, width, -top, wall);
        c.Rectangle(x - .01, top, width + .02, .03, trim);
        c.Rectangle(x, top, .018, -top, shade);
        // A column needs at least .25, and the remainder is shared out: a width of 1.32 gives 5
        // columns with a step of .256. Below .25 there are none and the loop does not run.
        var columns = (int)(width / .25);
        var step = (width - .04) / columns;
        for (var i = 0; i < columns * floors; i++)
        {
            // The remainder of i is the column and the whole quotient the floor, counted from the
            // top. In that house i = 6 is column 1 on floor 1, so y is -.57 + .07 + .27 = -.23.
            var (left, y) = (x + .03 + step * (i % columns) + (step - Wide) / 2, top + .07 + i / columns * Storey);
            // Every window takes exactly three random numbers, lit or not: this one, one for the
            // shade of the pane and one for the neighbour. A branch that took more or fewer would
            // move all later neighbours whenever Lit changes.
            var lit = random.NextDouble() < inks.Lit;
            c.Rectangle(left - .016, y - .016, Wide + .032, High + .032, trim);
            c.Rectangle(left, y, Wide, High, lit ? Mix(inks.Lamp, inks.Shine, random.Next(3) * .25) : Mix(inks.Pane, inks.SkyMiddle, random.Next(3) * .1));
            Neighbour(c, left + Wide / 2, y + High, random.Next(7), lit ? inks.Ink : Mix(inks.Pane, inks.SkyMiddle, .35));
            c.Rectangle(left + Wide / 2 - .004, y, .008, High, trim);
            c.Rectangle(left, y + .05, Wide, .008, trim);
            c.Rectangle(left - .025, y + High + .01, Wide + .05, .016, shade);
        }
    }

    /// <summary>
    /// Draws upwards from the foot of the pane, within its .125 by .175. The caller passes 0 to 6;
    /// 5 and 6 match no case and leave the window empty.
    /// </summary>
    static void Neighbour(SKCanvas c, double x, double foot, int who, SKColor ink)
    {
        switch (who)
        {
            case 0 or 1:
                c.Bust(x + .02, foot, .085, ink);
                break;
            case 2:
                c.Shape($"M{x - .045},{foot}q-.005,-.07 .03,-.08l-.005,-.035l.015,.012h.014l.015,-.012v.04q.03,.03 .02,.075z", ink);
                break;
            case 3:
                // A fan of five leaves, the middle one .09 high and the outer two .058.
                for (var i = -2; i <= 2; i++) c.Line(x, foot, x + i * .018, foot - .09 + Math.Abs(i) * .016, ink, .01);
                c.Rectangle(x - .02, foot - .03, .04, .03, ink);
                break;
            case 4:
                c.Line(x, foot - .17, x, foot - .13, ink, .006);
                c.Shape($"M{x - .04},{foot - .1}l.02,-.035h.04l.02,.035z", ink);
                break;
        }
    }
}
