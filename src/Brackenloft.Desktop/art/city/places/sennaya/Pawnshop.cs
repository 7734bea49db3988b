/*
 * Paints the pawnshop: shelves on both sides, a wall of clocks, and a person behind the counter.
 * The clocks come from a table of position, radius, time and case, and the loop draws the case
 * first and the dial on top. Cuckoo, Pendulum, Tile and Sun share one signature so that any of
 * them can stand in that table.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The pawnshop: seven clocks, seven times, and on every other thing a ticket.</summary>
public static class Pawnshop
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#B09A40"));
        stage.Panelling(.2, Color("#5A4A28"), 18);
        stage.Shelf(.02, .33, .06, .56, 2, Color("#5A4A28"), 111, Wares.Pledge, light: .45);
        stage.Shelf(.67, .98, .06, .56, 2, Color("#5A4A28"), 112, Wares.Pledge, light: .45);
        (double At, double Radius, double Hours, Action<SKCanvas, Inks> Case)[] clocks =
        [
            (.055, .11, 2.3, Cuckoo), (.17, .14, 9.6, Sun), (.285, .115, 6.05, Tile), (.405, .13, 11.2, Pendulum),
            (.60, .14, 4.75, Cuckoo), (.735, .125, 7.4, Tile), (.90, .15, 12.9, Sun),
        ];
        foreach (var (at, radius, hours, around) in clocks)
        {
            // The stand is scaled by the dial's radius, so inside a case method 1 is the edge of
            // the dial. A case shows only where it reaches beyond 1, and it must be drawn before
            // the clock.
            stage.Stand(at, radius, c => around(c, inks), above: .76);
            stage.StoppedClock(at, .76, radius, hours);
        }
        stage.Person(.51, .62, details: c =>
        {
            c.Frame(.03, -.9, .07, .07, .035, Inks.Ochre, .014);
            c.Oval(.065, -.865, .028, .028, inks.Shine);
        });
        // Covers the lower half of the person, who stands in the gap between the clocks at .405
        // and .60.
        stage.Counter(.37, .63, .24, Color("#4A3A24"), Inks.Ochre);
        stage.DeskLamp(.445, .275, .26, Color("#2F8A62"));
    }

    static void Cuckoo(SKCanvas c, Inks inks)
    {
        c.Shape($"M-1.2,1.3V-.8H-1.4L0,-1.65L1.4,-.8H1.2V1.3z", inks.Indoors(Color("#7A5034")));
        foreach (var (x, length) in (ReadOnlySpan<(double, double)>)[(-.4, .45), (.4, .3)])
        {
            c.Line(x, 1.3, x, 1.3 + length, Inks.Ochre, .07);
            // The weight's centre lies .05 below the end of its chain, so the two overlap and
            // never come apart, whatever the length.
            c.Oval(x, 1.35 + length, .12, .2, Inks.Ochre);
        }
    }

    static void Pendulum(SKCanvas c, Inks inks)
    {
        c.RoundRectangle(-1.15, -1.25, 2.3, 3.9, .3, inks.Indoors(Color("#5E3A2A")));
        c.Rectangle(-.7, 1.15, 1.4, 1.25, inks.Ink);
        c.Line(0, 1.1, .2, 1.95, Inks.Ochre, .1);
        c.Oval(.2, 1.95, .26, .26, Inks.Ochre);
    }

    static void Tile(SKCanvas c, Inks inks) => c.RoundRectangle(-1.3, -1.3, 2.6, 2.6, .3, inks.Indoors(Color("#3F8A8C")));

    static void Sun(SKCanvas c, Inks inks)
    {
        // Twenty rays, 18 degrees apart, make one full turn. Even ones are 1.3 long and odd ones
        // 1.5: ray 5 points straight to the right and ends at x 1.5. All start in the centre,
        // where the dial covers them.
        for (var i = 0; i < 20; i++) c.Line(0, 0, Math.Sin(i * Math.PI / 10) * (1.3 + i % 2 * .2), Math.Cos(i * Math.PI / 10) * (1.3 + i % 2 * .2), Inks.Ochre, .12);
    }
}
