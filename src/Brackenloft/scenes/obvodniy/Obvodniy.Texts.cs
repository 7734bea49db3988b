/*
 * Ties the entry numbers used by the pier, the police department, the office and the briefings to
 * numbered lines of text. Compose fetches the headings, registers the general entries, then passes
 * two headings on to ComposeCase for the talks about the case and to ComposeRaids for the plans,
 * letters and owl cards. Some lines serve several entries, so changing one can alter more than one
 * page.
 */
namespace Brackenloft.Scenes;

public sealed partial class Obvodniy
{
    protected override void Compose()
    {
        var street = texts.Heading(420);
        var pier = texts.Heading(421);
        var police = texts.Heading(422);
        var office = texts.Heading(423);
        var armoury = texts.Heading(424);

        texts.Add(1, street, 1);
        texts.Add(2, police, 2);
        texts.AddEach(3, 4, pier, 3);
        texts.Add(5, street, 5);
        texts.AddEach(6, 15, pier, 6);
        texts.AddSpan(16, pier, 16, 17);
        texts.AddEach(17, 18, pier, 18);

        texts.AddSpan(19, police, 20, 27);
        texts.AddRun(20, office, 28, 1, 1, 1, 2);
        texts.Add(24, police, 33);
        texts.Add(25, armoury, 34);
        texts.Add(26, police, 35);
        texts.Add(27, street, 36);
        texts.AddRun(28, armoury, 37, 2, 3, 2);
        texts.Add(31, police, 44);
        texts.AddEach(32, 34, street, 45);
        texts.AddEach(35, 39, police, 48);
        texts.AddEach(45, 47, street, 58);

        ComposeCase(police, office);
        ComposeRaids(police, office);
    }

    void ComposeCase(string police, string office)
    {
        texts.AddRun(48, office, 61, 3, 4, 2, 8, 5, 2);
        texts.AddRun(54, "", 85, 3, 1, 3, 2, 7);
        texts.Add(59, office, 102, 103, 104, 105, 106, 116, 117);
        texts.Add(60, office, 107, 108, 109, 110, 111, 116, 117);
        texts.AddSpan(61, office, 112, 117);
        texts.AddRun(62, office, 118, 3, 4, 9, 7);
        texts.AddRun(66, police, 141, 4, 7);

        texts.AddRun(68, office, 152, 4, 8, 5, 4);
        texts.AddRun(72, police, 173, 2, 2);
        // AppendClue adds 0, 1 or 2 to the first entry for number, note or photo, so 74 to 76
        // here, and 79 to 81 below, must stay consecutive and in that order.
        texts.AddRun(74, "", 177, 7, 8, 7);
        texts.AddRun(77, police, 199, 7, 11);
        texts.AddRun(79, "", 217, 7, 8, 7);
    }

    void ComposeRaids(string police, string office)
    {
        texts.AddRun(82, office, 239, 4, 4, 4, 8);
        texts.AddSpan(86, "", 259, 261);
        texts.AddBare(87, 87, 262);
        texts.AddSpan(88, texts.Line(263), 264, 266);
        texts.Add(89, police, 267);
        texts.AddRun(90, office, 268, 1, 1, 1, 2, 3, 1, 1, 1);

        texts.AddRun(98, office, 279, 15, 3, 6, 4);
        texts.Add(102, police, 307);
        texts.AddRun(103, office, 308, 8, 7);
        texts.AddSpan(105, police, 323, 332);
        texts.Add(106, office, 333, 317, 318, 319, 320, 321, 322);

        texts.AddSpan(107, office, 334, 336);
        texts.AddSpan(108, "", 338, 340);
        texts.AddSpan(109, "", 343, 345);
        texts.Add(110, office, 341, 348, 349, 350, 351, 352, 353);
        texts.Add(111, office, 346, 348, 349, 350, 351, 352, 353);
        texts.AddSpan(112, office, 355, 358);
        texts.AddSpan(113, office, 360, 363);
        texts.AddSpan(114, office, 365, 369);
        texts.AddSpan(115, office, 371, 378);
        texts.AddSpan(116, office, 380, 384);
        texts.AddSpan(117, "", 386, 387);

        texts.AddSpan(118, office, 389, 392);
        texts.AddSpan(119, office, 394, 402);
        texts.AddSpan(120, office, 404, 407);
        texts.AddSpan(121, office, 409, 416);
        texts.Add(122, office, 418);
        texts.AddBare(123, 124, 425, before: "\n");
        texts.AddBare(125, 125, 427);
        texts.AddBare(126, 126, 428, before: "\n");

        // These take lines left out between the card entries above: 393 lies between 118 and 119,
        // 403 between 119 and 120.
        texts.Add(127, office, 393);
        texts.Add(128, office, 403);
        texts.Add(129, office, 417);
        texts.AddBare(130, 130, 408, before: "\n");
    }
}
