using Brackenloft.Desktop.Art;
using SkiaSharp;
using Topten.RichTextKit;

namespace Brackenloft.Desktop.View;

/// <summary>
/// The page while it is being drawn: measures, colours and the few shapes that all parts of the interface share.
/// One unit is a pixel of a 1280 x 800 window; a larger window enlarges everything alike and stays sharp.
/// </summary>
public sealed partial class Sheet(SKCanvas canvas, SKSize size, float scale, Hand hand, Lettering lettering, Prints prints)
{
    public const float Gap = 7, Radius = 3;
    public const float SmallestText = 14;
    public static readonly SKColor FramePaper = Pen.Color("#F7F1E4");

    public SKCanvas Canvas => canvas;
    public float Width => size.Width;
    public float Height => size.Height;
    public Hand Hand => hand;

    public required Theme Theme { get; init; }
    public required int Language { get; init; }
    /// <summary>The player's text size, 14 to 31.</summary>
    public required float TextSize { get; init; }
    /// <summary>The player's height of a choice.</summary>
    public required float ChoiceHeight { get; init; }

    public float SmallSize => Math.Max(TextSize * .8f, SmallestText);

    /// <summary>The height of a line of labels or captions, in any language.</summary>
    public static float LineOf(float textSize) => textSize * 1.36f;

    public Type Story => new(FontRole.Story, TextSize, Theme.Text) { LineHeight = 1.1f, HasAir = true };
    public Type Label => new(FontRole.Interface, SmallSize, Theme.Text);
    public Type Heading => new(FontRole.Story, TextSize * 1.5f, Theme.Text) { Bold = true };

    /// <summary>A zone by shares of the page.</summary>
    public SKRect Zone(double left, double right, double top, double bottom) => new(
        (float)(left * Width), (float)(top * Height), (float)(right * Width), (float)(bottom * Height));

    // ---- Shapes

    /// <summary>An opaque sheet of printed paper with a hard shadow.</summary>
    public void Panel(SKRect box)
    {
        Shadow(box);
        using (var paper = new SKPaint { Shader = prints.PaperOf(Theme, scale), IsAntialias = true }) canvas.DrawRoundRect(box, Radius, Radius, paper);
        canvas.Frame(box.Left + .5, box.Top + .5, box.Width - 1, box.Height - 1, Radius, Theme.Line, 1);
    }

    /// <summary>Only where it shows: the box itself will be covered.</summary>
    void Shadow(SKRect box)
    {
        canvas.Save();
        canvas.ClipRect(SKRect.Inflate(box, -Radius, -Radius), SKClipOperation.Difference);
        canvas.RoundRectangle(box.Left + 5, box.Top + 6, box.Width, box.Height, Radius, Theme.Drop);
        canvas.Restore();
    }

    /// <summary>The frame of a picture, with the panels' shadow.</summary>
    /// <returns>The room for the picture.</returns>
    public SKRect Frame(SKRect box, SKColor color)
    {
        const float Border = 6;
        Shadow(box);
        canvas.RoundRectangle(box.Left, box.Top, box.Width, box.Height, Radius, color);
        return SKRect.Inflate(box, -Border, -Border);
    }

    /// <summary>Darkens everything drawn so far; none of it can be pressed any more.</summary>
    public void Cover(double strength)
    {
        hand.Targets.Clear();
        hand.Zones.Clear();
        canvas.Rectangle(0, 0, Width, Height, Pen.Color("#060C16", strength));
    }

    /// <summary>An empty panel in place of text and choices, over the darkened picture.</summary>
    public SKRect Overlay()
    {
        Cover(.35);
        var box = Zone(.03, .75, .05, .95);
        Panel(box);
        return box;
    }

    /// <summary>Seven little windows: the more are lit, the better; one or two are an alarm.</summary>
    public void Windows(float x, float y, float width, int lit, bool isAlarm)
    {
        const int Count = 7;
        const float Between = 4;
        var each = (width - (Count - 1) * Between) / Count;
        for (var i = 0; i < Count; i++)
            canvas.Rectangle(x + i * (each + Between), y, each, 6, i >= lit ? Theme.Line.Alpha(.85) : isAlarm ? Theme.Alarm : Theme.Lit);
    }

    /// <summary>A picture that is costly to draw: drawn once for its size and kept.</summary>
    public void Picture(string name, SKRect box, Action<SKCanvas, SKRect> draw) => prints.Paint(canvas, scale, name, box, draw);

