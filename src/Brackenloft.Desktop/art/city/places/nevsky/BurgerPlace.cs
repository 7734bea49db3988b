using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The burger counter, its menu in pictures.</summary>
public static class BurgerPlace
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#D9B07A"));
        stage.Tiles(.16, .46, wide: .02, tall: .08, inks.Indoors(Color("#B88A58")));
        stage.Block(0, 1, .92, 1, inks.Indoors(Inks.Copper));
        Action<SKCanvas>[] menu = [Bun, Fries, Cup, Bun, Cup, Fries];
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
        stage.Sitting(.845, .34, .16);
        stage.Stand(.905, .27, c =>
        {
            c.Rectangle(-.5, -1, 1, .1, Inks.Paper);
            c.Rectangle(-.04, -.9, .08, .9, inks.Ink);
            c.Shape($"M-.3,-1.32h.2l-.03,.32h-.14z", Inks.Ochre);
        });

        static void Bun(SKCanvas c)
        {
            c.Shape($"M-.42,-.06C-.42,-.42 .42,-.42 .42,-.06z", Color("#E0A43C"));
            foreach (var x in (double[])[-.2, 0, .2]) c.Oval(x, -.2 - (x == 0 ? .05 : 0), .03, .02, Inks.Paper);
            c.Rectangle(-.45, -.04, .9, .06, Color("#8FBF5A"));
            c.RoundRectangle(-.42, .04, .84, .12, .05, Color("#7A3F2A"));
            c.Shape($"M-.42,.18h.84q0,.16 -.12,.16h-.6q-.12,0 -.12,-.16z", Color("#D9963A"));
        }

        static void Fries(SKCanvas c)
        {
            for (var i = 0; i < 7; i++) c.Rectangle(-.24 + i * .07, -.36 + i % 3 * .06, .05, .5, Color("#FFD27A"));
            c.Shape($"M-.3,-.06q.3,.14 .6,0l-.07,.44h-.46z", Inks.Paper);
        }

        static void Cup(SKCanvas c)
        {
            c.Line(.04, -.2, .16, -.44, Inks.Paper, .04);
            c.Rectangle(-.25, -.24, .5, .07, Inks.Paper);
            c.Shape($"M-.22,-.16h.44l-.07,.54h-.3z", Color("#E0A43C"));
        }
    }

    static void Till(Stage stage, double at) => stage.Stand(at, .16, c =>
    {
        c.Shape($"M-.5,0l.1,-.7h.8l.1,.7z", stage.Inks.Ink);
        c.Rectangle(-.3, -.6, .6, .34, Color("#8FD3C8"));
    }, above: .245);
}
