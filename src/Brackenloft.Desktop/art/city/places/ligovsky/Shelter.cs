/*
 * Paints a vaulted shelter with bunks at the sides, a card table in the middle and a soup pot to
 * the right. Scenery draws the wall and its alcoves first, then the sleeping places and the lamp,
 * and last the groups of people. CardTable and Helping pass small drawings to the figures they
 * place, which add arms, cards, ladle and bowl. The light, the lamp and the table share the centre
 * at .5, as does the widest alcove.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The night shelter: old cellar vaults, one table, one lamp, soup for whoever comes.</summary>
public static class Shelter
{
    public static void Scenery(Stage stage)
    {
        stage.BackWall(Color("#7C8A90"));
        foreach (var (from, to) in (ReadOnlySpan<(double, double)>)[(.012, .205), (.225, .345), (.365, .635), (.655, .785), (.805, .993)])
        {
            Alcove(stage, from, to);
        }
        stage.Bunk(.022, .80, Color("#5B7F8A"), Color("#8A6A50"));
        stage.Bunk(.985, .80, Color("#6E7F5A"), Color("#7A6A88"), mirrored: true);
        stage.CoatHooks(.255, .62, 4, seed: 1, size: .42);
        // Starts at .24, below the coat hooks at .255; four hooks there, four pairs of boots here.
        Boots(stage, .24);
        stage.Glow(.5, .45, 1.2, stage.Inks.Lamp, .4);
        stage.HangingLamps(.70, Color("#3F5F6E"), .50);
        CardTable(stage, .50);
        SoupPot(stage, .70);
        Helping(stage, ladle: .663, bowl: .755);
    }

    static void Alcove(Stage stage, double from, double to)
    {
        var stone = stage.Inks.Indoors(Color("#A39C88"));
        // The width is Across of a difference, which holds only while Across scales without an
        // offset.
        var (left, width, height) = (stage.Across(from), stage.Across(to - from), stage.Ground);
        // The curve's control points lie at .03 of the height, but the curve does not reach them:
        // halfway it is at .36 / 4 + .03 * 3 / 4, about .11 from the top.
        stage.Canvas.Shape($"M{left},{height}V{height * .36}C{left},{height * .03} {left + width},{height * .03} {left + width},{height * .36}V{height}z", stone);
    }

    static void Boots(Stage stage, double at) => stage.Stand(at, .36, c =>
    {
        // Pairs start at .02, .44, .86 and 1.28; the next, at 1.70, is past the limit.
        for (var x = .02; x < 1.4; x += .42)
        {
            // The downward steps .22, .05 and .07 add up to the .34 of the shaft, so the sole is
            // level with the ground. Change one and another must give way.
            foreach (var boot in (double[])[x, x + .2]) c.Shape($"M{boot},0v-.34h.1v.22l.06,.05v.07z", stage.Inks.Ink);
        }
    });

    // Two play, the others know better.
    static void CardTable(Stage stage, double at)
    {
        var inks = stage.Inks;
        // The onlookers come first, so that the table and the players cover their lower halves.
        foreach (var x in (double[])[-.028, .034]) stage.Person(at + x, .59);
        foreach (var side in (int[])[-1, 1])
        {
            stage.Block(at + side * .085 - .02, at + side * .085 + .02, .14, .17, inks.Indoors(Color("#7A5238")));
            foreach (var leg in (double[])[-.016, .012]) stage.Block(at + side * .085 + leg, at + side * .085 + leg + .004, 0, .14, inks.Ink);
            // The seat height .17 is the top of the stool drawn just above; the two must change
            // together. Mirroring the right-hand player turns the hand of cards as well, so one
            // drawing serves both.
            stage.Sitting(at + side * .085, .36, .17, mirrored: side > 0, details: c =>
            {
                c.Outline($"M.02,-.46L.2,-.3L.38,-.36", inks.Ink, .09);
                // The three cards turn about one point in the hand, each starting .02 above it,
                // and so open like a fan. The upright one is ochre.
                foreach (var lean in (float[])[-24, 0, 24]) c.At(.4, -.36, 1, card => card.Rectangle(-.05, -.18, .1, .16, lean == 0 ? Inks.Ochre : Inks.Paper), turn: lean);
            });
        }
        stage.Table(at, .30, 2.4, Color("#C99A5B"), c =>
        {
            // The cards are .03 thick and end at -1, level with the table top.
            foreach (var x in (double[])[-.3, .1, .2]) c.Rectangle(x, -1.03, .16, .03, Inks.Paper);
        });
    }

    static void SoupPot(Stage stage, double at) => stage.Stand(at, .25, c =>
    {
        var inks = stage.Inks;
        var pot = inks.Indoors(Color("#D3DDE1"));
        c.Rectangle(-.62, -1, 1.24, 1, inks.Ink);
        c.Rectangle(-.4, -.66, .8, .3, Color("#E08A3C"));
        // Four bars from -.3 to .3 are laid over the fire, which shows between them.
        for (var x = -.3; x < .4; x += .2) c.Rectangle(x, -.66, .05, .3, inks.Ink);
        c.Rectangle(-.7, -1.06, 1.4, .08, Mix(inks.Ink, inks.Shine, .25));
        // The pot ends at -1.04 and the plate begins at -1.06, so it overlaps the plate slightly
        // and no gap shows.
        c.RoundRectangle(-.48, -1.72, .96, .68, .08, pot);
        c.Rectangle(.2, -1.7, .28, .62, Mix(pot, inks.Ink, .25));
        c.Rectangle(-.54, -1.76, 1.08, .08, Mix(pot, inks.Shine, .4));
        foreach (var x in (double[])[-.2, .05, .28]) c.Outline($"M{x},-1.9c-.14,-.16 .14,-.24 0,-.42s.1,-.2 .02,-.34", inks.Shine.Alpha(.5), .06);
    });

    // One has the ladle, the other has the bowl.
    static void Helping(Stage stage, double ladle, double bowl)
    {
        var ink = stage.Inks.Ink;
        // The two stand on either side of the pot at .70. They are drawn after it, so the ladle
        // and the arm pass in front.
        stage.Scarf(ladle, .54, Color("#C9A883"), details: c =>
        {
            c.Line(.26, -1.06, .33, -.76, Mix(ink, stage.Inks.Shine, .6), .022);
            c.Outline($"M.05,-.66L.17,-.7L.28,-.95", ink, .05);
        });
        stage.Person(bowl, .55, mirrored: true, details: c =>
        {
            c.Outline($"M.06,-.68L.1,-.5L.2,-.55", ink, .05);
            c.Shape($"M.14,-.64h.2q-.02,.1 -.1,.1t-.1,-.1z", Inks.Paper);
        });
    }
}
