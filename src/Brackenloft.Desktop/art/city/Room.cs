using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The parts that rooms share: walls, windows with the city behind them, counters, lamps.</summary>
public static class Room
{
    /// <summary>The back wall, darker toward the ceiling.</summary>
    public static void BackWall(this Stage stage, SKColor color)
    {
        var wall = stage.Inks.Indoors(color);
        stage.Fade(0, 1, 0, 1, Mix(wall, stage.Inks.Ink, .45), wall);
    }

    /// <summary>Boards or tiles up to a man's shoulder, divided into equal fields.</summary>
    public static void Panelling(this Stage stage, double high, SKColor color, int fields)
    {
        var wood = stage.Inks.Indoors(color);
        stage.Block(0, 1, 0, high, wood);
        stage.Block(0, 1, high - .02, high + .015, Mix(wood, stage.Inks.Shine, .3));
        for (var i = 0; i < fields; i++)
        {
            stage.Block((i + .12) / fields, (i + .88) / fields, high * .14, high * .82, Mix(wood, stage.Inks.Ink, .22));
            stage.Block((i + .12) / fields, (i + .88) / fields, high * .14, high * .17, Mix(wood, stage.Inks.Shine, .18));
        }
    }

    /// <summary>A window on the city: <paramref name="view"/> gets a stage of its own, as large as the glass.</summary>
    public static void Window(this Stage stage, double from, double to, double low, double high, SKColor frame, Action<Stage> view, int panes = 3)
    {
        var (canvas, inks) = (stage.Canvas, stage.Inks);
        var glass = Box(stage.Across(from), stage.Up(high), stage.Across(to - from), stage.Ground * (high - low));
        var bar = stage.Ground * .022;
        frame = inks.Indoors(frame);
        canvas.Rectangle(glass.Left - bar * 2, glass.Top - bar * 2, glass.Width + bar * 4, glass.Height + bar * 4, frame);
        canvas.Save();
        canvas.ClipRect(glass);
        canvas.Translate(glass.Left, glass.Top);
        view(stage with { Width = glass.Width, Ground = glass.Height });
        canvas.Restore();
        for (var i = 1; i < panes; i++) canvas.Rectangle(glass.Left + glass.Width * i / panes - bar / 2, glass.Top, bar, glass.Height, frame);
        canvas.Rectangle(glass.Left, glass.Top + glass.Height * .28, glass.Width, bar, frame);
        canvas.Rectangle(glass.Left - bar * 4, glass.Bottom + bar, glass.Width + bar * 8, bar * 1.8, Mix(frame, inks.Shine, .35));
    }

    /// <summary>What most windows show: sky, far roofs and the houses across the street.</summary>
    public static void Rooftops(Stage stage)
    {
        stage.Heaven(seed: 3, disc: .7);
        stage.FarRoofs(seed: 12, tall: 1.5);
        stage.Mist(.5);
        stage.Row(-.2, 1, storey: .115, seed: 15);
    }

    /// <summary>The counter that runs along the foot of the wall.</summary>
    public static void Counter(this Stage stage, double from, double to, double high, SKColor front, SKColor top)
    {
        front = stage.Inks.Indoors(front);
        stage.Fade(from, to, 0, high, front, Mix(front, stage.Inks.Ink, .5));
        var fields = Math.Max(1, (int)((to - from) / .07));
        for (var i = 1; i < fields; i++)
        {
            var x = from + (to - from) * i / fields;
            stage.Block(x - .0012, x + .0012, 0, high, Mix(front, stage.Inks.Ink, .55));
        }
        stage.Block(from - .006, to + .006, high - .01, high + .035, stage.Inks.Indoors(top));
        stage.Block(from - .006, to + .006, high + .025, high + .035, Mix(top, stage.Inks.Shine, .5));
    }

    /// <summary>Lamps on long cords, one at each place; <paramref name="above"/> is the height of the light.</summary>
    public static void HangingLamps(this Stage stage, double above, SKColor shade, params double[] places)
    {
        var inks = stage.Inks;
        foreach (var at in places)
        {
            stage.Stand(at, .15, c =>
            {
                c.Line(0, -8, 0, -.2, inks.Ink, .05);
                c.Shape($"M-1,.1C-.7,-.6 .7,-.6 1,.1z", inks.Indoors(shade));
                c.Oval(0, .12, .42, .2, inks.Shine);
                c.Glow(0, .3, 4.6, 4.6, inks.Lamp, .45 + .2 * inks.Dark);
            }, above);
        }
    }

    /// <summary>Five candles on a hoop of brass; <paramref name="size"/> is 1 where it hangs nearest.</summary>
    public static void Chandelier(this Stage stage, double at, double above, double size = 1) => stage.Stand(at, .25 * size, c =>
    {
        var inks = stage.Inks;
        c.Line(0, -3, 0, 0, Inks.Ochre, .05);
        c.Outline($"M-1.7,-.35C-1.5,.3 -.5,.2 0,.1C.5,.2 1.5,.3 1.7,-.35", Inks.Ochre, .07);
        c.Outline($"M-.9,-.4C-.8,.1 -.3,.2 0,.1C.3,.2 .8,.1 .9,-.4", Inks.Ochre, .07);
        foreach (var x in (double[])[-1.7, -.9, 0, .9, 1.7])
        {
            c.Rectangle(x - .06, -.62, .12, .3, Inks.Paper);
            c.Shape($"M{x},-.9q.13,.16 0,.3q-.13,-.14 0,-.3z", inks.Shine);
            c.Oval(x, .12 + (x == 0 ? .2 : 0), .05, .1, SKColors.White.Alpha(.8));
            c.Glow(x, -.7, 1.5, 1.5, inks.Lamp, .45);
        }
    }, above);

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
