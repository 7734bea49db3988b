using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Dolphin: four storeys, and a sign as wide as all of them.</summary>
public static class DolphinHotel
{
    const double Lobby = .195, Storey = .115, High = Lobby + 3 * Storey, Half = .62;

    /// <summary>The number of stars that brings each part of the sign back.</summary>
    const int WholeOutline = 1, Fin = 2, Eye = 3, Wave = 4, Tail = 5;

    /// <summary>Pieces of one line around the dolphin, from the beak over the back and round to the beak again.</summary>
    const string
        Head = "M1.28,.30C1.16,.20 1.02,.16 .94,.10C.90,-.14 .68,-.34 .36,-.42",
        FinLine = "C.24,-.66 .04,-.80 -.20,-.82C-.10,-.70 -.08,-.58 -.10,-.45",
        FinGap = "C.22,-.455 .06,-.465 -.10,-.45",
        Back = "C-.44,-.40 -.74,-.20 -.94,.14",
        TailLine = "Q-1.02,.26 -1.04,.36C-1.2,.28 -1.4,.32 -1.52,.46C-1.34,.46 -1.2,.5 -1.08,.56C-1,.66 -.94,.78 -.84,.88C-.84,.76 -.84,.66 -.82,.58Q-.74,.46 -.66,.34",
        TailGap = "L-.66,.34",
        Underside = "C-.46,.12 -.22,.06 .02,.12C.06,.32 -.02,.50 -.16,.62C.12,.60 .34,.42 .42,.22C.62,.28 .80,.36 .98,.36C1.10,.37 1.20,.36 1.28,.30z";

    static readonly FormattableString
        Belly = $"M-.66,.34C-.46,.12 -.22,.06 .02,.12L.42,.22C.62,.28 .80,.36 .98,.36C1.10,.37 1.20,.36 1.28,.30C1.0,.3 .8,.2 .56,.08C.2,-.08 -.4,0 -.74,.285z";

    static readonly SKColor Neon = Color("#8CF0F0"), WaveNeon = Color("#3C7CFF");

    /// <summary>As much of the dolphin as the hotel has earned.</summary>
    static FormattableString Figure(int stars) =>
        $"{Head}{(stars >= Fin ? FinLine : FinGap)}{Back}{(stars >= Tail ? TailLine : TailGap)}{Underside}";

    public static void Front(Stage stage, double at, int stars) => stage.Stand(at, 1, c =>
    {
        House(c, stage.Inks);
        c.At(.05, -High - .225, .27, sign => Sign(sign, stage.Inks, stars));
    });

    static void House(SKCanvas c, Inks inks)
    {
        var wall = inks.ByLight(Color("#EFD9B4"), Color("#54566A"));
        var (trim, shade, blue) = (Mix(wall, inks.Shine, inks.ByLight(.6, .2)), Mix(wall, inks.Ink, .3), inks.Outdoors(Color("#3E86A0")));
        var light = Mix(inks.Lamp, inks.Shine, .35);
        c.Rectangle(-Half, -High, Half * 2, High, wall);
        c.Rectangle(-Half, -Lobby - .01, Half * 2, .02, blue);
        c.Rectangle(-Half - .03, -High - .02, Half * 2 + .06, .04, blue);
        c.Rectangle(-Half, -.03, Half * 2, .03, shade);
        for (var room = 0; room < 12; room++)
        {
            var (x, y) = (-.52 + room % 4 * .28, -Lobby - room / 4 * Storey - .1);
            c.Rectangle(x - .012, y - .01, .224, .092, trim);
            c.Rectangle(x, y, .2, .072, room is 1 or 7 or 8 && !inks.IsDay ? light : inks.Pane);
            c.Rectangle(x + .094, y, .012, .072, trim);
            c.Rectangle(x - .02, y + .076, .24, .01, blue);
        }
        foreach (var x in (double[])[-.5, .3])
        {
            c.Rectangle(x, -.165, .2, .11, inks.ByLight(Mix(inks.Pane, inks.Lamp, .3), light));
            c.Rectangle(x + .094, -.165, .012, .11, trim);
        }
        c.Rectangle(-.14, -.175, .28, .175, inks.ByLight(Mix(inks.Pane, inks.Lamp, .45), light));
        c.Bust(.06, 0, .1, inks.Ink);
        c.Rectangle(-.005, -.175, .01, .175, inks.Ink);
        Stalls.Awning(c, -.18, -.205, .36, .05, blue, inks.Indoors(Inks.Paper));
        c.Glow(0, -.08, .5, .3, inks.Lamp, .5 * inks.Dark);
    }

