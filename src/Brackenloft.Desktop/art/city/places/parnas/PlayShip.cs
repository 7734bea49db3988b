using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The wooden ship on the playground. Its bell is real, and audible up to the nineteenth floor.</summary>
public static class PlayShip
{
    public static void Ship(Stage stage, double at) => stage.Stand(at, .94, c =>
    {
        var inks = stage.Inks;
        var (wood, dark, teal) = (inks.Outdoors(Color("#C98A4E")), inks.Outdoors(Color("#7A4A2C")), inks.Outdoors(Inks.Copper));
        Rigging(c, inks, dark, teal);
        c.Shape($"M-.62,-.42C-.56,-.2 -.46,-.06 -.36,0H.38C.48,-.08 .54,-.24 .56,-.52H.28V-.36H-.3L-.34,-.42z", wood);
        for (var y = -.28; y < -.03; y += .085) c.Outline($"M{-.53 - y * .2 - .06},{y}H{.5 - .04}", dark, .009);
        c.Shape($"M-.62,-.42C-.61,-.38 -.6,-.35 -.58,-.32H.545L.555,-.38H-.3L-.34,-.42z", teal);
        foreach (var x in (double[])[-.3, -.08, .14]) Porthole(c, inks, x, dark);
        c.Rectangle(.26, -.55, .33, .035, dark);
        Bell(c, inks, dark);
        Slide(c, inks);
        if (inks.IsDay) Sailor(c, inks);
    });

    static void Rigging(SKCanvas c, Inks inks, SKColor dark, SKColor teal)
    {
        c.Line(-.06, -.36, -.06, -1, dark, .035);
        c.Outline($"M-.06,-.95L-.6,-.42M-.06,-.95L.42,-.54", dark, .011);
        for (var i = 1; i < 6; i++) c.Line(-.06 + i * .08, -.95 + i * .068, -.06 + i * .08 - .02, -.36, dark, .008);
        for (var y = -.44; y > -.82; y -= .085) c.Line(-.045, y, .42 - (-.54 - y) * 1.17 * (y < -.54 ? 1 : 0), y, dark, .008);
        c.Shape($"M-.17,-.76H.05L.03,-.66H-.15z", dark);
        c.Shape($"M-.05,-1L.16,-.95L-.05,-.9z", teal);
    }

    static void Porthole(SKCanvas c, Inks inks, double x, SKColor rim)
    {
        c.Oval(x, -.2, .055, .055, rim);
        c.Oval(x, -.2, .037, .037, inks.Ink);
    }

    static void Bell(SKCanvas c, Inks inks, SKColor post)
    {
        var brass = inks.ByLight(Color("#E2A63A"), Color("#B98A3C"));
        c.Outline($"M.3,-.54V-.86H.54V-.54", post, .03);
        c.Shape($"M.36,-.64C.38,-.68 .37,-.8 .42,-.8S.46,-.68 .48,-.64z", brass);
        c.Rectangle(.35, -.65, .14, .02, Mix(brass, inks.Shine, .5));
        c.Oval(.42, -.62, .016, .016, inks.Ink);
        c.Line(.42, -.62, .42, -.55, inks.Outdoors(Inks.Paper), .008);
        c.Line(.395, -.67, .405, -.76, inks.Shine, .012);
    }

    static void Slide(SKCanvas c, Inks inks)
    {
        var steel = inks.Outdoors(Color("#A9BCC0"));
        c.Shape($"M-.56,-.4C-.7,-.36 -.7,-.08 -.9,-.05V0C-.62,0 -.66,-.3 -.5,-.34z", steel);
        c.Outline($"M-.56,-.43C-.72,-.38 -.72,-.11 -.9,-.08", Mix(steel, inks.Shine, .5), .014);
    }

    static void Sailor(SKCanvas c, Inks inks)
    {
        c.At(.2, -.36, .27, child =>
        {
            child.Shape($"M-.14,0L-.12,-.6Q0,-.72 .12,-.6L.14,0z", inks.Ink);
            child.Oval(0, -.84, .13, .15, inks.Ink);
            child.Outline($"M.08,-.58L.5,-.62L.8,-.76", inks.Ink, .09);
        });
    }
}
