using Brackenloft.Desktop.Art;
using SkiaSharp;
using Topten.RichTextKit;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.View;

/// <summary>The lobby bar's tables: a small picture with a head for each guest, then their bill, wishes and mood.</summary>
public static class BarTablesView
{
    const float Between = 10, Padding = 13, Badge = 27;

    static readonly SKColor[] Coats = [Color("#101B2A"), Color("#3A1F2C"), Color("#14343A"), Color("#2A2440")];
    static readonly SKColor FreeWall = Color("#1C2738"), Wall = Color("#2C4A52"), Window = Color("#16293F"), Rain = Color("#6E93A8", .7),
        Shade = Color("#B8402C"), Light = Color("#FFF1D0"), Rim = Color("#FFD28A"), Wood = Color("#4A2C28"), Edge = Color("#C98A4A");

    public static void Draw(Sheet sheet, IReadOnlyList<TableCard> tables, SKRect zone)
    {
        var width = (zone.Width - (tables.Count - 1) * Between) / tables.Count;
        for (var i = 0; i < tables.Count; i++) Table(sheet, tables[i], SKRect.Create(zone.Left + i * (width + Between), zone.Top, width, zone.Height));
    }

    static void Table(Sheet sheet, TableCard table, SKRect box)
    {
        sheet.Panel(box);
        var (left, width) = (box.Left + Padding, box.Width - 2 * Padding);
        var label = sheet.Label with { Size = Math.Min(sheet.SmallSize * .98f, 20) };
        var lines = table.Lines.Select(line => sheet.SetInside(line, width, label)).ToArray();

        // What the words leave free is the picture's.
        var needed = 58 + lines.Sum(line => line.MeasuredHeight + 2);
        var view = new SKRect(box.Left + 1, box.Top + 1, box.Right - 1, box.Top + Math.Clamp(box.Height - needed, box.Height * .12f, box.Height * .40f));
        sheet.Picture($"bar table {table.Guests}", view, (canvas, area) => Picture(canvas, area, table.Guests));
        if (table.IsCalling) Call(sheet, box);

        var y = view.Bottom + 6;
        var name = sheet.Heading with { Size = Math.Min(sheet.TextSize, 24) };
        var bill = label with { Bold = true, Color = sheet.Theme.Warn, Alignment = TextAlignment.Right };
        var billWidth = table.Bill == "" ? 0 : sheet.WidthOf(table.Bill, bill) + 8;
        sheet.WriteInside(table.Name, Box(left, y, width - billWidth, 30), name, keepLines: true);
        sheet.WriteInside(table.Bill, Box(left, y, width, 30), bill);
        y += 32;
        foreach (var line in lines)
        {
            Lettering.Paint(sheet.Canvas, line, left, y);
            y += line.MeasuredHeight + 2;
        }
        if (table.Guests > 0) sheet.Windows(left, box.Bottom - 15, width, table.Mood, table.Mood <= 2);
    }

    static void Call(Sheet sheet, SKRect box)
    {
        var badge = SKRect.Create(box.Right - Badge - 7, box.Top + 7, Badge, Badge);
        sheet.Canvas.Oval(badge.MidX, badge.MidY, Badge / 2, Badge / 2, Glass.Lit);
        sheet.WriteInside("!", badge, new Type(FontRole.Interface, 19, Glass.CaptionOnLight) { Bold = true, Alignment = TextAlignment.Center });
    }

    // ---- The picture

    static void Picture(SKCanvas canvas, SKRect box, int guests)
    {
        var (width, height, middle, foot) = (box.Width, box.Height, box.MidX, box.Bottom);
        canvas.Rectangle(box.Left, box.Top, width, height, guests == 0 ? FreeWall : Wall);
        foreach (var at in new[] { .08, .58 }) RainyWindow(canvas, Box(box.Left + width * at, box.Top + height * .1, width * .34, height * .52));

        if (guests > 0) canvas.Glow(middle, box.Top + height * .36, width * .55, height * .9, Glass.Glow, .75);
        Lamp(canvas, middle, box.Top, height, guests > 0);
        for (var i = 0; i < guests; i++)
        {
            var x = middle + (i - (guests - 1) / 2.0) * Math.Min(38, width * .7 / guests);
            Guest(canvas, x, foot - height * .43 + i % 2 * 3, height * .17, foot, Coats[i % Coats.Length]);
        }
        canvas.Rectangle(box.Left, foot - height * .15, width, height * .15, Wood);
        canvas.Rectangle(box.Left, foot - height * .17, width, height * .035, Edge);
        for (var i = 0; i < guests; i++)
        {
            var x = middle + (i - (guests - 1) / 2.0) * Math.Min(38, width * .7 / guests) + 9;
            canvas.Shape($"M{x - 4},{foot - height * .29}h8l-1.5,{height * .12}h-5z", Glass.LitEdge.Alpha(.85));
        }
        canvas.Grain(box.Left, box.Top, width, height, .3);
    }

    static void RainyWindow(SKCanvas canvas, SKRect pane)
    {
        canvas.Rectangle(pane.Left, pane.Top, pane.Width, pane.Height, Window);
        for (var i = 0; i < 8; i++)
        {
            var (x, y) = (pane.Left + pane.Width * (i * 37 % 100 / 110.0 + .06), pane.Top + pane.Height * (i * 61 % 100 / 130.0 + .04));
            canvas.Line(x, y, x - 2, y + 9, Rain, 1.1);
        }
    }

    static void Lamp(SKCanvas canvas, double x, double top, double height, bool isOn)
    {
        canvas.Line(x, top, x, top + height * .16, Glass.CaptionOnLight, 2);
        canvas.Shape($"M{x - 16},{top + height * .28}C{x - 12},{top + height * .12} {x + 12},{top + height * .12} {x + 16},{top + height * .28}z", Shade);
        if (isOn) canvas.Oval(x, top + height * .29, 8, 3, Light);
    }

    static void Guest(SKCanvas canvas, double x, double y, double head, double foot, SKColor coat)
    {
        canvas.Shape(
            $"M{x - head * 1.25},{foot}C{x - head * 1.4},{y + head * 1.1} {x - head * .5},{y + head} {x},{y + head * .9}C{x + head * .5},{y + head} {x + head * 1.4},{y + head * 1.1} {x + head * 1.25},{foot}z",
            coat);
        canvas.Oval(x, y, head * .72, head * .86, coat);
        canvas.Outline($"M{x + head * .1},{y - head * .86}q{head * .65},{head * .1} {head * .62},{head * .9}", Rim, 1.6);
    }
}
