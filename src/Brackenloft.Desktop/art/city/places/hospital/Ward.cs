using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The ward: your bed, a drip, the window with everybody else's weather.</summary>
public static class Ward
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#C4D4C4"));
        stage.Dado(.36, Color("#7FA898"), Inks.Paper);
        stage.Window(.40, .60, .30, .92, Inks.Paper, Windows.Rooftops);
        stage.Curtains(.40, .60, .22, .95, Color("#E3DCC4"));
        stage.Radiator(.44, .56, .18, socks: false);
        stage.Bed(.10, .50, Color("#4F8A9A"), taken: true);
        stage.Bed(.68, .50, Color("#4F8A9A"));
        Drip(stage, .085);
        Monitor(stage, .335, .62);
        stage.Stand(.64, .30, c =>
        {
            c.Rectangle(-.35, -.9, .7, .9, inks.Indoors(Inks.Paper));
            c.Rectangle(-.3, -.6, .6, .05, inks.Ink.Alpha(.5));
            foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.15, -1), (.07, -1), (-.04, -1.17)]) c.Oval(x, y, .11, .11, Color("#E08A3C"));
        });
        stage.HangingLamps(.80, Color("#5F9088"), .24);
        stage.Person(.375, .60, mirrored: true);
    }

    static void Drip(Stage stage, double at) => stage.Stand(at, .86, c =>
    {
        c.Rectangle(-.01, -1, .02, 1, stage.Inks.Ink);
        c.Rectangle(-.1, -.02, .2, .02, stage.Inks.Ink);
        c.Rectangle(-.08, -1, .16, .02, stage.Inks.Ink);
        c.RoundRectangle(.03, -.97, .11, .2, .03, Color("#DDF0EC"));
        c.Rectangle(.03, -.86, .11, .07, Color("#8FC4C0"));
        c.Outline($"M.085,-.77C.08,-.5 .3,-.6 .34,-.36", Color("#DDF0EC"), .008);
    });

    static void Monitor(Stage stage, double at, double above) => stage.Stand(at, .24, c =>
    {
        c.Rectangle(-.04, .4, .08, 2.2, stage.Inks.Ink);
        c.RoundRectangle(-.7, -.5, 1.4, 1, .08, stage.Inks.Ink);
        c.Rectangle(-.6, -.4, 1.2, .8, Color("#14343A"));
        c.Outline($"M-.55,.05h.3l.08,-.14l.1,.4l.12,-.6l.1,.44l.06,-.1h.34", Color("#8FF0C0"), .05);
        c.Glow(0, 0, 1.4, 1.2, Color("#6FE0B0"), .35);
    }, above);
}
