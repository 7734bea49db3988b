using SkiaSharp;

namespace Brackenloft.Desktop.Art.PortraitKit;

/// <summary>A pattern behind a person. It fills whatever area the frame leaves.</summary>
public delegate void Motif(Wall wall);

/// <summary>The two-colour wall behind a person, in kit units; the person stands around x 92.</summary>
public sealed class Wall
{
    Wall(SKCanvas canvas, SKRect area, Face face)
    {
        Canvas = canvas;
        Area = area;
        Color = Pen.Color(face.Back);
        Light = Pen.Color(face.BackLight);
    }

    public SKCanvas Canvas { get; }
    public SKRect Area { get; }
    public SKColor Color { get; }
    public SKColor Light { get; }

    public static void Draw(SKCanvas canvas, SKRect area, Face face)
    {
        var wall = new Wall(canvas, area, face);
        canvas.FadeDown(area.Left - 1, area.Top - 1, area.Width + 2, area.Height + 2, (0, Pen.Mix(wall.Color, wall.Light, .15)), (1, Pen.Mix(wall.Color, Pen.Color("#0E1B2C"), .35)));
        face.Motif(wall);
    }

    /// <summary>Places for a repeated thing: column and row numbers with the upper left corner of each cell.</summary>
    public IEnumerable<(int Column, int Row, double X, double Y)> Cells(double width, double height)
    {
        for (var row = (int)Math.Floor(Area.Top / height); row * height < Area.Bottom; row++)
            for (var column = (int)Math.Floor(Area.Left / width); column * width < Area.Right; column++)
                yield return (column, row, column * width, row * height);
    }

    /// <summary>A number from 0 up to a limit that looks like chance but never changes.</summary>
    public static int Vary(int column, int row, int limit) => (((column * 37 + row * 59 + column * row * 13) % limit) + limit) % limit;
}
