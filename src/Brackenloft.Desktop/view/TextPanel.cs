using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>The story's text on its paper. A text longer than the paper scrolls.</summary>
public static class TextPanel
{
    const float Padding = 26, Above = 16, Below = 20;

    /// <summary>Grows from the zone's foot as far up as the text needs, so that the choices never move.</summary>
    /// <param name="isReport">Its lines belong together, so there is no air between them.</param>
    public static void DrawUpwards(Sheet sheet, string text, SKRect zone, bool isReport = false)
    {
        zone.Top = Math.Max(zone.Top, zone.Bottom - HeightOf(Set(sheet, text, zone.Size, isReport)));
        Draw(sheet, text, zone, isReport);
    }

    /// <summary>The height that a text takes in the player's letters.</summary>
    public static float WishedHeight(Sheet sheet, string text, float width, bool isReport = false) =>
        HeightOf(Set(sheet, text, new SKSize(width, float.MaxValue), isReport));

    /// <summary>Whether all of the text can be seen there, if need be in slightly smaller letters.</summary>
    public static bool HasRoom(Sheet sheet, string text, SKSize room) => HeightOf(Set(sheet, text, room)) <= room.Height + 1;

    static float HeightOf(TextPage page) => page.Height + Above + Below;

    public static void Draw(Sheet sheet, string text, SKRect box, bool isReport = false)
    {
        if (text == "") return;
        sheet.Panel(box);
        var inside = new SKRect(box.Left + Padding, box.Top + Above, box.Right - Padding, box.Bottom - Below);
        var page = Set(sheet, text, box.Size, isReport);
        sheet.Scrolled("text", text, inside, page.Height, (top, _) => page.Paint(sheet.Canvas, inside.Left, top));
    }

    /// <summary>
    /// In the player's letters, or in slightly smaller ones if these alone bring the last lines into sight: there the text asks what to do.
    /// What is longer still, such as a list, does without the air between its paragraphs. A report's short lines may stand in two columns.
    /// </summary>
    static TextPage Set(Sheet sheet, string text, SKSize room, bool isReport = false)
    {
        ReadOnlySpan<float> shares = [1, .95f, .9f, .85f, .8f, .75f];
        var width = room.Width - 2 * Padding;
        var usual = TypeOf(sheet.TextSize, hasAir: false);
        var single = new TextPage(sheet.Set(text, width, usual));
        if (isReport && HeightOf(single) <= room.Height + 1) return single;
        if (isReport && TextPage.InColumns(sheet, text, new SKSize(width, room.Height + 1 - Above - Below), usual) is { } columns) return columns;
        foreach (var hasAir in (ReadOnlySpan<bool>)[true, false])
        {
            if (isReport && hasAir) continue;
            foreach (var share in shares)
            {
                var page = new TextPage(sheet.Set(text, width, TypeOf(Math.Max(sheet.TextSize * share, Sheet.SmallestText), hasAir)));
                if (HeightOf(page) <= room.Height + 1) return page;
            }
        }
        return single;

        Type TypeOf(float size, bool hasAir) => sheet.Story with { Size = size, HasAir = hasAir };
    }
}
