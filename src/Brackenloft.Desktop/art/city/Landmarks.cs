/*
 * Draws the city's single buildings from the outside, as extension methods on Stage. Each mixes
 * its colours from the inks of the hour and hands Stand a callback that draws in local units: the
 * foot is at 0, up is negative, and 1 is the height passed as the second argument. Within a
 * callback later shapes cover earlier ones, so walls come before trim and windows. Terminus and
 * CouncilTower add their clock after Stand, on top of the finished tower. TradingRows also works
 * out its own length and changes its shops with the hour.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Buildings of which the city has only one. Their measure is the room between the ground and the upper edge.</summary>
public static class Landmarks
{
    /// <summary>A granite needle with a gilded star.</summary>
    public static void Obelisk(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        var granite = inks.ByLight(Color("#B9A79C"), Mix(inks.Far, inks.Shine, .12));
        var shade = Mix(granite, inks.Ink, .38);
        var gold = Mix(granite, inks.Lamp, inks.ByLight(.85, .6));
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(-.19, -.035, .38, .035, shade);
            c.Rectangle(-.14, -.07, .28, .035, granite);
            c.Rectangle(-.085, -.2, .17, .13, granite);
            c.Rectangle(0, -.2, .085, .13, shade);
            c.Rectangle(-.1, -.215, .2, .02, shade);
            // The needle is two mirrored halves that meet at x = 0, one in granite and one in
            // shade, which gives it a lit and a dark side.
            c.Shape($"M-.056,-.215L-.036,-.87H0V-.215z", granite);
            c.Shape($"M.056,-.215L.036,-.87H0V-.215z", shade);
            c.Rectangle(-.062, -.46, .124, .06, gold);
            c.Rectangle(-.045, -.885, .09, .018, gold);
            // The star is drawn around its own centre with a reach of 1, then shrunk to .055 at
            // height .94, so its tip comes to .995, just under the full height. Moving and scaling
            // change the canvas for whatever follows in this callback, so the star has to come
            // last.
            c.Translate(0, -.94f);
            c.Scale(.055f);
            c.Shape($"M0,-1L.24,-.31H.95L.38,.12L.59,.81L0,.4L-.59,.81L-.38,.12L-.95,-.31H-.24z", gold);
        });
    }

    /// <summary>The railway station from outside: a long low front with a clock tower in its middle.</summary>
    public static void Terminus(this Stage stage, double at)
    {
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#E3BE8E"), Mix(inks.Walls[3], inks.Walls[0], .5));
        var (trim, shade) = (Mix(wall, inks.Shine, inks.ByLight(.5, .15)), Mix(wall, inks.Ink, .35));
        // In full daylight glass is exactly inks.Pane, after dusk a lamp colour.
        var (roof, glass) = (Mix(inks.Ink, inks.Back, .35), inks.ByLight(inks.Pane, Mix(inks.Lamp, inks.Shine, .25)));
        stage.Stand(at, 1, c =>
        {
            c.Shape($"M-1.6,-.4l.08,-.07H1.52l.08,.07z", roof);
            c.Rectangle(-1.56, -.4, 3.12, .4, wall);
            c.Rectangle(-1.6, -.41, 3.2, .03, trim);
            for (var i = 0; i < 14; i++)
            {
                var x = -1.5 + i * .2213;
                // Windows 6 and 7 would stand at -.17 and .05, wholly behind the middle block that
                // is painted later from -.3 to .3.
                if (i is 6 or 7) continue;
                c.Arch(x - .015, -.07, .15, .275, trim);
                // Picks windows 2 and 10 to stay dark, since 6 is skipped. By full daylight they
                // look like the rest.
                c.Arch(x, -.07, .12, .25, i % 4 == 2 ? inks.Pane : glass);
                c.Rectangle(x + .055, -.32, .01, .25, shade);
                c.Rectangle(x, -.2, .12, .01, shade);
            }
            c.Rectangle(-1.56, -.05, 3.12, .05, shade);

            c.Rectangle(-.3, -.47, .6, .47, wall);
            c.Rectangle(-.33, -.49, .66, .03, trim);
            for (var i = -1; i <= 1; i++)
            {
                c.Arch(i * .18 - .075, 0, .15, .36, trim);
                c.Arch(i * .18 - .06, 0, .12, .34, glass);
                c.Rectangle(i * .18 - .06, -.14, .12, .012, shade);
            }
            c.Rectangle(-.17, -.75, .34, .26, wall);
            c.Rectangle(.11, -.75, .06, .26, shade);
            c.Rectangle(-.2, -.765, .4, .025, trim);
            c.Rectangle(-.12, -.86, .24, .1, shade);
            for (var i = 0; i < 4; i++) c.Rectangle(-.12 + i * .07, -.86, .03, .1, trim);
            c.Rectangle(-.14, -.875, .28, .02, trim);
            c.Shape($"M-.13,-.875q.13,-.07 .26,0z", roof);
            c.Line(0, -.99, 0, -.87, inks.Ink, .012);
        });
        // The upper tower runs from .49 to .75, and .62 is its middle. Change the two together.
        stage.Clock(at, above: .62, radius: .1, hours: 10.2, rod: false);
    }

    /// <summary>The trading rows: one arch like the other, on two floors. By day coats hang in them, at night the shutters are down.</summary>
    public static void TradingRows(this Stage stage, double from, double to)
    {
        const double Bay = .2;
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#E8B85C"), Mix(inks.Walls[0], Color("#6A5238"), .35));
        var (trim, shade) = (Mix(wall, inks.ByLight(Inks.Paper, inks.Shine), inks.ByLight(.75, .22)), Mix(wall, inks.ByLight(Color("#6A4436"), inks.Ink), .6));
        // Rounded up, so whole bays cover at least the stretch asked for. With 900 across and a
        // ground of 1000, a bay is 200 wide and 4.5 becomes 5 bays. The surplus of 100 goes out to
        // the left, because the row is anchored at its right end.
        var bays = (int)Math.Ceiling(stage.Across(to - from) / (stage.Ground * Bay));
        stage.Stand(to, 1, c =>
        {
            // Shifts the origin from the right end to the left end of the row, so bay i starts at
            // i * Bay.
            c.Translate((float)(-bays * Bay), 0);
            c.Shape($"M-.03,-.55l.05,-.07H{bays * Bay - .02}l.05,.07z", Mix(inks.Ink, Inks.Copper, .35));
            c.Rectangle(0, -.55, bays * Bay, .55, wall);
            for (var i = 0; i < bays; i++)
            {
                var x = i * Bay;
                c.Arch(x + .03, -.3, .14, .2, shade);
                c.Rectangle(x + .03, -.34, .14, .012, trim);
                for (var post = 0; post < 5; post++) c.Rectangle(x + .04 + post * .028, -.34, .008, .04, trim);
                c.Rectangle(x - .014, -.52, .028, .24, trim);
                c.Arch(x + .025, 0, .15, .245, trim);
                // By day each bay is a coat shop. After dark the eighth to tenth bays from the
                // right are the restaurant: with 12 bays these are i = 2, 3 and 4. Counting from
                // the right keeps it at a fixed distance from the anchored end, and a row of fewer
                // than eight bays has none.
                if (inks.IsDay) Coats(c, x + .035, i);
                else if (bays - i is >= 8 and <= 10) Restaurant(c, x + .035);
                else Shutter(c, x + .035);
            }
            c.Rectangle(-.02, -.28, bays * Bay + .04, .022, trim);
            // The whole-number division puts the gable over the middle of a bay. Five bays give .4
            // + .1 = .5, the centre of the row; six give .7, half a bay right of it.
            c.Shape($"M{bays / 2 * Bay - .42},-.56h1.04l-.52,-.13z", trim);
            c.Shape($"M{bays / 2 * Bay - .26},-.575h.72l-.36,-.09z", wall);
            c.Rectangle(-.03, -.565, bays * Bay + .06, .035, trim);
        });

        void Coats(SKCanvas c, double x, int shop)
        {
            SKColor[] cloth = [Color("#2F6F69"), Color("#5A4660"), Color("#2A3A58"), Color("#7A4A3A")];
            c.Arch(x, 0, .13, .235, Mix(shade, inks.Lamp, .35));
            c.Rectangle(x, -.14, .13, .006, inks.Ink);
            for (var i = 0; i < 3; i++)
            {
                // Shop 1 takes cloths 3, 0 and 1. Three coats out of four cloths never repeat a
                // colour within one shop, and their lengths alternate between .07 and .09.
                c.Shape($"M{x + .01 + i * .038},-.13l.016,-.01l.016,.01l.006,{.07 + .02 * ((shop + i) % 2)}h-.044z", cloth[(shop * 3 + i) % 4]);
            }
            // Shops 1, 4, 7 and so on have no awning; the others alternate between copper and
            // blue.
            if (shop % 3 == 1) return;
            var awning = shop % 3 == 0 ? Inks.Copper : Color("#3E5F78");
            // The foot of each strip leans outwards, from -.0075 at the left to .0075 at the
            // right. Feet are .0264 wide and .0263 apart, so no gap opens between strips.
            for (var i = 0; i < 6; i++) c.Shape($"M{x - .005 + i * .0233},-.2h.0234l{(i - 2.5) * .003},.05h-.0264z", i % 2 == 0 ? awning : Inks.Paper);
        }

        void Shutter(SKCanvas c, double x)
        {
            c.Arch(x, 0, .13, .235, Mix(inks.Pane, inks.Back, .5));
            // Seven slats, from -.02 up to -.17, which stay below the curve of the arch.
            for (var y = -.02; y > -.18; y -= .025) c.Rectangle(x, y, .13, .006, inks.Ink.Alpha(.6));
        }

        void Restaurant(SKCanvas c, double x)
        {
            c.Arch(x, 0, .13, .235, Mix(inks.Lamp, inks.Shine, .3));
            c.Rectangle(x + .03, -.075, .07, .01, inks.Ink);
            c.Rectangle(x + .06, -.07, .01, .07, inks.Ink);
            foreach (var chair in (double[])[.012, .11]) c.Rectangle(x + chair, -.11, .008, .11, inks.Ink);
            c.Line(x + .065, -.235, x + .065, -.17, inks.Ink, .005);
            c.Shape($"M{x + .04},-.155l.015,-.02h.02l.015,.02z", inks.Ink);
            c.Glow(x + .065, -.1, .26, .24, inks.Lamp, .4);
        }
    }

    /// <summary>The old council's tower, with a clock and the mast that once told the city where it burned.</summary>
    public static void CouncilTower(this Stage stage, double at)
    {
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#B9826A"), Mix(inks.Walls[1], inks.Far, .2));
        var (trim, shade) = (Mix(wall, inks.Shine, inks.ByLight(.6, .2)), Mix(wall, inks.Ink, .35));
        stage.Stand(at, 1, c =>
        {
            // Tiers go from the bottom up, each starting at the height where the one before ends.
            // The trim straddles a tier's top edge, and the next tier then covers its upper half,
            // so the ledge shows only where the tower narrows.
            Tier(.2, 0, .28);
            Tier(.165, .28, .48);
            Tier(.14, .48, .71);
            Tier(.085, .71, .78);
            c.Arch(-.05, 0, .1, .2, inks.Pane);
            foreach (var x in (double[])[-.08, .03]) c.Arch(x, -.32, .05, .12, inks.Pane);
            c.Outline($"M-.05,-.78L0,-.98L.05,-.78M-.036,-.84h.072M-.022,-.9h.044", inks.Ink, .01);
            c.Line(-.07, -.935, .07, -.935, inks.Ink, .01);
            foreach (var x in (double[])[-.07, .07]) c.Oval(x, -.915, .018, .018, inks.Ink);

            // Takes heights above the ground as positive numbers and turns them into the canvas's
            // negative ones.
            void Tier(double half, double low, double high)
            {
                c.Rectangle(-half, -high, half * 2, high - low, wall);
                c.Rectangle(half * .45, -high, half * .55, high - low, shade);
                c.Rectangle(-half - .02, -high - .012, half * 2 + .04, .024, trim);
            }
        });
        // The middle of the third tier, halfway between .48 and .71.
        stage.Clock(at, above: .595, radius: .09, hours: 4.55, rod: false);
    }
}
