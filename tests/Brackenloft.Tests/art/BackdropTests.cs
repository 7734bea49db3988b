/*
 * Draws backdrops and weather into bitmaps in memory and judges them by their pixels, without
 * stored reference pictures. Most tests draw a place twice with one thing changed, then count the
 * pixels whose colours differ by more than a threshold, so that faint grain doesn't count. What
 * follows the colon in a place name carries its state, such as the number of stars or the level of
 * each thing bought. Weather is drawn on an empty bitmap, apart from any place.
 */
using Brackenloft.Desktop.Art;
using SkiaSharp;

namespace Brackenloft.Tests.Art;

public sealed class BackdropTests
{
    public static TheoryData<string> Places => [.. Backdrops.Keys];

    /// <summary>
    /// The bitmap passes to the caller, who has to dispose of it; only the canvas ends here.
    /// </summary>
    static SKBitmap Draw(string place, int hour, int width, int height)
    {
        var bitmap = new SKBitmap(width, height);
        using var canvas = new SKCanvas(bitmap);
        Backdrops.Draw(canvas, bitmap.Info.Size, place, hour);
        return bitmap;
    }

    [Theory, MemberData(nameof(Places))]
    public void Every_place_is_a_picture_at_any_size_and_hour(string place)
    {
        foreach (var (width, height, hour) in (ReadOnlySpan<(int, int, int)>)[(320, 225, 3), (480, 270, 13)])
        {
            using var bitmap = Draw(place, hour, width, height);

            // The grain alone makes neighbouring shades: only differences the eye would see count.
            var shades = bitmap.Pixels.Select(p => (p.Red >> 5, p.Green >> 5, p.Blue >> 5)).Distinct().Count();
            // Shifting by 5 leaves 8 steps for each colour: 100 and 120 both become 3, while 130
            // becomes 4.
            Assert.True(shades > 12, $"{place} at {hour}:00 has only {shades} shades");
            // Full alpha everywhere shows that no part of the picture was left unpainted.
            Assert.All(bitmap.Pixels, pixel => Assert.Equal(255, pixel.Alpha));
        }
    }

    [Theory, InlineData("krestovsky", 12), InlineData("krestovsky", 23), InlineData("kabinet", 12), InlineData("kabinet", 23)]
    public void Every_star_of_the_Dolphin_changes_its_sign_and_nothing_on_the_left(string place, int hour)
    {
        SKColor[] WithStars(int stars)
        {
            using var bitmap = Draw($"{place}:{stars}", hour, 1280, 800);
            return bitmap.Pixels;
        }

        var before = WithStars(0);
        for (var stars = 1; stars <= 5; stars++)
        {
            var after = WithStars(stars);
            var changed = Enumerable.Range(0, after.Length).Where(i => Math.Abs(after[i].Red - before[i].Red) + Math.Abs(after[i].Blue - before[i].Blue) > 40).ToList();
            Assert.True(changed.Count > 40, $"star {stars} changes {changed.Count} pixels");
            // Pixels lie row by row, so the remainder is the column: changes may begin only at
            // column 871 of 1280.
            Assert.All(changed, i => Assert.True(i % 1280 > 1280 * .68));
            // Each star is measured against the one before it, so a star that adds nothing fails
            // even when earlier ones were visible.
            before = after;
        }
    }

    /// <summary>Both hours of a row have the same daylight, so only lamps can make the difference.</summary>
    [Theory]
    [InlineData("parnas", 23, "parnas", 2)]
    [InlineData("baltiyskaya", 23, "baltiyskaya", 0)]
    [InlineData("baltiyskaya", 9, "baltiyskaya", 8)]
    [InlineData("vosstaniya", 9, "vosstaniya", 8)]
    [InlineData("gostinka", 1, "gostinka", 2)]
    [InlineData("zinger", 12, "zinger", 11)]
    [InlineData("dvor", 11, "dvor", 10)]
    [InlineData("gorkovskaya", 22, "gorkovskaya:1", 22)]
    public void Windows_are_dark_where_nobody_opens(string place, int hour, string samePlace, int hourWithoutLight)
    {
        using var lit = Draw(place, hour, 1280, 800);
        using var dark = Draw(samePlace, hourWithoutLight, 1280, 800);

        // The difference keeps its sign and is positive where the lit picture has more red. Over
        // 100 pixels must gain more than 60, and the gains must outweigh the losses over the whole
        // picture. In the last row the suffix makes the difference, not the hour.
        var steps = lit.Pixels.Zip(dark.Pixels).Select(pair => pair.First.Red - pair.Second.Red).ToList();
        Assert.True(steps.Count(step => step > 60) > 100, "no lamp has gone out");
        Assert.True(steps.Sum() > 0, "the place is brighter when it is shut");
    }

