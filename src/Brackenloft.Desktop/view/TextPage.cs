using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Desktop.View;

/// <summary>A text as it is set: one block, or a head with two columns below it.</summary>
public sealed record TextPage(TextBlock Head, TextBlock? Left = null, TextBlock? Right = null)
{
    public float Height => Head.MeasuredHeight + Math.Max(Left?.MeasuredHeight ?? 0, Right?.MeasuredHeight ?? 0);

    /// <summary>
    /// Where to cut a text that goes on below. Between two paragraphs it would seem to end: the cut belongs to the last line of words before it.
    /// </summary>
    public float EndOfWords(float height) =>
        Head.Lines.Where(line => line.Width > 0 && line.YCoord + line.Height * .7f <= height).Select(line => Math.Min(line.YCoord + line.Height, height)).LastOrDefault(height);

    public void Paint(SKCanvas canvas, float x, float y)
    {
        Lettering.Paint(canvas, Head, x, y);
        if (Left != null) Lettering.Paint(canvas, Left, x, y + Head.MeasuredHeight);
        if (Right != null) Lettering.Paint(canvas, Right, x + Head.MaxWidth!.Value / 2, y + Head.MeasuredHeight);
    }

    /// <summary>
    /// Puts the figures below a report's last fine line side by side, in slightly smaller letters if that keeps each on its line
    /// and all of them within the height.
    /// </summary>
    /// <returns>Nothing if there are few of them, or if they are too long for half the width.</returns>
    public static TextPage? InColumns(Sheet sheet, string text, SKSize room, Type type)
    {
        const int Fewest = 8;
        const float Between = 12;
        var lines = text.TrimEnd('\n').Split('\n');
        var head = Array.FindLastIndex(lines, line => line.Contains("···")) + 1;
        var half = head + (lines.Length - head + 1) / 2;
        if (head == 0 || lines.Length - head < Fewest) return null;

        var breadth = room.Width / 2 - Between;
        TextPage? largest = null;
        foreach (var share in (ReadOnlySpan<float>)[1, .95f, .9f, .85f, .8f, .75f])
        {
            var smaller = type with { Size = Math.Max(type.Size * share, Sheet.SmallestText) };
            if (lines.Skip(head).Any(line => sheet.WidthOf(line, smaller) > breadth)) continue;
            var page = new TextPage(Block(lines[..head], room.Width), Block(lines[head..half], breadth), Block(lines[half..], breadth));
            if (page.Height <= room.Height) return page;
            largest ??= page;

            TextBlock Block(string[] part, float width) => sheet.Set(string.Join('\n', part), width, smaller);
        }
        return largest;
    }
}
