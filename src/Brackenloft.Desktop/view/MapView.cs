/*
 * Draws the city map as a picture named by its language, then the player's mark straight on the
 * canvas over it, if the plan has a place for one.
 */
using Brackenloft.Desktop.Art;
using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>The bought city map, unfolded over the page.</summary>
public static class MapView
{
    const float Border = 10;

    public static void Draw(Sheet sheet, CityPlan plan)
    {
        var box = SKRect.Inflate(sheet.Overlay(), -Border, -Border);
        sheet.Picture($"map {sheet.Language}", box, (canvas, area) => CityMap.Draw(canvas, area, sheet.Language, plan.Names));
        if (plan.Here is { } here) CityMap.DrawPlayer(sheet.Canvas, box, here);
    }
}