    [Theory, InlineData("parnashall", "3"), InlineData("parnasroom", "33133"), InlineData("parnasbath", "313"), InlineData("parnaskitchen", "333"), InlineData("parnaslodge", "3"), InlineData("spa", "11111"), InlineData("lounge", "11")]
    public void Everything_bought_for_a_room_is_seen_at_once(string room, string best)
    {
        // Each digit of best is the highest level of the thing at that position: "313" means three
        // things, the second with a single level.
        for (var thing = 0; thing < best.Length; thing++)
        {
            var before = Above(thing, '0');
            for (var level = '1'; level <= best[thing]; level++)
            {
                var after = Above(thing, level);
                var changed = after.Zip(before).Count(pair => Math.Abs(pair.First.Red - pair.Second.Red) + Math.Abs(pair.First.Blue - pair.Second.Blue) > 40);
                Assert.True(changed > after.Length / 100, $"{room}: thing {thing}, level {level} changes {changed} pixels");
                before = after;
            }
        }

        SKColor[] Above(int thing, char level)
        {
            // Only the thing under test is owned. For "313", thing 1 at level 1 gives "010".
            var owned = new string('0', best.Length).Remove(thing, 1).Insert(thing, level.ToString());
            using var bitmap = Draw($"{room}:{owned}", 13, 640, 400);
            // Keeps the rows above the ground line, so a change on the floor alone doesn't count.
            // A ground line of .75 would leave 300 rows, or 192,000 pixels, of which over 1,920
            // must change.
            return bitmap.Pixels[..(640 * (int)(400 * Backdrops.GroundLine(room)))];
        }
    }

    [Theory, InlineData(1280, 800), InlineData(1000, 700), InlineData(900, 1100), InlineData(700, 1400)]
    public void The_raised_bridge_leaves_the_sky_open_in_a_window_of_any_shape(int width, int height)
    {
        using var bitmap = Draw("menu", 21, width, height);

        var ground = height * Backdrops.GroundLine("menu");
        // The second argument of Range is a count, not an end: with the ground at 500, it checks
        // rows 200 to 409 of one column.
        var sky = Enumerable.Range((int)(ground * .4), (int)(ground * .42)).Select(y => bitmap.GetPixel((int)(width * .655), y));
        Assert.All(sky, pixel => Assert.True(pixel.Red > 60, $"dark: {pixel}"));
    }

    [Theory, InlineData(WeatherKind.Rain), InlineData(WeatherKind.Snow)]
    public void Weather_falls_and_grows_with_its_strength(WeatherKind kind)
    {
        // Counts the pixels that the weather touched, which works because nothing else is drawn on
        // the bitmap. Time is passed in, so no test has to wait.
        int Wet(double strength, double seconds, out SKColor[] frame)
        {
            using var bitmap = new SKBitmap(480, 300);
            using (var canvas = new SKCanvas(bitmap)) WeatherLayer.Draw(canvas, bitmap.Info.Size, .3, kind, strength, seconds, Inks.Night);
            frame = bitmap.Pixels;
            return frame.Count(pixel => pixel.Alpha > 0);
        }

        var heavy = Wet(1, 5, out var before);
        Wet(1, 5.1, out var after);
        // A tenth of a second later the drops must have moved.
        Assert.NotEqual(before, after);
        Assert.InRange(Wet(.3, 5, out _), 1, heavy * .6);
        Assert.Equal(0, Wet(0, 5, out _));
        // After a day of play it must rain as on the first minute.
        Assert.InRange(Wet(1, 86_400, out _), heavy * .6, heavy * 1.6);
    }
}
