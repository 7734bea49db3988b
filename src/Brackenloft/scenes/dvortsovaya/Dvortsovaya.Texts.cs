/*
 * Ties the entry numbers that the square, museum and street buttons show to text numbers and a
 * place heading.
 */
namespace Brackenloft.Scenes;

public sealed partial class Dvortsovaya
{
    protected override void Compose()
    {
        var square = texts.Heading(34);
        var museum = texts.Heading(35);
        var street = texts.Heading(36);

        texts.AddEach(1, 3, square, 1);
        texts.AddSpan(4, square, 4, 7);
        // Both numbers rise together: entry 5 takes text 8, entry 12 text 15.
        texts.AddEach(5, 12, square, 8);
        texts.AddSpan(13, museum, 16, 17);
        texts.AddEach(14, 16, street, 18);
        texts.AddEach(17, 22, museum, 21);
        texts.AddEach(23, 25, square, 27);
        texts.Add(26, museum, 30);
        texts.AddEach(27, 29, square, 31);
        texts.Add(30, street, 37);
    }
}
