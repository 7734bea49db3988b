/*
 * Sets the lines in equal columns on a panel at the foot of a zone. HeightOf and DrawAtFoot both
 * go through Arrange, so they agree on the height as long as they get the same lines and width.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>The record of a game in progress, in small letters and as many columns as find room.</summary>
public static class LogView
{
    const float Padding = 18, Between = 24;

    sealed record Grid(float Column, int Rows, float Row, Type Type)
    {
        public float Height => Rows * Row + Padding;
    }

    /// <summary>
    /// Needs at least one line, as Max throws on none; both callers check that first.
    /// </summary>
    static Grid Arrange(Sheet sheet, IReadOnlyList<string> lines, float width)
    {
        var type = sheet.Label;
        var column = lines.Max(line => sheet.WidthOf(line, type)) + Between;
        // The last column needs no gap behind it, so one Between is added back.
        var columns = Math.Max(1, (int)((width - 2 * Padding + Between) / column));
        return new Grid(column, (lines.Count + columns - 1) / columns, Sheet.LineOf(type.Size), type);
    }

    /// <summary>What it takes from the text above it.</summary>
    public static float HeightOf(Sheet sheet, IReadOnlyList<string> lines, float width) =>
        lines.Count == 0 ? 0 : Arrange(sheet, lines, width).Height + Sheet.Gap;

    public static void DrawAtFoot(Sheet sheet, IReadOnlyList<string> lines, SKRect zone)
    {
        if (lines.Count == 0) return;
        var grid = Arrange(sheet, lines, zone.Width);
        zone.Top = zone.Bottom - grid.Height;
        sheet.Panel(zone);
        for (var i = 0; i < lines.Count; i++)
        {
            // Fills downwards first: with 4 rows, index 5 lands in the second column, second row.
            var (x, y) = (zone.Left + Padding + i / grid.Rows * grid.Column, zone.Top + Padding / 2 + i % grid.Rows * grid.Row);
            sheet.Write(lines[i], x, y, grid.Column, grid.Type);
        }
    }
}
