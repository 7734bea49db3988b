/*
 * Paints a curved bar counter with a matching rack of glasses above it. Scenery puts the shelves,
 * the owl and the person down first, so that the counter drawn afterwards hides the person's lower
 * half. Counter and Rack share one stand and the curve from Bow, one sagging towards the viewer
 * and the other rising, and Candle serves both Counter and Candelabra.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The bar: one long curve of oak, a second one of glasses above it, and candles that are replaced before they gutter.</summary>
public static class HollowBar
{
    /// <summary>
    /// Middle is a share of the picture's width, Reach the half-length of counter and rack in
    /// Grounds. The shelves leave a gap from .385 to .535 for the owl, centred on Middle, so moving
    /// one means moving the other.
    /// </summary>
    const double Middle = .46, Reach = 2.35;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.ClubWall(boards: .2);
        foreach (var (from, to, seed) in (ReadOnlySpan<(double, double, int)>)[(.055, .185, 411), (.205, .385, 412), (.535, .715, 413), (.735, .865, 414)])
        {
            stage.Shelf(from, to, .40, .88, 2, HollowStyle.Oak, seed, Wares.Bottle, light: .45);
        }
        stage.Stand(Middle, .52, c => HollowStyle.CarvedOwl(c, inks, inks.Indoors(Color("#E0B070"))), above: .40);
        stage.Glow(Middle, .62, .8, inks.Lamp, .3);
        stage.Person(.40, .74, details: c =>
        {
            c.Shape($"M-.03,-.75H.05L.01,-.6z", Inks.Paper);
            c.Outline($"M.08,-.7L.2,-.58L.14,-.54", inks.Ink, .05);
        });
        stage.Stand(Middle, 1, c =>
        {
            Rack(c, inks);
            Counter(c, inks);
        });
        stage.Stand(.955, 1, c => Candelabra(c, inks));
    }

    /// <summary>How far a curve seen from the front has come down or gone up at <paramref name="x"/>: 0 at its ends, 1 in the middle.</summary>
    static double Bow(double x) => Math.Sqrt(Math.Max(0, 1 - x * x / Reach / Reach));

    static void Counter(SKCanvas c, Inks inks)
    {
        const double Top = -.44, Foot = -.14;
        var (oak, light) = (inks.Indoors(HollowStyle.Oak), inks.Indoors(HollowStyle.Pale));
        c.Shape($"M{-Reach},{Top}V{Foot}Q{-Reach},0 {-Reach * .62},0H{Reach * .62}Q{Reach},0 {Reach},{Foot}V{Top}z", Mix(oak, inks.Ink, .15));
        const int Fields = 18;
        for (var i = 0; i < Fields; i++)
        {
            // Equal angles on a half circle, seen from the front, make panels narrow towards the
            // ends. A slot is 10 degrees, of which .1 to .9 is used: the first panel, from 1 to 9
            // degrees, is .03 wide, and a middle one, from 81 to 89, is .33.
            var (from, to) = (-Math.Cos((i + .1) * Math.PI / Fields) * Reach, -Math.Cos((i + .9) * Math.PI / Fields) * Reach);
            var (top, foot) = (Top + .13 + .07 * Bow((from + to) / 2), Foot + .09 * Bow((from + to) / 2));
            c.Rectangle(from, top, to - from, foot - top - .02, Mix(oak, inks.Ink, .34));
            c.Rectangle(from, top, to - from, .014, Mix(oak, inks.Shine, .35));
        }
        // The front edge goes down before the top, whose near rim follows the same curve; both
        // need the same control points to join without a seam.
        c.Shape($"M{-Reach - .06},{Top}C{-Reach},{Top + .15} {Reach},{Top + .15} {Reach + .06},{Top}V{Top + .05}C{Reach},{Top + .21} {-Reach},{Top + .21} {-Reach - .06},{Top + .05}z", Mix(light, inks.Ink, .3));
        c.Shape($"M{-Reach - .06},{Top}C{-Reach * .8},{Top - .05} {Reach * .8},{Top - .05} {Reach + .06},{Top}C{Reach},{Top + .15} {-Reach},{Top + .15} {-Reach - .06},{Top}z", light);
        c.Outline($"M{-Reach + .1},-.14C{-Reach * .7},-.03 {Reach * .7},-.03 {Reach - .1},-.14", inks.Indoors(HollowStyle.Brass), .022);
        // The factor .07 keeps the candles on the counter top: in the middle they stand at -.37,
        // and the near rim sags to about -.33.
        foreach (var x in (double[])[-2.05, -1.45, -.85, .1, .75, 1.35, 1.95]) Candle(c, inks, x, Top + .07 * Bow(x));
    }

    static void Candle(SKCanvas c, Inks inks, double x, double foot)
    {
        c.Rectangle(x - .045, foot - .015, .09, .02, inks.Indoors(HollowStyle.Brass));
        c.Rectangle(x - .02, foot - .11, .04, .1, Inks.Paper);
        c.Shape($"M{x},{foot - .185}q.035,.045 0,.075q-.035,-.03 0,-.075z", inks.Shine);
        c.Glow(x, foot - .14, .42, .36, inks.Lamp, .6);
    }

    /// <summary>Glasses hung by the foot. Whoever counts them is driven home.</summary>
    static void Rack(SKCanvas c, Inks inks)
    {
        var oak = inks.Indoors(HollowStyle.Oak);
        // Thirty-four glasses hang .135 apart, .12 higher in the middle than at the ends. The beam
        // is drawn after them and has to follow the same rise, or their feet would come away from
        // it.
        for (var x = -Reach + .12; x < Reach - .08; x += .135)
        {
            var y = -.80 - .12 * Bow(x);
            c.Rectangle(x - .03, y, .06, .012, Inks.Paper.Alpha(.8));
            c.Rectangle(x - .006, y, .012, .07, Inks.Paper.Alpha(.75));
            c.Shape($"M{x - .018},{y + .065}h.036q.035,.05 .022,.11h-.08q-.013,-.06 .022,-.11z", Mix(inks.Shine, HollowStyle.Green, .2).Alpha(.55));
            c.Line(x - .022, y + .1, x - .026, y + .165, SKColors.White.Alpha(.7), .008);
        }
        c.Shape($"M{-Reach},-.79C{-Reach * .8},-.96 {Reach * .8},-.96 {Reach},-.79V-.85C{Reach * .8},-1.03 {-Reach * .8},-1.03 {-Reach},-.85z", oak);
        c.Outline($"M{-Reach},-.80C{-Reach * .8},-.965 {Reach * .8},-.965 {Reach},-.80", inks.Indoors(HollowStyle.Brass), .016);
    }

    static void Candelabra(SKCanvas c, Inks inks)
    {
        var brass = inks.Indoors(HollowStyle.Brass);
        c.Shape($"M-.13,0L-.02,-.1H.02L.13,0z", brass);
        c.Rectangle(-.014, -.66, .028, .6, brass);
        c.Outline($"M-.17,-.66Q-.17,-.5 0,-.5Q.17,-.5 .17,-.66", brass, .026);
        foreach (var x in (double[])[-.17, 0, .17]) Candle(c, inks, x, -.66);
    }
}
