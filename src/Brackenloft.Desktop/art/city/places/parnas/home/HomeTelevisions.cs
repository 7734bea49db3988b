using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>There is always the same film about penguins. What grows is how many of them fit in.</summary>
public static class HomeTelevisions
{
    static readonly SKColor Ice = Color("#BFE6EE"), Sea = Color("#4A93B4"), Plumage = Color("#1C3148");

    public static void HomeTelevision(this Stage stage, double at, int level)
    {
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
        var (crate, box) = (inks.Indoors(Color("#B88A56")), inks.Indoors(Color("#5A5048")));
        c.Rectangle(-.24, -.24, .48, .24, Mix(crate, inks.Ink, .6));
        for (var y = -.24; y < -.02; y += .08) c.Rectangle(-.25, y, .5, .06, crate);
        foreach (var x in (double[])[-.25, .2]) c.Rectangle(x, -.24, .05, .24, Mix(crate, inks.Ink, .2));
        c.Outline($"M0,-.55L-.17,-.84M0,-.55L.13,-.87", inks.Ink, .01);
        c.Oval(0, -.56, .05, .03, inks.Ink);
        c.RoundRectangle(-.22, -.56, .44, .32, .03, box);
        Film(c, inks, -.19, -.53, .29, .25, penguins: 1);
        foreach (var y in (double[])[-.48, -.4]) c.Oval(.16, y, .02, .02, inks.Indoors(Inks.Paper));
        for (var y = -.34; y < -.27; y += .02) c.Rectangle(.13, y, .06, .008, inks.Ink);
    }

    static void FlatScreen(SKCanvas c, Inks inks)
    {
        var wood = inks.Indoors(HomeStyle.Oak);
        c.Rectangle(-.5, -.2, 1, .16, wood);
        c.Rectangle(-.52, -.215, 1.04, .03, Mix(wood, inks.Shine, .25));
        foreach (var x in (double[])[-.45, .41]) c.Rectangle(x, -.05, .04, .05, inks.Ink);
        c.Rectangle(-.47, -.165, .44, .1, Mix(wood, inks.Ink, .3));
        c.Rectangle(.02, -.165, .45, .1, Mix(wood, inks.Ink, .6));
        c.Rectangle(.1, -.115, .22, .05, inks.Ink);
        c.Oval(.29, -.09, .008, .008, Color("#8FE4F0"));
        c.Rectangle(-.16, -.235, .32, .02, inks.Ink);
        c.Rectangle(-.03, -.27, .06, .04, inks.Ink);
        c.RoundRectangle(-.41, -.73, .82, .47, .015, inks.Ink);
        Film(c, inks, -.39, -.71, .78, .43, penguins: 3);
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
        c.RoundRectangle(-.78, -.94, 1.56, .69, .012, inks.Ink);
        Film(c, inks, -.765, -.925, 1.53, .66, penguins: 9);
    }

    static void Film(SKCanvas c, Inks inks, double x, double y, double wide, double high, int penguins)
    {
        c.Save();
        c.ClipRect(Box(x, y, wide, high));
        c.FadeDown(x, y, wide, high, (0, Color("#6FB4CC")), (.6, Color("#E4F2EC")));
        c.Shape($"M{x},{y + high * .62}l{wide * .16},{-high * .34}l{wide * .1},{high * .1}l{wide * .14},{-high * .22}l{wide * .2},{high * .46}z", Color("#F4FBF8"));
        c.Shape($"M{x + wide * .4},{y + high * .16}l{wide * .2},{high * .46}h{-wide * .14}z", Ice);
        c.Rectangle(x, y + high * .58, wide, high * .12, Sea);
        c.Rectangle(x, y + high * .68, wide, high * .4, Color("#F4FBF8"));
        for (var i = 0; i < penguins; i++)
        {
            var share = penguins == 1 ? .55 : .1 + .8 * i / (penguins - 1);
            var size = high * (.42 + i * 5 % 3 * .07);
            c.Save();
            c.Translate((float)(x + wide * share), (float)(y + high * (.9 + i * 7 % 3 * .03)));
            c.Scale((float)(i * 3 % 4 == 1 ? -size : size), (float)size);
            Penguin(c);
            c.Restore();
        }
        c.Restore();
        c.Glow(x + wide / 2, y + high / 2, wide * .95, high * 1.35, Color("#7FCFE4"), .12 + .3 * inks.Dark);
    }

    static void Penguin(SKCanvas c)
    {
        c.Shape($"M-.16,0C-.26,-.3 -.24,-.6 -.1,-.74C-.14,-.96 .1,-1.04 .14,-.86L.26,-.82L.13,-.78C.24,-.6 .26,-.3 .16,0z", Plumage);
        c.Shape($"M-.05,-.04C-.1,-.3 -.06,-.56 .06,-.66C.2,-.5 .2,-.2 .12,-.04z", SKColors.White);
        c.Oval(.05, -.88, .025, .025, SKColors.White);
        foreach (var x in (double[])[-.09, .09]) c.Oval(x, -.01, .07, .03, Inks.Ochre);
    }
}
