using System.Text.RegularExpressions;
using SkiaSharp;
using Topten.RichTextKit;
using static Brackenloft.Desktop.Art.MetroLine;

namespace Brackenloft.Desktop.Art;

/// <summary>The city as a printed plan: river arms and islands, the avenue, five metro lines with thirteen stations.</summary>
public static partial class CityMap
{
    // The plan is drawn on a field of this size; land, water and lines run on beyond it.
    const double Width = 1000, Height = 760;

    enum Side { Left, Right, Below }

    /// <param name="Depth">How far a building reaches down from the point that marks the place.</param>
    /// <param name="Width">Of the name, in letters.</param>
    sealed record Place(double X, double Y, Side Label, double Depth = 0, double Width = 9)
    {
        /// <summary>How far the name makes way for the pins of its neighbours.</summary>
        public SKPoint Shift { get; init; }
    }

    static readonly SKColor Land = Pen.Color("#EADFC6"), Street = Pen.Color("#DCCDAA"), Water = Pen.Color("#5F939B"), Ripple = Pen.Color("#7BA9AE"),
        Avenue = Pen.Color("#FBF6E9"), Ink = Pen.Color("#15212D"), Lamp = Pen.Color("#FFC866"), Brick = Pen.Color("#B8402C"), Park = Pen.Color("#B4BE94");

    /// <summary>The metro stations by number, then the places that have none.</summary>
    static readonly Place[] Places =
    [
        new(850, 479, Side.Right), // Vosstaniya square
        new(850, 590, Side.Below), // Ligovsky prospect
        new(550, 389, Side.Right) { Shift = new(8, -38) }, // Zinger's house
        new(640, 417, Side.Below), // Gostinyi Dvor
        new(550, 530, Side.Right), // Sennaya square
        new(700, 690, Side.Right), // Obvodniy channel
        new(300, 640, Side.Below), // Baltiyskaya
        new(390, 350, Side.Right) { Shift = new(-4, 2) }, // Dvortsovaya square
        new(240, 417, Side.Below), // Vasilievsky island
        new(110, 352, Side.Right) { Shift = new(0, -12) }, // Primorskaya
        new(550, 220, Side.Right), // Gorkovskaya
        new(270, 190, Side.Left), // Krestovsky island
        new(550, 60, Side.Right), // Parnas
        new(755, 451, Side.Below, Width: 7), // Nevsky prospect
        new(857, 326, Side.Below, Depth: 38, Width: 7), // the hostel
        new(458, 441, Side.Below, Depth: 43) { Shift = new(-22, 0) }, // the Silver Palace
    ];

    static readonly (SKColor Color, string Path)[] Lines =
    [
        (Orange, "M562,542l48,48H2000"),
        (Red, "M1339,-10L850,479L689,640H300"),
        (Green, "M110,352v25l40,40H640"),
        (Blue, "M550,60V1300"),
        (Purple, "M270,190v40l120,120l-26,26v204l110,110H700"),
    ];

    /// <param name="language">1 Russian, 2 English, 3 Japanese, 4 Chinese.</param>
    /// <param name="names">Of all places, in the order of their numbers.</param>
    public static void Draw(SKCanvas canvas, SKRect box, int language, IReadOnlyList<string> names)
    {
        canvas.Save();
        var scale = Spread(canvas, box);
        DrawLand(canvas);
        DrawWater(canvas);
        DrawLandmarks(canvas);
        foreach (var (color, path) in Lines) DrawLine(canvas, path, color);
        foreach (var (place, hall) in Places.Zip(Metro.Stations)) DrawStation(canvas, place, hall.Line);
        canvas.Grain(-Width, -Height, 3 * Width, 3 * Height, .25);

        // Small windows shrink the plan, not its names.
        var size = Math.Max(19, 15 / scale);
        foreach (var (place, name) in Places.Zip(names)) DrawName(canvas, place, name, language, size);
        canvas.Restore();
    }

