/*
 * Paints a staff office from back to front, in one pass without helpers: wall and folder shelves
 * first, then pay window, clock and notices, and last the people and chairs before them.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The staff office: one lit pay window, folders, people who wait.</summary>
public static class JobOffice
{
    public static void Scenery(Stage stage)
    {
        stage.BackWall(Color("#B7BFA2"));
        stage.Dado(.42, Color("#5E8478"), Inks.Paper);
        stage.Shelf(.03, .17, .06, .88, 4, Color("#8A7A62"), 5, Wares.Folder, light: .15);
        stage.Shelf(.19, .33, .06, .88, 4, Color("#8A7A62"), 6, Wares.Folder, light: .15);
        stage.PayWindow(.47);
        stage.Clock(.60, .76, .12, rod: false, minutesSlow: 5);
        stage.Notices(.70, .66);
        stage.Window(.83, .965, .32, .90, Inks.Paper, Windows.Rooftops);
        stage.Plant(.79, .52);
        stage.HangingLamps(.84, Inks.Copper, .26, .47, .70);
        stage.Traveller(.403, .56);
        stage.Person(.373, .53);
        foreach (var x in (double[])[.62, .665, .71, .755]) stage.Chair(x);
        // The two sitters use the places of the first and third chair and follow them in order,
        // which leaves the other two chairs empty.
        stage.Sitting(.62, .36, .17);
        stage.Sitting(.71, .34, .17);
    }
}
