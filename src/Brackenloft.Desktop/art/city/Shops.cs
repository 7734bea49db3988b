/*
 * Paints shops and bars onto a Stage, building each picture from the back wall through shelves and
 * staff to the counter and the customers in front of it. Staff are drawn before Counter so that it
 * hides their legs, and things standing on it come afterwards at its height plus .035, the
 * thickness Counter adds. Private helpers draw single props in their own units, where negative y
 * is up, and hold no state. Porthole and Stool are public extensions of Stage; Porthole works on
 * the canvas directly, because it needs a round clip.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Places with a counter: shops and bars.</summary>
public static class Shops
{
    /// <summary>The wonders shop: a stuffed crocodile overhead, a glowing ball on the counter.</summary>
    public static void Wonders(Stage stage)
    {
        var inks = stage.Inks;
        var wood = Color("#5A3A62");
        stage.BackWall(Color("#3A2848"));
        // Six cases, each .14 wide with .025 between them, end at .98. The number 40 + i differs
        // from case to case.
        for (var i = 0; i < 6; i++) stage.Shelf(.015 + i * .165, .155 + i * .165, .06, .94, 3, wood, 40 + i, Shelves.Curio, light: .35);
        stage.HangingLamps(.72, Color("#8A4A6A"), .085, .915);
        Crocodile(stage, .50, .80);
        stage.Person(.56, .62);
        stage.Counter(.33, .66, .19, Color("#4A3054"), Inks.Ochre);
        // .225 is the counter's top, .19 + .035. The stand is drawn before the ball, whose lower
        // edge at -.2 dips below the stand's top at -.35, so the ball seems to rest in it.
        stage.Stand(.44, .13, c =>
        {
            c.Shape($"M-.7,0l.25,-.35h.9l.25,.35z", inks.Ink);
            c.Oval(0, -1.1, .9, .9, Color("#7FE0D0"));
            c.Outline($"M-.5,-1.2q.3,-.4 .6,0t.4,.2", SKColors.White.Alpha(.7), .1);
            c.Glow(0, -1.1, 5.5, 4.5, Color("#6FE0D0"), .7);
        }, above: .225);
        stage.Traveller(.25, .54);
        stage.Person(.80, .50, mirrored: true);
    }

    /// <summary>
    /// The animal faces right, with its tail at -4.2 and its snout at 3.9. The cords come first so
    /// that the body covers their lower ends, and they run up 4 units of .22, well past the ceiling
    /// from the height of .80 used here.
    /// </summary>
    static void Crocodile(Stage stage, double at, double above)
    {
        var hide = stage.Inks.Indoors(Color("#5F9A6A"));
        stage.Stand(at, .22, c =>
        {
            c.Line(-1.2, -4, -1.2, 0, stage.Inks.Ink, .04);
            c.Line(1.1, -4, 1.1, 0, stage.Inks.Ink, .04);
            c.Shape($"M-4.2,.1C-3,-.2 -2.3,-.5 -1.2,-.5H1.2C1.7,-.5 1.9,-.42 2.1,-.3L3.9,-.1V.06L2.1,.1L3.8,.2V.32L1.8,.42C1,.6 -1,.6 -1.8,.3C-2.6,.1 -3.4,.2 -4.2,.1z", hide);
            // The lower edge repeats the curve of the body's belly in the opposite direction, so a
            // change to one has to be made in the other or the pale strip leaves the outline.
            c.Shape($"M-1.8,.3C-1,.6 1,.6 1.8,.42L2.2,.3C1,.4 -1,.34 -1.8,.3z", Mix(hide, stage.Inks.Shine, .45));
            // Keeps the spikes on the back. It is level at -.5 from x = -1.4 onward, where Max
            // gives 0, and slopes down along the tail: at x = -3.2 the base is -.5 + 1.8 * .16, or
            // about -.21.
            for (var x = -3.2; x < 1.4; x += .35) c.Shape($"M{x},{-.5 + Math.Max(0, -1.4 - x) * .16}l.14,-.18l.16,.18z", hide);
            for (var x = 2.3; x < 3.7; x += .22) c.Shape($"M{x},.07l.06,.1l.06,-.1z", Inks.Paper);
            c.Shape($"M-1.2,.3l-.3,.5h.4l.2,-.4z", Mix(hide, stage.Inks.Ink, .3));
            c.Shape($"M.9,.4l.2,.5h.4l-.2,-.5z", Mix(hide, stage.Inks.Ink, .3));
            // A lump of hide first, then the bright eye on it.
            c.Oval(1.95, -.36, .14, .12, hide);
            c.Oval(1.98, -.36, .06, .06, stage.Inks.Lamp);
        }, above);
    }

    /// <summary>The burger counter, its menu in pictures.</summary>
    public static void Burger(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#D9B07A"));
        for (var x = 0.0; x < 1; x += .02) stage.Block(x, x + .0012, .2, .46, inks.Indoors(Color("#B88A58")));
        for (var y = .24; y < .46; y += .08) stage.Block(0, 1, y, y + .008, inks.Indoors(Color("#B88A58")));
        stage.Block(0, 1, .92, 1, inks.Indoors(Inks.Copper));
        // One drawing for each board, matched by index; the loop counts to six, so a shorter list
        // would throw. Drawings may repeat, as the methods keep no state.
        Action<SKCanvas>[] menu = [Bun, Fries, Cup, Bun, Cup, Fries];
        for (var i = 0; i < 6; i++)
        {
            // Board centres run from .07 to .695, which stays clear of the window that begins at
            // .80.
            var at = .07 + i * .125;
            stage.Board(at, .69, .38, 1.7, inks.Ink, inks.Indoors(i % 2 == 0 ? Color("#2F6F69") : Color("#27506A")), menu[i]);
        }
        stage.Window(.80, .975, .30, .86, Color("#7A4A34"), Room.Rooftops, panes: 2);
        stage.Person(.25, .62);
        stage.Person(.56, .60, mirrored: true);
        stage.Counter(0, .76, .21, Color("#8E4A34"), Inks.Paper);
        foreach (var x in (double[])[.14, .40, .66]) Till(stage, x);
        stage.HangingLamps(.52, Inks.Red, .885);
        stage.Traveller(.33, .55);
        stage.Stool(.85, .15);
        stage.Sitting(.845, .34, .16);
        stage.Stand(.905, .27, c =>
        {
            c.Rectangle(-.5, -1, 1, .1, Inks.Paper);
            c.Rectangle(-.04, -.9, .08, .9, inks.Ink);
            // The cup's foot is at -1.32 + .32 = -1, exactly the upper face of the table.
            c.Shape($"M-.3,-1.32h.2l-.03,.32h-.14z", Inks.Ochre);
        });

        // Like Fries and Cup, draws within half a unit of the origin, so any of the three fits the
        // same board.
        static void Bun(SKCanvas c)
        {
            c.Shape($"M-.42,-.06C-.42,-.42 .42,-.42 .42,-.06z", Color("#E0A43C"));
            // The middle seed sits .05 higher to follow the dome of the bun.
            foreach (var x in (double[])[-.2, 0, .2]) c.Oval(x, -.2 - (x == 0 ? .05 : 0), .03, .02, Inks.Paper);
            c.Rectangle(-.45, -.04, .9, .06, Color("#8FBF5A"));
            c.RoundRectangle(-.42, .04, .84, .12, .05, Color("#7A3F2A"));
            c.Shape($"M-.42,.18h.84q0,.16 -.12,.16h-.6q-.12,0 -.12,-.16z", Color("#D9963A"));
        }

        static void Fries(SKCanvas c)
        {
            // The remainder staggers the tops in a repeating pattern of three heights, -.36, -.30
            // and -.24. The carton is drawn afterwards and hides the uneven lower ends.
            for (var i = 0; i < 7; i++) c.Rectangle(-.24 + i * .07, -.36 + i % 3 * .06, .05, .5, Color("#FFD27A"));
            c.Shape($"M-.3,-.06q.3,.14 .6,0l-.07,.44h-.46z", Inks.Paper);
        }

        static void Cup(SKCanvas c)
        {
            // The straw goes first, so the lid covers its lower end.
            c.Line(.04, -.2, .16, -.44, Inks.Paper, .04);
            c.Rectangle(-.25, -.24, .5, .07, Inks.Paper);
            c.Shape($"M-.22,-.16h.44l-.07,.54h-.3z", Color("#E0A43C"));
        }
    }

    /// <summary>
    /// The base is fixed at .245, the top of Burger's counter (.21 + .035), and must change with
    /// it.
    /// </summary>
    static void Till(Stage stage, double at) => stage.Stand(at, .16, c =>
    {
        c.Shape($"M-.5,0l.1,-.7h.8l.1,.7z", stage.Inks.Ink);
        c.Rectangle(-.3, -.6, .6, .34, Color("#8FD3C8"));
    }, above: .245);

    /// <summary>The bookshop, with a lighthouse among the shelves.</summary>
    public static void Alexandria(Stage stage)
    {
        var inks = stage.Inks;
        var oak = Color("#7A5238");
        stage.BackWall(Color("#4A3428"));
        // The break between .42 and .565 leaves room for the window and the lighthouse.
        foreach (var (from, to) in (ReadOnlySpan<(double, double)>)[(.012, .14), (.155, .285), (.30, .42), (.565, .695), (.71, .84), (.855, .985)])
        {
            // The last number comes from the left edge, for example .30 gives 300, so it differs
            // for each case but also changes when a case is moved.
            stage.Shelf(from, to, .06, .95, 4, oak, (int)(from * 1000), Shelves.Book, light: .32);
        }
        // Builds its own view without the row of houses that Rooftops adds. A single pane means
        // Window draws no upright bars, only the crossbar.
        stage.Window(.44, .545, .10, .94, oak, view =>
        {
            view.Heaven(seed: 9, disc: .25);
            view.FarRoofs(seed: 2, tall: .7);
            view.Mist(.3);
        }, panes: 1);
        // .4925 is the middle of the window, (.44 + .545) / 2.
        Lighthouse(stage, .4925);
        Ladder(stage, .245);
        stage.Counter(.60, .80, .22, Color("#5E3E2C"), Inks.Ochre);
        stage.DeskLamp(.64, .255, .24, Color("#2F8A62"));
        stage.DeskLamp(.77, .255, .24, Color("#2F8A62"));
        stage.HangingLamps(.80, Color("#2F6F69"), .08, .36, .92);
        stage.Person(.37, .52);
        stage.Traveller(.90, .54, mirrored: true);
    }

    static void Lighthouse(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .78, c =>
        {
            c.Shape($"M-.2,0l.03,-.13h.34l.03,.13z", inks.Ink);
            c.Shape($"M-.15,-.13L-.09,-.74H.09L.15,-.13z", Inks.Paper);
            // The corners of both red bands lie on the tower's sloping sides: the half-width
            // shrinks from .15 at -.13 to .09 at -.74, which gives .135 at -.28. Reshape the tower
            // and these have to be worked out again.
            c.Shape($"M-.135,-.28L-.12,-.43H.12L.135,-.28z", Inks.Red);
            c.Shape($"M-.106,-.57L-.093,-.7H.093L.106,-.57z", Inks.Red);
            c.Rectangle(-.13, -.77, .26, .04, inks.Ink);
            c.Rectangle(-.07, -.89, .14, .12, inks.Shine);
            c.Shape($"M-.1,-.89L0,-1L.1,-.89z", inks.Ink);
            c.Glow(0, -.83, .8, .5, inks.Lamp, .9);
        });
    }

    static void Ladder(Stage stage, double at) => stage.Stand(at, .93, c =>
    {
        var wood = stage.Inks.Indoors(Color("#C99A5B"));
        c.Line(-.16, 0, .04, -1, wood, .026);
        c.Line(.08, 0, .24, -1, wood, .026);
        // Rung ends follow the rails, which move .2 and .16 sideways over the full height; at .111
        // a rung that is .0222 and .0178. Rung 4 runs from about -.071 to .151 at y = -.444.
        for (var i = 1; i < 9; i++) c.Line(-.16 + i * .0222, -i * .111, .08 + i * .0178, -i * .111, wood, .022);
    });

    /// <summary>The Bosun: a ship's wheel over the bar, the street seen through portholes.</summary>
    public static void Bosun(Stage stage)
    {
        var inks = stage.Inks;
        var teak = Color("#6A4032");
        stage.BackWall(Color("#27364A"));
        for (var y = .1; y < 1; y += .11) stage.Block(0, 1, y, y + .006, inks.Ink.Alpha(.5));
        for (var i = 0; i < 4; i++) stage.Shelf(.02 + i * .105, .11 + i * .105, .26, .95, 3, teak, 60 + i, Shelves.Bottle);
        // Continues the shelves after a gap from .425 to .585, where the wheel hangs. Starting at
        // 70 keeps the numbers apart from 60 to 63 on the left.
        for (var i = 0; i < 2; i++) stage.Shelf(.585 + i * .105, .675 + i * .105, .26, .95, 3, teak, 70 + i, Shelves.Bottle);
        Wheel(stage, .51, .62);
        stage.Porthole(.862, .60, .16);
        stage.Porthole(.952, .60, .16);
        stage.Person(.62, .70, mirrored: true);
        stage.Counter(0, .82, .22, Color("#4A2C28"), Color("#C98A4A"));
        stage.Block(0, .82, .05, .065, Inks.Ochre);
        for (var i = 0; i < 3; i++) Tap(stage, .27 + i * .022);
        stage.HangingLamps(.66, Color("#B8763A"), .07, .22, .37, .66);
        // Stools follow the counter so that they stand in front of it. The sitters below use the
        // places .42 and about .72, which leaves the first stool free.
        foreach (var x in (double[])[.13, .42, .72]) stage.Stool(x, .17);
        stage.Sitting(.42, .32, .17);
        stage.Sitting(.725, .32, .17, mirrored: true);
    }

    static void Wheel(Stage stage, double at, double above) => stage.Stand(at, .27, c =>
    {
        var wood = stage.Inks.Indoors(Color("#C98A4A"));
        c.Glow(0, 0, 1.9, 1.9, stage.Inks.Lamp, .5);
        for (var i = 0; i < 8; i++)
        {
            // Eight spokes, 45 degrees apart; i = 1 gives (.707, .707). They reach 1.1, beyond the
            // rim at .78, so the handles stick out.
            var (x, y) = (Math.Sin(i * Math.PI / 4), Math.Cos(i * Math.PI / 4));
            c.Line(0, 0, x * 1.1, y * 1.1, wood, .09);
            c.Oval(x * 1.12, y * 1.12, .08, .08, wood);
        }
        // A corner radius of half the side turns the square frame into a circle. Rim and hub come
        // after the spokes to cover them where they meet.
        c.Frame(-.78, -.78, 1.56, 1.56, .78, wood, .16);
        c.Frame(-.78, -.78, 1.56, 1.56, .78, stage.Inks.Ink.Alpha(.4), .03);
        c.Oval(0, 0, .24, .24, Inks.Ochre);
    }, above);

    /// <summary>A round ship's window.</summary>
    public static void Porthole(this Stage stage, double at, double above, double radius)
    {
        // The radius is a fraction of the stage's height but Across expects fractions of its
        // width, so it is converted to keep the glass round. At 1600 by 800 a radius of .16
        // becomes .08 across, and both are 128 pixels.
        var half = radius * stage.Ground / stage.Width;
        // The brass disc is 1.2 times the glass, so a ring of .2 remains once the view covers its
        // middle.
        stage.Stand(at, radius, c => c.Oval(0, 0, 1.2, 1.2, stage.Inks.Indoors(Inks.Ochre)), above);
        using var glass = new SKPathBuilder();
        glass.AddOval(Box(stage.Across(at - half), stage.Up(above + radius), stage.Across(half * 2), stage.Ground * radius * 2));
        using var path = glass.Detach();
        stage.Canvas.Save();
        // The clip comes before the shift because the path is in the room's coordinates. Restore
        // then undoes both; without it everything drawn later would be cut to this circle.
        stage.Canvas.ClipPath(path, antialias: true);
        stage.Canvas.Translate((float)stage.Across(at - half), (float)stage.Up(above + radius));
        // The copy has the glass's size, so Rooftops fills it as if it were a whole picture, and
        // the caller's stage is unchanged.
        Room.Rooftops(stage with { Width = stage.Across(half * 2), Ground = stage.Ground * radius * 2 });
        stage.Canvas.Restore();
    }

    /// <summary>
    /// Stands at .255, the top of Bosun's counter (.22 + .035).
    /// </summary>
    static void Tap(Stage stage, double at) => stage.Stand(at, .16, c =>
    {
        c.Rectangle(-.07, -.8, .14, .8, Inks.Ochre);
        c.Shape($"M-.1,-1.15h.2l-.05,.38h-.1z", stage.Inks.Ink);
        c.Rectangle(0, -.62, .3, .1, Inks.Ochre);
    }, above: .255);

    /// <summary>
    /// The seat's upper face is at 1.1 times the given height, so .17 puts it at about .187.
    /// </summary>
    public static void Stool(this Stage stage, double at, double tall) => stage.Stand(at, tall, c =>
    {
        c.RoundRectangle(-.5, -1.1, 1, .16, .08, stage.Inks.Indoors(Color("#8A4A3A")));
        c.Rectangle(-.05, -1, .1, 1, stage.Inks.Ink);
        c.Rectangle(-.35, -.06, .7, .06, stage.Inks.Ink);
    });
}
