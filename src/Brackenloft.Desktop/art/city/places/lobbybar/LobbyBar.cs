/*
 * Paints a hotel bar whose back wall is cut into arched niches, with bottles in seven of them, a
 * lobby in one and tiles in another. Scenery places the niches through Niche, then the barman, the
 * counter in front of him, the coffee machine on it, and finally lamps and guest. Niche hands its
 * content a separate Stage, so Lobby and Tiles measure in fractions of their opening and not of
 * the room. The figures get their props from callbacks drawn in their own coordinates.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Silver Palace's bar: lit niches full of bottles, the lobby's piano behind an arch, and a coffee machine that might as well run on rails.</summary>
public static class LobbyBar
{
    /// <summary>
    /// The niches begin at .2 and the counter's top lies at .21, so the counter covers their lower
    /// edges. Lower it below ArchFoot and a strip of wall appears.
    /// </summary>
    const double CounterTop = .21, ArchFoot = .2;

    /// <summary>
    /// Copper here is this bar's own colour and distinct from Inks.Copper.
    /// </summary>
    static readonly SKColor Lacquer = Color("#52283C"), Brass = Color("#E0A860"), Copper = Color("#D8704A"), Silver = Color("#D5DEDA");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Lacquer);
        // The niches are .082 wide and .096 apart within a group, which leaves piers of .014. The
        // last reaches 1.01 and runs off the picture. Different seeds go to the shelves.
        foreach (var (at, seed) in (ReadOnlySpan<(double, int)>)[(.045, 201), (.141, 202), (.237, 203), (.333, 204), (.611, 205), (.707, 206), (.969, 207)])
        {
            // The shelf runs from -.1 to 1.1 of the niche, so its ends lie outside the opening.
            Niche(stage, at, .041, .93, bay => bay.Shelf(-.1, 1.1, .04, 1.06, 3, Color("#D8825A"), seed, Wares.Bottle, light: .8));
        }
        Niche(stage, .472, .074, .90, Lobby);
        Niche(stage, .836, .070, .93, Tiles);

        // He stands before the pier between .652 and .666, and precedes the counter, which hides
        // his legs.
        stage.Person(.659, .66, details: c => Polishing(c, inks));
        stage.Counter(0, 1, CounterTop - .035, Color("#4A2234"), Brass);
        stage.Block(0, 1, .045, .058, inks.Indoors(Brass));
        stage.Stand(.837, .46, c => Locomotive(c, inks), CounterTop);
        // The lamps hang before the piers and not before the bottles: .093, for instance, is
        // midway between the niches at .045 and .141.
        stage.HangingLamps(.70, Silver, .093, .285, .563, .754, .925);
        foreach (var x in (double[])[.19, .39, .55, .959]) stage.Stool(x, .17);
        stage.Sitting(.961, .32, .17, mirrored: true, details: c => Notebook(c, inks));
    }

    /// <summary>The barman holds a glass against the light.</summary>
    static void Polishing(SKCanvas c, Inks inks)
    {
        c.Shape($"M-.02,-.76h.07l-.03,.2z", Inks.Paper);
        c.Shape($"M-.03,-.775l.04,.02l.04,-.02v.04l-.04,-.02l-.04,.02z", inks.Ink);
        // The hand ends at about .24, -.72, where the glass's stem ends too at -.725. Move one and
        // the glass leaves the hand.
        c.Outline($"M.08,-.68L.17,-.55L.24,-.72", inks.Ink, .05);
        c.Outline($"M.235,-.7L.245,-.745", Inks.Paper, .03);
        c.Shape($"M.21,-.9h.08c0,.08 -.015,.1 -.032,.105v.07h-.016v-.07c-.017,-.005 -.032,-.025 -.032,-.105z", inks.Shine.Alpha(.9));
    }

    /// <summary>Nobody knows what he writes.</summary>
    static void Notebook(SKCanvas c, Inks inks)
    {
        c.Outline($"M.08,-.46L.2,-.24L.36,-.3", inks.Ink, .08);
        c.Shape($"M.32,-.25l.26,-.1l.03,.05l-.26,.1z", Inks.Paper);
        c.Line(.39, -.3, .46, -.47, Inks.Ochre, .025);
    }

    /// <summary>A round-headed opening in the wall with a brass rim; what is in it gets a stage of its own.</summary>
    static void Niche(Stage stage, double at, double half, double high, Action<Stage> content)
    {
        // The arch's radius is half the width, making a half circle, but at most half the
        // opening's height, so that straight sides remain on a very wide stage. For a niche up to
        // .93 that limit is .365 of the ground's height.
        var head = Math.Min(stage.Across(half), stage.Ground * (high - ArchFoot) * .5);
        stage.Niche(at - half, at + half, ArchFoot, high, head, Brass, .014, content);
    }

    static void Lobby(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#8FB0BC"));
        stage.Glow(.5, .5, .8, inks.Shine, .55);
        stage.Column(.10, .12, Color("#E3E4DC"), Color("#8F9A9C"));
        stage.Column(.90, .12, Color("#E3E4DC"), Color("#8F9A9C"));
        stage.Chandelier(.5, .80, .42);
        stage.Stand(.56, .40, c => Piano(c, inks), .05);
        stage.Sitting(.19, .40, .16);
        stage.Stool(.20, .15);
    }

    /// <summary>A concert grand with its lid open, the keys at the left.</summary>
    static void Piano(SKCanvas c, Inks inks)
    {
        c.Shape($"M-.5,-.66L-.36,-1.34C.1,-1.42 .36,-1.1 .96,-1.02L.84,-.66z", inks.Ink);
        c.Outline($"M-.33,-1.34C.1,-1.4 .36,-1.1 .96,-1.02", inks.Shine.Alpha(.7), .025);
        // The body spans -.68 to -.42. The lid reaches down to -.66 and the legs up to -.44, so
        // both overlap it by .02 and no light shows through the joints.
        c.Shape($"M-.82,-.56h.2v-.12H.86v.26H-.82z", inks.Ink);
        c.Rectangle(-.82, -.585, .2, .03, Inks.Paper);
        foreach (var leg in (double[])[-.62, .62]) c.Shape($"M{leg},-.44h.12l-.03,.44h-.06z", inks.Ink);
        c.Rectangle(-.02, -.44, .04, .36, inks.Ink);
        c.Rectangle(-.08, -.1, .16, .04, Inks.Ochre);
    }

    static void Tiles(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#3E9088"));
        stage.Glow(.5, .35, .7, inks.Lamp, .45);
        stage.Tiles(0, 1, .125, .105, inks.Ink.Alpha(.22));
    }

    /// <summary>Boiler, funnel, steam dome and all; it makes espresso.</summary>
    static void Locomotive(SKCanvas c, Inks inks)
    {
        var (copper, brass, dome) = (Mix(Copper, inks.Ink, .1), Mix(Brass, inks.Ink, .08), Mix(Silver, inks.Ink, .1));
        var iron = Mix(copper, inks.Ink, .62);

        // The steam comes first, so the funnel drawn next covers the place where it starts.
        c.At(.45, -1.04, .6, steam => Steam.Cloud(steam, Inks.Paper, 208, .85), turn: -52);

        c.Shape($"M.37,-.8V-.96L.31,-1.06H.59L.53,-.96V-.8z", iron);
        c.Rectangle(.29, -1.09, .32, .045, brass);
        c.Shape($"M-.2,-.8V-.87C-.2,-1.08 .16,-1.08 .16,-.87V-.8z", dome);
        c.Shape($"M.0,-1.027C.1,-1.02 .16,-.96 .16,-.87V-.8H.05C.09,-.88 .07,-.98 .0,-1.027z", Mix(dome, inks.Ink, .35));
        c.Rectangle(-.035, -1.1, .03, .08, brass);
        c.Oval(-.02, -1.12, .03, .035, brass);
        c.Rectangle(-.23, -.84, .42, .04, brass);

        // The boiler on its frame
        foreach (var x in (double[])[-.54, .46]) c.Rectangle(x, -.5, .08, .46, iron);
        // The whole boiler is drawn dark and the bright copper covers its upper .30 of .42, which
        // leaves a shaded belly. It also hides the feet of funnel and dome, drawn before it.
        c.RoundRectangle(-.6, -.82, 1.22, .42, .1, Mix(copper, inks.Ink, .42));
        c.RoundRectangle(-.6, -.82, 1.22, .30, .1, copper);
        c.RoundRectangle(-.52, -.78, 1.06, .035, .017, Mix(copper, inks.Shine, .75));
        foreach (var x in (double[])[-.48, .2, .46]) c.Rectangle(x, -.83, .045, .44, brass);
        // Gauge and handwheel both sit at -.61, halfway up the boiler.
        c.At(-.13, -.61, .15, dial => Plumbing.Gauge(dial, inks, .69));

        // The steam tap's wheel
        c.Line(-.72, -.61, -.58, -.61, brass, .06);
        c.At(-.72, -.61, .15, wheel => Plumbing.Handwheel(wheel, Inks.Red, inks.Ink));

        // Each spout is stacked without gaps: .07 of brass from -.41, .05 of iron from -.34, then
        // coffee from -.29. The coffee runs .02 below the cup's rim, and the cup drawn over it
        // makes it seem to fall inside. The cup's foot meets the tray at -.07.
        foreach (var x in (double[])[-.27, .01, .29])
        {
            c.Rectangle(x - .07, -.41, .14, .07, brass);
            c.Rectangle(x - .02, -.34, .04, .05, iron);
            c.Line(x, -.29, x, -.18, Color("#4A2418"), .02);
            c.Shape($"M{x - .075},-.2h.15c0,.09 -.03,.13 -.05,.13h-.05c-.02,0 -.05,-.04 -.05,-.13z", Inks.Paper);
            c.Frame(x + .05, -.18, .05, .06, .025, Inks.Paper, .015);
        }
        c.Rectangle(-.68, -.07, 1.38, .07, brass);
        c.Rectangle(-.68, -.035, 1.38, .035, iron);
    }
}
