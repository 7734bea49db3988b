using Brackenloft.Desktop.Art;
using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Desktop.View;

/// <summary>The player's things, figures and quests over the darkened picture.</summary>
public static class ServiceView
{
    const float Padding = 18, TabHeight = 44, EntryHeight = 58, EntryGap = 5, UseHeight = 50, UseGap = 8, IconSize = 34;
    const double ListShare = .42;

    public static void Draw(Sheet sheet, ServicePage page)
    {
        var box = sheet.Overlay();
        var middle = box.Left + box.Width * (float)ListShare;
        var list = new SKRect(box.Left + Padding, box.Top + Padding, middle, box.Bottom - Padding);
        if (page.Tabs.Count > 0) list.Top = Tabs(sheet, page, list) + 14;
        Entries(sheet, page, list);
        // A page without entries is one text under the tabs.
        var detail = new SKRect(list.Left, list.Top, box.Right - Padding, box.Bottom - Padding);
        if (page.Entries.Count > 0) (detail.Left, detail.Top) = (middle + Padding * 1.3f, box.Top + Padding);
        if (page.Sections.Count > 0) FiguresView.Draw(sheet, page.Text, page.Sections, detail);
        else Detail(sheet, page, detail);
    }

    /// <returns>Where the tabs end.</returns>
    static float Tabs(Sheet sheet, ServicePage page, SKRect list)
    {
        const float Between = 6, Beside = 18;
        var height = Math.Max(TabHeight, Sheet.LineOf(sheet.SmallSize) + 12);
        var words = page.Tabs.Select(tab => sheet.WidthOf(tab.Caption, sheet.Caption with { Size = sheet.SmallSize })).ToArray();
        // One size for all, and each tab as wide as its word asks for.
        var room = list.Width - Between * (words.Length - 1) - Beside * words.Length;
        var share = Math.Min(1, room / words.Sum());
        var spare = (room - words.Sum() * share) / words.Length;
        var left = list.Left;
        sheet.Buttons(page.Tabs.Zip(words, (tab, word) =>
        {
            var box = SKRect.Create(left, list.Top, word * share + Beside + spare, height);
            left = box.Right + Between;
            return new Button(tab, box) { IsOpen = tab.Name == page.OpenTab, TextSize = sheet.SmallSize * share, KeepsLines = true };
        }));
        return list.Top + height;
    }

    static void Entries(Sheet sheet, ServicePage page, SKRect list)
    {
        if (page.Entries.Count == 0) return;
        var lowest = Sheet.LineOf(sheet.TextSize) + 8;
        var height = Math.Max(lowest, Math.Min(EntryHeight, (list.Height + EntryGap) / page.Entries.Count - EntryGap));
        var total = page.Entries.Count * (height + EntryGap) - EntryGap;
        if (total > list.Height + 1) list.Right -= 13;
        var icon = page.OpenTab == "inventory" ? Math.Min(IconSize, height - 4) : 0;
        var size = sheet.EvenSize(page.Entries.Select(entry => entry.Caption), TextBeside(icon, list).Width, sheet.Caption);
        sheet.Scrolled("entries", page.OpenTab ?? "", list, total, (top, scroll) =>
        {
            for (var i = 0; i < page.Entries.Count; i++)
                Entry(sheet, page, page.Entries[i], SKRect.Create(list.Left, top + i * (height + EntryGap), list.Width, height), icon, size, scroll);
        });
    }

    static SKRect TextBeside(float icon, SKRect entry) => new(entry.Left + 14 + (icon > 0 ? icon + 12 : 0), entry.Top, entry.Right - 12, entry.Bottom);

    /// <summary>Entries are rows of the panel, not windows: the open one is lit.</summary>
    static void Entry(Sheet sheet, ServicePage page, Choice entry, SKRect box, float icon, float textSize, Scroll scroll)
    {
        var canvas = sheet.Canvas;
        var light = entry.Name == page.OpenEntry ? 1 : sheet.Hand.LightAt(box);
        var fill = sheet.Hand.IsHeld(entry) ? Glass.Pressed : Pen.Mix(sheet.Theme.OddRow, Glass.Lit, light);
        canvas.RoundRectangle(box.Left, box.Top, box.Width, box.Height, Sheet.Radius, fill);
        var text = Pen.Mix(sheet.Theme.Text, Glass.CaptionOnLight, light);
        if (icon > 0) Icons.Item(canvas, Pen.Box(box.Left + 12, box.MidY - icon / 2, icon, icon), entry.Name, Pen.Mix(sheet.Theme.Lit, Glass.CaptionOnLight, light));
        var room = TextBeside(icon, box);
        if (page.Counts.TryGetValue(entry.Name, out var count))
        {
            var type = sheet.Label with { Color = text, Alignment = TextAlignment.Right };
            sheet.WriteInside($"×{count}", room, type);
            room.Right -= sheet.WidthOf($"×{count}", type) + 8;
        }
        sheet.WriteInside(entry.Caption, room, sheet.Caption with { Color = text, Size = textSize }, keepLines: true);
        if (sheet.Hand.IsFocused(entry)) sheet.FocusRing(box, 2);
        sheet.Hand.Targets.Add(new Target(entry, box, Digit: null, scroll));
    }

    /// <summary>Poster, text and, at the foot, what can be done with the open entry.</summary>
    static void Detail(Sheet sheet, ServicePage page, SKRect box)
    {
        var height = Math.Max(UseHeight, Sheet.LineOf(sheet.TextSize) + 14);
        var top = box.Bottom - page.Uses.Count * (height + UseGap) + UseGap;
        sheet.Buttons(page.Uses.Select((use, i) => new Button(use, SKRect.Create(box.Left, top + i * (height + UseGap), box.Width, height))));
        if (page.Uses.Count > 0) box.Bottom = top - 12;

        var title = page.Entries.Find(entry => entry.Name == page.OpenEntry) is { } open ? $"<h>{open.Caption}</h>\n" : "";
        var text = sheet.Set(title + page.Text, box.Width - 13, sheet.Story);
        if (page is { OpenTab: "inventory", OpenEntry: { } item })
        {
            // The picture yields to the text.
            var poster = Math.Min(sheet.Height * .30f, box.Height - text.MeasuredHeight - 14);
            if (poster > 80)
            {
                sheet.Picture("item " + item, SKRect.Create(box.Left, box.Top, box.Width, poster), (canvas, area) => Posters.Item(canvas, area, item));
                box.Top += poster + 14;
            }
        }
        box.Right -= 13;
        sheet.Scrolled("service", page.Text, box, text.MeasuredHeight, (y, _) => Lettering.Paint(sheet.Canvas, text, box.Left, y));
    }
}
