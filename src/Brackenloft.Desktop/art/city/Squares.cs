using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Open squares and the big houses around them.</summary>
public static class Squares
{
    /// <summary>The station square: the obelisk, the clock tower, a kebab stand, somebody's luggage.</summary>
    public static void Vosstaniya(Stage stage)
    {
        stage.Heaven(seed: 41, disc: .475);
        stage.FarRoofs(seed: 42, tall: 1);
        stage.Mist(.45);
        stage.Row(-.03, .25, storey: .085, seed: 43);
        stage.Terminus(.755);
        stage.Obelisk(.355, .99);
        stage.Tram(.43, .23, stage.Inks.ByLight(Color("#3E6C84"), Color("#244A60")));
        stage.KebabStand(.135, .50);
        stage.Lamp(.27, .56);
        stage.Lamp(.575, .56);
        stage.Traveller(.225, .38, mirrored: true);
        if (stage.Inks.IsDay)
        {
            stage.Person(.245, .37);
            stage.Suitcases(.655, .13);
            stage.Traveller(.69, .38);
            stage.Umbrella(.62, .37, Inks.Ochre);
            stage.Traveller(.93, .38, mirrored: true);
            stage.Traveller(.03, .40);
        }
        else stage.Person(.93, .38, mirrored: true);
    }

    /// <summary>The house with the glass globe, the cathedral's columns across the street.</summary>
    public static void Zinger(Stage stage)
    {
        stage.Heaven(seed: 51, disc: .485);
        stage.FarRoofs(seed: 52, tall: .8, from: .3, to: .6);
        stage.Mist(.4);
        stage.Colonnade(.61);
        stage.GlobeHouse(.385);
        stage.Lamp(.475, .5);
        stage.Lamp(.06, .5);
        if (stage.Inks.IsDay)
        {
            stage.Pigeons(.503, .027, seed: 53);
            stage.Photographer(.49, .31);
            stage.Photographer(.575, .32, mirrored: true);
            stage.Umbrella(.60, .33, Inks.Red);
            stage.Person(.62, .30);
            stage.Traveller(.17, .31);
            stage.Umbrella(.84, .33, Inks.Ochre);
        }
        else
        {
            stage.Umbrella(.52, .33, Inks.Red);
            stage.Traveller(.20, .31);
        }
    }

    /// <summary>The old trading rows: arch after arch on two floors, the council's tower at the corner.</summary>
    public static void Gostinka(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 61, disc: .865);
        stage.FarRoofs(seed: 62, tall: .9);
        stage.Mist(.4);
        stage.Row(.79, 1.02, storey: .066, seed: 64);
        stage.TradingRows(-.03, .70);
        stage.CouncilTower(.745);
        stage.Lamp(.16, .5);
        stage.Lamp(.50, .5);
        if (inks.IsDay)
        {
            stage.Stall(.85, .36, Inks.Copper, Color("#C98A2B"));
            stage.Stall(.945, .36, Inks.Red, Color("#C98A2B"));
            stage.Umbrella(.09, .30, Inks.Copper);
            stage.Traveller(.30, .31);
            stage.Person(.325, .30, mirrored: true);
            stage.Umbrella(.60, .31, Inks.Ochre);
        }
        else
        {
            stage.Boxes(.30, .13, 3);
            stage.Porter(.345, .32, mirrored: true);
            stage.Porter(.24, .31);
            stage.Person(.27, .32);
        }
    }

    /// <summary>The market square: stalls and boxes under houses that stand on each other's toes.</summary>
    public static void Sennaya(Stage stage)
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
        stage.MetroPavilion(.555);

        var lemon = Color("#E3BC4A");
        stage.Stall(.08, .40, Inks.Copper, orange);
        stage.Stall(.20, .40, Inks.Ochre, lemon);
        stage.Stall(.32, .40, Color("#4A6E8A"), orange);
        stage.Stall(.755, .40, Inks.Red, lemon);
        stage.Stall(.93, .40, Inks.Copper, orange);
        stage.Boxes(.415, .16, 3, inks.IsDay ? orange : null);
        stage.Boxes(.845, .16, 2, inks.IsDay ? orange : null);
        if (inks.IsDay)
        {
            stage.Umbrella(.14, .36, Inks.Ochre);
            stage.Traveller(.26, .36);
            stage.Traveller(.66, .36, mirrored: true);
        }
        else stage.Sweeper(.452, .36);
    }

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
        stage.Clock(at, above - .01, .10, 4.7, rod: false);
        stage.Clock(at - aside, above - .17, .075, 1.2, rod: false);
        stage.Clock(at + aside, above - .17, .075, 9.4, rod: false);
    }
}
