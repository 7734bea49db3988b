/*
 * Paints a row of monkeys on a branch before a mural, with visitors watching by day. Scenery lays
 * down the mural, then the perch, then the monkeys from left to right, so each later one covers
 * the hand of its neighbour where they overlap. Branch is both the height of the beam and the
 * level at which the monkeys sit, and Perch and Sit must share it.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The monkeys: each looks after the next one's fur, and the last in the row has nobody behind him.</summary>
public static class Monkeys
{
    const double Branch = .31, Tall = .50;
    const int Row = 11;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        Mural(stage);
        Perch(stage);
        for (var i = 0; i < Row; i++)
        {
            // The arm depends on the place in the row: the first bends his back and up to -.92,
            // those between reach .5 forward to the next, and the last lets his drop. The last
            // sits at .075 + 10 * .0545 = .62, so a longer row needs a longer beam than the one
            // ending at .70.
            Sit(stage, .075 + i * .0545, i, i switch
            {
                0 => $"M0,-.54L-.26,-.66L-.06,-.92",
                Row - 1 => $"M.02,-.5L.16,-.3L.32,-.36",
                _ => $"M.02,-.5L.2,-.34L.5,-.5",
            });
        }
        if (inks.IsDay) Visitors(stage);
    }

    public static void Ground(Floor floor) => floor.Mirror(floor.Inks.Outdoors(Color("#A85A62")), .8);

    static void Sit(Stage stage, double at, int number, FormattableString arm)
    {
        SKColor[] furs = [Color("#6E4630"), Color("#8A5A38"), Color("#5A3C34")];
        var inks = stage.Inks;
        // Three furs in turn, so that neighbours differ; number 10 gets the second. The number
        // must not be negative, as it picks from the array.
        var fur = inks.Outdoors(furs[number % 3]);
        stage.Stand(at, Tall, c => Beasts.Monkey(c, fur, Mix(fur, inks.Ink, .5), inks.Outdoors(Color("#F6C2A4")), arm), above: Branch);
    }

    /// <summary>The far side of the grounds is concrete; somebody has painted Africa on it.</summary>
    static void Mural(Stage stage)
    {
        var inks = stage.Inks;
        stage.Fade(0, 1, 0, 1, inks.Outdoors(Color("#B83A62")), inks.Outdoors(Color("#F5A08A")));
        stage.Stand(.765, .36, c => c.Oval(0, 0, 1, 1, inks.Outdoors(Color("#FBE0A0"))), above: .42);
        foreach (var (at, tall, mirrored) in (ReadOnlySpan<(double, double, bool)>)[(.005, .98, false), (.735, .8, true), (.985, .94, true)]) Palm(stage, at, tall, mirrored);
    }

    static void Palm(Stage stage, double at, double tall, bool mirrored) => stage.Stand(at, tall, c =>
    {
        var leaf = stage.Inks.Outdoors(Color("#2A6A5E"));
        c.Shape($"M-.05,0Q.02,-.4 -.01,-.8H.03Q.07,-.4 .04,0z", stage.Inks.Outdoors(Color("#8A4A38")));
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.5, -.5), (-.46, -.82), (-.2, -1.04), (.2, -1.04), (.46, -.82), (.5, -.5)])
        {
            // Each frond leaves the crown at -.8, the top of the trunk, and comes back to it. For
            // the tip (.5, -.5) it goes out by way of (.25, -.66) and returns by way of (.275,
            // -.46), which gives the leaf its thickness.
            c.Shape($"M0,-.8Q{x * .5},{y - .16} {x},{y}Q{x * .55},{y + .04} 0,-.8z", leaf);
        }
    }, mirrored: mirrored);

    static void Perch(Stage stage)
    {
        var wood = stage.Inks.Outdoors(Color("#5A3628"));
        stage.Block(.012, .70, Branch - .04, Branch + .01, wood);
        // One unit is Branch here, so the posts' tops at -1 end inside the beam.
        foreach (var at in (double[])[.03, .36, .665]) stage.Stand(at, Branch, c => c.Shape($"M-.1,0L-.05,-1H.05L.1,0z", wood));
    }

    static void Visitors(Stage stage)
    {
        var ink = stage.Inks.Ink;
        stage.Person(.80, .48, mirrored: true);
        stage.Person(.835, .50, mirrored: true, details: c => c.Outline($"M.05,-.7L.3,-.62", ink, .05));
        stage.Person(.87, .46, mirrored: true, details: c => c.Outline($"M.05,-.7L.3,-.62", ink, .05));
        stage.Person(.90, .28, mirrored: true, details: c => c.Outline($"M.05,-.7L.24,-.9", ink, .06));
        stage.Block(.765, 1, .20, .225, ink);
        // The bars stop at .22, inside the rail that runs from .20 to .225, and stand in front of
        // the visitors drawn before them.
        for (var at = .765; at < 1; at += .0125) stage.Block(at, at + .002, 0, .22, ink);
    }
}
