/*
 * Paints the yard between the blocks, by day or night, from the sky forward: crane, distant slab
 * and mist, then the far block, the near block, the three doors, cars, birch and ship. The doors
 * are painted by CourtyardDoors onto the plain foot of the far block, so they have to follow it.
 * Both blocks share one way of painting a window, which takes its chances from a generator seeded
 * for each block, so the same windows keep their places at each drawing.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Between four slabs: three lit doors, one's own entrance, and a ship that rings.</summary>
public static class Courtyard
{
    /// <summary>
    /// Both are shares of the ground height. Five storeys of .15 over a base of .34 reach 1.09, so
    /// the top row is cut by the picture's edge.
    /// </summary>
    const double Storey = .15, Base = .34;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 621, disc: .265);
        stage.TowerCrane(.235, .93, inks.Outdoors(Color("#E0A43C")), reach: .42);
        stage.Slab(.19, .037, NewDistrict.PaintedSlab(inks, 28, 16, 3, 622));
        stage.Mist(.5, .5);
        FarBlock(stage, .325);
        // The near block ends at .205 and the far one starts at .325. The gap between them is
        // where crane and slab stay visible.
        OwnBlock(stage, .205);
        CourtyardDoors.Shop(stage, .415);
        CourtyardDoors.FoamBar(stage, .565);
        CourtyardDoors.Pizzeria(stage, .69);
        stage.Car(.262, .14, inks.Outdoors(Color("#C9A070")), above: .03);
        // This car has no height above the ground and comes after the other, so it stands nearer
        // and may cover it.
        stage.Car(.215, .16, inks.Outdoors(Color("#7FA0A8")));
        stage.YoungBirch(.335, .62);
        PlayShip.Draw(stage, .885, .94);
        if (inks.IsDay) stage.Traveller(.49, .37, mirrored: true, luggage: Inks.Ochre);
    }

    /// <summary>The far block is too high for any picture: six rows of it have to do.</summary>
    static void FarBlock(Stage stage, double from) => stage.Stand(from, 1, c =>
    {
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#D6D0BA"), Mix(inks.Walls[3], inks.Back, .3));
        var (shade, joint, trim) = (Mix(wall, inks.Ink, .3), Mix(wall, inks.Ink, .13), Mix(Color("#D99A4E"), wall, inks.ByLight(.2, .8)));
        var random = new Random(623);
        // The block runs to the right edge of the stage. A Stand of size 1 counts in ground
        // heights, hence the division by Ground.
        var wide = stage.Across(1 - from) / stage.Ground;
        c.Rectangle(0, -1, wide, 1, wall);
        for (var floor = 0; floor < 5; floor++)
        {
            // The upper edge of the storey: -.49 for floor 0, -1.09 for floor 4.
            var y = -Base - (floor + 1) * Storey;
            c.Rectangle(0, y + Storey, wide, .006, joint);
            for (var (x, i) = (.04, 0); x < wide; x += .2, i++)
            {
                c.Rectangle(x - .02, y, .004, Storey, joint);
                // Bays repeat in fours as window, loggia, loggia, window, so both kinds appear in
                // pairs along the wall.
                if (i % 4 is 1 or 2) Loggia(c, inks, random, x - .016, y, trim, shade);
                else Pane(c, inks, random, x + .035, y + .03, .095, .085);
            }
        }
        // The base comes after the storeys and gives them a clean lower edge. The strip at the
        // corner comes last to run unbroken over both.
        c.Rectangle(0, -Base, wide, Base, shade);
        c.Rectangle(0, -Base, wide, .02, Mix(wall, inks.Shine, .2));
        c.Rectangle(0, -1, .03, 1, shade);
    });

    /// <summary>
    /// A window is lit when its first draw is below inks.Lit: about a third of them at .3, none at
    /// 0.
    /// </summary>
    static void Pane(SKCanvas c, Inks inks, Random random, double x, double y, double wide, double high)
    {
        // All three draws are made even for a dark window. Were the last two taken only when lit,
        // a change in the light would shift the generator and rearrange all the windows after it.
        var (light, tone, who) = (random.NextDouble(), random.NextDouble(), random.Next(6));
        var lit = light < inks.Lit;
        c.Rectangle(x - .008, y - .008, wide + .016, high + .016, inks.Outdoors(Inks.Paper));
        c.Rectangle(x, y, wide, high, lit ? Mix(inks.Lamp, inks.Shine, tone * .6) : Mix(inks.Pane, inks.SkyMiddle, tone * .2));
        // Two values in six put somebody in a lit window. The bar that follows is drawn in front
        // of them.
        if (lit && who < 2) c.Bust(x + wide * .35, y + high, .05, inks.Ink);
        c.Rectangle(x + wide * .62, y, .006, high, inks.Outdoors(Inks.Paper));
    }

    /// <summary>
    /// Uses four draws, three in Pane and one for the washing, and hangs washing in three cases of
    /// five. The parapet comes last and hides the lowest .02 of the window.
    /// </summary>
    static void Loggia(SKCanvas c, Inks inks, Random random, double x, double y, SKColor trim, SKColor shade)
    {
        c.Rectangle(x, y, .192, Storey, Mix(shade, inks.Ink, .35));
        Pane(c, inks, random, x + .05, y + .03, .09, .085);
        var things = random.Next(5);
        SKColor[] cloth = [Color("#5F9A9C"), Inks.Paper, Color("#D9A95B"), Color("#6E8FB4")];
        if (things < 3)
        {
            c.Line(x, y + .025, x + .192, y + .025, inks.Outdoors(Inks.Paper), .004);
            // The one draw sets both length and colour by shifting the sequence: with things = 2
            // the first piece is .067 long and the second .035. The longest ends at .092, just
            // above the parapet at .095.
            for (var i = 0; i < 4; i++) c.Rectangle(x + .014 + i * .044, y + .025, .034, .035 + (i + things) % 3 * .016, inks.Outdoors(cloth[(i + things) % 4]));
        }
        c.Rectangle(x, y + Storey - .055, .192, .055, trim);
        c.Rectangle(x, y + Storey - .055, .192, .008, Mix(trim, inks.Ink, .3));
    }

    /// <summary>The near block with entrance number 3.</summary>
    static void OwnBlock(Stage stage, double to)
    {
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#8FB0AE"), Color("#2C4654"));
        var (shade, light) = (Mix(wall, inks.Ink, .3), Mix(wall, inks.Shine, .3));
        stage.Block(0, to, 0, 1, wall);
        // The origin is the block's right edge, so x is negative in here and the entrance keeps
        // its distance from the corner if the block gets wider.
        stage.Stand(to, 1, c =>
        {
            var random = new Random(624);
            c.Rectangle(-.05, -1, .05, 1, shade);
            foreach (var y in (double[])[-.98, -.72]) foreach (var x in (double[])[-1.24, -.32]) Pane(c, inks, random, x, y, .18, .17);
            // The joints fall at -.10, -.52 and -.94. They come before the entrance, which covers
            // the lower part of the middle one.
            for (var x = -.3; x > -1.4; x -= .42) c.Rectangle(x + .2, -1, .006, 1, shade);
            c.Rectangle(-1.4, -.07, 1.35, .07, shade);
            c.Rectangle(-.93, -.62, .42, .62, light);
            c.Rectangle(-.89, -.50, .34, .50, inks.Ink);
            c.Rectangle(-.87, -.48, .30, .48, inks.Outdoors(Color("#3F6470")));
            c.Rectangle(-.83, -.44, .09, .3, inks.ByLight(Mix(inks.Pane, inks.Shine, .3), inks.Lamp));
            c.Rectangle(-.62, -.27, .02, .09, inks.Outdoors(Inks.Paper));
            c.RoundRectangle(-.48, -.36, .055, .11, .01, inks.Ink);
            c.Shape($"M-1.02,-.62L-.98,-.69H-.46L-.42,-.62z", inks.Ink);
            c.RoundRectangle(-.80, -.91, .16, .19, .02, inks.Outdoors(Color("#F4EEE0")));
            // The number, the lamp and its glow are all centred on -.72, the middle of the door.
            c.Digit(3, -.72, -.815, .13, inks.Ink, .17);
            c.Oval(-.72, -.61, .06, .018, Mix(inks.Lamp, inks.Shine, .5));
            c.Glow(-.72, -.56, .7, .55, inks.Lamp, .6 * inks.Dark);
        });
    }
}
