/*
 * Sets a heading text over two columns of sections, each a title with rows of label and value.
 * Draw first finds the letter size at which the longest row fits its column, then where to split
 * the sections, and then shrinks the letters further while the whole is higher than the box.
 * Whatever height remains goes to the sheet's scrolling, which calls back to paint at the right
 * offset.
 */
using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Desktop.View;

/// <summary>Sections of labels and figures in two columns, small enough to be seen together if that can be; otherwise they scroll.</summary>
public static class FiguresView
{
    const float Between = 44, Beside = 14, Smallest = .64f;

    /// <summary>
    /// Needs at least one figure among the sections, since WidestSize takes a maximum over them.
    /// </summary>
    public static void Draw(Sheet sheet, string text, IReadOnlyList<Section> sections, SKRect box)
    {
        var width = (box.Width - Between) / 2;
        var size = WidestSize(sheet, sections, width);
        var heading = sheet.Set(text, box.Width, sheet.Story);
        // Counted in lines, not in height, so the split holds for whatever size the loop below
        // arrives at.
        var split = Split(sections);
        // Who asks for large letters rather scrolls.
        var smallest = Math.Max(Sheet.SmallestText, sheet.TextSize * Smallest);
        while (size > smallest && Height() > box.Height) size = Math.Max(size - 1, smallest);

        sheet.Scrolled("service", text, box, Height(), (top, _) =>
        {
            Lettering.Paint(sheet.Canvas, heading, box.Left, top);
            top += heading.MeasuredHeight;
            Column(sheet, sections.Take(split), SKRect.Create(box.Left, top, width, 0), size);
            Column(sheet, sections.Skip(split), SKRect.Create(box.Right - width, top, width, 0), size);
        });

        // Reads the current size at each call, which is how the loop above sees its progress. The
        // heading text keeps its own size throughout.
        float Height() => heading.MeasuredHeight + LinesOfLonger(sections, split) * Sheet.LineOf(size);
    }

    /// <summary>One size for all: the longest line decides.</summary>
    static float WidestSize(Sheet sheet, IReadOnlyList<Section> sections, float width)
    {
        var type = sheet.Caption with { Size = sheet.TextSize * .91f };
        var widest = sections.SelectMany(section => section.Figures).Max(figure => sheet.WidthOf(figure.Label, type) + sheet.WidthOf(figure.Value, type));
        // Only ever shrinks: in a column 300 wide, a longest row of 357.5 gives (300 - 14) / 357.5
        // = .8 of the size. The 14 keep label and value apart.
        return Math.Max(type.Size * Math.Min(1, (width - Beside) / widest), Sheet.SmallestText);
    }

    /// <summary>With its heading and the air above that.</summary>
    static float LinesOf(IEnumerable<Section> sections) => sections.Sum(section => section.Figures.Count + 2);

    /// <summary>
    /// Sections of 3, 2 and 4 figures count 5, 4 and 6 lines: split after the first the longer side
    /// has 10, after the second 9, so Split chooses 2.
    /// </summary>
    static float LinesOfLonger(IReadOnlyList<Section> sections, int split) => Math.Max(LinesOf(sections.Take(split)), LinesOf(sections.Skip(split)));

    /// <summary>How many sections stand at the left, so that the columns are most alike.</summary>
    static int Split(IReadOnlyList<Section> sections) => Enumerable.Range(1, sections.Count).MinBy(split => LinesOfLonger(sections, split));

    static void Column(Sheet sheet, IEnumerable<Section> sections, SKRect row, float size)
    {
        var label = sheet.Label with { Size = size, Color = sheet.Theme.Quiet };
        var value = sheet.Label with { Size = size };
        var title = sheet.Story with { Size = size * 1.15f, Bold = true };
        row.Bottom = row.Top + Sheet.LineOf(size);
        foreach (var section in sections)
        {
            // This .7 and the 1.3 after the title make up the two extra lines that LinesOf counts
            // for a section; change them together.
            row.Offset(0, row.Height * .7f);
            sheet.WriteInside(section.Heading, row, title, keepLines: true);
            row.Offset(0, row.Height * 1.3f);
            foreach (var figure in section.Figures)
            {
                sheet.Write(figure.Label, row.Left, row.Top, row.Width, label);
                sheet.Write(figure.Value, row.Left, row.Top, row.Width, value with { Alignment = TextAlignment.Right });
                row.Offset(0, row.Height);
            }
        }
    }
}
