using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What makes a room one of the Palermo's: bottle green wood, brass, checked cloth, and lemons that Dava polishes himself.</summary>
public static class Palermo
{
    public static readonly SKColor Green = Color("#2F6A50"), Brass = Color("#E0A850"), Cream = Color("#F4E8CC"), Walnut = Color("#7A4A30"), Copper = Color("#D0743C");

    /// <summary>A lemon around the origin, one unit long.</summary>
    public static void Lemon(SKCanvas c, Inks inks)
    {
        var peel = inks.Indoors(Color("#F6D24A"));
        c.Shape($"M-.5,0C-.4,-.08 -.36,-.34 0,-.34S.4,-.08 .5,0C.4,.08 .36,.34 0,.34S-.4,.08 -.5,0z", peel);
        c.Shape($"M-.36,.12C-.2,.2 .2,.2 .36,.12C.28,.28 .16,.34 0,.34S-.28,.28 -.36,.12z", Mix(peel, inks.Ink, .22));
    }

    /// <summary>Fills <paramref name="cloth"/> with checks of the given size.</summary>
    public static void Checks(SKCanvas c, SKPath cloth, double check, Inks inks)
    {
        var (linen, red) = (inks.Indoors(Cream), inks.Indoors(Inks.Red).Alpha(.55));
        using var paint = Fill(linen);
        c.Save();
        c.ClipPath(cloth, antialias: true);
        c.DrawPath(cloth, paint);
        var box = cloth.Bounds;
        for (double x = box.Left; x < box.Right; x += check * 2) c.Rectangle(x, box.Top, check, box.Height, red);
        for (double y = box.Top; y < box.Bottom; y += check * 2) c.Rectangle(box.Left, y, box.Width, check, red);
        c.Restore();
    }
}
