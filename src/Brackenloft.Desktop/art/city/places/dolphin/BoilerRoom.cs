/*
 * Paints a boiler room in layers: brickwork, pipes, tanks and gauges, then bench, cat and stoker,
 * and the boiler last. Scenery holds the whole layout, and its order decides what passes in front
 * of what. The helpers draw in local units, where one unit is the Stand's scale times Ground.
 * Pipes and fittings are matched by their numbers alone, so moving one means checking its
 * neighbours. Gauges and handwheels come from Plumbing, which gets a canvas already placed and
 * scaled.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The boiler room: the oldest member of staff has two eyes, a warm mouth, and is never asked how it feels.</summary>
public static class BoilerRoom
{
    static readonly SKColor Copper = Color("#C47A42"), Green = Color("#2F6A58"), Brass = Color("#D9A544");
    /// <summary>
    /// Used without Indoors, so the fire keeps its full colour while the metal around it is toned
    /// for the room.
    /// </summary>
    static readonly SKColor Ember = Color("#FF9A4A");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#8A4E38"));
        stage.Bricks(Color("#6E3A2C"), Color("#A2604A"));
        stage.Pipe(0, 1, .97, .075, Copper);
        stage.Pipe(0, 1, .86, .05, Brass);
        stage.Riser(.035, 0, .92, .07, Copper);
        Socks(stage, .075, .215);
        // A tank's stub ends at 1.4 times its height: .70 gives .98, at the copper pipe on .97,
        // and .60 gives .84, at the brass one on .86. A change of height breaks that joint.
        Tank(stage, .305, .70, .36);
        Tank(stage, .385, .60, .52);
        foreach (var (at, reading) in (ReadOnlySpan<(double, double)>)[(.465, .35), (.515, .7), (.565, .5)])
        {
            stage.Riser(at, .50, .82, .04, Brass);
            // The gauge sits at .66, halfway up its riser from .50 to .82, and is painted after it
            // so that the dial covers the tube.
            stage.Stand(at, .075, c => Plumbing.Gauge(c, inks, reading), above: .66);
        }
        // Painted after the three gauge risers, so it passes in front of their lower ends at .50.
        stage.Pipe(.41, 1, .525, .07, Copper, flanges: .5);
        stage.Stand(.64, .13, c => Plumbing.Handwheel(c, Inks.Red, inks.Ink), above: .70);
        stage.Riser(.64, .50, .58, .045, Copper);
        Workbench(stage, .535);
        Cat(stage, .722);
        Stoker(stage, .145);
        // This glow lies behind the boiler and lights the room around it, so it must come before
        // the boiler and share its position.
        stage.Glow(.845, .25, 1.7, Ember, .40 + .15 * inks.Dark);
        Boiler(stage, .845);
    }

    /// <summary>Nothing dries a sock like a hot pipe.</summary>
    static void Socks(Stage stage, double from, double to) => stage.Stand(from, .17, c =>
    {
        var inks = stage.Inks;
        SKColor[] wool = [Color("#6F9AA0"), Inks.Ochre, Color("#6F9AA0"), Inks.Paper];
        // Turns the span into the callback's units. The .17 has to equal the scale given to Stand,
        // or the row will be too long or too short.
        var length = stage.Across(to - from) / stage.Ground / .17;
        // A sock hangs every 1.1 units as long as .6 more still fits. On a stage six times as wide
        // as Ground the length is .14 * 6 / .17 = 4.9, which gives four socks; below .6 there are
        // none. The colours repeat after four.
        for (var i = 0; i * 1.1 + .6 < length; i++) c.Shape($"M{i * 1.1},-.34h.36v.86l.3,.2v.22h-.52l-.14,-.18z", inks.Indoors(wool[i % 4]));
    }, above: .80);

    static void Tank(Stage stage, double at, double tall, double reading) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var paint = inks.Indoors(Color("#5C8A94"));
        // Stub and feet come before the shell, which hides the ends that reach into it.
        c.Rectangle(-.03, -1.4, .06, .44, inks.Indoors(Copper));
        foreach (var x in (double[])[-.2, .14]) c.Rectangle(x, -.12, .06, .12, inks.Ink);
        c.RoundRectangle(-.28, -1, .56, .92, .16, paint);
        c.RoundRectangle(.08, -.97, .18, .86, .12, Mix(paint, inks.Ink, .25));
        c.RoundRectangle(-.22, -.88, .05, .68, .025, Mix(paint, inks.Shine, .5));
        foreach (var y in (double[])[-.78, -.3]) c.Rectangle(-.29, y, .58, .035, inks.Indoors(Brass));
        c.At(0, -.54, .12, dial => Plumbing.Gauge(dial, inks, reading));
    });

    /// <summary>He came to read the gauges and stayed because it is warm.</summary>
    static void Stoker(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Chair(at, .33);
        // Chair, man and table are painted in this order, so he sits on the one and behind the
        // other. All three positions derive from at and move together.
        stage.Sitting(at + .002, .36, .165, details: c =>
        {
            c.Shape($"M-.03,-.77Q.06,-.90 .18,-.79L.27,-.77z", inks.Indoors(Inks.Ochre));
            c.Outline($"M.06,-.46L.16,-.28L.34,-.36", inks.Ink, .08);
            c.Rectangle(.34, -.46, .13, .13, Inks.Paper);
            c.Outline($"M.40,-.50q-.05,-.07 0,-.14t0,-.12", SKColors.White.Alpha(.7), .025);
        });
        stage.Table(at + .052, .21, 1.3, Color("#8A5A3A"), c =>
        {
            c.Shape($"M-.34,-1L-.42,-1.34Q-.1,-1.62 .16,-1.34L.10,-1z", inks.Indoors(Color("#6F9AA0")));
            c.Outline($"M-.30,-1.46Q-.12,-1.84 .06,-1.46", inks.Ink, .06);
            c.Shape($"M.10,-1.16L.34,-1.42L.38,-1.36L.16,-1.06z", inks.Indoors(Color("#6F9AA0")));
        });
    }

    static void Workbench(Stage stage, double at) => stage.Table(at, .30, 2.9, Color("#A9713E"), c =>
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(Color("#B4C0C2"));
        c.Rectangle(-1.28, -.36, 2.56, .06, inks.Indoors(Color("#7A4E30")));
        // The box ends at -.68 + .32 = -.36, the top of the lower shelf, and so stands on it.
        c.RoundRectangle(-1.06, -.68, .72, .32, .04, inks.Indoors(Color("#3F7484")));
        c.Outline($"M-.84,-.68V-.78H-.56V-.68", inks.Ink, .05);
        c.Shape($"M.78,-1v-.12h.10v-.18h-.16v-.14h.46v.44z", inks.Indoors(Color("#5C8A94")));
        c.Line(.62, -1.24, .62, -1.44, steel, .05);
        c.Line(.62, -1.36, .76, -1.36, steel, .05);
        c.Line(-.62, -1.05, -.10, -1.05, steel, .08);
        c.Frame(-.12, -1.13, .16, .13, .06, steel, .05);
        c.Shape($"M-1.02,-1v-.24h.22v.24z", inks.Indoors(Inks.Ochre));
        // Three tools start just below the rim of the jar at -1.24. Their tips are .12 apart but
        // their lower ends only .07, so they fan out.
        for (var i = 0; i < 3; i++) c.Line(-.98 + i * .07, -1.22, -1.04 + i * .12, -1.52 + i % 2 * .06, i == 1 ? steel : inks.Ink, .035);
    });

    /// <summary>Nobody hired the cat either.</summary>
    static void Cat(Stage stage, double at) => stage.Stand(at, .15, c =>
    {
        var inks = stage.Inks;
        var (fur, shade) = (inks.Indoors(Color("#D8C8B0")), inks.Indoors(Color("#8E7A68")));
        c.RoundRectangle(-1.05, -.14, 2.1, .14, .06, inks.Indoors(Color("#3F7484")));
        c.Shape($"M-.82,-.12C-.98,-.7 -.4,-.96 .1,-.9C.7,-.84 .92,-.5 .8,-.12z", fur);
        c.Outline($"M-.74,-.2Q-.2,-.08 .26,-.22", shade, .14);
        foreach (var x in (double[])[-.16, .06, .28]) c.Outline($"M{x},-.88q.08,.12 .04,.24", shade, .07);
        // Ears first: the head's oval, in the same fur, covers their straight lower edge and
        // leaves just the tips.
        c.Shape($"M.30,-.56L.36,-.84L.54,-.70H.70L.86,-.84L.92,-.54z", fur);
        c.Oval(.62, -.42, .34, .26, fur);
        foreach (var x in (double[])[.46, .70]) c.Outline($"M{x},-.42q.05,.06 .11,0", inks.Ink, .035);
    });

    static void Boiler(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        // The shell is a circle from -.92 to -.06. Gauges, rivets and fire door have fixed places
        // on it, so they do not follow if Radius or Heart changes.
        const double Radius = .43, Heart = -.49;
        var inks = stage.Inks;
        var (shell, brass) = (inks.Indoors(Green), inks.Indoors(Brass));
        c.Rectangle(-.11, -1.1, .22, .28, Mix(shell, inks.Ink, .35));
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M{side * .20},-.16L{side * .40},-.16L{side * .46},0H{side * .16}z", inks.Ink);
            // The side is applied to the centre, and half the width is then taken off, because a
            // rectangle is placed by its left edge. The shell, painted later, hides the inner end.
            c.Rectangle(side * .50 - .12, Heart - .05, .24, .10, inks.Indoors(Copper));
            c.Rectangle(side * .60 - .025, Heart - .08, .05, .16, Mix(inks.Indoors(Copper), inks.Ink, .35));
        }
        c.Oval(0, Heart, Radius + .035, Radius + .035, brass);
        c.Oval(0, Heart, Radius, Radius, shell);
        // .973 is the square root of 1 - (.10 / .43)², so both ends of the arc lie on the shell at
        // x = .10. Another Radius or another x needs a new factor.
        c.Shape($"M.10,{Heart - Radius * .973}A{Radius},{Radius} 0 0 1 .10,{Heart + Radius * .973}Q.40,{Heart} .10,{Heart - Radius * .973}z", Mix(shell, inks.Ink, .25));
        // Twenty rivets, 18 degrees apart, starting at the top and going clockwise.
        for (var i = 0; i < 20; i++) c.Oval(Math.Sin(i * Math.PI / 10) * .385, Heart - Math.Cos(i * Math.PI / 10) * .385, .014, .014, brass);
        foreach (var (x, reading) in (ReadOnlySpan<(double, double)>)[(-.145, .42), (.145, .58)]) c.At(x, -.65, .095, dial => Plumbing.Gauge(dial, inks, reading));
        c.RoundRectangle(-.25, -.49, .50, .27, .11, inks.Ink);
        c.RoundRectangle(-.215, -.46, .43, .21, .085, Ember);
        // The flames stand on the lower edge of the embers at -.25. The tallest reaches -.41 and
        // stays below the upper edge at -.46.
        foreach (var (x, high) in (ReadOnlySpan<(double, double)>)[(-.14, .11), (-.05, .16), (.05, .13), (.14, .10)])
        {
            c.Flame(x, -.25, .05, high, inks.Shine);
        }
        // The bars come after the flames, so the fire burns behind them.
        for (var i = -2; i <= 2; i++) c.Rectangle(i * .075 - .009, -.47, .018, .23, inks.Ink);
        c.Glow(0, -.34, 1.35, .85, Ember, .55 + .2 * inks.Dark);
    });
}
