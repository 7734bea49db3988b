/*
 * Paints a close view of a hotel's reception desk. Scenery lays down the wall, the pigeonholes and
 * the recess, then the counter, and after that the things on it, so that these stand in front. Top
 * is the height they share: lamps, register and bell rest at it, and the umbrella hangs from just
 * below it. Keys and post are spread over the pigeonholes by remainders of the cell's number, so
 * the same cells are filled at every drawing.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The reception desk, as near as one gets to it: keys, letters, an open register, and the bell.</summary>
public static class ReceptionDesk
{
    /// <summary>
    /// Height of the desk's surface as a share of the stage's ground height. The counter, the
    /// recess and the objects on the desk are placed from it.
    /// </summary>
    const double Top = .30;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#7A4630"));
        Pigeonholes(stage, .02, .70, .36, .95);
        Recess(stage, .735, .985);
        stage.Counter(0, 1, Top - .035, Color("#2C6452"), DolphinStyle.Brass);
        stage.Waves(0, 1, .10, .07, inks.Indoors(DolphinStyle.Brass));
        stage.DeskLamp(.10, Top, .40, DolphinStyle.Ivory);
        stage.DeskLamp(.685, Top, .40, DolphinStyle.Ivory);
        Register(stage, .40);
        Umbrella(stage, .775);
        Bell(stage, .872);
    }

    /// <summary>A key for whoever is out, a letter for whoever has left.</summary>
    static void Pigeonholes(Stage stage, double from, double to, double low, double high)
    {
        const int Columns = 14, Rows = 3;
        var inks = stage.Inks;
        var (wood, brass) = (inks.Indoors(Color("#A5683C")), inks.Indoors(DolphinStyle.Brass));
        var (step, board) = ((to - from) / Columns, (high - low) / Rows);
        // Turns .018 of the height into a share of the width, so the upright posts come out as
        // thick as the shelves between the rows.
        var post = stage.Ground * .018 / stage.Width;
        stage.Block(from - post * 2, to + post * 2, low - .06, high + .035, wood);
        for (var i = 0; i < Columns * Rows; i++)
        {
            // Cells are numbered from the left and from the bottom row up. Number 16 is column 2
            // of the second row.
            var (x, y) = (from + i % Columns * step, low + i / Columns * board);
            stage.Fade(x + post, x + step - post, y + .018, y + board - .018, Mix(inks.Ink, wood, .15), Mix(Mix(inks.Ink, wood, .5), inks.Lamp, .12));
            // Two remainders out of seven leave the hook empty; cell 0 gives 0 and has no key,
            // cell 1 gives 5 and has one. The row term is needed because 14 columns are a multiple
            // of 7, and without it the three rows would show the same pattern.
            stage.Stand(x + step * .36, board * .66, c => { if ((i * 5 + i / Columns * 3) % 7 > 1) RoomKeys.Key(c, inks); }, above: y + board * .88);
            stage.Stand(x + step * .72, board, c =>
            {
                // The three tests are independent, so a cell may hold more than one thing. Cell 27
                // gives 81 % 8 = 1 and 81 % 11 = 4 and gets both letters.
                if (i * 3 % 8 == 1) c.Shape($"M-.2,-.04L-.12,-.52L.12,-.48L.06,-.04z", Inks.Paper);
                if (i * 3 % 11 == 4) c.Shape($"M-.16,-.04L-.04,-.66L.12,-.62L.04,-.04z", inks.Indoors(Color("#8FC0C0")));
                if (i * 5 % 13 == 6) for (var roll = 0; roll < 2; roll++) c.Oval(roll * .15 - .09, -.12, .075, .085, inks.Indoors(Color("#E2D3B0")));
            }, above: y);
            stage.Block(x + step * .36, x + step * .64, y + .002, y + .014, brass);
        }
    }

    /// <summary>Behind the bell the wall stands back, or nobody would find it.</summary>
    static void Recess(Stage stage, double from, double to)
    {
        var (inks, canvas) = (stage.Inks, stage.Canvas);
        var (x, width, foot) = (stage.Across(from), stage.Across(to - from), stage.Up(Top));
        var edge = stage.Ground * .025;
        // The brass arch is larger by one edge at the sides and the top, and the inner arch
        // painted over it leaves only a rim. Both stand on the desk's height.
        canvas.Arch(x - edge, foot, width + edge * 2, stage.Ground * .68, inks.Indoors(DolphinStyle.Brass), head: stage.Ground * .36);
        canvas.Arch(x, foot, width, stage.Ground * .655, inks.Indoors(Color("#1F5A66")), head: stage.Ground * .34);
        stage.Stand((from + to) / 2, .62, c => DolphinStyle.Shell(c, inks.Indoors(Color("#2F7480")), inks.Indoors(Color("#1F5A66"))), above: Top);
        stage.Glow((from + to) / 2, .62, .75, inks.Lamp, .5);
    }

    static void Register(Stage stage, double at) => stage.Stand(at, .17, c =>
    {
        var inks = stage.Inks;
        c.Shape($"M-1.7,0L-1.4,-.62H1.4L1.7,0z", inks.Indoors(DolphinStyle.River));
        c.Shape($"M0,-.06Q-.8,-.22 -1.52,-.06L-1.28,-.66Q-.6,-.8 0,-.62Q.6,-.8 1.28,-.66L1.52,-.06Q.8,-.22 0,-.06z", Inks.Paper);
        c.Line(0, -.62, 0, -.06, inks.Ink.Alpha(.5), .04);
        for (var line = 0; line < 4; line++)
        {
            // Lines lower on the page are nearer and therefore longer: half grows from 1.22 to
            // 1.40, in step with the slanting sides of the book.
            var (y, half) = (-.58 + line * .12, 1.22 + line * .06);
            c.Line(-half, y, -.2, y + .03, inks.Ink.Alpha(.55), .03);
            // The right-hand page is written on only in its first two lines.
            if (line < 2) c.Line(.2, y + .03, half, y, inks.Ink.Alpha(.55), .03);
        }
        c.Line(.55, -.16, 1.3, -.98, inks.Indoors(DolphinStyle.Brass), .07);
    }, above: Top);

    /// <summary>Left on the edge of the desk by somebody who came in the rain and went in the sun.</summary>
    static void Umbrella(Stage stage, double at) => stage.Stand(at, .34, c =>
    {
        // Here y is mostly positive, which is downward, so the umbrella hangs in front of the
        // counter with only its hook above the anchor.
        c.Outline($"M0,.1V-.1A.1,.1 0 0 1 .2,-.1V-.04", stage.Inks.Indoors(Color("#C98A4A")), .05);
        c.Shape($"M-.03,.08H.03L.1,.2L.02,.86H-.02L-.1,.2z", Inks.Red);
        c.Line(.02, .14, .01, .8, Mix(Inks.Red, stage.Inks.Ink, .4), .025);
        c.Rectangle(-.01, .84, .02, .09, stage.Inks.Ink);
    }, above: Top - .01);

    static void Bell(Stage stage, double at) => stage.Stand(at, .42, c =>
    {
        var inks = stage.Inks;
        // These three are used without Indoors, unlike the wooden base, so the metal keeps its
        // full colours whatever the room's light does to the rest.
        var (brass, shade, light) = (Color("#E8AC48"), Color("#A86A2C"), Color("#FFE9AE"));
        c.Shape($"M-.74,0L-.66,-.13H.66L.74,0z", inks.Indoors(DolphinStyle.Mahogany));
        c.Rectangle(-.60, -.20, 1.2, .08, shade);
        c.Shape($"M-.56,-.20C-.56,-.62 -.3,-.84 0,-.84C.3,-.84 .56,-.62 .56,-.20z", brass);
        // Shadow on the right and highlight on the left lie over the dome, and the rim comes after
        // them to cover their lower ends.
        c.Shape($"M.12,-.83C.38,-.78 .56,-.56 .56,-.20H.30C.36,-.5 .28,-.7 .12,-.83z", shade);
        c.Shape($"M-.42,-.28C-.42,-.52 -.3,-.68 -.14,-.75C-.26,-.62 -.32,-.46 -.31,-.28z", light);
        c.Rectangle(-.62, -.25, 1.24, .06, Mix(brass, light, .4));
        c.Rectangle(-.045, -.95, .09, .13, shade);
        c.Oval(0, -.97, .12, .065, light);
        c.Glow(-.2, -.55, .9, .8, inks.Lamp, .25);
    }, above: Top);
}
