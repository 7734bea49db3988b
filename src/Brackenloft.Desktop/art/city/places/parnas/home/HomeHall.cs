/*
 * Draws the hall from a single figure, the storage level. Scenery puts up the wall first, then the
 * front door, the entry phone, the wardrobe, a lamp and three inner doors from left to right,
 * while Ground lays the floor. Both turn the level into a finish through Finish, which keeps wall
 * and floor in step. The inner doors share one method and differ in their glass and in the small
 * picture each is given to draw.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The hall: a steel door, three white ones, and between them room for everything one doesn't want to trip over.</summary>
public static class HomeHall
{
    public static void Scenery(Stage stage)
    {
        var storage = stage.Level();
        // The finish stays one step behind the storage: levels 0 and 1 give 0, level 2 gives 1,
        // level 3 gives 2.
        stage.HomeWall(Finish(storage));
        FrontDoor(stage, .07);
        EntryPhone(stage, .138);
        HomeWardrobes.Draw(stage, .315, storage);
        // The lampshade arrives at level 2, the same level at which the finish first rises above
        // 0.
        if (storage < 2) stage.BareBulb(.525, .76);
        else stage.PaperLampshade(.525);
        InnerDoor(stage, .60, glazed: false, HomeThings.Duck);
        InnerDoor(stage, .735, glazed: true, Teapot);
        InnerDoor(stage, .875, glazed: true, Armchair);
    }

    public static void Ground(Floor floor) => floor.HomeFloor(Finish(floor.Level()));

    /// <summary>Nobody builds a wardrobe into a bare wall.</summary>
    static int Finish(int storage) => Math.Max(0, storage - 1);

    static void FrontDoor(Stage stage, double at) => stage.Stand(at, .93, c =>
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(Color("#4F6670"));
        var shade = Mix(steel, inks.Ink, .4);
        c.Rectangle(-.31, -1.03, .62, 1.03, shade);
        c.Rectangle(-.26, -.98, .52, .98, steel);
        // Each panel is framed twice, the bright line .008 to the right and below the dark one,
        // which makes it look pressed into the steel.
        foreach (var (y, high) in (ReadOnlySpan<(double, double)>)[(-.9, .38), (-.44, .34)])
        {
            c.Frame(-.19, y, .38, high, .01, shade, .014);
            c.Frame(-.182, y + .008, .38, high, .01, Mix(steel, inks.Shine, .3), .006);
        }
        c.Oval(0, -.7, .022, .022, inks.Ink);
        c.Oval(0, -.7, .011, .011, inks.Shine);
        foreach (var y in (double[])[-.6, -.36]) c.Oval(.215, y, .016, .016, Inks.Ochre);
        c.RoundRectangle(.2, -.51, .03, .09, .01, inks.Ink);
        c.RoundRectangle(.12, -.5, .1, .022, .01, inks.Ink);
        c.Rectangle(-.26, -.02, .52, .02, inks.Ink);
    });

    /// <summary>
    /// Unlike the doors, it is drawn around its own middle, from -.5 to .5, and lifted off the
    /// floor by the value given as above.
    /// </summary>
    static void EntryPhone(Stage stage, double at) => stage.Stand(at, .2, c =>
    {
        var inks = stage.Inks;
        var plastic = inks.Indoors(HomeStyle.Plastic);
        c.RoundRectangle(-.24, -.5, .48, 1, .06, Mix(plastic, inks.Ink, .22));
        c.RoundRectangle(-.18, -.42, .2, .84, .08, plastic);
        c.Oval(.13, .2, .05, .05, inks.Ink);
        c.Outline($"M-.08,.42C-.1,.9 .1,.9 .08,.48", inks.Ink, .035);
    }, above: .62);

    /// <summary>The doors were part of the price. The little plates came later and from three different people.</summary>
    static void InnerDoor(Stage stage, double at, bool glazed, Action<SKCanvas, SKColor> plate) => stage.Stand(at, .9, c =>
    {
        var inks = stage.Inks;
        var paint = inks.Indoors(HomeStyle.Plastic);
        var shade = Mix(paint, inks.Ink, .28);
        c.Rectangle(-.3, -1.04, .6, 1.04, paint);
        c.Rectangle(-.248, -.992, .496, .992, shade);
        c.Rectangle(-.24, -.985, .48, .985, paint);
        c.Rectangle(-.15, -.34, .3, .26, Mix(paint, inks.Ink, .1));
        // Glazed doors let the sky through: the pane fades from sky to horizon colour, and the
        // share of Shine falls from .35 to .1 as Dark goes from 0 to 1. Other doors get a plain
        // panel of the same size, so both fit the same frame.
        if (glazed)
        {
            c.FadeDown(-.15, -.9, .3, .46, (0, Mix(inks.SkyMiddle, inks.Shine, .35 - .25 * inks.Dark)), (1, Mix(inks.Horizon, paint, .3)));
            foreach (var x in (double[])[-.075, 0, .075]) c.Line(x, -.9, x, -.44, paint.Alpha(.5), .02);
            c.Rectangle(-.15, -.685, .3, .022, paint);
        }
        else c.Rectangle(-.15, -.9, .3, .46, Mix(paint, inks.Ink, .1));
        // Comes after the pane because the plate sits across the crossbar at -.685.
        c.Oval(0, -.68, .088, .088, inks.Indoors(Color("#3F7C8C")));
        // The picture is drawn in units of .078 on a disc of radius .088, so it must stay within
        // about 1.1 of its middle.
        c.At(0, -.68, .078, picture => plate(picture, Inks.Paper));
        c.RoundRectangle(.185, -.47, .03, .09, .01, shade);
        c.RoundRectangle(.12, -.455, .09, .02, .01, Mix(paint, inks.Ink, .6));
    });

    static void Teapot(SKCanvas c, SKColor color)
    {
        c.Oval(0, .1, .38, .33, color);
        c.Oval(0, -.32, .09, .09, color);
        c.Outline($"M.3,.16L.62,-.2M-.34,-.06C-.7,-.12 -.66,.3 -.3,.28", color, .11);
    }

    static void Armchair(SKCanvas c, SKColor color)
    {
        // Everything has one colour, so just the outline counts: the arms overlap the back by .02
        // so that no gap shows between them.
        c.RoundRectangle(-.36, -.5, .72, .6, .16, color);
        foreach (var x in (double[])[-.58, .34]) c.RoundRectangle(x, -.14, .24, .54, .1, color);
        c.Rectangle(-.4, .16, .8, .24, color);
        foreach (var x in (double[])[-.5, .4]) c.Rectangle(x, .38, .1, .14, color);
    }
}
