/*
 * Draws a glass building with a tower at each end, and the street before it. Scenery lays sky,
 * roofs and neighbouring houses first, then the building, then taxis, lamps and people in front.
 * Draw needs only a canvas and inks, so the building can be shown without a stage, open or closed.
 * Glass, Tower and Badge share its coordinates, with the ground at y = 0 and heights negative.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Battery from outside: five storeys of glass between two stair towers, and the gun at the door.</summary>
public static class BatteryFront
{
    /// <summary>
    /// A bay is 2.66 / 14 = .19 wide. The hall's bays 5 to 8 and the doors rely on this: they reach
    /// from -.38 to .38.
    /// </summary>
    const int Floors = 5, Bays = 14;
    const double Half = 1.33, Storey = .158, Top = Floors * Storey;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 301, disc: .155);
        stage.FarRoofs(seed: 302, tall: 1);
        stage.Mist(.5);
        stage.Row(-.03, .2, storey: .083, seed: 303);
        stage.Row(.80, 1, storey: .083, seed: 304);
        stage.Stand(.5, 1, c => Draw(c, inks, isOpen: true));
        stage.Glow(.5, .1, 1.5, inks.Lamp, .4 * inks.Dark);
        stage.Taxi(.055, .17);
        stage.Taxi(.155, .17);
        stage.Taxi(.81, .17);
        stage.Lamp(.245, .5);
        stage.Lamp(.755, .5);
        stage.Cannon(.5, .25);
        stage.Umbrella(.40, .27, Inks.Copper);
        stage.Traveller(.585, .26, mirrored: true);
        if (inks.IsDay) stage.Umbrella(.935, .28, Inks.Ochre);
    }

    /// <summary>The building alone, one unit high.</summary>
    public static void Draw(SKCanvas c, Inks inks, bool isOpen)
    {
        Glass(c, inks, isOpen);
        // A tower is .17 to either side of its centre, so its inner wall meets the glass exactly
        // at Half.
        foreach (var side in (int[])[-1, 1]) c.At(side * (Half + .17), 0, 1, tower => Tower(tower, inks));
        Badge(c, inks);
    }

    static void Glass(SKCanvas c, Inks inks, bool isOpen)
    {
        const double Bay = Half * 2 / Bays;
        var (frame, slab) = (inks.Outdoors(Color("#5E4A56")), inks.Outdoors(Color("#F0DCCB")));
        // The fixed seed gives the same windows at every drawing.
        var random = new Random(305);
        for (var floor = 0; floor < Floors; floor++)
        {
            var foot = -floor * Storey;
            for (var i = 0; i < Bays; i++)
            {
                var x = -Half + i * Bay;
                // The single & matters: the random number is drawn even when the house is closed,
                // so the later draws for display and brightness stay in step between open and
                // closed.
                var isLit = isOpen & (floor == 0 || random.NextDouble() < inks.ByLight(.45, .75));
                var (shown, light) = (random.Next(9), random.NextDouble() * .5);
                var isHall = i is >= 5 and <= 8;
                c.Rectangle(x, foot - Storey, Bay, Storey, isLit && !isHall
                    ? Mix(inks.Lamp, inks.Shine, inks.ByLight(.5, .1) + light)
                    : Mix(inks.Outdoors(Color("#6FA3A8")), inks.SkyMiddle, isHall ? .2 : light));
                if (isHall || !isLit) continue;
                // On the ground floor the remainder wraps shown round, so each lit window there
                // has a display and the list must not be empty. Higher up, a number past the end
                // of the list puts a person at the window instead.
                if (floor == 0 || shown < Displays.All.Count) c.At(x + Bay / 2, foot, Storey, window => Displays.All[shown % Displays.All.Count](window, frame.Alpha(.8)));
                else c.Bust(x + Bay / 2, foot, .08, inks.Ink);
            }
            // The flights join into a zigzag: floor 1 climbs from .3 to -.3, and floor 2 starts at
            // -.3. The lowest and the top floor have none.
            var side = floor % 2 == 0 ? 1 : -1;
            if (floor is 0 or Floors - 1) continue;
            c.Line(side * -.3, foot, side * .3, foot - Storey, slab, .03);
            c.Line(side * -.3, foot - .03, side * .3, foot - Storey - .03, inks.Ink, .008);
        }
        // Frames and slabs come after the panes to cover their joints.
        for (var i = 0; i <= Bays; i++) c.Rectangle(-Half + i * Bay - .005, -Top, .01, Top, frame);
        for (var floor = 1; floor <= Floors; floor++) c.Rectangle(-Half, -floor * Storey - .01, Half * 2, floor == Floors ? .035 : .022, slab);

        // The doors, under a roof of their own.
        c.Rectangle(-.38, -Storey, .76, Storey, isOpen ? Mix(inks.Lamp, inks.Shine, .6) : inks.Pane);
        for (var i = 0; i <= 6; i++) c.Rectangle(-.38 + i * .125, -Storey, .012, Storey, frame);
        c.Shape($"M-.48,{-Storey - .035}H.48L.42,{-Storey + .01}H-.42z", slab);
    }

    /// <summary>Stairs behind a strip of glass.</summary>
    static void Tower(SKCanvas c, Inks inks)
    {
        const double Wide = .17, High = .93;
        var wall = inks.Outdoors(Color("#D39A8F"));
        c.Rectangle(-Wide, -High, Wide * 2, High, wall);
        c.Rectangle(Wide * .5, -High, Wide * .5, High, Mix(wall, inks.Ink, .25));
        c.Rectangle(-Wide - .02, -High - .015, Wide * 2 + .04, .035, Mix(wall, inks.Shine, .4));
        c.Rectangle(-.085, -High + .09, .14, High - .16, inks.ByLight(inks.Pane, Mix(inks.Pane, inks.Horizon, .5)));
        for (var i = 0; i < 8; i++)
        {
            // Each flight starts where the last one ended: i = 0 climbs to x = .055 at -.182, and
            // i = 1 sets out from there.
            var (y, side) = (-.09 - i * .092, i % 2 == 0 ? 1 : -1);
            c.Line(-.015 - side * .07, y, -.015 + side * .07, y - .092, wall, .016);
        }
    }

    /// <summary>Cannon balls in a pile: the sign of the house.</summary>
    static void Badge(SKCanvas c, Inks inks)
    {
        // Everything here hangs on Top and rises with the storeys, while a tower's height is a
        // number of its own.
        foreach (var x in (double[])[-.1, .09]) c.Rectangle(x, -Top - .05, .012, .06, inks.Ink);
        c.RoundRectangle(-.2, -Top - .18, .4, .145, .02, inks.Outdoors(Color("#3E3044")));
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-.05, .07), (0, .07), (.05, .07), (-.025, .107), (.025, .107), (0, .144)])
            c.Oval(x, -Top - y, .021, .021, Inks.Ochre);
    }
}