    /// <summary>A lamp-yellow pin with a person in it, on the drawn plan.</summary>
    /// <param name="here">The number of the place where the player is.</param>
    public static void DrawPlayer(SKCanvas canvas, SKRect box, int here)
    {
        canvas.Save();
        Spread(canvas, box);
        canvas.At(Places[here - 1].X, Places[here - 1].Y, .85, pin =>
        {
            pin.Shape($"M3,4L-17,-26a22,22 0 1,1 46,0z", Ink.Alpha(.4));
            pin.Shape($"M0,0L-21,-30a23,23 0 1,1 42,0z", Ink);
            pin.Shape($"M0,-5L-18,-31a20,20 0 1,1 36,0z", Lamp);
            pin.Oval(0, -46, 5.5, 6, Ink);
            pin.Shape($"M-10,-26q0,-13 10,-13q10,0 10,13z", Ink);
        });
        canvas.Restore();
    }

    /// <summary>Lays the plan's own field into the middle of the box.</summary>
    /// <returns>How much larger it is there.</returns>
    static double Spread(SKCanvas canvas, SKRect box)
    {
        var scale = Math.Min(box.Width / Width, box.Height / Height);
        canvas.ClipRect(box);
        canvas.Translate((float)(box.MidX - Width / 2 * scale), (float)(box.MidY - Height / 2 * scale));
        canvas.Scale((float)scale);
        return scale;
    }

    static void DrawLand(SKCanvas canvas)
    {
        canvas.Clear(Land);
        for (var i = -40; i < 60; i++)
        {
            canvas.Line(-800, i * 36 - 240, 2000, i * 36 + 600, Street, i % 4 == 0 ? 5 : 2);
            canvas.Line(i * 44 + 240, -400, i * 44 - 240, 1200, Street, i % 5 == 0 ? 5 : 2);
        }
        canvas.Oval(230, 186, 84, 32, Park);
        canvas.Oval(600, 268, 56, 16, Park);
        canvas.Shape($"M700,300l60,18l-12,42l-60,-18z", Park);
    }

    static void DrawWater(SKCanvas canvas)
    {
        (double Width, string Path)[] arms =
        [
            (54, "M1800,120C1300,150 1040,200 920,262S640,318 470,306"), // the river
            (44, "M480,306C380,308 350,360 338,420S240,560 40,590"), // round the big island from the south
            (30, "M480,304C380,296 300,270 20,262"), // and from the north
            (30, "M800,300C720,190 640,130 430,128S120,110 0,90"), // the northern arm
            (18, "M440,128C380,160 410,230 390,290"),
            (11, "M330,460C370,562 450,565 520,528S600,511 700,512S812,480 808,300"), // canals
            (13, "M220,530C400,740 560,730 700,732S900,700 1600,600"),
        ];
        foreach (var (width, path) in arms) Trace(canvas, path, Water, width);
        canvas.Shape($"M-2000,-900H40C90,60 20,130 46,190S30,300 60,330S20,480 66,540S120,640 90,720S140,900 100,1700H-2000z", Water);
        foreach (var (_, path) in arms.Take(4)) Trace(canvas, path, Ripple, 1.6);
        for (var i = 0; i < 12; i++)
            canvas.Outline($"M{-60 + i * 37 % 70},{40 + i * 62}q7,-6 14,0t14,0", Ripple, 2);

        Trace(canvas, "M384,341L850,479", Avenue, 13);
        // Bridges.
        Trace(canvas, "M384,341l-54,-16M650,330v-64M860,320l-22,-66M640,180l18,-34M318,306l6,-44M410,205h-34M286,492l38,50", Avenue, 7);
    }

