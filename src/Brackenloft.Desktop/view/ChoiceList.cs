using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>The choices of a page, in one column or two, or scrolled: every one can be reached however many there are.</summary>
public static class ChoiceList
{
    const int LastDigit = 9;
    const float AroundText = 14, FromPlayersHeight = .7f, Beside = 13;

    public static void Draw(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone, bool prefersColumns = false)
    {
        if (choices.Count == 0) return;
        var wished = Math.Max(sheet.ChoiceHeight * FromPlayersHeight, LineHeight(sheet) + AroundText);
        var half = (zone.Width - Sheet.Gap) / 2;
        var fitsHalf = choices.All(choice => StandsOnOneLine(sheet, choice, half));

        var boxes = Stack(sheet, choices, zone, wished);
        var isTooHigh = HeightOf(boxes) > zone.Height;
        if ((isTooHigh || prefersColumns) && fitsHalf) boxes = Columns(choices.Count, zone, half, wished);
        // Rather a little lower than out of sight.
        if (HeightOf(boxes) > zone.Height) boxes = Squeeze(sheet, choices, zone, boxes, fitsHalf ? half : null);
        if (HeightOf(boxes) > zone.Height)
        {
            zone.Right -= Beside;
            boxes = Stack(sheet, choices, zone, wished);
        }

        var captions = string.Join('\n', choices.Select(choice => choice.Caption));
        sheet.Scrolled("choices", captions, zone, HeightOf(boxes), (top, scroll) => sheet.Buttons(choices.Select((choice, i) =>
        {
            var box = boxes[i];
            box.Offset(0, top - zone.Top);
            return new Button(choice, box, i < LastDigit ? i + 1 : 0) { HasDigitPane = true };
        }), scroll));
    }

    static float LineHeight(Sheet sheet) => sheet.Set("0", 100, sheet.Caption).MeasuredHeight;

    static float HeightOf(SKRect[] boxes) => boxes[^1].Bottom - boxes[0].Top;

    static bool StandsOnOneLine(Sheet sheet, Choice choice, float width) =>
        sheet.SetInside(choice.Caption, Sheet.CaptionWidth(width), sheet.Caption).LineCount == 1;

    static SKRect[] Stack(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone, float lowest)
    {
        var y = zone.Top;
        return [.. choices.Select(choice =>
        {
            var text = sheet.SetInside(choice.Caption, Sheet.CaptionWidth(zone.Width), sheet.Caption).MeasuredHeight;
            var box = new SKRect(zone.Left, y, zone.Right, y + Math.Max(lowest, text + AroundText));
            y = box.Bottom + Sheet.Gap;
            return box;
        })];
    }

    static SKRect[] Columns(int count, SKRect zone, float width, float height) =>
    [
        .. Enumerable.Range(0, count).Select(i => SKRect.Create(
            zone.Left + i % 2 * (width + Sheet.Gap), zone.Top + i / 2 * (height + Sheet.Gap), width, height)),
    ];

    /// <summary>Lowers all buttons to what the zone gives each, if their captions still fit.</summary>
    static SKRect[] Squeeze(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone, SKRect[] boxes, float? half)
    {
        var rows = half == null ? choices.Count : (choices.Count + 1) / 2;
        var height = (zone.Height + Sheet.Gap) / rows - Sheet.Gap;
        if (height < LineHeight(sheet) + AroundText) return boxes;
        var lower = half == null ? Stack(sheet, choices, zone, height) : Columns(choices.Count, zone, half.Value, height);
        return HeightOf(lower) <= zone.Height + 1 ? lower : boxes;
    }
}
