/*
 * Ties the entry numbers that the scene's methods show or append to lines of text, headed by the
 * place where the player then stands.
 */
namespace Brackenloft.Scenes;

public sealed partial class Ligovsky
{
    protected override void Compose()
    {
        var street = texts.Heading(77);
        var shelter = texts.Heading(78);
        var clinic = texts.Heading(79);
        var club = texts.Heading(80);

        texts.Add(1, street, IsRedCornerOpen ? [1, 76] : [1]);
        texts.Add(2, shelter, 2);
        texts.AddSpan(3, clinic, 3, 4);
        texts.AddEach(4, 5, street, 5);
        texts.Add(6, club, 7);
        texts.Add(7, street, 8);

        texts.AddEach(8, 17, shelter, 9);
        // Appended below a text that has its heading already, so it brings only a line break.
        texts.AddBare(18, 18, 19, before: "\n");
        texts.AddEach(19, 23, shelter, 20);
        texts.AddBare(24, 25, 25, before: "\n");
        texts.AddBare(27, 28, 28, before: "\n");
        texts.Add(29, shelter, 30);
        texts.Add(30, street, 31);

        texts.Add(31, street, 32, 33, 34);
        texts.Add(32, street, 32, 33, 35);
        texts.Add(33, street, 36);
        // Too little money leaves the player inside, unlike 31 to 33, which follow Return.
        texts.Add(34, clinic, 37);
        texts.Add(35, street, 38);
        texts.Add(36, clinic, 39);
        texts.Add(37, street, 40);
        texts.Add(72, street, 47);

        texts.AddEach(38, 43, club, 41);
        texts.Add(44, street, 48);
        texts.AddEach(45, 58, club, 49);
        texts.AddEach(59, 60, street, 63);
        texts.AddEach(61, 63, club, 65);
        texts.AddEach(64, 71, street, 68);
    }
}
