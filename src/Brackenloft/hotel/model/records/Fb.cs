/*
 * Keeps the restaurant's facilities, staff, prices and results as plain fields. VenueAudit reads
 * levels and head counts and writes restRate and restDailyGuests, while WaterAudit reads the
 * status and the facility levels. Walk passes the fields to a SlotWalk in the order they are
 * declared.
 */
namespace Brackenloft.Hotels;

/// <summary>Food and beverage: kitchen, restaurant, wine cellar, room service.</summary>
public sealed class Fb
{
    /// <summary>
    /// WaterAudit uses kitchen and restLevel as indexes into tables of four, so both must stay
    /// between 0 and 3.
    /// </summary>
    public int status, kitchen, restLevel, restPlaces, cave, roomService;
    public int waiters, cooks, managers, chef, sommelier;
    public int waitersLvl, cooksLvl, mgrLvl, chefLvl, somLvl, waitersMtv, cooksMtv, mgrMtv, chefMtv, somMtv;
    /// <summary>
    /// The price level must never be 0, since VenueAudit subtracts one to index its tables.
    /// </summary>
    public int priceLevel = 3, restRate, restDailyGuests;
    public int kitchen1Construction, kitchen2Construction, kitchen3Construction, rest1Construction, rest2Construction;
    public int rest3Construction;
    public int caveConstruction, roomServiceConstruction;
    public int kitchenHealth, restHealth, quality;

    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref status).Int(ref kitchen).Int(ref restLevel).Int(ref restPlaces).Int(ref cave).Int(ref roomService);
        walk.Int(ref waiters).Int(ref cooks).Int(ref managers).Int(ref chef).Int(ref sommelier);
        walk.Int(ref waitersLvl).Int(ref cooksLvl).Int(ref mgrLvl).Int(ref chefLvl).Int(ref somLvl).Int(ref waitersMtv);
        walk.Int(ref cooksMtv).Int(ref mgrMtv).Int(ref chefMtv).Int(ref somMtv);
        walk.Int(ref priceLevel).Int(ref restRate).Int(ref restDailyGuests);
        walk.Int(ref kitchen1Construction).Int(ref kitchen2Construction).Int(ref kitchen3Construction);
        walk.Int(ref rest1Construction).Int(ref rest2Construction).Int(ref rest3Construction);
        walk.Int(ref caveConstruction).Int(ref roomServiceConstruction);
        walk.Int(ref kitchenHealth).Int(ref restHealth).Int(ref quality);
    }
}
