namespace Brackenloft.Hotels;

/// <summary>The lobby bar. Cafe, bar and cocktail bar share one counter and its health.</summary>
public sealed class Lobby
{
    public int status, lounge, cafe, bar, cocktailbar, music;
    public int bartenders, bartendersLvl, bartendersMtv, priceLevel = 3;
    public int loungeConstruction, cafeConstruction, barConstruction, cocktailbarConstruction, musicConstruction;
    public int barHealth, quality, dailyGuests;

    /// <summary>How large the bar has grown: so many bartenders find work there.</summary>
    public int Places => cafe + 3 * cocktailbar + 2 * (bar + music);

    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref status).Int(ref lounge).Int(ref cafe).Int(ref bar).Int(ref cocktailbar).Int(ref music);
        walk.Int(ref bartenders).Int(ref bartendersLvl).Int(ref bartendersMtv).Int(ref priceLevel);
        walk.Int(ref loungeConstruction).Int(ref cafeConstruction).Int(ref barConstruction).Int(ref cocktailbarConstruction);
        walk.Int(ref musicConstruction);
        walk.Int(ref barHealth).Int(ref quality).Int(ref dailyGuests);
    }
}
