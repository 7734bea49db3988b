/*
 * Paints the bookshop from back to front: Scenery lays the wall, shelves and window first, then
 * props, counter and people, so the order of its calls decides what covers what. Lighthouse and
 * Ladder draw in local units, feet at y 0 and negative y going up.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The bookshop, with a lighthouse among the shelves.</summary>
public static class Bookshop
{
    public static void Scenery(Stage stage)
    {
        var oak = Color("#7A5238");
        stage.BackWall(Color("#4A3428"));
        // The gap between .42 and .565 is left for the window. The left edge times 1000 gives a
        // shelf its own number, such as 12 for .012, which stays the same on every repaint.
        foreach (var (from, to) in (ReadOnlySpan<(double, double)>)[(.012, .14), (.155, .285), (.30, .42), (.565, .695), (.71, .84), (.855, .985)])
        {
            stage.Shelf(from, to, .06, .95, 4, oak, (int)(from * 1000), Wares.Book, light: .32);
        }
        stage.Window(.44, .545, .10, .94, oak, view =>
        {
            view.Heaven(seed: 9, disc: .25);
            view.FarRoofs(seed: 2, tall: .7);
            view.Mist(.3);
        }, panes: 1);
        // .4925 is the midpoint of the window's .44 and .545, so move them together.
        Lighthouse(stage, .4925);
        Ladder(stage, .245);
        stage.Counter(.60, .80, .22, Color("#5E3E2C"), Inks.Ochre);
        stage.DeskLamp(.64, .255, .24, Color("#2F8A62"));
        stage.DeskLamp(.77, .255, .24, Color("#2F8A62"));
        stage.HangingLamps(.80, Color("#2F6F69"), .08, .36, .92);
        stage.Person(.37, .52);
        stage.Traveller(.90, .54, mirrored: true);
    }

    static void Lighthouse(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .78, c =>
        {
            c.Shape($"M-.2,0l.03,-.13h.34l.03,.13z", inks.Ink);
            c.Shape($"M-.15,-.13L-.09,-.74H.09L.15,-.13z", Inks.Paper);
            c.Shape($"M-.135,-.28L-.12,-.43H.12L.135,-.28z", Inks.Red);
            c.Shape($"M-.106,-.57L-.093,-.7H.093L.106,-.57z", Inks.Red);
            c.Rectangle(-.13, -.77, .26, .04, inks.Ink);
            c.Rectangle(-.07, -.89, .14, .12, inks.Shine);
            c.Shape($"M-.1,-.89L0,-1L.1,-.89z", inks.Ink);
            c.Glow(0, -.83, .8, .5, inks.Lamp, .9);
        });
    }

    static void Ladder(Stage stage, double at) => stage.Stand(at, .93, c =>
    {
        var wood = stage.Inks.Indoors(Color("#C99A5B"));
        c.Line(-.16, 0, .04, -1, wood, .026);
        c.Line(.08, 0, .24, -1, wood, .026);
        // Rung ends follow the two rails: at i = 4 the rung lies at height .444 and runs from
        // -.071 to .151.
        for (var i = 1; i < 9; i++) c.Line(-.16 + i * .0222, -i * .111, .08 + i * .0178, -i * .111, wood, .022);
    });
}
