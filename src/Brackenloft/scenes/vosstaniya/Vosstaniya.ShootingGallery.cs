namespace Brackenloft.Scenes;

// The shooting gallery in the mall: three shots for a hundred roubles, at targets that reward luck in different ways.
public sealed partial class Vosstaniya
{
    const int Series = 100, ShotsInASeries = 3;

    readonly List<int> shots = [];

    /// <summary>Step up to the shooting gallery.</summary>
    void press094() => Visit(14, "empty", press101, press098);

    /// <summary>Pay for three shots.</summary>
    [Button(Price = Series)]
    void press101()
    {
        if (!PutOut(Mall) && Deal(TryPayCash(Series), 27))
        {
            Spend(5);
            shots.Clear();
            Menu(press102, press103, press104);
        }
        Checks();
    }

    /// <summary>Aim at the tin hare.</summary>
    void press102() => Shoot(29, [10, 1, null]);

    /// <summary>Aim at the windmill.</summary>
    void press103() => Shoot(32, [1, 10, null]);

    /// <summary>Aim at the elephant, which nobody misses and few hit in the right place.</summary>
    void press104() => Shoot(35, [null, null, 10], bestGraze: 4);

    /// <param name="outcome">The first of three texts.</param>
    /// <param name="points">What each of the three outcomes scores; null for a graze.</param>
    void Shoot(int outcome, int?[] points, int bestGraze = 5)
    {
        Spend(1);
        var luck = Roll(1, 3) - 1;
        shots.Add(points[luck] ?? Roll(2, bestGraze));
        game.Screen.Text = $"{Scored(49, shots[0])}\n{Scored(51, shots.ElementAtOrDefault(1))}\n{Scored(52, shots.ElementAtOrDefault(2))}\n{Scored(53, shots.Sum())}\n";
        Append(outcome + luck);
        if (shots.Count == ShotsInASeries) Menu(press105);
    }

    /// <summary>A caption, its number, and the word for points.</summary>
    string Scored(int caption, int points) => Words.Join(Caption(caption), $"{points}", Caption(50));

    /// <summary>See what it was worth.</summary>
    void press105()
    {
        Spend(5);
        Menu(press101, press098);
        var score = shots.Sum();
        var prize = Bands.Pick(score, (30, 500), (21, 200), (11, 100), (0, 0));
        gm.invMoney += prize;
        Show(38);
        AppendLine(Scored(54, score));
        AppendSum(55, prize);
        Checks();
    }
}
