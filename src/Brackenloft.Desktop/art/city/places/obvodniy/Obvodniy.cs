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
        var bank = stage with { Ground = stage.Up(Quay) };
        stage.Heaven(seed: 131, disc: .515);
        stage.FarRoofs(seed: 132, tall: .62, from: .3, to: .7);
        stage.Mist(.4);
        RailwayBridge(stage, WestBank, EastBank);
        Works(bank, WestBank);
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
        Embankment(stage, -.01, WestBank);
        Embankment(stage, EastBank, 1.01);
        Pier(stage, WestBank);
    }

    public static void Ground(Floor floor) => floor.Water(seed: 133, floor.Inks.ByLight(Color("#5A3C20"), Color("#2A1A12")));

    /// <summary>The canal as the police see it from their windows.</summary>
    public static void FromTheOffice(Stage view)
    {
        const double Water = .2, Bank = .56;
        var canal = view with { Ground = view.Up(Water) };
        canal.Heaven(seed: 136, disc: .8);
        canal.FarRoofs(seed: 137, tall: .6);
        canal.Mist(.4);
        RailwayBridge(canal, Bank, 1.5);
        Works(canal with { Ground = canal.Up(Quay) }, Bank);
        Embankment(canal, -.1, Bank);
        view.Fade(0, 1, 0, Water, view.Inks.ByLight(Color("#A88A62"), Color("#3A3034")), view.Inks.ByLight(Color("#6E4E30"), Color("#1E1A20")));
    }

    /// <summary>The works on the west bank, drawn leftward from <paramref name="at"/>. What they made still stands on their roofs in pictures.</summary>
    static void Works(Stage stage, double at)
    {
        var inks = stage.Inks;
        var random = new Random(134);
        var (rust, clay, sand) = (Brick("#A4684C"), Brick("#B98560"), Brick("#8C6450"));
        stage.Stand(at, 1, c =>
        {
            Chimney(c, -1.36, .97);
            Chimney(c, -1.21, .86);
            Hall(c, -.62, .58, floors: 4, rust);
            SawtoothHall(c, -1.44, .82, clay);
            Hall(c, -2.16, .72, floors: 3, sand);
            Hall(c, -3.1, .94, floors: 4, clay);
            Sign(c, -.33, .61, Color("#2F6F78"), Bulb);
            Sign(c, -1.80, .47, Color("#C98A2B"), Galosh);
            Sign(c, -.99, .42, Color("#4A5A7E"), Spool);
        });

        SKColor Brick(string hex) => Mix(Color(hex), inks.Ink, inks.ByLight(.03, .62));

        SKColor Glass()
        {
            var (light, tone) = (random.NextDouble(), random.NextDouble());
            return light < inks.Lit * .45 ? Mix(inks.Lamp, inks.Shine, tone * .5) : Mix(inks.Pane, inks.SkyMiddle, .1 + tone * .3);
        }

        void Hall(SKCanvas c, double x, double width, int floors, SKColor brick)
        {
            const double Floor = .135;
            var high = floors * Floor + .03;
            var (trim, shade) = (Mix(brick, inks.Shine, inks.ByLight(.3, .1)), Mix(brick, inks.Ink, .35));
            c.Rectangle(x, -high, width, high, brick);
            var bays = (int)Math.Round(width / .118);
            var bay = width / bays;
            for (var i = 0; i < bays; i++)
            {
                for (var floor = 0; floor < floors; floor++) ArchedWindow(c, x + bay * i + bay * .2, -.02 - floor * Floor, bay * .6, .1, trim, shade);
            }
            for (var i = 0; i <= bays; i++) c.Rectangle(x + bay * i - .008, -high, .016, high, shade);
            c.Rectangle(x - .012, -high - .015, width + .024, .03, trim);
            for (var tooth = x; tooth < x + width - .01; tooth += .03) c.Rectangle(tooth, -high + .015, .015, .015, shade);
        }

        void SawtoothHall(SKCanvas c, double x, double width, SKColor brick)
        {
            const double High = .29, Teeth = 5;
            var shade = Mix(brick, inks.Ink, .35);
            for (var i = 0; i < Teeth; i++)
            {
                var tooth = width / Teeth;
                c.Shape($"M{x + i * tooth},{-High}v-.1l{tooth},.1z", Mix(inks.Ink, inks.Back, .3));
                c.Shape($"M{x + i * tooth + .012},{-High}v-.075l{tooth * .62},.075z", Glass());
            }
            c.Rectangle(x, -High, width, High, brick);
            c.Rectangle(x, -High, width, .025, Mix(brick, inks.Shine, inks.ByLight(.3, .1)));
            for (var i = 0; i < Teeth; i++) ArchedWindow(c, x + width * (i + .18) / Teeth, -.03, width * .64 / Teeth, .2, Mix(brick, inks.Shine, inks.ByLight(.3, .1)), shade);
        }

        void ArchedWindow(SKCanvas c, double x, double foot, double width, double high, SKColor trim, SKColor sash)
        {
            c.Arch(x - .008, foot, width + .016, high + .01, trim, head: width * .3);
            c.Arch(x, foot, width, high, Glass(), head: width * .28);
            c.Rectangle(x + width / 2 - .003, foot - high, .006, high, sash);
            for (var y = foot - .035; y > foot - high + .02; y -= .035) c.Rectangle(x, y, width, .005, sash);
        }

        void Chimney(SKCanvas c, double x, double high)
        {
            c.Shape($"M{x - .045},0L{x - .026},{-high}h.052L{x + .045},0z", Mix(rust, inks.Back, .3));
            c.Rectangle(x - .034, -high, .068, .025, inks.Ink);
            c.Rectangle(x - .03, -high + .07, .06, .012, inks.Ink.Alpha(.5));
        }

        void Sign(SKCanvas c, double x, double foot, SKColor enamel, Action<SKCanvas, SKColor> picture)
        {
            const double Radius = .125;
            foreach (var side in (int[])[-1, 1])
            {
                c.Line(x + side * .07, -foot + .04, x + side * .07, -foot - .1, inks.Ink, .01);
                c.Line(x + side * .07, -foot + .04, x - side * .07, -foot - .06, inks.Ink, .006);
            }
            c.Oval(x, -foot - .15, Radius + .012, Radius + .012, inks.Ink);
            c.Oval(x, -foot - .15, Radius, Radius, inks.Indoors(enamel));
            c.At(x, -foot - .15, Radius, face => picture(face, inks.Indoors(Inks.Paper)));
        }
    }

    static void Bulb(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.2,.3C-.22,.08 -.48,0 -.48,-.3A.48,.46 0 0 1 .48,-.3C.48,0 .22,.08 .2,.3z", color);
        for (var y = .36; y < .66; y += .12) c.Rectangle(-.18, y, .36, .08, color);
    }

    static void Galosh(SKCanvas c, SKColor color)
    {
        c.Shape($"M-.66,-.2C-.56,-.42 -.3,-.34 -.16,-.16C.02,.04 .1,-.2 .36,-.2C.64,-.18 .76,.04 .72,.22H-.66z", color);
        c.RoundRectangle(-.68, .28, 1.42, .12, .05, color);
    }

    static void Spool(SKCanvas c, SKColor color)
    {
        c.Rectangle(-.44, -.6, .88, .16, color);
        c.Rectangle(-.44, .42, .88, .16, color);
        for (var y = -.38; y < .36; y += .155) c.Rectangle(-.3, y, .6, .1, color);
        c.Outline($"M.3,.3Q.62,.3 .56,-.1T.74,-.3", color, .06);
    }

    /// <summary>The bridge stands empty all day; the goods trains have it at night.</summary>
    static void RailwayBridge(Stage stage, double from, double to)
    {
        const double Deck = .42, Rise = .40;
        const int Fields = 10;
        var inks = stage.Inks;
        var iron = Mix(inks.Ink, inks.Back, inks.ByLight(.18, .12));
        var length = stage.Across(to - from) / stage.Ground;
        stage.Stand(from, 1, c =>
        {
            if (!inks.IsDay)
            {
                c.Save();
                c.ClipRect(Box(0, -1, length, 1));
                c.At(length * .86, -Deck - .02, .17, train => GoodsTrain(train, inks));
                c.Restore();
            }
            c.Rectangle(-.1, -Deck - .02, length + .2, .055, iron);
            for (var i = 0; i < Fields; i++)
            {
                var (x, next) = (length * i / Fields, length * (i + 1) / Fields);
                c.Line(x, -Top(i), next, -Top(i + 1), iron, .03);
                c.Line(x, -Top(i), x, -Deck, iron, .012);
                if (i < Fields / 2) c.Line(next, -Top(i + 1), x, -Deck, iron, .008);
                else c.Line(x, -Top(i), next, -Deck, iron, .008);
                c.Line(x, -Deck + .035, (x + next) / 2, -Deck + .07, iron, .008);
                c.Line(next, -Deck + .035, (x + next) / 2, -Deck + .07, iron, .008);
            }
            c.Rectangle(0, -Deck + .068, length, .01, iron);
            foreach (var x in (double[])[0, length])
            {
                c.Rectangle(x - .06, -Deck - .17, .12, Deck + .17, Mix(iron, inks.Back, .25));
                c.Rectangle(x - .075, -Deck - .19, .15, .03, iron);
            }
        });

        static double Top(int field) => Deck + .05 + Rise * 4 * field * (Fields - field) / (Fields * Fields);
    }

    /// <summary>An engine, its lamp at the origin, and as many wagons behind it as the bridge can hold.</summary>
    static void GoodsTrain(SKCanvas c, Inks inks)
    {
        const double Wagon = 1.95;
        SKColor[] paints = [Color("#6A5A4A"), Color("#3E6470"), Color("#7A6A48"), Color("#58506E")];
        c.Shape($"M-2,-.14V-.82h.5v-.1h1.1v.1l.34,.3V-.14z", Color("#24504E"));
        c.Rectangle(-.76, -.76, .3, .22, inks.Lamp);
        c.Rectangle(-1.9, -.44, 1.86, .07, inks.Shine);
        c.Oval(-.04, -.34, .07, .07, inks.Shine);
        c.Glow(.1, -.34, 2.2, 1.1, inks.Lamp, .7);
        Wheels(-1.9);
        for (var i = 0; i < 5; i++)
        {
            var x = -2.12 - Wagon * (i + 1) + .1;
            var paint = paints[i % paints.Length];
            c.Rectangle(x - .1, -.22, Wagon, .07, inks.Ink);
            switch (i % 3)
            {
                case 0:
                    c.RoundRectangle(x, -.78, Wagon - .2, .56, .25, paint);
                    c.Rectangle(x + .74, -.88, .26, .12, paint);
                    c.Rectangle(x + .1, -.68, Wagon - .4, .05, Mix(paint, inks.Shine, .35));
                    break;
                case 1:
                    c.Shape($"M{x + .05},-.6q.4,-.3 .8,-.16t.85,.16z", inks.Ink);
                    c.Rectangle(x, -.62, Wagon - .2, .42, paint);
                    for (var rib = x; rib < x + Wagon - .2; rib += .29) c.Rectangle(rib, -.62, .05, .42, Mix(paint, inks.Ink, .4));
                    break;
                default:
                    c.Rectangle(x, -.88, Wagon - .2, .68, paint);
                    c.Rectangle(x - .04, -.94, Wagon - .12, .08, inks.Ink);
                    c.Rectangle(x + .6, -.84, .56, .62, Mix(paint, inks.Ink, .35));
                    break;
            }
            Wheels(x);
        }

        void Wheels(double x)
        {
            foreach (var wheel in (double[])[.22, .52, 1.22, 1.52]) c.Oval(x + wheel, -.1, .1, .1, inks.Ink);
        }
    }

    /// <summary>The police department. Found umbrellas are hung on its door; whoever works late upstairs has the only light.</summary>
    static void PoliceHouse(Stage stage, double at)
    {
        const double Width = 4.7, Storey = .178, Middle = Width / 2;
        var inks = stage.Inks;
        var quiet = stage with { Inks = inks with { Lit = 0 } };
        var wall = Mix(inks.Walls[4], Color("#7FA0B4"), inks.ByLight(.5, .18));
        quiet.House(at, Storey, new House(Width, 3, wall, 135, Shops: false));
        stage.Stand(at, Storey, c =>
        {
            var trim = Mix(wall, inks.Shine, inks.ByLight(.5, .2));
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
            var length = stage.Across(to - from) / (stage.Ground * Quay);
            c.FadeDown(0, -1, length, 1, (0, granite), (1, Mix(granite, inks.Ink, .55)));
            for (var x = .9; x < length; x += 1.9)
            {
                c.Rectangle(x, -.82, .04, .4, inks.Ink.Alpha(.3));
                c.Rectangle(x + .9, -.42, .04, .42, inks.Ink.Alpha(.3));
            }
            c.Rectangle(0, -.44, length, .04, inks.Ink.Alpha(.3));
            c.Rectangle(0, -1.04, length, .2, Mix(granite, inks.Shine, inks.ByLight(.4, .15)));
            for (var x = .3; x < length; x += .28) c.Rectangle(x, -1.6, .035, .58, inks.Ink);
            for (var x = .3; x < length; x += 2.24) c.Rectangle(x - .03, -1.72, .1, .7, inks.Ink);
            c.Rectangle(0, -1.64, length, .07, inks.Ink);
        });
    }

    /// <summary>A wooden pier with a beer crate screwed to its end. By day somebody sits on it who has never needed a bucket.</summary>
    static void Pier(Stage stage, double at)
    {
        var inks = stage.Inks;
        var wood = Mix(Color("#8A6242"), inks.Ink, inks.ByLight(.1, .6));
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
        stage.Sitting(at + 8.45 * .08 * stage.Ground / stage.Width, .20, .14, details: c =>
        {
            c.Shape($"M-.08,-.78h.34v.05h-.12q-.02,-.14 -.12,-.14t-.1,.09z", inks.Ink);
            c.Outline($"M.04,-.46L.2,-.26L.36,-.34", inks.Ink, .09);
            c.Outline($"M.3,-.3Q1.1,-.9 1.9,-1.06", inks.Ink, .028);
            c.Line(1.9, -1.06, 1.94, .68, inks.Ink.Alpha(.7), .014);
        });
    }
}
