using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The courtyard as its shop and its pizzeria see it: slabs, windows in rows, and the mast of a wooden ship.</summary>
public static class SlabYard
{
    public static void Scenery(Stage view)
    {
        var inks = view.Inks;
        view.Heaven(seed: 471, disc: .62);
        Slab(view, -.1, .95, .9, Mix(inks.Far, inks.Back, .4), 472);
        Slab(view, .74, .84, .9, Mix(inks.Walls[4], inks.Back, .3), 473);
        Slab(view, .16, .60, 1.1, Mix(inks.Walls[3], inks.Back, .2), 474);
        view.Block(0, 1, 0, .07, inks.Street);
        view.Stand(.62, .52, c =>
        {
            var wood = inks.Outdoors(Color("#B9783E"));
            c.Rectangle(-.015, -1, .03, .8, inks.Ink);
            c.Shape($"M.03,-.96L.34,-.42H.03z", Mix(Inks.Paper, inks.Ink, inks.ByLight(0, .45)));
            c.Shape($"M-.5,-.32L-.36,0H.34L.52,-.34L.3,-.24H-.34z", wood);
            c.Line(-.4, -.13, .38, -.13, Mix(wood, inks.Ink, .4), .02);
        });
    }

    /// <summary>Every flat has the same window; that is what makes it cheap.</summary>
    static void Slab(Stage view, double from, double high, double wide, SKColor wall, int seed)
    {
        const double Storey = .075;
        var (inks, random) = (view.Inks, new Random(seed));
        view.Stand(from, 1, c =>
        {
            c.Rectangle(0, -high, wide, high, wall);
            for (var y = -high + Storey * .5; y < -.12; y += Storey)
            {
                for (var x = .03; x < wide - .04; x += .075)
                {
                    c.Rectangle(x, y, .042, .042, random.NextDouble() < inks.Lit ? Mix(inks.Lamp, inks.Shine, random.NextDouble() * .5) : Mix(inks.Pane, wall, .25));
                }
            }
        });
    }
}
