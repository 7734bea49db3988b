/*
 * Holds one face together with the canvas it is painted on, and paints the portrait from back to
 * front. Draw hands the same Figure to the face's features in a fixed order; they read its
 * measures and colours and paint through its helpers, which forward to the canvas. Colours are
 * settled once in the constructor, while measures are worked out from Face.Build at each read.
 * Nothing but the canvas changes during a drawing.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art.PortraitKit;

/// <summary>A face on its way to paper: the measures and shades its features share, and the order they are laid in.</summary>
public sealed class Figure
{
    /// <summary>
    /// Fixed place of the head on the canvas, with y growing downwards. Build.Even, 90 high, puts
    /// the crown at 100 - 45 = 55 and the chin at 145.
    /// </summary>
    const double Centre = 92, HeadMiddle = 100;

    // What things are made of, whoever wears or holds them.
    public static readonly SKColor Ink = Pen.Color("#141C2B");
    public static readonly SKColor Cream = Pen.Color("#F4EAD8"), CreamShade = Pen.Color("#B7B3A6");
    public static readonly SKColor Red = Pen.Color("#A33629"), RedShade = Pen.Color("#6E2420");
    public static readonly SKColor Brass = Pen.Color("#F0C25E"), Steel = Pen.Color("#C9D0D1"), Wood = Pen.Color("#8A5A34");
    static readonly SKColor LampLight = Pen.Color("#FFE9C4");

    public Figure(SKCanvas canvas, Face face)
    {
        Canvas = canvas;
        Face = face;
        Skin = Pen.Color(face.Skin);
        SkinShade = Pen.Mix(Pen.Mix(Skin, Pen.Color("#5A2B3A"), .42), Pen.Color("#22304A"), .18);
        Hair = Pen.Color(face.HairColor);
        HairShade = Pen.Mix(Hair, Pen.Color("#2A1526"), .48);
        HairShine = Pen.Mix(Hair, Pen.Color("#FFE0A8"), .28);
        Coat = Pen.Color(face.Coat);
        Shirt = Pen.Color(face.Shirt);
        Accent = Pen.Color(face.Accent);
    }

    public SKCanvas Canvas { get; }
    public Face Face { get; }

    public SKColor Skin { get; }
    public SKColor SkinShade { get; }
    public SKColor Hair { get; }
    public SKColor HairShade { get; }
    public SKColor HairShine { get; }
    public SKColor Coat { get; }
    public SKColor Shirt { get; }
    public SKColor Accent { get; }

    /// <summary>Centre, half width, half height, crown and chin of the head.</summary>
    public (double X, double Y, double W, double H, double Top, double Chin) Head =>
        (Centre, HeadMiddle, Face.Build.Width / 2, Face.Build.Height / 2, HeadMiddle - Face.Build.Height / 2, HeadMiddle + Face.Build.Height / 2);

    /// <summary>Centre, left and right edge of the neck, and the height of the collar.</summary>
    public (double X, double Left, double Right, double Collar) Neck =>
        (Centre, Centre - Face.Build.Neck / 2, Centre + Face.Build.Neck / 2, HeadMiddle + Face.Build.Height / 2 + 13);

    public double EyeLine => HeadMiddle - Face.Build.Height * .01;
    /// <summary>
    /// Offset from the centre line to one side, not the distance between the eyes: on Build.Even it
    /// is 15.51, which gives 76.49 and 107.51.
    /// </summary>
    public double EyeGap => Face.Build.Width * .235;
    public double NoseLine => HeadMiddle + Face.Build.Height * .18;
    public double MouthLine => HeadMiddle + Face.Build.Height * .31;

    public void Shape(FormattableString path, SKColor color) => Canvas.Shape(path, color);

    public void Outline(FormattableString path, SKColor color, double width) => Canvas.Outline(path, color, width);

    public void Oval(double x, double y, double radiusX, double radiusY, SKColor color) => Canvas.Oval(x, y, radiusX, radiusY, color);

    public static SKColor Dark(SKColor color, double share = .38) => Pen.Mix(color, Ink, share);

    public static SKColor Lit(SKColor color, double share = .14) => Pen.Mix(color, LampLight, share);

    /// <summary>A shape with its left part in the shade: the lamp stands at the upper right.</summary>
    public void Halved(FormattableString path, SKColor lit, SKColor shade, double seam = -5)
    {
        // The path is laid whole in the lit colour and then partly covered, clipped to itself, so
        // both tones share one outline. The seam leans: with -5 it runs from x + 1 high above the
        // head to x - 5 far below it.
        var (x, _, _, _, top, chin) = Head;
        Shape(path, lit);
        Within(path, () => Shape($"M{x - 120},{top - 80}H{x + seam + 6}L{x + seam},{chin + 130}H{x - 120}z", shade));
    }

    /// <summary>Draws only inside the given outline.</summary>
    public void Within(FormattableString path, Action draw)
    {
        Canvas.Save();
        // The clip belongs to the canvas state, so the path can be disposed before draw runs;
        // Restore lifts the clip for whatever comes next.
        using (var outline = Pen.Path(path))
            Canvas.ClipPath(outline, SKClipOperation.Intersect, true);
        draw();
        Canvas.Restore();
    }

    public void Draw()
    {
        // Later features cover earlier ones: a beard lies over the mouth, a hat over the front
        // hair, glasses over both. Optional parts that are null are skipped.
        Face.Hair.Behind?.Invoke(this);
        Body.Draw(this);
        Heads.Draw(this);
        Face.Mouth(this);
        Face.Mark?.Invoke(this);
        Face.Beard?.Invoke(this);
        Face.Hair.Front?.Invoke(this);
        Face.Hat?.Invoke(this);
        Face.Glasses?.Invoke(this);
        Face.Worn?.Invoke(this);
        if (Face.Held is { } held)
            InHand(held);
    }

    void InHand(Held held)
    {
        Canvas.Save();
        // Held things paint around their own origin, which this moves to (136, 208).
        Canvas.Translate((float)Centre + 44, 208);
        held(Canvas);
        Canvas.Restore();
    }
}
