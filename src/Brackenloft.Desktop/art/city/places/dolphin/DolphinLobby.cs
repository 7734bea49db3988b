/*
 * Paints the lobby from back to front, so the order of the calls in Draw decides what covers what.
 * The two public scenes differ in the method they hand to Draw, which calls it for the place
 * beside the stairs. Positions along the room are fractions of the stage, while the helpers draw
 * in units of their own height, with the floor or hanging point at 0 and up negative. Candle
 * serves the chandelier alone.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Dolphin's lobby: the river behind glass, and before it the chandelier from Vologda, most of which burns. Guests come with the first figure.</summary>
public static class DolphinLobby
{
    /// <summary>As it was found: whoever wants to go up, walks.</summary>
    public static void Scenery(Stage stage) => Draw(stage, Diver);

    /// <summary>The diver had to make room for it.</summary>
    public static void WithLift(Stage stage) => Draw(stage, Lift);

    /// <summary>
    /// The callback gets the stage and the place, .395, between two shell lamps at .322 and .468.
    /// Whatever is passed must fit there; the diver and the lift are both .80 tall.
    /// </summary>
    static void Draw(Stage stage, Action<Stage, double> besideTheStairs)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#A9C4AC"));
        stage.Dado(.06, Color("#2C5A4A"), DolphinStyle.Brass);
        stage.Waves(.25, .59, .88, .05, inks.Indoors(DolphinStyle.Brass));
        Stairs(stage, .275);
        LuggageCart(stage, .105);
        besideTheStairs(stage, .395);
        stage.ShellLamp(.322, .62, .16);
        stage.ShellLamp(.468, .62, .16);
        // Six panes mean five posts between them. Column, plant, armchairs and guests follow
        // because they stand before the glass.
        stage.WideWindow(.625, .985, .10, .97, DolphinStyle.Brass, view => view.River(disc: .20, .08, .93, .58), panes: 6);
        stage.Column(.585, .17, Color("#3F7A62"), foot: Color("#2A4A40"));
        stage.Plant(.535, .52);
        stage.Armchair(.665, DolphinStyle.Bottle, .32);
        stage.Armchair(.955, DolphinStyle.Bottle, .32);
        if (stage.Level() > 0)
        {
            stage.Traveller(.492, .54, mirrored: true, luggage: Inks.Ochre);
            stage.Sitting(.66, .34, .14);
        }
        // Ladder and chandelier come last, in front of window and guests alike.
        Ladder(stage, .905);
        Chandelier(stage, .785);
    }

    /// <summary>Stairs going up to the left, seen from the side.</summary>
    static void Stairs(Stage stage, double foot) => stage.Stand(foot, 1, c =>
    {
        const int Steps = 18;
        const double Going = .125, Rise = .062;
        var inks = stage.Inks;
        var (stone, carpet, brass) = (inks.Indoors(Color("#EFE6CE")), inks.Indoors(DolphinStyle.River), inks.Indoors(DolphinStyle.Brass));
        for (var i = 0; i < Steps; i++)
        {
            // Left end and top of a step. Both are negative as the stairs climb to the left: the
            // first is at (-.125, -.062), the eighteenth at (-2.25, -1.116).
            var (x, top) = (-(i + 1) * Going, -(i + 1) * Rise);
            // A block from the tread down to the floor, .002 too wide so that no seam shows
            // between neighbours.
            c.Rectangle(x, top, Going + .002, -top, Mix(stone, inks.Ink, .12));
            c.Rectangle(x, top, Going + .012, .022, carpet);
            c.Rectangle(x + Going - .012, top, .024, Rise, carpet);
            c.Line(x + Going / 2, top, x + Going / 2, top - .21, brass, .013);
        }
        // A panel whose edge runs parallel to the stairs, 1.6 steps in: it starts at 1.6 goings on
        // the floor and has risen 16.4 steps after 18. The darker one below does the same with 5.
        c.Shape($"M{-Going * 1.6},0L{-Steps * Going},{-(Steps - 1.6) * Rise}V0z", inks.Indoors(DolphinStyle.Bottle));
        c.Shape($"M{-Going * 5},0L{-Steps * Going},{-(Steps - 5) * Rise}V0z", Mix(inks.Indoors(DolphinStyle.Bottle), inks.Ink, .35));
        // The rail starts on top of the first baluster. Half a going beyond the last one it has
        // climbed half a rise more, which keeps its slope equal to that of the stairs.
        c.Line(-Going / 2, -Rise - .21, -Steps * Going, -Steps * Rise - .21 - Rise / 2, inks.Indoors(DolphinStyle.Mahogany), .035);
        // The post is centred on -.0625, half a going, under the start of the rail. Post and lamp
        // have fixed numbers and won't follow a change of Going.
        c.Rectangle(-.09, -.33, .055, .33, brass);
        c.Oval(-.0625, -.37, .055, .055, inks.Shine);
        c.Glow(-.0625, -.37, .4, .4, inks.Lamp, .5);
    });

    /// <summary>It squeaks on the left and pulls to the right.</summary>
    static void LuggageCart(Stage stage, double at) => stage.Stand(at, .50, c =>
    {
        var inks = stage.Inks;
        var brass = inks.Indoors(Color("#F0B850"));
        // The two large cases end at -.16, exactly where the platform begins, and the small one
        // rests on the left case at about -.47.
        c.RoundRectangle(-.42, -.46, .46, .30, .04, inks.Indoors(Color("#C98A4A")));
        foreach (var x in (double[])[-.34, -.08]) c.Rectangle(x, -.46, .05, .30, inks.Indoors(DolphinStyle.Mahogany));
        c.RoundRectangle(.08, -.58, .32, .42, .04, inks.Indoors(DolphinStyle.River));
        c.RoundRectangle(-.36, -.66, .36, .19, .04, inks.Indoors(DolphinStyle.Ivory));
        c.Frame(-.24, -.71, .12, .07, .03, inks.Ink, .02);
        c.Frame(.18, -.64, .12, .08, .03, inks.Ink, .02);
        c.Rectangle(-.54, -.16, 1.08, .05, brass);
        c.Outline($"M-.50,-.14V-.62C-.50,-1.06 .50,-1.06 .50,-.62V-.14", brass, .045);
        foreach (var x in (double[])[-.42, .42]) c.Oval(x, -.055, .055, .055, inks.Ink);
    });

    /// <summary>An old diving suit on a stand. Guests say good evening to it.</summary>
    static void Diver(Stage stage, double at) => stage.Stand(at, .80, c =>
    {
        var inks = stage.Inks;
        var (canvas, brass) = (inks.Indoors(Color("#D8B27A")), inks.Indoors(Color("#F0B850")));
        var (fold, dull) = (Mix(canvas, inks.Ink, .28), Mix(brass, inks.Ink, .35));
        c.Rectangle(-.34, -.09, .68, .09, inks.Indoors(DolphinStyle.Mahogany));
        c.Rectangle(-.34, -.09, .68, .015, inks.Indoors(DolphinStyle.Brass));
        foreach (var side in (int[])[-1, 1])
        {
            c.Shape($"M{side * .01},-.44H{side * .17}L{side * .19},-.17H{side * .035}z", side < 0 ? canvas : Mix(canvas, inks.Ink, .12));
            // Only the centre is mirrored, at -.12 or .12. Half the width is taken off afterwards,
            // because a rectangle needs its left edge on either side.
            c.RoundRectangle(side * .12 - .095, -.175, .19, .09, .03, dull);
            c.Shape($"M{side * .13},-.70Q{side * .27},-.66 {side * .285},-.36H{side * .20}Q{side * .20},-.5 {side * .13},-.56z", Mix(canvas, inks.Ink, .12));
            c.Oval(side * .243, -.335, .045, .05, dull);
            c.Outline($"M{side * .06},-.33q{side * .05},.03 {side * .10},0", fold, .012);
        }
        // The chest follows the limbs and covers where the arms and legs join it.
        c.Shape($"M-.17,-.70H.17L.18,-.40H-.18z", canvas);
        c.Rectangle(-.18, -.46, .36, .035, inks.Indoors(DolphinStyle.Mahogany));
        c.Shape($"M-.07,-.62H.07L.05,-.51H-.05z", dull);
        c.Shape($"M-.20,-.66Q-.16,-.76 0,-.76T.20,-.66Q0,-.60 -.20,-.66z", brass);
        c.Oval(0, -.85, .135, .135, brass);
        // A shadow along the right edge of the helmet. Its arc has the helmet's radius of .135, so
        // both must change together.
        c.Shape($"M.03,-.98A.135,.135 0 0 1 .03,-.72Q.13,-.84 .03,-.98z", dull);
        c.Oval(0, -.85, .082, .082, dull);
        c.Oval(0, -.85, .066, .066, inks.Pane);
        c.Line(-.045, -.84, .01, -.90, inks.Shine.Alpha(.8), .014);
        foreach (var y in (double[])[-.025, .025]) c.Line(-.066, -.85 + y, .066, -.85 + y, brass, .010);
        foreach (var x in (double[])[-.13, -.045, .045, .13]) c.Oval(x, -.672, .013, .013, inks.Shine);
    });

    /// <summary>The hand over the door shows where the lift was last believed to be.</summary>
    static void Lift(Stage stage, double at) => stage.Stand(at, .80, c =>
    {
        var inks = stage.Inks;
        var (brass, door) = (inks.Indoors(DolphinStyle.Brass), inks.Indoors(Color("#2F6C70")));
        c.Rectangle(-.35, -.80, .70, .80, brass);
        c.Shape($"M-.35,-.79A.35,.25 0 0 1 .35,-.79z", brass);
        c.Shape($"M-.28,-.81A.28,.18 0 0 1 .28,-.81z", Inks.Paper);
        for (var i = 0; i < 5; i++)
        {
            // Five marks at the middle of equal parts of a half circle: 18, 54, 90, 126 and 162
            // degrees. The minus before the cosine puts the first on the left.
            var turn = Math.PI * (i + .5) / 5;
            c.Oval(-Math.Cos(turn) * .22, -.825 - Math.Sin(turn) * .12, .018, .018, inks.Ink);
        }
        // The hand points at the fourth mark, which lies near (.13, -.92).
        c.Line(0, -.82, .11, -.93, inks.Ink, .022);
        c.Rectangle(-.28, -.74, .56, .74, inks.Ink);
        foreach (var side in (int[])[-1, 1])
        {
            // The leaves end .008 from the middle, and the black shaft drawn before them shows as
            // a slit of .016.
            c.Rectangle(side < 0 ? -.27 : .008, -.73, .262, .73, door);
            for (var ray = 0; ray < 4; ray++) c.Line(side * .01, -.02, side * (.05 + ray * .07), -.70, brass, .012);
        }
        c.RoundRectangle(.40, -.42, .06, .12, .02, brass);
        c.Oval(.43, -.36, .017, .017, inks.Shine);
    });

    /// <summary>It has stood there since Monday.</summary>
    static void Ladder(Stage stage, double at) => stage.Stand(at, .62, c =>
    {
        for (var i = 1; i < 6; i++)
        {
            // Rungs shorten as the rails draw together: the first is about .30 long, the fifth
            // .12.
            var half = .19 - i * .022;
            c.Line(-half - .02, -i * .165, half - .06, -i * .165, Inks.Red, .04);
        }
        c.Outline($"M-.23,0L-.08,-1H.03L.15,0", Inks.Red, .045);
        c.Outline($"M.05,-1L.33,0M.11,-.4H.2", Mix(Inks.Red, stage.Inks.Ink, .4), .035);
        c.Rectangle(-.12, -1.03, .2, .05, Inks.Red);
    });

    /// <summary>Three hoops of lamps. Those that are dark have been screwed in, out, and talked to.</summary>
    static void Chandelier(Stage stage, double at) => stage.Stand(at, .54, c =>
    {
        var inks = stage.Inks;
        var brass = inks.ByLight(Color("#B97F2C"), Color("#D9A040"));
        var crystal = inks.ByLight(Color("#FFFDF2"), Color("#CFE4E8"));
        c.Line(0, -1.4, 0, .1, brass, .05);
        // Counts on through all three hoops and isn't reset, so the pattern of dark lamps differs
        // from hoop to hoop.
        var lamp = 0;
        foreach (var (y, half, lamps) in (ReadOnlySpan<(double, double, int)>)[(-.62, .40, 4), (-.27, .74, 6), (.12, 1.06, 8)])
        {
            c.Outline($"M{-half},{y}L0,{y - .34}L{half},{y}", brass.Alpha(.8), .02);
            // Rounding makes the step divide the half width evenly, with a crystal at both ends:
            // .40 gives four steps of .10 a side, so nine crystals. The extra .01 keeps the last
            // one when the sums drift.
            for (var x = -half; x <= half + .01; x += half / Math.Round(half * 9))
            {
                // Crystals hang .17 deep in the middle and .10 at the ends, along an ellipse. Max
                // is needed because x may pass half by a hair, and the root of a negative number
                // is NaN.
                var drop = .10 + .07 * Math.Sqrt(Math.Max(0, 1 - x * x / half / half));
                c.Line(x, y, x, y + drop, crystal.Alpha(.7), .012);
                c.Shape($"M{x},{y + drop - .03}l.026,.05l-.026,.05l-.026,-.05z", crystal);
            }
            c.Rectangle(-half, y - .03, half * 2, .065, brass);
            // Spreads the lamps from end to end, which takes at least two: four on the upper hoop
            // stand at -.40, -.13, .13 and .40. Remainders 0, 2 and 3 burn, so 11 of the 18 are
            // lit.
            for (var i = 0; i < lamps; i++) Candle(c, inks, -half + half * 2 * i / (lamps - 1), y - .03, isOn: lamp++ % 5 is 0 or 2 or 3);
        }
        c.Oval(0, .34, .07, .09, crystal);
    }, above: .585);

    /// <summary>
    /// The point given is the foot of the candle. A dark one keeps its bulb in a dull colour and
    /// only goes without the glow.
    /// </summary>
    static void Candle(SKCanvas c, Inks inks, double x, double y, bool isOn)
    {
        c.Rectangle(x - .022, y - .10, .044, .10, Inks.Paper);
        c.Shape($"M{x},{y - .24}q.065,.09 0,.15q-.065,-.06 0,-.15z", isOn ? inks.Shine : inks.ByLight(Color("#4A6068"), Color("#7F9098")));
        if (isOn) c.Glow(x, y - .15, .42, .42, inks.Lamp, .75);
    }
}
