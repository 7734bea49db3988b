namespace Brackenloft.Scenes;

/// <summary>An order on the exchange for odd jobs: ten times its kind plus its size, each from 1 to 5. What it pays, how long it may take, how fast one gets on.</summary>
public readonly record struct OddJob(int Code)
{
    /// <summary>Marks an offer that the player has done.</summary>
    public const int Delivered = 1;

    // One row for each kind: marketing, programming, graphics, video, game design
    static readonly int[][]
        Prices = [[300, 500, 1_000, 1_800, 3_500], [2_200, 4_000, 7_800, 15_000, 27_000], [500, 1_000, 1_900, 4_000, 7_200], [1_100, 2_000, 3_800, 7_600, 15_000], [4_000, 8_000, 16_000, 32_000, 65_000]],
        Hours = [[2, 5, 10, 18, 35], [9, 18, 36, 72, 144], [3, 6, 12, 24, 48], [5, 10, 20, 40, 80], [13, 27, 55, 110, 220]];

    /// <summary>Per cent an hour, one row for each order in the same sequence; from beginners to masters.</summary>
    static readonly double[][] Paces = [
        [50, 50, 50, 100, 100, 100, 100],
        [16, 18, 20, 22, 24.2, 26.6, 30],
        [7, 8.1, 9, 10, 11, 12.1, 15],
        [3.5, 4.05, 4.5, 5, 5.56, 6.1, 7.1],
        [1.5, 1.8, 1.99, 2.25, 2.58, 2.86, 3.2],

        [10, 11.12, 12.2, 13.44, 14.78, 16.1, 17.8],
        [3.5, 4.05, 4.5, 5, 5.56, 6.1, 7.1],
        [2, 2.26, 2.51, 2.78, 3.05, 3.35, 3.7],
        [.9, 1.03, 1.14, 1.26, 1.39, 1.52, 1.67],
        [.44, .48, .52, .57, .63, .7, .77],

        [30.04, 33.34, 36.6, 40.1, 44.1, 48.9, 55],
        [14.5, 15.07, 16.67, 18.2, 20, 22, 25],
        [6.1, 6.75, 7.5, 8.34, 9.1, 10.2, 11.3],
        [2.7, 3, 3.33, 3.7, 4.17, 4.58, 5],
        [1.26, 1.39, 1.54, 1.71, 1.89, 2.1, 2.3],

        [18, 20, 22, 24.2, 26.6, 29.2, 32],
        [8, 9, 10, 11, 12.1, 13.3, 14.6],
        [3.7, 4.1, 4.5, 5, 5.5, 6, 7],
        [1.62, 1.8, 2.01, 2.25, 2.5, 2.75, 3],
        [.76, .82, .91, 1.01, 1.13, 1.25, 1.5],

        [7, 7.7, 8.4, 9.2, 10.1, 11, 12.1],
        [3, 3.33, 3.71, 4.06, 4.4, 4.88, 5.2],
        [1.34, 1.48, 1.64, 1.82, 2, 2.2, 2.42],
        [.62, .69, .76, .82, .91, 1, 1.1],
        [.28, .31, .34, .38, .42, .46, .5],
    ];

    int Kind => Code / 10 - 1;

    int Size => Code % 10 - 1;

    public bool IsReal => Kind is >= 0 and < 5 && Size is >= 0 and < 5;

    /// <summary>Its place among all 25.</summary>
    public int Index => 5 * Kind + Size;

    public int Price => IsReal ? Prices[Kind][Size] : 0;

    /// <summary>In minutes.</summary>
    public int TimeAllowed => IsReal ? Hours[Kind][Size] * 60 : 0;

    /// <summary>Customers pay newcomers half, and the well rated in full.</summary>
    public int RewardAt(int rating) => Price / 20 * (rating / 10) + Price / 2;

    public double PaceOf(gameMaster gm) => IsReal ? Paces[Index][6 - Bands.Index(SkillOf(gm), 300, 270, 210, 150, 90, 30)] : 0;

    int SkillOf(gameMaster gm) => Kind switch
    {
        0 => gm.skillMarketing,
        1 => gm.skillProgramming,
        2 => gm.skillGraphics,
        3 => gm.skillVideo,
        _ => gm.skillGameDesign,
    };

    /// <summary>What is paid in the end. Only flawless work earns more than was promised.</summary>
    public static int PayFor(int quality, int promised) => quality switch
    {
        >= 100 => promised + promised / 10,
        >= 80 => promised,
        > 10 => quality * (promised / 100),
        _ => promised / 10,
    };

    public static int RatingFor(int quality) => Bands.Pick(quality, (81, 20), (61, 10), (41, 0), (21, -5), (11, -8), (int.MinValue, -10));
}
