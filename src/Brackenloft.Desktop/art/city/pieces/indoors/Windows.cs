using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Windows with the city behind them, and what hangs beside them.</summary>
public static class Windows
{
    /// <summary>A window on the city: <paramref name="view"/> gets a stage of its own, as large as the glass.</summary>
    public static void Window(this Stage stage, double from, double to, double low, double high, SKColor frame, Action<Stage> view, int panes = 3)
    {
        var (canvas, inks) = (stage.Canvas, stage.Inks);
        var glass = Box(stage.Across(from), stage.Up(high), stage.Across(to - from), stage.Ground * (high - low));
        var bar = stage.Ground * .022;
        frame = inks.Indoors(frame);
        canvas.Rectangle(glass.Left - bar * 2, glass.Top - bar * 2, glass.Width + bar * 4, glass.Height + bar * 4, frame);
        stage.Glass(from, to, low, high, view);
        for (var i = 1; i < panes; i++) canvas.Rectangle(glass.Left + glass.Width * i / panes - bar / 2, glass.Top, bar, glass.Height, frame);
        canvas.Rectangle(glass.Left, glass.Top + glass.Height * .28, glass.Width, bar, frame);
        canvas.Rectangle(glass.Left - bar * 4, glass.Bottom + bar, glass.Width + bar * 8, bar * 1.8, Mix(frame, inks.Shine, .35));
    }

    /// <summary>A sheet of glass without a frame: what lies behind it, or what it mirrors, gets a stage of its own.</summary>
    public static void Glass(this Stage stage, double from, double to, double low, double high, Action<Stage> view)
    {
        var glass = Box(stage.Across(from), stage.Up(high), stage.Across(to - from), stage.Ground * (high - low));
        stage.Canvas.Save();
        stage.Canvas.ClipRect(glass);
        stage.Canvas.Translate(glass.Left, glass.Top);
        view(stage with { Width = glass.Width, Ground = glass.Height });
        stage.Canvas.Restore();
    }

    /// <summary>A round-headed opening in the wall with a rim; what is in it gets a stage of its own. <paramref name="head"/> is the height of the arch in pixels.</summary>
    public static void Niche(this Stage stage, double from, double to, double low, double high, double head, SKColor rim, double line, Action<Stage> content)
    {
        var canvas = stage.Canvas;
        var (x, width, foot, tall) = (stage.Across(from), stage.Across(to - from), stage.Up(low), stage.Ground * (high - low));
        using var opening = Path($"M{x},{foot}v{head - tall}a{width / 2},{head} 0 0 1 {width},0v{tall - head}z");
        canvas.Save();
        canvas.ClipPath(opening, antialias: true);
        stage.Glass(from, to, low, high, content);
        canvas.Restore();
        using var paint = Stroke(stage.Inks.Indoors(rim), stage.Ground * line);
        canvas.DrawPath(opening, paint);
    }

    /// <summary>What most windows show: sky, far roofs and the houses across the street.</summary>
    public static void Rooftops(Stage stage)
    {
        stage.Heaven(seed: 3, disc: .7);
        stage.FarRoofs(seed: 12, tall: 1.5);
        stage.Mist(.5);
        stage.Row(-.2, 1, storey: .115, seed: 15);
    }

    /// <summary>A pair of curtains, drawn aside.</summary>
    public static void Curtains(this Stage stage, double from, double to, double low, double high, SKColor cloth)
    {
        cloth = stage.Inks.Indoors(cloth);
        stage.Block(from - .02, to + .02, high, high + .025, stage.Inks.Ink);
        foreach (var (edge, side) in (ReadOnlySpan<(double, int)>)[(from - .015, 1), (to + .015, -1)])
        {
            var (x, width) = (stage.Across(edge), stage.Across(to - from) * .22 * side);
            var (top, foot) = (stage.Up(high), stage.Up(low));
            var fall = foot - top;
            stage.Canvas.Shape($"M{x},{top}h{width}c0,{fall * .4} {-width * .4},{fall * .6} {-width * .45},{fall}h{-width * .55}z", cloth);
            for (var fold = 1; fold < 4; fold++)
            {
                stage.Canvas.Outline($"M{x + width * fold * .24},{top}c0,{fall * .4} {-width * fold * .08},{fall * .6} {-width * fold * .11},{fall}", Mix(cloth, stage.Inks.Ink, .3), stage.Ground * .008);
            }
        }
    }
}
