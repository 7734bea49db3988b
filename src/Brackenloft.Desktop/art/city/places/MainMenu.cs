/*
 * Paints a river scene from back to front: sky, far roofs and towers, mist over their feet, then
 * houses, bridge, steamer and lamps. The order of calls is the layering, and fixed seeds keep the
 * scene the same.
 */
namespace Brackenloft.Desktop.Art;

/// <summary>The river at dusk: the bridge is up, a steamer goes through.</summary>
public static class MainMenu
{
    public static void Scenery(Stage stage)
    {
        stage.Heaven(seed: 11, disc: .655);
        stage.FarRoofs(seed: 9, tall: .47);
        stage.Dome(.50, .47, gilt: .35);
        stage.Dome(.455, .27);
        stage.Dome(.545, .27);
        stage.Spire(.80, .67);
        stage.Mist(.28, .6);
        stage.Row(-.015, .40, storey: .047, seed: 21);
        stage.Row(.885, 1.02, storey: .047, seed: 22);
        new Bridge(From: .36, LeftPier: .535, RightPier: .775, To: .93).Draw(stage);
        stage.Steamer(.645, .19);
        foreach (var x in (double[])[.06, .17, .28, .945]) stage.Lamp(x, .195, glow: .9);
    }
}
