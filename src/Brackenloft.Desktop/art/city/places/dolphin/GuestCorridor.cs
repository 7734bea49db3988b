using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>A guest floor: doors, a lamp beside each, shoes that wait to be cleaned, and the river at the end.</summary>
public static class GuestCorridor
{
    const double From = .765, To = .975, Middle = (From + To) / 2;

    static readonly SKColor Paper = Color("#D9B878"), Print = Color("#A87A3C"), Runner = Color("#235A74");

    public static void Scenery(Stage stage)
    {
        stage.Scales(Paper, Print);
        stage.Dado(.24, DolphinStyle.Bottle, DolphinStyle.Brass);
        foreach (var (at, i) in (ReadOnlySpan<(double, int)>)[(.085, 0), (.265, 1), (.445, 2), (.625, 3)])
        {
            stage.Stand(at, .90, c => Door(c, stage.Inks, ajar: i == 1));
            stage.ShellLamp(at + .062, .60, .15, isOn: i != 2);
        }
        Trolley(stage, .347);
        Shoes(stage, .130);
        Extinguisher(stage, .727);
        stage.Glass(From, To, 0, 1, Depth);
        foreach (var x in (double[])[From, To])
        {
            stage.Stand(x, 1, c =>
            {
                c.Rectangle(-.035, -1, .07, 1, stage.Inks.Indoors(DolphinStyle.Ivory));
                c.Rectangle(-.055, -.07, .11, .07, stage.Inks.Indoors(DolphinStyle.Bottle));
            });
        }
    }

    /// <summary>The runner comes out of the depth and ends under the reader's feet.</summary>
    public static void Ground(Floor floor)
    {
        floor.Polished(Color("#7A5638"), .6);
        void Strip(double near, double far, SKColor color) => floor.Canvas.Shape(
            $"M{floor.Width * (Middle - far)},{floor.Ground}H{floor.Width * (Middle + far)}L{floor.Width * (Middle + near)},{floor.Height}H{floor.Width * (Middle - near)}z", color);
        var (brass, cloth) = (floor.Inks.Indoors(DolphinStyle.Brass), floor.Inks.Indoors(Runner));
        Strip(.42, .040, brass.Alpha(.75));
        Strip(.40, .038, cloth.Alpha(.9));
        Strip(.35, .033, brass.Alpha(.55));
        Strip(.34, .032, cloth);
        floor.Canvas.FadeDown(0, floor.Ground, floor.Width, floor.Depth, (0, floor.Inks.Ink.Alpha(0)), (1, floor.Inks.Ink.Alpha(.5)));
    }

    static void Depth(Stage hall)
    {
        var inks = hall.Inks;
        hall.Fade(0, 1, 0, 1, inks.Indoors(DolphinStyle.Ivory), Mix(inks.Indoors(DolphinStyle.Ivory), inks.Ink, .3));
        End(hall);
        foreach (var left in (bool[])[true, false]) hall.Recede(left, .5, 1.05, c => Side(c, inks));
    }

    static void End(Stage hall)
    {
        var inks = hall.Inks;
        hall.Block(.25, .75, 0, .56, inks.Indoors(Paper));
        hall.WideWindow(.36, .64, .12, .50, DolphinStyle.Ivory, view => view.River(disc: .5, .3), panes: 2);
        hall.Glow(.5, .3, .5, inks.Shine, inks.ByLight(.5, .2));
    }

    static void Side(SKCanvas c, Inks inks)
    {
        const double Length = 4.4;
        var wall = Mix(inks.Indoors(Paper), inks.Ink, .16);
        c.Rectangle(-1, -1, Length + 1, 1, wall);
        c.Rectangle(-1, -.24, Length + 1, .24, inks.Indoors(DolphinStyle.Bottle));
        c.Rectangle(-1, -.25, Length + 1, .02, inks.Indoors(DolphinStyle.Brass));
        for (var i = 0; i < 3; i++)
        {
            var x = .35 + i * 1.4;
            c.Rectangle(x - .08, -.80, .86, .80, inks.Indoors(DolphinStyle.Ivory));
            c.Rectangle(x, -.76, .70, .76, inks.Indoors(DolphinStyle.River));
            c.Rectangle(x + .12, -.68, .46, .26, Mix(inks.Indoors(DolphinStyle.River), inks.Ink, .3));
            c.Save();
            c.Translate((float)(x + 1.05), -.56f);
            c.Scale(.26f, .13f);
            DolphinStyle.ShellLamp(c, inks);
            c.Restore();
        }
    }