    // ---- Text

    public TextBlock Set(string text, float width, Type type) => lettering.Set(text, width, type, Language, Theme);

    /// <returns>The height that the text takes.</returns>
    public float Write(string text, float x, float y, float width, Type type)
    {
        var block = Set(text, width, type);
        Lettering.Paint(canvas, block, x, y);
        return block.MeasuredHeight;
    }

    /// <summary>Writes a text in the middle of a box's height, as small as it must be to keep its words whole.</summary>
    public void WriteInside(string text, SKRect box, Type type, bool keepLines = false)
    {
        var block = SetInside(text, box.Width, type, keepLines);
        Lettering.Paint(canvas, block, box.Left, box.MidY - block.MeasuredHeight / 2);
    }

    public TextBlock SetInside(string text, float width, Type type, bool keepLines = false) =>
        Set(text, width, type with { Size = SizeInside(text, width, type, keepLines) });

    public float SizeInside(string text, float width, Type type, bool keepLines = false) =>
        lettering.Fit(text, width, type, Language, SmallestText, keepLines);

    /// <summary>One size for lines that stand below each other. The longest decides, but it never makes the others much smaller.</summary>
    public float EvenSize(IEnumerable<string> lines, float width, Type type) =>
        Math.Max(lines.Min(line => SizeInside(line, width, type, keepLines: true)), type.Size * .75f);

    public float WidthOf(string text, Type type) => Set(text, float.MaxValue, type with { Alignment = TextAlignment.Left }).MeasuredWidth;

    // ---- Scrolling

    /// <summary>Draws content that may be higher than its zone. It gets its own upper edge, moved up as far as the player has scrolled.</summary>
    /// <param name="content">What is shown there: anything new begins at its first line.</param>
    /// <param name="behind">The colours of what its bar stands on, if that is not the panels' paper.</param>
    public void Scrolled(string name, string content, SKRect zone, float height, Action<float, Scroll> draw, Theme? behind = null)
    {
        const float Bar = 5, Rim = 7;
        if (!hand.Scrolls.TryGetValue(name, out var scroll)) hand.Scrolls[name] = scroll = new Scroll();
        if (scroll.Content != content) scroll.Offset = 0;
        (scroll.Content, scroll.Zone, scroll.Height) = (content, zone, height);
        scroll.MoveBy(0);
        hand.Zones.Add(scroll);
        if (scroll.Furthest < 1)
        {
            draw(zone.Top, scroll);
            return;
        }

        // Focus rings and shadows reach a little over the zone's sides, and over its head and foot where the content ends there.
        var (isAtStart, isAtEnd) = (scroll.Offset <= 1, scroll.Offset >= scroll.Furthest - 1);
        var clip = new SKRect(zone.Left - Rim, zone.Top - (isAtStart ? Rim : 0), zone.Right + Rim, zone.Bottom + (isAtEnd ? Rim : 0));
        canvas.Save();
        canvas.ClipRect(clip);
        canvas.SaveLayer(clip, null);
        draw(zone.Top - scroll.Offset, scroll);
        if (!isAtStart)
            FadeOut(new SKRect(clip.Left, zone.Top, clip.Right, zone.Top + Scroll.Edge), SKColors.Transparent, SKColors.Black);
        if (!isAtEnd)
            FadeOut(new SKRect(clip.Left, zone.Bottom - Scroll.Edge, clip.Right, zone.Bottom), SKColors.Black, SKColors.Transparent);
        canvas.Restore();
        canvas.Restore();

        var x = zone.Right + Rim + 1;
        canvas.RoundRectangle(x, zone.Top, Bar, zone.Height, Bar / 2, (behind ?? Theme).Line);
        canvas.RoundRectangle(x, zone.Top + zone.Height * scroll.Offset / height, Bar, zone.Height * zone.Height / height, Bar / 2, (behind ?? Theme).Quiet);
    }

    /// <summary>Leaves of an edge only what the two colours cover.</summary>
    void FadeOut(SKRect edge, SKColor top, SKColor foot)
    {
        using var shader = Pen.Blend(top, foot, edge.Top, edge.Height);
        using var paint = new SKPaint { BlendMode = SKBlendMode.DstIn, IsAntialias = true, Shader = shader };
        canvas.DrawRect(edge, paint);
    }
}
