/*
 * Paints the bears' enclosure in layers: sky, concrete crags, the two sleepers, then a terrace for
 * visitors at the right. Scenery fixes that order, and Ground separately supplies the water in
 * front. Shore is the height of the ledge, shared by Rocks, which builds it, and Asleep, which
 * lays the bears on it, so the two move together.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The bears: they lie back to back, and when one breathes in, the other moves.</summary>
public static class Bears
{
    const double Middle = .44, Shore = .09;

    public static void Scenery(Stage stage)
    {
        stage.Heaven(seed: 221, disc: .225);
        Rocks(stage);
        // Turns .62 of the stage's height into a share of its width, so the gap between the bears
        // keeps its proportion to their size on any format. With Ground half of Width it is .31,
        // which puts them at .13 and .75.
        var apart = .62 * stage.Ground / stage.Width;
        Asleep(stage, Middle - apart, .66, Color("#94592F"), mirrored: true);
        Asleep(stage, Middle + apart, .71, Color("#6E4430"));
        Terrace(stage, .83);
    }

    public static void Ground(Floor floor) => floor.Water(seed: 222, floor.Inks.ByLight(Color("#4FA39C"), Color("#173A40")));

    static void Asleep(Stage stage, double at, double tall, SKColor fur, bool mirrored = false)
    {
        fur = stage.Inks.Outdoors(fur);
        stage.Stand(at, tall, c => Beasts.SleepingBear(c, fur, Mix(fur, stage.Inks.Ink, .6)), above: Shore, mirrored: mirrored);
    }

    /// <summary>Mountains of poured concrete, with a den in them.</summary>
    static void Rocks(Stage stage)
    {
        var inks = stage.Inks;
        var stone = inks.Outdoors(Color("#E6C892"));
        Crag(.17, .62, 3.4, .04);
        Crag(.62, .72, 2.4, .04);
        Crag(.40, .56, 3.2, .1);
        Crag(-.06, .94, 1.7, .14);
        Crag(.74, .9, 1.6, .14);
        stage.Stand(.10, .42, c => c.Arch(-.4, 0, .8, .85, Mix(stone, inks.Ink, .75)), above: Shore);
        // The crags stand at 0 and this ledge is painted over their feet, while the den already
        // starts at Shore and stays whole.
        stage.Block(0, 1, 0, Shore, Mix(stone, inks.Ink, .3));
        stage.Block(0, 1, Shore - .025, Shore + .01, Mix(stone, inks.Shine, inks.ByLight(.4, .12)));

        // Here at is the left foot, and wide is counted in heights of the crag: 3.4 at a height of
        // .62 makes about 2.1 stage heights.
        void Crag(double at, double tall, double wide, double shade) => stage.Stand(at, tall, c =>
        {
            var face = Mix(stone, inks.Ink, shade);
            c.Shape($"M0,0L{wide * .06},-.64H{wide * .16}L{wide * .22},-1H{wide * .58}L{wide * .64},-.74H{wide * .8}L{wide * .86},-.4H{wide * .95}L{wide},0z", face);
            c.Shape($"M{wide * .58},-1L{wide * .64},-.74H{wide * .8}L{wide * .86},-.4H{wide * .95}L{wide},0H{wide * .62}L{wide * .56},-.44z", Mix(face, inks.Ink, .16));
            // One bright ledge for each level stretch of the outline above: the second runs from
            // .22 to .58, hence a length of .36. Change the outline and these figures must follow.
            foreach (var (x, y, length) in (ReadOnlySpan<(double, double, double)>)[(.06, .64, .1), (.22, 1, .36), (.64, .74, .16), (.86, .4, .09)])
                c.Rectangle(wide * x, -y, wide * length, .035, Mix(face, inks.Shine, inks.ByLight(.6, .15)));
        });
    }

    static void Terrace(Stage stage, double from)
    {
        const double High = .30;
        var inks = stage.Inks;
        var brick = inks.Outdoors(Color("#7F9A9A"));
        var deck = stage with { Ground = stage.Up(High) };
        if (inks.IsDay)
        {
            // The guests stand on a copy of the stage whose ground is raised to High. They come
            // before the wall and the railing, which therefore pass in front of them.
            deck.Umbrella(.87, .52, Inks.Copper);
            deck.Person(.915, .54, mirrored: true);
            deck.Person(.936, .30, mirrored: true, above: .07);
            deck.Person(.97, .5, mirrored: true);
        }
        stage.Block(from, 1, 0, High, brick);
        stage.Block(from - .005, 1, High - .03, High + .01, Mix(brick, inks.Shine, inks.ByLight(.4, .12)));
        for (var at = from; at < 1; at += .0125) stage.Block(at, at + .002, High, High + .17, inks.Ink);
        stage.Block(from, 1, High + .16, High + .185, inks.Ink);
    }
}
