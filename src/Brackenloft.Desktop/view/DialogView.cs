using Brackenloft.Desktop.Art;
using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Desktop.View;

/// <summary>A panel in the middle over the darkened page: menu, slots, question, message, help or advert.</summary>
public static class DialogView
{
    const float Padding = 26, ButtonHeight = 56, Space = 16, StepperHeight = 48, StepperGap = 10;
    /// <summary>The menu has room for the largest text, and never moves while the player sets its size: the next press must find the same button.</summary>
    const float MenuWidth = 660, DefaultWidth = 210;

    /// <param name="isFirst">Nothing but the page lies below.</param>
    public static void Draw(Sheet sheet, Dialog dialog, bool isFirst)
    {
        sheet.Cover(isFirst ? .6 : .35);
        var width = Math.Min(sheet.Width * .94f, WidthOf(sheet, dialog));
        var inside = width - 2 * Padding;
        var poster = dialog.Poster == null ? 0 : sheet.Height * .42f;
        var type = IsShort(dialog) ? sheet.Story with { Alignment = TextAlignment.Center } : sheet.Story;
        var buttons = Buttons(dialog, inside);
        var text = SetText(sheet, dialog.Text, type, new SKSize(inside, sheet.Height * .95f - 2 * Padding - Space - HeightOf(buttons)));
        var textHeight = dialog.Text == "" ? 0 : text.MeasuredHeight + Space;

        var slots = Slots(sheet, dialog, inside, sheet.Height * .95f - 2 * Padding - textHeight - HeightOf(buttons));
        var steppers = dialog.Steppers.Count * (StepperHeight + StepperGap);
        var fixedHeight = (poster > 0 ? poster + Space : 0) + HeightOf(slots) + steppers + HeightOf(buttons);
        var height = Math.Min(sheet.Height * .95f, 2 * Padding + fixedHeight + textHeight);
        var box = Pen.Box((sheet.Width - width) / 2, (sheet.Height - height) / 2, width, height);
        sheet.Panel(box);

        var (left, y) = (box.Left + Padding, box.Top + Padding);
        if (dialog.Poster is { } venue)
        {
            AdvertPoster(sheet, dialog, venue, SKRect.Create(left, y, inside, poster));
            y += poster + Space;
        }
        if (textHeight > 0)
        {
            // Only the text gives way when the page is too small for everything.
            var room = height - 2 * Padding - fixedHeight - Space;
            sheet.Scrolled("dialog", dialog.Text, SKRect.Create(left, y, inside, room), text.MeasuredHeight, (top, _) => Lettering.Paint(sheet.Canvas, text, left, top));
            y += room + Space;
        }
        foreach (var row in new[] { slots, buttons })
        {
            sheet.Buttons(row.Select(button => button with { Box = Moved(button.Box, left, y) }));
            y += HeightOf(row);
        }
        foreach (var stepper in dialog.Steppers)
        {
            y += StepperGap;
            Stepper(sheet, stepper, SKRect.Create(left, y, inside, StepperHeight));
            y += StepperHeight;
        }
    }

    /// <summary>In slightly smaller letters, if that spares the player the scrolling.</summary>
    static TextBlock SetText(Sheet sheet, string text, Type type, SKSize room)
    {
        foreach (var share in (ReadOnlySpan<float>)[1, .95f, .9f, .85f, .8f])
        {
            var block = sheet.Set(text, room.Width, type with { Size = Math.Max(type.Size * share, Sheet.SmallestText) });
            if (block.MeasuredHeight <= room.Height) return block;
        }
        return sheet.Set(text, room.Width, type);
    }

    static bool IsShort(Dialog dialog) => dialog.Slots.Count > 0 || dialog.Poster != null || dialog.Name == "question";

    static float WidthOf(Sheet sheet, Dialog dialog)
    {
        if (dialog.Slots.Count > 0) return sheet.Width * .84f;
        if (dialog.Name == "help") return sheet.Width * .72f;
        return dialog.Steppers.Count > 0 ? MenuWidth : Math.Max(560, sheet.TextSize * 26);
    }

