namespace Brackenloft.Tests.Hotels;

/// <summary>Dice that fall as a test wants them.</summary>
sealed class HotelDice(Func<int, int, int> roll) : IDice
{
    public static readonly HotelDice Highest = new((_, high) => high);

    public int Roll(int low, int high) => high < low ? low : roll(low, high);
}
