/*
 * Draws an underground car park from the back wall to the front: ramp, ceiling, cars, then the
 * pillars that stand before them. Scenery places each part along the wall, and the parts draw
 * themselves in units of their own height with the floor at y = 0. The colours shared by the parts
 * are kept plain, and most parts pass them through inks.Indoors before painting.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Battery's car park: numbers on the pillars, water in the pipes, one car that has been here since spring.</summary>
public static class CarPark
{
    static readonly SKColor Concrete = Color("#98A69A"), Green = Color("#3F7A66"), Tube = Color("#E6F4EA");

    public static void Scenery(Stage stage)
    {
        stage.BackWall(Concrete);
        stage.Dado(.30, Green, Inks.Paper);
        Ramp(stage, .785);
        // Has to follow Ramp, because the beams and the upper pipe cross the opening, which
        // reaches up to .90.
        Ceiling(stage);

        Car(stage, .060, Color("#5A7896"));
        Car(stage, .203, Color("#D8CDB0"));
        Car(stage, .285, Color("#7A6A8E"));
        Covered(stage, .447);
        Car(stage, .690, Inks.Red);
        // The pillars count down from the left: number 4 at .14, 3 at .345, 2 at .55 and 1 at
        // .755.
        for (var i = 0; i < 4; i++) Pillar(stage, .14 + i * .205, 4 - i);
        stage.Leak(.600, .70);
        stage.Traveller(.632, .52);
    }

    static void Ceiling(Stage stage)
    {
        var inks = stage.Inks;
        var beam = Mix(inks.Indoors(Concrete), inks.Ink, .45);
        stage.Block(0, 1, .90, 1, beam);
        // The step is half the .205 between pillars, so each pillar meets the beams in the same
        // way. Ten beams fit, the last at .9325.
        for (var x = .01; x < 1; x += .1025) stage.Block(x, x + .022, .84, 1, Mix(beam, inks.Ink, .25));
        stage.Pipe(0, 1, .83, .075, Color("#C98A4A"));
        stage.Pipe(0, .80, .74, .04, Color("#5F93A0"), flanges: .6);
        // Lamps are .205 apart too. Their wires end at .74, the height of the lower pipe, and that
        // pipe stops at .80, so a lamp further right would have nothing to hang from.
        foreach (var at in (double[])[.035, .24, .445, .65])
        {
            stage.Block(at - .035, at + .035, .655, .68, Mix(Tube, SKColors.White, .4));
            foreach (var x in (double[])[at - .025, at + .025]) stage.Block(x, x + .0015, .68, .74, inks.Ink);
            stage.Glow(at, .64, .85, Tube, .22 + .12 * inks.Dark);
        }
    }

    static void Pillar(Stage stage, double at, int number) => stage.Stand(at, 1, c =>
    {
        const double Half = .13;
        var inks = stage.Inks;
        var stone = inks.Indoors(Color("#C4CBBB"));
        c.Rectangle(-Half, -1, Half * 2, 1, stone);
        c.Rectangle(Half * .4, -1, Half * .6, 1, Mix(stone, inks.Ink, .25));
        c.Rectangle(-Half, -.64, Half * 2, .36, inks.Indoors(Green));
        // y = -.46 is the middle of the green field, which runs from -.64 to -.28.
        c.Digit(number, 0, -.46, .25, Inks.Paper, .14);
        // Each band is .025 thick and the next begins .05 higher, so stone shows between them.
        // Both edges rise by .05 from left to right.
        for (var i = 0; i < 4; i++) c.Shape($"M{-Half},{-.03 - i * .05}L{Half},{-.08 - i * .05}v.025L{-Half},{-.005 - i * .05}z", i % 2 == 0 ? Inks.Ochre : inks.Ink);
    });

    /// <summary>A parked car with its nose to the reader.</summary>
    static void Car(Stage stage, double at, SKColor paint) => stage.Stand(at, .44, c =>
    {
        var inks = stage.Inks;
        // Overwrites the captured parameter, so the drawing counts on being run once for each car;
        // a second run would tint the paint twice.
        paint = inks.Indoors(paint);
        var shade = Mix(paint, inks.Ink, .3);
        // The wheels go first, and the body, which ends at -.14, covers their upper part.
        foreach (var x in (double[])[-.58, .36]) c.RoundRectangle(x, -.24, .22, .24, .04, inks.Ink);
        c.Shape($"M-.5,-.6L-.38,-.95Q0,-1.03 .38,-.95L.5,-.6z", shade);
        c.Shape($"M-.42,-.6L-.33,-.89Q0,-.95 .33,-.89L.42,-.6z", inks.Indoors(Color("#7FA0A4")));
        c.Shape($"M.02,-.6L.16,-.91L.26,-.9L.14,-.6z", SKColors.White.Alpha(.25));
        c.RoundRectangle(-.63, -.63, 1.26, .49, .13, paint);
        c.Rectangle(-.6, -.3, 1.2, .09, shade);
        c.RoundRectangle(-.27, -.47, .54, .12, .04, inks.Ink);
        c.Rectangle(-.15, -.29, .3, .07, Inks.Paper);
        foreach (var side in (int[])[-1, 1])
        {
            c.Oval(side * .44, -.43, .1, .085, Mix(inks.Indoors(Inks.Paper), paint, .15));
            c.RoundRectangle(side * .59 - .06, -.72, .12, .09, .03, shade);
        }
    });

    /// <summary>Nobody has asked whose it is.</summary>
    static void Covered(Stage stage, double at) => stage.Stand(at, .46, c =>
    {
        var inks = stage.Inks;
        var cloth = inks.Indoors(Color("#B9B3C4"));
        c.Shape($"M-.7,0L-.64,-.56Q-.5,-.62 -.4,-.92Q0,-1.04 .4,-.92Q.5,-.62 .64,-.56L.7,0L.5,-.05L.3,0L.08,-.05L-.14,0L-.34,-.05L-.5,0z", cloth);
        // The shaded side repeats the right-hand outline of the cloth point by point; a change to
        // one has to be made in both.
        c.Shape($"M.1,-.98Q.3,-.97 .4,-.92Q.5,-.62 .64,-.56L.7,0L.5,-.05L.34,-.02Q.36,-.6 .1,-.98z", Mix(cloth, inks.Ink, .2));
        c.Outline($"M-.38,-.6Q0,-.5 .4,-.6M-.5,-.42L-.42,-.08M-.12,-.5L-.1,-.1M.46,-.42L.52,-.1", Mix(cloth, inks.Ink, .35), .018);
    });

    /// <summary>The way out, with somebody in the booth.</summary>
    static void Ramp(Stage stage, double from)
    {
        var inks = stage.Inks;
        stage.Glass(from, 1, 0, .90, view =>
        {
            view.Fade(0, 1, 0, 1, inks.SkyMiddle, inks.Horizon);
            // y counts downward here, so .42 of the ground's height is the upper end of the slope.
            view.Canvas.Shape($"M0,{view.Ground}L{view.Width},{view.Ground * .42}V{view.Ground}z", inks.Street);
            // The dashes rise .115 for every .2 of width, close to the road's own slope of .58.
            for (var i = 1; i < 5; i++) view.Canvas.Line(view.Width * (i * .2 - .04), view.Up(i * .115), view.Width * (i * .2 + .06), view.Up(i * .115 + .06), Inks.Paper, view.Ground * .02);
            view.Canvas.Shape($"M0,0H{view.Width}V{view.Ground * .1}L0,{view.Ground * .3}z", Mix(inks.Indoors(Concrete), inks.Ink, .3));
        });
        stage.Stand(from + .035, .62, c =>
        {
            var paint = inks.Indoors(Green);
            c.Rectangle(-.3, -1, .6, 1, paint);
            c.Rectangle(-.23, -.88, .46, .42, Mix(inks.Lamp, inks.Shine, .4));
            // Stands on the lower edge of the booth's window: -.88 + .42 = -.46.
            c.Bust(0, -.46, .28, inks.Ink);
            c.Rectangle(-.36, -1.05, .72, .08, inks.Indoors(Inks.Paper));
            c.Glow(0, -.66, .8, .6, inks.Lamp, .4);
            c.Rectangle(.38, -.5, .1, .5, inks.Ink);
            // Seven pieces of .13 make a bar from .42 to 1.33, beginning with paper.
            for (var i = 0; i < 7; i++) c.Rectangle(.42 + i * .13, -.47, .13, .06, i % 2 == 0 ? Inks.Paper : inks.Ink);
        });
    }
}
