namespace Brackenloft;

/// <param name="Width">Share of the table's width; all together make 1.</param>
/// <param name="IsFigure">Figures stand at the right of their column.</param>
public sealed record Column(string Heading, double Width, bool IsFigure = false);

/// <param name="Press">Only rows that do something light up.</param>
public sealed record Row(IReadOnlyList<string> Cells, Choice? Press = null);

/// <summary>Rows under headings, such as the staff of a hotel. Cells may hold the same tags as texts.</summary>
public sealed record Table(IReadOnlyList<Column> Columns, IReadOnlyList<Row> Rows);

/// <summary>Equal fields, counted down each column and then across. A field without a choice is empty, like those behind the last one.</summary>
public sealed record Board(int Columns, int Rows, IReadOnlyList<Choice?> Fields)
{
    public IEnumerable<Choice> Pressable => Fields.OfType<Choice>();
}

/// <summary>The plan of one storey, for finding one's way.</summary>
/// <param name="Floor">0 is the lowest of six.</param>
/// <param name="Here">Which of the spots the player stands on, counted from 0.</param>
public sealed record FloorPlan(int Floor, IReadOnlyList<PlanSpot> Spots, int Here);

/// <summary>A place to stand on a plan: columns A to E are 1 to 5 from the left, rows 1 to 5 from the top.</summary>
/// <param name="OpensRight">One can walk to the next spot there. Neighbours without a way have a wall between them.</param>
public sealed record PlanSpot(int Column, int Row, bool OpensRight, bool OpensDown, bool HasStairs);

/// <summary>A table of the lobby bar as a waiter sees it.</summary>
/// <param name="Bill">What they owe so far, if anything.</param>
/// <param name="Lines">Who they are, what they are waiting for, how they feel.</param>
/// <param name="Mood">0 to 7.</param>
/// <param name="IsCalling">They wait for the player.</param>
public sealed record TableCard(string Name, int Guests, string Bill, IReadOnlyList<string> Lines, int Mood, bool IsCalling)
{
    /// <summary>The player stands there.</summary>
    public bool IsInHand { get; init; }

    /// <summary>Something has been drunk there, or is being.</summary>
    public bool HasGlasses { get; init; }

    /// <summary>What kind of people: 1 working men, 2 tourists, 3 regulars, 4 theatre crowd, 5 a family, 6 office people.</summary>
    public int Look { get; init; }
}
