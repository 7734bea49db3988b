/*
 * Paints the square in layers, from sky and far roofs through limes, zoo wall and houses to the
 * people in front. Scenery adds the umbrellas, wolf, traveller and waffle cart by day, and a lone
 * cyclist otherwise. AnyasHouse works on an altered copy of the stage, so the lighting of the rest
 * of the square is untouched.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The square between the zoo and the park: a painted elephant as long as the wall, trams, and one kitchen that is up late.</summary>
public static class Gorkovskaya
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 191, disc: .60);
        stage.FarRoofs(seed: 192, tall: .8, from: .4);
        stage.Spire(.515, .86);
        stage.Mist(.45);
        foreach (var (at, tall, leaf) in (ReadOnlySpan<(double, double, string)>)
            [(.03, .92, "#6E8F5A"), (.115, .8, "#8FA85C"), (.20, .97, "#587F5E"), (.30, .84, "#7F9A4E"), (.385, .93, "#5F8A62")]) stage.Lime(at, tall, Color(leaf));
        stage.ZooWall(0, .42);
        stage.Lime(.995, .92, Color("#7F9A4E"));
        AnyasHouse(stage, .853);
        stage.MetroPavilion(.748, MetroLine.Blue);
        stage.Tram(.452, .40);
        stage.Lamp(.65, .62);
        if (inks.IsDay)
        {
            stage.Umbrella(.075, .34, Inks.Ochre);
            stage.Stand(.165, .25, c => Beasts.StandingWolf(c, inks.Ink, Mix(inks.Ink, inks.Back, .3)));
            stage.Traveller(.235, .34);
            // Set just short of the wall's end at .42, the stretch that ZooWall leaves for the
            // trunk.
            WaffleCart(stage, .397);
            stage.Umbrella(.955, .35, Inks.Copper);
        }
        else stage.Cyclist(.22, .33, Inks.Ochre);
    }

    /// <summary>The elephant has been reaching for it for years.</summary>
    static void WaffleCart(Stage stage, double at) => stage.Stand(at, .30, c =>
    {
        var inks = stage.Inks;
        // The seller's bust reaches down to -.46, and the front of the cart, drawn next from -.5,
        // hides its lower edge.
        c.Bust(.0, -.46, .4, inks.Ink);
        c.Rectangle(-.34, -.5, .68, .36, inks.Outdoors(Inks.Paper));
        for (var x = -.34; x < .3; x += .17) c.Rectangle(x, -.5, .085, .36, inks.Outdoors(Inks.Ochre));
        c.Rectangle(-.4, -.54, .8, .07, inks.Ink);
        foreach (var x in (double[])[-.2, .2]) c.Oval(x, -.1, .1, .1, inks.Ink);
        c.Line(.3, -.5, .3, -1.1, inks.Ink, .04);
        c.RoundRectangle(.02, -1.52, .52, .52, .08, Color("#C98A3A"));
        // Nine squares in three columns and three rows, by whole-number division: i = 5 is column
        // 2, row 1, at x = .375 and y = -1.315.
        for (var i = 0; i < 9; i++) c.Rectangle(.075 + i % 3 * .15, -1.465 + i / 3 * .15, .11, .11, Color("#F3CE84"));
    });

    /// <summary>On its fourth floor somebody has soup on the stove, until she leaves town.</summary>
    static void AnyasHouse(Stage stage, double at)
    {
        const double Width = 3.5, Storey = .182;
        // With Lit at 0 the house gets no lit windows by chance, so the kitchen can stand out
        // alone.
        var quiet = stage with { Inks = stage.Inks with { Lit = 0 } };
        quiet.House(at, Storey, new House(Width, 4, stage.Inks.Walls[5], 193, Shops: false));
        // Must follow the house, or the front would cover it. It is painted with the stage's own
        // inks, and one unit is a storey, so -3.87 falls within the fourth. The pane is centred at
        // .625 of the width: 2.19 - .19 is about 2.0.
        if (stage.Level() == 0) stage.Stand(at, Storey, c => Kitchen(c, stage.Inks, x: Width * .625 - .19, y: -3.87));
    }

    static void Kitchen(SKCanvas c, Inks inks, double x, double y)
    {
        c.Rectangle(x, y, .38, .62, inks.Lamp);
        c.Bust(x + .2, y + .62, .3, inks.Ink);
        c.Glow(x + .19, y + .3, 1.6, 1.6, inks.Lamp, .7 * inks.Dark);
    }
}
