/*
 * Holds the level, health and construction counter of lockers, canteen and common room, and passes
 * them by reference to a SlotWalk.
 */
namespace Brackenloft.Hotels;

/// <summary>Lockers, canteen and common room of the staff.</summary>
public sealed class StaffArea
{
    public int status, lockers, cantine, commonRoom, healthLockers, healthCantine, healthRoom;
    public int staffConstruction, staffLockersConstruction, staffCantineConstruction, staffRoomConstruction;

    /// <summary>
    /// Health comes before the construction counters here, the reverse of Spa's order.
    /// </summary>
    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref status).Int(ref lockers).Int(ref cantine).Int(ref commonRoom).Int(ref healthLockers).Int(ref healthCantine);
        walk.Int(ref healthRoom);
        walk.Int(ref staffConstruction).Int(ref staffLockersConstruction).Int(ref staffCantineConstruction);
        walk.Int(ref staffRoomConstruction);
    }
}
