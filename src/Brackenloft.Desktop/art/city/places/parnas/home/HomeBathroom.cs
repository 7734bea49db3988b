/*
 * Paints the bathroom from three levels read off the stage. Scenery has the wall tiled first and
 * then sets the pieces out from left to right, each at a fixed share of the width. The shower
 * level reaches furthest: it also decides which washbasin stands there, how many towels hang on
 * the rail, what waits in the sauna's place and whether a bare bulb is needed. Inside each piece
 * the floor is at y = 0 and heights are negative, and later strokes cover earlier ones, so the
 * order of the calls is part of the picture.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>
/// The bathroom of the player's own flat. Its figures: shower, sauna, washing machine.
/// Whoever fits a shower tiles the walls with it.
/// </summary>
public static class HomeBathroom
{
    /// <summary>
    /// Kept as the plain colour; each piece passes it through Indoors itself, so basin and toilet
    /// follow the light of the room.
    /// </summary>
    static readonly SKColor China = Color("#F6F3E8");

    public static void Scenery(Stage stage)
    {
        // The sauna counts merely as there or not, while shower and washer keep their level
        // because their drawings change with it.
        var (shower, hasSauna, washer) = (stage.Level(0), stage.Level(1) > 0, stage.Level(2));
        HomeTiles.Wall(stage, shower);
        HomeShower.Draw(stage, .145, shower);
        WashPlace(stage, .345, shower);
        Toilet(stage, .452);
        TowelRail(stage, .545, shower);
        // Both branches use the same spot, .685, so a sauna replaces the chalk or the basket
        // instead of standing in front of them.
        if (hasSauna) HomeSauna.Draw(stage, .685);
        else SaunaToCome(stage, .685, shower);
        HomeWasher.Draw(stage, .885, washer);
        // From shower level 2 on, the two lamps beside the mirror in WashPlace take over from the
        // bulb; the two limits have to move together.
        if (shower < 2) stage.BareBulb(.492, .80);
    }

    /// <summary>
    /// Below level 2 there is a piece of mirror and a shelf with a glass, and the method returns
    /// before any basin is drawn. Level 2 gets a pedestal and a square mirror, higher levels a
    /// cabinet and a round one. Both share the basin, tap and lamps that follow the branches.
    /// </summary>
    static void WashPlace(Stage stage, double at, int shower) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var (china, glass, oak) = (inks.Indoors(China), inks.Indoors(Color("#A9CFCB")), inks.Indoors(HomeStyle.Oak));
        if (shower < 2)
        {
            c.Line(0, -.95, 0, -.88, inks.Ink, .012);
            c.Shape($"M-.13,-.89L.11,-.91L.14,-.64L.02,-.56L-.1,-.63z", glass);
            c.Shape($"M-.08,-.66L.04,-.89H.09L-.04,-.61z", SKColors.White.Alpha(.4));
            c.Rectangle(-.14, -.42, .28, .025, oak);
            c.Rectangle(-.07, -.52, .07, .1, glass.Alpha(.8));
            c.Line(-.03, -.46, .02, -.6, inks.Indoors(Inks.Copper), .016);
            return;
        }
        if (shower == 2)
        {
            c.Shape($"M-.05,0L-.035,-.34H.035L.05,0z", Mix(china, inks.Ink, .2));
            c.Rectangle(-.15, -.93, .3, .34, inks.Indoors(HomeStyle.Steel));
            c.Rectangle(-.135, -.915, .27, .31, glass);
            c.Shape($"M-.08,-.65L.05,-.9H.1L-.03,-.62z", SKColors.White.Alpha(.4));
        }
        else
        {
            foreach (var x in (double[])[-.24, .21]) c.Rectangle(x, -.09, .03, .09, Mix(oak, inks.Ink, .5));
            c.Rectangle(-.27, -.33, .54, .25, oak);
            c.Rectangle(-.27, -.21, .54, .01, Mix(oak, inks.Ink, .5));
            foreach (var y in (double[])[-.28, -.16]) c.Rectangle(-.06, y, .12, .014, inks.Indoors(Inks.Ochre));
            c.Rectangle(-.29, -.35, .58, .03, Mix(oak, inks.Shine, .35));
            c.Oval(0, -.76, .19, .19, inks.Indoors(Inks.Ochre));
            c.Oval(0, -.76, .17, .17, glass);
            c.Shape($"M-.08,-.64L.06,-.91L.11,-.88L-.03,-.61z", SKColors.White.Alpha(.4));
        }
        // Painted after pedestal and cabinet because its bottom, at -.32, has to hide the top of
        // the pedestal at -.34.
        c.Shape($"M-.2,-.46H.2C.19,-.36 .1,-.32 0,-.32C-.1,-.32 -.19,-.36 -.2,-.46z", china);
        c.RoundRectangle(-.215, -.475, .43, .035, .017, Mix(china, inks.Shine, .4));
        c.Outline($"M.02,-.47V-.54H-.05V-.51", inks.Indoors(shower == 2 ? HomeStyle.Steel : Inks.Ochre), .022);
        c.RoundRectangle(.1, -.54, .05, .07, .01, inks.Indoors(Color("#D8A24A")));
        // With side at -1 and 1 the lamps land at -.26 and .26. Their glow is multiplied by Dark,
        // so it fades to nothing when Dark is 0.
        foreach (var side in (int[])[-1, 1])
        {
            c.Oval(side * .26, -.74, .035, .05, inks.ByLight(Inks.Paper, inks.Shine));
            c.Glow(side * .26, -.74, .9, .9, inks.Lamp, .5 * inks.Dark);
        }
    });

    /// <summary>It came with the flat, as did the plunger.</summary>
    static void Toilet(Stage stage, double at) => stage.Stand(at, .42, c =>
    {
        // These coordinates are larger than the neighbours' because the piece is drawn at size
        // .42: the cistern lid at -1.2 ends up about .5 above the floor.
        var inks = stage.Inks;
        var china = inks.Indoors(China);
        var shade = Mix(china, inks.Ink, .22);
        c.Shape($"M-.22,0C-.12,-.16 -.2,-.3 -.3,-.42H.3C.24,-.24 .1,-.2 .14,0z", shade);
        c.Shape($"M-.34,-.62H.46C.48,-.38 .3,-.28 .06,-.28C-.14,-.28 -.3,-.34 -.34,-.62z", china);
        c.RoundRectangle(-.3, -.68, .8, .08, .04, Mix(china, inks.Shine, .4));
        c.RoundRectangle(-.46, -1.14, .26, .6, .05, china);
        c.RoundRectangle(-.49, -1.2, .32, .09, .03, Mix(china, inks.Shine, .4));
        c.Oval(-.33, -1.21, .05, .025, inks.Indoors(HomeStyle.Steel));
        c.Rectangle(-.46, -.6, .26, .03, shade);
        c.Line(.72, -.2, .72, -.84, inks.Indoors(HomeStyle.Pine), .05);
        // The red cup comes after the stick so that it hides the stick's lower end at -.2.
        c.Shape($"M.58,0Q.56,-.22 .72,-.24Q.88,-.22 .86,0z", inks.Indoors(Inks.Red));
    });

    /// <summary>The warm pipe on which half the country dries its socks.</summary>
    static void TowelRail(Stage stage, double at, int shower) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(HomeStyle.Steel);
        // The pipe is stroked twice, wide and dark, then thin and bright with a shift of up to
        // .005, which makes it look round. Each T mirrors the control point of the curve before it
        // and so finishes the bend. A change to one path has to be repeated in the other.
        c.Outline($"M.2,-1V-.86H-.12Q-.2,-.86 -.2,-.79T-.12,-.72H.12Q.2,-.72 .2,-.65T.12,-.58H-.12Q-.2,-.58 -.2,-.51T-.12,-.44H.2V0", Mix(steel, inks.Ink, .35), .042);
        c.Outline($"M.195,-1V-.865H-.12Q-.205,-.865 -.205,-.79T-.12,-.725H.12Q.195,-.725 .195,-.65T.12,-.585H-.12Q-.205,-.585 -.205,-.51T-.12,-.445H.195V0", Mix(steel, inks.Shine, .4), .016);
        if (shower == 0)
        {
            c.Shape($"M-.05,-.75h.07v.15l.07,.05v.04h-.11l-.03,-.04z", inks.Indoors(Inks.Paper));
            return;
        }
        SKColor[] cloth = shower == 3 ? [Inks.Paper, Color("#E0A45C")] : [Color("#6E93A6"), Inks.Paper];
        // Level 1 hangs one towel, levels 2 and 3 hang two. The cap at 2 also keeps i inside the
        // two cloth colours. The second towel sits .04 further right and .28 lower, at (-.09,
        // -.6).
        for (var i = 0; i < Math.Min(shower, 2); i++)
        {
            var (x, y, fall) = (-.13 + i * .04, -.88 + i * .28, .24);
            var towel = inks.Indoors(cloth[i]);
            c.RoundRectangle(x, y, .22, fall, .015, towel);
            foreach (var stripe in (double[])[.6, .74]) c.Rectangle(x, y + fall * stripe, .22, .014, Mix(towel, inks.Ink, .4));
        }
    });

    /// <summary>Where the sauna will stand there is chalk on the concrete; later a basket and a dressing gown.</summary>
    static void SaunaToCome(Stage stage, double at, int shower) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        if (shower < 2)
        {
            var chalk = inks.Indoors(Inks.Paper).Alpha(.6);
            c.Outline($"M-.22,-.06L-.21,-.6L.2,-.62L.22,-.05M-.27,-.56L0,-.76L.28,-.57M-.07,-.05L-.06,-.4L.09,-.41L.09,-.06", chalk, .012);
            c.Outline($"M.12,-.76q.05,-.05 0,-.1t.03,-.09M.2,-.72q.05,-.05 0,-.1t.03,-.09", chalk, .011);
            return;
        }
        var wicker = inks.Indoors(Color("#C99A5B"));
        c.Rectangle(-.3, -.86, .6, .03, inks.Indoors(HomeStyle.Oak));
        var (gown, fold) = (inks.Indoors(Color("#E9DDC0")), inks.Indoors(Color("#B79B6E")));
        // The sleeves are mirrored about x = .14, the middle of the gown: the shoulder points fall
        // at .09 and .19. They come before the gown so that its body covers where they join.
        foreach (var side in (int[])[-1, 1]) c.Shape($"M{.14 + side * .05},-.82L{.14 + side * .13},-.77L{.14 + side * .19},-.42L{.14 + side * .11},-.41L{.14 + side * .06},-.7z", Mix(gown, inks.Ink, .12));
        c.Shape($"M.09,-.83H.19L.26,-.77L.25,-.52L.29,-.14H-.01L.03,-.52L.02,-.77z", gown);
        c.Outline($"M.1,-.82L.14,-.58L.18,-.82M.14,-.52V-.16", fold, .014);
        c.Rectangle(.03, -.56, .22, .035, fold);
        c.Line(.14, -.54, .11, -.36, fold, .022);
        c.Shape($"M-.3,-.36H.0L-.03,0H-.27z", wicker);
        // Six bands, from -.32 down to -.07; the next would be at -.02, past the limit.
        for (var y = -.32; y < -.03; y += .05) c.Rectangle(-.28, y, .26, .012, Mix(wicker, inks.Ink, .35));
        c.RoundRectangle(-.32, -.4, .34, .05, .02, Mix(wicker, inks.Shine, .3));
    });
}
