/*
 * Paints one of six picture posters. Advert is the way in: it limits drawing to the box, maps a
 * scene of 200 units onto the square in its middle, picks the scene by venue name and adds grain
 * when the scene is done. Scenes are painted back to front: backdrop, main object, then shading
 * and details. The main object is a local function that is handed to HardShadow and then called
 * itself, so a change to its outline reaches both. Waves draws the layered seas of two scenes.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>
/// The pictures with which the city's venues advertise. Each is drawn on a square of 200 x 200 in the middle of the box;
/// its sky and ground run on to the edges, so that it fits any frame.
/// </summary>
public static partial class Posters
{
    static readonly SKColor Night = Pen.Color("#14304A"), Teal = Pen.Color("#2F7F78"), Brick = Pen.Color("#A84A36"), Wood = Pen.Color("#B0693A");

    /// <summary>Farther than any frame reaches.</summary>
    const double Far = 2000;

    /// <param name="venue">As the game's adverts name it: bosun, burger, hostel, beer, pizza or herm (the palace museum).</param>
    public static void Advert(SKCanvas canvas, SKRect box, string venue)
    {
        var square = Pen.Square(box);
        canvas.Save();
        // The clip is set while coordinates are still those of the box. Clear and the oversized
        // grounds obey it, so they fill the box and leave the rest of the canvas alone.
        canvas.ClipRect(box);
        // Moving before scaling keeps the offset unscaled: in a square 300 wide the factor is 1.5,
        // and scene point (100, 66) lands 150 right of and 99 below the square's corner.
        canvas.Translate(square.Left, square.Top);
        canvas.Scale(square.Width / 200);
        Action<SKCanvas> draw = venue switch
        {
            "bosun" => MugAtSea,
            "burger" => BurgerIsland,
            "hostel" => LittleHouse,
            "beer" => RainOfBeer,
            "pizza" => SliceInTheRain,
            "herm" => CatInTheMuseum,
            _ => throw new ArgumentOutOfRangeException(nameof(venue), venue, "No poster has been printed for this venue."),
        };
        draw(canvas);
        canvas.Restore();
        // After Restore the units are the box's again, so the grain covers the margins beside the
        // square too.
        canvas.Grain(box.Left, box.Top, box.Width, box.Height, .4);
    }

    /// <summary>The Bosun bar: a ship sails on the foam of a mug.</summary>
    static void MugAtSea(SKCanvas canvas)
    {
        canvas.Clear(Night);
        canvas.Oval(118, 66, 58, 58, Ochre);
        Waves(canvas, 150, Pen.Color("#1F5C68"));
        // The handle goes first: its ends lie inside the mug's right edge, and the body covers the
        // joints.
        void Mug()
        {
            canvas.Outline($"M136,98h16q16,0 16,18v18q0,18 -16,18h-16", Cream, 11);
            canvas.Shape($"M54,76h86l-5,108q0,6 -6,6h-64q-6,0 -6,-6z", Pen.Color("#D98A2E"));
        }
        HardShadow(canvas, 4, Mug);
        Mug();
        canvas.Shape($"M104,76h36l-5,108q0,6 -6,6h-30z", Pen.Color("#B86A22"));
        // The ring stops 0.1 short of its start because an SVG arc that ends where it begins draws
        // nothing.
        canvas.Outline($"M97,104v54M97,104a6,6 0 1,0 -0.1,0M84,118h26M72,138q2,22 25,22q23,0 25,-22M72,138l-4,7M72,138l7,5M122,138l4,7M122,138l-7,5", Ink, 5);
        canvas.Shape($"M46,84q-6,-16 10,-20q4,-12 18,-8q12,-8 24,0q14,-8 24,2q18,-2 22,12q8,12 -4,18q-2,14 -10,8q-4,-10 -12,-6q-10,8 -20,0q-8,18 -16,4q-10,-8 -18,0q-12,4 -18,-10z", Cream);
        canvas.Shape($"M66,48h62l-10,16q-20,6 -42,0z", Ink);
        canvas.Line(94, 50, 94, 8, Ink, 2.5);
        canvas.Shape($"M91,12v32h-24q18,-10 24,-32z", Cream);
        canvas.Shape($"M97,10q8,22 27,34h-27z", Brick);
        // The near sea comes last and hides the mug's foot, which reaches down to y 190.
        Waves(canvas, 176, Teal);
    }

    /// <summary>Burgerholm: an island that can be eaten.</summary>
    static void BurgerIsland(SKCanvas canvas)
    {
        Rays(canvas, Pen.Box(100 - Far, 100 - Far, 2 * Far, 2 * Far), Pen.Color("#E0A43C"), Pen.Color("#EBBB62"));
        canvas.Oval(100, 74, 62, 62, Cream);
        Waves(canvas, 140, Teal);
        canvas.Line(100, 50, 100, 14, Ink, 2.5);
        canvas.Shape($"M101,14h28l-7,8l7,8h-28z", Brick);
        canvas.Shape($"M74,34l9,16h-4l9,16h-28l9,-16h-4z", Pen.Color("#1F5C58"));
        void Bun() => canvas.Shape($"M28,104q2,-50 72,-50q70,0 72,50q0,4 -4,4h-136q-4,0 -4,-4z", Wood);
        HardShadow(canvas, 4, Bun);
        Bun();
        canvas.Shape($"M112,54q58,4 60,50q0,4 -4,4h-40q8,-30 -16,-54z", Pen.Color("#8F4E2C"));
        foreach (var (x, y) in new[] { (58, 80), (76, 70), (88, 86), (108, 68), (120, 84), (142, 78), (48, 94) })
            canvas.Oval(x, y, 3.6, 2.2, Cream);
        canvas.Shape($"M24,108h152q6,6 -2,10q-8,8 -16,0q-9,10 -18,1q-9,9 -18,0q-9,10 -18,0q-9,9 -18,0q-9,10 -18,0q-9,9 -18,-1q-8,8 -17,0q-16,-4 -13,-10z", Pen.Color("#5E9A52"));
        canvas.RoundRectangle(28, 120, 144, 18, 8, Pen.Color("#4A2C28"));
        // The cheese follows the patty, though it starts higher, so that its tips hang over the
        // meat down to y 136.
        canvas.Shape($"M30,118h140l-14,4l-14,14l-14,-14h-34l-12,10l-12,-10h-24z", Pen.Color("#FFD05C"));
        canvas.Shape($"M30,138h140v14q0,18 -18,18h-104q-18,0 -18,-18z", Wood);
        canvas.Outline($"M16,50q6,-6 10,0q4,-6 10,0M160,34q5,-5 9,0q4,-5 9,0M176,56q4,-4 7,0q3,-4 7,0", Ink, 2.4);
        Waves(canvas, 156, Pen.Color("#246A6C"));
        Waves(canvas, 176, Night);
    }

    /// <summary>Hostel Teremok: a wooden house where nobody is too big to fit in.</summary>
    static void LittleHouse(SKCanvas canvas)
    {
        canvas.Clear(Pen.Color("#3B2F55"));
        canvas.Oval(146, 46, 26, 26, Cream);
        // A disc in the colour of the sky, shifted up and left, leaves a crescent of the moon. It
        // must keep the colour given to Clear.
        canvas.Oval(136, 40, 24, 24, Pen.Color("#3B2F55"));
        // The stars at x -30 and 230 lie outside the square and show only in wider frames.
        foreach (var (x, y) in new[] { (22, 30), (50, 14), (84, 26), (112, 10), (182, 84), (16, 84), (178, 18), (-30, 50), (230, 40) })
            canvas.Shape($"M{x},{y - 4}l1.2,2.8l2.8,1.2l-2.8,1.2l-1.2,2.8l-1.2,-2.8l-2.8,-1.2l2.8,-1.2z", Cream);
        // The path climbs 1824 from y 2000 to y 176. The control point is 30 higher and the curve
        // reaches half of that, so the ground behind the house stands near y 161.
        canvas.Shape($"M{-Far},{Far}v{-Far + 176}q{Far},-30 {2 * Far + 200},0v{Far}z", Pen.Color("#1F5C58"));

        void House()
        {
            canvas.Rectangle(44, 112, 112, 68, Wood);
            canvas.Rectangle(66, 66, 68, 50, Wood);
            canvas.Shape($"M100,22l46,46h-92z", Brick);
            canvas.Shape($"M40,120l24,-22h72l24,22z", Brick);
        }
        HardShadow(canvas, 4, House);
        House();
        canvas.Shape($"M100,22l46,46h-32z", Pen.Color("#7C2F2A"));
        canvas.Rectangle(134, 112, 22, 68, Pen.Color("#8F4E2C"));
        for (var y = 128; y < 180; y += 9) canvas.Line(44, y, 156, y, Pen.Color("#7A4426"), 1.6);
        for (var y = 76; y < 98; y += 9) canvas.Line(66, y, 134, y, Pen.Color("#7A4426"), 1.6);
        canvas.Outline($"M52,70l48,-48l48,48M38,121l25,-23M162,121l-25,-23", Cream, 4);
        // Fourteen teeth of 8 units, starting at x 44 to 148, fill the wall's 112 exactly.
        for (var x = 44; x < 156; x += 8) canvas.Shape($"M{x},120h8l-4,7z", Cream);
        canvas.Oval(100, 52, 6, 6, Ochre);

        Window(82, 70, 36, 26, $"M88,96q0,-9 6,-11l-1,-14q4,0 5,11h4q1,-11 5,-11l-1,14q6,2 6,11z");
        Window(54, 134, 28, 28, $"M58,162q0,-13 5,-14q-3,-6 2,-6q6,-2 9,1q5,0 2,5q4,2 3,14z");
        Window(118, 134, 28, 28, $"M122,162q1,-9 5,-10q-3,-5 1,-6l-1,-5h10l-1,5q4,1 1,6q4,1 5,10z");
        canvas.Shape($"M90,180v-34q10,-14 20,0v34z", Ink);
        canvas.Oval(106, 164, 1.8, 1.8, Ochre);
        canvas.Shape($"M92,180h16l22,{Far}h-60z", Pen.Color("#C9A36A"));

        // The guest's path is in scene coordinates, not relative to the window, and starts on the
        // sill at y + height: 96 for the window at y 70 with height 26. Moving a window means
        // moving its guest as well.
        void Window(double x, double y, double width, double height, FormattableString guest)
        {
            canvas.Rectangle(x - 3, y - 3, width + 6, height + 6, Cream);
            canvas.Rectangle(x, y, width, height, Pen.Color("#FFC866"));
            canvas.Shape(guest, Ink);
        }
    }

    /// <summary>The Foam bar: even the weather pours.</summary>
    static void RainOfBeer(SKCanvas canvas)
    {
        canvas.Clear(Brick);
        canvas.Oval(100, 100, 88, 88, Pen.Color("#C2603F"));
        // The streaks end at y 116, 121 and 126 in turn. Cloud, glass and foam are painted later
        // and cover both ends.
        for (var i = 0; i < 9; i++)
            canvas.Line(72 + i * 8, 66, 64 + i * 8, 116 + i % 3 * 5, Pen.Color("#FFC866"), 3.4);
        void Cloud() => canvas.Shape($"M34,72q-20,-2 -16,-20q4,-14 20,-12q2,-22 24,-22q10,-16 30,-12q18,-6 28,10q20,-2 24,16q22,0 22,20q0,20 -22,20z", Cream);
        HardShadow(canvas, 4, Cloud);
        Cloud();
        canvas.Shape($"M34,72q-14,-2 -16,-12q30,10 70,2q40,8 78,-10q0,20 -22,20z", Pen.Color("#D9CDB0"));

        canvas.Rectangle(-Far, 182, 2 * Far + 200, Far, Ink);
        void Glass() => canvas.Shape($"M60,114h80l-8,70q0,4 -5,4h-54q-5,0 -5,-4z", Cream);
        HardShadow(canvas, 4, Glass);
        Glass();
        canvas.Shape($"M65,124h70l-8,58h-54z", Pen.Color("#E9A53C"));
        canvas.Shape($"M110,124h25l-8,58h-22z", Pen.Color("#C97F26"));
        canvas.Shape($"M56,120q-4,-14 10,-15q6,-8 15,-3q8,-7 18,0q9,-7 18,0q10,-4 14,4q12,1 11,11q-1,9 -12,6q-6,8 -14,0q-8,9 -17,1q-8,7 -16,-1q-8,7 -15,-1q-10,4 -13,-3z", Cream);
        foreach (var (x, y, radius) in new[] { (84, 140, 2.6), (94, 158, 2.0), (80, 166, 2.2), (112, 146, 2.4), (118, 166, 1.8), (100, 174, 2.4) })
            canvas.Oval(x, y, radius, radius, Pen.Color("#FFE2A0"));
    }

    /// <summary>Vevudedidu pizzeria: the right slice keeps you dry.</summary>
    static void SliceInTheRain(SKCanvas canvas)
    {
        canvas.Clear(Teal);
        // The remainder scatters the starts: i = 1 gives -200 + 13 = -187. For a negative number
        // it is negative in C#, so i = -1 gives -213; the starts stay between -239 and -161, above
        // the square.
        for (var i = -30; i < 60; i++)
            canvas.Line(i * 17, -200 + i * 53 % 40, i * 17 - 90, 340, Pen.Color("#5FA39A"), i % 3 == 0 ? 2.6 : 1.4);
        canvas.Rectangle(-Far, 178, 2 * Far + 200, Far, Pen.Color("#1B4A4C"));
        canvas.Oval(100, 184, 52, 6, Pen.Color("#5FA39A"));

        // Pole and figure come before the slice, whose lower edge hangs to y 97 and covers the
        // tops of the pole and the hat.
        canvas.Line(100, 84, 100, 140, Ink, 3.5);
        canvas.Shape($"M84,120q-6,2 -8,20l-4,30h12l-1,14h13l2,-14h6l3,14h13l-3,-14h11l-6,-34q-3,-14 -10,-16z", Ink);
        canvas.Oval(98, 108, 9.5, 11, Ink);
        canvas.Shape($"M84,104h27l6,3h-33z", Ink);
        canvas.Shape($"M86,104q2,-11 12,-11q10,0 12,11z", Ink);
        canvas.Shape($"M92,117l8,13l8,-13l5,3l-13,22l-13,-22z", Pen.Color("#2C4A5C"));
        canvas.RoundRectangle(122, 156, 24, 18, 2, Brick);
        canvas.Outline($"M129,156v-5h10v5M122,140l10,12", Ink, 3);

        void Slice() => canvas.Shape($"M100,6l78,78q-78,26 -156,0z", Pen.Color("#FFC24F"));
        HardShadow(canvas, 4, Slice);
        Slice();
        canvas.Shape($"M100,6l78,78q-20,8 -44,10z", Pen.Color("#E9A53C"));
        foreach (var (x, y, radius) in new[] { (98, 42, 10), (72, 70, 11), (128, 68, 12), (102, 84, 8) })
        {
            canvas.Oval(x, y, radius, radius, Brick);
            canvas.Oval(x - 2, y - 2, radius * .55, radius * .5, Pen.Color("#C2603F"));
        }
        foreach (var (x, y) in new[] { (96, 62), (114, 46), (50, 80), (150, 82), (88, 26) })
            canvas.Shape($"M{x},{y}q7,-7 12,0q-6,6 -12,0z", Pen.Color("#1F5C58"));
        canvas.Outline($"M20,86q80,27 160,0", Wood, 13);
        canvas.Outline($"M22,83q78,26 156,0", Pen.Color("#D08B50"), 4);
        canvas.Shape($"M52,98q5,2 10,3v14q-5,6 -8,0zM138,101l9,-3l-1,9q-4,5 -7,0z", Pen.Color("#FFC24F"));
    }

    /// <summary>The palace museum: one visitor has found the picture of the evening.</summary>
    static void CatInTheMuseum(SKCanvas canvas)
    {
        canvas.Clear(Pen.Color("#7C2F2A"));
        for (var x = -400; x < 600; x += 24) canvas.Rectangle(x, -Far, 10, 2 * Far, Pen.Color("#8E3A2E"));
        canvas.Rectangle(-Far, 150, 2 * Far + 200, Far, Pen.Color("#C98A4A"));
        canvas.Rectangle(-Far, 146, 2 * Far + 200, 6, Cream);
        // The joints are 18 apart at y 152 and 60 apart at y 300, so the boards seem to run into
        // the distance. x = 6 gives the upright joint at 100, and x = 7 goes from 118 to 160.
        for (var x = -20; x < 32; x++) canvas.Line(100 + (x - 6) * 18, 152, 100 + (x - 6) * 60, 300, Pen.Color("#A86C36"), 1.6);

        void Frame() => canvas.RoundRectangle(24, 10, 152, 112, 4, Ochre);
        HardShadow(canvas, 5, Frame);
        Frame();
        canvas.Frame(31, 17, 138, 98, 2, Pen.Color("#B87414"), 2.5);
        foreach (var (x, y) in new[] { (24, 10), (176, 10), (24, 122), (176, 122), (100, 8), (100, 124) })
        {
            canvas.Oval(x, y, 9, 9, Ochre);
            canvas.Oval(x, y, 4, 4, Pen.Color("#B87414"));
        }
        // The picture is not clipped, so its shapes have to stay within x 38 to 162 and y 24 to
        // 108.
        canvas.Rectangle(38, 24, 124, 84, Pen.Color("#243F5C"));
        canvas.Rectangle(38, 84, 124, 24, Teal);
        canvas.Oval(100, 84, 54, 11, Cream);
        canvas.Shape($"M58,70q20,-24 56,-14q14,4 20,12l16,-12q-4,14 0,28l-16,-12q-8,10 -24,12q-34,4 -52,-14z", Pen.Color("#8FB0B4"));
        canvas.Shape($"M58,70q30,10 76,-2l16,4v12l-16,-12q-8,10 -24,12q-34,4 -52,-14z", Pen.Color("#5F868E"));
        canvas.Oval(72, 66, 3, 3, Ink);
        canvas.Outline($"M84,58q6,10 0,22", Ink, 1.8);

        void Cat()
        {
            canvas.Shape($"M84,106l3,-18l11,9h8l11,-9l3,18q1,14 -8,18q16,14 16,44q0,20 -8,20h-36q-8,0 -8,-20q0,-30 16,-44q-9,-4 -8,-18z", Ink);
            canvas.Outline($"M124,182q30,6 30,-12q0,-14 12,-12", Ink, 8);
        }
        HardShadow(canvas, 4, Cat);
        Cat();
        canvas.Outline($"M118,92l1,14q1,12 -7,17q15,14 15,42", Pen.Color("#FFD28A"), 2);
    }

    /// <summary>A sea from this height down, its edge a row of scallops.</summary>
    static void Waves(SKCanvas canvas, double top, SKColor color)
    {
        const int Count = 60;
        const double Width = 26;
        // The row is centred on x 100, then shifted by top % 26 to offset one sea against another:
        // tops of 140, 156 and 176 start at -670, -680 and -660. Heights a multiple of 26 apart,
        // such as 150 and 176, line up.
        var left = 100 - Count * Width / 2 + top % Width;
        // Each scallop dips below top: the control point is 12 down and the curve reaches 6. The
        // :0 format rounds to whole numbers, so an odd Width would put the control point off the
        // middle.
        var crests = string.Concat(Enumerable.Repeat($"q{Width / 2:0},12 {Width:0},0", Count));
        // left and top may be fractions, so they are written with a decimal point in any culture.
        // After the last scallop the path drops by Far, runs back 1560 units and closes.
        using var sea = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{left},{top}") + crests + $"v{Far:0}h-{Count * Width:0}z");
        using var paint = Pen.Fill(color);
        canvas.DrawPath(sea, paint);
    }
}
