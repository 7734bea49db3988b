/*
 * Paints a hospital ceiling as seen from below. Scenery lays down the fade, the tile joints, a
 * wide glow, the lamp and three figures, and what comes later covers what came before. It passes
 * canvas, width and ground height to the helpers, so positions are canvas units. Lamp and Surgeon
 * draw in small local units that At moves and scales into place.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The first thing you see in hospital, flat on your back: a lamp on the ceiling, and heads bending over you from all sides.</summary>
public static class WhiteLight
{
    public static void Scenery(Stage stage)
    {
        var (canvas, width, height) = (stage.Canvas, stage.Width, stage.Ground);
        stage.Fade(0, 1, 0, 1, Color("#DCEBE9"), Color("#B4CCCE"));
        Tiles(canvas, width, height);
        canvas.Glow(width * .5, height * .2, width * .62, height * .95, SKColors.White, .9);
        canvas.At(width * .5, height * .1, height * .17, Lamp);
        // Text and choices lie at the foot.
        Surgeon(canvas, width * .27, height * -.05, height * .28, turn: 168);
        // The origin lies on the right edge and the turn of -82 swings the head inward. The cap
        // ends about .87 units from the origin, so it reaches roughly .3 of the height into the
        // picture.
        Surgeon(canvas, width, height * .24, height * .34, turn: -82);
        Surgeon(canvas, 0, height * .36, height * .31, turn: 86);
    }

    static void Tiles(SKCanvas canvas, double width, double height)
    {
        var (side, joint) = (height / 6, height * .003);
        // Starting at half a side leaves half tiles at the rim: from top to bottom the joints fall
        // at 1/12, 3/12 and so on to 11/12 of the height.
        for (var x = side / 2; x < width; x += side) canvas.Rectangle(x, 0, joint, height, Color("#A3BFC2"));
        for (var y = side / 2; y < height; y += side) canvas.Rectangle(0, y, width, joint, Color("#A3BFC2"));
    }

    static void Lamp(SKCanvas c)
    {
        c.Oval(0, 0, 1, 1, Color("#8FB0B4"));
        c.Oval(0, 0, .93, .93, Color("#DCEBEA"));
        for (var i = 0; i < 7; i++)
        {
            // Bulb 0 is the centre and 1 to 6 ring it in steps of 60 degrees, so i = 1 gives about
            // (.52, .3). Neighbours are .6 apart, which keeps discs of radius .26 from touching,
            // and .6 + .26 stays inside the .93 rim.
            var (x, y) = i == 0 ? (0, 0) : (Math.Sin(i * Math.PI / 3) * .6, Math.Cos(i * Math.PI / 3) * .6);
            c.Oval(x, y, .26, .26, Color("#BFE0E4"));
            c.Oval(x, y, .22, .22, SKColors.White);
        }
        c.Glow(0, 0, 1.7, 1.7, SKColors.White, .9);
    }

    /// <summary>Head and shoulders, coming in over the edge of the picture at the given point.</summary>
    static void Surgeon(SKCanvas canvas, double x, double y, double tall, double turn) => canvas.At(x, y, tall, c =>
    {
        var (coat, shade, mask) = (Color("#3F6F76"), Color("#335C64"), Color("#7FB5B0"));
        c.Shape($"M-.8,.5C-.78,-.2 -.4,-.3 0,-.3C.4,-.3 .78,-.2 .8,.5z", coat);
        c.Shape($"M-.15,-.3L0,-.1L.15,-.3z", Color("#A9705A"));
        c.Rectangle(-.09, -.4, .18, .13, Color("#A9705A"));
        c.Oval(0, -.58, .2, .25, Color("#C98E68"));
        c.Shape($"M-.21,-.62C-.24,-.96 .24,-.96 .21,-.62z", coat);
        c.Shape($"M-.21,-.62h.42v.035h-.42z", shade);
        c.Shape($"M-.2,-.54H.2C.2,-.4 .1,-.32 0,-.32C-.1,-.32 -.2,-.4 -.2,-.54z", mask);
        // The eyes span -.583 to -.547 and just fit between cap band and mask.
        foreach (var eye in (double[])[-.08, .08]) c.Oval(eye, -.565, .03, .018, Color("#20394A"));
    }, turn);
}
