/*
 * Builds the numbered entries that the scene's handlers show, each from a place heading and one or
 * more lines of the text table. The entry numbers are the only link to those handlers, so both
 * must change together.
 */
namespace Brackenloft.Scenes;

public sealed partial class Sennaya
{
    protected override void Compose()
    {
        var square = texts.Heading(367);
        var pawnshop = texts.Heading(368);
        var agency = texts.Heading(369);
        var jobCentre = texts.Heading(370);

        texts.Add(1, square, 1);
        texts.Add(2, pawnshop, 2);
        // Entry 3 is for a closed pawnshop: the player is still outside, hence the square's
        // heading.
        texts.AddEach(3, 4, square, 3);
        texts.AddSpan(5, agency, 5, 7);
        texts.AddEach(6, 7, square, 8);
        texts.Add(8, jobCentre, 10);
        texts.AddEach(9, 10, square, 11);

        texts.AddSpan(11, pawnshop, 13, 14);
        texts.AddSpan(12, pawnshop, 15, 16);
        texts.AddSpan(13, pawnshop, 17, 18);
        texts.AddSpan(14, pawnshop, 19, 20);
        texts.Add(15, pawnshop, 21);
        texts.Add(16, square, 22);
        texts.AddSpan(17, pawnshop, 23, 27);
        texts.Add(18, pawnshop, 23, 24, 25, 26, 28, 29);
        // Lines run on with the entries: the pendant's 47 gets 255 + 3 = 258.
        texts.AddEach(44, 54, pawnshop, 255);

        texts.AddSpan(19, agency, 30, 33);
        texts.AddSpan(20, agency, 34, 36);
        texts.Add(21, agency, 34, 35, 37);
        texts.AddSpan(22, agency, 39, 40);
        texts.AddSpan(23, agency, 41, 43);
        texts.AddSpan(24, agency, 44, 46);
        texts.AddSpan(25, agency, 47, 48);
        texts.AddSpan(26, agency, 49, 50);
        texts.AddSpan(27, agency, 51, 53);
        texts.AddSpan(28, agency, 54, 56);
        texts.AddSpan(29, square, 57, 60);
        texts.AddEach(30, 34, agency, 61);
        texts.Add(35, square, 66);
        texts.AddSpan(55, agency, 266, 269);

        texts.AddSpan(36, jobCentre, 67, 72);
        texts.AddEach(37, 40, jobCentre, 73);
        texts.AddEach(41, 43, square, 77);
        texts.AddEach(56, 58, square, 270);
        texts.AddEach(101, 102, jobCentre, 347);
        BanquetText.Compose(texts);
    }
}
