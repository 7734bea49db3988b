/*
 * Paints one guest room from Scenery, which lays wall and dado and then adds the pieces one by
 * one; whatever comes later covers what is already there. The furniture helpers draw in the local
 * units of Stage.Stand, with the foot at y 0 and the top near y -1, and are placed along the wall
 * by a fraction. The television and the lighthouse use a second Stand whose above equals the
 * height of the first, so those two numbers must change together. Inks brings in the light:
 * Indoors adapts paints, and Dark strengthens the glow of screen and lamp.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>A standard room: a bed with a swan, a television with fish, and a lighthouse to read by.</summary>
public static class GuestRoom
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Scales(Color("#A6DCD6"), Color("#5F9CA4"), scale: .16);
        stage.Dado(.07, Color("#F2E6CA"), Color("#4F7C88"));
        Wardrobe(stage, .075);
        Television(stage, .235);
        Seascape.Draw(stage, .605, .76, .30);
        stage.ShellLamp(.425, .66, .15);
        Robe(stage, .685);
        Bed(stage, .385);
        // Window and curtains share the edges .735 and .985, and the curtains must follow to hang
        // in front. The lighthouse at .862, close to the window's middle, comes after both so that
        // it stands before the view.
        stage.WideWindow(.735, .985, .30, .92, DolphinStyle.Ivory, view => view.River(disc: .36, .14, .62), panes: 2);
        stage.Curtains(.735, .985, .04, .955, Color("#2F6C62"));
        Lighthouse(stage, .862);
    }

    static void Wardrobe(Stage stage, double at) => stage.Stand(at, .88, c =>
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#A8683E"));
        c.Rectangle(-.40, -1, .80, 1, wood);
        c.Rectangle(-.43, -1.03, .86, .05, Mix(wood, inks.Shine, .25));
        foreach (var x in (double[])[-.36, .02])
        {
            // The doors end at -.02 and begin at .02, so .04 of plain wood parts them. The lighter
            // field leaves a dark rim of .02 all round.
            c.Rectangle(x, -.94, .34, .86, Mix(wood, inks.Ink, .22));
            c.Rectangle(x + .02, -.92, .30, .82, Mix(wood, inks.Shine, .08));
        }
        foreach (var x in (double[])[-.05, .035]) c.Rectangle(x, -.56, .02, .10, inks.Indoors(DolphinStyle.Brass));
    });

    /// <summary>The hotel's own channel.</summary>
    static void Television(Stage stage, double at)
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#A8683E"));
        stage.Stand(at, .36, c =>
        {
            // The cabinet's body stops at -.08; the feet reach from -.10 to 0 and overlap it by
            // .02, so no gap shows.
            c.Rectangle(-.95, -1, 1.9, .92, wood);
            foreach (var x in (double[])[-.88, .02]) c.Rectangle(x, -.86, .86, .70, Mix(wood, inks.Ink, .2));
            foreach (var x in (double[])[-.10, .06]) c.Oval(x, -.5, .04, .04, inks.Indoors(DolphinStyle.Brass));
            foreach (var x in (double[])[-.85, .75]) c.Rectangle(x, -.1, .1, .1, inks.Ink);
        });
        stage.Stand(at, .40, c =>
        {
            // Sea, fish and weed skip Indoors, which the wood goes through, so the picture keeps
            // its colours whatever the light in the room.
            var sea = Color("#3FA0C0");
            c.Rectangle(-.3, -.08, .6, .08, inks.Ink);
            c.RoundRectangle(-.72, -1, 1.44, .94, .06, inks.Ink);
            c.Rectangle(-.65, -.93, 1.3, .78, sea);
            foreach (var (x, y, size, color) in (ReadOnlySpan<(double, double, double, SKColor)>)
                [(-.28, -.66, .2, Color("#FFC25A")), (.3, -.74, .13, Color("#BFF0E8")), (.16, -.42, .24, Color("#F7E6B8"))])
            {
                // A fish looks left: nose at x - size, body to x + .7 size, tail to x + 1.2 size.
                // The first, at -.28 with size .2, runs from -.48 to -.04. Nothing clips the fish
                // to the screen, so a new one must fit between -.65 and .65 by its own numbers.
                c.Shape($"M{x - size},{y}Q{x},{y - size * .8} {x + size * .7},{y}L{x + size * 1.2},{y - size * .4}V{y + size * .4}L{x + size * .7},{y}Q{x},{y + size * .8} {x - size},{y}z", color);
                c.Oval(x - size * .5, y - size * .08, .02, .02, inks.Ink);
            }
            // The weed roots at -.15, the lower edge of the screen (-.93 + .78). The t mirrors the
            // first bend, so the stem sways back the other way.
            foreach (var x in (double[])[-.52, -.44, .5]) c.Outline($"M{x},-.15q-.08,-.1 0,-.2t0,-.16", Color("#2F7C68"), .035);
            c.Glow(0, -.55, 1.5, 1.1, Color("#6FD0E8"), .2 + .3 * inks.Dark);
        }, above: .36);
    }

    /// <summary>Long enough for everybody, wide enough for nobody.</summary>
    static void Robe(Stage stage, double at) => stage.Stand(at, .56, c =>
    {
        var inks = stage.Inks;
        var (towel, fold) = (inks.Indoors(Color("#FFF8E8")), inks.Indoors(Color("#C4C4B0")));
        // The foot of this drawing is raised to .14, so the hem at y 0 hangs clear of the floor
        // and the hook comes to .14 + .56 * 1.03, about .72.
        c.Oval(0, -1.03, .04, .04, inks.Indoors(DolphinStyle.Brass));
        c.Shape($"M-.05,-1H.05L.17,-.90L.25,-.44H.15L.13,-.62L.16,0H-.16L-.13,-.62L-.15,-.44H-.25L-.17,-.90z", towel);
        c.Outline($"M-.05,-.99L.02,-.66L.06,-.99M.02,-.66V-.02", fold, .022);
        c.Rectangle(-.14, -.60, .28, .05, fold);
        c.Line(.05, -.56, .07, -.34, fold, .03);
    }, above: .14);

    /// <summary>
    /// Here the position marks the head of the bed, not its middle: nearly everything extends to
    /// the right, as far as x 3.52.
    /// </summary>
    static void Bed(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .42, c =>
        {
            c.RoundRectangle(-.06, -1.28, .5, 1.28, .1, inks.Indoors(DolphinStyle.Mahogany));
            c.RoundRectangle(0, -.62, 3.5, .5, .08, inks.Indoors(Color("#E9DFC8")));
            foreach (var x in (double[])[.16, 3.3]) c.Rectangle(x, -.14, .1, .14, inks.Ink);
            // The second pillow lies over the first, and x > .2 makes it the lighter one. The
            // blanket starts at .98 and is drawn later, so it covers the pillow's end at .30 + .72
            // = 1.02.
            foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(.14, -.86), (.30, -1.02)]) c.RoundRectangle(x, y, .72, .28, .12, inks.Indoors(Color(x > .2 ? "#FFF8E8" : "#DCE6DC")));
            c.Shape($"M.98,-.70Q2.2,-.82 3.52,-.68V-.14H.98z", inks.Indoors(DolphinStyle.River));
            c.Shape($"M.98,-.70Q1.2,-.74 1.4,-.74V-.14H.98z", inks.Indoors(Color("#FFF8E8")));
            c.Shape($"M2.7,-.75Q3.1,-.73 3.52,-.68V-.14H2.7z", inks.Indoors(Inks.Ochre));
            // Scaled by .62, the swan spans about 1.62 to 2.54 and so fits between the white fold,
            // which ends at 1.4, and the ochre throw, which starts at 2.7. Its base at -.73 lies
            // just below the blanket's edge there, about -.755, so no gap opens under it.
            c.At(2.08, -.73, .62, swan => Swan(swan, inks));
        });
    }

    /// <summary>Folded from two towels and half an hour of somebody's shift.</summary>
    static void Swan(SKCanvas c, Inks inks)
    {
        var (towel, fold) = (inks.Indoors(Color("#FFFDF4")), inks.Indoors(Color("#C9CFC4")));
        c.Shape($"M-.56,0C-.72,-.3 -.4,-.44 -.1,-.36C.2,-.36 .5,-.5 .74,-.66C.76,-.3 .6,0 .3,0z", towel);
        // The neck is a thick stroke in the body's own colour, so the two merge without a seam.
        c.Outline($"M-.40,-.16C-.74,-.44 -.16,-.64 -.28,-.92Q-.38,-1.06 -.54,-.92", towel, .13);
        c.Shape($"M-.6,-.95L-.74,-.84L-.54,-.86z", Inks.Ochre);
        c.Outline($"M-.1,-.14Q.3,-.16 .6,-.42M-.06,-.04Q.3,-.06 .52,-.22", fold, .035);
    }

    /// <summary>The lamp on the bedside table. Its light goes round if one hits it.</summary>
    static void Lighthouse(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .30, c =>
        {
            var wood = inks.Indoors(Color("#A8683E"));
            foreach (var x in (double[])[-.62, .54]) c.Rectangle(x, -.9, .08, .9, Mix(wood, inks.Ink, .4));
            c.Rectangle(-.62, -.86, 1.24, .42, Mix(wood, inks.Ink, .15));
            c.Rectangle(-.74, -1, 1.48, .14, Mix(wood, inks.Shine, .2));
            c.Oval(0, -.65, .05, .05, inks.Indoors(DolphinStyle.Brass));
        });
        stage.Stand(at, .56, c =>
        {
            c.Rectangle(-.24, -.06, .48, .06, inks.Ink);
            c.Shape($"M-.18,-.06L-.11,-.66H.11L.18,-.06z", Inks.Paper);
            foreach (var y in (double[])[-.06, -.32, -.58])
            {
                // Half the tower's width at a given y, so that the stripes follow its slanted
                // sides: .18 at -.06, .11 at -.66, and about .15 at -.32 (.18 - .07 * .26 / .6).
                // The minus turns the negative y into a height.
                double Half(double height) => .18 - .07 * (-height - .06) / .6;
                // Stripes are .13 high and start .26 apart. The last would reach -.71, past the
                // tower's top, so Max holds it at -.66; the greater y is the lower point.
                var top = Math.Max(y - .13, -.66);
                c.Shape($"M{-Half(y)},{y}L{-Half(top)},{top}H{Half(top)}L{Half(y)},{y}z", Inks.Red);
            }
            c.Rectangle(-.17, -.70, .34, .045, inks.Ink);
            c.Rectangle(-.09, -.86, .18, .16, inks.Shine);
            c.Shape($"M-.13,-.86Q0,-1.04 .13,-.86z", inks.Ink);
            c.Glow(0, -.78, 1.6, 1.2, inks.Lamp, .45 + .4 * inks.Dark);
            // side mirrors one beam to left and right. It opens from .04 at the lantern to .42 at
            // its end, and its opacity grows from .10 at Dark 0 to .22 at Dark 1.
            foreach (var side in (int[])[-1, 1]) c.Shape($"M{side * .09},-.80L{side * 1.1},-.98V-.56L{side * .09},-.76z", inks.Shine.Alpha(.10 + .12 * inks.Dark));
        }, above: .30);
    }
}
