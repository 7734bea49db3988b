/*
 * Draws small things to hold straight onto a canvas, each public method having the shape that Held
 * asks for. No place or size is passed in, so the canvas has to be moved and scaled beforehand.
 * Within a method the calls run from back to front, often body, darker left strip, details;
 * swapping them would hide parts. The methods don't call each other and share only the steam
 * colour.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art.PortraitKit;

using static Figure;

/// <summary>A thing in the hand. It is drawn around the origin, about 40 units wide.</summary>
public delegate void Held(SKCanvas canvas);

/// <summary>Things for eating, drinking and passing the time.</summary>
public static class Props
{
    static readonly SKColor Steam = Pen.Color("#FFF3D6", .75);

    public static void Cup(SKCanvas c)
    {
        c.Shape($"M-16,-8h34l-4,34q-13,5 -26,0z", Cream);
        c.Shape($"M-16,-8h12l1,36l-9,-2z", CreamShade);
        c.Outline($"M17,-3q14,2 8,14q-4,5 -10,5", Cream, 4);
        // Fits the rim: the body runs from x -16 to 18 at y -8, so the middle is 1 and the radius
        // 17.
        c.Oval(1, -8, 17, 4, Pen.Color("#5A3424"));
        c.Outline($"M-4,-18q-6,-8 0,-15t0,-14M8,-17q-5,-7 0,-13", Steam, 2.4);
    }

    public static void PaperCup(SKCanvas c)
    {
        c.Shape($"M-13,-18h28l-4,44h-20z", Cream);
        c.Shape($"M-13,-18h9l1,44h-6z", CreamShade);
        c.Shape($"M-11.5,-4h25l-2,17h-21z", Pen.Color("#7A4A2C"));
        c.Shape($"M-15,-24h32l1,7h-34z", Pen.Color("#3A2A28"));
    }

    public static void Glass(SKCanvas c)
    {
        c.Shape($"M-14,-20h30l-4,44h-22z", Pen.Color("#DDEBEA", .5));
        // Starts 16 units below the rim and ends one above the base at 24, so bare glass shows
        // around the drink.
        c.Shape($"M-13,-4h28l-3,27h-22z", Pen.Color("#C9822F"));
        c.Outline($"M9,-16l-2,34", SKColors.White.Alpha(.7), 2.4);
    }

    public static void Thermos(SKCanvas c)
    {
        c.RoundRectangle(-12, -24, 26, 54, 4, Red);
        c.Rectangle(-12, -18, 8, 48, RedShade);
        c.RoundRectangle(-9, -36, 20, 15, 3, Steel);
        c.Rectangle(-12, -4, 26, 5, Cream);
    }

    public static void Seeds(SKCanvas c)
    {
        c.Shape($"M-14,-16l30,-4l4,36l-36,4z", Pen.Color("#E5DBC2"));
        c.Shape($"M-14,-16l30,-4l1,9l-32,4z", Pen.Color("#BFB397"));
        // Seven seeds step right by 4 while the height cycles through -18, -21 and -24; number 5
        // lands at x 11, y -24.
        for (var i = 0; i < 7; i++)
            c.Oval(-9 + i * 4, -18 - i % 3 * 3, 2.2, 3.4, Ink);
    }

    /// <summary>A bun that is really a stress ball.</summary>
    public static void SqueezeBun(SKCanvas c)
    {
        c.Shape($"M-20,2C-20,-24 22,-24 22,2z", Pen.Color("#D98E3F"));
        c.RoundRectangle(-21, 2, 44, 6, 3, Pen.Color("#6FA050"));
        c.RoundRectangle(-20, 8, 42, 11, 5, Pen.Color("#B56C2B"));
        foreach (var (x, y) in new[] { (-8, -9), (2, -13), (11, -7), (1, -5) })
            c.Oval(x, y, 2.4, 1.6, Cream);
    }

    public static void WarmBuns(SKCanvas c)
    {
        // The buns come before the tin, which covers them from y -4 down; drawn later they would
        // lie in front of it.
        foreach (var x in new[] { -13, 2, 17 })
            c.Oval(x, -7, 10, 9, Pen.Color("#D9913F"));
        c.Shape($"M-26,-4h56l-5,24h-46z", Steel);
        c.Shape($"M-26,-4h16l3,24h-14z", Pen.Color("#7F8B90"));
        c.Outline($"M-8,-21q-5,-7 0,-13M8,-21q-5,-7 0,-13", Steam, 2.4);
    }

    public static void Pie(SKCanvas c)
    {
        c.Shape($"M-22,8Q-20,-16 2,-16Q22,-16 24,8Q2,16 -22,8z", Pen.Color("#D9913F"));
        c.Outline($"M-11,-2l6,-8M-1,-2l5,-9M9,0l5,-8", Pen.Color("#8A4E22"), 2.6);
        c.Shape($"M24,8q-9,-2 -8,-9q-7,-2 -4,-10q11,4 12,19z", Pen.Color("#F2D9A0"));
    }

    public static void Knitting(SKCanvas c)
    {
        // Both needles end below y -4, where the knitting begins, so it has to come after them to
        // hide the ends.
        c.Outline($"M-24,-26L12,6M26,-28L-8,8", Steel, 3);
        c.Shape($"M-18,-4h38l3,32h-42z", Red);
        for (var i = 0; i < 4; i++)
            c.Outline($"M-17,{2 + i * 6}l5,4l5,-4l5,4l5,-4l5,4l5,-4l5,4", Pen.Color("#D9775C"), 1.8);
    }

    public static void ChessSet(SKCanvas c)
    {
        c.RoundRectangle(-26, 0, 54, 32, 2, Wood);
        // Eight columns by three rows. Adding the row number shifts the colours: square 8 gives 9,
        // so row 1 starts dark under the light square 0.
        for (var i = 0; i < 24; i++)
            c.Rectangle(-23 + i % 8 * 6, 3 + i / 8 * 6, 6, 6, (i + i / 8) % 2 == 0 ? Cream : Pen.Color("#4A2E20"));
        c.Shape($"M-9,0q1,-9 -2,-13q8,-11 14,-4q4,8 0,17z", Cream);
        c.Oval(15, -14, 4.5, 4.5, Ink);
        c.Shape($"M12,-11h6l4,9h-13z", Ink);
    }

    public static void Cards(SKCanvas c)
    {
        for (var i = 0; i < 3; i++)
        {
            // Turns of -24, -2 and 20 degrees share a pivot ten units below the cards; without the
            // restore they would add up.
            c.Save();
            c.RotateDegrees(-24 + i * 22, 0, 26);
            c.RoundRectangle(-11, -22, 24, 38, 3, i == 2 ? Cream : CreamShade);
            c.Shape($"M1,-13l6,8l-6,8l-6,-8z", i == 1 ? Ink : Red);
            c.Restore();
        }
    }

    /// <summary>A taped fist with the thumb outside.</summary>
    public static void TapedFist(SKCanvas c)
    {
        c.Shape($"M-18,-12Q-17,-22 -8,-21Q18,-26 22,-12L20,10L17,34H-13L-14,10z", Cream);
        c.Shape($"M-18,-12Q-17,-22 -8,-21L-6,34H-13L-14,10z", CreamShade);
        c.Outline($"M-5,-21v13M4,-22v14M13,-21v13M-14,12L19,5M-13,21L18,14", Pen.Color("#8E877A"), 2);
        c.Shape($"M-12,-6q16,-5 24,0q2,8 -5,8q-10,-2 -19,1z", Pen.Color("#E0A27C"));
    }

    public static void RollingPin(SKCanvas c)
    {
        c.Outline($"M-28,24L30,-26", Wood, 6);
        // The wide stroke covers the middle of the thin one, whose free ends become the handles.
        c.Outline($"M-16,13.5L18,-15.5", Pen.Color("#D9A866"), 17);
        c.Outline($"M-12,4L12,-17", Pen.Color("#F0CE96"), 3);
    }

    public static void Ladle(SKCanvas c)
    {
        c.Outline($"M4,30L6,-10", Steel, 5);
        c.Oval(6, -18, 14, 12, Steel);
        c.Oval(7, -20, 10, 7, Pen.Color("#7F8B90"));
    }
}
