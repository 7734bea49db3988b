/*
 * Keeps housekeeping's facilities, staff and contract level, and passes them in a fixed order to a
 * SlotWalk.
 */
namespace Brackenloft.Hotels;

/// <summary>Housekeeping.</summary>
public sealed class Hk
{
    // outsource is the level of the cleaning contract
    public int status, outsource = 1;
    public int household, laundry, chemic, healthHousehold, healthLaundry, healthChemic;
    /// <summary>
    /// While the department works, WaterAudit counts maids alone but cleaners times laundry plus
    /// chemic: 2 cleaners with both at 1 use 400 hot.
    /// </summary>
    public int maids, maidsLvl, maidsMtv, cleaners, cleanersLvl, cleanersMtv;
    public int hkConstruction, laundryConstruction, chemicConstruction;
    public int quality, dailyclean;

    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref status).Int(ref outsource);
        walk.Int(ref household).Int(ref laundry).Int(ref chemic).Int(ref healthHousehold).Int(ref healthLaundry);
        walk.Int(ref healthChemic);
        walk.Int(ref maids).Int(ref maidsLvl).Int(ref maidsMtv).Int(ref cleaners).Int(ref cleanersLvl).Int(ref cleanersMtv);
        walk.Int(ref hkConstruction).Int(ref laundryConstruction).Int(ref chemicConstruction);
        walk.Int(ref quality).Int(ref dailyclean);
    }
}
