/*
 * Draws the spa from the levels the stage reports: tiled wall, finished rooms on the left, the
 * dolphin mosaic on the right and the pool below it. Scenery sets the order, and later things
 * cover earlier ones. Rooms measures the space on the left, shrinks the rooms to fit and fills
 * what remains with loungers. On the right stands either Basin with its Steam or, as long as the
 * pool has level zero, WarmBench. Widths inside a drawing are counted in ground heights, while
 * places on the stage are fractions of its width, so the code often converts between the two.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The spa: warm water, warm wood, and in the tiles the only dolphin of the house that is complete.</summary>
public static class Spa
{
    /// <summary>
    /// A tile is a sixteenth of the ground height, so sixteen rows fill the wall exactly. Rooms
    /// ends .015 before PoolFrom, which keeps the two halves apart.
    /// </summary>
    const double Tile = .0625, PoolFrom = .58, PoolTo = .985;

    /// <summary>Whether guests are up, and what can be built here, in the order of the figures in the picture's name.</summary>
    const int Guests = 0, Massage = 1, Sauna = 2, Gym = 3, Pool = 4;

    static readonly SKColor Aqua = Color("#6FC0BC"), Deep = Color("#1F6A80");

    public static void Scenery(Stage stage)
    {
        stage.BackWall(Aqua);
        Tiles(stage);
        Rooms(stage, .015, PoolFrom - .015);
        Dolphin(stage, (PoolFrom + PoolTo) / 2, .64);
        // The mosaic is already on the wall here, so steam, heads and plants pass in front of it.
        if (stage.Level(Pool) > 0)
        {
            Basin(stage, PoolFrom, PoolTo);
            Steam(stage, PoolFrom + .02, PoolTo - .01);
        }
        else WarmBench(stage, PoolFrom + .035, PoolTo - .025);
        stage.HangingLamps(.90, Inks.Paper, .18, .42);
    }

    static void Tiles(Stage stage)
    {
        // The seed repeats the pattern for a stage of the same proportions. A wider stage has more
        // columns and so uses more numbers per row, which shifts the tones in the rows above.
        var (inks, h, random) = (stage.Inks, stage.Ground, new Random(281));
        var side = h * Tile;
        for (var row = 0; row * Tile < 1; row++)
        {
            for (var x = .0; x < stage.Width; x += side)
            {
                // One tile in five shines. A quarter of the others are deep, which is again a
                // fifth of the total, and about three in five stay aqua.
                var tone = random.Next(5) == 0 ? inks.Shine : random.Next(4) == 0 ? inks.Indoors(Deep) : inks.Indoors(Aqua);
                stage.Canvas.Rectangle(x + side * .05, stage.Up((row + 1) * Tile) + side * .05, side * .9, side * .9, tone.Alpha(row < 3 ? .30 : .16));
            }
        }
        // The gold strip lies over the joint above the third row, where the tiles change from
        // strong to faint.
        stage.Block(0, 1, Tile * 3 - .006, Tile * 3 + .02, inks.Indoors(Color("#D9A544")));
    }

    /// <summary>The rooms that have been put in, side by side; where nothing is yet, people lie down.</summary>
    static void Rooms(Stage stage, double from, double to)
    {
        const double Gap = .12, Couch = .78;
        List<(double Wide, Action<SKCanvas, Inks, bool> Draw)> rooms = [];
        if (stage.Level(Massage) > 0) rooms.Add((1.36, SpaRooms.Massage));
        if (stage.Level(Sauna) > 0) rooms.Add((1.18, SpaRooms.Sauna));
        if (stage.Level(Gym) > 0) rooms.Add((1.30, SpaRooms.Gym));

        // The free width in ground heights, the unit of the room widths. On a stage four times as
        // wide as its ground height, .55 of the width gives 2.2.
        var space = stage.Across(to - from) / stage.Ground;
        // Narrow windows get smaller rooms rather than rooms that hide each other.
        var size = Math.Min(1, space / Math.Max(1, rooms.Sum(room => room.Wide + Gap)));
        // The right end of what is placed so far, in ground heights from the left edge; the
        // loungers go on from it. With all three rooms the sum is 4.20, so a space of 2.2 gives a
        // size of about .52 and nothing is left over.
        var x = .0;
        foreach (var (wide, draw) in rooms)
        {
            // Stand wants the middle of the room as a fraction of the stage, hence half the scaled
            // width and the factor Ground / Width.
            stage.Stand(from + (x + wide * size / 2) * stage.Ground / stage.Width, size, c => draw(c, stage.Inks, stage.Level(Guests) > 0));
            x += (wide + Gap) * size;
        }

        // The cast rounds down, so a lounger appears only where a full .78 is free, and never more
        // than three. With no rooms and a space of 2.2 there are two. At zero the loop does not
        // run, so nothing is divided by couches.
        var couches = Math.Min(3, (int)((space - x) / Couch));
        for (var i = 0; i < couches; i++)
        {
            var at = from + (x + (space - x) * (i + .5) / couches) * stage.Ground / stage.Width;
            Lounger(stage, at, isTaken: i == 0 && stage.Inks.IsDay && stage.Level(Guests) > 0);
            // Half a share to the left of this lounger is the midpoint between it and the one
            // before. The first has no neighbour there and gets no plant.
            if (i > 0) stage.Plant(at - (space - x) / couches / 2 * stage.Ground / stage.Width, .46);
        }
    }

    static void Lounger(Stage stage, double at, bool isTaken) => stage.Stand(at, .30, c =>
    {
        var inks = stage.Inks;
        var (wood, towel) = (inks.Indoors(SpaRooms.Cedar), inks.Indoors(Color("#F8F2E2")));
        foreach (var x in (double[])[-.62, .92]) c.Rectangle(x, -.42, .07, .42, wood);
        if (isTaken)
        {
            c.Shape($"M-.62,-.96C-.50,-1.06 -.36,-.92 -.26,-.66L1.14,-.60V-.48H-.40z", inks.Ink);
            c.Oval(-.72, -1.10, .12, .14, inks.Ink);
            c.Shape($"M-.38,-.82L-.20,-.70L.66,-.66L.70,-.48H-.40z", towel);
            c.Oval(-.66, -1.14, .05, .035, Color("#8CC878"));
        }
        else
        {
            c.Oval(.62, -.58, .12, .11, towel);
            c.Oval(.62, -.58, .05, .045, Mix(towel, inks.Ink, .3));
        }
        // The frame is drawn over the guest and the towel, so that they lie in the lounger and not
        // in front of it.
        c.Outline($"M-1.0,-1.08L-.46,-.44H1.1", wood, .09);
    });

    /// <summary>Where the pool may be one day: a warm bench, and two friends with their eyes shut.</summary>
    static void WarmBench(Stage stage, double from, double to)
    {
        const double Seat = .19;
        var (inks, gold) = (stage.Inks, stage.Inks.Indoors(Color("#D9A544")));
        var towel = inks.Indoors(Color("#F8F2E2"));
        stage.Block(from, to, 0, Seat, inks.Indoors(Deep));
        var side = Seat / 3 * stage.Ground;
        // Only whole columns are laid. What remains at the right end keeps the plain colour of the
        // block.
        for (var i = 0; (i + 1) * side <= stage.Across(to - from); i++)
        {
            for (var row = 0; row < 3; row++)
            {
                if ((i + row) % 2 == 0) stage.Canvas.Rectangle(stage.Across(from) + i * side + side * .05, stage.Up(row * Seat / 3) - side * .95, side * .9, side * .9, Mix(inks.Indoors(Deep), inks.Indoors(Aqua), .35));
            }
        }
        stage.Block(from - .004, to + .004, Seat - .01, Seat + .025, gold);
        foreach (var (at, mirrored) in (ReadOnlySpan<(double, bool)>)[(from + .055, false), (to - .055, true)])
        {
            if (stage.Level(Guests) == 0) break;
            // The friends sit at .205, inside the gold slab that reaches from .18 to .215, so no
            // gap shows under them.
            stage.Sitting(at, .36, Seat + .015, mirrored, c =>
            {
                c.Shape($"M-.17,.02C-.21,-.3 -.15,-.57 .02,-.59C.17,-.57 .17,-.3 .15,-.17H.42C.47,-.17 .5,-.1 .5,-.02V.12H.34V.04z", towel);
                c.Shape($"M-.04,-.74C-.10,-.96 .12,-1.02 .20,-.84L.18,-.77Q.06,-.83 -.04,-.74z", towel);
            });
        }
        stage.Plant(from - .012, .50);
        stage.Plant(to + .008, .50);
    }

    /// <summary>He has his tail. The mosaic is older than the sign.</summary>
    static void Dolphin(Stage stage, double at, double above) => stage.Stand(at, .28, c =>
    {
        var inks = stage.Inks;
        var (skin, belly, gold) = (inks.Indoors(Deep), inks.Indoors(Color("#F0EDDC")), inks.Indoors(Color("#D9A544")));
        c.Arch(-1.75, 1.2, 3.5, 2.3, gold, head: .9);
        c.Arch(-1.66, 1.2, 3.32, 2.21, inks.Indoors(Color("#A8DED4")), head: .84);
        c.Oval(.95, -.42, .26, .26, gold);
        c.Shape($"M1.16,.12C1.06,.02 .94,-.02 .86,-.08C.78,-.40 .50,-.60 .16,-.62C.06,-.78 -.08,-.86 -.26,-.86C-.20,-.76 -.18,-.68 -.20,-.58C-.56,-.48 -.84,-.22 -.98,.14C-1.16,.14 -1.34,.24 -1.44,.44C-1.26,.40 -1.10,.42 -.98,.50C-.90,.62 -.76,.70 -.58,.68C-.68,.56 -.74,.44 -.76,.32C-.60,.06 -.36,-.08 -.06,-.06C-.04,.10 -.10,.26 -.22,.36C.04,.34 .22,.20 .30,.02C.50,.10 .72,.18 .92,.18C1.02,.18 1.10,.16 1.16,.12z", skin);
        // The belly retraces part of the body's outline, from the nose at 1.16,.12 backwards. Move
        // a shared point in one shape and it must move in the other.
        c.Shape($"M1.16,.12C.92,.10 .70,0 .48,-.12C.20,-.26 -.12,-.24 -.34,-.08L-.06,-.06L.30,.02C.50,.10 .72,.18 .92,.18C1.02,.18 1.10,.16 1.16,.12z", belly);
        c.Oval(.70, -.20, .045, .045, inks.Ink);
        for (var wave = 0; wave < 2; wave++)
        {
            // Eight arcs of .4 run from -1.6 to 1.6, just inside the panel. Each t mirrors the
            // bend before it, so crest and trough alternate.
            c.Outline($"M-1.6,{.78 + wave * .2}q.2,-.18 .4,0t.4,0t.4,0t.4,0t.4,0t.4,0t.4,0t.4,0", wave == 0 ? skin : inks.Indoors(Aqua), .09);
        }
        // This path repeats the inner arch: 1.66 to each side, base at 1.2, top at -1.01. The
        // joints that follow start and end beyond the curve and are cut by it, so the clip must
        // come before them and match the arch.
        using (var niche = Path($"M-1.66,1.2V-.17a1.66,.84 0 0 1 3.32,0V1.2z")) c.ClipPath(niche, antialias: true);
        for (var x = -1.6; x < 1.7; x += .2) c.Line(x, -1.05, x, 1.2, belly.Alpha(.28), .018);
        for (var y = -.95; y < 1.2; y += .2) c.Line(-1.66, y, 1.66, y, belly.Alpha(.28), .018);
    }, above);

    /// <summary>A small pool with a high rim, and whoever has nothing else to do.</summary>
    static void Basin(Stage stage, double from, double to)
    {
        const double Rim = .30;
        var (inks, h) = (stage.Inks, stage.Ground);
        var (x, wide) = (stage.Across(from), stage.Across(to - from));
        var water = inks.ByLight(Color("#57C4C4"), Color("#2F9AA4"));
        // From here the order makes the depth: full rim, water, bathers, then the front wall and
        // the near rim over them.
        stage.Canvas.Oval(x + wide / 2, stage.Up(Rim), wide / 2, h * .075, inks.Indoors(Color("#F0EDDC")));
        stage.Canvas.Oval(x + wide / 2, stage.Up(Rim) + h * .006, wide / 2 - h * .06, h * .052, water);
        stage.Glow((from + to) / 2, Rim + .02, 1.1, Color("#A8FFF0"), .25 + .4 * inks.Dark);
        // Two bathers by day and one at night. Their places are fixed fractions of the stage and
        // do not follow from and to, so they must be moved along with the pool.
        foreach (var (at, cap) in inks.IsDay ? (ReadOnlySpan<(double, SKColor)>)[(.675, Inks.Ochre), (.895, Inks.Paper)] : [(.675, Inks.Ochre)])
        {
            if (stage.Level(Guests) == 0) break;
            stage.Stand(at, .30, c =>
            {
                c.Bust(0, .06, .58, inks.Ink);
                c.Shape($"M-.13,-.44C-.13,-.62 .13,-.62 .13,-.44z", inks.Indoors(cap));
            }, above: Rim);
        }
        // With the last arc flag at 0 the edge swings through the near side of the oval, .075
        // below the rim, and then drops to the floor. It hides the bathers' lower parts, which
        // puts them in the water.
        stage.Canvas.Shape($"M{x},{stage.Up(Rim)}A{wide / 2},{h * .075} 0 0 0 {x + wide},{stage.Up(Rim)}V{h}H{x}z", inks.Indoors(Deep));
        for (var row = 0; row < 4; row++)
        {
            // A column is laid only if a whole tile still fits before the right end of the wall.
            for (var i = 0; i * Tile * h < wide - Tile * h; i++)
            {
                if ((i + row) % 2 == 0) continue;
                stage.Canvas.Rectangle(x + i * Tile * h + h * .004, stage.Up(row * Tile * .9) - Tile * h * .82, Tile * h * .9, Tile * h * .82, Mix(inks.Indoors(Deep), inks.Indoors(Aqua), .35).Alpha(row == 3 ? 0 : .8));
            }
        }
        stage.Canvas.Outline($"M{x},{stage.Up(Rim)}A{wide / 2},{h * .075} 0 0 0 {x + wide},{stage.Up(Rim)}", inks.Indoors(Color("#F0EDDC")), h * .035);
        foreach (var rail in (double[])[from + .055, from + .085]) stage.Stand(rail, .3, c => c.Outline($"M-.12,0V-1.4Q-.12,-1.75 .10,-1.75T.32,-1.4V-.95", inks.Indoors(Color("#D9A544")), .07));
    }

    static void Steam(Stage stage, double from, double to)
    {
        var random = new Random(282);
        for (var i = 0; i < 16; i++)
        {
            // Three numbers are drawn per cloud, in this order; one more or one less would move
            // the clouds that follow.
            var (at, above, size) = (from + (to - from) * random.NextDouble(), .36 + random.NextDouble() * .5, .12 + random.NextDouble() * .14);
            stage.Canvas.Oval(stage.Across(at), stage.Up(above), stage.Ground * size * 2.2, stage.Ground * size * .34, SKColors.White.Alpha(.10));
        }
        for (var i = 0; i < 4; i++)
        {
            // The curls keep to both ends, at about .63, .68, .91 and .95, and leave the middle to
            // the dolphin at .78.
            var at = from + (to - from) * ((double[])[.07, .2, .82, .94])[i];
            stage.Stand(at, .24, c => c.Outline($"M0,0q-.24,-.34 0,-.68t0,-.68t0,-.6", SKColors.White.Alpha(.42), .07), above: .36 + i % 2 * .05);
        }
    }
}
