using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>The story's text on its paper. A text longer than the paper scrolls.</summary>
public static class TextPanel
{
    const float Padding = 26, Above = 16, Below = 20;

    /// <summary>Grows from the zone's foot as far up as the text needs.</summary>
    /// <param name="isReport">Its lines belong together, so there is no air between them.</param>
    public static void DrawUpwards(Sheet sheet, string text, SKRect zone, bool isReport = false)
    {
        var page = Set(sheet, text, zone.Size, isReport);
        var height = HeightOf(page);
        if (!isReport && height > zone.Height + 1) height = page.EndOfWords(zone.Height - Above - Below) + Above + Below;
        zone.Top = Math.Max(zone.Top, zone.Bottom - height);
        Draw(sheet, text, zone, isReport);
    }

    /// <summary>The height that a text takes in the player's letters.</summary>
    public static float WishedHeight(Sheet sheet, string text, float width, bool isReport = false) =>
        HeightOf(Set(sheet, text, new SKSize(width, float.MaxValue), isReport));

    /// <summary>Whether all of the text can be seen there, if need be in slightly smaller letters.</summary>
    public static bool HasRoom(Sheet sheet, string text, SKSize room) => HeightOf(Set(sheet, text, room)) <= room.Height + 1;

    static float HeightOf(TextPage page) => page.Height + Above + Below;

    /// <summary>Notes beside tables or a board, such as what the kitchen is cooking: there is little room, so they may do without air.</summary>
    public static void DrawNotes(Sheet sheet, string text, SKRect box) => Draw(sheet, text, box, isReport: false, mayBeDense: true);

    static void Draw(Sheet sheet, string text, SKRect box, bool isReport, bool mayBeDense = false)
    {
        if (text == "") return;
        sheet.Panel(box);
        var inside = new SKRect(box.Left + Padding, box.Top + Above, box.Right - Padding, box.Bottom - Below);
        var page = Set(sheet, text, box.Size, isReport, mayBeDense);
        sheet.Scrolled("text", text, inside, page.Height, (top, _) => page.Paint(sheet.Canvas, inside.Left, top));
    }

    /// <summary>
    /// In the player's letters, or in slightly smaller ones if these alone bring the last lines into sight: there the text asks what to do.
    /// A story longer still scrolls: small letters without air between the paragraphs are hard to read.
    /// A report's short lines may stand in two columns.
    /// </summary>
    static TextPage Set(Sheet sheet, string text, SKSize room, bool isReport = false, bool mayBeDense = false)
    {
        var width = room.Width - 2 * Padding;
        var (airy, dense) = (sheet.Story, sheet.Story with { HasAir = false });
        if (!isReport) return Fitting(airy) ?? (mayBeDense ? Fitting(dense) ?? Usual(dense) : Usual(airy));
        var single = Usual(dense);
        if (HeightOf(single) <= room.Height + 1) return single;
        return TextPage.InColumns(sheet, text, new SKSize(width, room.Height + 1 - Above - Below), dense) ?? Fitting(dense) ?? single;

        TextPage Usual(Type type) => new(sheet.Set(text, width, type));

        TextPage? Fitting(Type type)
        {
            foreach (var share in (ReadOnlySpan<float>)[1, .95f, .9f, .85f, .8f, .75f])
            {
                var page = Usual(type with { Size = Math.Max(type.Size * share, Sheet.SmallestText) });
                if (HeightOf(page) <= room.Height + 1) return page;
            }
            return null;
        }
    }
}
