/*
 * Draws a restaurant interior by day, with guests, trainees and a lit hatch, or after closing,
 * with a sweeper and the chairs up. Scenery works from the back wall forward and gives every part
 * its place along the wall. Door and Place take the small drawing that goes on them as a delegate,
 * so one frame serves several contents. Inks.IsDay is asked again inside Hatch and Place, and
 * those answers have to agree with Scenery's own choice of lamps and people.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Where Burgerholm trains its people: nothing is for sale, and the film about the tray never ends.</summary>
public static class TrainingRestaurant
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#B4C078"));
        stage.Tiles(.10, .40, wide: .02, tall: .08, inks.Indoors(Color("#8E9C58")));
        stage.Block(0, 1, .94, 1, inks.Indoors(Inks.Copper));
        Door(stage, .06, Form);
        Door(stage, .16, Stopwatch);
        stage.Stand(.255, .17, c => Burgers.Sign(c, inks), above: .66);
        Hatch(stage, .435);
        Film(stage, .838);
        if (inks.IsDay) stage.HangingLamps(.78, Color("#E9DDC0"), .33, .535, .64);
        else stage.DarkLamps(.78, Color("#E9DDC0"), .33, .535, .64);
        // A table's top is at y = -1 in its own drawing, so whatever is served has to stand on
        // that line.
        Place(stage, .255, left: true, right: true, c => Tray(c, 0, -1, .9, inks));
        Place(stage, .415, left: false, right: true, _ => { });
        Place(stage, .565, left: true, right: false, c => Thermos(c, inks));
        if (inks.IsDay)
        {
            Trainee(stage, .345);
            Trainee(stage, .637);
        }
        else stage.Sweeper(.64, .56);
    }

    /// <summary>
    /// The plate is drawn around its own centre at .3 of the door's scale. It lands at y = -.69,
    /// the middle of the panel that runs from -.86 to -.52.
    /// </summary>
    static void Door(Stage stage, double at, Action<SKCanvas> plate) => stage.Stand(at, .74, c =>
    {
        var inks = stage.Inks;
        var wood = inks.Indoors(Color("#4F7A6C"));
        c.Rectangle(-.25, -1, .5, 1, inks.Indoors(Inks.Paper));
        c.Rectangle(-.21, -.96, .42, .96, wood);
        c.Rectangle(-.16, -.38, .32, .3, Mix(wood, inks.Ink, .25));
        c.Rectangle(.13, -.46, .05, .03, Inks.Ochre);
        c.RoundRectangle(-.14, -.86, .28, .34, .03, Inks.Paper);
        c.At(0, -.69, .3, plate);
    });

    static void Form(SKCanvas c)
    {
        c.Frame(-.3, -.42, .6, .84, .03, Inks.Copper, .06);
        for (var i = 0; i < 4; i++) c.Rectangle(-.18, -.26 + i * .15, i == 3 ? .16 : .36, .05, Inks.Copper);
    }

    static void Stopwatch(SKCanvas c)
    {
        c.Frame(-.32, -.24, .64, .64, .32, Inks.Copper, .09);
        c.Rectangle(-.07, -.44, .14, .16, Inks.Copper);
        // Starts at (0, .08), the centre of the dial: -.24 + .32.
        c.Line(0, .08, .14, -.08, Inks.Copper, .07);
    }

    static void Hatch(Stage stage, double at) => stage.Stand(at, .42, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.9, -1, 1.8, 1, inks.Indoors(Inks.Paper));
        c.Rectangle(-.84, -.94, 1.68, .88, inks.IsDay ? Mix(inks.Lamp, inks.Shine, .6) : Mix(inks.Pane, inks.Ink, .3));
        if (inks.IsDay)
        {
            c.Bust(-.3, -.06, .5, inks.Ink);
            // Centred on x = -.3 like the bust, so the cap moves with the head.
            c.Shape($"M-.42,-.54v-.13q.12,-.1 .24,0v.13z", Inks.Paper);
            c.Rectangle(.08, -.44, .76, .38, inks.Indoors(Color("#4F7A6C")));
            for (var i = 0; i < 3; i++) c.At(.22 + i * .25, -.2, .28, Burgers.Fries);
        }
        // Comes last, so that the counter hides the lower edge of the cook and the fries.
        c.Rectangle(-.98, -.08, 1.96, .08, inks.Indoors(Color("#DDE2DC")));
    }, above: .40);

    /// <summary>A table with its guests, who are trainees too. After closing the chairs stand on it.</summary>
    static void Place(Stage stage, double at, bool left, bool right, Action<SKCanvas> served)
    {
        var ink = stage.Inks.Ink;
        if (stage.Inks.IsDay)
        {
            foreach (var side in (int[])[-1, 1])
            {
                // The flags count by day only. With left false and right true, side -1 is skipped
                // and side 1 gets a mirrored chair and guest.
                if (side < 0 ? !left : !right) continue;
                stage.Chair(at + side * .04, .34, mirrored: side > 0);
                stage.Sitting(at + side * .038, .36, .17, mirrored: side > 0);
            }
        }
        // Drawn after chairs and guests, so the table stands in front of them. After closing,
        // served is not called at all and both chairs go up, whatever left and right say.
        stage.Table(at, .27, 1.7, Color("#D9A868"), stage.Inks.IsDay ? served : c =>
        {
            foreach (var side in (int[])[-1, 1])
            {
                // Each chair needs its own Save and Restore, or the second would inherit the first
                // one's shift and flip.
                c.Save();
                c.Translate(side * .4f, -1.52f);
                // The -1 turns the chair upside down, so it hangs from its feet at -1.52 toward
                // the table top. -side mirrors only the right-hand one, and the two face each
                // other as a pair.
                c.Scale(-side, -1);
                Furniture.Chair(c, ink);
                c.Restore();
            }
        });
    }

    /// <summary>
    /// The origin is the middle of the tray's underside, which lets the same drawing lie on a table
    /// at .9 and in a trainee's hands at .36.
    /// </summary>
    static void Tray(SKCanvas c, double x, double y, double size, Inks inks) => c.At(x, y, size, tray =>
    {
        tray.Shape($"M-.55,-.08H.55L.48,0H-.48z", inks.Indoors(Inks.Copper));
        tray.At(-.18, -.25, .5, Burgers.Bun);
        tray.At(.25, -.27, .5, Burgers.Cup);
    });

    /// <summary>One of them has brought his own soup.</summary>
    static void Thermos(SKCanvas c, Inks inks)
    {
        c.RoundRectangle(.05, -1.62, .24, .62, .05, inks.Indoors(Color("#3F7F8C")));
        c.Rectangle(.05, -1.44, .24, .05, Inks.Paper);
        // The bowl goes down .16 from -1.16 and so ends on the table top at -1, as the flask does
        // with -1.62 + .62.
        c.Shape($"M-.36,-1.16h.3l-.04,.16h-.22z", Inks.Paper);
        // Each t mirrors the last control point, so the steam bends left first and then right.
        c.Outline($"M-.24,-1.22q-.06,-.08 0,-.15t0,-.15", Inks.Paper.Alpha(.6), .035);
    }

    /// <summary>Both hands on the tray: this one has seen the film.</summary>
    static void Trainee(Stage stage, double at) => stage.Person(at, .58, details: c =>
    {
        c.Outline($"M.03,-.68L.1,-.5L.26,-.52", stage.Inks.Ink, .05);
        // The tray's underside at -.54 is just above the hand at -.52; arm and tray have to move
        // together.
        Tray(c, .32, -.54, .36, stage.Inks);
        c.Shape($"M-.07,-.89q.07,-.09 .14,0l.05,.02h-.19z", Inks.Ochre);
    });

    /// <summary>The training film with Jarl Pattyson, who cannot see much in that head.</summary>
    static void Film(Stage stage, double at)
    {
        var inks = stage.Inks;
        // Laid down before the board, so the light surrounds the screen without washing over it.
        // Its strength is .3 at Dark 0 and .85 at Dark 1.
        stage.Glow(at, .55, 1.9, Color("#A8F0F0"), .3 + .55 * inks.Dark);
        stage.Board(at, .55, .72, 2.1, inks.Ink, Color("#8FCBD0"), c =>
        {
            // The screen's origin is its centre: x runs to 1.05 either way and y to .5, so this
            // strip ends at the lower edge. These colours skip inks.Indoors, and the picture keeps
            // its own light at night.
            c.Rectangle(-1.05, .24, 2.1, .26, Color("#5C98A4"));
            for (var i = 0; i < 5; i++) c.Rectangle(-1 + i * .42, -.42, .32, .3, Color("#A9DCDC"));
            c.At(-.16, .5, .94, Jarl);
        });
    }

    /// <summary>
    /// Gets no Inks, so its dark colour is a fixed one. The order matters: the beard covers the
    /// lower face, the mouth and nose lie on the beard, and the helmet hides the root of the horn.
    /// </summary>
    static void Jarl(SKCanvas c)
    {
        var (plush, fur, steel, ink) = (Color("#F0C49A"), Color("#C9772F"), Color("#8A97A8"), Color("#20394A"));
        c.Shape($"M-.34,0C-.38,-.3 -.26,-.46 0,-.46S.38,-.3 .34,0z", Inks.Red);
        c.Outline($"M.22,-.3Q.4,-.16 .56,-.2", Inks.Red, .14);
        c.Outline($"M-.24,-.3Q-.42,-.2 -.4,-.04", Inks.Red, .14);
        c.Oval(.58, -.21, .08, .075, plush);
        c.Shape($"M-.28,-.62C-.28,-.9 .28,-.9 .28,-.62C.3,-.4 -.3,-.4 -.28,-.62z", plush);
        c.Shape($"M-.29,-.6C-.16,-.5 .16,-.5 .29,-.6C.34,-.36 .16,-.16 0,-.12C-.16,-.16 -.34,-.36 -.29,-.6z", fur);
        c.Shape($"M-.15,-.5Q0,-.58 .15,-.5Q0,-.4 -.15,-.5z", ink);
        c.Oval(0, -.58, .06, .045, Color("#E09A70"));
        foreach (var x in (double[])[-.11, .11]) c.Oval(x, -.66, .032, .04, ink);
        c.Shape($"M.2,-.8C.42,-.78 .46,-.92 .42,-1.04C.34,-.94 .28,-.92 .2,-.92z", Inks.Paper);
        c.Shape($"M-.3,-.7C-.3,-1.02 .3,-1.02 .3,-.7z", steel);
        c.Rectangle(-.32, -.75, .64, .07, Inks.Ochre);
        c.Line(-.22, -.86, -.14, -.82, ink, .02);
        c.Line(-.2, -.81, -.15, -.88, ink, .02);
        c.Shape($"M.46,-.3H1L.94,-.25H.52z", ink);
        c.At(.63, -.39, .24, Burgers.Bun);
        c.At(.86, -.4, .24, Burgers.Cup);
    }
}
