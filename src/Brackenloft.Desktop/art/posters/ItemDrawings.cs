/*
 * Keeps a table from item names to drawings, each an array of marks on a 40 x 40 field in the
 * order they are painted. The table is filled once, before the first lookup, from the handwritten
 * rows and from two generators, which build the sets whose drawings share most of their marks.
 * Icons.Item gets its marks through Of and hands them to Mark.Draw. A Body lays down the object's
 * colour and a Hole takes it away or paints the detail colour, so a mark's place in its array
 * decides what stays visible.
 */
using static Brackenloft.Desktop.Art.Mark;

namespace Brackenloft.Desktop.Art;

/// <summary>
/// What every carried thing looks like, under its name in the inventory. One row makes both its icon and its poster;
/// <see cref="Posters"/> tells which things are not printed on green.
/// </summary>
static class ItemDrawings
{
    /// <summary>
    /// Names match exactly, case included: "Phone" gives the parcel although "phone" has a row. A
    /// null name throws in the dictionary and does not reach the fallback. The array returned is
    /// the table's own, so a caller that writes to it changes the drawing for later calls too.
    /// </summary>
    public static Mark[] Of(string item) => ByName.GetValueOrDefault(item, Parcel);

    /// <summary>
    /// The box fills x 5 to 35 and y 12 to 36, the tape is cut out of it, and the bow is stroked
    /// upwards from the lid at (20, 12). As a line and not a filled shape, the bow keeps its loops
    /// open.
    /// </summary>
    static readonly Mark[] Parcel =
    [
        Body(Plate(5, 12, 30, 24, 2)), Hole(2, "M20,13v22M5,22h30"), Body(2.4, "M20,12q-9,-1 -7,-6q4,-2 7,6q3,-8 7,-6q2,5 -7,6"),
    ];

