using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What can be met in more than one room of the player's own flat.</summary>
public static class HomeThings
{
    /// <summary>How high the crate is that carries whatever has no furniture yet.</summary>
    public const double CrateTop = .24;

    /// <summary>A round lampshade of paper. Everybody has had one.</summary>
    public static void PaperLampshade(this Stage stage, double at) => stage.Stand(at, .13, c =>
    {
        var inks = stage.Inks;
        var paper = inks.ByLight(Color("#FBF6E8"), Mix(inks.Shine, inks.Lamp, .25));
        c.Line(0, -9, 0, -.9, inks.Ink, .05);
        c.Oval(0, 0, 1, .94, paper);
        foreach (var y in (double[])[-.66, -.4, -.13, .13, .4, .66]) c.Outline($"M{-Math.Sqrt(1 - y * y)},{y}Q0,{y + .1} {Math.Sqrt(1 - y * y)},{y}", Mix(paper, inks.Ink, .2), .03);
        c.Oval(0, -.9, .24, .06, inks.Ink);
        c.Glow(0, 0, 5, 5, inks.Lamp, .6 * inks.Dark);
    }, above: .82);

    /// <summary>The door between room and loggia. From the loggia it is seen <paramref name="mirrored"/>.</summary>
    public static void LoggiaDoor(this Stage stage, double at, Action<Stage> behind, bool mirrored = false)
    {
        var inks = stage.Inks;
        var paint = inks.Indoors(HomeStyle.Plastic);
        stage.Block(at - .032, at + .032, 0, .95, paint);
        stage.Block(at - .027, at + .027, .015, .93, Mix(paint, inks.Ink, .3));
        stage.Block(at - .0255, at + .0255, .015, .922, paint);
        stage.Glass(at - .018, at + .018, .37, .87, behind);
        stage.Block(at - .018, at + .018, .07, .31, Mix(paint, inks.Ink, .12));
        stage.Stand(at + (mirrored ? .0215 : -.0215), .1, c =>
        {
            c.Rectangle(-.05, -.3, .1, .6, Mix(paint, inks.Ink, .55));
            c.Rectangle(-.05, -.1, .36, .12, Mix(paint, inks.Ink, .55));
        }, above: .42, mirrored);
    }

    /// <summary>A tap on a bare pipe. It has one opinion: cold.</summary>
    public static void ColdTap(SKCanvas c, Inks inks, double x) => c.At(x, 0, 1, tap =>
    {
        var steel = inks.Indoors(HomeStyle.Steel);
        tap.Line(0, 0, 0, -.61, Mix(steel, inks.Ink, .45), .035);
        tap.Outline($"M0,-.59H.17V-.52", steel, .045);
        tap.Line(.07, -.59, .07, -.67, steel, .025);
        tap.RoundRectangle(.01, -.7, .12, .035, .015, inks.Indoors(Color("#3F78A8")));
        tap.Shape($"M.17,-.45q.022,.04 0,.055q-.022,-.015 0,-.055z", Color("#BFE4EE"));
    });

    public static void Crate(SKCanvas c, Inks inks)
    {
        var wood = inks.Indoors(Color("#B88A56"));
        c.Rectangle(-.25, -CrateTop, .5, CrateTop, Mix(wood, inks.Ink, .6));
        for (var i = 0; i < 3; i++) c.Rectangle(-.26, -CrateTop + i * .08, .52, .06, wood);
        foreach (var x in (double[])[-.26, .21]) c.Rectangle(x, -CrateTop, .05, CrateTop, Mix(wood, inks.Ink, .2));
    }

    /// <summary>The duck of the bathroom. It came on a door plate, and then there was a curtain to match.</summary>
    public static void Duck(SKCanvas c, SKColor color) =>
        c.Shape($"M-.66,-.02C-.5,.06 -.3,.02 -.16,-.06C-.26,-.2 -.24,-.5 .04,-.52C.26,-.52 .34,-.36 .32,-.26L.58,-.2L.32,-.08C.5,.1 .5,.46 .1,.5H-.24C-.54,.48 -.68,.2 -.66,-.02z", color);
}
