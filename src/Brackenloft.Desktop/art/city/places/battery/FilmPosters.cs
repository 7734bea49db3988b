/*
 * Offers four film posters as drawing delegates in one list, so a caller can pick one by index.
 * Each method first fills the same frame, x from -.3 to .3 and y from -1 to 0, and then layers its
 * picture on top, so the order of calls inside a method decides what covers what. They keep no
 * state between calls.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What is on: drawn in a frame .6 wide and one high, its foot at the origin.</summary>
public static class FilmPosters
{
    public static readonly IReadOnlyList<Action<SKCanvas, Inks>> All = [Voyage, Rocket, Keyhole, Duel];

    static void Voyage(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.3, -1, .6, 1, inks.Indoors(Color("#E8A25A")));
        c.Oval(.02, -.58, .21, .21, inks.Indoors(Color("#F8E4B8")));
        c.Shape($"M-.2,-.32H.2L.13,-.2H-.13zM-.01,-.34V-.82L.17,-.38zM-.03,-.34V-.74L-.16,-.38z", inks.Ink);
        // Four waves of .15 span the .6 frame exactly. Each t mirrors the control point before it,
        // so crest and trough alternate.
        c.Shape($"M-.3,-.22q.075,-.07 .15,0t.15,0t.15,0t.15,0V0H-.3z", inks.Indoors(Inks.Copper));
    }

    static void Rocket(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.3, -1, .6, 1, inks.Indoors(Color("#2F6F8A")));
        // The disc reaches x .58 and y .14, past the frame, so a hard edge there depends on
        // clipping by the caller.
        c.Oval(.24, -.2, .34, .34, inks.Indoors(Color("#E6DCC4")));
        c.Shape($"M-.07,-.88C.06,-.7 .05,-.5 .02,-.36H-.16C-.19,-.5 -.2,-.7 -.07,-.88z", Inks.Red);
        c.Oval(-.07, -.62, .045, .045, Inks.Paper);
        c.Shape($"M-.14,-.34H0L-.07,-.08z", Inks.Ochre);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.22, -.88), (.16, -.8), (.22, -.62), (-.23, -.3)]) c.Oval(x, y, .015, .015, Inks.Paper);
    }

    static void Keyhole(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.3, -1, .6, 1, inks.Indoors(Color("#D8CDB0")));
        c.Oval(0, -.62, .2, .2, inks.Ink);
        c.Shape($"M-.08,-.5H.08L.16,-.1H-.16z", inks.Ink);
        c.Shape($"M-.15,-.62Q0,-.76 .15,-.62Q0,-.48 -.15,-.62z", inks.Indoors(Inks.Paper));
        c.Oval(0, -.62, .05, .06, inks.Indoors(Color("#3F8A6A")));
    }

    static void Duel(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.3, -1, .6, 1, inks.Indoors(Color("#6E9A7A")));
        c.Shape($"M-.3,-1H.3L-.3,0z", inks.Indoors(Color("#E9C9A0")));
        foreach (var side in (int[])[-1, 1])
        {
            c.At(side * .16, -.08, .62, body => body.Bust(0, 0, .4, inks.Ink));
            // The steps back, .05 + .12 + .05, undo the .22 of the brim, so the hat closes and
            // stays centred on side * .16.
            c.Shape($"M{side * .16 - .11},-.31h.22v-.03h-.05v-.08h-.12v.08h-.05z", inks.Ink);
        }
        c.Line(-.2, -.9, .2, -.52, inks.Ink, .03);
        c.Line(.2, -.9, -.2, -.52, inks.Ink, .03);
    }
}
