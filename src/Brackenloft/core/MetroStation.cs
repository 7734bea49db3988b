namespace Brackenloft;

/// <summary>
/// A metro station: the street above it and the way up, the minutes to every other station, and the hours of its doors:
/// they open after 5:<paramref name="OpensAfter"/> and let the last passenger in at 0:<paramref name="LastEntry"/>.
/// </summary>
public sealed record MetroStation(string Street, int ExitMinutes, int OpensAfter, int LastEntry, int[] Minutes)
{
    // The way back may take longer or shorter than the way there.
    static readonly MetroStation[] All = [
        new(SceneTable.Vosstaniya, 3, 43, 25, [0, 7, 9, 6, 11, 10, 8, 12, 10, 14, 13, 21, 36]),
        new(SceneTable.Ligovsky, 4, 39, 18, [7, 0, 11, 11, 9, 14, 11, 11, 16, 19, 15, 20, 35]),
        new(SceneTable.Zinger, 3, 35, 28, [9, 11, 0, 3, 2, 10, 8, 7, 7, 11, 4, 16, 24]),
        new(SceneTable.Gostinka, 4, 35, 28, [6, 14, 3, 0, 5, 13, 11, 10, 4, 8, 7, 19, 27]),
        new(SceneTable.Sennaya, 4, 35, 26, [11, 9, 2, 5, 0, 8, 6, 5, 9, 13, 6, 14, 26]),
        new(SceneTable.Obvodniy, 3, 34, 25, [11, 14, 10, 13, 8, 0, 10, 8, 18, 21, 14, 16, 34]),
        new(SceneTable.Baltiyskaya, 3, 35, 33, [8, 11, 8, 11, 6, 10, 0, 12, 16, 22, 12, 21, 32]),
        new(SceneTable.Dvortsovaya, 6, 35, 12, [12, 11, 11, 10, 5, 8, 12, 0, 14, 18, 11, 9, 31]),
        new(SceneTable.Vasilievsky, 3, 32, 34, [10, 16, 7, 4, 9, 18, 16, 14, 0, 4, 11, 23, 31]),
        new(SceneTable.Primorskaya, 3, 31, 35, [14, 19, 11, 8, 13, 21, 22, 18, 4, 0, 15, 27, 35]),
        new(SceneTable.Gorkovskaya, 3, 37, 26, [13, 15, 4, 7, 6, 14, 12, 11, 11, 15, 0, 20, 20]),
        new(SceneTable.Krestovsky, 3, 41, 22, [21, 20, 16, 19, 14, 16, 21, 9, 23, 27, 20, 0, 40]),
        new(SceneTable.Parnas, 1, 45, 1, [33, 35, 24, 27, 26, 34, 32, 31, 31, 35, 20, 40, 0]),
    ];

    public static int Count => All.Length;

    public static MetroStation Find(int number) => All[number - 1];

    /// <summary>The number of the station under one of the metro's streets.</summary>
    public static int Under(int scene) => scene - SceneNumber.FirstMetroStreet + 1;

    public int MinutesTo(int number) => Minutes[number - 1];

    /// <summary>Whether the doors in the street are open.</summary>
    public bool IsOpen(int hour, int minute) => hour switch
    {
        0 => minute <= LastEntry,
        5 => minute > OpensAfter,
        _ => hour > 5,
    };
}
