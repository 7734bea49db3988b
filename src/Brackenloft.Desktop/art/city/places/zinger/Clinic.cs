/*
 * Furnishes the clinic from the back wall forward and fills it with small drawings of lines and
 * ovals. Scenery hands the three X-rays to stage.Board, as PriceList does with its own drawing,
 * and there the canvas is centred on the board, so y runs both ways from zero. The niche and the
 * skeleton are measured up from the floor instead. The X-rays share the colour Pale, while the
 * skeleton is given its colours by the caller.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Bonesetter: everything is soft here except the prices.</summary>
public static class Clinic
{
    // Bones on the light box.
    static readonly SKColor Pale = Color("#BFF0EC");

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#238488"));
        stage.Tiles(.28, 1, wide: .0323, tall: 1, inks.Indoors(Color("#3F9C9A")));
        stage.Panelling(.28, Color("#175A60"), 16);
        // The order of this list is the order on the wall: place i is .075 + i * .115, so the hand
        // hangs at .075, the chest at .19 and the foot at .305.
        Action<SKCanvas>[] plates = [HandXRay, ChestXRay, FootXRay];
        for (var i = 0; i < plates.Length; i++)
        {
            stage.Board(.075 + i * .115, .66, .44, .95, Inks.Ochre, Color("#0F2F3A"), plates[i]);
            stage.Glow(.075 + i * .115, .66, .45, Color("#8FE0E0"), .3);
        }
        stage.Plant(.022, .40);
        stage.Armchair(.10, Color("#E9DDC0"), .32);
        stage.Armchair(.28, Color("#E9DDC0"), .32);
        stage.Sitting(.275, .34, .15);
        Niche(stage, .47);
        // It shares .47 with the niche and is lifted by .1, the height of the slab at the niche's
        // foot. At .78 the hat reaches about .9, under the opening's .925.
        stage.Stand(.47, .78, c => Skeleton(c, Mix(Inks.Paper, inks.Ink, .1 * inks.Dark), inks.Ink), above: .1);
        stage.Glow(.65, .55, .6, inks.Shine, .4);
        stage.HangingLamps(.80, Color("#E9DDC0"), .61, .69);
        stage.Person(.65, .60, mirrored: true);
        stage.Counter(.56, .74, .26, Color("#E3E4DC"), Inks.Ochre);
        stage.DeskLamp(.59, .295, .22, Color("#E9DDC0"));
        PriceList(stage, .86);
        stage.Plant(.965, .52);
    }

    static void Niche(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        c.Arch(-.38, 0, .76, .97, Inks.Ochre);
        c.Arch(-.34, 0, .68, .925, inks.Indoors(Color("#12454E")));
        // Seven rays fan out .45 radians apart. The middle one ends at -.92 and the outermost at
        // about .32 to either side, so they stay inside the inner arch.
        for (var i = -3; i <= 3; i++) c.Line(0, -.56, Math.Sin(i * .45) * .33, -.58 - Math.Cos(i * .45) * .34, Inks.Ochre.Alpha(.6), .008);
        c.Rectangle(-.3, -.1, .6, .1, inks.Indoors(Color("#E3E4DC")));
        c.Glow(0, -.6, .8, .7, inks.Lamp, .3);
    });

    // In a top hat and a bow tie.
    static void Skeleton(SKCanvas c, SKColor bone, SKColor cloth)
    {
        c.Line(0, -.78, 0, -.44, bone, .022);
        for (var i = 0; i < 5; i++)
        {
            // The ribs widen downward from .085 to .109; the cap at 3 gives the last two the same
            // reach.
            var (y, reach) = (-.71 + i * .04, .085 + Math.Min(i, 3) * .008);
            foreach (var side in (int[])[-1, 1]) c.Outline($"M0,{y}C{side * reach},{y - .02} {side * (reach + .015)},{y + .02} {side * .03},{y + .035}", bone, .012);
        }
        c.Shape($"M-.1,-.49Q0,-.44 .1,-.49Q.11,-.42 .05,-.39Q0,-.42 -.05,-.39Q-.11,-.42 -.1,-.49z", bone);
        foreach (var side in (int[])[-1, 1])
        {
            Limb(c, bone, (side * .06, -.41), (side * .07, -.22), (side * .065, -.03));
            c.Line(side * .06, -.012, side * .13, -.012, bone, .024);
        }
        c.Line(-.12, -.745, .12, -.745, bone, .018);
        Limb(c, bone, (-.125, -.735), (-.165, -.58), (-.08, -.46));
        // The raised arm. The three fingers below start from its last joint, (.27, -.78), and must
        // move with it.
        Limb(c, bone, (.125, -.735), (.22, -.62), (.27, -.78));
        for (var i = -1; i <= 1; i++) c.Line(.27, -.78, .275 + i * .022, -.835, bone, .01);

        c.Oval(0, -.875, .058, .055, bone);
        c.RoundRectangle(-.036, -.86, .072, .065, .015, bone);
        foreach (var x in (double[])[-.023, .023]) c.Oval(x, -.868, .015, .017, cloth);
        c.Line(-.022, -.815, .022, -.815, cloth, .006);
        c.Shape($"M0,-.765l-.055,-.028v.056zl.055,-.028v.056z", Inks.Red);
        c.Rectangle(-.085, -.925, .17, .016, cloth);
        c.Rectangle(-.052, -1.02, .104, .1, cloth);
        c.Rectangle(-.052, -.95, .104, .016, Inks.Ochre);
    }

    static void Limb(SKCanvas c, SKColor bone, params (double X, double Y)[] joints)
    {
        // A joint is a dot and a bone ties it to the one before, so three points give three dots
        // and two bones; a single point gives a dot, and none gives nothing.
        for (var i = 0; i < joints.Length; i++)
        {
            c.Oval(joints[i].X, joints[i].Y, .016, .016, bone);
            if (i > 0) c.Line(joints[i - 1].X, joints[i - 1].Y, joints[i].X, joints[i].Y, bone, .018);
        }
    }

    static void HandXRay(SKCanvas c)
    {
        (double X, double Y, double Reach)[] fingers = [(-.13, .06, .26), (-.04, .02, .34), (.05, .03, .31), (.14, .08, .23)];
        foreach (var (x, y, reach) in fingers)
        {
            c.Line(x * .6, .24, x, y, Pale, .045);
            for (var joint = 0; joint < 3; joint++)
            {
                // A finger is cut into thirds with .03 taken off both ends, which leaves gaps at
                // the joints: .03 to .303, .363 to .637, .697 to .97. Dividing by 3.0 matters, as
                // whole-number division would start all three pieces at the knuckle.
                var (from, to) = (joint / 3.0 + .03, (joint + 1) / 3.0 - .03);
                c.Line(x * (1 + from * .5), y - reach * from, x * (1 + to * .5), y - reach * to, Pale, .05);
            }
        }
        c.Line(-.12, .22, -.22, .1, Pale, .045);
        c.Line(-.24, .07, -.3, -.04, Pale, .045);
        c.Oval(0, .27, .11, .05, Pale);
        c.Rectangle(-.08, .33, .06, .14, Pale);
        c.Rectangle(.02, .33, .06, .14, Pale);
    }

    static void ChestXRay(SKCanvas c)
    {
        c.Rectangle(-.025, -.42, .05, .84, Pale);
        c.Outline($"M-.3,-.32Q-.1,-.38 0,-.3Q.1,-.38 .3,-.32", Pale, .04);
        for (var i = 0; i < 5; i++)
        {
            var (y, reach) = (-.22 + i * .11, .24 + i * .02);
            foreach (var side in (int[])[-1, 1]) c.Outline($"M0,{y}C{side * reach},{y - .08} {side * (reach + .08)},{y + .04} {side * (reach - .02)},{y + .12}", Pale, .03);
        }
    }

    static void FootXRay(SKCanvas c)
    {
        c.Rectangle(-.2, -.45, .07, .5, Pale);
        c.Rectangle(-.1, -.45, .04, .5, Pale);
        c.Shape($"M-.24,.08h.2l.08,.08l-.06,.1h-.28q-.1,-.1 .06,-.18z", Pale);
        for (var i = 0; i < 3; i++)
        {
            // The toes start .05 apart and end .022 apart, so the three rows close up toward the
            // tips.
            c.Line(.04, .14 + i * .05, .2, .2 + i * .035, Pale, .035);
            c.Line(.23, .21 + i * .035, .3, .235 + i * .028, Pale, .035);
            c.Line(.33, .245 + i * .025, .37, .26 + i * .022, Pale, .035);
        }
    }

    static void PriceList(Stage stage, double at) => stage.Board(at, .53, .78, .82, Inks.Ochre, stage.Inks.Indoors(Inks.Paper), c =>
    {
        var ink = stage.Inks.Ink;
        c.Line(-.14, -.39, .14, -.39, ink, .035);
        foreach (var side in (int[])[-1, 1])
        {
            c.Oval(side * .15, -.415, .032, .032, ink);
            c.Oval(side * .15, -.365, .032, .032, ink);
        }
        for (var i = 0; i < 8; i++)
        {
            var (y, name) = (-.27 + i * .09, .2 + i * 5 % 4 * .05);
            c.Rectangle(-.33, y, name, .03, ink);
            // The dots begin .03 after the name and start before .16, so the last ends by .172,
            // clear of the widest price, which begins at .174.
            for (var dot = -.3 + name; dot < .16; dot += .04) c.Rectangle(dot, y + .02, .012, .012, ink);
            // Prices grow leftward from a fixed right edge at .33.
            c.Rectangle(.33 - .1 - i * .008, y, .1 + i * .008, .03, Inks.Copper);
        }
    });
}
