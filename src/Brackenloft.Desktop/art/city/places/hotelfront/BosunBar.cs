/*
 * Paints a ship-themed bar. Scenery fills the back wall first with bottle shelves, wheel and
 * porthole, then puts the barman in before the counter so that it covers his lower half, and sets
 * taps, lamps, stools and guests in front. Wheel and Tap draw in local units through Stand, while
 * Porthole also clips the canvas itself.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Bosun: a ship's wheel over the bar, the street seen through its only porthole.</summary>
public static class BosunBar
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        var teak = Color("#6A4032");
        stage.BackWall(Color("#27364A"));
        for (var y = .1; y < 1; y += .11) stage.Block(0, 1, y, y + .006, inks.Ink.Alpha(.5));
        // These four shelves end at .425 and the next two begin at .585, which leaves the space
        // between them for the wheel at .51.
        for (var i = 0; i < 4; i++) stage.Shelf(.02 + i * .105, .11 + i * .105, .26, .95, 3, teak, 60 + i, Wares.Bottle);
        for (var i = 0; i < 2; i++) stage.Shelf(.585 + i * .105, .675 + i * .105, .26, .95, 3, teak, 70 + i, Wares.Bottle);
        Wheel(stage, .51, .62);
        Porthole(stage, .905, .62, .18);
        stage.Person(.62, .70, mirrored: true);
        stage.Counter(0, .82, .22, Color("#4A2C28"), Color("#C98A4A"));
        stage.Block(0, .82, .05, .065, Inks.Ochre);
        for (var i = 0; i < 3; i++) Tap(stage, .27 + i * .022);
        stage.HangingLamps(.66, Color("#B8763A"), .07, .22, .37, .66);
        stage.CoatHooks(.865, .385, 4, 1, .32);
        // Stools stand at .085, .217, .349, .481, .613 and .745. The guests below are placed by
        // hand on the third and the last, so a new spacing must move them too.
        for (var i = 0; i < 6; i++) stage.Stool(.085 + i * .132, .17);
        stage.Sitting(.349, .32, .17);
        stage.Sitting(.75, .32, .17, mirrored: true);
    }

    static void Wheel(Stage stage, double at, double above) => stage.Stand(at, .27, c =>
    {
        var wood = stage.Inks.Indoors(Color("#C98A4A"));
        c.Glow(0, 0, 1.9, 1.9, stage.Inks.Lamp, .5);
        for (var i = 0; i < 8; i++)
        {
            var (x, y) = (Math.Sin(i * Math.PI / 4), Math.Cos(i * Math.PI / 4));
            c.Line(0, 0, x * 1.1, y * 1.1, wood, .09);
            c.Oval(x * 1.12, y * 1.12, .08, .08, wood);
        }
        // A corner radius of half the side turns the frame into a circle. It is drawn over the
        // spokes, whose ends at 1.1 stick out as handles.
        c.Frame(-.78, -.78, 1.56, 1.56, .78, wood, .16);
        c.Frame(-.78, -.78, 1.56, 1.56, .78, stage.Inks.Ink.Alpha(.4), .03);
        c.Oval(0, 0, .24, .24, Inks.Ochre);
    }, above);

    /// <summary>A round ship's window.</summary>
    static void Porthole(Stage stage, double at, double above, double radius)
    {
        // Across counts in widths and up in ground heights, so the radius is converted to keep the
        // window round: on a stage of 1600 by 900, .18 becomes .10125.
        var half = radius * stage.Ground / stage.Width;
        stage.Stand(at, radius, c => c.Oval(0, 0, 1.2, 1.2, stage.Inks.Indoors(Inks.Ochre)), above);
        using var glass = new SKPathBuilder();
        glass.AddOval(Box(stage.Across(at - half), stage.Up(above + radius), stage.Across(half * 2), stage.Ground * radius * 2));
        using var path = glass.Detach();
        stage.Canvas.Save();
        // Glass fills a rectangle, and the clip cuts it to the circle inside the ochre ring.
        // Without the Restore below, everything Scenery draws next would be cut to the porthole
        // too.
        stage.Canvas.ClipPath(path, antialias: true);
        stage.Glass(at - half, at + half, above - radius, above + radius, Windows.Rooftops);
        stage.Canvas.Restore();
    }

    static void Tap(Stage stage, double at) => stage.Stand(at, .16, c =>
    {
        c.Rectangle(-.07, -.8, .14, .8, Inks.Ochre);
        c.Shape($"M-.1,-1.15h.2l-.05,.38h-.1z", stage.Inks.Ink);
        c.Rectangle(0, -.62, .3, .1, Inks.Ochre);
    }, above: .255);
}
