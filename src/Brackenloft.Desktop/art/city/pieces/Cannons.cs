/*
 * Paints a gun on its plinth through Stage.Stand, with the foot of the stone on the origin. The
 * layers go from back to front: stone, carriage, barrel, bag, then wheel and shot. Stone and
 * bronze pass through Inks.Indoors, while the rest uses the stage's inks directly.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The old gun that the Battery is named after.</summary>
public static class Cannons
{
    public static void Cannon(this Stage stage, double at, double tall) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var bronze = inks.Indoors(Color("#3F5A50"));
        var stone = inks.Indoors(Color("#A8746E"));
        c.Rectangle(-.62, -.26, 1.24, .26, stone);
        c.Rectangle(-.68, -.3, 1.36, .05, Mix(stone, inks.Ink, .15));
        c.Rectangle(-.68, -.05, 1.36, .05, Mix(stone, inks.Ink, .25));
        c.Shape($"M-.62,-.3L-.02,-.66H.16L.1,-.5L-.44,-.3z", inks.Ink);
        // The barrel is drawn level in its own measure and tilted as a whole, so its bands and
        // shine keep their places on it.
        c.At(.02, -.66, 1, barrel =>
        {
            barrel.Oval(-.53, 0, .055, .05, bronze);
            barrel.Shape($"M-.48,-.12L.72,-.075V.075L-.48,.12C-.52,.06 -.52,-.06 -.48,-.12z", bronze);
            barrel.Rectangle(.68, -.1, .08, .2, bronze);
            foreach (var x in (double[])[-.36, -.08, .3, .62]) barrel.Rectangle(x, -.125, .035, .25, Inks.Ochre);
            barrel.Line(-.44, -.07, .68, -.035, inks.Shine.Alpha(.5), .02);
        }, turn: -20);
        // Stays outside the tilted block so that it hangs straight down; the point is where the
        // raised muzzle ends.
        Bag(c, .715, -.9);
        // Rim, spokes and hub share the middle .03, -.51, here -.18 + .42 / 2 and -.72 + .42 / 2,
        // so they must move together.
        c.Frame(-.18, -.72, .42, .42, .21, inks.Ink, .05);
        for (var i = 0; i < 4; i++)
        {
            var (x, y) = (Math.Sin(i * Math.PI / 4) * .2, Math.Cos(i * Math.PI / 4) * .2);
            c.Line(.03 - x, -.51 - y, .03 + x, -.51 + y, inks.Ink, .03);
        }
        c.Oval(.03, -.51, .05, .05, Inks.Ochre);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(.34, -.36), (.46, -.36), (.4, -.46)]) c.Oval(x, y, .06, .06, inks.Ink);
    });

    // Somebody always hangs one there.
    static void Bag(SKCanvas c, double x, double y)
    {
        c.Outline($"M{x - .05},{y + .12}L{x},{y - .1}L{x + .05},{y + .12}", Inks.Paper, .014);
        c.Shape($"M{x - .09},{y + .11}h.18l.02,.24h-.22z", Inks.Red);
        c.Rectangle(x - .04, y + .18, .08, .08, Inks.Paper);
    }
}
