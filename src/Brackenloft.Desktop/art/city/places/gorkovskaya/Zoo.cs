/*
 * Paints the zoo gate, with autumn limes and mist behind and walls running out of the picture on
 * both sides. Scenery asks stage.Level() whether the gate is open and chooses the leaves and the
 * visitors by it; Gatehouse asks again for its window, so the two agree only while the level stays
 * the same during a painting. Left, Right and Beam tie the walls, the beam, the leaves and the
 * gatehouses together.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The gate of the zoo: whoever lives behind it walks over it, cut out of sheet metal. The figure in its name tells whether tickets are sold.</summary>
public static class Zoo
{
    const double Left = .285, Right = .80, Beam = .52;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 201, disc: .695);
        foreach (var (at, tall, leaf) in (ReadOnlySpan<(double, double, string)>)
            [(.05, .95, "#A89A44"), (.16, .84, "#C2A84C"), (.36, .43, "#C2A84C"), (.44, .36, "#A89A44"), (.66, .38, "#C2A84C"), (.74, .45, "#A89A44"), (.92, .97, "#C2A84C"), (1, .84, "#A89A44")])
            stage.Lime(at, tall, Color(leaf));
        stage.Mist(.4);
        stage.ZooWall(-.45, Left - .03);
        stage.ZooWall(Right + .03, 1.5);
        Procession(stage);
        if (stage.Level() > 0)
        {
            // Open, the leaves cover .315 to .36 and .725 to .77, and the way between them is
            // free. Closed, one leaf spans the whole .315 to .77.
            GateLeaf(stage, Left + .03, .045);
            GateLeaf(stage, Right - .075, .045);
            stage.Person(.40, .36);
            stage.Person(.417, .21);
            stage.Umbrella(.60, .36, Inks.Copper);
            stage.Traveller(.67, .36);
        }
        else
        {
            GateLeaf(stage, Left + .03, Right - Left - .06);
            if (inks.IsDay) stage.Umbrella(.60, .36, Inks.Copper);
        }
        // The beam ends at Left and Right, in the middle of the gatehouses, so these come last to
        // hide its ends.
        Gatehouse(stage, Left);
        Gatehouse(stage, Right);
    }

    /// <summary>The sheet-metal animals on their beam.</summary>
    static void Procession(Stage stage)
    {
        var inks = stage.Inks;
        var iron = inks.IsDay ? inks.Ink : inks.Outdoors(Color("#C4CDB4"));
        (double At, double Tall, Beast Draw)[] animals =
        [
            (.365, .41, Beasts.HowlingWolf), (.452, .32, Beasts.StandingWolf), (.565, .41, Beasts.WalkingBear), (.65, .22, Beasts.WalkingBear),
            (.725, .40, (c, fur, shade) => Beasts.Monkey(c, fur, shade, Mix(fur, inks.SkyMiddle, .6), $"M.02,-.5L.2,-.34L.4,-.6")),
        ];
        stage.Block(Left, Right, Beam, Beam + .045, iron);
        stage.Block(Left, Right, Beam - .07, Beam - .05, iron);
        for (var at = Left; at < Right; at += .02) stage.Block(at, at + .002, Beam - .05, Beam, iron);
        // The beam's top is at Beam + .045, so the feet sink .005 into it and no gap shows.
        foreach (var (at, tall, draw) in animals) stage.Stand(at, tall, c => draw(c, iron, Mix(iron, inks.SkyMiddle, .3)), above: Beam + .04);
    }

    static void GateLeaf(Stage stage, double from, double wide)
    {
        var ink = stage.Inks.Ink;
        for (var at = from; at <= from + wide; at += .0075) stage.Block(at, at + .0015, 0, .36, ink);
        foreach (var high in (double[])[.05, .32]) stage.Block(from, from + wide, high, high + .02, ink);
    }

    static void Gatehouse(Stage stage, double at)
    {
        var inks = stage.Inks;
        var isOpen = stage.Level() > 0;
        var (wall, paper, roof) = (inks.Outdoors(Color("#E8964A")), inks.Outdoors(Inks.Paper), inks.Outdoors(Color("#7A4A6A")));
        stage.Stand(at, .62, c =>
        {
            c.Rectangle(-.36, -.94, .72, .94, wall);
            // Four stripes, at -.36, -.18, 0 and .18. The limit of .3 lies well short of the
            // wall's edge at .36, so rounding can't add a fifth.
            for (var x = -.36; x < .3; x += .18) c.Rectangle(x, -.94, .09, .94, paper);
            c.Rectangle(-.36, -.12, .72, .12, roof);
            c.Shape($"M-.46,-.92Q-.1,-1.04 0,-1.42Q.1,-1.04 .46,-.92z", roof);
            c.Oval(0, -1.44, .05, .05, inks.Outdoors(Inks.Ochre));
            c.Arch(-.25, -.34, .5, .5, roof);
            c.Arch(-.2, -.36, .4, .43, isOpen ? Mix(inks.Lamp, inks.Shine, .3) : inks.Pane);
            if (isOpen) c.Bust(0, -.36, .28, inks.Ink);
            // The sill follows the bust and covers its lower edge.
            c.Rectangle(-.3, -.37, .6, .05, inks.Ink);
        });
    }
}
