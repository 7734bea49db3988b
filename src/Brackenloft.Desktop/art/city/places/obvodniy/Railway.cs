/*
 * Draws a trussed railway bridge between two points of the stage, and at night a goods train on
 * it. RailwayBridge turns the span into units of the stage's ground height, paints the train first
 * and then the iron over it, so the train runs behind the truss. GoodsTrain knows nothing of the
 * bridge: it draws leftwards from its lamp, and the caller places, scales and clips it.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The line that crosses the canal.</summary>
public static class Railway
{
    /// <summary>The bridge stands empty all day; the goods trains have it at night.</summary>
    public static void RailwayBridge(this Stage stage, double from, double to)
    {
        const double Deck = .42, Rise = .40;
        const int Fields = 10;
        var inks = stage.Inks;
        var iron = Mix(inks.Ink, inks.Back, inks.ByLight(.18, .12));
        // Stand is given size 1 from the left end, so widths inside must be counted in ground
        // heights as well.
        var length = stage.Across(to - from) / stage.Ground;
        stage.Stand(from, 1, c =>
        {
            if (!inks.IsDay)
            {
                c.Save();
                // The train reaches back almost 12 of its units, about 2 after scaling by .17. The
                // clip cuts off what a shorter span cannot hold.
                c.ClipRect(Box(0, -1, length, 1));
                c.At(length * .86, -Deck - .02, .17, train => GoodsTrain(train, inks));
                c.Restore();
            }
            c.Rectangle(-.1, -Deck - .02, length + .2, .055, iron);
            for (var i = 0; i < Fields; i++)
            {
                var (x, next) = (length * i / Fields, length * (i + 1) / Fields);
                c.Line(x, -Top(i), next, -Top(i + 1), iron, .03);
                c.Line(x, -Top(i), x, -Deck, iron, .012);
                // The diagonals change direction at the middle, so the right half mirrors the
                // left.
                if (i < Fields / 2) c.Line(next, -Top(i + 1), x, -Deck, iron, .008);
                else c.Line(x, -Top(i), next, -Deck, iron, .008);
                c.Line(x, -Deck + .035, (x + next) / 2, -Deck + .07, iron, .008);
                c.Line(next, -Deck + .035, (x + next) / 2, -Deck + .07, iron, .008);
            }
            c.Rectangle(0, -Deck + .068, length, .01, iron);
            // The loop above draws an upright at the left of each field and none at the far end.
            // The towers stand over both ends and close the truss.
            foreach (var x in (double[])[0, length])
            {
                c.Rectangle(x - .06, -Deck - .17, .12, Deck + .17, Mix(iron, inks.Back, .25));
                c.Rectangle(x - .075, -Deck - .19, .15, .03, iron);
            }
        });

        // A parabola over the fields: .47 at 0 and 10, and .42 + .05 + .40 = .87 at field 5.
        static double Top(int field) => Deck + .05 + Rise * 4 * field * (Fields - field) / (Fields * Fields);
    }

    /// <summary>An engine, its lamp at the origin, and as many wagons behind it as the bridge can hold.</summary>
    static void GoodsTrain(SKCanvas c, Inks inks)
    {
        const double Wagon = 1.95;
        SKColor[] paints = [Color("#6A5A4A"), Color("#3E6470"), Color("#7A6A48"), Color("#58506E")];
        c.Shape($"M-2,-.14V-.82h.5v-.1h1.1v.1l.34,.3V-.14z", Color("#24504E"));
        c.Rectangle(-.76, -.76, .3, .22, inks.Lamp);
        c.Rectangle(-1.9, -.44, 1.86, .07, inks.Shine);
        c.Oval(-.04, -.34, .07, .07, inks.Shine);
        c.Glow(.1, -.34, 2.2, 1.1, inks.Lamp, .7);
        Wheels(-1.9);
        for (var i = 0; i < 5; i++)
        {
            // Left edge of the wagon's body. The underframe starts .1 further left and is a full
            // Wagon long, so the first spans -4.07 to -2.12 and the second ends at -4.07, leaving
            // no gap in the train.
            var x = -2.12 - Wagon * (i + 1) + .1;
            var paint = paints[i % paints.Length];
            c.Rectangle(x - .1, -.22, Wagon, .07, inks.Ink);
            // Three shapes and four paints run out of step, so among the five wagons a shape that
            // returns has another colour.
            switch (i % 3)
            {
                case 0:
                    c.RoundRectangle(x, -.78, Wagon - .2, .56, .25, paint);
                    c.Rectangle(x + .74, -.88, .26, .12, paint);
                    c.Rectangle(x + .1, -.68, Wagon - .4, .05, Mix(paint, inks.Shine, .35));
                    break;
                case 1:
                    c.Shape($"M{x + .05},-.6q.4,-.3 .8,-.16t.85,.16z", inks.Ink);
                    c.Rectangle(x, -.62, Wagon - .2, .42, paint);
                    for (var rib = x; rib < x + Wagon - .2; rib += .29) c.Rectangle(rib, -.62, .05, .42, Mix(paint, inks.Ink, .4));
                    break;
                default:
                    c.Rectangle(x, -.88, Wagon - .2, .68, paint);
                    c.Rectangle(x - .04, -.94, Wagon - .12, .08, inks.Ink);
                    c.Rectangle(x + .6, -.84, .56, .62, Mix(paint, inks.Ink, .35));
                    break;
            }
            Wheels(x);
        }

        // Takes the left edge of a body. The wheels reach down to y = 0, which the caller lays on
        // top of the deck.
        void Wheels(double x)
        {
            foreach (var wheel in (double[])[.22, .52, 1.22, 1.52]) c.Oval(x + wheel, -.1, .1, .1, inks.Ink);
        }
    }
}
