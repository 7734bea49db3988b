/*
 * Puts a player and his double bass next to each other, each with a chair. Jellow draws the bass
 * in its chair first, then the player's chair, and then picks one of two poses by how dark it is.
 * The bass is the same in both. Figures are measured in units of their own height but placed by
 * shares of the stage's width, so the two positions the caller gives decide whether the bow meets
 * the strings.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Jellow and his double bass. It has a chair of its own and does not get up to be played.</summary>
public static class DoubleBass
{
    static readonly SKColor Oilskin = Color("#F2C230"), String = Color("#FBF3E0");

    public static void Jellow(this Stage stage, double at, double chair)
    {
        stage.Stand(chair, 1, c =>
        {
            var ink = stage.Inks.Ink;
            foreach (var x in (double[])[-.2, .175]) c.Rectangle(x, -.52, .025, .52, ink);
            c.Rectangle(-.2, -.46, .4, .05, ink);
            // The bass goes between the back of the chair and the front rail, which is painted
            // last, across its foot. At .75 its 1.045 units reach from .2 up to about .98, still
            // within the one unit of this drawing.
            c.At(0, -.2, .75, bass => Instrument(bass, stage.Inks));
            c.Rectangle(-.23, -.21, .46, .035, ink);
        });
        stage.Chair(at, .34);
        // At exactly .4 he already plays. The playing figure stands a little to the right of the
        // chair, by .024 of the stage's width.
        if (stage.Inks.Dark < .4) Waiting(stage, at);
        else Playing(stage, at + .024);
    }

    static void Waiting(Stage stage, double at) => stage.Sitting(at, .42, .17, details: c =>
    {
        var coat = stage.Inks.Indoors(Oilskin);
        var fold = Mix(coat, stage.Inks.Ink, .3);
        c.Shape($"M-.19,.16C-.22,-.3 -.16,-.58 .02,-.6C.18,-.58 .18,-.34 .15,-.2H.4Q.46,-.18 .46,-.02H.14L.1,.16z", coat);
        c.Shape($"M-.14,-.5C-.2,-.66 -.06,-.7 .02,-.62L.12,-.56Q0,-.46 -.14,-.5z", fold);
        c.Outline($"M.02,-.44L.08,-.22L.3,-.3", fold, .1);
        c.Oval(.34, -.31, .05, .05, stage.Inks.Ink);
    });

    static void Playing(Stage stage, double at) => stage.Person(at, .67, details: c =>
    {
        var ink = stage.Inks.Ink;
        var coat = stage.Inks.Indoors(Oilskin);
        var fold = Mix(coat, ink, .3);
        c.Shape($"M-.1,-.74Q.01,-.82 .11,-.74L.17,-.2H-.16z", coat);
        c.Shape($"M-.1,-.74C-.12,-.84 -.04,-.86 0,-.79L.1,-.75Q0,-.68 -.1,-.74z", fold);
        c.Outline($"M.08,-.71L.2,-.74L.32,-.9", coat, .07);
        c.Oval(.34, -.92, .03, .03, ink);
        // The bow ends .56 units out, which for a figure of .67 is about .38 of the ground height.
        // Whoever moves the bass has to check this reach.
        c.Line(.12, -.46, .56, -.54, String, .015);
        c.Outline($"M-.04,-.69L-.01,-.52L.12,-.48", fold, .07);
        c.Oval(.14, -.475, .03, .03, ink);
    });

    static void Instrument(SKCanvas c, Inks inks)
    {
        var (wood, ink) = (inks.Indoors(Color("#C0662E")), inks.Ink);
        FormattableString body = $"M0,-.68C-.05,-.63 -.19,-.62 -.19,-.5C-.19,-.43 -.14,-.42 -.14,-.36C-.14,-.29 -.25,-.29 -.25,-.16C-.25,-.05 -.13,0 0,0C.13,0 .25,-.05 .25,-.16C.25,-.29 .14,-.29 .14,-.36C.14,-.42 .19,-.43 .19,-.5C.19,-.62 .05,-.63 0,-.68z";
        // The edge runs under the wood on the same path, so of its .03 just the outer half, .015,
        // stays visible.
        c.Outline(body, Mix(wood, ink, .55), .03);
        c.Shape(body, wood);
        c.Outline($"M-.155,-.5C-.155,-.56 -.1,-.585 -.06,-.6M-.215,-.15C-.215,-.22 -.18,-.25 -.14,-.27", Mix(wood, inks.Shine, .5), .018);
        // Multiplying x by side mirrors the right half to the left: one sound hole and two pegs
        // for each.
        foreach (var side in (int[])[-1, 1])
        {
            c.Outline($"M{side * .07},-.37C{side * .13},-.37 {side * .06},-.24 {side * .12},-.22", ink, .014);
            for (var peg = 0; peg < 2; peg++) c.Line(0, -.99 + peg * .04, side * .055, -.995 + peg * .04, ink, .016);
        }
        c.Shape($"M-.022,-1.01H.022L.035,-.42H-.035z", ink);
        c.Shape($"M-.04,-.2H.04L.025,-.03H-.025z", ink);
        c.Rectangle(-.07, -.275, .14, .022, String);
        // Three strings fan out from .012 apart at the top to .025 at the bottom. They come late
        // because they cross the neck and the light bar.
        for (var i = -1; i <= 1; i++) c.Line(i * .012, -.96, i * .025, -.14, String.Alpha(.7), .004);
        c.Oval(0, -1.015, .035, .03, wood);
    }
}
