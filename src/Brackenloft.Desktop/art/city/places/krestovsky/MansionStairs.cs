/*
 * Draws a staircase seen from the front, inside an arch and below a framed picture. Flight paints
 * arch, picture, steps and railings in that order, and takes the measures of each step from three
 * local functions, so treads, posts and rail stay together when one is changed.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The stairs of the Raiches, in an arch of their own.</summary>
public static class MansionStairs
{
    /// <summary>Up to the landing, where the owl of the late master hangs.</summary>
    public static void Flight(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        const int Steps = 9;
        const double Landing = .46;
        var inks = stage.Inks;
        var carpet = inks.ByLight(Inks.Red, Color("#8E3328"));
        var (white, wood, stone) = (inks.Indoors(MansionHall.Plaster), inks.Indoors(MansionHall.Walnut), inks.Indoors(Color("#E6D6B6")));
        c.Arch(-.74, 0, 1.48, .98, white, head: .3);
        c.Arch(-.69, 0, 1.38, .94, inks.Indoors(MansionHall.Teal), head: .28);
        c.At(0, -.74, .3, frame => Owl(frame, inks));
        for (var i = Steps - 1; i >= 0; i--)
        {
            var (foot, high) = (Height(i), Height(i + 1) - Height(i));
            var half = Half(i);
            c.Rectangle(-half, -foot - high, half * 2, high, Mix(stone, inks.Ink, .22));
            c.Rectangle(-half, -foot - high, half * 2, high * .38, stone);
            c.Rectangle(-half * .5, -foot - high, half, high, Mix(carpet, inks.Ink, .25));
            c.Rectangle(-half * .5, -foot - high, half, high * .38, carpet);
        }
        foreach (var side in (int[])[-1, 1])
        {
            for (var i = 0; i < Steps; i++) c.Line(side * Half(i), -Height(i + 1), side * Half(i), -Height(i + 1) - Rail(i), white, .02);
            // The rail is one straight line, though the tops of the balusters follow a slight
            // curve. At i = 4 they reach .494 against the rail's .481, and its thickness of .04
            // hides the difference, so it has to come after them.
            c.Outline($"M{side * Half(0)},{-Height(1) - Rail(0)}L{side * Half(Steps - 1)},{-Landing - Rail(Steps - 1)}", wood, .04);
            c.Rectangle(side * Half(0) - .035, -.38, .07, .38, wood);
            c.Oval(side * Half(0), -.41, .05, .05, Inks.Ochre);
            c.Rectangle(side * Half(Steps - 1) - .02, -Landing - .19, .04, .19, wood);
            c.Oval(side * Half(Steps - 1), -Landing - .205, .028, .028, Inks.Ochre);
        }

        // A power below 1 flattens the steps as they climb: the first rises .071, the last .044,
        // and step 9 lands on .46.
        double Height(int step) => Landing * Math.Pow((double)step / Steps, .85);
        double Half(int step) => .60 - .30 * step / (Steps - 1);
        double Rail(int step) => .27 - .11 * step / (Steps - 1);
    });

    static void Owl(SKCanvas c, Inks inks)
    {
        c.Rectangle(-.5, -.5, 1, 1, Inks.Ochre);
        c.Rectangle(-.42, -.42, .84, .84, Mix(Inks.Paper, inks.Ink, .12 * inks.Dark));
        // The clip holds for whatever is drawn next, so the frame must come before it. The drawing
        // is 1.5 wide and the opening .84, which leaves only its middle.
        c.ClipRect(Box(-.42, -.42, .84, .84));
        Mark.Draw(c, Box(-.75, -.72, 1.5, 1.5), ItemDrawings.Of("card4"), Mix(Inks.Paper, inks.Ink, .12 * inks.Dark), Color("#4B3152"));
    }
}
