using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The counter on the lobby's side of the Dolphin. It stays where it is while the café becomes a bar and the bar a cocktail bar.</summary>
public static class LobbyCounter
{
    public const double Top = .29;

    const double End = .185;

    /// <summary>The lobby at the left, then the counter.</summary>
    /// <param name="rank">1 for the café, 2 for the bar, 3 for the cocktail bar: each adds brass and light.</param>
    /// <param name="behind">Draws what stands along the wall, from .21 to the right edge.</param>
    /// <param name="upon">Draws what stands on the counter, at <see cref="Top"/>.</param>
    public static void DrawCounter(this Stage stage, int rank, SKColor wall, Action behind, Action upon)
    {
        stage.BackWall(wall);
        behind();
        Lobby(stage);
        Front(stage, rank);
        upon();
        foreach (var at in (double[])[.255, .41, .565, .72]) Stool(stage, at, rank);
    }

    static void Lobby(Stage stage)
    {
        var inks = stage.Inks;
        stage.Fade(0, End + .004, 0, 1, inks.Indoors(Color("#7F9E88")), inks.Indoors(Color("#B4CCB4")));
        stage.Block(0, End + .004, 0, .06, inks.Indoors(Color("#2C5A4A")));
        stage.WideWindow(.02, .135, .16, .90, DolphinStyle.Brass, view => view.River(disc: .72, .36), panes: 2);
        stage.Armchair(.062, DolphinStyle.Bottle, .29);
        stage.Column(.183, .13, Color("#3F7A62"), foot: Color("#2A4A40"));
    }

    /// <summary>Fluted like a column that has been unrolled.</summary>
    static void Front(Stage stage, int rank)
    {
        var inks = stage.Inks;
        var (front, brass) = (inks.Indoors(Color("#2F6C58")), inks.Indoors(DolphinStyle.Brass));
        stage.Fade(End + .004, 1, 0, Top, front, Mix(front, inks.Ink, .45));
        for (var x = End + .010; x < 1; x += .0125)
        {
            stage.Block(x, x + .0035, .07, Top - .05, Mix(front, inks.Ink, .45));
            stage.Block(x + .0035, x + .0055, .07, Top - .05, Mix(front, inks.Shine, .2));
        }
        if (rank > 1) stage.Block(End + .004, 1, .125, .14, brass);
        if (rank > 2)
        {
            stage.Waves(End + .008, 1, .165, .055, brass);
            stage.Fade(End + .004, 1, .10, Top - .03, inks.Lamp.Alpha(.45), inks.Lamp.Alpha(0));
        }
        stage.Block(End + .008, 1, 0, .045, inks.Ink);
        stage.Block(End, 1, Top - .04, Top, inks.Indoors(rank switch { 1 => Color("#C9955C"), 2 => Color("#8A4E30"), _ => Color("#EFE8DC") }));
        stage.Block(End, 1, Top - .008, Top, Mix(DolphinStyle.Brass, inks.Shine, .5));
    }

    static void Stool(Stage stage, double at, int rank) => stage.Stand(at, .20, c =>
    {
        var inks = stage.Inks;
        var metal = rank == 1 ? inks.Ink : inks.Indoors(DolphinStyle.Brass);
        c.Rectangle(-.05, -1, .1, 1, metal);
        c.Rectangle(-.34, -.06, .68, .06, metal);
        c.Rectangle(-.22, -.42, .44, .05, metal);
        c.RoundRectangle(-.48, -1.12, .96, .18, .08, inks.Indoors(rank == 1 ? Color("#C9955C") : DolphinStyle.River));
    });
}
