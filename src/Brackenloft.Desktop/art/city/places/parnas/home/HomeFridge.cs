/*
 * Draws the food corner by level: a wall calendar alone, the calendar above a low fridge, a tall
 * fridge, or a wide one with two doors. Draw tests the level inside a single placed drawing, so
 * all variants share one spot and one floor line at y = 0. The three fridges each finish with the
 * same group of magnets, set on a free part of the door.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Where the food is kept cold. Until there is a fridge, that is the window's business.</summary>
public static class HomeFridge
{
    static readonly SKColor White = Color("#F4F1E6"), Steel = Color("#B4C0C4");

    public static void Draw(Stage stage, double at, int level) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        // The calendar hangs between -.87 and -.6. The low fridge ends at -.5 and leaves it
        // visible; the tall one reaches -.92 and would stand right in front of it.
        if (level < 2) Calendar(c, inks);
        if (level == 1) Low(c, inks);
        if (level == 2) Tall(c, inks);
        // Open at the top, so a level above 3 still gets the two-door fridge.
        if (level > 2) TwoDoors(c, inks);
    });

    /// <summary>Last year's. It was a good picture.</summary>
    static void Calendar(SKCanvas c, Inks inks)
    {
        c.Line(0, -.91, 0, -.86, inks.Ink, .012);
        c.Rectangle(-.12, -.87, .24, .27, inks.Indoors(Inks.Paper));
        c.Rectangle(-.12, -.87, .24, .06, inks.Indoors(Inks.Copper));
        c.Rectangle(-.1, -.795, .2, .075, inks.Indoors(Color("#8FB4BE")));
        c.Shape($"M-.08,-.72L-.02,-.78L.02,-.745L.05,-.765L.09,-.72z", inks.Indoors(Color("#4F7C8C")));
        // Three rows of five: day % 5 is the column and day / 5 the row. Day 7 lands in column 2,
        // row 1, at (-.01, -.667). The division has to stay a whole-number one, or the rows would
        // slant.
        for (var day = 0; day < 15; day++) c.Rectangle(-.09 + day % 5 * .04, -.695 + day / 5 * .028, .02, .014, inks.Ink.Alpha(.55));
        c.Shape($"M.12,-.6L.05,-.6L.12,-.66z", Mix(inks.Indoors(Inks.Paper), inks.Ink, .4));
    }

    /// <summary>The magnets are from holidays that somebody else had.</summary>
    static void Magnets(SKCanvas c, Inks inks, double x, double y)
    {
        // The point given is the centre of the round magnet; the others hang off it to the right
        // and below. The group needs a clear area of about .17 by .12.
        c.Oval(x, y, .028, .028, inks.Indoors(Inks.Ochre));
        c.Shape($"M{x + .07},{y - .03}l.04,.06h-.08z", inks.Indoors(Color("#4A78A0")));
        c.Rectangle(x + .01, y + .05, .05, .035, inks.Indoors(Inks.Copper));
        c.Oval(x + .12, y + .065, .02, .026, inks.Indoors(Color("#8A6AA8")));
    }

    static void Low(SKCanvas c, Inks inks)
    {
        var cream = inks.Indoors(Color("#EBDDB8"));
        foreach (var x in (double[])[-.19, .14]) c.Rectangle(x, -.04, .05, .04, inks.Ink);
        c.RoundRectangle(-.24, -.5, .48, .47, .06, cream);
        c.Rectangle(-.24, -.1, .48, .012, Mix(cream, inks.Ink, .35));
        c.Rectangle(.16, -.4, .025, .16, inks.Indoors(Steel));
        Magnets(c, inks, -.14, -.38);
    }

    static void Tall(SKCanvas c, Inks inks)
    {
        var white = inks.Indoors(White);
        var shade = Mix(white, inks.Ink, .3);
        c.Rectangle(-.2, -.03, .4, .03, inks.Ink);
        c.RoundRectangle(-.23, -.92, .46, .9, .03, white);
        c.Rectangle(.18, -.9, .05, .86, Mix(white, inks.Ink, .12));
        c.Rectangle(-.23, -.34, .46, .012, shade);
        // One handle for each door, on either side of the gap at -.34: the upper spans -.62 to
        // -.4, the lower -.29 to -.16.
        foreach (var (y, tall) in (ReadOnlySpan<(double, double)>)[(-.62, .22), (-.29, .13)]) c.Rectangle(-.19, y, .022, tall, shade);
        Magnets(c, inks, -.08, -.74);
    }

    static void TwoDoors(SKCanvas c, Inks inks)
    {
        var steel = inks.Indoors(Steel);
        var shade = Mix(steel, inks.Ink, .4);
        c.Rectangle(-.3, -.03, .6, .03, inks.Ink);
        c.RoundRectangle(-.33, -.95, .66, .93, .02, steel);
        foreach (var x in (double[])[-.3, .03]) c.Shape($"M{x},-.5L{x + .27},-.93V-.7L{x},-.25z", Mix(steel, SKColors.White, .3).Alpha(.7));
        c.Rectangle(-.006, -.95, .012, .93, shade);
        foreach (var x in (double[])[-.055, .035]) c.Rectangle(x, -.72, .02, .44, shade);
        c.RoundRectangle(-.25, -.68, .14, .2, .015, inks.Ink);
        // The display and the ice skip Indoors, so they keep their colour in a dark room, while
        // the glow below grows with Dark.
        c.Rectangle(-.23, -.66, .1, .02, Color("#9FDDF0"));
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.215, -.53), (-.18, -.53), (-.2, -.56)]) c.Rectangle(x, y, .028, .028, Color("#CDEFF8"));
        c.Glow(-.18, -.6, .25, .25, Color("#7FCDE8"), .3 + .2 * inks.Dark);
        // Set on the right-hand door, clear of the handle that ends at .055 and of the dispenser
        // on the left.
        Magnets(c, inks, .11, -.82);
    }
}
