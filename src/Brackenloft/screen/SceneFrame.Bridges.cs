namespace Brackenloft;

// The two drawbridges behind Dvortsovaya square. Whether they are up is seen at the water's edge.
public abstract partial class SceneFrame
{
    /// <summary>Twice a night ships pass towards Vasilievsky island, but never through ice.</summary>
    protected static bool IsVasilievskyBridgeUp(gameMaster gm) =>
        gm.month is >= 4 and <= 10 && (gm.hour, gm.minute) is (1, > 9) or (2, < 50) or (3, > 9) or (4, < 55);

    protected static bool IsGorkovskayaBridgeUp(gameMaster gm) => (gm.hour, gm.minute) is (1, > 19) or (2 or 3, _) or (4, < 50);

    /// <summary>Walks to a bridge and over it, or finds it up and walks back.</summary>
    protected void Cross(Func<gameMaster, bool> isUp, int minutesThere, int minutesBeyond, string asset, int up)
    {
        Spend(minutesThere);
        if (!isUp(gm))
        {
            Walk(minutesBeyond, asset);
            return;
        }
        Spend(minutesThere);
        Show(up);
        alcocheck();
        energycheck();
    }
}
