/*
 * Builds a fish on a wooden board in layers around its own middle, with the speckles, gill and eye
 * last because the body would cover them. The above argument goes straight on to stage.Stand,
 * which lifts the whole piece off the ground.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Caught from the terrace, years ago. It grows whenever somebody tells of it.</summary>
public static class StuffedPike
{
    public static void Draw(Stage stage, double at, double above) => stage.Stand(at, .34, c =>
    {
        var inks = stage.Inks;
        var (skin, belly) = (inks.Indoors(Color("#55784E")), inks.Indoors(Color("#E2D6A4")));
        c.RoundRectangle(-1.32, -.42, 2.64, .84, .42, inks.Indoors(Color("#6A4430")));
        c.RoundRectangle(-1.24, -.35, 2.48, .70, .35, inks.Indoors(Color("#8E6040")));
        // Fins come before the body, which hides their roots.
        c.Shape($"M.55,-.16L.70,-.36L.84,-.10zM.5,.14L.66,.32L.78,.08z", Mix(skin, inks.Ink, .35));
        c.Shape($"M-1.1,-.02C-.9,-.08 -.8,-.2 -.5,-.22C0,-.26 .5,-.2 .82,-.06L1.1,-.26L1.04,0L1.1,.26L.82,.08C.4,.22 -.3,.26 -.62,.18L-1.08,.08L-.8,.03z", skin);
        c.Shape($"M-.8,.03L-1.08,.08L-.62,.18C-.3,.26 .4,.22 .82,.08C.4,.1 -.3,.12 -.8,.03z", belly);
        // Nine speckles in a zigzag, with y switching between -.1 and -.02.
        for (var i = 0; i < 9; i++) c.Oval(-.4 + i * .13, -.1 + i % 2 * .08, .035, .022, belly);
        c.Outline($"M-.52,-.16q.08,.14 0,.28", inks.Ink, .025);
        c.Oval(-.72, -.08, .045, .045, Inks.Ochre);
        c.Oval(-.72, -.08, .02, .02, inks.Ink);
    }, above);
}