    static SKRect Moved(SKRect box, float right, float down)
    {
        box.Offset(right, down);
        return box;
    }

    /// <summary>With the space that follows them.</summary>
    static float HeightOf(Button[] buttons) => buttons.Length == 0 ? 0 : buttons.Max(button => button.Box.Bottom) + Space * (buttons[0].HasDigitPane ? 1 : 0);

    /// <summary>Save slots in two columns, as high as the longest description needs, in letters small enough for the room there is.</summary>
    static Button[] Slots(Sheet sheet, Dialog dialog, float width, float room)
    {
        if (dialog.Slots.Count == 0) return [];
        var half = (width - StepperGap) / 2;
        var size = Math.Min(sheet.SmallSize, 22);
        var highest = (room - Space + StepperGap) / ((dialog.Slots.Count + 1) / 2) - StepperGap;
        while (size > Sheet.SmallestText && Height() > highest) size--;
        var height = Height();
        return [.. dialog.Slots.Select((slot, i) => new Button(
            slot, SKRect.Create(i % 2 * (half + StepperGap), i / 2 * (height + StepperGap), half, height), i + 1)
        {
            HasDigitPane = true,
            TextSize = size,
        })];

        float Height() => Math.Max(ButtonHeight, 20 + dialog.Slots.Max(slot =>
            sheet.SetInside(slot.Caption, Sheet.CaptionWidth(half) - sheet.NoteWidth(slot, size), sheet.Caption with { Size = size }).MeasuredHeight));
    }

    /// <summary>A question's answers stand side by side and take no digits: a key pressed once too often must not answer. A menu's buttons stand one below the other.</summary>
    static Button[] Buttons(Dialog dialog, float width)
    {
        var count = dialog.Buttons.Count;
        var isRow = dialog.Name == "question";
        var each = isRow ? (width - StepperGap * (count - 1)) / count : width;
        var firstDigit = dialog.Slots.Count + 1;
        return [.. dialog.Buttons.Select((choice, i) => new Button(
            choice,
            isRow ? SKRect.Create(i * (each + StepperGap), 0, each, ButtonHeight) : SKRect.Create(0, i * (ButtonHeight + StepperGap), each, ButtonHeight),
            isRow ? null : firstDigit + i))];
    }

    // ---- Settings

    static void Stepper(Sheet sheet, Stepper stepper, SKRect row)
    {
        const float Between = 8;
        var square = row.Height;
        var plus = row.Right - DefaultWidth - Between - square;
        var value = plus - 44 - 2 * Between;
        var minus = value - square;
        sheet.WriteInside(stepper.Label, new SKRect(row.Left, row.Top, minus - Between, row.Bottom), sheet.Label);
        sheet.WriteInside(stepper.Value, SKRect.Create(value, row.Top, 44 + 2 * Between, row.Height), sheet.Label with { Bold = true, Alignment = TextAlignment.Center });
        sheet.Buttons([
            new Button(stepper.Minus, SKRect.Create(minus, row.Top, square, row.Height)),
            new Button(stepper.Plus, SKRect.Create(plus, row.Top, square, row.Height)),
            new Button(stepper.Default, SKRect.Create(row.Right - DefaultWidth, row.Top, DefaultWidth, row.Height)) { TextSize = sheet.SmallSize },
        ]);
    }

    // ---- Advert

    /// <summary>The poster, with the seconds until it counts as seen.</summary>
    static void AdvertPoster(Sheet sheet, Dialog dialog, string venue, SKRect box)
    {
        sheet.Picture("advert " + venue, box, (canvas, area) => Posters.Advert(canvas, area, venue));
        if (dialog.SecondsLeft <= 0) return;
        var badge = SKRect.Create(box.Right - 50, box.Top + 12, 38, 38);
        sheet.Canvas.RoundRectangle(badge.Left, badge.Top, badge.Width, badge.Height, Sheet.Radius, Glass.Foot);
        sheet.WriteInside(Math.Ceiling(dialog.SecondsLeft).ToString("0"), badge, sheet.Label with { Color = Glass.Caption, Bold = true, Alignment = TextAlignment.Center, Size = 20 });
    }
}
