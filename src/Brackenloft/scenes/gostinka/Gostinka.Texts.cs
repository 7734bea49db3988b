/*
 * Fills the table that Show reads by entry number: an entry gets the heading of a place and one
 * numbered line or a span of them. The heading follows where the player ends up, so entry 3, for a
 * closed restaurant, has the street's.
 */
namespace Brackenloft.Scenes;

public sealed partial class Gostinka
{
    protected override void Compose()
    {
        var street = texts.Heading(152);
        var restaurant = texts.Heading(153);
        var market = texts.Heading(154);
        var bank = texts.Heading(155);

        texts.Add(1, street, 1);
        texts.AddSpan(2, restaurant, 2, 3);
        texts.AddEach(3, 4, street, 4);
        texts.AddSpan(5, market, 6, 13);
        texts.AddEach(6, 7, street, 14);
        texts.Add(8, bank, 16);
        texts.AddEach(9, 11, street, 17);

        texts.AddSpan(12, restaurant, 20, 26);
        for (var drink = 0; drink < 5; drink++) texts.Add(13 + drink, restaurant, 27, 28 + drink);
        texts.AddEach(18, 24, restaurant, 33);
        texts.Add(25, street, 40);
        texts.AddSpan(26, restaurant, 41, 44);
        texts.AddSpan(27, restaurant, 45, 48);
        texts.AddSpan(28, street, 49, 50);
        texts.Add(29, street, 51);
        texts.AddEach(30, 31, restaurant, 52);
        texts.Add(32, street, 54);

        texts.AddSpan(33, market, 55, 58);
        texts.AddSpan(34, market, 59, 61);
        texts.AddEach(35, 39, market, 62);
        texts.Add(40, street, 67);

        texts.AddEach(41, 45, bank, 68);
        texts.Add(46, street, 73);
        texts.AddEach(47, 67, bank, 74);
        texts.AddSpan(68, bank, 95, 96);
        texts.AddSpan(69, bank, 97, 104);
        texts.AddSpan(70, bank, 105, 108);
        texts.AddSpan(71, bank, 109, 112);
        texts.AddSpan(72, bank, 113, 117);
        texts.Add(73, bank, 118);
        texts.AddSpan(74, bank, 119, 120);
        texts.AddEach(75, 84, bank, 121);
        texts.AddEach(85, 89, street, 131);
        texts.AddEach(90, 105, bank, 136);
    }
}
