/*
 * Paints the waiters' changing room from back to front: wall and lockers, the sloping roof at the
 * left with its skylight, a sack of onions, a bicycle on the wall and two benches in front. The
 * roof and the skylight are drawn straight on the canvas, with y running down from the top, while
 * the rest goes through the stage's fractions. Inside the lockers Hanging draws downward from the
 * rail, and the locker's index decides what hangs there.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Under the roof the waiters hang up their white jackets. The umbrella belongs to nobody, which is why it is still there.</summary>
public static class PalermoLockers
{
    /// <summary>
    /// The roof's edge meets the left wall SlopeFoot down from the top and the ceiling SlopeEnd
    /// along the width. The lockers start at .255, so SlopeEnd has to stay below that or the roof
    /// will cut across them.
    /// </summary>
    const double SlopeFoot = .50, SlopeEnd = .235;
    /// <summary>
    /// A locker's index counted from 0. It must be one that stands open, so not 2, 6 or 11, or the
    /// umbrella will not be drawn at all.
    /// </summary>
    const int Umbrella = 8;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#B8A0A8"));
        stage.Dado(.30, Color("#7A5A6E"), Palermo.Cream);
        Lockers(stage, .255, .655);
        Slope(stage);
        Onions(stage, .075);
        stage.HangingLamps(.84, Palermo.Green, .215, .70);
        stage.Stand(.85, .98, c =>
        {
            foreach (var x in (double[])[-.3, .34]) c.Outline($"M{x},-.36v-.10h.06", Palermo.Brass, .02);
            Bicycles.Bicycle(c, inks.Ink, inks.Indoors(Color("#5FC0B0")));
            c.RoundRectangle(-.23, -.59, .17, .045, .02, inks.Indoors(Palermo.Walnut));
            c.Line(-.14, -.56, -.14, -.52, inks.Ink, .02);
            c.Shape($"M.26,-.62h.2l-.03,.14h-.14z", inks.Indoors(Color("#D8B070")));
        }, above: .27);
        stage.Glow(.85, .6, 1.1, inks.Lamp, .25);
        // The .455 is the middle of the lockers' span from .255 to .655, so the bench must move if
        // they do.
        Bench(stage, .455, 1.05);
        Bench(stage, .85, .5);
    }

    static void Slope(Stage stage)
    {
        var (inks, w, h) = (stage.Inks, stage.Width, stage.Ground);
        var wood = inks.Indoors(Color("#8A5E44"));
        stage.Canvas.Shape($"M0,{h * SlopeFoot}L{w * SlopeEnd},0H0z", wood);
        // Both ends shrink by the same sixths, which keeps the boards parallel to the roof's edge:
        // at i = 3 the line runs from .25 of the height to .1175 of the width.
        for (var i = 1; i < 6; i++) stage.Canvas.Line(0, h * SlopeFoot * i / 6, w * SlopeEnd * i / 6, 0, Mix(wood, inks.Ink, .35), h * .008);
        // The beam follows the boards to cover the raw edge of the triangle, and the skylight
        // comes after both because it is set into the wood.
        stage.Canvas.Line(0, h * SlopeFoot, w * SlopeEnd, 0, Mix(wood, inks.Shine, .25), h * .03);
        Skylight(stage);
    }

    static void Skylight(Stage stage)
    {
        var (inks, w, h) = (stage.Inks, stage.Width, stage.Ground);
        // The type is spelled out because var would make this a plain string, with its numbers
        // already formatted. The same outline serves as clip and as frame. One corner lies at -.2,
        // above the picture, so the window runs out of it at the top.
        FormattableString glass = $"M{w * .035},{h * .31}L{w * .125},{h * .12}V{-h * .2}L{w * .035},{h * .02}z";
        using var pane = Path(glass);
        stage.Canvas.Save();
        // The clip keeps sky and disc inside the slanted pane, and lasts until Restore.
        stage.Canvas.ClipPath(pane, antialias: true);
        stage.Canvas.FadeDown(0, 0, w * .14, h * .35, (0, inks.SkyTop), (1, inks.SkyMiddle));
        stage.Canvas.Oval(w * .078, h * .10, h * .055, h * .055, Inks.Paper.Alpha(stage.Overcast ? .2 : 1));
        stage.Canvas.Restore();
        // The frame waits for Restore, since under the clip the outer half of its stroke would be
        // cut away.
        stage.Canvas.Outline(glass, inks.Indoors(Palermo.Cream), h * .022);
    }

    /// <summary>
    /// Paints the whole block in one colour and then the doors on top, each .002 short at both
    /// sides, so that the paint left showing forms the partitions. With .255 to .655 and 13
    /// lockers, a step is about .031.
    /// </summary>
    static void Lockers(Stage stage, double from, double to)
    {
        const int Count = 13;
        const double High = .88;
        var inks = stage.Inks;
        var (paint, step) = (inks.Indoors(Palermo.Green), (to - from) / Count);
        stage.Block(from - .003, to + .003, 0, High, paint);
        for (var i = 0; i < Count; i++)
        {
            var x = from + i * step;
            // Three lockers are shut and show slits and a lock. The other ten are darkened inside
            // and show what hangs in them.
            var shut = i is 2 or 6 or 11;
            stage.Block(x + .002, x + step - .002, .05, High - .03, shut ? Mix(paint, inks.Shine, .12) : Mix(paint, inks.Ink, .6));
            if (shut)
            {
                for (var slit = .66; slit < .80; slit += .035) stage.Block(x + step * .28, x + step * .72, slit, slit + .012, inks.Ink);
                stage.Block(x + step * .72, x + step * .82, .40, .47, Palermo.Brass);
                continue;
            }
            stage.Block(x + .002, x + step - .002, .745, .76, Palermo.Brass);
            // The .745 is the lower edge of the rail drawn just before. The lambda reads the loop
            // variable i, so Stand has to call it before the loop moves on.
            stage.Stand(x + step / 2, .50, c => Hanging(c, inks, i), above: .745);
        }
    }

    // From the rail downward.
    static void Hanging(SKCanvas c, Inks inks, int locker)
    {
        // The umbrella leaves early, as the rest of the method is the jacket.
        if (locker == Umbrella)
        {
            c.Outline($"M.07,.16C.07,0 -.03,0 0,.16V.4", inks.Indoors(Palermo.Brass), .04);
            c.Shape($"M-.035,.30H.035L.12,.46C.12,.8 .05,1.0 0,1.12C-.05,1.0 -.12,.8 -.12,.46z", inks.Indoors(Inks.Red));
            c.Shape($"M.01,.30H.035L.12,.46C.12,.8 .05,1.0 0,1.12C.05,.8 .05,.5 .01,.30z", Mix(inks.Indoors(Inks.Red), inks.Ink, .35));
            return;
        }
        var linen = inks.Indoors(Color("#FFFAEE"));
        c.Outline($"M0,.02V.1", Palermo.Brass, .025);
        // The jacket comes before its dark collar, seam and buttons, which would otherwise vanish
        // under the linen.
        c.Shape($"M-.05,.09H.05L.16,.19L.175,.86H.12V.96H-.12V.86H-.175L-.16,.19z", linen);
        c.Shape($"M-.05,.09H.05L0,.34z", inks.Ink);
        c.Line(0, .34, 0, .96, Mix(linen, inks.Ink, .35), .012);
        foreach (var y in (double[])[.42, .54, .66]) c.Oval(.04, y, .016, .016, Palermo.Brass);
        foreach (var side in (int[])[-1, 1]) c.Line(side * .115, .34, side * .12, .86, Mix(linen, inks.Ink, .3), .014);
    }

    /// <summary>
    /// The size of 1 makes half a length in ground heights, so a bench of 1.05 is 2.1 long. Legs
    /// sit at shares of half and follow the length, while the pair of shoes keeps its gap of .13:
    /// at -.525 and -.395 for that bench.
    /// </summary>
    static void Bench(Stage stage, double at, double half) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#C98A54"));
        foreach (var x in (double[])[-half * .85, half * .78]) c.Rectangle(x, -.15, .05, .15, inks.Ink);
        c.Rectangle(-half, -.19, half * 2, .05, wood);
        c.Rectangle(-half, -.19, half * 2, .014, Mix(wood, inks.Shine, .4));
        foreach (var x in (double[])[-half * .5, -half * .5 + .13]) c.Shape($"M{x},0v-.07h.05l.01,.035l.05,.01v.025z", inks.Indoors(Palermo.Walnut));
    });

    /// <summary>
    /// The onions are laid over the open sack and the rolled rim over the onions, so the lower ones
    /// seem to sit inside.
    /// </summary>
    static void Onions(Stage stage, double at) => stage.Stand(at, .3, c =>
    {
        var inks = stage.Inks;
        var sack = inks.Indoors(Color("#C8A46A"));
        c.Shape($"M-.62,0C-.8,-.4 -.6,-.7 -.42,-.84H.42C.6,-.7 .8,-.4 .62,0z", sack);
        c.Shape($"M.1,0C.4,-.3 .3,-.6 .2,-.84H.42C.6,-.7 .8,-.4 .62,0z", Mix(sack, inks.Ink, .25));
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.26, -.86), (0, -.88), (.26, -.86), (-.12, -1.02), (.13, -1.03)]) c.Oval(x, y, .15, .13, inks.Indoors(Color("#D8843C")));
        c.RoundRectangle(-.52, -.88, 1.04, .12, .06, Mix(sack, inks.Shine, .2));
    });
}
