using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>
/// One slab block. Its measure is the storey: <see cref="Width"/> is in storeys too.
/// Of its <see cref="Floors"/> the <see cref="Bare"/> uppermost are still concrete with the sky in it.
/// </summary>
public sealed record Slab(int Width, int Floors, SKColor Wall, SKColor Trim, int Seed, int Bare = 0)
{
    /// <summary>Draws the block with its lower left corner at the origin, one unit to the storey.</summary>
    public void Draw(SKCanvas c, Inks inks)
    {
        var shade = Mix(Wall, inks.Ink, .3);
        var finished = Floors - Bare;
        if (Bare > 0) Frame(c, Mix(shade, inks.Back, .35), finished);
        c.Rectangle(0, -finished, Width, finished, Wall);
        if (Bare == 0) Roof(c, shade);
        for (var x = 3; x < Width - 1; x += 5) c.Rectangle(x, -finished, 2, finished, Trim);
        Windows(c, inks, finished);
        c.Rectangle(Width - .35, -finished, .35, finished, shade);
        c.Rectangle(0, -1.3, Width, 1.3, shade);
    }

    void Roof(SKCanvas c, SKColor shade)
    {
        c.Rectangle(-.15, -Floors - .3, Width + .3, .45, shade);
        for (var x = Width * .22; x < Width - 2; x += Width * .5) c.Rectangle(x, -Floors - 1.3, 2, 1.1, shade);
    }

    void Frame(SKCanvas c, SKColor concrete, int finished)
    {
        for (var floor = finished; floor <= Floors; floor++) c.Rectangle(0, -floor - .14, Width, .28, concrete);
        for (var x = 0; x <= Width; x += 2) c.Rectangle(Math.Min(x, Width - .26), -Floors - (x % 4 == 0 ? .9 : .3), .26, Bare + .5, concrete);
    }

    // The same people live behind the same windows at every hour.
    void Windows(SKCanvas c, Inks inks, int finished)
    {
        var random = new Random(Seed);
        for (var floor = 1; floor < finished; floor++)
        {
            for (var i = 0; i < Width; i++)
            {
                var (light, tone) = (random.NextDouble(), random.NextDouble());
                var pane = light < inks.Lit ? Mix(inks.Lamp, inks.Shine, tone * .6) : Mix(inks.Pane, inks.SkyMiddle, tone * .22);
                c.Rectangle(i + .22, -floor - .78, .54, .54, pane);
            }
        }
    }
}

/// <summary>What stands in a district that is not finished yet.</summary>
public static class NewDistrict
{
    /// <summary>A block in one of the five colours that the builders had.</summary>
    public static Slab PaintedSlab(Inks inks, int width, int floors, int paint, int seed)
    {
        SKColor[] trims = [Color("#D99A4E"), Color("#5F9A9C"), Color("#C9785A"), Color("#8FA86A"), Color("#6E8FB4")];
        var wall = inks.ByLight(Color("#DAD6C4"), Mix(inks.Walls[3], inks.Back, .35));
        return new Slab(width, floors, wall, Mix(trims[paint], wall, inks.ByLight(.25, .8)), seed);
    }

    /// <summary>A slab block of concrete panels, one <paramref name="storey"/> a share of the picture's height.</summary>
    public static void Slab(this Stage stage, double at, double storey, Slab slab) =>
        stage.Stand(at, storey, c => slab.Draw(c, stage.Inks));

    /// <summary>A tower crane, its arm reaching to the right. <paramref name="load"/> draws what hangs from it, one unit to the height of the crane.</summary>
    public static void TowerCrane(this Stage stage, double at, double tall, SKColor steel, bool mirrored = false, double reach = .7, double rope = .2, Action<SKCanvas>? load = null) =>
        stage.Stand(at, tall, c => TowerCrane(c, stage.Inks, steel, reach, rope, load), mirrored: mirrored);

