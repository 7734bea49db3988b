/*
 * Draws numbered streets seen from the front, with tall house fronts between them and something
 * waiting at the far end of each street. Scenery lays down the sky, then three streets through
 * Street, then the four fronts from Block that stand between them, and last the lamps and people.
 * Street takes the thing at its end as a callback (Ship, Masts or Beacon), and Outlook reuses the
 * same Street and callbacks for views from indoors. Figures placed with Stand are drawn in units
 * of the size given there, with the foot at zero and height counted in negative y.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Streets that have numbers instead of names. They are perfectly straight, and at the end of one of them a ship is parked.</summary>
public static class Vasilievsky
{
    /// <summary>
    /// The height of one storey as a share of the stage's Ground, and also the unit in which houses
    /// are drawn. Street and Block both scale by it, so the near fronts and the receding ones keep
    /// the same storey height.
    /// </summary>
    const double Storey = .148;
    const int Floors = 5;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 221, disc: .15);
        var (mint, cream, blue) = (Paint(inks, "#9CC4B2"), Paint(inks, "#E8D29A"), Paint(inks, "#86A6BC"));
        Street(stage, .085, .215, cream, mint, Masts);
        Street(stage, .325, .595, mint, cream, Ship);
        Street(stage, .785, .915, cream, blue, Beacon);
        // The fronts fill exactly what the streets leave free: the first street runs from .085 to
        // .215, the next front from .215 to .325, and so on. Move one edge and its neighbour has
        // to move too. The outermost fronts run .06 past the stage and have a number only on their
        // inner corner.
        Block(stage, -.06, .085, cream, 222, null, 4);
        Block(stage, .215, .325, mint, 223, 5, 6);
        Block(stage, .595, .785, cream, 224, 7, 8);
        Block(stage, .915, 1.06, blue, 225, 9, null);
        stage.MetroPavilion(.69, MetroLine.Green);
        stage.Lamp(.27, .6);
        if (inks.IsDay)
        {
            stage.Umbrella(.155, .34, Inks.Ochre);
            stage.Traveller(.38, .35);
            stage.Umbrella(.555, .34, Inks.Copper);
            // The two stand at mirrored places, since .024 and .976 add up to 1, and the second is
            // drawn mirrored.
            Friend(stage, .024, mirrored: false);
            Friend(stage, .976, mirrored: true);
        }
        else stage.Person(.25, .36);
    }

    public static void Ground(Floor floor)
    {
        floor.Wet();
        floor.Seams(.46, floor.Inks.Shine, .12, -.1, .3, .62, 1.02);
    }

    /// <summary>What the shop has before its window.</summary>
    public static void TowardsTheShip(Stage view) => Outlook(view, Ship);

    /// <summary>What the canteen looks out on, one street further along.</summary>
    public static void TowardsTheMasts(Stage view) => Outlook(view, Masts);

    static void Outlook(Stage view, Action<Stage> end)
    {
        view.Heaven(seed: 226, disc: .5);
        // The street is made wider than the view by .14 on both sides, so no front from Block is
        // needed. Its middle stays at .5, and whatever lies at the end stays centred.
        Street(view, -.14, 1.14, Paint(view.Inks, "#9CC4B2"), Paint(view.Inks, "#E8D29A"), end);
    }

    /// <summary>
    /// By day the colour is used as given. Otherwise only .14 of it is mixed into a wall colour
    /// from the inks, so the houses keep a trace of their own paint in the dark.
    /// </summary>
    static SKColor Paint(Inks inks, string day) => inks.ByLight(Color(day), Mix(inks.Walls[4], Color(day), .14));

    /// <summary>A street running away from the reader, and what lies at its end.</summary>
    static void Street(Stage stage, double from, double to, SKColor left, SKColor right, Action<Stage> end) => stage.Glass(from, to, 0, 1, street =>
    {
        var inks = stage.Inks;
        // What lies at the end is drawn first, so that the mist veils it and the houses can stand
        // in front of it.
        end(street);
        street.Mist(.4, .8);
        foreach (var (isLeft, wall) in (ReadOnlySpan<(bool, SKColor)>)[(true, left), (false, right)])
        {
            street.Recede(isLeft, .5, Storey, c =>
            {
                // Counts down from the farthest house to the nearest, so that nearer ones are
                // painted over those behind them. Houses are 5.2 wide and start 5.2 apart, so they
                // touch without a gap: number 8 begins at 41.6.
                for (var i = 8; i >= 0; i--)
                {
                    // One side is darkened more than the other, .24 against .1, which makes the
                    // light seem to come from one side. Then each house fades toward the horizon
                    // by .07 per step: nothing for the nearest, .56 for the farthest.
                    var paint = Mix(Mix(wall, inks.Ink, isLeft ? .24 : .1), inks.Horizon, i * .07);
                    c.At(i * 5.2, 0, 1, house => new House(5.2, Floors, paint, 230 + i, Fine: false).Draw(house, inks));
                }
            });
        }
    });

    /// <summary>A whole front between two streets. Every corner says which street one is about to miss.</summary>
    static void Block(Stage stage, double from, double to, SKColor wall, int seed, int? left, int? right) => stage.Stand(from, Storey, c =>
    {
        const double Top = Floors + .25;
        var inks = stage.Inks;
        // Turns a share of the stage's width into storey units, the unit of this drawing. With a
        // Ground of 800 one unit is 118.4, so a front that is 592 across gets a width of 5.
        var width = stage.Across(to - from) / (stage.Ground * Storey);
        new House(width, Floors, wall, seed).Draw(c, inks);
        // The right strip starts at width - 1 because strips are one unit wide, which puts it
        // flush with the corner. A front with two numbers must be at least 2 wide to keep its
        // strips apart.
        foreach (var (number, x) in (ReadOnlySpan<(int?, double)>)[(left, 0), (right, width - 1)])
        {
            if (number is not { } figure) continue;
            // The lighter strip runs from -5.05 down to -1.25, short of the roof and clear of the
            // street door's storey.
            c.Rectangle(x, -Top + .2, 1, Top - 1.45, Mix(wall, inks.Shine, inks.ByLight(.35, .12)));
            c.RoundRectangle(x + .04, -4.36, .92, 1.3, .12, Inks.Paper);
            c.RoundRectangle(x + .1, -4.3, .8, 1.18, .08, inks.ByLight(Color("#234E80"), Color("#1C3C66")));
            // The digit is centred at -3.71, the middle of both plates: -4.36 + .65 and -4.3 +
            // .59. Move the three together.
            c.Digit(figure, x + .5, -3.71, .86, Inks.Paper, .15);
        }
    });

    /// <summary>She came up the river at night, and nobody has asked her to move.</summary>
    static void Ship(Stage stage) => stage.Stand(.5, 1, c =>
    {
        var inks = stage.Inks;
        var red = inks.ByLight(Inks.Red, Color("#8E3328"));
        var (shade, white) = (Mix(red, inks.Ink, .35), inks.ByLight(Inks.Paper, Color("#8C93A0")));
        c.Line(0, -1, 0, -.9, inks.Ink, .014);
        c.Rectangle(-.3, -.93, .6, .3, white);
        c.Rectangle(0, -.93, .3, .3, Mix(white, inks.Ink, .2));
        c.Rectangle(-.4, -.94, .8, .025, inks.Ink);
        for (var i = 0; i < 6; i++) c.Rectangle(-.27 + i * .092, -.89, .08, .08, inks.ByLight(inks.Pane, inks.Lamp));
        // The hull goes over the white deckhouse and hides its lower part. Its two halves meet at
        // x = 0, and the second is the darker one, which gives the bow its edge.
        c.Shape($"M0,-.78Q-.3,-.76 -.52,-.68C-.46,-.4 -.1,-.24 -.05,0H0z", red);
        c.Shape($"M0,-.78Q.3,-.76 .52,-.68C.46,-.4 .1,-.24 .05,0H0z", shade);
        c.Outline($"M-.505,-.63Q-.3,-.7 0,-.72Q.3,-.7 .505,-.63", white, .02);
        foreach (var side in (int[])[-1, 1])
        {
            c.Oval(side * .24, -.54, .035, .045, inks.Ink);
            c.At(side * .24, -.44, .11, anchor => Emblems.Anchor(anchor, inks.Ink));
        }
        c.Line(0, -.78, 0, 0, Mix(red, inks.Shine, .45), .012);
        for (var y = -.36; y < -.1; y += .045) c.Rectangle(.014, y, .03, .01, white);
    });

    /// <summary>The school ship, her sails rolled up.</summary>
    static void Masts(Stage stage) => stage.Stand(.5, 1, c =>
    {
        var ink = Mix(stage.Inks.Ink, stage.Inks.Back, .25);
        c.Shape($"M-.016,0L-.006,-.96H.006L.016,0z", ink);
        // Each pair is a yard's height above the ground and half its length, from the short top
        // yard to the long lowest one. Heights are negated when drawn.
        foreach (var (y, half) in (ReadOnlySpan<(double, double)>)[(.86, .13), (.74, .19), (.60, .25), (.44, .3)])
        {
            foreach (var side in (int[])[-1, 1])
            {
                c.Outline($"M0,{-y - .09}L{side * half},{-y}", ink, .005);
                c.Shape($"M0,{-y}H{side * half}Q{side * half * .5},{-y + .05} 0,{-y + .035}z", stage.Inks.ByLight(Inks.Paper, Color("#6E7C8C")));
            }
            c.Line(-half, -y, half, -y, ink, .014);
        }
    });

    /// <summary>The old harbour light, with the bows of other ships for ears.</summary>
    static void Beacon(Stage stage) => stage.Stand(.5, 1, c =>
    {
        var inks = stage.Inks;
        var stone = inks.ByLight(Color("#C98A64"), Color("#5C5260"));
        c.Shape($"M-.055,0L-.04,-.74H.04L.055,0z", stone);
        c.Shape($"M.01,0V-.74H.04L.055,0z", Mix(stone, inks.Ink, .3));
        foreach (var y in (double[])[.64, .42])
        {
            foreach (var side in (int[])[-1, 1])
            {
                c.Shape($"M{side * .03},{-y}H{side * .17}L{side * .2},{-y - .05}Q{side * .19},{-y + .1} {side * .03},{-y + .11}z", inks.ByLight(Inks.Copper, Color("#2C5560")));
                // A rectangle grows to the right from its x, so the left one can't simply be
                // multiplied by side. Starting at -.18 with a width of .15 it ends at -.03, the
                // mirror of .03 to .18.
                c.Rectangle(side > 0 ? .03 : -.18, -y - .012, .15, .018, Inks.Ochre);
            }
        }
        c.Rectangle(-.075, -.775, .15, .035, inks.ByLight(Inks.Paper, Color("#8C93A0")));
        c.Shape($"M-.05,-.775L-.1,-.86H.1L.05,-.775z", inks.Ink);
    });

    /// <summary>Each has seen the other three streets away, and has begun to smile too early.</summary>
    static void Friend(Stage stage, double at, bool mirrored) => stage.Person(at, .42, mirrored, details: c =>
    {
        var ink = stage.Inks.Ink;
        c.Outline($"M.08,-.7L.22,-.82L.2,-1.02", ink, .05);
        c.Shape($"M.06,-1.02H.35V-1.05H.29V-1.15H.12V-1.05H.06z", Inks.Ochre);
    });
}
