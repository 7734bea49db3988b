/*
 * Offers pieces of furniture, and a seated figure, as extension methods on Stage that room scenes
 * can call. Each hands a drawing to Stage.Stand, where one unit is the piece's height and y runs
 * negative upward from its base. Bunk is built from two calls to Bed, while the others stand
 * alone. Bed, Bunk and Radiator draw rightward from at, whereas the rest draw around it. Within a
 * piece, order matters, since later shapes cover earlier ones.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Things that stand in rooms.</summary>
public static class Furniture
{
    /// <summary>A bed seen from its side, the pillow at the left.</summary>
    public static void Bed(this Stage stage, double at, double tall, SKColor blanket, bool taken = false, double above = 0, bool mirrored = false)
    {
        var inks = stage.Inks;
        var sheet = inks.Indoors(Color("#EFE8D8"));
        // Callers pass the plain colour; it is adapted to the room here, once, before the drawing
        // uses it.
        blanket = inks.Indoors(blanket);
        // The bed is 3.6 units long, so a height of .2 takes up .72 of the ground height in
        // length.
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(0, -.42, 3.6, .1, inks.Ink);
            c.Rectangle(0, -.95, .1, .95, inks.Ink);
            c.Rectangle(3.5, -.75, .1, .75, inks.Ink);
            c.RoundRectangle(.1, -.62, 3.4, .22, .06, sheet);
            c.RoundRectangle(.14, -.80, .72, .24, .1, sheet);
            // A sleeper needs the head on the pillow first, then a raised blanket, then the
            // turned-down sheet over its edge. An empty bed gets a flat blanket starting at 1.1,
            // which leaves the pillow bare.
            if (taken)
            {
                c.Oval(.62, -.84, .17, .15, inks.Indoors(Color("#C98E68")));
                c.Shape($"M.47,-.9c.06,-.14 .26,-.12 .3,0z", inks.Ink);
                c.Shape($"M.8,-.6C.9,-.98 1.3,-.98 2,-.9C2.7,-.86 2.9,-1.0 3.3,-.8V-.4H.8z", blanket);
                c.Shape($"M.8,-.6C.84,-.8 .92,-.87 1.06,-.92L1.26,-.93C1.1,-.82 1.02,-.7 1,-.4H.8z", sheet);
            }
            else c.Shape($"M1.1,-.7C1.8,-.76 2.6,-.68 3.5,-.68V-.36H1.1z", blanket);
        }, above, mirrored);
    }

    /// <summary>Two beds, one over the other, with a ladder at the foot.</summary>
    public static void Bunk(this Stage stage, double at, double tall, SKColor lower, SKColor upper, bool mirrored = false)
    {
        stage.Bed(at, tall * .4, lower, mirrored: mirrored);
        // The lower bed's head end rises to .95 of .4, or .38, and so clears the upper bed's base
        // at .52.
        stage.Bed(at, tall * .4, upper, taken: true, above: tall * .52, mirrored: mirrored);
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(0, -1.02, .05, 1.02, stage.Inks.Ink);
            // Each bed is 3.6 times .4, or 1.44 units long here, which is where this post ends.
            // Changing the .4 means moving the posts and the ladder as well.
            c.Rectangle(1.39, -1.02, .05, 1.02, stage.Inks.Ink);
            c.Rectangle(1.16, -.98, .03, .98, stage.Inks.Ink);
            // The ladder has one rail of its own, at 1.16. The rungs reach 1.42, inside the end
            // post, which serves as the other rail.
            for (var y = -.9; y < -.05; y += .17) c.Rectangle(1.16, y, .26, .03, stage.Inks.Ink);
        }, mirrored: mirrored);
    }

    /// <summary>A radiator with other people's socks on it.</summary>
    public static void Radiator(this Stage stage, double from, double to, double tall, bool socks)
    {
        var inks = stage.Inks;
        var iron = inks.Indoors(Color("#D8CDB0"));
        stage.Stand(from, tall, c =>
        {
            // Turns the span between from and to into the drawing's own units by dividing by the
            // size of one unit. If the span is 300 and a unit is 150, the length is 2. The height
            // must be above zero, or the length becomes infinite and the rib loop never ends.
            var length = stage.Across(to - from) / (stage.Ground * tall);
            for (var x = 0.0; x < length; x += .2) c.RoundRectangle(x, -1, .15, .86, .06, iron);
            c.Rectangle(0, -.85, length, .05, Mix(iron, inks.Ink, .3));
            if (!socks) return;
            SKColor[] wool = [Inks.Copper, Inks.Red, Inks.Ochre, Color("#4A78A0")];
            // A sock ends .56 after its step begins, so the .6 keeps the last one on the radiator.
            // A length of 2 holds three, and .6 or less holds none. Colours repeat after the
            // fourth.
            for (var i = 0; i * .55 + .6 < length; i++)
            {
                c.Shape($"M{.2 + i * .55},-1.05h.2v.42l.16,.1v.12h-.3l-.06,-.1z", inks.Indoors(wool[i % 4]));
            }
        });
    }

    /// <summary>A plant in a tub; every office has one and nobody waters it.</summary>
    public static void Plant(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        var leaf = inks.Indoors(Color("#2F6F5C"));
        stage.Stand(at, tall, c =>
        {
            for (var i = -3; i <= 3; i++)
            {
                // The middle leaf is the tallest and each step outward is .13 lower: for i = 3 the
                // leaf bends at x .39 and y -.59.
                var (x, y) = (i * .13, -.98 + Math.Abs(i) * .13);
                c.Shape($"M0,-.2C{x * .4 - .08},{y * .6} {x - .06},{y} {x * 1.25},{y}C{x + .1},{y * .7} {x * .4 + .08},{y * .4} 0,-.2z", i % 2 == 0 ? leaf : Mix(leaf, inks.Ink, .3));
            }
            // The tub comes last to cover the point at -.2 where the leaves meet.
            c.Shape($"M-.17,-.27h.34l-.05,.27h-.24z", inks.Indoors(Color("#A0604A")));
        });
    }

    /// <summary>A round table lamp with a coloured glass shade.</summary>
    public static void DeskLamp(this Stage stage, double at, double above, double tall, SKColor glass)
    {
        var inks = stage.Inks;
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(-.2, -.08, .4, .08, inks.Ink);
            c.Rectangle(-.03, -.7, .06, .7, Inks.Ochre);
            // Drawn after the stem, so the shade hides its top.
            c.Shape($"M-.48,-.58C-.42,-.98 .42,-.98 .48,-.58z", inks.Indoors(glass));
            c.Rectangle(-.44, -.6, .88, .05, inks.Shine);
            c.Glow(0, -.5, 2, 1.7, inks.Lamp, .6);
        }, above);
    }

    /// <summary>A deep armchair, seen from the front.</summary>
    public static void Armchair(this Stage stage, double at, SKColor plush, double tall = .34)
    {
        // Adapted to the room first, so the darker arms and lighter seat are mixed from the colour
        // actually shown.
        plush = stage.Inks.Indoors(plush);
        stage.Stand(at, tall, c =>
        {
            c.RoundRectangle(-.55, -1, 1.1, .9, .2, plush);
            c.RoundRectangle(-.7, -.62, .3, .56, .12, Mix(plush, stage.Inks.Ink, .25));
            c.RoundRectangle(.4, -.62, .3, .56, .12, Mix(plush, stage.Inks.Ink, .25));
            c.RoundRectangle(-.42, -.46, .84, .2, .08, Mix(plush, stage.Inks.Shine, .2));
        });
    }

    /// <summary>A plain chair from the side, its back at the left.</summary>
    public static void Chair(this Stage stage, double at, double tall = .34, bool mirrored = false) => stage.Stand(at, tall, c =>
    {
        c.Rectangle(-.28, -.52, .62, .07, stage.Inks.Ink);
        c.Rectangle(-.28, -1.05, .06, 1.05, stage.Inks.Ink);
        c.Rectangle(.28, -.5, .05, .5, stage.Inks.Ink);
    }, mirrored: mirrored);

    /// <summary>A framed board on the wall; <paramref name="content"/> draws in a square of one unit around the middle.</summary>
    public static void Board(this Stage stage, double at, double above, double tall, double wide, SKColor frame, SKColor ground, Action<SKCanvas> content) =>
        stage.Stand(at, tall, c =>
        {
            // The frame adds .05 on every side. Since the drawing is centred on zero, above gives
            // the height of the board's middle, not its lower edge. Both colours are used as
            // given, without the room's tone, and nothing here clips the content to the board.
            c.Rectangle(-wide / 2 - .05, -.55, wide + .1, 1.1, frame);
            c.Rectangle(-wide / 2, -.5, wide, 1, ground);
            content(c);
        }, above);

    /// <summary>Somebody sitting, seen from the side, on a seat <paramref name="above"/> the floor.</summary>
    public static void Sitting(this Stage stage, double at, double tall, double above, bool mirrored = false)
    {
        var ink = stage.Inks.Ink;
        stage.Stand(at, tall, c =>
        {
            // Zero is the seat, and the feet reach .48 below it. For feet on the floor, above
            // should be .48 of tall: .24 for a height of .5.
            c.Shape($"M-.16,.02C-.2,-.3 -.14,-.56 .02,-.58C.16,-.56 .16,-.3 .14,-.16H.42C.48,-.16 .5,-.1 .5,-.04L.52,.42H.64V.48H.4L.36,.06z", ink);
            c.Oval(.08, -.72, .1, .12, ink);
        }, above, mirrored);
    }
}
