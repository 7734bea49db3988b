/*
 * Draws the hall's storage at one of four levels, from a nail in the wall to a lit wardrobe. Draw
 * picks the painter and runs it in a Stand callback, with x 0 at the given place, the floor at y 0
 * and heights negative. The painters share Shoes, the two umbrella methods and the Cloth colours,
 * and Wardrobe hands its inside to Coats and Compartments. Order matters throughout, because later
 * shapes cover earlier ones.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Where coats and shoes live in the hall. The red umbrella has been there from the first day.</summary>
public static class HomeWardrobes
{
    /// <summary>
    /// Raw colours, adapted by Indoors where they are used. Coats indexes all five directly and
    /// Compartments wraps at 5, so shortening the list breaks both.
    /// </summary>
    static readonly SKColor[] Cloth = [Color("#3F6A70"), Color("#A8814A"), Color("#5A5E7A"), Color("#6E7A4A"), Color("#C9B48A")];

    /// <param name="at">The middle of the free wall.</param>
    public static void Draw(Stage stage, double at, int level)
    {
        // The level is the index, so it must be 0 to 3.
        Action<SKCanvas, Inks>[] stores = [Nail, ShoeRack, Cupboard, Wardrobe];
        stage.Stand(at, 1, c => stores[level](c, stage.Inks));
    }

    static void Nail(SKCanvas c, Inks inks)
    {
        HangingUmbrella(c, inks, 0);
        // Narrower at the back edge than at the front, which makes the sheet lie flat on the
        // floor; the shoes are set at -.014, inside its depth.
        c.Shape($"M.24,0L.3,-.022H.82L.86,0z", inks.Indoors(Color("#D8D2C0")));
        for (var x = .34; x < .8; x += .07) c.Rectangle(x, -.016, .05, .005, inks.Ink.Alpha(.5));
        Shoes(c, inks, .40, -.014, .9, Cloth[1]);
    }

    static void ShoeRack(SKCanvas c, Inks inks)
    {
        var pine = inks.Indoors(HomeStyle.Pine);
        HangingUmbrella(c, inks, -.62);
        foreach (var x in (double[])[-.4, .38]) c.Rectangle(x, -.48, .03, .48, Mix(pine, inks.Ink, .25));
        for (var i = 0; i < 3; i++)
        {
            // Gives shelves at -.05, -.21 and -.37. The shoes and the hat below repeat these
            // numbers as their base, so a change of spacing has to be made there too.
            var y = -.05 - i * .16;
            c.Rectangle(-.41, y, .83, .022, pine);
            c.Rectangle(-.41, y + .016, .83, .008, Mix(pine, inks.Ink, .4));
        }
        Shoes(c, inks, -.33, -.05, .8, Cloth[1]);
        Shoes(c, inks, .02, -.05, .8, Cloth[2]);
        Shoes(c, inks, -.12, -.21, .8, Cloth[4]);
        c.Shape($"M-.3,-.37h.24q-.02,-.1 -.1,-.11t-.14,.11z", inks.Indoors(Cloth[0]));
        c.Oval(-.15, -.485, .022, .022, inks.Indoors(Inks.Paper));
        c.Outline($"M.14,-.38q.08,-.06 .14,-.01", Inks.Ochre, .012);
    }

    static void Cupboard(SKCanvas c, Inks inks)
    {
        var grey = inks.Indoors(Color("#8F9CA2"));
        var shade = Mix(grey, inks.Ink, .3);
        c.Rectangle(-.3, -.99, .4, .12, inks.Indoors(Color("#C29A66")));
        c.Rectangle(-.12, -.99, .04, .12, inks.Indoors(Color("#E2CFA4")));
        // The whole body is painted in the shade colour first. The doors leave .014 free between
        // them, and that dark strip is the gap.
        c.Rectangle(-.45, -.87, .9, .87, shade);
        foreach (var x in (double[])[-.435, .007]) c.Rectangle(x, -.845, .428, .79, grey);
        foreach (var x in (double[])[-.435, .007]) c.Rectangle(x, -.845, .012, .79, Mix(grey, inks.Shine, .35));
        foreach (var x in (double[])[-.05, .035]) c.RoundRectangle(x, -.5, .016, .14, .008, inks.Ink);
        c.Shape($"M.44,-.62L.42,-.05H.45z", shade);
        StandingUmbrella(c, inks, .58);
        // The pair ends near -.51, clear of the cupboard's side at -.45, just as the umbrella at
        // .58 stands clear on the right.
        Shoes(c, inks, -.82, 0, .9, Cloth[1]);
    }

    /// <summary>One door stands open, so that everybody can see that there is a light in it.</summary>
    static void Wardrobe(SKCanvas c, Inks inks)
    {
        // Half is half the outer width. Open is how far left of the middle the open part begins,
        // so the lit inside runs from -.3 to .81.
        const double Half = .84, Open = .3;
        var oak = inks.Indoors(Color("#A8744A"));
        var shade = Mix(oak, inks.Ink, .35);
        c.Rectangle(-Half, -1, Half * 2, 1, shade);
        c.FadeDown(-Open, -.95, Half + Open - .03, .89, (0, Mix(oak, inks.Lamp, .55)), (.7, Mix(oak, inks.Ink, .18)));
        c.Rectangle(-Open, -.955, Half + Open - .03, .02, inks.Shine);
        Coats(c, inks, -.25, .3);
        Compartments(c, inks, .34, Half - .03, shade);
        // From -.82 to -.30, so its right edge meets the left edge of the lit inside. A change to
        // Open alone would leave a gap or an overlap here.
        c.Rectangle(.02 - Half, -.965, .52, .92, oak);
        c.Rectangle(.07 - Half, -.91, .42, .81, inks.ByLight(Color("#A9C4C4"), Color("#5C7488")));
        c.Shape($"M{.12 - Half},-.1L{.38 - Half},-.91h.07L{.19 - Half},-.1z", inks.Shine.Alpha(.28));
        c.RoundRectangle(.505 - Half, -.56, .018, .16, .009, Inks.Ochre);
        // Covers the lowest .05, which is why shoes and umbrella inside stand at -.055. It comes
        // after them and hides whatever reaches lower.
        c.Rectangle(-Half, -.05, Half * 2, .05, shade);
        // Last, so that the light falls over contents and door alike. It gains strength with
        // inks.Dark, from .18 at 0 to .48 at 1.
        c.Glow(.25, -.85, .95, .75, inks.Lamp, .18 + .3 * inks.Dark);
    }

    static void Coats(SKCanvas c, Inks inks, double from, double to)
    {
        c.Rectangle(from - .05, -.86, to - from + .08, .016, inks.Ink);
        for (var i = 0; i < 5; i++)
        {
            // The lengths come out as .36, .51, .46, .41 and .36, uneven without any randomness.
            // Coats hang .105 apart but are .14 wide at the hem, so each overlaps the one before.
            var (x, fall) = (from + .03 + i * .105, .36 + i * 3 % 4 * .05);
            c.Outline($"M{x},-.82v-.03q.03,-.03 .02,-.04", inks.Ink, .008);
            c.Shape($"M{x - .02},-.82h.04L{x + .065},-.77L{x + .07},{fall - .82}H{x - .07}L{x - .065},-.77z", inks.Indoors(Cloth[i]));
            c.Line(x, -.81, x, fall - .84, Mix(inks.Indoors(Cloth[i]), inks.Ink, .35), .007);
        }
        // After the coats, so that it stands in front of them.
        StandingUmbrella(c, inks, to - .06, -.055);
        Shoes(c, inks, from - .02, -.055, .7, Cloth[4]);
    }

    /// <summary>Hats, boxes, and a safe that is still waiting for something worth keeping.</summary>
    static void Compartments(SKCanvas c, Inks inks, double from, double to, SKColor board)
    {
        c.Rectangle(from - .015, -.94, .022, .89, board);
        // The things below rest on these heights: the box ends at -.70, the folded pile just above
        // -.46 and the safe at -.20.
        foreach (var y in (double[])[-.7, -.46, -.2]) c.Rectangle(from, y, to - from, .02, board);
        c.Rectangle(from + .04, -.82, .3, .12, inks.Indoors(Color("#7FA09A")));
        c.Rectangle(from + .15, -.78, .08, .04, inks.Indoors(Inks.Paper));
        for (var i = 0; i < 4; i++) c.RoundRectangle(from + .05, -.5 - i * .042, .34 - i % 2 * .03, .038, .012, inks.Indoors(Cloth[(i + 1) % 5]));
        var steel = inks.Indoors(Color("#55646E"));
        c.RoundRectangle(from + .06, -.425, .34, .225, .015, inks.Ink);
        c.RoundRectangle(from + .075, -.41, .31, .195, .01, steel);
        c.Oval(from + .3, -.312, .048, .048, Mix(steel, inks.Shine, .5));
        // Three strokes through the centre, turned by 1.05 radians, about 60 degrees, make a wheel
        // of six spokes. Their .045 stays within the knob's radius of .048.
        for (var i = 0; i < 3; i++) c.Line(from + .3 - Math.Sin(i * 1.05) * .045, -.312 - Math.Cos(i * 1.05) * .045, from + .3 + Math.Sin(i * 1.05) * .045, -.312 + Math.Cos(i * 1.05) * .045, inks.Ink, .009);
        // Two rows of three. The division i / 3 is between integers, so i = 4 lands in column 1 of
        // row 1.
        for (var i = 0; i < 6; i++) c.Rectangle(from + .11 + i % 3 * .035, -.35 + i / 3 * .04, .022, .024, Color("#9FE0E4"));
        Shoes(c, inks, from + .05, -.055, .7, Cloth[0]);
    }

    static void Shoes(SKCanvas c, Inks inks, double x, double y, double size, SKColor leather)
    {
        var color = inks.Indoors(leather);
        // The far shoe comes first and darker, then the near one over it. A shoe is .18 long and
        // the step .16, so they overlap slightly and a pair takes up .34 times the size.
        foreach (var step in (double[])[.16, 0]) c.At(x + step * size, y, size, shoe =>
        {
            shoe.Shape($"M0,-.01V-.1C.02,-.085 .05,-.085 .07,-.1C.09,-.06 .17,-.07 .18,-.01z", step > 0 ? Mix(color, inks.Ink, .3) : color);
            shoe.Rectangle(-.003, -.015, .186, .015, inks.Ink);
        });
    }

    static void HangingUmbrella(SKCanvas c, Inks inks, double x)
    {
        c.Outline($"M{x + .012},-.69C{x + .03},-.78 {x - .04},-.79 {x - .035},-.72", inks.Ink, .018);
        c.Line(x + .012, -.7, x + .012, -.24, inks.Ink, .012);
        c.Shape($"M{x - .02},-.64h.064L{x + .055},-.58L{x + .016},-.27L{x - .03},-.58z", Inks.Red);
        c.Line(x + .012, -.62, x + .014, -.3, Mix(Inks.Red, inks.Ink, .35), .008);
        // The nail goes over the handle, so that the umbrella seems to hang from it.
        c.Line(x - .03, -.775, x + .03, -.765, inks.Indoors(Color("#C9D0D0")), .016);
    }

    /// <summary>
    /// Drawn upright with its tip at the origin; the lean comes from the turn given to At. A
    /// negative foot lifts it off the floor, as Coats does to clear the plinth.
    /// </summary>
    static void StandingUmbrella(SKCanvas c, Inks inks, double x, double foot = 0) => c.At(x, foot, 1, umbrella =>
    {
        umbrella.Outline($"M0,-.4V-.47C0,-.53 .055,-.53 .055,-.48", inks.Ink, .018);
        umbrella.Line(0, -.4, 0, 0, inks.Ink, .012);
        umbrella.Shape($"M-.03,-.4H.03L.038,-.34L.004,-.04L-.038,-.34z", Inks.Red);
    }, turn: -6);
}
