/*
 * Fills the table from which the mission scenes take their texts, binding numbered entries to
 * numbered lines of a text source. Compose runs one method per part of the story; each looks up
 * its headings by line number, then hands them over with entry and line numbers. Scenes name the
 * entries in Show, Proceed, Append and Lose, so an entry renumbered here has to be renumbered
 * there too. Lose and ShowHere keep the first line on the screen and append the entry below it, so
 * an entry they use carries no heading of its own.
 */
namespace Brackenloft.Scenes;

// One table serves all missions. Texts under a heading fill the screen, the others go on below what is already there.
public abstract partial class Mission
{
    /// <summary>
    /// No entry is filled by two of these methods, so their order is free. Within ComposePalermo it
    /// is not: entry 31 is filled twice there.
    /// </summary>
    protected override void Compose()
    {
        ComposePalermo();
        ComposeLao();
        ComposeBattery();
        ComposeHollow();
        ComposeVince();
        ComposeEnding();
        ComposeEvening();
    }

    /// <summary>
    /// One entry of several lines, both ends included: 309 to 324 gives sixteen lines, and 283 to
    /// 283 just one. AddEachBelow instead makes a separate entry of each line.
    /// </summary>
    void AddBelow(int entry, int from, int to) => texts.AddSpan(entry, "", from, to);

    /// <summary>Entries of one line each, to go on below the text.</summary>
    void AddEachBelow(int first, int last, int line) => texts.AddBare(first, last, line, before: "\n");

    void ComposePalermo()
    {
        var door = texts.Heading(501);
        // The order counts. The loop further down gives out entries by position in this array, so
        // two headings swapped here would put texts under the wrong room.
        string[] rooms = [texts.Heading(502), texts.Heading(503), texts.Heading(504), texts.Heading(505), texts.Heading(506)];
        var (hall, kitchen, lockers, office, bar) = (rooms[0], rooms[1], rooms[2], rooms[3], rooms[4]);

        texts.AddRun(1, door, 1, 2, 5, 5);
        texts.Add(6, door, 13);
        texts.AddRun(4, door, 14, 3, 5);
        // From here to the end of the method an entry's line is its number plus 15, as in 7 and 22
        // or 155 and 170. Numbers left out, such as 35, keep their line free too, so the sum still
        // holds after them.
        texts.AddEach(7, 34, door, 22);
        texts.AddEach(36, 39, door, 51);
        texts.AddEach(41, 49, door, 56);
        AddEachBelow(31, 31, 46);
        AddEachBelow(40, 40, 55);

        texts.AddEach(50, 51, hall, 65);
        texts.Add(52, kitchen, 67);
        AddEachBelow(53, 55, 68);
        texts.Add(56, bar, 71);
        AddEachBelow(57, 59, 72);
        texts.Add(60, lockers, 75);
        AddEachBelow(61, 63, 76);
        texts.AddEach(64, 66, office, 79);
        AddEachBelow(67, 67, 82);
        texts.AddEach(68, 70, office, 83);
        texts.AddEach(73, 74, hall, 88);
        texts.AddEach(75, 76, kitchen, 90);
        texts.AddEach(77, 78, lockers, 92);
        texts.AddEach(79, 80, office, 94);
        texts.AddEach(81, 83, bar, 96);
        texts.Add(84, hall, 99);
        AddEachBelow(85, 91, 100);

        for (var room = 0; room < rooms.Length; room++)
        {
            texts.Add(92 + 6 * room, rooms[room], 107 + 6 * room);
            AddEachBelow(93 + 6 * room, 97 + 6 * room, 108 + 6 * room);
            texts.Add(123 + room, rooms[room], 138 + room);
            texts.Add(128 + room, rooms[room], 143 + room);
        }
        texts.Add(133, hall, 148);
        texts.Add(134, kitchen, 149);
        texts.AddEach(135, 136, lockers, 150);
        texts.AddEach(137, 138, office, 152);
        texts.Add(139, bar, 154);
        texts.AddEach(141, 142, hall, 156);
        texts.AddEach(143, 144, kitchen, 158);
        texts.Add(145, lockers, 160);
        texts.Add(146, office, 161);
        texts.Add(147, bar, 162);
        texts.AddEach(148, 149, office, 163);
        AddEachBelow(150, 150, 165);
        AddEachBelow(151, 154, 166);
        AddEachBelow(155, 155, 170);
    }

