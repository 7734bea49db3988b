using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>Small prints that hang inside the game's panels: one per carried thing, one per venue that advertises.</summary>
public static partial class Posters
{
    static readonly SKColor Cream = Pen.Color("#F3EAD8");
    static readonly SKColor Ochre = Pen.Color("#E9A53C");
    static readonly SKColor Ink = Pen.Color("#14202E");

    sealed record Print(SKColor Ground, SKColor Ray, SKColor Detail);

    static readonly Print Red = new(Pen.Color("#8E3A2E"), Pen.Color("#A84A36"), Pen.Color("#2F6F69"));
    static readonly Print Green = new(Pen.Color("#1F5C58"), Pen.Color("#2F7770"), Pen.Color("#A84A36"));
    static readonly Print Blue = new(Pen.Color("#243F5C"), Pen.Color("#335675"), Pen.Color("#A84A36"));
    static readonly Print Plum = new(Pen.Color("#4B3152"), Pen.Color("#64456C"), Pen.Color("#2F6F69"));

    /// <summary>Food and drink on red, papers on blue, weapons on plum, all else on green. A beginning such as "card" stands for a whole family of names.</summary>
    static readonly (Print Print, string[] Beginnings)[] Prints =
    [
        (Red, ["vodka", "wine", "whisky", "jager", "energydrink", "paketProduktov", "buterbrod", "shanezhka", "matreshka"]),
        (Blue, ["vinceLetter", "anyaLetter", "numberVince", "noteVince", "photoVince", "raicheCard", "safe", "maniacEvidence", "phone", "debitCardRub"]),
        (Plum, ["card", "police", "shoker", "muskeet", "saber"]),
    ];

    /// <summary>The thing itself, cream with a hard shadow, before a disc and rays.</summary>
    public static void Item(SKCanvas canvas, SKRect box, string item)
    {
        var print = Prints.FirstOrDefault(row => row.Beginnings.Any(item.StartsWith)).Print ?? Green;
        var side = Math.Min(box.Width, box.Height);
        var thing = Pen.Box(box.MidX - side * .36, box.MidY - side * .36, side * .72, side * .72);

        canvas.Save();
        canvas.ClipRect(box);
        Rays(canvas, box, print.Ground, print.Ray);
        canvas.Oval(box.MidX, box.MidY, side * .43, side * .43, Ochre);
        HardShadow(canvas, side * .02, () => Mark.Draw(canvas, thing, ItemDrawings.Of(item).Where(mark => !mark.Cut), Ink));
        Mark.Draw(canvas, thing, ItemDrawings.Of(item), Cream, print.Detail);
        canvas.Grain(box.Left, box.Top, box.Width, box.Height, .35);
        canvas.Restore();
    }

    /// <summary>The silhouette of a thing in half transparent ink, moved to the lower right. Whatever its own colours are, they do not matter.</summary>
    static void HardShadow(SKCanvas canvas, double shift, Action silhouette)
    {
        using var ink = SKColorFilter.CreateBlendMode(Ink, SKBlendMode.SrcIn);
        using var half = new SKPaint { Color = SKColors.White.Alpha(.5), ColorFilter = ink };
        canvas.SaveLayer(half);
        canvas.Translate((float)shift, (float)shift);
        silhouette();
        canvas.Restore();
    }

    static void Rays(SKCanvas canvas, SKRect box, SKColor ground, SKColor ray)
    {
        const int Count = 14;
        const double Spread = .22;
        canvas.Rectangle(box.Left, box.Top, box.Width, box.Height, ground);
        double x = box.MidX, y = box.MidY, reach = box.Width + box.Height;
        for (var i = 0; i < Count; i++)
        {
            var angle = i * Math.Tau / Count;
            canvas.Shape(
                $"M{x},{y}L{x + reach * Math.Cos(angle)},{y + reach * Math.Sin(angle)}L{x + reach * Math.Cos(angle + Spread)},{y + reach * Math.Sin(angle + Spread)}z",
                ray);
        }
    }
}
