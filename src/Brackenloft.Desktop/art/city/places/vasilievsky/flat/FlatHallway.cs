/*
 * Draws the hallway along one papered wall: the padded door, coats, hats and galoshes on one side,
 * the mirror and telephone in the middle, and two open doorways on the other. Doorway cuts an
 * opening and hands it to KitchenBehind or RoomBehind, which draw a small room in shares of that
 * opening, not of the hallway. The kitchen behind borrows its paint, tiles and closed fridge from
 * FlatKitchen and FlatFridge, so it matches the real one.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The hallway: a padded door with five locks, a mirror that has seen everybody leave, and the fridge looking round the corner.</summary>
public static class FlatHallway
{
    public static void Scenery(Stage stage)
    {
        stage.Wallpaper(Color("#B7623E"), Color("#EFA868"), .17);
        stage.Skirting();
        PaddedDoor(stage, .075);
        stage.CoatHooks(.165, .73, 5, seed: 2, size: .62);
        Hats(stage, .165);
        Galoshes(stage, .18);
        Mirror(stage, .43);
        // Must follow the mirror: the receiver reaches 1.46 * .3 = .438, while the mirror's frame
        // comes down to about .326.
        TelephoneTable(stage, .43);
        stage.WhiteDoor(.57);
        Doorway(stage, .655, .745, KitchenBehind);
        Doorway(stage, .80, .97, RoomBehind);
        stage.SilkShade(.338, .80, .18);
    }

    static void PaddedDoor(Stage stage, double at) => stage.Stand(at, .93, c =>
    {
        var inks = stage.Inks;
        var hide = inks.Indoors(Color("#2F5A50"));
        c.Rectangle(-.36, -1.05, .72, 1.05, inks.Indoors(GrandmothersHome.Walnut));
        c.Rectangle(-.3, -.99, .6, .99, hide);
        c.Save();
        // The quilting lines start above the door and run out below it, and some studs fall
        // outside as well. The clip trims them to the hide, and Restore lifts it before the locks
        // go on.
        c.ClipRect(Box(-.3, -.99, .6, .99));
        for (var y = -1.8; y < .4; y += .2)
        {
            c.Line(-.3, y, .3, y + .6, Mix(hide, inks.Ink, .45), .016);
            c.Line(.3, y, -.3, y + .6, Mix(hide, inks.Ink, .45), .016);
        }
        // Three columns, with a row every .2 by whole-number division. The next loop sets two
        // columns between them, half a row lower. Together they fill the middles of the diamonds:
        // at x = 0 the lines cross at -1.1 and -.9, and the stud sits at -1.
        for (var i = 0; i < 33; i++) c.Oval(-.2 + i % 3 * .2, -1 + i / 3 * .1 * 2, .018, .018, Inks.Ochre);
        for (var i = 0; i < 22; i++) c.Oval(-.1 + i % 2 * .2, -.9 + i / 2 * .2, .018, .018, Inks.Ochre);
        c.Restore();
        for (var i = 0; i < 5; i++)
        {
            c.RoundRectangle(.2, -.78 + i * .12, .08, .08, .02, Inks.Ochre);
            c.Oval(.24, -.75 + i * .12, .012, .016, inks.Ink);
        }
    });

    static void Hats(Stage stage, double from) => stage.Stand(from, .1, c =>
    {
        var inks = stage.Inks;
        // The shelf's top is at -.2, and the hats and the box end exactly there. Raise one and the
        // others need the same.
        c.Rectangle(-.8, -.2, 10, .2, inks.Indoors(GrandmothersHome.Walnut));
        c.Shape($"M0,-.2H2.2L2,-.36Q1.7,-1.3 1.1,-1.2T.2,-.36z", inks.Indoors(Color("#3F6A70")));
        c.RoundRectangle(3.5, -1.1, 1.7, .9, .4, inks.Indoors(Color("#8A6A4A")));
        c.RoundRectangle(3.3, -.66, 2.1, .46, .2, Mix(inks.Indoors(Color("#8A6A4A")), inks.Ink, .35));
        c.Rectangle(6.6, -.9, 2.6, .7, inks.Indoors(Color("#D8B878")));
        c.Rectangle(6.5, -1.02, 2.8, .24, inks.Indoors(Color("#C09A5C")));
    }, above: .78);

    static void Galoshes(Stage stage, double from) => stage.Stand(from, .1, c =>
    {
        // Whole-number division groups the galoshes in pairs: 0 and 1.1, 3 and 4.1, 6 and 7.1.
        for (var i = 0; i < 6; i++) c.Shape($"M{i / 2 * 3 + i % 2 * 1.1},0v-.8h.4q.1,.36 .5,.42q.1,.1 .1,.38z", stage.Inks.Ink);
    });

    // It shows the wall opposite, with a calendar of a year gone by.
    static void Mirror(Stage stage, double at) => stage.Stand(at, .56, c =>
    {
        var inks = stage.Inks;
        var gilt = inks.Indoors(Inks.Ochre);
        c.Oval(0, 0, .46, .56, gilt);
        // Twenty-two beads at steps of a twenty-second of a turn close the ring once. They sit on
        // the edge of the gilt oval, so half of each sticks out and scallops it.
        for (var i = 0; i < 22; i++) c.Oval(Math.Sin(i * Math.PI / 11) * .46, Math.Cos(i * Math.PI / 11) * .56, .045, .045, gilt);
        c.Oval(0, 0, .40, .50, Mix(inks.Indoors(Color("#A9CFCB")), inks.Lamp, .25 * inks.Dark));
        c.Shape($"M-.2,.43L.24,-.4L.32,-.3L-.1,.48z", SKColors.White.Alpha(.35));
        c.Shape($"M-.3,.33L.1,-.48L.15,-.465L-.26,.385z", SKColors.White.Alpha(.35));
    }, above: .64);

    static void TelephoneTable(Stage stage, double at) => stage.Stand(at, .3, c =>
    {
        var inks = stage.Inks;
        var (wood, phone) = (inks.Indoors(GrandmothersHome.Walnut), inks.Ink);
        c.Rectangle(-1.1, -.96, 2.2, .26, wood);
        foreach (var x in (double[])[-1, .9]) c.Rectangle(x, -.8, .1, .8, wood);
        c.Lace(-.7, .7, -.98, .3, inks.Indoors(Inks.Paper));
        c.Shape($"M-.42,-.98L-.26,-1.3H.26L.42,-.98z", phone);
        c.RoundRectangle(-.46, -1.46, .92, .15, .07, phone);
        c.Oval(0, -1.13, .12, .11, Inks.Paper);
        c.Oval(0, -1.13, .05, .045, phone);
    });

    static void Doorway(Stage stage, double from, double to, Action<Stage> behind)
    {
        // The enamel is laid a little wider and higher than the opening, and the opening goes on
        // top. What remains is a frame .008 wide at the sides and .04 high above.
        stage.Block(from - .008, to + .008, 0, .95, stage.Inks.Indoors(GrandmothersHome.Enamel));
        stage.Glass(from, to, 0, .91, behind);
    }

    static void KitchenBehind(Stage stage)
    {
        stage.BackWall(FlatKitchen.Paint);
        FlatKitchen.Checks(stage);
        FlatFridge.Closed(stage, .66, .82);
    }

    static void RoomBehind(Stage stage)
    {
        stage.RoomWallpaper(.19);
        stage.Skirting();
        stage.YardWindow(.16, .72, .36, .86);
        // The shelf runs on to 1.2, beyond the opening's right edge, as if the room went on behind
        // the wall.
        stage.Shelf(.86, 1.2, .06, .86, 4, GrandmothersHome.Walnut, 168, Wares.Book, light: .2);
    }
}
