/*
 * Paints a row of framed portraits in which the sitter changes and a potted plant grows from one
 * picture to the next. Draw walks the Managers table and one place beyond it, where Nail takes the
 * turn of Photograph, and Light hangs a lamp over every place. Photograph clips to the picture,
 * draws the sitter from the table and lets Plant work out its size from the place in the row. The
 * order of the table is therefore the order on the wall and the age of the plant.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Seven managers and one plant. The managers have stayed the same size.</summary>
public static class ManagerPhotographs
{
    /// <summary>
    /// Bottom edge of the picture inside the frame. The clip, the sitter and the pot are all placed
    /// from it, so they move together.
    /// </summary>
    const double Floor = -.08;

    /// <summary>
    /// Look paints hair, hats and glasses over a bare head whose centre is at (0, -.17). It is
    /// given the hair colour after Indoors has been applied.
    /// </summary>
    static readonly (SKColor Coat, SKColor Hair, Action<SKCanvas, SKColor> Look)[] Managers =
    [
        (Color("#3E4A52"), Color("#2A2422"), (c, hair) =>
        {
            c.Rectangle(-.075, -.35, .15, .11, hair);
            c.Rectangle(-.115, -.25, .23, .025, hair);
        }),
        (Color("#6A4A3A"), Color("#8E8C88"), (c, hair) =>
        {
            c.Shape($"M-.09,-.19C-.1,-.31 .1,-.31 .09,-.19L.05,-.24H-.05z", hair);
            c.Shape($"M-.08,-.145Q0,-.20 .08,-.145Q0,-.12 -.08,-.145z", hair);
        }),
        (Color("#2F5A58"), Color("#5A3422"), (c, hair) =>
        {
            c.Oval(0, -.325, .05, .045, hair);
            c.Shape($"M-.09,-.17C-.1,-.33 .1,-.33 .09,-.17L.05,-.24H-.05z", hair);
        }),
        (Color("#4A4258"), Color("#3A2C26"), (c, hair) => c.Shape($"M-.09,-.19H.09C.09,-.02 -.09,-.02 -.09,-.19z", hair)),
        (Color("#7A6A44"), Color("#8A4A2A"), (c, hair) =>
        {
            c.Shape($"M-.12,-.06C-.14,-.36 .14,-.36 .12,-.06L.07,-.07V-.23H-.07V-.07z", hair);
        }),
        (Color("#34506A"), Color("#20262E"), (c, hair) =>
        {
            c.Shape($"M-.095,-.23C-.1,-.34 .08,-.34 .09,-.24H.15V-.215H-.095z", hair);
            foreach (var x in (double[])[-.04, .04]) c.Frame(x - .03, -.205, .06, .045, .02, hair, .014);
        }),
        (Color("#5A3A40"), Color("#4A3020"), (c, hair) => c.Shape($"M-.09,-.19C-.12,-.34 .1,-.36 .1,-.2L.02,-.26z", hair)),
    ];

    /// <summary>The row, and after it the nail for the next one.</summary>
    public static void Draw(Stage stage, double first, double step)
    {
        // The <= is deliberate: the seven entries take places 0 to 6 and the nail takes place 7,
        // so the wall needs room up to first + 7 * step.
        for (var i = 0; i <= Managers.Length; i++)
        {
            // A for variable is shared by every lambda made in the loop, so the callback captures
            // a copy of its own.
            var place = i;
            stage.Stand(first + step * i, .50, c =>
            {
                if (place < Managers.Length) Photograph(c, stage.Inks, place);
                else Nail(c, stage.Inks);
                Light(c, stage.Inks);
            }, above: .335);
        }
    }

    static void Photograph(SKCanvas c, Inks inks, int place)
    {
        var (coat, hair, look) = Managers[place];
        c.Rectangle(-.30, -1, .60, 1, inks.Indoors(DolphinStyle.Mahogany));
        c.Rectangle(-.275, -.975, .55, .95, inks.Indoors(DolphinStyle.Brass));
        c.Rectangle(-.255, -.955, .51, .91, inks.Indoors(Color("#F7EBD0")));
        c.Save();
        // The box ends at -.92 + .84 = -.08, which is Floor. Backdrop, shoulders and wainscot run
        // slightly past it and are trimmed here, leaving no gap at the bottom.
        c.ClipRect(Box(-.225, -.92, .45, .92 + Floor));
        c.Rectangle(-.225, -.92, .45, .92, inks.Indoors(Color("#D9BE90")));
        c.Rectangle(-.225, -.19, .45, .12, inks.Indoors(Color("#B08A5C")));
        c.At(-.085, Floor - .19, 1, person =>
        {
            person.Shape($"M-.15,.2V.04Q-.14,-.05 -.04,-.07H.04Q.14,-.05 .15,.04V.2z", inks.Indoors(coat));
            person.Shape($"M-.035,-.07H.035L0,.05z", inks.Indoors(Inks.Paper));
            person.Oval(0, -.17, .078, .10, inks.Indoors(Color("#E8B890")));
            look(person, inks.Indoors(hair));
        });
        // Height goes from .16 in the first picture to .85 in the seventh.
        Plant(c, inks, .16 + .115 * place);
        c.Restore();
    }

    /// <summary>When it had reached the edge of the picture, it went on along it.</summary>
    static void Plant(SKCanvas c, Inks inks, double tall)
    {
        const double X = .125, Pot = Floor - .12, Ceiling = .70;
        var (leaf, stem) = (inks.Indoors(Color("#3F8A5C")), inks.Indoors(Color("#2A5A40")));
        // Growth beyond .70 turns sideways, stretched by 2.2. The fifth plant, .62 tall, is still
        // upright; the sixth, .735, creeps .077 along the top, and the seventh, .85, creeps .33,
        // which ends at x -.205, just short of the left edge.
        var (up, along) = (Math.Min(tall, Ceiling), Math.Max(0, tall - Ceiling) * 2.2);
        c.Outline($"M{X},{Pot}V{Pot - up}q0,-.03 {-along},-.02", stem, .022);
        // Leaves come in pairs every .085 and shrink towards the tip. The smallest plant gets two
        // pairs, at .07 and .155.
        for (var height = .07; height < up + .03; height += .085)
        {
            var size = .075 + .05 * Math.Min(1, up - height + .15);
            foreach (var side in (int[])[-1, 1])
            {
                c.Shape($"M{X},{Pot - height}q{side * size * .5},{-size * 1.1} {side * size * 1.3},{-size * .35}q{-side * size * .5},{size * .6} {-side * size * 1.3},{size * .35}z", side < 0 ? leaf : Mix(leaf, inks.Ink, .22));
            }
        }
        // Hanging leaves grow only on the sideways part: none while along is 0, one in the sixth
        // picture and five in the seventh.
        for (var x = .04; x < along; x += .07) c.Shape($"M{X - x},{Pot - up - .02}q-.08,.03 -.06,.13q.09,-.03 .06,-.13z", leaf);
        c.Shape($"M{X - .07},{Pot}h.14l-.025,.12h-.09z", inks.Indoors(DolphinStyle.River));
    }

    static void Nail(SKCanvas c, Inks inks)
    {
        c.Line(0, -.70, .07, -.58, inks.Ink.Alpha(.45), .035);
        c.Oval(0, -.72, .038, .038, inks.Ink);
        c.Oval(-.010, -.732, .016, .016, inks.Shine);
    }

    static void Light(SKCanvas c, Inks inks)
    {
        c.Line(0, -1.12, 0, -1.04, inks.Indoors(DolphinStyle.Brass), .02);
        c.RoundRectangle(-.13, -1.09, .26, .045, .02, inks.Indoors(DolphinStyle.Brass));
        c.Rectangle(-.11, -1.05, .22, .018, inks.Shine);
        c.Glow(0, -.98, .34, .42, inks.Lamp, .25 + .3 * inks.Dark);
    }
}
