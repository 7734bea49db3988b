/*
 * Paints a brass serving trolley with bottles, a silver dome and a lobster on a platter, for the
 * grandest of the restaurant scenes. Draw works back to front in the units stage.Stand gives it,
 * with y at 0 on the floor and negative upward. It then hands Lobster a shifted, smaller canvas,
 * so the animal is described around its own origin and knows nothing of the trolley.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What the grand hall is talked about for.</summary>
public static class LobsterTrolley
{
    /// <summary>It comes to the table by itself; the lobster doesn't.</summary>
    public static void Draw(Stage stage, double at) => stage.Stand(at, .40, c =>
    {
        var inks = stage.Inks;
        var (brass, silver) = (inks.Indoors(DolphinStyle.Brass), inks.Indoors(Color("#E4EAE6")));
        foreach (var x in (double[])[-.72, .68]) c.Rectangle(x, -.86, .04, .76, brass);
        c.Outline($"M.70,-.84Q.92,-.92 .92,-1.06", brass, .045);
        // A corner radius of half the side turns each .18 square into a ring centred at y -.10,
        // just where the legs end.
        foreach (var x in (double[])[-.70, .70]) c.Frame(x - .09, -.19, .18, .18, .09, inks.Ink, .045);
        c.Rectangle(-.78, -.36, 1.56, .05, brass);
        foreach (var (x, glass) in (ReadOnlySpan<(double, string)>)[(-.56, "#2F6F5C"), (-.42, "#7C3F2A"), (-.28, "#E9DDC0")])
        {
            c.RoundRectangle(x, -.62, .10, .26, .03, inks.Indoors(Color(glass)));
            c.Rectangle(x + .033, -.72, .034, .12, inks.Indoors(Color(glass)));
        }
        c.Shape($"M.02,-.38a.27,.24 0 0 1 .54,0z", silver);
        c.Oval(.29, -.64, .03, .03, silver);
        c.Rectangle(-.80, -.88, 1.60, .06, silver);
        c.Shape($"M-.66,-.94H.60L.50,-.88H-.56z", Mix(silver, SKColors.White, .4));
        // At this scale the tail's tip lands at .96 * .62 - .04 = .56, inside the platter's edge
        // at .60.
        c.At(-.04, -.95, .62, lobster => Lobster(lobster, inks));
    });

    static void Lobster(SKCanvas c, Inks inks)
    {
        var (shell, dark) = (Inks.Red, Mix(Inks.Red, inks.Ink, .4));
        c.Outline($"M-.36,-.24C-.6,-.4 -.66,-.66 -.46,-.86M-.36,-.24C-.7,-.3 -.86,-.54 -.8,-.78", dark, .02);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.66, -.34), (-.84, -.1)])
        {
            c.Outline($"M-.26,-.14L{x + .16},{y + .04}", shell, .07);
            c.Shape($"M{x + .18},{y + .08}C{x},{y + .14} {x - .2},{y + .02} {x - .26},{y - .14}L{x - .08},{y - .04}L{x - .16},{y - .22}C{x + .06},{y - .2} {x + .2},{y - .08} {x + .18},{y + .08}z", shell);
        }
        for (var i = 0; i < 4; i++) c.Outline($"M{-.2 + i * .13},-.1l-.05,.1l-.04,.04", dark, .035);
        c.Shape($"M-.44,-.14C-.38,-.34 -.06,-.4 .14,-.3V0H-.2C-.34,0 -.42,-.06 -.44,-.14z", shell);
        // Segments are .15 wide at a pitch of .13, so neighbours overlap by .02 while the height
        // falls from .29 to .20.
        for (var i = 0; i < 4; i++) c.RoundRectangle(.12 + i * .13, -.29 + i * .025, .15, .29 - i * .03, .05, i % 2 == 0 ? Mix(shell, inks.Shine, .15) : shell);
        c.Shape($"M.62,-.18L.92,-.32L.86,-.14L.96,0L.62,-.02z", shell);
        c.Oval(-.33, -.25, .035, .035, inks.Ink);
    }
}
