/*
 * Paints the yard from the sky forward, with one large brick wall from .285 to the right edge that
 * hides whatever was drawn behind it. The door, crates, grating and drain come after the wall and
 * stand in front of it, each in local units with the ground at 0 and heights negative. Nothing
 * here is random except what the seeds passed to the stage decide; the bricks get their pattern
 * from arithmetic.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The back yard, where the house has no manners: a steel door, bread for tomorrow, a grating with one rail that gave way.</summary>
public static class HollowYard
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 431, disc: .155);
        // The roofs run on to .35 although the wall begins at .285, so no strip of bare sky is
        // left between them.
        stage.FarRoofs(seed: 437, tall: .9, from: 0, to: .35);
        stage.Mist(.5);
        stage.House(-.10, .36, HollowRow.GreenHouse(inks) with { Fine = false });
        stage.House(.175, .16, new House(6, 3, Mix(inks.Walls[3], inks.Back, .45), 435, Shops: false));
        Wall(stage, .285);
        Door(stage, .50);
        stage.Stand(.375, .40, c => BreadCrates(c, inks));
        stage.Stand(.745, .44, c => Grating(c, inks));
        stage.Stand(.915, 1, c => Drain(c, inks));
    }

    /// <summary>The back of the violet wall that the street sees, without its oak.</summary>
    static void Wall(Stage stage, double from)
    {
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#7E6880"), Color("#3A2E46"));
        var seam = Mix(wall, inks.Ink, .3);
        stage.Block(from, 1, 0, 1, wall);
        stage.Canvas.Save();
        // The courses are laid eight ground heights long whatever the stage's width, and the clip
        // cuts off the surplus. They fill the wall as long as it is no wider than that.
        stage.Canvas.ClipRect(Box(stage.Across(from), 0, stage.Width, stage.Ground));
        stage.Stand(from, 1, c =>
        {
            for (var row = 0; row < 12; row++)
            {
                c.Rectangle(0, -.085 * row, 8, .006, seam);
                // Odd courses start half a brick in, .12 of .24, so that the joints don't line up.
                // Twelve courses of .085 make 1.02 and just pass the top of the wall.
                for (var x = row % 2 * .12; x < 8; x += .24)
                {
                    c.Rectangle(x, -.085 * (row + 1), .006, .085, seam);
                    // Scatters darker bricks without a generator, so they stay put at each
                    // drawing. The first brick of row 0 gives 0 and is dark; in row 1 it is the
                    // tenth, with 7 + 9 * 5 = 52, four times 13.
                    if ((row * 7 + (int)(x / .24) * 5) % 13 == 0) c.Rectangle(x, -.085 * (row + 1), .24, .085, Mix(wall, inks.Ink, .14));
                }
            }
            c.Rectangle(0, -1, .07, 1, Mix(wall, inks.Shine, .15));
            foreach (var x in (double[])[.58, 2.42, 3.02])
            {
                c.Rectangle(x - .17, -.99, .34, .25, Mix(wall, inks.Ink, .5));
                c.Rectangle(x - .145, -.97, .29, .20, inks.Pane);
                // Four bars, from -.1 to .095; the next would be at .16, beyond the limit.
                for (var bar = -.1; bar < .13; bar += .065) c.Rectangle(x + bar - .006, -.98, .012, .22, inks.Ink);
                c.Rectangle(x - .2, -.76, .4, .03, Mix(wall, inks.Shine, .2));
            }
        });
        stage.Canvas.Restore();
    }

    /// <summary>No handle. Four figures and a good reason.</summary>
    static void Door(Stage stage, double at) => stage.Stand(at, .78, c =>
    {
        var inks = stage.Inks;
        var steel = inks.Outdoors(Color("#8FA6AC"));
        c.Rectangle(-.46, -.05, .92, .05, Mix(steel, inks.Ink, .5));
        c.Rectangle(-.36, -1.03, .72, .98, Mix(steel, inks.Ink, .55));
        c.Rectangle(-.31, -.98, .62, .93, steel);
        c.Rectangle(.2, -.98, .11, .93, Mix(steel, inks.Ink, .14));
        foreach (var y in (double[])[-.9, -.52, -.16]) c.Rectangle(-.31, y, .62, .035, Mix(steel, inks.Ink, .3));
        // Remainder and whole-number division turn one counter into four columns and three rows:
        // rivet 7 is column 3, row 1, at .27 and -.56. The division must come before the
        // multiplication, or each rivet would get a height of its own.
        for (var i = 0; i < 12; i++) c.Oval(-.27 + i % 4 * .18, -.94 + i / 4 * .38, .012, .012, Mix(steel, inks.Ink, .6));
        c.RoundRectangle(-.13, -.78, .26, .1, .02, inks.Ink);
        c.RoundRectangle(.46, -.72, .24, .34, .02, inks.Ink);
        c.Rectangle(.49, -.69, .18, .055, Color("#7FD0B4"));
        // Three keys across and four down; the last ends at .668 and -.411, still inside the case.
        for (var i = 0; i < 12; i++) c.Rectangle(.492 + i % 3 * .063, -.61 + i / 3 * .053, .05, .04, inks.Outdoors(Inks.Paper));
        c.Shape($"M-.17,-1.10L-.1,-1.22H.1L.17,-1.10z", inks.Ink);
        c.Oval(0, -1.10, .13, .04, Mix(inks.Lamp, inks.Shine, .6));
        // The lamp's glow grows with the darkness: .2 when Dark is 0, .7 when it is 1.
        c.Glow(0, -1.0, 1.5, 1.15, inks.Lamp, .2 + .5 * inks.Dark);
    });

    static void BreadCrates(SKCanvas c, Inks inks)
    {
        var (wood, crust) = (inks.Outdoors(Color("#C99A62")), inks.Outdoors(Color("#C47A3A")));
        // Each pair is a crate's lower left corner, listed from the ground up. The loaves stand
        // .48 high but the crates are stacked every .42, so the upper crate has to come later to
        // cover the tops of the bread below.
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.62, 0), (.18, 0), (-.52, -.42), (.24, -.42), (-.2, -.84)])
        {
            for (var i = 0; i < 3; i++)
            {
                c.RoundRectangle(x + .05 + i * .215, y - .48, .2, .26, .1, i % 2 == 0 ? crust : Mix(crust, inks.Shine, .2));
                c.Line(x + .1 + i * .215, y - .42, x + .19 + i * .215, y - .45, Mix(crust, inks.Ink, .5), .022);
            }
            foreach (var slat in (double[])[-.34, -.17]) c.Rectangle(x, y + slat, .74, .13, wood);
            foreach (var post in (double[])[0, .67]) c.Rectangle(x + post, y - .38, .07, .36, Mix(wood, inks.Ink, .3));
        }
    }

    /// <summary>The shaft of the cellar. A cat fits through. So does a thin accountant.</summary>
    static void Grating(SKCanvas c, Inks inks)
    {
        var (stone, iron) = (inks.Outdoors(Color("#B4AFA2")), inks.Outdoors(Color("#8FA2A8")));
        c.Shape($"M-.95,0V-.72Q-.95,-1.02 0,-1.02T.95,-.72V0z", stone);
        c.Shape($"M-.95,0V-.72Q-.95,-1.02 0,-1.02L0,-.92Q-.83,-.92 -.83,-.68V0z", Mix(stone, inks.Shine, .2));
        c.Shape($"M-.8,-.12V-.66Q-.8,-.88 0,-.88T.8,-.66V-.12z", inks.Ink);
        c.Rectangle(-1.02, -.14, 2.04, .14, Mix(stone, inks.Ink, .2));
        for (var i = -4; i <= 4; i++)
        {
            // The cube leaves the middle bars almost level and lowers the outer ones to fit the
            // arch: -.88 at the centre, -.865 at two, -.76 at four.
            var (x, top) = (i * .165, -.88 + Math.Pow(Math.Abs(i) / 4.0, 3) * .12);
            // Bar 1 is bent to the right and bar 2 is only a stump, which makes the hole. The two
            // crossbars below leave out .14 to .5 for the same reason, so the gap has to be moved
            // in both places.
            if (i == 1) c.Outline($"M{x},-.12C{x + .02},-.3 {x + .3},-.44 {x + .2},-.56S{x},-.74 {x},{top}", Mix(iron, inks.Shine, .25), .05);
            else if (i != 2) c.Line(x, -.12, x, top, iron, .05);
            else c.Outline($"M{x + .02},-.12L{x + .1},-.3", iron, .05);
        }
        c.Rectangle(-.78, -.66, .92, .045, iron);
        c.Rectangle(.5, -.66, .28, .045, iron);
    }

    static void Drain(SKCanvas c, Inks inks)
    {
        var zinc = inks.Outdoors(Color("#A9B8B8"));
        c.Rectangle(-.035, -1, .07, .9, zinc);
        c.Rectangle(.01, -1, .025, .9, Mix(zinc, inks.Ink, .3));
        // The shoe starts at -.12, a little inside the pipe that ends at -.1, and turns right
        // until it touches the ground.
        c.Shape($"M-.035,-.12h.07l.08,.08l-.04,.04z", zinc);
        foreach (var y in (double[])[-.9, -.5]) c.Rectangle(-.055, y, .11, .025, inks.Ink);
    }
}
