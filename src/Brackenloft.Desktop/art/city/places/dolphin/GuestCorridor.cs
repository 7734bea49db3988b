/*
 * Paints the guest corridors and the floor in front of them. A caller picks Second, Third or
 * Fourth; each runs Hall first, which lays the wall and the things common to the floors, and then
 * adds its own pieces on top, so later calls hide earlier ones. Positions along the wall are
 * fractions of the stage, while Stage.Stand gives a drawing its own units, with the foot at y 0
 * and the top near y -1. Depth, End and Side paint the corridor running away behind an opening at
 * the left. Ground is called separately and meets that opening through shared constants.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>
/// The three guest floors. Doors, lamps, the linen trolley and the river at the end are the same everywhere;
/// the right half of the wall belongs to what each floor is known for.
/// </summary>
public static class GuestCorridor
{
    /// <summary>
    /// Edges of the opening as fractions of the width. Hall places the glass and the jambs by From
    /// and To, and Ground centres the runner on Middle, (.022 + .222) / 2 = .122, so moving the
    /// opening here carries the runner along.
    /// </summary>
    const double From = .022, To = .222, Middle = (From + To) / 2;

    static readonly SKColor Runner = Color("#235A74");

    /// <summary>
    /// Colours before any lighting. Code that paints with them directly runs them through
    /// Inks.Indoors first; Stage.Scales and Stage.Dado receive them as they are.
    /// </summary>
    sealed record Decor(SKColor Paper, SKColor Print, SKColor Dado, SKColor Door);

    static readonly Decor
        Sand = new(Color("#D9B878"), Color("#A87A3C"), DolphinStyle.Bottle, Color("#3A7690")),
        Reed = new(Color("#A9C2A0"), Color("#6E9474"), Color("#2C5872"), Color("#2F6F5C")),
        Sky = new(Color("#B4D0D4"), Color("#7CA4B0"), Color("#E8DCBC"), Color("#C08A3C"));

    /// <summary>Second floor: everybody who has managed the house, and the plant that managed them.</summary>
    public static void Second(Stage stage)
    {
        // Hall has to come first, because its wallpaper would cover whatever had been drawn before
        // it.
        Hall(stage, Sand, layers: 4);
        Shoes(stage, .237);
        stage.Extinguisher(.502);
        ManagerPhotographs.Draw(stage, .565, .058);
        ShoeMachine(stage, .585);
        Bench(stage, .795);
    }

    /// <summary>Third floor: a boat that has never been nearer to the water.</summary>
    public static void Third(Stage stage)
    {
        Hall(stage, Reed, layers: 2);
        foreach (var at in (double[])[.237, .487]) Shoes(stage, at);
        stage.Stand(.585, .90, c => Door(c, stage.Inks, Reed.Door));
        foreach (var at in (double[])[.665, .935]) stage.ShellLamp(at, .64, .16);
        // The picture is painted before the boat at the same .80, so the boat stands in front
        // wherever the two overlap.
        Seascape.Draw(stage, .80, .81, .27);
        StoreBoat.Draw(stage, .80);
    }

    /// <summary>Fourth floor: the last window before the roof.</summary>
    public static void Fourth(Stage stage)
    {
        Hall(stage, Sky, layers: 3);
        RoofLanding.Draw(stage);
    }

    static void Hall(Stage stage, Decor decor, int layers)
    {
        stage.Scales(decor.Paper, decor.Print);
        stage.Dado(.24, decor.Dado, DolphinStyle.Brass);
        // The lamp hangs midway between these doors, (.285 + .445) / 2 = .365, and the trolley is
        // parked just left of it. Move the three together.
        foreach (var at in (double[])[.285, .445]) stage.Stand(at, .90, c => Door(c, stage.Inks, decor.Door));
        stage.ShellLamp(.365, .64, .16);
        Trolley(stage, .360, layers);
        // The opening is laid over paper and dado that are already painted. The jambs come after
        // it and hide its two edges.
        stage.Glass(From, To, 0, 1, hall => Depth(hall, decor));
        foreach (var x in (double[])[From, To])
        {
            stage.Stand(x, 1, c =>
            {
                c.Rectangle(-.035, -1, .07, 1, stage.Inks.Indoors(DolphinStyle.Ivory));
                c.Rectangle(-.055, -.07, .11, .07, stage.Inks.Indoors(decor.Dado));
            });
        }
    }

    /// <summary>The runner comes out of the depth and ends under the reader's feet.</summary>
    public static void Ground(Floor floor)
    {
        floor.Polished(Color("#7A5638"), .6);
        // A trapezoid around Middle: near and far are half widths, at the front and the back edge
        // of the floor. With near .42 the front runs from .122 - .42 = -.298 to .542, so its left
        // corner lies outside the picture.
        void Strip(double near, double far, SKColor color) => floor.Canvas.Shape(
            $"M{floor.Width * (Middle - far)},{floor.Ground}H{floor.Width * (Middle + far)}L{floor.Width * (Middle + near)},{floor.Height}H{floor.Width * (Middle - near)}z", color);
        var (brass, cloth) = (floor.Inks.Indoors(DolphinStyle.Brass), floor.Inks.Indoors(Runner));
        // Widest first, each strip covering the middle of the one before. Brass at .42 under cloth
        // at .40 leaves a border .02 wide in front but only .002 at the back, which makes it
        // recede; .35 under .34 gives the thinner inner line. In another order the cloth would
        // bury the brass.
        Strip(.42, .040, brass.Alpha(.75));
        Strip(.40, .038, cloth.Alpha(.9));
        Strip(.35, .033, brass.Alpha(.55));
        Strip(.34, .032, cloth);
        // Laid last, so that the shade, clear at the back and half ink in front, falls on boards
        // and runner alike.
        floor.Canvas.FadeDown(0, floor.Ground, floor.Width, floor.Depth, (0, floor.Inks.Ink.Alpha(0)), (1, floor.Inks.Ink.Alpha(.5)));
    }

    /// <summary>
    /// The stage passed in is the opening's own: 0 to 1 spans the glass here, not the whole wall.
    /// The end wall is painted before the two sides.
    /// </summary>
    static void Depth(Stage hall, Decor decor)
    {
        var inks = hall.Inks;
        hall.Fade(0, 1, 0, 1, inks.Indoors(DolphinStyle.Ivory), Mix(inks.Indoors(DolphinStyle.Ivory), inks.Ink, .3));
        End(hall, decor);
        foreach (var left in (bool[])[true, false]) hall.Recede(left, .5, 1.05, c => Side(c, inks, decor));
    }

    static void End(Stage hall, Decor decor)
    {
        var inks = hall.Inks;
        hall.Block(.25, .75, 0, .56, inks.Indoors(decor.Paper));
        hall.WideWindow(.36, .64, .12, .50, DolphinStyle.Ivory, view => view.River(disc: .5, .3, .74), panes: 2);
        hall.Glow(.5, .3, .5, inks.Shine, inks.ByLight(.5, .2));
    }

    static void Side(SKCanvas c, Inks inks, Decor decor)
    {
        // The bands start at -1 and are Length + 1 wide, so the wall stops at 4.4. Both sides
        // share this drawing; Recede is told which one it is placing.
        const double Length = 4.4;
        var wall = Mix(inks.Indoors(decor.Paper), inks.Ink, .16);
        c.Rectangle(-1, -1, Length + 1, 1, wall);
        c.Rectangle(-1, -.24, Length + 1, .24, inks.Indoors(decor.Dado));
        c.Rectangle(-1, -.25, Length + 1, .02, inks.Indoors(DolphinStyle.Brass));
        for (var i = 0; i < 3; i++)
        {
            // Doors start at .35, 1.75 and 3.15. Each lamp sits at x + 1.05, beyond the frame's
            // edge at x + .78; the last is at 4.20, so a fourth door would need a greater Length.
            var x = .35 + i * 1.4;
            c.Rectangle(x - .08, -.80, .86, .80, inks.Indoors(DolphinStyle.Ivory));
            c.Rectangle(x, -.76, .70, .76, inks.Indoors(decor.Door));
            c.Rectangle(x + .12, -.68, .46, .26, Mix(inks.Indoors(decor.Door), inks.Ink, .3));
            // Save and Restore confine the move and the scaling to this lamp. Without them the
            // next door would be drawn shifted and shrunk.
            c.Save();
            c.Translate((float)(x + 1.05), -.56f);
            c.Scale(.26f, .13f);
            DolphinStyle.ShellLamp(c, inks);
            c.Restore();
        }
    }

    /// <summary>It has a brass fish for a handle.</summary>
    static void Door(SKCanvas c, Inks inks, SKColor paint)
    {
        var (frame, door, brass) = (inks.Indoors(DolphinStyle.Ivory), inks.Indoors(paint), inks.Indoors(DolphinStyle.Brass));
        c.Rectangle(-.29, -1, .58, 1, frame);
        c.Rectangle(-.31, -1.02, .62, .05, Mix(frame, inks.Shine, .4));
        // The ink reaches .01 beyond the leaf at left, right and top, which remains visible as the
        // dark gap around the door.
        c.Rectangle(-.23, -.94, .46, .94, inks.Ink);
        c.Rectangle(-.22, -.93, .44, .93, door);
        // y is a panel's top edge: the upper runs from -.86 to -.50, the lower from -.42 to -.08.
        // The lighter field is inset by .02 at the top and .015 elsewhere, leaving a dark
        // moulding.
        foreach (var (y, high) in (ReadOnlySpan<(double, double)>)[(-.86, .36), (-.42, .34)])
        {
            c.Rectangle(-.15, y, .30, high, Mix(door, inks.Ink, .28));
            c.Rectangle(-.135, y + .02, .27, high - .035, Mix(door, inks.Shine, .08));
        }
        c.Rectangle(-.05, -.74, .10, .10, brass);
        c.Shape($"M.10,-.46Q.15,-.50 .19,-.46L.215,-.48V-.43L.19,-.45Q.15,-.41 .10,-.46z", brass);
    }

    /// <summary><paramref name="layers"/> of linen lie on each of its shelves.</summary>
    static void Trolley(Stage stage, double at, int layers) => stage.Stand(at, .44, c =>
    {
        var inks = stage.Inks;
        SKColor[] linen = [inks.Indoors(Color("#FFF6E2")), inks.Indoors(Color("#8FC4C8"))];
        foreach (var x in (double[])[-.48, .42]) c.Rectangle(x, -.95, .05, .88, inks.Indoors(DolphinStyle.Brass));
        foreach (var x in (double[])[-.45, .45]) c.Oval(x, -.06, .06, .06, inks.Ink);
        foreach (var y in (double[])[-.16, -.58])
        {
            c.Rectangle(-.50, y, 1, .05, inks.Indoors(DolphinStyle.Mahogany));
            // i % 3 picks the pile and i / 3, a whole-number division, the layer. Adding the layer
            // to i keeps a pile in one colour: i = 1, 4, 7 give 1, 5, 9, all odd, where i alone
            // would alternate. Four layers on the lower shelf top out at -.465; a fifth would
            // reach -.54 and run into the upper board, whose underside is at -.53.
            for (var i = 0; i < layers * 3; i++) c.RoundRectangle(-.42 + i % 3 * .28, y - .08 - i / 3 * .075, .25, .065, .03, linen[(i + i / 3) % 2]);
        }
        c.Shape($"M.47,-.86H.80L.74,-.20Q.62,-.14 .50,-.20z", inks.Indoors(Color("#D8C8A4")));
        c.Line(.47, -.86, .80, -.86, inks.Ink, .03);
        c.Line(-.36, -1.2, -.28, -.58, inks.Indoors(Color("#B98A58")), .03);
    });

    static void Shoes(Stage stage, double at) => stage.Stand(at, .09, c =>
    {
        // A shoe is .42 + .54 = .96 long, so the step of 1.1 leaves .14 between the two.
        foreach (var x in (double[])[0, 1.1]) c.Shape($"M{x},-.9h.42v.34q.5,.1 .54,.56H{x}z", stage.Inks.Indoors(Color("#A8683E")));
    });

    /// <summary>For whoever wants to look at managers sitting down. The can is for Tuesdays.</summary>
    static void Bench(Stage stage, double at) => stage.Stand(at, .17, c =>
    {
        var inks = stage.Inks;
        var (wood, tin) = (inks.Indoors(Color("#A8683E")), inks.Indoors(DolphinStyle.Brass));
        foreach (var x in (double[])[-2.1, -.1, 1.9]) c.Shape($"M{x},-.8h.2l-.04,.8h-.12z", Mix(wood, inks.Ink, .35));
        c.Rectangle(-2.3, -.82, 4.6, .16, wood);
        c.RoundRectangle(-2.25, -1.02, 4.5, .24, .1, inks.Indoors(Color("#3F7FA0")));
        // The can's foot is at -1.02, the upper edge of the cushion; raise or lower them together.
        c.Shape($"M1.2,-1.02V-1.62H1.72V-1.02z", tin);
        c.Outline($"M1.22,-1.14L.86,-1.64M1.72,-1.5C2.1,-1.5 2.06,-1.1 1.74,-1.12", tin, .08);
        c.Shape($"M.70,-1.60L.96,-1.76L.98,-1.66L.78,-1.54z", tin);
    });

    /// <summary>Two brushes, and a drawer for what they have taken off.</summary>
    static void ShoeMachine(Stage stage, double at) => stage.Stand(at, .25, c =>
    {
        var inks = stage.Inks;
        var (steel, brass) = (inks.Indoors(Color("#C4D0CC")), inks.Indoors(DolphinStyle.Brass));
        c.RoundRectangle(-.62, -1, 1.24, .56, .1, inks.Indoors(DolphinStyle.River));
        c.Rectangle(-.62, -.5, 1.24, .07, brass);
        c.Rectangle(-.5, -.45, 1, .36, inks.Ink);
        c.Rectangle(-.66, -.1, 1.32, .1, steel);
        foreach (var (x, hair) in (ReadOnlySpan<(double, SKColor)>)[(-.27, Color("#E8CF98")), (.27, Color("#6A4430"))])
        {
            for (var i = 0; i < 12; i++)
            {
                // Twelve bristles at 30 degrees make a full turn. Reaching .23 from -.27 and .27,
                // they end at the sides of the dark opening, -.5 and .5, and leave .08 between the
                // brushes. The hub follows to cover the point where they meet.
                var turn = Math.PI * i / 6;
                c.Line(x, -.36, x + Math.Cos(turn) * .23, -.36 + Math.Sin(turn) * .23, inks.Indoors(hair), .07);
            }
            c.Oval(x, -.36, .06, .06, brass);
        }
        c.Oval(0, -.76, .08, .08, brass);
    });
}
