/*
 * Paints the lounge: wine rack and carved screen against the wall, then a lamp, the armchairs and
 * the small tables with decanters in front. Most pieces get their own upright space from
 * stage.Stand, with y at 0 on the floor. The wine rack is the exception: it works directly on the
 * stage's canvas and turns shares of width and height into canvas measures with Across and Up.
 * Nothing here depends on a level, so the room has a single state.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The lounge: a wall of wine, chairs one doesn't get out of, and a screen of carved branches with somebody behind it.</summary>
public static class HollowLounge
{
    public static void Scenery(Stage stage)
    {
        stage.ClubWall(boards: .18, paper: Color("#2A5A5A"));
        Wine(stage, .02, .455);
        Screen(stage, .80);
        stage.LowLamps(.66, .555);
        Chair(stage, .125, HollowStyle.Green);
        Chair(stage, .335, Color("#A8683E"));
        // Halfway between the chairs at .125 and .335. The second decanter stands between .505 and
        // .61 in the same way, with the lamp over it.
        Decanter(stage, .23);
        Chair(stage, .505, HollowStyle.Wine);
        Decanter(stage, .557);
        Chair(stage, .61, HollowStyle.Green);
    }

    /// <summary>Diamonds of oak, five bottles in each. One of them has been turned round.</summary>
    static void Wine(Stage stage, double from, double to)
    {
        const double Low = .2, High = .95;
        var inks = stage.Inks;
        var oak = inks.Indoors(HollowStyle.Oak);
        stage.Block(from, to, Low, High, Mix(oak, inks.Ink, .6));
        var columns = 9;
        // A diamond is one cell wide and half the rack high. Nine cells fill the width.
        var (cell, tall) = (stage.Across(to - from) / columns, stage.Ground * (High - Low) / 2);
        var size = stage.Ground * .052;
        SKColor[] caps = [HollowStyle.Wine, HollowStyle.Wine, Color("#2F6A50"), Color("#B98A3A"), HollowStyle.Wine];
        stage.Canvas.Save();
        // Needed because the outer diamonds are centred on the rack's very edges: row 0 on the top
        // one and row 4 on the bottom one, so half of each lies outside.
        stage.Canvas.ClipRect(Box(stage.Across(from), stage.Up(High), stage.Across(to - from), stage.Ground * (High - Low)));
        for (var row = 0; row <= 4; row++)
        {
            for (var i = 0; i <= columns; i++)
            {
                // Rows are half a diamond apart, and odd ones move half a cell sideways to sit in
                // the gaps between the even ones.
                var (x, y) = (stage.Across(from) + (i + row % 2 * .5) * cell, stage.Up(High) + row * tall / 2);
                // Four bottle ends to a diamond, placed around its centre in bottle radii: one
                // low, two at the sides, one above. n feeds the choice of colour.
                foreach (var (dx, dy, n) in (ReadOnlySpan<(double, double, int)>)[(0, 1.9, 0), (-1.08, .55, 1), (1.08, .55, 2), (0, -.75, 3)])
                {
                    // A fixed sum instead of chance, so the rack looks the same at each drawing.
                    // Row 0, column 1, bottle 2 gives (3 + 0 + 2) % 5 = 0, the first cap.
                    var cap = inks.Indoors(caps[(i * 3 + row * 5 + n) % caps.Length]);
                    stage.Canvas.Oval(x + dx * size, y + dy * size, size * .98, size * .98, Mix(cap, inks.Ink, .5));
                    stage.Canvas.Oval(x + dx * size, y + dy * size, size * .62, size * .62, Mix(cap, inks.Shine, .1));
                }
            }
        }
        // Starts left of the first column and stops right of the last, because each bar leans a
        // full cell to either side and those outside still cross a corner of the rack.
        for (var i = -2; i <= columns + 1; i++)
        {
            foreach (var side in (int[])[-1, 1])
            {
                var x = stage.Across(from) + (i + .5) * cell;
                // The bars cross between the bottle groups: one cell sideways for each half of the
                // height is the slope that fits the diamonds above. Change cell or tall and this
                // must agree.
                stage.Canvas.Line(x - side * cell, stage.Up(High), x + side * cell, stage.Up(Low), oak, stage.Ground * .026);
            }
        }
        stage.Canvas.Restore();
        // After the Restore, so the clip doesn't trim the frame, and over the ends of the bars.
        stage.Canvas.Frame(stage.Across(from), stage.Up(High), stage.Across(to - from), stage.Ground * (High - Low), 2, Mix(oak, inks.Shine, .1), stage.Ground * .04);
    }

    /// <summary>Four leaves of one tree. The light behind it is for the guest who is not here.</summary>
    static void Screen(Stage stage, double at) => stage.Stand(at, .93, c =>
    {
        // Width of one leaf of the screen; four of them span -.88 to .88.
        const double Leaf = .44;
        var inks = stage.Inks;
        var (oak, silk) = (inks.Indoors(HollowStyle.Pale), Mix(inks.Lamp, inks.Indoors(HollowStyle.Oak), .30));
        c.Rectangle(-2 * Leaf, -.98, 4 * Leaf, .9, silk);
        c.Glow(.3, -.6, 1, .7, inks.Shine, .45);
        // The shadow of the sitter lies on the silk, under the carving, so the branches pass in
        // front of it.
        c.Bust(.36, -.2, .46, inks.Ink.Alpha(.5));
        c.Rectangle(.14, -.24, .44, .1, inks.Ink.Alpha(.5));
        c.Save();
        // The branches are drawn out to .95 and up to -1.1, past the screen's edges, and are cut
        // to size here.
        c.ClipRect(Box(-2 * Leaf, -1, 4 * Leaf, .94));
        var carved = Mix(inks.Indoors(HollowStyle.Oak), inks.Ink, .35);
        c.Outline($"M-.12,0C-.06,-.3 -.16,-.5 -.1,-1.1", carved, .09);
        c.Outline($"M-.11,-.26C-.3,-.4 -.5,-.3 -.95,-.5M-.11,-.5C-.3,-.7 -.6,-.64 -.9,-.86M-.09,-.36C.2,-.44 .4,-.3 .95,-.42M-.1,-.6C.2,-.84 .5,-.7 .95,-.88", carved, .045);
        c.Outline($"M-.4,-.36L-.56,-.2M-.62,-.38L-.7,-.56M-.4,-.67L-.44,-.86M.3,-.37L.46,-.2M.5,-.36L.62,-.54M.26,-.76L.3,-.94M.62,-.77L.74,-.62M-.66,-.7L-.78,-.6", carved, .028);
        foreach (var (x, y, turn) in (ReadOnlySpan<(double, double, float)>)[(-.56, -.2, 200), (-.7, -.56, -20), (-.44, -.86, 0), (.46, -.2, 160), (.62, -.54, 20), (.3, -.92, 10), (.74, -.62, 150), (-.78, -.6, 220), (-.84, -.44, 190), (.82, -.4, 170)])
        {
            c.At(x, y, 1, leaf => HollowStyle.OakLeaf(leaf, carved), turn);
        }
        c.Restore();
        c.At(-.5, -.675, .2, owl => HollowStyle.CarvedOwl(owl, inks, oak));
        // Five posts for four leaves, hence <= here and < in the next loop. They cover the seams
        // and the cut ends of the branches.
        for (var i = -2; i <= 2; i++) c.Rectangle(i * Leaf - .018, -1.02, .036, 1.02, oak);
        for (var i = -2; i < 2; i++)
        {
            c.Shape($"M{i * Leaf},-.97Q{(i + .5) * Leaf},-1.07 {(i + 1) * Leaf},-.97V-.93Q{(i + .5) * Leaf},-1.03 {i * Leaf},-.93z", oak);
            c.Rectangle(i * Leaf, -.1, Leaf, .045, oak);
        }
    });

    /// <summary>High ears to sleep against, buttons of brass.</summary>
    static void Chair(Stage stage, double at, SKColor leather) => stage.Stand(at, .52, c =>
    {
        var inks = stage.Inks;
        // Overwrites the captured parameter with its indoor shade. Run twice for one chair, this
        // would tone the leather twice.
        leather = inks.Indoors(leather);
        foreach (var x in (double[])[-.42, .34]) c.Rectangle(x, -.1, .08, .1, inks.Ink);
        c.Shape($"M-.40,-.1V-.86C-.4,-1.04 -.2,-1.04 0,-1.04S.4,-1.04 .4,-.86V-.1z", leather);
        // Whole-number division makes two rows of three: i = 4 gives column 1 and row 1, a button
        // at 0,-.68.
        for (var i = 0; i < 6; i++) c.Oval(-.2 + i % 3 * .2, -.86 + i / 3 * .18, .02, .02, inks.Indoors(HollowStyle.Brass));
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M{side * .30},-.96C{side * .52},-1.0 {side * .54},-.76 {side * .46},-.54L{side * .34},-.5z", Mix(leather, inks.Ink, .28));
            c.RoundRectangle(side * .44 - .12, -.56, .24, .48, .1, Mix(leather, inks.Ink, .2));
        }
        // The cushion goes last, over the back and the inner edges of the arms.
        c.RoundRectangle(-.33, -.42, .66, .15, .06, Mix(leather, inks.Shine, .2));
    });

    /// <summary>
    /// Table and decanter are one piece. The top lies at -.82 and the glass starts at -.86, so
    /// raising the table means moving the decanter's path and stopper as well.
    /// </summary>
    static void Decanter(Stage stage, double at) => stage.Stand(at, .26, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.04, -.8, .08, .8, inks.Indoors(HollowStyle.Brass));
        c.Oval(0, -.02, .26, .05, inks.Indoors(HollowStyle.Brass));
        c.Oval(0, -.82, .46, .08, inks.Indoors(HollowStyle.Pale));
        c.Shape($"M-.2,-.86Q-.22,-1.1 -.07,-1.18V-1.36H.07V-1.18Q.22,-1.1 .2,-.86z", inks.Indoors(HollowStyle.Wine));
        c.Oval(0, -1.42, .06, .06, inks.Shine);
    });
}