    /// <summary>
    /// Order matters: in the medkit the case covers x 5 to 35 and y 11 to 34, then the cross is cut
    /// from x 12.5 to 27.5 and y 15 to 30; the other way round, the case would fill the cross
    /// again. Lowercase path commands count from the current point, so a changed step shifts what
    /// follows it. The goldchain puts links 9 to 20 on a circle of 14 places and leaves two free
    /// near the top for the small curve: link 9 sits at about (9.1, 11.3), link 20 at (26.1, 7.4).
    /// </summary>
    static readonly (string Name, Mark[] Marks)[] Rows =
    [
        ("phone", [Body(Plate(11, 3, 18, 34, 3)), Hole("M13.5,7h13v22h-13z"), Hole(Dot(20, 33, 1.8)), Body(1.1, "M13,11l6.5,4l-2,4l5.5,3l1,7M19.5,15l7.5,-5")]),
        ("debitCardRub", [Body(Plate(4, 10, 32, 21, 3)), Hole("M4,15h32v5h-32z"), Hole("M8,24h10v2.4h-10z")]),

        // A closed book with a cocktail glass on it, and an open one.
        ("bookBible", [
            Body(Plate(8, 3, 25, 34, 2)), Hole(1.6, "M12.5,3v34"), Hole("M15.5,11h15l-6.3,8.5v6h4v2.5h-10v-2.5h4v-6z"),
        ]),
        ("bookBarista", [
            Body("M7,7l12,3v25l-12,-3z"), Body("M33,7l-12,3v25l12,-3z"), Hole(1.6, "M24,15l6,-1.5M24,20l6,-1.5M24,25l6,-1.5"),
        ]),
        ("brochure", [
            Body("M4,9l15.5,-4v27l-15.5,4z"), Hole("M6.5,11l10.5,-2.8v21.8l-10.5,2.8z"), Body("M20.5,5l15.5,4v27l-15.5,-4z"), Hole(1, "M33.5,8v28"),
        ]),
        ("maniacEvidence", [
            Body(Plate(8, 3, 26, 34, 2)), Hole(Dot(12, 9, 1.4)), Hole(Dot(12, 16.3, 1.4)), Hole(Dot(12, 23.6, 1.4)), Hole(Dot(12, 31, 1.4)),
            Hole(1.9, "M18,10l2,-1.5v7M24,8.5h5l-3,7M18,20v4h5M22,20v7.5M29.5,20h-3.5v3q4,-0.5 4,2t-4,2M18,32h12"),
        ]),

        ("medkit", [
            Body(Plate(5, 11, 30, 23, 3)), Body(2.6, "M15,11v-4h10v4"), Hole("M17.5,15h5v5h5v5h-5v5h-5v-5h-5v-5h5z"),
        ]),
        ("calendula", [
            Body(Plate(15, 3, 10, 6, 1)), Body("M17,10h6q1,3 4,4q3,1 3,5v15q0,3 -3,3h-14q-3,0 -3,-3v-15q0,-4 3,-5q3,-1 4,-4z"),
            Hole(Dot(20, 20.3, 2.7)), Hole(Dot(24.1, 23.3, 2.7)), Hole(Dot(22.5, 28.1, 2.7)), Hole(Dot(17.5, 28.1, 2.7)), Hole(Dot(15.9, 23.3, 2.7)),
            Body(Dot(20, 25, 2)),
        ]),

        ("vodka", [Body("M17,3h6v9c0,4 5,4 5,9v14q0,2 -2,2h-12q-2,0 -2,-2v-14c0,-5 5,-5 5,-9z"), Hole("M12,22h16v9h-16z")]),
        ("wine", [
            Body("M9,3h5v10q5,2 5,8v14q0,2 -2,2h-11q-2,0 -2,-2v-14q0,-6 5,-8z"), Hole("M4,22h15v10h-15z"),
            Body("M6,31v-4.5l1.3,-2.5l1.3,2.5v1.5h1v-1.2h1.2v1.2h1.4v-1.2h1.2v1.2h1v-1.5l1.3,-2.5l1.3,2.5v4.5z"),
            Body("M23,15h13q1,11 -5,12v7h4v3h-11v-3h4v-7q-6,-1 -5,-12z"), Hole("M25,18h9v2.5h-9z"),
        ]),
        ("whisky", [
            Body("M16,2h8v5h-8z"), Body("M17,8h6v3q8,1 8,6v17q0,3 -3,3h-16q-3,0 -3,-3v-17q0,-5 8,-6z"),
            Hole("M12.5,20h15v12h-15z"), Body("M20,21.5l1.5,3h3.2l-2.5,2.2l1,3.3l-3.2,-1.9l-3.2,1.9l1,-3.3l-2.5,-2.2h3.2z"),
        ]),
        ("jager", [
            Body(Plate(15, 2, 10, 6, 1.5)), Body("M17,9h6v2h4q5,0 5,5v16q0,5 -5,5h-14q-5,0 -5,-5v-16q0,-5 5,-5h4z"),
            Hole("M20,16q8,6 0,16q-8,-10 0,-16z"), Body(1.4, "M20,20v14"),
        ]),
        ("energydrink", [Body(Plate(12, 4, 16, 33, 3)), Hole("M22,10l-7,11h5l-2,10l7,-12h-5z")]),
        ("paketProduktov", [
            Body(Dot(13.5, 12.5, 5.8)), Body(1.5, "M13.5,8q0,-3.5 3,-4.5"), Body("M21,18l9,-13l4,13z"), Hole(Dot(29, 10.5, 1.2)), Hole(Dot(26.5, 14.5, 1.5)),
            Body("M7,18h26l-2,19h-22z"), Hole(1.6, "M7,18.5h26"),
        ]),
        ("buterbrod", [Body("M4,25L20,7L36,25z"), Hole("M4,26.5h32v3h-32z"), Body(Plate(4, 31, 32, 5, 2))]),
        ("shanezhka", [
            Body(Oval(20, 14, 15, 9.5)), Hole(Oval(20, 12, 11.5, 5.8)), Body(Oval(20, 12, 9.7, 4.3)), Hole(1.4, "M15,12l3,-1.5M20,14l3,-1.5M22,10.5l3,-1"),
            Body("M3,16l8,4.5l9,2l9,-2l8,-4.5l-4,21h-26z"), Hole(1.6, "M5,17.2l6,3.3l9,2l9,-2l6,-3.3M12,27.5h16M12,32h10"),
        ]),

        ("dice", [
            Body(Plate(4, 15, 19, 19, 3)), Hole(Dot(9, 20, 2)), Hole(Dot(18, 29, 2)), Hole(Dot(13.5, 24.5, 2)),
            Body(Plate(23, 5, 14, 14, 3)), Hole(Dot(30, 12, 2.2)),
        ]),
        ("matreshka", [
            Body("M20,2q9,0 9,10q0,3 -1,5q6,5 5,13q-1,7 -7,7h-12q-6,0 -7,-7q-1,-8 5,-13q-1,-2 -1,-5q0,-10 9,-10z"),
            Hole(Dot(20, 11, 5.2)), Body(Dot(18, 11, 1)), Body(Dot(22, 11, 1)), Body("M14.5,9q5,0 5.5,-4q1,4 5.5,4l-2,-4.5h-7z"),
            Hole("M20,20q5,-2 6,3q3,5 -6,10q-9,-5 -6,-10q1,-5 6,-3z"), Body(Dot(20, 25.5, 2.6)),
        ]),
        ("ikonka", [
            Body("M8,37v-24q0,-10 12,-11q12,1 12,11v24z"), Hole("M11,34v-20q0,-8 9,-9q9,1 9,9v20z"),
            Body(Dot(20, 15, 6)), Hole(Dot(20, 15, 3.2)), Body("M12.5,34q0,-12 7.5,-12q7.5,0 7.5,12z"), Hole(1.6, "M20,25v6M17.5,27h5"),
        ]),

        // What the sea gives back.
        ("kulon", [
            Body(2, "M20,19q-11,-4 -13,-16M20,19q6,-2 9,-7M32.5,8l1.5,-4.5"), Body(Oval(12, 28, 8, 9.5)), Body(Oval(28, 28, 8, 9.5)), Body(2.4, "M20,18v13"),
            Hole(Oval(12, 28, 5.4, 6.9)), Hole(Oval(28, 28, 5.4, 6.9)), Body(1.4, "M8,27q2,-2 4,0t4,0M8.5,31q1.8,-2 3.5,0t3.5,0"),
        ]),
        ("goldchain", [
            Body(2.3, string.Concat(Enumerable.Range(9, 12).Select(link =>
                Oval(20 + 14 * Math.Sin(link * Math.PI / 7), 20 + 14 * Math.Cos(link * Math.PI / 7), 3.2, 3.2)))),
            Body(2, "M23,6q-3,-4.5 -6.5,-1.5"),
        ]),
        ("muskeet", [
            Body(2.6, "M14,25L36.5,4"), Body("M2,31l6,7l9,-9l12,-9.5l-4,-4l-12,8z"), Body(1.4, "M15,30q5,2 5,-4"), Body(2, "M14,22l-1,-5l2.5,-1"), Body(1.2, "M24,20L35,9.5"),
            Hole(1.2, "M5,32l5,-4"),
        ]),
        ("saber", [
            Body("M11,26Q28,19 36,2Q37.5,13 33.5,19L29.5,19L30.5,23Q26,28 16,31z"), Body(2.8, "M8,22l10,11"), Body(3.6, "M11,29l-6,6"), Body(1.8, "M18,33q-9,6 -13,2"),
            Hole(1.2, "M27,18.5q3.5,-4 5.5,-8.5"), Hole("M21,29q-1,-6.5 4,-9q4.5,4 .5,9.5q-2.5,1.5 -4.5,-.5z"), Body(.8, "M22.5,28.5l2,-7M23,28.5l3.3,-5"),
        ]),
        ("statue", [
            Body(Plate(11, 32, 18, 5, 1)),
            Body("M10,30q1,-8 7,-9v-3q-4,-3 -4,-8q0,-8 8,-8q7,0 7,8v1l-1.8,1.2l1,1l-.8,1l1.2,1l.8,1l-1.1,.6l.5,.7q-.8,2.4 -4.3,1.5v2q6,1 7,9z"), Hole(1.5, "M14,8q6,2 13,-1M13,27q7,4 14,0"),
        ]),
        ("oldcoin", [
            Body("M20,3q6,0 10.5,4l-1.6,2.4l2.3,.1l-.7,2.2l2.8,.2q3.6,4 3.7,8.6q-1,16 -17,16.5q-16,-1 -17,-17q1,-16 17,-17z"), Hole(1.2, Dot(20, 20, 12.7)),
            Hole("M20,19q-2,-5.5 -8.5,-6q-1,6 1.5,9.5q2,2 4.5,1.8l-2,5.2l4.5,-2l4.5,2l-2,-5.2q2.5,.2 4.5,-1.8q2.5,-3.5 1.5,-9.5q-6.5,.5 -8.5,6z"),
            Hole(3, "M20,13v7"), Hole(Dot(20, 12.5, 2.4)), Hole("M21,10.5l4.5,2.3l-4.5,1.2z"), Body(.9, "M12.5,17l4,3M13.5,20.5l3.5,1.5M27.5,17l-4,3M26.5,20.5l-3.5,1.5"),
        ]),
        ("udochka", [
            Body(2.6, "M4,37L28,3"), Body(Dot(12, 31, 4.2)), Hole(Dot(12, 31, 1.5)), Body(1.3, "M28,3q5,7 4,15"),
            Body("M32,17q6,5 2.5,12l3,5h-10l3,-5q-4,-7 1.5,-12z"), Hole(Dot(31.5, 22, 1.1)),
        ]),
        ("wd40", [
            Body(Plate(9, 14, 16, 23, 2)), Body("M11,13q0,-4 6,-4.5q6,0.5 6,4.5z"), Body(Plate(13, 3, 8, 5, 1)), Body(1.7, "M21,5.5h15"), Hole("M9,20h16l-16,10z"),
        ]),

        ("raicheCard", [
            Body("M3,10h27l7,7v14h-34z"), Hole("M30,10v7h7z"), Hole(2.4, "M8.5,26v-11h4q3.5,0 3.5,3t-3.5,3h-4M12.5,21l4,5"), Hole(1.8, "M21,22h11M21,26.5h8"),
        ]),
        ("safeKey", [
            Body(Dot(12, 12, 9)), Hole(Dot(11, 11, 3.8)), Body(4.4, "M18,18L34,34"), Body(3.6, "M25.5,25.5l4.5,-4.5M30.5,30.5l4.5,-4.5"),
            Body(1.3, "M9.5,20v5"), Body("M9.5,22.5l6,3.5v11.5h-12v-11.5z"), Hole(Dot(9.5, 26.5, 1.1)), Hole(1.4, "M6,30.5h7M6,34h5"),
        ]),
        ("safeCode", [
            Body("M5,5h30v27l-3,3l-3,-3l-3,3l-3,-3l-3,3l-3,-3l-3,3l-3,-3l-3,3l-3,-3z"),
            Hole(2.6, "M10,11v4M14,11v4M20,11v4M24,11v4M30,11v4M10,21v4M16,21v4M20,21v4M26,21v4M30,21v4"),
        ]),
        ("numberVince", [
            Body("M6,4h28v24l-8,9h-20z"), Hole("M26,37v-9h8z"),
            Hole("M13,9q3,-2 4.5,1l1,3q0.5,2 -2,3.5q1,4 5,6q2,-2.5 4,-1.5l2.5,1.5q2,2 -0.5,4q-3,2.5 -8,-0.5q-8,-5 -8.5,-12q0,-3 2,-5z"),
        ]),
        ("noteVince", [Body("M6,7l28,-3v30l-28,3z"), Hole(2, "M11,14.5l18,-2M11,20.5l18,-2M11,26.5l10,-1.2"), Hole("M25,26l6,-0.7v5.5l-6,0.7z")]),
        ("photoVince", [
            Body(Plate(6, 3, 28, 34, 1.5)), Hole("M9.5,6.5h21v20h-21z"),
            Body(Dot(12.4, 15.5, 2.1)), Body(Dot(17.5, 12.5, 2.1)), Body(Dot(22.6, 15, 2.1)), Body(Dot(27.7, 13, 2.1)),
            Body("M10.2,26.6v-6.1q2.2,-4 4.4,0v6.1zM15.3,26.6v-9.1q2.2,-4 4.4,0v9.1zM21.3,18.5h2.6l1.2,8.1h-5zM25.5,26.6v-8.6q2.2,-4 4.4,0v8.6z"),
        ]),

        ("shoker", [
            Body("M12,15h16v18q0,4 -4,4h-8q-4,0 -4,-4z"), Body("M12,14v-8h3.5v8zM24.5,14v-8h3.5v8z"), Body(1.7, "M16.5,7l3,3l1,-5l3,4"),
            Hole(Plate(17, 19, 6, 5, 1)), Hole(1.6, "M15.5,28h9M15.5,32h9"),
        ]),
        ("policeJack", [Body(5, "M6,34L33,7"), Body(4.4, "M13.5,26.5l-6.5,-6.5"), Body(Dot(6.5, 19.5, 3)), Hole(1.3, "M27,10l3,3M24.5,12.5l3,3")]),
        ("policeSpray", [
            Body(Plate(5, 15, 15, 22, 2)), Body("M7,14v-4q0,-4 5,-4h8v5h-3v3z"), Hole("M5,21h15v8h-15z"), Body("M8,24h5v-2l4.5,3l-4.5,3v-2h-5z"),
            Body(Dot(25, 8.5, 1.8)), Body(Dot(30, 5, 2)), Body(Dot(30, 12, 2)), Body(Dot(35.5, 8.5, 2.3)), Body(Dot(36, 15.5, 1.8)), Body(Dot(35.5, 2.5, 1.6)),
        ]),
        ("policeFlashball", [
            Body(Plate(3, 8, 31, 6, 1.5)), Body(Plate(3, 15, 31, 6, 1.5)), Body("M24,20h12l2,15q0,2 -2,2h-6q-2,0 -2,-2l-2,-10h-3z"), Body(1.8, "M17,21q1,8 9,6"),
            Hole(Dot(7, 11, 1.5)), Hole(Dot(7, 18, 1.5)),
        ]),
    ];

