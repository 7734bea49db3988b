using SkiaSharp;

namespace Brackenloft.Desktop.Art.PortraitKit;

/// <summary>Puts a face on paper: wall, shadow, rim of light, figure, grain.</summary>
static class Print
{
    /// <summary>The kit's own paper size; every face is laid out on it.</summary>
    const float PaperWidth = 180, PaperHeight = 240;

    /// <summary>
    /// Fills the box. The person keeps their proportions: a tall box shows more of the wall behind them, a low one comes closer to the face.
    /// </summary>
    public static void Draw(SKCanvas canvas, SKRect box, Face face)
    {
        const float closest = 1.4f, aboveHats = 10;
        var (across, down) = (box.Width / PaperWidth, box.Height / PaperHeight);
        var scale = Math.Min(across, down * closest);
        var (width, height) = (box.Width / scale, box.Height / scale);
        var area = Pen.Box((PaperWidth - width) / 2, Math.Min(aboveHats, PaperHeight - height), width, height);

        canvas.Save();
        canvas.ClipRect(box);
        canvas.Translate(box.Left, box.Top);
        canvas.Scale(scale);
        canvas.Translate(-area.Left, -area.Top);
        Wall.Draw(canvas, area, face);
        Person(canvas, face);
        canvas.Fade(Pen.Box(area.Left, 170, area.Width, 70), new SKPoint(0, 1), SKBlendMode.Multiply, (0, SKColors.White), (1, Pen.Color("#8C94A0")));
        canvas.Restore();
        canvas.Grain(box.Left, box.Top, box.Width, box.Height, .30);
    }

    /// <summary>The figure is laid down three times: its shadow on the wall, the rim of lamp light, then the colours, shifted off the rim.</summary>
    static void Person(SKCanvas canvas, Face face)
    {
        using var figure = Record(face);
        var shadow = Pen.Mix(Pen.Color(face.Back), Pen.Color("#0B1626"), .45).Alpha(.55);
        Silhouette(canvas, figure, -7, 4, shadow);
        Silhouette(canvas, figure, 0, 0, Pen.Color("#FFE3A6"));
        canvas.Save();
        canvas.Translate(-2.3f, 1.6f);
        canvas.DrawPicture(figure);
        canvas.Restore();
    }

    static SKPicture Record(Face face)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new SKRect(-40, -40, 220, 280));
        canvas.Translate(92, 244);
        canvas.Scale(1.17f);
        canvas.Translate(-92, -231);
        new Figure(canvas, face).Draw();
        return recorder.EndRecording();
    }

    static void Silhouette(SKCanvas canvas, SKPicture figure, float right, float down, SKColor color)
    {
        using var filter = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paint);
        canvas.Translate(right, down);
        canvas.DrawPicture(figure);
        canvas.Restore();
    }
}