    void ComposeLao()
    {
        var (street, hall) = (HeadingAtTheLao(1), HeadingAtTheLao(2));
        texts.Add(156, hall, 171);
        texts.Add(157, street, 172);
        texts.Add(158, HeadingAtTheLao(6), 173);
        texts.AddEach(159, 160, hall, 174);
        AddEachBelow(162, 164, 177);
        texts.AddEach(165, 167, hall, 180);
        texts.AddEach(168, 170, street, 183);
        texts.Add(171, HeadingAtTheLao(4), 186);
        texts.Add(172, HeadingAtTheLao(3), 187);
        texts.Add(173, HeadingAtTheLao(5), 188);
        AddEachBelow(174, 243, 189);
        AddEachBelow(245, 246, 260);
        AddEachBelow(248, 252, 263);
        AddEachBelow(253, 257, 268);
        // These five get no line break in front, unlike the entries around them.
        texts.AddBare(258, 262, 273);
        AddEachBelow(500, 500, 853);
    }

    /// <summary>The noodle house's places are numbered from the street in front to the yard.</summary>
    protected string HeadingAtTheLao(int place) => texts.Heading(506 + place);

    void ComposeBattery()
    {
        var street = texts.Heading(513);
        texts.AddSpan(263, street, 278, 281);
        texts.Add(264, street, 282);
        AddBelow(265, 283, 283);
        AddEachBelow(266, 284, 284);
        AddEachBelow(285, 285, 303);
        texts.Add(286, "", 304, 305, 306);
        texts.Add(287, "", 304, 307, 308);
        AddBelow(288, 309, 324);
    }

    void ComposeHollow()
    {
        var (street, hall, yard, corridor, basement) = (texts.Heading(522), texts.Heading(523), texts.Heading(524), texts.Heading(525), texts.Heading(526));
        var (storeroom, workshop, kitchen, office, coldRoom) = (texts.Heading(527), texts.Heading(528), texts.Heading(529), texts.Heading(530), texts.Heading(531));

        texts.AddSpan(289, street, 325, 334);
        AddEachBelow(290, 292, 335);
        texts.Add(293, street, 338);
        texts.Add(294, hall, 339);
        texts.AddEach(295, 297, yard, 340);
        texts.Add(298, corridor, 343);
        texts.AddEach(299, 300, yard, 344);
        texts.AddEach(305, 313, corridor, 350);
        AddEachBelow(314, 316, 359);
        texts.AddEach(317, 323, basement, 362);
        texts.AddEach(324, 325, corridor, 369);
        texts.Add(326, basement, 371);
        texts.Add(327, workshop, 372);
        texts.Add(328, office, 373);
        texts.Add(329, coldRoom, 374);
        // Out of sequence in both numbers; the entries around it keep to their number plus 45.
        texts.Add(496, coldRoom, 846);
        texts.Add(330, kitchen, 375);
        texts.Add(331, storeroom, 376);
        texts.AddEach(332, 335, corridor, 377);
        texts.AddEach(336, 338, basement, 381);
        texts.Add(339, kitchen, 384);
        texts.AddEach(340, 351, coldRoom, 385);
        AddEachBelow(352, 352, 397);
        texts.AddEach(354, 356, workshop, 399);
        texts.AddEach(357, 360, kitchen, 402);
        texts.AddEach(361, 366, storeroom, 406);
        AddEachBelow(418, 418, 593);

        // The fire, and what there is against it
        texts.Add(427, office, 611);
        texts.Add(428, office, 613);
        texts.Add(429, kitchen, 615);
        texts.Add(499, corridor, 852);
        for (var entry = 432; entry <= 444; entry++) texts.Add(entry, corridor, 2 * entry - 243);
    }

