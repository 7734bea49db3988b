/*
 * Paints two sorts of dining table on a stage. Both methods first call Seats and then stand the
 * table at the same place and height, so that the cloth covers the inner parts of the chairs.
 * Inside a Stand callback the floor is y = 0, up is negative and the table top lies at -1.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Tables for three, as the Dolphin sets them in good years and bad. One unit is the height of the table.</summary>
public static class DiningTables
{
    /// <summary>A short cloth in blue checks, whatever is left over on it, and legs that show.</summary>
    public static void Checked(this Stage stage, double at, double tall, Action<SKCanvas>? things)
    {
        var inks = stage.Inks;
        var (linen, blue) = (inks.Indoors(Inks.Paper), inks.Indoors(Color("#3E7C9C")));
        Seats(stage, at, tall, Color("#A9713E"));
        stage.Stand(at, tall, c =>
        {
            foreach (var x in (double[])[-.48, .41]) c.Rectangle(x, -.7, .07, .7, inks.Ink);
            c.Save();
            // The cloth serves as a clip, so the stripes may overrun its zigzag hem. Restore has
            // to follow before the edge and the things are drawn, or they would be cut off along
            // the cloth.
            using (var cloth = Path($"M-.66,-1H.66L.72,-.46L.36,-.56L0,-.44L-.36,-.56L-.72,-.46z")) c.ClipPath(cloth, antialias: true);
            c.Rectangle(-.8, -1, 1.6, .6, linen);
            const double Check = .11;
            // Stripes .11 wide start every .22, leaving equal gaps. Where they cross those of the
            // next loop, two half-transparent blues lie over each other and give the darker
            // squares.
            for (var x = -.77; x < .8; x += Check * 2) c.Rectangle(x, -1, Check, .6, blue.Alpha(.55));
            for (var y = -.89; y < -.4; y += Check * 2) c.Rectangle(-.8, y, 1.6, Check, blue.Alpha(.55));
            c.Restore();
            c.Rectangle(-.68, -1.03, 1.36, .05, Mix(linen, inks.Shine, .4));
            things?.Invoke(c);
        });
    }

    /// <summary>White linen down to the floor, folded napkins, glasses, and a lamp where one is wanted.</summary>
    public static void White(this Stage stage, double at, double tall, SKColor plush, bool lamp)
    {
        var inks = stage.Inks;
        var linen = inks.Indoors(Color("#F8F1E2"));
        Seats(stage, at, tall, plush);
        stage.Stand(at, tall, c =>
        {
            c.Shape($"M-.62,-1H.62L.70,0H-.70z", linen);
            c.Shape($"M.18,-1H.62L.70,0H.30z", Mix(linen, inks.Ink, .13));
            // Folds spread by 1.12 toward the floor, much as the cloth does from .62 to .70: the
            // one at .44 ends near .49.
            foreach (var x in (double[])[-.42, -.12, .44]) c.Line(x, -.86, x * 1.12, 0, Mix(linen, inks.Ink, .24), .02);
            c.Rectangle(-.64, -1.03, 1.28, .05, Mix(linen, inks.Shine, .5));
            foreach (var side in (int[])[-1, 1])
            {
                c.Shape($"M{side * .44 - .12},-1.02l.12,-.28l.12,.28z", linen);
                c.Shape($"M{side * .22 - .06},-1.32h.12q0,.14 -.06,.15q-.06,-.01 -.06,-.15z", inks.Shine.Alpha(.8));
                c.Rectangle(side * .22 - .01, -1.18, .02, .16, inks.Shine.Alpha(.8));
            }
            // Leaves only the drawing callback. Whatever both versions of the table need must come
            // before it.
            if (!lamp) return;
            c.Rectangle(-.025, -1.34, .05, .32, Inks.Ochre);
            c.Shape($"M-.17,-1.3L-.09,-1.56H.09L.17,-1.3z", Mix(inks.Lamp, inks.Shine, .5));
            c.Glow(0, -1.4, 1.3, 1, inks.Lamp, .25 + .4 * inks.Dark);
        });
    }

    /// <summary>One chair at each side and one behind.</summary>
    static void Seats(Stage stage, double at, double tall, SKColor plush) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var (wood, seat) = (Mix(inks.Ink, inks.Indoors(plush), .25), inks.Indoors(plush));
        c.Arch(-.24, -.5, .48, .98, wood);
        c.Arch(-.18, -.5, .36, .92, Mix(seat, inks.Ink, .2));
        foreach (var side in (int[])[-1, 1])
        {
            // Side is -1 or 1 and mirrors the chair. The outer leg runs from 1.06 to 1.10 and the
            // inner from .72 to .68, so they splay.
            c.Line(side * 1.06, -.56, side * 1.10, 0, wood, .06);
            c.Line(side * .72, -.56, side * .68, 0, wood, .06);
            c.Outline($"M{side * 1.05},-.56L{side * 1.16},-1.42", seat, .10);
            c.Outline($"M{side * 1.04},-.58H{side * .68}", seat, .10);
        }
    });
}
