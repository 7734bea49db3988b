/*
 * Paints an underground club as three hollows in dark earth: a bar on the left, a dance floor in
 * the middle and a seat with drinks on the right. Scenery first swaps the stage for a copy with
 * its own ink, lamp and shine, and the helpers then read those. Earth, clods and hollows must come
 * first, since what follows is drawn over them. The furniture is centred on the hollows, at .16,
 * .515 and .855, so moving a Chamber means moving its contents too.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Burrow: a fox's earth with a bar, a sofa and ultraviolet light.</summary>
public static class Nightclub
{
    static readonly SKColor Violet = Color("#B66BFF"), Amber = Color("#FF9A4A");

    public static void Scenery(Stage stage)
    {
        // The with expressions make copies, so the caller's stage keeps its own Inks. Calls made
        // before this line would still get the old colours.
        stage = stage with { Inks = stage.Inks with { Ink = Color("#150926"), Lamp = Violet, Shine = Color("#E9C8FF") } };
        stage.Block(0, 1, 0, 1, Color("#2B1540"));
        Soil(stage);
        Chamber(stage, .03, .29, .86, Color("#54298F"));
        Chamber(stage, .33, .70, .985, Color("#5E2CA6"));
        Chamber(stage, .735, .975, .82, Color("#54298F"));

        stage.Shelf(.08, .24, .27, .70, 2, Color("#5A3A8A"), 81, Wares.Bottle, light: .6);
        stage.Person(.16, .56);
        stage.Counter(.05, .27, .22, Color("#4A2880"), Violet);
        stage.Stool(.235, .17);
        stage.Sitting(.235, .34, .17, mirrored: true);
        Tube(stage, .16, .79);

        // The roots hang in the earth left between and beside the hollows: .305, for instance,
        // lies between .29 and .33.
        Roots(stage, .022, .305, .722, .985);
        Fox(stage, .515, .71);
        // The person precedes the counter, which then hides the legs.
        stage.Person(.515, .46);
        stage.Counter(.475, .555, .2, Color("#2A1450"), Amber);
        foreach (var (at, tall) in (ReadOnlySpan<(double, double)>)[(.365, .44), (.405, .38), (.445, .42), (.585, .40), (.625, .45), (.665, .39)])
        {
            // Dancers within .08 of the fox sign take its amber: .445 is .07 away and does, .405
            // is .11 away and stays violet.
            stage.Dancer(at, tall, Math.Abs(at - .515) < .08 ? Amber : Violet, mirrored: (int)(at * 1000) % 2 == 0);
        }
        Tube(stage, .855, .74);
        stage.Armchair(.855, Color("#2F6F8A"), wide: 2.6);
        stage.Sitting(.808, .34, .15);
        stage.Sitting(.902, .33, .15, mirrored: true);
        Cocktails(stage, .855);
    }

    static void Soil(Stage stage)
    {
        // A fixed seed keeps the clods in place between redraws. Size, position and height are
        // drawn in that order, so another call to random in between would shift the whole pattern.
        var random = new Random(83);
        for (var i = 0; i < 90; i++)
        {
            var size = .012 + random.NextDouble() * .02;
            stage.Stand(random.NextDouble(), size, c => c.Oval(0, 0, 1.5, 1, Color("#432560")), above: random.NextDouble());
        }
    }

    static void Chamber(Stage stage, double from, double to, double tall, SKColor color)
    {
        var (left, right, top, foot) = (stage.Across(from), stage.Across(to), stage.Up(tall), stage.Ground);
        // The walls bulge by a tenth of the hollow's width, but by no more than .16 of the
        // ground's height, so a broad hollow does not swell into its neighbours.
        var (middle, bulge) = ((left + right) / 2, Math.Min(foot * .16, (right - left) * .1));
        // The S command mirrors the last control point about the middle, left + bulge becoming
        // right - bulge, which makes the right half match the left. The explicit type matters:
        // with var the numbers would be formatted here in the current culture, and a decimal comma
        // would spoil the path.
        FormattableString hole = $"M{left},{foot}C{left - bulge},{top} {left + bulge},{top} {middle},{top}S{right + bulge},{top} {right},{foot}z";
        stage.Canvas.Outline(hole, Violet.Alpha(.55), stage.Ground * .03);
        // The fill comes second and covers the inner half of the rim, leaving about .015 of the
        // height glowing outside.
        stage.Canvas.Shape(hole, color);
    }

    static void Roots(Stage stage, params double[] places)
    {
        foreach (var at in places)
        {
            // Hung from the top edge, so positive y grows downwards into the picture; the stem
            // starts at -.2, above the edge, to show no cut end.
            stage.Stand(at, .3, c =>
            {
                c.Outline($"M0,-.2C.1,.1 -.1,.3 .03,.62", Color("#8A5FA8"), .05);
                c.Outline($"M.02,.08C.2,.2 .14,.4 .26,.5", Color("#8A5FA8"), .035);
                c.Outline($"M-.02,.2C-.18,.26 -.14,.42 -.22,.5", Color("#8A5FA8"), .03);
            }, above: 1);
        }
    }

    static void Fox(Stage stage, double at, double above) => stage.Stand(at, .25, c =>
    {
        c.Glow(0, 0, 3.2, 2.4, Amber, .5);
        c.Shape($"M-.92,-1.02L-.34,-.56Q0,-.66 .34,-.56L.92,-1.02Q1,-.4 .86,.02L.3,.42L0,.84L-.3,.42L-.86,.02Q-1,-.4 -.92,-1.02z", Amber);
        c.Shape($"M-.86,.02Q-.4,-.1 -.16,.36L0,.84L-.3,.42zM.86,.02Q.4,-.1 .16,.36L0,.84L.3,.42z", Color("#FFE9D0"));
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M{side * .8},-.78L{side * .46},-.48L{side * .76},-.34z", Color("#5E2CA6"));
            c.Shape($"M{side * .5},-.14L{side * .2},-.02L{side * .44},.02z", Color("#150926"));
        }
        c.Oval(0, .76, .11, .08, Color("#150926"));
    }, above);

    static void Tube(Stage stage, double at, double above) => stage.Stand(at, .1, c =>
    {
        c.RoundRectangle(-2.4, -.1, 4.8, .2, .1, Color("#E9C8FF"));
        c.Glow(0, .2, 5.5, 3.6, Violet, .75);
    }, above);

    static void Cocktails(Stage stage, double at) => stage.Stand(at, .2, c =>
    {
        c.Rectangle(-.7, -1, 1.4, .1, Violet);
        c.Rectangle(-.05, -.9, .1, .9, stage.Inks.Ink);
        c.Rectangle(-.3, -.08, .6, .08, stage.Inks.Ink);
        foreach (var (x, drink) in (ReadOnlySpan<(double, SKColor)>)[(-.4, Amber), (.35, Color("#7FF0D0"))])
        {
            // The glass goes down .28, .2 and .07 from -1.55, so its foot lands at -1, the top of
            // the table.
            c.Shape($"M{x - .2},-1.55h.4l-.18,.28v.2h.1v.07h-.24v-.07h.1v-.2z", drink);
            c.Glow(x, -1.4, .8, .7, drink, .5);
        }
    });
}
