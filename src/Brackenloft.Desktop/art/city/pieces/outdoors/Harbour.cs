using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What is seen wherever the sea port is near.</summary>
public static class Harbour
{
    /// <summary>
    /// A crane on four legs, its arm reaching to the right. <paramref name="load"/> draws what hangs from it, in the measure of the crane.
    /// With <paramref name="driver"/> there is light in the cab.
    /// </summary>
    public static void Crane(this Stage stage, double at, double tall, SKColor steel, bool mirrored = false, double rope = .3, Action<SKCanvas>? load = null, bool driver = false) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var shade = Mix(steel, inks.Ink, .3);
        c.Outline($"M-.17,0L-.1,-.36M.17,0L.1,-.36M-.14,-.16H.14L-.1,-.36M-.14,-.16L.1,-.36", steel, .026);
        foreach (var x in (double[])[-.17, .17]) c.Rectangle(x - .045, -.03, .09, .03, shade);
        c.Rectangle(-.15, -.39, .3, .04, shade);
        c.Outline($"M-.02,-.5L0,-.82L.1,-.5M0,-.82L-.17,-.55", steel, .018);
        c.Outline($"M0,-.82L.62,-.98", steel, .009);
        for (var i = 0; i < 9; i++)
        {
            var (x, y) = (.1 + i * .054, -.47 - i * .053);
            c.Outline($"M{x},{y}l.01,-.055L{x + .054},{y - .053}", steel, .009);
        }
        c.Outline($"M.1,-.47L.62,-.98L.09,-.54", steel, .017);
        c.Rectangle(-.22, -.55, .33, .16, steel);
        c.Rectangle(-.22, -.55, .1, .16, shade);
        c.Line(.62, -.98, .62, -.98 + rope, inks.Ink.Alpha(.8), .006);
        if (driver)
        {
            c.Rectangle(.08, -.56, .15, .17, inks.Ink);
            c.Rectangle(.1, -.54, .115, .11, Mix(inks.Lamp, inks.Shine, .3));
            c.Bust(.155, -.43, .09, inks.Ink);
            c.Shape($"M.125,-.48C.13,-.535 .18,-.535 .175,-.505L.145,-.5L.14,-.46z", Inks.Copper);
            c.Glow(.155, -.48, .3, .25, inks.Lamp, .5 * inks.Dark);
        }
        if (load is null) return;
        c.Translate(.62f, (float)(-.98 + rope));
        load(c);
    }, mirrored: mirrored);

    /// <summary>Somebody who works at the port, in an orange waistcoat.</summary>
    public static void Docker(this Stage stage, double at, double tall, bool mirrored = false) => stage.Person(at, tall, mirrored, details: c =>
    {
        c.Shape($"M-.09,-.74L-.02,-.77H.06L.11,-.73L.13,-.42H-.12z", stage.Inks.ByLight(Color("#E8862E"), Color("#B8652A")));
        c.Rectangle(-.115, -.54, .24, .035, Inks.Paper);
        c.Shape($"M-.06,-.88C-.06,-.96 .07,-.96 .07,-.88z", Mix(stage.Inks.Ink, stage.Inks.Back, .5));
    });
}
