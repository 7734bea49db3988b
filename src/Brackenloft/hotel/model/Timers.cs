/*
 * Counts down construction timers that are spread over the departments. The table holds a
 * reference to each timer field, and CountDown takes the same number of minutes off every one
 * still running. Nothing is switched on when a timer runs out: other code tests the sign, as
 * ServiceAudit.Spa does when it asks for a value of 0 or less.
 */
namespace Brackenloft.Hotels;

/// <summary>Minutes left of building and repair work in the departments. Work is under way while a timer is above 0.</summary>
public static class Timers
{
    /// <summary>
    /// CountDown reaches a timer only through this table. A new construction field that is not
    /// entered here would stay above 0, and its work would never end. The order of the entries has
    /// no effect.
    /// </summary>
    static readonly Field[] All = [
        h => ref h.hk.hkConstruction, h => ref h.hk.laundryConstruction, h => ref h.hk.chemicConstruction,
        h => ref h.boiler.boilerConstruction, h => ref h.boiler.electricKettleConstruction,
        h => ref h.boiler.dieselKettleConstruction, h => ref h.boiler.gasKettleConstruction,
        h => ref h.energy.energyConstruction, h => ref h.energy.switchSystemConstruction,
        h => ref h.energy.controlSystemConstruction, h => ref h.energy.gasEnergyConstruction,
        h => ref h.staffarea.staffConstruction, h => ref h.staffarea.staffLockersConstruction,
        h => ref h.staffarea.staffCantineConstruction, h => ref h.staffarea.staffRoomConstruction,
        h => ref h.spa.spaConstruction, h => ref h.spa.massageroomConstruction, h => ref h.spa.saunaConstruction,
        h => ref h.spa.gymConstruction, h => ref h.spa.poolConstruction,
        h => ref h.fo.fomOfficeConstruction, h => ref h.fo.bookOfficeConstruction,
        h => ref h.fb.kitchen1Construction, h => ref h.fb.kitchen2Construction, h => ref h.fb.kitchen3Construction,
        h => ref h.fb.rest1Construction, h => ref h.fb.rest2Construction, h => ref h.fb.rest3Construction,
        h => ref h.fb.caveConstruction, h => ref h.fb.roomServiceConstruction,
        h => ref h.lobby.loungeConstruction, h => ref h.lobby.cafeConstruction, h => ref h.lobby.barConstruction,
        h => ref h.lobby.cocktailbarConstruction, h => ref h.lobby.musicConstruction,
        h => ref h.engineering.equipmentConstruction1, h => ref h.engineering.equipmentConstruction2,
        h => ref h.engineering.equipmentConstruction3,
        h => ref h.security.equipmentConstruction1, h => ref h.security.equipmentConstruction2,
        h => ref h.security.equipmentConstruction3,
    ];

    /// <summary>A finished timer may end a little below 0 and stays there.</summary>
    public static void CountDown(HotelModel hotel, int minutes)
    {
        foreach (var timer in All)
        {
            // The ref local matters: the subtraction has to land in the hotel's own field, not in
            // a copy.
            ref var left = ref timer(hotel);
            // With 30 minutes left and 60 gone by, the timer ends at -30. The next call passes
            // over it, so it does not sink further.
            if (left > 0) left -= minutes;
        }
    }
}
