/*
 * Draws the zoo wall as an extension of Stage and stretches one painted elephant to fill it from
 * end to end.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The wall of the zoo. Its painter was paid by the metre.</summary>
public static class ElephantWall
{
    public static void ZooWall(this Stage stage, double from, double to)
    {
        const double High = .50, Tall = .40, Tail = .25, Trunk = 1.05;
        var inks = stage.Inks;
        var (wall, hide, ear) = (inks.Outdoors(Color("#2F8F8C")), inks.Outdoors(Color("#F2B5A0")), inks.Outdoors(Color("#BE7A7F")));
        stage.Block(from, to, 0, High, wall);
        stage.Block(from, to, 0, .04, Mix(wall, inks.Ink, .35));
        stage.Block(from, to + .004, High - .01, High + .03, inks.Outdoors(Inks.Paper));
        // The wall's length in elephant heights. At 4, the tail takes .25, the trunk 1.05 and the
        // body the remaining 2.7; the wall must exceed 1.3 for any body to remain.
        var length = stage.Across(to - from) / (stage.Ground * Tall);
        stage.Stand(from, Tall, c =>
        {
            c.Translate((float)Tail, 0);
            Beasts.Elephant(c, length - Tail - Trunk, hide, ear);
        }, above: .045);
    }
}
