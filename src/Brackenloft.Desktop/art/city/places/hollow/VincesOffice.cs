/*
 * Paints the office from the wall forward, with the window and its curtains behind the chair and
 * the desk, and the armchair last of all. Two levels read from the stage change the picture: one
 * puts Vince in his chair, the other takes the stick out of its stand. The window gets its own
 * painter, which builds a small street scene on the stage it is handed. Furniture is drawn in
 * local units with its foot at 0, so a piece can be moved or scaled by its Stand call alone.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Vince's office: a fire, good paper, a stick that nobody needs to lean on, and a window from which one sees the street very well.</summary>
public static class VincesOffice
{
    /// <summary>
    /// The wallpaper, handed to ClubWall in place of its usual green. Letters, shirt and quill use
    /// Inks.Paper, which is another colour.
    /// </summary>
    static readonly SKColor Paper = Color("#1F5644");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.ClubWall(boards: .34, fields: 20, paper: Paper);
        stage.Shelf(.02, .185, .04, .93, 4, HollowStyle.Oak, 461, Wares.Book, light: .2);
        stage.Glow(.355, .2, 1.5, Color("#FF9A4A"), .4);
        stage.Stand(.355, 1, c => Fireplace(c, inks));
        stage.Window(.880, .975, .42, .93, HollowStyle.Pale, Street, panes: 2);
        stage.Curtains(.872, .983, .36, .955, HollowStyle.Wine);
        // Chair, Vince and desk share the place .665 and must stay in this order. Vince's bust is
        // set at .44 * .84 = .37 of the ground height, below the desk top at .40, so the desk
        // hides where he ends.
        HighChair(stage, .665);
        var (isVinceAtDesk, isStickTaken) = (stage.Level(0) > 0, stage.Level(1) > 0);
        if (isVinceAtDesk) stage.Stand(.665, .84, c => Vince(c, inks));
        Desk(stage, .665);
        stage.Stand(.815, .66, c =>
        {
            // The stick comes first because its foot, at -.1, has to vanish behind the front of
            // the stand.
            if (!isStickTaken) WalkingStick(c, inks);
            StickStand(c, inks);
        });
        stage.Armchair(.51, HollowStyle.Wine, .42);
    }

    static void Fireplace(SKCanvas c, Inks inks)
    {
        var (oak, pale) = (inks.Indoors(HollowStyle.Oak), inks.Indoors(HollowStyle.Pale));
        c.Rectangle(-.66, -1, 1.32, .44, Mix(oak, inks.Ink, .2));
        c.Rectangle(-.58, -.96, 1.16, .36, Mix(oak, inks.Ink, .45));
        foreach (var side in (int[])[-1, 1])
        {
            // Every x is multiplied by side, so one path gives both carvings. Their inner ends at
            // .1 are left plain, since the owl is drawn over them.
            c.Shape($"M{side * .1},-.86C{side * .28},-1.0 {side * .42},-.94 {side * .54},-.92Q{side * .52},-.84 {side * .46},-.84Q{side * .44},-.77 {side * .36},-.78Q{side * .32},-.7 {side * .1},-.68z", Mix(pale, inks.Ink, .2));
            c.Outline($"M{side * .46},-.84L{side * .36},-.88M{side * .36},-.78L{side * .26},-.84", Mix(oak, inks.Ink, .4), .012);
        }
        // The owl's feet are at -.595 and the shelf, drawn next, begins at -.60, so it seems to
        // stand behind the edge.
        c.At(0, -.595, .37, owl => HollowStyle.CarvedOwl(owl, inks, pale));
        c.Rectangle(-.78, -.60, 1.56, .06, pale);
        c.Rectangle(-.74, -.54, 1.48, .03, Mix(oak, inks.Ink, .4));
        foreach (var x in (double[])[-.70, .48])
        {
            c.Rectangle(x, -.52, .22, .52, oak);
            foreach (var flute in (double[])[.04, .1, .16]) c.Rectangle(x + flute, -.46, .025, .38, Mix(oak, inks.Ink, .4));
            c.Rectangle(x - .02, -.06, .26, .06, Mix(oak, inks.Shine, .15));
        }
        c.Rectangle(-.48, -.52, .96, .52, inks.Indoors(Color("#3A4A44")));
        c.Arch(-.38, 0, .76, .44, inks.Ink, head: .14);
        // From here the order is the fire's depth: glow, flames, logs, and the brass grate in
        // front.
        c.Glow(0, -.12, .5, .4, Color("#FF8A3A"), .9);
        c.Shape($"M-.24,-.05C-.3,-.18 -.18,-.22 -.17,-.32C-.08,-.26 -.08,-.2 -.05,-.18C-.04,-.28 .04,-.32 .02,-.4C.14,-.32 .12,-.22 .14,-.16C.18,-.2 .18,-.24 .18,-.27C.28,-.18 .26,-.1 .22,-.05z", Color("#F08A3A"));
        c.Shape($"M-.14,-.05C-.18,-.14 -.08,-.16 -.08,-.22C0,-.16 .0,-.14 .03,-.13C.05,-.18 .06,-.2 .06,-.24C.15,-.16 .14,-.1 .12,-.05z", inks.Shine);
        // Each log runs from x to -x, and turn tilts it: the first falls from -.07 to -.02, the
        // second climbs from -.03 to -.07, so they cross.
        foreach (var (x, y, turn) in (ReadOnlySpan<(double, double, double)>)[(-.26, -.07, .05), (-.2, -.03, -.04)]) c.Line(x, y, -x, y + turn, Color("#6A3A24"), .05);
        c.Outline($"M-.34,-.02V-.12M-.2,-.02V-.1M.2,-.02V-.1M.34,-.02V-.12M-.36,-.06H.36", inks.Indoors(HollowStyle.Brass), .016);
    }

    static void HighChair(Stage stage, double at) => stage.Stand(at, .84, c =>
    {
        var leather = stage.Inks.Indoors(Color("#9A5A38"));
        c.Shape($"M-.26,-.3V-.84Q-.26,-1 0,-1T.26,-.84V-.3z", leather);
        c.Shape($"M.06,-.3V-1Q.26,-.98 .26,-.84V-.3z", Mix(leather, stage.Inks.Ink, .2));
        for (var i = 0; i < 9; i++) c.Oval(-.15 + i % 3 * .15, -.86 + i / 3 * .12, .014, .014, stage.Inks.Indoors(HollowStyle.Brass));
    });

    /// <summary>A small man in a waistcoat, with silver temples.</summary>
    static void Vince(SKCanvas c, Inks inks)
    {
        // Collar, tie and temples below are measured against this bust and don't follow it; a new
        // place or size here means moving them too.
        c.Bust(0, -.44, .46, inks.Ink);
        c.Shape($"M-.06,-.70H.06L0,-.56z", inks.Indoors(Inks.Paper));
        c.Shape($"M-.015,-.69H.015L.02,-.6L0,-.56L-.02,-.6z", inks.Indoors(HollowStyle.Wine));
        foreach (var side in (int[])[-1, 1]) c.Shape($"M{side * .086},-.85Q{side * .097},-.81 {side * .084},-.775L{side * .074},-.81z", inks.Indoors(Color("#C8D0D0")));
    }

    /// <summary>Every letter begins with thanks.</summary>
    static void Desk(Stage stage, double at)
    {
        // The desk's height is also where the lamp and the papers stand, so they rise with it.
        // Inside the desk's own drawing it is the unit, which puts the top at -1.
        const double High = .40;
        var inks = stage.Inks;
        var oak = inks.Indoors(Color("#8A5A36"));
        stage.Stand(at, High, c =>
        {
            c.Rectangle(-1.46, -.9, 2.92, .9, oak);
            c.Rectangle(-.48, -.84, .96, .76, Mix(oak, inks.Ink, .4));
            foreach (var x in (double[])[-1.36, .6])
            {
                // Three drawers, at -.82, -.57 and -.32; the next step, -.07, is past the limit.
                // The left and right stacks both end 1.36 from the middle.
                for (var y = -.82; y < -.1; y += .25)
                {
                    c.Rectangle(x, y, .76, .21, Mix(oak, inks.Ink, .25));
                    c.Rectangle(x + .3, y + .08, .16, .04, inks.Indoors(HollowStyle.Brass));
                }
            }
            c.Rectangle(-1.56, -1, 3.12, .11, Mix(oak, inks.Shine, .2));
            c.Rectangle(-1.1, -1.015, 2.1, .03, inks.Indoors(HollowStyle.Green));
        });
        stage.DeskLamp(at - .07, High, .34, Color("#3F9A74"));
        stage.Stand(at + .015, .2, c =>
        {
            // Each sheet lies .05 further right and .03 higher than the last and takes less ink,
            // .16, .09, then .02, so the top one is the brightest. The lines of writing below are
            // placed to fall on that sheet.
            for (var i = 0; i < 3; i++) c.Shape($"M{-.66 + i * .05},{-.03 - i * .03}l.14,-.16h.74l-.1,.16z", Mix(Inks.Paper, inks.Ink, .16 - i * .07));
            for (var i = 0; i < 3; i++) c.Line(-.40 + i * .02, -.13 - i * .035, .04 + i * .02, -.13 - i * .035, inks.Ink.Alpha(.7), .016);
            c.Shape($"M.5,0V-.2Q.5,-.28 .6,-.28V-.36H.78V-.28Q.88,-.28 .88,-.2V0z", inks.Ink);
            c.Rectangle(.58, -.39, .22, .06, inks.Indoors(HollowStyle.Brass));
            c.Outline($"M.69,-.34L.96,-1.0", Inks.Paper, .03);
            c.Shape($"M.76,-.5C.7,-.8 .86,-1.1 1.14,-1.3C1.2,-1.0 1.06,-.7 .8,-.5z", Inks.Paper);
        }, above: High);
    }

    /// <summary>The street from one floor up: the houses opposite, a lamp, and a car in which nobody seems to be going anywhere.</summary>
    static void Street(Stage view)
    {
        const double Pavement = .30;
        var inks = view.Inks;
        // The houses opposite stand on this raised ground, at the far edge of the road. Road, lamp
        // and car are drawn on view itself, whose ground is the bottom of the window.
        var far = view with { Ground = view.Up(Pavement) };
        far.Heaven(seed: 463, disc: .78);
        far.FarRoofs(seed: 464, tall: 1.2);
        far.Mist(.4);
        far.House(-.12, .235, new House(3.2, 3, Mix(inks.Walls[0], inks.Back, .2), 465));
        far.House(.56, .20, new House(3.6, 3, Mix(inks.Walls[2], inks.Back, .2), 466));
        view.Fade(0, 1, 0, Pavement, Mix(inks.Street, inks.Horizon, .35), inks.Street);
        view.Block(0, 1, Pavement - .03, Pavement, Mix(inks.Horizon, inks.Back, .5));
        view.Lamp(.80, .80);
        view.Car(.14, .21, inks.Outdoors(Color("#C9A35C")), above: .06);
    }

    static void WalkingStick(SKCanvas c, Inks inks)
    {
        var brass = inks.Indoors(HollowStyle.Brass);
        c.Line(-.02, -.1, .06, -.80, inks.Ink, .036);
        c.Outline($"M.06,-.82L.07,-.90Q.06,-1.02 -.03,-1.01T-.11,-.90", inks.Indoors(Color("#DCE4E4")), .045);
        // Last, because the collar covers the place between -.80 and -.82 where the shaft ends and
        // the handle begins.
        c.Line(.052, -.76, .06, -.82, brass, .05);
    }

    static void StickStand(SKCanvas c, Inks inks)
    {
        var brass = inks.Indoors(HollowStyle.Brass);
        c.Shape($"M-.15,-.42H.17L.13,0H-.11z", brass);
        c.Rectangle(-.17, -.44, .36, .04, Mix(brass, inks.Shine, .5));
        c.Rectangle(.06, -.4, .06, .4, Mix(brass, inks.Ink, .2));
    }
}
