/*
 * Draws a wooden play ship in units of its own height, with the foot of the hull at y = 0 and up
 * negative. Draw sets the order: rigging first so that the hull and its band hide the lower ends,
 * then portholes, bell and slide, and by day a child whose arm reaches the bell rope. The helpers
 * share these coordinates, so moving one part means moving what touches it.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The wooden ship on the playground. Its bell is real, and audible up to the nineteenth floor.</summary>
public static class PlayShip
{
    public static void Draw(Stage stage, double at, double tall, double above = 0, bool mirrored = false) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var (wood, dark, teal) = (inks.ByLight(Color("#C98A4E"), Color("#7E5A44")), inks.ByLight(Color("#7A4A2C"), Color("#3C2C2C")), inks.Outdoors(Inks.Copper));
        Rigging(c, dark, teal);
        // The hull is used as a clip: wood, seams and shade are larger shapes cut to its outline.
        // Restore must come before the next part, or the clip would cut that too.
        using (var hull = Path($"M-.62,-.42C-.56,-.2 -.46,-.06 -.36,0H.38C.48,-.08 .54,-.24 .56,-.52H.28V-.36H-.3L-.34,-.42z"))
        {
            c.Save();
            c.ClipPath(hull, antialias: true);
            c.Rectangle(-1, -1, 2, 1, wood);
            for (var y = -.29; y < -.03; y += .075) c.Rectangle(-1, y, 2, .009, dark);
            c.Shape($"M.2,0C.34,-.1 .42,-.24 .44,-.52H.6V0z", Mix(wood, inks.Ink, .14));
            c.Restore();
        }
        c.Shape($"M-.62,-.42C-.61,-.38 -.6,-.35 -.58,-.32H.545L.555,-.38H-.3L-.34,-.42z", teal);
        foreach (var x in (double[])[-.3, -.08, .14]) Porthole(c, inks, x, dark);
        c.Rectangle(.26, -.55, .33, .035, dark);
        Bell(c, inks, dark);
        Slide(c, inks);
        if (inks.IsDay) Sailor(c, inks);
    }, above, mirrored);

    static void Rigging(SKCanvas c, SKColor dark, SKColor teal)
    {
        c.Line(-.06, -.36, -.06, -1, dark, .035);
        c.Line(-.06, -.93, -.58, -.41, dark, .011);
        foreach (var foot in (double[])[.06, .13, .20]) c.Line(-.05, -.86, foot, -.36, dark, .011);
        // The share is how far down the ropes a rung lies. .11 and .25 are the sideways distances
        // from the top to the feet at .06 and .20, so the ends stay on the ropes: at .3 the rung
        // runs from -.017 to .025 at height -.71.
        for (var share = .3; share < 1; share += .16) c.Line(-.05 + .11 * share, -.86 + .5 * share, -.05 + .25 * share, -.86 + .5 * share, dark, .009);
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
        c.Rectangle(.3, -.84, .24, .3, Mix(post, inks.Ink, .55));
        c.Outline($"M.3,-.54V-.84M.54,-.84V-.54", post, .03);
        c.Shape($"M.24,-.82L.42,-.94L.6,-.82z", post);
        c.Shape($"M.36,-.64C.38,-.68 .37,-.8 .42,-.8S.46,-.68 .48,-.64z", brass);
        c.Rectangle(.35, -.65, .14, .02, Mix(brass, inks.Shine, .5));
        c.Oval(.42, -.62, .016, .016, inks.Ink);
        c.Line(.42, -.62, .42, -.55, inks.Outdoors(Inks.Paper), .008);
        c.Line(.395, -.67, .405, -.76, inks.Shine, .012);
    }

    static void Slide(SKCanvas c, Inks inks)
    {
        var steel = inks.Outdoors(Color("#A9BCC0"));
        c.Line(-.72, 0, -.72, -.2, inks.Ink, .014);
        // Wider than the steel stroke and .02 lower, so a dark edge shows beneath it.
        c.Outline($"M-.53,-.38C-.7,-.36 -.66,-.05 -.9,-.03", Mix(steel, inks.Ink, .3), .06);
        c.Outline($"M-.53,-.40C-.7,-.38 -.66,-.07 -.9,-.05", steel, .04);
    }

    static void Sailor(SKCanvas c, Inks inks)
    {
        // At this scale the hand comes out at .416,-.565, right on the bell rope at x = .42.
        c.At(.2, -.36, .27, child =>
        {
            child.Shape($"M-.14,0L-.12,-.6Q0,-.72 .12,-.6L.14,0z", inks.Ink);
            child.Oval(0, -.84, .13, .15, inks.Ink);
            child.Outline($"M.08,-.58L.5,-.62L.8,-.76", inks.Ink, .09);
        });
    }
}
