/*
 * Paints the job centre's waiting room, from the back wall forward to the counter. Scenery places
 * everything along the width, while Television and BunTin build the two objects made by hand here.
 * Both of those draw in units of their own height, upward from y = 0, so their inner numbers stay
 * the same when they are moved or resized.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The job centre: chairs in rows, and a television on a filing cabinet that everybody looks at.</summary>
public static class JobCentre
{
    public static void Scenery(Stage stage)
    {
        stage.BackWall(Color("#B9A6C4"));
        stage.Dado(.34, Color("#7E6A92"), Inks.Paper);
        stage.Notices(.40, .68);
        stage.Window(.56, .66, .42, .90, Inks.Paper, Windows.Rooftops, panes: 2);
        stage.HangingLamps(.86, Color("#E9DDC0"), .25, .50, .74);
        Television(stage, .105);
        for (var i = 0; i < 8; i++) stage.Chair(.215 + i * .05, .34, mirrored: true);
        // Sitters use the same formula as the chairs, so seat 3 is at .365 in both. Change the
        // start or the spacing in one line and the people slide off their chairs. They come after
        // the whole row so that no chair is painted over them.
        foreach (var (i, tall) in (ReadOnlySpan<(int, double)>)[(0, .36), (1, .33), (3, .37), (6, .35)]) stage.Sitting(.215 + i * .05, tall, .17, mirrored: true);
        stage.Shelf(.885, .975, .06, .88, 4, Color("#8A6A50"), 121, Wares.Folder, light: .15);
        stage.Scarf(.77, .60, Color("#E08A4A"), mirrored: true);
        stage.Counter(.70, .84, .24, Color("#8A5E48"), Color("#D9A868"));
        BunTin(stage, .81);
    }

    static void Television(Stage stage, double at)
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(Color("#8FA3A0"));
        stage.Stand(at, .5, c =>
        {
            c.Rectangle(-.36, -1, .72, 1, steel);
            for (var i = 0; i < 4; i++)
            {
                c.Rectangle(-.31, -.96 + i * .24, .62, .21, Mix(steel, inks.Shine, .2));
                c.Rectangle(-.1, -.9 + i * .24, .2, .04, inks.Ink);
            }
        });
        // The set rests on the cabinet because this stand is raised by .5, the cabinet's own
        // height. Both numbers have to change together.
        stage.Stand(at, .36, c =>
        {
            c.Line(0, -1, -.34, -1.3, inks.Ink, .03);
            c.Line(0, -1, .3, -1.34, inks.Ink, .03);
            c.RoundRectangle(-.72, -1, 1.44, .96, .1, inks.Indoors(Color("#8A5A38")));
            c.RoundRectangle(-.62, -.9, .98, .76, .12, Color("#BFF0F4"));
            c.Shape($"M-.36,-.5h.44l-.06,.28h-.32z", Color("#A8623A"));
            c.Outline($"M.06,-.44h.08v.12h-.1", Color("#A8623A"), .04);
            foreach (var x in (double[])[-.24, -.06]) c.Outline($"M{x},-.58q-.06,-.08 0,-.16", Color("#A8623A"), .035);
            foreach (var y in (double[])[-.76, -.54]) c.Oval(.54, y, .07, .07, Inks.Ochre);
            c.Glow(-.13, -.5, 2.4, 1.7, Color("#8FE4F0"), .5);
        }, above: .5);
    }

    static void BunTin(Stage stage, double at) => stage.Stand(at, .13, c =>
    {
        var tin = stage.Inks.Indoors(Color("#3F7FA8"));
        foreach (var x in (double[])[-.5, 0, .5]) c.Oval(x, -.66, .3, .24, Color("#E0A85A"));
        // Goes over the buns on purpose. They reach from -.90 down to -.42, and the tin's rim at
        // -.62 hides their lower part, so they seem to lie inside.
        c.Rectangle(-.85, -.62, 1.7, .62, tin);
        c.Rectangle(-.85, -.4, 1.7, .12, Inks.Paper);
    }, above: .275);
}
