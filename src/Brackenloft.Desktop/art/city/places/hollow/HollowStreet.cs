/*
 * Paints the canal side from back to front, and that order alone decides what hides what: sky and
 * roofs, the far bank, the water with its bridge, the row of houses, then railing, lamps and
 * police car. Small things are drawn by callbacks in units of their own, which Stand and Car scale
 * to the stage.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The street at night, from the side of the canal: the door is shut, and the police are here and would rather not be noticed.</summary>
public static class HollowStreet
{
    const double Water = .17;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 401, disc: .225);
        stage.FarRoofs(seed: 402, tall: 1.1, from: 0, to: .5);
        stage.Dome(.115, .62);
        stage.Mist(.55);
        // The copy draws on the same canvas but has its ground at the water's upper edge, so these
        // two rows stand on the far bank while the rest keeps the old ground.
        var bank = stage with { Ground = stage.Up(Water) };
        bank.Row(-.03, .05, storey: .10, seed: 403);
        bank.Row(.13, .25, storey: .115, seed: 404);
        Canal(stage);
        HollowRow.Draw(stage, .87 * HollowRow.Fitting(stage), at: .56);
        Railing(stage, -.01, .205);
        stage.Lamp(.035, .74);
        PoliceCar(stage, .345);
        stage.Lamp(.79, .62);
    }

    static void Canal(Stage stage)
    {
        var inks = stage.Inks;
        stage.Fade(0, .46, 0, Water, Mix(inks.Horizon, inks.Street, .3), inks.Street);
        var random = new Random(405);
        for (var i = 0; i < 26; i++)
        {
            // One number sets height and length: at 0 a glint lies at .16 and measures .03, at 1
            // it lies at .017 and measures .13, so near ones are longer.
            var near = random.NextDouble();
            stage.Canvas.Oval(stage.Across(random.NextDouble() * .42), stage.Up(Water * (.95 - near * .9)), stage.Ground * (.03 + .1 * near), stage.Ground * .005, (i % 3 == 0 ? inks.Lamp : inks.Shine).Alpha(.3));
        }
        stage.Stand(.115, .26, c =>
        {
            c.Shape($"M-1.9,-.5Q0,-1.16 1.9,-.5V-.28H1.35Q0,-1.06 -1.35,-.28H-1.9z", inks.Ink);
            c.Outline($"M-1.9,-.74Q0,-1.38 1.9,-.74", inks.Ink, .03);
            // The square keeps the posts on the arch: the handrail's curve drops .32 over 1.9
            // units, about .09 times x squared. The limit of 1.85 lets the post at 1.8 survive
            // rounding.
            for (var x = -1.8; x < 1.85; x += .2) c.Line(x, -.83 + x * x * .09 - .22, x, -.83 + x * x * .09, inks.Ink, .022);
        });
    }

    static void Railing(Stage stage, double from, double to) => stage.Stand(from, .27, c =>
    {
        // A unit in here is .27 of the ground height, so the width is divided by both to give the
        // length in the bars' own units.
        var (ink, length) = (stage.Inks.Ink, stage.Across(to - from) / stage.Ground / .27);
        c.Rectangle(0, -.14, length, .14, Mix(ink, stage.Inks.Back, .5));
        c.Rectangle(0, -1, length, .06, ink);
        c.Rectangle(0, -.24, length, .04, ink);
        for (var x = .1; x < length; x += .36)
        {
            c.Rectangle(x, -1, .035, .9, ink);
            c.Outline($"M{x + .03},-.26Q{x + .2},-.66 {x + .35},-.26M{x + .03},-.92Q{x + .2},-.54 {x + .35},-.92", ink, .025);
        }
    });

    /// <summary>Both officers are awake. One of them is nearly sure of it.</summary>
    static void PoliceCar(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Car(at, .27, inks.Outdoors(Color("#E4E8E6")), mirrored: true, details: c =>
        {
            c.Shape($"M0,-.46H2.99V-.26H2.62A.24,.24 0 0 0 2.18,-.26H.77A.24,.24 0 0 0 .33,-.26H0z", Mix(Color("#2E66A8"), inks.Ink, .25));
            c.Oval(1.4, -.38, .13, .13, Inks.Paper);
            c.At(1.4, -.38, .16, badge => Emblems.SmallStar(badge, Color("#2E66A8")));
            foreach (var x in (double[])[1.03, 1.7]) c.Bust(x, -.6, .26, inks.Ink);
            c.RoundRectangle(1.0, -1.08, .3, .2, .05, Mix(Color("#3A78C0"), inks.Ink, .35));
            c.RoundRectangle(1.36, -1.08, .3, .2, .05, Mix(Inks.Red, inks.Ink, .3));
            c.Rectangle(.96, -.92, .74, .05, inks.Ink);
        });
    }
}
