/*
 * Paints a row of clothed figures in alcoves, with curtained cubicles on the left and a coat rail
 * on the right. Scenery is the way in and works from back to front: alcoves, then the low stage,
 * then the figures on it, then the sides and the people. Alcove and Mannequin get the same
 * centres, .245 plus .066 per outfit, so both loops must keep one spacing. Outfits is the shared
 * data: it sets the number of alcoves, dresses the figures and colours the stock on the rail.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Clothes: nine mannequins on a long stage, and none of them blinks. One wears grey.</summary>
public static class ClothesFloor
{
    sealed record Outfit(string Cloth, FormattableString Cut, string? Hat = null);

    /// <summary>
    /// FormattableString has no equality of its own, so == in Mannequin compares references: collar
    /// and sleeves depend on an outfit holding this very object, and a second cut with the same
    /// text would not match. These fields must also stay above Outfits, because static initialisers
    /// run in textual order and it would otherwise store nulls.
    /// </summary>
    static readonly FormattableString
        Coat = $"M-.13,-.13L-.15,-.66Q-.12,-.76 0,-.77Q.12,-.76 .15,-.66L.13,-.13z",
        Gown = $"M-.25,-.06Q-.1,-.3 -.07,-.5L-.11,-.73H-.06Q0,-.64 .06,-.73H.11L.07,-.5Q.1,-.3 .25,-.06z",
        Skirt = $"M-.2,-.28L-.08,-.5L-.12,-.7Q0,-.8 .12,-.7L.08,-.5L.2,-.28z",
        Suit = $"M-.11,0L-.1,-.44L-.14,-.7Q0,-.82 .14,-.7L.1,-.44L.11,0H.02L0,-.36L-.02,0z";

    static readonly Outfit[] Outfits =
    [
        new("#D8A23C", Skirt), new("#3F6E8A", Suit, "#2A4458"), new("#C9607A", Gown), new("#4F8A78", Coat),
        new("#8E9296", Coat, "#6E7276"), new("#8A5AA0", Skirt), new("#E6D6BC", Suit), new("#3F7A8E", Gown, "#E0A43C"), new("#A8683E", Coat),
    ];

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#B7A2C4"));
        for (var i = 0; i < Outfits.Length; i++) Alcove(stage, .245 + i * .066, i);
        // The alcoves begin at .08 and the stage front reaches .11, so painting it after them
        // hides their lower edges.
        stage.Fade(.205, .815, 0, .11, inks.Indoors(Color("#F0E4DC")), inks.Indoors(Color("#A892B4")));
        for (var i = 0; i < Outfits.Length; i++) Mannequin(stage, .245 + i * .066, Outfits[i]);
        Cubicles(stage, .012, .185);
        Rail(stage, .90);
        if (inks.IsDay) stage.Person(.198, .56);
        stage.Person(.835, .56, mirrored: true, details: c => c.Shape($"M.1,-.42h.14l.02,.2h-.18z", Inks.Red));
    }

    static void Alcove(Stage stage, double at, int number)
    {
        var inks = stage.Inks;
        // Alcoves are .066 wide and .066 apart, so they touch; odd and even numbers take different
        // colours to keep neighbours distinct.
        var wall = inks.Indoors(Color(number % 2 == 0 ? "#7E6694" : "#8F78A4"));
        stage.Block(at - .033, at + .033, .08, .97, wall);
        stage.Stand(at, 1, c =>
        {
            c.Shape($"M-.02,-.95H.02L.19,-.11H-.19z", inks.Shine.Alpha(.22));
            c.Shape($"M-.035,-1H.035L.05,-.93H-.05z", inks.Ink);
        });
    }

    static void Mannequin(Stage stage, double at, Outfit outfit) => stage.Stand(at, .74, c =>
    {
        var inks = stage.Inks;
        var (skin, cloth) = (inks.Indoors(Color("#F2E2CE")), inks.Indoors(Color(outfit.Cloth)));
        c.RoundRectangle(-.16, -.03, .32, .04, .02, inks.Ink);
        foreach (var x in (double[])[-.075, .03]) c.Shape($"M{x},-.4h.05l-.01,.38h-.03z", skin);
        foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * .11},-.7L{side * .17},-.52L{side * .13},-.36", outfit.Cut == Coat || outfit.Cut == Suit ? cloth : skin, .042);
        c.Rectangle(-.025, -.83, .05, .1, skin);
        c.Oval(0, -.9, .055, .075, skin);
        c.Shape(outfit.Cut, cloth);
        // The cut is painted again, darker, through a clip starting at x .03, so the shade follows
        // the outline on the right. Restore must come before collar and hat, or they would be
        // clipped too.
        c.Save();
        c.ClipRect(Box(.03, -1, .4, 1));
        c.Shape(outfit.Cut, Mix(cloth, inks.Ink, .22));
        c.Restore();
        if (outfit.Cut == Coat)
        {
            c.Shape($"M-.07,-.77L0,-.56L.07,-.77L.03,-.79H-.03z", Mix(cloth, inks.Ink, .4));
            c.Rectangle(-.145, -.45, .29, .035, Mix(cloth, inks.Ink, .45));
        }
        if (outfit.Cut == Suit) c.Shape($"M-.04,-.77L0,-.55L.04,-.77z", inks.Indoors(Inks.Paper));
        // Outfits without a hat leave here, so anything meant for all figures belongs above this
        // line.
        if (outfit.Hat is not { } hat) return;
        c.Shape($"M-.12,-.93h.24v.025h-.24zM-.065,-.93L-.05,-1.02H.05L.065,-.93z", inks.Indoors(Color(hat)));
    }, above: .11);

    /// <summary>Three curtains. There are feet under the middle one.</summary>
    static void Cubicles(Stage stage, double from, double to) => stage.Stand(from, .86, c =>
    {
        var inks = stage.Inks;
        // Turns the cubicles' share of the stage width into Stand's own units and takes a third of
        // it; the .86 must equal the height given to Stand.
        var step = stage.Across(to - from) / stage.Ground / .86 / 3;
        c.Rectangle(-.02, -1, step * 3 + .04, 1, inks.Indoors(Color("#5A4470")));
        for (var i = 0; i < 3; i++)
        {
            var x = i * step + .04;
            var cloth = inks.Indoors(Color("#D9A13E"));
            c.Arch(x, 0, step - .08, .92, i == 1 ? Mix(inks.Lamp, inks.Shine, .4) : Mix(inks.Indoors(Color("#5A4470")), inks.Ink, .5));
            // Feet run from -.16 down to the floor at 0. The curtain's hem is at -.72 + .56 =
            // -.16, so they show just below it.
            if (i == 1) foreach (var foot in (double[])[.13, .24]) c.Shape($"M{x + foot},-.16h.05v.12l.04,.04h-.09z", inks.Ink);
            var wide = i == 2 ? (step - .08) * .4 : step - .08;
            for (var fold = 0; fold < 5; fold++) c.Rectangle(x + wide * fold / 5, -.72, wide / 5 + .002, .56, fold % 2 == 0 ? cloth : Mix(cloth, inks.Ink, .18));
            c.Rectangle(x, -.75, step - .08, .035, inks.Ink);
        }
    });

    static void Rail(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.CoatHooks(at - .038, .64, 6, 2, .42);
        foreach (var x in (double[])[at - .048, at + .075]) stage.Block(x - .0015, x + .0015, 0, .66, inks.Ink);
        stage.Block(at - .048, at + .075, .64, .66, inks.Ink);
        stage.Shelf(at - .045, at + .072, .74, .94, 1, Color("#6A5080"), 331, (c, random, inks) =>
        {
            var cloth = inks.Indoors(Color(Outfits[random.Next(Outfits.Length)].Cloth));
            // Three bars .2 high are stacked .22 apart, the upper ones lighter: the share of Shine
            // is 0, .15, then .3.
            for (var i = 0; i < 3; i++) c.RoundRectangle(0, -.22 * (i + 1), .7, .2, .06, Mix(cloth, inks.Shine, i * .15));
            return .82;
        });
    }
}
