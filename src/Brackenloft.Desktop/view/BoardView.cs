/*
 * Lays a board's choices out as a grid of buttons whose letters share one size, reckoned from the
 * pressable captions.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>Equal windows in columns and rows. Where a field is empty one sees the place behind.</summary>
public static class BoardView
{
    public static void Draw(Sheet sheet, Board board, SKRect zone)
    {
        var width = (zone.Width + Sheet.Gap) / board.Columns - Sheet.Gap;
        var height = (zone.Height + Sheet.Gap) / board.Rows - Sheet.Gap;
        var size = sheet.EvenSize(board.Pressable.Select(choice => choice.Caption), Sheet.PlainCaptionWidth(width), sheet.Caption);
        // Fields run down the columns: with 3 rows, field 4 stands in column 1, row 1, counted
        // from 0. Numbering before the filter keeps empty fields' places free.
        sheet.Buttons(board.Fields.Index().Where(field => field.Item != null).Select(field => new Button(field.Item!, SKRect.Create(
            zone.Left + field.Index / board.Rows * (width + Sheet.Gap), zone.Top + field.Index % board.Rows * (height + Sheet.Gap), width, height))
        {
            TextSize = size,
            KeepsLines = true,
            Picture = field.Item!.IsOpen is { } isOpen ? (canvas, box, light) => Valve.Draw(canvas, box, isOpen, light) : null,
        }));
    }
}
