/*
 * Draws the goods, stands and luggage of the street, as extension methods on Stage. Each method
 * hands Stand a callback in local units, with the foot at 0 and up as negative, and paints from
 * back to front, so a counter hides the lower half of its seller. The hour reaches them through
 * the inks: all darken their colours with it, and Stall also swaps seller and fruit for a lowered
 * cloth. Heap serves Stall alone.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What is sold in the open air, and what it is sold from.</summary>
public static class Market
{
    /// <summary>A stall under a striped cloth. At night it is empty and its cloth is down.</summary>
    public static void Stall(this Stage stage, double at, double tall, SKColor cloth, SKColor goods)
    {
        var inks = stage.Inks;
        cloth = inks.Indoors(cloth);
        var stripe = inks.Indoors(Inks.Paper);
        stage.Stand(at, tall, c =>
        {
            foreach (var x in (double[])[-.74, .7]) c.Rectangle(x, -.9, .04, .9, inks.Ink);
            // Whatever stands here must be drawn before the counter, which cuts off the seller
            // below the chest and gives the fruit its ledge at -.4.
            if (inks.IsDay)
            {
                c.Oval(.2, -.66, .08, .1, inks.Ink);
                c.Shape($"M0,-.35C0,-.6 .4,-.6 .4,-.35z", inks.Ink);
                Heap(c, -.42, -.4, goods, inks);
                Heap(c, .42, -.4, Mix(goods, Color("#6E8A3A"), .6), inks);
            }
            else c.Shape($"M-.72,-.38q.3,-.16 .7,-.12t.74,.1z", Mix(cloth, inks.Ink, .45));
            c.Rectangle(-.76, -.4, 1.52, .07, Mix(Color("#A97C4E"), inks.Ink, inks.ByLight(.1, .55)));
            c.Rectangle(-.72, -.33, 1.44, .33, Mix(Color("#7A5638"), inks.Ink, inks.ByLight(.2, .6)));
            for (var i = 0; i < 8; i++)
            {
                // Eight stripes run from -.7 to .7 at the top and from -.86 to .86 at the foot,
                // because 8 * .175 = 1.4 and 8 * .215 = 1.72. The arc closes each foot in a
                // hanging scallop, its radius of .1075 being half the stripe's foot.
                var (top, foot) = (-.7 + i * .175, -.86 + i * .215);
                c.Shape($"M{top},-1.12h.175L{foot + .215},-.86a.1075,.09 0 0 1 -.215,0z", i % 2 == 0 ? cloth : stripe);
            }
        });
    }

    static void Heap(SKCanvas c, double x, double foot, SKColor fruit, Inks inks)
    {
        // Rows of four, three and two, nine pieces in all. The offset centres each row on x: the
        // lowest starts at -1.5 * .13, the next at -1 * .13, so pieces lie over the gaps below.
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i < 4 - row; i++)
            {
                var left = x + (i - (3 - row) / 2.0) * .13;
                c.Oval(left, foot - .06 - row * .1, .068, .068, Mix(fruit, inks.Ink, .12 * ((i + row) % 2)));
            }
        }
    }

    /// <summary>Boxes in a pile, the lowest row <paramref name="wide"/> boxes long.</summary>
    public static void Boxes(this Stage stage, double at, double tall, int wide, SKColor? fruit = null)
    {
        var inks = stage.Inks;
        var card = Mix(Color("#C29A66"), inks.Ink, inks.ByLight(.05, .5));
        stage.Stand(at, tall, c =>
        {
            // The pile is as many rows high as it is wide: 3 gives 3 + 2 + 1 boxes and a height of
            // 1.5 * tall, more than tall itself. Zero or less draws nothing.
            for (var row = 0; row < wide; row++)
            {
                for (var i = 0; i < wide - row; i++)
                {
                    // For three boxes the lowest row starts at -.93 and the next at -.63, about
                    // half a box further in.
                    var (x, y) = (i * .62 + row * .3 - wide * .31, -.5 * (row + 1));
                    // Fruit lies only in the right-hand box of each row. It is drawn before the
                    // box, whose front hides the lower half. Without a colour the boxes stay
                    // closed.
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

    /// <summary>A kebab stand: the spit turns behind the counter, its fire is the brightest thing on the square.</summary>
    public static void KebabStand(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        var (red, paper) = (inks.ByLight(Inks.Red, Color("#8E3328")), inks.Indoors(Inks.Paper));
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(-.6, -1, 1.2, 1, inks.Indoors(Color("#3E6C74")));
            c.Rectangle(-.53, -.84, 1.06, .44, Mix(inks.Lamp, inks.Shine, .35));
            // The strength follows Dark, so in full daylight the glow is nil.
            c.Glow(0, -.6, 1.5, 1.1, inks.Lamp, .5 * inks.Dark);
            c.Line(-.3, -.84, -.3, -.42, inks.Ink, .025);
            c.Shape($"M-.44,-.78h.28l-.08,.3h-.12z", Color("#9A5A30"));
            foreach (var y in (double[])[-.7, -.62, -.54]) c.Line(-.41, y, -.2, y + .03, Color("#6E3A20"), .02);
            c.Oval(.2, -.66, .065, .08, inks.Ink);
            c.Shape($"M.135,-.7v-.08h.13v.08z", Inks.Paper);
            c.Shape($"M.05,-.4C.05,-.6 .35,-.6 .35,-.4z", inks.Ink);
            c.Rectangle(-.66, -.42, 1.32, .05, paper);
            for (var i = 0; i < 9; i++) c.Rectangle(-.6 + i * .1333, -.37, .012, .37, inks.Ink.Alpha(.35));
            // Eight stripes of .15 fill -.6 to .6 at the top. The growing slant spreads the feet
            // to .175 each, from -.7 to .7.
            for (var i = 0; i < 8; i++) c.Shape($"M{-.6 + i * .15},-1.12h.15l{(i - 3) * .025},.24a.0875,.05 0 0 1 -.175,0z", i % 2 == 0 ? red : paper);
            c.Rectangle(-.62, -1.15, 1.24, .05, inks.Ink);
        });
    }

    /// <summary>Luggage waiting for its owners.</summary>
    public static void Suitcases(this Stage stage, double at, double tall) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        // The numbers are left edge, foot, width and height. The last case has its foot at -.64
        // and so rests on the first, which is .62 high.
        Case(-1.1, 0, .9, .62, "#C98A2B");
        Case(-.12, 0, .6, .95, "#2F6F69");
        Case(.56, 0, .85, .55, "#7A5638");
        Case(-1, -.64, .7, .42, "#5A6E8A");

        void Case(double x, double foot, double width, double height, string hide)
        {
            // The handle comes first, so that the body covers its lower .06.
            c.Frame(x + width / 2 - .12, foot - height - .1, .24, .16, .05, inks.Ink, .05);
            c.RoundRectangle(x, foot - height, width, height, .07, inks.Indoors(Color(hide)));
            foreach (var strap in (double[])[.2, .74]) c.Rectangle(x + width * strap, foot - height, .06, height, inks.Ink.Alpha(.55));
        }
    });
}
