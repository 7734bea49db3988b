/*
 * Paints the hall of a shopping mall with three floors of galleries on either side. Scenery starts
 * with the sky and roofs behind the glass wall, adds the galleries, then the escalators, the
 * cannon and the visitors on the ground floor. Gallery builds one floor of one side, with three
 * shops, and its seed fixes their signs and window displays. Storey is the shared measure for
 * stacking floors and for the height the escalators climb.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Battery: galleries around a glass hall, and the gun they are named after.</summary>
public static class Mall
{
    /// <summary>
    /// Three of these make 1.005, so the galleries just fill the height of the stage.
    /// </summary>
    const double Storey = .335;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 31, disc: .44);
        stage.FarRoofs(seed: 21, tall: .7, from: .3, to: .7);
        stage.Mist(.5);
        GlassWall(stage, .5);
        stage.Glow(.5, .35, 1.3, inks.Shine, .45 * inks.Dark);
        stage.HangingLamps(.80, Color("#D9A39A"), .355, .645);
        for (var floor = 0; floor < 3; floor++)
        {
            Gallery(stage, 0, .305, floor, seed: floor);
            // The right side runs two seeds ahead, so facing shops on a floor differ.
            Gallery(stage, .695, 1, floor, seed: floor + 2);
        }
        // The stairs end at .305 and .695, the inner edges of the galleries, one Storey up. Move
        // those edges and the stairs must follow.
        stage.Escalator(.405, .305, 0, Storey);
        stage.Escalator(.595, .695, 0, Storey);
        stage.Cannon(.5, .62);
        stage.Traveller(.43, .25);
        stage.Person(.572, .25, mirrored: true);
        stage.Traveller(.10, .25, mirrored: true);
        stage.Person(.235, .25);
        stage.Traveller(.80, .25);
        stage.Person(.93, .25, mirrored: true);
    }

    static void GlassWall(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var iron = stage.Inks.Indoors(Color("#6E5560"));
        for (var i = -5; i <= 5; i++) c.Line(i * .22, 0, i * .22, -1, iron, .014);
        for (var y = -.2; y > -1; y -= .2) c.Line(-1.3, y, 1.3, y, iron, .01);
    });

    static void Gallery(Stage stage, double from, double to, int floor, int seed)
    {
        var inks = stage.Inks;
        var plaster = inks.Indoors(Color("#D9A39A"));
        var cream = inks.Indoors(Color("#F4E6D4"));
        var low = floor * Storey;
        stage.Block(from, to, low, low + Storey, plaster);
        stage.Stand(from, Storey, c =>
        {
            const int Shops = 3;
            // One local unit is Ground * Storey, so this turns the gallery's width into units of
            // the drawing that starts at its left edge.
            var length = stage.Across(to - from) / (stage.Ground * Storey);
            SKColor[] signs = [Color("#2F6F78"), Color("#5B4270"), Color("#C98A2B"), Color("#3E5C7C")];
            for (var i = 0; i < Shops; i++)
            {
                // Each shop fills 88 percent of its third, with 6 percent free on both sides.
                var (x, width) = (length * (i + .06) / Shops, length * .88 / Shops);
                // The remainder keeps the index within the four colours: seed 3 gives 3, 0 and 1.
                // The seed must not be negative, since the remainder would be too.
                var sign = inks.Indoors(signs[(seed + i) % signs.Length]);
                c.Rectangle(x, -.84, width, .84, Mix(sign, inks.Ink, .35));
                c.Rectangle(x + .05, -.64, width - .1, .64, Mix(inks.Lamp, inks.Shine, inks.ByLight(.8, .45)));
                c.Rectangle(x + width * .64, -.64, .04, .64, sign);
                c.Rectangle(x, -.84, width, .17, sign);
                c.At(x + width * .33, 0, 1, window => Displays.All[(seed * 2 + i) % Displays.All.Count](window, Mix(sign, inks.Ink, .15)));
            }
        }, above: low);
        stage.Block(from, to, low + Storey - .045, low + Storey, cream);
        // The ground floor needs no railing, and Scenery places its visitors.
        if (floor == 0) return;
        stage.Person(from + .06 + floor * .07, .25, above: low);
        stage.Person(from + .2 - floor * .03, .24, mirrored: true, above: low);
        // The glass is drawn after the people so that they stand behind it.
        stage.Block(from, to, low, low + .1, inks.Indoors(Color("#A9CFCB")).Alpha(.6));
        stage.Block(from, to, low + .1, low + .115, inks.Ink);
    }
}
