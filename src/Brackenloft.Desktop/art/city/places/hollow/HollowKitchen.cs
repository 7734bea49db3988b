/*
 * Paints the club kitchen against a tiled wall, from the swing door on the left to the locker on
 * the right. Scenery places each piece by its share of the room's width and gives it a space of
 * its own, in which y is 0 at the foot and negative upwards. Two stage levels change the picture
 * independently: one swaps the closed locker for the open one, the other takes the extinguisher
 * off the wall. The rest looks the same at any level.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The kitchen: white tiles, steel, pans by size, and a grey locker that wants three numbers.</summary>
public static class HollowKitchen
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#EEF2EA"));
        stage.Tiles(0, 1, .0225, .115, inks.Indoors(Color("#A9BCB8")));
        stage.Block(0, 1, .46, .50, inks.Indoors(HollowStyle.Green));
        SwingDoor(stage, .075);
        stage.Stand(.345, 1, c => Range(c, inks));
        // The rail's middle, (.565 + .715) / 2, is .64, where the sink stands. The two should be
        // moved together.
        Pans(stage, .565, .715);
        Sink(stage, .64);
        // Level 0 belongs to the locker and level 1 to the extinguisher. Above zero means it has
        // happened, and the order doesn't matter.
        var (isLockerOpen, isExtinguisherTaken) = (stage.Level(0) > 0, stage.Level(1) > 0);
        if (!isExtinguisherTaken) stage.Extinguisher(.755);
        stage.Stand(.87, .9, c =>
        {
            if (isLockerOpen) OpenLocker(c, inks);
            else Locker(c, inks);
        });
    }

    /// <summary>The eyes of the owl are the windows: nobody has been hit by a tray since.</summary>
    static void SwingDoor(Stage stage, double at) => stage.Stand(at, .93, c =>
    {
        var inks = stage.Inks;
        var oak = inks.Indoors(HollowStyle.Oak);
        // The dark frame goes first; it shows through as the .02 gap between the two leaves.
        c.Rectangle(-.45, -1.02, .9, 1.02, Mix(oak, inks.Ink, .45));
        foreach (var side in (int[])[-1, 1])
        {
            // The sides are not mirrored here, because a rectangle is given by its left edge: -.40
            // for one leaf, .01 for the other, both .39 wide. The right leaf is a shade darker.
            c.Rectangle(side < 0 ? -.40 : .01, -.97, .39, .97, side < 0 ? oak : Mix(oak, inks.Ink, .12));
            c.Oval(side * .2, -.68, .15, .15, inks.Indoors(HollowStyle.Brass));
            c.Oval(side * .2, -.68, .12, .12, Mix(inks.Lamp, inks.Shine, .35));
            c.Rectangle(side < 0 ? -.36 : .05, -.2, .31, .15, inks.Indoors(HollowStyle.Brass));
        }
        c.Shape($"M-.07,-.56H.07L0,-.42z", inks.Indoors(HollowStyle.Brass));
        c.Glow(0, -.68, .7, .5, inks.Lamp, .3);
    });

    /// <summary>
    /// Hood above, ovens below, and the pots last, standing on the hob. The edge at -.42 is the
    /// line they all share.
    /// </summary>
    static void Range(SKCanvas c, Inks inks)
    {
        var steel = inks.Indoors(Color("#B9C8CA"));
        var (dark, shine) = (Mix(steel, inks.Ink, .4), Mix(steel, inks.Shine, .6));
        c.Rectangle(-.24, -1, .48, .1, dark);
        c.Shape($"M-.5,-.92H.5L1.02,-.7H-1.02z", steel);
        c.Shape($"M.1,-.92H.5L1.02,-.7H.3z", Mix(steel, inks.Ink, .15));
        c.Rectangle(-1.02, -.7, 2.04, .05, shine);
        c.Rectangle(-1, -.40, 2, .40, steel);
        c.Rectangle(-1.04, -.42, 2.08, .045, shine);
        // Left edges of two ovens, each .88 wide, leaving .08 between them and the same margin at
        // either end.
        foreach (var x in (double[])[-.92, .04])
        {
            c.Rectangle(x, -.27, .88, .22, dark);
            c.Rectangle(x + .08, -.22, .72, .13, inks.Ink);
            c.Rectangle(x + .08, -.29, .72, .025, shine);
        }
        for (var i = 0; i < 7; i++) c.Oval(-.84 + i * .28, -.335, .024, .024, inks.Ink);
        Pot(-.7, .34, .20, "#C47A42");
        Pot(-.22, .26, .13, "#C9D6D6");
        Pot(.22, .34, .15, "#C47A42");
        Pot(.72, .3, .22, "#C9D6D6");
        // A local function so that it can use c and inks directly. x is the pot's middle and tall
        // leaves out the lid, which adds its own height on top; a pot .20 tall has its rim at
        // -.62. Raising the hob means changing the -.42 and the lid's numbers here too.
        void Pot(double x, double wide, double tall, string metal)
        {
            var color = inks.Indoors(Color(metal));
            c.RoundRectangle(x - wide / 2, -.42 - tall, wide, tall, .02, color);
            c.Rectangle(x + wide * .16, -.42 - tall, wide * .34, tall, Mix(color, inks.Ink, .22));
            c.Rectangle(x - wide * .56, -.43 - tall, wide * 1.12, .022, Mix(color, inks.Shine, .5));
            c.Rectangle(x - .025, -.455 - tall, .05, .03, inks.Ink);
        }
    }

    static void Pans(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        stage.Block(from, to, .90, .92, inks.Indoors(HollowStyle.Brass));
        for (var i = 0; i < 5; i++)
        {
            // Each pan hangs in the middle of its fifth of the rail, and each is .032 smaller than
            // the last: .30 at .58, then .268 at .61, down to .172 at .70.
            stage.Stand(from + (to - from) * (i + .5) / 5, .30 - i * .032, c =>
            {
                var copper = inks.Indoors(Color("#C8743C"));
                // y grows downwards from the rail, so these numbers are positive where other
                // pieces have negative ones. The largest pan ends at about .90 - 1.01 * .30 = .60
                // of the room's height, just above the tap.
                c.Line(0, 0, 0, .5, inks.Ink, .06);
                c.Oval(0, .72, .29, .29, copper);
                c.Oval(0, .72, .22, .22, Mix(copper, inks.Ink, .25));
                c.Outline($"M-.2,.6Q-.12,.48 .02,.47", Mix(copper, inks.Shine, .7), .04);
            }, above: .90);
        }
    }

    static void Sink(Stage stage, double at) => stage.Stand(at, .4, c =>
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(Color("#B9C8CA"));
        foreach (var x in (double[])[-1.02, .96]) c.Rectangle(x, -.9, .06, .9, Mix(steel, inks.Ink, .4));
        c.Rectangle(-1.0, -.28, 2, .05, Mix(steel, inks.Ink, .2));
        // Five plates of .035, one each .05, so a thin gap shows between them. The lowest rests
        // just over the shelf at -.28.
        for (var i = 0; i < 5; i++) c.Rectangle(-.84, -.33 - i * .05, .5, .035, Inks.Paper);
        c.RoundRectangle(.1, -.52, .5, .24, .03, inks.Indoors(HollowStyle.Green));
        c.Rectangle(-1.12, -1, 2.24, .12, Mix(steel, inks.Shine, .5));
        c.Rectangle(-.5, -.88, .9, .2, steel);
        c.Outline($"M-.06,-1V-1.3Q-.06,-1.42 .08,-1.4T.2,-1.28", Mix(steel, inks.Ink, .2), .06);
    });

    /// <summary>One hook, and nothing on it any more.</summary>
    static void OpenLocker(SKCanvas c, Inks inks)
    {
        // Grey, outer case and feet repeat those of the closed locker, so that only the door seems
        // to move when one replaces the other.
        var grey = inks.Indoors(Color("#8A979C"));
        c.Rectangle(-.49, -1.02, .98, .98, Mix(grey, inks.Ink, .45));
        c.Rectangle(-.43, -.96, .86, .86, Mix(grey, inks.Ink, .75));
        c.Rectangle(-.43, -.16, .86, .06, Mix(grey, inks.Ink, .6));
        c.Outline($"M0,-.78V-.66Q0,-.6 -.05,-.6T-.1,-.66", inks.Indoors(HollowStyle.Brass), .03);
        // The door seen swung open: its free edge is longer than the hinged one, which makes it
        // come towards the viewer.
        c.Shape($"M.45,-.98L.66,-1.06V.02L.45,-.08z", Mix(grey, inks.Shine, .15));
        foreach (var x in (double[])[-.42, .34]) c.Rectangle(x, -.05, .08, .05, inks.Ink);
    }

    /// <summary>What is in it has to be kept cool, dry and away from the cooks.</summary>
    static void Locker(SKCanvas c, Inks inks)
    {
        var grey = inks.Indoors(Color("#8A979C"));
        c.Rectangle(-.49, -1.02, .98, .98, Mix(grey, inks.Ink, .45));
        c.Rectangle(-.45, -.98, .9, .9, grey);
        c.Rectangle(.2, -.98, .25, .9, Mix(grey, inks.Ink, .12));
        for (var y = -.92; y < -.8; y += .04) c.Rectangle(-.26, y, .52, .018, Mix(grey, inks.Ink, .55));
        for (var i = 0; i < 3; i++)
        {
            // The drawing inside uses i, and a for loop has one i for all its rounds. It works
            // because each dial is painted before the loop goes on; put off until later, all three
            // would see 3.
            c.At(-.28 + i * .28, -.56, .125, dial =>
            {
                dial.Oval(0, 0, 1, 1, inks.Ink);
                dial.Oval(0, 0, .84, .84, inks.Indoors(Inks.Paper));
                for (var mark = 0; mark < 10; mark++)
                {
                    // Ten marks, 36 degrees apart. Sine for x and minus cosine for y put mark 0 at
                    // the top and count clockwise.
                    var (x, y) = (Math.Sin(mark * Math.PI / 5), -Math.Cos(mark * Math.PI / 5));
                    dial.Line(x * .6, y * .6, x * .78, y * .78, inks.Ink, .08);
                }
                dial.Oval(0, 0, .44, .44, inks.Indoors(HollowStyle.Brass));
                // The pointers' angles follow from i alone: 1, 3.3 and 5.6 radians, about 57, 189
                // and 321 degrees. No stage level is read here, so the dials don't turn during
                // play.
                var (tipX, tipY) = (Math.Sin(1 + i * 2.3), -Math.Cos(1 + i * 2.3));
                dial.Line(0, 0, tipX * .42, tipY * .42, inks.Ink, .14);
            });
        }
        c.RoundRectangle(-.06, -.36, .12, .2, .02, inks.Ink);
        c.Line(0, -.3, .2, -.3, inks.Ink, .05);
        foreach (var x in (double[])[-.42, .34]) c.Rectangle(x, -.05, .08, .05, inks.Ink);
    }
}
