/*
 * Fills the table of entries that the lobby, reception and bunk show by number; neighbouring
 * entries matter where callers roll or add to reach one.
 */
namespace Brackenloft.Scenes;

public sealed partial class Hostel
{
    protected override void Compose()
    {
        var hostel = texts.Heading(112);
        var room = texts.Heading(113);

        texts.AddSpan(1, hostel, 1, 2);
        texts.AddSpan(3, hostel, 3, 5);
        texts.Add(4, hostel, 6);
        texts.AddSpan(6, hostel, 11, 12);
        texts.AddSpan(7, hostel, 13, 18);
        texts.AddSpan(8, hostel, 19, 23);
        texts.AddSpan(9, hostel, 24, 29);
        texts.AddSpan(10, hostel, 30, 34);
        texts.AddSpan(11, hostel, 35, 40);
        texts.AddSpan(12, hostel, 41, 45);
        texts.Add(13, hostel, 46);
        texts.AddSpan(14, hostel, 47, 48);
        texts.AddEach(15, 19, hostel, 49);
        texts.Add(20, room, 54);
        texts.Add(21, hostel, 55);
        texts.AddSpan(22, hostel, 56, 62);
        texts.AddEach(23, 45, hostel, 63);
        texts.Add(48, room, 96);
        texts.Add(49, hostel, 101);
        texts.AddEach(50, 52, hostel, 107);
        texts.AddEach(53, 54, room, 110);
        texts.Add(55, hostel, 2);

        // A reading session is put together line by line behind the room's name.
        texts[46] = texts[47] = room;
        texts.AddBare(56, 61, 87, before: "\n");
        texts.AddBare(62, 63, 94, before: "\n");
        // Looking around shows 62 + pastime for rolls 2 to 5; a roll of 1 goes to entry 48
        // instead.
        texts.AddEach(64, 67, room, 97);
        texts.AddEach(68, 72, hostel, 102);
    }
}
