/*
 * Paints the restaurant's street from far to near: sky, roofs and mist, three dim neighbours, the
 * house itself, then the lamp and the scooter. Scenery sets that order, and Front does the same
 * within the house, from wall and windows to awning and lemon trees. The house is drawn in units
 * of its own height, with the pavement at y = 0 and the door at x = 0. The left window is closed
 * for the night and the right one is lit, so the two are separate methods.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Palermo from the street: a house as wide as its awning, two lemon trees on duty, and a table for one.</summary>
public static class PalermoFront
{
    /// <summary>
    /// Half the width of the house, which is one unit high. Shopfront and awning have their own
    /// numbers, so they do not follow a change here.
    /// </summary>
    const double Half = 1.06;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        // A copy with Lit cut to three tenths, used for the three neighbours. The stage itself
        // keeps its full light for the rest of the street.
        var asleep = stage with { Inks = inks with { Lit = inks.Lit * .3 } };
        stage.Heaven(seed: 401, disc: .735);
        stage.FarRoofs(seed: 402, tall: 1.3, from: .62, to: .86);
        stage.Spire(.765, .85);
        stage.Mist(.5);
        asleep.House(-.03, .25, new House(5.4, 3, Mix(inks.Walls[4], inks.Back, .2), 403, Shops: false));
        asleep.House(.185, .31, new House(4.4, 3, Mix(inks.Walls[2], inks.Back, .2), 404, Shops: false));
        asleep.House(.825, .30, new House(4.6, 3, Mix(inks.Walls[5], inks.Back, .2), 405, Shops: false));
        stage.Stand(.5, 1, c => Front(c, inks));
        stage.Lamp(.716, .74);
        stage.Stand(.783, .62, c => Scooter(c, inks));
    }

    static void Front(SKCanvas c, Inks inks)
    {
        var (wall, wood) = (inks.Indoors(Color("#D89A62")), inks.Indoors(Palermo.Green));
        c.Rectangle(-Half, -1, Half * 2, 1, wall);
        c.Rectangle(-Half, -1, .05, 1, Mix(wall, inks.Shine, .2));
        c.Rectangle(Half - .05, -1, .05, 1, Mix(wall, inks.Ink, .3));
        foreach (var x in (double[])[-.62, 0, .62]) Shutters(c, inks, x);
        c.Rectangle(-Half - .03, -.79, Half * 2 + .06, .035, Mix(wall, inks.Shine, .3));
        c.Rectangle(-.98, -.62, 1.96, .62, wood);
        c.Rectangle(-.98, -.06, 1.96, .06, Mix(wood, inks.Ink, .45));
        Closed(c, inks, -.92);
        TableForOne(c, inks, .42);
        Door(c, inks);
        // Window and door have to be there already, because the awning hangs in front of them.
        Stalls.Awning(c, -.94, -.75, 1.88, .19, inks.Indoors(Inks.Red), inks.Indoors(Palermo.Cream));
        c.Rectangle(-.97, -.775, 1.94, .035, inks.Ink);
        foreach (var x in (double[])[-.285, .285]) LemonTree(c, inks, x);
        c.Glow(.66, -.3, .8, .5, inks.Lamp, .5);
        c.Glow(0, -.42, .5, .4, inks.Lamp, .35);
    }

    static void Shutters(SKCanvas c, Inks inks, double x)
    {
        var slat = inks.Indoors(Color("#4E8A72"));
        c.Rectangle(x - .16, -1, .32, .17, inks.Indoors(Palermo.Cream));
        // The leaves leave .02 between them, where the cream shows through.
        foreach (var leaf in (double[])[x - .14, x + .01])
        {
            c.Rectangle(leaf, -1, .13, .155, slat);
            // Five slats, from -.99 to -.878; the sixth would start at -.85 and is past the limit.
            for (var y = -.99; y < -.86; y += .028) c.Rectangle(leaf + .015, y, .1, .01, Mix(slat, inks.Ink, .4));
        }
    }

    // The left half has been swept already; its chairs are on the tables.
    static void Closed(SKCanvas c, Inks inks, double x)
    {
        c.Rectangle(x, -.52, .50, .40, Mix(inks.Pane, inks.Back, .3));
        foreach (var at in (double[])[x + .13, x + .37])
        {
            c.Rectangle(at - .1, -.28, .2, .02, inks.Ink);
            c.Rectangle(at - .01, -.28, .02, .16, inks.Ink);
            c.Save();
            c.Translate((float)at, -.45f);
            // The negative height turns the chair upside down. A point one unit above its feet
            // lands at -.45 + .17 = -.28, the top of the table. Save and Restore keep the flip
            // from reaching the next chair.
            c.Scale(.17f, -.17f);
            Furniture.Chair(c, inks.Ink);
            c.Restore();
        }
        c.Rectangle(x + .24, -.52, .02, .40, inks.Indoors(Palermo.Green));
    }

    static void TableForOne(SKCanvas c, Inks inks, double x)
    {
        // Larger than the pane by .02 on every side, so what is left uncovered becomes the brass
        // frame.
        c.Rectangle(x - .02, -.54, .54, .44, inks.Indoors(Palermo.Brass));
        c.FadeDown(x, -.52, .50, .40, (0, inks.Lamp), (1, Mix(inks.Lamp, inks.Shine, .7)));
        c.At(x + .11, -.12, .20, chair => Furniture.Chair(chair, inks.Ink));
        // Checks borrows the path for its clip and its bounds, and it is disposed here afterwards.
        // At .026 a check, the cloth's .30 by .15 takes six red columns and three red rows.
        using (var cloth = Path($"M{x + .18},-.27H{x + .42}L{x + .45},-.12H{x + .15}z")) Palermo.Checks(c, cloth, .026, inks);
        c.Rectangle(x + .27, -.285, .08, .012, SKColors.White);
        c.Rectangle(x + .383, -.31, .006, .04, inks.Ink);
        // The bowl is centred on x + .386, like the stem drawn just before.
        c.Shape($"M{x + .368},-.35h.036q0,.045 -.018,.045t-.018,-.045z", inks.Indoors(Color("#8A3A48")));
        c.Rectangle(x + .21, -.33, .014, .06, Palermo.Cream);
        c.Shape($"M{x + .217},-.365q.016,.02 0,.034q-.016,-.014 0,-.034z", Inks.Red);
        // The curtains come last and mirror each other, from the upper corners over the lit pane.
        c.Shape($"M{x},-.52h.16q-.02,.12 -.16,.2z", inks.Indoors(Palermo.Cream).Alpha(.9));
        c.Shape($"M{x + .5},-.52h-.16q.02,.12 .16,.2z", inks.Indoors(Palermo.Cream).Alpha(.9));
    }

    static void Door(SKCanvas c, Inks inks)
    {
        var wood = inks.Indoors(Palermo.Walnut);
        c.Rectangle(-.17, -.57, .34, .57, inks.Indoors(Palermo.Cream));
        c.Rectangle(-.14, -.54, .28, .54, wood);
        c.Arch(-.09, -.22, .18, .28, Mix(inks.Lamp, inks.Ink, .25));
        c.Rectangle(-.09, -.16, .18, .11, Mix(wood, inks.Ink, .35));
        c.Oval(.115, -.26, .013, .02, Palermo.Brass);
        c.Rectangle(-.22, -.02, .44, .02, Mix(inks.Back, inks.Shine, .2));
    }

    static void LemonTree(SKCanvas c, Inks inks, double x)
    {
        var (leaf, tub) = (inks.Indoors(Color("#3F8A54")), inks.Indoors(Color("#C4704A")));
        c.Line(x, -.1, x, -.3, inks.Ink, .016);
        // Three overlapping ovals make the crown. The shadow goes over its right side before the
        // lemons, so that they stay bright.
        foreach (var (dx, y, size) in (ReadOnlySpan<(double, double, double)>)[(-.05, -.31, .065), (.05, -.31, .065), (0, -.38, .075)]) c.Oval(x + dx, y, size, size, leaf);
        c.Shape($"M{x + .02},-.45Q{x + .12},-.42 {x + .115},-.31Q{x + .09},-.24 {x + .01},-.26Q{x + .07},-.34 {x + .02},-.45z", Mix(leaf, inks.Ink, .3));
        foreach (var (dx, y) in (ReadOnlySpan<(double, double)>)[(-.055, -.30), (.015, -.35), (.06, -.295), (-.03, -.40), (.005, -.275)]) c.At(x + dx, y, .046, lemon => Palermo.Lemon(lemon, inks));
        // The trunk ends at -.1, inside the tub, so the tub has to be drawn after it.
        c.Shape($"M{x - .075},-.13h.15l-.018,.13h-.114z", tub);
        c.Rectangle(x - .085, -.145, .17, .03, Mix(tub, inks.Shine, .2));
    }

    /// <summary>It delivers, but only to people Dava likes.</summary>
    static void Scooter(SKCanvas c, Inks inks)
    {
        var paint = inks.Indoors(Color("#7FC0B4"));
        // The wheels touch the ground at y = 0 and come before the body, whose mudguards cover
        // their tops.
        foreach (var x in (double[])[-.26, .26])
        {
            c.Oval(x, -.1, .1, .1, inks.Ink);
            c.Oval(x, -.1, .04, .04, inks.Indoors(Palermo.Cream));
        }
        c.Shape($"M-.42,-.14C-.42,-.34 -.3,-.42 -.16,-.4H-.06Q-.02,-.16 .04,-.14H.14L.2,-.52H.26L.34,-.14Q.34,-.1 .18,-.1H-.14Q-.16,-.22 -.26,-.22T-.38,-.1z", paint);
        c.RoundRectangle(-.3, -.46, .28, .07, .03, inks.Ink);
        c.Outline($"M.23,-.52L.2,-.64L.12,-.66", inks.Ink, .035);
        c.Oval(.27, -.55, .04, .05, inks.Shine);
        c.Rectangle(-.44, -.69, .24, .24, inks.Indoors(Palermo.Cream));
        // The lemon is centred on the delivery box, which runs from -.44 to -.20 and from -.69 to
        // -.45. At .17 long it leaves a margin at both ends.
        c.At(-.32, -.57, .17, lemon => Palermo.Lemon(lemon, inks));
    }
}
