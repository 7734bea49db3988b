/*
 * Paints a bar by giving DrawCounter two callbacks: behind for the arches, fountain, barkeeper and
 * lamps, upon for the glasses and guests. Glasses and fountain stand at Top, taken from
 * LobbyCounter, so they follow the counter if its height changes. Arches, globes and fan draw on
 * the one palette in Lights, which ties the colours together. Within each callback the later call
 * is painted in front.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The cocktail bar: the same counter in evening dress, coloured lamps, and the one dolphin of the house that is complete.</summary>
public static class CocktailBar
{
    const double Top = LobbyCounter.Top;

    /// <summary>
    /// Globes and the fan wrap round this list, but Arch uses its index as it is, so an arch's
    /// index has to stay below five.
    /// </summary>
    static readonly SKColor[] Lights = [Color("#5FE0C8"), Color("#5FB0F4"), Color("#FFC04A"), Color("#B48CF4"), Color("#8CE07C")];

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.DrawCounter(rank: 3, Color("#30306A"), behind: () =>
        {
            // Centres lie at .272, .407, .542 and .677, with .023 between neighbours. The
            // barkeeper at .542 stands before the third arch, so shift them together.
            for (var i = 0; i < 4; i++) Arch(stage, .272 + i * .135, i);
            Fountain(stage, .885);
            stage.Person(.542, .74, details: c => Shaking(c, inks));
            Globes(stage, .205, .745);
        }, upon: () =>
        {
            Coupe(stage, .335, Inks.Red);
            Coupe(stage, .365, Color("#F4D27A"));
            Tall(stage, .455, Color("#FFF0C8"));
            Tall(stage, .640, Color("#6FD0C0"));
            Coupe(stage, .668, Color("#F4D27A"));
            stage.Sitting(.412, .36, .20);
            stage.Sitting(.722, .36, .20, mirrored: true);
        });
    }

    /// <summary>Bottles before a mirror, lit from below in the colour of the lamp above.</summary>
    static void Arch(Stage stage, double at, int index)
    {
        const double Half = .056, High = .84;
        stage.Niche(at - Half, at + Half, Top, High, stage.Ground * (High - Top) * .3, DolphinStyle.Brass, .016, bay =>
        {
            // The shelf runs from -.1 to 1.1, past both sides of the bay, so that no shelf end
            // shows inside the arch.
            bay.Shelf(-.1, 1.1, .02, 1.04, 3, Color("#5A5A9C"), 341 + index, Wares.Bottle, light: .35);
            // Must follow the shelf, as it tints what is already there. Screen can only lighten,
            // so the bottles glow in the colour and are not dulled by it.
            bay.Canvas.Fade(Box(0, 0, bay.Width, bay.Ground), new SKPoint(0, 1), SKBlendMode.Screen, (0, Lights[index].Alpha(.5)), (1, Lights[index].Alpha(.12)));
        });
    }

    /// <summary>A string of glass floats, such as nets used to hang on.</summary>
    static void Globes(Stage stage, double from, double to)
    {
        const int Count = 9;
        for (var i = 0; i < Count; i++)
        {
            var light = Lights[i % Lights.Length];
            // The half step centres each globe in its ninth of the span: the first hangs at .235,
            // the last at .715.
            stage.Stand(from + (to - from) * (i + .5) / Count, .052, c =>
            {
                // The cord ends 4 * .052 = .21 above the globe's centre. Even the lower globes, at
                // .85, thus have cords that pass 1 and leave at the top; much smaller globes would
                // need longer ones.
                c.Line(0, -4, 0, -1, stage.Inks.Indoors(DolphinStyle.Brass), .12);
                c.Oval(0, 0, 1, 1, light);
                c.Oval(-.3, -.3, .35, .35, SKColors.White.Alpha(.75));
                c.Glow(0, 0, 4.5, 4.5, light, .55);
            }, above: .90 - i % 2 * .05);
        }
    }

    /// <summary>Brass, leaping out of a fan of light, tail and all.</summary>
    static void Fountain(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .68, c =>
        {
            const int Rays = 11;
            c.Shape($"M-.80,0A.80,.98 0 0 1 .80,0z", inks.Indoors(DolphinStyle.Brass));
            for (var i = 0; i < Rays; i++)
            {
                // The half circle is cut into 11 equal wedges, from left to right. Their edge at
                // .75 by .92 stays inside the brass shape of .80 by .98, which is left showing as
                // a rim.
                var (a, b) = (Math.PI * i / Rays, Math.PI * (i + 1) / Rays);
                var ray = Mix(inks.Indoors(Color("#30306A")), Lights[i % Lights.Length], i % 2 == 0 ? .62 : .38);
                c.Shape($"M0,0L{-Math.Cos(a) * .75},{-Math.Sin(a) * .92}L{-Math.Cos(b) * .75},{-Math.Sin(b) * .92}z", ray);
            }
            c.Glow(0, -.2, 1, .9, inks.Shine, .45);
            c.Rectangle(-.80, -.05, 1.6, .05, inks.Indoors(DolphinStyle.Brass));
        }, above: Top);
        stage.Stand(at, .22, c =>
        {
            // The water is drawn before the canvas turns, so it stays upright while the dolphin
            // alone is tilted. It ends 1.02 * .22 = .224 below the origin, just above the counter.
            c.Shape($"M-.5,1.02Q-.3,.5 0,.42Q.3,.5 .5,1.02z", inks.Indoors(DolphinStyle.River));
            c.RotateDegrees(-24);
            DolphinHotel.Whole(c, Color("#F0B850"), Color("#FFE6A8"));
        }, above: Top + .235);
    }

    static void Shaking(SKCanvas c, Inks inks)
    {
        c.Shape($"M-.04,-.76h.09l-.04,.26z", Inks.Paper);
        // Arms first, so that the shaker covers the hands.
        c.Outline($"M.08,-.70L.22,-.74L.17,-.9M-.07,-.70L-.19,-.8L.1,-.96", inks.Ink, .045);
        c.Shape($"M.08,-.92L.17,-1.1L.25,-1.06L.19,-.87z", Color("#E4EAE8"));
        c.Shape($"M.17,-1.1L.21,-1.17L.27,-1.14L.25,-1.06z", Color("#B8C4C8"));
    }

    static void Coupe(Stage stage, double at, SKColor drink) => stage.Stand(at, .12, c =>
    {
        var glass = stage.Inks.Shine;
        c.Rectangle(-.03, -.55, .06, .55, glass);
        c.Rectangle(-.24, -.05, .48, .05, glass);
        c.Shape($"M-.46,-1H.46Q.4,-.52 0,-.5Q-.4,-.52 -.46,-1z", glass.Alpha(.5));
        c.Shape($"M-.43,-.88H.43Q.34,-.55 0,-.54Q-.34,-.55 -.43,-.88z", drink);
        // This band runs from -.92 to -.85 and covers the flat surface of the drink at -.88.
        c.Rectangle(-.43, -.92, .86, .07, Inks.Paper);
    }, above: Top);

    static void Tall(Stage stage, double at, SKColor drink) => stage.Stand(at, .14, c =>
    {
        // The straw goes in first: the drink hides it up to -.84, the half-clear glass veils it up
        // to -1, and the rest stands free.
        c.Line(.05, -.5, .2, -1.3, Inks.Paper, .05);
        c.Shape($"M-.25,-1H.25L.2,0H-.2z", stage.Inks.Shine.Alpha(.5));
        c.Shape($"M-.23,-.84H.23L.18,-.04H-.18z", drink);
        c.Shape($"M-.36,-1.04L-.1,-1.2L-.06,-.9z", Inks.Ochre);
    }, above: Top);
}
