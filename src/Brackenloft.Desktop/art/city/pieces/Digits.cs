using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>Painted figures, the same in every language.</summary>
public static class Digits
{
    static readonly FormattableString[] Strokes =
    [
        $"M0,-.45C.3,-.45 .3,.45 0,.45C-.3,.45 -.3,-.45 0,-.45z",
        $"M-.14,-.28L.06,-.45V.45",
        $"M-.2,-.25C-.18,-.53 .2,-.52 .2,-.22C.2,0 -.16,.2 -.22,.45H.22",
        $"M-.2,-.45H.2L-.03,-.1C.28,-.1 .28,.45 -.02,.45Q-.15,.45 -.22,.33",
        $"M.1,.45V-.45L-.24,.18H.24",
        $"M.18,-.45H-.14L-.17,-.07C.3,-.2 .3,.45 -.02,.45Q-.15,.45 -.22,.33",
        $"M.12,-.45C-.12,-.3 -.22,-.05 -.22,.17C-.22,.54 .22,.54 .22,.17C.22,-.16 -.18,-.14 -.22,.17",
        $"M-.22,-.45H.22L-.06,.45",
        $"M0,-.05C-.26,-.05 -.24,-.45 0,-.45C.24,-.45 .26,-.05 0,-.05C.3,-.05 .3,.45 0,.45C-.3,.45 -.3,-.05 0,-.05",
        $"M-.12,.45C.12,.3 .22,.05 .22,-.17C.22,-.54 -.22,-.54 -.22,-.17C-.22,.16 .18,.14 .22,-.17",
    ];

    /// <summary>One figure around the given point; <paramref name="width"/> is the brush's, as a share of <paramref name="tall"/>.</summary>
    public static void Digit(this SKCanvas canvas, int digit, double x, double y, double tall, SKColor color, double width) =>
        canvas.At(x, y, tall, c => c.Outline(Strokes[digit], color, width));
}
