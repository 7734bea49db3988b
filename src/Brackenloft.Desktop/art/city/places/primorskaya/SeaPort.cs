/*
 * Paints a quay with a ship behind it and a wall, a canteen and cranes in front. Scenery goes from
 * far to near and adds three dockers only by day. Containers are the common piece: Column piles
 * them for the ship and for the Stack on the quay, and Load hangs a single one from a crane, all
 * with colours from Paints. Within Stand each part is drawn in units of the height it was given,
 * with y negative upwards.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>One ship from a long way off, the woman who unloads it, and a wall on which somebody has written.</summary>
public static class SeaPort
{
    static readonly SKColor[] Paints = [Color("#C9863E"), Color("#3F7F86"), Color("#D8CDB0"), Color("#4A648C"), Color("#7E5A74"), Color("#6E8A5E")];

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        var steel = inks.ByLight(Color("#2F6470"), Color("#3E6C80"));
        stage.Heaven(seed: 211, disc: .755);
        stage.FarRoofs(seed: 212, tall: .5);
        stage.Mist(.4);
        Ship(stage, .475);
        // The quay comes after the ship and hides its lower edge, which ends at .04.
        stage.Block(0, 1, 0, .05, Mix(inks.Street, inks.Ink, .3));
        stage.Block(0, 1, .045, .06, Mix(inks.Street, inks.Shine, .35));
        Stack(stage, -.015, .102, 5, 3);
        Canteen(stage, .905);
        // The wall follows the canteen because they overlap between .905 and .91.
        Wall(stage, .765, .91);
        stage.Crane(.128, .99, steel, rope: .07, load: c => Load(c, inks), driver: true);
        stage.Crane(.455, .94, steel, rope: .16);
        Borya(stage, .856);
        if (!inks.IsDay) return;
        stage.Docker(.335, .27);
        stage.Docker(.56, .27, mirrored: true);
        stage.Docker(.742, .29);
    }

    public static void Ground(Floor floor)
    {
        floor.Wet();
        // The rail further down is also the thicker, 3.3 against 2.5, which makes it look nearer.
        foreach (var rail in (double[])[.05, .13]) floor.Canvas.Rectangle(0, floor.Ground + floor.Depth * rail, floor.Width, 2 + rail * 10, floor.Inks.Shine.Alpha(.25));
    }

    static void Ship(Stage stage, double at)
    {
        var inks = stage.Inks;
        var (hull, white) = (inks.ByLight(Color("#2A4560"), Color("#1C3048")), inks.ByLight(Inks.Paper, Color("#7E8C94")));
        stage.Stand(at, 1, c =>
        {
            // Piles are .235 apart and containers .228 wide, so a slit shows between them. The
            // formula gives heights of 3, 3, 1, 4, 2, 2, 3, 3 and 1. The feet at -.4 lie below the
            // deck at -.42, and the hull drawn afterwards covers them.
            for (var i = 0; i < 9; i++) Column(c, inks, -1.16 + i * .235, -.4, 1 + (i * 5 + 2) % 3 + i % 2, i);
            Bridge(c, inks, white);
            c.Shape($"M-1.86,-.55C-1.7,-.54 -1.56,-.46 -1.36,-.42H1.5L1.44,-.04H-1.58C-1.62,-.22 -1.72,-.42 -1.86,-.55z", hull);
            c.Shape($"M-1.6,-.13H1.455L1.44,-.04H-1.58z", inks.ByLight(Inks.Red, Color("#7E3128")));
            c.Shape($"M-1.86,-.55C-1.7,-.54 -1.56,-.46 -1.36,-.42H1.5V-.395H-1.38C-1.56,-.43 -1.7,-.51 -1.835,-.525z", white);
            c.At(-1.42, -.3, .062, sign => Emblems.Anchor(sign, white));
            for (var x = -1.0; x < 1.3; x += .42) c.Rectangle(x, -.34, .006, .3, inks.Ink.Alpha(.35));
            c.Outline($"M-1.8,-.54V-.66", inks.Ink, .01);
            Sailor(c, inks);
        });
    }

    /// <summary>He is showing somebody at home the port.</summary>
    static void Sailor(SKCanvas canvas, Inks inks) => canvas.At(-1.26, -.41, .17, c =>
    {
        c.Shape($"M-.12,0V-.6Q0,-.8 .12,-.6V0z", inks.Ink);
        c.Oval(0, -.84, .08, .1, inks.Ink);
        c.Outline($"M-.06,-.64L-.3,-.74", inks.Ink, .07);
        c.Rectangle(-.38, -.94, .08, .2, inks.Shine);
    });

    static void Bridge(SKCanvas c, Inks inks, SKColor white)
    {
        c.Rectangle(1.27, -.92, .15, .4, inks.ByLight(Color("#2A4560"), Color("#24405A")));
        c.Rectangle(1.27, -.86, .15, .05, white);
        c.Rectangle(.98, -.82, .36, .42, white);
        c.Rectangle(1.26, -.82, .08, .42, Mix(white, inks.Ink, .22));
        c.Rectangle(.92, -.84, .48, .025, Mix(white, inks.Ink, .4));
        c.Rectangle(.96, -.81, .38, .065, inks.ByLight(inks.Pane, Mix(inks.Pane, inks.Lamp, .75)));
        for (var row = 0; row < 3; row++)
        {
            // Windows are numbered from 0 to 11, and 1, 6 and 11 light up once Dark passes .5: one
            // in each row, moving a place to the right.
            for (var i = 0; i < 4; i++) c.Rectangle(1.01 + i * .065, -.69 + row * .095, .035, .045, (row * 4 + i) % 5 == 1 && inks.Dark > .5 ? inks.Lamp : inks.Pane);
        }
        c.Outline($"M1.1,-.84V-.97M1.04,-.93h.12", inks.Ink, .012);
    }

    static void Column(SKCanvas c, Inks inks, double x, double foot, int high, int seed)
    {
        // Each row moves the colour on by 5 + seed. With seed 3 that is 0, 2, 4, 0, 2; with seed 1
        // it is a full round of six, and the pile has one colour. Seed and row must not be
        // negative, or the index could be.
        for (var row = 0; row < high; row++) Container(c, inks, x, foot - row * .1, Paints[(seed * 2 + row * 5 + seed * row) % Paints.Length]);
    }

    /// <summary>
    /// Here foot is the lower edge and x the left one. The height of .096 against Column's step of
    /// .1 leaves a dark seam between rows.
    /// </summary>
    static void Container(SKCanvas c, Inks inks, double x, double foot, SKColor paint)
    {
        // Darkening runs from .06 by day to .56 when Dark is 1. The ribs and the top edge are
        // mixed from the result, so they darken with it.
        paint = Mix(paint, inks.Ink, .06 + .5 * inks.Dark);
        c.Rectangle(x, foot - .096, .228, .096, paint);
        for (var rib = x + .014; rib < x + .22; rib += .022) c.Rectangle(rib, foot - .084, .008, .072, Mix(paint, inks.Ink, .25));
        c.Rectangle(x, foot - .096, .228, .01, Mix(paint, inks.Shine, .3));
    }

    /// <summary>Containers on the quay, nearer and larger, one pile after the other from the left edge.</summary>
    static void Stack(Stage stage, double from, double to, params int[] heights)
    {
        var step = (to - from) / heights.Length;
        for (var i = 0; i < heights.Length; i++)
        {
            // The loop shares one i among its lambdas, so each pile keeps its own copy, whenever
            // it is drawn.
            var pile = i;
            stage.Stand(from + step * i, 1.55, c => Column(c, stage.Inks, 0, 0, heights[pile], pile + 3));
        }
    }

    static void Load(SKCanvas c, Inks inks)
    {
        c.Outline($"M0,0L-.1,.07M0,0L.1,.07", inks.Ink, .007);
        // The hook is the origin and the load hangs below it, so y is positive. -.114 is half a
        // container's width, and .166 - .096 = .07 puts its top where the ropes end.
        Container(c, inks, -.114, .166, Paints[0]);
    }

    /// <summary>Four figures in chalk. By the next rain they are gone.</summary>
    static void Wall(Stage stage, double from, double to)
    {
        const double High = .46;
        var inks = stage.Inks;
        var concrete = inks.ByLight(Color("#A39A8C"), Color("#3A4252"));
        stage.Fade(from, to, 0, High, concrete, Mix(concrete, inks.Ink, .25));
        stage.Block(from - .003, to + .003, High - .02, High + .02, Mix(concrete, inks.Shine, .25));
        for (var i = 1; i < 4; i++) stage.Block(from + (to - from) * i / 4 - .0008, from + (to - from) * i / 4 + .0008, 0, High, Mix(concrete, inks.Ink, .3));
        int[] figures = [7, 4, 0, 2];
        stage.Stand(from + .042, 1, c =>
        {
            // The figures are centred, from -.165 to .165, and every second one sits .014 lower,
            // as handwriting would.
            for (var i = 0; i < 4; i++) c.Digit(figures[i], -.165 + i * .11, -.3 + i % 2 * .014, .12, Inks.Paper.Alpha(.7), .12);
        });
    }

    static void Canteen(Stage stage, double at)
    {
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#8FAFA8"), Color("#33505A"));
        stage.Stand(at, 1, c =>
        {
            c.Outline($"M.2,-.74c-.05,-.06 .06,-.08 .02,-.14s.05,-.07 .02,-.12", inks.Shine.Alpha(.5), .03);
            c.Rectangle(.17, -.74, .07, .16, inks.Ink);
            c.Rectangle(0, -.58, 1, .58, wall);
            c.Shape($"M-.05,-.58L0,-.66H1V-.58z", Mix(inks.Ink, inks.Back, .3));
            // The dark opening goes first; the bright panes are .185 wide at steps of .2 and leave
            // strips of it as frames. Each bust then stands before its pane.
            c.Rectangle(.08, -.45, 1, .25, inks.Ink);
            for (var i = 0; i < 3; i++)
            {
                c.FadeDown(.095 + i * .2, -.435, .185, .22, (0, Mix(inks.Lamp, inks.Shine, .75)), (1, inks.Lamp));
                c.Bust(.19 + i * .2, -.215, .13, Mix(inks.Ink, inks.Lamp, .35));
            }
            c.Glow(.4, -.32, .7, .4, inks.Lamp, .4 * inks.Dark);
        });
    }

    /// <summary>What he has found today lies on the crate before him.</summary>
    static void Borya(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Docker(at, .36);
        stage.Stand(at + .03, .12, c =>
        {
            var wood = Mix(Color("#A97C4E"), inks.Ink, inks.ByLight(.1, .5));
            c.Rectangle(-.6, -1, 1.2, 1, wood);
            foreach (var y in (double[])[-.7, -.36]) c.Rectangle(-.6, y, 1.2, .07, Mix(wood, inks.Ink, .5));
            // Both things on the crate rest at y = -1, its upper edge.
            c.Shape($"M-.5,-1V-1.7h.28v.4l.34,.1v.2z", inks.Ink);
            c.Oval(.36, -1.14, .16, .14, Inks.Ochre);
        });
    }
}
