/*
 * Maps the entries shown by the Krestovsky handlers to numbered text lines under three headings.
 * Several handlers compute their entry from a guard, an answer or a digit, so those blocks must
 * keep their order.
 */
namespace Brackenloft.Scenes;

public sealed partial class Krestovsky
{
    protected override void Compose()
    {
        var street = texts.Heading(246);
        var mansion = texts.Heading(247);
        var study = texts.Heading(248);

        texts.AddEach(1, 7, street, 1);
        texts.AddRun(8, mansion, 8, 5, 4, 4, 5);
        texts.AddRun(12, street, 26, 2, 3, 4);
        texts.AddSpan(15, mansion, 35, 39);
        // Answer 2 to guard 3 gives 11 + 3 + 2 = 16, a mismatch that ends in the street.
        texts.AddRun(16, street, 40, 4, 3, 3);
        texts.AddRun(19, mansion, 50, 6, 5);
        texts.AddSpan(21, street, 61, 62);
        texts.AddRun(22, mansion, 63, 4, 3);
        texts.AddSpan(24, street, 70, 72);
        texts.Add(25, mansion, [70, .. Enumerable.Range(73, 12)]);
        texts.AddSpan(26, study, 85, 88);
        texts.Add(27, street, 89);

        texts.AddEach(28, 30, study, 90);
        texts.AddSpan(31, study, 93, 94);
        texts.AddEach(32, 41, study, 95);
        texts.Add(42, study, 105, 107, 108);
        texts.AddSpan(43, study, 106, 108);
        texts.AddEach(44, 58, study, 109);
        // Shown before press015a033 leaves the study, hence this heading.
        texts.Add(62, study, 137);

        texts.Add(59, mansion, 124);
        texts.AddRun(60, "", 125, 4, 8);
        // Entries 69 to 71 are picked as 68 + guard.
        texts.AddRun(63, mansion, 138, 6, 7, 2, 4, 6, 2, 5, 5, 5, 2, 2, 2, 4, 4);
        texts.AddRun(77, street, 194, 5, 4);
        texts.AddRun(79, mansion, 203, 2, 3, 3, 3, 3, 4, 2, 2);
        // Her thanks, with the line about the money and, for whoever has had it, without.
        texts.AddSpan(87, street, 226, 234);
        texts.AddSpan(88, street, 236, 244);
        texts.Add(89, street, 226, 227, 228, 229, 230, 231, 233, 234);
        texts.Add(90, street, 236, 237, 238, 239, 240, 241, 243, 244);
    }
}
