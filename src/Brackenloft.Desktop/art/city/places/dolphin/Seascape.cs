/*
 * Paints a framed ship around the origin, in units of the given height, so that one drawing serves
 * at any size and place.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The ship that hangs in many rooms of the Dolphin. It hung straight until the last repair.</summary>
public static class Seascape
{
    public static void Draw(Stage stage, double at, double above, double tall) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        // Turning the canvas before the first stroke tilts frame and painting together.
        c.RotateDegrees(-4);
        c.Rectangle(-.95, -.55, 1.9, 1.1, inks.Indoors(DolphinStyle.Brass));
        c.Rectangle(-.84, -.44, 1.68, .88, inks.Indoors(Color("#F2D6A0")));
        c.Rectangle(-.84, .06, 1.68, .38, inks.Indoors(Color("#2F7888")));
        c.Oval(.46, -.16, .12, .12, inks.Indoors(Color("#FFF4DC")));
        c.Shape($"M-.34,.02L-.1,-.36V.02zM-.06,.02V-.28L.14,.02z", inks.Indoors(Inks.Paper));
        // The hull reaches from .06 to .17, below the sea's upper edge, so it must be painted
        // after the water.
        c.Shape($"M-.40,.06H.22L.12,.17H-.3z", inks.Indoors(DolphinStyle.Mahogany));
        for (var i = 0; i < 5; i++) c.Outline($"M{-.72 + i * .3},{.25 + i % 2 * .08}q.08,-.06 .16,0", inks.Indoors(Color("#A4D0D0")), .025);
    }, above);
}
