using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Long vaulted halls: the railway station and the metro.</summary>
public static class Halls
{
    const double Middle = .47;

    /// <summary>The train shed, seen from the platform end. The clock over the exit runs four minutes slow.</summary>
    public static void Station(Stage stage)
    {
        var inks = stage.Inks;
        var iron = Mix(inks.Ink, inks.Back, .25);
        stage.Heaven(seed: 17, disc: .60);
        stage.FarRoofs(seed: 8, tall: .9, from: .3, to: .64);
        stage.Spire(.56, .62);
        stage.Mist(.3);
        Vault(stage, Middle, farWidth: .19, farHeight: .74, Mix(inks.SkyTop, iron, .45), Mix(inks.SkyMiddle, iron, .15), iron);
        stage.Recede(-.02, Middle, .30, canvas => Coaches(canvas, inks, inks.ByLight(Inks.Copper, Color("#1E5A58"))));
        stage.Recede(1.02, Middle, .30, canvas => Arcade(canvas, inks));

        stage.Clock(Middle, above: .60, radius: .17, hours: 9.93);
        stage.Lamp(.66, .55);
        stage.Traveller(.33, .34);
        stage.Traveller(.43, .20, mirrored: true);
        stage.Person(.445, .19);
        stage.Traveller(.60, .30, mirrored: true);
        stage.Umbrella(.85, .44, Inks.Ochre);
    }

    public static void Platform(Floor floor)
    {
        floor.Wet();
        floor.Seams(Middle, floor.Inks.Shine, .12, -.3, .2, .74, 1.24);
        floor.Shimmer(Middle, .5);
    }

    /// <summary>Ribs that come out of the depth and pass over the reader's head.</summary>
    public static void Vault(this Stage stage, double at, double farWidth, double farHeight, SKColor near, SKColor far, SKColor rib)
    {
        const int Ribs = 7;
        using var opening = Arch(stage, at, farWidth, farHeight);
        stage.Canvas.Save();
        stage.Canvas.ClipPath(opening, SKClipOperation.Difference, antialias: true);
        for (var i = Ribs; i >= 1; i--)
        {
            var scale = Math.Pow(1.32, i);
            using var arch = Arch(stage, at, farWidth * scale, farHeight * (1 + (scale - 1) * .35));
            using var skin = Fill(Mix(far, near, i / (double)Ribs));
            using var line = Stroke(rib, stage.Ground * .012 * scale);
            stage.Canvas.DrawPath(arch, skin);
            stage.Canvas.DrawPath(arch, line);
        }
        stage.Canvas.Restore();
        using var edge = Stroke(rib, stage.Ground * .03);
        stage.Canvas.DrawPath(opening, edge);
    }

    static SKPath Arch(Stage stage, double at, double halfWidth, double height)
    {
        using var path = new SKPathBuilder();
        path.AddOval(Box(stage.Across(at - halfWidth), stage.Up(height), stage.Across(halfWidth * 2), stage.Ground * height * 2));
        return path.Detach();
    }

    /// <summary>A train standing along the wall.</summary>
    public static void Coaches(SKCanvas canvas, Inks inks, SKColor paint)
    {
        for (var coach = 6; coach >= 0; coach--)
        {
            var x = coach * 9.0 - 1;
            canvas.RoundRectangle(x, -2.1, 8.8, 1.95, .15, paint);
            canvas.Rectangle(x, -2.1, 8.8, .2, Mix(paint, inks.Ink, .4));
            canvas.Rectangle(x, -.72, 8.8, .1, Inks.Paper);
            canvas.Rectangle(x, -.25, 8.8, .25, inks.Ink);
            for (var i = 0; i < 7; i++) canvas.RoundRectangle(x + .4 + i * 1.18, -1.6, .8, .65, .06, inks.ByLight(Mix(inks.Pane, inks.Lamp, .55), Mix(inks.Lamp, inks.Shine, .4)));
        }
    }

    static void Arcade(SKCanvas canvas, Inks inks)
    {
        var wall = Mix(inks.Walls[3], inks.Ink, .1);
        canvas.Rectangle(-1, -2.5, 60, 2.5, wall);
        canvas.Rectangle(-1, -2.5, 60, .2, Mix(wall, inks.Shine, .3));
        for (var x = 0.0; x < 58; x += 2) canvas.Shape($"M{x},0v-1.2c0,-1 1.4,-1 1.4,0v1.2z", Mix(inks.Lamp, inks.Ink, .35));
    }

    /// <summary>A station clock on a short rod.</summary>
    public static void Clock(this Stage stage, double at, double above, double radius, double hours)
    {
        var inks = stage.Inks;
        stage.Stand(at, radius, c =>
        {
            c.Rectangle(-.04, -6, .08, 5, inks.Ink);
            c.Oval(0, 0, 1, 1, inks.Ink);
            c.Oval(0, 0, .86, .86, Color("#FFF4D8"));
            for (var i = 0; i < 12; i++) Hand(c, i / 12.0, .66, .78, .06);
            Hand(c, hours / 12, -.1, .45, .11);
            Hand(c, hours % 1, -.14, .70, .07);
            c.Glow(0, 0, 2.4, 2.4, inks.Lamp, .35 * inks.Dark);
        }, above);

        void Hand(SKCanvas c, double turn, double from, double to, double width)
        {
            var (x, y) = (Math.Sin(turn * 2 * Math.PI), -Math.Cos(turn * 2 * Math.PI));
            c.Line(x * from, y * from, x * to, y * to, inks.Ink, width);
        }
    }
}
