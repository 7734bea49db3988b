/*
 * Paints one bar table from back to front: wall, windows, lamp, chairs or guests, the table top,
 * what stands on it and a last layer of grain. Draw tells the states of a table apart by its
 * guests and glasses, Seats turns the number of guests into places, and the look picks the row of
 * Kinds that dresses them and fills their glasses. The small drawing methods work in units of
 * their own, with y growing downwards, and canvas.At gives them place and scale.
 */
using Brackenloft.Desktop.Art;
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.View;

/// <summary>What a waiter sees of a table from across the room: who sits there and what stands on it.</summary>
static class BarTablePicture
{
    /// <summary>What people of one kind wear and drink. Everything is drawn around a head one unit high from its middle.</summary>
    sealed record Kind(string Coats, Action<SKCanvas, int> Worn, Action<SKCanvas> Drink);

    static readonly SKColor FreeWall = Color("#1C2738"), Wall = Color("#2C4A52"),
        Shade = Color("#B8402C"), Light = Color("#FFF1D0"), Rim = Color("#FFD28A"), Wood = Color("#4A2C28"), Edge = Color("#C98A4A"),
        Ink = Color("#0E1826"), Paper = Color("#F1E4C8"), Clear = Color("#CFE0E0", .75), Beer = Color("#E8A63C");

    /// <summary>By their look; 0 is anybody.</summary>
    static readonly Kind[] Kinds = [
        new("#101B2A #3A1F2C #14343A #2A2440", (_, _) => { }, Wine),
        new("#1E3A5C #4A3222 #2C4038 #5A3A1E", Cap, Mug),
        new("#1D6460 #8A4830 #345488 #7A6228", SunHat, LongDrink),
        new("#3A2A26 #26304A #4A2430 #2A3E34", Hair, Wine),
        new("#15121E #5E1C38 #2C2458 #40182A", Evening, Flute),
        new("#2A4A5E #6A3A4A #A0602C #2F7468", Hair, Juice),
        new("#34404E #2A3342 #46505A #2E3A4C", Tie, Cup),
    ];

    /// <summary>
    /// Family is an index into Kinds, the row with the juice, and has to move with it when rows are
    /// added or reordered.
    /// </summary>
    const int Family = 5, MostInRow = 4;

    /// <summary>Equal names have equal pictures.</summary>
    public static string NameOf(TableCard table, Screen screen) =>
        $"bar table {table.Guests} {table.Look} {table.HasGlasses} {Inks.At(screen.Status.Hour).SkyMiddle} {Falling(screen)}";

    /// <summary>
    /// Whatever this reads of the table or the screen has to show in NameOf as well, or equal names
    /// would stand for different pictures.
    /// </summary>
    public static void Draw(SKCanvas canvas, SKRect box, TableCard table, Screen screen)
    {
        var (width, height, middle, foot) = (box.Width, box.Height, box.MidX, box.Bottom);
        // Guests and glasses make four states: free, left with dirty glasses, seated but not
        // served, and served. Only the first gets the dark wall and the unlit lamp.
        var isFree = table.Guests == 0 && !table.HasGlasses;
        canvas.Rectangle(box.Left, box.Top, width, height, isFree ? FreeWall : Wall);
        var room = new Stage(canvas, width, height, Inks.At(screen.Status.Hour));
        foreach (var at in new[] { .08, .58 }) room.Glass(at, at + .34, .38, .9, street => Street(street, Falling(screen)));
        if (!isFree) canvas.Glow(middle, box.Top + height * .3, width * .6, height * .95, Glass.Glow, .8);
        canvas.At(middle, box.Top, height, c => Lamp(c, !isFree));

        // The upper edge of the table, 17% of the height above the foot of the box. Heads are
        // measured up from it and drinks stand on it.
        var top = foot - height * .17;
        if (table.Guests == 0) foreach (var side in new[] { -1, 1 }) canvas.At(middle + side * height * .5, top, height * .34, c => Chair(c, isFree));
        var seats = Seats(table.Guests, width, height);
        // Seats lists the row behind first, so those in front are painted over it. With guests at
        // the table, Look has to be an index of Kinds.
        foreach (var seat in seats) Guest(canvas, middle + seat.X, top - seat.Up, height, seat, Kinds[table.Look], table.Look == Family);

        // Painted after the guests and chairs, because it hides their lower parts: a body reaches
        // five head units down, far below the table's edge.
        canvas.Rectangle(box.Left, top, width, foot - top, Wood);
        canvas.Rectangle(box.Left, top - height * .01, width, height * .04, Edge);
        // The order of the branches matters: the first two take every table without guests, so Max
        // below has at least one seat to look at. An unserved party has its menu to the right of
        // its rightmost guest; once served, only the front row gets glasses, since those behind
        // have no free stretch of table before them.
        if (table.Guests == 0 && table.HasGlasses) canvas.At(middle, top, height * .2, Leftovers);
        else if (isFree) canvas.At(middle, top, height * .2, Menu);
        else if (!table.HasGlasses) canvas.At(middle + seats.Max(seat => seat.X) + height * .3, top, height * .2, Menu);
        else foreach (var seat in seats.Where(seat => !seat.IsBehind)) canvas.At(middle + seat.X + height * .1, top, height * .17, Kinds[table.Look].Drink);
        canvas.Grain(box.Left, box.Top, width, height, .3);
    }

