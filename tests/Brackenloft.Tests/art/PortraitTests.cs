/*
 * Checks that portraits can be told apart, both by their pixels and by the features listed in
 * Cast. Pixels draws one id in memory and Difference turns two such pictures into a single number,
 * while the comparison of features draws nothing. The remaining tests look at alpha: none at all
 * for nobody, full up to the edges for a face.
 */
using Brackenloft.Desktop.Art;
using Brackenloft.Desktop.Art.PortraitKit;
using SkiaSharp;

namespace Brackenloft.Tests.Art;

public sealed class PortraitTests
{
    [Fact]
    public void Everybody_has_a_portrait_and_no_two_look_alike()
    {
        var pictures = wizard.PortraitIds.ToDictionary(id => id, id => Pixels(id, 45, 60));

        // The picture for "empty" is blank, so this rejects a portrait that hardly paints
        // anything.
        Assert.All(pictures, picture => Assert.True(Difference(picture.Value, Pixels("empty", 45, 60)) > 40, picture.Key));
        foreach (var (id, picture) in pictures)
        {
            foreach (var (otherId, other) in pictures)
            {
                Assert.True(id == otherId || Difference(picture, other) > 12, $"{id} looks like {otherId}");
            }
        }
    }

    /// <summary>At a glance people differ in at least three of: outline of the head, face, clothes, wall. Moods of one person may not.</summary>
    [Fact]
    public void People_are_told_apart_by_three_features()
    {
        // Reduces an id to the person behind it, so "ksusha_evil" becomes "ksusha" and "yuri2"
        // becomes "yuri".
        static string Person(Face face) => face.Id.Split('_')[0] == "ksusha" ? "ksusha" : face.Id.TrimEnd('2');
        static int Shared(Face a, Face b) => new[]
        {
            a.Hair == b.Hair && a.Hat == b.Hat,
            (a.Beard, a.Glasses, a.Mark, a.Mouth) == (b.Beard, b.Glasses, b.Mark, b.Mouth),
            a.Clothes == b.Clothes,
            a.Motif == b.Motif,
        }.Count(same => same);

        // Of four features at most one may be shared, which leaves three that differ. The ordinal
        // comparison takes each pair once.
        var alike =
            from a in Cast.All
            from b in Cast.All
            where string.CompareOrdinal(a.Id, b.Id) < 0 && Person(a) != Person(b) && Shared(a, b) > 1
            select $"{a.Id} and {b.Id}";

        Assert.Empty(alike);
    }

    [Theory]
    [InlineData("empty")]
    [InlineData("nobody")]
    public void Nobody_draws_nothing(string id) => Assert.All(Pixels(id, 45, 60), pixel => Assert.Equal(0u, (uint)pixel));

    [Theory]
    [InlineData(300, 240)]
    [InlineData(180, 320)]
    public void A_frame_of_another_shape_is_filled_to_its_edges(int width, int height) =>
        Assert.All(Cast.All, face => Assert.All(Pixels(face.Id, width, height), pixel => Assert.Equal(255, pixel.Alpha)));

    static SKColor[] Pixels(string id, int width, int height)
    {
        using var bitmap = new SKBitmap(width, height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        Portraits.Draw(canvas, new SKRect(0, 0, width, height), id);
        return bitmap.Pixels;
    }

    /// <summary>
    /// The mean distance per colour channel, from 0 for equal pictures to 255 for black against
    /// white. Alpha is ignored, and Zip stops at the shorter array, so both pictures need the same
    /// size.
    /// </summary>
    static double Difference(SKColor[] a, SKColor[] b) =>
        a.Zip(b).Average(pair => (Math.Abs(pair.First.Red - pair.Second.Red) + Math.Abs(pair.First.Green - pair.Second.Green) + Math.Abs(pair.First.Blue - pair.Second.Blue)) / 3.0);
}
