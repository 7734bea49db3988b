/*
 * Paints a toy shop with shelves, a window, a toy railway, a large bear and building blocks.
 * Scenery goes from the back wall forward, and Viaduct has to come before Train, which stands on
 * its rails. The constant Rails ties those two together. Teddy, Blocks and Train draw in the small
 * units of Stand, while Viaduct mixes shares of the stage with canvas units.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Toys and books. The bear is not for sale: nobody would get him through the door.</summary>
public static class ToyFloor
{
    /// <summary>
    /// Height of the viaduct's deck as a share of the stage. Sleepers and rail add .03 on top, and
    /// Train stands at Rails + .03, so the two change together.
    /// </summary>
    const double Rails = .33;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#6FB0A4"));
        // Stars alternate between two heights across the whole wall; the shelves and window
        // painted later cover those behind them.
        for (var i = 0; i < 26; i++)
            stage.Stand(.012 + i * .039, .05, c => Emblems.Star(c, inks.Indoors(Color("#9ACFC0"))), above: i % 2 == 0 ? .93 : .80);
        stage.Shelf(.02, .155, .04, .90, 4, Color("#C9803C"), 351, Wares.Book, light: .3);
        stage.Shelf(.175, .265, .04, .66, 3, Color("#C9803C"), 352, Wares.GameBox, light: .3);
        stage.Window(.455, .985, .40, .93, Color("#F4E2BE"), Windows.Rooftops, panes: 6);
        Viaduct(stage, .44, 1);
        Train(stage, .60);
        Teddy(stage, .365);
        Blocks(stage, .475);
        if (inks.IsDay) stage.Person(.885, .32, mirrored: true);
        stage.Person(.925, .54, mirrored: true);
    }

    static void Viaduct(Stage stage, double from, double to)
    {
        const int Arches = 11;
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#E0A860"));
        stage.Block(from, to, 0, Rails, wood);
        for (var i = 0; i < Arches; i++)
        {
            // Canvas.Arch is called in canvas units, hence Across and Ground, while Block takes
            // shares. An arch fills the middle .8 of its eleventh, which leaves piers of .2
            // between neighbours.
            var (x, wide) = (stage.Across(from + (to - from) * (i + .1) / Arches), stage.Across((to - from) * .8 / Arches));
            stage.Canvas.Arch(x, stage.Ground, wide, stage.Ground * .25, inks.Indoors(Color("#3F7A74")), head: stage.Ground * .13);
        }
        stage.Block(from, to, Rails - .025, Rails + .005, Mix(wood, inks.Ink, .35));
        // Sleepers are .003 wide and .008 apart, about 70 over the .56 used here. The rail below
        // is painted next and rests on their tops.
        for (var x = from; x < to; x += .008) stage.Block(x, x + .003, Rails, Rails + .018, inks.Ink);
        stage.Block(from, to, Rails + .018, Rails + .03, inks.Indoors(Color("#D8DDE0")));
    }

    /// <summary>It has been round the floor four million times and still hurries.</summary>
    static void Train(Stage stage, double at) => stage.Stand(at, .27, c =>
    {
        var inks = stage.Inks;
        // The puffs grow and rise towards the right, behind an engine that heads left.
        foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(-.36, -1.22, .12), (-.1, -1.42, .17), (.28, -1.55, .22)]) c.Oval(x, y, size * 1.2, size, inks.Indoors(Inks.Paper).Alpha(.85));
        c.RoundRectangle(-.8, -.62, .95, .42, .1, Inks.Red);
        c.Rectangle(.02, -.95, .5, .75, Inks.Red);
        c.Rectangle(-.04, -1.02, .62, .09, inks.Ink);
        c.Rectangle(.14, -.84, .26, .26, inks.Indoors(Color("#BFE0DC")));
        c.Shape($"M-.66,-.6L-.7,-.98H-.42L-.46,-.6z", inks.Ink);
        c.Oval(-.18, -.64, .1, .1, Inks.Ochre);
        c.Shape($"M-.8,-.24L-1,0H-.6V-.24z", inks.Ink);
        Wheels(c, -.56, -.2, .2, .42);
        string[] paints = ["#E0A43C", "#3E6C9A", "#E9DDC0", "#7A5A9A"];
        for (var coach = 0; coach < paints.Length; coach++)
        {
            // Coaches are 1.1 long and 1.28 apart, so .18 lies between them. The coupling starts
            // .2 before a coach and is .22 long, which bridges that gap; for the first coach it
            // starts at .52, where the cab ends.
            var (x, paint) = (.72 + coach * 1.28, inks.Indoors(Color(paints[coach])));
            c.Rectangle(x - .2, -.22, .22, .06, inks.Ink);
            c.RoundRectangle(x, -.74, 1.1, .54, .06, paint);
            c.RoundRectangle(x - .05, -.82, 1.2, .12, .06, Mix(paint, inks.Ink, .35));
            for (var i = 0; i < 3; i++) c.Rectangle(x + .12 + i * .32, -.62, .22, .2, inks.Indoors(Color("#DDF0EA")));
            Wheels(c, x + .22, x + .88);
        }

        void Wheels(SKCanvas train, params double[] places)
        {
            foreach (var x in places)
            {
                // Centre height and radius are both .13, so the wheels just touch the rail at 0.
                train.Oval(x, -.13, .13, .13, inks.Ink);
                train.Oval(x, -.13, .05, .05, Inks.Ochre);
            }
        }
    }, above: Rails + .03);

    static void Teddy(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var fur = inks.Indoors(Color("#C98A4C"));
        var (light, shade) = (Mix(fur, Inks.Paper, .5), Mix(fur, inks.Ink, .22));
        // Ears come before the head, which covers their inner parts. The side below 0 keeps the
        // plain fur and the other takes the shade, as if light came from the left; the limbs
        // follow the same rule.
        foreach (var side in (int[])[-1, 1])
        {
            c.Oval(side * .2, -.86, .095, .095, side < 0 ? fur : shade);
            c.Oval(side * .2, -.86, .055, .055, light);
        }
        c.Oval(0, -.29, .30, .31, fur);
        c.Shape($"M.06,-.6C.4,-.56 .4,-.02 .06,.02Q.22,-.28 .06,-.6z", shade);
        c.Oval(-.02, -.27, .18, .21, light);
        foreach (var side in (int[])[-1, 1])
        {
            c.Outline($"M{side * .22},-.46Q{side * .38},-.4 {side * .36},-.22", side < 0 ? fur : shade, .15);
            c.Oval(side * .30, -.12, .135, .12, side < 0 ? fur : shade);
            c.Oval(side * .31, -.12, .085, .08, light);
            // The outer toes sit .012 lower than the middle one, so the three form an arc.
            foreach (var toe in (int[])[-1, 0, 1]) c.Oval(side * .31 + toe * .042, -.165 + Math.Abs(toe) * .012, .014, .014, shade);
        }
        c.Oval(0, -.70, .25, .215, fur);
        c.Shape($"M.08,-.905C.32,-.87 .32,-.52 .06,-.487Q.2,-.7 .08,-.905z", shade);
        c.Oval(0, -.64, .115, .09, light);
        c.Shape($"M-.045,-.69H.045Q.03,-.645 0,-.64Q-.03,-.645 -.045,-.69z", inks.Ink);
        c.Outline($"M0,-.64v.03M-.05,-.605Q0,-.57 .05,-.605", inks.Ink, .013);
        foreach (var x in (double[])[-.1, .1])
        {
            c.Oval(x, -.745, .024, .028, inks.Ink);
            c.Oval(x + .007, -.755, .007, .008, SKColors.White);
        }
        // The bow comes last, over the place where head and body meet.
        c.Shape($"M0,-.47L-.16,-.55V-.39zM0,-.47L.16,-.55V-.39z", inks.Indoors(Color("#3E5C9A")));
        c.Oval(0, -.47, .035, .035, inks.Indoors(Color("#2A4478")));
    });

    static void Blocks(Stage stage, double at) => stage.Stand(at, .17, c =>
    {
        var inks = stage.Inks;
        // A block is .98 wide. The lower two leave a gap from -.02 to .05, and the third, from -.5
        // to .48, rests across it.
        Block(-1, 0, "#E0A43C", 1);
        Block(0.05, 0, "#3E6C9A", 2);
        Block(-.5, 1, "#8A5A9A", 3);

        void Block(double x, int row, string paint, int digit)
        {
            var wood = inks.Indoors(Color(paint));
            // y grows downwards, so row 0 has its top at -1 and row 1 at -2, with .02 left between
            // the rows.
            c.RoundRectangle(x, -1 - row, .98, .98, .08, wood);
            c.Frame(x + .1, -.9 - row, .78, .78, .05, Mix(wood, inks.Shine, .5), .05);
            // The offsets .49 and -.51 are the middle of the block: half of .98 from its left edge
            // and from its top.
            c.Digit(digit, x + .49, -.51 - row, .52, Inks.Paper, .16);
        }
    });
}
