/*
 * Paints the armoury in layers whose order matters. Scenery puts up the shelves, passing Carton
 * and Helmet as the routines that fill them, and Shade then darkens them before the bulb and its
 * glow go on, so the light itself is not dimmed. Storeman and his ledger come next, and Grille
 * closes over all of it; only the daytime visitor stands in front. Middle and Hatch keep bulb,
 * storeman and opening in line.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The armoury: behind the grille everything is counted, and the ledger lies under the only bulb.</summary>
public static class Armoury
{
    /// <summary>
    /// Hatch is half the opening's width, so the hatch runs from .415 to .585. Shade and Grille
    /// also count on Middle being .5: both build the right half by adding a left half's width.
    /// </summary>
    const double Middle = .5, Hatch = .085;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        var steel = Color("#5E664A");
        stage.BackWall(Color("#8A8E62"));
        stage.Shelf(.018, .18, .06, .93, 4, steel, 151, Carton, light: .25);
        stage.Shelf(.215, .40, .06, .93, 4, steel, 152, Helmet, light: .3);
        stage.Shelf(.60, .785, .06, .93, 4, steel, 153, Helmet, light: .3);
        stage.Shelf(.82, .982, .06, .93, 4, steel, 154, Carton, light: .25);
        Shade(stage);
        stage.BareBulb(Middle, .88, always: true);
        stage.Glow(Middle, .88, 1.2, stage.Inks.Lamp, .45);
        Storeman(stage, Middle);
        Grille(stage);
        if (inks.IsDay) stage.Traveller(.625, .66, mirrored: true);
    }

    /// <summary>
    /// Has the signature Shelf expects, as Helmet does. The box stands on y 0 and spans x 0 to .86,
    /// while the number returned is .95, a little wider than the drawing.
    /// </summary>
    static double Carton(SKCanvas c, Random random, Inks inks)
    {
        var card = inks.Indoors(Color("#B99A62"));
        c.Rectangle(0, -.72, .86, .72, card);
        c.Rectangle(0, -.72, .86, .15, Mix(card, inks.Ink, .25));
        c.Rectangle(.27, -.42, .32, .2, Inks.Paper);
        c.Rectangle(.32, -.34, .22, .035, inks.Ink);
        return .95;
    }

    static double Helmet(SKCanvas c, Random random, Inks inks)
    {
        var shell = inks.Indoors(Color("#6E93A4"));
        c.Arch(.03, -.08, .8, .74, shell);
        c.Outline($"M.14,-.5Q.2,-.68 .36,-.73", Mix(shell, inks.Shine, .7), .05);
        // The brim goes on after the dome and its highlight because it has to cover the dome's
        // lower edge.
        c.RoundRectangle(0, -.42, .86, .3, .08, Mix(inks.Ink, shell, .15));
        c.Rectangle(.08, -.36, .56, .05, Mix(shell, inks.Shine, .6));
        return .95;
    }

    /// <summary>Toward the walls the one bulb gives up.</summary>
    static void Shade(Stage stage)
    {
        var dark = stage.Inks.Ink.Alpha(stage.Inks.ByLight(.2, .72));
        // Each half fades from dark at its wall to clear at Middle, so the two meet without a
        // seam. With Middle at .4 they would stop at .8 and leave the right edge unshaded.
        foreach (var left in (bool[])[true, false])
        {
            var x = stage.Across(left ? 0 : Middle);
            stage.Canvas.Fade(Box(x, 0, stage.Across(Middle), stage.Ground), new SKPoint(1, 0), SKBlendMode.SrcOver,
                (0, left ? dark : dark.Alpha(0)), (1, left ? dark.Alpha(0) : dark));
        }
    }

    /// <summary>Burov, sleeve guards and all, and the book in which everybody signs twice.</summary>
    static void Storeman(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .8, c =>
        {
            c.Bust(0, -.44, .5, inks.Ink);
            c.Shape($"M-.11,-.9C-.12,-1.02 .12,-1.02 .11,-.9L.15,-.88H-.13z", inks.Indoors(Color("#5E664A")));
        });
        // The lectern is drawn after the man so that it hides his lower half.
        stage.Lectern(at, .42, 1.3, Color("#9A6A3E"), c =>
        {
            c.Shape($"M-.56,-.9L-.5,-1.2Q-.22,-1.3 0,-1.18Q.22,-1.3 .5,-1.2L.56,-.9Q.24,-1 0,-.88Q-.24,-1 -.56,-.9z", Inks.Paper);
            c.Line(0, -1.18, 0, -.88, inks.Ink, .025);
            for (var y = -1.15; y < -.97; y += .055)
            {
                c.Line(-.45, y, -.07, y + .02, inks.Ink.Alpha(.6), .014);
                // The right page is ruled only near its top, which leaves room for the pen resting
                // at -1.02.
                if (y < -1.04) c.Line(.07, y + .02, .45, y, inks.Ink.Alpha(.6), .014);
            }
            c.Line(.3, -1.02, .46, -1.38, inks.Ink, .03);
        });
    }

    /// <summary>Diamond mesh between posts, with a hatch just wide enough for a ledger.</summary>
    static void Grille(Stage stage)
    {
        var inks = stage.Inks;
        var wire = inks.Ink.Alpha(.55);
        stage.Canvas.Save();
        // Difference keeps the mesh out of the hatch. Restore must come before the posts and
        // rails, or the clip would cut into them too.
        stage.Canvas.ClipRect(Box(stage.Across(Middle - Hatch), 0, stage.Across(Hatch * 2), stage.Ground), SKClipOperation.Difference);
        var step = stage.Ground * .075;
        // Each wire moves sideways by one Ground on its way down, so the loop starts one Ground
        // left of the stage; starting at 0 would leave a bare triangle at the left edge.
        for (var x = -stage.Ground; x < stage.Width; x += step)
        {
            stage.Canvas.Line(x, 0, x + stage.Ground, stage.Ground, wire, stage.Ground * .0065);
            stage.Canvas.Line(x + stage.Ground, 0, x, stage.Ground, wire, stage.Ground * .0065);
        }
        stage.Canvas.Restore();
        // The posts at .198 and .802 stand in the gaps between shelves, and the two beside Middle
        // frame the hatch.
        foreach (var x in (double[])[.0, .198, Middle - Hatch, Middle + Hatch, .802, 1]) stage.Block(x - .004, x + .004, 0, 1, inks.Ink);
        stage.Block(0, 1, .965, 1, inks.Ink);
        foreach (var from in (double[])[0, Middle + Hatch]) stage.Block(from, from + Middle - Hatch, 0, .05, inks.Ink);
    }
}
