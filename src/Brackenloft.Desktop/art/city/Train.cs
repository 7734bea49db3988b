/*
 * Paints the side of a train as a flat strip in the measure of Stage.Recede: x is depth, the foot
 * lies at y 0 and up is negative. The caller sets up the perspective before calling Coaches.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>A train standing along a platform, to be drawn on a receding wall.</summary>
public static class Train
{
    const double Coach = 9;

    public static void Coaches(SKCanvas canvas, Inks inks, SKColor paint, SKColor stripe)
    {
        canvas.Rectangle(0, -1.8, 5 * Coach, 1.8, inks.Ink);
        // From the farthest coach to the nearest. The nearest starts at x -1, before the wall's
        // own beginning, so the train seems to enter from outside the picture.
        for (var coach = 5; coach >= 0; coach--)
        {
            var x = coach * Coach - 1;
            canvas.RoundRectangle(x, -2.1, Coach - .2, 1.95, .15, paint);
            canvas.Rectangle(x, -2.1, Coach - .2, .2, Mix(paint, inks.Ink, .4));
            canvas.Rectangle(x, -.74, Coach - .2, .12, stripe);
            canvas.Rectangle(x, -.25, Coach - .2, .25, inks.Ink);
            for (var i = 0; i < 7; i++)
            {
                // Windows 1 and 5 are doors with taller glass. Passengers sit at 0, 3 and 6, so
                // none lands in a door.
                var door = i is 1 or 5;
                var left = x + .4 + i * 1.18;
                if (door) canvas.Rectangle(left - .1, -1.75, 1, 1.5, Mix(paint, inks.Ink, .25));
                canvas.RoundRectangle(left, -1.6, .8, door ? .8 : .65, .06, Mix(inks.Lamp, inks.Shine, .5));
                if (i % 3 == 0) Passenger(canvas, left + .35, inks.Ink);
            }
        }
    }

    static void Passenger(SKCanvas canvas, double x, SKColor ink)
    {
        canvas.Oval(x, -1.25, .11, .14, ink);
        canvas.Rectangle(x - .2, -1.12, .4, .17, ink);
    }
}
