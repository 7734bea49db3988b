using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>The story's text on its paper. A text longer than the paper scrolls.</summary>
public static class TextPanel
{
    const float Padding = 26, Above = 16, Below = 20;

    /// <summary>Grows from the zone's foot as far up as the text needs, so that the choices never move.</summary>
    public static void DrawUpwards(Sheet sheet, string text, SKRect zone)
    {
        var height = sheet.Set(text, zone.Width - 2 * Padding, sheet.Story).MeasuredHeight + Above + Below;
        zone.Top = Math.Max(zone.Top, zone.Bottom - height);
        Draw(sheet, text, zone);
    }

    public static void Draw(Sheet sheet, string text, SKRect box)
    {
        if (text == "") return;
        sheet.Panel(box);
        var inside = new SKRect(box.Left + Padding, box.Top + Above, box.Right - Padding, box.Bottom - Below);
        var block = sheet.Set(text, inside.Width, sheet.Story);
        sheet.Scrolled("text", text, inside, block.MeasuredHeight, (top, _) => Lettering.Paint(sheet.Canvas, block, inside.Left, top));
    }
}
