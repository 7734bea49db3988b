/*
 * Holds small silhouettes behind one delegate type, so a caller can pick from the list and paint
 * without knowing which it got. Each is built upward from y = 0, in negative y, and the caller
 * sets place, size and colour.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>What shops put into their windows: one ink each, standing on the origin.</summary>
public static class Displays
{
    public static readonly IReadOnlyList<Action<SKCanvas, SKColor>> All = [Dress, Boot, Cake, Bear, Hat, Teapot];

    static void Dress(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.1,-.56h.05q.05,.07 .1,0h.05l-.02,.2l.16,.3h-.48l.16,-.3z", color);
        // The skirt ends at -.56 + .2 + .3 = -.06; this post starts inside it and carries it down
        // to the ground.
        c.Rectangle(-.01, -.1, .02, .1, color);
    }

    static void Boot(SKCanvas c, SKColor color) => c.Shape($"M-.12,-.46h.2v.26l.2,.08v.12h-.4z", color);

    static void Cake(SKCanvas c, SKColor color)
    {
        c.Rectangle(-.24, -.18, .48, .12, color);
        c.Rectangle(-.16, -.32, .32, .12, color);
        c.Oval(0, -.38, .05, .05, color);
        c.Rectangle(-.03, -.06, .06, .06, color);
    }

    static void Bear(SKCanvas c, SKColor color)
    {
        c.Oval(0, -.15, .15, .16, color);
        c.Oval(0, -.38, .11, .1, color);
        // Ears and feet mirror around x = 0, so one pass per side keeps the two halves equal.
        foreach (var side in (int[])[-1, 1])
        {
            c.Oval(side * .09, -.47, .045, .045, color);
            c.Oval(side * .15, -.05, .07, .05, color);
        }
    }

    static void Hat(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.28,-.26h.56v.05h-.56z", color);
        c.Shape($"M-.15,-.27l.03,-.2h.24l.03,.2z", color);
        // Starts at the underside of the brim, -.26 + .05 = -.21, so the hat does not float.
        c.Rectangle(-.02, -.21, .04, .21, color);
    }

    static void Teapot(SKCanvas c, SKColor color)
    {
        c.Oval(0, -.17, .17, .15, color);
        c.Oval(0, -.35, .04, .04, color);
        c.Outline($"M.14,-.12L.28,-.28", color, .05);
        c.Outline($"M-.15,-.25c-.16,-.02 -.14,.16 0,.16", color, .035);
    }
}
