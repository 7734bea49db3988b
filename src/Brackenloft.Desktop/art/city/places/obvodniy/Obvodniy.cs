/*
 * Paints the canal, both from its own level in Scenery and as the view through the office window
 * in FromTheOffice. Both lower the scene in steps, using copies of the stage whose Ground is
 * raised to the water line or the top of the quay, so that houses and people stand on the bank.
 * Works, RailwayBridge and Embankment serve both views, while PoliceHouse and Pier belong to
 * Scenery alone. Ground paints the water on the separate Floor.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The brown canal: old works on one bank, the police on the other, and a railway bridge from bank to bank.</summary>
public static class Obvodniy
{
    const double WestBank = .335, EastBank = .66, Quay = .11;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        // A copy whose ground line is the top of the quay; stage itself keeps the old one.
        // Whatever stands on the bank goes through bank, and its heights are then fractions of the
        // smaller Ground.
        var bank = stage with { Ground = stage.Up(Quay) };
        stage.Heaven(seed: 131, disc: .515);
        stage.FarRoofs(seed: 132, tall: .62, from: .3, to: .7);
        stage.Mist(.4);
        stage.RailwayBridge(WestBank, EastBank);
        bank.Works(WestBank);
        PoliceHouse(bank, EastBank + .012);
        bank.MetroPavilion(.91, MetroLine.Purple);
        bank.Lamp(.806, .5);
        if (inks.IsDay)
        {
            bank.Traveller(.10, .31);
            bank.Umbrella(.275, .31, Inks.Copper);
            bank.Umbrella(.775, .32, Inks.Ochre);
        }
        else bank.Person(.766, .32, mirrored: true);
        // The embankments use the original stage, so their stone rises from the water by Quay and
        // ends where bank begins. They come after the people on the bank, which puts the railing
        // in front of them.
        Embankment(stage, -.01, WestBank);
        Embankment(stage, EastBank, 1.01);
        Pier(stage, WestBank);
    }

    public static void Ground(Floor floor) => floor.Water(seed: 133, floor.Inks.ByLight(Color("#5A3C20"), Color("#2A1A12")));

    /// <summary>The canal as the police see it from their windows.</summary>
    public static void FromTheOffice(Stage view)
    {
        const double Water = .2, Bank = .56;
        // Ground is raised twice here, first above the water and then, for the works, above the
        // quay. The bridge runs on to 1.5, so its far end lies outside the window.
        var canal = view with { Ground = view.Up(Water) };
        canal.Heaven(seed: 136, disc: .8);
        canal.FarRoofs(seed: 137, tall: .6);
        canal.Mist(.4);
        canal.RailwayBridge(Bank, 1.5);
        (canal with { Ground = canal.Up(Quay) }).Works(Bank);
        Embankment(canal, -.1, Bank);
        // The strip below Water is painted directly on view, because canal already ends at the
        // water line.
        view.Fade(0, 1, 0, Water, view.Inks.ByLight(Color("#A88A62"), Color("#3A3034")), view.Inks.ByLight(Color("#6E4E30"), Color("#1E1A20")));
    }

    /// <summary>The police department. Found umbrellas are hung on its door; whoever works late upstairs has the only light.</summary>
    static void PoliceHouse(Stage stage, double at)
    {
        const double Width = 4.7, Storey = .178, Middle = Width / 2;
        var inks = stage.Inks;
        // Lit at 0 keeps the house's own windows dark, so the one drawn by LateOffice stands out.
        // Only the inks differ, so the details drawn through stage still line up with the house.
        var quiet = stage with { Inks = inks with { Lit = 0 } };
        var wall = Mix(inks.Walls[4], Color("#7FA0B4"), inks.ByLight(.5, .18));
        quiet.House(at, Storey, new House(Width, 3, wall, 135, Shops: false));
        stage.Stand(at, Storey, c =>
        {
            var trim = Mix(wall, inks.Shine, inks.ByLight(.5, .2));
            // One local unit is one storey, so y -2.87 falls on the third. Subtracting .19, half
            // the window's width, centres it on three quarters of the house, at 3.525.
            if (!inks.IsDay) LateOffice(c, inks, x: Width * .75 - .19, y: -2.87);
            c.Rectangle(Middle - .62, -1.32, 1.24, 1.32, trim);
            c.Rectangle(Middle - .4, -.98, .8, .98, Mix(inks.Ink, Color("#2B5F96"), .45));
            c.Rectangle(Middle - .015, -.98, .03, .98, inks.Ink);
            foreach (var x in (double[])[-.31, .09]) c.Rectangle(Middle + x, -.86, .22, .4, inks.ByLight(inks.Pane, Mix(inks.Lamp, inks.Shine, .3)));
            c.Outline($"M{Middle + .12},-.36v-.06q.05,-.06 .09,0", Inks.Ochre, .03);
            c.Shape($"M{Middle + .07},-.36h.1l-.05,.3z", Inks.Ochre);
            c.Rectangle(Middle - .72, -.1, 1.44, .1, Mix(trim, inks.Ink, .3));
            c.Shape($"M{Middle - .78},-1.32h1.56l-.78,-.42z", trim);
            c.Line(Middle, -1.32, Middle, -1.2, inks.Ink, .05);
            c.Oval(Middle, -1.1, .15, .15, inks.ByLight(Inks.Paper, inks.Shine));
            c.Rectangle(Middle - .1, -1.26, .2, .05, inks.Ink);
            // The strength is Dark itself, so the door lamp casts no glow when Dark is 0.
            c.Glow(Middle, -1.08, 2.6, 2.2, inks.Lamp, inks.Dark);
        });
    }

    static void LateOffice(SKCanvas c, Inks inks, double x, double y)
    {
        c.Rectangle(x, y, .38, .62, inks.Lamp);
        c.Bust(x + .2, y + .62, .3, inks.Ink);
        c.Glow(x + .19, y + .3, .9, .9, inks.Lamp, .5);
    }

    /// <summary>Granite down to the water, a railing on top.</summary>
    static void Embankment(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var granite = inks.ByLight(Color("#93806C"), Color("#2A2C38"));
        stage.Stand(from, Quay, c =>
        {
            // Turns a share of the stage's width into local units, which are Quay times Ground. At
            // 1600 by 900 the west bank covers .345, so 552 / 99 gives about 5.6 units.
            var length = stage.Across(to - from) / (stage.Ground * Quay);
            c.FadeDown(0, -1, length, 1, (0, granite), (1, Mix(granite, inks.Ink, .55)));
            for (var x = .9; x < length; x += 1.9)
            {
                c.Rectangle(x, -.82, .04, .4, inks.Ink.Alpha(.3));
                // Lower joints sit .9 to the right of the upper ones, so the courses are staggered
                // like laid stone.
                c.Rectangle(x + .9, -.42, .04, .42, inks.Ink.Alpha(.3));
            }
            c.Rectangle(0, -.44, length, .04, inks.Ink.Alpha(.3));
            c.Rectangle(0, -1.04, length, .2, Mix(granite, inks.Shine, inks.ByLight(.4, .15)));
            for (var x = .3; x < length; x += .28) c.Rectangle(x, -1.6, .035, .58, inks.Ink);
            // 2.24 is eight steps of .28, so each thick post falls on a thin one; change the two
            // spacings together.
            for (var x = .3; x < length; x += 2.24) c.Rectangle(x - .03, -1.72, .1, .7, inks.Ink);
            c.Rectangle(0, -1.64, length, .07, inks.Ink);
        });
    }

    /// <summary>A wooden pier with a beer crate screwed to its end. By day somebody sits on it who has never needed a bucket.</summary>
    static void Pier(Stage stage, double at)
    {
        var inks = stage.Inks;
        var wood = Mix(Color("#8A6242"), inks.Ink, inks.ByLight(.1, .6));
        // One unit is .08 of Ground; the sitter's position and seat height below depend on that
        // figure.
        stage.Stand(at, .08, c =>
        {
            for (var x = .5; x < 9.5; x += 1.75) c.Rectangle(x, -.8, .22, .8, Mix(wood, inks.Ink, .45));
            c.Rectangle(0, -1, 9.6, .26, wood);
            c.Rectangle(0, -1, 9.6, .06, Mix(wood, inks.Shine, .4));
            c.Rectangle(8, -1.75, 1.05, .75, Mix(Color("#C98A2B"), inks.Ink, inks.ByLight(0, .55)));
            for (var y = -1.6; y < -1.1; y += .22) c.Rectangle(8.12, y, .8, .08, inks.Ink.Alpha(.6));
            c.Frame(2.1, -2.1, .9, .9, .45, Inks.Red, .24);
            c.Rectangle(2.49, -2.2, .12, 1.2, inks.Ink);
        });
        if (!inks.IsDay) return;
        // Converts 8.45 pier units into a share of the stage's width, which puts him over the
        // crate on a stage of any shape. At 1600 by 900 that adds .380 to at. The seat height .14
        // is the crate's top, 1.75 units of .08.
        stage.Sitting(at + 8.45 * .08 * stage.Ground / stage.Width, .20, .14, details: c =>
        {
            c.Shape($"M-.08,-.78h.34v.05h-.12q-.02,-.14 -.12,-.14t-.1,.09z", inks.Ink);
            c.Outline($"M.04,-.46L.2,-.26L.36,-.34", inks.Ink, .09);
            c.Outline($"M.3,-.3Q1.1,-.9 1.9,-1.06", inks.Ink, .028);
            // The line starts exactly where the rod's curve ends, at 1.9, -1.06, so move both
            // points together.
            c.Line(1.9, -1.06, 1.94, .68, inks.Ink.Alpha(.7), .014);
        });
    }
}
