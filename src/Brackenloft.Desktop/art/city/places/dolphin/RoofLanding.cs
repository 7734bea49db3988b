/*
 * Draws one corner of a room: a wide window on the river, binoculars hanging before it, a chair, a
 * lamp and the door to the roof. Draw lays the window first, because the binoculars and the chair
 * overlap it. Outside is handed over as a callback and paints on the window's own stage, so its
 * positions are fractions of the view and not of the room.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>A seat with a view, seen from both sides of the glass, and the door to the roof.</summary>
public static class RoofLanding
{
    /// <summary>
    /// The binoculars hang from Sill as well, so they follow when the window is raised, but their
    /// place across the room is a number of its own in Draw.
    /// </summary>
    const double From = .635, To = .835, Sill = .35;

    public static void Draw(Stage stage)
    {
        stage.WideWindow(From, To, Sill, .90, DolphinStyle.Ivory, Outside, panes: 2);
        Binoculars(stage, .685);
        stage.Stand(.640, .42, c => Chair(c, stage.Inks));
        RoofDoor(stage, .925);
        stage.ShellLamp(.535, .64, .16);
    }

    static void Outside(Stage view)
    {
        var stone = view.Inks.Outdoors(Color("#C9BCA0"));
        view.River(disc: .90, .36, .62);
        view.Block(0, 1, 0, .10, Mix(stone, view.Inks.Ink, .2));
        // The pale coping covers .08 to .11, over the top of the darker wall, and the gull's feet
        // at .10 rest within it.
        view.Block(0, 1, .08, .11, stone);
        view.Stand(.74, .58, c => Beasts.Gull(c, view.Inks), above: .10);
    }

    /// <summary>They are tied to the window, because the last pair went out of it.</summary>
    static void Binoculars(Stage stage, double at) => stage.Stand(at, .16, c =>
    {
        var inks = stage.Inks;
        var brass = inks.Indoors(DolphinStyle.Brass);
        c.Outline($"M-.2,-.8C-1,.1 -1.2,-1.4 -1.25,-2.6", inks.Ink, .05);
        c.Oval(-1.25, -2.65, .11, .11, brass);
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M{side * .12},-1H{side * .34}L{side * .54},0H{side * .06}z", inks.Ink);
            // A rectangle starts at its left edge, so half the width is taken off the mirrored
            // centre: centres of -.23 and .23 give -.36 and .10.
            c.Rectangle(side * .23 - .13, -1.08, .26, .14, brass);
            c.Rectangle(side * .30 - .26, -.12, .52, .12, brass);
        }
        c.Rectangle(-.14, -.72, .28, .2, inks.Ink);
        c.Oval(0, -.62, .07, .07, brass);
    }, above: Sill - .02);

    static void Chair(SKCanvas c, Inks inks)
    {
        var wood = inks.Indoors(Color("#8A4E30"));
        Furniture.Chair(c, wood);
        c.RoundRectangle(-.26, -.60, .58, .10, .05, inks.Indoors(DolphinStyle.River));
    }

    /// <summary>Three steps, an iron door, and a sign that the gulls have not read.</summary>
    static void RoofDoor(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var (iron, stone) = (inks.Indoors(DolphinStyle.Bottle), inks.Indoors(Color("#D8CDB0")));
        for (var i = 0; i < 3; i++)
        {
            c.Rectangle(-.36 + i * .05, -.055 * (i + 1), .72 - i * .10, .055, Mix(stone, inks.Ink, .12 + .1 * i));
            c.Rectangle(-.36 + i * .05, -.055 * (i + 1), .72 - i * .10, .012, Mix(stone, inks.Shine, .4));
        }
        // Three steps of .055 end at -.165, which is where frame and door end too (-.95 + .785 and
        // -.91 + .745). The top step is as wide as the frame, .52; change the steps and these
        // numbers must follow.
        c.Rectangle(-.26, -.95, .52, .785, inks.Indoors(DolphinStyle.Ivory));
        c.Rectangle(-.215, -.91, .43, .745, iron);
        foreach (var y in (double[])[-.86, -.22]) c.Rectangle(-.215, y, .30, .028, Mix(iron, inks.Ink, .5));
        for (var i = 0; i < 10; i++) foreach (var x in (double[])[-.195, .195]) c.Oval(x, -.88 + i * .077, .008, .008, Mix(iron, inks.Shine, .5));
        c.Rectangle(.09, -.50, .10, .03, inks.Indoors(DolphinStyle.Brass));
        c.Rectangle(.09, -.52, .03, .07, inks.Indoors(DolphinStyle.Brass));
        c.At(0, -.68, .135, sign =>
        {
            sign.Oval(0, 0, 1, 1, Inks.Red);
            sign.Oval(0, 0, .78, .78, Inks.Paper);
            sign.At(-.06, .52, 1.05, gull => Beasts.Gull(gull, inks.Ink, inks.Ink, inks.Ink));
            // The bar comes last so that it crosses the gull.
            sign.Line(-.6, -.6, .6, .6, Inks.Red, .18);
        });
    });
}
