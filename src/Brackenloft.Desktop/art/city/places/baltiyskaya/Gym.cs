/*
 * Paints the training room twice: once as it is and once, smaller and paler, inside the mirror.
 * Lifting and Running take whatever stage they are given, so the same methods serve the room and
 * its reflection. The mirror is painted before the people, who therefore stand in front of the
 * glass. By day one person lifts and one runs; in the evening all the treadmills are in use and
 * the barbell lies on its mat.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The gym: one wall is a mirror, and everybody looks somewhere else.</summary>
public static class Gym
{
    /// <summary>
    /// One colour for the lamps in the room and those in the mirror, which have to match.
    /// </summary>
    static readonly SKColor Shade = Color("#E0A43C");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#8A86B4"));
        stage.Dado(.10, Color("#4C4A6C"), Color("#B8B4D4"));
        WallBars(stage, .03, .105);
        WallBars(stage, .115, .19);
        Hanging(stage, .152);
        Mirror(stage, .225, .635);
        stage.Window(.675, .985, .16, .92, Color("#C8C4DC"), Street, panes: 4);
        stage.HangingLamps(.84, Shade, .29, .43, .57);
        Lifting(stage, .36);
        // The treadmills stand at .715, .82 and .925. By day only the middle one is in use.
        for (var i = 0; i < 3; i++) Running(stage, .715 + i * .105, runs: !inks.IsDay || i == 1, late: i == 1);
        stage.Stand(.602, .12, c =>
        {
            c.Oval(0, -1, 1, 1, Inks.Red);
            c.Outline($"M-.6,-1.4Q0,-1.9 .6,-1.4", inks.Shine.Alpha(.5), .12);
        });
    }

    static void Street(Stage view)
    {
        // The seed is the one the square outside uses for its sky; only the disc stands elsewhere.
        view.Heaven(seed: 171, disc: .2);
        view.FarRoofs(seed: 161, tall: 1.2);
        view.Mist(.5);
        Baltiyskaya.Terminus(view, .55);
    }

    /// <summary>Glass from end to end, with the lamps, the windows and the runners in it once more.</summary>
    static void Mirror(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        stage.Block(from - .004, to + .004, .12, .96, inks.Indoors(Color("#D8D4E8")));
        stage.Glass(from, to, .14, .94, room =>
        {
            room.Fade(0, 1, 0, 1, inks.Indoors(Color("#5C6C98")), inks.Indoors(Color("#A4B4CC")));
            room.Block(0, 1, 0, .13, inks.Indoors(Color("#5A5878")));
            room.HangingLamps(.66, Shade, .04, .33, .67, .96);
            // The copy changes the ink for what follows in the mirror and leaves the real room
            // alone. Floor and lamps are already painted at full strength. Day or evening is
            // carried over, so Lifting and Running choose as they do outside.
            room = room with { Inks = inks with { Ink = Mix(inks.Ink, inks.Indoors(Color("#8494B4")), .45) } };
            Lifting(room, .41);
            for (var i = 0; i < 2; i++) Running(room, .60 + i * .16, runs: !inks.IsDay || i == 1, late: i == 0);
            // The slanting streaks come last, since they lie on the glass and not in the room
            // behind it.
            foreach (var (x, wide) in (ReadOnlySpan<(double, double)>)[(.09, .18), (.2, .06), (.87, .14)])
            {
                room.Stand(x, 1, c => c.Shape($"M0,0h{wide}l.3,-1h{-wide}z", inks.Shine.Alpha(.12)));
            }
        });
        for (var i = 1; i < 4; i++) stage.Block(from + (to - from) * i / 4 - .0008, from + (to - from) * i / 4 + .0008, .14, .94, inks.Indoors(Color("#D8D4E8")));
    }

    static void WallBars(Stage stage, double from, double to)
    {
        var wood = stage.Inks.Indoors(Color("#D9A56A"));
        // Ten bars, the top one at .885. The posts are painted afterwards and cover the ends.
        for (var y = .12; y < .94; y += .085) stage.Block(from, to, y, y + .025, wood);
        foreach (var x in (double[])[from, to]) stage.Block(x - .003, x + .003, 0, .96, Mix(wood, stage.Inks.Ink, .25));
    }

    /// <summary>
    /// The figure is raised by .1 and its hands are at 1.25 of its size: .1 + 1.25 * .62 = .875,
    /// just under the top bar. Changing the size or the bars lets go of the grip.
    /// </summary>
    static void Hanging(Stage stage, double at) => stage.Stand(at, .62, c =>
    {
        var ink = stage.Inks.Ink;
        foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * .07},-.86L{side * .13},-1.02L{side * .11},-1.25", ink, .045);
        c.Oval(.01, -1, .055, .068, ink);
        c.Shape($"M-.1,-.87Q0,-.93 .1,-.87L.07,-.52Q0,-.46 -.07,-.52z", ink);
        c.Shape($"M-.04,-.6L.24,-.63L.46,-.62L.48,-.7h.04L.51,-.57L.24,-.53L0,-.47z", ink);
    }, above: .1);

    /// <summary>By day somebody holds it up; in the evening it lies on its mat.</summary>
    static void Lifting(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .5, c =>
        {
            c.RoundRectangle(-.95, -.05, 1.9, .05, .02, inks.Ink);
            // The barbell's zero is the middle of its bar. The big plates reach .22 below it, so
            // at -.27 they touch the mat, whose top is at -.05.
            if (!inks.IsDay) c.At(0, -.27, 1, bar => Barbell(bar, inks));
        });
        if (inks.IsDay) stage.Athlete(at, .54, Inks.Copper, c =>
        {
            foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * .1},-.72L{side * .21},-.9L{side * .18},-1.08", inks.Ink, .05);
            // The hands end at -1.08, just below the bar at -1.1.
            c.At(0, -1.1, 1, bar => Barbell(bar, inks));
        });
    }

    static void Barbell(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.86, -.015, 1.72, .03, inks.Indoors(Color("#E4E4EC")));
        foreach (var side in (int[])[-1, 1])
        {
            c.RoundRectangle(side * .62 - .035, -.22, .07, .44, .03, inks.Ink);
            c.RoundRectangle(side * .71 - .035, -.17, .07, .34, .03, inks.Indoors(Inks.Copper));
        }
    }

    static void Running(Stage stage, double at, bool runs, bool late) => stage.Stand(at, .53, c =>
    {
        Treadmills.Treadmill(c, stage.Inks.Ink);
        if (runs) Treadmills.Runner(c, stage.Inks.Ink, late);
    });
}
