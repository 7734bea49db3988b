/*
 * Maps the entry numbers of the square and the mall to source texts; the two numberings agree up
 * to 50 and part after that, so a later source number can't be read off its entry.
 */
namespace Brackenloft.Scenes;

public sealed partial class Vosstaniya
{
    protected override void Compose()
    {
        var square = texts.Heading(88);
        var mall = texts.Heading(89);

        texts.AddEach(1, 2, square, 1);
        texts.Add(3, mall, 3);
        texts.AddEach(4, 5, square, 4);
        texts.AddEach(6, 10, square, 6);
        texts.AddEach(11, 12, mall, 11);
        texts.Add(13, square, 13);
        texts.AddEach(14, 28, mall, 14);
        texts.AddBare(29, 37, 29);
        texts.Add(38, mall, 38);
        texts.AddEach(39, 50, square, 39);
        texts.AddEach(54, 55, square, 61);
        texts.AddEach(58, 59, square, 71);
        texts.Add(60, mall, 73);
        texts.AddSpan(61, mall, 74, 76);
        texts.AddSpan(62, "", 77, 79); // the fine, behind the policeman's greeting
        texts.AddSpan(63, "", 80, 82);
        texts.AddEach(64, 67, square, 83);
        // Goes back to source 51, which follows entry 50's; 70 to 78 then take 52 to 60.
        texts.Add(68, square, 51);
        texts.Add(69, square, 87);
        texts.AddEach(70, 78, square, 52);
        texts.AddEach(79, 86, square, 63);
    }
}
