/*
 * Draws a cinema foyer with posters, a curtained entrance, a popcorn stand and a games corner.
 * Scenery sets out the room from left to right and puts the visitors in last. Entrance, Poster and
 * Popcorn are drawn here in units of their own height, while the films on the posters and the
 * games come from FilmPosters and GameCorner.
 */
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
        // The row grows with the list. A fourth poster stands at .441, but a sixth would come to
        // .583 and run into the popcorn stand at .575.
        for (var i = 0; i < FilmPosters.All.Count; i++) Poster(stage, .228 + i * .071, FilmPosters.All[i]);
        Entrance(stage, .095);
        Popcorn(stage, .575);
        GameCorner.ChessPlayers(stage, .735);
        for (var i = 0; i < 3; i++) GameCorner.Machine(stage, .868 + i * .048, i);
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
        // The beam of light lies under the curtains, which cut off its edges, so it has to be
        // painted before them.
        c.Shape($"M-.05,-.70L.05,-.70L.3,0H-.3z", Color("#CFE4F4", .16));
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M{side * .40},-.60Q{side * .2},-.76 0,-.74Q{side * .06},-.4 {side * .27},-.28L{side * .24},0H{side * .40}z", cloth);
            // The folds gather toward the tie: they start .1 apart at the top and end only .035
            // apart, at .295, .33 and .365. The ochre band from .25 to .41 then covers the
            // gathering.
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
        // Leaves a frame of .04 on all four sides. Restore lifts the clip again, or whatever is
        // drawn next would be cut to the poster too.
        c.ClipRect(Box(-.29, -.99, .58, .95));
        film(c, inks);
        c.Restore();
    }, above: .29);

    static void Popcorn(Stage stage, double at) => stage.Stand(at, .88, c =>
    {
        var inks = stage.Inks;
        var paper = inks.Indoors(Inks.Paper);
        // A fixed seed keeps every kernel in its place from one drawing to the next.
        var random = new Random(361);
        c.Rectangle(-.34, -.86, .68, .46, Mix(inks.Lamp, inks.Shine, .35));
        c.Bust(.13, -.40, .26, inks.Ink);
        c.Shape($"M.07,-.665h.12l.01,-.06q-.07,-.05 -.14,0z", paper);
        c.Rectangle(-.17, -.86, .012, .1, inks.Ink);
        c.Shape($"M-.27,-.76h.21l-.04,.11h-.13z", inks.Indoors(Color("#A8B4BC")));
        for (var i = 0; i < 70; i++)
        {
            var x = -.31 + random.NextDouble() * .33;
            // The heap is highest at x = -.15, up to .14, and falls to .06 at the left end and
            // about .055 at the right, so the height never turns negative.
            c.Oval(x, -.41 - random.NextDouble() * (.14 - Math.Abs(x + .15) * .5), .018, .018, i % 3 == 0 ? Inks.Ochre : Mix(Inks.Paper, SKColors.White, .5));
        }
        foreach (var x in (double[])[-.35, .33]) c.Rectangle(x, -.88, .025, .5, Inks.Ochre);
        // Nine stripes of .08 fill the .72 of the counter, and nine scallops of .0889 the .80 of
        // the awning. The counter also hides the foot of the heap.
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
}
