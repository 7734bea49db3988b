/*
 * Paints a close view of the stove and the worktop around it. Scenery lays the wall, shelf and
 * counter first, then the stove, its glow and the flames, and last the pots and food, because each
 * layer covers part of the one before. Flames and pots are tied to the stove by Top and by the
 * same four positions across. Stove and Kettle take their place and size as arguments, so they can
 * be drawn in other scenes, whereas the other pots are fixed to this one.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The stove, close enough to burn oneself: everything boils, and nobody remembers what is in the blue pot.</summary>
public static class FlatStove
{
    /// <summary>
    /// Height of the stove as a share of the stage. The flames stand on it and the pots .05 above
    /// it, so changing it moves them all together.
    /// </summary>
    const double Top = .35;

    static readonly SKColor Copper = Color("#C87F4C");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        FlatKitchen.Checks(stage, 1.12, .16);
        // A translucent veil over the whole wall that softens the checks. It has to come before
        // the furniture, or it would pale that too.
        stage.Block(0, 1, 0, 1, inks.Indoors(Color("#F5E3BC")).Alpha(.4));
        stage.Shelf(.025, .225, .58, .93, 1, GrandmothersHome.Walnut, 181, Spice, light: .2);
        stage.Counter(0, 1, .31, GrandmothersHome.Walnut, Inks.Paper);
        Ladles(stage, .765);
        Stove(stage, .505, Top, 7.6);
        // Centred at .35 * .4 = .14, low on the stove. The strength is .2 when Dark is 0 and .5
        // when Dark is 1, while the wider glow after it vanishes at 0.
        stage.Glow(.505, Top * .4, 1.3, inks.Lamp, .2 + .3 * inks.Dark);
        stage.Glow(.505, .8, 2.6, inks.Lamp, .35 * inks.Dark);
        // The same four positions as the pots below. The flames come first because their tips, .07
        // * .9 = .063 high, reach past the pots' feet at .05 and must disappear behind them.
        foreach (var at in (double[])[.34, .45, .565, .67]) Flame(stage, at);
        DottedPot(stage, .34);
        FryingPan(stage, .45);
        Saucepan(stage, .565);
        Kettle(stage, .67, .46, Top + .05);
        Vegetables(stage, .12);
        Bread(stage, .86);
    }

    /// <summary>A gas stove one unit high and <paramref name="wide"/> units wide.</summary>
    public static void Stove(Stage stage, double at, double tall, double wide) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var (enamel, half) = (inks.Indoors(GrandmothersHome.Enamel), wide / 2);
        var shade = Mix(enamel, inks.Ink, .3);
        c.Rectangle(-half + .1, -.1, wide - .2, .1, inks.Ink);
        c.RoundRectangle(-half, -.95, wide, .88, .06, enamel);
        c.Rectangle(-half, -.72, wide, .03, shade);
        for (var i = 0; i < 6; i++)
        {
            // Subtracting 2.5 centres the six knobs. At a width of 7.6 the first sits at -3.17 and
            // the last at 3.17, about 1.27 apart.
            var x = wide * (i - 2.5) / 6;
            c.Oval(x, -.82, .07, .07, inks.Ink);
            c.Line(x, -.82, x + .03, -.87, inks.Shine, .02);
        }
        c.RoundRectangle(-half * .62, -.56, half * 1.24, .38, .05, inks.Ink);
        c.RoundRectangle(-half * .58, -.53, half * 1.16, .32, .04, Mix(inks.Ink, GrandmothersHome.Apricot, .6));
        c.Rectangle(-half * .66, -.65, half * 1.32, .045, shade);
        // The top plate is drawn last and spans -1 to -.93, which hides the rounded upper corners
        // of the enamel body at -.95.
        c.Rectangle(-half - .04, -1, wide + .08, .07, inks.Ink);
    });

    static void Flame(Stage stage, double at) => stage.Stand(at, .07, c =>
    {
        // Nine tongues from -1.52 to 1.52 in alternating blues. Comparing the remainder with 0
        // also works left of the centre, where C# gives -1 for odd numbers.
        for (var i = -4; i <= 4; i++) c.Shape($"M{i * .38 - .16},0q-.06,-.5 .16,-.9q.22,.4 .16,.9z", Color(i % 2 == 0 ? "#5FB8F0" : "#A9E4FF"));
        c.Glow(0, -.4, 3.4, 2, Color("#4FA8F0"), .5);
    }, above: Top);

    static void Steam(SKCanvas c, double x, double foot)
    {
        // Two wisps, each rising .6 from the foot, in the units of the pot that calls this. Each t
        // mirrors the previous control point, so the line swings left, right and left again.
        foreach (var shift in (double[])[-.16, .06]) c.Outline($"M{x + shift},{foot}q-.12,-.1 0,-.2t0,-.2t.02,-.2", SKColors.White.Alpha(.6), .05);
    }

    static void DottedPot(Stage stage, double at) => stage.Stand(at, .46, c =>
    {
        var inks = stage.Inks;
        var blue = inks.Indoors(Color("#2B5FA0"));
        // The handles are one frame wider than the pot; the body drawn over it leaves only the two
        // ends showing.
        c.Frame(-.66, -.62, 1.32, .18, .06, inks.Ink, .05);
        c.RoundRectangle(-.54, -.84, 1.08, .84, .08, blue);
        // Four dots to a row, three rows, the middle one shifted by .1. For i = 7 the row is 1 and
        // the column 3, so x is -.4 + .78 + .1 = .48; with its radius the dot ends at .535, just
        // inside the pot's edge at .54.
        for (var i = 0; i < 12; i++) c.Oval(-.4 + i % 4 * .26 + i / 4 % 2 * .1, -.68 + i / 4 * .24, .055, .055, Inks.Paper);
        // The lid gets its own At so that the tilt of -6 turns the lid alone and leaves the pot
        // upright.
        c.At(0, 0, 1, lid =>
        {
            lid.Shape($"M-.5,-.9Q0,-1.14 .62,-.9z", Mix(blue, inks.Shine, .25));
            lid.Oval(.06, -1.05, .08, .06, inks.Ink);
        }, turn: -6);
        Steam(c, .5, -1);
    }, above: Top + .05);

    static void FryingPan(Stage stage, double at) => stage.Stand(at, .46, c =>
    {
        var inks = stage.Inks;
        c.Line(.4, -.16, 1.02, -.34, inks.Ink, .07);
        c.Shape($"M-.56,-.22H.56L.44,0H-.44z", inks.Ink);
        // Both eggs are in the air, well above the rim at -.22, each turned its own way.
        foreach (var (x, y, turn) in (ReadOnlySpan<(double, double, float)>)[(-.12, -.74, -14), (.26, -1.02, 12)])
        {
            c.At(x, y, 1, egg =>
            {
                egg.Shape($"M-.3,0Q-.34,-.1 -.14,-.1Q0,-.18 .14,-.1Q.36,-.1 .3,.02Q.1,.1 -.06,.05Q-.24,.1 -.3,0z", Inks.Paper);
                egg.Oval(0, -.09, .12, .09, Inks.Ochre);
            }, turn);
        }
    }, above: Top + .05);

    static void Saucepan(Stage stage, double at) => stage.Stand(at, .46, c =>
    {
        var copper = stage.Inks.Indoors(Copper);
        c.Line(-.4, -.44, -.86, -.52, stage.Inks.Ink, .07);
        c.RoundRectangle(-.42, -.54, .84, .54, .06, copper);
        c.Rectangle(-.32, -.5, .08, .44, Mix(copper, stage.Inks.Shine, .5));
        c.Rectangle(-.45, -.57, .9, .07, Mix(copper, stage.Inks.Ink, .35));
        c.Line(.1, -.56, .3, -1, stage.Inks.Indoors(Color("#B98A58")), .06);
        Steam(c, -.1, -.64);
    }, above: Top + .05);

    public static void Kettle(Stage stage, double at, double tall, double above) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var red = inks.Indoors(Inks.Red);
        c.Outline($"M-.3,-.66C-.3,-1.06 .3,-1.06 .3,-.66", inks.Ink, .07);
        // The spout runs into the belly, which is drawn next and covers its root. The steam
        // further down starts .1 above the spout's tip at x = -.74, so the two belong together.
        c.Shape($"M-.36,-.34L-.74,-.66L-.64,-.74L-.3,-.54z", red);
        c.Shape($"M-.5,0C-.56,-.4 -.36,-.7 0,-.7C.36,-.7 .56,-.4 .5,0z", red);
        c.Outline($"M-.3,-.2C-.3,-.4 -.2,-.52 -.08,-.56", Mix(red, inks.Shine, .6), .05);
        c.Oval(0, -.73, .08, .06, inks.Ink);
        Steam(c, -.74, -.76);
    }, above);

    static double Spice(SKCanvas c, Random random, Inks inks)
    {
        string[] spices = ["#C8742E", "#7A8A3A", "#E0A43C", "#5A3A2A", "#D8C49A"];
        c.RoundRectangle(0, -.72, .44, .72, .08, inks.Indoors(Color(spices[random.Next(spices.Length)])));
        c.Rectangle(.07, -.46, .3, .22, Inks.Paper);
        c.Rectangle(.03, -.84, .38, .14, inks.Ink);
        // The jar's width of .44 plus a gap of .1.
        return .54;
    }

    static void Ladles(Stage stage, double at) => stage.Stand(at, .44, c =>
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(Color("#7F9298"));
        c.Rectangle(-.16, -1, 2.8, .04, inks.Ink);
        // The handles hang at multiples of .46, and the six heads below are centred by hand on the
        // same values: 0, .46, .92, 1.38, 1.84 and 2.3. Change the spacing and every head must be
        // moved too.
        for (var i = 0; i < 6; i++) c.Rectangle(i * .46 - .02, -.98, .045, .56, steel);
        c.Shape($"M-.16,-.46h.32q0,.24 -.16,.24t-.16,-.24z", steel);
        c.RoundRectangle(.34, -.46, .24, .32, .04, steel);
        for (var i = 0; i < 3; i++) c.Rectangle(.385 + i * .06, -.4, .025, .2, inks.Ink);
        c.Oval(.92, -.32, .15, .15, steel);
        c.Oval(1.38, -.34, .1, .16, inks.Indoors(Color("#B98A58")));
        c.Shape($"M1.7,-.46h.28l-.04,.34h-.2z", steel);
        c.Outline($"M2.3,-.44C2.12,-.2 2.2,-.1 2.3,-.1C2.4,-.1 2.48,-.2 2.3,-.44z", steel, .035);
    }, above: .50);

    static void Vegetables(Stage stage, double at) => stage.Stand(at, .14, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-2.6, -.18, 4.4, .18, inks.Indoors(Color("#D9A868")));
        // The slices are .4 wide but only .3 apart, so each lies partly over the one before.
        for (var i = 0; i < 4; i++) c.Oval(-2.2 + i * .3, -.26, .2, .1, inks.Indoors(GrandmothersHome.Apricot));
        c.Shape($"M-.9,-.2L.5,-.5Q.72,-.3 .5,-.2z", inks.Indoors(GrandmothersHome.Apricot));
        for (var i = -2; i <= 2; i++) c.Line(.56, -.34, 1.1, -.4 + i * .14, inks.Indoors(Color("#4F8A4C")), .07);
        c.Oval(2.6, -.62, .66, .62, inks.Indoors(Color("#8FB86A")));
        c.Outline($"M2.6,0Q2.5,-.6 2.66,-1.2M2.56,-.4Q2.2,-.6 2.16,-.9M2.56,-.5Q3,-.7 3.02,-.96", inks.Indoors(Color("#DCE8B8")), .07);
    }, above: .345);

    static void Bread(Stage stage, double at) => stage.Stand(at, .14, c =>
    {
        var inks = stage.Inks;
        var crust = inks.Indoors(Color("#B5713A"));
        c.Shape($"M-1.5,0V-.6Q-1.5,-1.1 -.9,-1.1H.7Q1.3,-1.1 1.3,-.6V0z", crust);
        // Here x is an int, so there are just two cuts, at -1 and 0.
        for (var x = -1; x < 1; x++) c.Line(x, -.96, x + .4, -.7, Mix(crust, inks.Shine, .6), .12);
    }, above: .345);
}
