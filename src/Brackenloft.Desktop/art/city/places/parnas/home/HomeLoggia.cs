using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The loggia: more sky than floor, and room for better intentions.</summary>
public static class HomeLoggia
{
    const double Sill = .30, From = .104, To = .868;

    public static void Scenery(Stage stage)
    {
        var gym = stage.Level();
        Glazing(stage);
        EndWall(stage, 0, From);
        EndWall(stage, To, 1);
        DoorToTheRoom(stage, .052);
        stage.HomeGym(gym);
    }

    public static void Ground(Floor floor) => floor.HomeFloor(floor.Level() == 0 ? 0 : 2);

    static void Glazing(Stage stage)
    {
        const int Panes = 6;
        var inks = stage.Inks;
        var frame = inks.Indoors(HomeStyle.Plastic);
        var shade = Mix(frame, inks.Ink, .3);
        stage.Block(0, 1, 0, 1, frame);
        stage.Glass(From, To, Sill, .955, view => HomeView.Scenery(view, .47));
        stage.Block(From, To, 0, Sill, Mix(frame, inks.Ink, .12));
        for (var i = 0; i < 22; i++) stage.Block(From + i * .0348, From + i * .0348 + .0012, 0, Sill, shade);
        stage.Block(From, To, .955, 1, frame);
        for (var i = 0; i <= Panes; i++)
        {
            var x = From + (To - From) * i / Panes;
            stage.Block(x - .0032, x + .0032, Sill, 1, frame);
            stage.Block(x + .002, x + .0032, Sill, .955, shade);
            if (i % 2 == 1) stage.Block(x - .0068, x - .0042, .56, .66, shade);
        }
        stage.Block(From, To, Sill - .035, Sill + .02, frame);
        stage.Block(From, To, Sill - .045, Sill - .035, shade);
    }

    static void EndWall(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var wall = inks.Indoors(Color("#B4AFA0"));
        stage.Fade(from, to, 0, 1, Mix(wall, inks.Ink, .3), wall);
        for (var (y, row) = (0.0, 0); y < 1; y += .09, row++)
        {
            stage.Block(from, to, y, y + .006, Mix(wall, inks.Ink, .22));
            for (var x = from + row % 2 * .017; x < to; x += .034) stage.Block(x, Math.Min(to, x + .001), y, y + .09, Mix(wall, inks.Ink, .22));
        }
        var edge = from == 0 ? to - .003 : from;
        stage.Block(edge, edge + .003, 0, 1, Mix(wall, inks.Ink, .5));
    }

    static void DoorToTheRoom(Stage stage, double at)
    {
        var inks = stage.Inks;
        var paint = inks.Indoors(HomeStyle.Plastic);
        stage.Block(at - .036, at + .036, 0, .95, paint);
        stage.Block(at - .030, at + .030, .015, .925, Mix(paint, inks.Ink, .3));
        stage.Block(at - .028, at + .028, .015, .915, paint);
        stage.Fade(at - .02, at + .02, .36, .86, inks.ByLight(Mix(inks.Pane, inks.SkyMiddle, .35), Mix(inks.Lamp, inks.Shine, .3)), inks.ByLight(Mix(inks.Pane, inks.Horizon, .25), inks.Lamp));
        stage.Glow(at, .6, .6, inks.Lamp, .45 * inks.Dark);
        stage.Block(at - .02, at + .02, .07, .30, Mix(paint, inks.Ink, .12));
        stage.Block(at + .0225, at + .0265, .42, .50, Mix(paint, inks.Ink, .55));
    }
}
