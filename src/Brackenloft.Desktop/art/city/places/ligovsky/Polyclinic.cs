/*
 * Paints a clinic corridor in perspective, with doors along both sides and a registry at the far
 * end. Scenery lays down the flat walls, lets Doors draw the two receding sides, and then adds
 * lamps, registry and patients. The sides and the central pieces share Middle as their axis.
 * People grow taller the farther they stand from it, which brings them nearer to the viewer.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The polyclinic: a corridor of numbered doors and, at its end, the window everybody wants. Room nine is closed.</summary>
public static class Polyclinic
{
    const double Middle = .5;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Block(0, 1, 0, 1, inks.Indoors(Color("#F2EBD2")));
        stage.Block(.30, .70, 0, .69, inks.Indoors(Color("#CDBB7C")));
        stage.Block(.30, .70, 0, .19, inks.Indoors(Color("#587AA0")));
        // The first number belongs to the nearest door. Odd numbers go left and even ones right,
        // and facing tells Doors which way to turn handles and digits.
        stage.Recede(left: true, Middle, 1, c => Doors(c, inks, [9, 7, 5, 3], facing: 1));
        stage.Recede(left: false, Middle, 1, c => Doors(c, inks, [8, 6, 4, 2], facing: -1));
        // The higher lamp is also the larger, so the two read as a row coming towards the viewer.
        foreach (var (above, size) in (ReadOnlySpan<(double, double)>)[(.76, .9), (.90, 1.1)]) CeilingLamp(stage, above, size);
        Registry(stage);
        // The smallest, nearest the middle, comes first, so the nearer ones overlap it.
        foreach (var (at, tall) in (ReadOnlySpan<(double, double)>)[(.425, .31), (.40, .34), (.34, .42)]) stage.Person(at, tall);
        stage.Scarf(.37, .37, Color("#7C5A88"));
        stage.Scarf(.307, .46, Color("#E9DDC0"));
        foreach (var (at, tall) in (ReadOnlySpan<(double, double)>)[(.605, .25), (.645, .27), (.69, .29)])
        {
            stage.Chair(at, tall, mirrored: true);
            // Exact comparison works here because at holds the very literal from the list. Move
            // the third patient without changing this .69 and the plaster leg disappears. The seat
            // is half the sitter's height.
            stage.Sitting(at, tall, tall / 2, mirrored: true, details: at == .69 ? PlasterLeg : null);
        }
    }

    static void Doors(SKCanvas c, Inks inks, int[] numbers, int facing)
    {
        // The wall ends at 7.4. Four doors start at .55, 2.35, 4.15 and 5.95; a fifth would start
        // at 7.75, beyond the wall, so a longer array needs a greater Depth.
        const double Depth = 7.4, Step = 1.8;
        c.Rectangle(-1, -1.8, Depth + 1, 1.8, inks.Indoors(Color("#E6D69A")));
        c.Rectangle(-1, -.5, Depth + 1, .5, inks.Indoors(Color("#6A8CB0")));
        c.Rectangle(-1, -.53, Depth + 1, .03, inks.Indoors(Inks.Paper));
        var (wood, paint) = (inks.Indoors(Color("#8A6A50")), inks.Indoors(Inks.Paper));
        for (var i = 0; i < numbers.Length; i++)
        {
            var x = .55 + i * Step;
            c.Rectangle(x - .08, -.94, .96, .94, wood);
            c.Rectangle(x, -.88, .8, .88, paint);
            c.Rectangle(x + .12, -.36, .56, .26, Mix(paint, inks.Ink, .15));
            // The handle sits at .7 or .1 of a leaf .8 wide, so it changes edges with facing.
            c.Oval(x + (facing > 0 ? .7 : .1), -.42, .05, .03, Inks.Ochre);
            c.Save();
            c.Translate((float)(x + .4), -.64f);
            // A facing of -1 flips the digit within its plate, while the symmetrical oval stays as
            // it was. Save and Restore confine this to the plate; without them the boards below
            // would be flipped and shrunk.
            c.Scale(.42f * facing, .28f);
            c.Oval(0, 0, .62, .62, inks.Indoors(Color("#3E5C7C")));
            c.Digit(numbers[i], 0, 0, 1, Inks.Paper, .13);
            c.Restore();
            if (numbers[i] != 9) continue;
            // Two boards slope in opposite directions across door nine, each starting .14 before
            // the leaf and ending beyond it.
            c.Shape($"M{x - .14},-.5l1.1,.2v.09l-1.1,-.2z", Inks.Ochre);
            c.Shape($"M{x - .14},-.21l1.1,-.2v-.09l-1.1,.2z", Inks.Ochre);
        }
    }

    static void CeilingLamp(Stage stage, double above, double size) => stage.Stand(Middle, size * .1, c =>
    {
        c.Oval(0, 0, 2.2, .34, stage.Inks.Indoors(Color("#B9AE8E")));
        c.Oval(0, .04, 1.9, .24, stage.Inks.Shine);
        c.Glow(0, .2, 5, 2.4, stage.Inks.Lamp, .35);
    }, above);

    // Three windows, one open. The cards of everybody who was ever ill stand behind it.
    static void Registry(Stage stage)
    {
        var inks = stage.Inks;
        stage.Stand(Middle, .58, c =>
        {
            var wood = inks.Indoors(Color("#7A5A48"));
            c.Rectangle(-.92, -.9, 1.84, .9, wood);
            c.Rectangle(-.98, -.95, 1.96, .07, Mix(wood, inks.Shine, .3));
            foreach (var x in (double[])[-.84, .36])
            {
                c.Rectangle(x, -.82, .48, .42, Mix(wood, inks.Ink, .5));
                // Seven slats fit, from -.8 down to -.47. The last ends at -.435, inside the
                // frame's lower edge at -.4.
                for (var y = -.8; y < -.42; y += .055) c.Rectangle(x + .02, y, .44, .035, inks.Indoors(Color("#A9BAC0")));
            }
            c.Rectangle(-.28, -.82, .56, .44, Mix(inks.Lamp, inks.Shine, .5));
            c.Glow(0, -.6, .8, .6, inks.Lamp, .5);
            c.Bust(0, -.38, .3, inks.Ink);
            c.Oval(0, -.7, .045, .04, inks.Ink);
            // The sill covers -.4 to -.34 and is drawn after the clerk, whose bust is set at -.38,
            // so the lower edge vanishes behind it.
            c.Rectangle(-.96, -.4, 1.92, .06, Inks.Paper);
            c.Oval(0, -1.02, .15, .15, Inks.Paper);
            c.Rectangle(-.035, -1.12, .07, .2, Inks.Copper);
            c.Rectangle(-.1, -1.055, .2, .07, Inks.Copper);
        });
    }

    /// <summary>
    /// Handed to Sitting as extra detail, so it is drawn in the sitter's coordinates and has to
    /// suit that pose: first the leg stretched forward, then the crutch.
    /// </summary>
    static void PlasterLeg(SKCanvas c)
    {
        c.Shape($"M.36,-.14L.98,.1L.93,.26L.36,.06z", Inks.Paper);
        c.Line(-.5, -.95, -.34, .5, Inks.Ochre, .05);
        c.Line(-.62, -.94, -.38, -.96, Inks.Ochre, .07);
    }
}
