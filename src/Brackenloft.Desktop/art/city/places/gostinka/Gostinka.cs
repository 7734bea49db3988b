/*
 * Paints the arcade and the council's tower before a hazy skyline, then lamps, stalls and people
 * in front. Three clocks work side by side: the market's hours decide the stalls, the restaurant's
 * hours its three bays, and day or night the people and the other bays. TradingRows fits as many
 * bays as the width needs and hands each to one of its local functions, which share its colours.
 * CouncilTower stacks four tiers and hangs the clock on the third.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The old trading rows: arch after arch on two floors, the council's tower at the corner.</summary>
public static class Gostinka
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 61, disc: .865);
        stage.FarRoofs(seed: 62, tall: .9);
        stage.Mist(.4);
        stage.Row(.79, 1.02, storey: .066, seed: 64);
        TradingRows(stage, -.03, .70);
        CouncilTower(stage, .745);
        stage.Lamp(.16, .5);
        stage.Lamp(.50, .5);
        if (stage.IsOpen(Scenes.Gostinka.Market))
        {
            stage.Stall(.85, .36, Inks.Copper, Color("#C98A2B"), isOpen: true);
            stage.Stall(.945, .36, Inks.Red, Color("#C98A2B"), isOpen: true);
        }
        // Day and night each have their own cast: shoppers, or porters with boxes. The stalls
        // don't depend on it.
        if (inks.IsDay)
        {
            stage.Umbrella(.09, .30, Inks.Copper);
            stage.Traveller(.30, .31);
            stage.Person(.325, .30, mirrored: true);
            stage.Umbrella(.60, .31, Inks.Ochre);
        }
        else
        {
            stage.Boxes(.30, .13, 3);
            stage.Porter(.345, .32, mirrored: true);
            stage.Porter(.24, .31);
            stage.Person(.27, .32);
        }
    }

    /// <summary>The trading rows: one arch like the other, on two floors. By day coats hang in them, at night the shutters are down. Three of them are the Centropole, which has hours of its own.</summary>
    static void TradingRows(Stage stage, double from, double to)
    {
        const double Bay = .2;
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#E8B85C"), Mix(inks.Walls[0], Color("#6A5238"), .35));
        var (trim, shade) = (Mix(wall, inks.ByLight(Inks.Paper, inks.Shine), inks.ByLight(.75, .22)), Mix(wall, inks.ByLight(Color("#6A4436"), inks.Ink), .6));
        // Rounded up, so the front always reaches the left end and may run past it. With a stage
        // three times as wide as its ground is high, .73 * 3 / .2 = 10.95 gives 11 bays.
        var bays = (int)Math.Ceiling(stage.Across(to - from) / (stage.Ground * Bay));
        stage.Stand(to, 1, c =>
        {
            // The front is anchored at its right end. This moves the origin to the left end, so
            // bay i starts at i * Bay.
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
                // The restaurant is counted from the right, so it keeps its distance from the
                // tower when a wider picture adds bays on the left. With 11 bays it has i = 1, 2
                // and 3; with fewer than ten, part of it falls away. Closed, its bays miss the
                // second test as well and get shutters even by day.
                if (bays - i is >= 8 and <= 10 && stage.IsOpen(Scenes.Gostinka.Restaurant)) Restaurant(c, x + .035);
                else if (bays - i is not (>= 8 and <= 10) && inks.IsDay) Coats(c, x + .035, i);
                else Shutter(c, x + .035);
            }
            c.Rectangle(-.02, -.28, bays * Bay + .04, .022, trim);
            // bays / 2 is an integer division, and the gable's tip lies .1 further on, half a bay.
            // It therefore sits over the middle of an arch: with 11 bays at 1.1, the true centre,
            // with 8 at .9, half a bay to the right of it.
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
                // Lengths of .07 and .09 take turns. The colour index steps by one within a shop,
                // so its three coats differ: shop 0 takes cloths 0, 1 and 2, shop 1 takes 3, 0 and
                // 1.
                c.Shape($"M{x + .01 + i * .038},-.13l.016,-.01l.016,.01l.006,{.07 + .02 * ((shop + i) % 2)}h-.044z", cloth[(shop * 3 + i) % 4]);
            }
            // One shop in three goes without an awning; the other two get copper or blue.
            if (shop % 3 == 1) return;
            Stalls.Awning(c, x - .005, -.2, .14, .045, shop % 3 == 0 ? Inks.Copper : Color("#3E5F78"), Inks.Paper);
        }

        void Shutter(SKCanvas c, double x)
        {
            c.Arch(x, 0, .13, .235, Mix(inks.Pane, inks.Back, .5));
            // y is negative going up, so the loop counts down: seven slats, from -.02 to -.17,
            // below the head of the arch at .235.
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
            // The glow grows with the dark, from .1 to .4 when inks.Dark goes from 0 to 1.
            c.Glow(x + .065, -.1, .26, .24, inks.Lamp, .1 + .3 * inks.Dark);
        }
    }

    /// <summary>The old council's tower, with a clock and the mast that once told the city where it burned.</summary>
    static void CouncilTower(Stage stage, double at)
    {
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#B9826A"), Mix(inks.Walls[1], inks.Far, .2));
        var (trim, shade) = (Mix(wall, inks.Shine, inks.ByLight(.6, .2)), Mix(wall, inks.Ink, .35));
        stage.Stand(at, 1, c =>
        {
            // Each tier starts where the one before it ends, so a new height for one must be
            // carried into the next, and into the openings, the mast and the clock, which have
            // fixed heights.
            Tier(.2, 0, .28);
            Tier(.165, .28, .48);
            Tier(.14, .48, .71);
            Tier(.085, .71, .78);
            c.Arch(-.05, 0, .1, .2, inks.Pane);
            foreach (var x in (double[])[-.08, .03]) c.Arch(x, -.32, .05, .12, inks.Pane);
            c.Outline($"M-.05,-.78L0,-.98L.05,-.78M-.036,-.84h.072M-.022,-.9h.044", inks.Ink, .01);
            c.Line(-.07, -.935, .07, -.935, inks.Ink, .01);
            foreach (var x in (double[])[-.07, .07]) c.Oval(x, -.915, .018, .018, inks.Ink);

            void Tier(double half, double low, double high)
            {
                c.Rectangle(-half, -high, half * 2, high - low, wall);
                c.Rectangle(half * .45, -high, half * .55, high - low, shade);
                c.Rectangle(-half - .02, -high - .012, half * 2 + .04, .024, trim);
            }
        });
        // .595 is halfway between .48 and .71, the middle of the third tier. The clock comes after
        // the tower, or the wall would cover it.
        stage.Clock(at, above: .595, radius: .09, rod: false);
    }
}
