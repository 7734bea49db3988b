using Brackenloft.Desktop.Art;
using SkiaSharp;

namespace Brackenloft.Tests.Art;

public class BackdropTests
{
    public static TheoryData<string> Places => [.. Backdrops.Keys];

    [Theory, MemberData(nameof(Places))]
    public void Every_place_is_a_picture_at_any_size_and_hour(string place)
    {
        foreach (var (width, height, hour) in (ReadOnlySpan<(int, int, int)>)[(320, 225, 3), (480, 270, 13)])
        {
            using var bitmap = new SKBitmap(width, height);
            using (var canvas = new SKCanvas(bitmap)) Backdrops.Draw(canvas, bitmap.Info.Size, place, hour);

            // The grain alone makes neighbouring shades: only differences the eye would see count.
            var shades = bitmap.Pixels.Select(p => (p.Red >> 5, p.Green >> 5, p.Blue >> 5)).Distinct().Count();
            Assert.True(shades > 12, $"{place} at {hour}:00 has only {shades} shades");
            Assert.All(bitmap.Pixels, pixel => Assert.Equal(255, pixel.Alpha));
        }
    }
}
