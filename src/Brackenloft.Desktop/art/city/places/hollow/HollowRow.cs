using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The club's side of Malaya Morskaya, with the same neighbours from wherever it is seen: a grey house, the passage, the oak, and two violet lamps.</summary>
public static class HollowRow
{
    /// <summary>The row in its own measure: how wide it is if the club is one unit high, and where along it the club stands.</summary>
    const double Length = 6.27, Club = .365;

    /// <summary>How high the club may be for the whole row to fit into the picture.</summary>
    public static double Fitting(Stage stage) => Math.Min(1, stage.Width / stage.Ground / Length);

    /// <param name="tall">Height of the club.</param>
    public static void Draw(Stage stage, double tall, double at = Club, bool isBurnt = false)
    {
        stage.Canvas.Save();
        stage.Canvas.Translate((float)stage.Across(at), (float)stage.Ground);
        stage.Canvas.Scale((float)tall);
        stage.Canvas.Translate((float)(-Club * Length * stage.Ground), (float)-stage.Ground);
        Houses(stage with { Width = Length * stage.Ground, Inks = stage.Inks with { Lit = stage.Inks.Lit * .3 } }, isBurnt);
        stage.Canvas.Restore();
    }

    static void Houses(Stage row, bool isBurnt)
    {
        var inks = row.Inks;
        row.House(-.045, .29, new House(3.6, 3, Mix(inks.Walls[4], inks.Back, .3), 193, Shops: false));
        row.Block(.115, .15, 0, .46, Mix(inks.Back, inks.Ink, .45));
        row.House(.789, .42, GreenHouse(inks));
        HollowFront.Draw(row, Club, isBurnt: isBurnt);
        VioletLamps.ExchangeBooth(row, .736);
        VioletLamps.NailStudio(row, .875);
    }

    /// <summary>The house with the nail studio.</summary>
    public static House GreenHouse(Inks inks) => new(3.2, 2, Mix(inks.Walls[2], inks.Back, .3), 194, Shops: false);
}
