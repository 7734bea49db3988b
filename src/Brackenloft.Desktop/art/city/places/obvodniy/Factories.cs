/*
 * Draws a row of brick works as one group of local functions inside Works, which share its inks
 * and one seeded random sequence. Chimneys come first so that the halls hide their feet, and roof
 * signs come last. Hall and SawtoothHall both build their windows with ArchedWindow, which asks
 * Glass for each pane. Bulb, Galosh and Spool are the pictures that Sign places on its discs.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The brick works along the canal.</summary>
public static class Factories
{
    /// <summary>A row of works, drawn leftward from <paramref name="at"/>. What they made still stands on their roofs in pictures.</summary>
    public static void Works(this Stage stage, double at)
    {
        var inks = stage.Inks;
        // A fixed seed, made anew on each call, keeps the same panes lit from one repaint to the
        // next. Panes draw from it in painting order, so a window added to one hall changes the
        // panes of every hall after it.
        var random = new Random(134);
        var (rust, clay, sand) = (Brick("#A4684C"), Brick("#B98560"), Brick("#8C6450"));
        stage.Stand(at, 1, c =>
        {
            Chimney(c, -1.36, .97);
            Chimney(c, -1.21, .86);
            // Halls touch without overlapping: each x plus its width is the x of the neighbour on
            // the right, as -1.44 + .82 = -.62. Widening one means moving all those to its left.
            Hall(c, -.62, .58, floors: 4, rust);
            SawtoothHall(c, -1.44, .82, clay);
            Hall(c, -2.16, .72, floors: 3, sand);
            Hall(c, -3.1, .94, floors: 4, clay);
            // The braces start .04 below the given foot, so foot is the roof height plus about
            // .04: four floors reach .57, hence .61.
            Sign(c, -.33, .61, Color("#2F6F78"), Bulb);
            Sign(c, -1.80, .47, Color("#C98A2B"), Galosh);
            Sign(c, -.99, .42, Color("#4A5A7E"), Spool);
        });

        SKColor Brick(string hex) => Mix(Color(hex), inks.Ink, inks.ByLight(.03, .62));

        SKColor Glass()
        {
            // Both numbers are drawn even when only one branch is sure to suit the light, so a
            // change in Lit does not shift the sequence for later panes. With Lit at 0 no pane is
            // lit; at 1 about 45 in 100 are.
            var (light, tone) = (random.NextDouble(), random.NextDouble());
            return light < inks.Lit * .45 ? Mix(inks.Lamp, inks.Shine, tone * .5) : Mix(inks.Pane, inks.SkyMiddle, .1 + tone * .3);
        }

        void Hall(SKCanvas c, double x, double width, int floors, SKColor brick)
        {
            const double Floor = .135;
            var high = floors * Floor + .03;
            var (trim, shade) = (Mix(brick, inks.Shine, inks.ByLight(.3, .1)), Mix(brick, inks.Ink, .35));
            c.Rectangle(x, -high, width, high, brick);
            // Rounds to whole bays and then stretches them to fill the wall: .58 / .118 rounds to
            // 5 bays of .116. Keep width above .059, or there would be no bay to divide by.
            var bays = (int)Math.Round(width / .118);
            var bay = width / bays;
            for (var i = 0; i < bays; i++)
            {
                for (var floor = 0; floor < floors; floor++) ArchedWindow(c, x + bay * i + bay * .2, -.02 - floor * Floor, bay * .6, .1, trim, shade);
            }
            // Runs to bays inclusive, since a wall needs one pier more than it has bays.
            for (var i = 0; i <= bays; i++) c.Rectangle(x + bay * i - .008, -high, .016, high, shade);
            c.Rectangle(x - .012, -high - .015, width + .024, .03, trim);
            for (var tooth = x; tooth < x + width - .01; tooth += .03) c.Rectangle(tooth, -high + .015, .015, .015, shade);
        }

        void SawtoothHall(SKCanvas c, double x, double width, SKColor brick)
        {
            const double High = .29, Teeth = 5;
            var shade = Mix(brick, inks.Ink, .35);
            for (var i = 0; i < Teeth; i++)
            {
                var tooth = width / Teeth;
                c.Shape($"M{x + i * tooth},{-High}v-.1l{tooth},.1z", Mix(inks.Ink, inks.Back, .3));
                c.Shape($"M{x + i * tooth + .012},{-High}v-.075l{tooth * .62},.075z", Glass());
            }
            c.Rectangle(x, -High, width, High, brick);
            c.Rectangle(x, -High, width, .025, Mix(brick, inks.Shine, inks.ByLight(.3, .1)));
            // Each window fills .64 of its tooth's width with .18 free on either side, which
            // centres it under the tooth.
            for (var i = 0; i < Teeth; i++) ArchedWindow(c, x + width * (i + .18) / Teeth, -.03, width * .64 / Teeth, .2, Mix(brick, inks.Shine, inks.ByLight(.3, .1)), shade);
        }

        void ArchedWindow(SKCanvas c, double x, double foot, double width, double high, SKColor trim, SKColor sash)
        {
            // The trim is a slightly larger arch behind the glass, so only its rim of .008 shows.
            c.Arch(x - .008, foot, width + .016, high + .01, trim, head: width * .3);
            c.Arch(x, foot, width, high, Glass(), head: width * .28);
            c.Rectangle(x + width / 2 - .003, foot - high, .006, high, sash);
            // Bars rise from the foot and stop .02 short of the top: two for a window .1 high,
            // five for one of .2.
            for (var y = foot - .035; y > foot - high + .02; y -= .035) c.Rectangle(x, y, width, .005, sash);
        }

        void Chimney(SKCanvas c, double x, double high)
        {
            c.Shape($"M{x - .045},0L{x - .026},{-high}h.052L{x + .045},0z", Mix(rust, inks.Back, .3));
            c.Rectangle(x - .034, -high, .068, .025, inks.Ink);
            c.Rectangle(x - .03, -high + .07, .06, .012, inks.Ink.Alpha(.5));
        }

        void Sign(SKCanvas c, double x, double foot, SKColor enamel, Action<SKCanvas, SKColor> picture)
        {
            const double Radius = .125;
            foreach (var side in (int[])[-1, 1])
            {
                c.Line(x + side * .07, -foot + .04, x + side * .07, -foot - .1, inks.Ink, .01);
                c.Line(x + side * .07, -foot + .04, x - side * .07, -foot - .06, inks.Ink, .006);
            }
            c.Oval(x, -foot - .15, Radius + .012, Radius + .012, inks.Ink);
            c.Oval(x, -foot - .15, Radius, Radius, inks.Indoors(enamel));
            // At scales the face by Radius, so a picture is drawn in units of the disc's radius
            // and should stay within about 1 of its centre.
            c.At(x, -foot - .15, Radius, face => picture(face, inks.Indoors(Inks.Paper)));
        }
    }

    static void Bulb(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.2,.3C-.22,.08 -.48,0 -.48,-.3A.48,.46 0 0 1 .48,-.3C.48,0 .22,.08 .2,.3z", color);
        for (var y = .36; y < .66; y += .12) c.Rectangle(-.18, y, .36, .08, color);
    }

    static void Galosh(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.66,-.2C-.56,-.42 -.3,-.34 -.16,-.16C.02,.04 .1,-.2 .36,-.2C.64,-.18 .76,.04 .72,.22H-.66z", color);
        c.RoundRectangle(-.68, .28, 1.42, .12, .05, color);
    }

    static void Spool(SKCanvas c, SKColor color)
    {
        c.Rectangle(-.44, -.6, .88, .16, color);
        c.Rectangle(-.44, .42, .88, .16, color);
        // The picture has a single colour, so the gaps of .055 between the five strands are what
        // makes the thread readable.
        for (var y = -.38; y < .36; y += .155) c.Rectangle(-.3, y, .6, .1, color);
        c.Outline($"M.3,.3Q.62,.3 .56,-.1T.74,-.3", color, .06);
    }
}