    /// <summary>Blue, with a brass fish for a handle.</summary>
    static void Door(SKCanvas c, Inks inks, bool ajar)
    {
        var (frame, door, brass) = (inks.Indoors(DolphinStyle.Ivory), inks.Indoors(Color("#3A7690")), inks.Indoors(DolphinStyle.Brass));
        c.Rectangle(-.29, -1, .58, 1, frame);
        c.Rectangle(-.31, -1.02, .62, .05, Mix(frame, inks.Shine, .4));
        c.Rectangle(-.23, -.94, .46, .94, ajar ? Mix(inks.Lamp, inks.Shine, .4) : inks.Ink);
        if (ajar)
        {
            c.Shape($"M-.23,-.94L.11,-.90V0H-.23z", door);
            c.Shape($"M-.17,-.84L.05,-.81V-.50L-.17,-.51zM-.17,-.42L.05,-.42V-.10H-.17z", Mix(door, inks.Ink, .25));
            c.Oval(.07, -.44, .02, .025, brass);
            c.Glow(.16, -.5, .4, .6, inks.Lamp, .5);
            return;
        }
        c.Rectangle(-.22, -.93, .44, .93, door);
        foreach (var (y, high) in (ReadOnlySpan<(double, double)>)[(-.86, .36), (-.42, .34)])
        {
            c.Rectangle(-.15, y, .30, high, Mix(door, inks.Ink, .28));
            c.Rectangle(-.135, y + .02, .27, high - .035, Mix(door, inks.Shine, .08));
        }
        c.Rectangle(-.05, -.74, .10, .10, brass);
        c.Shape($"M.10,-.46Q.15,-.50 .19,-.46L.215,-.48V-.43L.19,-.45Q.15,-.41 .10,-.46z", brass);
    }

    static void Trolley(Stage stage, double at) => stage.Stand(at, .44, c =>
    {
        var inks = stage.Inks;
        SKColor[] linen = [inks.Indoors(Color("#FFF6E2")), inks.Indoors(Color("#8FC4C8"))];
        foreach (var x in (double[])[-.48, .42]) c.Rectangle(x, -.95, .05, .88, inks.Indoors(DolphinStyle.Brass));
        foreach (var x in (double[])[-.45, .45]) c.Oval(x, -.06, .06, .06, inks.Ink);
        foreach (var y in (double[])[-.16, -.58])
        {
            c.Rectangle(-.50, y, 1, .05, inks.Indoors(DolphinStyle.Mahogany));
            for (var i = 0; i < 12; i++) c.RoundRectangle(-.42 + i % 3 * .28, y - .08 - i / 3 * .075, .25, .065, .03, linen[(i + i / 3) % 2]);
        }
        c.Shape($"M.47,-.86H.80L.74,-.20Q.62,-.14 .50,-.20z", inks.Indoors(Color("#D8C8A4")));
        c.Line(.47, -.86, .80, -.86, inks.Ink, .03);
        c.Line(-.36, -1.2, -.28, -.58, inks.Indoors(Color("#B98A58")), .03);
    });

    static void Shoes(Stage stage, double at) => stage.Stand(at, .09, c =>
    {
        foreach (var x in (double[])[0, 1.1]) c.Shape($"M{x},-.9h.42v.34q.5,.1 .54,.56H{x}z", Mix(stage.Inks.Ink, Color("#7A4A2C"), .3));
    });

    static void Extinguisher(Stage stage, double at) => stage.Stand(at, .26, c =>
    {
        c.RoundRectangle(-.17, -.78, .34, .78, .12, Inks.Red);
        c.Rectangle(-.17, -.46, .34, .16, Inks.Paper);
        c.Rectangle(-.05, -.92, .10, .16, stage.Inks.Ink);
        c.Line(-.05, -.9, .14, -.98, stage.Inks.Ink, .06);
        c.Outline($"M.04,-.86Q.32,-.84 .28,-.36", stage.Inks.Ink, .05);
    }, above: .29);
}
