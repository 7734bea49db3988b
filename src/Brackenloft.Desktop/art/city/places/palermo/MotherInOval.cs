/*
 * Paints a framed oval portrait in one pass from back to front: cord, gilt oval, beads and dark
 * rim, then the photograph inside an oval clip. The clip has to be lifted at the end, or it would
 * go on cutting whatever the caller draws next.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The photograph over Dava's desk. She never asked for the frame, but she has seen larger ones.</summary>
public static class MotherInOval
{
    /// <summary>Around the origin, a little more than half a unit across.</summary>
    public static void Draw(SKCanvas c, Inks inks)
    {
        // Gilt passes through Indoors with the room's light; the photograph's own colours do not.
        var (gilt, sepia, hair) = (inks.Indoors(Color("#F0B850")), Color("#E2C294"), Color("#C8BEB0"));
        c.Line(0, -.34, -.09, -.2, inks.Ink, .008);
        c.Line(0, -.34, .09, -.2, inks.Ink, .008);
        c.Oval(0, 0, .275, .315, gilt);
        // The beads start at the top and go clockwise, so bead 7 of 28 sits at the far right, at
        // (.262, 0).
        for (var i = 0; i < 28; i++) c.Oval(Math.Sin(i * Math.Tau / 28) * .262, -Math.Cos(i * Math.Tau / 28) * .302, .016, .016, Mix(gilt, inks.Shine, .45));
        c.Oval(0, 0, .232, .272, Mix(gilt, inks.Ink, .5));
        c.Save();
        // Background and shoulders reach past the oval and would cover the gilt without this. The
        // clip is .012 smaller than the dark oval all round, which leaves the rim.
        using (var oval = Path($"M-.22,0a.22,.26 0 0 1 .44,0a.22,.26 0 0 1 -.44,0z")) c.ClipPath(oval, antialias: true);
        c.Rectangle(-.3, -.3, .6, .6, Color("#9A7450"));
        c.Oval(.03, -.02, .17, .2, Color("#B48C60"));
        c.Shape($"M-.26,.3C-.24,.12 -.12,.1 -.05,.075H.05C.12,.1 .24,.12 .26,.3z", Color("#3A2A28"));
        c.Rectangle(-.034, .02, .068, .08, Mix(sepia, inks.Ink, .2));
        c.Oval(0, -.165, .05, .042, hair);
        c.Oval(0, -.07, .098, .098, hair);
        c.Oval(0, -.035, .073, .092, sepia);
        c.Shape($"M0,-.127C.05,-.125 .075,-.08 .073,-.035C.07,.02 .03,.057 0,.057L.014,-.01z", Mix(sepia, Color("#6A4630"), .3));
        // The front hair comes after the face and its shadow, so that it overlaps the forehead.
        c.Shape($"M0,-.135C-.07,-.13 -.095,-.06 -.08,-.03Q-.06,-.085 0,-.102Q.06,-.085 .08,-.03C.095,-.06 .07,-.13 0,-.135z", hair);
        foreach (var side in (int[])[-1, 1])
        {
            c.Outline($"M{side * .018},-.055L{side * .048},-.063", Color("#4A3428"), .009);
            c.Oval(side * .032, -.038, .009, .007, Color("#3A2A28"));
        }
        c.Outline($"M-.02,.02q.02,-.006 .04,0", Color("#7A4638"), .008);
        c.Shape($"M-.07,.085Q0,.06 .07,.085L.035,.135L0,.11L-.035,.135z", Color("#F4E8D4"));
        c.Oval(0, .115, .016, .02, Color("#8A6A9A"));
        c.Restore();
    }
}
