using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Places where one waits.</summary>
public static class Offices
{
    /// <summary>The staff office: one lit pay window, folders, people who wait.</summary>
    public static void JobOffice(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#B7BFA2"));
        stage.Block(0, 1, 0, .42, inks.Indoors(Color("#5E8478")));
        stage.Block(0, 1, .41, .43, inks.Indoors(Inks.Paper));
        stage.Shelf(.03, .17, .06, .88, 4, Color("#8A7A62"), 5, Shelves.Folder, light: .15);
        stage.Shelf(.19, .33, .06, .88, 4, Color("#8A7A62"), 6, Shelves.Folder, light: .15);
        PayWindow(stage, .47);
        stage.Clock(.60, .76, .12, hours: 8.99, rod: false);
        Notices(stage, .70, .66);
        stage.Window(.83, .965, .32, .90, Inks.Paper, Room.Rooftops);
        stage.Plant(.79, .52);
        stage.HangingLamps(.84, Inks.Copper, .26, .47, .70);
        stage.Traveller(.415, .56);
        stage.Person(.385, .53);
        foreach (var x in (double[])[.62, .665, .71, .755]) stage.Chair(x);
        stage.Sitting(.62, .36, .17);
        stage.Sitting(.71, .34, .17);
    }

    static void PayWindow(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.36, -.88, .72, .88, inks.Indoors(Color("#7A5238")));
        c.Rectangle(-.28, -.80, .56, .46, Mix(inks.Lamp, inks.Shine, .5));
        c.Oval(0, -.60, .06, .075, inks.Ink);
        c.Shape($"M-.16,-.34c0,-.22 .32,-.22 .32,0z", inks.Ink);
        for (var x = -.24; x < .28; x += .08) c.Line(x, -.80, x, -.42, inks.Ink.Alpha(.75), .012);
        c.Rectangle(-.34, -.36, .68, .05, Inks.Ochre);
        c.Glow(0, -.55, .9, .7, inks.Lamp, .55);
    });

    static void Notices(Stage stage, double at, double above) =>
        stage.Board(at, above, .34, 1.7, stage.Inks.Indoors(Color("#7A5238")), stage.Inks.Indoors(Color("#B98A58")), c =>
        {
            var random = new Random(4);
            for (var i = 0; i < 8; i++)
            {
                var (x, y) = (-.76 + i % 4 * .4, -.4 + i / 4 * .44);
                var paper = i == 5 ? Inks.Red : i % 3 == 1 ? Inks.Ochre : Inks.Paper;
                c.Rectangle(x, y + random.NextDouble() * .06, .27, .34, stage.Inks.Indoors(paper));
                for (var line = 0; line < 3; line++) c.Rectangle(x + .04, y + .13 + line * .07, .19, .02, stage.Inks.Ink.Alpha(.5));
            }
        });
}
