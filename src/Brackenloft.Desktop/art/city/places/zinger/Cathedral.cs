/*
 * Paints the inside of the cathedral in layers: wall, frescoes and icon wall, then columns, light
 * and people. Scenery holds the order and the places, while the helpers draw in a stand's own
 * units, with the floor at zero and negative y upward; Icon sets up a smaller frame inside that.
 * The light shafts are measured in pixels of the whole stage instead.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The cathedral: lapis columns, a golden wall of icons, light falling in from far above. The figure in its name tells whether the priest is up his ladder.</summary>
public static class Cathedral
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#2F4470"));
        foreach (var x in (double[])[.13, .87]) Fresco(stage, x);
        IconWall(stage, .5);
        foreach (var x in (double[])[.045, .225, .775, .955]) stage.Column(x, .3, Color("#3F66A8"), foot: Inks.Ochre);
        stage.Glow(.5, .35, 1.8, inks.Lamp, .45 * inks.Dark);
        // Laid over the wall and columns but under the candles and people, so the light does not
        // veil the figures.
        LightShafts(stage);
        foreach (var x in (double[])[.13, .269, .731, .87]) Candles(stage, x);
        stage.Scarf(.345, .33, Color("#E9DDC0"));
        stage.Person(.43, .34);
        stage.Scarf(.60, .32, Color("#B8402C"), mirrored: true);
        stage.Person(.655, .35, mirrored: true);
        // At level zero the priest is left out together with the ladder, the wire and the bulb,
        // which are one drawing.
        if (stage.Level() > 0) Priest(stage, .555);
    }

    /// <summary>In a building of this size there is always a bulb gone.</summary>
    static void Priest(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var (ladder, bulb) = (inks.Indoors(Color("#7A5034")), Mix(inks.Pane, inks.Shine, .35));
        c.Line(.1, -1, .1, -.9, inks.Ink, .008);
        c.Rectangle(.085, -.91, .03, .03, inks.Ink);
        c.Oval(.1, -.865, .022, .027, bulb);
        c.Line(.03, -.46, .13, 0, ladder, .016);
        c.Line(-.03, -.46, -.13, 0, ladder, .02);
        // Rung i lies .092 * i up, where the left leg has come in by .02 * i, so the rungs start
        // on that leg: the fourth at -.05, .368 above the floor.
        for (var i = 1; i < 5; i++) c.Rectangle(-.13 + i * .02, -i * .092, .1 + .005 * i, .014, ladder);
        c.Rectangle(-.055, -.47, .11, .022, ladder);
        c.Shape($"M-.065,-.47C-.06,-.62 -.05,-.7 -.03,-.735H.03C.05,-.7 .06,-.62 .065,-.47z", inks.Ink);
        c.Outline($"M.015,-.71L.08,-.76L.095,-.84", inks.Ink, .026);
        c.Oval(.005, -.77, .026, .032, inks.Indoors(Color("#C98E68")));
        c.Shape($"M-.02,-.765H.034Q.03,-.69 .012,-.68Q-.014,-.7 -.02,-.765z", inks.Indoors(Color("#6B4A34")));
        c.Shape($"M-.03,-.78L-.033,-.855H.04L.036,-.78z", inks.Ink);
    });

    static void Fresco(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        c.Arch(-.26, -.36, .52, .6, Inks.Ochre);
        c.Arch(-.22, -.4, .44, .52, Mix(inks.SkyMiddle, inks.Shine, inks.ByLight(.3, .05)));
        for (var i = -1; i <= 1; i++) c.Rectangle(i * .11 - .008, i == 0 ? -.91 : -.87, .016, i == 0 ? .51 : .47, inks.Ink);
        for (var y = -.8; y < -.4; y += .13) c.Rectangle(-.22, y, .44, .014, inks.Ink);
    });

    static void IconWall(Stage stage, double at)
    {
        var inks = stage.Inks;
        var gold = inks.Indoors(Color("#D9A040"));
        stage.Stand(at, 1, c =>
        {
            c.Rectangle(-1.36, -.9, 2.72, .9, gold);
            for (var i = 0; i < 9; i++) Icon(c, inks, -1.2 + i * .3, -.64, .24, i);
            for (var i = 0; i < 8; i++)
            {
                // Panels 3 and 4 would stand at about -.16 and .16, where the doors go.
                if (i is 3 or 4) continue;
                // Adding 2 to the seed gives a panel a different robe from the upper one of the
                // same number, as there are four colours.
                Icon(c, inks, -1.14 + i * .326, -.14, .36, i + 2);
            }
            foreach (var y in (double[])[-.94, -.6, -.1]) c.Rectangle(-1.4, y, 2.8, .04, Mix(gold, inks.Shine, .4));
            // The doors come after the bands, the lowest of which runs across the whole wall and
            // would otherwise cut through them.
            c.Arch(-.24, 0, .48, .58, Mix(gold, inks.Shine, .5), head: .18);
            c.Line(0, -.57, 0, 0, inks.Ink, .012);
            foreach (var side in (int[])[-1, 1])
            {
                for (var i = 0; i < 3; i++) c.Frame(side * .115 - .08, -.43 + i * .14, .16, .11, .05, gold, .016);
                foreach (var x in (double[])[.02, .2]) c.Line(side * x, -.45, side * x, 0, gold, .012);
            }
        });
    }

    static void Icon(SKCanvas canvas, Inks inks, double x, double foot, double tall, int seed) => canvas.At(x, foot, tall, c =>
    {
        SKColor[] robes = [Color("#2F6F78"), Color("#7C3A34"), Color("#3E5C8C"), Color("#5E6F4A")];
        c.Arch(-.32, 0, .64, 1, inks.Indoors(Color("#F0D48A")));
        // The robes repeat after four. The seed must not be negative, or the remainder would be a
        // negative index.
        c.Shape($"M-.22,0C-.22,-.3 -.16,-.48 0,-.48C.16,-.48 .22,-.3 .22,0z", inks.Indoors(robes[seed % 4]));
        c.Oval(0, -.6, .19, .19, inks.Indoors(Color("#E8B04A")));
        c.Oval(0, -.6, .1, .13, inks.Indoors(Color("#8A5A40")));
    });

    static void LightShafts(Stage stage)
    {
        var (w, h) = (stage.Width, stage.Ground);
        var light = stage.Inks.Shine.Alpha(stage.Inks.ByLight(.22, .1));
        // A shaft is .05 of the width at the top and .09 at the ground, further right: the first
        // goes from .30-.35 to .41-.50.
        foreach (var x in (double[])[.30, .42, .54]) stage.Canvas.Shape($"M{w * x},0h{w * .05}L{w * (x + .2)},{h}h{-w * .09}z", light);
    }

    static void Candles(Stage stage, double at) => stage.Stand(at, .28, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.05, -1, .1, 1, Inks.Ochre);
        c.Shape($"M-.3,0h.6l-.2,-.1h-.2z", Inks.Ochre);
        c.Shape($"M-.5,-1.05h1l-.1,.12h-.8z", Inks.Ochre);
        for (var i = 0; i < 7; i++)
        {
            // The remainder is taken before the .05, so the heights run .2, .35, .3, .25, .2, .35,
            // .3 and look uneven without chance.
            var (x, tall) = (-.42 + i * .14, .2 + i * 3 % 4 * .05);
            c.Rectangle(x - .02, -1.05 - tall, .04, tall, Inks.Paper);
            c.Oval(x, -1.1 - tall, .03, .065, inks.Shine);
        }
        c.Glow(0, -1.35, 1.7, 1.3, inks.Lamp, .55);
    });
}
