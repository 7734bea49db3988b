/*
 * Paints a hotel lobby, symmetrical in its windows, columns and desk lamps. Scenery puts the key
 * cabinet and two clerks behind the counter by drawing them first, then brings in columns,
 * chandelier, plants, a traveller and armchairs. Keys is the only helper, and it works in
 * fractions of the stage.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The Silver Palace: marble columns, a chandelier, keys behind the desk.</summary>
public static class Lobby
{
    public static void Scenery(Stage stage)
    {
        stage.BackWall(Color("#7F9AA8"));
        stage.Panelling(.34, Color("#566F80"), 12);
        stage.Window(.08, .20, .16, .90, Inks.Paper, Windows.Rooftops);
        stage.Curtains(.08, .20, .08, .94, Color("#2F5A70"));
        stage.Window(.80, .92, .16, .90, Inks.Paper, Windows.Rooftops);
        stage.Curtains(.80, .92, .08, .94, Color("#2F5A70"));
        Keys(stage, .385, .615);
        stage.Person(.45, .62);
        stage.Person(.56, .60, mirrored: true);
        stage.Counter(.36, .64, .26, Color("#3E5468"), Color("#DCE3E2"));
        stage.DeskLamp(.385, .295, .2, Color("#DCE3E2"));
        stage.DeskLamp(.615, .295, .2, Color("#DCE3E2"));
        foreach (var x in (double[])[.035, .27, .73, .965]) stage.Column(x, .22, Color("#E3E4DC"), foot: Color("#8F9A9C"));
        stage.Chandelier(.50, above: .73);
        stage.Plant(.315, .46);
        stage.Plant(.685, .46);
        stage.Traveller(.335, .52, luggage: Inks.Red);
        stage.Armchair(.14, Color("#2F6F78"));
        stage.Armchair(.85, Color("#2F6F78"));
        stage.Sitting(.845, .36, .15);
    }

    static void Keys(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        stage.Block(from - .008, to + .008, .30, .86, inks.Indoors(Color("#5E4636")));
        for (var i = 0; i < 48; i++)
        {
            // Four rows of twelve, with i % 12 as column and i / 12 as row. A box takes 1/15 of
            // the cabinet, .8 of its cell, and the .1 centres it.
            var (x, y) = (from + (to - from) * (i % 12 + .1) / 12, .33 + i / 12 * .13);
            stage.Block(x, x + (to - from) / 15, y, y + .105, Mix(inks.Ink, inks.Lamp, .18));
            // True for multiples of 5, so ten of the 48 boxes are without a key, at a different
            // place in each row.
            if (i * 7 % 5 == 0) continue;
            // These offsets don't scale with the cabinet: a box is about .0153 wide here, and a
            // much narrower one would no longer hold its key.
            stage.Block(x + .005, x + .0075, y + .03, y + .085, Inks.Ochre);
            stage.Block(x + .0035, x + .009, y + .02, y + .045, Inks.Ochre);
        }
    }
}
