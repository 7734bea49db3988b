/*
 * Paints the entrance hall of a block of flats. Scenery starts with wall, dado, tiles and floor,
 * then sets the front door, letterboxes, lifts and stairs, puts the plant and the watering can
 * before the window, and adds the lamps last so that their glow covers the rest. Lift is called
 * twice, and its works flag decides between a lit display and a Notice taped to the doors. The
 * furniture is drawn in stage.Stand callbacks, in units of the height passed in, with y negative
 * upwards.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Entrance number 3: one lift for a hundred and ninety flats, another one for Monday, and a rubber plant that somebody waters.</summary>
public static class Stairwell
{
    static readonly SKColor Steel = Color("#AEBFC2");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#E6DCC0"));
        stage.Dado(.60, Color("#5F9A94"), Color("#D9A95B"));
        stage.Tiles(0, .59, .0235, .12, Mix(inks.Indoors(Color("#5F9A94")), inks.Ink, .22));
        stage.Block(0, 1, 0, .045, inks.Indoors(Color("#3A5A5C")));
        FrontDoor(stage, .052);
        Letterboxes(stage, .215);
        Lift(stage, .41, works: true);
        Lift(stage, .555, works: false);
        // Midway between the two lifts, (.41 + .555) / 2.
        Buttons(stage, .4825);
        Stairs(stage, .655);
        stage.Window(.872, .985, .34, .93, Color("#F0E8D4"), SlabYard.Scenery, panes: 2);
        RubberPlant(stage, .925);
        WateringCan(stage, .868);
        foreach (var at in (double[])[.215, .4825, .70]) CeilingLamp(stage, at);
    }

    static void FrontDoor(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .9, c =>
        {
            c.Rectangle(-.31, -1, .62, 1, inks.Ink);
            c.Rectangle(-.28, -.97, .56, .97, inks.Indoors(Color("#3F6470")));
        });
        // Glass takes shares of the stage width, while the door is measured in Ground, so half a
        // pane is converted: with Ground 600 and Width 1200 it is .065. Without this the pane
        // would not keep its proportion to the door when the stage changes shape.
        var half = .13 * stage.Ground / stage.Width;
        stage.Glass(at - half, at + half, .3, .8, SlabYard.Scenery);
        stage.Stand(at, .9, c => c.Rectangle(.2, -.5, .03, .2, inks.Indoors(Inks.Paper)));
    }

    /// <summary>Bills go in, bills come out. One of them has been waiting for a new lock since the house was built.</summary>
    static void Letterboxes(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        const int Columns = 9, Rows = 4;
        const double Wide = .13, High = .13;
        var inks = stage.Inks;
        var steel = inks.Indoors(Steel);
        var (shade, light) = (Mix(steel, inks.Ink, .4), Mix(steel, inks.Shine, .4));
        var random = new Random(664);
        c.Rectangle(-Columns * Wide / 2 - .02, -.84, Columns * Wide + .04, Rows * High + .04, inks.Ink);
        for (var i = 0; i < Columns * Rows; i++)
        {
            // Dividing by 2.0 keeps the half, so the nine columns are centred around 0. The
            // integer i / Columns drops its remainder and gives the row: box 23 is column 5, row
            // 2, at .065,-.56.
            var (x, y) = ((i % Columns - Columns / 2.0) * Wide, -.82 + i / Columns * High);
            // Taken for each box, also the open one, so the mail in later boxes doesn't depend on
            // that exception. The fixed seed puts the same mail in the same boxes at each
            // painting; 0 and 1 give a letter, 2 to 4 none.
            var mail = random.Next(5);
            if (i == 23)
            {
                c.Rectangle(x + .005, y + .005, Wide - .01, High - .01, shade);
                c.Shape($"M{x + .005},{y + .02}l-.05,.035v.1l.05,-.03z", light);
                continue;
            }
            c.Rectangle(x + .005, y + .005, Wide - .01, High - .01, steel);
            c.Rectangle(x + .005, y + .005, Wide - .01, .008, light);
            c.Rectangle(x + .025, y + .03, Wide - .05, .014, inks.Ink);
            c.Oval(x + Wide / 2, y + .09, .009, .009, inks.Ink);
            if (mail == 0) c.Shape($"M{x + .035},{y + .038}l.005,-.05h.055l-.005,.05z", inks.Indoors(Inks.Paper));
            if (mail == 1) c.Shape($"M{x + .03},{y + .038}l-.004,-.03h.05l.004,.03z", inks.Indoors(Color("#E8C27A")));
        }
        c.Rectangle(-.18, -.18, .36, .18, inks.Indoors(Color("#B98A58")));
        // The lean goes into one side and is taken back on the other, so each sheet keeps its
        // width of .08. The rim painted next hides the feet.
        foreach (var (x, turn) in (ReadOnlySpan<(double, double)>)[(-.12, -.03), (-.04, .02), (.06, .04)]) c.Shape($"M{x},-.18l{turn},-.06h.08l{-turn},.06z", inks.Indoors(Inks.Paper));
        c.Rectangle(-.18, -.18, .36, .025, inks.Indoors(Color("#8A6238")));
    });

    static void Lift(Stage stage, double at, bool works) => stage.Stand(at, .78, c =>
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(Steel);
        var (shade, light) = (Mix(steel, inks.Ink, .35), Mix(steel, inks.Shine, .35));
        c.Rectangle(-.38, -1, .76, 1, shade);
        c.Rectangle(-.31, -.94, .62, .94, inks.Ink);
        // Half the opening between the doors: .008 in all for the working lift, .07 for the broken
        // one, where the dark shaft shows.
        var gap = works ? .004 : .035;
        foreach (var side in (int[])[-1, 1])
        {
            c.Rectangle(side < 0 ? -.30 : gap, -.93, .30 - gap, .93, steel);
            c.Shape($"M{side * .15 - .09},0L{side * .15 + .01},-.93h.06L{side * .15 - .03},0z", light.Alpha(.5));
        }
        c.RoundRectangle(-.13, -1.16, .26, .13, .02, inks.Ink);
        if (works)
        {
            c.Digit(1, -.03, -1.095, .085, inks.Lamp, .16);
            c.Digit(4, .035, -1.095, .085, inks.Lamp, .16);
            c.Glow(0, -1.095, .35, .25, inks.Lamp, .4);
            return;
        }
        c.Line(-.05, -1.095, .05, -1.095, Mix(inks.Ink, inks.Back, .5), .016);
        Notice(c, inks);
    });

    /// <summary>Back on Monday. The tape has been renewed twice.</summary>
    static void Notice(SKCanvas c, Inks inks) => c.At(.01, -.62, 1, paper =>
    {
        paper.Rectangle(-.17, -.14, .34, .28, inks.Indoors(Inks.Paper));
        paper.Rectangle(-.12, -.1, .24, .03, inks.Ink);
        // Seven marks for the week, with only the first, Monday, in full ink.
        for (var i = 0; i < 7; i++) paper.Rectangle(-.125 + i * .036, -.03, .028, .045, i == 0 ? inks.Ink : inks.Ink.Alpha(.25));
        paper.Rectangle(-.12, .05, .17, .018, inks.Ink.Alpha(.6));
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.2, -.16), (.13, -.16), (-.2, .1), (.13, .1)]) paper.Rectangle(x, y, .07, .045, inks.Indoors(Color("#C9A86A")).Alpha(.85));
    }, turn: -4);

    static void Buttons(Stage stage, double at) => stage.Stand(at, .1, c =>
    {
        c.RoundRectangle(-.4, -.9, .8, 1.8, .1, stage.Inks.Indoors(Steel));
        c.Oval(0, -.35, .22, .22, stage.Inks.Ink);
        // Positive y points down, so the lit button is the lower one.
        c.Oval(0, .35, .22, .22, stage.Inks.Lamp);
        c.Oval(0, .35, .13, .13, stage.Inks.Shine);
    }, above: .42);

    /// <summary>Fourteen floors of them. Nobody takes them twice.</summary>
    static void Stairs(Stage stage, double from) => stage.Stand(from, 1, c =>
    {
        const int Steps = 11;
        const double Tread = .115, Rise = .095;
        var inks = stage.Inks;
        var (stone, rail) = (inks.Indoors(Color("#C9BFA6")), inks.Indoors(Color("#2F5A5E")));
        for (var i = 0; i < Steps; i++)
        {
            var (x, y) = (i * Tread, -(i + 1) * Rise);
            // The underside climbs one Rise per Tread, so the lower left corner of a step meets
            // the lower right corner of the step before, .225 below that step's top. The extra
            // .002 covers the seam.
            c.Shape($"M{x},{y}h{Tread + .002}v{Rise + .13}l{-Tread},{Rise}z", Mix(stone, inks.Ink, .3));
            c.Rectangle(x - .01, y, Tread + .012, .022, Mix(stone, inks.Shine, .4));
            c.Rectangle(x + Tread / 2, y - .34, .012, .34, rail);
        }
        // Runs through the tops of the posts: post i stands at i + .5 treads and ends .34 above i
        // + 1 rises. The line goes one step further than the last post, so the rail leaves the
        // picture at the top.
        c.Outline($"M{Tread / 2},{-Rise - .34}L{Tread * (Steps + .5)},{-Rise * (Steps + 1) - .34}", inks.Indoors(Color("#A5683C")), .035);
    });

    static void RubberPlant(Stage stage, double at) => stage.Stand(at, .76, c =>
    {
        var inks = stage.Inks;
        var (leaf, old) = (inks.Indoors(Color("#3F8A5C")), inks.Indoors(Color("#1F5A48")));
        c.Outline($"M0,-.2C-.03,-.5 .04,-.7 0,-.98M0,-.36C.06,-.5 .14,-.6 .16,-.74", inks.Indoors(Color("#7A5638")), .022);
        for (var i = 0; i < 11; i++)
        {
            var side = i % 2 == 0 ? -1 : 1;
            // Leaves alternate left and right and stand straighter as they climb: the first leans
            // 74 degrees, the eleventh 19.
            c.At(.01 * side, -.36 - i * .058, 1, frond =>
            {
                frond.Shape($"M0,0C-.09,-.08 -.09,-.24 0,-.33C.09,-.24 .09,-.08 0,0z", i % 3 == 0 ? old : leaf);
                frond.Line(0, -.01, 0, -.28, Mix(leaf, inks.Shine, .45), .009);
            }, turn: side * (74 - i * 5.5));
        }
        // The pot comes after the stem and hides its foot, which ends at -.2.
        c.Shape($"M-.17,-.24H.17L.13,0H-.13z", inks.Indoors(Color("#D8A05A")));
        c.Rectangle(-.19, -.27, .38, .05, inks.Indoors(Color("#C08A48")));
    });

    static void WateringCan(Stage stage, double at) => stage.Stand(at, .2, c =>
    {
        // Painted before the can, whose top edge at -.66 covers both ends of the handle.
        c.Outline($"M-.28,-.62C-.2,-1 .3,-1 .3,-.5", Inks.Red, .08);
        c.Shape($"M-.32,-.66H.3L.34,0H-.36z", Inks.Red);
        c.Shape($"M-.34,-.14L-.74,-.72L-.66,-.78L-.33,-.4z", Inks.Red);
        c.Shape($"M-.82,-.66L-.62,-.86L-.58,-.8L-.76,-.62z", Mix(Inks.Red, stage.Inks.Ink, .35));
    });

    static void CeilingLamp(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.2, -1, .4, .03, inks.Ink);
        c.RoundRectangle(-.18, -.975, .36, .03, .014, inks.Shine);
        // Stronger as it gets darker: .2 when Dark is 0, .55 when it is 1.
        c.Glow(0, -.94, .9, .7, inks.Lamp, .2 + .35 * inks.Dark);
    });
}
