using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The river as the windows of the Dolphin show it.</summary>
public static class Riverside
{
    const double Water = .38;

    /// <summary>The far bank, the water, and two boats that have been moored since anybody can remember.</summary>
    public static void River(Stage view) => view.River(disc: .62, .20, .84);

    /// <summary>The same river with a boat at each of the given places.</summary>
    public static void River(this Stage view, double disc, params double[] boats)
    {
        var inks = view.Inks;
        var bank = view with { Ground = view.Up(Water) };
        bank.Heaven(seed: 301, disc);
        bank.FarRoofs(seed: 302, tall: 1.1);
        bank.Mist(.5, .5);
        bank.Row(-.05, 1, storey: .082, seed: 303);
        bank.TreeTops(-.05, 1.05, .24, seed: 304);
        bank.Block(0, 1, 0, .035, inks.Ink.Alpha(.6));
        Surface(view);
        for (var i = 0; i < boats.Length; i++)
        {
            var berth = view with { Ground = view.Up(Water * .28) };
            Boats.Yacht(berth, boats[i], .80 - i % 2 * .14, i % 2 == 0 ? Color("#2E6A7A") : Color("#C98A2B"), mirrored: i % 2 == 1);
        }
    }

    static void Surface(Stage view)
    {
        var inks = view.Inks;
        view.Fade(0, 1, 0, Water, Mix(inks.Horizon, Color("#6FA39A"), inks.ByLight(.6, .35)), Mix(inks.Street, Color("#2F6A70"), .3));
        var random = new Random(305);
        for (var i = 0; i < 60; i++)
        {
            var near = random.NextDouble();
            var ripple = (i % 3 == 0 ? inks.Lamp : i % 3 == 1 ? inks.Shine : inks.Ink).Alpha(i % 3 == 0 ? .1 + .4 * inks.Dark : .22);
            view.Canvas.Oval(view.Across(random.NextDouble()), view.Up(Water * (.96 - near * .9)), view.Ground * (.03 + .12 * near), view.Ground * (.003 + .005 * near), ripple);
        }
    }
}
