namespace Brackenloft.Scenes;

public readonly record struct DicePair(int First, int Second)
{
    public int Sum => First + Second;

    public override string ToString() => $"{First}-{Second}.";
}

/// <summary>Three rounds of two dice each, with three ways to throw and three ways to meddle with the other's dice.</summary>
public sealed class DiceGame(IDice dice)
{
    public const int Rounds = 3;

    public DicePair Player, Slim;
    public int PlayerSum { get; private set; }
    public int SlimSum { get; private set; }
    public int Round { get; private set; }
    public bool IsOver => Round >= Rounds;

    public void Start() => (Player, Slim, PlayerSum, SlimSum, Round) = (default, default, 0, 0, 0);

    public void Count()
    {
        Round += 1;
        PlayerSum += Player.Sum;
        SlimSum += Slim.Sum;
    }

    /// <param name="style">0 keeps the dice close together, 1 makes one high and one low, 2 leaves it to luck.</param>
    public DicePair Throw(int style) => style switch
    {
        0 => ThrowClose(),
        1 => ThrowApart(),
        _ => new(dice.Roll(1, 6), dice.Roll(1, 6)),
    };

    DicePair ThrowClose()
    {
        var first = dice.Roll(1, 6);
        var second = first + dice.Roll(1, 3) - 2;
        return new(first, second switch { 0 => dice.Roll(1, 2), 7 => 7 - dice.Roll(1, 2), _ => second });
    }

    DicePair ThrowApart()
    {
        var first = dice.Roll(5, 6);
        return new(first, first - dice.Roll(2, 4));
    }

    /// <param name="move">0 lowers both dice, 1 lowers one and raises the other, 2 turns both over.</param>
    public DicePair Meddle(DicePair pair, int move) => move switch
    {
        0 => new(Lower(pair.First, 3), Lower(pair.Second, 3)),
        1 => new(Lower(pair.First, 4), Raise(pair.Second)),
        _ => new(7 - pair.First, 7 - pair.Second),
    };

    int Lower(int die, int leastAfterFall)
    {
        var lowered = die - dice.Roll(1, 3);
        return lowered > 0 ? lowered : dice.Roll(leastAfterFall, 6);
    }

    int Raise(int die)
    {
        var raised = die + dice.Roll(1, 3);
        return raised < 6 ? raised : dice.Roll(1, 3);
    }
}
