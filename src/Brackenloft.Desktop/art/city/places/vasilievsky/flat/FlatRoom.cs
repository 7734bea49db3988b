/*
 * Paints the living room of the flat in layers, back to front. Scenery sets the order, from
 * wallpaper and skirting to the switched-off television, and whatever is drawn later covers what
 * is already there. Positions across are fractions of the stage's width, while the callbacks given
 * to Stand draw in local units, where negative y points up. No state is kept here; the colours are
 * taken from the stage's Inks on every call.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The room: a carpet on the wall, four pillows on the bed, and a balcony door with a will of its own.</summary>
public static class FlatRoom
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.RoomWallpaper();
        stage.Skirting();
        Carpet(stage, .145);
        Bed(stage, .028);
        stage.YardWindow(.43, .60, .30, .90, panes: 3);
        stage.Radiator(.45, .58, .2, socks: false);
        BalconyDoor(stage, .655);
        stage.Shelf(.80, .975, .06, .90, 4, GrandmothersHome.Walnut, 168, Wares.Book, light: .2);
        TeaTable(stage, .352);
        // The shade shares the table's .352, so move both together or the lamp no longer hangs
        // over the cloth.
        stage.SilkShade(.352, .80);
        stage.Block(.700, .785, 0, .30, inks.Indoors(GrandmothersHome.Walnut));
        // The set stands at .30, the top of the walnut block drawn just before it, and close to
        // that block's middle: (.700 + .785) / 2 = .7425.
        stage.Television(.742, .24, .30, isOn: false);
    }

    static void Carpet(Stage stage, double at) => stage.Stand(at, .56, c =>
    {
        var inks = stage.Inks;
        var (red, cream, blue) = (inks.Indoors(Color("#A83C2C")), inks.Indoors(Color("#EBCB92")), inks.Indoors(Color("#2B4A66")));
        // The fringe goes down first. It starts at .48 and the red field ends at .5, so the carpet
        // hides its upper ends and no gap shows.
        for (var x = -1.26; x < 1.28; x += .06) c.Line(x, .48, x, .58, cream, .02);
        c.Rectangle(-1.3, -.5, 2.6, 1, red);
        c.Frame(-1.2, -.41, 2.4, .82, 0, cream, .025);
        c.Frame(-1.06, -.29, 2.12, .58, 0, blue, .06);
        for (var i = -7; i <= 7; i++)
        {
            // The path starts at the left corner, .05 before the centre. For i = 7 the centre is
            // 1.099 and the right corner 1.149, still inside the cream frame at 1.2.
            foreach (var y in (double[])[-.35, .35]) c.Shape($"M{i * .157 - .05},{y}l.05,-.04l.05,.04l-.05,.04z", cream);
        }
        foreach (var x in (double[])[-.62, 0, .62])
        {
            c.Shape($"M{x - .34},0l.34,-.24l.34,.24l-.34,.24z", blue);
            c.Shape($"M{x - .24},0l.24,-.17l.24,.17l-.24,.17z", cream);
            c.Shape($"M{x - .13},0l.13,-.09l.13,.09l-.13,.09z", red);
        }
    }, above: .66);

    static void Bed(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Bed(at, .38, Color("#3F7F86"));
        // Position and size repeat those of the bed, so the pillows and lace are measured in the
        // same units as the bed beneath them.
        stage.Stand(at, .38, c =>
        {
            // Three pillows from the bottom up, each narrower than the last. The first has its
            // upper corners at -.62 - .3 = -.92 and the second starts at -.88, so it overlaps the
            // first instead of floating.
            foreach (var (x, y, wide) in (ReadOnlySpan<(double, double, double)>)[(.14, -.62, 1.1), (.24, -.88, .9), (.36, -1.1, .66)])
            {
                c.Shape($"M{x},{y}q.06,-.14 -.02,-.3Q{x + wide / 2},{y - .24} {x + wide + .02},{y - .3}q-.08,.16 -.02,.3Q{x + wide / 2},{y + .06} {x},{y}z", inks.Indoors(Color("#FBF3E2")));
                c.Outline($"M{x + .06},{y}Q{x + wide / 2},{y + .05} {x + wide - .06},{y}", inks.Ink.Alpha(.35), .025);
            }
            foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(.05, -1), (3.55, -.8)]) c.Oval(x, y, .09, .09, Inks.Ochre);
            c.Lace(1.1, 3.5, -.4, .18, inks.Indoors(Inks.Paper));
        });
    }

    static void BalconyDoor(Stage stage, double at)
    {
        var inks = stage.Inks;
        var paint = inks.Indoors(GrandmothersHome.Enamel);
        stage.Block(at - .043, at + .043, 0, .96, paint);
        // A darker block .002 wider on each side than the leaf painted next; what stays uncovered
        // is the seam between frame and door.
        stage.Block(at - .036, at + .036, .02, .935, Mix(paint, inks.Ink, .3));
        stage.Block(at - .034, at + .034, .02, .925, paint);
        // A middle of -.9 puts the ship off the left edge, so the pane looks along the houses to
        // its right.
        stage.Glass(at - .024, at + .024, .37, .87, view => FlatYard.Scenery(view, -.9));
        stage.Block(at - .024, at + .024, .08, .30, Mix(paint, inks.Ink, .14));
        stage.Stand(at - .029, .1, c =>
        {
            c.Rectangle(-.08, -.5, .16, 1, Inks.Ochre);
            c.Rectangle(-.08, -.1, .6, .16, Inks.Ochre);
        }, above: .42);
    }

    static void TeaTable(Stage stage, double at) => stage.Stand(at, .34, c =>
    {
        var inks = stage.Inks;
        var cloth = inks.Indoors(Inks.Paper);
        foreach (var x in (double[])[-.6, .52]) c.Rectangle(x, -.9, .08, .9, inks.Ink);
        c.Shape($"M-.92,-1H.92L1,-.5H-1z", cloth);
        c.Lace(-1, 1, -.52, .2, cloth);
        c.Shape($"M-.36,-1C-.6,-1.1 -.6,-1.4 -.36,-1.46H0C.24,-1.4 .24,-1.1 0,-1z", inks.Indoors(Color("#3F6FA0")));
        c.Outline($"M.14,-1.2Q.3,-1.2 .34,-1.42M-.5,-1.36q-.2,.02 -.16,.16t.18,.1", inks.Indoors(Color("#3F6FA0")), .07);
        c.Oval(-.18, -1.5, .07, .06, Inks.Ochre);
        c.Rectangle(.46, -1.16, .22, .16, inks.Indoors(Color("#3F6FA0")));
    });
}
