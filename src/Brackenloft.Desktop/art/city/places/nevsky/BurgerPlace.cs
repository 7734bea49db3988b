/*
 * Paints the burger place from the back wall forward, so later calls cover what stands behind
 * them. Scenery places everything in fractions of the stage, has Till draw the tills, and asks the
 * stage's level whether the guest still sits at his table.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The burger counter, its menu in pictures, and a table by the window that somebody keeps to until he vanishes.</summary>
public static class BurgerPlace
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#D9B07A"));
        stage.Tiles(.16, .46, wide: .02, tall: .08, inks.Indoors(Color("#B88A58")));
        stage.Block(0, 1, .92, 1, inks.Indoors(Inks.Copper));
        Action<SKCanvas>[] menu = [Burgers.Bun, Burgers.Fries, Burgers.Cup, Burgers.Bun, Burgers.Cup, Burgers.Fries];
        // Boards step by .125 from .07 to .695, which keeps them left of the window at .80. The
        // bound must match the length of the menu.
        for (var i = 0; i < 6; i++)
        {
            var at = .07 + i * .125;
            stage.Board(at, .69, .38, 1.7, inks.Ink, inks.Indoors(i % 2 == 0 ? Color("#2F6F69") : Color("#27506A")), menu[i]);
        }
        stage.Window(.80, .975, .30, .86, Color("#7A4A34"), Windows.Rooftops, panes: 2);
        stage.Person(.25, .62);
        stage.Person(.56, .60, mirrored: true);
        stage.Counter(0, .76, .21, Color("#8E4A34"), Inks.Paper);
        foreach (var x in (double[])[.14, .40, .66]) Till(stage, x);
        stage.HangingLamps(.52, Inks.Red, .885);
        stage.Traveller(.33, .55);
        stage.Stool(.85, .15);
        // Above level 0 only the sitter goes; stool and table stay. He is drawn between the two,
        // so the table overlaps him.
        var hasVanished = stage.Level() > 0;
        if (!hasVanished) stage.Sitting(.845, .34, .16);
        stage.Stand(.905, .27, c =>
        {
            c.Rectangle(-.5, -1, 1, .1, Inks.Paper);
            c.Rectangle(-.04, -.9, .08, .9, inks.Ink);
            c.Shape($"M-.3,-1.32h.2l-.03,.32h-.14z", Inks.Ochre);
        });
    }

    /// <summary>
    /// The base at .245 is .035 over the counter's .21, so raise both together.
    /// </summary>
    static void Till(Stage stage, double at) => stage.Stand(at, .16, c =>
    {
        c.Shape($"M-.5,0l.1,-.7h.8l.1,.7z", stage.Inks.Ink);
        c.Rectangle(-.3, -.6, .6, .34, Color("#8FD3C8"));
    }, above: .245);
}
