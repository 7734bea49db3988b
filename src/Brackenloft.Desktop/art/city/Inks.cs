using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The few colours a picture is printed in. They change with the hour and never with the place.</summary>
public sealed record Inks
{
    public required SKColor SkyTop { get; init; }
    public required SKColor SkyMiddle { get; init; }
    public required SKColor Horizon { get; init; }
    public required SKColor Far { get; init; }
    public required SKColor Back { get; init; }
    public required SKColor Ink { get; init; }
    public required SKColor Street { get; init; }
    public required SKColor Pane { get; init; }
    public required SKColor Lamp { get; init; }
    public required SKColor Shine { get; init; }
    public required SKColor[] Walls { get; init; }

    /// <summary>Share of windows with a light on.</summary>
    public required double Lit { get; init; }

    /// <summary>How far the street lamps carry, 0 to 1.</summary>
    public required double Glow { get; init; }

    /// <summary>0 in full daylight, 1 from dusk on.</summary>
    public required double Dark { get; init; }

    /// <summary>0 by day and at dusk, 1 in the dead of night.</summary>
    public required double Deep { get; init; }

    public static readonly SKColor Red = Color("#B8402C");
    public static readonly SKColor Copper = Color("#2F7F78");
    public static readonly SKColor Ochre = Color("#E0A43C");
    public static readonly SKColor Paper = Color("#F1E4C8");

    public static readonly Inks Day = new()
    {
        SkyTop = Color("#7F9AA3"), SkyMiddle = Color("#B4C2BF"), Horizon = Color("#F3E3BF"),
        Far = Color("#A7B7B5"), Back = Color("#7E979B"), Ink = Color("#20394A"), Street = Color("#5E7881"),
        Pane = Color("#3D5967"), Lamp = Color("#FFC465"), Shine = Color("#FFF1D0"),
        Walls = Colors("#D9A95B #C5795A #8FA893 #D8CDB0 #A9B4AE #C99A73"),
        Lit = .10, Glow = .25, Dark = 0, Deep = 0,
    };

    public static readonly Inks Dusk = new()
    {
        SkyTop = Color("#1B2E4C"), SkyMiddle = Color("#5A5A78"), Horizon = Color("#F0A06A"),
        Far = Color("#5C5C78"), Back = Color("#3B4663"), Ink = Color("#121D30"), Street = Color("#26344C"),
        Pane = Color("#1E2C45"), Lamp = Color("#FFB950"), Shine = Color("#FFC890"),
        Walls = Colors("#8C6550 #84504A #55626B #857868 #5F6676 #7C5D56"),
        Lit = .45, Glow = .7, Dark = 1, Deep = 0,
    };

    public static readonly Inks Night = new()
    {
        SkyTop = Color("#070E1B"), SkyMiddle = Color("#142842"), Horizon = Color("#3D6274"),
        Far = Color("#2C4F66"), Back = Color("#1B344B"), Ink = Color("#070E1A"), Street = Color("#0D1A2B"),
        Pane = Color("#0C1828"), Lamp = Color("#FFB545"), Shine = Color("#FFD28A"),
        Walls = Colors("#3A3B4A #3F3140 #24394A #38424F #26344A #3A3444"),
        Lit = .42, Glow = 1, Dark = 1, Deep = 1,
    };

    static readonly double[] StrengthByHour =
    [
        .25, .25, .25, .35, .45, .65, .85, .95, 1, 1, 1, 1,
        1, 1, 1, 1, 1, .95, .9, .85, .75, .65, .45, .25,
    ];

    /// <summary>The inks of an hour, 0 to 23. Later hours count on into the next day.</summary>
    public static Inks At(int hour)
    {
        var strength = StrengthByHour[(hour % 24 + 24) % 24];
        return strength >= .65
            ? Blend(Dusk, Day, (strength - .65) / .35)
            : Blend(Night, Dusk, (strength - .25) / .40);
    }

    /// <summary>Whether the street is still awake: stalls stand open, people are about.</summary>
    public bool IsDay => Dark < .5;

    /// <summary>The value that fits the light: one by day, the other from dusk on.</summary>
    public double ByLight(double day, double dark) => day + (dark - day) * Dark;

    public SKColor ByLight(SKColor day, SKColor dark) => Mix(day, dark, Dark);

    /// <summary>A colour of a room, a little deeper when it is dark outside.</summary>
    public SKColor Indoors(SKColor color) => Mix(color, Ink, .08 + .30 * Dark);

    static SKColor[] Colors(string list) => [.. list.Split(' ').Select(hex => Color(hex))];

    static Inks Blend(Inks from, Inks to, double share)
    {
        SKColor Tone(Func<Inks, SKColor> ink) => Mix(ink(from), ink(to), share);
        double Amount(Func<Inks, double> value) => value(from) + (value(to) - value(from)) * share;
        return new Inks
        {
            SkyTop = Tone(i => i.SkyTop), SkyMiddle = Tone(i => i.SkyMiddle), Horizon = Tone(i => i.Horizon),
            Far = Tone(i => i.Far), Back = Tone(i => i.Back), Ink = Tone(i => i.Ink), Street = Tone(i => i.Street),
            Pane = Tone(i => i.Pane), Lamp = Tone(i => i.Lamp), Shine = Tone(i => i.Shine),
            Walls = [.. from.Walls.Select((wall, i) => Mix(wall, to.Walls[i], share))],
            Lit = Amount(i => i.Lit), Glow = Amount(i => i.Glow), Dark = Amount(i => i.Dark), Deep = Amount(i => i.Deep),
        };
    }
}
