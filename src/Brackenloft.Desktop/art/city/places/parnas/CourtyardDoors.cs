/*
 * Paints the three businesses at the foot of the far block, each from its own method and each with
 * its foot at 0 in units of the ground height. Shop and pizzeria share a glass front and add
 * awning and sign on top, while the bar has a low window, a mug and neon letters of its own. For
 * the bar and the pizzeria the stage tells whether they are open, and that decides the colours and
 * the glow.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The three doors at the foot of the far block. After eleven at night one of them is still lit.</summary>
public static class CourtyardDoors
{
    /// <summary>Open at all hours, and proud of it.</summary>
    public static void Shop(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        // The only front that does not ask the stage for its hours: it is drawn as open at any
        // time.
        Front(c, inks, .42, isOpen: true);
        // The goods in the window get uneven tops without a generator: i * 2 % 3 runs 0, 2, 1, 0,
        // 2, and each unit lifts one by .012.
        for (var i = 0; i < 5; i++) c.Rectangle(-.17 + i * .036, -.14 - i * 2 % 3 * .012, .024, .07, inks.Ink.Alpha(.6));
        // The awning is .04 wider than the front and so juts out .02 on both sides. The pizzeria
        // keeps the same overhang.
        Stalls.Awning(c, -.23, -.34, .46, .09, inks.ByLight(Inks.Red, Color("#A8392A")), inks.ByLight(Inks.Paper, Color("#B8A68C")));
        c.RoundRectangle(-.1, -.46, .2, .11, .015, inks.Ink);
        c.Digit(2, -.035, -.405, .075, inks.Shine, .16);
        c.Digit(4, .035, -.405, .075, inks.Shine, .16);
    });

    /// <summary>
    /// Window and door scale with wide, but the frame of .015 does not. At .42 the window ends at
    /// about .049 and the door begins at about .059. Below a width of .25 the window would run into
    /// the door.
    /// </summary>
    static void Front(SKCanvas c, Inks inks, double wide, bool isOpen)
    {
        c.Rectangle(-wide / 2, -.30, wide, .30, inks.Ink);
        c.Rectangle(-wide / 2 + .015, -.285, wide * .58, .215, isOpen ? Mix(inks.Lamp, inks.Shine, .35) : inks.Pane);
        c.Rectangle(wide * .14, -.285, wide * .32, .285, isOpen ? Mix(inks.Lamp, inks.Shine, .5) : Mix(inks.Pane, inks.Back, .2));
        c.Rectangle(wide * .14 + .015, -.13, .012, .05, inks.Ink);
        // The glow is scaled by inks.Dark, so an open door casts none when that is 0.
        if (isOpen) c.Glow(0, -.16, wide * 1.3, .4, inks.Lamp, .5 * inks.Dark);
    }

    /// <summary>Six steps down. The neon says what they sell; the third letter has been ordered.</summary>
    public static void FoamBar(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var isOpen = stage.IsOpen(Scenes.Parnas.Foam);
        var neon = Color("#7FE0D4");
        // A dead tube is a quarter neon over ink, so its letter can still be made out.
        var unlit = Mix(inks.Ink, neon, .25);
        c.Rectangle(-.24, -.30, .48, .30, Mix(inks.Ink, Color("#5A3A2C"), .5));
        c.Rectangle(-.21, -.09, .22, .07, isOpen ? Mix(inks.Lamp, inks.Shine, .2) : inks.Pane);
        // The bars are drawn over the window and stop before 0, short of its right end at .01.
        for (var x = -.17; x < 0; x += .05) c.Rectangle(x, -.09, .007, .07, inks.Ink);
        c.Rectangle(.05, -.20, .15, .20, inks.Ink);
        c.Rectangle(.07, -.18, .11, .18, isOpen ? Mix(inks.Lamp, Color("#C9683A"), .45) : Mix(inks.Ink, Color("#C9683A"), .3));
        c.Outline($"M.03,0V-.12L.22,-.06V0", inks.Outdoors(Color("#A9B8B8")), .012);
        c.At(-.16, -.42, .17, mug =>
        {
            mug.RoundRectangle(-.62, -.62, 1.24, 1.24, .1, inks.Ink);
            mug.Outline($"M-.3,-.2L-.24,.46H.2L.26,-.2M.25,-.08C.56,-.12 .52,.34 .21,.28M-.1,0V.3M.06,0V.3", Inks.Ochre, .08);
            mug.Outline($"M-.34,-.22C-.46,-.4 -.26,-.5 -.16,-.42C-.1,-.58 .12,-.56 .14,-.42C.28,-.5 .4,-.34 .3,-.22z", Inks.Paper, .08);
            if (isOpen) mug.Glow(0, 0, 1.6, 1.6, inks.Lamp, .5 * inks.Dark);
        });
        // The array type keeps the entries from becoming plain strings, so they reach Outline
        // still unformatted. Each letter is drawn around 0 and is 1 high, and At sets size and
        // place.
        FormattableString[] letters = [$"M-.3,.5V-.5H.3V.5", $"M.3,-.5H-.25V.5H.3M-.25,0H.2", $"M-.3,-.5V.5M.3,-.5V.5M-.3,0H.3", $"M-.34,.5L0,-.5L.34,.5M-.2,.14H.2"];
        for (var i = 0; i < letters.Length; i++)
        {
            var letter = letters[i];
            // There are three states: closed dims all the letters alike, while open lights them
            // except index 2, which stays unlit. At a scale of .07 and a pitch of .078 neighbours
            // do not touch.
            c.At(-.035 + i * .078, -.2 - .04, .07, sign => sign.Outline(letter, !isOpen ? Mix(unlit, inks.Back, .4) : i == 2 ? unlit : neon, .15));
        }
    });

    /// <summary>The sign came with the premises.</summary>
    public static void Pizzeria(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        var green = inks.ByLight(Color("#2F7F5A"), Color("#24604A"));
        var isOpen = stage.IsOpen(Scenes.Parnas.PizzaPlace);
        Front(c, inks, .5, isOpen);
        Stalls.Awning(c, -.27, -.34, .54, .07, green, inks.ByLight(Inks.Paper, Color("#B8B8A4")));
        // The sign lies on the window that Front has just painted, so it must come afterwards.
        // When closed, its green is paled with paper colour instead of being left out.
        c.At(-.215, -.165, .032, sign => PizzaSign.Draw(sign, .84, isOpen ? green : Mix(green, Inks.Paper, .4), .2));
    });
}
