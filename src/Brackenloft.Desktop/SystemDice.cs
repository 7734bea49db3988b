/*
 * Rolls with both bounds included, widening to long so that int.MaxValue can't overflow.
 */
namespace Brackenloft.Desktop;

public sealed class SystemDice : IDice
{
    readonly Random random = new();

    public int Roll(int low, int high) => high <= low ? low : (int)random.NextInt64(low, (long)high + 1);
}