    /// <summary>The dolphin. Its tail was taken down because it hummed, and the rest is coming back star by star.</summary>
    static void Sign(SKCanvas c, Inks inks, int stars)
    {
        var glows = stars >= Tail;
        var skin = Mix(inks.Outdoors(Color("#2E7390")), Neon, glows ? inks.ByLight(.35, .45) : 0);
        Struts(c, inks, .8, .035);
        c.Line(.2, .8, .8, .4, inks.Ink, .02);
        if (stars >= Wave) Waves(c, inks);
        c.Translate(0, .05f);
        c.RotateDegrees(15);
        EmptyFrames(c, stars, LitWire(inks), LitWire(inks), .03);
        c.Shape(Figure(stars), skin);
        c.Shape(Belly, Mix(inks.Outdoors(Color("#CFE6E2")), Inks.Paper, glows ? .7 : 0));
        c.Oval(.80, .02, .045, .05, inks.Ink);
        c.Outline($"M.94,.23Q1.08,.27 1.22,.285", inks.Ink, .02);
        c.Outline(Figure(stars), Mix(skin, inks.Ink, .55), .05);
        Tubes(c, stars, Mix(Neon, SKColors.White, inks.ByLight(.35, 0)), .05);
        if (stars < WholeOutline) c.Glow(.7, 0, 1.3, 1.1, Neon, .6 * inks.Dark);
        else c.Glow(.1, 0, 2, 1.4, Neon, glows ? inks.ByLight(.5, .8) : .5 * inks.Dark);
        if (stars >= Eye) ShiningEye(c, inks);
    }

    /// <summary>The same dolphin from the roof: tin, struts, and the light that gets past him.</summary>
    public static void SignFromBehind(SKCanvas c, Inks inks, int stars)
    {
        var glows = stars >= Tail;
        var tin = inks.Outdoors(Color("#56707C"));
        var shade = Mix(tin, inks.Ink, .5);
        c.Scale(-1, 1);
        if (stars < WholeOutline) c.Glow(.7, .2, 1.5, 1.2, Neon, .25 + .6 * inks.Dark);
        else c.Glow(.1, 0, 2.2, 1.6, Neon, glows ? 1 : .25 + .6 * inks.Dark);
        Struts(c, inks, 1, .05);
        if (stars >= Wave) Waves(c, inks);
        c.RotateDegrees(15);
        EmptyFrames(c, stars, LitWire(inks), inks.Ink, .035);
        Tubes(c, stars, Mix(tin, Neon, glows ? 1 : inks.ByLight(.65, 1)), glows ? .17 : .12);
        c.Shape(Figure(stars), tin);
        c.Save();
        using (var body = Path(Figure(stars))) c.ClipPath(body, antialias: true);
        foreach (var x in (double[])[-.62, -.1, .42, .94]) c.Line(x, -.9, x, .7, shade, .03);
        c.Outline($"M-1,.2C-.5,-.2 .3,-.3 1.3,.3", shade, .05);
        c.Restore();
        c.Rectangle(-.12, -.2, .3, .24, inks.Ink);
        c.Outline($"M.18,-.1Q.5,.1 .62,-.12M-.12,0Q-.3,.2 -.2,.6", inks.Ink, .035);
        if (stars >= Eye) ShiningEye(c, inks);
    }

    static void Struts(SKCanvas c, Inks inks, double foot, double width)
    {
        foreach (var (x, top) in (ReadOnlySpan<(double, double)>)[(-1.08, .1), (-.5, 0), (.2, 0), (.8, .2)]) c.Line(x, foot, x, top, inks.Ink, width);
    }

    /// <summary>What is still missing has left its frame on the roof.</summary>
    static void EmptyFrames(SKCanvas c, int stars, SKColor fin, SKColor tail, double width)
    {
        if (stars < Fin) c.Outline($"M.36,-.42{FinLine}", fin, width);
        if (stars < Tail) c.Outline($"M-.94,.14{TailLine}", tail, width);
    }

    /// <summary>Wire that catches some of the neon, or it would be lost against the night sky.</summary>
    static SKColor LitWire(Inks inks) => Mix(inks.Ink, Neon, .45 * inks.Deep);

    /// <summary>The neon around him: without a star only the front half has light.</summary>
    static void Tubes(SKCanvas c, int stars, SKColor light, double width)
    {
        c.Save();
        if (stars < WholeOutline) c.ClipRect(Box(.1, -1, 2, 2));
        c.Outline(Figure(stars), light, width);
        c.Restore();
    }

    static void ShiningEye(SKCanvas c, Inks inks)
    {
        c.Glow(.80, .02, .4, .4, inks.Lamp, .9);
        c.Oval(.80, .02, .085, .085, inks.Lamp);
        c.Oval(.80, .02, .045, .045, Inks.Paper);
    }

    /// <summary>The water under him, as long as the roof.</summary>
    static void Waves(SKCanvas c, Inks inks)
    {
        c.Glow(0, .7, 2, .45, WaveNeon, inks.ByLight(.1, .8));
        c.Outline($"M-1.7,.64{string.Concat(Enumerable.Repeat("q.21,.2 .42,0", 8))}", WaveNeon, .075);
    }

    /// <summary>A dolphin that lacks nothing, in two colours.</summary>
    public static void Whole(SKCanvas c, SKColor skin, SKColor belly)
    {
        c.Shape($"M-.94,.14{TailLine}z", skin);
        c.Shape(Figure(Fin), skin);
        c.Shape(Belly, belly);
        c.Oval(.80, .02, .045, .05, Color("#2A2020"));
    }
}
