/*
 * Draws the things of a trade straight onto a canvas around the origin, back to front, so that
 * later calls cover earlier ones. Placing and scaling are left to whoever passes the canvas. Book
 * and Ledger share one drawing and differ only in colour. Keys and brushes are drawn upright and
 * then turned, each between a save and a restore, so that one set of coordinates makes a whole
 * fan.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art.PortraitKit;

using static Figure;

/// <summary>Things people hold because of their trade.</summary>
public static class Tools
{
    public static void Book(SKCanvas c) => Bound(c, Red, RedShade);

    public static void Ledger(SKCanvas c) => Bound(c, Pen.Color("#3B5A4A"), Pen.Color("#22372E"));

    /// <summary>
    /// The spine starts at the cover's own corner and has to come second, since it lies on the
    /// cover's left edge.
    /// </summary>
    static void Bound(SKCanvas c, SKColor cover, SKColor spine)
    {
        c.Shape($"M-22,-16l36,-6l6,40l-36,7z", cover);
        c.Shape($"M-22,-16l8,-1l6,41l-8,1z", spine);
        c.Shape($"M-2,-12l14,-2l2,9l-14,3z", Brass);
    }

    /// <summary>A case folder with the ring of a tea glass on it.</summary>
    public static void Folder(SKCanvas c)
    {
        c.Shape($"M-24,-18l18,-3l4,5l24,-4l5,46l-46,6z", Pen.Color("#C9A468"));
        c.Shape($"M-24,-18l8,-1l6,50l-9,1z", Pen.Color("#8F7040"));
        // A square of 20 with a corner radius of 10 is a circle, here centred on 7, 4.
        c.Frame(-3, -6, 20, 20, 10, Pen.Color("#7A4A2C", .75), 2.4);
    }

    public static void PriceList(SKCanvas c)
    {
        c.Shape($"M-17,-26h38v58h-38z", Cream);
        c.Rectangle(-17, -26, 38, 9, Pen.Color("#2F7F78"));
        // Rows step by 8 from y -11. The left bars alternate between 16 and 12 units, while the
        // red ones keep one column at x 9.
        for (var i = 0; i < 5; i++)
        {
            c.Rectangle(-12, -11 + i * 8, 16 - i % 2 * 4, 2.4, CreamShade);
            c.Rectangle(9, -11 + i * 8, 8, 2.4, Red);
        }
    }

    public static void KeyRing(SKCanvas c)
    {
        c.Frame(-10, -24, 22, 22, 11, Steel, 3.4);
        foreach (var (angle, color) in new[] { (28f, Brass), (2f, Steel), (-24f, Brass) })
        {
            c.Save();
            // The pivot lies just inside the foot of the ring. A positive turn swings a hanging
            // key to the left, so 28 is the leftmost.
            c.RotateDegrees(angle, 1, -6);
            c.Oval(1, 4, 6.5, 6.5, color);
            c.Outline($"M1,8v20M1,26h6M1,20h5", color, 3.6);
            c.Restore();
        }
    }

    /// <summary>For the one door in the corridor that he doesn't fill himself.</summary>
    public static void RedKey(SKCanvas c)
    {
        c.Frame(-20, 0, 18, 18, 9, Red, 5.5);
        // The shaft starts about 9.9 units from the ring's centre, within the thick stroke around
        // radius 9, so the two join.
        c.Outline($"M-4,2L21,-23M20,-22l6,6M12,-14l5,5", Red, 5.5);
    }

    /// <summary>Reading glasses, for holding.</summary>
    public static void FoldedGlasses(SKCanvas c)
    {
        // The cast gives the list a type and makes x a double. The lenses leave a gap from -2 to 4
        // for the bridge.
        foreach (var x in (double[])[-22, 4])
        {
            c.RoundRectangle(x, -4, 20, 15, 6, Pen.Color("#FFF3D6", .35));
            c.Frame(x, -4, 20, 15, 6, Pen.Color("#6A2E3E"), 3.4);
        }
        c.Outline($"M-2,1Q1,-2 4,1M-21,-3L14,-9M23,-3L-10,-12", Pen.Color("#6A2E3E"), 3);
    }

    public static void WalkingStick(SKCanvas c)
    {
        c.Outline($"M10,40V2", Pen.Color("#3A2420"), 7);
        c.Outline($"M10,-2V-12q0,-14 -13,-14t-13,13", Steel, 8);
        c.Rectangle(5, 0, 10, 6, Brass);
    }

    /// <summary>An inspector's stamp on its chain.</summary>
    public static void Stamp(SKCanvas c)
    {
        c.Outline($"M4,-24q24,-6 26,20t12,34", Steel, 2.4);
        c.Shape($"M-4,-22q8,-7 15,0q2,9 -3,15v9h-9v-9q-6,-6 -3,-15z", Wood);
        c.RoundRectangle(-15, 2, 36, 12, 2, Pen.Color("#5E3A22"));
        c.Rectangle(-13, 14, 32, 5, Red);
    }

    public static void Stopwatch(SKCanvas c)
    {
        c.RoundRectangle(-3, -26, 9, 9, 2, Steel);
        c.Oval(1, 2, 20, 20, Steel);
        c.Oval(1, 2, 15.5, 15.5, Cream);
        c.Outline($"M1,2V-9M1,2l7,5", Red, 2.6);
    }

    public static void Magnifier(SKCanvas c)
    {
        // The handle begins at the rim, about 17 units from the lens centre, where the frame then
        // covers its end.
        c.Outline($"M8,10L24,30", Wood, 7);
        c.Oval(-2, -4, 17, 17, Pen.Color("#D6EBEA", .55));
        c.Frame(-19, -21, 34, 34, 17, Brass, 4);
        c.Outline($"M-10,-10q4,-6 10,-6", SKColors.White, 2.6);
    }

    public static void Abacus(SKCanvas c)
    {
        c.Frame(-26, -20, 52, 46, 2, Wood, 5);
        for (var row = 0; row < 4; row++)
        {
            c.Outline($"M-24,{-11 + row * 9.5}h48", Steel, 1.6);
            // Beads with a number above the row move 8 to the right: row 0 parts after one bead,
            // row 3 after four. Bead 5 then reaches x 20, still inside the frame at 26.
            for (var bead = 0; bead < 6; bead++)
                c.Oval(-18 + bead * 6 + (bead > row ? 8 : 0), -11 + row * 9.5, 2.8, 4, bead is 2 or 3 ? Ink : Pen.Color("#D98E3F"));
        }
    }

    public static void TwoPhones(SKCanvas c)
    {
        c.Shape($"M-20,-14l19,-6l13,42l-19,6z", Ink);
        c.Shape($"M-17,-11l13,-4l9,28l-13,4z", Pen.Color("#7FC4C0"));
        c.Shape($"M6,-22l19,4l-8,44l-19,-4z", Pen.Color("#5A6670"));
        c.Shape($"M9,-17l12,3l-5,29l-13,-3z", Pen.Color("#F0C25E"));
    }

    public static void Paintbrushes(SKCanvas c)
    {
        foreach (var (angle, tip) in new[] { (-20f, "#E0A43C"), (2f, "#C5583C"), (24f, "#3E7FA8") })
        {
            c.Save();
            // The handles turn about their lower end. They point up, so a positive angle leans
            // right, unlike the hanging keys.
            c.RotateDegrees(angle, 0, 30);
            c.Outline($"M0,30V-14", Wood, 4);
            c.Rectangle(-3.5, -20, 7, 8, Steel);
            c.Shape($"M-4,-20q-2,-10 4,-17q6,7 4,17z", Pen.Color(tip));
            c.Restore();
        }
    }

    public static void Chalk(SKCanvas c)
    {
        c.Shape($"M-14,34Q-18,6 -6,0Q2,-8 10,-4Q22,0 20,34z", Pen.Color("#B97A55"));
        c.Outline($"M-2,4v12M6,2v13", Pen.Color("#7C4A3A"), 2);
        c.Outline($"M2,-2L-8,-24", Cream, 6.5);
    }

    /// <summary>Three fingers have tried the goods.</summary>
    public static void PlasteredHand(SKCanvas c)
    {
        var skin = Pen.Color("#DDA988");
        foreach (var (x, top) in new[] { (-12, -12), (-3, -20), (6, -21), (15, -14) })
            c.Outline($"M{x},{top}V12", skin, 7.6);
        // Covers the lower ends of the fingers, which run on to y 12 beneath it.
        c.Shape($"M-16,6H19V20Q18,34 16,40H-11Q-14,28 -16,20z", skin);
        c.Outline($"M-14,22L-25,6", skin, 7.6);
        // The lines at -7.5, 1.5 and 10.5 lie midway between neighbouring fingers. The plasters
        // below leave out the finger at 6.
        c.Outline($"M-7.5,-4V8M1.5,-8V8M10.5,-6V8", Pen.Color("#9A6A52"), 1.4);
        foreach (var (x, y) in new[] { (-12, -5), (-3, -13), (15, -7) })
            c.RoundRectangle(x - 4.6, y, 9.2, 7, 2, Cream);
    }

    /// <summary>Notes counted with a rubber thimble.</summary>
    public static void Banknotes(SKCanvas c)
    {
        // Each note lies 2 to the right and 7 above the one before and covers part of it; the
        // greens alternate.
        for (var i = 0; i < 4; i++)
            c.Shape($"M{-26 + i * 2},{14 - i * 7}l46,-8l3,21l-46,8z", i % 2 == 0 ? Pen.Color("#8FB58A") : Pen.Color("#5F8A66"));
        c.Oval(2, 0, 6.5, 5.5, Cream);
        c.Shape($"M14,34V10q0,-9 7,-9t7,9V34z", Pen.Color("#D9694A"));
        c.Outline($"M17,9h8M17,14h8M17,19h8", Pen.Color("#8E3A2E"), 1.6);
    }

    /// <summary>What the tide brought: a bottle with a letter in it.</summary>
    public static void BottlePost(SKCanvas c)
    {
        c.Shape($"M-12,30V-2Q-12,-10 -4,-13V-26H8V-13Q16,-10 16,-2V30z", Pen.Color("#5E9A7C", .85));
        // The letter is drawn over the glass and not behind it, so the green doesn't tint it.
        c.RoundRectangle(-6, 0, 15, 26, 3, Cream);
        c.Rectangle(-3, -31, 10, 8, Wood);
        c.Outline($"M12,0v22", SKColors.White.Alpha(.6), 2.2);
    }

    /// <summary>Contracts, keys included.</summary>
    public static void HouseKeys(SKCanvas c)
    {
        c.Shape($"M-20,2L2,-18L24,2V6H18V24H-14V6H-20z", Red);
        c.Rectangle(-3, 9, 10, 15, Brass);
        c.Outline($"M2,-18q2,-12 14,-10", Steel, 2.6);
    }

    public static void GuestBook(SKCanvas c)
    {
        c.Shape($"M-28,-4Q-14,-12 0,-3Q14,-12 29,-5V24Q14,17 0,26Q-14,17 -28,25z", Pen.Color("#5E2A2E"));
        c.Shape($"M-25,-6Q-13,-13 0,-4V21Q-13,13 -25,21z", CreamShade);
        c.Shape($"M26,-7Q13,-13 0,-4V21Q13,13 26,20z", Cream);
        c.Outline($"M6,2q8,-5 15,-3M6,8q8,-5 11,-4", Ink, 1.8);
    }

    public static void StringBag(SKCanvas c)
    {
        // The shopping comes before the net, whose strings have to cross over it.
        c.Oval(-4, 10, 9, 9, Pen.Color("#C5583C"));
        c.Oval(10, 12, 8, 8, Pen.Color("#E0A43C"));
        c.Rectangle(-6, -14, 15, 17, Red);
        c.Outline($"M-18,0L2,-32L22,0Q24,28 2,28Q-20,28 -18,0M-18,0L14,26M-12,-9L21,18M22,0L-10,26M16,-9L-18,18", Cream, 1.8);
    }
}
