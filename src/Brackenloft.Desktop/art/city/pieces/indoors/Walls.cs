using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Walls of rooms: paint, panelling, tiles, columns.</summary>
public static class Walls
{
    /// <summary>The back wall, darker toward the ceiling.</summary>
    public static void BackWall(this Stage stage, SKColor color)
    {
        var wall = stage.Inks.Indoors(color);
        stage.Fade(0, 1, 0, 1, Mix(wall, stage.Inks.Ink, .45), wall);
    }

    /// <summary>Boards or tiles up to a man's shoulder, divided into equal fields.</summary>
    public static void Panelling(this Stage stage, double high, SKColor color, int fields)
    {
        var wood = stage.Inks.Indoors(color);
        stage.Block(0, 1, 0, high, wood);
        stage.Block(0, 1, high - .02, high + .015, Mix(wood, stage.Inks.Shine, .3));
        for (var i = 0; i < fields; i++)
        {
            stage.Block((i + .12) / fields, (i + .88) / fields, high * .14, high * .82, Mix(wood, stage.Inks.Ink, .22));
            stage.Block((i + .12) / fields, (i + .88) / fields, high * .14, high * .17, Mix(wood, stage.Inks.Shine, .18));
        }
    }

    /// <summary>Oil paint on the lower part of the wall, with a thin line over it.</summary>
    public static void Dado(this Stage stage, double high, SKColor color, SKColor line)
    {
        stage.Block(0, 1, 0, high, stage.Inks.Indoors(color));
        stage.Block(0, 1, high - .01, high + .01, stage.Inks.Indoors(line));
    }

    /// <summary>The joints between tiles, from <paramref name="low"/> up to <paramref name="high"/>.</summary>
    public static void Tiles(this Stage stage, double low, double high, double wide, double tall, SKColor joint)
    {
        for (var x = .0; x < 1; x += wide) stage.Block(x, x + .0014, low, high, joint);
        for (var y = low + tall; y < high; y += tall) stage.Block(0, 1, y, y + .008, joint);
    }

    /// <summary>A column from the floor to beyond the upper edge, <paramref name="wide"/> as a share of the room's height.</summary>
    public static void Column(this Stage stage, double at, double wide, SKColor stone, SKColor foot) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        stone = inks.Indoors(stone);
        foot = inks.Indoors(foot);
        c.Rectangle(-wide / 2, -1, wide, 1, stone);
        c.Rectangle(-wide / 2, -1, wide * .18, 1, Mix(stone, inks.Shine, .25));
        c.Rectangle(wide * .12, -1, wide * .38, 1, Mix(stone, inks.Ink, .28));
        c.Outline($"M{-wide * .3},-.2q.08,-.2 .03,-.34t.06,-.3", Mix(stone, inks.Ink, .3), .008);
        c.Rectangle(-wide * .67, -.1, wide * 1.34, .1, foot);
        c.Rectangle(-wide * .62, -.13, wide * 1.24, .03, Mix(foot, inks.Shine, .4));
        c.Rectangle(-wide * .67, -1, wide * 1.34, .07, Inks.Ochre);
    });

    /// <summary>Bare bricks over the whole wall, a few of them from another load.</summary>
    public static void Bricks(this Stage stage, SKColor seam, SKColor odd)
    {
        const double Course = .075;
        var (inks, h) = (stage.Inks, stage.Ground);
        var (joint, light) = (inks.Indoors(seam), inks.Indoors(odd));
        for (var row = 0; row * Course < 1; row++)
        {
            var y = stage.Up(row * Course);
            stage.Canvas.Rectangle(0, y, stage.Width, h * .008, joint.Alpha(.7));
            var brick = 0;
            for (var x = row % 2 * -.09 * h; x < stage.Width; x += .18 * h, brick++)
            {
                if ((row * 5 + brick * 3) % 11 == 0) stage.Canvas.Rectangle(x, y - Course * h, .18 * h, Course * h, light.Alpha(.5));
                stage.Canvas.Rectangle(x, y - Course * h, h * .008, Course * h, joint.Alpha(.7));
            }
        }
    }
}
