/*
 * Paints the pub room in layers: walls, shelf, hatch and coats, then the ceiling beams and the
 * lamps hanging before them, then the guests. Standing guests come before the counter and the
 * tables, which hide their legs, and the trolley comes last of all. The positions .285, .43, .565
 * and .845 serve both lamps and tables, so a table that moves needs its lamp moved too. BeerTable
 * is shared by the three ordinary tables and by Friends.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The pub room: a low ceiling, the whole market at its tables, and a porter's trolley that has to wait.</summary>
public static class Pub
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#D07A3C"));
        stage.Glow(.5, .4, 2.6, inks.Lamp, .3);
        stage.Panelling(.30, Color("#7A4428"), 22);
        stage.Shelf(.02, .155, .34, .70, 2, Color("#6A3C24"), 101, Wares.Bottle, light: .6);
        Hatch(stage, .645);
        stage.CoatHooks(.185, .70, 5, seed: 3);
        stage.CoatHooks(.335, .70, 4, seed: 1);
        stage.CoatHooks(.475, .70, 5, seed: 2);
        stage.CoatHooks(.765, .70, 6, seed: 4);
        Beams(stage);
        stage.HangingLamps(.58, Color("#8A4A28"), .135, .285, .43, .565, .845);

        foreach (var (at, tall) in (ReadOnlySpan<(double, double)>)[(.198, .55), (.278, .53), (.422, .55), (.444, .51), (.572, .54), (.688, .54), (.715, .58)])
        {
            // The third decimal decides which way a guest faces: .198 gives 198, even, so
            // mirrored, and .715 gives 715, odd, so not. Moving someone by .001 turns them round.
            stage.Person(at, tall, mirrored: (int)(at * 1000) % 2 == 0);
        }
        stage.Person(.075, .60);
        stage.Counter(0, .175, .25, Color("#7C4226"), Color("#E0A43C"));
        foreach (var at in (double[])[.285, .43, .565])
        {
            stage.FaceToFace(at, apart: .05);
            BeerTable(stage, at);
        }
        Friends(stage, .845);
        Trolley(stage, .955);
    }

    static void Beams(Stage stage)
    {
        const int Count = 13;
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#5A3220"));
        var (w, h) = (stage.Width, stage.Ground);
        stage.Block(0, 1, .79, 1, Mix(wood, inks.Ink, .5));
        for (var i = 0; i <= Count; i++)
        {
            // Without the cast the integer division would give 0 for all but the last beam.
            var foot = (double)i / Count;
            // Heads spread one and a half times as far from the middle as feet: foot 0 goes to
            // -.25, foot 1 to 1.25, and .5 stays. With heads of .038 against feet of .022, the
            // beams seem to come towards the viewer.
            var head = .5 + (foot - .5) * 1.5;
            stage.Canvas.Shape($"M{w * (foot - .011)},{h * .21}h{w * .022}L{w * (head + .019)},0h{-w * .038}z", wood);
            // A lit strip along the left edge. It shares that edge with the beam, since .019 -
            // .038 and -.010 - .009 both give -.019.
            stage.Canvas.Shape($"M{w * (foot - .011)},{h * .21}h{w * .005}L{w * (head - .010)},0h{-w * .009}z", Mix(wood, inks.Lamp, .3));
        }
        // The cross beam spans .755 to .80 and covers the feet of the others, which end at .79.
        stage.Block(0, 1, .755, .80, wood);
        stage.Block(0, 1, .755, .765, Mix(wood, inks.Lamp, .35));
    }

    // The kitchen behind it also cooks for the grand hall next door.
    static void Hatch(Stage stage, double at) => stage.Stand(at, .32, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.72, -1, 1.44, 1.02, inks.Indoors(Color("#6A3C24")));
        c.Rectangle(-.62, -.92, 1.24, .86, Mix(inks.Lamp, inks.Shine, .55));
        c.Bust(.1, -.06, .48, inks.Ink);
        c.Shape($"M-.02,-.52v-.1C-.1,-.8 .3,-.8 .22,-.62v.1z", Inks.Paper);
        foreach (var x in (double[])[-.5, -.34]) c.Line(x, -.92, x, -.64, inks.Ink, .03);
        foreach (var x in (double[])[-.5, -.34]) c.Oval(x, -.6, .07, .07, inks.Ink);
        // The sill starts at -.06, where the cook's bust ends, and closes the hatch below it.
        c.Rectangle(-.78, -.06, 1.56, .08, Inks.Ochre);
    }, above: .38);

    // White shirts, still with the folds of the packet. One is large, the other is not; the third seat is free.
    static void Friends(Stage stage, double at)
    {
        stage.Chair(at - .098, .32, mirrored: true);
        foreach (var (x, tall, mirrored) in (ReadOnlySpan<(double, double, bool)>)[(at - .052, .42, false), (at + .052, .33, true)])
        {
            // The chair goes under its guest, and the table after both, so it covers their knees.
            // The shirt is drawn in the guest's own units and grows with him.
            stage.Chair(x, .32, mirrored);
            stage.Sitting(x, tall, .16, mirrored, details: c =>
            {
                c.Shape($"M-.16,.0C-.2,-.3 -.14,-.56 .02,-.58C.16,-.56 .16,-.3 .14,-.12z", Inks.Paper);
                c.Line(-.17, -.3, .15, -.3, stage.Inks.Ink.Alpha(.35), .012);
                c.Line(-.01, -.57, -.01, -.02, stage.Inks.Ink.Alpha(.35), .012);
                c.Outline($"M.03,-.46L.16,-.24L.32,-.3", Inks.Paper, .09);
            });
        }
        BeerTable(stage, at);
    }

    static void BeerTable(Stage stage, double at) => stage.Table(at, .28, 1.4, Color("#C98A4A"), c =>
    {
        foreach (var x in (double[])[-.34, .2])
        {
            c.RoundRectangle(x, -1.26, .15, .26, .03, Color("#F0B24A"));
            // The foam is .02 wider than the glass on each side and reaches .04 down into it, so
            // no seam shows. The glass itself stands on the table's top at -1.
            c.RoundRectangle(x - .02, -1.3, .19, .08, .04, Inks.Paper);
            c.Outline($"M{x + .15},-1.2h.07v.12h-.07", stage.Inks.Shine, .03);
        }
    });

    static void Trolley(Stage stage, double at) => stage.Stand(at, .70, c =>
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(Color("#4F9AA8"));
        // Must come before the first stroke, as it turns only what follows. The whole trolley,
        // boxes included, leans 6 degrees to the right about its foot.
        c.RotateDegrees(6);
        c.Outline($"M-.13,-.1V-.94q0,-.08 .08,-.08h.1q.08,0 .08,.08V-.1", steel, .045);
        for (var y = -.86; y < -.1; y += .18) c.Line(-.13, y, .13, y, steel, .03);
        c.Rectangle(-.34, -.08, .46, .045, steel);
        // y is the top of a box. The lower one ends at -.30 + .22 = -.08, on the plate, and the
        // upper one at -.31, just above the lower.
        foreach (var (y, high, color) in (ReadOnlySpan<(double, double, string)>)[(-.30, .22, "#C29A66"), (-.50, .19, "#A97C4E")])
        {
            c.Rectangle(-.33, y, .30, high, inks.Indoors(Color(color)));
            c.Rectangle(-.33, y + high * .4, .30, .025, inks.Ink.Alpha(.5));
        }
        c.Oval(.14, -.09, .1, .1, inks.Ink);
        c.Oval(.14, -.09, .035, .035, steel);
    });
}
