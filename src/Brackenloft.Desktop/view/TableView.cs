/*
 * Lays out and paints a report's text and table in one panel. Draw sets the text, gets the columns
 * from Places and paints both in the callback it hands to sheet.Scrolled; Headings and Row end in
 * Cells, which puts each cell into its column's Place. WishedHeight adds up the same parts without
 * painting, so a change to the spacing in Draw belongs there too. Rows that can be pressed are
 * registered with the sheet's Hand as they are painted.
 */
using Brackenloft.Desktop.Art;
using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Desktop.View;

/// <summary>A report: its text, then rows under their column names. All of it scrolls as one page, only the column names stay in sight.</summary>
public static class TableView
{
    /// <summary>
    /// BarRoom comes off the width whether or not the page scrolls, so line breaks don't depend on
    /// scrolling.
    /// </summary>
    const float Padding = 24, Above = 12, CellPadding = 9, TightPadding = 5, RowHeight = 46, BarRoom = 14;

    /// <summary>A column as it is set: where it stands in its row, and its type.</summary>
    sealed record Place(float Left, float Width, Type Type);

    /// <summary>The height at which nothing has to be scrolled.</summary>
    public static float WishedHeight(Sheet sheet, string text, Table table, float width) =>
        SetText(sheet, text, width - 2 * Padding - BarRoom).Height + 3 * Above + RowHeight * (table.Rows.Count + 1)
        + table.Rows.Sum(MoreLines) * Sheet.LineOf(SizeOf(sheet));

    static float SizeOf(Sheet sheet) => sheet.TextSize * .91f;

    /// <summary>Lines of a row below its first, such as a note under a name.</summary>
    static int MoreLines(Row row) => row.Cells.Max(cell => cell.Count(letter => letter == '\n'));

    /// <summary>Long figures stand side by side, so that the table comes into sight.</summary>
    static TextPage SetText(Sheet sheet, string text, float width)
    {
        var type = sheet.Story with { HasAir = false };
        // The height is unlimited, so InColumns returns the first size whose lines fit half the
        // width. It gives null without a fine line or with fewer than eight lines below it; then
        // one block takes the full width.
        return TextPage.InColumns(sheet, text, new SKSize(width, float.MaxValue), type) ?? new TextPage(sheet.Set(text, width, type));
    }

    /// <summary>Grows from the zone's foot as far up as it must.</summary>
    public static void Draw(Sheet sheet, string text, Table table, SKRect zone)
    {
        var inside = new SKRect(zone.Left + Padding * .7f, zone.Top + Above, zone.Right - Padding * .7f - BarRoom, zone.Bottom - Above);
        // With the .7 above this makes one whole Padding on each side, so the text breaks as
        // WishedHeight measured it, while the table reaches further out.
        var beside = Padding * .3f;
        var words = SetText(sheet, text, inside.Width - 2 * beside);
        var textHeight = text == "" ? 0 : words.Height + Above;
        var places = Places(sheet, table, inside.Width);
        // A ninth of the height, at most 46, but no less than a line of letters needs: 360 gives
        // 40, while 540 would give 60 and gets 46.
        var rowHeight = Math.Max(Math.Min(RowHeight, inside.Height / 9), Sheet.LineOf(places[0].Type.Size) + 6);
        var line = Sheet.LineOf(places[0].Type.Size);
        var height = textHeight + rowHeight * (table.Rows.Count + 1) + table.Rows.Sum(MoreLines) * line;

        // A short page moves the top down towards the foot; one taller than the zone keeps the top
        // and scrolls.
        inside.Top = Math.Max(inside.Top, inside.Bottom - height);
        sheet.Panel(new SKRect(zone.Left, inside.Top - Above, zone.Right, zone.Bottom));
        // Set in the callback and read after Scrolled, which has to run it before returning.
        var headings = 0f;
        sheet.Scrolled("table", text, inside, height, (top, scroll) =>
        {
            words.Paint(sheet.Canvas, inside.Left + beside, top);
            headings = top + textHeight;
            // Once the headings have moved above the visible part, their pinned copy hides one
            // row's height there.
            scroll.Covered = headings < inside.Top ? rowHeight : 0;
            Headings(sheet, table, SKRect.Create(inside.Left, headings, inside.Width, rowHeight), places);
            var y = headings + rowHeight;
            foreach (var (i, row) in table.Rows.Index())
            {
                var box = SKRect.Create(inside.Left, y, inside.Width, rowHeight + MoreLines(row) * line);
                Row(sheet, row, box, places, scroll, isOdd: i % 2 == 1);
                y = box.Bottom;
            }
        });
        // Painted after the rows, so that it lies over those passing beneath.
        if (headings < inside.Top) Headings(sheet, table, SKRect.Create(inside.Left, inside.Top, inside.Width, rowHeight), places);
    }

