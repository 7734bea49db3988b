/*
 * Paints the banking hall: wall, tiles and dado first, then the machines, the number board, the
 * pay window, the desk and the safe door from left to right, and a waiting traveller last, in
 * front. The fittings are drawn through stage.Stand in units of their own, with zero at the foot
 * and negative y going up, so a fitting can be moved or resized by its Stand arguments alone.
 * Nothing here asks for opening hours; only the inks change the picture.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The bank: number 111 is being served, and has been for a while.</summary>
public static class Bank
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Fade(0, 1, 0, 1, inks.Indoors(Color("#C9BFAE")), inks.Indoors(Color("#EFE6D6")));
        stage.Tiles(.28, 1, wide: .0625, tall: .24, inks.Indoors(Color("#BFB5A4")));
        stage.Dado(.3, Color("#34506A"), Inks.Ochre);
        CashMachine(stage, .065);
        TicketMachine(stage, .175);
        NumberBoard(stage, .29, .76);
        stage.PayWindow(.44);
        Desk(stage, .625);
        SafeDoor(stage, .865);
        stage.Traveller(.235, .57);
    }

    static void CashMachine(Stage stage, double at) => stage.Stand(at, .72, c =>
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(Color("#3F8A8C"));
        c.RoundRectangle(-.27, -1, .54, 1, .03, steel);
        c.Rectangle(-.27, -.93, .54, .1, Inks.Paper);
        for (var i = 0; i < 3; i++) c.Oval(-.1 + i * .1, -.88, .03, .03, steel);
        // The screen's colour skips inks.Indoors, so it stays the same whatever the light in the
        // room does.
        c.Rectangle(-.18, -.76, .36, .24, Color("#CFF2EC"));
        c.Glow(0, -.64, .5, .4, Color("#8FE0D8"), .5);
        c.Rectangle(-.22, -.48, .44, .04, inks.Ink);
        // Integer arithmetic makes three rows of three keys: i % 3 is the column and i / 3 the
        // row. Key 5 is in column 2 of row 1, at -.01, -.36.
        for (var i = 0; i < 9; i++) c.Rectangle(-.15 + i % 3 * .07, -.41 + i / 3 * .05, .05, .035, Inks.Paper);
        c.Rectangle(.08, -.41, .12, .03, inks.Ink);
        c.Rectangle(-.18, -.2, .36, .04, inks.Ink);
    });

    static void TicketMachine(Stage stage, double at) => stage.Stand(at, .44, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.05, -.62, .1, .62, inks.Ink);
        c.Rectangle(-.2, -.05, .4, .05, inks.Ink);
        c.RoundRectangle(-.22, -1, .44, .44, .05, inks.Indoors(Inks.Ochre));
        c.Oval(0, -.84, .09, .09, Inks.Paper);
        c.Rectangle(-.12, -.68, .24, .04, inks.Ink);
        // The slip starts at -.65, inside the slot, and must follow it to hang out in front. Its
        // four short strokes take back the .16 of width and leave a torn edge.
        c.Shape($"M-.08,-.65h.16v.2l-.04,-.03l-.04,.03l-.04,-.03l-.04,.03z", Inks.Paper);
    });

    static void NumberBoard(Stage stage, double at, double above) => stage.Stand(at, .26, c =>
    {
        var inks = stage.Inks;
        // Zero is the middle of the board here, not a foot. Two units of .26 above .76 reach 1.28,
        // so the rods leave through the top of the picture.
        c.Rectangle(-.5, -2, .04, 1.6, inks.Ink);
        c.Rectangle(.46, -2, .04, 1.6, inks.Ink);
        c.RoundRectangle(-.85, -.55, 1.7, 1.1, .06, inks.Ink);
        for (var i = -1; i <= 1; i++) c.Digit(1, i * .46, 0, .8, Color("#FF6A4A"), .13);
        c.Glow(0, 0, 1.6, 1.2, Color("#FF5A3C"), .35);
    }, above);

    static void Desk(Stage stage, double at)
    {
        // The clerk goes first, so the counter hides the legs.
        stage.Person(at, .58, mirrored: true);
        stage.Counter(at - .05, at + .05, .24, Color("#7A5A44"), Inks.Paper);
        stage.DeskLamp(at + .035, .27, .2, Inks.Copper);
        stage.Plant(at + .095, .5);
    }

    static void SafeDoor(Stage stage, double at) => stage.Stand(at, .42, c =>
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(Color("#8FA3AE"));
        c.Oval(0, -1.08, 1.14, 1.14, inks.Indoors(Color("#34506A")));
        c.Oval(0, -1.08, 1, 1, steel);
        c.Oval(0, -1.08, .82, .82, Mix(steel, inks.Shine, .35));
        for (var i = 0; i < 16; i++)
        {
            // Sixteen bolts, 22.5 degrees apart. Sine gives x and cosine y, and y grows downwards,
            // so bolt 0 is at the bottom and bolt 4 at the right. The radius of .91 is the middle
            // of the ring between .82 and 1.
            var (x, y) = (Math.Sin(i * Math.PI / 8), Math.Cos(i * Math.PI / 8));
            c.Oval(x * .91, -1.08 + y * .91, .045, .045, inks.Ink);
        }
        for (var i = 0; i < 6; i++)
        {
            var (x, y) = (Math.Sin(i * Math.PI / 3) * .5, Math.Cos(i * Math.PI / 3) * .5);
            c.Line(0, -1.08, x, -1.08 + y, Inks.Ochre, .08);
            c.Oval(x, -1.08 + y, .08, .08, inks.Ink);
        }
        // A square of .72 with corners of .36 is a circle. Its middle is at -1.44 + .36 = -1.08,
        // the hub of the door, and the spokes of .5 stick out .14 beyond it.
        c.Frame(-.36, -1.44, .72, .72, .36, Inks.Ochre, .07);
        c.Oval(0, -1.08, .14, .14, inks.Ink);
        c.Rectangle(-1.24, -1.5, .24, .22, inks.Ink);
        c.Rectangle(-1.24, -.88, .24, .22, inks.Ink);
    });
}
