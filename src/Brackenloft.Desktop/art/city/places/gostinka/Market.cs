/*
 * Paints a market lane between two rows of stalls that recede from the left and the right, with
 * strings of bulbs across it, a pie seller and a mender's bench in front, and passers-by last. Row
 * draws one side as a flat strip, and stage.Recede puts it into depth. Coat and Kettle are small
 * drawings used again and again by their callers; they take finished colours, so the light has to
 * be applied before the call.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Apraksin market: coats on both sides, pies in hot fat, and a kettle that says where things are mended.</summary>
public static class Market
{
    /// <summary>
    /// Both rows are given this same figure, so the two sides of the lane change together.
    /// </summary>
    const double End = .47;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 37, disc: .55);
        stage.FarRoofs(seed: 24, tall: 1, from: .2, to: .75);
        stage.Mist(.4);
        stage.Recede(left: true, End, .62, c => Row(c, inks, 1));
        stage.Recede(left: false, End, .62, c => Row(c, inks, 4));
        Bulbs(stage);
        Pies(stage, .33);
        Mender(stage, .70);
        stage.Person(.425, .27);
        stage.Umbrella(.452, .22, Inks.Ochre);
        stage.Traveller(.53, .26, mirrored: true);
        stage.Scarf(.555, .30, Color("#E9DDC0"), mirrored: true);
        stage.Person(.245, .50);
        stage.Traveller(.835, .52, mirrored: true);
    }

    /// <summary>
    /// The seed shifts the colours, so the two sides differ. It must not be negative, because it
    /// goes into the index of both colour lists.
    /// </summary>
    static void Row(SKCanvas c, Inks inks, int seed)
    {
        const int Stalls = 14;
        const double Wide = 2.2;
        SKColor[] tarpaulins = [Color("#3F78A8"), Color("#D98A3C"), Color("#4F8F7A"), Color("#8A6A9A"), Color("#D9C08A")];
        SKColor[] cloth = [Color("#6E5A44"), Color("#2F6F69"), Color("#A98A55"), Color("#4A5A78"), Color("#7A4A5A"), Color("#D8CDB0")];
        // Runs from the far end to the near one, so a nearer stall is painted over its neighbour.
        // Stall 0 starts at -.6, before the edge of the strip.
        for (var i = Stalls - 1; i >= 0; i--)
        {
            var x = i * Wide - .6;
            // Roofs fade into the horizon with distance: nothing at stall 0, .39 at stall 13.
            var roof = Mix(inks.Indoors(tarpaulins[(i + seed) % tarpaulins.Length]), inks.Horizon, i * .03);
            c.Rectangle(x, -1.3, Wide, 1.3, Mix(roof, inks.Ink, .62));
            c.Rectangle(x, -1.26, Wide, .8, Mix(inks.Ink, inks.Lamp, .3 + .25 * inks.Dark));
            // Coats are .44 wide and .42 apart, so the sleeves just overlap and the five fill .02
            // to 2.14 of the 2.2. In stall 0, seed 1 takes cloths 0 to 4 and seed 4 takes 0, 4, 2,
            // 0, 4.
            for (var coat = 0; coat < 5; coat++) Coat(c, x + .24 + coat * .42, inks.Indoors(cloth[(i * 5 + coat * seed) % cloth.Length]), inks.Ink);
            c.Rectangle(x, -.3, Wide, .3, inks.Indoors(Color("#8A6A4A")));
            c.Rectangle(x, -.34, Wide, .05, inks.Indoors(Color("#C99A5B")));
            c.Shape($"M{x},-1.62L{x + Wide},-1.5v.28l{-Wide * .25},.07l{-Wide * .25},-.07l{-Wide * .25},.07l{-Wide * .25},-.07z", roof);
            c.Rectangle(x, -1.62, .05, 1.62, inks.Ink);
        }
    }

    static void Coat(SKCanvas c, double x, SKColor cloth, SKColor ink)
    {
        c.Shape($"M{x - .04},-1.2h.08l.12,.1l.06,.4h-.08l-.02,-.2l.03,.44h-.3l.03,-.44l-.02,.2h-.08l.06,-.4z", cloth);
        c.Line(x, -1.16, x, -.48, Mix(cloth, ink, .4), .015);
    }

    // From post to post across the way.
    static void Bulbs(Stage stage)
    {
        var inks = stage.Inks;
        foreach (var (left, right, high) in (ReadOnlySpan<(double, double, double)>)[(.105, .880, .74), (.20, .773, .55), (.256, .711, .435)])
        {
            var sag = high * .13;
            // The control point lies two sags down, because such a curve drops only half as far as
            // its control. The wire's thickness goes with its height, so lower strings look
            // further away.
            stage.Canvas.Outline($"M{stage.Across(left)},{stage.Up(high)}Q{stage.Across((left + right) / 2)},{stage.Up(high - sag * 2)} {stage.Across(right)},{stage.Up(high)}", inks.Ink, stage.Ground * .01 * high);
            // Nine bulbs; shares 0 and 1 are the ends of the wire and stay bare.
            for (var bulb = 1; bulb < 10; bulb++)
            {
                var share = bulb / 10.0;
                stage.Stand(left + (right - left) * share, .03 * high, c =>
                {
                    c.Oval(0, .8, 1, 1.3, Mix(inks.Shine, inks.Lamp, inks.Dark * .5));
                    // The same parabola as the wire, so the bulbs stay on it. For high = .74 the
                    // sag is .0962 and the middle bulb hangs at .6438. Change one formula and the
                    // other must follow.
                    c.Glow(0, .8, 9, 9, inks.Lamp, .6 * inks.Dark);
                }, above: high - 4 * sag * share * (1 - share));
            }
        }
    }

    static void Pies(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Scarf(at - .02, .46, Inks.Red);
        stage.Stand(at, .24, c =>
        {
            c.Rectangle(-.85, -.84, 1.7, .84, inks.Indoors(Color("#D9C9A4")));
            c.Rectangle(-.92, -.9, 1.84, .08, inks.Indoors(Inks.Copper));
            c.Shape($"M-.1,-1.14h.86l-.1,.24h-.66z", inks.Ink);
            // Four pies, .2 wide and side by side, from -.08 to .72, just inside the pan's rim.
            for (var i = 0; i < 4; i++) c.Shape($"M{-.08 + i * .2},-1.12q.1,-.2 .2,0z", Color("#E0A040"));
            for (var i = 0; i < 3; i++) c.Outline($"M{.1 + i * .22},-1.36c-.2,-.2 .2,-.36 0,-.6s.16,-.3 .04,-.6", inks.Shine.Alpha(.6), .07);
        });
    }

    // The bench of the man who mends everything with a plug.
    static void Mender(Stage stage, double at)
    {
        var inks = stage.Inks;
        var enamel = inks.ByLight(Color("#4E9AA8"), Color("#2F6878"));
        // The mender precedes his table, which hides him from the waist down.
        stage.Person(at + .018, .47, mirrored: true);
        stage.Table(at, .26, 2.6, Color("#C99A5B"), c =>
        {
            c.Rectangle(-1, -.4, 2, .08, inks.Indoors(Color("#C99A5B")));
            // A foot of -1 is the table's top and -.4 the shelf below it.
            Kettle(c, -.9, -1, .5, inks.Indoors(Color("#D3DDE1")), inks.Ink);
            Kettle(c, -.2, -1, .42, inks.Indoors(Inks.Ochre), inks.Ink);
            Kettle(c, .85, -1, .52, enamel, inks.Ink);
            Kettle(c, -.5, -.4, .42, enamel, inks.Ink);
            Kettle(c, .35, -.4, .46, inks.Indoors(Color("#D3DDE1")), inks.Ink);
        });
        stage.Stand(at + .075, 1, c =>
        {
            c.Line(0, 0, 0, -.97, inks.Ink, .022);
            c.Line(.02, -.95, -.46, -.95, inks.Ink, .022);
            c.Line(0, -.8, -.15, -.95, inks.Ink, .016);
            c.Line(-.33, -.95, -.33, -.88, inks.Ink, .012);
            // At this size the handle's top comes to about -.89, where it meets the end of the
            // hanger at -.88. A new size or foot has to keep the two together.
            Kettle(c, -.33, -.53, .38, enamel, inks.Ink);
        });
    }

    /// <summary>
    /// Draws around the middle of the foot in units of size. The handle and the spout come first,
    /// so the body covers their ends.
    /// </summary>
    static void Kettle(SKCanvas canvas, double x, double foot, double size, SKColor enamel, SKColor ink) => canvas.At(x, foot, size, c =>
    {
        c.Outline($"M-.34,-.6C-.34,-1.06 .34,-1.06 .34,-.6", ink, .08);
        c.Shape($"M.34,-.34L.72,-.66L.8,-.6L.44,-.06z", enamel);
        c.Shape($"M-.5,0C-.56,-.3 -.4,-.66 0,-.66C.4,-.66 .56,-.3 .5,0z", enamel);
        c.Shape($"M-.4,-.14C-.42,-.34 -.3,-.5 -.16,-.56C-.24,-.4 -.28,-.3 -.28,-.14z", SKColors.White.Alpha(.4));
        c.Oval(0, -.7, .08, .07, ink);
    });
}
