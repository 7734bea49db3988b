/*
 * Paints the corner house and the colonnade opposite, between a far sky and the people in the
 * street. Both buildings use a stand whose unit is the stage's Ground height, and both work out
 * from stage.Across how far to run to pass the edge of the picture, so they adapt to its width.
 * GlobeHouse is built from local functions that share one random sequence, which makes the order
 * of their calls part of the picture. Globe is public, as GameClub draws it too.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The house with the glass globe, the cathedral's columns across the street.</summary>
public static class Zinger
{
    public static void Scenery(Stage stage)
    {
        stage.Heaven(seed: 51, disc: .485);
        stage.FarRoofs(seed: 52, tall: .8, from: .3, to: .6);
        stage.Mist(.4);
        Colonnade(stage, .61);
        GlobeHouse(stage, .385);
        stage.Lamp(.475, .5);
        stage.Lamp(.06, .5);
        if (stage.Inks.IsDay)
        {
            stage.Pigeons(.503, .027, seed: 53);
            stage.Photographer(.49, .31);
            stage.Photographer(.575, .32, mirrored: true);
            stage.Umbrella(.60, .33, Inks.Red);
            stage.Person(.62, .30);
            stage.Traveller(.17, .31);
            stage.Umbrella(.84, .33, Inks.Ochre);
        }
        else
        {
            stage.Umbrella(.52, .33, Inks.Red);
            stage.Traveller(.20, .31);
        }
    }

    /// <summary>The corner house with the glass globe; its front runs to the left, its other side turns away. The game club is under the roof.</summary>
    static void GlobeHouse(Stage stage, double at)
    {
        const double Bay = .2;
        // Across gives the distance to the left edge and Ground turns it into stand units; the
        // extra .1 carries the front past the edge.
        var length = stage.Across(at) / stage.Ground + .1;
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#A58672"), Mix(inks.Walls[1], inks.Walls[0], .4));
        var (trim, shade) = (Mix(wall, inks.Shine, inks.ByLight(.4, .15)), Mix(wall, inks.Ink, .4));
        var copper = inks.ByLight(Color("#4E9A8C"), Color("#28625F"));
        // Glass takes its numbers from here in call order. The seed gives the same windows at each
        // drawing, but a window added, removed or reordered changes those after it.
        var random = new Random(61);
        stage.Stand(at, 1, c =>
        {
            c.Shape($"M{-length},-.64l.03,-.09H.3l.14,.13V0H{-length}z", Mix(copper, inks.Ink, .35));
            c.Rectangle(-length, -.64, length, .64, wall);
            c.Shape($"M.1,-.64L.44,-.59V0H.1z", shade);
            c.Rectangle(-length, -.655, length, .025, trim);
            // Three narrow bays, at .2, .28 and .36, make the side that turns away. They and the
            // tower take their random numbers before the long front, whose number of bays depends
            // on the width, so their windows do not change with it.
            for (var x = .2; x < .42; x += .08) Front(c, x, .08);
            Tower(c);
            // Goes up to one bay beyond the end, so the front is filled: with a length of 1 the
            // bays start at -.39, -.59, -.79, -.99 and -1.19.
            for (var x = -.19 - Bay; x > -length - Bay; x -= Bay) Front(c, x, Bay);
            for (var x = -.19 - Bay / 2; x > -length; x -= Bay * 2) c.Arch(x - .035, -.655, .07, .085, copper);
            // Must follow the bays, because it paints over the top row of windows in the two next
            // to the tower.
            GameClub(c, -.19 - Bay * 2);
        });

        SKColor Glass()
        {
            // Two numbers are drawn whether the window is lit or not, so the light does not shift
            // the sequence. As inks.Lit rises, windows light up and none go out: at 0 none is lit,
            // at 1 about seven in ten.
            var (light, tone) = (random.NextDouble(), random.NextDouble());
            return light < inks.Lit * .7 ? Mix(inks.Lamp, inks.Shine, tone * .6) : Mix(inks.Pane, inks.SkyMiddle, tone * .3);
        }

        void Front(SKCanvas c, double x, double bay)
        {
            var (left, width) = (x + bay * .12, bay * .76);
            c.Rectangle(left, -.115, width, .095, Mix(inks.Pane, inks.Shine, inks.ByLight(.2, .05)));
            c.Rectangle(x, -.135, bay, .014, trim);
            c.Arch(left, -.155, width, .3, copper);
            for (var row = 0; row < 6; row++)
            {
                // Rows 0 to 3 lie inside the copper arch, from -.165 to -.351; rows 4 and 5 jump
                // to -.48 and -.555 to clear its top at -.455.
                var foot = row < 4 ? -.165 - row * .062 : -.48 - (row - 4) * .075;
                for (var i = 0; i < 2; i++) c.Rectangle(left + width * (.08 + i * .45), foot - .05, width * .39, .05, Glass());
            }
        }

        // It lets people in from noon to midnight.
        void GameClub(SKCanvas c, double x) => c.At(0, -.505, 1, hall =>
        {
            // Before noon the window is a plain pane, and the return leaves out the tables, the
            // players and the glow.
            if (stage.Hour < 12)
            {
                hall.Rectangle(x + .02, -.115, Bay * 2 - .04, .095, inks.Pane);
                return;
            }
            hall.Rectangle(x + .02, -.115, Bay * 2 - .04, .095, Mix(inks.Lamp, inks.Shine, .3));
            foreach (var table in (double[])[.1, .28])
            {
                hall.Rectangle(x + table - .03, -.055, .06, .035, inks.Ink);
                foreach (var side in (int[])[-1, 1])
                {
                    hall.Oval(x + table + side * .045, -.075, .011, .014, inks.Ink);
                    hall.Rectangle(x + table + side * .045 - .015, -.062, .03, .042, inks.Ink);
                }
            }
            hall.Glow(x + Bay, -.07, .42, .26, inks.Lamp, .6 * inks.Dark);
        });

        void Tower(SKCanvas c)
        {
            c.Rectangle(-.17, -.7, .34, .7, trim);
            c.Rectangle(.07, -.7, .1, .7, wall);
            c.Arch(-.065, 0, .13, .14, inks.Pane);
            for (var i = 0; i < 3; i++)
            {
                var x = -.125 + i * .09;
                c.Arch(x, -.17, .07, .3, copper);
                for (var row = 0; row < 4; row++) c.Rectangle(x + .01, -.228 - row * .058, .05, .048, Glass());
                c.Arch(x + .005, -.52, .06, .13, Glass());
            }
            c.Rectangle(-.2, -.72, .4, .035, copper);
            c.Rectangle(-.19, -.165, .38, .018, copper);
            c.Shape($"M-.15,-.72l.05,-.055h.2l.05,.055z", copper);

            var glass = inks.ByLight(Color("#BFE3D6"), Color("#A9E6D2"));
            c.At(0, -.87, .118, globe => Globe(globe, glass, copper, bars: .08));
            c.Glow(0, -.87, .45, .45, glass, .6 * inks.Dark);
        }
    }

    /// <summary>The cathedral: a dome over its porch, a wing of columns that sweeps toward the reader.</summary>
    /// <summary>The glass globe, its middle at the origin, its radius one unit.</summary>
    public static void Globe(SKCanvas c, SKColor glass, SKColor copper, double bars)
    {
        c.Oval(0, 0, 1, 1, glass);
        c.Shape($"M0,-1a1,1 0 0 1 0,2q.64,-.85 0,-2z", Mix(glass, copper, .2));
        foreach (var half in (double[])[1, .6, .18]) c.Frame(-half, -1, half * 2, 2, half, copper, bars);
        // A bar at height y ends on the circle, at the root of 1 - y * y: .8 for .6 and about .98
        // for .2.
        foreach (var y in (double[])[-.6, -.2, .2, .6]) c.Line(-Math.Sqrt(1 - y * y), y, Math.Sqrt(1 - y * y), y, copper, bars);
    }

    static void Colonnade(Stage stage, double at)
    {
        var inks = stage.Inks;
        var stone = inks.ByLight(Color("#D9CBAE"), Mix(inks.Far, inks.Back, .35));
        var (trim, shade) = (Mix(stone, inks.Shine, inks.ByLight(.4, .1)), Mix(stone, inks.Ink, .5));
        var cap = inks.ByLight(Color("#6F8F96"), Mix(inks.Far, inks.Back, .7));
        // The last column ends at X(1) = .3 + wing, .05 beyond the right edge. The room to the
        // right must exceed .25 of Ground, or the wing would not run outward.
        var wing = stage.Across(1 - at) / stage.Ground - .25;
        stage.Stand(at, 1, c =>
        {
            c.Rectangle(-.2, -.64, .4, .3, stone);
            for (var i = 0; i < 6; i++) c.Rectangle(-.165 + i * .062, -.6, .024, .15, shade);
            c.Rectangle(-.225, -.655, .45, .03, trim);
            c.Shape($"M-.2,-.655C-.21,-.8 -.1,-.86 0,-.875C.1,-.86 .21,-.8 .2,-.655z", cap);
            c.Shape($"M.05,-.868C.12,-.84 .21,-.8 .2,-.655H.1C.12,-.76 .09,-.83 .05,-.868z", Mix(cap, inks.Ink, .25));
            c.Rectangle(-.03, -.92, .06, .05, stone);
            c.Line(0, -.99, 0, -.9, trim, .014);
            c.Line(-.025, -.965, .025, -.965, trim, .012);

            const int Columns = 15;
            for (var i = 0; i < Columns; i++)
            {
                // Columns go from far to near. A panel takes its right end from the next step, so
                // the slanting tops join, and the .005 added below overlaps the seam. Without the
                // cast, i / Columns would be 0 throughout.
                var (near, next) = (i / (double)Columns, (i + 1) / (double)Columns);
                var (x, end, high, nextHigh) = (X(near), X(next), High(near), High(next));
                c.Shape($"M{x},0V{-high}L{end + .005},{-nextHigh}V0z", shade);
                var thick = (end - x) * .42;
                c.Rectangle(x + thick * .6, -high * 1.02, thick, high, stone);
                c.Rectangle(x + thick * .6, -high * 1.02, thick * .35, high, trim);
                c.Shape($"M{x},{-high}V{-high * 1.22}L{end + .005},{-nextHigh * 1.22}V{-nextHigh}z", stone);
                c.Shape($"M{x},{-high * 1.2}V{-high * 1.26}L{end + .005},{-nextHigh * 1.26}V{-nextHigh * 1.2}z", trim);
            }

            // The porch comes last to cover the foot of the drum and the start of the wing at .3.
            c.Rectangle(-.36, -.3, .72, .3, shade);
            for (var i = 0; i < 6; i++) c.Rectangle(-.34 + i * .126, -.3, .05, .3, trim);
            c.Rectangle(-.38, -.35, .76, .05, stone);
            c.Shape($"M-.4,-.35L0,-.46L.4,-.35z", trim);
            c.Shape($"M-.28,-.363L0,-.44L.28,-.363z", stone);
            c.Rectangle(-.4, -.02, .8, .02, stone);
        });

        // The square term makes the steps grow toward the reader: the first of the fifteen takes
        // about .037 of the wing, the last about .097.
        double X(double near) => .3 + wing * near * (.52 + near * .48);
        static double High(double near) => .28 + .3 * near * near;
    }
}
