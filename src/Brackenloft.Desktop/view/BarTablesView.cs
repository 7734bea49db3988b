/*
 * Draws the lobby bar's table cards side by side across one zone. Draw cuts the zone into equal
 * widths and has Divide settle one letter size and one picture height for the whole row, then
 * Table paints each card from the top down. Lines serves both the measuring and the painting, so
 * the heights that Divide reckons with are those that Table uses.
 */
using Brackenloft.Desktop.Art;
using SkiaSharp;
using Topten.RichTextKit;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.View;

/// <summary>The lobby bar's tables: a small picture with a head for each guest, then their bill, wishes and mood.</summary>
public static class BarTablesView
{
    const float Between = 10, Padding = 13, Badge = 27, NameHeight = 32, BetweenLines = 2;
    /// <summary>The name, the mood and the air around them.</summary>
    const float AroundLines = NameHeight + 29;
    /// <summary>Lines for which there is always room, so that the cards don't jump with every wish.</summary>
    const int UsualLines = 7;
    /// <summary>Of a card's height. Below the second the letters shrink first, and only then the picture again.</summary>
    const float LargestPicture = .38f, SmallPicture = .25f, SmallestPicture = .10f;

    /// <summary>
    /// Needs at least one table: on an empty list Max in Divide throws.
    /// </summary>
    public static void Draw(Sheet sheet, Screen screen, SKRect zone)
    {
        var tables = screen.BarTables;
        // There is one gap fewer than cards: three in a zone 620 wide get (620 - 20) / 3 = 200
        // each.
        var width = (zone.Width - (tables.Count - 1) * Between) / tables.Count;
        var (label, picture) = Divide(sheet, tables, new SKSize(width, zone.Height));
        for (var i = 0; i < tables.Count; i++) Table(sheet, screen, tables[i], SKRect.Create(zone.Left + i * (width + Between), zone.Top, width, zone.Height), label, picture);
    }

    /// <summary>One size of letters and one height of pictures for all cards: the fullest decides.</summary>
    static (Type Label, float Picture) Divide(Sheet sheet, IReadOnlyList<TableCard> tables, SKSize card)
    {
        // The letters lose half a unit at a time until the picture would get a quarter of the
        // card. Max lets them land exactly on the smallest size, which ends the loop.
        var label = sheet.Label with { Size = Math.Min(sheet.SmallSize * .98f, 20) };
        while (label.Size > Sheet.SmallestText && Room(label) < card.Height * SmallPicture) label = label with { Size = Math.Max(label.Size - .5f, Sheet.SmallestText) };
        // In a card 400 high the picture stays between 40 and 152, however much text there is.
        return (label, Math.Clamp(Room(label), card.Height * SmallestPicture, card.Height * LargestPicture));

        float Room(Type type)
        {
            var usual = UsualLines * (Sheet.LineOf(type.Size) + BetweenLines);
            var fullest = tables.Max(table => Lines(sheet, table, card.Width, type).Sum(line => line.MeasuredHeight + BetweenLines));
            // The 61 around the lines are 6 below the picture, 32 for the name and 23 at the foot,
            // where Table puts the mood 15 above the edge.
            return card.Height - AroundLines - Math.Max(usual, fullest);
        }
    }

    static IEnumerable<TextBlock> Lines(Sheet sheet, TableCard table, float width, Type label) =>
        table.Lines.Select(line => sheet.SetInside(line, width - 2 * Padding, label));

    static void Table(Sheet sheet, Screen screen, TableCard table, SKRect box, Type label, float picture)
    {
        sheet.Panel(box);
        var (left, width) = (box.Left + Padding, box.Width - 2 * Padding);
        var view = new SKRect(box.Left + 1, box.Top + 1, box.Right - 1, box.Top + picture);
        sheet.Picture(BarTablePicture.NameOf(table, screen), view, (canvas, area) => BarTablePicture.Draw(canvas, area, table, screen));
        if (table.IsInHand) sheet.Canvas.Frame(box.Left + 1, box.Top + 1, box.Width - 2, box.Height - 2, Sheet.Radius, sheet.Theme.Text, 2.5);
        if (table.IsCalling) Call(sheet, box);

        var y = view.Bottom + 6;
        var name = sheet.Heading with { Size = Math.Min(sheet.TextSize, 24) };
        var bill = label with { Bold = true, Color = sheet.Theme.Warn, Alignment = TextAlignment.Right };
        // The bill stands at the right of the name's own row, so its width and 8 more are taken
        // from the name. Without a bill the name has the whole row.
        var billWidth = table.Bill == "" ? 0 : sheet.WidthOf(table.Bill, bill) + 8;
        sheet.WriteInside(table.Name, Box(left, y, width - billWidth, NameHeight - 2), name, keepLines: true);
        sheet.WriteInside(table.Bill, Box(left, y, width, NameHeight - 2), bill);
        y += NameHeight;
        foreach (var line in Lines(sheet, table, box.Width, label))
        {
            Lettering.Paint(sheet.Canvas, line, left, y);
            y += line.MeasuredHeight + BetweenLines;
        }
        if (table.Guests > 0) sheet.Windows(left, box.Bottom - 15, width, table.Mood, table.Mood <= 2);
    }

    static void Call(Sheet sheet, SKRect box)
    {
        var badge = SKRect.Create(box.Right - Badge - 7, box.Top + 7, Badge, Badge);
        sheet.Canvas.Oval(badge.MidX, badge.MidY, Badge / 2, Badge / 2, Glass.Lit);
        sheet.WriteInside("!", badge, new Type(FontRole.Interface, 19, Glass.CaptionOnLight) { Bold = true, Alignment = TextAlignment.Center });
    }
}