    void ComposeVince()
    {
        var office = texts.Heading(530);
        texts.AddRun(367, office, 412, 2, 1, 2, 1, 2, 2, 2);
        texts.AddSpan(378, office, 424, 425);
        texts.AddSpan(374, office, 426, 430);
        texts.AddSpan(375, office, 432, 433);
        texts.AddSpan(376, office, 435, 436);
        texts.AddSpan(377, office, 438, 439);
        // Set directly, so the entry is just these three lines joined, with no heading added.
        texts[379] = string.Join('\n', texts.Line(441), texts.Line(442), texts.Line(443));
        texts.AddSpan(380, office, 445, 446);
        texts.AddSpan(381, office, 448, 451);
        texts.AddSpan(382, office, 453, 454);
        AddBelow(383, 456, 459);
        AddBelow(384, 461, 461);
        texts.AddSpan(385, office, 463, 466);
        texts.Add(386, office, 468);
        texts.AddSpan(387, office, 470, 471);
        texts.AddSpan(388, office, 473, 474);

        AddEachBelow(389, 393, 476);
        texts.AddEach(396, 411, office, 483);
        texts.AddSpan(412, office, 561, 564);
        texts.AddSpan(413, office, 566, 570);
        texts.AddSpan(414, office, 572, 576);
        texts.AddSpan(415, office, 578, 584);
        AddBelow(502, 544, 544);
        AddBelow(503, 585, 586);
        texts.Add(416, office, 588);
        texts.AddSpan(417, office, 590, 591);

        texts.Add(419, office, 595);
        texts.Add(423, office, 603);
        texts.Add(430, office, 617);
        foreach (var found in (int[])[420, 421, 422, 424, 425, 426]) texts[found] = texts.Line(2 * found - 243);
        texts[471] = texts.Line(767);
    }

    void ComposeEnding()
    {
        var (yard, corridor, coldRoom, street) = (texts.Heading(524), texts.Heading(525), texts.Heading(531), texts.Heading(532));
        texts.AddSpan(445, coldRoom, 647, 648);
        texts.AddSpan(446, coldRoom, 650, 651);
        texts.Add(447, corridor, 653);
        texts.Add(448, corridor, 655);
        texts.AddSpan(449, corridor, 657, 658);
        texts.AddSpan(450, yard, 660, 664);
        texts.Add(451, corridor, 666);
        texts.AddSpan(452, yard, 668, 672);
        texts.Add(453, corridor, 674);
        texts.AddSpan(454, yard, 676, 680);

        AddBelow(455, 682, 682);
        AddBelow(456, 684, 684);
        AddBelow(457, 686, 688);
        AddBelow(458, 690, 692);
        AddBelow(459, 694, 696);
        AddBelow(460, 698, 698);
        AddBelow(461, 700, 702);
        AddBelow(462, 704, 707);
        texts.AddSpan(463, street, 709, 711);
        texts.AddSpan(464, street, 713, 720);
        AddBelow(497, 721, 726);
        AddBelow(498, 847, 851);
        AddBelow(501, 541, 543);
        AddBelow(470, 728, 730);
        texts.AddSpan(465, street, 732, 736);
        AddBelow(466, 738, 746);
        AddBelow(467, 748, 751);
        AddBelow(468, 753, 758);
        AddBelow(469, 760, 765);
    }

    void ComposeEvening()
    {
        var (hall, office) = (texts.Heading(523), texts.Heading(530));
        var (bar, lounge, toilet) = (texts.Heading(840), texts.Heading(841), texts.Heading(842));
        texts.AddSpan(472, texts.Heading(522), 768, 771);
        texts.AddSpan(473, hall, 772, 775);
        texts.AddRun(474, bar, 776, 2, 5);
        texts.Add(476, hall, 783);
        texts.AddSpan(477, bar, 784, 787);
        // HollowEvening.Try shows the entry after the won one when a challenge fails, through
        // Lose. So 478, 486 and 491 must directly follow 477, 485 and 490, and have no heading.
        AddBelow(478, 788, 790);
        // Six lines for the first visit, when Misha gives his card, and one, entry 480, for later
        // visits.
        texts.AddRun(479, toilet, 791, 6, 1);
        texts.AddSpan(481, office, 798, 809);
        texts.AddRun(482, hall, 810, 2, 5);
        texts.AddSpan(485, hall, 817, 820);
        AddBelow(486, 821, 823);
        texts.AddRun(487, lounge, 824, 2, 5);
        texts.AddSpan(490, lounge, 831, 834);
        AddBelow(491, 835, 837);
        texts.AddSpan(492, hall, 838, 839);
        // What the three say once their card is won, each under the heading of the place where the
        // talk is held.
        texts.Add(493, bar, 843);
        texts.Add(494, hall, 844);
        texts.Add(495, lounge, 845);
    }
}
