/*
 * Paints the square in front of the station, from the sky down to the passers-by, each call
 * covering what came before. Each building is drawn by its own method in local units, with zero on
 * the ground and negative y upwards. Two separate questions decide the colours: whether it is day,
 * and, for the club and the burger house, whether the stage says they are open. Terminus is public
 * because the gym shows the same station through its window; it therefore relies on nothing that
 * Scenery has painted earlier.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The old terminus under its glass arch, and across from it people who run and never catch a train.</summary>
public static class Baltiyskaya
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 171, disc: .61);
        stage.FarRoofs(seed: 172, tall: 1.1);
        stage.Mist(.45);
        // The order matters: the train goes first, then the canopy, then the station, so the long
        // tail of the train vanishes behind the building.
        LocalTrain(stage, .575);
        Canopy(stage, .59, .76);
        Terminus(stage, .86);
        Club(stage, .152);
        Burgerholm(stage, .475);
        stage.MetroPavilion(.06, MetroLine.Red);
        stage.Lamp(.565, .56);
        stage.Lamp(.755, .56);
        stage.Traveller(.655, .33, mirrored: true);
        // By day five more people are about. In the evening one person takes the place at .945
        // where the umbrella was.
        if (inks.IsDay)
        {
            stage.Person(.635, .32);
            stage.Umbrella(.385, .36, Inks.Ochre);
            stage.Traveller(.215, .37, luggage: Inks.Copper);
            stage.Traveller(.80, .37);
            stage.Umbrella(.945, .37, Inks.Copper);
        }
        else stage.Person(.945, .37, mirrored: true);
    }

    /// <summary>The station from the street: everything about it is smaller than its window.</summary>
    public static void Terminus(Stage stage, double at)
    {
        // Sill is the height at which the great window begins, Radius the size of its half circle.
        // The building is drawn at scale 1, so the clock, which is placed outside the drawing, can
        // use Sill as a stage height unchanged.
        const double Sill = .36, Radius = .41;
        var inks = stage.Inks;
        var wall = inks.Walls[0];
        var (trim, shade, roof) = (Mix(wall, inks.Shine, inks.ByLight(.55, .25)), Mix(wall, inks.Ink, .35), Mix(inks.Ink, inks.Back, .35));
        var glass = inks.ByLight(Mix(inks.Pane, inks.SkyMiddle, .45), Mix(inks.Lamp, inks.Shine, .25));
        stage.Stand(at, 1, c =>
        {
            Wings(c, inks, wall, trim, shade, roof);
            // Three arches, each a little smaller than the last, leave a rim of roof and a rim of
            // trim around the shaded front. The glass comes on top; its height equals half its
            // width, which makes it a plain half circle.
            c.Arch(-.5, 0, 1, .87, roof);
            c.Arch(-.48, 0, .96, .84, trim);
            c.Arch(-.45, 0, .9, .81, shade);
            c.Arch(-Radius, -Sill, Radius * 2, Radius, glass);
            // The bars divide the half circle into twelve parts of 15 degrees, from left to right.
            // Numbers 0 and 12 are left out because they would lie on the sill; i = 6 points
            // straight up, and 3, 6 and 9 are the thick ones.
            for (var i = 1; i < 12; i++)
            {
                var turn = Math.PI * i / 12;
                c.Line(0, -Sill, -Math.Cos(turn) * Radius, -Sill - Math.Sin(turn) * Radius, inks.Ink, i % 3 == 0 ? .014 : .007);
            }
            c.Outline($"M-.28,{-Sill}a.28,.28 0 0 1 .56,0", inks.Ink, .01);
            c.Rectangle(-.46, -Sill, .92, .045, trim);
            // Five doors of .14, set .165 apart, reach from -.4 to .4, so the row is centred under
            // the window.
            for (var i = 0; i < 5; i++)
            {
                c.Rectangle(-.4 + i * .165, -.28, .14, .28, glass);
                c.Rectangle(-.335 + i * .165, -.28, .01, .28, inks.Ink);
                c.Rectangle(-.4 + i * .165, -.2, .14, .01, inks.Ink);
            }
            // The towers come after the arches and cover their outer edges: a tower at .53 reaches
            // from .46 to .60, and the arch ends at .5.
            foreach (var side in (int[])[-1, 1]) Tower(c, side * .53, wall, trim, shade, roof);
            c.Glow(0, -.45, .9, .7, inks.Lamp, .35 * inks.Dark);
        });
        // The clock hangs .1 above the point where the bars meet and has a radius of .125, so it
        // hides the joint. It has to be painted after the building.
        stage.Clock(at, above: Sill + .1, radius: .125, rod: false);
    }

    /// <summary>
    /// One wall runs the whole width from -1 to 1. It is painted before the hall, which then covers
    /// its middle, so only the two ends remain as wings.
    /// </summary>
    static void Wings(SKCanvas c, Inks inks, SKColor wall, SKColor trim, SKColor shade, SKColor roof)
    {
        c.Shape($"M-1,-.45l.06,-.07H.94l.06,.07z", roof);
        c.Rectangle(-.97, -.45, 1.94, .45, wall);
        c.Rectangle(-1, -.46, 2, .03, trim);
        c.Rectangle(-.97, -.05, 1.94, .05, shade);
        foreach (var x in (double[])[-.9, -.74, .64, .8])
        {
            c.Arch(x - .015, -.09, .13, .3, trim);
            // Two of the four windows stay dark in the evening. The test compares doubles exactly
            // and works because the same literals stand in the list above; a window that is moved
            // must be changed in both places.
            c.Arch(x, -.09, .1, .27, inks.ByLight(inks.Pane, x is -.74 or .8 ? inks.Pane : inks.Lamp));
            c.Rectangle(x + .045, -.36, .01, .27, shade);
        }
    }

    /// <summary>
    /// Both towers have their dark strip on the right, from x + .02 to x + .07, so the light falls
    /// from the left on each. Mirroring one of them would break that.
    /// </summary>
    static void Tower(SKCanvas c, double x, SKColor wall, SKColor trim, SKColor shade, SKColor roof)
    {
        c.Rectangle(x - .07, -.74, .14, .74, wall);
        c.Rectangle(x + .02, -.74, .05, .74, shade);
        c.Rectangle(x - .085, -.76, .17, .03, trim);
        c.Rectangle(x - .085, -.47, .17, .025, trim);
        c.Arch(x - .025, -.54, .05, .15, shade);
        c.Shape($"M{x - .08},-.76L{x},-.93L{x + .08},-.76z", roof);
        c.Rectangle(x - .07, -.05, .14, .05, shade);
    }

    /// <summary>It stops everywhere. Its other end is still in the station.</summary>
    static void LocalTrain(Stage stage, double at)
    {
        const double Length = 7.5;
        var inks = stage.Inks;
        var paint = inks.ByLight(Color("#3F7A62"), Color("#2C5A4C"));
        stage.Stand(at, .28, c =>
        {
            c.Rectangle(.2, -.2, Length, .2, inks.Ink);
            c.Shape($"M0,-.16L.04,-.5L.2,-.92Q.24,-1 .36,-1H{Length}V-.16z", paint);
            c.Shape($"M.03,-.42H{Length}v.07H.02z", Inks.Paper);
            c.Shape($"M.09,-.52L.22,-.86H.36V-.52z", inks.ByLight(inks.Pane, inks.Shine));
            // Windows follow every .42. Numbers 1, 5, 9 and so on sit in a door, which is painted
            // first and shows .03 on either side; numbers 2, 5, 8 and so on have a passenger.
            // Number 5 gets both.
            for (var (x, i) = (.5, 0); x < Length; x += .42, i++)
            {
                var door = i % 4 == 1;
                if (door) c.Rectangle(x - .03, -.88, .36, .7, Mix(paint, inks.Ink, .35));
                c.RoundRectangle(x, -.82, .3, .32, .03, inks.ByLight(Mix(inks.Pane, inks.Shine, .3), Mix(inks.Lamp, inks.Shine, .4)));
                if (i % 3 == 2) c.Bust(x + .15, -.5, .2, inks.Ink);
            }
            c.Outline($"M1.3,-1l.22,-.2l.22,.2M1.36,-1.2h.32", inks.Ink, .025);
            c.Oval(.07, -.28, .05, .05, inks.Shine);
            c.Glow(.02, -.28, 1.1, .6, inks.Lamp, .8 * inks.Dark);
        }, above: .03);
        // The platform goes over the train and hides the lowest part of its dark underframe, which
        // starts at .03 while the platform reaches .055.
        stage.Block(at - .01, 1, 0, .055, Mix(inks.Street, inks.Ink, .35));
    }

    static void Canopy(Stage stage, double from, double to)
    {
        var iron = Mix(stage.Inks.Ink, stage.Inks.Back, .2);
        for (var i = 0; i < 3; i++)
        {
            // The product is a double before it is divided, so thirds survive: from .59 to .76 the
            // posts stand at .605, .662 and .718.
            var at = from + .015 + (to - from) * i / 3;
            stage.Block(at, at + .003, 0, .42, iron);
            stage.Glow(at + .02, .40, .25, stage.Inks.Lamp, .5 * stage.Inks.Dark);
        }
        stage.Block(from, to, .42, .45, iron);
        stage.Block(from, to, .445, .455, Mix(iron, stage.Inks.Shine, .4));
    }

    /// <summary>The fitness club: by day its big window shows the sky, in the evening everybody who is in.</summary>
    static void Club(Stage stage, double at)
    {
        const double Width = 1.4;
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#DCE0D4"), Color("#4A5C70"));
        var isOpen = stage.IsOpen(Scenes.Baltiyskaya.Club);
        // By day the water has one colour whether the club is open or not; in the evening it
        // shines only while the club is open.
        var (shade, water) = (Mix(wall, inks.Ink, .35), inks.ByLight(Color("#5FA8A8"), isOpen ? Color("#5CC4BE") : Color("#1E3E4A")));
        stage.Stand(at, 1, c =>
        {
            // The barbell goes up before the walls, so the cornice covers its feet.
            c.At(Width * .5, -.81, .115, roof => Barbell(roof, inks));
            c.Rectangle(0, -.8, Width, .8, wall);
            c.Rectangle(-.02, -.82, Width + .04, .04, shade);
            c.Rectangle(0, -.31, Width, .31, shade);
            UpperWindow(c, inks, .07, -.74, Width - .14, .37, isLit: isOpen && !inks.IsDay);
            for (var i = 0; i < 6; i++)
            {
                // The fourth pane would run from .715 to .90, where the door is.
                if (i == 3) continue;
                c.Rectangle(.07 + i * .215, -.24, .185, .16, water);
                c.Outline($"M{.08 + i * .215},-.15q.02,-.03 .04,0t.04,0t.04,0t.04,0", Inks.Paper.Alpha(isOpen ? .8 : .3), .01);
            }
            c.Rectangle(.70, -.27, .24, .27, inks.Ink);
            c.Rectangle(.72, -.25, .2, .25, isOpen ? inks.ByLight(Mix(inks.Pane, inks.Shine, .4), Mix(inks.Lamp, inks.Shine, .3)) : inks.Pane);
            c.Rectangle(.815, -.25, .01, .25, inks.Ink);
            c.Rectangle(.665, -.31, .31, .025, Inks.Ochre);
        });
    }

    static void UpperWindow(SKCanvas c, Inks inks, double x, double y, double width, double height, bool isLit)
    {
        c.Rectangle(x - .015, y - .015, width + .03, height + .03, inks.Ink);
        if (!isLit)
        {
            c.FadeDown(x, y, width, height, (0, Mix(inks.Pane, inks.SkyTop, .35)), (1, Mix(inks.Pane, inks.Horizon, .4)));
            for (var i = 0; i < 3; i++) c.Shape($"M{x + .2 + i * .42},{y}h.09l-.12,{height}h-.09z", inks.Shine.Alpha(inks.ByLight(.22, .06)));
        }
        else
        {
            c.FadeDown(x, y, width, height, (0, Mix(inks.Lamp, inks.Shine, .65)), (1, inks.Lamp));
            c.Glow(x + width / 2, y + height / 2, width * .75, height * 1.6, inks.Lamp, .4);
            for (var i = 0; i < 4; i++)
            {
                // The machines stand on the lower edge of the window, which is why y + height is
                // their ground. The runners are painted before the window bars, so they are seen
                // behind them.
                c.At(x + .14 + i * width * .24, y + height, .31, machine =>
                {
                    Treadmills.Treadmill(machine, inks.Ink);
                    Treadmills.Runner(machine, inks.Ink, late: i % 2 == 1);
                });
            }
        }
        for (var i = 1; i < 4; i++) c.Rectangle(x + width * i / 4 - .004, y, .008, height, inks.Ink);
    }

    /// <summary>
    /// Zero is the middle of the stand at roof level. Taking half the width off each plate's x
    /// keeps the two sides symmetrical.
    /// </summary>
    static void Barbell(SKCanvas c, Inks inks)
    {
        foreach (var x in (double[])[-1.5, 1.5]) c.Shape($"M{x - .3},0L{x - .07},-.66h.14L{x + .3},0z", inks.Ink);
        c.Rectangle(-3, -.76, 6, .16, inks.Ink);
        foreach (var side in (int[])[-1, 1])
        {
            c.RoundRectangle(side * 2.2 - .17, -1.3, .34, 1.25, .1, Inks.Ochre);
            c.RoundRectangle(side * 2.6 - .14, -1.1, .28, .85, .1, inks.ByLight(Inks.Copper, Color("#256A66")));
        }
    }

    /// <summary>It shuts at seven; until then the whole street smells of it.</summary>
    static void Burgerholm(Stage stage, double at)
    {
        var inks = stage.Inks;
        var copper = inks.ByLight(Inks.Copper, Color("#1E4C52"));
        var isOpen = stage.IsOpen(Scenes.Baltiyskaya.Restaurant);
        stage.Stand(at, 1, c =>
        {
            // Smoke first, then the chimney, then the house: each covers the lower end of the one
            // before. Smoke and guests appear only while the place is open, by day or in the
            // evening.
            if (isOpen)
            {
                c.Outline($"M.3,-.52c-.05,-.08 .07,-.12 .02,-.2s.08,-.12 .04,-.2", inks.Shine.Alpha(.55), .035);
                c.Outline($"M.34,-.52c.05,-.07 -.03,-.1 .03,-.17", inks.Shine.Alpha(.4), .03);
            }
            c.Rectangle(.28, -.53, .08, .12, inks.Ink);
            c.Rectangle(-.4, -.43, .8, .43, copper);
            c.Rectangle(-.42, -.45, .84, .035, Mix(copper, inks.Ink, .4));
            c.Rectangle(-.35, -.28, .5, .22, isOpen ? Mix(inks.Pane, inks.Lamp, .6) : inks.Pane);
            c.Rectangle(.2, -.29, .14, .29, isOpen ? Mix(inks.Pane, inks.Lamp, .45) : inks.Pane);
            if (isOpen) foreach (var x in (double[])[-.25, .02]) c.Bust(x, -.06, .11, inks.Ink);
            c.Rectangle(-.11, -.28, .012, .22, inks.Ink);
            Stalls.Awning(c, -.39, -.35, .78, .1, inks.ByLight(Inks.Ochre, Color("#7A6038")), inks.ByLight(Inks.Paper, Color("#8A8474")));
            c.Rectangle(-.09, -.55, .03, .12, inks.Ink);
            c.At(-.075, -.7, .21, sign => Burgers.Sign(sign, inks));
            c.Glow(-.075, -.7, .42, .42, Color("#7FD0C8"), .3 * inks.Dark);
        });
    }
}
