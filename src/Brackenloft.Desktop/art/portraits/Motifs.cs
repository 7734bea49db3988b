/*
 * Draws one big emblem on the wall behind a person, mostly in the wall's light colour, with
 * details cut back in its base colour. Positions are numbers on the 180 by 240 paper that Print
 * lays out, set to stand around the head. Print may show more wall than that paper for tall or
 * wide boxes, so motifs that must reach an edge take it from wall.Area. Each method stands alone
 * and paints from back to front.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art.PortraitKit;

/// <summary>Single large shapes that frame the head.</summary>
public static class Motifs
{
    public static void Disc(Wall wall) => wall.Canvas.Oval(104, 92, 66, 66, wall.Light);

    public static void Window(Wall wall)
    {
        // The pane is one light block, and the bars are then painted over it in the wall colour.
        wall.Canvas.Rectangle(24, 16, 132, 170, wall.Light);
        wall.Canvas.Rectangle(66, 16, 5, 170, wall.Color);
        wall.Canvas.Rectangle(110, 16, 5, 170, wall.Color);
        wall.Canvas.Rectangle(24, 66, 132, 5, wall.Color);
    }

    public static void Arch(Wall wall)
    {
        // The curve does not reach its control height of -6: its top is a quarter of 90 plus three
        // quarters of -6, which is 18. The outer line peaks at 7.5 by the same sum.
        wall.Canvas.Shape($"M22,240V90C22,-6 160,-6 160,90V240z", wall.Light);
        wall.Canvas.Outline($"M12,240V90C12,-20 170,-20 170,90V240", wall.Light, 2.5);
    }

    public static void Rays(Wall wall)
    {
        for (var i = 0; i < 12; i++)
        {
            // Rays start every 30 degrees and are .26 radians wide, about 15 degrees, so light and
            // gap are nearly equal.
            var angle = i * Math.PI / 6;
            wall.Canvas.Shape($"M96,96L{96 + 400 * Math.Cos(angle)},{96 + 400 * Math.Sin(angle)}L{96 + 400 * Math.Cos(angle + .26)},{96 + 400 * Math.Sin(angle + .26)}z", wall.Light);
        }
    }

    public static void Porthole(Wall wall)
    {
        wall.Canvas.Oval(92, 88, 80, 80, wall.Light);
        wall.Canvas.Oval(92, 88, 67, 67, Pen.Mix(wall.Color, Figure.Ink, .35));
        // Each t mirrors the curve before it, so six pieces of 22 alternate crest and trough from
        // 27 to 159, the width of the glass at that height.
        wall.Canvas.Shape($"M27,104q11,-9 22,0t22,0t22,0t22,0t22,0t22,0C150,172 40,172 27,104z", Pen.Mix(wall.Color, wall.Light, .5));
        for (var i = 0; i < 12; i++)
            wall.Canvas.Oval(92 + 73.5 * Math.Cos(i * Math.PI / 6 + .26), 88 + 73.5 * Math.Sin(i * Math.PI / 6 + .26), 3, 3, wall.Color);
    }

    /// <summary>The face of a barometer; the hand points at bad weather.</summary>
    public static void Barometer(Wall wall)
    {
        wall.Canvas.Oval(92, 92, 78, 78, wall.Light);
        wall.Canvas.Oval(92, 92, 71, 71, Pen.Mix(wall.Color, wall.Light, .35));
        for (var i = 0; i < 36; i++)
        {
            var (across, down) = (Math.Cos(i * Math.PI / 18), Math.Sin(i * Math.PI / 18));
            // Ticks come every 10 degrees; every third one is thicker and reaches further in, to
            // 54 instead of 60.
            wall.Canvas.Line(92 + 67 * across, 92 + 67 * down, 92 + (i % 3 == 0 ? 54 : 60) * across, 92 + (i % 3 == 0 ? 54 : 60) * down, wall.Color, i % 3 == 0 ? 3.4 : 2);
        }
        wall.Canvas.Shape($"M88,95L150,38L95,99z", Figure.Red);
    }

    /// <summary>A counter window under a roller shutter.</summary>
    public static void Hatch(Wall wall)
    {
        wall.Canvas.Rectangle(16, 34, 148, 152, wall.Light);
        // Slats are 6.5 high at steps of 9. The last two start at 35 and 44 and so hang over the
        // opening, which begins at 34.
        for (var i = 0; i < 5; i++)
            wall.Canvas.Rectangle(12, 8 + i * 9, 156, 6.5, Pen.Mix(wall.Color, wall.Light, .55));
        wall.Canvas.Rectangle(wall.Area.Left, 184, wall.Area.Width, 9, Pen.Mix(wall.Light, SKColors.White, .2));
    }

    public static void Graph(Wall wall)
    {
        foreach (var (column, _, x, _) in wall.Cells(30, 1000))
        {
            var height = 78 + column * 17 + Wall.Vary(column, 3, 23);
            wall.Canvas.Rectangle(x + 4, 240 - height, 22, height, wall.Light.Alpha(.62));
            // Each piece spans 30 and rises 17, the same as the cell width and the growth per
            // column. Neighbours join exactly when Vary gives them equal values and break into
            // steps otherwise.
            wall.Canvas.Line(x - 15, 190 - height + 10, x + 15, 190 - height - 7, wall.Light, 3);
        }
    }

    /// <summary>The corner of a boxing ring.</summary>
    public static void Ropes(Wall wall)
    {
        wall.Canvas.Rectangle(134, wall.Area.Top, 16, 500, wall.Light);
        for (var i = 0; i < 3; i++)
        {
            var y = 46 + i * 44;
            wall.Canvas.Outline($"M{wall.Area.Left},{y + 10}L142,{y}L{wall.Area.Right},{y + 16}", wall.Light, 6);
            // Drawn after its rope, the pad hides the bend at 142, the middle of the post.
            wall.Canvas.RoundRectangle(130, y - 9, 24, 18, 3, Figure.Dark(wall.Color, .3));
        }
    }

    public static void Crane(Wall wall)
    {
        wall.Canvas.Outline($"M26,240V26M40,240V26M{wall.Area.Left},34H{wall.Area.Right}M40,48H{wall.Area.Right}M33,26V8M33,8L140,34", wall.Light, 3.4);
        for (var i = 0; i < 15; i++)
            wall.Canvas.Outline($"M26,{34 + i * 14}l14,14", wall.Light, 2);
        for (var x = 40.0; x < wall.Area.Right; x += 14)
            wall.Canvas.Outline($"M{x},48l7,-14l7,14", wall.Light, 2);
        wall.Canvas.Outline($"M156,48v48", wall.Light, 2);
        wall.Canvas.Rectangle(143, 96, 27, 20, wall.Light);
    }

    /// <summary>Heavy folds, gathered to the sides.</summary>
    public static void Curtain(Wall wall)
    {
        // Column 4 hangs straight, and the others lean away from it: column 0 ends 12 units to the
        // left, column 8 ends 12 to the right.
        foreach (var (column, _, x, _) in wall.Cells(22, 1000))
            wall.Canvas.Shape($"M{x + 4},{wall.Area.Top}h10q{column - 4},130 {(column - 4) * 3},300h-14z", wall.Light.Alpha(column % 2 == 0 ? .85 : .5));
        // The swags cover the tops of the folds. Their lowest point stays at a height of 26
        // wherever the wall begins: a top of -60 makes them 86 deep.
        foreach (var (_, _, x, _) in wall.Cells(44, 1000))
            wall.Canvas.Shape($"M{x},{wall.Area.Top}h44q-4,{26 - wall.Area.Top} -22,{26 - wall.Area.Top}t-22,{wall.Area.Top - 26}z", Pen.Mix(wall.Color, wall.Light, .6));
    }
}
