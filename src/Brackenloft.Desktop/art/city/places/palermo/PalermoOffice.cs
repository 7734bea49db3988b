/*
 * Paints Dava's office from back to front: patterned wallpaper, panelling, a shelf of folders, the
 * portrait, the desk with its things, an armchair and the door. Debt is given to the shelf as a
 * callback that draws one folder and returns the room it took. Desk sets its top once and places
 * teapot, cups, keys and papers on it, each drawn in local units with its foot at 0. Portrait,
 * glow and desk share the position .445, so they have to be moved together.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Dava's office. His mother looks at the teapot, the keys, and everybody's debts, in that order.</summary>
public static class PalermoOffice
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        Wallpaper(stage);
        stage.Panelling(.26, Color("#5E3828"), 22);
        stage.Shelf(.015, .205, .05, .93, 4, Palermo.Walnut, 431, Debt, light: .25);
        stage.Stand(.445, .86, c => MotherInOval.Draw(c, inks), above: .705);
        stage.Glow(.445, .62, 1.1, inks.Lamp, .35);
        Desk(stage, .445);
        stage.Armchair(.665, Color("#4E7A62"), .44, wide: .9);
        stage.Stand(.862, 1, c => Door(c, inks));
    }

    static void Wallpaper(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#A86A5E"));
        var print = inks.Indoors(Color("#C48A72")).Alpha(.5);
        // The column number is carried along with x because its parity decides where the ornaments
        // of that column begin.
        for (var (x, column) = (.012, 0); x < 1; x += .024, column++)
        {
            stage.Block(x - .0004, x + .0004, .26, 1, print);
            // Odd columns start half a step higher, which gives a staggered pattern: .36, .58,
            // .80, 1.02 beside .47, .69, .91. The limit lies over 1 so that the ornament at 1.02
            // is cut by the top edge and the pattern does not stop short.
            for (var y = .36 + column % 2 * .11; y < 1.05; y += .22)
            {
                stage.Stand(x, .07, c => c.Shape($"M0,-.7C.1,-.4 .5,-.3 .4,.1Q.2,.3 0,.7Q-.2,.3 -.4,.1C-.5,-.3 -.1,-.4 0,-.7z", print), above: y);
            }
        }
    }

    /// <summary>Who owes, and since when: the thicker the folder, the warmer the welcome.</summary>
    static double Debt(SKCanvas c, Random random, Inks inks)
    {
        string[] covers = ["#C9A86A", "#8FA08A", "#B8805A", "#D8C49A", "#7F9498"];
        // A folder is .12 to .32 thick and .66 to .78 tall. The draws run from left to right, with
        // one more for the band below, so a change in their number or order alters what the next
        // user of this generator gets.
        var (thick, tall, cover) = (.12 + random.NextDouble() * .2, .66 + random.NextDouble() * .12, inks.Indoors(Color(covers[random.Next(covers.Length)])));
        // The sheets reach .05 over the cover, which is drawn next and hides their lower half. The
        // thinnest folder, .12, still leaves them .08 wide.
        c.Rectangle(.02, -tall - .05, thick - .04, .1, Inks.Paper);
        c.Rectangle(0, -tall, thick, tall, cover);
        // One value in six gives a red band.
        c.Rectangle(0, -tall * .45, thick, .05, random.Next(6) == 0 ? inks.Indoors(Inks.Red) : Mix(cover, inks.Ink, .45));
        c.Rectangle(thick * .25, -tall * .85, thick * .5, .16, Inks.Paper);
        // The room used up, with a gap of .02, so that the next folder does not touch this one.
        return thick + .02;
    }

    /// <summary>
    /// The counter gets Top - .035 while the things on it stand at Top, so change the constant and
    /// not the single heights.
    /// </summary>
    static void Desk(Stage stage, double at)
    {
        const double Top = .33;
        var inks = stage.Inks;
        stage.Counter(at - .125, at + .125, Top - .035, Color("#8A5434"), Color("#C98A54"));
        stage.DeskLamp(at + .108, Top, .30, Palermo.Green);
        // Teapot draws its spout to the right, and mirrored turns it to the left, away from the
        // cups and keys.
        stage.Stand(at - .066, .21, c => Teapot(c, inks), above: Top, mirrored: true);
        foreach (var x in (double[])[at - .018, at + .002]) stage.Stand(x, .05, c => c.Shape($"M-.5,-.9H.5Q.45,0 .2,0H-.2Q-.45,0 -.5,-.9z", Inks.Paper), above: Top);
        stage.Stand(at + .061, .24, c => Keys(c, inks), above: Top);
        stage.Stand(at - .114, .04, c =>
        {
            // Each layer is .7 thick at a pitch of .8, and every other one is pushed .2 to the
            // right, so the stack looks untidy without random numbers.
            for (var i = 0; i < 4; i++) c.Rectangle(-1.1 + i % 2 * .2, -.8 * (i + 1), 2, .7, inks.Indoors(i % 2 == 0 ? Color("#C9A86A") : Color("#8FA08A")));
        }, above: Top);
    }

    static void Teapot(SKCanvas c, Inks inks)
    {
        var glaze = inks.Indoors(Color("#4FA0B4"));
        // Handle and spout come before the belly, which covers the places where they join it.
        c.Outline($"M-.34,-.62C-.72,-.7 -.72,-.2 -.36,-.24", glaze, .09);
        c.Shape($"M.3,-.3C.5,-.34 .5,-.6 .72,-.72L.8,-.62C.64,-.5 .62,-.2 .34,-.14z", glaze);
        c.Oval(0, -.38, .44, .37, glaze);
        c.Rectangle(-.22, -.06, .44, .06, Mix(glaze, inks.Ink, .3));
        c.Shape($"M-.24,-.72Q0,-.9 .24,-.72z", Mix(glaze, inks.Shine, .3));
        c.Oval(0, -.86, .06, .06, Palermo.Brass);
        c.At(0, -.36, .38, lemon => Palermo.Lemon(lemon, inks));
        c.Outline($"M.78,-.84q-.08,-.12 0,-.24t0,-.24", SKColors.White.Alpha(.75), .04);
    }

    // The ring stands upright only because there are so many on it.
    static void Keys(SKCanvas c, Inks inks)
    {
        var brass = inks.Indoors(Color("#F0B850"));
        // A corner radius of half the side turns this square frame into a circle, centred at -.66
        // with its lowest point at -.32.
        c.Frame(-.34, -1, .68, .68, .34, brass, .07);
        for (var i = -2; i <= 2; i++)
        {
            // The keys climb .05 for each place from the middle, following the ring: -.36, then
            // -.41, then -.46. The turn goes from 52 to -52 and leaves the middle key straight,
            // its tip at -.02, just off the desk.
            c.At(i * .11, -.36 + Math.Abs(i) * -.05, 1, key =>
            {
                // In C# -1 % 2 is -1, so the test against 0 sorts negative places correctly too.
                var metal = i % 2 == 0 ? brass : inks.Indoors(Color("#C8D2D0"));
                key.Frame(-.06, -.06, .12, .12, .06, metal, .04);
                key.Line(0, .06, 0, .34, metal, .05);
                key.Line(0, .3, .1, .3, metal, .05);
            }, turn: -i * 26);
        }
    }

    static void Door(SKCanvas c, Inks inks)
    {
        var (wood, iron) = (inks.Indoors(Color("#8A5838")), Mix(inks.Ink, Color("#4A5864"), .5));
        c.Rectangle(-.40, -.96, .80, .96, inks.Indoors(Color("#C8A888")));
        c.Rectangle(-.34, -.91, .68, .91, wood);
        // Four joints, at -.204, -.068, .068 and .204, divide the .68 of the door into five boards
        // of .136.
        for (var x = -.204; x < .3; x += .136) c.Rectangle(x, -.91, .012, .91, Mix(wood, inks.Ink, .5));
        foreach (var y in (double[])[-.80, -.50, -.16])
        {
            c.Shape($"M-.34,{y}H.2L.27,{y + .03}L.2,{y + .06}H-.34z", iron);
            foreach (var x in (double[])[-.28, -.14, 0, .14]) c.Oval(x, y + .03, .014, .014, Mix(iron, inks.Shine, .4));
        }
        // The lock reaches from -.42 to -.20 and fits between the middle and the lowest iron
        // strap, whose points run into the same part of the door.
        c.RoundRectangle(.09, -.42, .21, .22, .02, inks.Indoors(Palermo.Brass));
        c.Frame(.11, -.40, .17, .18, .01, Mix(iron, Palermo.Brass, .4), .008);
        c.Oval(.195, -.335, .026, .026, inks.Ink);
        c.Shape($"M.183,-.33h.024l.014,.08h-.052z", inks.Ink);
        c.Outline($"M.195,-.47v-.03h-.09", Palermo.Brass, .025);
        c.Rectangle(-.36, -.02, .72, .02, iron);
    }
}
