namespace Brackenloft.Scenes;

/// <summary>
/// The Battery mall as a grid: a place is its floor × 100 + row × 10 + column, so that 153 is C-5 on the first floor.
/// </summary>
public static class Building
{
    public const int Size = 5, Entrance = 153;

    /// <summary>
    /// The ways on from every place, row by row, in the order in which they are offered: up, down, right and left on the plan,
    /// + and - for the stairs. A dot is no place at all. What stands side by side without a way is divided by a wall.
    /// </summary>
    static readonly string[] Floors = [
        """
        DR  RL  RL+  RL  DL
        UD  .   .    .   UD
        UDR RL  RL   RL  UDL
        UD  .   .    .   UD
        UR  RL  RL+  RL  UL
        """,
        """
        DR  RL  RL+- RL  DL
        UD  .   .    .   UD
        UDR L   .    R   UDL
        UD  .   .    .   UD
        UR  RL  RL+- RL  UL
        """,
        """
        DR  RL  RL+- RL  DL
        UD  .   .    .   UD
        UDR RL  RL   RL  UDL
        UD  .   .    .   UD
        UR  RL  RL+- RL  UL
        """,
        """
        .   .    D+-  .    .
        .   DR   UDRL DL   .
        R   UDRL UDRL UDRL L
        .   UR   UDRL UL   .
        .   .    U+-  .    .
        """,
        """
        DR  RL  DRL+- DRL DL
        UD  .   UR    URL UDL
        UD  .   .     .   UD
        UDR DRL DL    .   UD
        UR  URL URL+- RL  UL
        """,
        """
        DR  DRL RL-  DRL DL
        UDR UL  .    UR  UDL
        UD  .   .    .   UD
        UDR L   .    R   UDL
        UR  LR  RL-  RL  UL
        """,
    ];

    static readonly Dictionary<int, string> Ways = Floors.Index()
        .SelectMany(floor => floor.Item.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries).Index()
            .Select(place => (Place: floor.Index * 100 + (place.Index / Size + 1) * 10 + place.Index % Size + 1, Ways: place.Item)))
        .Where(place => place.Ways != ".").ToDictionary(place => place.Place, place => place.Ways);

    public static string WaysFrom(int place) => Ways[place];

    public static int FloorOf(int place) => place / 100;
    public static int RowOf(int place) => place % 100 / 10;
    public static int ColumnOf(int place) => place % 10;

    /// <summary>As the plan by the door names it.</summary>
    public static string LabelOf(int place) => $"{(char)('A' + ColumnOf(place) - 1)}-{RowOf(place)}";

    public static bool IsStairs(int place) => Ways[place].Contains('+') || Ways[place].Contains('-');

    /// <summary>Corners between two places on one floor.</summary>
    public static int Distance(int from, int to) => Math.Abs(RowOf(from) - RowOf(to)) + Math.Abs(ColumnOf(from) - ColumnOf(to));

    public static FloorPlan PlanOf(int place)
    {
        int[] places = [.. Ways.Keys.Where(other => FloorOf(other) == FloorOf(place)).Order()];
        return new(FloorOf(place), [.. places.Select(SpotOf)], Array.IndexOf(places, place));
    }

    static PlanSpot SpotOf(int place) => new(ColumnOf(place), RowOf(place), Ways[place].Contains('R'), Ways[place].Contains('D'), IsStairs(place));
}
