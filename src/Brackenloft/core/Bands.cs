namespace Brackenloft;

/// <summary>"The first threshold reached gives the value", for the game's many small tables.</summary>
public static class Bands
{
    /// <summary>The result of the first band, read from the top, whose start <paramref name="value"/> has reached; the last band's below all starts.</summary>
    public static T Pick<T>(long value, params ReadOnlySpan<(long From, T Result)> bands)
    {
        foreach (var (from, result) in bands)
        {
            if (value >= from) return result;
        }
        return bands[^1].Result;
    }

    /// <summary>The number of the first start reached, counted from 0; the number of starts when none is.</summary>
    public static int Index(long value, params ReadOnlySpan<int> starts)
    {
        for (var i = 0; i < starts.Length; i++)
        {
            if (value >= starts[i]) return i;
        }
        return starts.Length;
    }
}
