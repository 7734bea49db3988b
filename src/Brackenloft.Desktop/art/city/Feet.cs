/*
 * Draws three street scenes seen from low down, where people show only as legs. Each public method
 * calls Pavement first, because it paints the full background and would cover whatever came
 * before, then adds Legs and, for two of them, a dog or a pram. Both helpers take their colours in
 * the stage's light or from the caller.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What a window at the height of the pavement shows of the city.</summary>
public static class Feet
{
    public static void Walkers(Stage stage)
    {
        Pavement(stage);
        Legs(stage, .24, stage.Inks.Ink, Color("#8A4A3A"));
        Legs(stage, .72, Color("#3E5C7C"), stage.Inks.Ink, mirrored: true);
    }

    public static void Dog(Stage stage)
    {
        Pavement(stage);
        Legs(stage, .22, Color("#5B4270"), Inks.Ochre);
        stage.Stand(.66, .6, c =>
        {
            var coat = Color("#7A5238");
            // The lead is drawn before the dog so that the coat covers its lower end.
            c.Outline($"M-.95,-1.7Q-.3,-1.3 .36,-.74", stage.Inks.Ink, .03);
            c.Shape($"M-.5,-.72H.3L.5,-.98L.78,-.86L.8,-.72L.52,-.66L.42,-.34H-.5z", coat);
            c.Shape($"M.46,-.96l-.08,.26l.16,-.04z", stage.Inks.Ink);
            // The legs begin at -.4, inside a body that reaches down to -.34, so no gap shows
            // between them.
            foreach (var x in (double[])[-.5, -.3, .2, .34]) c.Rectangle(x, -.4, .09, .4, coat);
            c.Outline($"M-.48,-.66Q-.7,-.8 -.68,-1", coat, .07);
        });
    }

    public static void Pram(Stage stage)
    {
        Pavement(stage);
        Legs(stage, .74, Color("#4F6A4A"), stage.Inks.Ink, mirrored: true);
        stage.Stand(.30, .8, c =>
        {
            c.Shape($"M-.5,-.8H.5Q.46,-.36 0,-.36T-.5,-.8z", Inks.Copper);
            c.Shape($"M-.5,-.8C-.5,-1.2 -.1,-1.24 .04,-1.2L-.04,-.8z", Mix(Inks.Copper, stage.Inks.Ink, .3));
            c.Line(.42, -.7, .8, -1.05, stage.Inks.Ink, .04);
            foreach (var x in (double[])[-.3, .3])
            {
                // A corner radius of .17 on a side of .34 makes the frame a round wheel.
                c.Frame(x - .17, -.36, .34, .34, .17, stage.Inks.Ink, .045);
                c.Line(x, -.2, 0, -.42, stage.Inks.Ink, .035);
            }
        });
    }

    static void Pavement(Stage stage)
    {
        var inks = stage.Inks;
        stage.Fade(0, 1, 0, 1, inks.SkyMiddle, inks.Horizon);
        stage.Block(0, 1, 0, .30, Mix(inks.Street, inks.Horizon, .35));
        stage.Block(0, 1, 0, .12, inks.Street);
        // The glow's strength follows inks.Dark and vanishes when that is zero.
        stage.Glow(.5, .9, 1.4, inks.Lamp, .5 * inks.Dark);
    }

    /// <summary>
    /// The trousers reach 1.05 units up from a base of .04, to 1.09, past the height of 1 where the
    /// background ends, so the figure has no visible upper edge.
    /// </summary>
    static void Legs(Stage stage, double at, SKColor trousers, SKColor shoe, bool mirrored = false) => stage.Stand(at, 1, c =>
    {
        c.Shape($"M-.16,-1.05H.2L.36,-.16H.2L.03,-.8L-.22,-.2L-.36,-.26z", trousers);
        c.Shape($"M.2,-.17h.17l.16,.08v.07h-.33z", shoe);
        c.Shape($"M-.37,-.27l.15,.07l.06,.15l-.06,.03l-.25,-.13z", shoe);
    }, above: .04, mirrored: mirrored);
}
