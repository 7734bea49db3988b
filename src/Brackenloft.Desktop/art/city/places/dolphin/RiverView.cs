/*
 * Paints the river from back to front: far bank, water, ripples, lamps at night, and the yachts
 * last. Draw never changes the stage it is given; it makes copies with a raised ground line, and
 * what is drawn on a copy stands farther off. Random marks come from fixed seeds, so a redraw puts
 * them in the same places.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What the Dolphin's guests pay for: the river, the trees across it, and boats that never leave.</summary>
public static class RiverView
{
    const double Water = .34;

    /// <summary>Sky, bank and water, with a yacht moored at each of the <paramref name="berths"/>, as high as the glass allows.</summary>
    public static void Draw(Stage view, double disc, params (double At, double Tall)[] berths)
    {
        var inks = view.Inks;
        // The copy's ground is the water line, so roofs and trees stand on the far shore and not
        // at the foot of the window.
        var bank = view with { Ground = view.Up(Water) };
        bank.Heaven(seed: 241, disc);
        bank.FarRoofs(seed: 242, tall: .75);
        bank.TreeTops(-.1, 1.1, .30, seed: 243);
        bank.Mist(.35, .4);
        view.Fade(0, 1, 0, Water, inks.ByLight(Color("#A9C8BC"), Mix(inks.SkyMiddle, inks.Horizon, .3)), inks.ByLight(Color("#4E8490"), Color("#16303F")));
        Ripples(view, disc);
        if (!inks.IsDay) Lights(view);
        SKColor[] covers = [Color("#2E6A7A"), Color("#C98A2B"), Color("#2F6F5C")];
        for (var i = 0; i < berths.Length; i++)
        {
            // Even berths float at .10 and odd ones at .17, both below the water line at .34, so
            // neighbours don't lie in one row.
            var near = view with { Ground = view.Up(.10 + i % 2 * .07) };
            Boats.Yacht(near, berths[i].At, berths[i].Tall, covers[i % 3], mirrored: i % 2 == 1);
        }
    }

    /// <summary>Other people's evenings, each of them twice.</summary>
    static void Lights(Stage view)
    {
        var (inks, random) = (view.Inks, new Random(245));
        for (var x = .03 * random.NextDouble(); x < 1; x += .05 + .07 * random.NextDouble())
        {
            var above = Water + .02 + .05 * random.NextDouble();
            view.Canvas.Oval(view.Across(x), view.Up(above), view.Ground * .009, view.Ground * .012, inks.Lamp);
            // The reflection shares its lamp's x, starts .02 under the water line and runs .08 to
            // .16 down.
            view.Canvas.Rectangle(view.Across(x) - view.Ground * .006, view.Up(Water - .02), view.Ground * .012, view.Ground * (.08 + .08 * random.NextDouble()), inks.Lamp.Alpha(.35));
        }
    }

    static void Ripples(Stage view, double disc)
    {
        var random = new Random(244);
        for (var i = 0; i < 60; i++)
        {
            var (down, wide) = (random.NextDouble(), .02 + .05 * random.NextDouble());
            view.Canvas.Oval(view.Across(random.NextDouble()), view.Up(Water * (1 - down)), view.Ground * wide * 2, view.Ground * .004, view.Inks.Shine.Alpha(.25));
        }
        // Nine glints below the disc, from .95 down to .15 of the water's height, with widths that
        // repeat every three.
        for (var i = 0; i < 9; i++) view.Canvas.Oval(view.Across(disc), view.Up(Water * (.95 - i * .1)), view.Ground * (.14 - i % 3 * .03), view.Ground * .008, view.Inks.Shine.Alpha(.5));
    }
}
