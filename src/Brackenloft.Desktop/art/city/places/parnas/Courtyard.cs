using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Between four slabs: three lit doors, one's own entrance, and a ship that rings.</summary>
public static class Courtyard
{
    const double Storey = .15, Base = .34;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.Heaven(seed: 621, disc: .265);
        stage.TowerCrane(.235, .93, inks.Outdoors(Color("#E0A43C")), reach: .42);
        stage.Slab(.19, .037, Parnas.Block(inks, 28, 16, 3, 622));
        stage.Mist(.5, .5);
        FarBlock(stage, .325);
        OwnBlock(stage, .205);
        Shop(stage, .415);
        FoamBar(stage, .565);
        Pizzeria(stage, .69);
        stage.Car(.225, .16, inks.Outdoors(Color("#7FA0A8")));
        stage.YoungBirch(.335, .62);
        PlayShip.Ship(stage, .885);
        if (!inks.IsDay) return;
        stage.Umbrella(.49, .36, Inks.Ochre);
    }

    /// <summary>The far block is too high for any picture: six rows of it have to do.</summary>
    static void FarBlock(Stage stage, double from) => stage.Stand(from, 1, c =>
    {
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#D6D0BA"), Mix(inks.Walls[3], inks.Back, .3));
        var (shade, joint, trim) = (Mix(wall, inks.Ink, .3), Mix(wall, inks.Ink, .13), Mix(Color("#D99A4E"), wall, inks.ByLight(.2, .8)));
        var random = new Random(623);
        var wide = stage.Across(1 - from) / stage.Ground;
        c.Rectangle(0, -1, wide, 1, wall);
        for (var floor = 0; floor < 5; floor++)
        {
            var y = -Base - (floor + 1) * Storey;
            c.Rectangle(0, y + Storey, wide, .006, joint);
            for (var (x, i) = (.04, 0); x < wide; x += .2, i++)
            {
                c.Rectangle(x - .02, y, .004, Storey, joint);
                if (i % 4 is 1 or 2) Loggia(c, inks, random, x - .016, y, trim, shade);
                else Pane(c, inks, random, x + .035, y + .03, .095, .085);
            }
        }
        c.Rectangle(0, -Base, wide, Base, shade);
        c.Rectangle(0, -Base, wide, .02, Mix(wall, inks.Shine, .2));
        c.Rectangle(0, -1, .03, 1, shade);
    });

    static void Pane(SKCanvas c, Inks inks, Random random, double x, double y, double wide, double high)
    {
        var (light, tone, who) = (random.NextDouble(), random.NextDouble(), random.Next(6));
        var lit = light < inks.Lit;
        c.Rectangle(x - .008, y - .008, wide + .016, high + .016, inks.Outdoors(Inks.Paper));
        c.Rectangle(x, y, wide, high, lit ? Mix(inks.Lamp, inks.Shine, tone * .6) : Mix(inks.Pane, inks.SkyMiddle, tone * .2));
        if (lit && who < 2) c.Bust(x + wide * .35, y + high, .05, inks.Ink);
        c.Rectangle(x + wide * .62, y, .006, high, inks.Outdoors(Inks.Paper));
    }

    static void Loggia(SKCanvas c, Inks inks, Random random, double x, double y, SKColor trim, SKColor shade)
    {
        c.Rectangle(x, y, .192, Storey, Mix(shade, inks.Ink, .35));
        Pane(c, inks, random, x + .05, y + .03, .09, .085);
        var things = random.Next(5);
        SKColor[] cloth = [Color("#5F9A9C"), Inks.Paper, Color("#D9A95B"), Color("#6E8FB4")];
        if (things < 3)
        {
            c.Line(x, y + .025, x + .192, y + .025, inks.Outdoors(Inks.Paper), .004);
            for (var i = 0; i < 4; i++) c.Rectangle(x + .014 + i * .044, y + .025, .034, .035 + (i + things) % 3 * .016, inks.Outdoors(cloth[(i + things) % 4]));
        }
        c.Rectangle(x, y + Storey - .055, .192, .055, trim);
        c.Rectangle(x, y + Storey - .055, .192, .008, Mix(trim, inks.Ink, .3));
    }

    /// <summary>The near block with entrance number 3.</summary>
    static void OwnBlock(Stage stage, double to)
    {
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#8FB0AE"), Color("#2C4654"));
        var (shade, light) = (Mix(wall, inks.Ink, .3), Mix(wall, inks.Shine, .3));
        stage.Block(0, to, 0, 1, wall);
        stage.Stand(to, 1, c =>
        {
            var random = new Random(624);
            c.Rectangle(-.05, -1, .05, 1, shade);
            foreach (var y in (double[])[-.98, -.72]) foreach (var x in (double[])[-1.24, -.32]) Pane(c, inks, random, x, y, .18, .17);
            for (var x = -.3; x > -1.4; x -= .42) c.Rectangle(x + .2, -1, .006, 1, shade);
            c.Rectangle(-1.4, -.07, 1.35, .07, shade);
            c.Rectangle(-.93, -.62, .42, .62, light);
            c.Rectangle(-.89, -.50, .34, .50, inks.Ink);
            c.Rectangle(-.87, -.48, .30, .48, inks.Outdoors(Color("#3F6470")));
            c.Rectangle(-.83, -.44, .09, .3, inks.ByLight(Mix(inks.Pane, inks.Shine, .3), inks.Lamp));
            c.Rectangle(-.62, -.27, .02, .09, inks.Outdoors(Inks.Paper));
            c.RoundRectangle(-.48, -.36, .055, .11, .01, inks.Ink);
            c.Shape($"M-1.02,-.62L-.98,-.69H-.46L-.42,-.62z", inks.Ink);
            c.RoundRectangle(-.80, -.91, .16, .19, .02, inks.Outdoors(Color("#F4EEE0")));
            c.Digit(3, -.72, -.815, .13, inks.Ink, .17);
            c.Oval(-.72, -.61, .06, .018, Mix(inks.Lamp, inks.Shine, .5));
            c.Glow(-.72, -.56, .7, .55, inks.Lamp, .6 * inks.Dark);
        });
    }

    /// <summary>Open at all hours, and proud of it.</summary>
    static void Shop(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        Front(c, inks, .42);
        for (var i = 0; i < 5; i++) c.Rectangle(-.17 + i * .036, -.14 - i * 2 % 3 * .012, .024, .07, inks.Ink.Alpha(.6));
        Stalls.Awning(c, -.23, -.34, .46, .09, inks.ByLight(Inks.Red, Color("#A8392A")), inks.ByLight(Inks.Paper, Color("#B8A68C")));
        c.RoundRectangle(-.1, -.46, .2, .11, .015, inks.Ink);
        c.Digit(2, -.035, -.405, .075, inks.Shine, .16);
        c.Digit(4, .035, -.405, .075, inks.Shine, .16);
    });

    static void Front(SKCanvas c, Inks inks, double wide)
    {
        c.Rectangle(-wide / 2, -.30, wide, .30, inks.Ink);
        c.Rectangle(-wide / 2 + .015, -.285, wide * .58, .215, Mix(inks.Lamp, inks.Shine, .35));
        c.Rectangle(wide * .14, -.285, wide * .32, .285, Mix(inks.Lamp, inks.Shine, .5));
        c.Rectangle(wide * .14 + .015, -.13, .012, .05, inks.Ink);
        c.Glow(0, -.16, wide * 1.3, .4, inks.Lamp, .5 * inks.Dark);
    }

    /// <summary>Six steps down. The neon says what they sell; the third letter has been ordered.</summary>
    static void FoamBar(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var neon = Color("#7FE0D4");
        c.Rectangle(-.24, -.30, .48, .30, Mix(inks.Ink, Color("#5A3A2C"), .5));
        c.Rectangle(-.21, -.09, .22, .07, Mix(inks.Lamp, inks.Shine, .2));
        for (var x = -.17; x < 0; x += .05) c.Rectangle(x, -.09, .007, .07, inks.Ink);
        c.Rectangle(.05, -.20, .15, .20, inks.Ink);
        c.Rectangle(.07, -.18, .11, .18, Mix(inks.Lamp, Color("#C9683A"), .45));
        c.Outline($"M.03,0V-.12L.22,-.06V0", inks.Outdoors(Color("#A9B8B8")), .012);
        c.At(-.16, -.42, .17, mug =>
        {
            mug.RoundRectangle(-.62, -.62, 1.24, 1.24, .1, inks.Ink);
            mug.Outline($"M-.3,-.2L-.24,.46H.2L.26,-.2M.25,-.08C.56,-.12 .52,.34 .21,.28M-.1,0V.3M.06,0V.3", Inks.Ochre, .08);
            mug.Outline($"M-.34,-.22C-.46,-.4 -.26,-.5 -.16,-.42C-.1,-.58 .12,-.56 .14,-.42C.28,-.5 .4,-.34 .3,-.22z", Inks.Paper, .08);
            mug.Glow(0, 0, 1.6, 1.6, inks.Lamp, .5 * inks.Dark);
        });
        FormattableString[] letters = [$"M-.3,.5V-.5H.3V.5", $"M.3,-.5H-.25V.5H.3M-.25,0H.2", $"M-.3,-.5V.5M.3,-.5V.5M-.3,0H.3", $"M-.34,.5L0,-.5L.34,.5M-.2,.14H.2"];
        for (var i = 0; i < letters.Length; i++)
        {
            var letter = letters[i];
            c.At(-.035 + i * .078, -.2 - .04, .07, sign => sign.Outline(letter, i == 2 ? Mix(inks.Ink, neon, .25) : neon, .15));
        }
    });

    /// <summary>The sign came with the premises.</summary>
    static void Pizzeria(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var green = inks.ByLight(Color("#2F7F5A"), Color("#24604A"));
        Front(c, inks, .5);
        Stalls.Awning(c, -.27, -.34, .54, .07, green, inks.ByLight(Inks.Paper, Color("#B8B8A4")));
        Lettering(c, -.215, -.165, .032, green);
    });

    static void Lettering(SKCanvas c, double x, double y, double tall, SKColor color)
    {
        foreach (var letter in "VEVUDEDIDU")
        {
            FormattableString strokes = letter switch
            {
                'V' => $"M-.28,-.5L0,.5L.28,-.5",
                'E' => $"M.25,-.5H-.22V.5H.25M-.22,0H.18",
                'U' => $"M-.26,-.5V.2C-.26,.6 .26,.6 .26,.2V-.5",
                'D' => $"M-.24,-.5V.5H0C.34,.5 .34,-.5 0,-.5z",
                _ => $"M0,-.5V.5",
            };
            c.At(x, y, tall, sign => sign.Outline(strokes, color, .2));
            x += tall * .84;
        }
    }
}
