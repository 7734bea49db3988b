/*
 * Draws the front of a mansion on a canvas that the caller has already placed and scaled, with y
 * negative upwards and the tip of the dome at -1. Draw paints the wings first, as one wall right
 * across, and then the rotunda over their middle, so the two calls can't change places. Both take
 * their colours from Wall and Stone, which keeps them alike in any light.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The house of the Raiches, one unit high, the middle of its steps at the origin.</summary>
public static class MansionFront
{
    /// <summary>
    /// Wing is a height, Reach and Porch are half widths. The windows start at a plain .57 from the
    /// middle, so a much wider Porch would cover the first of them.
    /// </summary>
    const double Wing = .56, Reach = 1.62, Porch = .43;

    public static void Draw(SKCanvas c, Inks inks)
    {
        Wings(c, inks);
        Rotunda(c, inks);
    }

    static SKColor Wall(Inks inks) => inks.ByLight(Color("#D39C8E"), Color("#4C4058"));

    static SKColor Stone(Inks inks) => inks.ByLight(Color("#F4EBDA"), Color("#78788A"));

    static SKColor Slate(Inks inks) => Mix(inks.Ink, inks.Back, .4);

    static void Wings(SKCanvas c, Inks inks)
    {
        var (wall, stone) = (Wall(inks), Stone(inks));
        c.Shape($"M{-Reach + .02},{-Wing}l.14,-.16H{Reach - .16}l.14,.16z", Slate(inks));
        // These are left edges. With a width of .08 the chimneys have their middles at -1.14,
        // -.68, .68 and 1.14, the same on both sides.
        foreach (var x in (double[])[-1.18, -.72, .64, 1.10])
        {
            c.Rectangle(x, -Wing - .25, .08, .16, Mix(wall, inks.Ink, .35));
            c.Rectangle(x - .012, -Wing - .26, .104, .025, stone);
        }
        c.Rectangle(-Reach, -Wing, Reach * 2, Wing, wall);
        c.Rectangle(-Reach, -.07, Reach * 2, .07, Mix(stone, inks.Ink, .2));
        c.Rectangle(-Reach - .02, -Wing - .02, Reach * 2 + .04, .045, stone);
        c.Rectangle(-Reach, -.295, Reach * 2, .018, stone);
        foreach (var side in (int[])[-1, 1])
        {
            for (var i = 0; i < 5; i++)
            {
                var x = side * (.57 + i * .235);
                // Whoever waits for somebody leaves one light on.
                Window(c, inks, x, -.325, .165, !inks.IsDay && side > 0 && i == 1);
                Window(c, inks, x, -.1, .155, isLit: false);
                // About half the window step of .235 sets this strip midway to the next window
                // outwards. The .014 isn't multiplied by side, because a rectangle starts at its
                // left edge on either wing.
                c.Rectangle(x + side * .117 - .014, -Wing, .028, Wing - .07, Mix(stone, wall, .35));
            }
        }
    }

    static void Window(SKCanvas c, Inks inks, double x, double foot, double high, bool isLit)
    {
        const double Wide = .095;
        var stone = Stone(inks);
        // The larger stone arch leaves a rim round the pane. The bars come after the figure, so
        // that it stands behind the glass.
        c.Arch(x - Wide / 2 - .014, foot, Wide + .028, high + .016, stone, head: .04);
        c.Arch(x - Wide / 2, foot, Wide, high, isLit ? Mix(inks.Lamp, inks.Shine, .3) : Mix(inks.Pane, inks.SkyMiddle, .15), head: .035);
        if (isLit)
        {
            c.Bust(x + .015, foot, .062, inks.Ink);
            c.Glow(x, foot - high / 2, .26, .26, inks.Lamp, .5);
        }
        c.Rectangle(x - .004, foot - high, .008, high, stone);
        c.Rectangle(x - Wide / 2, foot - high * .62, Wide, .008, stone);
        c.Rectangle(x - Wide / 2 - .02, foot - .004, Wide + .04, .014, stone);
    }

    /// <summary>Six columns round a door, and a dome over them.</summary>
    static void Rotunda(SKCanvas c, Inks inks)
    {
        const double Top = .62;
        var (wall, stone) = (Wall(inks), Stone(inks));
        c.Shape($"M{-Porch + .03},{-Top - .09}C{-Porch + .05},-.93 -.16,-.95 0,-.95C.16,-.95 {Porch - .05},-.93 {Porch - .03},{-Top - .09}z", inks.Outdoors(Inks.Copper));
        foreach (var x in (double[])[-.2, 0, .2]) c.Outline($"M{x * 1.5},{-Top - .1}Q{x * 1.25},-.88 {x * .3},-.945", inks.Ink.Alpha(.35), .008);
        c.Rectangle(-.035, -1, .07, .07, stone);
        c.Rectangle(-Porch, -Top, Porch * 2, Top, Mix(wall, inks.Ink, .38));
        c.Arch(-.11, -.06, .22, .40, stone);
        c.Arch(-.09, -.06, .18, .37, inks.ByLight(Mix(inks.Ink, Color("#3A5A4C"), .5), Mix(inks.Lamp, inks.Shine, .3)));
        c.Rectangle(-.004, -.38, .008, .32, stone);
        c.Glow(0, -.3, .6, .5, inks.Lamp, .55 * inks.Dark);
        foreach (var x in (double[])[-.385, -.27, -.145, .145, .27, .385])
        {
            // Columns get thinner and closer towards the sides, which makes a flat row look round:
            // .056 wide at .145, .047 at .385. The inner two begin at about .117 and so clear the
            // door, which ends at .11.
            var wide = .062 - Math.Abs(x) * .04;
            c.Rectangle(x - wide / 2, -Top, wide, Top, stone);
            c.Rectangle(x + wide * .12, -Top, wide * .38, Top, Mix(stone, inks.Ink, .25));
            c.Rectangle(x - wide * .75, -Top, wide * 1.5, .03, stone);
            c.Rectangle(x - wide * .75, -.09, wide * 1.5, .03, stone);
        }
        c.Rectangle(-Porch - .02, -Top - .03, Porch * 2 + .04, .04, Mix(stone, inks.Ink, .18));
        c.Rectangle(-Porch - .04, -Top - .09, Porch * 2 + .08, .07, stone);
        // Each step down is .035 wider on both sides and a little darker. Three of .022 from -.066
        // end exactly at the ground, and they cover the feet of the columns.
        for (var step = 0; step < 3; step++) c.Rectangle(-Porch - .02 - step * .035, -.066 + step * .022, Porch * 2 + .04 + step * .07, .022, Mix(stone, inks.Ink, .07 * step));
    }
}
