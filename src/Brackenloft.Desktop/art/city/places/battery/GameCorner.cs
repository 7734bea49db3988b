/*
 * Draws two amusements at the place a caller gives: a chess table with players and a wall board,
 * and a game machine. ChessPlayers paints the wall board, then the players, then the table in
 * front of them, and uses Pawn for the pieces on both boards. Machine stands alone and varies with
 * its number.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Games for coins, and one for nothing.</summary>
public static class GameCorner
{
    public static void ChessPlayers(Stage stage, double at)
    {
        var inks = stage.Inks;
        // The same game on the wall, for those who stand behind.
        stage.Board(at, .70, .40, 1, inks.Indoors(Color("#C9A86A")), inks.Indoors(Inks.Paper), c =>
        {
            // A square is an eighth of the board. Row plus column odd means coloured, so the top
            // left one, i = 0, stays plain.
            for (var i = 0; i < 64; i++) if ((i / 8 + i % 8) % 2 == 1) c.Rectangle(-.5 + i % 8 * .125, -.5 + i / 8 * .125, .125, .125, inks.Indoors(Color("#5F7A9A")));
            // Columns and rows count from the top left. A piece stands at -.4375, which is -.5
            // plus half a square, with its foot .115 down a square .125 high.
            foreach (var (column, row, isDark) in (ReadOnlySpan<(int, int, bool)>)[(1, 0, true), (4, 1, true), (5, 2, true), (3, 4, false), (6, 6, false), (2, 5, false), (6, 7, false)])
                c.At(-.4375 + column * .125, -.385 + row * .125, .12, piece => Pawn(piece, isDark ? inks.Ink : Inks.Red));
        });
        stage.FaceToFace(at, .034);
        stage.Table(at, .27, 1.15, Color("#A8744A"), c =>
        {
            c.Rectangle(-.36, -1.05, .72, .05, inks.Indoors(Inks.Paper));
            foreach (var (x, isDark) in (ReadOnlySpan<(double, bool)>)[(-.27, true), (-.13, true), (.06, false), (.25, false)]) c.At(x, -1.05, .26, piece => Pawn(piece, isDark ? inks.Ink : inks.Indoors(Inks.Paper)));
        });
    }

    static void Pawn(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.28,0L-.09,-.5H.09L.28,0z", color);
        c.Oval(0, -.6, .17, .17, color);
    }

    /// <summary>A game machine. Its high score is older than its players.</summary>
    public static void Machine(Stage stage, double at, int number) => stage.Stand(at, .74, c =>
    {
        var inks = stage.Inks;
        SKColor[] paints = [Color("#2F8A84"), Color("#A8507A"), Color("#5A6AB0")];
        // number picks the paint, so it must be 0, 1 or 2; anything else throws.
        var (paint, screen) = (inks.Indoors(paints[number]), Color("#8FE4DC"));
        c.Shape($"M-.18,0V-.92Q0,-1 .18,-.92V0z", paint);
        c.Rectangle(-.18, -.88, .36, .12, Mix(paint, Inks.Paper, .65));
        // Draws number + 1 marks, centred: for number 2 they sit at -.1, 0 and .1.
        for (var i = 0; i <= number; i++) c.Shape($"M{-number * .05 + i * .1},-.86l.03,.04l-.03,.04l-.03,-.04z", inks.Ink);
        c.RoundRectangle(-.14, -.73, .28, .24, .02, inks.Ink);
        // The drop of a dash is i * (number + 2) % 4: machine 0 gives 0, 2, 0, 2, machine 1 gives
        // 0, 3, 2, 1, and machine 2 a level row.
        for (var i = 0; i < 6; i++) c.Rectangle(-.11 + i * .04, -.69 + (i * (number + 2)) % 4 * .03, .028, .022, screen);
        c.Rectangle(-.03, -.54, .06, .025, Inks.Ochre);
        c.Shape($"M-.18,-.46H.18L.22,-.36H-.22z", Mix(paint, inks.Ink, .45));
        c.Line(-.09, -.42, -.09, -.51, Inks.Paper, .018);
        c.Oval(-.09, -.52, .028, .028, Inks.Ochre);
        foreach (var x in (double[])[.02, .09]) c.Oval(x, -.41, .02, .016, Inks.Paper);
        c.Rectangle(-.05, -.24, .1, .14, Mix(paint, inks.Ink, .5));
        c.Glow(0, -.6, .42, .36, screen, .28 + .15 * inks.Dark);
    });
}
