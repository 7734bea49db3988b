using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>A quiet street, and in it a carved oak whose hollow is a door. It is shut, and an owl looks on; the light is further along.</summary>
public static class MalayaMorskaya
{
    const double Club = .345;

    public static void Scenery(Stage stage) => Draw(stage, isClubBurnt: false);

    public static void AfterTheFire(Stage stage) => Draw(stage, isClubBurnt: true);

    static void Draw(Stage stage, bool isClubBurnt)
    {
        var inks = stage.Inks;
        var quiet = stage with { Inks = inks with { Lit = inks.Lit * .3 } };
        stage.Heaven(seed: 191, disc: .645);
        stage.FarRoofs(seed: 192, tall: 1.2, from: .55, to: .9);
        stage.Dome(.645, .62);
        stage.Mist(.5);
        quiet.House(-.115, .29, new House(5.2, 3, Mix(inks.Walls[4], inks.Back, .3), 193, Shops: false));
        quiet.House(.832, .42, new House(3.2, 2, Mix(inks.Walls[2], inks.Back, .3), 194, Shops: false));
        HollowFront.Draw(stage, Club, isBurnt: isClubBurnt);
        stage.Lamp(.612, .62);
        stage.Umbrella(.66, .40, Inks.Copper);
        if (inks.IsDay) stage.Traveller(.075, .42);
        VioletLamps.ExchangeBooth(stage, .779);
        VioletLamps.NailStudio(stage, .918);
    }
}
