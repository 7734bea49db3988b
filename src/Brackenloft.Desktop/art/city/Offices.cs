/*
 * Paints three interiors: the staff office, the estate agency and the job centre. Each public
 * method starts with the back wall and works forward through furniture to people, and this order
 * alone decides what hides what. Positions across are shares of the stage's width, while the
 * private helpers draw single pieces in local units through Stand or Board. Notices serves both
 * the staff office and the job centre, and the agency passes its small pictures and its window
 * view on as callbacks.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Places where one waits.</summary>
public static class Offices
{
    /// <summary>The staff office: one lit pay window, folders, people who wait.</summary>
    public static void JobOffice(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#B7BFA2"));
        stage.Block(0, 1, 0, .42, inks.Indoors(Color("#5E8478")));
        // The pale strip overlaps the top edge of the panelling at .42 and hides the seam.
        stage.Block(0, 1, .41, .43, inks.Indoors(Inks.Paper));
        stage.Shelf(.03, .17, .06, .88, 4, Color("#8A7A62"), 5, Shelves.Folder, light: .15);
        stage.Shelf(.19, .33, .06, .88, 4, Color("#8A7A62"), 6, Shelves.Folder, light: .15);
        PayWindow(stage, .47);
        stage.Clock(.60, .76, .12, hours: 8.99, rod: false);
        Notices(stage, .70, .66);
        stage.Window(.83, .965, .32, .90, Inks.Paper, Room.Rooftops);
        stage.Plant(.79, .52);
        stage.HangingLamps(.84, Inks.Copper, .26, .47, .70);
        stage.Traveller(.415, .56);
        stage.Person(.385, .53);
        // Chairs come before the people on them. The sitters' .62 and .71 repeat two of these
        // places, and the other two stay empty.
        foreach (var x in (double[])[.62, .665, .71, .755]) stage.Chair(x);
        stage.Sitting(.62, .36, .17);
        stage.Sitting(.71, .34, .17);
    }

    static void PayWindow(Stage stage, double at) => stage.Stand(at, 1, c =>
    {
        var inks = stage.Inks;
        c.Rectangle(-.36, -.88, .72, .88, inks.Indoors(Color("#7A5238")));
        c.Rectangle(-.28, -.80, .56, .46, Mix(inks.Lamp, inks.Shine, .5));
        c.Oval(0, -.60, .06, .075, inks.Ink);
        c.Shape($"M-.16,-.34c0,-.22 .32,-.22 .32,0z", inks.Ink);
        // Seven bars, from -.24 to .24, drawn after the clerk so that he sits behind them. The
        // sill then covers their feet and his lower edge.
        for (var x = -.24; x < .28; x += .08) c.Line(x, -.80, x, -.42, inks.Ink.Alpha(.75), .012);
        c.Rectangle(-.34, -.36, .68, .05, Inks.Ochre);
        c.Glow(0, -.55, .9, .7, inks.Lamp, .55);
    });

    static void Notices(Stage stage, double at, double above) =>
        stage.Board(at, above, .34, 1.7, stage.Inks.Indoors(Color("#7A5238")), stage.Inks.Indoors(Color("#B98A58")), c =>
        {
            // The fixed seed gives the same small shifts at each drawing; without it the sheets
            // would jump whenever the picture is painted again.
            var random = new Random(4);
            for (var i = 0; i < 8; i++)
            {
                // Four columns and two rows: sheet 5 lands in column 1 of row 1, at (-.36, .04),
                // and is the red one.
                var (x, y) = (-.76 + i % 4 * .4, -.4 + i / 4 * .44);
                var paper = i == 5 ? Inks.Red : i % 3 == 1 ? Inks.Ochre : Inks.Paper;
                c.Rectangle(x, y + random.NextDouble() * .06, .27, .34, stage.Inks.Indoors(paper));
                // The lines ignore the sheet's random shift. That shift stays under .06 and the
                // lines lie between .13 and .29, so they remain on paper that reaches at least
                // from .06 to .34.
                for (var line = 0; line < 3; line++) c.Rectangle(x + .04, y + .13 + line * .07, .19, .02, stage.Inks.Ink.Alpha(.5));
            }
        });

    /// <summary>The estate agency: flats on paper, keys on a board, and for a view the back of somebody's wardrobe.</summary>
    public static void Agency(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#8FC0DC"));
        stage.Block(0, 1, 0, .07, inks.Indoors(Inks.Paper));
        Action<SKCanvas>[] flats = [SlabBlock, Plan, Sunset, Plan, SlabBlock, Ceiling];
        for (var i = 0; i < flats.Length; i++)
        {
            // Delegates to the same static method compare as equal, so this is true for entries 1
            // and 3. Wrapping Plan in a lambda would make the test fail and give the plans the
            // wrong frame and ground.
            var isPlan = flats[i] == Plan;
            // Pictures hang from .06 to .50, alternately higher and lower. A board's drawing is
            // centred on 0 and 1 high; the 1 or 1.3 is its width, which is why the painted views
            // span -.65 to .65.
            stage.Board(.06 + i * .088, i % 2 == 0 ? .72 : .66, isPlan ? .40 : .32, isPlan ? 1 : 1.3, inks.Indoors(Inks.Paper), inks.Indoors(Color(isPlan ? "#2F5F9A" : "#F3D9A8")), flats[i]);
        }
        KeyBoard(stage, .655);
        stage.Window(.77, .955, .20, .93, Inks.Paper, WardrobeBack, panes: 1);
        stage.Armchair(.075, Color("#E08A4A"));
        stage.Plant(.145, .46);
        stage.Chair(.245);
        stage.Person(.36, .60);
        // Arm and telephone use the same place and height as the person above, so they fit the
        // figure. Change both together, and keep them ahead of the counter that stands in front.
        stage.Stand(.36, .60, c =>
        {
            c.Outline($"M.07,-.7L.17,-.72L.06,-.84", inks.Ink, .05);
            c.RoundRectangle(.045, -.92, .04, .13, .02, Inks.Red);
        });
        stage.Counter(.30, .42, .24, Color("#E9DDC0"), Color("#C99A5B"));
        stage.DeskLamp(.405, .275, .24, Inks.Ochre);
        stage.Armchair(.50, Color("#E08A4A"));
        stage.Plant(.585, .36);
    }

    static void SlabBlock(SKCanvas c)
    {
        // The colours in this picture are fixed and skip Indoors, so it looks the same at every
        // hour while its frame darkens.
        c.Rectangle(-.65, -.5, 1.3, 1, Color("#9CC7C4"));
        c.Rectangle(-.36, -.36, .5, .86, Color("#F1E4C8"));
        c.Rectangle(.2, -.16, .3, .66, Color("#D9A95B"));
        // Four columns by five rows: window 7 is column 3 of row 1.
        for (var i = 0; i < 20; i++) c.Rectangle(-.31 + i % 4 * .11, -.3 + i / 4 * .14, .06, .07, Color("#3D5967"));
    }

    static void Sunset(SKCanvas c)
    {
        c.Rectangle(-.65, -.5, 1.3, 1, Color("#F0B27A"));
        c.Oval(.1, .12, .24, .24, Color("#FFF1D0"));
        c.Rectangle(-.65, .14, 1.3, .36, Color("#4F7F9A"));
    }

    // Albert is proud of this one.
    static void Ceiling(SKCanvas c)
    {
        c.Rectangle(-.65, -.5, 1.3, 1, Color("#E9DDC0"));
        // The corner radius is half the side, which turns each square frame into a ring.
        foreach (var size in (double[])[.34, .24]) c.Frame(-size, -size, size * 2, size * 2, size, Color("#B9A88A"), .03);
        c.Oval(0, 0, .1, .1, Color("#7A5A44"));
    }

    /// <summary>
    /// Only pale lines, with gaps left in the inner walls as doors. They need the blue ground that
    /// Agency picks for plans.
    /// </summary>
    static void Plan(SKCanvas c) => c.Outline($"M-.4,-.4H.4V.4H-.4zM-.4,0h.3M.06,0H.4M-.02,-.4v.26M.1,0v.2M.1,.3v.1M-.4,.2h.24M.4,-.2h-.14", Inks.Paper, .045);

    static void KeyBoard(Stage stage, double at) => stage.Board(at, .66, .5, .82, stage.Inks.Indoors(Color("#8A5A38")), stage.Inks.Indoors(Color("#C99A5B")), c =>
    {
        for (var i = 0; i < 15; i++)
        {
            // Two hooks stay empty: the second in the middle row and the fourth in the bottom row.
            // Thirteen keys remain.
            if (i is 6 or 13) continue;
            var (x, y) = (-.3 + i % 5 * .15, -.38 + i / 5 * .29);
            c.Frame(x - .032, y, .064, .064, .032, stage.Inks.Ink, .018);
            c.Rectangle(x - .011, y + .06, .022, .13, stage.Inks.Ink);
            c.Rectangle(x, y + .13, .04, .022, stage.Inks.Ink);
        }
    });

    static void WardrobeBack(Stage stage)
    {
        var inks = stage.Inks;
        var oak = inks.Indoors(Color("#B07C48"));
        // The roofs are painted first and the wardrobe over them, so they show only beside it and
        // above its top at .88.
        Room.Rooftops(stage);
        stage.Block(.12, .86, 0, .80, oak);
        // Eleven joints divide the width of .74 into twelve boards of about .0617.
        for (var i = 1; i < 12; i++) stage.Block(.12 + i * .0617, .125 + i * .0617, 0, .80, Mix(oak, inks.Ink, .3));
        foreach (var x in (double[])[.12, .353, .594, .83]) stage.Block(x, x + .03, 0, .80, Mix(oak, inks.Ink, .25));
        foreach (var y in (double[])[.08, .42]) stage.Block(.12, .86, y, y + .05, Mix(oak, inks.Shine, .2));
        stage.Block(.10, .88, .78, .83, Mix(oak, inks.Ink, .35));
        stage.Block(.08, .90, .83, .88, Mix(oak, inks.Shine, .15));
        stage.Stand(.48, .2, c =>
        {
            c.Rectangle(-.5, -.4, 1, .7, Inks.Paper);
            foreach (var y in (double[])[-.25, -.08, .09]) c.Rectangle(-.36, y, .72, .05, inks.Ink.Alpha(.6));
        }, above: .62);
    }

    /// <summary>The job centre: chairs in rows, and a television on a filing cabinet that everybody looks at.</summary>
    public static void JobCentre(Stage stage)
    {
        var inks = stage.Inks;
        stage.BackWall(Color("#B9A6C4"));
        stage.Block(0, 1, 0, .34, inks.Indoors(Color("#7E6A92")));
        stage.Block(0, 1, .33, .35, inks.Indoors(Inks.Paper));
        Notices(stage, .40, .68);
        stage.Window(.56, .66, .42, .90, Inks.Paper, Room.Rooftops, panes: 2);
        stage.HangingLamps(.86, Color("#E9DDC0"), .25, .50, .74);
        Television(stage, .105);
        for (var i = 0; i < 8; i++) stage.Chair(.215 + i * .05, .34, mirrored: true);
        // Pairs of seat number and height. The position uses the same formula as the chairs, so
        // the two must change together; seats 2, 4, 5 and 7 stay free. Mirrored figures face left,
        // towards the television.
        foreach (var (i, tall) in (ReadOnlySpan<(int, double)>)[(0, .36), (1, .33), (3, .37), (6, .35)]) stage.Sitting(.215 + i * .05, tall, .17, mirrored: true);
        stage.Shelf(.885, .975, .06, .88, 4, Color("#8A6A50"), 121, Shelves.Folder, light: .15);
        stage.Scarf(.77, .60, Color("#E08A4A"), mirrored: true);
        stage.Counter(.70, .84, .24, Color("#8A5E48"), Color("#D9A868"));
        BunTin(stage, .81);
    }

    static void Television(Stage stage, double at)
    {
        var inks = stage.Inks;
        var steel = inks.Indoors(Color("#8FA3A0"));
        // The cabinet is .5 high, and the set below is lifted by the same .5 to stand on it.
        stage.Stand(at, .5, c =>
        {
            c.Rectangle(-.36, -1, .72, 1, steel);
            // Four drawers, each .21 high in steps of .24, which leaves a strip of steel between
            // them.
            for (var i = 0; i < 4; i++)
            {
                c.Rectangle(-.31, -.96 + i * .24, .62, .21, Mix(steel, inks.Shine, .2));
                c.Rectangle(-.1, -.9 + i * .24, .2, .04, inks.Ink);
            }
        });
        stage.Stand(at, .36, c =>
        {
            // The aerials rise above the set's own height of 1 and are drawn first, so their roots
            // vanish behind the case.
            c.Line(0, -1, -.34, -1.3, inks.Ink, .03);
            c.Line(0, -1, .3, -1.34, inks.Ink, .03);
            c.RoundRectangle(-.72, -1, 1.44, .96, .1, inks.Indoors(Color("#8A5A38")));
            c.RoundRectangle(-.62, -.9, .98, .76, .12, Color("#BFF0F4"));
            c.Shape($"M-.36,-.5h.44l-.06,.28h-.32z", Color("#A8623A"));
            c.Outline($"M.06,-.44h.08v.12h-.1", Color("#A8623A"), .04);
            foreach (var x in (double[])[-.24, -.06]) c.Outline($"M{x},-.58q-.06,-.08 0,-.16", Color("#A8623A"), .035);
            foreach (var y in (double[])[-.76, -.54]) c.Oval(.54, y, .07, .07, Inks.Ochre);
            // The glow comes last and is centred on the screen, whose middle lies left of the
            // case's because of the knobs.
            c.Glow(-.13, -.5, 2.4, 1.7, Color("#8FE4F0"), .5);
        }, above: .5);
    }

    static void BunTin(Stage stage, double at) => stage.Stand(at, .13, c =>
    {
        var tin = stage.Inks.Indoors(Color("#3F7FA8"));
        // The buns go in before the tin, which hides their lower halves.
        foreach (var x in (double[])[-.5, 0, .5]) c.Oval(x, -.66, .3, .24, Color("#E0A85A"));
        c.Rectangle(-.85, -.62, 1.7, .62, tin);
        c.Rectangle(-.85, -.4, 1.7, .12, Inks.Paper);
    }, above: .275);
}
