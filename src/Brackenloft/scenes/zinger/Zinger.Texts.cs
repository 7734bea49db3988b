/*
 * Builds the scene's numbered entries out of its text lines, each under the heading of the street,
 * clinic, cathedral or club, apart from the bare ones.
 */
namespace Brackenloft.Scenes;

public sealed partial class Zinger
{
    protected override void Compose()
    {
        var street = texts.Heading(75);
        var clinic = texts.Heading(76);
        var cathedral = texts.Heading(77);
        var club = texts.Heading(78);

        texts.Add(1, street, 1);
        texts.Add(2, clinic, 2);
        texts.Add(3, cathedral, 3);
        texts.Add(4, street, 4);
        texts.Add(5, club, 5);
        texts.Add(6, street, 6);

        texts.AddSpan(7, clinic, 7, 10);
        texts.AddSpan(8, clinic, 11, 12);
        texts.AddBare(9, 11, 13, before: "\n");
        texts.AddEach(12, 21, clinic, 16);

        texts.AddEach(22, 27, cathedral, 26);
        for (var moment = 0; moment < 5; moment++) texts.Add(28 + moment, cathedral, 32, 33 + moment);

        texts.AddEach(33, 38, club, 38);
        texts.AddSpan(39, club, 44, 48);
        texts.AddEach(40, 45, club, 49);
        texts.AddSpan(46, club, 55, 60);
        texts.AddSpan(48, club, 64, 69);
        texts.AddEach(49, 53, street, 70);
    }
}
