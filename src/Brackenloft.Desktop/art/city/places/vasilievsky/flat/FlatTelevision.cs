/*
 * Paints the view straight at the television, with the viewer's feet in front. Scenery works from
 * the wall forwards: shelves, portraits and lamp, then the low cabinet, the set standing on it,
 * and the feet last. Television is also open to other scenes, and its isOn decides whether the
 * screen shows the dancers and gives off light. Small figures such as Swan and Elephant are drawn
 * at about unit size around their own feet, and the caller places and scales them with At.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Close to the television: seven elephants on lace, four swans on the screen, and your own feet.</summary>
public static class FlatTelevision
{
    /// <summary>
    /// The colour of the screen's light, separate from the inks.Shine used for highlights on wood.
    /// </summary>
    static readonly SKColor Shine = Color("#8FE4F0");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Wallpaper(Color("#DE8C38"), Color("#A85420"), .30);
        stage.Shelf(.02, .165, .05, .93, 3, GrandmothersHome.Walnut, 171, Porcelain, light: .25);
        stage.Shelf(.835, .98, .05, .93, 3, GrandmothersHome.Walnut, 173, Wares.Book, light: .25);
        Ancestor(stage, .225, c => Sailor(c, inks));
        Ancestor(stage, .775, c => Grandmother(c, inks));
        FloorLamp(stage, .31);
        stage.Block(.365, .635, 0, .20, inks.Indoors(GrandmothersHome.Walnut));
        stage.Block(.36, .64, .18, .21, Mix(inks.Indoors(GrandmothersHome.Walnut), inks.Shine, .25));
        // The foot at .20 lies just under the cabinet's top edge at .21, so the set has to be
        // drawn after the cabinet to stand on it.
        stage.Television(.5, .62, .20, isOn: true);
        Cactus(stage, .70);
        Feet(stage, .5);
    }

    /// <summary>The set on its lace. Switched off, it shows nothing but the dark.</summary>
    public static void Television(this Stage stage, double at, double tall, double above, bool isOn) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#A5673A"));
        c.RoundRectangle(-1.05, -1, 2.1, .98, .07, Mix(wood, inks.Ink, .45));
        c.RoundRectangle(-1.03, -1, 2.06, .95, .07, wood);
        c.RoundRectangle(-.97, -.93, 1.5, .82, .14, inks.Ink);
        // The dark screen is ink with a quarter of the screen colour. Nothing clips the picture,
        // so whatever is shown must fit between -.92 and .48 across and -.89 and -.15 in height.
        c.RoundRectangle(-.92, -.89, 1.4, .74, .13, isOn ? Color("#BDF0F2") : Mix(inks.Ink, Shine, .25));
        if (isOn) Ballet(c);
        else c.Shape($"M-.7,-.2L-.36,-.84H-.16L-.5,-.2z", Shine.Alpha(.18));
        foreach (var y in (double[])[-.78, -.54])
        {
            c.Oval(.78, y, .1, .1, Inks.Ochre);
            c.Line(.78, y, .83, y - .06, inks.Ink, .03);
        }
        // Five slats of the loudspeaker, from -.38 to -.14.
        for (var y = -.38; y < -.12; y += .06) c.Rectangle(.64, y, .28, .025, Mix(wood, inks.Ink, .6));
        c.Lace(-.92, .92, -1.01, .13, inks.Indoors(Inks.Paper));
        // The elephants stand on the lace's upper edge and grow from .075 to .141. At the large
        // end they barely fit: the sixth ends at .49 + 1.02 * .13 = .623 and the seventh begins at
        // .74 - .8 * .141 = .627. Larger steps in size need wider spacing.
        for (var i = 0; i < 7; i++) c.At(-.76 + i * .25, -1.01, .075 + .011 * i, elephant => Elephant(elephant, inks.Indoors(Color("#F6EFDF"))));
        // Drawn last so that the light also falls on the cabinet, the lace and the elephants.
        if (isOn) c.Glow(-.2, -.5, 3.2, 1.9, Shine, .38 + .1 * inks.Dark);
    }, above);

    static void Ballet(SKCanvas c)
    {
        c.Rectangle(-.9, -.3, 1.36, .1, Color("#7FC9D4"));
        // At a scale of .52 each arm reaches .3 * .52 = .156 from the middle. Two arms make .312
        // against a spacing of .31, so the hands just meet; change scale and spacing together.
        for (var i = 0; i < 4; i++) c.At(-.68 + i * .31, -.25, .52, swan => Swan(swan, Color("#1F5468")));
    }

    /// <summary>Arms crossed with the neighbours'.</summary>
    static void Swan(SKCanvas c, SKColor ink)
    {
        c.Oval(0, -1.02, .06, .075, ink);
        c.Shape($"M-.05,-.95h.1l.03,.28h-.16z", ink);
        c.Shape($"M-.28,-.58Q0,-.82 .28,-.58Q0,-.5 -.28,-.58z", ink);
        c.Line(-.04, -.6, -.05, 0, ink, .05);
        c.Outline($"M.04,-.6L.16,-.34L.02,-.22", ink, .05);
        c.Outline($"M-.3,-.72L0,-.88L.3,-.72", ink, .04);
    }

    static void Elephant(SKCanvas c, SKColor bone)
    {
        c.Shape($"M-.8,0V-.7Q-.7,-1.15 0,-1.1Q.3,-1.3 .6,-1.1Q.9,-.9 .86,-.3Q.86,-.1 1.02,-.16V0Q.7,.06 .68,-.3V-.5L.4,-.5V0H.1V-.4H-.45V0z", bone);
        c.Oval(.36, -.8, .16, .22, Color("#6E4229", .35));
    }

    /// <summary>
    /// Draws one piece from x = 0 rightwards, standing on y = 0, and returns its width with a gap
    /// included: the plate ends at .66 and returns .76. One random number picks the piece.
    /// </summary>
    static double Porcelain(SKCanvas c, Random random, Inks inks)
    {
        var (white, blue) = (inks.Indoors(Color("#F4ECDC")), inks.Indoors(Color("#3F6FA8")));
        switch (random.Next(3))
        {
            case 0:
                c.Oval(.32, -.4, .34, .36, white);
                c.Frame(.08, -.65, .48, .5, .24, blue, .05);
                c.Oval(.32, -.4, .08, .08, Inks.Ochre);
                return .76;
            case 1:
                foreach (var foot in (double[])[0, -.25])
                {
                    // T mirrors the control point (.42, foot) around (.23, foot) to (.04, foot),
                    // which makes the left side of the cup match the right.
                    c.Shape($"M.04,{foot - .24}H.42Q.42,{foot} .23,{foot}T.04,{foot - .24}z", white);
                    c.Rectangle(.04, foot - .2, .38, .05, blue);
                }
                return .54;
            default:
                c.Shape($"M.06,0C-.1,-.3 .1,-.4 .12,-.5L.06,-.74H.32L.26,-.5C.3,-.4 .48,-.3 .32,0z", blue);
                c.Oval(.19, -.22, .07, .09, white);
                return .5;
        }
    }

    /// <summary>
    /// The origin is the middle of the oval, not a foot as in most Stand drawings here. The
    /// portrait is painted last and is not clipped, so it must stay within .34 across and .45 up
    /// and down.
    /// </summary>
    static void Ancestor(Stage stage, double at, Action<SKCanvas> portrait) => stage.Stand(at, .4, c =>
    {
        c.Oval(0, 0, .42, .53, stage.Inks.Indoors(Inks.Ochre));
        c.Oval(0, 0, .34, .45, stage.Inks.Indoors(Color("#E9D9B4")));
        portrait(c);
    }, above: .68);

    static void Sailor(SKCanvas c, Inks inks)
    {
        c.Bust(0, .36, .46, inks.Ink);
        c.Shape($"M-.15,-.09L-.17,-.2H.17L.15,-.09z", Inks.Paper);
        c.Rectangle(-.13, -.11, .26, .04, Inks.Copper);
    }

    static void Grandmother(SKCanvas c, Inks inks)
    {
        c.Bust(0, .36, .48, inks.Ink);
        c.Oval(0, -.2, .08, .07, inks.Ink);
        c.Lace(-.14, .14, .1, .1, Inks.Paper);
    }

    static void FloorLamp(Stage stage, double at)
    {
        stage.Stand(at, .62, c =>
        {
            c.Rectangle(-.012, -1, .024, 1, Inks.Ochre);
            c.Rectangle(-.14, -.03, .28, .03, stage.Inks.Ink);
        });
        // The shade starts at .60 and the pole ends at .62, so drawing the shade second hides the
        // pole's tip. Without hangs: false a cord would run up from it.
        stage.SilkShade(at, .60, hangs: false);
    }

    static void Cactus(Stage stage, double at) => stage.Stand(at, .46, c =>
    {
        var inks = stage.Inks;
        var green = inks.Indoors(Color("#4F8A5C"));
        c.Rectangle(-.3, -.42, .6, .06, inks.Indoors(GrandmothersHome.Walnut));
        foreach (var x in (double[])[-.24, .18]) c.Rectangle(x, -.4, .06, .4, inks.Indoors(GrandmothersHome.Walnut));
        c.RoundRectangle(-.11, -1, .22, .5, .11, green);
        c.Outline($"M.1,-.68H.24V-.86", green, .09);
        // The pot comes last because it covers the cactus's lower end at -.5.
        c.Shape($"M-.16,-.6h.32l-.05,.18h-.22z", inks.Indoors(Color("#C97A4C")));
    });

    /// <summary>Somebody has to watch all this.</summary>
    static void Feet(Stage stage, double at) => stage.Stand(at, .33, c =>
    {
        var inks = stage.Inks;
        // The side, -1 or 1, mirrors position, tilt and the bare spot, which shifts by .08 towards
        // the other foot.
        foreach (var side in (int[])[-1, 1])
        {
            c.At(side * .44, 0, 1, foot =>
            {
                foot.Shape($"M-.2,.1C-.3,-.4 -.32,-.9 0,-.94C.32,-.9 .3,-.4 .2,.1z", inks.Indoors(Color("#E0A43C")));
                foreach (var y in (double[])[-.5, -.24, .02]) foot.Rectangle(-.23, y, .46, .1, inks.Indoors(Color("#2F5F78")));
                foot.Oval(side * -.08, -.72, .1, .1, inks.Indoors(Color("#E8B08E")));
            }, turn: side * 12);
        }
    });
}
