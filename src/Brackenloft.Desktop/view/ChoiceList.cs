using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>The choices of a page, in one column or two, or scrolled: every one can be reached however many there are.</summary>
public static class ChoiceList
{
    const int LastDigit = 9;
    const float AroundText = 14, FromPlayersHeight = .7f, Beside = 13;

    /// <summary>Rather a little smaller than out of sight.</summary>
    static readonly float[] TextShares = [1, .9f, .82f];

    sealed record Arrangement(SKRect[] Boxes, float TextSize)
    {
        public float Height => Boxes[^1].Bottom - Boxes[0].Top;
    }

    public static void Draw(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone, bool prefersColumns = false)
    {
        if (choices.Count == 0) return;
        var arrangement = Arrange(sheet, choices, zone, prefersColumns);
        if (arrangement == null)
        {
            zone.Right -= Beside;
            var height = WishedHeight(sheet, sheet.TextSize);
            arrangement = Columns(sheet, choices, zone, height, sheet.TextSize) ?? Stack(sheet, choices, zone, height, sheet.TextSize);
        }

        var captions = string.Join('\n', choices.Select(choice => choice.Caption));
        sheet.Scrolled("choices", captions, zone, arrangement.Height, (top, scroll) => sheet.Buttons(choices.Select((choice, i) =>
        {
            var box = arrangement.Boxes[i];
            box.Offset(0, top - zone.Top);
            return new Button(choice, box, i < LastDigit ? i + 1 : 0) { HasDigitPane = true, TextSize = arrangement.TextSize };
        }), scroll));
    }

    /// <returns>Nothing if the choices can't all be seen at once.</returns>
    static Arrangement? Arrange(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone, bool prefersColumns)
    {
        foreach (var share in TextShares)
        {
            var size = sheet.TextSize * share;
            var wished = WishedHeight(sheet, size);
            var lowest = Sheet.LineOf(size) + AroundText;
            List<Arrangement?> candidates = [
                Stack(sheet, choices, zone, wished, size),
                Columns(sheet, choices, zone, wished, size),
                Stack(sheet, choices, zone, Math.Max(lowest, Share(zone, choices.Count)), size),
                Columns(sheet, choices, zone, Math.Max(lowest, Share(zone, (choices.Count + 1) / 2)), size),
            ];
            if (prefersColumns) candidates = [candidates[1], candidates[3], candidates[0], candidates[2]];
            if (candidates.Find(candidate => candidate != null && candidate.Height <= zone.Height + 1) is { } fitting) return fitting;
        }
        return null;
    }

    static float WishedHeight(Sheet sheet, float textSize) =>
        Math.Max(sheet.ChoiceHeight * FromPlayersHeight, Sheet.LineOf(textSize) + AroundText);

    /// <summary>The height of each of so many rows that together fill the zone.</summary>
    static float Share(SKRect zone, int rows) => (zone.Height + Sheet.Gap) / rows - Sheet.Gap;

    static Arrangement Stack(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone, float lowest, float textSize)
    {
        var y = zone.Top;
        return new Arrangement([.. choices.Select(choice =>
        {
            var text = sheet.SetInside(choice.Caption, Sheet.CaptionWidth(zone.Width), sheet.Caption with { Size = textSize }).MeasuredHeight;
            var box = new SKRect(zone.Left, y, zone.Right, y + Math.Max(lowest, text + AroundText));
            y = box.Bottom + Sheet.Gap;
            return box;
        })], textSize);
    }

    /// <summary>Two columns, if every caption stands there on one line.</summary>
    static Arrangement? Columns(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone, float height, float textSize)
    {
        var width = (zone.Width - Sheet.Gap) / 2;
        var type = sheet.Caption with { Size = textSize };
        if (choices.Any(choice => sheet.Set(choice.Caption, Sheet.CaptionWidth(width), type).LineCount > 1)) return null;
        return new Arrangement([.. choices.Select((_, i) => SKRect.Create(
            zone.Left + i % 2 * (width + Sheet.Gap), zone.Top + i / 2 * (height + Sheet.Gap), width, height))], textSize);
    }
}
