/*
 * Ties the entry numbers that the scene's handlers pass to Show, Append, Proceed and Return to
 * numbered lines of text, with a heading for the place. The handlers use these numbers as
 * literals, so renumbering an entry means changing both sides.
 */
namespace Brackenloft.Scenes;

public sealed partial class HotelFront
{
    protected override void Compose()
    {
        var street = texts.Heading(138);
        var silver = texts.Heading(139);
        var bosun = texts.Heading(140);
        var subway = texts.Heading(141);

        texts.Add(1, street, 1);
        texts.Add(2, silver, 2);
        texts.Add(3, bosun, 3);
        texts.AddSpan(4, street, 4, 10);
        texts.Add(5, street, 11);
        texts.Add(6, subway, 12);
        texts.Add(7, street, 13);
        texts.Add(8, silver, 14);
        texts.AddSpan(9, silver, 15, 16);
        texts.AddSpan(10, silver, 17, 18);
        texts.AddSpan(11, street, 19, 20);
        texts.AddSpan(12, silver, 21, 22);
        for (var entry = 13; entry <= 22; entry++) texts.AddSpan(entry, silver, 3 * entry - 16, 3 * entry - 14);
        texts.Add(23, street, 53);

        texts.AddEach(24, 30, bosun, 54);
        texts.AddSpan(31, bosun, 61, 62);
        texts.AddEach(32, 39, bosun, 63);
        texts.AddSpan(40, bosun, 71, 72);
        texts.Add(41, bosun, 73);
        texts.AddSpan(42, bosun, 74, 77);
        texts.AddEach(43, 44, silver, 78);
        texts.AddSpan(45, silver, 80, 84);
        texts.Add(46, silver, 80, 81, 82, 85, 86, 87);
        texts.AddEach(47, 49, bosun, 88);
        texts.AddEach(50, 52, street, 91);

        texts.AddSpan(53, bosun, 94, 97);
        texts.AddSpan(54, street, 98, 102);
        texts.AddSpan(55, street, 103, 115);
        texts.Add(56, bosun, 116);
        texts.AddSpan(57, street, 117, 128);
        texts.AddSpan(58, street, 129, 135);
        texts.AddEach(59, 60, bosun, 136);
        texts.Add(61, street, 142);
        // Appended to entry 2, which already has the heading.
        texts.AddBare(62, 62, 143, before: "\n");
    }
}
