/*
 * Paints an indoor fight hall from back to front: brick wall, snake, benches, a cone of light, the
 * ring and the lamp above it. The ring's edges and floor height are constants shared by Scenery
 * and Ring, so the cone lands on the floor that Ring draws. Snake computes its whole body from one
 * curve, and Benches draws either side of the hall from the same steps. Nearer things cover
 * farther ones only through this order.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Aspid: one lamp, one ring, and a painted snake as the whole audience.</summary>
public static class FightClub
{
    /// <summary>
    /// These are shares of the stage. Left and right lie evenly about .5, where the lamp hangs and
    /// the cone of light is centred.
    /// </summary>
    const double RingFloor = .20, RingLeft = .35, RingRight = .65;
    static readonly SKColor Brick = Color("#5A4A52"), Scale = Color("#4F9A6E"), Cold = Color("#E4F0EC");

    public static void Scenery(Stage stage)
    {
        stage.BackWall(Brick);
        stage.Bricks(Color("#241A23"), Color("#76626C"));
        Snake(stage);
        Benches(stage, .015, .285, false);
        Benches(stage, .715, .985, true);
        stage.Canvas.Shape($"M{stage.Across(.475)},{stage.Up(.84)}H{stage.Across(.525)}L{stage.Across(.635)},{stage.Up(RingFloor)}H{stage.Across(.365)}z", Cold.Alpha(.20));
        Ring(stage);
        Lamp(stage, .5);
    }

    /// <summary>It goes all the way round the hall and looks at whoever comes in.</summary>
    static void Snake(Stage stage)
    {
        const int Steps = 420;
        var (canvas, inks, h) = (stage.Canvas, stage.Inks, stage.Ground);
        var (skin, belly) = (inks.Indoors(Scale), inks.Indoors(Color("#E0C878")));
        var (headX, headY, _) = Body(1);
        // A larger head in ink goes under the body; the skin-coloured one painted after the passes
        // leaves its rim as an outline.
        canvas.At(headX, headY, h * .22, c => c.Shape($"M-.4,-.36C0,-.56 .5,-.5 .82,-.2C1.04,0 1.06,.16 .94,.24C.6,.42 0,.5 -.4,.36z", inks.Ink));
        // The body is 421 overlapping discs, painted in full three times: ink, skin, pattern. In a
        // single pass the ink rim of one disc would cut into the skin of the disc before it.
        for (var pass = 0; pass < 3; pass++)
        {
            for (var i = 0; i <= Steps; i++)
            {
                var (x, y, thick) = Body(i / (double)Steps);
                if (pass == 0) canvas.Oval(x, y, thick * 1.16, thick * 1.16, inks.Ink);
                if (pass == 1) canvas.Oval(x, y, thick, thick, skin);
                // A diamond falls on every ninth disc, pale and dark by turns. The limit makes
                // number 405 the last, which keeps the pattern off the neck.
                if (pass == 2 && i % 9 == 0 && i < Steps - 8) canvas.Shape($"M{x},{y - thick * .72}L{x + thick * .5},{y}L{x},{y + thick * .72}L{x - thick * .5},{y}z", i % 18 == 0 ? belly : Mix(skin, inks.Ink, .5));
            }
        }
        canvas.At(headX, headY, h * .22, c =>
        {
            c.Outline($"M.98,.1L1.28,.14M1.28,.14L1.44,.04M1.28,.14L1.42,.26", Inks.Red, .05);
            c.Shape($"M-.4,-.29C0,-.48 .48,-.42 .77,-.16C.96,0 .98,.12 .9,.18C.56,.34 0,.42 -.4,.29z", skin);
            c.Outline($"M.92,.13Q.6,.2 .3,.14", inks.Ink, .045);
            c.Oval(.42, -.16, .13, .12, belly);
            c.Rectangle(.4, -.27, .045, .22, inks.Ink);
        });

        (double X, double Y, double Thick) Body(double share)
        {
            // The tail starts at .12 of the full thickness and reaches all of it at a share of
            // .275, where .12 + .275 * 3.2 = 1.
            var thick = h * .088 * Math.Min(1, .12 + share * 3.2);
            // Over the body the angle grows by 25, nearly four waves, and the height swings
            // between .53 and .87. Share 1 is the head, at .86 of the width.
            return (stage.Across(.03 + share * .83), stage.Up(.70 + .17 * Math.Sin(share * 25 + .6)), thick);
        }
    }

    static void Benches(Stage stage, double from, double to, bool isRight)
    {
        const int Steps = 3;
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#9A6E48"));
        // The highest step comes first and the lower ones are painted over its front. Tops lie at
        // .39, .26 and .13, and higher steps are shorter on the side toward the ring.
        for (var row = Steps - 1; row >= 0; row--)
        {
            var (inner, top) = ((to - from) * row * .16, .13 * (row + 1));
            var (left, right) = isRight ? (from + inner, to) : (from, to - inner);
            stage.Block(left, right, 0, top, Mix(inks.Indoors(Brick), inks.Ink, .55 - row * .08));
            stage.Block(left, right, top - .035, top, Mix(wood, inks.Ink, row * .12));
            stage.Block(left, right, top - .008, top, Mix(wood, inks.Shine, .35));
            for (var x = left + .012; x < right - .005; x += .05) stage.Block(x, x + .003, top - .13, top - .035, inks.Ink);
        }
    }

    static void Ring(Stage stage)
    {
        var inks = stage.Inks;
        var cloth = inks.Indoors(Color("#DCD6C4"));
        stage.Block(RingLeft - .012, RingRight + .012, 0, RingFloor, Mix(inks.Indoors(Color("#2F5A4E")), inks.Ink, .2));
        for (var i = 0; i < 8; i++) stage.Stand(RingLeft + .02 + i * .0371, .06, c => c.Shape($"M0,-1L.8,0L0,1L-.8,0z", inks.Indoors(Scale)), above: .085);
        stage.Block(RingLeft - .016, RingRight + .016, RingFloor - .035, RingFloor, cloth);
        var (left, right) = (stage.Across(RingLeft), stage.Across(RingRight));
        // The far ropes and posts come first: set in, lower and darker. The near ones follow at
        // full width, and shade also serves as the mark that picks thinner strokes for the far
        // set.
        foreach (var (inset, high, shade) in (ReadOnlySpan<(double, double, double)>)[(.035, .52, .45), (0, .62, 0)])
        {
            var (x1, x2) = (left + stage.Across(inset), right - stage.Across(inset));
            for (var rope = 1; rope <= 3; rope++)
            {
                // Dividing by 3.3 keeps the top rope a little under the post's top: .582 for the
                // near posts of .62.
                var y = stage.Up(RingFloor + (high - RingFloor) * rope / 3.3);
                stage.Canvas.Outline($"M{x1},{y}Q{(x1 + x2) / 2},{y + stage.Ground * .018} {x2},{y}", Mix(rope == 2 ? Inks.Ochre : cloth, inks.Ink, shade), stage.Ground * (shade > 0 ? .012 : .019));
            }
            foreach (var x in (double[])[x1, x2])
            {
                var wide = stage.Ground * (shade > 0 ? .03 : .045);
                stage.Canvas.Rectangle(x - wide / 2, stage.Up(high), wide, stage.Ground * (high - RingFloor), Mix(inks.Ink, cloth, .12));
                // Painted after the ropes, the pads hide where these meet the posts.
                stage.Canvas.RoundRectangle(x - wide, stage.Up(high - .04), wide * 2, stage.Ground * (high - RingFloor) * .72, wide * .4, Mix(inks.Indoors(Scale), inks.Ink, shade));
            }
        }
        // Somebody's gloves, still tied together.
        stage.Stand(RingRight - .018, .2, c =>
        {
            // The cord hangs at .58, the height of the near top rope, so the gloves have to come
            // after the ropes.
            c.Outline($"M-.12,.2L0,0L.16,.28", Inks.Paper, .03);
            foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.14, .36), (.18, .44)])
            {
                c.RoundRectangle(x - .13, y - .16, .27, .32, .12, Inks.Red);
                c.Rectangle(x - .1, y - .2, .2, .09, inks.Indoors(Inks.Paper));
            }
        }, above: .58);
    }

    /// <summary>The light is cold: it burns for nobody.</summary>
    static void Lamp(Stage stage, double at) => stage.Stand(at, .16, c =>
    {
        var inks = stage.Inks;
        // Four units of .16 reach .64 above the lamp's own .86, so the cable runs out of the
        // picture.
        c.Line(0, -4, 0, -.6, inks.Ink, .07);
        c.Shape($"M-1.15,.12C-1,-.4 -.4,-.5 -.22,-.85H.22C.4,-.5 1,-.4 1.15,.12z", inks.Indoors(Color("#D9A13E")));
        c.Oval(0, .13, .95, .13, SKColors.White);
        // The strength is fixed and not tied to Dark, so this lamp shines alike at any hour.
        c.Glow(0, .3, 6, 4.6, Cold, .5);
    }, above: .86);
}
