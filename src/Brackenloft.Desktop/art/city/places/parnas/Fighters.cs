/*
 * Draws two fighters as silhouettes, feet at the origin, one unit high before tall scales them.
 * Both poses lay the legs down in ink, put the shorts over the thighs, and then add the trunk, the
 * arms and the gloves, which take the colour of the shorts. Trunk and Shorts hold what the poses
 * have in common.
 */
using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>Emil's people. They are all better than they look, except one.</summary>
public static class Fighters
{
    /// <summary>Somebody waiting for the other to begin.</summary>
    public static void OnGuard(this Stage stage, double at, double tall, SKColor shorts, double above = 0, bool mirrored = false) => stage.Stand(at, tall, c =>
    {
        var ink = stage.Inks.Ink;
        c.Outline($"M-.03,-.46L-.13,-.25L-.22,-.03H-.15", ink, .075);
        c.Outline($"M.03,-.46L.14,-.27L.13,-.03H.2", ink, .075);
        Shorts(c, stage, shorts, $"M-.03,-.44L-.11,-.3", $"M.03,-.44L.12,-.31");
        Trunk(c, ink);
        c.Outline($"M-.05,-.68L.07,-.55L.15,-.7", ink, .055);
        c.Outline($"M.09,-.7L.21,-.59L.27,-.75", ink, .055);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(.16, -.72), (.28, -.77)]) c.Oval(x, y, .045, .05, stage.Inks.Indoors(shorts));
    }, above, mirrored);

    /// <summary>Somebody whose foot has just arrived, a little more than half a body away.</summary>
    public static void Kicking(this Stage stage, double at, double tall, SKColor shorts, bool mirrored = false) => stage.Stand(at, tall, c =>
    {
        var ink = stage.Inks.Ink;
        c.Outline($"M-.02,-.46L.01,-.24L-.05,-.03H.03", ink, .078);
        c.Outline($"M.03,-.47L.27,-.58L.54,-.72L.56,-.79", ink, .075);
        Shorts(c, stage, shorts, $"M-.02,-.45L0,-.31", $"M.03,-.46L.2,-.55");
        c.Save();
        // Leans the upper body back about the hip, which brings the head from x .05 to about -.09,
        // away from the foot at .56. The legs are drawn before the turn and stay where they are;
        // Restore ends it.
        c.RotateDegrees(-20, 0, -.46f);
        Trunk(c, ink);
        c.Outline($"M-.06,-.69L-.2,-.55L-.3,-.64", ink, .055);
        c.Outline($"M.08,-.7L.2,-.62L.2,-.79", ink, .055);
        c.Oval(.2, -.81, .045, .05, stage.Inks.Indoors(shorts));
        c.Restore();
    }, mirrored: mirrored);

    static void Trunk(SKCanvas c, SKColor ink)
    {
        c.Shape($"M-.11,-.71Q.01,-.81 .13,-.71L.075,-.43H-.075z", ink);
        c.Oval(.05, -.87, .058, .07, ink);
    }

    /// <summary>
    /// The stroke of .115 has to stay wider than the legs, .075 to .078, or ink would show at both
    /// sides of the cloth.
    /// </summary>
    static void Shorts(SKCanvas c, Stage stage, SKColor cloth, params FormattableString[] legs)
    {
        foreach (var leg in legs) c.Outline(leg, stage.Inks.Indoors(cloth), .115);
    }
}
