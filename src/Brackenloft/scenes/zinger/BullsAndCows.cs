namespace Brackenloft.Scenes;

/// <summary>The number game: four hidden digits, and for each guess how many stand in their place and how many in another.</summary>
public sealed class BullsAndCows
{
    public const int Length = 4;

    readonly string secret;

    public BullsAndCows(IDice dice) =>
        secret = string.Concat(Enumerable.Range(0, Length).Select(place => dice.Roll(place == 0 ? 1 : 0, 9)));

    /// <summary>Every digit of the secret counts once, for the place before it counts for the digit.</summary>
    public (int Bulls, int Cows) Compare(string guess)
    {
        var bulls = secret.Zip(guess).Count(pair => pair.First == pair.Second);
        var known = "0123456789".Sum(digit => Math.Min(secret.Count(digit.Equals), guess.Count(digit.Equals)));
        return (bulls, known - bulls);
    }
}