    /// <summary>
    /// Static fields are set from top to bottom, so this one must stay below Rows, which would
    /// otherwise still be null here. ToDictionary throws on a repeated name: a new row must not
    /// reuse one from Rows, nor card1 to card5, vinceLetter1 to vinceLetter5 or anyaLetter. Such a
    /// clash breaks the whole class at its first lookup, whichever item was asked for.
    /// </summary>
    static readonly Dictionary<string, Mark[]> ByName = Rows.Concat(OwlCards()).Concat(Letters()).ToDictionary(row => row.Name, row => row.Marks);

    /// <summary>The owl wakes from card to card; on the last one it has flown and only the branch is left.</summary>
    static IEnumerable<(string Name, Mark[] Marks)> OwlCards()
    {
        // The cards share these marks, which works because a Mark does not change once built. The
        // card itself comes first in each array, since the rest is cut from it or painted onto it.
        Mark card = Body(Plate(7, 2, 26, 36, 3));
        // The curve passes x 19 at y 29, level with the lowest point of the owl, so the bird seems
        // to sit on it.
        Mark branch = Hole(2, "M8,31q10,-3 24,-2M25,29.5l4,-4");
        // The owl is a hole in the card, so its eyes and beak must be Body marks placed after it
        // to be seen.
        Mark owl = Hole("M11.5,7l4,3q4.5,-2 9,0l4,-3v12q0,8 -8.5,10q-8.5,-2 -8.5,-10z");
        Mark beak = Body("M18.5,18h3l-1.5,3z");
        Mark[] Eye(double x, bool open) =>
            open ? [Body(Dot(x, 15, 3.2)), Hole(Dot(x, 15, 1.4))] : [Body(1.6, $"M{x - 2.5},15q2.5,2.5 5,0")];

        // The eyes are set one by one: both shut, left open, right open, both open. The fifth card
        // does not use the shared branch but draws its own, higher and thicker, with three twigs
        // in the same path. The position here becomes the number in the name, so reordering the
        // rows renames the cards.
        var cards = new Mark[][]
        {
            [card, branch, owl, .. Eye(16, false), .. Eye(24, false), beak],
            [card, branch, owl, .. Eye(16, true), .. Eye(24, false), beak],
            [card, branch, owl, .. Eye(16, false), .. Eye(24, true), beak],
            [card, branch, owl, .. Eye(16, true), .. Eye(24, true), beak],
            [card, Hole(2.4, "M8,25q10,-5 24,-4M16,22.5l-3,-7M24,21l5,-8M26.5,17l-3,-5")],
        };
        return cards.Select((marks, i) => ($"card{i + 1}", marks));
    }

