/*
 * Paints a rooftop with the city beyond. Scenery first calls View for everything distant, then
 * sets chimneys, ladder, antennas and hatch in front of it. View is public and draws only on the
 * stage it is given, so the kitchen window can show it too. The distant roofs come from fixed
 * seeds, so the same city appears at each drawing.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>On the roof: chimneys, an iron ladder, and the whole city further down.</summary>
public static class Rooftop
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        View(stage);
        Chimney(stage, .05, .86, .5);
        Chimney(stage, .335, .66, .34);
        Chimney(stage, .70, .92, .46);
        // Shares the place of the chimney at .70 and follows it, so that the ladder is seen
        // against the brick.
        Ladder(stage, .70);
        Antenna(stage, .20, .78);
        Antenna(stage, .56, .6);
        Antenna(stage, .955, .86);
        Hatch(stage, .855);
        stage.Block(0, 1, 0, .025, inks.Outdoors(Color("#8A4A38")));
    }

    public static void Ground(Floor floor)
    {
        var tin = floor.Inks.Outdoors(Color("#9A5A44"));
        floor.Mirror(tin, .55);
        floor.Seams(.5, floor.Inks.Ink, .35, -1.6, -1.2, -.8, -.4, 0, .4, .8, 1.2, 1.6, 2, 2.4);
    }

    /// <summary>Nothing but roofs, as far as the gulf.</summary>
    public static void View(Stage stage)
    {
        stage.Heaven(seed: 241, disc: .47);
        stage.FarRoofs(seed: 242, tall: 1.5);
        stage.Dome(.25, .78);
        stage.Spire(.60, .95);
        stage.Mist(.6);
        for (var row = 0; row < 4; row++) Roofs(stage, row);
    }

    static void Roofs(Stage stage, int row)
    {
        SKColor[] tins = [Color("#B0684A"), Color("#6E8F86"), Color("#8A7A78"), Color("#C48A5A"), Color("#5F7F8A")];
        var inks = stage.Inks;
        var random = new Random(244 + row);
        // Rows go from far to near: size grows from .11 to .215, the foot drops from .36 to .06,
        // and the haze mixed in below falls from .5 to .08.
        var (size, foot) = (.11 + row * .035, .36 - row * .1);
        for (var at = -.05; at < 1.02;)
        {
            var wide = 1.3 + random.NextDouble() * 1.2;
            var tin = Mix(inks.Outdoors(tins[random.Next(tins.Length)]), inks.Far, .5 - row * .14);
            // Both numbers are taken whatever Lit is, so a change of light leaves the shapes of
            // the following houses alone.
            var (lit, chimney) = (random.NextDouble() < inks.Lit, random.NextDouble());
            stage.Stand(at, size, c =>
            {
                // The wall runs 3.5 units below its foot, so no gap shows under a row: for the
                // farthest, .36 - 3.5 * .11 already lies below the ground.
                c.Rectangle(0, -.5, wide, 4, Mix(tin, inks.Ink, .45));
                c.Rectangle(wide * (.2 + chimney * .5), -1.35, .2, .6, Mix(tin, inks.Ink, .5));
                c.Shape($"M-.06,-.5L.3,-1.1H{wide - .3}L{wide + .06},-.5z", tin);
                c.Shape($"M{wide - .3},-1.1L{wide + .06},-.5H{wide - .7}z", Mix(tin, inks.Ink, .25));
                // Windows stand at .2, .56, .92 and so on, so a lit house has just its second one
                // burning.
                for (var x = .2; x < wide - .25; x += .36) c.Rectangle(x, -.36, .17, .26, lit && x > .5 && x < .9 ? inks.Lamp : inks.Pane);
            }, above: foot);
            // Moves on by the house's own breadth, turned from heights into a share of the width:
            // with Ground half of Width, a breadth of 2 at size .11 adds .11.
            at += wide * size * stage.Ground / stage.Width;
        }
    }

    /// <summary>
    /// The scale stays 1 and tall goes into the drawing instead, so bricks have the same size on
    /// high and low chimneys.
    /// </summary>
    static void Chimney(Stage stage, double at, double tall, double wide) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var brick = inks.Outdoors(Color("#C47A52"));
        c.Rectangle(-wide / 2, -tall, wide, tall, brick);
        c.Rectangle(wide * .2, -tall, wide * .3, tall, Mix(brick, inks.Ink, .3));
        for (var (y, i) = (-tall + .09, 0); y < 0; y += .045, i++)
        {
            // Odd courses start half a brick further in. At a breadth of .5, even courses get five
            // joints from -.25 and odd ones four from -.2.
            for (var x = i % 2 * .05 - wide / 2; x < wide / 2 - .07; x += .1) c.Rectangle(x + .01, y, .07, .008, Mix(brick, inks.Ink, .35));
        }
        c.Rectangle(-wide / 2 - .03, -tall, wide + .06, .05, Mix(brick, inks.Shine, inks.ByLight(.35, .12)));
        for (var x = -wide / 2 + .04; x < wide / 2 - .06; x += .12) c.Rectangle(x, -tall - .07, .07, .07, inks.Ink);
    });

    static void Ladder(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var ink = stage.Inks.Ink;
        foreach (var x in (double[])[-.09, .05]) c.Line(x, 0, x, -1, ink, .016);
        for (var y = -.95; y < 0; y += .09) c.Line(-.09, y, .05, y, ink, .014);
    });

    static void Antenna(Stage stage, double at, double tall) => stage.Stand(at, tall, c =>
    {
        var ink = stage.Inks.Ink;
        c.Line(0, 0, 0, -1, ink, .014);
        c.Line(-.22, -.94, .22, -.86, ink, .012);
        // The boom falls .08 over .44, about .012 for each .065 across, so this slope keeps the
        // rods centred on it.
        for (var i = -3; i <= 3; i++) c.Line(i * .065, -.9 + i * .012 - .08, i * .065, -.9 + i * .012 + .08, ink, .01);
    });

    /// <summary>The way up, and Anya sitting on it: now nobody can come up behind her.</summary>
    static void Hatch(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .2, c =>
        {
            c.Rectangle(-.8, -.9, 1.6, .9, inks.Outdoors(Color("#5F7F8A")));
            c.Rectangle(-.9, -1, 1.8, .16, inks.Ink);
        });
        // The seat at .21 lies just above the lid's top at .2; change the two together.
        stage.Sitting(at - .01, .42, .21, mirrored: true, details: c =>
        {
            c.Shape($"M-.165,.02C-.2,-.3 -.14,-.56 .02,-.58C.16,-.56 .16,-.3 .14,-.16L.1,.02z", inks.Outdoors(AnyasKitchen.Cardigan));
            AnyasKitchen.Hair(c, .08, -.72, .11);
        });
    }
}
