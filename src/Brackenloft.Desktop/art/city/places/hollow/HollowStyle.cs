using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What holds the rooms of the Hollow together: dark oak, bottle green, brass, lamps hung low, and an owl that somebody carved.</summary>
public static class HollowStyle
{
    public static readonly SKColor Oak = Color("#7A4E2E"), Pale = Color("#C08A50"), Green = Color("#2F6A50"), Brass = Color("#E0A850"), Wine = Color("#7C3440");

    /// <summary>Green paper with oak leaves, oak boards below it, a line of brass between.</summary>
    public static void ClubWall(this Stage stage, double boards = .30, int fields = 26, SKColor? paper = null)
    {
        var (inks, unit) = (stage.Inks, stage.Ground * .2);
        stage.BackWall(paper ?? Green);
        var print = Mix(inks.Indoors(paper ?? Green), inks.Indoors(Brass), .22);
        for (var row = 0; row < 5; row++)
        {
            for (var x = row % 2 * unit * .45; x < stage.Width + unit; x += unit * .9)
            {
                stage.Canvas.At(x, unit * (.7 + row * .82), unit * 3.6, leaf => OakLeaf(leaf, print.Alpha(.55)), turn: row % 2 == 0 ? 24 : -24);
            }
        }
        stage.Panelling(boards, Oak, fields);
        stage.Block(0, 1, boards + .015, boards + .028, inks.Indoors(Brass));
    }

    /// <summary>One leaf on its stalk, growing upward, .17 units long.</summary>
    public static void OakLeaf(SKCanvas c, SKColor color) =>
        c.Shape($"M0,.03L-.008,-.01Q-.035,-.005 -.032,-.03Q-.055,-.04 -.042,-.065Q-.055,-.09 -.03,-.1Q-.025,-.14 0,-.14Q.025,-.14 .03,-.1Q.055,-.09 .042,-.065Q.055,-.04 .032,-.03Q.035,-.005 .008,-.01z", color);

    /// <summary>An owl out of one piece of wood, one unit high, its feet at the origin.</summary>
    public static void CarvedOwl(SKCanvas c, Inks inks, SKColor wood)
    {
        var (shade, cut) = (Mix(wood, inks.Ink, .32), Mix(wood, inks.Ink, .55));
        c.Shape($"M-.3,-1Q-.2,-.88 -.1,-.9Q0,-.93 .1,-.9Q.2,-.88 .3,-1C.32,-.9 .31,-.82 .32,-.7C.42,-.4 .32,-.08 .12,0H-.12C-.32,-.08 -.42,-.4 -.32,-.7C-.31,-.82 -.32,-.9 -.3,-1z", wood);
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M{side * .32},-.62C{side * .46},-.4 {side * .38},-.1 {side * .14},.06C{side * .2},-.16 {side * .17},-.4 {side * .32},-.62z", shade);
            c.Outline($"M{side * .31},-.42Q{side * .3},-.24 {side * .2},-.08", cut, .022);
            c.Oval(side * .145, -.7, .15, .15, cut);
            c.Oval(side * .145, -.7, .115, .115, inks.Indoors(Brass));
            c.Oval(side * .145, -.7, .055, .055, inks.Ink);
        }
        c.Shape($"M-.05,-.64h.1L0,-.51z", cut);
        for (var row = 0; row < 4; row++)
        {
            for (var i = 0; i < 3 - row % 2; i++) c.Outline($"M{(i - (3 - row % 2) / 2.0) * .11},{-.42 + row * .09}q.055,.06 .11,0", cut, .022);
        }
    }

    /// <summary>A lamp with a green glass shade on a brass rod, so low that it lights a table and leaves the faces alone.</summary>
    public static void LowLamps(this Stage stage, double above, params double[] places)
    {
        var inks = stage.Inks;
        foreach (var at in places)
        {
            stage.Stand(at, .13, c =>
            {
                c.Line(0, -8, 0, -.5, inks.Indoors(Brass), .06);
                c.Oval(0, .08, .8, .16, inks.Shine);
                c.Shape($"M-1,.1C-.86,-.4 -.4,-.62 0,-.62S.86,-.4 1,.1z", inks.Indoors(Color("#3F9A74")));
                c.Outline($"M-.7,-.08C-.56,-.36 -.3,-.48 0,-.5", Mix(Color("#3F9A74"), inks.Shine, .6), .06);
                c.Rectangle(-1, .04, 2, .08, inks.Indoors(Brass));
                c.Glow(0, .6, 5.4, 4.6, inks.Lamp, .5 + .15 * inks.Dark);
            }, above);
        }
    }
}
