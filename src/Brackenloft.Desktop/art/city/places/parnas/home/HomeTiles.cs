/*
 * Paints the bathroom wall for a given shower level. Below 2 it reuses the bare concrete of
 * HomeWall, with LeftoverTiles on top at level 1; from 2 up it lays a plain glaze, lets Tiles draw
 * joints and odd tiles over it, and adds a border or plinth last.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The walls of the bathroom: concrete, leftovers, a builder's pale green, and at last the tiles one wanted.</summary>
public static class HomeTiles
{
    static readonly SKColor Teal = Color("#2C6670");

    public static void Wall(Stage stage, int shower)
    {
        var inks = stage.Inks;
        if (shower < 2)
        {
            stage.HomeWall(0);
            if (shower == 1) LeftoverTiles(stage);
            return;
        }
        var (tile, high) = shower == 2 ? (Color("#BFDAD2"), .78) : (Teal, 1.0);
        stage.BackWall(shower == 2 ? Color("#EDEADF") : Teal);
        var glaze = inks.Indoors(tile);
        stage.Block(0, 1, 0, high, glaze);
        // Equal sides tell Tiles to stack the courses straight with dark joints; unequal ones give
        // shifted courses with light joints.
        Tiles(stage, high, shower == 2 ? .13 : .10, shower == 2 ? .13 : .20, glaze);
        if (shower == 2) stage.Block(0, 1, high, high + .03, inks.Indoors(Color("#5E9C98")));
        else stage.Block(0, 1, 0, .05, inks.Indoors(Color("#1E434C")));
    }

    /// <summary>Courses of tiles, every second one shifted; a few came out of the kiln a little different.</summary>
    static void Tiles(Stage stage, double high, double tall, double wide, SKColor glaze) => stage.Stand(0, 1, c =>
    {
        var (inks, random) = (stage.Inks, new Random(630));
        var joint = Mix(glaze, tall == wide ? inks.Ink : inks.Shine, .24);
        // The margin of .01 absorbs rounding: ten steps of .10 add up to slightly less than 1, and
        // without it an eleventh, hair-thin course would be drawn.
        for (var (y, row) = (0.0, 0); y < high - .01; y += tall, row++)
        {
            var up = Math.Min(tall, high - y);
            // Odd courses start half a tile to the left, at -.10 for a width of .20.
            for (var x = wide == tall ? 0 : row % 2 * -wide / 2; x * stage.Ground < stage.Width; x += wide)
            {
                // Drawn for each tile, whether it is tinted or not. Two values in seven tint it,
                // one lighter and one darker.
                var odd = random.Next(7);
                if (odd < 2) c.Rectangle(x, -y - up, wide, up, Mix(glaze, odd == 0 ? inks.Shine : inks.Ink, .06));
                c.Rectangle(x, -y - up, .007, up, joint);
            }
            c.Rectangle(0, -y - up, stage.Width / stage.Ground, .007, joint);
        }
    });

    /// <summary>Half a box from one neighbour, half a box from another.</summary>
    static void LeftoverTiles(Stage stage) => stage.Stand(.145, .13, c =>
    {
        var inks = stage.Inks;
        SKColor[] glazes = [Color("#E6E1D2"), Color("#8FB9B4"), Color("#E6E1D2"), Color("#C9B48A"), Color("#E6E1D2"), Color("#6E93A6")];
        for (var row = 0; row < 6; row++)
        {
            for (var column = -6; column < 6; column++)
            {
                // Row 5 is the top one. It keeps columns -3 to 1 and 3, and row 4 loses its last
                // tile, so the patch ends raggedly.
                if (row == 5 && column is < -3 or 2 or > 3 || row == 4 && column == 5) continue;
                // Adding 70 keeps the index from going negative, since % keeps the sign in C#: row
                // 0, column -6 gives 28, and so glaze 4. The .03 left free around a tile shows
                // concrete as the joint.
                c.Rectangle(column + .03, -row - .97, .94, .94, inks.Indoors(glazes[(row * 5 + column * 7 + 70) % 6]));
            }
        }
    });
}
