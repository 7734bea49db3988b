using System.Globalization;
using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>
/// One shape of a flat drawing on a 40 x 40 field: either part of the object or a detail cut into it.
/// <paramref name="Line"/> 0 fills the path, anything else draws it as a line of that width.
/// </summary>
public sealed record Mark(string Path, bool Cut, double Line = 0)
{
    public static Mark Body(string path) => new(path, false);
    public static Mark Body(double line, string path) => new(path, false, line);
    public static Mark Hole(string path) => new(path, true);
    public static Mark Hole(double line, string path) => new(path, true, line);

    public static string Dot(double x, double y, double radius) => Oval(x, y, radius, radius);

    public static string Oval(double x, double y, double radiusX, double radiusY) => string.Create(
        CultureInfo.InvariantCulture,
        $"M{x - radiusX},{y}a{radiusX},{radiusY} 0 1,0 {2 * radiusX},0a{radiusX},{radiusY} 0 1,0 {-2 * radiusX},0z");

    /// <summary>A rectangle with rounded corners.</summary>
    public static string Plate(double x, double y, double width, double height, double radius) => string.Create(
        CultureInfo.InvariantCulture,
        $"M{x + radius},{y}h{width - 2 * radius}q{radius},0 {radius},{radius}v{height - 2 * radius}q0,{radius} {-radius},{radius}h{2 * radius - width}q{-radius},0 {-radius},{-radius}v{2 * radius - height}q0,{-radius} {radius},{-radius}z");

    /// <summary>Draws the marks in order into the box. Without a colour for the details the ground shows through them.</summary>
    public static void Draw(SKCanvas canvas, SKRect box, IEnumerable<Mark> marks, SKColor body, SKColor? detail = null)
    {
        canvas.Save();
        canvas.Translate(box.Left, box.Top);
        canvas.Scale(box.Width / 40, box.Height / 40);
        // Without bounds the layer would be as large as the page.
        if (detail is null)
            canvas.SaveLayer(new SKRect(-2, -2, 42, 42), null);
        foreach (var mark in marks)
        {
            using var paint = mark.Line == 0 ? Pen.Fill(body) : Pen.Stroke(body, mark.Line);
            if (mark.Cut && detail is null)
            {
                paint.BlendMode = SKBlendMode.Clear;
                // A hair wider, or a cut along the edge of the object leaves a ghost of that edge.
                if (mark.Line == 0)
                    (paint.Style, paint.StrokeWidth) = (SKPaintStyle.StrokeAndFill, .4f);
            }
            else if (mark.Cut)
                paint.Color = detail.GetValueOrDefault();
            using var path = SKPath.ParseSvgPathData(mark.Path);
            canvas.DrawPath(path, paint);
        }
        if (detail is null)
            canvas.Restore();
        canvas.Restore();
    }
}
