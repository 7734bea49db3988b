namespace Brackenloft.Scenes;

/// <summary>The savings deposit: every full ten thousand earns a few roubles a day, more of them the larger the whole is.</summary>
public static class Deposit
{
    const int EarningUnit = 10_000;

    public static int RateFor(long principal) => Bands.Pick(principal, (1_000_000, 6), (300_000, 5), (50_000, 4), (long.MinValue, 3));

    /// <summary>The principal with its interest up to now.</summary>
    public static long Value(gameMaster gm)
    {
        var minutes = Math.Max(gm.counter - gm.bankVkladTime, 0);
        var interest = (Int128)(gm.bankVklad / EarningUnit) * RateFor(gm.bankVklad) * minutes / Clock.Day;
        return (long)Int128.Min(gm.bankVklad + interest, long.MaxValue);
    }

    /// <summary>From now on this sum earns interest. Without any the deposit is closed.</summary>
    public static void Set(gameMaster gm, long principal)
    {
        var isOpen = principal > 0;
        (gm.bankVklad, gm.bankVkladTime, gm.bankVkladStavka) = isOpen ? (principal, gm.counter, RateFor(principal)) : (0, 0, 0);
    }
}
