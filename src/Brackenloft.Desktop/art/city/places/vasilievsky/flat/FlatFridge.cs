/*
 * Draws the open fridge as the lamp of a dark kitchen, and also the closed fridge that other rooms
 * borrow. Kitchen works with two stages: a dimmed copy for the wall, tiles, dresser and table, and
 * the unchanged one for the light, the window and the fridge. Open builds the fridge from back to
 * front, and the things inside it make a face: plates for eyes, olives for pupils, sausage for a
 * mouth. The empty fridge runs through the same path without the food.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The fridge, open. It is older than you, it hums, and it has an opinion about what you keep in it.</summary>
public static class FlatFridge
{
    static readonly SKColor Cold = Color("#BDF4E6");

    public static void Scenery(Stage stage) => Kitchen(stage, isEmpty: false);

    /// <summary>Two clean plates are left in it, and nothing that it could smile with.</summary>
    public static void EmptyScenery(Stage stage) => Kitchen(stage, isEmpty: true);

    static void Kitchen(Stage stage, bool isEmpty)
    {
        // The only light in the kitchen is the fridge's own.
        var dim = stage with { Inks = stage.Inks with { Dark = 1.5 + .3 * stage.Inks.Dark } };
        dim.BackWall(Color("#4FA79C"));
        FlatKitchen.Checks(dim);
        // The beam falls on the wall and tiles only, because the window, dresser and table are
        // painted over it afterwards.
        Light(stage, .90);
        stage.YardWindow(.045, .195, .42, .90);
        FlatKitchen.Dresser(dim, .31);
        FlatKitchen.TeaTable(dim, .53);
        Open(stage, .90, isEmpty);
    }

    /// <summary>Seen from the other end of the kitchen, a little more than half as wide as tall. It looks back.</summary>
    public static void Closed(Stage stage, double at, double tall) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        var enamel = inks.Indoors(GrandmothersHome.Enamel);
        var shade = Mix(enamel, inks.Ink, .3);
        foreach (var x in (double[])[-.2, .14]) c.Rectangle(x, -.05, .06, .05, inks.Ink);
        // The darker body is .54 wide and the front laid over it .5, so a strip of .04 stays
        // visible on the right as the fridge's side.
        c.RoundRectangle(-.27, -1, .54, .96, .13, shade);
        c.RoundRectangle(-.27, -1, .5, .96, .13, enamel);
        c.Rectangle(-.27, -.24, .5, .016, shade);
        c.Rectangle(.15, -.72, .03, .3, Mix(shade, inks.Ink, .4));
        foreach (var x in (double[])[-.15, .02]) c.Oval(x, -.76, .034, .038, inks.Indoors(Color("#2F6F78")));
        c.Outline($"M-.17,-.64Q-.06,-.58 .05,-.64", Mix(shade, inks.Ink, .3), .026);
    });

    static void Light(Stage stage, double at)
    {
        var (x, y) = (stage.Across(at), stage.Up(.6));
        // Three wedges spread from the fridge to a little past the left edge, each narrower and
        // stronger than the one before. Where they overlap they add up: 1 - .93 * .90 * .88 is
        // about .26 of the cold colour, fading outward in steps.
        foreach (var (top, foot, strength) in (ReadOnlySpan<(double, double, double)>)[(1.5, -.6, .07), (1.15, -.2, .10), (.95, .1, .12)])
        {
            stage.Canvas.Shape($"M{x},{y}L{stage.Across(-.02)},{stage.Up(top)}V{stage.Up(foot)}z", Cold.Alpha(strength));
        }
        stage.Glow(at, .5, 2.2, Cold, .6);
    }

    static void Open(Stage stage, double at, bool isEmpty) => stage.Stand(at, .97, c =>
    {
        var inks = stage.Inks;
        // Takes its shade from the undimmed inks: .08 of ink when Dark is 0, .18 when it is 1.
        // With the dimmed ones the fridge would sink into its own kitchen.
        var enamel = Mix(GrandmothersHome.Enamel, inks.Ink, .08 + .1 * inks.Dark);
        foreach (var x in (double[])[-.26, .2]) c.Rectangle(x, -.05, .07, .05, inks.Ink);
        c.RoundRectangle(-.34, -1, .68, .96, .14, enamel);
        c.RoundRectangle(-.285, -.95, .57, .86, .09, Color("#F4FFFB"));
        Shelves(c);
        // The plates stay in both cases, so the eyes do too. Without the sausage the mouth becomes
        // a nearly level line at the same place.
        if (isEmpty) c.Outline($"M-.14,-.43L.13,-.44", Color("#8CC4C4"), .02);
        else Food(c);
        Door(c, inks, enamel);
        // Comes after the door, whose panel would otherwise cover it. The glow follows last and
        // lies over everything, food included.
        if (!isEmpty) FoodInDoor(c);
        c.Glow(0, -.55, .8, .8, Cold, .35);
    });

    /// <summary>With two plates on the middle one.</summary>
    static void Shelves(SKCanvas c)
    {
        var glass = Color("#8CC4C4");
        c.RoundRectangle(-.25, -.93, .5, .13, .04, Color("#BFE6EA"));
        c.Rectangle(-.05, -.84, .1, .016, glass);
        foreach (var x in (double[])[-.135, .135])
        {
            c.Oval(x, -.665, .098, .088, glass);
            c.Oval(x, -.665, .084, .074, SKColors.White);
        }
        foreach (var y in (double[])[-.575, -.36]) c.Rectangle(-.285, y, .57, .014, glass);
        c.Rectangle(-.285, -.155, .57, .065, Color("#BFE6EA"));
    }

    /// <summary>An olive on each plate, and a ring of sausage that nobody put there on purpose.</summary>
    static void Food(SKCanvas c)
    {
        foreach (var x in (double[])[-.135, .135])
        {
            // The olives sit .02 left of the plates' middles and slightly low, which makes the
            // fridge look into the room.
            c.Oval(x - .02, -.655, .038, .036, Color("#3C4A22"));
            c.Oval(x - .026, -.662, .011, .011, Color("#D9824A"));
        }
        // The curve's lowest point is at -.40, and half its thickness of .062 brings it to -.369,
        // just above the shelf at -.36. A thicker sausage would sink into the shelf.
        c.Outline($"M-.2,-.49C-.14,-.37 .14,-.37 .2,-.49", Color("#B5553C"), .062);
        c.Outline($"M-.17,-.475C-.1,-.4 .08,-.395 .15,-.455", Color("#E09A7C"), .012);
        c.Rectangle(-.25, -.3, .09, .14, Color("#E0A43C"));
        c.Oval(-.07, -.22, .075, .07, Color("#8FB86A"));
        c.RoundRectangle(.03, -.29, .075, .13, .02, Color("#7A9A5A"));
        c.Shape($"M.13,-.16v-.08l.12,-.05v.13z", Color("#F2C65A"));
    }

    static void Door(SKCanvas c, Inks inks, SKColor enamel)
    {
        var shade = Mix(enamel, inks.Ink, .25);
        c.Shape($"M-.34,-.9V-.1L-.72,-.0V-.88Q-.72,-1.02 -.6,-1.01L-.42,-.985Q-.34,-.97 -.34,-.9z", shade);
        c.Shape($"M-.37,-.88V-.14L-.68,-.06V-.86Q-.68,-.96 -.6,-.955L-.43,-.935Q-.37,-.93 -.37,-.88z", Mix(enamel, Cold, .7));
        // Each shelf starts at y on the outer edge and ends at y + drop by the hinge. The lowest
        // rises from -.15 to -.21, the highest barely falls, and so they lean together as the door
        // turns away.
        foreach (var (y, drop) in (ReadOnlySpan<(double, double)>)[(-.77, .005), (-.46, -.015), (-.15, -.06)]) c.Shape($"M-.68,{y}L-.37,{y + drop}v.05L-.68,{y + .06}z", shade);
    }

    static void FoodInDoor(SKCanvas c)
    {
        // The eggs' centres are at -.80 with a radius of .03, so the first touches the top shelf
        // at -.77. The tiny step in y follows the shelf's slope.
        for (var i = 0; i < 4; i++) c.Oval(-.63 + i * .07, -.80 + i * .002, .03, .03, Color(i == 2 ? "#D9A06A" : "#FFF8EA"));
        foreach (var (x, tall, color) in (ReadOnlySpan<(double, double, string)>)[(-.65, .2, "#2F6F5C"), (-.56, .23, "#FFFFFF"), (-.47, .17, "#C98A2B")])
        {
            // Bottles stand on -.46, the middle shelf. The body takes .65 of the height and the
            // neck .4, so they overlap by .05 and no gap shows: a bottle of .2 has .13 and .08.
            c.RoundRectangle(x, -.46 - tall * .65, .065, tall * .65, .015, Color(color));
            c.Rectangle(x + .02, -.46 - tall, .025, tall * .4, Color(color));
        }
        c.RoundRectangle(-.64, -.34, .1, .2, .02, Color("#7FB5C4"));
        c.RoundRectangle(-.5, -.31, .09, .15, .02, Color("#E08A4A"));
    }
}
