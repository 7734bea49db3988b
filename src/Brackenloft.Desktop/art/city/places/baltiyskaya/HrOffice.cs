/*
 * Paints the personnel office from the wall forward: a rack of uniforms, a calendar, piles of
 * paper, the counter and a chair by the window. Scenery chooses places and amounts, and the
 * helpers work out the rest from them, so the rack grows with its count and a pile with its
 * sheets. Nothing here is random; the untidiness of the piles comes from sines, and the same
 * numbers give the same pile again.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Burgerholm's HR office: forms up to the lamp, and a uniform in the only size there is.</summary>
public static class HrOffice
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#E2B0AC"));
        stage.Dado(.30, Color("#A8606C"), Inks.Paper);
        Uniforms(stage, .02, count: 9);
        Calendar(stage, .455);
        stage.Window(.86, .975, .52, .92, Inks.Paper, Windows.Rooftops, panes: 2);
        foreach (var (at, sheets) in (ReadOnlySpan<(double, int)>)[(.345, 21), (.375, 13), (.535, 17), (.565, 25), (.77, 23), (.80, 15), (.83, 8)]) Forms(stage, at, sheets);
        stage.HangingLamps(.84, Color("#8A4A5A"), .372, .67);
        // The clerk is there only by day and is painted before the counter, which covers the legs.
        // The applicant on the chair sits there in the evening as well.
        if (inks.IsDay) stage.Person(.69, .62, mirrored: true);
        stage.Counter(.60, .75, .25, Color("#8A5264"), Inks.Paper);
        Screen(stage, .645);
        Forms(stage, .725, 9, above: .285);
        stage.Chair(.895, .34, mirrored: true);
        stage.Sitting(.895, .36, .17, mirrored: true, details: c => c.Rectangle(.2, -.34, .26, .2, Inks.Paper));
    }

    static void Uniforms(Stage stage, double from, int count) => stage.Stand(from, .72, c =>
    {
        // The distance between two uniforms, from which the rack takes its length. For nine it is
        // 9 * .235 + .1 = 2.215, and the second post, .03 wide, ends exactly there. The rack
        // starts at from and is not centred on it.
        const double Apart = .235;
        var inks = stage.Inks;
        var (shirt, apron) = (inks.Indoors(Inks.Copper), inks.Indoors(Inks.Ochre));
        c.Rectangle(0, -1.08, count * Apart + .1, .03, inks.Ink);
        foreach (var x in (double[])[0, count * Apart + .07]) c.Rectangle(x, -1.08, .03, 1.08, inks.Ink);
        for (var i = 0; i < count; i++)
        {
            var x = .17 + i * Apart;
            c.Outline($"M{x},-1.06v.08M{x - .07},-.94L{x},-.98L{x + .07},-.94", inks.Ink, .015);
            c.Shape($"M{x - .05},-.95h.1l.065,.04l.01,.2h-.045v.38h-.16v-.38h-.045l.01,-.2z", shirt);
            c.Outline($"M{x - .04},-.95L{x - .045},-.76M{x + .04},-.95L{x + .045},-.76", apron, .014);
            c.Shape($"M{x - .05},-.77h.1l.03,.13v.42h-.16v-.42z", apron);
            c.Rectangle(x - .05, -.5, .1, .09, Mix(apron, inks.Ink, .25));
            c.Rectangle(x - .025, -.72, .05, .035, Inks.Paper);
            // The cap stands on top of the rail, at -1.08, while the shirt hangs below it.
            c.Arch(x - .07, -1.08, .12, .09, shirt, head: .07);
            c.Rectangle(x - .07, -1.1, .17, .02, apron);
            foreach (var shoe in (double[])[-.08, .01]) c.RoundRectangle(x + shoe, -.05, .07, .05, .02, inks.Ink);
        }
    });

    /// <summary>The bun of the month. It is the same every month.</summary>
    static void Calendar(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.27, -.95, .56, .70, inks.Ink.Alpha(.3));
        c.Rectangle(-.28, -.97, .56, .70, inks.Indoors(Inks.Paper));
        c.Rectangle(-.28, -.97, .56, .42, inks.Indoors(Color("#3E7F8A")));
        c.Oval(0, -.75, .185, .185, inks.Indoors(Color("#8FC0BC")));
        c.At(0, -.75, .44, Burgers.Bun);
        // Five rings, from -.22 to .22. The limit is .25, so a rounding error in the sum cannot
        // lose the last one.
        for (var x = -.22; x < .25; x += .11) c.Frame(x - .012, -1, .024, .05, .012, inks.Ink, .01);
        for (var day = 0; day < 28; day++)
        {
            // Four weeks of seven: day % 7 is the column, and the whole-number day / 7 the row.
            // Day 16 is the third cell of the third row.
            var (x, y) = (-.235 + day % 7 * .07, -.52 + day / 7 * .058);
            c.Rectangle(x, y, .05, .036, day == 16 ? Inks.Red : inks.Indoors(Color("#B9A890")));
        }
    });

    /// <summary>A pile that has been added to from both sides.</summary>
    static void Forms(Stage stage, double at, int sheets, double above = 0) => stage.Stand(at, .034, c =>
    {
        // One unit is one sheet, so sheet i lies between i and i + 1, and 25 sheets make 25 * .034
        // = .85 of the stage.
        var inks = stage.Inks;
        SKColor[] papers = [Inks.Paper, Color("#E4D2B4"), Inks.Paper, Color("#F0C9B8"), Color("#C6D6CE")];
        for (var i = 0; i < sheets; i++)
        {
            // The quick sine shifts single sheets and the slow one bends the whole pile, together
            // by no more than .63. The number of sheets also sets the start of the quick sine and
            // of the colours, so two piles of equal height look alike.
            var x = -2.4 + Math.Sin(i * 1.9 + sheets) * .28 + Math.Sin(i * .24) * .35;
            var paper = inks.Indoors(papers[(i + sheets) % papers.Length]);
            c.Rectangle(x, -i - 1, 4.8, .94, paper);
            c.Rectangle(x, -i - .3, 4.8, .24, Mix(paper, inks.Ink, .25));
        }
    }, above);

    static void Screen(Stage stage, double at) => stage.Stand(at, .26, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.08, -.3, .16, .3, inks.Ink);
        c.Rectangle(-.28, -.05, .56, .05, inks.Ink);
        c.RoundRectangle(-.5, -1, 1, .74, .05, inks.Ink);
        c.Rectangle(-.43, -.93, .86, .6, Color("#BFE6E0"));
        // Four rows, from -.84 to -.45; a fifth would start at -.32, below the edge of the screen.
        for (var y = -.84; y < -.4; y += .13)
        {
            c.Frame(-.34, y, .07, .07, 0, inks.Ink, .015);
            c.Rectangle(-.2, y + .015, .5, .03, inks.Ink.Alpha(.6));
        }
        c.Glow(0, -.62, 1.2, .9, Color("#BFE6E0"), .5 * inks.Dark);
    }, above: .285);
}