    /// <summary>Sealed letters, numbered by strokes, and an open one that is not from him.</summary>
    static IEnumerable<(string Name, Mark[] Marks)> Letters()
    {
        // The seal is cut at radius 4.8 and filled again to 3. This leaves a ring 1.8 wide and
        // hides the flap's lines, which meet under the seal.
        Mark[] envelope = [Body(Plate(3, 8, 34, 25, 2)), Hole(1.6, "M4,10l16,12l16,-12"), Hole(Dot(20, 21, 4.8)), Body(Dot(20, 21, 3))];
        for (var number = 1; number <= 5; number++)
        {
            // Number 3 gives M7,29.5v-4.5M10,29.5v-4.5M13,29.5v-4.5: three upright strokes in one
            // path. At 3 units apart and 1.6 wide they keep gaps of 1.4, and the fifth stands at x
            // 19.
            var strokes = string.Concat(Enumerable.Range(0, number).Select(i => $"M{7 + i * 3},29.5v-4.5"));
            yield return ($"vinceLetter{number}", [.. envelope, Hole(1.6, strokes)]);
        }

        // Paper and cut-out alternate: the envelope, its opening, the sheet 1.5 units inside that
        // opening so that a gap shows round it, and the sign cut from the sheet. Swapping two
        // neighbours would hide one of them.
        yield return ("anyaLetter",
        [
            Body("M3,16l17,-13l17,13v19q0,2 -2,2h-30q-2,0 -2,-2z"), Hole("M8,10h24v13l-12,8l-12,-8z"), Body("M9.5,11.5h21v11l-10.5,7l-10.5,-7z"),
            Hole("M20,25q-8,-5 -5.5,-9q3.5,-3 5.5,1q2,-4 5.5,-1q2.5,4 -5.5,9z"),
        ]);
    }
}
