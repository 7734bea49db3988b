/*
 * Paints a boat propped on dry ground and loaded with blankets and lamps, working from back to
 * front so that each layer hides the loose ends of the one behind. Draw gives stage.Stand a
 * painter whose foot line is y = 0 and whose heights are negative. Cargo and trestles go down
 * first and the hull covers their edges; plank seams, rim, chalk marks and oar follow on top.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Won at cards, too leaky for the river, and just right for blankets.</summary>
public static class StoreBoat
{
    /// <summary>
    /// Serves both as the filled hull and as the clip for its planks, so a change of shape reaches
    /// both.
    /// </summary>
    static readonly FormattableString Hull = $"M-2.5,-1.22C-1.6,-.88 .9,-.84 2.3,-1.08L2.12,-.30Q2.08,-.14 1.85,-.12H-1.2C-1.9,-.16 -2.3,-.6 -2.5,-1.22z";

    public static void Draw(Stage stage, double at) => stage.Stand(at, .36, c =>
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#C47E42"));
        Cargo(c, inks);
        // The trestle tops at -.34 reach above the keel at about -.12, so the hull must be painted
        // after them.
        foreach (var x in (double[])[-1.25, 1.1]) c.Shape($"M{x - .2},0L{x - .1},-.34H{x + .28}L{x + .38},0z", inks.Indoors(DolphinStyle.Mahogany));
        c.Shape(Hull, wood);
        c.Save();
        // The seams run from -2.6 to 2.4, past both ends of the hull, and this clip trims them to
        // its outline.
        using (var hull = Path(Hull)) c.ClipPath(hull, antialias: true);
        for (var i = 0; i < 4; i++)
        {
            var y = -.73 + i * .17;
            c.Outline($"M-2.6,{y - .22 + i * .03}C-1.6,{y + .04} .9,{y + .06} 2.4,{y - .12 + i * .03}", Mix(wood, inks.Ink, .38), .03);
            c.Outline($"M-2.6,{y - .18 + i * .03}C-1.6,{y + .08} .9,{y + .10} 2.4,{y - .08 + i * .03}", Mix(wood, inks.Shine, .25), .02);
        }
        // Lifted before the rim is drawn, because the rim overhangs the hull by .02 at each end.
        c.Restore();
        c.Outline($"M-2.52,-1.22C-1.6,-.88 .9,-.84 2.32,-1.08", inks.Indoors(DolphinStyle.Bottle), .12);
        c.Outline($"M-2.5,-1.25C-1.6,-.92 .9,-.88 2.3,-1.12", inks.Indoors(DolphinStyle.Brass), .03);
        Leaks(c, inks);
        Oar(c, inks);
    });

    /// <summary>Spare blankets, spare lamps.</summary>
    static void Cargo(SKCanvas c, Inks inks)
    {
        var (blue, sand, green) = (inks.Indoors(DolphinStyle.River), inks.Indoors(DolphinStyle.Ivory), inks.Indoors(Color("#5E9A8C")));
        foreach (var (x, pile) in (ReadOnlySpan<(double, SKColor[])>)[(-1.5, [blue, sand, Inks.Red, inks.Indoors(Inks.Ochre)]), (-.62, [sand, green, blue, sand, blue])])
        {
            for (var i = 0; i < pile.Length; i++)
            {
                // Odd blankets slip .03 to the right. A step of .125 for a height of .12 leaves a
                // thin gap between them.
                c.RoundRectangle(x - .4 + i % 2 * .03, -1.02 - i * .125, .78, .12, .055, pile[i]);
                c.Rectangle(x + .18 + i % 2 * .03, -1.02 - i * .125, .05, .12, sand.Alpha(.7));
            }
        }
        foreach (var (x, tall, shade) in (ReadOnlySpan<(double, double, SKColor)>)[(.25, .62, Color("#F2E0B0")), (.82, .78, Color("#7FB4AC")), (1.4, .58, Color("#F2E0B0"))])
        {
            var top = -.92 - tall;
            c.Rectangle(x - .03, top, .06, tall, inks.Indoors(DolphinStyle.Brass));
            c.Oval(x, -1.02, .12, .14, inks.Indoors(DolphinStyle.River));
            c.Shape($"M{x - .13},{top - .06}h.26l.13,.36h-.52z", inks.Indoors(shade));
            c.Rectangle(x - .26, top + .27, .52, .035, inks.Indoors(DolphinStyle.Mahogany));
        }
    }

    /// <summary>Somebody has marked with chalk where the water comes in.</summary>
    static void Leaks(SKCanvas c, Inks inks)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-1.7, -.72), (-1.1, -.42), (-.35, -.62), (.5, -.36), (1.0, -.64), (1.75, -.5)])
        {
            // Down one diagonal, a jump of .12 straight up, then the other diagonal: the cross is
            // centred on x, y.
            c.Outline($"M{x - .06},{y - .06}l.12,.12m0,-.12l-.12,.12", inks.Indoors(Inks.Paper), .035);
        }
    }

    static void Oar(SKCanvas c, Inks inks)
    {
        var wood = inks.Indoors(Color("#EBC588"));
        c.Line(1.62, -1.5, 2.72, -.34, wood, .07);
        c.Shape($"M2.58,-.54L2.70,-.56L3.02,-.10Q3.02,0 2.9,0L2.8,-.02z", wood);
        c.Oval(2.06, -1.05, .07, .07, inks.Indoors(DolphinStyle.Brass));
    }
}