    /// <summary>The same crane, its foot at the origin, one unit high.</summary>
    public static void TowerCrane(SKCanvas c, Inks inks, SKColor steel, double reach = .7, double rope = .2, Action<SKCanvas>? load = null)
    {
        const double Arm = -.86, Half = .02, Bay = .05;
        var shade = Mix(steel, inks.Ink, .35);
        for (var y = .0; y > Arm + Bay; y -= Bay) c.Outline($"M{-Half},{y}L{Half},{y - Bay / 2}L{-Half},{y - Bay}", steel, .007);
        foreach (var x in (double[])[-Half, Half]) c.Line(x, 0, x, Arm, steel, .011);
        c.Outline($"M{-Half},{Arm}L0,-1L{Half},{Arm}M0,-.99L{reach * .62},{Arm - .03}M0,-.99L-.22,{Arm - .01}", steel, .008);
        for (var x = Half; x < reach - .02; x += Bay) c.Outline($"M{x},{Arm}l{Bay / 2},-.034l{Bay / 2},.034", steel, .006);
        c.Line(-.25, Arm, reach, Arm, steel, .013);
        c.Line(0, Arm - .034, reach - .03, Arm - .034, steel, .008);
        c.Rectangle(-.25, Arm, .09, .075, shade);
        c.Rectangle(Half + .005, Arm + .012, .05, .055, shade);
        c.Line(reach * .8, Arm, reach * .8, Arm + rope, shade, .006);
        if (load is null) return;
        c.Translate((float)(reach * .8), (float)(Arm + rope));
        load(c);
    }

    /// <summary>Artyom's kite. The crane has caught it, and he wants it back.</summary>
    public static void Kite(SKCanvas c)
    {
        c.RotateDegrees(14);
        c.Shape($"M0,0L.055,.07L0,.17L-.055,.07z", Inks.Red);
        c.Outline($"M0,.17q.04,.04 0,.08t0,.08", Inks.Red, .008);
    }

    /// <summary>The chimneys of the boiler house, striped so that nobody flies into them.</summary>
    public static void StripedChimneys(this Stage stage, double at, double tall) => stage.Stand(at, tall, c => StripedChimneys(c, stage.Inks));

    /// <summary>The same chimneys, the foot between them at the origin, the taller one a unit high.</summary>
    public static void StripedChimneys(SKCanvas c, Inks inks)
    {
        var (stone, stripe) = (Mix(Mix(inks.Far, inks.Horizon, .65), inks.Shine, .18 * inks.Dark), Mix(inks.Back, inks.Ink, .4));
        c.Rectangle(-.3, -.2, .64, .2, stone);
        foreach (var (x, high) in (ReadOnlySpan<(double, double)>)[(-.12, 1), (.14, .9)])
        {
            c.Outline($"M{x},{-high - .01}q.03,-.05 .1,-.04t.13,-.03t.2,-.01", inks.Shine.Alpha(inks.ByLight(.5, .16)), .045);
            double Half(double y) => .055 - .026 * y / high;
            c.Shape($"M{x - .055},0L{x - .029},{-high}h.058L{x + .055},0z", stone);
            for (var y = high * .42; y < high - .01; y += high * .166)
            {
                var (low, top) = (Half(y), Half(y + high * .083));
                c.Shape($"M{x - low},{-y}L{x - top},{-y - high * .083}H{x + top}L{x + low},{-y}z", stripe);
            }
        }
    }

    /// <summary>A young birch, tied to two stakes so that it does not leave.</summary>
    public static void YoungBirch(this Stage stage, double at, double tall, bool mirrored = false)
    {
        var inks = stage.Inks;
        var (leaf, bark) = (inks.Outdoors(Color("#9DB05E")), inks.ByLight(Color("#F4EEE0"), Mix(Color("#8C98AC"), inks.Ink, .3 * inks.Deep)));
        var stake = inks.Outdoors(Color("#A5754A"));
        stage.Stand(at, tall, c =>
        {
            for (var i = 0; i < 14; i++)
            {
                // The twigs hang from the trunk in turn to both sides, the lowest first.
                var (side, up) = (i % 2 == 0 ? -1 : 1, i / 13.0);
                var (top, reach) = (-.56 - .42 * up, side * (.19 - .13 * up * up));
                var end = top + .16 + .07 * (i * 5 % 4) / 3;
                c.Shape($"M0,{top - .04}Q{reach * .9},{top - .05} {reach},{end}Q{reach * .6},{end - .05} {reach * .5},{end + .03}Q{reach * .3},{end - .06} 0,{top + .13}z", (i / 2 + i) % 3 == 0 ? Mix(leaf, inks.Ink, .2) : leaf);
            }
            c.Shape($"M-.02,0L-.008,-.86h.014L.02,0z", bark);
            c.Outline($"M0,-.5L-.07,-.64M0,-.6L.07,-.74M0,-.7L-.05,-.82", bark, .011);
            foreach (var y in (double[])[-.12, -.26, -.33, -.47, -.64]) c.Rectangle(-.016, y, .018, .014, inks.Ink);
            foreach (var x in (double[])[-.1, .1]) c.Rectangle(x - .011, -.34, .022, .34, stake);
            c.Line(-.1, -.29, .1, -.29, inks.Outdoors(Inks.Paper), .014);
        }, mirrored: mirrored);
    }
}
