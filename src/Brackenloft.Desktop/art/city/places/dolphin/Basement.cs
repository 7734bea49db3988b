/*
 * Paints a corridor in which each door has a pipe of its own colour. Scenery walks one table of
 * position, paint and sign, and for each row calls Pipe and then Door, so a door and its pipe
 * cannot drift apart. Door sets up a round plate and hands it to the sign method from the table.
 * The table holds raw colours, since Pipe and Door each tone them with Indoors themselves.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The basement corridor: five doors, five lamps, and for each door a pipe that knows where it has to turn off.</summary>
public static class Basement
{
    const double DoorHigh = .62;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#B4BCA4"));
        stage.Dado(.36, Color("#5C7A70"), Inks.Paper);
        (double At, SKColor Paint, Action<SKCanvas, SKColor> Sign)[] doors =
        [
            (.075, Color("#7A6AA0"), Linen), (.235, Color("#B8703A"), Flame), (.395, Color("#C99A34"), Bolt),
            (.555, Color("#3F7A5C"), Fork), (.915, Color("#2F7E9A"), Steam),
        ];
        // Rows must stay in order from left to right. Pipes enter from the right, and each lies
        // .058 lower than the one before, so a pipe turns down before it can meet the drops
        // further left; in another order they would cross.
        for (var i = 0; i < doors.Length; i++)
        {
            var (at, paint, sign) = doors[i];
            // The fourth pipe, at .955 - 3 * .058 = .781, still has to pass over the last door.
            // Its underside at about .76 only just clears the lamp hood, whose top is at 1.21 *
            // .62 = .75.
            Pipe(stage, at + .058, .955 - i * .058, paint);
            Door(stage, at, paint, sign);
        }
        stage.Leak(.672, .70);
        LaundryTrolley.Draw(stage, .785, .50, Color("#D9B878"), things: c => c.At(.28, -.56, .34, sock => LaundryTrolley.Sock(sock, inks)));
        // The person is there by day only; the trolley stays at all hours.
        if (inks.IsDay) stage.Person(.718, .62, details: c =>
        {
            c.Shape($"M-.06,-.74L-.04,-.60H.07L.09,-.74L.12,-.26H-.12z", inks.Indoors(Color("#F6F1E6")));
            c.Outline($"M.07,-.70L.13,-.58L.25,-.76", inks.Ink, .045);
        });
    }

    /// <summary>It comes from the right with all the others and goes down beside its own door.</summary>
    static void Pipe(Stage stage, double at, double above, SKColor paint)
    {
        const double Valve = .50;
        var (inks, h) = (stage.Inks, stage.Ground);
        var (metal, thick, x, y) = (inks.Indoors(paint), h * .044, stage.Across(at), stage.Up(above));
        void Run(SKColor color, double shift, double width) =>
            stage.Canvas.Outline($"M{stage.Width + thick},{y + shift}H{x + thick * 1.2 + shift}Q{x + shift},{y + shift} {x + shift},{y + thick * 1.2 + shift}V{stage.Up(.30)}", color, width);
        // Three strokes along one path make the pipe round: a dark one at full width, then
        // narrower ones shifted up and left, so the shadow remains below and on the right. The
        // path starts one thickness beyond the right edge, which keeps its end out of sight.
        Run(Mix(metal, inks.Ink, .38), 0, thick);
        Run(metal, -thick * .1, thick * .76);
        Run(Mix(metal, inks.Shine, .5), -thick * .2, thick * .16);
        for (var flange = x + h * .5; flange < stage.Width; flange += h * 1.1) stage.Canvas.RoundRectangle(flange, y - thick * .68, thick * .6, thick * 1.36, thick * .1, Mix(metal, inks.Ink, .35));
        // The collar spans roughly .32 to .29 and so covers the cut end of the pipe at .30.
        stage.Canvas.RoundRectangle(x - thick, stage.Up(.32), thick * 2, thick * .7, thick * .15, Mix(metal, inks.Ink, .45));
        stage.Canvas.At(x, stage.Up(Valve), h * .042, wheel => Plumbing.Handwheel(wheel, inks.Indoors(Inks.Paper), inks.Ink));
    }

    /// <summary>A steel door; <paramref name="sign"/> tells what lies behind, in a circle of radius one.</summary>
    static void Door(Stage stage, double at, SKColor paint, Action<SKCanvas, SKColor> sign) => stage.Stand(at, DoorHigh, c =>
    {
        var inks = stage.Inks;
        // From here on paint is the toned colour, in the sign callback too, so callers must pass
        // the raw one.
        paint = inks.Indoors(paint);
        c.Rectangle(-.36, -1.04, .72, 1.04, Mix(paint, inks.Ink, .5));
        c.Rectangle(-.31, -1, .62, 1, paint);
        c.Rectangle(.22, -1, .09, 1, Mix(paint, inks.Ink, .15));
        c.Rectangle(-.24, -.22, .46, .14, Mix(paint, inks.Ink, .22));
        c.Oval(.23, -.44, .035, .035, inks.Ink);
        c.Line(.23, -.44, .12, -.44, inks.Ink, .03);
        // One unit on the plate is .20 door units. Signs have to stay within radius one or they
        // spill onto the door.
        c.At(-.02, -.70, .20, circle =>
        {
            circle.Oval(0, 0, 1, 1, inks.Indoors(Inks.Paper));
            sign(circle, Mix(paint, inks.Ink, .25));
        });
        c.Shape($"M-.14,-1.10a.14,.11 0 0 1 .28,0z", inks.Ink);
        c.Oval(0, -1.10, .10, .045, Mix(inks.Lamp, inks.Shine, .6));
        // The light comes last so that it falls over hood, sign and door; it grows from .45 as
        // Dark rises.
        c.Glow(0, -1.02, .85, .75, inks.Lamp, .45 + .3 * inks.Dark);
    });

    static void Linen(SKCanvas c, SKColor color) =>
        c.Shape($"M-.3,-.5Q0,-.3 .3,-.5L.68,-.24L.5,.06L.34,-.04V.56H-.34V-.04L-.5,.06L-.68,-.24z", color);

    static void Flame(SKCanvas c, SKColor color) =>
        c.Shape($"M.04,-.74C.1,-.4 .5,-.2 .46,.2C.44,.5 .2,.64 0,.64C-.24,.64 -.46,.46 -.46,.16C-.46,-.04 -.34,-.16 -.26,-.34C-.2,-.2 -.14,-.12 -.06,-.1C-.1,-.36 -.08,-.56 .04,-.74z", color);

    static void Bolt(SKCanvas c, SKColor color) => c.Shape($"M.2,-.72L-.42,.1H-.04L-.2,.72L.42,-.14H.04z", color);

    static void Steam(SKCanvas c, SKColor color)
    {
        // Each wave climbs from .56 to -.56, and the t mirrors the first bend, so it leans left
        // and then right.
        foreach (var x in (double[])[-.36, 0, .36]) c.Outline($"M{x},.56q-.24,-.28 0,-.56t0,-.56", color, .15);
    }

    static void Fork(SKCanvas c, SKColor color)
    {
        // The middle tine shares x -.22 with the handle below, which keeps the fork in line; the
        // knife is the single shape at the end.
        foreach (var x in (double[])[-.36, -.22, -.08]) c.Line(x, -.6, x, -.2, color, .07);
        c.Rectangle(-.4, -.24, .36, .1, color);
        c.Line(-.22, -.2, -.22, .62, color, .12);
        c.Shape($"M.16,-.62Q.46,-.5 .42,0H.3V.62H.16z", color);
    }
}
