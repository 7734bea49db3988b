/*
 * Paints the larder: brick wall, two shelves of jars, hams over flour sacks, stacked drinks and a
 * first-aid kit, then the ceiling beams and lamps. Scenery fixes the order, and the beams must
 * follow the hams because they hide the tops of the strings. Jar differs from the other helpers:
 * it is handed to stage.Shelf, which supplies the canvas and the random source and gets back a
 * width. The remaining pieces are drawn once, at fixed places.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The larder: everything that keeps, from gherkins to the drinks that keep the guards awake.</summary>
public static class HollowStore
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#A8966A"));
        stage.Bricks(Color("#7A6A48"), Color("#C0AE80"));
        // Both shelves have the same build; the numbers 451 and 452 set them apart.
        stage.Shelf(.02, .215, .05, .86, 3, HollowStyle.Oak, 451, Jar, light: .3);
        stage.Shelf(.235, .43, .05, .86, 3, HollowStyle.Oak, 452, Jar, light: .3);
        Hams(stage, .545);
        stage.Stand(.545, .27, c => Flour(c, inks));
        stage.Stand(.82, .245, c => Drinks(c, inks));
        stage.Stand(.714, .27, c => FirstAidKit(c, inks), above: .46);
        Beams(stage);
        stage.LowLamps(.80, .755, .945);
    }

    static void Beams(Stage stage)
    {
        var oak = stage.Inks.Indoors(HollowStyle.Oak);
        stage.Block(0, 1, .92, 1, oak);
        stage.Block(0, 1, .915, .93, Mix(oak, stage.Inks.Shine, .25));
        // Beam ends seen from the front. Their tops reach above the ceiling line, and their
        // rounded lower ends hang just below the long beam.
        for (var x = .04; x < 1; x += .12) stage.Stand(x, .1, c => c.Shape($"M-.24,-.9H.24V.24Q0,.44 -.24,.24z", Mix(oak, stage.Inks.Ink, .3)), above: .93);
    }

    /// <summary>Gherkins, tomatoes, mushrooms, plums; each lid has a cloth tied over it.</summary>
    static double Jar(SKCanvas c, Random random, Inks inks)
    {
        SKColor[] fills = [Color("#7A9A3E"), Color("#C4573A"), Color("#D9B878"), Color("#6A3A5A"), Color("#E0A43C")];
        // Two draws in a fixed order: first the height, .82 or .99, then the contents. Adding or
        // swapping a draw would change the jars that follow from the same random source.
        var (tall, kind) = (.82 + random.Next(2) * .17, random.Next(fills.Length));
        var fill = inks.Indoors(fills[kind]);
        // Shrinks all that follows and is not undone here, so restoring the canvas is left to the
        // caller.
        c.Scale(.73f);
        c.RoundRectangle(0, -tall, .46, tall, .08, inks.Shine.Alpha(.35));
        c.RoundRectangle(.03, -tall + .08, .40, tall - .11, .06, Mix(fill, inks.Ink, .2));
        for (var i = 0; i < 8; i++)
        {
            // Two columns and four rows, by whole-number division: i = 5 gives x = .32 and y =
            // -.47. The highest piece ends near -.73, which fits even the lower jar.
            var (x, y) = (.13 + i % 2 * .19, -.13 - i / 2 * .17);
            // Kind 0 gets long pieces, the others round ones. The order of fills therefore
            // matters, here and for the cloth, which is green for even kinds.
            if (kind == 0) c.RoundRectangle(x - .06, y - .09, .11, .2, .05, Mix(fill, inks.Shine, .2 * (i % 2)));
            else c.Oval(x, y, .085, .075, Mix(fill, inks.Shine, .1 + .15 * (i % 2)));
        }
        c.Rectangle(.05, -tall + .1, .04, tall - .2, SKColors.White.Alpha(.35));
        var cloth = inks.Indoors(kind % 2 == 0 ? HollowStyle.Green : Inks.Paper);
        c.Shape($"M.03,{-tall - .1}Q.23,{-tall - .17} .43,{-tall - .1}L.5,{-tall + .07}L.38,{-tall + .03}L.23,{-tall + .08}L.08,{-tall + .03}L-.04,{-tall + .07}z", cloth);
        // The width taken up, already in the scale outside: the cloth spans .54, and .54 * .73 is
        // about .39. Change the scale or the cloth and this has to follow.
        return .39;
    }

    static void Hams(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var (meat, fat) = (inks.Indoors(Color("#A8503C")), inks.Indoors(Color("#F0D4A8")));
        // Place, how far the ham hangs down, and its size. Different drops keep the four from
        // forming a straight row.
        foreach (var (x, drop, size) in (ReadOnlySpan<(double, double, double)>)[(-.52, .02, .50), (-.17, .09, .56), (.2, .0, .48), (.54, .06, .54)])
        {
            // Starts at -.95, behind the beam painted later, and ends .02 below the ham's own
            // origin, so it runs into the knuckle.
            c.Line(x, -.95, x, -.88 + drop, Inks.Paper, .012);
            c.At(x, -.9 + drop, size, ham =>
            {
                ham.Oval(0, .06, .06, .05, fat);
                ham.Shape($"M-.05,.06H.05C.08,.24 .3,.34 .3,.62C.3,.86 .14,.94 -.02,.94C-.2,.94 -.3,.8 -.28,.6C-.26,.36 -.08,.26 -.05,.06z", meat);
                // The rim of fat follows the meat's right edge point for point; reshape one and
                // the other must change too.
                ham.Shape($"M.05,.06C.08,.24 .3,.34 .3,.62C.3,.86 .14,.94 -.02,.94C.14,.86 .2,.74 .18,.6C.16,.4 .04,.3 .0,.06z", fat);
                ham.Outline($"M-.2,.5L.1,.42M-.26,.68L.18,.58M-.2,.84L.16,.76M-.1,.34L-.02,.9", Inks.Paper.Alpha(.8), .018);
            });
        }
        for (var i = 0; i < 5; i++) c.Oval(.80 - i % 2 * .05, -.84 + i * .075, .05, .045, inks.Indoors(Inks.Paper));
        c.Line(.78, -.95, .78, -.5, inks.Indoors(Color("#B9A070")), .014);
    });

    /// <summary>The one thing in here that nobody has ever been sent to fetch for the kitchen.</summary>
    static void FirstAidKit(SKCanvas c, Inks inks)
    {
        var (green, white) = (inks.Indoors(Color("#2F9A66")), inks.Indoors(Color("#FFF8E6")));
        c.Outline($"M-.16,-.94V-1.06H.16V-.94", inks.Ink, .06);
        // The dark case is .04 larger on each side than the green one, which leaves an outline.
        c.RoundRectangle(-.56, -.92, 1.12, .92, .09, inks.Ink);
        c.RoundRectangle(-.52, -.88, 1.04, .84, .07, green);
        c.Rectangle(-.52, -.80, 1.04, .03, Mix(green, inks.Ink, .35));
        // The two bars of the cross share the centre 0,-.43. Their sizes are the same with width
        // and height exchanged.
        c.Rectangle(-.09, -.72, .18, .58, white);
        c.Rectangle(-.29, -.52, .58, .18, white);
    }

    static void Flour(SKCanvas c, Inks inks)
    {
        // The outer sacks come first and the middle one last, so it stands in front where they
        // overlap.
        foreach (var (x, color) in (ReadOnlySpan<(double, string)>)[(-1.1, "#E6DAB8"), (1.05, "#D6C69C"), (0, "#EFE4C6")])
        {
            var cloth = inks.Indoors(Color(color));
            c.Shape($"M{x - .56},0C{x - .66},-.4 {x - .56},-.74 {x - .3},-.8L{x - .36},-1H{x + .36}L{x + .3},-.8C{x + .56},-.74 {x + .66},-.4 {x + .56},0z", cloth);
            c.Rectangle(x - .32, -.82, .64, .06, Mix(cloth, inks.Ink, .4));
            c.At(x, -.2, 2.6, leaf => HollowStyle.OakLeaf(leaf, inks.Indoors(HollowStyle.Green)));
        }
    }

    /// <summary>Four rows high. By Friday it will be two.</summary>
    static void Drinks(SKCanvas c, Inks inks)
    {
        // Three rows of four, three and two trays, from the floor up, so an upper tray covers the
        // tops of the cans it stands on.
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i < 4 - row; i++)
            {
                // Centres each row. The 2.0 matters: three trays start at -1.5 * 1.08 = -1.62,
                // half a tray in from the -2.16 below.
                var (x, y) = ((i - (4 - row) / 2.0) * 1.08, -row * .98);
                for (var can = 0; can < 5; can++)
                {
                    // The cans reach down to y - .32, but the tray painted next covers them from y
                    // - .62, so they seem to stand in it.
                    c.RoundRectangle(x + .06 + can * .19, y - .92, .17, .6, .03, inks.Indoors(can % 2 == 0 ? Color("#3A86B4") : Color("#5AA6CC")));
                    c.Rectangle(x + .08 + can * .19, y - .95, .13, .05, inks.Indoors(Color("#D6E0E0")));
                }
                var tray = inks.Indoors(Color((i + row) % 2 == 0 ? "#2A4E78" : "#35608E"));
                c.Rectangle(x, y - .62, 1.03, .62, tray);
                c.Rectangle(x, y - .62, 1.03, .06, Mix(tray, inks.Shine, .3));
                // This colour skips Indoors, so it isn't toned with the tray around it.
                c.Shape($"M{x + .58},{y - .54}L{x + .34},{y - .26}H{x + .48}L{x + .42},{y - .06}L{x + .68},{y - .36}H{x + .53}z", Color("#CFE86A"));
            }
        }
    }
}
