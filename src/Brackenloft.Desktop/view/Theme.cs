using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.View;

/// <summary>The colours of panels and their text, one set for the day and one for the night.</summary>
public sealed record Theme
{
    public required SKColor Panel { get; init; }
    public required SKColor Text { get; init; }
    /// <summary>Dates and labels.</summary>
    public required SKColor Quiet { get; init; }
    public required SKColor Line { get; init; }
    public required SKColor OddRow { get; init; }
    public required SKColor Good { get; init; }
    public required SKColor Warn { get; init; }
    public required SKColor Bad { get; init; }
    /// <summary>The hard shadow under panels.</summary>
    public required SKColor Drop { get; init; }
    /// <summary>The little windows of a condition, as long as all is well and when it is not.</summary>
    public required SKColor Lit { get; init; }
    public required SKColor Alarm { get; init; }
    public required double Grain { get; init; }

    public static readonly Theme Day = new()
    {
        Panel = Color("#F3ECDC"), Text = Color("#15212D"), Quiet = Color("#35424C"), Line = Color("#C9C0AB"), OddRow = Color("#EBE2CE"),
        Good = Color("#16483B"), Warn = Color("#5C3906"), Bad = Color("#80200F"), Drop = Color("#15212D", .45),
        Lit = Color("#B87414"), Alarm = Color("#B8402C"), Grain = .16,
    };

    public static readonly Theme Night = new()
    {
        Panel = Color("#101B2A"), Text = Color("#F3EAD8"), Quiet = Color("#B7C3C8"), Line = Color("#31465A"), OddRow = Color("#1A2A3C"),
        Good = Color("#8FD3B6"), Warn = Color("#FFC866"), Bad = Color("#FFA28C"), Drop = Color("#04080F", .6),
        Lit = Color("#FFC866"), Alarm = Color("#FF7A5C"), Grain = .10,
    };

    /// <summary>The way from day (0) to night (1), in steps that the eye can't tell apart.</summary>
    public static Theme At(double night)
    {
        const int Steps = 12;
        var share = Math.Round(night * Steps) / Steps;
        if (share <= 0) return Day;
        if (share >= 1) return Night;
        SKColor Tone(Func<Theme, SKColor> color) => Mix(color(Day), color(Night), share);
        return new Theme
        {
            Panel = Tone(t => t.Panel), Text = Tone(t => t.Text), Quiet = Tone(t => t.Quiet), Line = Tone(t => t.Line),
            OddRow = Tone(t => t.OddRow), Good = Tone(t => t.Good), Warn = Tone(t => t.Warn), Bad = Tone(t => t.Bad),
            Drop = Tone(t => t.Drop), Lit = Tone(t => t.Lit), Alarm = Tone(t => t.Alarm),
            Grain = Day.Grain + (Night.Grain - Day.Grain) * share,
        };
    }
}

/// <summary>The colours of buttons: dark windows in which a light goes on, the same by day and by night.</summary>
public static class Glass
{
    public static readonly SKColor Top = Color("#2B4459"), Foot = Color("#22384B"), Sash = Color("#4A667B"),
        Caption = Color("#F3EAD8"), Digit = Color("#D3DDE1"),
        Lit = Color("#FFC866"), LitEdge = Color("#FFE2A0"), Pressed = Color("#E9A53C"), CaptionOnLight = Color("#14202E"),
        Glow = Color("#FFB545"), Shadow = Color("#04080F", .45);
}
