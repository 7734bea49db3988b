/*
 * Paints a street scene from back to front, so that later shapes cover earlier ones: sky, distant
 * houses, the road, then cars and street furniture. Scenery and AfterTheFire share Draw and differ
 * only in the flag that it passes on to HollowRow.Draw.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Across the road: a bench, other people's cars, and a front that has never looked so small.</summary>
public static class AcrossTheRoad
{
    const double Kerb = .20, Club = .53;

    public static void Scenery(Stage stage) => Draw(stage, isClubBurnt: false);

    public static void AfterTheFire(Stage stage) => Draw(stage, isClubBurnt: true);

    static void Draw(Stage stage, bool isClubBurnt)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 481, disc: .80);
        stage.FarRoofs(seed: 482, tall: 1.5);
        stage.Mist(.6, .45);
        // A changed copy: its ground line lies at Kerb, so the houses stand on the far side while
        // stage itself still measures from the near edge.
        var far = stage with { Ground = stage.Up(Kerb), Inks = inks with { Lit = .08 } };
        far.House(-.02, .15, new House(7.6, 4, Mix(inks.Walls[4], inks.Back, .2), 483, Shops: false));
        far.House(.90, .16, new House(6.5, 4, Mix(inks.Walls[1], inks.Back, .3), 486));
        HollowRow.Draw(far, .72 * HollowRow.Fitting(far), Club, isBurnt: isClubBurnt);
        Road(stage);
        foreach (var (at, tall, paint, mirrored) in (ReadOnlySpan<(double, double, string, bool)>)[(.355, .25, "#7FA0A4", false), (.505, .25, "#C9A35C", false), (.80, .25, "#6E7F9A", true)])
        {
            stage.Car(at, tall, inks.Outdoors(Color(paint)), above: .03, mirrored: mirrored);
        }
        stage.Lamp(.30, .94);
        stage.Bench(.165, .25);
        stage.Pigeon(.148, .07);
        stage.Lime(.945, 1.12, Color("#8FA060"));
    }

    static void Road(Stage stage)
    {
        var inks = stage.Inks;
        stage.Fade(0, 1, 0, Kerb, Mix(inks.Street, inks.Horizon, .35), inks.Street);
        stage.Block(0, 1, Kerb - .02, Kerb, Mix(inks.Horizon, inks.Back, .5));
        // Dashes of .04 at steps of .08 leave equal gaps; the thirteenth starts at .98 and runs
        // past the right edge.
        for (var x = .02; x < 1; x += .08) stage.Block(x, x + .04, .115, .125, inks.Shine.Alpha(.5));
        stage.Block(0, 1, 0, .03, Mix(inks.Street, inks.Ink, .35));
    }
}
