/*
 * Paints a house front from back to front: wall, roof, upper windows, then the ground floor with
 * shops or plain arches. Everything is measured in storeys from the lower left corner, with y
 * negative upward. One Random made from Seed passes through the windows and then the shops, so a
 * house looks the same at every drawing, and a roll added to the windows would also change its
 * shops.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>One house front. Its measure is the storey: <see cref="Width"/> is in storeys too.</summary>
public sealed record House(double Width, int Floors, SKColor Wall, int Seed, bool Shops = true, bool Fine = true)
{
    /// <summary>
    /// The extra quarter belongs to the ground floor, which is 1.25 high. With four floors the top
    /// is at -4.25 and three rows of windows fit above -1.25.
    /// </summary>
    double Top => -(Floors + .25);

    /// <summary>Draws the front with its lower left corner at the origin, one unit to the storey.</summary>
    public void Draw(SKCanvas canvas, Inks inks)
    {
        var shade = Mix(Wall, inks.Ink, .38);
        var trim = Mix(Wall, inks.Shine, inks.ByLight(.25, .10));
        var random = new Random(Seed);
        canvas.Rectangle(0, Top, Width, -Top, Wall);
        Roof(canvas, inks, shade, trim);
        Windows(canvas, inks, shade, trim, random);
        // Must follow the windows: the frames of the lowest row reach down to -1.19, and this band
        // covers what hangs below -1.25.
        canvas.Rectangle(0, -1.25, Width, 1.25, shade);
        canvas.Rectangle(0, -1.25, Width, .09, trim);
        if (Shops) ShopFronts(canvas, inks, shade, trim, random);
        else GroundFloor(canvas, inks, trim);
    }

    void Roof(SKCanvas canvas, Inks inks, SKColor shade, SKColor trim)
    {
        canvas.Shape($"M-.08,{Top}l.25,-.55H{Width - .2}l.28,.55z", Mix(inks.Ink, inks.Back, .35));
        // Chimneys end .2 below the roof's upper edge, so they seem to grow out of it. A width of
        // 4.8 gets two, at .9 and 3.0.
        for (var x = .9; x < Width - 1; x += 2.1) canvas.Rectangle(x, Top - .95, .34, .6, Mix(shade, inks.Ink, .4));
        canvas.Rectangle(-.1, Top, Width + .2, .14, trim);
        canvas.Rectangle(-.05, Top + .14, Width + .1, .07, shade);
    }

    void Windows(SKCanvas canvas, Inks inks, SKColor shade, SKColor trim, Random random)
    {
        // One column for every .78 of width, but never fewer than two. A width of 5 gives six,
        // spread evenly at steps of .83.
        var columns = Math.Max(2, (int)(Width / .78));
        var step = Width / columns;
        for (var floor = 0; floor < Floors - 1; floor++)
        {
            var y = Top + floor + .38;
            if (floor == 0 || floor == Floors - 2) canvas.Rectangle(0, y + .78, Width, .06, trim.Alpha(.8));
            for (var i = 0; i < columns; i++)
            {
                Window(canvas, inks, step * (i + .5) - .19, y, shade, trim, random);
                // Comes after the window, so a plain house takes the same rolls as a fine one and
                // only loses its ornaments.
                if (!Fine) continue;
                if (floor % 2 == 0) canvas.Shape($"M{step * (i + .5) - .29},{y - .07}l.29,-.12l.29,.12z", trim);
                canvas.Rectangle(step * (i + .5) - .29, y + .66, .58, .05, shade);
            }
        }
    }

    // Every window rolls the same number of times whether it is lit or not: the people living there stay the same at every hour.
    static void Window(SKCanvas canvas, Inks inks, double x, double y, SKColor shade, SKColor trim, Random random)
    {
        const double Wide = .38, High = .62;
        var (light, tone, warm, curtain, somebody) =
            (random.NextDouble(), random.NextDouble(), random.Next(3) == 0, random.Next(3) == 0, random.Next(5) == 0);
        // The roll stays fixed while Lit changes, so a rising Lit only adds windows: at .3 a roll
        // of .25 is lit and .4 is dark, at .5 both are lit.
        var lit = light < inks.Lit;
        canvas.Rectangle(x - .06, y - .06, Wide + .12, High + .12, trim);
        canvas.Rectangle(x, y, Wide, High, lit
            ? Mix(inks.Lamp, warm ? Color("#FF8B4A") : inks.Shine, tone * .7)
            : Mix(inks.Pane, inks.SkyMiddle, tone * .25));
        if (lit && curtain) canvas.Shape($"M{x},{y}h.152c0,.248 -.038,.434 -.152,.62z", Color("#B0452F", .55));
        if (lit && somebody)
        {
            // The figure begins at .17, just right of the curtain's edge at .152, and the sash is
            // painted over it so that it stands behind the window.
            canvas.Oval(x + .247, y + .34, .053, .1, inks.Ink.Alpha(.8));
            canvas.Rectangle(x + .17, y + .42, .152, .2, inks.Ink.Alpha(.8));
        }
        var sash = lit ? shade.Alpha(.8) : trim.Alpha(.7);
        canvas.Rectangle(x + .175, y, .034, High, sash);
        canvas.Rectangle(x, y + .186, Wide, .037, sash);
    }

    /// <summary>
    /// Rolls nothing, so all arches of a house are alike.
    /// </summary>
    void GroundFloor(SKCanvas canvas, Inks inks, SKColor trim)
    {
        var columns = Math.Max(1, (int)(Width / 1.56));
        for (var i = 0; i < columns; i++)
        {
            var x = Width * (i + .5) / columns;
            canvas.Arch(x - .33, -.1, .66, .88, trim.Alpha(.6));
            canvas.Arch(x - .26, -.18, .52, .72, inks.Pane);
            canvas.Rectangle(x - .02, -.9, .04, .72, trim.Alpha(.6));
        }
    }

    void ShopFronts(SKCanvas canvas, Inks inks, SKColor shade, SKColor trim, Random random)
    {
        SKColor[] signs = [Color("#96503E"), Color("#1F6B66"), Color("#20394A"), Color("#C98A2B")];
        // A width of 5 gives two shops of 2.5 each, of which the front takes 2 and leaves .25 free
        // on both sides.
        var count = Math.Max(1, (int)(Width / 1.9));
        var step = Width / count;
        for (var i = 0; i < count; i++)
        {
            var (x, width) = (step * (i + .1), step * .8);
            var open = random.Next(4) != 0;
            // Rolled for a closed shop too, though only an open one uses it, so that the rolls
            // after it do not shift.
            var bright = random.NextDouble();
            var sign = Mix(signs[random.Next(4)], inks.Ink, inks.ByLight(0, .25));
            var glass = open
                ? inks.ByLight(Mix(inks.Pane, inks.Lamp, .55), Mix(inks.Lamp, inks.Shine, .4 + .4 * bright))
                : inks.Pane;
            canvas.Rectangle(x, -.83, width, .68, glass);
            canvas.FadeDown(x, -.83, width, .68, (0, SKColors.White.Alpha(open ? .25 : .08)), (1, shade.Alpha(.35)));
            for (var bar = 1; bar < 3; bar++) canvas.Rectangle(x + width * bar / 3, -.83, .04, .68, inks.Ink);
            canvas.Rectangle(x - .05, -1.11, width + .1, .24, sign);
            // Dashes stand in for lettering, and about one in six is left out to break them into
            // words. Each costs a roll, so the width of a shop also decides what the next one
            // looks like.
            for (var dash = x + .12; dash < x + width - .25; dash += .13)
            {
                if (random.Next(6) != 0) canvas.Rectangle(dash, -1.04, .075, .10, open ? inks.Shine : trim);
            }
            if (i % 2 == 0) Awning(canvas, x - .05, width + .1, sign, trim);
        }
    }

    static void Awning(SKCanvas canvas, double x, double width, SKColor cloth, SKColor stripe)
    {
        canvas.Shape($"M{x},-.87h{width}l.08,.22h{-width - .16}z", cloth);
        // The cloth is divided into six, and stripes go on parts 0, 2 and 4; the cloth shows
        // between them.
        for (var i = 0; i < 6; i += 2)
        {
            canvas.Shape($"M{x + width * i / 6},-.87h{width / 6}l.02,.22h{-width / 6}z", stripe.Alpha(.75));
        }
    }
}
