/*
 * Draws the television corner of a room at one of four levels, from a bare cable to a set on the
 * wall. Draw picks a painter from a table and runs it in a Stand callback, with x 0 at the given
 * place, the floor at y 0 and heights negative. The three painters that have a set share
 * DarkScreen for the glass, and all of them paint from back to front.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Switched off, a television shows the room. What grows is how much of it fits in.</summary>
public static class HomeTelevisions
{
    public static void Draw(Stage stage, double at, int level)
    {
        // The level is the index, so it must be 0 to 3; anything else throws once the callback
        // runs.
        Action<SKCanvas, Inks>[] sets = [LooseCable, OldBox, FlatScreen, WallScreen];
        stage.Stand(at, 1, c => sets[level](c, stage.Inks));
    }

    /// <summary>The aerial is ready; nobody else is.</summary>
    static void LooseCable(SKCanvas c, Inks inks)
    {
        c.RoundRectangle(-.05, -.25, .1, .1, .015, inks.Indoors(HomeStyle.Plastic));
        c.Oval(0, -.2, .022, .022, inks.Ink);
        c.Outline($"M0,-.2C.12,-.18 .06,-.04 .16,-.03S.3,-.06 .26,-.1S.14,-.04 .24,-.015L.4,-.02", inks.Ink, .012);
        c.Rectangle(.4, -.03, .04, .02, Inks.Ochre);
    }

    static void OldBox(SKCanvas c, Inks inks)
    {
        // The set's lower edge, -.56 + .32, is -.24, exactly the crate's top. If
        // HomeThings.CrateTop changes, the numbers below must move with it.
        HomeThings.Crate(c, inks);
        // The aerial and its foot come before the casing, which hides their lower ends.
        c.Outline($"M0,-.55L-.17,-.84M0,-.55L.13,-.87", inks.Ink, .01);
        c.Oval(0, -.56, .05, .03, inks.Ink);
        c.RoundRectangle(-.22, -.56, .44, .32, .03, inks.Indoors(Color("#5A5048")));
        DarkScreen(c, inks, -.19, -.53, .29, .25);
        foreach (var y in (double[])[-.48, -.4]) c.Oval(.16, y, .02, .02, inks.Indoors(Inks.Paper));
        // Four slots, at -.34, -.32, -.30 and -.28, below the knobs and in the strip to the right
        // of the screen.
        for (var y = -.34; y < -.27; y += .02) c.Rectangle(.13, y, .06, .008, inks.Ink);
    }

    static void FlatScreen(SKCanvas c, Inks inks)
    {
        var wood = inks.Indoors(HomeStyle.Oak);
        c.Rectangle(-.5, -.2, 1, .16, wood);
        c.Rectangle(-.52, -.215, 1.04, .03, Mix(wood, inks.Shine, .25));
        foreach (var x in (double[])[-.45, .41]) c.Rectangle(x, -.05, .04, .05, inks.Ink);
        c.Rectangle(-.47, -.165, .44, .1, Mix(wood, inks.Ink, .3));
        // Darker than the left front, so it reads as an open shelf; the box drawn next stands on
        // its bottom edge at -.065.
        c.Rectangle(.02, -.165, .45, .1, Mix(wood, inks.Ink, .6));
        c.Rectangle(.1, -.115, .22, .05, inks.Ink);
        c.Rectangle(-.16, -.235, .32, .02, inks.Ink);
        // The neck overlaps both the foot below and the casing that is drawn over it, so no gap
        // shows.
        c.Rectangle(-.03, -.27, .06, .04, inks.Ink);
        c.RoundRectangle(-.41, -.73, .82, .47, .015, inks.Ink);
        DarkScreen(c, inks, -.39, -.71, .78, .43);
    }

    /// <summary>It came up by the stairs. The lift gave its opinion.</summary>
    static void WallScreen(SKCanvas c, Inks inks)
    {
        var lacquer = inks.Indoors(Color("#3A3F48"));
        c.Rectangle(-.76, -.16, 1.52, .13, lacquer);
        c.Rectangle(-.78, -.17, 1.56, .022, Mix(lacquer, inks.Shine, .4));
        foreach (var x in (double[])[-.26, .24]) c.Rectangle(x, -.148, .01, .118, inks.Ink);
        foreach (var x in (double[])[-.7, .65]) c.Rectangle(x, -.03, .05, .03, inks.Ink);
        c.RoundRectangle(-.42, -.21, .84, .045, .015, inks.Ink);
        // The casing ends at -.25 and the cabinet top is at -.17, so the set hangs clear of it.
        c.RoundRectangle(-.78, -.94, 1.56, .69, .012, inks.Ink);
        DarkScreen(c, inks, -.765, -.925, 1.53, .66);
    }

    /// <summary>Glass behind which nothing is switched on: daylight lies across it in two bands.</summary>
    static void DarkScreen(SKCanvas c, Inks inks, double x, double y, double wide, double high)
    {
        var sky = Mix(inks.SkyMiddle, inks.Shine, .2).Alpha(inks.ByLight(.2, .08));
        c.Save();
        // The bands may lean out past the left edge, as the second does on the narrow OldBox, and
        // the clip cuts them off. Restore has to lift it again, because OldBox goes on to draw its
        // knobs outside the screen.
        c.ClipRect(Box(x, y, wide, high));
        c.Rectangle(x, y, wide, high, Mix(inks.Ink, inks.Back, .22));
        // Both numbers are shares of the height, so the bands keep their slant on any screen. At
        // .43 high the first starts .215 from the right edge, is .215 wide and ends .258 further
        // left at the bottom.
        foreach (var (at, broad) in (ReadOnlySpan<(double, double)>)[(.5, .5), (1.12, .13)])
            c.Shape($"M{x + wide - high * at},{y}h{high * broad}l{-high * .6},{high}h{-high * broad}z", sky);
        c.Restore();
    }
}
