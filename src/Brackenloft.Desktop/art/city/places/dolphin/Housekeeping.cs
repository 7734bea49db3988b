/*
 * Paints the laundry room from Scenery, wall first and hanging lamps last. Folded is handed to
 * Stage.Shelf as the painter of one pile and returns the width that pile claims. Line,
 * IroningBoard and Machine draw in the local units of Stage.Stand, where y falls as things rise.
 * Machine clips to its round window before calling Wash, which paints beyond the glass and relies
 * on that clip.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Housekeeping: linen to the ceiling, three round windows, and a red sock among the whites.</summary>
public static class Housekeeping
{
    static readonly SKColor Enamel = Color("#EEF0E6"), Sea = Color("#3F8496");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#C4B8D4"));
        stage.Block(0, 1, 0, .42, inks.Indoors(Color("#E4DCE4")));
        stage.Tiles(0, .42, wide: .0165, tall: .105, inks.Indoors(Color("#C8BCD0")));
        stage.Block(0, 1, .42, .44, inks.Indoors(Color("#7A6A96")));
        stage.Pipe(0, 1, .985, .06, Color("#B8763E"));
        stage.Shelf(.022, .265, .015, .88, 5, Color("#8A6A8C"), 251, Folded, light: .2);
        Line(stage, .285, .58);
        IroningBoard(stage, .415);
        LaundryTrolley.Draw(stage, .325, .42, Color("#6F9AA0"));
        LaundryTrolley.Draw(stage, .545, .42, Color("#C9A86A"), mirrored: true);
        stage.Riser(.612, 0, .95, .05, Color("#B8763E"));
        // One flag decides both ways, so the machines and the second shelf, which use the same
        // stretch of wall, can never appear together. The machines stand at .685, .808 and .931.
        var hasMachines = stage.Level(2) + stage.Level(3) > 0;
        for (var i = 0; i < 3 && hasMachines; i++) Machine(stage, .685 + i * .123, i);
        if (!hasMachines) stage.Shelf(.65, .975, .015, .88, 5, Color("#8A6A8C"), 252, Folded, light: .2);
        stage.HangingLamps(.82, Sea, .44, .75);
    }

    /// <summary>Sheets and towels in piles, as high as the board allows.</summary>
    static double Folded(SKCanvas c, Random random, Inks inks)
    {
        SKColor[] cloth = [Color("#F6F1E6"), Color("#F6F1E6"), Color("#8FC4C0"), Color("#E8C67C"), Color("#A8B8DC")];
        // Count runs from 3 to 6 and width from .62 up to .82; white is listed twice, so it has
        // two chances in five. The order of the random draws matters: adding or moving one changes
        // the piles for the same seed.
        var (linen, count, wide) = (inks.Indoors(cloth[random.Next(cloth.Length)]), 3 + random.Next(4), .62 + random.NextDouble() * .2);
        for (var i = 0; i < count; i++)
        {
            // Sheets rise by .125 but are only .115 high, which leaves a gap of .01. Six of them
            // reach .75.
            c.RoundRectangle(random.NextDouble() * .03, -.125 * (i + 1), wide, .115, .05, linen);
            c.Rectangle(.05, -.125 * i - .035, wide - .08, .02, Mix(linen, inks.Ink, .22));
        }
        // Claims .1 more than the sheets' width. As a sheet may be shifted by up to .03, at least
        // .07 stays free beside the pile.
        return wide + .1;
    }

    /// <summary>Pillow cases drying under the ceiling.</summary>
    static void Line(Stage stage, double from, double to) => stage.Stand(from, .28, c =>
    {
        var inks = stage.Inks;
        // Turns the span from a fraction of the stage into this drawing's units, in which 1 is .28
        // of the height. The .28 has to match the one given to Stand, or the line would end in the
        // wrong place.
        var length = stage.Across(to - from) / stage.Ground / .28;
        // y 0 lies up at .88 here, and the washing hangs from it with positive y. The rope sags to
        // .04 in the middle, halfway between its ends at -.06 and the control point at .14.
        c.Outline($"M-.1,-.06Q{length / 2},.14 {length + .1},-.06", inks.Ink, .025);
        SKColor[] cloth = [Color("#F6F1E6"), Color("#A8B8DC"), Color("#F6F1E6"), Color("#E8C67C"), Color("#8FC4C0")];
        // One case per unit, as long as it fits: a length of 4.2 takes four, since 3 + .9 is below
        // it and 4 + .9 is not. At .9 or less the rope stays empty.
        for (var i = 0; i * 1.0 + .9 < length; i++)
        {
            var (x, linen) = (.14 + i, inks.Indoors(cloth[i % 5]));
            c.Shape($"M{x},.03h.74l.03,.9q-.4,.08 -.8,0z", linen);
            c.Line(x + .5, .1, x + .53, .9, Mix(linen, inks.Ink, .2), .03);
            foreach (var peg in (double[])[.06, .62]) c.Rectangle(x + peg, -.05, .05, .16, Inks.Ochre);
        }
    }, above: .88);

    /// <summary>By day somebody irons; at night the iron stands up and cools.</summary>
    static void IroningBoard(Stage stage, double at)
    {
        var inks = stage.Inks;
        // The person is painted before the board, which therefore stands in front. Person, steam
        // and the iron's turn each test IsDay and have to agree.
        if (inks.IsDay) stage.Person(at - .012, .62, details: c =>
        {
            c.Shape($"M-.06,-.74L-.04,-.60H.07L.09,-.74L.12,-.26H-.12z", inks.Indoors(Color("#F6F1E6")));
            c.Outline($"M.07,-.70L.16,-.60L.27,-.575", inks.Ink, .045);
        });
        stage.Stand(at, .31, c =>
        {
            c.Line(-.5, 0, .42, -.94, inks.Ink, .05);
            c.Line(.5, 0, -.42, -.94, inks.Ink, .05);
            c.Shape($"M-.95,-1.02H.86Q1.12,-1 1.16,-.94L.9,-.9H-.95z", inks.Indoors(Sea));
            c.Shape($"M-.5,-1.0H.2V-.62Q-.1,-.56 -.5,-.62z", inks.Indoors(Color("#F6F1E6")));
            c.At(.50, -1.03, .34, iron =>
            {
                iron.Shape($"M-.5,0V-.16Q-.4,-.46 .1,-.46Q.6,-.4 .72,0z", inks.Indoors(Inks.Ochre));
                iron.Outline($"M-.36,-.48Q-.3,-.74 .16,-.66L.26,-.42", inks.Ink, .11);
            }, turn: inks.IsDay ? 0 : -82);
            if (inks.IsDay) foreach (var x in (double[])[.78, .94]) c.Outline($"M{x},-1.14q-.08,-.12 0,-.24t0,-.24", SKColors.White.Alpha(.7), .05);
        });
    }

    static void Machine(Stage stage, double at, int number) => stage.Stand(at, .84, c =>
    {
        var inks = stage.Inks;
        var (enamel, steel) = (inks.Indoors(Enamel), inks.Indoors(Color("#A9B8BC")));
        c.RoundRectangle(-.42, -1, .84, 1, .04, enamel);
        c.Rectangle(.30, -.97, .12, .94, Mix(enamel, inks.Ink, .14));
        c.Rectangle(-.42, -.06, .84, .06, inks.Ink);
        c.Rectangle(-.42, -.82, .84, .015, Mix(enamel, inks.Ink, .3));
        c.RoundRectangle(-.36, -.95, .26, .09, .015, inks.Indoors(Sea));
        // Lamps up to number are lit, so machine 0 shows one and machine 2 all three. The gauge
        // steps along with them: .3, .5, .7.
        for (var i = 0; i < 3; i++) c.Oval(.02 + i * .085, -.905, .024, .024, i <= number ? Inks.Ochre : inks.Ink);
        c.At(.30, -.905, .05, dial => Plumbing.Gauge(dial, inks, .3 + number * .2));
        c.Oval(0, -.43, .345, .345, steel);
        c.Oval(0, -.43, .29, .29, inks.Ink);
        // The clip keeps water, linen and shine inside a circle of radius .265. Restore must come
        // before the latch, which starts at .29 and would otherwise be cut away.
        c.Save();
        using (var glass = Path($"M-.265,-.43a.265,.265 0 0 1 .53,0a.265,.265 0 0 1 -.53,0z")) c.ClipPath(glass, antialias: true);
        Wash(c, inks, number);
        c.Shape($"M-.20,-.30L.06,-.70H.14L-.13,-.25z", SKColors.White.Alpha(.28));
        c.Restore();
        c.RoundRectangle(.29, -.50, .07, .14, .02, inks.Ink);
    });

    static void Wash(SKCanvas c, Inks inks, int number)
    {
        var water = inks.Indoors(Color("#8CC8D4"));
        // Only the middle machine has the sock, and its linen is pink for that reason; the test
        // for the sock below must name the same number.
        var linen = inks.Indoors(number == 1 ? Color("#F2C4C0") : Color("#F6F1E6"));
        // Both rectangles are wider than the glass and reach below it; the caller's clip gives
        // them their round edge.
        c.Rectangle(-.3, -.75, .6, .65, Mix(water, inks.Ink, .45));
        c.Rectangle(-.3, -.44, .6, .4, water);
        // The load turns about the centre of the drum by -40, 30 or 100 degrees, so the same shape
        // looks different in each machine.
        c.At(0, -.43, 1, load =>
        {
            load.Shape($"M-.26,.02C-.2,-.14 -.06,-.02 .02,-.12C.12,-.2 .22,-.06 .25,.06C.2,.24 -.16,.28 -.26,.02z", linen);
            load.Outline($"M-.16,.06Q-.04,-.04 .04,.04T.2,.04", Mix(linen, inks.Ink, .25), .016);
        }, turn: number * 70 - 40);
        if (number == 1) c.At(-.02, -.40, .24, sock => LaundryTrolley.Sock(sock, inks));
        // i * 3 % 4 runs 0, 3, 2, 1, 0, 3, 2, which makes the row of bubbles uneven without any
        // random numbers.
        for (var i = 0; i < 7; i++) c.Oval(-.2 + i * .065, -.21 + i * 3 % 4 * .018, .028, .028, SKColors.White.Alpha(.75));
    }
}
