/*
 * Draws the attic room in two steps: first the outer wall with its windows, put through a
 * perspective matrix so that it leans, then the shelves, board, lamps and tables, which stand
 * upright on the ordinary canvas. The views behind the glass are callbacks that paint a scene on
 * the stage they are given. The globe in the middle window is the same Zinger.Globe that tops the
 * house outside.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The game club under the roof of the house with the globe: green lamps, pencils, figures in chalk.</summary>
public static class GameClub
{
    // Three windows, one sun.
    const double Hidden = 9;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        // Backs the whole room, since the leaning wall narrows upward and leaves the upper corners
        // uncovered.
        stage.Block(0, 1, 0, 1, Mix(inks.Indoors(Color("#8C8466")), inks.Ink, .25));
        Leaning(stage, .42, roof =>
        {
            roof.Fade(0, 1, 0, 1, inks.Indoors(Color("#B5AC86")), inks.Indoors(Color("#D6CDA8")));
            roof.Window(.11, .31, .40, .90, Color("#6A4E38"), view => FarBelow(view, disc: .28), panes: 2);
            roof.Window(.375, .625, .34, .985, Color("#6A4E38"), GlobeFoot, panes: 2);
            // The same view and seeds as in the left window, but the disc is sent to 9, far past
            // the .28 used there, so the sun shows once.
            roof.Window(.69, .89, .40, .90, Color("#6A4E38"), view => FarBelow(view, disc: Hidden), panes: 2);
            foreach (var x in (double[])[0, .055, .345, .655, .945, 1]) roof.Block(x - .007, x + .007, 0, 1, inks.Indoors(Color("#6A4E38")));
        });
        stage.Shelf(.015, .125, .05, .62, 3, Color("#5E4636"), 91, Wares.GameBox, light: .25);
        stage.Shelf(.885, .985, .05, .62, 3, Color("#5E4636"), 92, Wares.GameBox, light: .25);
        Blackboard(stage, .815);
        stage.HangingLamps(.54, Color("#2F8A62"), .245, .45, .655);
        // These places repeat the last three arguments of HangingLamps, so a lamp and its table
        // have to be moved together.
        foreach (var at in (double[])[.245, .45, .655]) GameTable(stage, at);
    }

    /// <summary>A wall that leans away from the reader: the higher, the narrower by <paramref name="lean"/>.</summary>
    static void Leaning(Stage stage, double lean, Action<Stage> draw)
    {
        var middle = stage.Across(.5);
        stage.Canvas.Save();
        // With h = 1 - y / Ground, x is shifted by middle * lean * h and the point is then divided
        // by 1 + lean * h. On the ground nothing moves; at y = 0 the middle stays put and
        // distances from it shrink to 1 / 1.42, about .70, for a lean of .42. Members left out are
        // zero, so both scales have to be set.
        stage.Canvas.Concat(new SKMatrix
        {
            ScaleX = 1, SkewX = (float)(-middle * lean / stage.Ground), TransX = (float)(middle * lean),
            ScaleY = 1,
            Persp1 = (float)(-lean / stage.Ground), Persp2 = (float)(1 + lean),
        });
        draw(stage);
        stage.Canvas.Restore();
    }

    static void FarBelow(Stage stage, double disc)
    {
        stage.Heaven(seed: 41, disc: disc);
        stage.FarRoofs(seed: 27, tall: .9);
        stage.Mist(.3);
        stage.Row(-.1, 1, storey: .045, seed: 28);
        stage.Pigeon(.22, .16);
        stage.Pigeon(.42, .16, mirrored: true);
        stage.Pigeon(.80, .16);
    }

    static void GlobeFoot(Stage stage)
    {
        var inks = stage.Inks;
        var copper = inks.ByLight(Color("#4E9A8C"), Color("#28625F"));
        var glass = inks.ByLight(Color("#CBEADF"), Color("#A9E6D2"));
        stage.Heaven(seed: 43, disc: Hidden);
        stage.FarRoofs(seed: 29, tall: .6);
        stage.Mist(.3);
        stage.Stand(.5, 1, c =>
        {
            c.At(0, -1.05, .86, globe => Zinger.Globe(globe, glass, copper, bars: .04));
            c.Glow(0, -1, 1.5, 1.4, glass, .2 + .5 * inks.Dark);
            c.Shape($"M-.62,0l.14,-.12h.96l.14,.12z", copper);
            c.Shape($"M-.34,-.12l.08,-.14h.52l.08,.14z", Mix(copper, inks.Ink, .25));
        });
        stage.Pigeon(.14, .16);
        stage.Pigeon(.88, .16, mirrored: true);
    }

    // Nothing on the table but paper: the game is played with pencils.
    static void GameTable(Stage stage, double at)
    {
        stage.FaceToFace(at, apart: .058);
        stage.Table(at, .29, 1.56, Color("#D9A868"), c =>
        {
            foreach (var x in (double[])[-.5, .18]) c.Shape($"M{x},-1l.06,-.05h.3l-.04,.05z", Inks.Paper);
            c.Rectangle(-.06, -1.16, .14, .16, Inks.Copper);
            c.Line(-.03, -1.14, -.08, -1.34, Inks.Ochre, .035);
            c.Line(.03, -1.14, .04, -1.38, Inks.Paper, .035);
            c.Line(.06, -1.14, .14, -1.3, Inks.Ochre, .035);
        });
    }

    // Whoever guesses four figures at a time fills a board quickly.
    static void Blackboard(Stage stage, double at) => stage.Stand(at, .62, c =>
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#A9784A"));
        // The seed is set anew at every drawing, so the board shows the same figures each time.
        var random = new Random(94);
        foreach (var x in (double[])[-.34, .34]) c.Line(x * .7, -1, x * 1.2, 0, wood, .045);
        c.Rectangle(-.46, -1.02, .92, .78, wood);
        c.Rectangle(-.42, -.98, .84, .70, inks.Indoors(Color("#24423C")));
        c.Rectangle(-.46, -.25, .92, .04, wood);
        // Four figures to a row: i % 4 is the column and i / 4, a whole number, the row, so i = 7
        // lands at .12, -.765.
        for (var i = 0; i < 20; i++) c.Digit(random.Next(10), -.3 + i % 4 * .14, -.9 + i / 4 * .135, .1, Inks.Paper, .17);
        for (var i = 0; i < 5; i++)
        {
            // The strokes number 1, 3, 1, 3, 1, since i * 2 % 4 is 0 or 2 and the end is included.
            for (var stroke = 0; stroke <= i * 2 % 4; stroke++) c.Line(.24 + stroke * .035, -.93 + i * .135, .24 + stroke * .035, -.87 + i * .135, Inks.Paper, .012);
        }
    });
}
