/*
 * Paints the office from the wall forward, with the canal seen through a window that
 * Obvodniy.FromTheOffice fills. Scenery decides from the daylight and the stage's level who is
 * present, and draws that person before Desk so that the desk covers the lower body. Sofa, Desk
 * and Folders each draw one group of furniture in local units.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Zheglov's office: a wall of files, a sofa that knows him, and the old map of a city that has more bridges now.</summary>
public static class DetectiveOffice
{
    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        var oak = Color("#6A452C");
        stage.BackWall(Color("#B08A54"));
        stage.Panelling(.22, Color("#5E3C28"), 20);
        stage.Shelf(.012, .125, .05, .95, 5, oak, 141, Wares.Folder, light: .2);
        stage.Shelf(.137, .25, .05, .95, 5, oak, 142, Wares.Folder, light: .2);
        // The map takes .70 of the ground height or .18 of the stage width, whichever is smaller.
        // At 1600 by 900 the width decides: 288 / 900 = .32.
        stage.Stand(.393, Math.Min(.70, stage.Across(.18) / stage.Ground), c => OldCityMap.Draw(c, inks), above: .59);
        stage.Glow(.393, .62, .85, inks.Lamp, .10 + .16 * inks.Dark);
        stage.Window(.735, .85, .36, .90, oak, Obvodniy.FromTheOffice, panes: 2);
        Sofa(stage, .937);
        // Above level 0 nobody is drawn. Otherwise a standing figure appears by day, and by night
        // a bust just above the desk's .27.
        var isAlone = stage.Level() > 0;
        if (inks.IsDay)
        {
            stage.CoatHooks(.925, .94, 1, seed: 4, size: .62);
            if (!isAlone) stage.Person(.70, .62);
        }
        else if (!isAlone) stage.Stand(.605, 1, c => c.Bust(0, -.29, .30, inks.Ink));
        Desk(stage, .60);
        Folders(stage, .277, 5);
        Folders(stage, .852, 4);
    }

    static void Desk(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Counter(at - .07, at + .07, .27, Color("#7A4E30"), Color("#B98A58"));
        stage.DeskLamp(at - .045, .305, .32, Color("#2F8A62"));
        // The papers stand .035 over the desk top. Odd sheets shift right by .12, so the pile
        // looks uneven.
        stage.Stand(at + .045, .1, c =>
        {
            for (var i = 0; i < 4; i++) c.Rectangle(-.8 + i % 2 * .12, -.2 * (i + 1), 1.5, .17, inks.Indoors(i % 2 == 0 ? Color("#D8C49A") : Color("#8FA3A0")));
            c.Rectangle(-1.5, -.42, .4, .42, Inks.Paper);
            c.Frame(-1.72, -.32, .22, .2, .08, Inks.Paper, .07);
        }, above: .305);
    }

    static void Sofa(Stage stage, double at)
    {
        var blanket = stage.Inks.Indoors(Color("#C0A878"));
        stage.Armchair(at, Color("#4F6A5C"), .38, wide: 2);
        // Uses the armchair's position and size, .38, so that blanket and pillow stay on the seat
        // if both are changed together.
        stage.Stand(at, .38, c =>
        {
            c.Shape($"M.1,-1.02h.62l.05,.58l.04,.3h-.78l.06,-.3z", blanket);
            for (var y = -.9; y < -.2; y += .2) c.Rectangle(.1, y, .66, .05, Mix(blanket, stage.Inks.Ink, .35));
            c.RoundRectangle(-.86, -.68, .52, .28, .12, stage.Inks.Indoors(Inks.Paper));
        });
    }

    /// <summary>What no longer fits on the shelves.</summary>
    static void Folders(Stage stage, double at, int count) => stage.Stand(at, .06, c =>
    {
        SKColor[] covers = [Color("#C9A86A"), Color("#7F9498"), Color("#A8805A")];
        for (var i = 0; i < count; i++)
        {
            // Evaluated left to right, i * 5 % 3 gives 0, 2, 1, 0, 2, so left edges fall at -.95,
            // -.71, -.83 and then repeat. The pile looks careless yet is the same on every
            // repaint.
            var x = -.95 + i * 5 % 3 * .12;
            c.Rectangle(x, -.8 * (i + 1), 1.8, .74, stage.Inks.Indoors(covers[i % 3]));
            c.Rectangle(x + .7, -.8 * (i + 1), .1, .74, stage.Inks.Ink.Alpha(.5));
        }
    });
}
