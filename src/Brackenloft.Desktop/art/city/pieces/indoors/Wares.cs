/*
 * Draws small goods, one per call, for a row in which the caller moves along between calls. A ware
 * stands with its foot at y 0, grows upward into negative y and starts near x 0; the number
 * returned is the room it takes sideways, gap included. Size, colour and kind come from the
 * caller's Random, so the same seed and the same order of calls give the same row again, and an
 * extra roll in one ware changes those after it. Colours chosen through Pick are adapted by
 * Inks.Indoors.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What can stand on a shelf.</summary>
public static class Wares
{
    public static double Bottle(SKCanvas c, Random random, Inks inks)
    {
        var glass = Pick(random, inks, "#2F6F5C", "#7C3F2A", "#E0A43C", "#2A3A58", "#E9DDC0");
        // Between .42 and .68 for the body; the neck takes the whole to 1.35 times that, at most
        // about .92.
        var tall = .42 + random.NextDouble() * .26;
        c.RoundRectangle(0, -tall, .16, tall, .03, glass);
        // The neck starts at .95 of the body's height, so it sinks into the shoulder and leaves no
        // seam.
        c.Rectangle(.05, -tall * 1.35, .06, tall * .4, glass);
        c.Rectangle(.025, -tall * .9, .028, tall * .7, SKColors.White.Alpha(.35));
        if (random.Next(2) == 0) c.Rectangle(0, -tall * .55, .16, tall * .25, Inks.Paper.Alpha(.8));
        return .22;
    }

    public static double Book(SKCanvas c, Random random, Inks inks)
    {
        var cover = Pick(random, inks, "#2F6F69", "#8A4A3A", "#C98A2B", "#2A3A58", "#D8CDB0", "#5B4270", "#6E7F5A");
        // Rolled before the choice of a pile below, which uses neither these sizes nor the cover.
        // Moving them behind that choice would change the later rolls of the same seed.
        var (thick, tall) = (.08 + random.NextDouble() * .09, .62 + random.NextDouble() * .26);
        if (random.Next(14) == 0)
        {
            // One time in fourteen three books lie flat. Steps of .13 under books of .12 leave a
            // line of .01 between them, and each is pushed .03 further right, so the last ends at
            // .06 + .55 = .61, within the .66 returned.
            for (var i = 0; i < 3; i++) c.Rectangle(i * .03, -.13 * (i + 1), .55, .12, Pick(random, inks, "#2F6F69", "#C98A2B", "#D8CDB0"));
            return .66;
        }
        c.At(0, 0, 1, book =>
        {
            book.Rectangle(0, -tall, thick, tall, cover);
            book.Rectangle(0, -tall * .86, thick, .05, inks.Shine.Alpha(.55));
            // One book in nine leans by 7 degrees. The turn is applied to the whole book, which is
            // why its bands are drawn inside the same callback as the cover.
            book.Rectangle(0, -tall * .2, thick, .03, inks.Shine.Alpha(.4));
        }, turn: random.Next(9) == 0 ? 7 : 0);
        // Books stand almost touching; one in sixteen leaves a hole of .2 behind it. The lean is
        // not counted in this width.
        return thick + .012 + (random.Next(16) == 0 ? .2 : 0);
    }

    /// <summary>Grey binders of an office, a label on each back.</summary>
    public static double Folder(SKCanvas c, Random random, Inks inks)
    {
        c.Rectangle(0, -.8, .2, .8, Pick(random, inks, "#55626B", "#3F5F6E", "#857868", "#2F6F69", "#A98A55"));
        c.Rectangle(.04, -.66, .12, .24, Inks.Paper);
        c.Oval(.1, -.16, .04, .04, inks.Ink);
        // The binder is .2 wide, so .22 sets the next one close, while one in eight leaves a gap
        // of .3.
        return random.Next(8) == 0 ? .5 : .22;
    }

    /// <summary>Board games: flat boxes in piles, tall ones on their side, now and then a pawn.</summary>
    public static double GameBox(SKCanvas c, Random random, Inks inks)
    {
        string[] covers = ["#2F6F69", "#C98A2B", "#3E5C8C", "#D8CDB0", "#6A4A7A", "#7F9A5A", "#C07A50"];
        // One time in three a single box stands upright; otherwise a pile is laid, which takes
        // about three times the width.
        if (random.Next(3) == 0)
        {
            var cover = Pick(random, inks, covers);
            c.Rectangle(0, -.7, .2, .7, cover);
            c.Oval(.1, -.5, .055, .055, Inks.Paper);
            c.Rectangle(.05, -.32, .1, .2, Mix(cover, inks.Ink, .4));
            return .22;
        }
        // Two to five boxes. At .155 a layer the highest pile reaches .775, so a larger count
        // would soon rise above one unit.
        var pile = 2 + random.Next(4);
        for (var i = 0; i < pile; i++)
        {
            var (inset, cover) = (random.NextDouble() * .06, Pick(random, inks, covers));
            // The inset moves only the left edge: the width shrinks by the same amount, so the
            // boxes line up at .62 on the right and .68 is enough for any pile.
            c.Rectangle(inset, -.155 * (i + 1), .62 - inset, .145, cover);
            c.Rectangle(inset + .07, -.155 * (i + 1) + .045, .2, .05, Inks.Paper.Alpha(.8));
        }
        return .68;
    }

    /// <summary>What an odd little shop sells: jars with something in them, masks, globes, a top hat, candles.</summary>
    public static double Curio(SKCanvas c, Random random, Inks inks)
    {
        // Colour first, then kind: a curio costs two rolls whichever case is drawn, so changing
        // the drawing of one case leaves the wares after it alone.
        var color = Pick(random, inks, "#3F9A8C", "#E0A43C", "#A0604A", "#8A6AA8", "#E9DDC0", "#4A78A0");
        var shade = Mix(color, inks.Ink, .45);
        switch (random.Next(6))
        {
            case 0:
                c.RoundRectangle(0, -.62, .38, .62, .08, color.Alpha(.55));
                c.Rectangle(.03, -.7, .32, .1, shade);
                c.Oval(.19, -.28, .1, .13, Inks.Paper);
                c.Oval(.19, -.28, .04, .05, inks.Ink);
                return .5;
            case 1:
                c.Shape($"M0,-.72h.46c.04,.4 -.08,.66 -.23,.72c-.15,-.06 -.27,-.32 -.23,-.72z", color);
                // The right half is laid over the full face in the darker tone. The eye on that
                // side is therefore light and the other one dark, so that both stand out.
                c.Shape($"M.23,-.72h.23c.04,.4 -.08,.66 -.23,.72z", shade);
                c.Oval(.13, -.46, .05, .035, inks.Ink);
                c.Oval(.33, -.46, .05, .035, inks.Shine);
                c.Shape($"M.13,-.22q.1,.09 .2,0z", inks.Ink);
                return .58;
            case 2:
                c.Rectangle(.13, -.1, .2, .1, inks.Ink);
                c.Oval(.23, -.36, .23, .25, color);
                c.Shape($"M.1,-.5q.15,-.05 .2,.1t-.1,.2q-.14,-.1 -.1,-.3z", shade);
                c.Outline($"M.02,-.58A.3,.31 0 0 0 .4,-.12", inks.Shine.Alpha(.7), .025);
                return .6;
            case 3:
                c.Rectangle(0, -.07, .52, .07, inks.Ink);
                c.Rectangle(.1, -.5, .32, .45, inks.Ink);
                c.Rectangle(.1, -.2, .32, .08, color);
                return .62;
            case 4:
                c.Rectangle(.04, -.44, .1, .44, Inks.Paper);
                c.Shape($"M.09,-.64q.07,.1 0,.2q-.07,-.1 0,-.2z", inks.Lamp);
                c.Glow(.09, -.54, .4, .4, inks.Lamp, .7);
                // The width counts the candle, which ends at .14, and a gap, but not the glow
                // around it.
                return .26;
            default:
                c.Shape($"M.1,0C-.06,-.2 .02,-.42 .12,-.48v-.2h.14v.2C.36,-.42 .44,-.2 .28,0z", color);
                c.Oval(.19, -.22, .07, .08, inks.Shine.Alpha(.6));
                return .48;
        }
    }

    /// <summary>What people part with for a while. A ticket hangs on everything.</summary>
    public static double Pledge(SKCanvas c, Random random, Inks inks)
    {
        var color = Pick(random, inks, "#D9963A", "#A8553E", "#3F8A96", "#D3C4A0", "#7A5A8A");
        var shade = Mix(color, inks.Ink, .45);
        // Every case must set this to the width of its drawing, because the ticket is placed by it
        // and the return value is built on it.
        double wide;
        switch (random.Next(5))
        {
            case 0:
                wide = .78;
                c.Shape($"M.2,0h.38l-.08,-.14h-.22zM.26,-.14C.04,-.3 .04,-.64 .2,-.72h.38C.74,-.64 .74,-.3 .52,-.14z", color);
                c.Outline($"M.1,-.52q-.1,-.1 .04,-.2M.68,-.52q.1,-.1 -.04,-.2", shade, .04);
                c.Shape($"M.24,-.74h.3l-.08,-.12h-.14z", shade);
                c.Oval(.39, -.2, .05, .05, shade);
                break;
            case 1:
                wide = 1.16;
                c.Oval(.26, -.25, .26, .25, color);
                c.Oval(.56, -.25, .2, .19, color);
                c.Oval(.42, -.25, .08, .08, inks.Ink);
                c.Rectangle(.6, -.28, .46, .06, shade);
                c.Rectangle(1.02, -.31, .12, .12, shade);
                break;
            case 2:
                wide = 1.04;
                foreach (var x in (double[])[0, .76]) c.Rectangle(x, -.66, .28, .66, color);
                // Folds of .12 start at .28, .40, .52 and .64 and so fill the space up to the
                // right end at .76. The limit of .7 lies between two steps, where rounding cannot
                // add a fifth.
                for (var x = .28; x < .7; x += .12) c.Shape($"M{x},-.62l.06,.05l.06,-.05v.58l-.06,-.05l-.06,.05z", shade);
                for (var y = -.58; y < -.1; y += .13) c.Rectangle(.07, y, .14, .06, Inks.Paper);
                break;
            case 3:
                wide = 1;
                c.RoundRectangle(0, -.6, wide, .6, .08, color);
                c.Oval(.3, -.29, .2, .2, shade);
                for (var y = -.48; y < -.3; y += .09) c.Rectangle(.6, y, .3, .04, Inks.Paper);
                c.Line(.84, -.6, 1, -.92, inks.Ink, .03);
                break;
            default:
                wide = .74;
                c.Shape($"M.04,0v-.82h.3v.46l.36,.14v.22z", color);
                c.Rectangle(.04, -.07, .66, .07, shade);
                c.Rectangle(.04, -.82, .3, .08, shade);
                break;
        }
        // The ticket hangs at a share of the width but keeps its own size. With a width of 1 the
        // string runs from .62 to .70 and the card covers .6 to .8, overlapping the string's end
        // by .01. It comes last so that it lies on top of the ware.
        c.Line(wide * .62, -.46, wide * .7, -.26, Inks.Paper, .02);
        c.Rectangle(wide * .6, -.27, .2, .13, Inks.Paper);
        return wide + .1;
    }

    /// <summary>
    /// Takes exactly one roll, whatever the number of colours. The list must not be empty, or the
    /// index fails.
    /// </summary>
    static SKColor Pick(Random random, Inks inks, params string[] colors) => inks.Indoors(Color(colors[random.Next(colors.Length)]));
}
