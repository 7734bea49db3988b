using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>A quiet street, and in it a carved oak whose hollow is a door. It is shut, and an owl looks on; the light is further along.</summary>
public static class MalayaMorskaya
{
    public static void Scenery(Stage stage) => Draw(stage, isClubBurnt: false);

    public static void AfterTheFire(Stage stage) => Draw(stage, isClubBurnt: true);

    static void Draw(Stage stage, bool isClubBurnt)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 191, disc: .645);
        stage.FarRoofs(seed: 192, tall: 1.2, from: .55, to: .9);
        stage.Dome(.645, .62);
        stage.Mist(.5);
        var tall = HollowRow.Fitting(stage);
        HollowRow.Draw(stage, tall, isBurnt: isClubBurnt);
        stage.Lamp(.612, .62 * tall);
        stage.Umbrella(.65, .40 * tall, Inks.Copper);
        if (inks.IsDay) stage.Traveller(.06, .42 * tall);
    }
}
