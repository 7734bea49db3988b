/*
 * Paints the serving hatch and the swing doors, two independent pieces drawn in the local units of
 * Stage.Stand, with the foot at y 0 and the top at y -1. Both work from the back forwards and end
 * with a lamp glow over what is already there.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>How food leaves the Dolphin's kitchen.</summary>
public static class KitchenHatch
{
    /// <summary>The kitchen, as far as it wants to be seen.</summary>
    public static void Draw(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var (frame, steel) = (inks.Indoors(DolphinStyle.River), inks.Indoors(Color("#D6DCD4")));
        c.Rectangle(-.50, -.89, 1.0, .52, frame);
        c.Rectangle(-.45, -.85, .90, .46, Mix(inks.Lamp, inks.Shine, .45));
        c.Rectangle(-.45, -.80, .90, .018, inks.Ink);
        foreach (var (x, size) in (ReadOnlySpan<(double, double)>)[(-.36, .05), (-.24, .065), (.25, .06), (.37, .045)])
        {
            c.Line(x, -.79, x, -.72, inks.Ink, .012);
            // Adding size to -.72 puts the pan's upper edge, not its centre, at the end of the
            // handle, so pans of different sizes hang level.
            c.Oval(x, -.72 + size, size, size, inks.Indoors(Color("#B8703C")));
        }
        c.At(0, -.39, .46, cook =>
        {
            cook.Bust(0, 0, .62, inks.Ink);
            cook.Shape($"M-.12,-.58L-.15,-.76C-.24,-.9 -.06,-.98 0,-.9C.06,-.98 .24,-.9 .15,-.76L.12,-.58z", Inks.Paper);
            cook.Shape($"M-.16,-.34H.16L.10,-.24L.02,-.12L-.06,-.24z", Inks.Red);
        });
        // Drawn after the cook, whose bust starts at -.39, so that the counter hides its lower
        // edge. The plates follow and stand on it.
        c.Rectangle(-.56, -.395, 1.12, .035, steel);
        foreach (var x in (double[])[-.36, .32])
        {
            c.Shape($"M{x - .10},-.42h.20l-.04,.03h-.12z", Inks.Paper);
            c.Shape($"M{x - .065},-.42a.065,.05 0 0 1 .13,0z", Inks.Ochre);
            c.Outline($"M{x},-.49q-.03,-.04 0,-.08t0,-.07", SKColors.White.Alpha(.8), .014);
        }
        c.Glow(0, -.58, .95, .62, inks.Lamp, .35 + .2 * inks.Dark);
    });

    /// <summary>A pair of swing doors with portholes, so that two trays never meet.</summary>
    public static void Doors(Stage stage, double at) => stage.Stand(at, .84, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.30, -1, .60, 1, inks.Indoors(DolphinStyle.Brass));
        // Each leaf is .265 wide, which leaves .01 of brass between them and .03 at the outer
        // sides. The porthole's x + .132 is half that width.
        foreach (var x in (double[])[-.27, .005])
        {
            c.Rectangle(x, -.97, .265, .97, inks.Indoors(DolphinStyle.River));
            c.Oval(x + .132, -.68, .095, .095, inks.Indoors(DolphinStyle.Brass));
            c.Oval(x + .132, -.68, .072, .072, Mix(inks.Lamp, inks.Shine, .4));
            c.Rectangle(x + .02, -.16, .225, .12, inks.Indoors(DolphinStyle.Brass));
        }
        c.Glow(0, -.68, .6, .4, inks.Lamp, .4);
    });
}
