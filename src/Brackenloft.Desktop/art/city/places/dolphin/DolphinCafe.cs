/*
 * Dresses a counter in two layers through DrawCounter: wall, shelves, sign and attendant behind,
 * cakes, buns and machine upon it. Crockery is handed to both shelves as a callback and draws a
 * single piece, while the other helpers stand a finished object at a given place. What is on the
 * counter takes its height from LobbyCounter.Top. Within a helper later shapes cover earlier ones,
 * so the order of the calls matters.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The café: cakes under glass, and a machine that needs a quarter of an hour and then can't be stopped.</summary>
public static class DolphinCafe
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.DrawCounter(rank: 1, Color("#CFE0CC"), behind: () =>
        {
            // Tiles come first, since the shelves and the sign hang in front of them.
            stage.Tiles(.30, .98, wide: .0165, tall: .075, inks.Indoors(Color("#9FBCA8")));
            stage.Shelf(.225, .475, .42, .86, 2, Color("#B9814E"), 321, Crockery, light: .15);
            stage.Shelf(.545, .755, .42, .86, 2, Color("#B9814E"), 322, Crockery, light: .15);
            CupSign(stage, .885);
            stage.Person(.51, .74, details: c =>
            {
                c.Shape($"M-.07,-.62H.08L.12,-.24H-.11z", inks.Indoors(DolphinStyle.Ivory));
                c.Outline($"M-.05,-.62L-.03,-.74M.06,-.62L.05,-.74", inks.Indoors(DolphinStyle.Ivory), .014);
            });
            stage.HangingLamps(.80, DolphinStyle.Bottle, .32, .50, .68);
        }, upon: () =>
        {
            Cake(stage, .262, Color("#6A3A28"), Color("#F2DCB4"));
            Cake(stage, .345, Color("#F0C878"), Color("#FFF4DC"));
            Cake(stage, .428, Color("#8FAE68"), Color("#F6EBD0"));
            Buns(stage, .595);
            Machine(stage, .885);
        });
    }

    /// <summary>
    /// Draws one piece from x = 0 to the right, standing on y = 0, and returns its width plus .10.
    /// The jar is .34 wide and gives .44; the cups reach .42 with their handles and give .52.
    /// </summary>
    static double Crockery(SKCanvas c, Random random, Inks inks)
    {
        SKColor[] glaze = [Inks.Paper, Color("#5FA0AC"), Color("#2F7F68"), Color("#E0A850")];
        // Next(4) covers the four glazes, so a fifth would need a higher bound. Both branches use
        // exactly two random numbers, this one and the next.
        var color = inks.Indoors(glaze[random.Next(4)]);
        if (random.Next(3) == 0)
        {
            c.RoundRectangle(0, -.62, .34, .62, .05, color);
            c.Rectangle(.02, -.72, .30, .1, inks.Indoors(Color("#7A4A2C")));
            c.Rectangle(.06, -.44, .22, .2, inks.Indoors(Inks.Paper));
            return .44;
        }
        // Three cups in a stack, .19 apart but .20 tall, so that they overlap by .01 and no gap
        // shows. The middle one is lighter to tell them apart.
        for (var i = 0; i < 3; i++)
        {
            c.Shape($"M0,{-.2 - i * .19}h.34l-.06,.2h-.22z", i == 1 ? Mix(color, inks.Shine, .4) : color);
            c.Frame(.33, -.17 - i * .19, .09, .1, .04, color, .03);
        }
        return .52;
    }

    /// <summary>What is sold here, for those who can't read yet.</summary>
    static void CupSign(Stage stage, double at) => stage.Stand(at, .125, c =>
    {
        var inks = stage.Inks;
        // The disc has radius 1, so the size given to Stand is its radius and not its width. The
        // green disc of .88 leaves a brass rim of .12.
        c.Oval(0, 0, 1, 1, inks.Indoors(DolphinStyle.Brass));
        c.Oval(0, 0, .88, .88, inks.Indoors(DolphinStyle.Bottle));
        c.Shape($"M-.46,-.12h.84q0,.5 -.26,.54h-.32q-.26,-.04 -.26,-.54z", Inks.Paper);
        c.Frame(.34, -.06, .26, .24, .12, Inks.Paper, .08);
        // The t mirrors the bend of the q before it, so the steam swings left and then right.
        foreach (var x in (double[])[-.24, -.02, .2]) c.Outline($"M{x},-.24q-.12,-.14 0,-.24t0,-.2", Inks.Paper, .07);
    }, above: .85);

    static void Cake(Stage stage, double at, SKColor dough, SKColor cream) => stage.Stand(at, .21, c =>
    {
        var inks = stage.Inks;
        (dough, cream) = (inks.Indoors(dough), inks.Indoors(cream));
        c.Rectangle(-.07, -.24, .14, .24, inks.Indoors(DolphinStyle.Brass));
        c.Rectangle(-.3, -.05, .6, .05, inks.Indoors(DolphinStyle.Brass));
        c.Rectangle(-.70, -.29, 1.4, .06, Inks.Paper);
        c.Rectangle(-.50, -.64, 1, .35, dough);
        c.Rectangle(-.50, -.49, 1, .06, cream);
        // Icing with six drips along its lower edge. Their widths of .16, .20, .16, .20, .17 and
        // .17 add up to the 1.06 of the top, which brings the outline back to its start.
        c.Shape($"M-.53,-.62V-.7q.53,-.1 1.06,0v.08q-.08,.12 -.16,0q-.1,.16 -.2,0q-.08,.1 -.16,0q-.1,.16 -.2,0q-.08,.1 -.17,0q-.09,.14 -.17,0z", cream);
        // A slice is always gone.
        c.Shape($"M.14,-.29V-.66L.32,-.72V-.29z", Mix(dough, inks.Ink, .4));
        // The glass goes over the finished cake. It is filled faintly here and outlined next
        // without closing the path, so no bright line runs along the plate.
        c.Shape($"M-.66,-.29V-.6C-.66,-1.02 .66,-1.02 .66,-.6V-.29z", inks.Shine.Alpha(.16));
        c.Outline($"M-.66,-.29V-.6C-.66,-1.02 .66,-1.02 .66,-.6V-.29", inks.Shine.Alpha(.7), .025);
        c.Oval(0, -.97, .07, .07, inks.Indoors(DolphinStyle.Brass));
    }, above: LobbyCounter.Top);

    static void Buns(Stage stage, double at) => stage.Stand(at, .12, c =>
    {
        var inks = stage.Inks;
        var crust = inks.Indoors(Color("#D8924A"));
        for (var i = 0; i < 6; i++)
        {
            // Stacks six buns in rows of three, two and one, centred on 0: x is -.62, 0 and .62,
            // then -.31 and .31, then 0.
            var (row, x) = (i < 3 ? 0 : i < 5 ? 1 : 2, (i < 3 ? i - 1 : i < 5 ? i - 3.5 : 0) * .62);
            c.Oval(x, -.38 - row * .38, .33, .26, row == 1 ? Mix(crust, inks.Shine, .15) : crust);
            c.Outline($"M{x - .16},{-.42 - row * .38}q.16,-.12 .32,0", Mix(crust, inks.Ink, .35), .05);
        }
        // The basket comes last and hides the feet of the lowest buns, which reach down to -.12.
        c.Shape($"M-1.15,-.24H1.15L.9,0H-.9z", inks.Indoors(Color("#8A5A38")));
    }, above: LobbyCounter.Top);

    /// <summary>As red as a fire engine and about as quiet.</summary>
    static void Machine(Stage stage, double at) => stage.Stand(at, .41, c =>
    {
        var inks = stage.Inks;
        var (steel, dark) = (inks.Indoors(Color("#E4E6DC")), Mix(Inks.Red, inks.Ink, .45));
        // Cups warming on top. They end at -.86 and the red housing starts at -.88, so it must be
        // drawn after them to cover their feet.
        for (var i = 0; i < 6; i++) c.Shape($"M{-.72 + i * .25},-1.0h.2l-.04,.14h-.12z", Inks.Paper);
        c.Rectangle(-.86, -.08, 1.72, .08, inks.Ink);
        c.Rectangle(-.74, -.62, 1.48, .56, dark);
        c.RoundRectangle(-.90, -.88, 1.80, .40, .09, Inks.Red);
        c.Rectangle(-.86, -.86, 1.72, .05, Mix(Inks.Red, inks.Shine, .45));
        c.Rectangle(-.90, -.52, 1.80, .05, steel);
        c.At(0, -.69, .12, dial => Plumbing.Gauge(dial, inks, .69));
        // Only the knob at .68 passes the test and shines as a lamp; the other three stay steel.
        foreach (var x in (double[])[-.68, -.54, .54, .68]) c.Oval(x, -.69, .04, .04, x > .6 ? inks.Lamp : steel);
        foreach (var x in (double[])[-.46, .46])
        {
            c.Rectangle(x - .12, -.48, .24, .08, steel);
            c.Line(x - .1, -.37, x - .32, -.33, inks.Ink, .06);
            c.Rectangle(x - .09, -.40, .18, .05, steel);
            // The coffee runs to -.22, a little below the rim at -.24. The cup is drawn next and
            // hides the end of the stream.
            c.Line(x, -.35, x, -.22, Color("#F0C890"), .02);
            c.Shape($"M{x - .1},-.24h.2q0,.16 -.06,.16h-.08q-.06,0 -.06,-.16z", Inks.Paper);
        }
        c.Outline($"M.84,-.5L.92,-.24", steel, .035);
        c.Rectangle(-.80, -.10, 1.6, .035, steel);
    }, above: LobbyCounter.Top);
}
