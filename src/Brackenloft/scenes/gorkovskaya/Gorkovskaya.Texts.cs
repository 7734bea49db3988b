/*
 * Binds the entry numbers used by the square, zoo, park and Anya's talks to text numbers, each
 * under the heading of a place. The buttons pick entries by bare number, some by trust or by a
 * roll, so a number moved here must move there too.
 */
namespace Brackenloft.Scenes;

public sealed partial class Gorkovskaya
{
    protected override void Compose()
    {
        var square = texts.Heading(252);
        var zoo = texts.Heading(253);
        var park = texts.Heading(254);
        var anya = texts.Heading(255);
        var roof = texts.Heading(256);

        texts.AddEach(1, 7, square, 1);
        texts.AddEach(8, 10, zoo, 8);
        // Reuses text 10 under a second entry number, so that See can append it below the animals
        // just seen, while entry 10 shows it alone.
        texts.AddBare(KeeperClosing, KeeperClosing, 10, before: "\n");
        texts.Add(11, park, 11);
        texts.Add(12, square, 12);

        texts.AddSpan(13, anya, 14, 20);
        texts.AddSpan(14, anya, 22, 26);
        texts.AddSpan(15, anya, 28, 33);
        texts.AddSpan(16, anya, 35, 40);
        texts.AddSpan(17, anya, 42, 49);
        texts.AddSpan(18, anya, 51, 61);
        texts.Add(19, square, 63);
        texts.AddSpan(20, square, 65, 67);

        texts.AddEach(21, 22, zoo, 68);
        texts.Add(23, square, 70);
        texts.AddEach(24, 27, zoo, 71);
        // Roll(28, 32) in the park walk draws from exactly these five.
        texts.AddEach(28, 32, park, 75);
        texts.Add(33, square, 80);

        texts.AddSpan(34, anya, 82, 85);
        texts.AddSpan(35, anya, 87, 92);
        texts.AddSpan(36, anya, 94, 100);
        // No heading, because Ask appends this below the answer to the last open question.
        texts.AddSpan(59, "", 102, 106);
        texts.AddSpan(37, square, 108, 114);
        texts.AddSpan(38, square, 116, 119);
        texts.AddSpan(39, square, 121, 124);

        texts.AddSpan(40, park, 126, 134);
        texts.AddSpan(41, roof, 136, 144);
        texts.AddSpan(42, anya, 146, 150);
        texts.AddSpan(43, square, 152, 156);
        texts.AddSpan(44, square, 158, 160);
        texts.AddSpan(45, square, 162, 163);

        texts.AddSpan(46, anya, 165, 169);
        texts.AddSpan(47, anya, 171, 173);
        texts.AddSpan(48, anya, 175, 177);
        texts.Add(49, anya, 179);
        // From here on the talk is over: SayGoodbye returns to the square, hence its heading.
        texts.AddSpan(50, square, 181, 185);
        texts.AddSpan(51, square, 187, 194);
        texts.AddSpan(52, square, 196, 203);
        texts.AddSpan(53, square, 205, 210);
        texts.AddSpan(54, square, 212, 216);
        texts.AddSpan(55, square, 218, 222);
        texts.AddSpan(56, square, 224, 228);
        texts.AddSpan(57, square, 230, 236);
        texts.AddSpan(58, square, 238, 251);
    }
}
