using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Desktop.View;

/// <summary>A text as it is set: one block, or a head with two columns below it.</summary>
public sealed record TextPage(TextBlock Head, TextBlock? Left = null, TextBlock? Right = null)
{
    public float Height => Head.MeasuredHeight + Math.Max(Left?.MeasuredHeight ?? 0, Right?.MeasuredHeight ?? 0);

    public void Paint(SKCanvas canvas, float x, float y)
    {
        Lettering.Paint(canvas, Head, x, y);
        if (Left != null) Lettering.Paint(canvas, Left, x, y + Head.MeasuredHeight);
        if (Right != null) Lettering.Paint(canvas, Right, x + Head.MaxWidth!.Value / 2, y + Head.MeasuredHeight);
    }

    /// <summary>Puts the figures below a report's last fine line side by side, if all but a few have room on half the width.</summary>
    public static TextPage? InColumns(Sheet sheet, string text, float width, Type type, int mostBroken = 3)
    {
        const int Fewest = 8;
        const float Between = 12;
        var lines = text.TrimEnd('\n').Split('\n');
        var head = Array.FindLastIndex(lines, line => line.Contains("···")) + 1;
        var half = head + (lines.Length - head + 1) / 2;
        if (head == 0 || lines.Length - head < Fewest) return null;
        var breadth = width / 2 - Between;
        if (lines.Skip(head).Count(line => sheet.WidthOf(line, type) > breadth) > mostBroken) return null;
        return new TextPage(Block(lines[..head], width), Block(lines[head..half], breadth), Block(lines[half..], breadth));

        TextBlock Block(string[] part, float room) => sheet.Set(string.Join('\n', part), room, type);
    }
}
