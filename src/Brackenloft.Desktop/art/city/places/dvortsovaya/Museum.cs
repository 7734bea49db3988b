/*
 * Furnishes a gallery wall with framed pictures, a view through further halls, a seated guard and
 * roped posts. Scenery paints the wall and its trimmings first, then the pictures and doors, and
 * puts people in front. Hang makes each frame and passes a clipped canvas to one of the Paintings
 * methods, which know nothing of the stage or its light. Ground paints the parquet, and its seams
 * share the centre .535 with the doors of Enfilade.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The palace museum: tall pictures, halls behind halls, and a guard who has come to look like her favourite.</summary>
public static class Museum
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#C8703E"));
        stage.Dado(.10, Color("#7E4428"), Inks.Ochre);
        Cornice(stage);
        Hang(stage, .02, .105, .20, .90, Paintings.Ruff);
        Hang(stage, .13, .295, .27, .87, Paintings.Storm);
        Hang(stage, .32, .405, .20, .90, Paintings.Knitter);
        // Must stay equal to the first argument of floor.Seams in Ground, or the parquet will no
        // longer run toward the doors.
        Enfilade(stage, .535);
        Hang(stage, .655, .74, .20, .90, Paintings.Breakfast);
        Hang(stage, .765, .88, .16, .92, Paintings.Rider);
        Hang(stage, .905, .985, .20, .90, Paintings.Cypresses);
        Guard(stage, .435);
        // Each rope stays within the width of the picture behind it: this one .14 to .285 before a
        // frame from .13 to .295.
        Rope(stage, .14, .285);
        Rope(stage, .77, .875);
        // The guard and ropes are there at any hour; the visitors below come by day.
        if (!inks.IsDay) return;
        stage.Person(.185, .48);
        stage.Person(.215, .33, details: c => c.RoundRectangle(-.2, -.7, .15, .3, .04, Inks.Copper));
        stage.Photographer(.628, .50);
        stage.Person(.895, .50, mirrored: true);
    }

    /// <summary>Parquet in squares. Visitors are given felt slippers, and some of them skate.</summary>
    public static void Ground(Floor floor)
    {
        var seam = floor.Inks.Ink;
        floor.Polished(Color("#B07A3C"), .6);
        floor.Seams(.535, seam, .3, -1.4, -1.0, -.68, -.4, -.16, .06, .26, .44, .62, .8, 1.0, 1.22, 1.46, 1.74, 2.1);
        // Rows spread out toward the viewer, from 1/85 of the depth to 81/85; a tenth would
        // overshoot at 100/85.
        for (var row = 1; row < 10; row++) floor.Canvas.Rectangle(0, floor.Ground + floor.Depth * row * row / 85, floor.Width, 1 + row * .15, seam.Alpha(.25));
    }

    static void Cornice(Stage stage)
    {
        var (plaster, ink) = (stage.Inks.Indoors(Inks.Paper), stage.Inks.Ink);
        stage.Block(0, 1, .955, 1, plaster);
        // Overlaps the plaster by .002 so that no wall shows between the two bands.
        stage.Block(0, 1, .945, .957, stage.Inks.Indoors(Inks.Ochre));
        for (var x = .004; x < 1; x += .0125) stage.Block(x, x + .006, .965, .985, Mix(plaster, ink, .3));
    }

    /// <summary>A picture in a gilt frame. The painter works in a square as high as the picture, the middle of its foot at the origin.</summary>
    static void Hang(Stage stage, double from, double to, double low, double high, Action<SKCanvas> paint)
    {
        var inks = stage.Inks;
        var gilt = inks.Indoors(Color("#E4B04A"));
        // Width measured in picture heights, because inside Stand one unit is the height of the
        // picture.
        var wide = stage.Across(to - from) / (stage.Ground * (high - low));
        stage.Stand((from + to) / 2, high - low, c =>
        {
            // Dividing by the height keeps the gilt equally thick on every picture: .03 of the
            // stage's ground height, whether the rim comes to .043 units or .05.
            var rim = .03 / (high - low);
            c.Rectangle(-wide / 2 + .02, -1 + .03, wide, 1.02, inks.Ink.Alpha(.3));
            c.Rectangle(-wide / 2, -1, wide, 1, gilt);
            c.Rectangle(-wide / 2, -1, wide, rim * .35, Mix(gilt, inks.Shine, .6));
            c.Rectangle(-wide / 2, -rim * .35, wide, rim * .35, Mix(gilt, inks.Ink, .4));
            c.Frame(-wide / 2 + rim, -1 + rim, wide - rim * 2, 1 - rim * 2, 0, Mix(gilt, inks.Ink, .5), rim * .3);
            c.Save();
            // Painters fill more than the frame, and this clip cuts the picture at the inner edge
            // of the rim. The Save before it also undoes whatever the painter leaves set on the
            // canvas.
            c.ClipRect(Box(-wide / 2 + rim, -1 + rim, wide - rim * 2, 1 - rim * 2));
            paint(c);
            // The pictures use fixed colours, so this veil is what darkens them with the room: .04
            // at no darkness, .34 at a Dark of 1. It must come after paint and before Restore.
            c.Rectangle(-wide, -1, wide * 2, 1, inks.Ink.Alpha(.04 + .3 * inks.Dark));
            c.Restore();
        }, above: low);
    }

    /// <summary>Doors in one line through all the halls, each in its own colour.</summary>
    static void Enfilade(Stage stage, double at)
    {
        var inks = stage.Inks;
        var (white, gilt) = (inks.Indoors(Inks.Paper), inks.Indoors(Inks.Ochre));
        SKColor[] halls = [Color("#4E8C7C"), Color("#D8B45C"), Color("#5F7FB0"), Color("#B98CA0")];
        stage.Stand(at, 1, c =>
        {
            var size = 1.0;
            foreach (var hall in halls)
            {
                // Shrinks each door about the height -.1, where its strip of floor ends, so the
                // floors all close on one line. Sizes run 1, .62, .384, .238 and the feet rise 0,
                // .038, .062, .076. Each door is painted inside the opening of the one before, so
                // nearest must come first.
                c.At(0, -.1 * (1 - size), size, door =>
                {
                    door.Rectangle(-.33, -.84, .66, .84, white);
                    door.Rectangle(-.37, -.88, .74, .05, white);
                    door.Rectangle(-.35, -.83, .7, .012, gilt);
                    door.Frame(-.295, -.79, .59, .82, .01, gilt, .012);
                    door.Rectangle(-.26, -.76, .52, .76, inks.Indoors(hall));
                    door.Shape($"M-.26,0H.26L.17,-.1H-.17z", inks.Indoors(Color("#B98448")));
                });
                size *= .62;
            }
            c.Rectangle(-.035, -.24, .07, .14, inks.ByLight(inks.Shine, inks.Pane));
        });
        // Lifted to .045, just beyond the foot of the second door at .038, so the figure seems to
        // stand a hall away.
        if (inks.IsDay) stage.Person(at + .014, .26, above: .045);
    }

    static void Guard(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Chair(at, .36);
        stage.Sitting(at, .42, .175, details: c =>
        {
            // Shawl and wool take their colours from the Knitter picture, which is how the two
            // come to look alike.
            c.Shape($"M.14,-.84C.02,-.92 -.06,-.84 -.05,-.7L-.19,-.36L.1,-.5C.05,-.6 .06,-.74 .14,-.84z", inks.Indoors(Paintings.Shawl));
            c.Outline($"M.04,-.42L.2,-.24L.32,-.28", inks.Ink, .08);
            c.Line(.26, -.42, .42, -.2, Inks.Paper, .022);
            c.Line(.42, -.42, .28, -.2, Inks.Paper, .022);
            c.Oval(.36, -.22, .085, .085, inks.Indoors(Paintings.Wool));
        });
        stage.Glow(at + .005, .35, .7, inks.Lamp, .5 * inks.Dark);
    }

    static void Rope(Stage stage, double from, double to)
    {
        var (brass, cord) = (stage.Inks.Indoors(Inks.Ochre), stage.Inks.Indoors(Color("#4A3A5C")));
        var (left, right, top) = (stage.Across(from), stage.Across(to), stage.Up(.19));
        // Drawn straight on the stage's canvas, so the numbers are converted by Across and Up
        // first. A curve of this kind sinks half as far as its control point: .065 of the ground
        // height for .13.
        stage.Canvas.Outline($"M{left},{top}Q{(left + right) / 2},{top + stage.Ground * .13} {right},{top}", cord, stage.Ground * .018);
        foreach (var at in (double[])[from, to])
        {
            // The post top, .9 * .21 = .189, meets the cord at .19. Posts come second and cover
            // its ends.
            stage.Stand(at, .21, c =>
            {
                c.Rectangle(-.035, -.9, .07, .9, brass);
                c.Oval(0, -.93, .09, .08, brass);
                c.Rectangle(-.18, -.06, .36, .06, brass);
            });
        }
    }
}
