/*
 * Paints a cellar bar from back to front: wall, steps, window and boards, then the barman, his
 * counter and what stands on it, then the guests, their table and the player with the bass.
 * Scenery keeps that order and hands each part its place as a share of the stage. The window opens
 * on a small stage of its own, which Shoes fills with those who pass at street level. One drawing
 * of a mug serves the counter, the table and Fedya's hand.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Foam, half a cellar: one knows the passers-by from their shoes.</summary>
public static class FoamBar
{
    /// <summary>
    /// Taps and mugs stand at Bar, and the counter is asked for .035 below it, so the two have to
    /// move together. Pavement is the lower edge of the window, well above the heads of the seated
    /// guests, who are .38 high.
    /// </summary>
    const double Bar = .27, Pavement = .66;
    static readonly SKColor Wood = Color("#7A4C34"), Beer = Color("#D98E2E"), Foam = Color("#FBF3E0");

    public static void Scenery(Stage stage)
    {
        stage.BackWall(Color("#5F8E8C"));
        stage.Bricks(Color("#44706E"), Color("#7FA8A0"));
        Steps(stage, .135);
        stage.Window(.165, .532, Pavement, .93, Wood, Shoes, panes: 4);
        Blackboard(stage, .613);
        Cod(stage, .768);
        // Fedya comes before the counter, which then hides his lower half. Taps and mugs come
        // after it because they stand on top.
        Fedya(stage, .245);
        stage.Counter(.155, .50, Bar - .035, Wood, Color("#C98A4A"));
        stage.DeskLamp(.188, Bar + .03, .22, Color("#E0955A"));
        for (var i = 0; i < 4; i++) Tap(stage, .31 + i * .032);
        for (var i = 0; i < 3; i++) Mug(stage, .44 + i * .02, Bar, .1);
        stage.Sitting(.565, .38, .17);
        stage.Sitting(.735, .38, .17, mirrored: true);
        LongTable(stage, .55, .75);
        stage.HangingLamps(.80, Color("#E8C9A0"), .692, .852);
        stage.Jellow(.835, .92);
    }

    /// <summary>Six of them. Going up there are more.</summary>
    static void Steps(Stage stage, double to)
    {
        const int Count = 6;
        const double High = .072, Door = .058;
        var inks = stage.Inks;
        var stone = inks.Indoors(Color("#8A9A94"));
        stage.Block(0, Door, Count * High, .97, Mix(inks.Indoors(Wood), inks.Ink, .35));
        stage.Block(0, Door - .007, Count * High, .94, inks.Indoors(Wood));
        stage.Glass(.008, .043, Count * High + .22, .89, view => view.Heaven(seed: 491, disc: .3));
        stage.Block(.04, .046, Count * High + .13, Count * High + .16, Inks.Ochre);
        for (var i = 0; i < Count; i++)
        {
            // The lowest step reaches to the full width and the highest ends exactly at the door.
            // From .135 to .058 in five equal parts, each step is .0154 shorter than the one
            // below. Dividing by Count - 1 needs at least two steps.
            var right = to - i * (to - Door) / (Count - 1);
            stage.Block(0, right, i * High, (i + 1) * High, Mix(stone, inks.Ink, .3));
            stage.Block(0, right, (i + 1) * High - .016, (i + 1) * High, Mix(stone, inks.Shine, .25));
        }
    }

    /// <summary>Somebody in a hurry, somebody in a puddle, and somebody who is being taken home by a dog.</summary>
    static void Shoes(Stage view)
    {
        var inks = view.Inks;
        view.Fade(0, 1, 0, 1, Mix(inks.SkyMiddle, inks.Horizon, inks.Deep), Mix(inks.Horizon, inks.Shine, .3 * inks.Deep));
        view.Block(0, 1, 0, .12, inks.Street);
        Leg(.085, inks.Ink, Color("#8A5A3A"), lean: -.3);
        Leg(.15, inks.Ink, Color("#8A5A3A"), lean: .12);
        foreach (var at in (double[])[.36, .40]) view.Stand(at, 1, c =>
        {
            c.Rectangle(-.08, -1, .17, .5, inks.Outdoors(Color("#4A78A0")));
            c.Shape($"M-.11,-.55H.12L.1,-.17Q.28,-.14 .28,0H-.1z", Inks.Red);
        }, above: .05);
        view.Stand(.635, .62, c => Beasts.StandingWolf(c, inks.Outdoors(Color("#C9A06A")), inks.Outdoors(Color("#8A6238"))), above: .05);
        // The leash ends at 1.05, just above the top of the view, so the hand that holds it is out
        // of sight.
        view.Canvas.Outline($"M{view.Across(.675)},{view.Up(.5)}Q{view.Across(.74)},{view.Up(.6)} {view.Across(.80)},{view.Up(1.05)}", Inks.Copper, view.Ground * .03);
        Leg(.84, inks.Outdoors(Color("#6A5A78")), Color("#2A3440"), lean: -.1);
        Leg(.90, inks.Outdoors(Color("#6A5A78")), Color("#2A3440"), lean: .08);

        // The shoe gets its outdoor light in here, but the cloth is used as it comes, so the
        // caller has to light it first. The lean moves the upper end of the leg while the foot
        // stays in place.
        void Leg(double at, SKColor cloth, SKColor shoe, double lean) => view.Stand(at, 1, c =>
        {
            c.Shape($"M{lean - .13},-1L-.08,-.16H.1L{lean + .13},-1z", cloth);
            c.Shape($"M-.08,-.2H.1Q.3,-.12 .32,0H-.08z", inks.Outdoors(shoe));
        }, above: .05);
    }

    /// <summary>Four centimetres, and Fedya can say why.</summary>
    static void Blackboard(Stage stage, double at) => stage.Board(at, .68, .42, 1.2, stage.Inks.Indoors(Wood), stage.Inks.Indoors(Color("#26403E")), c =>
    {
        var chalk = Color("#E4E8DC");
        // The line across the glass at 0 is where the beer ends.
        c.Outline($"M-.4,-.14L-.34,.38H.04L.1,-.14M-.38,.0H.08", chalk, .03);
        c.Outline($"M-.4,-.14C-.46,-.3 -.32,-.34 -.26,-.27C-.2,-.38 -.06,-.36 -.04,-.27C.06,-.34 .16,-.24 .1,-.14", chalk, .03);
        // A measuring mark from 0, the level of the beer, up to -.3, beside the foam. The 4 that
        // follows belongs to it.
        c.Outline($"M.2,-.3H.32M.2,0H.32M.26,-.28V-.02", chalk, .02);
        c.Digit(4, .44, -.15, .2, chalk, .13);
    });

    /// <summary>From Fedya's first profession.</summary>
    static void Cod(Stage stage, double at) => stage.Board(at, .70, .25, 1.7, stage.Inks.Indoors(Wood), stage.Inks.Indoors(Foam), c =>
    {
        var skin = stage.Inks.Indoors(Color("#3F8A96"));
        c.Shape($"M-.66,.04C-.44,-.26 .1,-.26 .42,-.02L.68,-.2V.24L.42,.06C.1,.3 -.44,.3 -.66,.04z", skin);
        c.Shape($"M-.34,-.15L-.16,-.36L.04,-.17zM.08,-.16L.24,-.3L.32,-.06z", skin);
        c.Oval(-.46, -.02, .04, .04, stage.Inks.Ink);
        for (var i = 0; i < 5; i++) c.Line(-.24 + i * .12, -.1, -.18 + i * .12, .16, stage.Inks.Indoors(Foam), .025);
    });

    static void Fedya(Stage stage, double at) => stage.Person(at, .62, details: c =>
    {
        c.Shape($"M-.07,-.72L-.02,-.6H.06L.1,-.72L.13,-.2H-.12z", stage.Inks.Indoors(Color("#3F9AA6")));
        c.Outline($"M.08,-.7L.2,-.56L.3,-.7", stage.Inks.Ink, .05);
        // At a scale of .2 the mug's left side comes to .29, so it meets the hand, which ends at
        // .3.
        c.At(.35, -.62, .2, mug => Mug(mug));
    });

    static void Tap(Stage stage, double at) => stage.Stand(at, .24, c =>
    {
        var brass = stage.Inks.Indoors(Color("#E6AA3E"));
        c.Rectangle(-.07, -.62, .14, .62, brass);
        c.Rectangle(-.07, -.56, .3, .08, brass);
        c.RoundRectangle(-.07, -1.05, .14, .42, .05, stage.Inks.Ink);
    }, above: Bar);

    /// <summary>
    /// Passed by name, Mug here means the overload that takes a canvas, since that is the one Stand
    /// can call.
    /// </summary>
    static void Mug(Stage stage, double at, double above, double tall) => stage.Stand(at, tall, Mug, above);

    static void Mug(SKCanvas c)
    {
        // The handle is a whole frame from .2 to .5. The glass, painted next, ends at .3 and
        // covers its inner side.
        c.Frame(.2, -.66, .3, .44, .12, Foam.Alpha(.7), .08);
        c.RoundRectangle(-.3, -.9, .6, .9, .06, Beer);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.22, -.9), (0, -.98), (.22, -.9)]) c.Oval(x, y, .17, .15, Foam);
        // This band covers the lower halves of the three bubbles and joins them into one head of
        // foam.
        c.Rectangle(-.3, -.9, .6, .16, Foam);
    }

    static void LongTable(Stage stage, double from, double to)
    {
        // Both legs are .01 wide and stand .012 in from their end, which is why the right one
        // starts at to - .022. They run .01 into the table top, so no gap shows.
        foreach (var x in (double[])[from + .012, to - .022]) stage.Block(x, x + .01, 0, .28, stage.Inks.Ink);
        stage.Block(from, to, .27, .31, stage.Inks.Indoors(Color("#B0764A")));
        // The mugs have fixed places on the stage, not measured from the ends of the table, so
        // whoever moves the table moves them too.
        foreach (var x in (double[])[.60, .64, .70]) Mug(stage, x, .31, .11);
    }
}
