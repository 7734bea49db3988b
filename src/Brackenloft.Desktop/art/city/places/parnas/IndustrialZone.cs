/*
 * Paints an industrial zone from the sky forwards: skyline and mist, fences and pipes, two
 * hangars, the siding with its wagon, the last hangar, and then dogs and a traveller. Scenery
 * keeps that order, and later parts hide the loose ends of earlier ones. The level of the stage
 * decides whether the last hangar is the one with the painted door, and daylight whether the
 * traveller is there. Places are shares of the width, but several parts measure in ground heights
 * and convert between the two.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Fences, pipes, a siding without a railway. Only in the last hangar somebody has left the light on, on purpose.</summary>
public static class IndustrialZone
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 641, disc: .335);
        Skyline(stage);
        stage.Mist(.5, .6);
        Fence(stage, 0, .225);
        Fence(stage, .92, 1.03);
        Pipes(stage, .215, .405);
        stage.Hangar(.595, .58, 7);
        stage.Hangar(.705, .72, 8);
        Siding(stage, .409, .635);
        Wagon(stage, .493);
        // Who has not walked far enough only sees that there are more of them.
        var isFound = stage.Level() > 0;
        // Number and door go together: Hangar leaves out its plain door for a 9, and FightersDoor
        // fills the gap at the same .86. As a 6 it gets the plain door and a paler iron.
        stage.Hangar(.86, .93, isFound ? 9 : 6);
        if (isFound) stage.FightersDoor(.86);
        var fur = inks.Outdoors(Color("#B98A58"));
        stage.Stand(.268, .25, c => Dogs.Sitting(c, inks.Outdoors(Color("#8A6A50")), inks.Ink));
        stage.Stand(.327, .21, c => Dogs.Walking(c, fur, Mix(fur, inks.Ink, .5)), mirrored: true);
        stage.Stand(.735, .20, c => Dogs.Lying(c, inks.Outdoors(Color("#D0A878")), inks.Ink));
        if (inks.IsDay) stage.Traveller(.368, .36, luggage: Inks.Copper);
    }

    static void Skyline(Stage stage)
    {
        var inks = stage.Inks;
        var stone = Mix(inks.Far, inks.Horizon, .15);
        var steel = Mix(inks.Back, inks.Far, .6 * inks.Dark);
        stage.TowerCrane(.56, .90, steel, reach: .5);
        foreach (var (at, wide, floors) in (ReadOnlySpan<(double, int, int)>)[(.075, 14, 28), (.150, 17, 25), (.245, 14, 19), (.45, 18, 27), (.515, 14, 24)])
        {
            // Floors times width gives each block a different last number, 14 * 28 = 392 for the
            // first, and the same one at each drawing. With .029 to a floor, that block is about
            // .81 high.
            stage.Slab(at, .029, new Slab(wide, floors, stone, Mix(stone, inks.Back, .2), floors * wide));
        }
        stage.StripedChimneys(.03, .92);
    }

    /// <summary>Concrete panels with a pattern that everybody in the country has leaned against.</summary>
    static void Fence(Stage stage, double from, double to) => stage.Stand(to, .40, c =>
    {
        const double Panel = 1.5;
        var inks = stage.Inks;
        var concrete = inks.ByLight(Color("#C3C2B4"), Color("#4A5664"));
        var (light, shade) = (Mix(concrete, inks.Shine, inks.ByLight(.4, .12)), Mix(concrete, inks.Ink, .28));
        // The origin is the right end, and panels are added leftwards until the length is covered.
        // That length is turned into units of this drawing, so the .4 has to match the size given
        // to Stand. Panels are not cut, so the last one may reach past from.
        for (var (right, i) = (.0, 0); right > -stage.Across(to - from) / (stage.Ground * .4); right -= Panel, i++)
        {
            var left = right - Panel;
            c.Rectangle(left, -.94, Panel, .94, concrete);
            for (var column = 0; column < 4; column++)
            {
                for (var row = 0; row < 3; row++)
                {
                    // The four columns keep .1 from the left edge and end at 1.405, just short of
                    // the post at 1.41. A light upper half and a dark lower half make each diamond
                    // stand out from the concrete.
                    var (x, y) = (left + .25 + column * .335, -.76 + row * .27);
                    c.Shape($"M{x - .15},{y}L{x},{y - .12}L{x + .15},{y}z", light);
                    c.Shape($"M{x - .15},{y}L{x},{y + .12}L{x + .15},{y}z", shade);
                }
            }
            c.Rectangle(left, -.94, Panel, .035, light);
            c.Rectangle(right - .09, -1, .09, 1, shade);
            c.Rectangle(right - .09, -1, .03, 1, concrete);
        }
    });

    /// <summary>The heating goes over the road, because the road was there first.</summary>
    static void Pipes(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var zinc = inks.Outdoors(Color("#B9C6C4"));
        var h = stage.Ground;
        // The second pipe runs .115 lower and .115 further in at both ends, both in ground
        // heights, so the gap between the two is the same along the rise and the top.
        foreach (var (lift, inset, tone) in (ReadOnlySpan<(double, double, double)>)[(0, 0, 0), (-.115, .115, .1)])
        {
            var (left, right) = (stage.Across(from) + inset * h, stage.Across(to) - inset * h);
            var (top, low) = (stage.Up(.82 + lift), stage.Up(.50 + lift));
            var skin = Mix(zinc, inks.Ink, tone);
            // Three strokes on one path make it round: a wide dark one, the pipe itself, and a
            // thin light one. Each is moved a little further up and left, so the dark shows below.
            foreach (var (shift, thick, color) in (ReadOnlySpan<(double, double, SKColor)>)[(0, .075, Mix(skin, inks.Ink, .35)), (-.008, .055, skin), (-.018, .014, Mix(skin, inks.Shine, .55))])
            {
                var s = shift * h;
                // It starts 20 pixels outside the canvas, climbs over the road and runs on at .42
                // to .64 of the width, where hangar 7, painted later, hides the end.
                stage.Canvas.Outline($"M-20,{low + s}H{left + s}V{top + s}H{right + s}V{stage.Up(.42 + lift) + s}H{stage.Across(.64)}", color, thick * h);
            }
            foreach (var share in (double[])[.16, .5, .84]) stage.Canvas.Rectangle(left + (right - left) * share, top - h * .043, h * .02, h * .086, Mix(skin, inks.Ink, .5));
        }
        // Each post stands about midway between the two rising pipes, which are .115 apart, and
        // ends at .76, below the upper pipe.
        foreach (var x in (double[])[stage.Across(from) + .055 * h, stage.Across(to) - .055 * h])
        {
            stage.Canvas.Rectangle(x - h * .012, stage.Up(.76), h * .024, h * .76, inks.Ink);
            stage.Canvas.Rectangle(x - h * .05, stage.Up(.03), h * .1, h * .03, inks.Ink);
        }
        stage.Stand(to, .34, c => Steam.Cloud(c, inks.ByLight(SKColors.White, inks.Far), 642, .6), above: .80);
    }

    static void Siding(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        stage.Block(from, to, 0, .035, Mix(inks.Street, inks.Ink, .4));
        // The sleepers overlap the gravel below them and end at .045, where the rail begins.
        for (var x = from + .003; x < to - .006; x += .0125) stage.Block(x, x + .006, .025, .045, inks.Outdoors(Color("#7A5A42")));
        stage.Block(from, to, .045, .058, inks.Outdoors(Color("#A9B4B4")));
    }

    /// <summary>It was to be unloaded in the spring. It does not say of which year.</summary>
    static void Wagon(Stage stage, double at) => stage.Stand(at, .42, c =>
    {
        var inks = stage.Inks;
        var rust = inks.Outdoors(Color("#A8744C"));
        var dark = Mix(rust, inks.Ink, .4);
        // The wheels are as high as their radius, so they rest on the origin. That lies at .058,
        // the top of the rail in Siding, and the two have to change together.
        foreach (var x in (double[])[-.78, -.5, .5, .78]) c.Oval(x, -.11, .11, .11, inks.Ink);
        c.Rectangle(-1.08, -.24, 2.16, .07, inks.Ink);
        c.Shape($"M-1,-.86Q0,-1.04 1,-.86z", dark);
        c.Rectangle(-1, -.87, 2, .64, rust);
        for (var x = -.92; x < 1; x += .115) c.Rectangle(x, -.87, .014, .64, dark);
        // The door comes after the ribs to cover those in the middle, and the weed comes last
        // because it grows in front.
        c.Rectangle(-.28, -.84, .56, .6, Mix(rust, inks.Ink, .18));
        c.Frame(-.28, -.84, .56, .6, .01, dark, .03);
        c.Line(-.28, -.26, .28, -.82, dark, .03);
        c.Outline($"M.62,-.24C.6,-.4 .7,-.44 .66,-.56M.66,-.5l.08,-.05M.64,-.42l-.08,-.06", inks.Leaf(.7), .03);
    }, above: .058);
}
