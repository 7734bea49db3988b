/*
 * Ties the entry numbers used throughout the scene to lines of the text file and to the heading of
 * the place where each is read. Compose fills the table; the small helpers below it print entries
 * that end in a value, or put a free line under the room's heading. Other methods compute entry
 * numbers by adding to a first one, so the order within such runs matters as much as the numbers.
 */
namespace Brackenloft.Scenes;

public sealed partial class Parnas
{
    /// <summary>
    /// Heading lines needed outside Compose too: StayOrLeave changes to the yard's heading,
    /// ShowInRoom writes the room's.
    /// </summary>
    const int YardHeading = 2, RoomHeading = 5;

    protected override void Compose()
    {
        var (street, yard, stairwell, hall, room, bathroom, kitchen, loggia) =
            (texts.Heading(1), texts.Heading(YardHeading), texts.Heading(3), texts.Heading(4), texts.Heading(RoomHeading), texts.Heading(6), texts.Heading(7), texts.Heading(8));
        var (pizzeria, shop, bar, zone, gym) = (texts.Heading(9), texts.Heading(11), texts.Heading(12), texts.Heading(13), texts.Heading(14));

        texts.AddEach(1, 6, street, 21);
        texts.Add(7, yard, 27);
        texts.AddEach(8, 9, stairwell, 28);
        texts.Add(10, hall, 30);
        texts.AddBare(11, 14, 31, before: "\n");
        texts.AddEach(15, 18, room, 35);
        texts.AddEach(19, 22, kitchen, 39);
        texts.AddEach(23, 26, bathroom, 43);
        texts.AddBare(27, 27, 47, before: "\n");
        texts.AddEach(28, 31, loggia, 48);
        texts.Add(44, yard, 64);
        texts.AddEach(45, 46, stairwell, 65);
        texts.AddBare(47, 47, 67, before: "\n");
        // The rows of the bill. AppendStatement prints its ten debts as 49 + i, so entries 49 to
        // 58 must keep the order of its array.
        texts.AddBare(48, 58, 68, before: TextTable.NextRow);

        texts.AddEach(59, 71, hall, 79);
        texts.AddBare(72, 75, 92, before: "\n");
        texts.AddEach(76, 116, room, 96);
        texts.AddBare(117, 117, 137, before: "\n");

        texts.AddEach(118, 138, room, 138);
        texts.Add(139, loggia, 159);
        texts.AddEach(144, 156, room, 164);
        texts.AddBare(157, 181, 177);
        texts.AddBare(182, 182, 202, before: "\n");
        texts.Add(183, room, 203);
        texts.AddBare(184, 186, 204, before: "\n");
        texts.AddBare(187, 188, 207);
        texts.Add(189, room, 209);
        texts.AddBare(190, 193, 210, before: TextTable.NextRow);
        texts.Add(194, room, 214);
        texts.AddBare(195, 198, 215, before: "\n");
        texts.AddEach(199, 201, room, 219);
        texts.AddBare(202, 202, 222, before: "\n");
        texts.Add(203, room, 223);

        texts.AddEach(204, 206, kitchen, 224);
        texts.AddBare(207, 208, 227, before: "\n");
        texts.AddEach(209, 223, kitchen, 229);
        texts.AddEach(224, 228, bathroom, 244);
        texts.AddEach(229, 234, loggia, 249);
        texts.AddEach(235, 245, kitchen, 255);
        texts.AddBare(246, 248, 266, before: "\n");

        texts.Add(249, hall, 269);
        texts.AddBare(250, 250, 270, before: "\n");
        texts.AddEach(251, 298, hall, 271);
        texts.AddBare(299, 300, 319, before: "\n");
        texts.AddEach(301, 305, hall, 321);
        texts.AddEach(306, 307, room, 326);
        texts.AddSpan(308, stairwell, 329, 337);

        texts.AddEach(309, 323, shop, 339);
        // Leaving the shop ends in the courtyard, so this entry has the yard's heading amid the
        // shop's.
        texts.Add(324, yard, 354);
        texts.Add(325, shop, 355);
        texts.AddBare(326, 326, 356, before: TextTable.NextRow);
        texts.AddEach(327, 334, shop, 357);

        texts.AddEach(335, 337, bar, 365);
        texts.Add(338, yard, 368);
        texts.AddEach(339, 342, bar, 369);
        texts.AddSpan(343, bar, 374, 378);
        // StayOrLeave aside, beer_jellow_talk rolls between this entry and 346 for someone Jellow
        // already knows, so the three stay together.
        texts.AddSpan(344, bar, 380, 381);
        texts.AddSpan(345, bar, 383, 387);
        texts.AddSpan(346, bar, 389, 391);
        texts.Add(353, yard, 399);
        texts.Add(354, bar, 400);
        texts.AddEach(355, 356, pizzeria, 401);
        texts.Add(357, yard, 403);
        // Has no heading because it continues the text of the last drink or talk at closing time;
        // StayOrLeave then changes the heading to the yard's.
        texts.AddBare(358, 358, 404);
        texts.AddEach(359, 364, pizzeria, 405);
        texts.Add(365, hall, 411);
        texts.Add(366, room, 412);
        texts.AddBare(367, 367, 413, before: "\n");

        // prom_walk shows 369 plus the hours already walked, so 369 to 372 are its four walks in
        // order.
        texts.AddEach(368, 373, zone, 414);
        texts.Add(374, gym, 420);
        texts.Add(376, zone, 422);
        texts.Add(378, street, 424);
        texts.Add(379, zone, 425);
        texts.AddSpan(380, gym, 427, 435);
        texts.AddEach(381, 382, gym, 437);
        texts.AddSpan(383, gym, 439, 443);
        texts.Add(384, zone, 444);
        texts.Add(385, yard, 445);
    }

    /// <summary>A line of its own that ends in a figure or a name.</summary>
    void AppendRow(int entry, string value) => Append(Words.Join(texts[entry], value));

    /// <summary>
    /// Takes a long, so both the int debts of the bill and larger sums fit.
    /// </summary>
    void AppendMoney(int entry, long roubles) => AppendRow(entry, Money(roubles));

    /// <summary>A text whose only line ends in a name or a sum.</summary>
    void ShowRow(int entry, string value)
    {
        // Show comes first because Continue adds the value to the text it has put on screen.
        Show(entry);
        Continue(value);
    }

    /// <summary>A line from one of the room's own texts: the news, a book, the blog.</summary>
    void ShowInRoom(string line) => game.Screen.Text = $"{texts.Heading(RoomHeading)}\n{line}";
}
