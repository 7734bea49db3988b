/*
 * Paints a manager's office from the back wall forward. Scenery sets the order: wall, key board,
 * house plan, portraits and lamps, then the desk, the window and the plant. The window's content
 * comes from View, which is handed the stage's level so that the sign seen from behind can show
 * it. The other helpers draw fixed arrangements in units local to the object, and the irregular
 * look of papers, portraits and ties comes from arithmetic on the loop index, not from chance.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The manager's office: keys, papers, the portraits of those who sat here before, and the plant that outlasted them.</summary>
public static class ManagersOffice
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#3C7A62"));
        stage.Panelling(.30, DolphinStyle.Mahogany, 26);
        stage.KeyBoard(.025, .205, .20, .90, columns: 9, rows: 3);
        HousePlan(stage, .292);
        Predecessors(stage, .425, .655);
        foreach (var at in (double[])[.392, .688]) stage.ShellLamp(at, .70, .17);
        Desk(stage, .54);
        stage.WideWindow(.775, .985, .15, .93, DolphinStyle.Ivory, view => View(view, stage.Level()));
        Plant(stage, .737);
    }

    /// <summary>The river, and between it and the window the back of the sign.</summary>
    static void View(Stage view, int stars)
    {
        view.River(disc: .87, .075, .93);
        // The two strips that follow are painted over the foot of the view, so the sign has to
        // come before them.
        view.Stand(.50, .47, c => DolphinHotel.SignFromBehind(c, view.Inks, stars), above: .47);
        view.Block(0, 1, 0, .07, view.Inks.Ink);
        view.Block(0, 1, .07, .10, view.Inks.Outdoors(Color("#3E86A0")));
    }

    /// <summary>The house cut open: four floors, a basement, and a pin in every room that pays.</summary>
    static void HousePlan(Stage stage, double at) => stage.Board(at, .63, .56, 1.5, stage.Inks.Indoors(DolphinStyle.Brass), stage.Inks.Indoors(Color("#2C5F86")), c =>
    {
        var line = stage.Inks.Indoors(Color("#CFE4E4"));
        c.Frame(-.6, -.3, 1.2, .68, 0, line, .025);
        // Four lines at .136 cut the height of .68 into five equal storeys, the lowest being the
        // basement.
        for (var floor = 1; floor < 5; floor++) c.Line(-.6, -.3 + floor * .136, .6, -.3 + floor * .136, line, .02);
        // Seven rooms of .171 fill the width of 1.2. Walls stop at .244, the basement's ceiling
        // (-.3 + 4 * .136), except the two beside the middle room, which run down to .38.
        for (var room = 1; room < 7; room++) c.Line(-.6 + room * .171, -.3, -.6 + room * .171, room == 3 || room == 4 ? .38 : .244, line, .014);
        c.Outline($"M-.3,-.33q.14,-.14 .34,-.04t.28,-.02", line, .03);
        // Rooms count from the left and floors from the top, both from 0. The pin (3, 2) lands at
        // about (0, .04), the middle of its room. The list is fixed and follows no level of the
        // stage.
        foreach (var (room, floor) in (ReadOnlySpan<(int, int)>)[(0, 0), (2, 0), (5, 0), (1, 1), (4, 1), (6, 1), (3, 2)])
        {
            c.Oval(-.515 + room * .171, -.23 + floor * .136, .04, .04, Inks.Ochre);
        }
    });

    /// <summary>The last frame is still empty.</summary>
    static void Predecessors(Stage stage, double from, double to)
    {
        // Counts the empty frame too, so there are seven portraits. ManagerPhotographs keeps its
        // own table of seven, and changing one does not change the other.
        const int Count = 8;
        var inks = stage.Inks;
        SKColor[] grounds = [Color("#C9B48A"), Color("#8FB0AC"), Color("#D8A878"), Color("#A9B58C")];
        for (var i = 0; i < Count; i++)
        {
            // The callback reads i itself, not a copy, so it relies on being run before the loop
            // moves on. Slots are centred by the .5: the first is at about .439 and the last at
            // .641.
            stage.Stand(from + (to - from) * (i + .5) / Count, .27, c =>
            {
                c.Oval(0, 0, .42, .53, inks.Indoors(DolphinStyle.Brass));
                if (i == Count - 1)
                {
                    c.Oval(0, 0, .34, .45, inks.Indoors(DolphinStyle.Ivory));
                    return;
                }
                // Backgrounds repeat every four frames and the marks on the faces every three, so
                // the seven portraits show no repeated pair.
                c.Oval(0, 0, .34, .45, inks.Indoors(grounds[i % grounds.Length]));
                c.Bust(0, .33, .42, inks.Ink);
                if (i % 3 == 0) c.Rectangle(-.11, -.14, .22, .05, inks.Ink);
                // Frames hang alternately at .80 and .77.
                if (i % 3 == 1) c.Oval(0, -.16, .07, .06, inks.Ink);
            }, above: .80 - i % 2 * .03);
        }
    }

    static void Desk(Stage stage, double at)
    {
        var inks = stage.Inks;
        var (wood, leather) = (inks.Indoors(Color("#8A5234")), inks.Indoors(Color("#2A5468")));
        // The chair goes first and is taller than the desk, so the desk hides its lower part and
        // the back shows above.
        stage.Stand(at, .62, c =>
        {
            c.RoundRectangle(-.26, -1, .52, .7, .1, leather);
            // The integer division i / 3 gives the row and i % 3 the column: button 4 is at (0,
            // -.74), in the middle of the second row.
            for (var i = 0; i < 6; i++) c.Oval(-.15 + i % 3 * .15, -.88 + i / 3 * .14, .017, .017, inks.Indoors(DolphinStyle.Brass));
        });
        stage.Stand(at, .36, c =>
        {
            c.Rectangle(-2.1, -1, 4.2, 1, wood);
            c.Rectangle(-1.1, -.86, 2.2, .86, Mix(wood, inks.Ink, .45));
            foreach (var side in (int[])[-1, 1])
            {
                for (var drawer = 0; drawer < 3; drawer++)
                {
                    // Side is -1 or 1 and mirrors the drawers about the knee space. They span 1.2
                    // to 2.0, between its edge at 1.1 and the desk's at 2.1.
                    c.Rectangle(side * 1.6 - .4, -.83 + drawer * .26, .8, .22, Mix(wood, inks.Shine, .12));
                    c.Rectangle(side * 1.6 - .1, -.74 + drawer * .26, .2, .05, inks.Indoors(DolphinStyle.Brass));
                }
            }
            c.Rectangle(-2.2, -1.05, 4.4, .1, Mix(wood, inks.Shine, .25));
            Papers(c, inks);
            Telephone(c, inks, .72);
        });
        // The lamp's foot is at .378 because the desk top is at 1.05 * .36. Change the desk's
        // height and this must follow.
        stage.DeskLamp(at - .034, .378, .34, DolphinStyle.Ivory);
    }

    /// <summary>Read, half read, and not to be read.</summary>
    static void Papers(SKCanvas c, Inks inks)
    {
        foreach (var (x, sheets) in (ReadOnlySpan<(double, int)>)[(-1.95, 5), (-1.3, 9), (1.35, 13)])
        {
            for (var i = 0; i < sheets; i++)
            {
                // The product is taken before the remainder, so the sideways shift runs through 0,
                // 2, 4, 1, 3 times .022 and the pile looks untidy but is the same at every
                // drawing. The fourth sheet in every four is tinted.
                c.Rectangle(x + i * 7 % 5 * .022, -1.1 - i * .058, .5, .045, i % 4 == 3 ? inks.Indoors(Color("#9CC4C0")) : Inks.Paper);
            }
        }
        c.Shape($"M.1,-1.05l.06,-.05h.42l-.06,.05z", Inks.Paper);
    }

    static void Telephone(SKCanvas c, Inks inks, double x)
    {
        c.Shape($"M{x - .2},-1.05l.08,-.26h.24l.08,.26z", inks.Ink);
        c.Oval(x, -1.16, .07, .06, Inks.Paper);
        c.Outline($"M{x - .19},-1.35q.19,-.08 .38,0", inks.Ink, .09);
    }

    /// <summary>Every manager inherits it and leaves it a tie to lean on.</summary>
    static void Plant(Stage stage, double at) => stage.Stand(at, .96, c =>
    {
        var inks = stage.Inks;
        var leaf = inks.Indoors(Color("#5FA56A"));
        c.Rectangle(-.012, -.98, .024, .8, inks.Indoors(Color("#C99A5A")));
        c.Outline($"M0,-.2C.07,-.36 -.07,-.5 .01,-.66S.05,-.8 .02,-.9", inks.Indoors(Color("#3F6A40")), .03);
        foreach (var (x, y, turn, size) in (ReadOnlySpan<(double, double, double, double)>)
            [(-.04, -.34, -100, .21), (.04, -.40, 96, .22), (-.03, -.56, -72, .25), (.04, -.62, 70, .24), (-.01, -.78, -48, .23), (.03, -.80, 52, .22), (.01, -.84, 4, .17)])
        {
            // Leaf grows straight up, and the turn swings it out: negative to the left, positive
            // to the right. The right-hand leaves are darkened a little to set the sides apart.
            c.At(x, y, size, branch => Leaf(branch, turn < 0 ? leaf : Mix(leaf, inks.Ink, .2), Mix(leaf, inks.Ink, .62)), turn);
        }
        SKColor[] ties = [Color("#5FB0C4"), Inks.Red, Inks.Ochre];
        for (var i = 0; i < ties.Length; i++)
        {
            // Red is used as it is, while the other two ties go through Indoors. Place and tilt
            // alternate, giving x -.02, .03, -.02.
            c.At(i % 2 * .05 - .02, -.94 + i * .2, 1, tie => tie.Shape($"M-.05,0h.1l-.025,.045l.04,.13l-.065,.05l-.065,-.05l.04,-.13z", ties[i] == Inks.Red ? Inks.Red : inks.Indoors(ties[i])), turn: i % 2 == 0 ? 14 : -12);
        }
        // The pot is drawn last to cover the lower ends of the stake and the stem.
        c.Shape($"M-.17,-.24h.34l-.05,.24h-.24z", inks.Indoors(DolphinStyle.River));
        c.Rectangle(-.19, -.26, .38, .05, inks.Indoors(DolphinStyle.Brass));
    });

    /// <summary>A leaf with windows in it, growing upward from the origin.</summary>
    static void Leaf(SKCanvas c, SKColor leaf, SKColor gap)
    {
        c.Shape($"M0,0C-.34,.06 -.5,-.2 -.42,-.5C-.36,-.78 -.14,-.94 0,-1.06C.14,-.94 .36,-.78 .42,-.5C.5,-.2 .34,.06 0,0z", leaf);
        foreach (var side in (int[])[-1, 1])
        {
            // The gaps are strokes in a darker colour, not holes, so nothing behind the leaf shows
            // through them.
            for (var i = 0; i < 3; i++) c.Line(side * .46, -.22 - i * .2, side * .15, -.16 - i * .22, gap, .05);
        }
        c.Line(0, 0, 0, -.9, gap, .03);
    }
}
