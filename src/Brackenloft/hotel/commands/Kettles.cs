namespace Brackenloft.Hotels;

static class Kettles
{
    const int Electric = 53, Diesel = 54, Gas = 55;

    /// <summary>What the old kettle is worth by its condition: a good gas kettle more than a new electric one costs.</summary>
    public static int TradeIn(HotelModel hotel) =>
        Worth(hotel, Electric, 50_000, atLeast: 10_000)
        ?? Worth(hotel, Diesel, 40_000, atLeast: 20_000)
        ?? Worth(hotel, Gas, 40_000, atLeast: 30_000)
        ?? 0;

    static int? Worth(HotelModel hotel, int id, int healthPerPercent, int atLeast) =>
        Facilities.Find(hotel, id) is { } kettle
            ? Math.Max(atLeast, kettle.Price(hotel) / 100 * (hotel.boiler.health / healthPerPercent))
            : null;
}
