/*
 * Paints the lobby from back to front: wall and stairs, then the officer's booth, bench, sign,
 * door and umbrella stand, and the people last so that they stand before the furniture. Scenery is
 * the entry and places things by fractions of the stage. The booth, door and stand are drawn
 * through Stage.Stand in units of their own, with the floor at y = 0 and up negative. Day brings
 * five people, night leaves one on the bench. Rolled and Open are shared between the stand, the
 * sign and a visitor.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The police lobby: an officer behind glass, and every umbrella that this city has lost.</summary>
public static class PoliceDepartment
{
    /// <summary>
    /// The stand walks through these by remainder, so the list may grow freely, but the two fallen
    /// umbrellas ask for entries 5 and 6, so it needs at least seven.
    /// </summary>
    static readonly string[] Cloths = ["#2F7F78", "#C98A2B", "#3E5C8C", "#7A5A8A", "#4F6F4A", "#D8CDB0", "#BFA05E", "#2A3A58"];

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#B6C6D6"));
        stage.Dado(.36, Color("#46658A"), Inks.Paper);
        Stairs(stage, foot: .215, high: .84);
        DutyOfficer(stage, .345);
        Bench(stage, .475, .63);
        stage.Board(.5525, .72, .34, 1.25, inks.Indoors(Color("#34506A")), inks.Indoors(Inks.Paper), c => c.At(0, .1, .4, sign => Open(sign, inks.Indoors(Color("#34506A")))));
        Door(stage, .93);
        FoundUmbrellas(stage, .765);
        stage.HangingLamps(.86, Color("#34506A"), .475, .64);
        if (inks.IsDay)
        {
            // This one is on the stairs. The sixth step has its top at .84 * 6 / 10 = .504, and
            // its open tread runs from .086 to .1075, which holds .095. Change foot, high or the
            // number of steps and these two numbers must follow.
            stage.Person(.095, .47, above: .504, mirrored: true);
            stage.Traveller(.425, .56, mirrored: true);
            stage.Sitting(.505, .36, .19);
            stage.Sitting(.575, .34, .19);
            stage.Person(.868, .57, mirrored: true, details: c =>
            {
                // The arm ends at y = -.56, just where the umbrella's band falls: -.3 - .52 * .5.
                c.Outline($"M.05,-.66L.17,-.5L.24,-.56", inks.Ink, .05);
                c.At(.25, -.3, .5, found => Rolled(found, inks.Indoors(Color("#C98A2B")), inks.Ink));
            });
        }
        else stage.Sitting(.54, .36, .19);
    }

    /// <summary>Up to the offices. After dark the light up there is Zheglov's.</summary>
    static void Stairs(Stage stage, double foot, double high)
    {
        const int Steps = 10;
        var inks = stage.Inks;
        var stone = inks.Indoors(Color("#8798A8"));
        // The blocks go from the widest and lowest to the narrowest and highest, all starting at
        // the left edge. Step 0 is .215 wide and .084 high, step 9 is .0215 wide and .84 high.
        // Each covers most of the one before and leaves a strip at its right end, so the shade
        // deepens as the stairs climb.
        for (var i = 0; i < Steps; i++)
        {
            var (right, top) = (foot * (Steps - i) / Steps, high * (i + 1) / Steps);
            stage.Block(0, right, 0, top, Mix(stone, inks.Ink, .12 + .03 * i));
            stage.Block(0, right + .003, top - .022, top, Mix(stone, inks.Shine, .4));
            stage.Block(right - .012, right - .0095, top, top + .27, inks.Ink);
        }
        // The rail starts at the top of the lowest baluster. Nine steps lift it by .9 of the whole
        // height, and about half a step more brings it to the left edge, hence .95. Another slope
        // would part it from the balusters.
        var (x, y, drop) = (stage.Across(foot), stage.Up(high / Steps + .27), stage.Ground * high);
        stage.Canvas.Outline($"M{x + stage.Ground * .03},{y + stage.Ground * .06}L{x - stage.Across(.011)},{y}L0,{y - drop * .95}", Inks.Ochre, stage.Ground * .03);
        stage.Block(foot - .006, foot + .002, 0, .36, inks.Ink);
        stage.Glow(0, .95, 1.1, inks.Lamp, .8 * inks.Dark);
    }

    static void DutyOfficer(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        const double Half = .46;
        var inks = stage.Inks;
        var frame = inks.Indoors(Color("#2F4A68"));
        c.Rectangle(-Half - .03, -.93, Half * 2 + .06, .93, frame);
        c.Rectangle(-Half, -.89, Half * 2, .55, Mix(inks.Indoors(Color("#9FC0C4")), inks.Lamp, inks.ByLight(.3, .75)));
        // Fourteen hooks in two rows of seven: the remainder gives the column and the whole
        // quotient the row, so i = 9 hangs third in the lower row. Hooks 3, 8 and 13 have no key.
        for (var i = 0; i < 14; i++)
        {
            var (x, y) = (-.4 + i % 7 * .055, -.8 + i / 7 * .12);
            c.Oval(x, y, .008, .008, inks.Ink);
            if (i % 5 != 3) c.Shape($"M{x - .006},{y}h.012v.06h-.02v-.015h.008z", Inks.Ochre);
        }
        c.Bust(.12, -.34, .32, inks.Ink);
        c.Shape($"M.065,-.655L.03,-.71Q.12,-.76 .21,-.71L.175,-.655z", frame);
        c.Rectangle(.06, -.665, .12, .014, Inks.Ochre);
        c.Rectangle(.05, -.652, .14, .014, inks.Ink);
        c.Rectangle(-.34, -.44, .2, .1, inks.Ink);
        c.Outline($"M-.3,-.46q.06,-.05 .12,0", inks.Ink, .025);
        // The streaks come after the officer, which puts him behind the glass. Each falls .55 from
        // -.89, the full height of the pane.
        foreach (var x in (double[])[-.2, .3]) c.Shape($"M{x},-.89h.07l-.22,.55h-.07z", SKColors.White.Alpha(.22));
        c.Rectangle(-.16, -.89, .015, .55, frame);
        c.Rectangle(-Half - .07, -.35, Half * 2 + .14, .045, inks.Indoors(Inks.Paper));
        c.Rectangle(-Half + .05, -.25, Half * 2 - .1, .18, Mix(frame, inks.Shine, .15));
        c.At(0, -.16, .075, badge => Emblems.Star(badge, Inks.Ochre));
        c.Glow(0, -.6, .95, .6, inks.Lamp, .15 + .35 * inks.Dark);
    });

    static void Bench(Stage stage, double from, double to)
    {
        var (wood, ink) = (stage.Inks.Indoors(Color("#B0835A")), stage.Inks.Ink);
        // Legs first, so that the slats cross in front of them. Both are set in by .006 from their
        // end of the bench.
        foreach (var x in (double[])[from + .006, to - .012]) stage.Block(x, x + .006, 0, .42, ink);
        stage.Block(from, to, .35, .42, wood);
        stage.Block(from, to, .27, .32, wood);
        stage.Block(from, to, .14, .19, wood);
    }

    static void Door(Stage stage, double at) => stage.Stand(at, .84, c =>
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#6E5040"));
        c.Rectangle(-.35, -1.05, .7, 1.05, Mix(wood, inks.Ink, .4));
        // The leaves end at -.01 and start again at .01, and the dark frame shows between them as
        // the gap.
        foreach (var x in (double[])[-.3, .01])
        {
            c.Rectangle(x, -1, .29, 1, wood);
            c.FadeDown(x + .05, -.93, .19, .5, (0, inks.SkyMiddle), (1, inks.Horizon));
            c.Rectangle(x + .05, -.34, .19, .26, Mix(wood, inks.Ink, .25));
        }
        foreach (var x in (double[])[-.06, .035]) c.Rectangle(x, -.5, .025, .14, Inks.Ochre);
        c.Glow(0, -.95, .7, .5, inks.Lamp, .45 * inks.Dark);
    });

    /// <summary>The stand was made for six.</summary>
    static void FoundUmbrellas(Stage stage, double at) => stage.Stand(at, .88, c =>
    {
        var inks = stage.Inks;
        // Counting from -8 to 8 spreads the umbrellas evenly: feet from -.176 to .176, angles from
        // -44.8 to 44.8. The size takes one of five values from .68 to .84; i = 3 gives 21 % 5 =
        // 1, so .72.
        for (var i = 0; i < 17; i++)
        {
            var row = i % 2;
            Leaning(c, (i - 8) * .022, -.12 - row * .06, (i - 8) * 5.6, .68 + i * 7 % 5 * .04, i == 5 ? Inks.Red : Color(Cloths[i % Cloths.Length]));
        }
        var tub = inks.Indoors(Color("#B98A3C"));
        // The tub comes after the umbrellas because their tips, at -.12 and -.18, have to vanish
        // inside it.
        c.Shape($"M-.21,-.36H.21L.17,0H-.17z", tub);
        c.Shape($"M.06,-.36H.21L.17,0H.05z", Mix(tub, inks.Ink, .25));
        foreach (var y in (double[])[-.37, -.08]) c.Rectangle(-.22 - y * .01, y, .44 + y * .02, .035, Mix(tub, inks.Shine, .4));
        foreach (var (x, cloth) in (ReadOnlySpan<(double, int)>)[(-.44, 5), (.40, 6)]) c.At(x, -.01, .23, fallen => Open(fallen, inks.Indoors(Color(Cloths[cloth]))));

        void Leaning(SKCanvas stand, double x, double foot, double angle, double size, SKColor cloth) =>
            stand.At(x, foot, size, umbrella => Rolled(umbrella, inks.Indoors(cloth), inks.Ink), turn: angle);
    });

    /// <summary>A rolled umbrella on its tip, handle up.</summary>
    static void Rolled(SKCanvas c, SKColor cloth, SKColor ink)
    {
        c.Outline($"M0,-.7V-.96q.005,-.07 .055,-.07t.05,.07", ink, .032);
        c.Shape($"M0,0L-.055,-.66L-.02,-.76H.02L.055,-.66z", cloth);
        c.Shape($"M0,0L.015,-.76H.02L.055,-.66z", Mix(cloth, ink, .35));
        c.Rectangle(-.045, -.52, .09, .025, ink.Alpha(.6));
    }

    /// <summary>An open umbrella, two units wide, the end of its stick at the origin.</summary>
    static void Open(SKCanvas c, SKColor cloth)
    {
        // The stick begins at -.6, above the canopy's lower edge at -.5, so the two join without a
        // gap.
        c.Outline($"M0,-.6V-.1q.02,.1 .1,.1t.1,-.1", cloth, .07);
        c.Shape($"M-1,-.5C-.9,-1.3 .9,-1.3 1,-.5Q.84,-.64 .66,-.5Q.34,-.66 0,-.5Q-.34,-.66 -.66,-.5Q-.84,-.64 -1,-.5z", cloth);
    }
}
