/*
 * Draws three kinds of boat for other scenes to place. Each method hands Stand a drawing in local
 * units, with the keel at 0, up as negative y, and tall as the size of one unit. Shapes are
 * layered from the far side to the near one, so the hull covers the foot of whatever rises from
 * it. White gives the three their common hull colour, which changes with the light.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Boats that are moored, covered, and hardly ever untied.</summary>
public static class Boats
{
    /// <summary>A sailing boat; <paramref name="tall"/> reaches up to the tip of its mast.</summary>
    public static void Yacht(Stage stage, double at, double tall, SKColor cover, bool mirrored = false) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var hull = White(inks);
        var cloth = inks.Outdoors(cover);
        c.Outline($"M-.36,-.13L-.02,-.97L.38,-.14", inks.Ink.Alpha(.6), .005);
        // The mast runs from -1, the tip that tall refers to, down to -.1. That is below the deck
        // at -.125, so the hull hides its foot.
        c.Rectangle(-.028, -1, .016, .9, inks.Ink);
        c.Line(-.1, -.66, .06, -.66, inks.Ink, .008);
        c.Shape($"M-.02,-.235H-.32q-.03,.03 0,.05H-.02z", cloth);
        c.Rectangle(-.35, -.19, .33, .012, inks.Ink);
        c.Shape($"M-.2,-.12l.03,-.05H.14l.09,.05z", Mix(hull, inks.Ink, .12));
        foreach (var x in (double[])[-.12, -.04, .04]) c.RoundRectangle(x, -.153, .05, .022, .01, inks.Pane);
        c.Shape($"M-.38,-.125H.4Q.33,-.03 .24,0H-.31Q-.37,-.05 -.38,-.125z", hull);
        // The stripe ends in the same points as the hull's bottom, .24 and -.31, and is painted
        // last to lie on it. If the hull changes shape, this has to follow.
        c.Shape($"M-.368,-.06H.342Q.3,-.02 .24,0H-.31Q-.35,-.03 -.368,-.06z", cloth);
    }, mirrored: mirrored);

    /// <summary>A motor boat with a wheelhouse.</summary>
    public static void Launch(Stage stage, double at, double tall) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var (hull, wood) = (White(inks), inks.Outdoors(Color("#9A5E38")));
        // The hull is 2.62 units long, from -1.18 to 1.44, against .78 for the yacht, so the same
        // tall takes up far more room across.
        c.Shape($"M-.62,-.5L-.5,-.98H.26L.62,-.5z", hull);
        c.Rectangle(-.62, -1.05, 1.02, .09, wood);
        // Two closed outlines in one path: a straight window, and one that slants with the front
        // of the cabin.
        c.Shape($"M-.46,-.56l.06,-.32h.24v.32zM-.1,-.56v-.32h.3l.2,.32z", inks.Pane);
        c.Shape($"M-1.16,-.52H1.4Q1.12,-.1 .84,0H-1.04Q-1.14,-.2 -1.16,-.52z", wood);
        c.Shape($"M-1.18,-.58H1.44L1.36,-.46H-1.16z", hull);
        c.Line(.98, -.55, .98, -.86, inks.Ink, .03);
        c.Line(-1.1, -.55, -1.1, -.95, inks.Ink, .03);
        foreach (var x in (double[])[-.7, .1, .7]) c.RoundRectangle(x, -.42, .12, .34, .06, Inks.Paper);
    });

    /// <summary>A rowing boat under a tarpaulin. Whoever sleeps in it was tucked in by somebody.</summary>
    public static void Dinghy(Stage stage, double at, double tall) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var cloth = inks.Outdoors(Color("#C98A2B"));
        c.Shape($"M-1.1,-.5C-.7,-.66 -.6,-1.02 -.3,-1C0,-.98 .1,-.78 .4,-.8C.8,-.8 .9,-.6 1.2,-.5z", cloth);
        c.Shape($"M-1.16,-.56H1.28Q1.1,-.1 .8,0H-.86Q-1.1,-.2 -1.16,-.56z", White(inks));
        // The cloth is drawn twice, behind the hull and as this strip over its edge, so that the
        // cover seems to wrap around the rim.
        c.Shape($"M-1.16,-.56H1.28l-.06,.14H-1.13z", cloth);
    });

    /// <summary>
    /// Goes through ByLight because a fixed white would stay as bright at night as by day.
    /// </summary>
    static SKColor White(Inks inks) => inks.ByLight(Color("#F6F0DF"), Color("#7E8C9A"));
}
