/*
 * Draws the balcony in layers from back to front: the yard, the open door to the room, the
 * washing, the railing, the flower boxes and at last the gull. The layers are tied together by
 * Rail, the railing's height as a share of Ground, from which the boxes, the gull and the washing
 * post take their own heights. Widths come as shares of the stage and are divided by Ground where
 * a drawing needs them in its own units.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The balcony: other people's windows, a ship behind the roofs, and a gull that lives here longer than you.</summary>
public static class FlatBalcony
{
    const double Rail = .40;

    public static void Scenery(Stage stage)
    {
        FlatYard.Scenery(stage);
        DoorToTheRoom(stage, .935);
        Washing(stage, .04, .34);
        // The railing stops at .885, which is where the wall beside the door begins: .935 - .05.
        // If the door moves, this end moves with it.
        Railing(stage, 0, .885);
        FlowerBox(stage, .415, Inks.Red);
        FlowerBox(stage, .80, Inks.Paper);
        stage.Stand(.655, .42, c => Beasts.Gull(c, stage.Inks), above: Rail);
    }

    /// <summary>The door has been opened; it may well never close again.</summary>
    static void DoorToTheRoom(Stage stage, double at)
    {
        var inks = stage.Inks;
        var wall = inks.Walls[5];
        stage.Block(at - .05, 1, 0, 1, wall);
        stage.Block(at - .05, at - .046, 0, 1, Mix(wall, inks.Ink, .4));
        stage.Block(at - .036, at + .042, 0, .97, inks.Indoors(GrandmothersHome.Enamel));
        stage.Glass(at - .030, at + .036, .03, .94, room =>
        {
            room.RoomWallpaper(.2);
            room.SilkShade(.5, .72, .2);
            room.Skirting();
        });
        // The open leaf hangs from the right edge of the opening, and its scale of .94 makes the
        // hinge side as high as the opening. The free edge is drawn longer at top and bottom, so
        // it seems to swing toward the reader.
        stage.Stand(at + .036, .94, c =>
        {
            c.Shape($"M0,0V-1L.17,-1.06V.05z", inks.Indoors(GrandmothersHome.Enamel));
            c.Shape($"M.03,-.4V-.93L.14,-.97V-.38z", Mix(inks.Pane, inks.SkyMiddle, .4));
        });
    }

    static void Railing(Stage stage, double from, double to) => stage.Stand(from, 1, c =>
    {
        var ink = stage.Inks.Ink;
        var length = stage.Across(to - from) / stage.Ground;
        for (var x = .06; x < length - .1; x += .13)
        {
            c.Rectangle(x, -Rail, .014, Rail, ink);
            // The corner radius is half the side, which makes the frame a ring. It begins .005
            // after its bar and ends .005 before the next, since .019 + .106 is .125 and bars come
            // every .13.
            c.Frame(x + .019, -.315, .106, .106, .053, ink, .013);
        }
        c.Rectangle(0, -Rail, length, .032, ink);
        c.Rectangle(0, -Rail - .004, length, .01, Mix(ink, stage.Inks.Shine, .45));
        c.Rectangle(0, -.208, length, .012, ink);
        c.Rectangle(0, -.03, length, .03, ink);
    });

    static void FlowerBox(Stage stage, double at, SKColor bloom) => stage.Stand(at, .2, c =>
    {
        var inks = stage.Inks;
        var leaf = inks.ByLight(Color("#3F7F5C"), Color("#1F4A44"));
        for (var i = 0; i < 13; i++)
        {
            // Multiplication and remainder go before the subtraction, so the heights step through
            // 0, 1, 2, 3 times .11 and start again. For i = 3 that is 15 % 4 = 3, and y is -.95.
            var (x, y) = (-1.2 + i * .2, -.62 - i * 5 % 4 * .11);
            c.Oval(x, y + .16, .2, .17, leaf);
        }
        for (var i = 0; i < 7; i++) c.Oval(-1.15 + i * .38, -.86 - i * 3 % 4 * .09, .15, .14, inks.Indoors(bloom));
        // The box is painted after the leaves to cover their lower ends. It stands at Rail - .07
        // and its rim reaches .54 * .2 higher, so it runs from .33 to .438 and straddles the rail.
        c.Shape($"M-1.36,-.5H1.36L1.26,0H-1.26z", inks.ByLight(Color("#A0654A"), Color("#4E3838")));
        c.Rectangle(-1.42, -.54, 2.84, .12, inks.ByLight(Color("#C58460"), Color("#664844")));
    }, above: Rail - .07);

    /// <summary>Hung out to dry some weeks ago.</summary>
    static void Washing(Stage stage, double from, double to) => stage.Stand(from, 1, c =>
    {
        var inks = stage.Inks;
        var length = stage.Across(to - from) / stage.Ground;
        var linen = inks.ByLight(Color("#F4ECDA"), Color("#8C93A0"));
        c.Outline($"M{-length * .2},-.93Q{length / 2},-.83 {length * 1.05},-.97", inks.Ink, .01);
        c.Line(length * 1.05, -1, length * 1.05, -Rail, inks.Ink, .02);
        // The clothes hang at fixed distances from the start, while the line's length follows the
        // stage. Changing from or to doesn't move them; the sheet's far corner stays at 1.32 + .44
        // * .4 = 1.496.
        c.At(.2, -.885, .4, shirt =>
        {
            shirt.Shape($"M-.3,0H.3L.56,.3L.42,.42L.28,.28V.9H-.28V.28L-.42,.42L-.56,.3z", linen);
            for (var y = .1; y < .88; y += .14) shirt.Rectangle(-.28, y, .56, .06, inks.ByLight(Color("#2F5F8A"), Color("#22384F")));
        });
        c.At(.78, -.875, .4, pants => pants.Shape($"M-.26,0H.26L.34,1.05H.1L0,.36L-.1,1.05H-.34z", inks.ByLight(Color("#7FB5B0"), Color("#3E6470"))));
        c.At(1.32, -.895, .4, sheet =>
        {
            sheet.Shape($"M-.4,.02L.44,-.05V.78Q.2,.7 .02,.8T-.4,.8z", linen);
            foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.2, .2), (.14, .16), (-.04, .42), (.28, .44), (-.24, .62), (.14, .64)]) sheet.Oval(x, y, .05, .05, inks.ByLight(Inks.Ochre, Color("#8A6A44")));
        });
    });
}
