/*
 * Paints a woodworking shop as a series of stands, each with its own origin on the floor and its
 * own scale. Scenery places them from back to front, with the bench last because it stands before
 * the tool wall. Lathe and Bench both use Shavings for the curls of wood, and both show owls from
 * HollowStyle.CarvedOwl, Lathe by way of HalfAnOwl. Nothing is kept between calls, and the scatter
 * comes from fixed seeds, so repainting gives the same picture.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The workshop, where the owls come from. The latest one, clamped to the lathe, already sees you but can't fly yet.</summary>
public static class Carvery
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#B08A58"));
        for (var x = .0; x < 1; x += .031) stage.Block(x, x + .0016, 0, 1, inks.Ink.Alpha(.28));
        stage.Stand(.195, 1, c => ToolWall(c, inks));
        Shelf(stage, .822);
        stage.LowLamps(.84, .435, .822);
        stage.Stand(.635, 1, c => Lathe(c, inks));
        stage.Stand(.925, 1, c => Planks(c, inks));
        // One unit here is .30 of a unit on the tool wall, which is why Bench is 6.3 units wide
        // and the wall behind it only 2.1, although they look nearly alike in width.
        stage.Stand(.18, .30, c => Bench(c, inks));
    }

    /// <summary>Every tool hangs in its own painted shadow. One shadow is empty.</summary>
    static void ToolWall(SKCanvas c, Inks inks)
    {
        var (steel, grip) = (inks.Indoors(Color("#C6D2D2")), inks.Indoors(Color("#A8502F")));
        c.Rectangle(-1.05, -.96, 2.1, .60, inks.Indoors(HollowStyle.Oak));
        c.Rectangle(-1.01, -.92, 2.02, .52, inks.Indoors(HollowStyle.Green));
        for (var i = 0; i < 6; i++)
        {
            // Blades widen from .022 at the first slot to .057 at the sixth, while the slots stay
            // .1 apart.
            var (x, wide) = (-.92 + i * .1, .022 + i * .007);
            // The fifth slot gets a flat silhouette of handle and blade in place of a tool. Its
            // sideways steps, .04 + .014 - .068 + .014, add up to 0, so the outline closes
            // straight.
            if (i == 4)
            {
                c.Shape($"M{x - .02},-.86h.04v.16h.014v.2h-.068v-.2h.014z", inks.Ink.Alpha(.35));
                continue;
            }
            c.RoundRectangle(x - .02, -.87, .04, .17, .018, grip);
            c.Shape($"M{x - wide / 2},-.7h{wide}v.2l{-wide},.03z", steel);
        }
        c.Shape($"M-.28,-.84L.26,-.76V-.68L-.28,-.62z", steel);
        // The teeth climb .0047 for every .041 to the right, which follows the sloping lower edge
        // of the saw blade above. If that edge is tilted differently, this ratio has to change
        // with it.
        for (var i = 0; i < 13; i++) c.Shape($"M{-.27 + i * .041},{-.622 - i * .0047}l.02,.03l.02,-.035z", steel);
        c.Shape($"M.25,-.82h.13q.05,.08 0,.18h-.13z", grip);
        c.Rectangle(.52, -.86, .03, .38, grip);
        c.RoundRectangle(.44, -.88, .19, .10, .02, steel);
        c.Rectangle(.76, -.84, .03, .34, grip);
        c.RoundRectangle(.69, -.9, .17, .16, .03, inks.Indoors(HollowStyle.Pale));
        c.Shape($"M-.24,-.44V-.54H.12L.18,-.44z", inks.Indoors(HollowStyle.Pale));
        c.Shape($"M-.16,-.54q.02,-.08 .08,-.06l.02,.06z", grip);
        c.Rectangle(.02, -.59, .03, .06, steel);
        c.Frame(.90, -.86, .07, .36, .02, steel, .018);
    }

    static void Bench(SKCanvas c, Inks inks)
    {
        var wood = inks.Indoors(HollowStyle.Pale);
        foreach (var x in (double[])[-3.0, 2.6]) c.Rectangle(x, -.85, .34, .85, Mix(wood, inks.Ink, .45));
        c.Rectangle(-3.0, -.3, 5.9, .12, Mix(wood, inks.Ink, .5));
        c.Rectangle(-3.2, -1, 6.3, .2, wood);
        c.Rectangle(-3.2, -.84, 6.3, .05, Mix(wood, inks.Ink, .35));
        c.RoundRectangle(2.3, -1.32, .5, .36, .06, inks.Indoors(Color("#4F7A84")));
        c.RoundRectangle(2.86, -1.32, .2, .36, .04, inks.Indoors(Color("#4F7A84")));
        c.Line(3.06, -1.14, 3.4, -1.14, inks.Ink, .06);
        // A row of birds that are still deciding what to be.
        for (var i = 0; i < 4; i++) c.At(-2.6 + i * .72, -1, .36 + i * .1, bird => HollowStyle.CarvedOwl(bird, inks, inks.Indoors(Color("#D9A868"))));
        Shavings(c, .4, 2.1, -1, 7, .34, Mix(wood, inks.Shine, .5));
    }

    /// <summary>A chuck on one side, a screw on the other, and between them an owl that keeps still.</summary>
    static void Lathe(SKCanvas c, Inks inks)
    {
        // Bed is the top of the rails and Axis the line on which chuck and screw turn. Most
        // heights below are offsets from these two, but the owl stands on Bed alone, so moving
        // Axis shifts the grips and not the owl.
        const double Bed = -.24, Axis = -.40;
        var (iron, steel, brass) = (inks.Indoors(Color("#4F7A84")), inks.Indoors(Color("#C6D2D2")), inks.Indoors(HollowStyle.Brass));
        foreach (var x in (double[])[-.78, .58]) c.Shape($"M{x - .05},0L{x},{Bed}H{x + .2}L{x + .25},0z", Mix(iron, inks.Ink, .35));
        c.Rectangle(-.95, Bed, 1.9, .075, iron);
        c.Rectangle(-.95, Bed, 1.9, .018, Mix(iron, inks.Shine, .4));
        // Drawn before chuck and screw so that they overlap it. At scale .73 the trunk reaches
        // about .32 to each side, while the jaws come in to -.26 and the plate to .30; a smaller
        // owl would hang loose between them.
        c.At(0, Bed + .005, .73, owl => HalfAnOwl(owl, inks));
        c.RoundRectangle(-.93, Axis - .20, .34, .37, .05, iron);
        c.RoundRectangle(-.93, Axis - .20, .34, .05, .02, Mix(iron, inks.Shine, .25));
        c.Oval(-.78, Axis - .02, .085, .085, inks.Ink);
        c.Oval(-.78, Axis - .02, .04, .04, brass);
        c.Rectangle(-.59, Axis - .04, .10, .08, steel);
        c.RoundRectangle(-.50, Axis - .15, .07, .30, .015, Mix(steel, inks.Ink, .25));
        foreach (var y in (double[])[-.13, .07]) c.Shape($"M-.45,{Axis + y}h.16l.03,.03l-.03,.03h-.16z", steel);
        c.Shape($"M.59,{Bed}V{Axis - .08}Q.59,{Axis - .14} .66,{Axis - .14}H.80Q.86,{Axis - .14} .86,{Axis - .08}V{Bed}z", iron);
        c.Rectangle(.40, Axis - .035, .5, .07, steel);
        // Six slanted strokes make the thread, ending short of the housing that begins at .59.
        for (var x = .42; x < .58; x += .03) c.Line(x, Axis - .035, x + .015, Axis + .035, Mix(steel, inks.Ink, .5), .008);
        c.RoundRectangle(.30, Axis - .13, .08, .26, .015, Mix(steel, inks.Ink, .25));
        c.Rectangle(.37, Axis - .05, .04, .10, steel);
        c.Frame(.89, Axis - .13, .05, .26, .025, inks.Indoors(Inks.Red), .03);
        Shavings(c, -.6, .6, 0, 17, .11, inks.Indoors(Color("#E8BE80")));
    }

    static void Shelf(Stage stage, double at) => stage.Stand(at, .2, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-2.6, 0, 5.2, .12, inks.Indoors(HollowStyle.Oak));
        SKColor[] paints = [HollowStyle.Green, Inks.Ochre, Color("#7FA6A0"), HollowStyle.Wine];
        for (var i = 0; i < 9; i++)
        {
            // Leaves a gap in the row, so eight tins stand in nine places.
            if (i == 6) continue;
            c.Rectangle(-2.2 + i * .5, -.5, .38, .5, inks.Indoors(Color("#C6D2D2")));
            // Stepping by 3 through four paints gives 0, 3, 2, 1 and then 0 again, so neighbouring
            // tins differ in colour. It works because 3 and 4 share no factor; a changed number of
            // paints needs the 4 changed too.
            c.Rectangle(-2.2 + i * .5, -.36, .38, .22, inks.Indoors(paints[i * 3 % 4]));
        }
    }, above: .58);

    static void Shavings(SKCanvas c, double from, double to, double foot, int count, double size, SKColor wood)
    {
        // The count doubles as the seed: a given count always scatters the same way, and changing
        // it rearranges all the curls, not just the added ones.
        var random = new Random(count);
        for (var i = 0; i < count; i++)
        {
            // Lengths run from .5 to 1.2 times size, and the sign flips a curl left or right.
            // Heights below use Math.Abs(s), so both kinds still rise from the foot.
            var s = size * (.5 + random.NextDouble() * .7) * (random.Next(2) == 0 ? -1 : 1);
            // Each curl starts somewhere in its own slice of the span, which prevents bunching.
            // Seven curls from .4 to 2.1 get slices about .24 wide.
            c.Outline($"M{from + (to - from) * (i + random.NextDouble()) / count},{foot - .01}q{s * .5},{-Math.Abs(s) * .7} {s * .55},{-Math.Abs(s) * .2}t{-s * .3},{-Math.Abs(s) * .05}", wood, size * .1);
        }
    }

    /// <summary>Down to the wings it is an owl, below that still an oak.</summary>
    static void HalfAnOwl(SKCanvas c, Inks inks)
    {
        var (fresh, bark) = (inks.Indoors(Color("#E8BE80")), inks.Indoors(Color("#7A5238")));
        c.Save();
        // Confines the owl to its upper part. The clip must be lifted again before the bark is
        // drawn, since the bark lies mostly below it.
        c.ClipRect(Box(-1, -1.1, 2, .66));
        HollowStyle.CarvedOwl(c, inks, fresh);
        c.Restore();
        c.Shape($"M-.40,-.46L-.3,-.40L-.2,-.47L-.08,-.39L.04,-.46L.16,-.38L.28,-.46L.41,-.42L.44,0H-.44z", bark);
        // The upper edge repeats the jagged edge of the bark point for point, then returns a
        // little lower, leaving a strip of half-fresh wood. Change the two edges together.
        c.Shape($"M-.40,-.46L-.3,-.40L-.2,-.47L-.08,-.39L.04,-.46L.16,-.38L.28,-.46L.41,-.42L.40,-.36L.28,-.39L.16,-.31L.04,-.39L-.08,-.32L-.2,-.4L-.3,-.33L-.41,-.39z", Mix(fresh, bark, .35));
        c.Outline($"M-.3,-.26Q-.26,-.14 -.31,-.02M-.14,-.25V-.04M.04,-.28Q.0,-.14 .05,-.02M.2,-.24Q.24,-.12 .19,-.03M.33,-.3V-.06", Mix(bark, inks.Ink, .45), .022);
    }

    static void Planks(SKCanvas c, Inks inks)
    {
        SKColor[] woods = [Color("#B07A48"), Color("#D9A868"), Color("#8A5C38"), Color("#C99258")];
        // Each plank is .07 shorter than the one before and leans less: the top is .14 to the
        // right of the foot on the first, .08 on the last.
        for (var i = 0; i < 4; i++) c.Shape($"M{-.2 + i * .11},0L{-.06 + i * .09},{-.95 + i * .07}h.08L{-.11 + i * .11},0z", inks.Indoors(woods[i]));
    }
}
