/*
 * Paints a banqueting hall that runs away from the viewer to a stage in the middle. Scenery draws
 * one wall and one table for each side through Recede, with the same painter left and right, so a
 * change to Wall or LongTable shows on both. The podium comes between walls and tables, and
 * chandeliers and waiters go over everything. Depth among those is made by size: what is closer to
 * the middle is smaller.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The banquet house: tables without an end, chandeliers without a gap, and a singer who knows the first verse.</summary>
public static class Banquet
{
    public static void Scenery(Stage stage)
    {
        const double Middle = .5;
        var inks = stage.Inks;
        var paint = Color("#2C6B4C");
        stage.BackWall(paint);
        stage.Recede(left: true, Middle, 1, c => Wall(c, inks, paint));
        stage.Recede(left: false, Middle, 1, c => Wall(c, inks, paint));
        Podium(stage, Middle);
        stage.Recede(left: true, Middle, .34, c => LongTable(c, inks));
        stage.Recede(left: false, Middle, .34, c => LongTable(c, inks));
        foreach (var (x, size) in (ReadOnlySpan<(double, double)>)[(.42, .42), (.335, .62), (.20, 1)])
        {
            // A smaller chandelier hangs higher, at 1 - .27 * size: .73 for the full size, about
            // .89 for the smallest. Going from small to large lets the near ones cover the far.
            stage.Chandelier(x, 1 - .27 * size, size);
            stage.Chandelier(1 - x, 1 - .27 * size, size);
        }
        Waiter(stage, .275, .56);
        Waiter(stage, .39, .38);
        Waiter(stage, .665, .46, mirrored: true);
        Waiter(stage, .80, .62, mirrored: true);
    }

    /// <summary>
    /// Here x runs along the depth of the hall and y up the wall, in flat measures; Recede does the
    /// perspective.
    /// </summary>
    static void Wall(SKCanvas c, Inks inks, SKColor paint)
    {
        const double Depth = 8;
        var wall = inks.Indoors(paint);
        c.Rectangle(-1, -1.9, Depth + 1, 1.9, wall);
        for (var x = .1; x < Depth; x += 1.5)
        {
            c.Arch(x, 0, .9, .98, inks.Indoors(Inks.Ochre), head: .26);
            // The inner arch is .08 narrower on each side and .07 lower, and what remains of the
            // outer one is the gilt frame.
            c.Arch(x + .08, 0, .74, .91, Mix(wall, inks.Shine, .3), head: .21);
        }
    }

    static void LongTable(SKCanvas c, Inks inks)
    {
        const double Depth = 7.4;
        var linen = inks.Indoors(Inks.Paper);
        var gilt = inks.Indoors(Inks.Ochre);
        c.Rectangle(-1, -1, Depth + 1, 1, linen);
        c.Rectangle(-1, -1, Depth + 1, .05, Mix(linen, inks.Shine, .5));
        // One place setting for each .7 of table: napkin, two glasses, a fold in the cloth and a
        // chair. The chair comes last because it stands before the linen.
        for (var x = -.3; x < Depth; x += .7)
        {
            c.Shape($"M{x},-1l.08,-.3l.08,.3z", linen);
            foreach (var glass in (double[])[.26, .4])
            {
                c.Rectangle(x + glass, -1.16, .015, .16, inks.Shine);
                c.Shape($"M{x + glass - .04},-1.36h.095l-.015,.17l-.03,.04l-.03,-.04z", inks.Shine);
            }
            c.Rectangle(x + .6, -.95, .015, .95, Mix(linen, inks.Ink, .25));
            c.Frame(x + .1, -.88, .34, .46, .08, gilt, .045);
            c.Rectangle(x + .08, -.44, .38, .07, gilt);
            foreach (var leg in (double[])[.09, .41]) c.Rectangle(x + leg, -.4, .035, .4, gilt);
        }
    }

    // The musicians' gallery, and under it the singer.
    static void Podium(Stage stage, double at)
    {
        var inks = stage.Inks;
        var (wall, gilt) = (inks.Indoors(Color("#3C8060")), inks.Indoors(Inks.Ochre));
        stage.Stand(at, .70, c =>
        {
            c.Rectangle(-1.71, -1, 3.42, 1, wall);
            c.Rectangle(-1.71, -1.03, 3.42, .05, gilt);
            c.Rectangle(-1.71, -.98, 3.42, .24, Mix(wall, inks.Ink, .4));
            // The balusters run from -.86 to -.74, and the two rails drawn after them cover both
            // ends.
            for (var x = -1.68; x < 1.7; x += .07) c.Rectangle(x, -.86, .02, .12, gilt);
            c.Rectangle(-1.71, -.88, 3.42, .03, gilt);
            c.Rectangle(-1.71, -.75, 3.42, .05, gilt);
            c.Arch(-.62, 0, 1.24, .66, gilt, head: .32);
            c.Arch(-.56, 0, 1.12, .6, Mix(inks.Lamp, inks.Shine, .4), head: .26);
            // Nine rays fan out from the floor of the alcove. The middle one ends at -.58 and the
            // outer ones at about .53 to the side, so they stay inside an arch .6 high and .56 to
            // either side.
            for (var i = -4; i <= 4; i++) c.Line(0, -.06, Math.Sin(i * .33) * .55, -.1 - Math.Cos(i * .33) * .48, gilt.Alpha(.5), .014);
            c.Rectangle(-.74, -.1, 1.48, .1, inks.Indoors(Color("#7A5238")));
            c.Glow(0, -.3, 1.3, .9, inks.Lamp, .45);
        });
        // The lift comes from the boards above: .1 of a podium .70 high is .07. The microphone
        // shares it and must move with the singer.
        stage.Person(at - .008, .36, above: .07);
        stage.Stand(at + .012, .36, c =>
        {
            c.Rectangle(-.012, -.72, .024, .72, inks.Ink);
            c.Rectangle(-.08, -.03, .16, .03, inks.Ink);
            c.Line(0, -.72, -.05, -.8, inks.Ink, .03);
            c.Oval(-.055, -.81, .035, .035, inks.Ink);
            c.Outline($"M-.1,-.66L-.02,-.56L.02,-.66", inks.Ink, .05);
        }, above: .07);
    }

    static void Waiter(Stage stage, double at, double tall, bool mirrored = false)
    {
        var inks = stage.Inks;
        stage.Person(at, tall, mirrored, details: c =>
        {
            c.Outline($"M.06,-.7L.2,-.62L.22,-.9", inks.Ink, .05);
            // The tray runs from .04 to .40, over the hand at .22, and the glasses, .1 high, end
            // at its upper edge of -.94.
            c.Rectangle(.04, -.94, .36, .025, inks.Shine);
            foreach (var x in (double[])[.1, .2, .3]) c.Rectangle(x, -1.04, .045, .1, inks.Shine.Alpha(.8));
            c.Shape($"M-.02,-.77h.07l-.035,.2z", Inks.Paper);
            c.Shape($"M-.11,-.4h.2l.03,.16h-.24z", Inks.Paper);
        });
    }
}
