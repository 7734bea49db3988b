using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Teremok behind its hall: bunks, one big window, one lamp, socks on the radiator.</summary>
public static class HostelRoom
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#C08A58"));
        for (var y = .1; y < 1; y += .125) stage.Block(0, 1, y, y + .014, inks.Indoors(Color("#8A5A38")));
        stage.Window(.37, .64, .33, .93, Inks.Paper, view =>
        {
            Windows.Rooftops(view);
            view.Spire(.42, .8);
        }, panes: 4);
        stage.Curtains(.37, .64, .24, .96, Inks.Copper);
        stage.Radiator(.42, .59, .25, socks: true);
        stage.Bunk(.02, .86, Color("#4A78A0"), Color("#A0604A"));
        Lockers(stage, .25, .335);
        stage.Bunk(.70, .86, Color("#C98A2B"), Color("#5B7F8A"));
        stage.Bunk(1.10, .86, Color("#8A6AA8"), Color("#6E7F5A"), mirrored: true);
        stage.HangingLamps(.74, Inks.Copper, .505);
        stage.Sitting(.40, .34, .16);
    }

    static void Lockers(Stage stage, double from, double to)
    {
        SKColor[] doors = [Color("#5B7F8A"), Color("#B98A58"), Color("#6E8F78")];
        var step = (to - from) / doors.Length;
        for (var i = 0; i < doors.Length; i++)
        {
            var x = from + i * step;
            var door = stage.Inks.Indoors(doors[i]);
            stage.Block(x, x + step * .94, .02, .62, door);
            for (var slit = .50; slit < .58; slit += .03) stage.Block(x + step * .25, x + step * .7, slit, slit + .01, Mix(door, stage.Inks.Ink, .5));
            stage.Block(x + step * .75, x + step * .84, .28, .34, stage.Inks.Ink);
        }
    }
}
