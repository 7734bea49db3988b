/*
 * Draws two long façades as extensions of Stage, both in units of the stage's ground height with y
 * = 0 at the pavement. Palace repeats as many bays as it takes to reach the left edge, while
 * StaffBuilding has a fixed width and is centred on its position. Each paints its wall, then
 * windows, then the bands that tie the row together. The second ends with Arch, which covers the
 * middle windows, and Chariot, which stands on the arch's top edge.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The two long houses that look at each other across the square.</summary>
public static class SquareFronts
{
    /// <summary>The winter palace, drawn leftward from <paramref name="at"/>: green and white, with somebody in stone on every second column.</summary>
    public static void Palace(this Stage stage, double at)
    {
        const double Bay = .094, High = .38;
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#7DB8A2"), Mix(Color("#2F5A5C"), inks.Far, .2 + .15 * inks.Deep));
        var (white, shade) = (inks.ByLight(Color("#F3EAD4"), Mix(Color("#8E9A98"), inks.Back, .15 + .3 * inks.Deep)), Mix(wall, inks.Ink, .3));
        var statue = Mix(inks.ByLight(inks.Ink, inks.Far), inks.Back, .45);
        // Rounded up so that the wall runs past the left edge instead of stopping short. If Across
        // gave 728 and Ground were 600, 728 / 56.4 = 12.9 would make 13 bays.
        var bays = (int)Math.Ceiling(stage.Across(at + .02) / (stage.Ground * Bay));
        stage.Stand(at, 1, c =>
        {
            // Moves the origin to the far left end, so bays count rightward and the last one
            // finishes at the given position.
            c.Translate((float)(-bays * Bay), 0);
            c.Rectangle(0, -High, bays * Bay, High, wall);
            for (var i = 0; i < bays; i++)
            {
                // Counted from the right, the fixed end. Statues and lit windows therefore keep
                // their places when a wider stage adds bays on the left.
                var (x, fromEnd) = (i * Bay, bays - i);
                c.Rectangle(x + .024, -.125, .05, .1, white);
                // Pane tints by bay and storey in five steps from 0 to .2: bay 5 on storey 1 gives
                // 38 % 5 = 3, so .15. At night bays 5 and 6 of that storey take the lamp colour
                // instead.
                c.Arch(x + .03, -.025, .038, .085, Pane(fromEnd, 0));
                c.Arch(x + .024, -.165, .05, .115, white);
                c.Arch(x + .03, -.17, .038, .1, Pane(fromEnd, 1));
                c.Rectangle(x + .026, -.345, .046, .045, white);
                c.Rectangle(x + .031, -.341, .036, .036, Pane(fromEnd, 2));
                foreach (var (low, high) in (ReadOnlySpan<(double, double)>)[(.01, .135), (.15, .35)]) c.Rectangle(x - .009, -high, .018, high - low, white);
                c.Rectangle(x + .005, -.35, .005, .2, shade);
                if (fromEnd % 2 == 1) Statue(c, x + .002, -High - .03, statue);
            }
            // The bands wait until the loop is done because they cross the columns.
            c.Rectangle(0, -.15, bays * Bay + .01, .016, white);
            c.Rectangle(-.01, -High, bays * Bay + .025, .028, white);
            c.Rectangle(0, -High - .03, bays * Bay + .01, .008, white);
            // The step is a fifth of a bay, so five balusters stand over each one.
            for (var x = .0; x < bays * Bay; x += .0188) c.Rectangle(x, -High - .03, .007, .03, white);
            c.Rectangle(0, -.018, bays * Bay, .018, shade);
        });

        // At night one attendant is still on the rounds.
        SKColor Pane(int bay, int floor) => !inks.IsDay && floor == 1 && bay is 5 or 6 ? inks.Lamp : Mix(inks.Pane, inks.SkyMiddle, (bay * 7 + floor * 3) % 5 * .05);
    }

    static void Statue(SKCanvas c, double x, double foot, SKColor stone)
    {
        // The steps across, .003 + .016 + .003, add up to .022, which centres the figure on x.
        // With its head it stands about .065 high.
        c.Shape($"M{x - .011},{foot}l.003,-.045q.008,-.01 .016,0l.003,.045z", stone);
        c.Oval(x, foot - .057, .006, .008, stone);
    }

    /// <summary>The general staff, with a way through its middle and a chariot on top that nobody has ever seen move.</summary>
    public static void StaffBuilding(this Stage stage, double at)
    {
        const double High = .42, Bay = .105, Half = 1.5;
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#EBC98A"), Mix(inks.Walls[0], inks.Far, .25));
        var (trim, shade) = (Mix(wall, inks.Shine, inks.ByLight(.7, .2)), Mix(wall, inks.Ink, .32));
        var bronze = inks.ByLight(Color("#2F5F5A"), Mix(Color("#3F7470"), inks.Far, .2));
        // A fixed seed lights the same windows at every drawing. Adding or reordering windows in
        // the loop shifts the numbers that the later ones receive.
        var random = new Random(183);
        stage.Stand(at, 1, c =>
        {
            c.Shape($"M{-Half - .02},{-High}l.05,-.05H{Half}v.05z", Mix(inks.Ink, inks.Back, .4));
            c.Rectangle(-Half, -High, Half * 2, High, wall);
            for (var x = -Half + .035; x < Half; x += Bay)
            {
                foreach (var (foot, tall) in (ReadOnlySpan<(double, double)>)[(.035, .085), (.17, .1), (.31, .06)])
                {
                    // With Lit at 1 about a third of the windows glow; at 0 none do, since the
                    // draw is never below zero.
                    var lit = random.NextDouble() < inks.Lit * .35;
                    // Shows .006 of trim on each side of the pane, so it has to be painted before
                    // it.
                    c.Rectangle(x - .006, -foot - tall - .006, .052, tall + .012, trim);
                    c.Rectangle(x, -foot - tall, .04, tall, lit ? Mix(inks.Lamp, inks.Shine, .2) : inks.Pane);
                    c.Rectangle(x + .0175, -foot - tall, .005, tall, trim);
                }
            }
            c.Rectangle(-Half, -.15, Half * 2, .014, trim);
            c.Rectangle(-Half - .02, -High, Half * 2 + .04, .025, trim);
            c.Rectangle(-Half, -.018, Half * 2, .018, shade);
            // Must follow the windows: its wall hides those between -.36 and .36, though they have
            // already used their random numbers.
            Arch(c, inks, wall, trim, shade);
            Chariot(c, bronze);
        });
    }

    static void Arch(SKCanvas c, Inks inks, SKColor wall, SKColor trim, SKColor shade)
    {
        c.Rectangle(-.36, -.6, .72, .6, wall);
        c.Rectangle(-.39, -.62, .78, .035, trim);
        c.Rectangle(-.3, -.68, .6, .06, wall);
        c.Rectangle(-.32, -.69, .64, .018, trim);
        foreach (var x in (double[])[-.335, -.265, .235, .305])
        {
            c.Rectangle(x, -.54, .032, .5, trim);
            c.Rectangle(x + .022, -.54, .01, .5, shade);
        }
        // Four arches, each narrower and lower than the last and centred on 0, step inward like a
        // deep passage. The innermost has the colour of the horizon and reads as the way through.
        c.Arch(-.215, 0, .43, .53, trim);
        c.Arch(-.19, 0, .38, .505, shade);
        c.Arch(-.15, 0, .3, .445, Mix(shade, inks.Ink, .3));
        c.Arch(-.12, 0, .24, .39, Mix(inks.Horizon, inks.Far, .25));
        c.Shape($"M-.12,0V-.13H-.06V-.16L-.03,-.19L0,-.16V-.11H.05V-.14H.12V0z", Mix(inks.Far, inks.Back, .4));
    }

    static void Chariot(SKCanvas canvas, SKColor bronze)
    {
        foreach (var (x, side) in (ReadOnlySpan<(double, int)>)[(.1, 1), (.2, 1), (-.1, -1), (-.2, -1)])
        {
            canvas.Save();
            canvas.Translate((float)x, -.69f);
            // A negative side mirrors the horse, so the two on the left face the other way.
            // Translating first keeps x in the building's units, and Save and Restore stop one
            // horse's scale from reaching the next.
            canvas.Scale(.17f * side, .17f);
            canvas.Horse(bronze);
            canvas.Restore();
        }
        // The foot at -.69 is the top of the arch's upper band; if that height changes, this and
        // the horses' must follow.
        canvas.At(0, -.69, .28, c =>
        {
            c.Shape($"M-.2,0L-.26,-.36H.26L.2,0z", bronze);
            c.Shape($"M-.12,-.3C-.1,-.5 -.08,-.7 0,-.72C.08,-.7 .1,-.5 .12,-.3z", bronze);
            c.Oval(0, -.79, .055, .07, bronze);
            // Multiplying each x by side makes the second wing a mirror image of the first.
            foreach (var side in (int[])[-1, 1]) c.Shape($"M{side * .04},-.68C{side * .2},-.98 {side * .36},-.98 {side * .42},-.9C{side * .38},-.66 {side * .24},-.5 {side * .08},-.46z", bronze);
            c.Line(.2, -.3, .2, -1.06, bronze, .025);
        });
    }
}
