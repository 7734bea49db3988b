using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>People who run and stay where they are.</summary>
public static class Treadmills
{
    /// <summary>A treadmill as high as a man, its foot at the origin.</summary>
    public static void Treadmill(SKCanvas c, SKColor ink)
    {
        c.RoundRectangle(-.46, -.1, .98, .08, .03, ink);
        c.Rectangle(-.38, -.04, .1, .04, ink);
        c.Rectangle(.36, -.04, .1, .04, ink);
        c.Line(.42, -.08, .52, -.62, ink, .045);
        c.Line(.22, -.52, .52, -.56, ink, .03);
        c.Line(.4, -.6, .58, -.67, ink, .06);
    }

    /// <summary>Somebody on its belt; <paramref name="late"/> puts the other foot forward.</summary>
    public static void Runner(SKCanvas c, SKColor ink, bool late)
    {
        c.Oval(.09, -.95, .055, .068, ink);
        c.Outline($"M.01,-.56L.05,-.8", ink, .13);
        if (late)
        {
            c.Outline($"M0,-.54L-.04,-.34L-.15,-.15L-.08,-.14", ink, .065);
            c.Outline($"M0,-.54L.18,-.47L.14,-.29L.2,-.27", ink, .06);
            c.Outline($"M.04,-.82L-.1,-.68L.01,-.6", ink, .045);
            c.Outline($"M.06,-.82L.17,-.7L.24,-.82", ink, .045);
        }
        else
        {
            c.Outline($"M0,-.54L.16,-.4L.14,-.17L.21,-.15", ink, .065);
            c.Outline($"M0,-.54L-.08,-.32L-.27,-.27L-.29,-.2", ink, .06);
            c.Outline($"M.04,-.82L-.12,-.7L-.06,-.56", ink, .045);
            c.Outline($"M.06,-.82L.15,-.66L.27,-.75", ink, .045);
        }
    }
}
