/*
 * Ties the entry numbers that the scene's handlers show to numbered source texts and headings.
 * Compose registers the street's entries itself and hands the rest, with their headings, to one
 * method per place. Handlers name or compute these numbers, so renumbering here means changing
 * them too.
 */
namespace Brackenloft.Scenes;

public sealed partial class Baltiyskaya
{
    protected override void Compose()
    {
        var street = texts.Heading(273);
        texts.AddEach(1, 3, street, 1);
        texts.AddEach(5, 6, street, 5);
        texts.AddEach(8, 9, street, 8);
        texts.Add(77, street, 99);
        texts.Add(93, street, 156);
        texts.AddEach(140, 142, street, 270);

        ComposeClub(texts.Heading(274), texts.Heading(277), texts.Heading(278));
        ComposeBurgerholm(texts.Heading(275), texts.Heading(279));
        ComposeExam(texts.Heading(275), texts.Heading(280));
    }

    void ComposeClub(string club, string gym, string pool)
    {
        texts.Add(4, club, 4);
        // Nine lengths make entries 11 to 19; their sum of 23 uses up sources 11 to 33.
        texts.AddRun(11, club, 11, 5, 2, 1, 3, 1, 4, 1, 1, 5);
        texts.AddSpan(20, gym, 34, 36);
        foreach (var first in (ReadOnlySpan<int>)[21, 36, 51])
        {
            // Source stays 16 ahead of entry throughout a round: 21 to 35 take 37 to 51.
            texts.AddEach(first, first + 2, gym, first + 16);
            texts.AddBare(first + 3, first + 12, first + 19);
            texts.AddEach(first + 13, first + 14, gym, first + 29);
        }
        texts.AddEach(66, 67, gym, 82);
        texts.Add(68, club, 84);
        texts.AddEach(69, 71, pool, 85);
        texts.AddRun(74, club, 95, 1, 1, 2);
        texts.Add(145, club, 90);
    }

    void ComposeBurgerholm(string hall, string office)
    {
        texts.Add(7, hall, 7);
        texts.AddRun(78, hall, 100, 2, 1);
        texts.AddSpan(80, office, 103, 106);
        texts.AddSpan(81, hall, 107, 109);
        texts.AddRun(82, office, 110, 2, 4, 4);
        texts.AddRun(85, office, 121, 4, 1);
        texts.AddRun(87, hall, 126, 2, 1, 5, 5, 16, 1);
        texts.Add(143, hall, 88);
    }

    void ComposeExam(string hall, string auditorium)
    {
        texts.Add(139, auditorium, 157);
        texts.AddRun(94, auditorium, 158, 7, 1);
        texts.AddEach(96, 97, hall, 166);
        texts.Add(98, auditorium, 168);

        // Without a heading, because Pose appends the question to a text already shown.
        texts.AddBare(99, 101, 169, before: "\n");
        // Three replies per variant, in Reply's order: the second variant's third answer is 102 +
        // 3 + 2 = 107.
        texts.AddRun(102, auditorium, 172, 4, 3, 3, 3, 3, 3, 3, 3, 3);
        texts.AddBare(111, 113, 200, before: "\n");
        texts.AddRun(114, auditorium, 203, 3, 3, 3, 3, 3, 3, 3, 3, 3);
        texts.AddBare(123, 125, 230, before: "\n");
        texts.AddRun(126, hall, 233, 3, 3, 3, 3, 3, 3, 3, 3, 3);
        // EndExam appends 138 minus the right answers: 135 for three, 138 for none.
        texts.AddRun(135, "", 260, 2, 4, 2, 2);
    }
}
