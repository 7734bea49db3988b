using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The market square: stalls and boxes under houses that stand on each other's toes, and a wardrobe that was lent on and never moved.</summary>
public static class Sennaya
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        var orange = Color("#E8862E");
        stage.Heaven(seed: 71, disc: .45);
        stage.FarRoofs(seed: 72, tall: 1.3);
        stage.Mist(.4);
        TightHouses(stage, .385, -1,
            (2.6, 6, 1, GoldBought), (3, 5, 5, null), (2.4, 5, 4, GoldBought),
            (2.8, 6, 0, null), (2.3, 4, 3, null), (2.6, 5, 2, GoldBought), (3.2, 4, 1, null), (3, 5, 4, null), (3, 4, 2, null));
        TightHouses(stage, .68, 1,
            (2.7, 5, 2, GoldBought), (2.5, 4, 3, null), (3.6, 6, 5, ThreeClocks),
            (2.6, 5, 4, null), (3.2, 5, 0, GoldBought), (2.8, 6, 1, null), (3, 4, 2, null));
        stage.MetroPavilion(.555, MetroLine.Blue);

        var lemon = Color("#E3BC4A");
        stage.Stall(.08, .40, Inks.Copper, orange);
        stage.Stall(.20, .40, Inks.Ochre, lemon);
        stage.Stall(.32, .40, Color("#4A6E8A"), orange);
        stage.Stall(.735, .40, Inks.Red, lemon);
        stage.Stall(.95, .40, Inks.Copper, orange);
        Wardrobe(stage, .845);
        stage.Boxes(.415, .16, 3, inks.IsDay ? orange : null);
        if (inks.IsDay)
        {
            stage.Umbrella(.14, .36, Inks.Ochre);
            stage.Traveller(.26, .36);
            stage.Traveller(.66, .36, mirrored: true);
        }
        else stage.Sweeper(.452, .36);
    }

    /// <summary>Oak, with a mirror and a pawn ticket. Its owner has gone for a van, and the market hangs its coats in it.</summary>
    static void Wardrobe(Stage stage, double at) => stage.Stand(at, .53, c =>
    {
        var inks = stage.Inks;
        var oak = inks.Outdoors(Color("#B07C48"));
        var (light, dark) = (Mix(oak, inks.Shine, .25), Mix(oak, inks.Ink, .4));
        foreach (var x in (double[])[-.38, .30]) c.Rectangle(x, -.07, .08, .07, dark);
        c.Rectangle(-.40, -.94, .80, .88, oak);
        c.Shape($"M-.46,-.94L-.42,-1H.42L.46,-.94z", light);
        c.Rectangle(-.40, -.94, .80, .03, dark);
        c.Rectangle(-.40, -.19, .80, .12, dark);
        c.Rectangle(-.37, -.18, .74, .09, oak);
        foreach (var x in (double[])[-.19, .17]) c.Rectangle(x, -.145, .05, .018, Inks.Ochre);

        c.Rectangle(-.36, -.89, .36, .68, light);
        c.FadeDown(-.32, -.85, .28, .60, (0, Mix(inks.SkyMiddle, inks.Shine, .35)), (1, inks.Horizon));
        c.Shape($"M-.32,-.42L-.12,-.85H-.06L-.32,-.31z", inks.Shine.Alpha(.5));

        c.Rectangle(.02, -.89, .34, .68, Mix(inks.Ink, oak, .15));
        c.Rectangle(.02, -.84, .34, .018, light);
        foreach (var (x, hem, cloth) in (ReadOnlySpan<(double, double, string)>)[(.09, -.34, "#C5583C"), (.19, -.28, "#3F8A88"), (.29, -.38, "#E0C070")])
        {
            c.Shape($"M{x},-.83L{x + .055},-.77L{x + .065},{hem}H{x - .065}L{x - .055},-.77z", inks.Outdoors(Color(cloth)));
        }
        c.Shape($"M.36,-.89L.54,-.94V-.17L.36,-.21z", light);
        c.Shape($"M.39,-.85L.51,-.885V-.24L.39,-.265z", oak);
        c.Line(-.02, -.55, -.06, -.5, inks.Ink, .012);
        c.Rectangle(-.16, -.51, .17, .12, Inks.Paper);
        for (var i = 0; i < 2; i++) c.Rectangle(-.135, -.48 + i * .035, .12, .014, inks.Ink);
    });

    /// <summary>
    /// Narrow houses shoulder to shoulder, from one point toward an edge of the picture.
    /// A sign is told the middle of its house and the height of the top floor.
    /// </summary>
    static void TightHouses(Stage stage, double at, int side, params (double Width, int Floors, int Wall, Action<Stage, double, double>? Sign)[] houses)
    {
        const double Storey = .132;
        foreach (var (width, floors, wall, sign) in houses)
        {
            var share = width * Storey * stage.Ground / stage.Width;
            stage.House(side > 0 ? at : at - share, Storey, new House(width, floors, stage.Inks.Walls[wall], floors * 7 + wall));
            sign?.Invoke(stage, at + side * share / 2, Storey * (floors - .45));
            at += side * share;
        }
    }

    /// <summary>A board with a ring on it: gold is bought here, no questions asked.</summary>
    static void GoldBought(Stage stage, double at, double above) => stage.Stand(at, .085, c =>
    {
        c.Rectangle(-1.3, -.8, 2.6, 1.6, Inks.Ochre);
        c.Rectangle(-1.2, -.7, 2.4, 1.4, stage.Inks.Ink);
        c.Frame(-.4, -.2, .8, .8, .4, Inks.Ochre, .16);
        c.Shape($"M-.2,-.5h.4l.12,.14l-.32,.26l-.32,-.26z", Inks.Paper);
    }, above);

    /// <summary>The watchmaker's front. Each of his clocks is right in its own way.</summary>
    static void ThreeClocks(Stage stage, double at, double above)
    {
        var aside = .125 * stage.Ground / stage.Width;
        stage.StoppedClock(at, above - .01, .10, 4.7);
        stage.StoppedClock(at - aside, above - .17, .075, 1.2);
        stage.StoppedClock(at + aside, above - .17, .075, 9.4);
    }
}
