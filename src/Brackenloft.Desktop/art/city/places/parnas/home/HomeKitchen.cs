/*
 * Draws the kitchen from three levels read off the stage: fridge, oven and cupboards. Scenery
 * works from back to front, because later paint covers earlier paint: wall, fridge, window and
 * radiator, then the row of cupboards, the cooker and whatever serves as a table. Cooker and
 * cupboards depend on each other: the oven level decides where the row ends, and the cupboard
 * level tells the cooker how high its support is. The cupboard level also picks the wall and the
 * table. Inside a Stand callback y is 0 at the foot and negative upwards.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The kitchen of the player's own flat. Its figures: fridge, oven, kitchen set. The walls are done when the cupboards come.</summary>
public static class HomeKitchen
{
    const double SetFrom = .315, OvenAt = .615, TableAt = .84;

    public static void Scenery(Stage stage)
    {
        var (fridge, oven, set) = (stage.Level(0), stage.Level(1), stage.Level(2));
        Wall(stage, set);
        HomeFridge.Draw(stage, .072, fridge);
        stage.HomeWindow(.158, .282, .40, .92, middle: .4);
        stage.Radiator(.17, .27, .22, socks: false);
        // The fridge level lets the cactus in, not the cupboard level. It stands at .178, within
        // the window's span of .158 to .282.
        if (fridge > 0) Cactus(stage, .178);

        // A cooker of level 2 or more stands on the floor, so the row has to stop at its left
        // side; otherwise the row runs on to .665. Half is in Stand units, and Ground / Width
        // turns it into a share of the width: at level 2, with Ground at .4 of Width, the row
        // would end at .615 - .235 * .4 = .521.
        var setTo = oven < 2 ? OvenAt + .05 : OvenAt - HomeOven.Half(oven) * stage.Ground / stage.Width;
        // The .52 keeps wall cupboards and shelves away from the small cooker of level 1. Cupboard
        // levels 0 and 1 ignore it.
        HomeKitchenSet.Draw(stage, SetFrom, setTo, set, headroom: oven == 1 ? .52 : 0);
        HomeOven.Draw(stage, OvenAt, oven, HomeKitchenSet.TopOf(set));
        Action<Stage> table = set switch { 0 => Stool, 1 => CardboardBox, 2 => Table, _ => Bar };
        table(stage);
    }

    /// <summary>Panels would only catch the steam.</summary>
    static void Wall(Stage stage, int set)
    {
        // Below level 3 the cupboard level is passed on as the wall's finish, so the two rise
        // together.
        if (set < 3)
        {
            stage.HomeWall(set);
            return;
        }
        stage.BackWall(Color("#3C6E58"));
        stage.HomeSkirting(Color("#E8DCC0"), .08);
    }

    /// <summary>A cactus. It can wait for a better kitchen.</summary>
    static void Cactus(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var green = inks.Indoors(Color("#5E9A4C"));
        c.Outline($"M0,-.47V-.58M0,-.5H.045V-.55", green, .04);
        c.Line(-.008, -.47, -.008, -.59, Mix(green, inks.Shine, .35), .006);
        // The pot comes last to hide the foot of the stem, which starts at -.47, just below the
        // rim at -.48.
        c.Shape($"M-.05,-.48H.05L.035,-.4H-.035z", inks.Indoors(Color("#C98A4A")));
    });

    static void Stool(Stage stage)
    {
        stage.BareBulb(TableAt, .80);
        stage.Stand(TableAt, 1, c =>
        {
            DrawStool(c, stage.Inks, 0);
            // -.28 is the top of the seat, so the cuff lies at its edge and the fingers hang down
            // in front. Move the seat and this number has to follow.
            Glove(c, stage.Inks, .03, -.28);
        });
    }

    static void DrawStool(SKCanvas c, Inks inks, double x)
    {
        var wood = inks.Indoors(HomeStyle.Pine);
        c.Shape($"M{x - .13},-.25h.04L{x - .12},0h-.04zM{x + .09},-.25h.04L{x + .16},0h-.04z", Mix(wood, inks.Ink, .3));
        c.Rectangle(x - .13, -.13, .26, .025, Mix(wood, inks.Ink, .4));
        c.RoundRectangle(x - .18, -.28, .36, .04, .01, wood);
    }

    /// <summary>The electrician took the other one with him.</summary>
    static void Glove(SKCanvas c, Inks inks, double x, double top)
    {
        var cloth = inks.Indoors(Color("#D9D2BC"));
        c.At(x, top, 1, glove =>
        {
            glove.Outline($"M.05,.03L.1,.07", cloth, .03);
            // Each finger fans out from .9 to 1.25 times its offset: the first goes from -.049 at
            // the palm to -.068 at the tip. They start at .06, inside the palm, which is painted
            // over their ends.
            foreach (var (finger, fall) in (ReadOnlySpan<(double, double)>)[(-.054, .14), (-.018, .165), (.018, .16), (.054, .13)]) glove.Outline($"M{finger * .9},.06L{finger * 1.25},{fall}", cloth, .027);
            glove.Rectangle(-.068, -.02, .136, .095, cloth);
            glove.RoundRectangle(-.075, -.045, .15, .045, .012, inks.Indoors(Color("#5E8AA0")));
        });
    }

    static void CardboardBox(Stage stage)
    {
        stage.BareBulb(TableAt, .80);
        stage.Stand(TableAt, 1, c =>
        {
            var inks = stage.Inks;
            var card = inks.Indoors(Color("#C49A64"));
            c.Rectangle(-.3, -.34, .6, .34, card);
            c.Rectangle(.2, -.34, .1, .34, Mix(card, inks.Ink, .15));
            c.Rectangle(-.05, -.34, .07, .12, Mix(card, inks.Shine, .4));
            c.Outline($"M-.2,-.06v-.1M-.23,-.13l.03,-.04l.03,.04M-.12,-.06v-.1M-.15,-.13l.03,-.04l.03,.04", inks.Ink.Alpha(.6), .012);
            c.Rectangle(-.34, -.37, .68, .035, Mix(card, inks.Shine, .25));
            c.RoundRectangle(-.17, -.45, .08, .08, .012, inks.Indoors(Color("#5E9C98")));
            c.Oval(.12, -.385, .11, .018, inks.Indoors(Inks.Paper));
            // At .56 the seat begins at .38, just clear of the box lid, which ends at .34.
            DrawStool(c, inks, .56);
        });
    }

    static void Table(Stage stage)
    {
        Lights(stage, .78, Color("#F1ECDD"), TableAt);
        // The chairs go first so that the table covers them; the bar does it the other way round,
        // with its stools in front.
        stage.Chair(TableAt - .095, .37);
        stage.Chair(TableAt + .095, .37, mirrored: true);
        stage.Table(TableAt, .34, 2.1, Color("#E9DDC0"), c =>
        {
            var inks = stage.Inks;
            // Vase and cups have their feet at y = -1, which serves as the table top in this
            // callback.
            c.At(0, -1, 2.6, vase => Twigs(vase, inks, Color("#3E6E9A")));
            foreach (var x in (double[])[-.74, .56]) c.RoundRectangle(x, -1.18, .18, .18, .03, inks.Indoors(Inks.Paper));
        });
    }

    /// <summary>A vase of birch twigs. The tree in the courtyard had lost them anyway.</summary>
    static void Twigs(SKCanvas c, Inks inks, SKColor glaze)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.1, -.2), (-.04, -.26), (.03, -.235), (.1, -.18)])
        {
            c.Outline($"M0,-.09Q{x * .2},{y * .7} {x},{y}", inks.Indoors(Color("#8A6A4C")), .008);
            // Three leaves step back from the tip, .012 to the left, right and left of the line.
            // For the twig ending at (.1, -.18) they land at (.088, -.18), (.084, -.14) and (.032,
            // -.10).
            for (var i = 0; i < 3; i++) c.Oval(x * (1 - i * .28) + (i % 2 * 2 - 1) * .012, y + i * .04, .019, .014, inks.Indoors(Color(i % 2 == 0 ? "#8FB86A" : "#B8C46A")));
        }
        c.Shape($"M-.03,-.12H.03C.02,-.09 .055,-.07 .045,0H-.045C-.055,-.07 -.02,-.09 -.03,-.12z", inks.Indoors(glaze));
    }

    static void Bar(Stage stage)
    {
        var inks = stage.Inks;
        Lights(stage, .87, Color("#C98A3C"), TableAt - .065, TableAt, TableAt + .065);
        stage.Stand(TableAt, 1, c =>
        {
            var (cream, oak) = (inks.Indoors(Color("#E9E0C6")), inks.Indoors(Color("#B57F4A")));
            c.Rectangle(-.6, -.47, 1.2, .47, cream);
            // Four panels, at -.6, -.3, 0 and .3. The limit is .55 and not .6 because the sum of
            // steps may fall a hair short of .6, which would add a fifth beyond the counter.
            for (var x = -.6; x < .55; x += .3) c.Frame(x + .04, -.42, .22, .34, 0, Mix(cream, inks.Ink, .22), .01);
            c.Rectangle(-.6, -.04, 1.2, .04, inks.Ink);
            c.Rectangle(-.68, -.52, 1.36, .055, oak);
            c.Rectangle(-.68, -.52, 1.36, .012, Mix(oak, inks.Shine, .4));
            c.At(.08, -.52, 1, vase => Twigs(vase, inks, Color("#5E9C98")));
            foreach (var x in (double[])[-.44, -.34]) c.RoundRectangle(x, -.58, .06, .06, .01, inks.Indoors(Inks.Paper));
        });
        foreach (var side in (int[])[-1, 1]) stage.Stool(TableAt + side * .05, .33);
    }

    /// <summary>Switched on when it gets dark.</summary>
    static void Lights(Stage stage, double above, SKColor shade, params double[] places)
    {
        if (stage.Inks.Dark < .25) stage.DarkLamps(above, shade, places);
        else stage.HangingLamps(above, shade, places);
    }
}
