/*
 * Draws a moving stair straight onto the canvas in three layers over three riders, who come first
 * so that the translucent side panel covers their legs.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Moving stairs.</summary>
public static class Escalators
{
    /// <summary>A moving stair with people on it; heights are above the ground.</summary>
    public static void Escalator(this Stage stage, double foot, double head, double low, double high)
    {
        var inks = stage.Inks;
        var (x1, y1, x2, y2, h) = (stage.Across(foot), stage.Up(low), stage.Across(head), stage.Up(high), stage.Ground);
        // Riders stand at a quarter, half and three quarters of the way and face left when the
        // head lies left of the foot.
        for (var i = 1; i < 4; i++) stage.Person(foot + (head - foot) * i * .25, .24, mirrored: head < foot, above: low + (high - low) * i * .25);
        stage.Canvas.Shape($"M{x1},{y1}L{x2},{y2}v{h * .08}L{x1 + (x2 - x1) * .2},{y1}z", inks.Ink);
        stage.Canvas.Shape($"M{x1},{y1}L{x2},{y2}v{-h * .1}L{x1},{y1 - h * .1}z", inks.Indoors(Color("#A9CFCB")).Alpha(.7));
        stage.Canvas.Outline($"M{x1},{y1 - h * .1}L{x2},{y2 - h * .1}", inks.Ink, h * .018);
    }
}
