/*
 * Paints the wonders shop from the shelves forward, with the crocodile hung before the people and
 * the counter so that they overlap it. Scenery draws the glowing ball itself and leaves the animal
 * to Crocodile; both use Stand's local units, where negative y goes up.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The wonders shop: a stuffed crocodile overhead, a glowing ball on the counter.</summary>
public static class WondersShop
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        var wood = Color("#5A3A62");
        stage.BackWall(Color("#3A2848"));
        // Each shelf is .14 wide with a gap of .025, so the sixth ends at .98. Adding i to 40
        // gives each one a different number.
        for (var i = 0; i < 6; i++) stage.Shelf(.015 + i * .165, .155 + i * .165, .06, .94, 3, wood, 40 + i, Wares.Curio, light: .35);
        stage.HangingLamps(.72, Color("#8A4A6A"), .085, .915);
        Crocodile(stage, .50, .80);
        stage.Person(.56, .62);
        stage.Counter(.33, .66, .19, Color("#4A3054"), Inks.Ochre);
        // The base at .225 is .035 over the counter's .19. The ball reaches down to -.2 and the
        // foot up to -.35, so the ball, drawn second, seems to rest in it.
        stage.Stand(.44, .13, c =>
        {
            c.Shape($"M-.7,0l.25,-.35h.9l.25,.35z", inks.Ink);
            c.Oval(0, -1.1, .9, .9, Color("#7FE0D0"));
            c.Outline($"M-.5,-1.2q.3,-.4 .6,0t.4,.2", SKColors.White.Alpha(.7), .1);
            c.Glow(0, -1.1, 5.5, 4.5, Color("#6FE0D0"), .7);
        }, above: .225);
        stage.Traveller(.25, .54);
        stage.Person(.80, .50, mirrored: true);
    }

    static void Crocodile(Stage stage, double at, double above)
    {
        var hide = stage.Inks.Indoors(Color("#5F9A6A"));
        stage.Stand(at, .22, c =>
        {
            // The cords run 4 units of .22 up from .80, well past the top of the stage, so their
            // upper ends stay out of sight.
            c.Line(-1.2, -4, -1.2, 0, stage.Inks.Ink, .04);
            c.Line(1.1, -4, 1.1, 0, stage.Inks.Ink, .04);
            c.Shape($"M-4.2,.1C-3,-.2 -2.3,-.5 -1.2,-.5H1.2C1.7,-.5 1.9,-.42 2.1,-.3L3.9,-.1V.06L2.1,.1L3.8,.2V.32L1.8,.42C1,.6 -1,.6 -1.8,.3C-2.6,.1 -3.4,.2 -4.2,.1z", hide);
            c.Shape($"M-1.8,.3C-1,.6 1,.6 1.8,.42L2.2,.3C1,.4 -1,.34 -1.8,.3z", Mix(hide, stage.Inks.Shine, .45));
            // The spines follow the back: flat at -.5 from x -1.4 on, and lower toward the tail,
            // at -.212 for x -3.2.
            for (var x = -3.2; x < 1.4; x += .35) c.Shape($"M{x},{-.5 + Math.Max(0, -1.4 - x) * .16}l.14,-.18l.16,.18z", hide);
            for (var x = 2.3; x < 3.7; x += .22) c.Shape($"M{x},.07l.06,.1l.06,-.1z", Inks.Paper);
            c.Shape($"M-1.2,.3l-.3,.5h.4l.2,-.4z", Mix(hide, stage.Inks.Ink, .3));
            c.Shape($"M.9,.4l.2,.5h.4l-.2,-.5z", Mix(hide, stage.Inks.Ink, .3));
            c.Oval(1.95, -.36, .14, .12, hide);
            c.Oval(1.98, -.36, .06, .06, stage.Inks.Lamp);
        }, above);
    }
}
