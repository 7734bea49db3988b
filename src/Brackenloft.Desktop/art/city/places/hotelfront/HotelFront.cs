using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The hotel's front in cold silver light; the only yellow window belongs to the bar across the street.</summary>
public static class HotelFront
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        var quiet = stage with { Inks = inks with { Lit = 0 } };
        var silver = Color("#DDEBF0");
        stage.Heaven(seed: 23, disc: .70);
        stage.FarRoofs(seed: 14, tall: .9);
        stage.Mist(.4);
        quiet.House(-.04, .15, new House(8.2, 4, inks.Walls[4], 5, Shops: false));
        quiet.House(.155, .168, new House(19, 5, Mix(inks.Walls[3], silver, .25), 6, Shops: false));
        Porch(stage, .41, silver);
        quiet.House(.835, .15, new House(9, 3, Mix(inks.Walls[1], inks.Ink, .25), 8, Shops: false));
        BosunWindow(stage, .90);

        stage.Lamp(.20, .60);
        stage.Lamp(.72, .60);
        stage.Taxi(.555, .20);
        stage.Umbrella(.355, .40, Inks.Copper);
        stage.Traveller(.455, .36, mirrored: true);
        stage.Umbrella(.785, .36, Inks.Ochre);
    }

    static void Porch(Stage stage, double at, SKColor light) => stage.Stand(at, .42, c =>
    {
        var ink = stage.Inks.Ink;
        c.Rectangle(-1.0, -.86, 2.0, .86, Mix(light, ink, stage.Inks.ByLight(.25, .05)));
        for (var i = 0; i <= 4; i++) c.Rectangle(-1.02 + i * .5, -.86, .04, .86, ink);
        c.Rectangle(-1.0, -.62, 2.0, .03, ink);
        c.Shape($"M-1.25,-.86h2.5l.14,.2h-2.78z", Color("#3E5F78"));
        c.Rectangle(-1.39, -.68, 2.78, .05, light);
        foreach (var x in (double[])[-1.3, 1.26]) c.Rectangle(x, -.66, .04, .66, ink);
        c.Glow(0, -.4, 2.4, 1.5, light, .25 + .35 * stage.Inks.Dark);
    });

    static void BosunWindow(Stage stage, double at) => stage.Stand(at, .27, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.95, -.86, 1.9, .72, inks.Ink);
        c.Rectangle(-.88, -.79, 1.76, .58, Mix(inks.Lamp, inks.Shine, .3));
        foreach (var x in (double[])[-.5, -.2, .45]) c.Bust(x, -.21, .34, inks.Ink);
        c.Rectangle(-.02, -.79, .04, .58, inks.Ink);
        c.Glow(0, -.5, 2.3, 1.7, inks.Lamp, .45 + .35 * inks.Dark);
        c.Oval(-1.2, -1.05, .32, .32, inks.Ink);
        c.At(-1.2, -1.05, .32, sign => Emblems.Anchor(sign, inks.Lamp));
    });
}
