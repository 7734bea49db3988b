/*
 * Paints the street before the hotel. Scenery goes from sky, far roofs and mist to three houses
 * with unlit windows, then adds the glass porch and the bar's window over them, and last the
 * lamps, taxi, kiosk and passers-by. Two stages are in use: the given one, and a copy whose only
 * change is that no house window is lit. The helpers draw in local units from the foot upward, and
 * Kiosk calls CityMap for the map on its front.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The hotel's front in cold silver light; the yellow windows belong to the kiosk and to the bar across the street.</summary>
public static class HotelFront
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        // The with expressions copy stage and inks, so the caller's Lit stays as it was. Both
        // stages paint the same picture; only what is drawn through quiet loses its lit windows.
        var quiet = stage with { Inks = inks with { Lit = 0 } };
        var silver = Color("#DDEBF0");
        stage.Heaven(seed: 23, disc: .70);
        stage.FarRoofs(seed: 14, tall: .9);
        stage.Mist(.4);
        quiet.House(-.04, .15, new House(8.2, 4, inks.Walls[4], 5, Shops: false));
        quiet.House(.155, .168, new House(19, 5, Mix(inks.Walls[3], silver, .25), 6, Shops: false));
        Porch(stage, .41, silver);
        quiet.House(.835, .15, new House(9, 3, Mix(inks.Walls[1], inks.Ink, .25), 8, Shops: false));
        // This must follow the house before it, or that house would be painted over the lit
        // window.
        BosunWindow(stage, .90);

        stage.Lamp(.20, .60);
        stage.Lamp(.80, .60);
        stage.Taxi(.535, .20);
        Kiosk(stage, .722);
        stage.Umbrella(.355, .40, Inks.Copper);
        stage.Traveller(.455, .36, mirrored: true);
        stage.Umbrella(.105, .36, Inks.Ochre);
    }

    static void Porch(Stage stage, double at, SKColor light) => stage.Stand(at, .42, c =>
    {
        var ink = stage.Inks.Ink;
        c.Rectangle(-1.0, -.86, 2.0, .86, Mix(light, ink, stage.Inks.ByLight(.25, .05)));
        // Five bars, each .04 wide and starting .02 early, are centred on -1, -.5, 0, .5 and 1 and
        // divide the front into four bays.
        for (var i = 0; i <= 4; i++) c.Rectangle(-1.02 + i * .5, -.86, .04, .86, ink);
        c.Rectangle(-1.0, -.62, 2.0, .03, ink);
        // The canopy widens from 1.25 to 1.39 on either side. The light strip below repeats that
        // lower edge, so both need the same numbers.
        c.Shape($"M-1.25,-.86h2.5l.14,.2h-2.78z", Color("#3E5F78"));
        c.Rectangle(-1.39, -.68, 2.78, .05, light);
        foreach (var x in (double[])[-1.3, 1.26]) c.Rectangle(x, -.66, .04, .66, ink);
        c.Glow(0, -.4, 2.4, 1.5, light, .25 + .35 * stage.Inks.Dark);
    });

    /// <summary>City maps and metro tickets, at any hour.</summary>
    static void Kiosk(Stage stage, double at) => stage.Stand(at, .56, c =>
    {
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#3F8A80"), Color("#265A5C"));
        var (trim, shade, paper) = (Mix(wall, inks.Shine, .35), Mix(wall, inks.Ink, .4), inks.Indoors(Inks.Paper));
        c.Rectangle(-.40, -.72, .80, .72, wall);
        c.Rectangle(.24, -.72, .16, .72, shade);
        c.Rectangle(-.33, -.63, .52, .32, Mix(inks.Lamp, inks.Shine, .4));
        c.Bust(-.07, -.31, .24, inks.Ink);
        // Painted after the seller, so the light also falls over the dark figure. It grows with
        // Dark, from .15 at 0 to .55 at 1.
        c.Glow(-.07, -.47, 1.1, .8, inks.Lamp, .15 + .4 * inks.Dark);
        c.Rectangle(-.38, -.32, .62, .035, paper);
        // At a scale of .2 the map is .48 wide and reaches from -.25 to -.05, between the ledge
        // above and the plinth below.
        c.At(-.07, -.15, .2, map => CityMap(map, inks, paper));
        c.Rectangle(-.43, -.035, .86, .035, shade);
        c.Rectangle(-.47, -.76, .94, .05, trim);
        c.Shape($"M-.44,-.76Q-.36,-.92 0,-.95Q.36,-.92 .44,-.76z", shade);
        c.Oval(0, -1.06, .17, .17, inks.Ink);
        c.Oval(0, -1.06, .15, .15, inks.ByLight(MetroLine.Blue, Mix(MetroLine.Blue, inks.Shine, .1)));
        // Each step goes .07 right and .07 down. Scaled by .6, the stairs stay within the blue
        // disc of radius .15.
        c.At(0, -1.06, .6, stairs => stairs.Shape($"M-.14,-.13h.08v.07h.07v.07h.07v.07h.07V.13H-.14z", Inks.Paper));
    });

    /// <summary>The river, its arms, and more folds than anybody needs.</summary>
    static void CityMap(SKCanvas c, Inks inks, SKColor paper)
    {
        var river = inks.ByLight(Color("#5C9CC4"), Color("#3F6F94"));
        c.Rectangle(-1.2, -.5, 2.4, 1, paper);
        c.Outline($"M-1.15,.1C-.7,-.3 -.3,.3 .1,0S.7,-.3 1.15,-.1M0,.05C.1,.3 .4,.3 .6,.42M-.6,-.05L-.4,-.42", river, .13);
        // The folds are painted over the river, and at -.4 and .4 they divide the sheet of 2.4
        // into three equal panels.
        foreach (var x in (double[])[-.4, .4]) c.Rectangle(x - .015, -.5, .03, 1, inks.Ink.Alpha(.35));
    }

    static void BosunWindow(Stage stage, double at) => stage.Stand(at, .27, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.95, -.86, 1.9, .72, inks.Ink);
        // The pane is inset by .07 on all sides and ends at -.21, the line on which the guests'
        // busts stand.
        c.Rectangle(-.88, -.79, 1.76, .58, Mix(inks.Lamp, inks.Shine, .3));
        foreach (var x in (double[])[-.5, -.2, .45]) c.Bust(x, -.21, .34, inks.Ink);
        c.Rectangle(-.02, -.79, .04, .58, inks.Ink);
        c.Glow(0, -.5, 2.3, 1.7, inks.Lamp, .45 + .35 * inks.Dark);
        c.Oval(-1.2, -1.05, .32, .32, inks.Ink);
        // The anchor uses the centre and radius of the dark disc, and comes after the glow so that
        // it isn't washed out.
        c.At(-1.2, -1.05, .32, sign => Emblems.Anchor(sign, inks.Lamp));
    });
}
