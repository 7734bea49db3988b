using Brackenloft.Desktop.Art;
using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Desktop.View;

/// <summary>A report: heading and a few words, then rows that scroll under their column names.</summary>
public static class TableView
{
    const float Padding = 24, CellPadding = 9, RowHeight = 46, BarRoom = 14;

    public static void Draw(Sheet sheet, string text, Table table, SKRect box)
    {
        sheet.Panel(box);
        var top = box.Top + 12 + sheet.Write(text, box.Left + Padding, box.Top + 12, box.Width - 2 * Padding, sheet.Story with { Size = sheet.TextSize * .95f }) + 12;
        var rows = new SKRect(box.Left + Padding * .7f, top, box.Right - Padding * .7f - BarRoom, box.Bottom - 12);
        var height = Math.Max(Math.Min(RowHeight, (rows.Height - 4) / 7), sheet.TextSize * .91f * 1.36f + 6);

        sheet.Canvas.Rectangle(rows.Left, rows.Top, rows.Width, height, Glass.Foot);
        Cells(sheet, table, [.. table.Columns.Select(column => column.Heading)], rows.Left, rows.Top, rows.Width, height, Glass.Caption, isHeading: true);
        rows.Top += height;
        sheet.Scrolled("table", text, rows, height * table.Rows.Count, (y, scroll) =>
        {
            for (var i = 0; i < table.Rows.Count; i++) Row(sheet, table, i, SKRect.Create(rows.Left, y + i * height, rows.Width, height), scroll);
        });
    }

    static void Row(Sheet sheet, Table table, int index, SKRect box, Scroll scroll)
    {
        var (cells, press) = table.Rows[index];
        if (index % 2 == 1) sheet.Canvas.Rectangle(box.Left, box.Top, box.Width, box.Height, sheet.Theme.OddRow);
        var light = press == null ? 0 : sheet.Hand.LightAt(box);
        if (light > 0) sheet.Canvas.Rectangle(box.Left, box.Top, box.Width, box.Height, (sheet.Hand.IsHeld(press!) ? Glass.Pressed : Glass.Lit).Alpha(light));
        sheet.Canvas.Line(box.Left, box.Bottom, box.Right, box.Bottom, sheet.Theme.Line, 1);
        Cells(sheet, table, cells, box.Left, box.Top, box.Width, box.Height, Pen.Mix(sheet.Theme.Text, Glass.CaptionOnLight, light));
        if (press == null) return;
        sheet.Hand.Targets.Add(new Target(press, box, 0, scroll));
        if (sheet.Hand.IsFocused(press)) sheet.Canvas.Frame(box.Left + 1, box.Top + 1, box.Width - 2, box.Height - 2, 3, Glass.Lit, 3);
    }

    static void Cells(Sheet sheet, Table table, IReadOnlyList<string> cells, float x, float y, float width, float height, SKColor color, bool isHeading = false)
    {
        for (var i = 0; i < table.Columns.Count; i++)
        {
            var column = table.Columns[i];
            var room = width * (float)column.Width;
            var type = new Type(FontRole.Interface, sheet.TextSize * .91f, color)
            {
                Bold = isHeading || i == 0,
                Alignment = column.IsFigure ? TextAlignment.Right : TextAlignment.Left,
            };
            if (i < cells.Count) sheet.WriteInside(cells[i], Pen.Box(x + CellPadding, y, room - 2 * CellPadding, height), type, keepLines: true);
            x += room;
        }
    }
}
