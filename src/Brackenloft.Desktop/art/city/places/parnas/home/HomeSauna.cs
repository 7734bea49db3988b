/*
 * Draws the sauna cabin on a single stand: plank wall, corner posts and roof, then the door with
 * its lit window, and last the things hanging and standing outside. Half and Roof set the size of
 * the cabin walls, while the door and the things outside have fixed places that need checking when
 * either changes. Pine and its two shades are mixed once in Draw and handed to Door, so the wood
 * matches.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>A pine cabin for one. Whoever sits in it is on holiday.</summary>
public static class HomeSauna
{
    const double Half = .44, Roof = .94;

    public static void Draw(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var pine = inks.Indoors(Color("#E3AE68"));
        var (dark, light) = (Mix(pine, inks.Ink, .35), Mix(pine, inks.Shine, .4));
        c.Rectangle(-Half, -Roof, Half * 2, Roof, pine);
        for (var (y, i) = (.03, 0); y < Roof; y += .07, i++)
        {
            // Every third plank is a little darker. The tint goes before the joint and the knot,
            // which would vanish under it.
            if (i % 3 == 1) c.Rectangle(-Half, -y - .07, Half * 2, .07, Mix(pine, inks.Ink, .08));
            c.Rectangle(-Half, -y, Half * 2, .008, dark);
            // The remainder scatters the knots without chance: i = 0 to 3 gives -.34, .03, -.28
            // and .09. They stay between -.34 and .34, inside the walls.
            c.Oval(-.34 + i * .37 % .68, -y - .035, .014, .01, dark);
        }
        foreach (var x in (double[])[-Half, Half - .05]) c.Rectangle(x, -Roof, .05, Roof, light);
        c.Rectangle(-Half - .04, -Roof - .02, Half * 2 + .08, .05, dark);
        Door(c, inks, pine, dark, light);
        Outside(c, inks);
    });

    static void Door(SKCanvas c, Inks inks, SKColor pine, SKColor dark, SKColor light)
    {
        c.Rectangle(-.21, -.86, .42, .86, dark);
        c.Rectangle(-.19, -.84, .38, .82, Mix(pine, inks.Shine, .18));
        // Four lines split the .38 of the door into five boards of .076.
        for (var x = -.114; x < .18; x += .076) c.Rectangle(x, -.84, .007, .82, dark.Alpha(.7));
        c.Rectangle(-.14, -.78, .28, .3, light);
        c.Rectangle(-.115, -.755, .23, .25, inks.ByLight(Mix(inks.Lamp, Color("#8A5432"), .35), inks.Lamp));
        // A bunch of birch twigs hangs behind the window.
        c.Line(0, -.755, 0, -.68, inks.Ink, .02);
        c.Shape($"M0,-.7C.1,-.66 .09,-.56 .05,-.53L0,-.55L-.05,-.53C-.09,-.56 -.1,-.66 0,-.7z", Color("#4C6A38"));
        // Painted over pane and twigs so that both seem lit from inside. A glow of .2 remains even
        // when Dark is 0.
        c.Glow(0, -.63, .75, .75, inks.Lamp, .2 + .45 * inks.Dark);
        c.Rectangle(.13, -.42, .025, .14, dark);
    }

    static void Outside(SKCanvas c, Inks inks)
    {
        var felt = inks.Indoors(Color("#7F9A8C"));
        // -.325 is halfway between the cabin's edge at -.44 and the door at -.21; the hat hangs as
        // far out on the other side.
        c.Oval(-.325, -.72, .06, .06, inks.Indoors(Inks.Paper));
        c.Line(-.325, -.72, -.29, -.75, inks.Ink, .012);
        c.Shape($"M.24,-.5Q.25,-.7 .325,-.72Q.4,-.7 .41,-.5z", felt);
        c.Rectangle(.225, -.52, .2, .035, Mix(felt, inks.Ink, .3));
        var wood = inks.Indoors(HomeStyle.Oak);
        // The ladle comes before the bucket, whose front hides its lower end.
        c.Line(-.42, -.2, -.26, -.38, Mix(wood, inks.Shine, .4), .02);
        c.Shape($"M-.43,-.2H-.23L-.25,0H-.41z", wood);
        foreach (var y in (double[])[-.16, -.06]) c.Rectangle(-.425, y, .19, .016, inks.Ink);
    }
}
