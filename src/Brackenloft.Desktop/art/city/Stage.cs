using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>
/// The part of a picture above its ground line. Everything is placed by shares, so that a place looks the same in every window:
/// positions across are shares of the width, heights are shares of the room between the ground and the upper edge.
/// </summary>
public sealed record Stage(SKCanvas Canvas, double Width, double Ground, Inks Inks, bool Overcast = false)
{
    /// <summary>How far each thing in the picture has come, one figure after the other.</summary>
    public string Levels { get; init; } = "";

    /// <summary>Nothing has begun that the picture's name does not speak of.</summary>
    public int Level(int thing = 0) => LevelIn(Levels, thing);

    internal static int LevelIn(string levels, int thing) => thing < levels.Length ? levels[thing] - '0' : 0;

    /// <summary>The hour of the clock, for whatever opens and shuts by it.</summary>
    public int Hour { get; init; }

    /// <summary>The clocks that go. Their hands are not in the picture.</summary>
    public List<Dial> Dials { get; init; } = [];

    /// <summary>Whether the doors of a place that one may enter here are open.</summary>
    public bool IsOpen(SceneFrame.Venue venue) => venue.IsOpenAt(Hour);

    public double Across(double share) => Width * share;

    public double Up(double share) => Ground * (1 - share);

    /// <summary>
    /// Draws a thing standing at <paramref name="at"/>, in its own measure: the origin is its foot, one unit is <paramref name="tall"/>, up is negative.
    /// </summary>
    public void Stand(double at, double tall, Action<SKCanvas> draw, double above = 0, bool mirrored = false)
    {
        Canvas.Save();
        Canvas.Translate((float)Across(at), (float)Up(above));
        Canvas.Scale((float)(Ground * tall) * (mirrored ? -1 : 1), (float)(Ground * tall));
        draw(Canvas);
        Canvas.Restore();
    }

    /// <summary>A flat area; <paramref name="low"/> and <paramref name="high"/> are heights above the ground.</summary>
    public void Block(double from, double to, double low, double high, SKColor color) =>
        Canvas.Rectangle(Across(from), Up(high), Across(to - from), Ground * (high - low), color);

    /// <summary>The same area, changing from one colour at the top to another at the foot.</summary>
    public void Fade(double from, double to, double low, double high, SKColor top, SKColor foot) =>
        Canvas.FadeDown(Across(from), Up(high), Across(to - from), Ground * (high - low), (0, top), (1, foot));

    public void Glow(double at, double above, double radius, SKColor color, double strength) =>
        Canvas.Glow(Across(at), Up(above), Ground * radius, Ground * radius, color, strength);

    /// <summary>
    /// Draws on a wall that runs from the left or right edge of the picture into the depth at <paramref name="towards"/>.
    /// The wall's own measure: x is the depth, the foot lies at y 0, one unit is <paramref name="unit"/> high where the wall is nearest.
    /// </summary>
    public void Recede(bool left, double towards, double unit, Action<SKCanvas> draw)
    {
        const float Shortening = .214f;
        Canvas.Save();
        Canvas.Concat(new SKMatrix
        {
            ScaleX = (float)Across(towards) * Shortening, TransX = (float)Across(left ? -.02 : 1.02),
            SkewY = (float)Ground * Shortening, ScaleY = (float)(Ground * unit), TransY = (float)Ground,
            Persp0 = Shortening, Persp2 = 1,
        });
        draw(Canvas);
        Canvas.Restore();
    }
}
