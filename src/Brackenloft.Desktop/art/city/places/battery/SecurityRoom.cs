/*
 * Paints a guard's room whose wall of screens shows the building's real scenes. For each column,
 * Screens has Film run one of the Views on a small canvas of its own, and Screen then shows a
 * different slice of that picture in each row. The wall comes first and the desk after it,
 * followed by chair and flask, which stand in front. Because the screens call the other Scenery
 * methods, a change to one of those floors shows up here as well.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The security room: the whole Battery on one wall, and nobody looking. The tea is still warm.</summary>
public static class SecurityRoom
{
    /// <summary>
    /// Dead counts down the columns: 13 is 4 * 3 + 1, the middle screen of the fifth column, which
    /// is FoodCourt.
    /// </summary>
    const int Columns = 8, Rows = 3, Dead = 13;
    static readonly SKColor Steel = Color("#4E6470"), Phosphor = Color("#9FE8CF");

    // Every floor from the front door up, one to a column.
    static readonly Action<Stage>[] Views =
    [
        BatteryFront.Scenery, CarPark.Scenery, GroundFloor.Scenery, ClothesFloor.Scenery, FoodCourt.Scenery, ToyFloor.Scenery, CinemaFloor.Scenery, Mall.Scenery,
    ];

    public static void Scenery(Stage stage)
    {
        stage.BackWall(Color("#3F5560"));
        Screens(stage, .195, .745);
        Plan(stage, .085);
        stage.KeyBoard(.805, .955, .46, .90, columns: 7, rows: 2);
        Desk(stage, .17, .77);
        Chair(stage, .515);
        Flask(stage, .405);
        foreach (var at in (double[])[.085, .90]) Cabinet(stage, at);
        stage.CoatHooks(.812, .39, 2, 1, .42);
    }

    static void Screens(Stage stage, double from, double to)
    {
        const double Low = .29, High = .98;
        var (inks, step, drop) = (stage.Inks, (to - from) / Columns, (High - Low) / Rows);
        stage.Block(from - .008, to + .008, Low - .03, 1, Mix(inks.Indoors(Steel), inks.Ink, .45));
        for (var i = 0; i < Columns; i++)
        {
            // One picture serves a whole column. Its .84 is the height of the glass, .92 - .08, so
            // it needs no scaling later. It is disposed when this turn of the loop ends, so Glass
            // has to run its callback before then.
            using var floor = Film(stage, Views[i], stage.Ground * drop * .84);
            for (var row = 0; row < Rows; row++)
            {
                var (left, low) = (from + i * step, High - (row + 1) * drop);
                stage.Block(left + step * .04, left + step * .96, low + drop * .04, low + drop * .96, inks.Ink);
                var shown = i * Rows + row;
                // The part is 1/6, 1/2 or 5/6, so the rows show the left, middle and right of the
                // floor.
                stage.Glass(left + step * .09, left + step * .91, low + drop * .08, low + drop * .92, view => Screen(view, floor, (row + .5) / Rows, shown == Dead));
            }
        }
        stage.Glow((from + to) / 2, .62, 2.2, Phosphor, .16 + .12 * inks.Dark);
    }

    /// <summary>A floor as the cameras see it, small.</summary>
    static SKImage Film(Stage stage, Action<Stage> scenery, double tall)
    {
        var width = tall * stage.Width / stage.Ground;
        using var surface = SKSurface.Create(new SKImageInfo((int)Math.Ceiling(width), (int)Math.Ceiling(tall)));
        // The scene draws itself smaller because the copy has a smaller Width and Ground; the
        // room's own stage is unchanged. Dials is replaced because "with" would otherwise carry
        // over the room's.
        scenery(stage with { Canvas = surface.Canvas, Width = width, Ground = tall, Dials = [] });
        // The picture outlives the surface, and the caller has to dispose it.
        return surface.Snapshot();
    }

    static void Screen(Stage view, SKImage floor, double part, bool isDead)
    {
        var inks = view.Inks;
        if (isDead)
        {
            // The fixed seed gives the same noise at each drawing. A strip runs from a random x to
            // the right edge, and 160.0 keeps the division from dropping its fraction.
            var random = new Random(371);
            for (var i = 0; i < 160; i++) view.Block(random.NextDouble(), 1, i / 160.0, (i + 1) / 160.0, Mix(inks.Ink, Phosphor, random.NextDouble() * .7));
            return;
        }
        // Grey first, then green: cheap screens know one colour.
        using var green = SKColorFilter.CreateColorMatrix([.20f, .45f, .10f, 0, .02f, .28f, .62f, .14f, 0, .06f, .25f, .54f, .12f, 0, .06f, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = green };
        // Part 0 would show the left end and 1 the right. With a floor 340 wide, a view of 100 and
        // part .5, the picture moves 120 to the left.
        view.Canvas.DrawImage(floor, (float)(-(floor.Width - view.Width) * part), 0, new SKSamplingOptions(SKFilterMode.Linear), paint);
        view.Canvas.Shape($"M0,0H{view.Width * .45}L{view.Width * .2},{view.Ground}H0z", SKColors.White.Alpha(.07));
        view.Canvas.Oval(view.Width * .9, view.Ground * .12, view.Ground * .04, view.Ground * .04, Inks.Red);
    }

    /// <summary>The way out on paper: floors, and a red way that nobody remembers.</summary>
    static void Plan(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Board(at, .66, .46, 1.1, inks.Indoors(Color("#9FB0B4")), inks.Indoors(Inks.Paper), c =>
        {
            c.Frame(-.36, -.36, .72, .72, .02, inks.Ink, .04);
            c.Line(-.36, 0, .36, 0, inks.Ink, .04);
            c.Line(0, -.36, 0, 0, inks.Ink, .04);
            c.Outline($"M-.18,-.16V.18H.36", Inks.Red, .05);
            c.Shape($"M.34,.08L.47,.18L.34,.28z", Inks.Red);
        });
    }

    static void Cabinet(Stage stage, double at) => stage.Stand(at, .34, c =>
    {
        var inks = stage.Inks;
        var paint = inks.Indoors(Color("#7A8E94"));
        c.Rectangle(-.5, -1, 1, 1, paint);
        // Gives three drawers, at -.95, -.64 and -.33; the next y would be -.02 and ends the loop.
        for (var y = -.95; y < -.1; y += .31)
        {
            c.Rectangle(-.45, y, .9, .27, Mix(paint, inks.Ink, .2));
            c.Rectangle(-.1, y + .1, .2, .05, inks.Indoors(Inks.Paper));
        }
    });

    static void Desk(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        stage.Counter(from, to, .19, Steel, Color("#C4D0CC"));
        SKColor[] lamps = [Color("#5FC49A"), Color("#8FB4C4"), Inks.Paper];
        foreach (var at in (double[])[.24, .63])
        {
            stage.Stand(at, .09, c =>
            {
                c.Shape($"M-1.5,0L-1.2,-.8H1.2L1.5,0z", inks.Ink);
                // Two rows of five. The index i * 3 % 4 % 3 runs 0, 0, 2, 1 and repeats, so the
                // rows of five differ.
                for (var i = 0; i < 10; i++) c.Oval(-.95 + i % 5 * .47, -.55 + i / 5 * .32, .12, .09, lamps[i * 3 % 4 % 3]);
            }, above: .225);
        }
    }

    /// <summary>Turned to the door, as its owner left it.</summary>
    static void Chair(Stage stage, double at) => stage.Stand(at, .56, c =>
    {
        var inks = stage.Inks;
        var cloth = inks.Indoors(Color("#C9924A"));
        c.Outline($"M-.26,-.03L0,-.13L.26,-.03M0,-.13V-.38", inks.Ink, .05);
        foreach (var x in (double[])[-.26, 0, .26]) c.Oval(x, -.03, .035, .035, inks.Ink);
        c.Outline($"M-.17,-.46L-.25,-.62", inks.Ink, .045);
        c.Shape($"M-.36,-1Q-.27,-1.06 -.2,-.99L-.14,-.6Q-.2,-.54 -.27,-.59z", cloth);
        c.RoundRectangle(-.22, -.48, .48, .11, .05, cloth);
        c.Outline($"M-.14,-.64H.12V-.5", inks.Ink, .035);
    });

    static void Flask(Stage stage, double at) => stage.Stand(at, .30, c =>
    {
        var inks = stage.Inks;
        c.RoundRectangle(-.13, -.74, .26, .74, .05, Inks.Red);
        c.Rectangle(.04, -.72, .09, .7, Mix(Inks.Red, inks.Ink, .3));
        foreach (var y in (double[])[-.6, -.14]) c.Rectangle(-.13, y, .26, .05, inks.Indoors(Inks.Paper));
        c.Rectangle(-.08, -.84, .16, .11, inks.Indoors(Color("#D4DCD8")));
        c.Shape($"M.24,-.24H.52L.48,0H.28z", inks.Indoors(Color("#D4DCD8")));
        c.Outline($"M.33,-.34q.07,-.1 0,-.2t0,-.2M.44,-.34q.07,-.1 0,-.2t0,-.14", Inks.Paper.Alpha(.75), .022);
    }, above: .225);
}
