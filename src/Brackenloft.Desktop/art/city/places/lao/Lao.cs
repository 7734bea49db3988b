using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What several rooms of the Lao have.</summary>
public static class Lao
{
    public static readonly SKColor Jade = Color("#4F8A7C"), Bamboo = Color("#C8A05C"), Porcelain = Color("#F1EEE2"), Glaze = Color("#3F74A4");

    /// <summary>A bowl on the origin, one unit wide.</summary>
    public static void Bowl(SKCanvas c, Inks inks)
    {
        var china = inks.Indoors(Porcelain);
        c.Shape($"M-.5,-.38H.5C.48,-.14 .3,-.04 .2,-.04V0H-.2V-.04C-.3,-.04 -.48,-.14 -.5,-.38z", china);
        c.Shape($"M.14,-.38H.5C.48,-.14 .3,-.04 .2,-.04V0H.06C.14,-.1 .16,-.2 .14,-.38z", Mix(china, inks.Ink, .18));
        c.Rectangle(-.485, -.31, .97, .05, inks.Indoors(Glaze));
    }

    /// <summary>Bowls in a pile; the one on top is always the one that is missing its edge.</summary>
    public static void Bowls(SKCanvas c, Inks inks, int count)
    {
        for (var i = 0; i < count; i++) c.At(Math.Sin(i * 2.3) * .03, -i * .155, 1, bowl => Bowl(bowl, inks));
    }

    /// <summary>A plastic crate on the origin, one unit wide, bottles up to the neck in it.</summary>
    public static void BottleCrate(SKCanvas c, Inks inks, SKColor plastic)
    {
        for (var i = 0; i < 5; i++)
        {
            var x = -.38 + i * .19;
            c.RoundRectangle(x - .055, -.66, .11, .3, .03, inks.Indoors(i % 3 == 1 ? Color("#7A4A30") : Color("#3F7A54")));
            c.Rectangle(x - .028, -.78, .056, .16, inks.Indoors(Bamboo));
        }
        Crate(c, inks, plastic);
    }

    /// <summary>The same crate turned over: a seat.</summary>
    public static void Crate(SKCanvas c, Inks inks, SKColor plastic)
    {
        var paint = inks.Indoors(plastic);
        c.RoundRectangle(-.5, -.56, 1, .56, .04, paint);
        c.Rectangle(-.5, -.56, 1, .07, Mix(paint, inks.Shine, .25));
        for (var x = -.40; x < .4; x += .165) c.Rectangle(x, -.26, .12, .18, Mix(paint, inks.Ink, .45));
        c.RoundRectangle(-.16, -.43, .32, .1, .05, Mix(paint, inks.Ink, .6));
    }
}