    // ---- The room

    static WeatherKind Falling(Screen screen) => screen.Snow > 0 ? WeatherKind.Snow : screen.Rain > 0 ? WeatherKind.Rain : WeatherKind.Clear;

    /// <summary>What a window shows, at the hour and in the weather of the game.</summary>
    static void Street(Stage street, WeatherKind falling)
    {
        var inks = street.Inks;
        street.Fade(0, 1, 0, 1, inks.SkyMiddle, inks.Horizon);
        street.FarRoofs(seed: 12, tall: 1.6);
        if (falling == WeatherKind.Clear) return;
        for (var i = 0; i < 14; i++)
        {
            // The remainders scatter the flakes or drops without chance, so every drawing puts
            // them in the same places: i = 2 gives .74 across and 116 % 100, that is .16, up.
            var (x, y) = (street.Across(i * 37 % 100 / 100.0), street.Up(i * i * 29 % 100 / 100.0));
            if (falling == WeatherKind.Rain) street.Canvas.Line(x, y, x - 2, y + 9, inks.ByLight(inks.Ink, inks.Shine).Alpha(.45), 1.1);
            else street.Canvas.Oval(x, y, 1.4, 1.4, SKColors.White.Alpha(.9));
        }
    }

    static void Lamp(SKCanvas c, bool isOn)
    {
        // One unit is the full height of the box here, measured from its top edge, so the bulb
        // hangs at 22.5% of the height.
        c.Line(0, 0, 0, .12, Ink, .015);
        c.Shape($"M-.14,.22C-.1,.07 .1,.07 .14,.22z", Shade);
        if (isOn) c.Oval(0, .225, .07, .025, Light);
    }

    static void Chair(SKCanvas c, bool isDark)
    {
        var wood = Mix(Wood, FreeWall, isDark ? .5 : 0);
        c.RoundRectangle(-.42, -1, .84, 1.2, .2, wood);
        c.RoundRectangle(-.3, -.88, .6, 1, .12, Mix(wood, Ink, .35));
    }

    // ---- The guests

    /// <param name="Up">How far the middle of the head is above the table.</param>
    readonly record struct Seat(int Number, double X, double Up, double Head, bool IsBehind);

    /// <summary>More than four sit in two rows, those behind between those in front: so eight can still be counted.</summary>
    static Seat[] Seats(int guests, double width, double height)
    {
        var isOneRow = guests <= MostInRow;
        var inFront = isOneRow ? guests : (guests + 1) / 2;
        // The width limits the spacing in a narrow box: a row of four then has its outer heads 1.5
        // * .21, about .32 of the width, from the middle. The head follows the spacing, so
        // neighbours' heads stay apart.
        var apart = Math.Min(height * (isOneRow ? .41 : .36), width * .21);
        var head = Math.Min(height * (isOneRow ? .155 : .125), apart * .38);
        // Rows of equal length would stand exactly behind each other, so they move apart by half a
        // space in all. Eight guests at a spacing of 36 sit at -63, -27, 9, 45 in front and -45,
        // -9, 27, 63 behind. With seven, rows of four and three interleave without a shift.
        var shift = !isOneRow && guests % 2 == 0 ? apart / 4 : 0;
        return [.. Row(guests - inFront, shift, height * .43, isBehind: true), .. Row(inFront, -shift, height * (isOneRow ? .30 : .225), isBehind: false)];

        IEnumerable<Seat> Row(int count, double middle, double up, bool isBehind) => Enumerable.Range(0, count).Select(i =>
            new Seat(isBehind ? i + 2 : i, middle + (i - (count - 1) / 2.0) * apart, up + i % 2 * height * .02, head * (isBehind ? .92 : 1), isBehind));
    }

