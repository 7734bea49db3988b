/*
 * Paints an old wall map on two rollers, centred on the origin. Draw works from back to front:
 * shadow and sheet first, then the print inside a clip, then the frame, the red bridges, the
 * rollers and the cord with the clip lifted. Later strokes cover earlier ones, so the order of
 * calls decides what stays visible. Blocks holds the printed quarters as path data, which Trace
 * fills one by one.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The city as it was printed long ago; the bridges that have come since are added by hand.</summary>
public static class OldCityMap
{
    /// <summary>
    /// The paper runs from -.92 to .92, and clip, frame and rollers are measured from this. The
    /// numbers in the path strings are not, so a new width means redrawing them too.
    /// </summary>
    const double Half = .92;

    static readonly string[] Blocks =
    [
        "M-.10,.02L.24,.10L.17,.40L-.14,.36z", "M.30,.11L.60,.18L.54,.42L.23,.41z", "M.66,.19L.92,.25V.42H.60z",
        "M-.62,-.02L-.42,.10L-.50,.27L-.70,.16z", "M-.38,-.05L-.24,.0L-.30,.20L-.44,.06z",
        "M-.50,-.44L-.20,-.42L-.24,-.30L-.55,-.33z", "M-.12,-.42L.20,-.40L.16,-.20L-.15,-.28z", "M.27,-.40L.56,-.44L.60,-.20L.24,-.17z", "M.64,-.44H.92V-.14L.68,-.19z",
    ];

    /// <summary>Two sheets on rollers, <see cref="Half"/> units to either side of the origin and half a unit up and down.</summary>
    public static void Draw(SKCanvas c, Inks inks)
    {
        var (paper, brown, water) = (inks.Indoors(Color("#EBD6A2")), inks.Indoors(Color("#8A6238")), inks.Indoors(Color("#5E98A0")));
        c.Rectangle(-Half + .03, -.46, Half * 2, 1, inks.Ink.Alpha(.35));
        c.Rectangle(-Half, -.5, Half * 2, 1, paper);
        c.Save();
        // Rivers run out to x = 1 and blocks to .92, but the print ends at Half - .05 = .87. The
        // clip trims them to an even border.
        c.ClipRect(Box(-Half + .05, -.45, Half * 2 - .1, .9));
        foreach (var block in Blocks) Trace(c, block, Mix(paper, brown, .42));
        // Streets are what the blocks leave; these cut through them.
        c.Outline($"M-.30,.12L1,.44M-.02,-.02L-.1,.5M.42,.1L.34,.5M.78,.2L.70,.5M.04,-.5L.02,-.2M.42,-.5V-.14M-.36,-.5L-.40,-.26M-.56,.04L-.36,.16", paper, .022);
        c.Outline($"M1,-.02C.72,.02 .44,.04 .20,-.08S-.18,-.18 -.34,-.14", water, .13);
        c.Outline($"M-.30,-.14C-.50,-.10 -.76,-.18 -1,-.12", water, .085);
        c.Outline($"M-.26,-.12C-.18,.10 -.36,.30 -.52,.36S-.8,.42 -1,.38", water, .095);
        c.Outline($"M.44,-.02C.52,.14 .44,.30 .18,.28S-.14,.24 -.30,.20", water, .03);
        c.Shape($"M-1,-.5H-.66C-.60,-.3 -.80,-.24 -.76,-.1S-.70,.12 -.80,.24S-.66,.4 -.72,.5H-1z", water);
        c.Outline($"M-.90,-.3q.04,-.04 .08,0M-.92,-.02q.04,-.04 .08,0M-.91,.32q.04,-.04 .08,0", Mix(water, paper, .5), .014);
        Compass(c, inks, -.62, -.33);
        foreach (var x in (double[])[-.31, .31]) c.Rectangle(x - .004, -.5, .008, 1, brown.Alpha(.35));
        c.Restore();
        c.Frame(-Half + .05, -.45, Half * 2 - .1, .9, 0, brown, .012);
        Bridges(c);
        // Each roller is .06 high and straddles an edge of the sheet: -.54 to -.48 covers the top
        // at -.5, and .48 to .54 the bottom.
        foreach (var y in (double[])[-.54, .48])
        {
            c.RoundRectangle(-Half - .05, y, Half * 2 + .1, .06, .03, inks.Indoors(Color("#5A3A26")));
            foreach (var x in (double[])[-Half - .08, Half + .03]) c.Oval(x + .025, y + .03, .035, .042, inks.Indoors(Inks.Ochre));
        }
        c.Outline($"M-.5,-.54L0,-.68L.5,-.54", inks.Ink, .012);
        c.Oval(0, -.68, .022, .022, inks.Ink);
    }

    /// <summary>In red pencil, and none of them quite straight.</summary>
    static void Bridges(SKCanvas c)
    {
        // Two strokes make the sides of one bridge, so ten strokes give five bridges. Inks.Red
        // goes in without Indoors, unlike the printed colours.
        c.Outline($"M.66,-.13L.69,.13M.74,-.14L.77,.12M.28,-.16L.22,.07M.35,-.13L.30,.09M-.06,-.25L-.12,-.05M.02,-.23L-.04,-.02M-.44,.22L-.34,.40M-.50,.25L-.41,.43M-.58,-.23L-.56,-.05M-.52,-.23L-.50,-.05", Inks.Red, .026);
    }

    static void Compass(SKCanvas c, Inks inks, double x, double y) => c.At(x, y, .1, rose =>
    {
        rose.Shape($"M0,-1L.2,-.2L1,0L.2,.2L0,1L-.2,.2L-1,0L-.2,-.2z", inks.Indoors(Color("#6A4228")));
    });

    static void Trace(SKCanvas c, string data, SKColor color)
    {
        using var path = SKPath.ParseSvgPathData(data);
        using var paint = Fill(color);
        c.DrawPath(path, paint);
    }
}
