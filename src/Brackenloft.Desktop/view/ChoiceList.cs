using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>The choices of a page, in one column or two, or scrolled: every one can be reached however many there are.</summary>
public static class ChoiceList
{
    const int LastDigit = 9;
    const float AroundText = 14, FromPlayersHeight = .7f, Beside = 13;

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
            arrangement = Scrolling(sheet, choices, zone);
        }

        var isKeypad = choices.Any(choice => choice.Digit != null);
        var captions = string.Join('\n', choices.Select(choice => choice.Caption));
        sheet.Scrolled("choices", captions, zone, arrangement.Height, (top, scroll) => sheet.Buttons(choices.Select((choice, i) =>
        {
            var box = arrangement.Boxes[i];
            box.Offset(0, top - zone.Top);
            return new Button(choice, box, isKeypad ? choice.Digit : i < LastDigit ? i + 1 : null) { HasDigitPane = true, TextSize = arrangement.TextSize };
        }), scroll), behind: Theme.Night); // on the picture, whose foot is dark at any hour
    }

    /// <summary>Rather smaller, down to the smallest letters, than out of sight.</summary>
    /// <returns>Nothing if the choices can't all be seen at once.</returns>
    static Arrangement? Arrange(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone, bool prefersColumns)
    {
        for (var size = sheet.TextSize; ; size = Math.Max(size - 1, Sheet.SmallestText))
        {
            foreach (var height in new[] { WishedHeight(sheet, size), LeastHeight(size) })
            {
                foreach (var isInColumns in new[] { prefersColumns, !prefersColumns })
                {
                    var rows = isInColumns ? (choices.Count + 1) / 2 : choices.Count;
                    if (HeightOf(rows, height) > zone.Height + 1) continue;
                    var arrangement = isInColumns ? Columns(sheet, choices, zone, height, size) : Stack(sheet, choices, zone, height, size);
                    if (arrangement == null || arrangement.Height > zone.Height + 1) continue;
                    return height < WishedHeight(sheet, size) ? Stretched(arrangement, rows, zone.Height) : arrangement;
                }
            }
            if (size <= Sheet.SmallestText) return null;
        }
    }

    /// <summary>A list too long for its zone. Two columns halve the way to its end, so they may cost some size.</summary>
    static Arrangement Scrolling(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone)
    {
        for (var size = sheet.TextSize; size >= sheet.SmallSize; size--)
        {
            if (Columns(sheet, choices, zone, LeastHeight(size), size) is { } columns) return columns;
        }
        return Stack(sheet, choices, zone, LeastHeight(sheet.SmallSize), sheet.SmallSize);
    }

    /// <summary>What the choices take of a zone that is theirs alone.</summary>
    public static float HeightIn(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone) =>
        choices.Count == 0 ? 0 : Arrange(sheet, choices, zone, prefersColumns: false)?.Height ?? zone.Height;

    /// <summary>The least height in which all choices can be seen at once, in letters of this size.</summary>
    public static float LeastHeight(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone, float textSize) =>
        HeightOf(sheet, choices, zone, LeastHeight(textSize), textSize);

    /// <summary>The height that the choices take as the player wishes them.</summary>
    public static float WishedHeight(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone) =>
        HeightOf(sheet, choices, zone, WishedHeight(sheet, sheet.TextSize), sheet.TextSize);

    static float HeightOf(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone, float height, float textSize)
    {
        if (choices.Count == 0) return 0;
        // Nobody has to measure a list that is too long in any case
        var atLeast = HeightOf((choices.Count + 1) / 2, height);
        return atLeast > zone.Height ? atLeast : ColumnsOrStack(sheet, choices, zone, height, textSize).Height;
    }

    static Arrangement ColumnsOrStack(Sheet sheet, IReadOnlyList<Choice> choices, SKRect zone, float height, float textSize) =>
        Columns(sheet, choices, zone, height, textSize) ?? Stack(sheet, choices, zone, height, textSize);

    static float WishedHeight(Sheet sheet, float textSize) => Math.Max(sheet.ChoiceHeight * FromPlayersHeight, LeastHeight(textSize));

    static float LeastHeight(float textSize) => Sheet.LineOf(textSize) + AroundText;

    static float HeightOf(int rows, float height) => rows * (height + Sheet.Gap) - Sheet.Gap;

    /// <summary>Every row gets its share of the room that is left.</summary>
    static Arrangement Stretched(Arrangement arrangement, int rows, float height)
    {
        var more = (height - arrangement.Height) / rows;
        var columns = arrangement.Boxes.Length > rows ? 2 : 1;
        return arrangement with
        {
            Boxes = [.. arrangement.Boxes.Select((box, i) => SKRect.Create(box.Left, box.Top + i / columns * more, box.Width, box.Height + more))],
        };
    }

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
