using Brackenloft.Desktop.Art;
using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Desktop.View;

/// <summary>A choice as it stands on the page.</summary>
/// <param name="Digit">The key that presses it, if one does.</param>
public sealed record Button(Choice Choice, SKRect Box, int? Digit = null)
{
    /// <summary>Shown in a narrow pane at the left; otherwise the caption stands in the middle.</summary>
    public bool HasDigitPane { get; init; }
    /// <summary>An open tab or panel stays lit.</summary>
    public bool IsOpen { get; init; }
    /// <summary>Of the caption, if it is not that of the choices.</summary>
    public float? TextSize { get; init; }
    /// <summary>Of the caption, if it is not the game's.</summary>
    public int? Language { get; init; }
    /// <summary>Lines of the caption are never broken.</summary>
    public bool KeepsLines { get; init; }
    /// <summary>Fills the window, given how bright it is; the caption then stands small in a corner.</summary>
    public Action<SKCanvas, SKRect, double>? Picture { get; init; }
}

public sealed partial class Sheet
{
    public const float PaneWidth = 36;
    const float CaptionGap = 14, Beside = 8;

    /// <summary>Width that a caption has inside a button with a digit pane.</summary>
    public static float CaptionWidth(float buttonWidth) => buttonWidth - PaneWidth - CaptionGap * 1.6f;

    /// <summary>Width that a caption has in a button without one.</summary>
    public static float PlainCaptionWidth(float buttonWidth) => buttonWidth - 2 * Beside;

    /// <summary>Width that a choice's note takes from its caption.</summary>
    public float NoteWidth(Choice choice, float captionSize) => choice.Note == "" ? 0 : WidthOf(choice.Note, Note(captionSize)) + CaptionGap;

    Type Note(float captionSize) => new(FontRole.Interface, Math.Max(captionSize * .9f, SmallestText), Glass.Digit);

    public Type Caption => new(FontRole.Interface, TextSize, Glass.Caption);

    public void Buttons(IEnumerable<Button> buttons, Scroll? within = null)
    {
        Button[] all = [.. buttons];
        // The light falls on what lies around, under the neighbours.
        foreach (var button in all)
        {
            if (LightOf(button) is > 0 and var light && !hand.IsHeld(button.Choice)) Shine(button.Box, light);
        }
        foreach (var button in all)
        {
            hand.Targets.Add(new Target(button.Choice, button.Box, button.Digit, within));
            if (within == null || within.Zone.IntersectsWith(button.Box)) Draw(button);
        }
    }

    double LightOf(Button button) => button.Choice.IsDim ? 0 : hand.LightAt(button.Box);

    void Shine(SKRect box, double light)
    {
        var around = SKRect.Inflate(box, box.Width * .12f, box.Height);
        prints.Paint(canvas, scale, "glow", around, (glow, area) => glow.Glow(area.MidX, area.MidY, area.Width / 2, area.Height / 2, Glass.Glow, .55), light);
    }

    void Draw(Button button)
    {
        var isDown = hand.IsHeld(button.Choice) && !button.Choice.IsDim || button.IsOpen;
        var light = isDown ? 1 : LightOf(button);
        var box = button.Box;
        if (isDown) box.Offset(0, 2);
        else canvas.RoundRectangle(box.Left + 3, box.Top + 4, box.Width, box.Height, Radius, Glass.Shadow);

        Pane(box, light, isDown);
        const double Dim = .55;
        var strength = button.Choice.IsDim ? Dim : 1;
        var color = Pen.Mix(Glass.Caption, Glass.CaptionOnLight, light).Alpha(strength);
        if (button.Picture is { } picture)
        {
            picture(canvas, box, light);
            WriteInside(button.Choice.Caption, Pen.Box(box.Left + Beside, box.Top + 2, box.Width - 2 * Beside, LineOf(SmallestText)), Caption with { Color = color, Size = SmallestText, Bold = true });
            if (hand.IsFocused(button.Choice)) FocusRing(box, 4);
            return;
        }
        if (button.HasDigitPane)
        {
            var sash = Pen.Mix(Glass.Sash, Glass.Pressed, light);
            canvas.Rectangle(box.Left + PaneWidth, box.Top + 1, 2, box.Height - 2, sash);
            var digit = new Type(FontRole.Interface, Math.Min(SmallSize * .92f, 20), Pen.Mix(Glass.Digit, Glass.CaptionOnLight, light).Alpha(strength))
            {
                Alignment = TextAlignment.Center,
            };
            if (button.Digit is { } key) WriteInside(key.ToString(), new SKRect(box.Left, box.Top, box.Left + PaneWidth, box.Bottom), digit);
        }

        var left = button.HasDigitPane ? PaneWidth + CaptionGap : Beside;
        var width = button.HasDigitPane ? CaptionWidth(box.Width) : PlainCaptionWidth(box.Width);
        if (button.Choice.Note != "")
        {
            var size = button.TextSize ?? TextSize;
            var note = Pen.Box(box.Left + left, box.Top, width, box.Height);
            WriteInside(button.Choice.Note, note, Note(size) with
            {
                Color = Pen.Mix(Glass.Digit, Glass.CaptionOnLight, light).Alpha(strength),
                Alignment = TextAlignment.Right,
            });
            width -= NoteWidth(button.Choice, size);
        }
        WriteInside(button.Choice.Caption, Pen.Box(box.Left + left, box.Top, width, box.Height), Caption with
        {
            Color = color,
            Size = button.TextSize ?? TextSize,
            Language = button.Language,
            Alignment = button.HasDigitPane ? TextAlignment.Left : TextAlignment.Center,
        }, button.KeepsLines);
        if (hand.IsFocused(button.Choice)) FocusRing(box, 4);
    }

    /// <summary>Lamp light with dark edges, so that it shows on paper as well.</summary>
    public void FocusRing(SKRect box, float away)
    {
        var ring = SKRect.Inflate(box, away, away);
        canvas.Frame(ring.Left, ring.Top, ring.Width, ring.Height, Radius + Math.Max(away, 0), Glass.CaptionOnLight, 5);
        canvas.Frame(ring.Left, ring.Top, ring.Width, ring.Height, Radius + Math.Max(away, 0), Glass.Lit, 3);
    }

    /// <summary>Dark glass with two reflections, or the light behind it.</summary>
    void Pane(SKRect box, double light, bool isDown)
    {
        var (x, y, width, height) = (box.Left, box.Top, box.Width, box.Height);
        if (light < 1)
        {
            Fill(box, Glass.Top, Glass.Foot);
            foreach (var (at, breadth) in new[] { (.80, .06), (.88, .015) })
                canvas.Shape($"M{x + width * at},{y}h{width * breadth}l{-height * .6},{height}h{-width * breadth}z", SKColors.White.Alpha(.03));
        }
        if (isDown) Fill(box, Glass.Pressed, Glass.Pressed);
        else if (light > 0) Fill(box, Glass.LitEdge.Alpha(light), Glass.Lit.Alpha(light), .7f);
        canvas.Frame(x + .75, y + .75, width - 1.5, height - 1.5, Radius, Pen.Mix(Glass.Sash, Glass.Pressed, light), 1.5);
    }

    void Fill(SKRect box, SKColor top, SKColor foot, float until = 1)
    {
        using var shader = Pen.Blend(top, foot, box.Top, box.Height * until);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawRoundRect(box, Radius, Radius, paint);
    }
}