    static void Headings(Sheet sheet, Table table, SKRect row, Place[] places)
    {
        sheet.Canvas.Rectangle(row.Left, row.Top, row.Width, row.Height, Glass.Foot);
        Cells(sheet, [.. table.Columns.Select(column => $"<b>{column.Heading}</b>")], row, places, Glass.Caption);
    }

    static void Row(Sheet sheet, Row row, SKRect box, Place[] places, Scroll scroll, bool isOdd)
    {
        // Comes before the test for visibility, so that rows out of sight are targets as well.
        if (row.Press != null) sheet.Hand.Targets.Add(new Target(row.Press, box, Digit: null, scroll));
        if (!scroll.Zone.IntersectsWith(box)) return;
        var canvas = sheet.Canvas;
        if (isOdd) canvas.Rectangle(box.Left, box.Top, box.Width, box.Height, sheet.Theme.OddRow);
        // Stays 0 for a row without Press, which is why the next line may rely on Press.
        var light = row.Press == null ? 0 : sheet.Hand.LightAt(box);
        if (light > 0) canvas.Rectangle(box.Left, box.Top, box.Width, box.Height, (sheet.Hand.IsHeld(row.Press!) ? Glass.Pressed : Glass.Lit).Alpha(light));
        canvas.Line(box.Left, box.Bottom, box.Right, box.Bottom, sheet.Theme.Line, 1);
        Cells(sheet, row.Cells, box, places, Pen.Mix(sheet.Theme.Text, Glass.CaptionOnLight, light), light > .5 ? Theme.Day : null);
        if (row.Press != null && sheet.Hand.IsFocused(row.Press)) sheet.FocusRing(box, -1);
    }

    static void Cells(Sheet sheet, IReadOnlyList<string> cells, SKRect row, Place[] places, SKColor color, Theme? theme = null)
    {
        // Zip ends with the shorter list: a row with too few cells leaves its last columns empty.
        foreach (var (cell, place) in cells.Zip(places))
            sheet.WriteInside(cell, Pen.Box(row.Left + place.Left, row.Top, place.Width, row.Height), place.Type with { Color = color, Theme = theme }, keepLines: true);
    }

    /// <summary>The table's own widths, as long as everything fits; otherwise each column gets what it needs, in letters as large as possible.</summary>
    static Place[] Places(Sheet sheet, Table table, float width)
    {
        var (size, padding) = (SizeOf(sheet), CellPadding);
        Type[] types = [.. table.Columns.Select((column, i) => new Type(FontRole.Interface, size, sheet.Theme.Text)
        {
            Bold = i == 0,
            Alignment = column.IsFigure ? TextAlignment.Right : TextAlignment.Left,
        })];
        // The heading is measured too, so Max has a value even for a table without rows.
        float[] needed = [.. table.Columns.Select((column, i) => table.Rows
            .Where(row => i < row.Cells.Count).Select(row => row.Cells[i]).Append($"<b>{column.Heading}</b>")
            .Max(cell => sheet.WidthOf(cell, types[i])))];
        float[] widths = [.. table.Columns.Select(column => width * (float)column.Width)];
        if (needed.Zip(widths).Any(pair => pair.First + 2 * CellPadding > pair.Second))
        {
            // Share reads padding anew at each call, so this must come before the size and widths.
            // For needs of 200, 250 and 200 in a width of 600 it is .84 at first, then .877 with
            // tight padding; the columns become about 185, 229 and 185, which fill the width.
            if (Share() < 1) padding = TightPadding;
            size *= Math.Min(1, Share() * .98f);
            widths = [.. needed.Select(need => need * Share() + 2 * padding)];
        }

        var left = 0f;
        return [.. widths.Select((breadth, i) =>
        {
            // Left and Width leave out the padding, while the running sum counts it.
            var place = new Place(left + padding, breadth - 2 * padding, types[i] with { Size = size });
            left += breadth;
            return place;
        })];

        float Share() => (width - widths.Length * 2 * padding) / needed.Sum();
    }
}
