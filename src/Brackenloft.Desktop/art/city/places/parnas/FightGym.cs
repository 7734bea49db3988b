/*
 * Paints a boxing hangar from back to front: wall, windows and roof, then posters and door, then
 * bags, ring, people and kettle, and the lamps last. Scenery is the way in and keeps that order,
 * since what is painted later covers what was there before. Places are shares of the stage's width
 * and heights are shares of its ground height, while a part drawn through Stand counts in units of
 * its own size. Beam ties the bags to the roof, and Mat ties the two fighters to the floor of the
 * ring.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Hangar number 9: heavy bags, a low rope, and a kettle that has never been off.</summary>
public static class FightGym
{
    const double Beam = .90, Mat = .07;
    static readonly SKColor Sheet = Color("#9FB0AC"), RingCloth = Color("#2F7F88"), Tape = Color("#F4EEDC");

    public static void Scenery(Stage stage)
    {
        Hangar(stage);
        Posters(stage, .706);
        Door(stage, .935);
        // The fourth bag is the one that swings, because it hangs at .2225, right beside the
        // kicker at .288.
        for (var i = 0; i < 4; i++) Bag(stage, .035 + i * .0625, i, i == 3 ? -11 : 0);
        stage.Kicking(.288, .56, Color("#D08A3C"), mirrored: true);
        Ring(stage, .385, .635);
        Emil(stage, .664);
        Kettle(stage, .846);
        stage.HangingLamps(.80, Color("#3E5C5A"), .43, .59, .743);
    }

    /// <summary>Corrugated sheet, and under the roof a strip of windows that is seen from far away.</summary>
    static void Hangar(Stage stage)
    {
        var inks = stage.Inks;
        var steel = Mix(inks.Indoors(Sheet), inks.Ink, .6);
        stage.BackWall(Sheet);
        // A rib is a dark strip of .0045 with a light one of .0015 to its right, and the next
        // begins .0125 further on. The pair makes a flat wall look bent.
        for (var x = .0; x < 1; x += .0125)
        {
            stage.Block(x, x + .0045, 0, 1, inks.Ink.Alpha(.12));
            stage.Block(x + .0045, x + .006, 0, 1, inks.Shine.Alpha(.14));
        }
        // Five windows of .15 with gaps of .05 run from .025 to .975. They share one sky, seed
        // 481, but the disc is at .3 in the fourth alone; the others ask for 4, far outside a view
        // that runs from 0 to 1.
        for (var i = 0; i < 5; i++)
        {
            stage.Window(.025 + i * .2, .175 + i * .2, .66, .84, Color("#5E7270"), view => view.Heaven(481, disc: i == 3 ? .3 : 4), panes: 5);
        }
        stage.Block(0, 1, Beam, Beam + .025, steel);
        stage.Block(0, 1, .98, 1, steel);
        for (var x = 0.0; x < 1; x += .04)
        {
            // This goes straight to the canvas, so shares have to pass through Across and Up, and
            // the thickness through Ground. One tooth takes .04 of the width, up from the beam to
            // the roof and down again.
            stage.Canvas.Outline($"M{stage.Across(x)},{stage.Up(Beam)}L{stage.Across(x + .02)},{stage.Up(1)}L{stage.Across(x + .04)},{stage.Up(Beam)}", steel, stage.Ground * .014);
        }
    }

    /// <summary>
    /// The origin is at the beam and y runs down from it, so a bag that ends at .76 hangs .14 above
    /// the floor. The kind picks the hide and has to be 0 to 3; odd kinds wear their tape .06
    /// lower.
    /// </summary>
    static void Bag(Stage stage, double at, int kind, double swing) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        SKColor[] hides = [Color("#8A5236"), Color("#2F4A5E"), Color("#B8924E"), Color("#6E4638")];
        var hide = inks.Indoors(hides[kind]);
        // The turn is about the hook. A swing of -11 turns the canvas 11 degrees clockwise, which
        // carries the lower end left by .76 * sin 11°, about .145, away from the kicker.
        c.RotateDegrees((float)-swing);
        for (var y = .01; y < .13; y += .024) c.Oval(0, y, .007, .013, inks.Ink);
        foreach (var side in (int[])[-1, 1]) c.Line(0, .13, side * .085, .21, inks.Ink, .012);
        c.RoundRectangle(-.1, .2, .2, .56, .035, hide);
        c.RoundRectangle(.03, .2, .07, .56, .03, Mix(hide, inks.Ink, .3));
        c.Rectangle(-.1, .24, .2, .02, Mix(hide, inks.Ink, .45));
        c.Rectangle(-.1, .42 + kind % 2 * .06, .2, .07, inks.Indoors(Tape));
        c.Line(-.1, .45 + kind % 2 * .06, .1, .46 + kind % 2 * .06, Mix(Tape, inks.Ink, .35), .008);
    }, above: Beam);

    /// <summary>The rope is low, so that nobody can say it was holding them.</summary>
    static void Ring(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var cloth = inks.Indoors(RingCloth);
        // The far rope comes before the mat and the fighters, the near one after them. That is
        // what puts the two inside the ring.
        Rope(.018, .30, .35);
        stage.Block(from, to, 0, Mat, Mix(cloth, inks.Ink, .3));
        stage.Block(from, to, Mat - .02, Mat + .012, Mix(cloth, inks.Shine, .2));
        stage.OnGuard(.462, .60, Color("#E4E0D0"), Mat);
        stage.OnGuard(.558, .60, Color("#D08A3C"), Mat, mirrored: true);
        Rope(0, .24, 0);

        void Rope(double inset, double high, double shade)
        {
            var (left, right, y) = (stage.Across(from + inset), stage.Across(to - inset), stage.Up(high - .03));
            // The control point lies .05 below the ends, and such a curve passes at half that
            // depth, so the rope sags by .025. The near rope, with posts of .24, hangs at .21
            // beside them and at .185 in the middle.
            stage.Canvas.Outline($"M{left},{y}Q{(left + right) / 2},{y + stage.Ground * .05} {right},{y}", Mix(inks.Indoors(Tape), inks.Ink, shade), stage.Ground * .022);
            foreach (var x in (double[])[left, right]) stage.Canvas.RoundRectangle(x - stage.Ground * .025, stage.Up(high), stage.Ground * .05, stage.Ground * high, stage.Ground * .012, Mix(inks.Ink, cloth, shade));
        }
    }

    /// <summary>The smallest person in the hangar. Nobody has ever said so twice.</summary>
    static void Emil(Stage stage, double at) => stage.Person(at, .47, mirrored: true, details: c =>
    {
        var ink = stage.Inks.Ink;
        // The turn mirrors the arm. On the left it starts at -.1, puts the elbow out at -.23 and
        // brings the hand back to -.13, on the hip.
        foreach (var (x, turn) in (ReadOnlySpan<(double, int)>)[(-.1, -1), (.11, 1)])
        {
            c.Outline($"M{x},-.7L{x + turn * .13},-.56L{x + turn * .03},-.44", ink, .06);
            c.Line(x + turn * .1, -.53, x + turn * .045, -.46, Tape, .07);
        }
        c.Line(.06, -.745, -.04, -.745, stage.Inks.Indoors(RingCloth), .04);
    });

    static void Kettle(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        for (var i = 0; i < 3; i++)
        {
            c.RoundRectangle(-.19 + i % 2 * .02, -.1 * (i + 1), .36, .095, .04, inks.Ink);
            for (var x = -.15; x < .15; x += .05) c.Rectangle(x + i % 2 * .02, -.1 * (i + 1) + .03, .025, .035, Mix(inks.Ink, inks.Shine, .25));
        }
        var tin = inks.Indoors(Color("#DDE4DC"));
        c.Shape($"M-.1,-.3L-.085,-.44Q0,-.5 .085,-.44L.1,-.3z", tin);
        c.Shape($"M-.09,-.36L-.17,-.45L-.14,-.46L-.085,-.41z", tin);
        c.Outline($"M-.06,-.45C-.08,-.57 .08,-.57 .06,-.45", inks.Ink, .02);
        c.Oval(0, -.475, .016, .014, inks.Ink);
        // From here on the canvas is moved to the spout and shrunk to .4, so the steam has to stay
        // last. Anything drawn after it would be moved and shrunk as well.
        c.Translate(-.17f, -.47f);
        c.Scale(.4f);
        Steam.Cloud(c, Tape, 7, .75);
    });

    /// <summary>Evenings of which only the posters are left. Tape holds them, and tape is what there is.</summary>
    static void Posters(Stage stage, double at)
    {
        SKColor[] papers = [Color("#E0A43C"), Color("#D8CDB0"), Color("#7FA8A0")];
        for (var i = 0; i < 3; i++)
        {
            // The lambda reads i, which a for loop shares between its rounds, so it counts on
            // Stand running it at once. Later i would be 3, and there is no fourth paper. The
            // sheet reaches from -.5 to .5, so .47 is the height of its middle, and it tilts about
            // that point by -4, 0 or 4 degrees.
            stage.Stand(at + i * .037, .27, c =>
            {
                var inks = stage.Inks;
                c.RotateDegrees(i * 4 - 4);
                c.Rectangle(-.34, -.5, .68, 1, inks.Indoors(papers[i]));
                c.Bust(0, .22, .46, inks.Ink);
                c.Rectangle(-.24, .3, .48, .06, inks.Ink);
                foreach (var x in (double[])[-.34, .34]) c.Line(x - .1, -.52, x + .1, -.46, Tape, .08);
            }, above: .47);
        }
    }

    /// <summary>
    /// The 9 has to agree with the number the industrial zone passes for the hangar with the
    /// painted door.
    /// </summary>
    static void Door(Stage stage, double at) => stage.Stand(at, .62, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.5, -1.05, 1, 1.05, Mix(inks.Indoors(Sheet), inks.Ink, .6));
        c.Rectangle(-.44, -1, .88, 1, Inks.Red);
        foreach (var x in (double[])[-.22, 0, .22]) c.Rectangle(x - .005, -1, .01, 1, Mix(Inks.Red, inks.Ink, .35));
        c.Digit(9, 0, -.56, .52, Tape.Alpha(.8), .17);
        c.Rectangle(-.38, -.5, .05, .16, inks.Ink);
    });
}
