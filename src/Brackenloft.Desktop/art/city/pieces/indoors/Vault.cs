/*
 * Paints a vaulted ceiling as nested half ellipses around a far opening, which is rib 0. Scale and
 * Height size each rib and Arch makes its path, so Draw, Fill and Globes agree on the shape.
 * Globes belongs after Draw, whose skins would cover the lamps.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>A round ceiling whose ribs come out of the depth and pass over the reader's head. At its far end it leaves an opening.</summary>
public sealed record Vault(double At, double FarWidth, double FarHeight)
{
    const int Ribs = 7;

    public void Draw(Stage stage, SKColor near, SKColor far, SKColor rib)
    {
        using var opening = Arch(stage, 0);
        stage.Canvas.Save();
        stage.Canvas.ClipPath(opening, SKClipOperation.Difference, antialias: true);
        // From the nearest rib inward, so that each smaller skin leaves a band of the one before.
        for (var i = Ribs; i >= 1; i--)
        {
            using var arch = Arch(stage, i);
            using var skin = Pen.Fill(Mix(far, near, i / (double)Ribs));
            using var line = Stroke(rib, stage.Ground * .012 * Scale(i));
            stage.Canvas.DrawPath(arch, skin);
            stage.Canvas.DrawPath(arch, line);
        }
        stage.Canvas.Restore();
        // Waits for Restore, because the clip would cut away the inner half of this line.
        using var edge = Stroke(rib, stage.Ground * .03);
        stage.Canvas.DrawPath(opening, edge);
    }

    /// <summary>Closes the far end with a wall.</summary>
    public void Fill(Stage stage, SKColor wall)
    {
        using var opening = Arch(stage, 0);
        using var paint = Pen.Fill(wall);
        stage.Canvas.DrawPath(opening, paint);
    }

    /// <summary>Two rows of round lamps, one pair to a rib.</summary>
    public void Globes(Stage stage)
    {
        var inks = stage.Inks;
        for (var i = 1; i < Ribs - 1; i++)
        {
            var size = .028 * Scale(i);
            foreach (var side in (int[])[-1, 1])
            {
                // At .62 of its half width an ellipse stands at √(1 - .62²), about .785, of its
                // height; the lamp hangs 2.6 sizes below that.
                stage.Stand(At + side * FarWidth * Scale(i) * .62, size, c =>
                {
                    c.Line(0, -4, 0, 0, inks.Ink, .16);
                    c.Oval(0, 0, 1, 1, Mix(inks.Shine, SKColors.White, .4));
                    c.Glow(0, 0, 5.5, 5.5, inks.Lamp, .55);
                }, above: Height(i) * .785 - size * 2.6);
            }
        }
    }

    static double Scale(int rib) => Math.Pow(1.32, rib);

    /// <summary>
    /// Height gains only .35 of what width gains: at rib 7 about 3.09 times the far size, against
    /// 6.98.
    /// </summary>
    double Height(int rib) => FarHeight * (1 + (Scale(rib) - 1) * .35);

    /// <summary>
    /// The caller disposes the path. Its oval is centred on the floor line, so the lower half lies
    /// beneath.
    /// </summary>
    SKPath Arch(Stage stage, int rib)
    {
        var (halfWidth, height) = (FarWidth * Scale(rib), Height(rib));
        using var path = new SKPathBuilder();
        path.AddOval(Box(stage.Across(At - halfWidth), stage.Up(height), stage.Across(halfWidth * 2), stage.Ground * height * 2));
        return path.Detach();
    }
}
