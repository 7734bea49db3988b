/*
 * Paints two interiors on a Stage, a bank hall and a pawnshop. Each public method lays down the
 * wall first and then places its pieces from left to right or from back to front, because later
 * paint covers earlier paint. Private helpers draw the single pieces through Stage.Stand, whose
 * canvas measures in units of the piece's own height, with y negative upward from the point where
 * it stands. Positions named at are fractions of the width, so a piece can be moved without
 * touching its drawing. Pieces share no state except the stage and its inks.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Places that keep what belongs to other people.</summary>
public static class Banks
{
    /// <summary>The bank: number 111 is being served, and has been for a while.</summary>
    public static void Bank(Stage stage)
    {
        var inks = stage.Inks;
        stage.Fade(0, 1, 0, 1, inks.Indoors(Color("#C9BFAE")), inks.Indoors(Color("#EFE6D6")));
        // A step of .0625 is exact in binary, so this gives sixteen seams and never a stray one at
        // the right edge. They start at .3, where the blue lower wall ends.
        for (var x = .0; x < 1; x += .0625) stage.Block(x, x + .0014, .3, 1, inks.Indoors(Color("#BFB5A4")));
        foreach (var y in (double[])[.52, .76]) stage.Block(0, 1, y, y + .008, inks.Indoors(Color("#BFB5A4")));
        stage.Block(0, 1, 0, .3, inks.Indoors(Color("#34506A")));
        stage.Block(0, 1, .29, .31, inks.Indoors(Inks.Ochre));
        CashMachine(stage, .065);
        TicketMachine(stage, .175);
        NumberBoard(stage, .29, .76);
        Cashier(stage, .44);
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
        c.Rectangle(-.18, -.76, .36, .24, Color("#CFF2EC"));
        c.Glow(0, -.64, .5, .4, Color("#8FE0D8"), .5);
        c.Rectangle(-.22, -.48, .44, .04, inks.Ink);
        // Integer division gives the row and the remainder the column: key 5 lands in column 2,
        // row 1, at x -.01 and y -.36.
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
        // The ticket starts at -.65, inside the slot that ends at -.64, so it seems to hang out of
        // it. Four steps of .04 along the torn edge bring the path back over its width of .16.
        c.Shape($"M-.08,-.65h.16v.2l-.04,-.03l-.04,.03l-.04,-.03l-.04,.03z", Inks.Paper);
    });

    /// <summary>
    /// The origin is raised to the middle of the board, so the drawing spreads both up and down
    /// from zero. The two rods end at -.4, behind the board's top edge at -.55, which hides their
    /// ends.
    /// </summary>
    static void NumberBoard(Stage stage, double at, double above) => stage.Stand(at, .26, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.5, -2, .04, 1.6, inks.Ink);
        c.Rectangle(.46, -2, .04, 1.6, inks.Ink);
        c.RoundRectangle(-.85, -.55, 1.7, 1.1, .06, inks.Ink);
        for (var i = -1; i <= 1; i++)
        {
            // Save and Restore keep each shift and scale to its own digit; without them the second
            // digit would start from the first one's place and size.
            c.Save();
            c.Translate((float)(i * .46), 0);
            c.Scale(.8f);
            c.Digit(1, Color("#FF6A4A"), .13);
            c.Restore();
        }
        c.Glow(0, 0, 1.6, 1.2, Color("#FF5A3C"), .35);
    }, above);

    static void Cashier(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .9, c =>
        {
            c.Rectangle(-.46, -1, .92, 1, inks.Indoors(Color("#7A5A44")));
            c.Shape($"M-.36,-.34v-.3c0,-.36 .72,-.36 .72,0v.3z", Mix(inks.Lamp, inks.Shine, .5));
            c.Oval(0, -.6, .055, .068, inks.Ink);
            // The shoulders and the window both end at -.34, just behind the ledge drawn below,
            // which covers -.35 to -.30 and hides the cut.
            c.Shape($"M-.15,-.34c0,-.24 .3,-.24 .3,0z", inks.Ink);
            c.Oval(.02, -.68, .035, .03, inks.Ink);
            // The limit lies half a step beyond the last bar at .3, so rounding in the repeated .1
            // can neither drop the seventh bar nor add an eighth. The bars come after the figure
            // to stand in front of it.
            for (var x = -.3; x < .35; x += .1) c.Line(x, -.9, x, -.42, Inks.Ochre, .012);
            c.Rectangle(-.5, -.35, 1, .05, Inks.Paper);
            c.Rectangle(-.5, -1.02, 1, .05, inks.Indoors(Inks.Ochre));
            c.Glow(0, -.55, .9, .6, inks.Lamp, .4);
        });
    }

    static void Desk(Stage stage, double at)
    {
        // The person comes first so that the counter covers the lower part. The rest is offset
        // from at, which keeps the group together when it moves.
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
            // Sixteen studs stand 22.5 degrees apart. Their distance of .91 is midway between the
            // inner disc at .82 and the door's edge at 1, so a change to either radius should move
            // them too.
            var (x, y) = (Math.Sin(i * Math.PI / 8), Math.Cos(i * Math.PI / 8));
            c.Oval(x * .91, -1.08 + y * .91, .045, .045, inks.Ink);
        }
        for (var i = 0; i < 6; i++)
        {
            var (x, y) = (Math.Sin(i * Math.PI / 3) * .5, Math.Cos(i * Math.PI / 3) * .5);
            c.Line(0, -1.08, x, -1.08 + y, Inks.Ochre, .08);
            c.Oval(x, -1.08 + y, .08, .08, inks.Ink);
        }
        // A corner radius of half the side turns the square frame into a ring around the same
        // centre, 0 and -1.08. The spokes reach .5, so their knobs sit outside the ring of .36.
        c.Frame(-.36, -1.44, .72, .72, .36, Inks.Ochre, .07);
        c.Oval(0, -1.08, .14, .14, inks.Ink);
        c.Rectangle(-1.24, -1.5, .24, .22, inks.Ink);
        c.Rectangle(-1.24, -.88, .24, .22, inks.Ink);
    });

    /// <summary>The pawnshop: seven clocks, seven times, and on every other thing a ticket.</summary>
    public static void Lombard(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#B09A40"));
        stage.Panelling(.2, Color("#5A4A28"), 18);
        stage.Shelf(.02, .33, .06, .56, 2, Color("#5A4A28"), 111, Shelves.Pledge, light: .45);
        stage.Shelf(.67, .98, .06, .56, 2, Color("#5A4A28"), 112, Shelves.Pledge, light: .45);
        (double At, double Radius, double Hours, Action<SKCanvas, Inks> Case)[] clocks =
        [
            (.055, .11, 2.3, Cuckoo), (.17, .14, 9.6, Sun), (.285, .115, 6.05, Tile), (.405, .13, 11.2, Pendulum),
            (.60, .14, 4.75, Cuckoo), (.735, .125, 7.4, Tile), (.90, .15, 12.9, Sun),
        ];
        foreach (var (at, radius, hours, around) in clocks)
        {
            // The case is drawn with the clock's radius as its unit and before the clock, which
            // then lies over its middle. A Tile reaching 1.3 units at radius .115 therefore
            // extends about .15 each way.
            stage.Stand(at, radius, c => around(c, inks), above: .76);
            stage.Clock(at, .76, radius, hours, rod: false);
        }
        stage.Person(.51, .62);
        // This uses the same place and height as the person above, so the ring stays on the head;
        // change both together. Ring and disc share the centre .065, -.865.
        stage.Stand(.51, .62, c =>
        {
            c.Frame(.03, -.9, .07, .07, .035, Inks.Ochre, .014);
            c.Oval(.065, -.865, .028, .028, inks.Shine);
        });
        stage.Counter(.37, .63, .24, Color("#4A3A24"), Inks.Ochre);
        stage.DeskLamp(.445, .275, .26, Color("#2F8A62"));
    }

    static void Cuckoo(SKCanvas c, Inks inks)
    {
        c.Shape($"M-1.2,1.3V-.8H-1.4L0,-1.65L1.4,-.8H1.2V1.3z", inks.Indoors(Color("#7A5034")));
        foreach (var (x, length) in (ReadOnlySpan<(double, double)>)[(-.4, .45), (.4, .3)])
        {
            // The cords start at the lower edge of the case, 1.3, and differ in length so the two
            // weights hang unevenly.
            c.Line(x, 1.3, x, 1.3 + length, Inks.Ochre, .07);
            c.Oval(x, 1.35 + length, .12, .2, Inks.Ochre);
        }
    }

    static void Pendulum(SKCanvas c, Inks inks)
    {
        c.RoundRectangle(-1.15, -1.25, 2.3, 3.9, .3, inks.Indoors(Color("#5E3A2A")));
        c.Rectangle(-.7, 1.15, 1.4, 1.25, inks.Ink);
        c.Line(0, 1.1, .2, 1.95, Inks.Ochre, .1);
        c.Oval(.2, 1.95, .26, .26, Inks.Ochre);
    }

    static void Tile(SKCanvas c, Inks inks) => c.RoundRectangle(-1.3, -1.3, 2.6, 2.6, .3, inks.Indoors(Color("#3F8A8C")));

    static void Sun(SKCanvas c, Inks inks)
    {
        // Rays are 18 degrees apart and alternate between 1.3 and 1.5 units. They all start at the
        // centre, where the clock is drawn over them afterwards.
        for (var i = 0; i < 20; i++) c.Line(0, 0, Math.Sin(i * Math.PI / 10) * (1.3 + i % 2 * .2), Math.Cos(i * Math.PI / 10) * (1.3 + i % 2 * .2), Inks.Ochre, .12);
    }
}
