/*
 * Paints the inside of a small shop, from the back wall to the lamps. Scenery runs back to front:
 * wall and shelves, the grille over the drinks, then Larisa before the counter that hides her
 * lower half, and the scales after it so that they stand on top. The machines and the door follow,
 * and the tubes come last so that their glow lies over the rest. Staples is handed to stage.Shelf
 * as a callback and draws one article at a time.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The shop in the courtyard: open at all hours, and at all hours Inventory lies on the scales.</summary>
public static class ParnasShop
{
    /// <summary>
    /// Height at which the scales stand. The counter itself is given .035 less, so a change here
    /// moves both together.
    /// </summary>
    const double Counter = .27;
    /// <summary>
    /// Raw paints: the stage helpers get them as they are, while the drawing done here passes them
    /// through inks.Indoors first.
    /// </summary>
    static readonly SKColor Steel = Color("#DCE8E6"), Blue = Color("#2F6690");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#A9CDD2"));
        stage.Dado(.12, Blue, Steel);
        stage.Shelf(.015, .235, .07, .86, 3, Steel, 461, Staples, light: .12);
        Drinks(stage, .262, .462);
        Larisa(stage, .715);
        stage.Counter(.492, .765, Counter - .035, Blue, Steel);
        Scales(stage, .592);
        stage.BillTerminal(.812);
        stage.CashMachine(.872);
        Door(stage, .912, .984);
        foreach (var at in (double[])[.125, .362, .715]) Tube(stage, at);
    }

    /// <summary>What a new district lives on: bread, milk, buckwheat, and noodles for the evenings with the drill.</summary>
    static double Staples(SKCanvas c, Random random, Inks inks)
    {
        string[] paints = ["#2F7F78", "#E0A43C", "#3E6C9A", "#6E9A4A", "#C87F4C"];
        // The paint is picked before the kind is known, even for bread, which doesn't use it. Each
        // article thus takes two numbers from random, and one more call would change the articles
        // after it.
        var paint = inks.Indoors(Color(paints[random.Next(paints.Length)]));
        var paper = inks.Indoors(Inks.Paper);
        switch (random.Next(4))
        {
            case 0:
                c.Shape($"M0,0V-.3C0,-.5 .7,-.5 .7,-.3V0z", inks.Indoors(Color("#C58A4C")));
                foreach (var x in (double[])[.16, .32, .48]) c.Line(x, -.4, x + .08, -.26, inks.Indoors(Color("#8A5630")), .035);
                // The result is the room the article takes, its width and a gap: this loaf is .7
                // wide and returns .78.
                return .78;
            case 1:
                c.Shape($"M0,0V-.52L.07,-.7H.25L.32,-.52V0z", paper);
                c.Rectangle(.07, -.76, .18, .07, paper);
                c.Rectangle(0, -.36, .32, .2, paint);
                return .36;
            case 2:
                c.RoundRectangle(0, -.62, .42, .62, .07, paint);
                c.Rectangle(.06, -.42, .3, .2, paper);
                return .47;
            default:
                for (var i = 0; i < 3; i++)
                {
                    c.Shape($"M.05,{-i * .23}L0,{-i * .23 - .21}H.4L.35,{-i * .23}z", paint);
                    c.Rectangle(.01, -i * .23 - .21, .38, .045, paper);
                }
                return .45;
        }
    }

    /// <summary>Everything can be seen through the grille; the key to the padlock goes home at ten.</summary>
    static void Drinks(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var iron = Mix(inks.Indoors(Blue), inks.Ink, .45);
        stage.Shelf(from, to, .07, .86, 2, Color("#5C7F8E"), 462, Wares.Bottle, light: .35 * (1 - inks.Deep));
        // From here the grille is in canvas units, where y grows downwards, so foot is larger than
        // top.
        var (left, right, top, foot, step) = (stage.Across(from), stage.Across(to), stage.Up(.86), stage.Up(.07), stage.Ground * .198);
        stage.Canvas.Save();
        stage.Canvas.ClipRect(Box(left, top, right - left, foot - top));
        // Each bar runs as far sideways as it does up or down, which makes it 45 degrees. The loop
        // starts one full height left of the edge, because bars that begin outside still cross the
        // left part of the grille; the clip cuts off what sticks out.
        for (var x = left - (foot - top); x < right; x += step)
        {
            stage.Canvas.Line(x, top, x + foot - top, foot, iron, stage.Ground * .010);
            stage.Canvas.Line(x, foot, x + foot - top, top, iron, stage.Ground * .010);
        }
        // Ends the clip before the frame and the padlock; without it, later drawing would be cut
        // to this rectangle too.
        stage.Canvas.Restore();
        stage.Canvas.Frame(left, top, right - left, foot - top, 0, iron, stage.Ground * .03);
        stage.Stand((from + to) / 2, .13, c =>
        {
            c.Outline($"M-.3,-.6V-.9Q-.3,-1.25 0,-1.25T.3,-.9V-.6", inks.Indoors(Steel), .13);
            c.RoundRectangle(-.5, -.7, 1, .8, .1, Inks.Ochre);
            c.Oval(0, -.36, .1, .1, inks.Ink);
            c.Rectangle(-.04, -.36, .08, .25, inks.Ink);
        }, above: .40);
    }

    /// <summary>Larisa cuts the sausage into slices that are not on any bill.</summary>
    static void Larisa(Stage stage, double at) => stage.Person(at, .76, mirrored: true, details: c =>
    {
        var inks = stage.Inks;
        var hair = inks.Indoors(Color("#B5653A"));
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.05, -.9), (0, -.94), (.05, -.92), (-.065, -.84), (-.05, -.79)]) c.Oval(x, y, .037, .037, hair);
        // The apron ends at .2 of .76, about .15 above the floor, so the counter painted later
        // hides its hem.
        c.Shape($"M-.08,-.76L-.02,-.7L.06,-.76L.12,-.66L.14,-.2H-.13L-.12,-.66z", Inks.Red);
        c.Rectangle(-.09, -.52, .09, .1, Mix(Inks.Red, inks.Ink, .35));
        c.Outline($"M.08,-.69L.19,-.58L.33,-.66", inks.Ink, .05);
        c.Outline($"M.33,-.74L.36,-.62", inks.Indoors(Color("#E0A090")), .05);
    });

    /// <summary>They show the weight of the cat, and below it, on a slip of paper, what to take off.</summary>
    static void Scales(Stage stage, double at) => stage.Stand(at, .68, c =>
    {
        var inks = stage.Inks;
        var enamel = inks.Indoors(Color("#F4F0E2"));
        c.Rectangle(-.05, -.6, .1, .5, Mix(enamel, inks.Ink, .3));
        c.Shape($"M-.09,-.46L-.52,-.86Q0,-1.2 .52,-.86L.09,-.46z", Mix(enamel, inks.Ink, .4));
        c.Shape($"M-.07,-.52L-.45,-.85Q0,-1.12 .45,-.85L.07,-.52z", enamel);
        for (var i = 0; i <= 10; i++)
        {
            // Radians from the vertical: i = 5 gives 0 and points straight up, while 0 and 10 give
            // -.775 and .775, about 44 degrees to either side. Ticks 0, 5 and 10 are the thicker
            // ones.
            var turn = (i - 5) * .155;
            var (x, y) = (Math.Sin(turn), -Math.Cos(turn));
            c.Line(x * .44, -.48 + y * .44, x * .5, -.48 + y * .5, inks.Ink, i % 5 == 0 ? .022 : .012);
        }
        c.Line(0, -.5, .3, -.84, inks.Ink, .022);
        c.Shape($"M-.36,0L-.28,-.13H.28L.36,0z", enamel);
        c.RoundRectangle(-.62, -.17, 1.24, .05, .02, Mix(inks.Indoors(Steel), inks.Ink, .6));
        // Set .005 below the top of the pan, so no gap shows under the cat. Drawn last, it covers
        // the lower part of the dial.
        c.At(0, -.165, 1, cat => Cat(cat, inks));
    }, above: Counter);

    /// <summary>
    /// The origin lies under the middle of the body. The tail reaches .2 below it and so hangs down
    /// in front of the pan.
    /// </summary>
    static void Cat(SKCanvas c, Inks inks)
    {
        var (fur, stripe, white) = (inks.Indoors(Color("#6C6F7C")), inks.Indoors(Color("#3C4150")), inks.Indoors(Color("#F4EDDF")));
        c.Outline($"M-.44,-.05C-.62,-.06 -.6,.12 -.58,.2", fur, .075);
        c.Shape($"M-.5,0C-.6,-.24 -.36,-.42 -.08,-.41C.2,-.41 .44,-.26 .46,0z", fur);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.38, -.33), (-.24, -.4), (-.1, -.415), (.04, -.4)]) c.Outline($"M{x},{y}q-.04,.09 .01,.17", stripe, .035);
        c.Shape($"M.02,0Q.02,-.08 .12,-.08H.46Q.54,-.08 .54,0z", white);
        // The ears lean apart: the left tip lands at .13 and the right one at .47, around a head
        // centred on .28.
        foreach (var x in (double[])[.16, .38]) c.Shape($"M{x - .03},-.24L{x + (x < .2 ? -.03 : .09)},-.38L{x + .1},-.28z", fur);
        c.Oval(.28, -.17, .175, .135, fur);
        c.Shape($"M.28,-.2Q.4,-.14 .36,-.06Q.28,-.02 .2,-.06Q.16,-.14 .28,-.2z", white);
        foreach (var x in (double[])[.165, .33]) c.Outline($"M{x},-.19q.03,.03 .06,0", inks.Ink, .016);
        c.Shape($"M.26,-.135h.04l-.02,.025z", inks.Ink);
    }

    static void Door(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var frame = inks.Indoors(Steel);
        stage.Block(from - .004, to + .004, 0, .80, frame);
        stage.Glass(from, to, .03, .77, SlabYard.Scenery);
        // Comes after the glass, or the yard would cover the post and the handles.
        stage.Block((from + to) / 2 - .0015, (from + to) / 2 + .0015, .03, .77, frame);
        foreach (var side in (int[])[-1, 1]) stage.Block((from + to) / 2 + side * .006 - .001, (from + to) / 2 + side * .006 + .001, .30, .46, inks.Ink);
        stage.Stand((from + to) / 2, .14, c =>
        {
            c.RoundRectangle(-1.1, -.55, 2.2, 1.1, .12, inks.Ink);
            c.Digit(2, -.38, 0, .72, inks.Lamp, .13);
            c.Digit(4, .38, 0, .72, inks.Lamp, .13);
            c.Glow(0, 0, 2.4, 1.6, inks.Lamp, .3 + .3 * inks.Dark);
        }, above: .89);
    }

    /// <summary>White light, the same at noon and at four in the morning.</summary>
    static void Tube(Stage stage, double at) => stage.Stand(at, .04, c =>
    {
        // The wires rise 3 units of .04 from .935, to about 1.055, and so leave the picture at the
        // top.
        foreach (var x in (double[])[-5, 5]) c.Line(x, -3, x, 0, stage.Inks.Ink, .12);
        c.Rectangle(-6.5, -.9, 13, .7, stage.Inks.Indoors(Steel));
        // Plain white and a fixed glow, neither taken from inks, so the hour doesn't change the
        // tube.
        c.RoundRectangle(-6.2, -.3, 12.4, .6, .3, SKColors.White);
        c.Glow(0, 0, 12, 7, Color("#E4F4F4"), .4);
    }, above: .935);
}
