/*
 * Draws the row of cupboards in four stages: a tap with a bucket, a chipboard top, fitted
 * cupboards, and oak with tiles and an open shelf. Draw turns the share of the stage it is given
 * into Stand units and hands over to one method per stage. There x runs from 0 at the left end to
 * wide at the right, and the bottom units end at -Top. Sink, Cupboard, Base and Tiles are shared
 * pieces that expect colours already tinted by Indoors. TopOf tells the cooker how high it can
 * stand.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Where the dishes are washed, and where they are kept if there are any.</summary>
public static class HomeKitchenSet
{
    /// <summary>
    /// Height of the units without their board. TopOf adds the .03 by which the board rises above
    /// it in Chipboard and Fitted, so a thicker board means changing both.
    /// </summary>
    const double Top = .42;

    static readonly SKColor Blue = Color("#3E6E9A"), Cream = Color("#E9E0C6");

    /// <summary>How high the working top is; 0 while there is none.</summary>
    public static double TopOf(int level) => level == 0 ? 0 : Top + .03;

    /// <param name="headroom">How much of the right end stays free of shelves, for something that stands on the top.</param>
    public static void Draw(Stage stage, double from, double to, int level, double headroom)
    {
        // Across gives the length of the share on the stage; dividing by Ground brings it into the
        // units that Stand uses at size 1, so doors and tiles keep their size when the row grows
        // longer.
        var (inks, wide) = (stage.Inks, stage.Across(to - from) / stage.Ground);
        stage.Stand(from, 1, c =>
        {
            if (level == 0) TapAndBucket(c, inks);
            if (level == 1) Chipboard(c, inks, wide);
            if (level == 2) Fitted(c, inks, wide, wide - headroom);
            if (level > 2) Oak(c, inks, wide, wide - headroom);
        });
    }

    static void TapAndBucket(SKCanvas c, Inks inks)
    {
        var steel = inks.Indoors(HomeStyle.Steel);
        HomeThings.ColdTap(c, inks, .42);
        Bucket(c, inks, .6, 0);
        c.Rectangle(1.0, -.62, .34, .025, inks.Indoors(HomeStyle.Pine));
        c.Rectangle(1.05, -.71, .08, .09, inks.Indoors(Inks.Paper));
        c.Outline($"M1.13,-.69q.05,.02 0,.05", inks.Indoors(Inks.Paper), .014);
        c.Line(1.24, -.62, 1.28, -.78, steel, .014);
        c.Line(1.26, -.62, 1.24, -.77, steel, .014);
        c.RoundRectangle(1.2, -.7, .1, .08, .01, inks.Indoors(Color("#7FA6A4")));
    }

    /// <summary>
    /// Drawn around its own foot, so a caller can set it on the floor at full size or on a shelf at
    /// a smaller one.
    /// </summary>
    static void Bucket(SKCanvas c, Inks inks, double x, double foot, double size = 1) => c.At(x, foot, size, bucket =>
    {
        var zinc = inks.Indoors(Color("#8FA3AA"));
        bucket.Shape($"M-.16,-.3H.17L.12,0H-.11z", zinc);
        bucket.Shape($"M-.16,-.3H-.07L-.05,0H-.11z", Mix(zinc, inks.Shine, .3));
        bucket.Outline($"M-.15,-.28Q-.13,-.02 0,-.06T.16,-.28", Mix(zinc, inks.Ink, .5), .014);
        bucket.RoundRectangle(-.175, -.32, .36, .035, .017, Mix(zinc, inks.Shine, .45));
    });

    /// <summary>The bucket has moved under the top, where it is still needed.</summary>
    static void Chipboard(SKCanvas c, Inks inks, double wide)
    {
        var (board, steel, white) = (inks.Indoors(Color("#C9A777")), inks.Indoors(HomeStyle.Steel), inks.Indoors(Color("#DAD3C0")));
        // The fixed seed puts the flecks in the same places at every drawing; without it they
        // would jump about. Another call on this Random before or inside the loop would move them.
        var random = new Random(640);
        foreach (var x in (double[])[.04, wide - .09]) c.Rectangle(x, -Top, .05, Top, Mix(board, inks.Ink, .35));
        c.Rectangle(.04, -.14, wide - .08, .03, Mix(board, inks.Ink, .35));
        c.Rectangle(.1, -Top, .62, Top - .03, white);
        c.Rectangle(.405, -Top + .02, .01, Top - .07, Mix(white, inks.Ink, .4));
        foreach (var x in (double[])[.36, .44]) c.Rectangle(x, -.32, .016, .07, inks.Ink);
        // The foot at -.14 is the upper face of the shelf drawn above. At .62 of its size the
        // bucket is about .2 high and fits between shelf and top.
        Bucket(c, inks, .98, -.14, .62);
        c.Rectangle(0, -Top - .03, wide, .05, board);
        // Flecks are .02 long and start at most at wide - .03, so they stay within the right end
        // of the board. It has to be painted before them.
        for (var i = 0; i < 90; i++) c.Rectangle(random.NextDouble() * (wide - .03), -Top - .025 + random.NextDouble() * .035, .02, .005, Mix(board, inks.Ink, .35));
        Sink(c, inks, .42, steel);
        Cupboard(c, inks, .9, .56, white);
    }

    static void Sink(SKCanvas c, Inks inks, double x, SKColor steel)
    {
        c.Rectangle(x - .22, -Top - .04, .44, .025, Mix(steel, inks.Shine, .4));
        // The t mirrors the curve before it, so the spout bends over evenly and comes down .1 to
        // the right of x.
        c.Outline($"M{x},{-Top - .04}v-.13q0,-.05 .05,-.05t.05,.05v.03", steel, .024);
    }

    static void Cupboard(SKCanvas c, Inks inks, double x, double wide, SKColor front)
    {
        c.Rectangle(x, -.93, wide, .27, Mix(front, inks.Ink, .4));
        // 0 and .5 are the left edges of the two doors as shares of the width. Each is .015
        // narrower than half, which leaves a dark gap between them: at a width of .56 they cover
        // .01 to .275 and .29 to .555.
        foreach (var door in (double[])[0, .5])
        {
            c.Rectangle(x + .01 + wide * door, -.92, wide / 2 - .015, .25, front);
            // Both handles sit near the middle, where the doors meet, at .42 and .54 of the width.
            c.Rectangle(x + wide * (door == 0 ? .42 : .54), -.74, .014, .05, inks.Ink);
        }
    }

    /// <summary>Doors side by side under the top, each about <paramref name="each"/> wide.</summary>
    static void Base(SKCanvas c, Inks inks, double wide, double each, SKColor front, SKColor handle)
    {
        // The number of doors is rounded and the doors are then stretched to fill the row exactly:
        // 1.5 / .36 gives 4 doors of .375. At least one is kept, since a very short row would
        // round to 0 and the next line would divide by it.
        var count = (int)Math.Max(1, Math.Round(wide / each));
        var door = wide / count;
        // The dark body goes in first; what the fronts leave uncovered becomes the joints between
        // them.
        c.Rectangle(0, -Top, wide, Top, Mix(front, inks.Ink, .45));
        c.Rectangle(.02, -.05, wide - .04, .05, inks.Ink);
        for (var i = 0; i < count; i++)
        {
            c.Rectangle(i * door + .008, -Top, door - .016, .1, front);
            c.Rectangle(i * door + .008, -Top + .112, door - .016, Top - .17, front);
            c.Frame(i * door + .045, -Top + .15, door - .09, Top - .245, 0, Mix(front, inks.Ink, .25), .01);
            c.Rectangle(i * door + door / 2 - .04, -Top + .045, .08, .016, handle);
        }
    }

    static void Fitted(SKCanvas c, Inks inks, double wide, double shelves)
    {
        var (blue, white, steel) = (inks.Indoors(Blue), inks.Indoors(Color("#F1ECDD")), inks.Indoors(HomeStyle.Steel));
        Tiles(c, inks, wide, .67, .1, white);
        Base(c, inks, wide, .36, blue, steel);
        c.Rectangle(-.01, -Top - .03, wide + .02, .045, white);
        Sink(c, inks, .42, Mix(steel, inks.Ink, .3));
        // Same rounding as in Base, but here 0 is allowed: the loop then draws nothing and never
        // divides. A shelf length of 1.2 gives two cupboards of .6, and .68 gives one.
        var count = (int)Math.Round(shelves / .58);
        for (var i = 0; i < count; i++) Cupboard(c, inks, i * shelves / count, shelves / count, blue);
        foreach (var (x, tall, color) in (ReadOnlySpan<(double, double, string)>)[(.86, .11, "#D8A24A"), (.95, .09, "#5E9C98"), (1.03, .13, "#E9DDC0")]) c.RoundRectangle(x, -Top - .03 - tall, .07, tall, .01, inks.Indoors(Color(color)));
    }

    static void Tiles(SKCanvas c, Inks inks, double wide, double high, double tile, SKColor glaze)
    {
        // Glaze covers just the strip from the worktop up to high. The joints start one tile in,
        // so the edges get none: with tiles of .1 up to .67 the level ones lie at .52 and .62.
        c.Rectangle(0, -high, wide, high - Top, glaze);
        for (var x = tile; x < wide; x += tile) c.Rectangle(x, -high, .006, high - Top, Mix(glaze, inks.Ink, .22));
        for (var y = Top + tile; y < high; y += tile) c.Rectangle(0, -y, wide, .006, Mix(glaze, inks.Ink, .22));
    }

    /// <summary>Oak, tiles up to the shelf, and plates that match.</summary>
    static void Oak(SKCanvas c, Inks inks, double wide, double shelves)
    {
        var (oak, cream, brass) = (inks.Indoors(Color("#B57F4A")), inks.Indoors(Cream), inks.Indoors(Inks.Ochre));
        Tiles(c, inks, wide, .93, .085, inks.Indoors(Color("#D9E4DA")));
        Base(c, inks, wide, .42, cream, brass);
        c.Rectangle(-.01, -Top - .035, wide + .02, .055, oak);
        c.Rectangle(-.01, -Top - .035, wide + .02, .012, Mix(oak, inks.Shine, .4));
        c.RoundRectangle(.2, -Top - .045, .46, .15, .02, inks.Indoors(Color("#FBF8EE")));
        c.Outline($"M.43,{-Top - .04}v-.15q0,-.06 .06,-.06t.06,.06v.04", brass, .024);
        c.Rectangle(0, -.72, shelves, .03, oak);
        // Brackets every .5 along the shelf, none in its last .05: a shelf of 1.2 gets them at
        // .08, .58 and 1.08.
        for (var x = .08; x < shelves - .05; x += .5) c.Rectangle(x, -.69, .018, .05, brass);
        // As many plates as the shelf has room for: at 1.2 there are four, the last at 1.09, and
        // at .75 or less there are none. The jars to the left are always four.
        for (var i = 0; i * .13 + .75 < shelves; i++)
        {
            c.Oval(.7 + i * .13, -.785, .062, .065, inks.Indoors(Color("#FBF8EE")));
            c.Oval(.7 + i * .13, -.785, .036, .038, inks.Indoors(i % 2 == 0 ? Color("#7FA6B4") : Color("#E0B46C")));
        }
        for (var i = 0; i < 4; i++) c.RoundRectangle(.07 + i * .12, -.8, .075, .08, .015, inks.Indoors(i % 2 == 0 ? Color("#5E9C98") : Inks.Paper));
        var leaf = inks.Indoors(Color("#4F8A5C"));
        // Seven leaves fan out from one point. The middle one rises .13; each step outwards takes
        // off .02 and moves the tip .035 sideways. The pot is painted afterwards and hides where
        // they meet.
        for (var i = -3; i <= 3; i++) c.Outline($"M.86,{-Top - .1}q{i * .02},-.08 {i * .035},{-.13 + Math.Abs(i) * .02}", leaf, .02);
        c.Shape($"M.8,{-Top - .11}h.12l-.02,.075h-.08z", inks.Indoors(Color("#B8785A")));
        c.RoundRectangle(1.02, -Top - .2, .15, .165, .015, Mix(oak, inks.Ink, .2));
    }
}
