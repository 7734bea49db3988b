/*
 * Frames a portrait and, for an enemy, lays a health bar over the foot of the picture. The picture
 * is drawn under a name made from the portrait's id alone; the bar goes straight on the canvas
 * afterwards, so health plays no part in the picture.
 */
using Brackenloft.Desktop.Art;
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.View;

/// <summary>The person one talks to, in white paper; an enemy in red, with health below.</summary>
public static class PortraitFrame
{
    const float Strip = 26;
    const int Segments = 20;

    static readonly SKColor Enemy = Color("#B30000"), Dark = Color("#1A1A1A"),
        Lost = Color("#4A2A26"), Health = Color("#FF5A3C");

    public static void Draw(Sheet sheet, Portrait portrait, SKRect box)
    {
        var inside = sheet.Frame(box, portrait.IsEnemy ? Enemy : Sheet.FramePaper);
        sheet.Picture("portrait " + portrait.Id, inside, (canvas, area) => Portraits.Draw(canvas, area, portrait.Id));
        if (portrait.IsEnemy) HealthBar(sheet.Canvas, Box(inside.Left, inside.Bottom - Strip, inside.Width, Strip), portrait.Health);
    }

    /// <summary>The last lit segment is lit in part.</summary>
    static void HealthBar(SKCanvas canvas, SKRect box, double health)
    {
        const float Margin = 5, Between = 2;
        canvas.Rectangle(box.Left, box.Top, box.Width, box.Height, Dark);
        // Twenty segments have nineteen gaps between them.
        var width = (box.Width - 2 * Margin - Between * (Segments - 1)) / Segments;
        for (var i = 0; i < Segments; i++)
        {
            var (x, y, height) = (box.Left + Margin + i * (width + Between), box.Top + Margin, box.Height - 2 * Margin);
            canvas.Rectangle(x, y, width, height, Lost);
            // Health is a share from 0 to 1. At .33 it gives 6.6 segments: six are full, the
            // seventh is lit to .6, and the clamp leaves the rest at no width.
            canvas.Rectangle(x, y, width * Math.Clamp(health * Segments - i, 0, 1), height, Health);
        }
    }
}
