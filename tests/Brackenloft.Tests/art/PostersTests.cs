/*
 * Draws the icon of each distinct item at 26 by 26 pixels and fails when two names give exactly
 * the same picture.
 */
using Brackenloft.Desktop.Art;
using SkiaSharp;

namespace Brackenloft.Tests.Art;

public sealed class PostersTests
{
    [Fact]
    public void Every_carried_thing_can_be_told_from_all_others()
    {
        // What has no drawing of its own looks like the unknown thing.
        var entries = Items.All.Select(item => item.Name).Distinct();
        var lookalikes = entries.Append("something unknown").GroupBy(Icon).Where(group => group.Count() > 1).Select(group => string.Join(", ", group));
        Assert.Empty(lookalikes);
    }

    /// <summary>
    /// Returns the pixels as a string because GroupBy compares strings by content, whereas byte
    /// arrays would count as different even with equal bytes.
    /// </summary>
    static string Icon(string item)
    {
        using var surface = SKSurface.Create(new SKImageInfo(26, 26, SKColorType.Rgba8888));
        Icons.Item(surface.Canvas, SKRect.Create(26, 26), item, SKColors.White);
        using var picture = surface.Snapshot();
        using var pixels = picture.PeekPixels();
        return Convert.ToBase64String(pixels.GetPixelSpan());
    }
}
