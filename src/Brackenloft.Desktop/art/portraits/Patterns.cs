/*
 * Covers a wall with one small thing, repeated in the wall's light colour, with details cut back
 * in its base colour. Nearly every method walks the grid from wall.Cells, which yields column, row
 * and the corner of each cell, and draws one item there; Slant steps across the wall itself.
 * Wall.Vary turns cell numbers into small differences of height, strength or position, and the
 * parity of row or column shifts or fades alternate items. Cell sizes and the numbers inside the
 * loops belong together: change one, and gaps or overlaps appear between neighbours.
 */
namespace Brackenloft.Desktop.Art.PortraitKit;

/// <summary>Walls covered with one thing, repeated.</summary>
public static class Patterns
{
    public static void Rain(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(30, 44))
        {
            // The second call swaps column and row and uses another limit, so that the sideways
            // and downward shifts do not go hand in hand.
            var (left, top) = (x + Wall.Vary(column, row, 23), y + Wall.Vary(row, column, 31));
            wall.Canvas.Line(left, top, left - 7, top + 30, wall.Light, 2);
        }
    }

    /// <summary>Bottles on shelves.</summary>
    public static void Shelf(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(20, 64))
        {
            // Bottles differ in height but all stand on the shelf at y + 62: a Vary of 2 gives 38,
            // so the body starts at y + 24.
            var height = 26 + Wall.Vary(column, row, 3) * 6;
            // The board is half a unit wider than its cell, which closes the seam to the next one.
            wall.Canvas.Rectangle(x, y + 62, 20.5, 5, wall.Light);
            wall.Canvas.Rectangle(x + 5, y + 62 - height, 11, height, wall.Light.Alpha(.75));
            // The neck reaches one unit into the body so that no gap shows between them.
            wall.Canvas.Rectangle(x + 8.5, y + 53 - height, 4, 10, wall.Light.Alpha(.75));
        }
    }

    public static void Books(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(13, 58))
        {
            var height = 36 + Wall.Vary(column, row, 5) * 3;
            // With the arguments swapped, strength varies apart from height. A Vary of 3 gives .5
            // + .39, or .89.
            var spine = wall.Light.Alpha(.5 + Wall.Vary(row, column, 4) * .13);
            wall.Canvas.Rectangle(x + 1, y + 53 - height, 11, height, spine);
            // The label is a band in the wall colour, 7 units below the top of the book whatever
            // its height.
            wall.Canvas.Rectangle(x + 3, y + 60 - height, 7, 3, wall.Color);
            wall.Canvas.Rectangle(x, y + 53, 13.5, 5, wall.Light);
        }
    }

    public static void Blinds(Wall wall)
    {
        // A column of 1000 is far wider than the paper, and only y is used, since each slat takes
        // its left edge and width from wall.Area.
        foreach (var (_, _, _, y) in wall.Cells(1000, 17))
            wall.Canvas.Rectangle(wall.Area.Left, y + 8, wall.Area.Width, 8, wall.Light);
    }

    public static void City(Wall wall)
    {
        foreach (var (column, _, x, _) in wall.Cells(27, 1000))
        {
            // The roof rises as Vary grows: a value of 40 puts it at 70, and the house then runs
            // 260 down, past the bottom of the paper.
            var roof = 110 - Wall.Vary(column, 1, 60);
            wall.Canvas.Rectangle(x - 4, roof, 25, 260, wall.Light);
            for (var pane = 0; pane < 18; pane++)
                if (Wall.Vary(column, pane, 5) > 0)
                    wall.Canvas.Rectangle(x + 1 + pane % 2 * 9, roof + 8 + pane / 2 * 14, 5, 7, wall.Color);
        }
    }

    public static void Tiles(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(26, 26))
            wall.Canvas.RoundRectangle(x + 1.2, y + 1.2, 23.6, 23.6, 2, wall.Light.Alpha((column + row) % 2 == 0 ? .8 : .42));
    }

    public static void Bricks(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(38, 17))
            wall.Canvas.Rectangle(x + (row % 2 == 0 ? 0 : 19) + 1.5, y + 1.5, 35, 14, wall.Light.Alpha(.4 + Wall.Vary(column, row, 4) * .15));
    }

    public static void Waves(Wall wall)
    {
        foreach (var (_, row, x, y) in wall.Cells(36, 22))
            wall.Canvas.Outline($"M{x + (row % 2 == 0 ? 0 : 18)},{y + 12}q9,-13 18,0t18,0", wall.Light, 4);
    }

    /// <summary>Prison bars before a lit corridor.</summary>
    public static void Bars(Wall wall)
    {
        wall.Canvas.Rectangle(wall.Area.Left, 22, wall.Area.Width, 9, wall.Light);
        foreach (var (_, _, x, _) in wall.Cells(26, 1000))
            wall.Canvas.Rectangle(x + 8, wall.Area.Top, 8, 600, wall.Light);
    }

    public static void Clocks(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(52, 54))
        {
            var (left, top) = (x + 26 + (row % 2 == 0 ? 0 : 26), y + 26);
            // The steps are twelfths of a turn, measured clockwise from the right: a value of 3
            // points the long hand straight down.
            var angle = Wall.Vary(column, row, 12) * Math.PI / 6;
            wall.Canvas.Oval(left, top, 20, 20, wall.Light);
            // One stroke goes from the long hand's tip to the centre and out to the short one. The
            // short hand's angle is derived from the long one, so a single Vary sets both.
            wall.Canvas.Outline($"M{left + 13 * Math.Cos(angle)},{top + 13 * Math.Sin(angle)}L{left},{top}L{left + 9 * Math.Cos(angle * 3 + 1)},{top + 9 * Math.Sin(angle * 3 + 1)}", wall.Color, 2.8);
        }
    }

    public static void Keys(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(30, 46))
        {
            wall.Canvas.Oval(x + 15, y + 12, 7.5, 7.5, wall.Light);
            wall.Canvas.Oval(x + 15, y + 11, 3.2, 3.2, wall.Color);
            // Only the lower bit of the key varies in length; the upper is fixed at 5.
            wall.Canvas.Outline($"M{x + 15},{y + 19}v16M{x + 15},{y + 34}h{5 + Wall.Vary(column, row, 3)}M{x + 15},{y + 28}h5", wall.Light, 3.2);
        }
    }

    public static void Notes(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(44, 60))
        {
            for (var line = 0; line < 5; line++)
                wall.Canvas.Rectangle(x, y + 10 + line * 8, 44.5, 1.6, wall.Light.Alpha(.7));
            // The note head moves in steps of 7: a Vary of 2 puts it at y + 32. The stem starts
            // from the same value and follows it.
            var head = y + 18 + Wall.Vary(column, row, 4) * 7;
            wall.Canvas.Oval(x + 18, head, 6, 4.6, wall.Light);
            wall.Canvas.Outline($"M{x + 23},{head}v-22q3,7 8,8", wall.Light, 2.4);
        }
    }

    public static void Chessboard(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(30, 30))
            if ((column + row) % 2 == 0)
                wall.Canvas.Rectangle(x, y, 30, 30, wall.Light);
    }

    /// <summary>A crossword nobody has finished.</summary>
    public static void Crossword(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(22, 22))
            if (Wall.Vary(column, row, 7) > 1)
                wall.Canvas.Rectangle(x + 1, y + 1, 20, 20, wall.Light);
    }

    public static void Lockers(Wall wall)
    {
        foreach (var (_, _, x, y) in wall.Cells(36, 96))
        {
            wall.Canvas.RoundRectangle(x + 2, y + 2, 32, 92, 2, wall.Light);
            for (var slit = 0; slit < 4; slit++)
                wall.Canvas.Rectangle(x + 9, y + 12 + slit * 6, 18, 2.4, wall.Color);
            wall.Canvas.Rectangle(x + 27, y + 48, 3, 12, wall.Color);
        }
    }

    public static void Pegboard(Wall wall)
    {
        foreach (var (_, row, x, y) in wall.Cells(16, 14))
            wall.Canvas.Oval(x + (row % 2 == 0 ? 4 : 12), y + 7, 3, 3, wall.Light);
    }

    public static void Diamonds(Wall wall)
    {
        foreach (var (_, row, x, y) in wall.Cells(40, 28))
        {
            var left = x + (row % 2 == 0 ? 0 : 20);
            // A diamond is 44 high in rows of 28 and reaches into the rows around it; the
            // half-cell shift of 20 lets the points pass between neighbours.
            wall.Canvas.Shape($"M{left + 20},{y - 8}l13,22l-13,22l-13,-22z", wall.Light.Alpha(row % 2 == 0 ? .9 : .5));
        }
    }

    public static void Leaves(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(46, 40))
        {
            // Side mirrors the leaf and its vein, and it flips from one cell to the next.
            var (left, top, side) = (x + (row % 2 == 0 ? 8 : 30), y + 6, (column + row) % 2 == 0 ? 1 : -1);
            wall.Canvas.Shape($"M{left},{top + 34}C{left - side * 22},{top + 16} {left - side * 6},{top - 8} {left + side * 20},{top - 8}C{left + side * 24},{top + 16} {left + side * 12},{top + 30} {left},{top + 34}z", wall.Light.Alpha(row % 2 == 0 ? .9 : .55));
            wall.Canvas.Outline($"M{left},{top + 34}L{left + side * 14},{top}", wall.Color, 1.8);
        }
    }

    public static void Stars(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(38, 40))
        {
            var (left, top, size) = (x + (row % 2 == 0 ? 10 : 29), y + 20, 7 + Wall.Vary(column, row, 3) * 4);
            // All four sides bend towards the centre, which gives thin points. The size is the
            // reach of a point: a Vary of 2 makes it 15.
            wall.Canvas.Shape($"M{left},{top - size}Q{left},{top} {left + size},{top}Q{left},{top} {left},{top + size}Q{left},{top} {left - size},{top}Q{left},{top} {left},{top - size}z", wall.Light);
        }
    }

    public static void Slant(Wall wall)
    {
        // Bands climb to the right by the full height of the wall, so the first must start well to
        // the left. Ten steps of 34 cover the upper left corner for walls up to 340 high.
        for (var x = wall.Area.Left - 340; x < wall.Area.Right; x += 34)
            wall.Canvas.Shape($"M{x},{wall.Area.Bottom}l{wall.Area.Height},{-wall.Area.Height}h16l{-wall.Area.Height},{wall.Area.Height}z", wall.Light);
    }

    public static void Scales(Wall wall)
    {
        foreach (var (_, row, x, y) in wall.Cells(36, 18))
        {
            var left = x + (row % 2 == 0 ? 0 : 18);
            // Discs of radius 17 in rows of 18 overlap the next row, so whichever row is drawn
            // later covers part of the other and makes the scales.
            wall.Canvas.Oval(left + 18, y, 17, 17, wall.Light);
            wall.Canvas.Oval(left + 18, y, 11.5, 11.5, wall.Color);
            wall.Canvas.Oval(left + 18, y, 6, 6, wall.Light);
        }
    }

    public static void Tallies(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(44, 36))
        {
            for (var i = 0; i < 4; i++)
                wall.Canvas.Outline($"M{x + 8 + i * 7},{y + 7}l{Wall.Vary(column, i, 3) - 1},20", wall.Light, 2.6);
            // A value of 0 leaves the group at four strokes, without the one across.
            if (Wall.Vary(column, row, 4) > 0)
                wall.Canvas.Outline($"M{x + 4},{y + 24}L{x + 34},{y + 9}", wall.Light, 2.6);
        }
    }

    /// <summary>A blackboard with proofs on it.</summary>
    public static void Geometry(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(58, 52))
        {
            switch (Wall.Vary(column, row, 3))
            {
                // A triangle with its right angle at the lower left, marked by the small square
                // corner.
                case 0: wall.Canvas.Outline($"M{x + 10},{y + 40}h34l-34,-28zM{x + 10},{y + 34}h6v6", wall.Light, 2.2); break;
                // A corner radius of 15 on a frame of 30 makes a circle, and the line starts at
                // its centre.
                case 1: wall.Canvas.Frame(x + 12, y + 10, 30, 30, 15, wall.Light, 2.2); wall.Canvas.Outline($"M{x + 27},{y + 25}l10,-10", wall.Light, 2.2); break;
                default: wall.Canvas.Outline($"M{x + 8},{y + 27}l5,-3l5,16l8,-28h24M{x + 31},{y + 21}l10,14M{x + 41},{y + 21}l-10,14", wall.Light, 2.2); break;
            }
        }
    }

    /// <summary>The four suits.</summary>
    public static void Suits(Wall wall)
    {
        foreach (var (column, row, x, y) in wall.Cells(40, 40))
        {
            var (left, top) = (x + 20, y + 20);
            // Hearts fall on even cells and diamonds, fainter, on odd ones.
            if ((column + row) % 2 == 0)
                wall.Canvas.Shape($"M{left},{top + 13}C{left - 24},{top - 3} {left - 8},{top - 18} {left},{top - 6}C{left + 8},{top - 18} {left + 24},{top - 3} {left},{top + 13}z", wall.Light);
            else
                wall.Canvas.Shape($"M{left},{top - 14}l10,14l-10,14l-10,-14z", wall.Light.Alpha(.6));
        }
    }
}
