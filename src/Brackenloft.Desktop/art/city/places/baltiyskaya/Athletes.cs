using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>Members of the fitness club.</summary>
public static class Athletes
{
    /// <summary>Somebody dressed for sport. <paramref name="details"/> draws the arms, because they are always busy.</summary>
    public static void Athlete(this Stage stage, double at, double tall, SKColor shorts, Action<SKCanvas> details, bool mirrored = false)
    {
        var ink = stage.Inks.Ink;
        stage.Stand(at, tall, c =>
        {
            c.Shape($"M-.085,-.48H.085L.1,0H.04L.005,-.36L-.04,0H-.1z", ink);
            c.Shape($"M-.12,-.74Q0,-.81 .12,-.74L.08,-.42H-.08z", ink);
            c.Shape($"M-.083,-.47H.083L.092,-.32H.01L.005,-.36L0,-.32H-.092z", stage.Inks.Indoors(shorts));
            c.Oval(.005, -.86, .055, .068, ink);
            details(c);
        }, mirrored: mirrored);
    }
}
