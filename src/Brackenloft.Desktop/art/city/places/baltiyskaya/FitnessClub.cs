/*
 * Paints the entrance of the club from the wall forward, with the lockers on the left, the counter
 * in the middle and the pool behind glass on the right. Scenery sets the order, so whoever stands
 * behind the counter is painted before it and whoever stands in front comes later. The pool and
 * the towels are handed over as functions, which the window and the shelf call for their contents.
 * Daylight decides about the visitors and the outer lamps.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The club's lobby: behind the towels one sees what one has paid for.</summary>
public static class FitnessClub
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#EDB48C"));
        stage.Dado(.12, Color("#A86A4C"), Inks.Paper);
        Lockers(stage, .015, .205);
        stage.Window(.665, .98, .19, .92, Color("#F4E8D4"), Pool.ThroughGlass, panes: 4);
        stage.Glow(.82, .5, 1.3, Color("#8FE8E0"), .25 + .2 * inks.Dark);
        stage.Shelf(.285, .475, .34, .88, 3, Color("#9A6244"), 151, RolledTowel, light: .3);
        // The two outer lamps go dark in the evening. The one at .38, above the person at the
        // counter, burns at both times.
        if (inks.IsDay) stage.HangingLamps(.80, Inks.Copper, .245, .53);
        else stage.DarkLamps(.80, Inks.Copper, .245, .53);
        stage.HangingLamps(.80, Inks.Copper, .38);
        stage.Person(.375, .62, details: c =>
        {
            c.Outline($"M-.04,-.76L.02,-.58L.07,-.76", Inks.Paper, .012);
            c.Oval(.02, -.56, .025, .02, Inks.Ochre);
        });
        stage.Counter(.265, .495, .25, Color("#C98A64"), Inks.Paper);
        // The ball is drawn from its lowest point upwards, so above: .285 is the surface it rests
        // on, not its centre.
        stage.Stand(.455, .05, c => c.Oval(0, -1, 1, 1, Inks.Red), above: .285);
        Turnstile(stage, .55);
        RubberPlant(stage, .62);
        stage.Armchair(.80, Color("#3F7F86"), .26, wide: 2.4);
        if (inks.IsDay)
        {
            stage.Sitting(.775, .33, .12);
            stage.Traveller(.515, .54, mirrored: true, luggage: Inks.Copper);
        }
        ForgottenNumber(stage, .165);
    }

    static void Lockers(Stage stage, double from, double to)
    {
        const int Columns = 9;
        var inks = stage.Inks;
        var step = (to - from) / Columns;
        stage.Block(from - .004, to + .004, .06, .86, inks.Ink);
        for (var i = 0; i < Columns * 2; i++)
        {
            // The whole-number i / 2 gives the column and i % 2 the row. i = 9 is column 4, upper
            // row, with its lower edge at .08 + .39 = .47; a door is .37 high, which leaves .02
            // between the rows.
            var (x, low) = (from + i / 2 * step, .08 + i % 2 * .39);
            var open = i == 9;
            // The remainder is zero for 0, 7 and 14, so three doors are ochre, in no obvious
            // pattern.
            var door = inks.Indoors(i * 5 % 7 == 0 ? Inks.Ochre : Color("#5F9A98"));
            stage.Block(x + .001, x + step - .001, low, low + .37, open ? Mix(inks.Ink, door, .2) : door);
            // Slits and number plate belong to the door, and the open locker shows only its dark
            // inside.
            if (open) continue;
            for (var slit = 0; slit < 3; slit++) stage.Block(x + step * .25, x + step * .75, low + .28 + slit * .025, low + .29 + slit * .025, Mix(door, inks.Ink, .5));
            stage.Block(x + step * .74, x + step * .84, low + .15, low + .20, Inks.Paper);
        }
    }

    /// <summary>Every locker but his own has been tried.</summary>
    static void ForgottenNumber(Stage stage, double at) => stage.Athlete(at, .58, Inks.Paper, c =>
    {
        c.Outline($"M.1,-.72L.22,-.8L.07,-.93", stage.Inks.Ink, .045);
        c.Outline($"M-.1,-.72L-.15,-.56L-.12,-.42", stage.Inks.Ink, .045);
        // Athlete calls this drawing last, so the towel from -.48 to -.22 covers the shorts
        // completely.
        c.Shape($"M-.1,-.48H.1L.13,-.22H-.13z", stage.Inks.Indoors(Inks.Paper));
    }, mirrored: true);

    static double RolledTowel(SKCanvas c, Random random, Inks inks)
    {
        SKColor[] cloth = [Inks.Paper, Color("#8FC9C0"), Color("#F2C9A0")];
        for (var row = 0; row < 2; row++)
        {
            // The 3 is the number of cloths above; a new colour is picked only if it is raised
            // too.
            var towel = inks.Indoors(cloth[random.Next(3)]);
            // The centres are .4 apart and the radius is .2, so the upper roll just touches the
            // lower. The .42 returned is their width and .02 more.
            c.Oval(.2, -.2 - row * .4, .2, .2, towel);
            c.Outline($"M.2,{-.2 - row * .4}q.08,-.06 .02,-.1q-.12,0 -.12,.12q.04,.12 .16,.08", Mix(towel, inks.Ink, .45), .03);
        }
        return .42;
    }

    static void Turnstile(Stage stage, double at) => stage.Stand(at, .3, c =>
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(Color("#DDE2DC"));
        c.RoundRectangle(-.22, -1, .44, 1, .06, steel);
        c.Rectangle(.06, -.94, .16, .94, Mix(steel, inks.Ink, .3));
        c.Oval(-.06, -.84, .07, .07, Color("#5FC48A"));
        c.Line(.15, -.72, .72, -.74, inks.Ink, .07);
        c.Line(.15, -.72, .4, -.26, inks.Ink, .07);
    });

    /// <summary>The only one here that has never missed a day.</summary>
    static void RubberPlant(Stage stage, double at) => stage.Stand(at, .8, c =>
    {
        var inks = stage.Inks;
        var leaf = inks.Indoors(Color("#2C6650"));
        c.Outline($"M0,-.2C.03,-.5 -.03,-.7 .01,-.92", inks.Indoors(Color("#6A4A34")), .022);
        // Nine leaves climb the stem, left and right in turn. They start at 72 degrees from
        // upright and end at 24, so the lower ones spread and the top ones point up. The drawing
        // reads i, which the loop shares between rounds, so At must run it at once.
        for (var i = 0; i < 9; i++)
        {
            c.At(0, -.3 - i * .075, 1, branch =>
            {
                var tone = i % 3 == 1 ? Mix(leaf, inks.Ink, .25) : leaf;
                branch.Shape($"M0,0C-.09,-.08 -.07,-.2 0,-.27C.07,-.2 .09,-.08 0,0z", tone);
                branch.Line(0, -.02, 0, -.24, Mix(leaf, inks.Shine, .45), .008);
            }, turn: (i % 2 == 0 ? -1 : 1) * (72 - i * 6));
        }
        // The pot comes last and hides the lower end of the stem, which stops at -.2.
        c.Shape($"M-.13,-.23h.26l-.035,.23h-.19z", inks.Indoors(Inks.Paper));
        c.Rectangle(-.145, -.25, .29, .045, inks.Indoors(Color("#D8C8A8")));
    });
}
