using Brackenloft.Desktop.Art;
using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>The bought city map, unfolded over the page.</summary>
public static class MapView
{
    const float Border = 10;

    public static void Draw(Sheet sheet, CityPlan plan)
    {
        var box = sheet.Overlay();
        var name = $"map {sheet.Language} {plan.Here}";
        sheet.Picture(name, SKRect.Inflate(box, -Border, -Border), (canvas, area) => CityMap.Draw(canvas, area, sheet.Language, plan.Names, plan.Here));
    }
}
