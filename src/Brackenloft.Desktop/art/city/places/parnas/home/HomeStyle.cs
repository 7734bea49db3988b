/*
 * Paints the back walls and floors of the flat's rooms as extension methods on the stage and
 * floor. HomeWall picks a painter by finish; the painted, papered and panelled walls then get
 * HomeSkirting, which has to come last to cover the wall's foot. Patterns are drawn inside Stand
 * callbacks, where y is 0 at the floor and -1 at the top and x counts in units of stage.Ground.
 * Randomness is seeded, so a wall looks the same at each redraw.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What the rooms of the player's own flat share. A finish runs from 0, as the builders left it, to 3.</summary>
public static class HomeStyle
{
    /// <summary>
    /// These are raw colours. Whoever draws with them applies Inks.Indoors at that moment, as
    /// HomeSkirting does with its board.
    /// </summary>
    public static readonly SKColor Plastic = Color("#F2EEE2"), Pine = Color("#D9A868"), Oak = Color("#9A6A40"), Steel = Color("#B9C6C8");

    static readonly SKColor Concrete = Color("#A3A8A2"), Green = Color("#3C6E58");

    /// <summary>The back wall with its skirting: bare concrete, white paint, yellow wallpaper or deep green.</summary>
    public static void HomeWall(this Stage stage, int finish)
    {
        // Concrete gets no skirting. The default arm takes whatever is not 0, 1 or 2, so a finish
        // above 3 still gives green panels.
        switch (finish)
        {
            case 0:
                BareConcrete(stage);
                break;
            case 1:
                var paint = stage.Inks.Indoors(Color("#EFEBDE"));
                stage.Fade(0, 1, 0, 1, Mix(paint, stage.Inks.Ink, .16), paint);
                stage.HomeSkirting(Plastic, .045);
                break;
            case 2:
                YellowWallpaper(stage);
                stage.HomeSkirting(Oak, .055);
                break;
            default:
                GreenPanels(stage);
                stage.HomeSkirting(Color("#E8DCC0"), .08);
                break;
        }
    }

    /// <summary>The floor that goes with the wall: screed, lino, laminate, parquet.</summary>
    public static void HomeFloor(this Floor floor, int finish)
    {
        // Indexed by finish, so the order must match the cases of HomeWall, and a finish outside 0
        // to 3 throws here.
        string[] tones = ["#7E8481", "#9AA49A", "#B98A56", "#8A5432"];
        floor.Polished(Color(tones[finish]), finish == 0 ? .45 : .75);
    }

    public static void HomeSkirting(this Stage stage, SKColor board, double high)
    {
        // Callers hand in the raw colour; one already adapted by Indoors would be adapted twice.
        board = stage.Inks.Indoors(board);
        stage.Block(0, 1, 0, high, board);
        // A dark line straddling the board's upper edge: for a height of .045 it runs from .037 to
        // .051. Drawn before the board, it would lose its lower part.
        stage.Block(0, 1, high - .008, high + .006, Mix(board, stage.Inks.Ink, .4));
    }

    /// <summary>A window in a white plastic frame with the view from the fourteenth floor.</summary>
    public static void HomeWindow(this Stage stage, double from, double to, double low, double high, double middle = .5) =>
        stage.Window(from, to, low, high, Plastic, view => HomeView.Scenery(view, middle), panes: 2);

    /// <summary>Slabs as they came from the works, with the marks of the mould; it has rained on them.</summary>
    static void BareConcrete(Stage stage)
    {
        const double Slab = 1.34;
        var inks = stage.Inks;
        stage.BackWall(Concrete);
        // The fixed seed keeps stains and drips in place between redraws. One more draw from it
        // anywhere in the loop changes all that follows.
        var (wall, random) = (inks.Indoors(Concrete), new Random(620));
        var (dark, pale) = (Mix(wall, inks.Ink, .3), Mix(wall, inks.Shine, .25));
        stage.Stand(0, 1, c =>
        {
            // Starting at -.62 cuts the first slab at the left edge, so the first visible joint is
            // at .72. With a Ground of 200 and a Width of 800 the loop draws slabs at -.62, .72,
            // 2.06 and 3.40.
            for (var x = -.62; x * stage.Ground < stage.Width; x += Slab)
            {
                c.Rectangle(x, -1, Slab, 1, (random.Next(2) == 0 ? dark : pale).Alpha(.08 + .12 * random.NextDouble()));
                // The starting point is drawn once per slab, so four drips run side by side, while
                // each gets its own length from .12 to .42. The last ends at most 1.03 into the
                // slab, short of the next joint.
                for (var (i, drip) = (0, x + .3 + random.NextDouble() * .6); i < 4; i++) c.Rectangle(drip + i * .035, -1, .022, .12 + random.NextDouble() * .3, inks.Ink.Alpha(.13));
                c.Rectangle(x, -1, .016, 1, dark);
                c.Rectangle(x + .016, -1, .008, 1, pale.Alpha(.6));
                foreach (var (side, y) in (ReadOnlySpan<(double, double)>)[(.16, -.82), (1.2, -.82), (.16, -.2), (1.2, -.2)])
                {
                    c.Oval(x + side, y, .018, .018, dark);
                    // Smaller and shifted right and down, so the rim left showing is thicker at
                    // the upper left and the mark looks like a hole.
                    c.Oval(x + side + .003, y + .004, .011, .011, Mix(wall, inks.Ink, .6));
                }
            }
        });
        stage.Fade(0, 1, 0, .07, dark.Alpha(0), dark.Alpha(.7));
    }

    static void YellowWallpaper(Stage stage)
    {
        const double Stripe = .17;
        var inks = stage.Inks;
        var paper = inks.Indoors(Color("#E8C87C"));
        stage.Fade(0, 1, 0, 1, Mix(paper, inks.Ink, .25), paper);
        // Paint and path are disposed when this method returns, so the Stand callback must have
        // run by then.
        using var leaf = Fill(inks.Indoors(Color("#B07F36")).Alpha(.6));
        using var sprig = Path($"M-.04,.5C.02,.2 -.02,-.1 .03,-.5L.06,-.5C.03,-.1 .06,.2 0,.5zM.02,.12C.2,.12 .3,0 .32,-.16C.16,-.16 .04,-.06 .02,.12zM.02,-.12C-.16,-.12 -.26,-.24 -.28,-.4C-.12,-.4 0,-.3 .02,-.12z");
        stage.Stand(0, 1, c =>
        {
            for (var (x, i) = (0.0, 0); x * stage.Ground < stage.Width; x += Stripe, i++)
            {
                if (i % 2 == 0) c.Rectangle(x, -1, Stripe, 1, inks.Indoors(Color("#F6E2AA")).Alpha(.35));
                // Odd stripes start .11 lower, half the step of .22, which staggers the sprigs:
                // they sit at -.89, -.67 and so on down to -.01.
                for (var y = -1.0 + i % 2 * .11; y < .1; y += .22) c.At(x + Stripe / 2, y, .13, s => s.DrawPath(sprig, leaf));
            }
        });
    }

    static void GreenPanels(Stage stage)
    {
        const double Panel = 1.05;
        var inks = stage.Inks;
        stage.BackWall(Green);
        var (edge, light) = (Mix(inks.Indoors(Green), inks.Ink, .35), Mix(inks.Indoors(Green), inks.Shine, .28));
        stage.Stand(0, 1, c =>
        {
            for (var x = -.4; x * stage.Ground < stage.Width; x += Panel)
            {
                // The dark frame goes first, .006 to the right and below, so that the light one on
                // top leaves it showing as a shadow. Frames are .91 wide with .14 between them:
                // the first ends at .51, the next begins at .65.
                c.Frame(x + .006, -.914, Panel - .14, .74, 0, edge, .014);
                c.Frame(x, -.92, Panel - .14, .74, 0, light, .01);
            }
        });
    }
}