    static void DrawLandmarks(SKCanvas canvas)
    {
        // The railway station with its clock.
        canvas.Shape($"M884,536h84v36h-84zM914,536v-26l12,-14l12,14v26z", Brick);
        canvas.Oval(926, 519, 6, 6, Avenue);
        canvas.Outline($"M926,515v4h3", Ink, 1.4);
        canvas.Shape($"M890,572v-16q6,-8 12,0v16zM910,572v-16q6,-8 12,0v16zM930,572v-16q6,-8 12,0v16zM950,572v-16q6,-8 12,0v16z", Ink);

        // The hotel, behind the avenue.
        canvas.Shape($"M430,450h56v34h-56z", Pen.Color("#8A97A0"));
        canvas.Shape($"M426,450l7,-9h50l7,9z", Ink);
        for (var i = 0; i < 8; i++) canvas.Rectangle(436 + i % 4 * 12.4, 454 + i / 4 * 11, 7, 7, Lamp);
        canvas.Rectangle(453, 475, 10, 9, Ink);

        // The hostel, a log cottage.
        canvas.Rectangle(864, 328, 6, 14, Ink);
        canvas.Rectangle(841, 344, 32, 20, Pen.Color("#B87414"));
        canvas.Shape($"M835,346l22,-20l22,20z", Brick);
        canvas.Rectangle(847, 349, 7, 7, Lamp);
        canvas.Rectangle(860, 350, 8, 14, Ink);

        // The fortress spire, a dome, the slabs of the new district, a boat.
        canvas.Shape($"M460,254h44v14h-44zM476,254v-22l5,-46l5,46v22z", Pen.Color("#B87414"));
        canvas.Shape($"M450,588h40v16h-40zM454,588q0,-22 16,-24q16,2 16,24z", Pen.Color("#B87414"));
        canvas.Shape($"M690,66h18v40h-18zM714,50h18v56h-18zM738,74h18v32h-18z", Pen.Color("#8A97A0"));
        canvas.Shape($"M2,470h44l-7,13h-30zM20,467v-34l22,34z", Avenue);
    }

    static void DrawLine(SKCanvas canvas, string path, SKColor color)
    {
        Trace(canvas, path, Land, 14);
        Trace(canvas, path, color, 9);
    }

    static void DrawStation(SKCanvas canvas, Place station, SKColor line)
    {
        canvas.Oval(station.X, station.Y, 14, 14, Land);
        canvas.Oval(station.X, station.Y, 12, 12, line);
        canvas.Oval(station.X, station.Y, 6.5, 6.5, Avenue);
    }

    static void DrawName(SKCanvas canvas, Place place, string name, int language, double size)
    {
        const double Gap = 19;
        var text = new TextBlock
        {
            MaxWidth = (float)(size * (language == 3 ? 12 : place.Width)),
            Alignment = place.Label switch { Side.Left => TextAlignment.Right, Side.Right => TextAlignment.Left, _ => TextAlignment.Center },
        };
        text.AddText(language == 3 ? BetweenWords().Replace(name, "\n") : name, new Style
        {
            FontFamily = Fonts.Family(FontRole.Interface, language),
            FontSize = (float)size,
            FontWeight = 700,
            LineHeight = language > 2 ? .85f : .9f,
            TextColor = Ink,
            HaloColor = Land,
            HaloWidth = 5,
        });
        double width = text.MaxWidth.Value, height = text.MeasuredHeight;
        var (x, y) = place.Label switch
        {
            Side.Left => (place.X - Gap - width, place.Y - height / 2),
            Side.Right => (place.X + Gap, place.Y - height / 2),
            _ => (place.X - width / 2, place.Y + Math.Max(Gap - 4, place.Depth)),
        };
        text.Paint(canvas, new SKPoint((float)x, (float)y) + place.Shift, new TextPaintOptions { Edging = SKFontEdging.Antialias });
    }

    /// <summary>Japanese lines may break anywhere, but a name should not.</summary>
    [GeneratedRegex("(?<=・)|(?=「|大通り)")]
    private static partial Regex BetweenWords();

    static void Trace(SKCanvas canvas, string data, SKColor color, double width)
    {
        using var path = SKPath.ParseSvgPathData(data);
        using var paint = Pen.Stroke(color, width);
        canvas.DrawPath(path, paint);
    }
}
