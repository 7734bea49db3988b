namespace Brackenloft.Tests;

/// <summary>Gives the rolls handed in, then the lowest possible ones; or, with a seed, plays fair.</summary>
public sealed class TestDice(params int[] rolls) : IDice
{
    readonly Queue<int> planned = new(rolls);
    readonly Random? random;

    TestDice(Random random) : this() => this.random = random;

    public static TestDice Fair(int seed) => new(new Random(seed));

    public void Plan(params int[] next)
    {
        foreach (var roll in next) planned.Enqueue(roll);
    }

    public int Roll(int low, int high)
    {
        if (planned.TryDequeue(out var roll)) return Math.Clamp(roll, low, Math.Max(low, high));
        return random != null && high > low ? random.Next(low, high + 1) : low;
    }
}
