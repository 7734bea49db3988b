/*
 * Draws half-round hangars and, separately, the lit windows and painted door of the one that is
 * lived in. Hangar paints the front, its ribs and its number, and then a plain door unless the
 * number is 9. That one keeps the place free for FightersDoor, which the caller has to draw
 * afterwards at the same spot. FightersDoor has a fixed size of .93, so hangar 9 needs the same
 * height for the two to fit.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What was built to last five years, forty years ago.</summary>
public static class Hangars
{
    /// <summary>A half-round hangar, one and a third times as wide as high, its number fading.</summary>
    public static void Hangar(this Stage stage, double at, double tall, int number) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        // Each number below 9 fades by another .18 into the distance: 8 by .18, 7 by .36, 6 by
        // .54. The share stays between 0 and 1 for the numbers 4 to 9.
        var iron = Mix(inks.ByLight(Color("#8FA6A0"), Color("#33485A")), inks.Far, (9 - number) * .18);
        var (shade, light) = (Mix(iron, inks.Ink, .32), Mix(iron, inks.Shine, inks.ByLight(.3, .12)));
        using var front = Path($"M-.66,0V-.42C-.66,-.8 -.36,-.97 0,-.97S.66,-.8 .66,-.42V0z");
        using var edge = Fill(shade);
        using var skin = Fill(iron);
        c.Save();
        // The origin is the middle of the base, so the larger copy stays on the ground and shows
        // as a rim of about .03 at the sides and the top.
        c.Scale(1.045f, 1.03f);
        c.DrawPath(front, edge);
        c.Restore();
        c.DrawPath(front, skin);
        c.Save();
        // The ribs are drawn at full height, and the clip cuts them to the curve. It has to be
        // lifted again before the number and the door.
        c.ClipPath(front, antialias: true);
        for (var x = -.63; x < .66; x += .06) c.Rectangle(x, -1, .01, 1, shade.Alpha(.45));
        c.Rectangle(-.7, -.05, 1.4, .05, shade);
        c.Restore();
        // A 9 moves left to -.38, clear of the door to come. Other numbers stand in the middle at
        // -.62, above a door that ends at -.42.
        c.Digit(number, number == 9 ? -.38 : 0, -.42 - (number == 9 ? 0 : .2), .3, light, .16);
        if (number == 9) return;
        c.Rectangle(-.3, -.42, .6, .42, shade);
        c.Line(0, -.42, 0, 0, iron, .015);
    });

    /// <summary>The only door here that is painted, on the only hangar where somebody is in.</summary>
    public static void FightersDoor(this Stage stage, double at) => stage.Stand(at, .93, c =>
    {
        var inks = stage.Inks;
        for (var i = -2; i <= 2; i++)
        {
            // Taking off .065, half a pane, centres each window on i * .17. The outer two are .1
            // high instead of .14, because the roof comes down there.
            var (x, high) = (i * .17 - .065, i is -2 or 2 ? .1 : .14);
            c.Rectangle(x - .012, -.66 - high - .012, .154, high + .024, inks.Ink);
            c.Rectangle(x, -.66 - high, .13, high, Mix(inks.Lamp, inks.Shine, .3));
            c.Rectangle(x + .06, -.66 - high, .01, high, inks.Ink);
        }
        c.Bust(.155, -.66, .085, inks.Ink);
        c.Glow(0, -.73, .8, .4, inks.Lamp, .5 * inks.Dark);
        c.Rectangle(-.14, -.46, .32, .46, inks.Ink);
        c.Rectangle(-.115, -.435, .27, .435, inks.ByLight(Inks.Red, Color("#A03A2A")));
        foreach (var y in (double[])[-.36, -.2]) c.Rectangle(-.085, y, .21, .012, Mix(Inks.Red, inks.Ink, .4));
        c.Rectangle(.11, -.25, .02, .07, Inks.Paper);
        c.Shape($"M-.05,-.49L-.02,-.54H.06L.09,-.49z", inks.Ink);
        c.Oval(.02, -.49, .05, .014, Mix(inks.Lamp, inks.Shine, .5));
        c.Glow(.02, -.44, .5, .45, inks.Lamp, .6 * inks.Dark);
        // Two rings touch the ground, their centres being as high as their radius. The third lies
        // about .19 from either, less than two radii, so no gap opens between them.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(.34, -.1), (.5, -.1), (.42, -.27)])
        {
            c.Oval(x, y, .1, .1, inks.Ink);
            c.Oval(x, y, .045, .045, Mix(inks.Back, inks.Ink, .4));
        }
    });
}
