/*
 * Paints the main menu from a TitlePage: name and tagline at the top, then the panes and the
 * language buttons along the foot. Languages is worked out first, because its block decides where
 * the panes must end on the right and how high they start. It only returns its buttons; Draw hands
 * them to the sheet after Panes has handed over its own.
 */
using SkiaSharp;
using Topten.RichTextKit;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.View;

/// <summary>The main menu: the game's name in the sky, four tall windows and the languages in a row at the foot.</summary>
public static class TitleView
{
    const double Left = .058, Right = .942, Foot = .95;
    /// <summary>
    /// Languages count from 1 here, as in the buttons below.
    /// </summary>
    const int English = 2;
    const float Gap = 12, LanguageGap = 8, Small = 40;

    static readonly SKColor Paper = Color("#F7EBD2");

    public static void Draw(Sheet sheet, TitlePage page)
    {
        // The tighter side decides: 1280 by 800 gives 110 from the width, 1600 by 700 gives 108.5
        // from the height.
        var size = (float)Math.Min(sheet.Width * .086, sheet.Height * .155);
        var top = sheet.Height * .045f;
        sheet.Write(page.Name, sheet.Width * .052f, top, sheet.Width, new Type(FontRole.Title, size, Paper) { Bold = true, Language = English });
        sheet.Write(page.Tagline, sheet.Width * (float)Left, top + size * 1.3f, sheet.Width * .6f,
            new Type(FontRole.Story, sheet.TextSize * 1.27f, Paper));

        var zone = sheet.Zone(Left, Right, 0, Foot);
        var languages = Languages(sheet, page, zone);
        // Only after Languages, which sets its block against the old right edge.
        zone.Right = languages[0].Box.Left - 2 * Gap;
        // Tab goes through the page in this order.
        Panes(sheet, page.Panes, zone, languages[0].Box.Top);
        sheet.Buttons(languages);
    }

    static void Panes(Sheet sheet, IReadOnlyList<Choice> panes, SKRect zone, float top)
    {
        var width = (zone.Width - Gap * (panes.Count - 1)) / panes.Count;
        // One size for all four: the longest word decides.
        var size = panes.Min(pane => sheet.SizeInside(pane.Caption, Sheet.PlainCaptionWidth(width), sheet.Caption, keepLines: true));
        // Usually level with the languages, but higher if the tallest caption needs it: with the
        // foot at 760, the languages at 620 and a caption of 160, the panes start at 590.
        top = Math.Min(top, zone.Bottom - panes.Max(pane => sheet.Set(pane.Caption, Sheet.PlainCaptionWidth(width), sheet.Caption with { Size = size }).MeasuredHeight) - 10);
        sheet.Buttons(panes.Select((pane, i) => new Button(pane, Box(zone.Left + i * (width + Gap), top, width, zone.Bottom - top), i + 1)
        {
            TextSize = size,
            KeepsLines = true,
        }));
    }

    /// <summary>A block of two columns, its first button at the upper left.</summary>
    static Button[] Languages(Sheet sheet, TitlePage page, SKRect zone)
    {
        var label = sheet.Label with { Size = Math.Min(sheet.SmallSize * 1.05f, 24), Alignment = TextAlignment.Center };
        var width = Math.Max(124, label.Size * 5.6f);
        var height = Math.Max(Small, Sheet.LineOf(label.Size) + 8);
        // Half the languages, rounded up, and one row for the community link: four languages make
        // three rows.
        var rows = (page.Languages.Count + 1) / 2 + 1;
        // With rows of 40 the block is 136 high. Without the link, two rows of 64 and their gap
        // fill the same 136, which counts on the languages taking two rows.
        var block = new SKRect(zone.Right - 2 * width - LanguageGap, zone.Bottom - rows * height - (rows - 1) * LanguageGap, zone.Right, zone.Bottom);
        // Without a community link the four languages share its room.
        if (page.Community == null) height = (block.Height - LanguageGap) / 2;

        // Fills row by row: the fourth language, i = 3, stands in the second column of the second
        // row.
        var buttons = page.Languages.Select((language, i) => new Button(
            language, Box(block.Left + i % 2 * (width + LanguageGap), block.Top + i / 2 * (height + LanguageGap), width, height))
        {
            IsOpen = i + 1 == page.Language,
            TextSize = label.Size,
            Language = i + 1,
        });
        return page.Community is { } community
            ? [.. buttons, new Button(community, Box(block.Left, block.Bottom - height, block.Width, height)) { TextSize = label.Size, KeepsLines = true }]
            : [.. buttons];
    }
}
