/*
 * Describes a metro hall by its colours and emblem, and paints it and its floor. The Stations
 * table supplies the variants; Scenery draws the shared vault, end wall and travellers, and
 * chooses by IsWalled between closed doors on both sides and pylons with a visible train. Pylons
 * and Doors both begin with Wall, then repeat their bays into the distance and darken the foot.
 * These helpers get stone and line already adjusted to the indoor light, whereas Ground starts
 * from the raw colours.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.MetroLine;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>A metro hall. The halls are built alike; line colour, stone and the emblem on the end wall tell them apart.</summary>
public sealed record Metro(SKColor Line, SKColor Stone, Action<SKCanvas, SKColor> Emblem)
{
    /// <summary>
    /// Walls, train, vault and floor seams run towards this point, so Scenery and Ground have to
    /// share it.
    /// </summary>
    const double Middle = .5;

    /// <summary>A wall with doors runs along both platforms, and the trains are only heard.</summary>
    public bool IsWalled { get; init; }

    /// <summary>Bronze people stand along the wall, and each points another way.</summary>
    public bool HasFigures { get; init; }

    /// <summary>
    /// These must stay above Stations: static fields are initialised in textual order, and the
    /// table would otherwise copy empty colours.
    /// </summary>
    static readonly SKColor Marble = Color("#D8CDB0"), Granite = Color("#9AA5A6"), Sand = Color("#C9A883"), Slate = Color("#7F8D98"), Rose = Color("#C39A8C");

    /// <summary>The thirteen stations, in the order of their numbers.</summary>
    public static readonly Metro[] Stations =
    [
        new(Red, Marble, Emblems.Star) { HasFigures = true }, new(Orange, Sand, Emblems.Lantern), new(Blue, Granite, Emblems.Globe),
        new(Green, Marble, Emblems.Arcade) { IsWalled = true }, new(Blue, Sand, Emblems.Sheaf), new(Purple, Slate, Emblems.Chimneys),
        new(Red, Granite, Emblems.Anchor), new(Purple, Marble, Emblems.Palace), new(Green, Slate, Emblems.Beacon),
        new(Green, Sand, Emblems.Gull), new(Blue, Marble, Emblems.OpenBook), new(Purple, Rose, Emblems.BigWheel),
        new(Blue, Slate, Emblems.Lyre),
    ];

    public void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        var (stone, line) = (inks.Indoors(Stone), inks.Indoors(Line));
        var vault = new Vault(Middle, .13, .80);
        stage.Block(0, 1, 0, 1, stone);
        vault.Draw(stage, near: Mix(stone, inks.Ink, .35), far: Mix(stone, inks.Shine, .35), rib: Mix(stone, inks.Ink, .5));
        // The end wall is filled before the emblem's disc is placed on it. The sides and the
        // globes follow, so they lie in front.
        vault.Fill(stage, Mix(line, inks.Ink, .15));
        stage.Stand(Middle, .27, c =>
        {
            c.Oval(0, 0, 1.12, 1.12, Mix(stone, inks.Shine, .5));
            c.Oval(0, 0, 1, 1, Mix(line, inks.Ink, .35));
            Emblem(c, Mix(Inks.Paper, inks.Shine, .3));
        }, above: .43);

        if (IsWalled)
        {
            stage.Recede(left: true, Middle, .31, c => Doors(c, inks, stone, line, open: null));
            // The number counts doors from zero, so the second on the right stands open. On the
            // left null matches no index and the doors stay shut.
            stage.Recede(left: false, Middle, .31, c => Doors(c, inks, stone, line, open: 1));
        }
        else
        {
            stage.Recede(left: true, Middle, .31, c => Pylons(c, inks, stone, line));
            stage.Train(left: false, Middle, inks.Indoors(Color("#4A6A80")), line);
        }
        vault.Globes(stage);
        stage.Traveller(.30, .34);
        stage.Person(.375, .25);
        stage.Traveller(.655, .28, mirrored: true);
        stage.Person(.90, .46);
    }

    public void Ground(Floor floor)
    {
        floor.Polished(Mix(Stone, floor.Inks.Ink, .55), .75);
        // The positions mirror each other about .5: -.62 and 1.62 both lie 1.12 away. Values
        // beyond 0 and 1 meet the front edge outside the picture.
        floor.Seams(Middle, Line, .5, -.62, 1.62);
        floor.Seams(Middle, floor.Inks.Ink, .16, -.1, .18, .39, .61, .82, 1.1);
    }

    // Between the openings to the other platform hang the plates with the station's name, too far away to read.
    void Pylons(SKCanvas c, Inks inks, SKColor stone, SKColor line)
    {
        const double Depth = 50, Step = 3.4;
        Wall(c, inks, stone, line, Depth);
        var figure = 0;
        // A bay is 3.4 long, with an arch in its first 1.5 and bare wall after it. Stopping one
        // Step before Depth gives fourteen bays, the last ending at 47, while the wall reaches 49.
        for (var x = -.6; x < Depth - Step; x += Step)
        {
            c.Arch(x, 0, 1.5, 1.95, Mix(stone, inks.Ink, .72), head: .6);
            c.Arch(x + .18, 0, 1.14, 1.75, Mix(line, inks.Ink, .6), head: .45);
            if (HasFigures)
            {
                // The middle of the bare wall from 1.5 to 3.4 is 2.45. The count rises before the
                // test, so the first figure is plain and the second mirrored. Skipping the rest
                // leaves a hall with figures without name plates.
                BronzeFigure(c, inks, x + 2.45, ++figure % 2 == 0);
                continue;
            }
            c.Rectangle(x + 1.85, -1.72, 1.25, .42, Inks.Paper);
            c.Rectangle(x + 1.85, -1.72, .22, .42, line);
        }
        c.FadeDown(-1, -.5, Depth, .5, (0, inks.Ink.Alpha(0)), (1, inks.Ink.Alpha(.35)));
    }

    /// <summary>A statue in front of the wall. It keeps its breadth where the wall is shortened.</summary>
    static void BronzeFigure(SKCanvas canvas, Inks inks, double at, bool mirrored)
    {
        var bronze = inks.Indoors(Color("#9A6430"));
        var (shade, light) = (Mix(bronze, inks.Ink, .5), Mix(bronze, inks.Shine, .6));
        // The breadth grows with distance to make up for the shortening: about .61 at 1.85 for the
        // first figure, about 4.8 at 46.05 for the last.
        var breadth = .44 + .094 * at;
        canvas.Save();
        canvas.Translate((float)at, 0);
        // A negative breadth mirrors the figure. The surrounding Save and Restore keep that from
        // reaching the next bay.
        canvas.Scale((float)(mirrored ? -breadth : breadth), 1);
        canvas.Rectangle(-.36, -.36, .72, .36, shade);
        canvas.Rectangle(-.42, -.4, .84, .07, bronze);
        canvas.Outline($"M-.08,-1.02L-.15,-.42", shade, .15);
        canvas.Outline($"M.08,-1.02L.18,-.74L.12,-.42", bronze, .15);
        canvas.Shape($"M-.2,-1.5Q0,-1.6 .2,-1.5L.17,-.95H-.17z", bronze);
        canvas.Outline($"M-.17,-1.44L-.33,-1.2L-.16,-1.06", shade, .09);
        canvas.Outline($"M.16,-1.44L.62,-1.66", bronze, .09);
        canvas.Oval(.02, -1.72, .11, .14, bronze);
        canvas.Oval(.17, -.75, .07, .07, light);
        canvas.Restore();
    }

    static void Wall(SKCanvas c, Inks inks, SKColor stone, SKColor line, double depth)
    {
        c.Rectangle(-1, -2.7, depth, 2.7, stone);
        c.Rectangle(-1, -2.7, depth, .16, Mix(stone, inks.Shine, .5));
        c.Rectangle(-1, -2.38, depth, .1, line);
    }

    /// <summary>Steel doors like those of a row of lifts. Behind the <paramref name="open"/> ones stands the train that nobody has seen come.</summary>
    static void Doors(SKCanvas c, Inks inks, SKColor stone, SKColor line, int? open)
    {
        const double Depth = 50, Step = 2.1, Wide = 1.15, High = 1.9;
        var steel = inks.Indoors(Color("#8FA3A6"));
        Wall(c, inks, stone, line, Depth);
        // The position x and the index i advance together; i serves the comparison with open.
        for (var (x, i) = (-.55, 0); x < Depth - Step; x += Step, i++)
        {
            c.Rectangle(x - .12, -High - .12, Wide + .24, High + .12, Mix(stone, inks.Ink, .6));
            c.Rectangle(x, -High, Wide, High, i == open ? Mix(inks.Lamp, inks.Shine, .5) : steel);
            c.Rectangle(x + Wide / 2 - .2, -High - .085, .4, .05, i == open ? inks.Lamp : line);
            if (i == open)
            {
                // Behind the open door come a pole and a passenger in ink, in front of the lit
                // carriage. The jump then skips the seam and the windows, which belong to closed
                // leaves.
                c.Line(x + .3, -High, x + .3, 0, inks.Ink, .03);
                c.Oval(x + .66, -1.32, .1, .13, inks.Ink);
                c.Shape($"M{x + .44},0V-.95q.22,-.3 .44,0V0z", inks.Ink);
                continue;
            }
            c.Rectangle(x + Wide / 2 - .02, -High, .04, High, inks.Ink);
            // Windows of .33 at .12 and .70 leave .12 at both edges of the 1.15 wide door, one on
            // either side of the seam.
            foreach (var leaf in (double[])[.12, .70]) c.Rectangle(x + leaf, -High + .25, .33, .6, Mix(steel, inks.Ink, .5));
            c.Rectangle(x, -.22, Wide, .05, Mix(steel, inks.Ink, .4));
        }
        // Comes last, so the shadow rising from the floor falls on wall and doors alike.
        c.FadeDown(-1, -.5, Depth, .5, (0, inks.Ink.Alpha(0)), (1, inks.Ink.Alpha(.35)));
    }
}