    static void Guest(SKCanvas canvas, double x, double y, double height, Seat seat, Kind kind, bool isFamily)
    {
        // Each Coats text has to hold four colours; the fifth guest of a row wears the first
        // again.
        var coat = Color(kind.Coats.Split(' ')[seat.Number % 4]);
        // At a family table the front seats 1 and 3 are children: smaller, and lower because y
        // grows downwards.
        var isChild = isFamily && !seat.IsBehind && seat.Number % 2 == 1;
        var size = seat.Head * (isChild ? .8 : 1);
        if (isChild) y += height * .05;

        // The lamp hangs in the middle: it leaves a rim of light on whatever turns towards it.
        var side = seat.X > 1 ? -1 : 1;
        // The figure is drawn twice. SrcIn keeps only its shape and fills it with the rim colour,
        // a little up and towards the middle; the real figure then covers all of that but a thin
        // edge. A guest right of the middle has the edge on the left.
        using var light = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Rim, SKBlendMode.SrcIn) };
        canvas.SaveLayer(light);
        canvas.At(x + side * 1.3, y - 1.2, size, Figure);
        canvas.Restore();
        canvas.At(x, y, size, Figure);

        void Figure(SKCanvas c)
        {
            Body(c, coat, Mix(coat, Ink, .62));
            // After the body, so that hats and hair lie over the head.
            kind.Worn(c, seat.Number);
        }
    }

    static void Body(SKCanvas c, SKColor coat, SKColor head)
    {
        c.Shape($"M-1.75,5C-1.8,1.9 -1.2,1.45 -.4,1.2H.4C1.2,1.45 1.8,1.9 1.75,5z", coat);
        c.Rectangle(-.32, .6, .64, .75, head);
        c.Oval(0, 0, .82, 1, head);
    }

    // ---- What they wear. Neighbours differ.

    static void Hair(SKCanvas c, int number)
    {
        // Every fourth guest, with remainder 0, matches no case and keeps a bare head.
        if (number % 4 == 1) c.Shape($"M-.95,.75C-1.15,-.2 -1,-1.15 0,-1.15C1,-1.15 1.15,-.2 .95,.75L.6,.5C.75,-.2 .5,-.55 0,-.6C-.5,-.55 -.75,-.2 -.6,.5z", Color("#5A3424"));
        if (number % 4 == 2) c.Shape($"M-.88,-.15C-1,-1.3 1,-1.3 .88,-.15C.6,-.7 -.2,-.5 -.88,-.15z", Color("#8A8C8A"));
        if (number % 4 == 3)
        {
            c.Oval(0, -1.2, .42, .38, Color("#A0623A"));
            c.Shape($"M-.88,-.1C-1,-1.3 1,-1.3 .88,-.1C.5,-.75 -.5,-.75 -.88,-.1z", Color("#A0623A"));
        }
    }

    static void Cap(SKCanvas c, int number)
    {
        // The cloth changes after two guests and the shape with each, so four in a row wear four
        // different caps.
        var cloth = Color(number % 4 < 2 ? "#8C7048" : "#9A5038");
        if (number % 2 == 0)
        {
            c.Shape($"M-1,-.35C-1.25,-1.2 .3,-1.5 .9,-.75L1.2,-.3C.5,-.5 -.3,-.5 -1,-.35z", cloth);
            return;
        }
        c.Shape($"M-.88,-.4C-.95,-1.5 .95,-1.5 .88,-.4z", cloth);
        c.RoundRectangle(-.95, -.62, 1.9, .36, .15, Mix(cloth, Ink, .35));
    }

    static void SunHat(SKCanvas c, int number)
    {
        c.Outline($"M-.75,1.5L0,3L.75,1.5", Ink, .14);
        if (number % 2 == 0)
        {
            c.Shape($"M-.75,-.5C-.8,-1.45 .8,-1.45 .75,-.5z", Color("#D8BE8C"));
            c.Rectangle(-.76, -.75, 1.52, .2, Shade);
            c.Oval(0, -.5, 1.45, .2, Color("#D8BE8C"));
            return;
        }
        c.Shape($"M-.88,-.35C-.95,-1.45 .95,-1.45 .88,-.35z", Color("#4F9A94"));
        c.RoundRectangle(-.8, -.5, 1.6, .24, .12, Color("#2F6460"));
    }

    static void Evening(SKCanvas c, int number)
    {
        if (number % 2 == 0)
        {
            c.Shape($"M-.45,1.2H.45L0,3.2z", Paper);
            c.Shape($"M-.45,1.15L0,1.35L.45,1.15V1.75L0,1.55L-.45,1.75z", Ink);
            return;
        }
        c.Oval(0, -1.2, .45, .4, Color("#3A1E1C"));
        c.Shape($"M-.88,0C-1.05,-1.3 1.05,-1.3 .88,0C.5,-.75 -.5,-.75 -.88,0z", Color("#3A1E1C"));
        // Seven beads on a hanging curve: the middle one at 1.62, the outer ones at 1.62 - 9 *
        // .045 = 1.215.
        for (var i = -3; i <= 3; i++) c.Oval(i * .2, 1.62 - i * i * .045, .11, .11, Paper);
    }

    static void Tie(SKCanvas c, int number)
    {
        // Only odd numbers come here, so of Hair's cases just 1 and 3 are used.
        if (number % 2 == 1) Hair(c, number);
        c.Shape($"M-.5,1.15H.5L0,2.7z", Paper);
        c.Shape($"M-.13,1.3h.26l.1,1.4h-.46z", Color(number % 2 == 0 ? "#3F8A84" : "#B06A3A"));
    }

    // ---- On the table: one unit high, the foot at the origin

    static void Wine(SKCanvas c)
    {
        Goblet(c, Clear);
        c.Shape($"M-.23,-.84h.46c-.02,.24 -.1,.32 -.23,.33c-.13,-.01 -.21,-.09 -.23,-.33z", Color("#8A2438"));
    }

    /// <summary>
    /// The colour is a parameter because Empty draws the same glass fainter.
    /// </summary>
    static void Goblet(SKCanvas c, SKColor glass) =>
        c.Shape($"M-.24,-1h.48c0,.36 -.1,.46 -.2,.5v.42h.14v.08h-.36v-.08h.14v-.42c-.1,-.04 -.2,-.14 -.2,-.5z", glass);

    static void Mug(SKCanvas c)
    {
        // The handle comes first, so that the mug covers the end where they join; Cup does the
        // same.
        c.Frame(.2, -.68, .22, .42, .1, Clear, .09);
        c.RoundRectangle(-.26, -.84, .52, .84, .06, Beer);
        c.RoundRectangle(-.31, -.98, .62, .26, .12, Paper);
    }

    static void LongDrink(SKCanvas c)
    {
        // The straw is drawn before the glass, which covers its lower part while the tip stands
        // out above the rim at -1.
        c.Line(.02, -.4, .2, -1.28, Shade, .07);
        c.Shape($"M-.22,-1h.44l-.06,1h-.32z", Clear);
        c.Shape($"M-.2,-.78h.4l-.05,.74h-.3z", Color("#E58A4A"));
    }

    static void Flute(SKCanvas c)
    {
        c.Shape($"M-.15,-1.2h.3l-.06,.66l-.05,.04v.42h.12v.08h-.32v-.08h.12v-.42l-.05,-.04z", Clear);
        c.Shape($"M-.13,-1.02h.26l-.05,.46h-.16z", Rim);
    }

    static void Juice(SKCanvas c)
    {
        c.Line(0, -.4, -.16, -1.15, Paper, .07);
        c.Shape($"M-.24,-.8h.48l-.05,.8h-.38z", Color("#F0A030"));
    }

    static void Cup(SKCanvas c)
    {
        c.Frame(.16, -.46, .2, .24, .1, Paper, .07);
        c.Shape($"M-.28,-.55h.56c0,.32 -.1,.46 -.18,.46h-.2c-.08,0 -.18,-.14 -.18,-.46z", Paper);
        c.RoundRectangle(-.4, -.09, .8, .09, .04, Paper);
    }

    static void Menu(SKCanvas c)
    {
        c.Shape($"M-.3,0L-.22,-.9H.22L.3,0z", Paper);
        c.Rectangle(-.13, -.72, .26, .07, Shade);
        foreach (var y in new[] { -.52, -.36, -.2 }) c.Rectangle(-.15, y, .3, .045, Ink.Alpha(.5));
    }

    static void Leftovers(SKCanvas c)
    {
        c.At(-1.5, 0, 1, Empty);
        c.At(.1, 0, .9, Empty);
        // This glass has fallen over. It is raised by .2, close to the bowl's half width of .24,
        // or it would sink into the table.
        c.At(1.15, -.2, 1, Empty, turn: 84);
        c.Shape($"M-1,0L-.9,-.3L-.66,-.2L-.5,-.42L-.3,-.16L-.22,0z", Paper);
    }

    static void Empty(SKCanvas c)
    {
        Goblet(c, Clear.Alpha(.5));
        c.Line(-.17, -.95, -.13, -.68, Light, .05);
    }
}
