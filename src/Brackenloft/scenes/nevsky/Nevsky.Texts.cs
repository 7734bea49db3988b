/*
 * Ties the entry numbers that the scene's methods show to numbered lines of text, mostly under one
 * of four headings. Compose registers the street and shop entries and hands two headings to
 * ComposeShifts, which computes most of its numbers by formula. An entry number moved here must
 * also move where it is used, as with 26, 34 and 35 in Fall.
 */
namespace Brackenloft.Scenes;

public sealed partial class Nevsky
{
    /// <summary>
    /// A 28th situation would start at entry 411, which is registered separately after the loop.
    /// </summary>
    const int Situations = 27;

    protected override void Compose()
    {
        var nevsky = texts.Heading(591);
        var burger = texts.Heading(592);
        var alexandria = texts.Heading(593);
        var wonders = texts.Heading(594);

        texts.Add(1, nevsky, 1);
        texts.Add(2, wonders, 2);
        texts.Add(3, burger, 3);
        texts.Add(4, alexandria, 4);
        texts.AddSpan(6, wonders, 9, 10);
        texts.AddEach(7, 12, wonders, 11);
        texts.AddSpan(13, wonders, 17, 19);
        texts.AddSpan(14, burger, 20, 22);
        texts.AddEach(15, 22, burger, 23);
        texts.AddEach(23, 27, alexandria, 31);
        texts.AddSpan(28, alexandria, 36, 38);
        texts.AddSpan(29, nevsky, 39, 42);
        texts.Add(30, nevsky, 43);
        texts.AddSpan(31, alexandria, 44, 45);
        texts.Add(32, wonders, 46);
        texts.AddEach(34, 35, nevsky, 48);
        texts.Add(36, burger, 3, 50);
        texts.Add(37, burger, 3, 51);
        texts.AddSpan(38, burger, 52, 53);
        texts.Add(39, burger, 54);

        ComposeShifts(nevsky, burger);
        texts.Add(427, nevsky, 589);
    }

    void ComposeShifts(string nevsky, string burger)
    {
        texts.AddSpan(44, burger, 56, 66);
        texts.Add(45, burger, 85);
        texts.AddBare(46, 48, 86);
        for (var answer = 0; answer < 8; answer++) texts.AddSpan(49 + answer, burger, 68 + 2 * answer, 69 + 2 * answer);
        texts.Add(58, nevsky, 84);
        texts.Add(59, nevsky, 89);

        for (var situation = 1; situation <= Situations; situation++)
        {
            var (entry, line) = (47 + 13 * situation, 74 + 17 * situation);
            texts.Add(entry, burger, line);
            for (var response = 1; response <= 3; response++)
            {
                var (outcome, outcomeLine) = (entry + 4 * response - 3, line + 5 * response - 3);
                texts.Add(outcome, burger, outcomeLine);
                texts.AddBare(outcome + 1, outcome + 3, outcomeLine + 1);
            }
        }

        texts.AddBare(411, 421, 549);
        texts.AddSpan(422, burger, 560, 561);
        texts.AddSpan(423, burger, 563, 570);
        texts.AddSpan(424, burger, 572, 574);
        texts.AddSpan(425, burger, 576, 580);
        texts.AddSpan(426, burger, 582, 587);
    }
}
