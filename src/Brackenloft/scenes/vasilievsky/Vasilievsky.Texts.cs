/*
 * Maps the scene's entry numbers to source texts that run on from call to call, each range under
 * the heading of its place: street, canteen, flat or shop.
 */
namespace Brackenloft.Scenes;

public sealed partial class Vasilievsky
{
    protected override void Compose()
    {
        var street = texts.Heading(142);
        var canteen = texts.Heading(143);
        var flat = texts.Heading(144);
        var shop = texts.Heading(145);

        texts.AddEach(1, 4, street, 1);
        // Three entries, 5 to 7, of five source texts each (5 to 9, 10 to 14, 15 to 19), so the
        // next call starts at 20.
        texts.AddRun(5, canteen, 5, 5, 5, 5);
        texts.AddEach(8, 9, street, 20);
        texts.AddEach(10, 14, flat, 22);
        texts.Add(15, street, 27);
        texts.Add(16, shop, 28);
        texts.AddEach(17, 34, canteen, 29);
        texts.Add(35, street, 47);

        texts.AddEach(36, 38, flat, 48);
        texts.Add(39, street, 51);
        texts.AddEach(40, 66, flat, 52);
        // One entry takes all of 79 to 85, so 68 goes on from 86.
        texts.AddSpan(67, flat, 79, 85);
        texts.AddEach(68, 74, flat, 86);
        texts.AddBare(75, 78, 93, before: "\n");
        texts.AddEach(79, 91, flat, 97);

        texts.Add(92, shop, 110);
        texts.Add(93, street, 111);
        texts.AddEach(94, 116, shop, 112);
        texts.AddEach(117, 118, flat, 135);
        texts.Add(119, shop, 137);
        texts.Add(120, flat, 138);
        texts.AddEach(121, 123, street, 139);
        texts.AddEach(124, 125, shop, 146);
    }
}
