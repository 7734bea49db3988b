/*
 * Paints the wolves' hillside from back to front. Scenery lays down the sky, the disc and a
 * thicket with a gap, then two hills, the wolves and the birches, so later strokes cover earlier
 * ones and the order of calls is the depth. Howl tints and places one wolf, and Visitors puts
 * people behind a fence in front, by day only. Nothing is kept between calls: the light, the size
 * and the canvas come from the stage.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The wolves: when a train goes by underneath, they answer it.</summary>
public static class Wolves
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        // The .405 comes back in the glow, the oval and the gap in Thicket, and the tallest wolf
        // sits at .40. Move them together or he no longer howls in front of the disc.
        stage.Heaven(seed: 231, disc: .405);
        stage.Fade(0, 1, 0, 1, inks.Outdoors(Color("#8A7FB0")).Alpha(.55), inks.Outdoors(Color("#D8B4C4")).Alpha(.6));
        stage.Glow(.405, .62, .95, inks.Shine, stage.Overcast ? .15 : inks.ByLight(.45, .25));
        stage.Stand(.405, .34, c => c.Oval(0, 0, 1, 1, Mix(inks.Shine, inks.SkyMiddle, .05 + .45 * inks.Dark).Alpha(stage.Overcast ? .5 : 1)), above: .60);
        Thicket(stage);
        Hill(stage, .26, Color("#8F7FA6"), .4);
        Hill(stage, .17, Color("#6A5C86"), 1.7);
        foreach (var (at, tall, foot, fur) in (ReadOnlySpan<(double, double, double, string)>)
            [(.115, .58, .1, "#5E6880"), (.235, .5, .14, "#7C8496"), (.40, .74, .17, "#4E5870"), (.525, .42, .1, "#8A90A0"), (.60, .6, .1, "#667088")]) Howl(stage, at, tall, foot, Color(fur));
        foreach (var (i, at) in (ReadOnlySpan<(int, double)>)[(1, .015), (2, .17), (0, .315), (1, .475), (2, .675), (1, .735), (0, .985)]) stage.Birch(at, .065 + i * .02, i + 5);
        if (inks.IsDay) Visitors(stage);
    }

    static void Howl(Stage stage, double at, double tall, double foot, SKColor fur)
    {
        var inks = stage.Inks;
        fur = Mix(inks.Outdoors(fur), inks.Far, .5 * inks.Dark);
        stage.Stand(at, tall, c => Beasts.HowlingWolf(c, fur, Mix(fur, inks.Ink, .6)), above: foot);
    }

    static void Thicket(Stage stage)
    {
        var random = new Random(232);
        for (var at = .0; at < 1; at += .012 + random.NextDouble() * .02)
        {
            // Keeps .345 to .465 clear around the disc. A skipped trunk draws no random width, so
            // changing the gap also shifts the trunks to the right of it.
            if (Math.Abs(at - .405) < .06) continue;
            stage.Block(at, at + .002 + random.NextDouble() * .003, 0, 1, stage.Inks.Horizon.Alpha(.35));
        }
    }

    static void Hill(Stage stage, double high, SKColor heather, double phase)
    {
        var (width, foot) = (stage.Width, stage.Ground);
        // The sine keeps the ridge between .45 and 1.05 of high: a hill of .26 runs from .117 to
        // .273.
        double Top(double at) => stage.Up(high * (.75 + .3 * Math.Sin(phase + at * 7)));
        stage.Canvas.Shape($"M0,{foot}V{Top(0)}C{width * .2},{Top(.1)} {width * .3},{Top(.35)} {width * .45},{Top(.4)}S{width * .8},{Top(.8)} {width},{Top(1)}V{foot}z", stage.Inks.Outdoors(heather));
    }

    /// <summary>The smallest of them answers too.</summary>
    static void Visitors(Stage stage)
    {
        var ink = stage.Inks.Ink;
        stage.Umbrella(.80, .48, Inks.Ochre);
        stage.Person(.87, .30, mirrored: true, details: c => c.Outline($"M.05,-.7L.2,-.78L.1,-.9", ink, .05));
        stage.Person(.91, .50, mirrored: true);
        stage.Block(.755, 1, .20, .225, ink);
        // Twenty bars, from .755 to .9925, drawn after the people so that they stand behind the
        // fence.
        for (var at = .755; at < 1; at += .0125) stage.Block(at, at + .002, 0, .22, ink);
    }
}
