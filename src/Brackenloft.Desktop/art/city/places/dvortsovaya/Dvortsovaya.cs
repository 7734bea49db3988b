/*
 * Composes a wide square around one tall column, with Scenery painting everything that stands and
 * Ground the paving. Both take their centre from Column, so the paving seams keep running to the
 * monument if it moves. Scenery works from the sky forward, through roofs, mist and the two long
 * buildings, to the column, its lamps and finally the people. Day and night share the buildings
 * but have different figures.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>So much space that people lower their voices: one column, a palace without end, and an arch to leave by.</summary>
public static class Dvortsovaya
{
    /// <summary>
    /// A fraction of the stage's width. The lamps and the evening couples are placed as offsets
    /// from it.
    /// </summary>
    const double Column = .515;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 181, disc: .615);
        stage.FarRoofs(seed: 182, tall: .5);
        stage.Mist(.4);
        stage.Palace(.435);
        stage.StaffBuilding(.815);
        AngelColumn(stage, Column);
        stage.Lamp(Column - .045, .27);
        stage.Lamp(Column + .045, .27);
        if (inks.IsDay)
        {
            Carriage(stage, .375, .2);
            SchoolParty(stage, .155);
            stage.Person(.045, .17);
            stage.Umbrella(.29, .17, Inks.Copper);
            stage.Photographer(.585, .18, mirrored: true);
            stage.Traveller(.70, .17, mirrored: true);
            stage.Umbrella(.925, .18, Inks.Ochre);
        }
        else
        {
            // The couples stand just outside the lamps: .455 against .47 on the left, .57 against
            // .56 on the right.
            Couple(stage, Column - .06, Inks.Copper);
            Couple(stage, Column + .055, Inks.Red);
        }
    }

    /// <summary>Granite slabs, all of them laid toward the column.</summary>
    public static void Ground(Floor floor)
    {
        floor.Wet();
        floor.Seams(Column, floor.Inks.Shine, .2, -1.5, -.95, -.5, -.15, .15, .4, .63, .88, 1.18, 1.53, 1.98, 2.5);
        for (var row = 1; row < 9; row++)
        {
            // Squaring the row makes the gaps widen toward the viewer: row 1 lies at 1/70 of the
            // depth, row 8 at 64/70. A ninth row would fall at 81/70, beyond the floor.
            floor.Canvas.Rectangle(0, floor.Ground + floor.Depth * row * row / 70, floor.Width, 1 + row * .12, floor.Inks.Shine.Alpha(.13));
        }
    }

    static void AngelColumn(Stage stage, double at)
    {
        var inks = stage.Inks;
        var granite = inks.ByLight(Color("#B5705E"), Mix(Color("#6A4650"), inks.Far, .25 * inks.Deep));
        var (shade, light) = (Mix(granite, inks.Ink, .4), Mix(granite, inks.Shine, inks.ByLight(.35, .25)));
        var bronze = inks.ByLight(Color("#3F6A60"), Color("#4F7A78"));
        stage.Stand(at, .99, c =>
        {
            // Three steps of the pedestal, given as half width, bottom and top. The shaded part of
            // each starts at .35 of the half width, so the lowest step is dark from .07 to .2.
            foreach (var (half, low, high) in (ReadOnlySpan<(double, double, double)>)[(.2, 0, .025), (.165, .025, .05), (.1, .05, .2)])
            {
                c.Rectangle(-half, -high, half * 2, high - low, granite);
                c.Rectangle(half * .35, -high, half * .65, high - low, shade);
            }
            c.Rectangle(-.07, -.17, .1, .09, bronze);
            c.Rectangle(-.115, -.215, .23, .02, light);
            // The shaft narrows from .062 to .048 on each side. The dark and light strips after it
            // follow the same taper, so all three shapes must change together.
            c.Shape($"M-.062,-.215L-.048,-.71H.048L.062,-.215z", granite);
            c.Shape($"M.014,-.215L.012,-.71H.048L.062,-.215z", shade);
            c.Shape($"M-.05,-.215L-.039,-.71h.012L-.034,-.215z", light);
            c.Rectangle(-.072, -.235, .144, .025, bronze);
            c.Shape($"M-.048,-.7L-.078,-.755H.078L.048,-.7z", bronze);
            c.Rectangle(-.05, -.785, .1, .03, bronze);
            c.Arch(-.036, -.785, .072, .036, bronze);
            // Angel draws in the column's own units and needs this Stand around it. The robe ends
            // at -.81, a little below the top of the small dome at -.821, so no gap shows.
            Angel(c, bronze);
        });
    }

    static void Angel(SKCanvas c, SKColor bronze)
    {
        c.Shape($"M-.028,-.81C-.025,-.86 -.022,-.9 -.01,-.915H.014C.026,-.89 .026,-.85 .032,-.81z", bronze);
        c.Oval(.004, -.932, .014, .017, bronze);
        c.Shape($"M-.008,-.905C-.05,-.955 -.08,-.95 -.092,-.93C-.08,-.89 -.06,-.855 -.03,-.84z", bronze);
        c.Shape($"M.012,-.905C.03,-.94 .05,-.94 .056,-.925C.05,-.89 .04,-.87 .022,-.855z", bronze);
        c.Line(.05, -.995, .05, -.81, bronze, .009);
        c.Line(.028, -.965, .072, -.965, bronze, .009);
    }

    /// <summary>Once round the square, and the horse knows the way.</summary>
    static void Carriage(Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        stage.Stand(at, tall, c =>
        {
            c.Horse(inks.Ink);
            c.Line(-1.1, -.42, .2, -.5, inks.Ink, .03);
            c.Shape($"M-2,-.72H-1.72L-1.6,-.5H-1.3L-1.16,-.78H-1.04L-1.12,-.3H-1.86z", Inks.Red);
            c.Shape($"M-2.06,-.7C-2.1,-1.14 -1.76,-1.2 -1.56,-1.12L-1.74,-.7z", inks.Ink);
            c.Bust(-1.12, -.76, .24, inks.Ink);
            c.Bust(-1.52, -.5, .26, inks.Ink);
            foreach (var (x, radius) in (ReadOnlySpan<(double, double)>)[(-1.82, .24), (-1.16, .19)])
            {
                // A square frame whose corner radius is half its side makes a circle, and starting
                // it at twice the radius sets the wheel on the ground.
                c.Frame(x - radius, -radius * 2, radius * 2, radius * 2, radius, inks.Ink, .04);
                for (var i = 0; i < 4; i++)
                {
                    // Each line crosses the whole wheel, so four of them, 45 degrees apart, give
                    // eight spokes.
                    var (dx, dy) = (Math.Cos(i * Math.PI / 4) * radius, Math.Sin(i * Math.PI / 4) * radius);
                    c.Line(x - dx, -radius - dy, x + dx, -radius + dy, inks.Ink, .02);
                }
            }
        });
    }

    /// <summary>Two by two, behind an umbrella that is never opened.</summary>
    static void SchoolParty(Stage stage, double at)
    {
        SKColor[] satchels = [Inks.Ochre, Inks.Copper, Color("#D8CDB0"), Color("#4A78A0")];
        for (var i = 0; i < 8; i++)
        {
            // Steps through the colours as 0, 3, 2, 1 and round again. The local belongs to one
            // turn of the loop, so each painter keeps its own satchel colour.
            var satchel = satchels[i * 3 % 4];
            // Whole-number division puts the children in pairs: child 5 stands 2 * .013 + .005 =
            // .031 behind the first. Heights run .105, .117, .111 and repeat, so the line is
            // uneven yet the same at every drawing.
            stage.Person(at - i / 2 * .013 - i % 2 * .005, .105 + i * 5 % 3 * .006, details: c => c.RoundRectangle(-.2, -.7, .16, .3, .04, satchel));
        }
        stage.Person(at + .02, .18, details: c =>
        {
            c.Outline($"M.08,-.7L.18,-.86", stage.Inks.Ink, .05);
            c.Line(.18, -.8, .18, -1.3, stage.Inks.Ink, .02);
            c.Shape($"M.18,-1.4L.25,-.98H.11z", Color("#D9702A"));
        });
    }

    static void Couple(Stage stage, double at, SKColor umbrella)
    {
        // The companion is painted first, so the figure with the umbrella overlaps them.
        stage.Person(at + .0075, .175, mirrored: true);
        stage.Umbrella(at, .185, umbrella);
    }
}
