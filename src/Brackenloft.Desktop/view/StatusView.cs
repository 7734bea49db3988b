using Brackenloft.Desktop.Art;
using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Desktop.View;

/// <summary>The narrow panel at the right: the hour, how the player is, what he owns, and the buttons of the panels.</summary>
public static class StatusView
{
    const float Padding = 18, ButtonHeight = 40, Narrowest = .7f;

    public static void Draw(Sheet sheet, Screen screen)
    {
        if (screen.Status.Clock == "") return;
        var zone = sheet.Zone(.77, .97, .05, .95);
        // Smaller letters first; only then would it reach beyond the page.
        var share = 1f;
        while (share > Narrowest && new Column(sheet, screen, zone, share, isDrawn: false).Height > zone.Height) share -= .05f;
        var height = new Column(sheet, screen, zone, share, isDrawn: false).Height;
        zone.Top = zone.Bottom - height;
        sheet.Panel(zone);
        _ = new Column(sheet, screen, zone, share, isDrawn: true);
    }

    /// <summary>Walks down the panel once, to measure or to draw it.</summary>
    sealed class Column
    {
        readonly Sheet sheet;
        readonly bool isDrawn;
        readonly float left, width, top;
        readonly Type label;
        float y;

        public float Height => y - top;

        public Column(Sheet sheet, Screen screen, SKRect zone, float share, bool isDrawn)
        {
            (this.sheet, this.isDrawn) = (sheet, isDrawn);
            (left, width, top) = (zone.Left + Padding, zone.Width - 2 * Padding, zone.Top);
            y = top + 8;
            label = sheet.Label with { Size = Math.Max(sheet.SmallSize * share, Sheet.SmallestText) };
            label = label with { Size = EvenSize(screen.Status) };

            Clock(screen.Status);
            foreach (var condition in screen.Status.Conditions) Condition(condition);
            Rule();
            foreach (var figure in screen.Status.Figures) Figure(figure);
            foreach (var stay in screen.Status.Stays) Note(stay, isOneLine: true);
            foreach (var note in screen.Status.Notes) Note(note);
            y += 10;
            Buttons(screen);
            y += 8;
        }

        /// <summary>One size for the whole panel, whatever the player's: the longest condition or figure decides.</summary>
        float EvenSize(Status status)
        {
            var size = sheet.EvenSize(status.Conditions.Select(condition => condition.Word), width, label);
            var widest = status.Figures.Select(WidthOf).DefaultIfEmpty().Max();
            return widest <= width ? size : Math.Max(Math.Min(size, label.Size * width / widest), Math.Max(label.Size * .75f, Sheet.SmallestText));
        }

        void Clock(Status status)
        {
            var clock = sheet.Heading with { Size = label.Size * 2.1f };
            var temperature = label with { Color = sheet.Theme.Quiet };
            var room = width - sheet.WidthOf(status.Temperature, temperature) - 8;
            clock = clock with { Size = Math.Min(clock.Size, clock.Size * room / sheet.WidthOf(status.Clock, clock)) };
            var height = clock.Size * 1.2f;
            var line = y - 3 + sheet.Set(status.Clock, width, clock).Lines[0].BaseLine;
            Right(status.Temperature, line - sheet.Set(status.Temperature, width, temperature).Lines[0].BaseLine, temperature);
            if (isDrawn) sheet.Write(status.Clock, left, y - 3, width, clock);
            y += height;
            Write(status.Date, label with { Size = label.Size * .95f, Color = sheet.Theme.Quiet }, isOneLine: true);
            y += 10;
        }

        void Condition(Condition condition)
        {
            Write(condition.Word, label, isOneLine: true);
            y += 2;
            if (isDrawn) sheet.Windows(left, y, width, condition.Lit, condition.IsBad);
            y += 13;
        }

        void Rule()
        {
            if (isDrawn) sheet.Canvas.Line(left, y + 1, left + width, y + 1, sheet.Theme.Line, 1);
            y += 8;
        }

        /// <summary>Label and value side by side, or one below the other when the line is too short.</summary>
        void Figure(Figure figure)
        {
            var name = label with { Color = sheet.Theme.Quiet };
            var isWide = WidthOf(figure) <= width;
            if (isWide && isDrawn) sheet.Write(figure.Label, left, y, width, name);
            if (!isWide) Write(figure.Label, name);
            Right(figure.Value, y, Value);
            y += sheet.Set(figure.Value, width, Value).MeasuredHeight + 1;
        }

        Type Value => label with { Size = label.Size * 1.05f, Bold = true };

        float WidthOf(Figure figure) => sheet.WidthOf(figure.Label, label) + sheet.WidthOf(figure.Value, Value) + 8;

        void Note(string text, bool isOneLine = false)
        {
            y += 4;
            Write(text, label, isOneLine);
        }

        void Buttons(Screen screen)
        {
            var height = Math.Max(ButtonHeight, Sheet.LineOf(label.Size) + 10);
            List<Button> buttons = [];
            foreach (var choice in screen.PanelButtons)
            {
                buttons.Add(new Button(choice, SKRect.Create(left, y, width, height))
                {
                    TextSize = label.Size * 1.05f,
                    KeepsLines = true,
                    IsOpen = choice.Name == "map" && screen.Map != null || choice.Name == "inventory" && screen.Service != null,
                });
                y += height + Sheet.Gap;
            }
            if (isDrawn) sheet.Buttons(buttons);
        }

        /// <param name="isOneLine">Rather small than broken in two. What breaks in any case keeps its size.</param>
        void Write(string text, Type type, bool isOneLine = false)
        {
            var block = sheet.SetInside(text, width, type, keepLines: isOneLine);
            if (isOneLine && block.LineCount > 1) block = sheet.SetInside(text, width, type);
            if (isDrawn) Lettering.Paint(sheet.Canvas, block, left, y);
            y += block.MeasuredHeight;
        }

        void Right(string text, float at, Type type)
        {
            if (isDrawn) sheet.Write(text, left, at, width, type with { Alignment = TextAlignment.Right });
        }
    }
}
