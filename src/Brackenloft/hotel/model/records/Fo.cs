/*
 * Keeps the front office's rooms, staff, price level and phase flags, and passes them by reference
 * to a SlotWalk.
 */
namespace Brackenloft.Hotels;

/// <summary>Front office.</summary>
public sealed class Fo
{
    /// <summary>
    /// WaterAudit charges for fomOffice on its own, but multiplies bookOffice by the number of
    /// bookers.
    /// </summary>
    public int receptionSize = 1, fomOffice, bookOffice;
    public int administrators, adminsLvl, adminsMtv, fom, bookers, fomLvl, bookersLvl, fomMtv, bookersMtv;
    // Room prices: 1 is half, 3 plain, 5 double
    public int priceLevel = 3;
    public int fomOfficeConstruction, bookOfficeConstruction, quality;
    // Arming flags of the daily phases
    public int bookcheck, reviews, checkout;

    /// <summary>
    /// Follows the order of declaration; moving a call changes the sequence the walker sees.
    /// </summary>
    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref receptionSize).Int(ref fomOffice).Int(ref bookOffice);
        walk.Int(ref administrators).Int(ref adminsLvl).Int(ref adminsMtv).Int(ref fom).Int(ref bookers).Int(ref fomLvl);
        walk.Int(ref bookersLvl).Int(ref fomMtv).Int(ref bookersMtv);
        walk.Int(ref priceLevel);
        walk.Int(ref fomOfficeConstruction).Int(ref bookOfficeConstruction).Int(ref quality);
        walk.Int(ref bookcheck).Int(ref reviews).Int(ref checkout);
    }
}
