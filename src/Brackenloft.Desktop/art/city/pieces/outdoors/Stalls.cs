/*
 * Draws market stalls, a kebab stand and piles of boxes, each standing on the ground line at a
 * given place and scale. The drawing callbacks use small coordinates in which 0 is the foot and
 * negative y goes up. Layers run from back to front: posts or back wall, then seller and goods,
 * then the counter that hides their lower edges, then the cloth. Stall and KebabStand share Awning
 * for that cloth, and Heap piles the fruit of an open stall.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What is sold in the open air, and what it is sold from.</summary>
public static class Stalls
{
    /// <summary>A stall under a striped cloth. Shut, as at night if nothing else is said, it is empty and its goods are covered.</summary>
    public static void Stall(this Stage stage, double at, double tall, SKColor cloth, SKColor goods, bool? isOpen = null)
    {
        var inks = stage.Inks;
        cloth = inks.Indoors(cloth);
        var stripe = inks.Indoors(Inks.Paper);
        stage.Stand(at, tall, c =>
        {
            foreach (var x in (double[])[-.74, .7]) c.Rectangle(x, -.9, .04, .9, inks.Ink);
            // A given value wins over the light, so false shuts a stall even by day; only null
            // falls back to IsDay.
            if (isOpen ?? inks.IsDay)
            {
                // The seller's foot at -.35 lies below the board's top at -.4, so the board
                // painted later cuts the figure off at the counter.
                c.Bust(.2, -.35, .4, inks.Ink);
                Heap(c, -.42, -.4, goods, inks);
                Heap(c, .42, -.4, Mix(goods, Color("#6E8A3A"), .6), inks);
            }
            else c.Shape($"M-.72,-.38q.3,-.16 .7,-.12t.74,.1z", Mix(cloth, inks.Ink, .45));
            c.Rectangle(-.76, -.4, 1.52, .07, Mix(Color("#A97C4E"), inks.Ink, inks.ByLight(.1, .55)));
            c.Rectangle(-.72, -.33, 1.44, .33, Mix(Color("#7A5638"), inks.Ink, inks.ByLight(.2, .6)));
            Awning(c, -.7, -1.12, 1.4, .26, cloth, stripe);
        });
    }

    /// <summary>A striped cloth that hangs forward from its upper edge.</summary>
    public static void Awning(SKCanvas c, double x, double y, double width, double fall, SKColor cloth, SKColor stripe)
    {
        const int Stripes = 8;
        // The lower edge is 1.2 times the upper one and begins a tenth of the width further left,
        // so the cloth flares evenly: a width of 1.4 from -.7 hangs down to -.84 and .84.
        var (top, foot) = (width / Stripes, width * 1.2 / Stripes);
        for (var i = 0; i < Stripes; i++)
        {
            var (left, edge) = (x + i * top, x - width * .1 + i * foot);
            // The arc runs back from right to left and bulges downward, which gives the stripe its
            // scalloped hem.
            c.Shape($"M{left},{y}h{top}L{edge + foot},{y + fall}a{foot / 2},{foot * .4} 0 0 1 {-foot},0z", i % 2 == 0 ? cloth : stripe);
        }
    }

    static void Heap(SKCanvas c, double x, double foot, SKColor fruit, Inks inks)
    {
        // Rows of 4, 3 and 2 fruits make nine. Subtracting half of (3 - row) centres a row on x:
        // the lowest lies at -.195, -.065, .065 and .195.
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i < 4 - row; i++)
            {
                var left = x + (i - (3 - row) / 2.0) * .13;
                c.Oval(left, foot - .06 - row * .1, .068, .068, Mix(fruit, inks.Ink, .12 * ((i + row) % 2)));
            }
        }
    }

    /// <summary>A kebab stand: the spit turns behind the counter, its fire is the brightest thing on the square.</summary>
    public static void KebabStand(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        var (red, paper) = (inks.ByLight(Inks.Red, Color("#8E3328")), inks.Indoors(Inks.Paper));
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(-.6, -1, 1.2, 1, inks.Indoors(Color("#3E6C74")));
            c.Rectangle(-.53, -.84, 1.06, .44, Mix(inks.Lamp, inks.Shine, .35));
            c.Glow(0, -.6, 1.5, 1.1, inks.Lamp, .5 * inks.Dark);
            c.Line(-.3, -.84, -.3, -.42, inks.Ink, .025);
            c.Shape($"M-.44,-.78h.28l-.08,.3h-.12z", Color("#9A5A30"));
            foreach (var y in (double[])[-.7, -.62, -.54]) c.Line(-.41, y, -.2, y + .03, Color("#6E3A20"), .02);
            c.Bust(.2, -.4, .3, inks.Ink);
            c.Rectangle(.135, -.76, .13, .08, Inks.Paper);
            c.Rectangle(-.66, -.42, 1.32, .05, paper);
            // Nine seams .1333 apart split the 1.2 wide front into nine equal boards, the first
            // seam lying on the left edge.
            for (var i = 0; i < 9; i++) c.Rectangle(-.6 + i * .1333, -.37, .012, .37, inks.Ink.Alpha(.35));
            Awning(c, -.6, -1.12, 1.2, .24, red, paper);
            c.Rectangle(-.62, -1.15, 1.24, .05, inks.Ink);
        });
    }

    /// <summary>Boxes in a pile, the lowest row <paramref name="wide"/> boxes long.</summary>
    public static void Boxes(this Stage stage, double at, double tall, int wide, SKColor? fruit = null)
    {
        var inks = stage.Inks;
        var card = Mix(Color("#C29A66"), inks.Ink, inks.ByLight(.05, .5));
        stage.Stand(at, tall, c =>
        {
            for (var row = 0; row < wide; row++)
            {
                for (var i = 0; i < wide - row; i++)
                {
                    // A row starts .3 further right than the one below, nearly half a box. With
                    // wide = 3 the rows begin at -.93, -.63 and -.33 and hold 3, 2 and 1 boxes.
                    var (x, y) = (i * .62 + row * .3 - wide * .31, -.5 * (row + 1));
                    // The sum picks the last box of a row. Its fruit is centred on the top edge
                    // and painted before the box, so only the upper halves look out.
                    if (fruit is { } color && i + row == wide - 1)
                    {
                        for (var ball = 0; ball < 4; ball++) c.Oval(x + .09 + ball * .13, y, .08, .08, color);
                    }
                    c.Rectangle(x, y, .58, .48, (i + row) % 2 == 0 ? card : Mix(card, inks.Ink, .15));
                    c.Rectangle(x, y + .14, .58, .05, Mix(card, inks.Ink, .35));
                }
            }
        });
    }
}
