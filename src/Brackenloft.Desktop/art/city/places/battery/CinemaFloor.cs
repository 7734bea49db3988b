using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Cinema and games: four films, warm popcorn, and two people who came for the chess.</summary>
public static class CinemaFloor
{
    static readonly SKColor Wall = Color("#5A68AA"), Velvet = Color("#7A3A6E");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Wall);
        stage.Block(0, 1, 0, .10, inks.Indoors(Color("#37417A")));
        Action<SKCanvas, Inks>[] films = [Voyage, Rocket, Keyhole, Duel];
        for (var i = 0; i < films.Length; i++) Poster(stage, .228 + i * .071, films[i]);
        Entrance(stage, .095);
        Popcorn(stage, .575);
        ChessPlayers(stage, .735);
        for (var i = 0; i < 3; i++) Machine(stage, .868 + i * .048, i);
        stage.Person(.285, .5);
        stage.Person(.505, .5, details: c => c.Shape($"M.07,-.6h.12l-.02,.16h-.08z", Inks.Paper));
        if (inks.IsDay) stage.Person(.835, .5);
    }

    /// <summary>Two curtains under a row of bulbs; the film has begun.</summary>
    static void Entrance(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var cloth = inks.Indoors(Velvet);
        c.Rectangle(-.5, -.97, 1, .97, inks.Indoors(Color("#26305A")));
        c.Arch(-.40, 0, .80, .74, Mix(inks.Ink, inks.Indoors(Wall), .2), head: .2);
        c.Shape($"M-.05,-.70L.05,-.70L.3,0H-.3z", Color("#CFE4F4", .16));
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M{side * .40},-.60Q{side * .2},-.76 0,-.74Q{side * .06},-.4 {side * .27},-.28L{side * .24},0H{side * .40}z", cloth);
            for (var fold = 1; fold < 4; fold++) c.Outline($"M{side * fold * .1},-.70Q{side * (.1 + fold * .06)},-.4 {side * (.26 + fold * .035)},-.28V0", Mix(cloth, inks.Ink, .35), .014);
            c.Rectangle(side * .33 - .08, -.30, .16, .04, Inks.Ochre);
        }
        c.Shape($"M-.56,-.97H.56L.5,-.78H-.5z", inks.Indoors(Color("#C9A86A")));
        c.Frame(-.15, -.945, .30, .135, .03, inks.Ink, .016);
        c.Shape($"M-.03,-.915L.045,-.878L-.03,-.84z", inks.Ink);
        for (var i = 0; i < 13; i++) c.Oval(-.48 + i * .08, -.755, .018, .018, Mix(inks.Indoors(Inks.Paper), SKColors.White, .3));
    });

    static void Poster(Stage stage, double at, Action<SKCanvas, Inks> film) => stage.Stand(at, .62, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.33, -1.03, .66, 1.03, inks.Indoors(Color("#C9A86A")));
        c.Save();
        c.ClipRect(Box(-.29, -.99, .58, .95));
        film(c, inks);
        c.Restore();
    }, above: .29);

    static void Voyage(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.3, -1, .6, 1, inks.Indoors(Color("#E8A25A")));
        c.Oval(.02, -.58, .21, .21, inks.Indoors(Color("#F8E4B8")));
        c.Shape($"M-.2,-.32H.2L.13,-.2H-.13zM-.01,-.34V-.82L.17,-.38zM-.03,-.34V-.74L-.16,-.38z", inks.Ink);
        c.Shape($"M-.3,-.22q.075,-.07 .15,0t.15,0t.15,0t.15,0V0H-.3z", inks.Indoors(Inks.Copper));
    }

    static void Rocket(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.3, -1, .6, 1, inks.Indoors(Color("#2F6F8A")));
        c.Oval(.24, -.2, .34, .34, inks.Indoors(Color("#E6DCC4")));
        c.Shape($"M-.07,-.88C.06,-.7 .05,-.5 .02,-.36H-.16C-.19,-.5 -.2,-.7 -.07,-.88z", Inks.Red);
        c.Oval(-.07, -.62, .045, .045, Inks.Paper);
        c.Shape($"M-.14,-.34H0L-.07,-.08z", Inks.Ochre);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.22, -.88), (.16, -.8), (.22, -.62), (-.23, -.3)]) c.Oval(x, y, .015, .015, Inks.Paper);
    }

    static void Keyhole(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.3, -1, .6, 1, inks.Indoors(Color("#D8CDB0")));
        c.Oval(0, -.62, .2, .2, inks.Ink);
        c.Shape($"M-.08,-.5H.08L.16,-.1H-.16z", inks.Ink);
        c.Shape($"M-.15,-.62Q0,-.76 .15,-.62Q0,-.48 -.15,-.62z", inks.Indoors(Inks.Paper));
        c.Oval(0, -.62, .05, .06, inks.Indoors(Color("#3F8A6A")));
    }

    static void Duel(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.3, -1, .6, 1, inks.Indoors(Color("#6E9A7A")));
        c.Shape($"M-.3,-1H.3L-.3,0z", inks.Indoors(Color("#E9C9A0")));
        foreach (var side in (int[])[-1, 1])
        {
            c.At(side * .16, -.08, .62, body => body.Bust(0, 0, .4, inks.Ink));
            c.Shape($"M{side * .16 - .11},-.31h.22v-.03h-.05v-.08h-.12v.08h-.05z", inks.Ink);
        }
        c.Line(-.2, -.9, .2, -.52, inks.Ink, .03);
        c.Line(.2, -.9, -.2, -.52, inks.Ink, .03);
    }

    static void Popcorn(Stage stage, double at) => stage.Stand(at, .88, c =>
    {
        var inks = stage.Inks;
        var paper = inks.Indoors(Inks.Paper);
        var random = new Random(361);
        c.Rectangle(-.34, -.86, .68, .46, Mix(inks.Lamp, inks.Shine, .35));
        c.Bust(.13, -.40, .26, inks.Ink);
        c.Shape($"M.07,-.665h.12l.01,-.06q-.07,-.05 -.14,0z", paper);
        c.Rectangle(-.17, -.86, .012, .1, inks.Ink);
        c.Shape($"M-.27,-.76h.21l-.04,.11h-.13z", inks.Indoors(Color("#A8B4BC")));
        for (var i = 0; i < 70; i++)
        {
            var x = -.31 + random.NextDouble() * .33;
            c.Oval(x, -.41 - random.NextDouble() * (.14 - Math.Abs(x + .15) * .5), .018, .018, i % 3 == 0 ? Inks.Ochre : Mix(Inks.Paper, SKColors.White, .5));
        }
        foreach (var x in (double[])[-.35, .33]) c.Rectangle(x, -.88, .025, .5, Inks.Ochre);
        for (var i = 0; i < 9; i++)
        {
            c.Rectangle(-.36 + i * .08, -.40, .08, .28, i % 2 == 0 ? Inks.Red : paper);
            c.Shape($"M{-.40 + i * .0889},-.85h.0889q-.044,.07 -.0889,0z", i % 2 == 0 ? Inks.Red : paper);
        }
        c.Shape($"M-.40,-.85Q-.3,-1.02 0,-1.03T.40,-.85z", Inks.Red);
        foreach (var x in (double[])[-.2, .2])
        {
            c.Oval(x, -.1, .1, .1, inks.Ink);
            c.Oval(x, -.1, .065, .065, Inks.Ochre);
        }
        c.Glow(0, -.6, .9, .6, inks.Lamp, .45);
    });

    static void ChessPlayers(Stage stage, double at)
    {
        var inks = stage.Inks;
        // The same game on the wall, for those who stand behind.
        stage.Board(at, .70, .40, 1, inks.Indoors(Color("#C9A86A")), inks.Indoors(Inks.Paper), c =>
        {
            for (var i = 0; i < 64; i++) if ((i / 8 + i % 8) % 2 == 1) c.Rectangle(-.5 + i % 8 * .125, -.5 + i / 8 * .125, .125, .125, inks.Indoors(Color("#5F7A9A")));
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
    static void Machine(Stage stage, double at, int number) => stage.Stand(at, .74, c =>
    {
        var inks = stage.Inks;
        SKColor[] paints = [Color("#2F8A84"), Color("#A8507A"), Color("#5A6AB0")];
        var (paint, screen) = (inks.Indoors(paints[number]), Color("#8FE4DC"));
        c.Shape($"M-.18,0V-.92Q0,-1 .18,-.92V0z", paint);
        c.Rectangle(-.18, -.88, .36, .12, Mix(paint, Inks.Paper, .65));
        for (var i = 0; i <= number; i++) c.Shape($"M{-number * .05 + i * .1},-.86l.03,.04l-.03,.04l-.03,-.04z", inks.Ink);
        c.RoundRectangle(-.14, -.73, .28, .24, .02, inks.Ink);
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
