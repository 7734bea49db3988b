namespace Brackenloft.Tests.Hotels;

/// <summary>Dice that fall as a test wants them.</summary>
sealed class HotelDice(Func<int, int, int> roll) : IDice
{
    public static readonly HotelDice Highest = new((_, high) => high);
    public static readonly HotelDice Lowest = new((low, _) => low);

    public static HotelDice Seeded(int seed)
    {
        var random = new Random(seed);
        return new((low, high) => (int)random.NextInt64(low, high + 1L));
    }

    public int Roll(int low, int high) => high < low ? low : roll(low, high);
}
