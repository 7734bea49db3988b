/*
 * Holds one table of the hotel's equipment and answers from it what stands at the moment. Each row
 * carries accessors that return references into a HotelModel, so callers read and write condition,
 * timer and price through the row without knowing which part of the hotel keeps them. Find picks
 * the row whose level equals the hotel's current value, Standing does so for every number, and
 * Renew writes through the row that Find returns. The table keeps no state of any hotel, so a row
 * must be looked up again once something has been built.
 */
namespace Brackenloft.Hotels;

/// <summary>
/// Equipment that wears and can be repaired. Things with levels have a row for each:
/// the row stands while <paramref name="Built"/> holds its <paramref name="Level"/>.
/// </summary>
public sealed record Facility(int Id, Field Built, int Level, Field Health, int NominalHealth, Field? Timer, Field Price);

/// <summary>
/// Nothing is cached here. Standing is also lazy: it looks at the hotel while it is being walked
/// over, so building something during the walk can change what comes next.
/// </summary>
public static class Facilities
{
    /// <summary>Numbers below this name room slots wherever a repair is spoken of.</summary>
    public const int FirstId = 50;
    /// <summary>
    /// These must agree with the numbers in the table, where only the household row uses its
    /// constant and the others are written out as 66 to 69. Room slots end at 45, which keeps them
    /// clear of FirstId.
    /// </summary>
    public const int Household = 50, Kitchen = 66, Restaurant = 67, LobbyBar = 68, SecurityEquipment = 69;

    /// <summary>
    /// Order matters twice. Rows of one number must run from the lowest to the highest, because
    /// Find takes the last match: with cafe and bar both at 1 and no cocktail bar, number 68 gives
    /// the bar. Numbers must also first appear in rising order, because Standing keeps the order in
    /// which it meets them. The three kettles have numbers of their own but share one health field,
    /// so wear or repair of one shows in the others.
    /// </summary>
    public static readonly Facility[] All = [
        new(Household, h => ref h.hk.household, 1, h => ref h.hk.healthHousehold, 130_000, null, h => ref h.dolphin.buildcostHKhousehold),
        new(51, h => ref h.hk.laundry, 1, h => ref h.hk.healthLaundry, 1_000_000, h => ref h.hk.laundryConstruction, h => ref h.dolphin.buildcostHKlaundry),
        new(52, h => ref h.hk.chemic, 1, h => ref h.hk.healthChemic, 1_000_000, h => ref h.hk.chemicConstruction, h => ref h.dolphin.buildcostHKchemic),

        new(53, h => ref h.boiler.electricKettle, 1, h => ref h.boiler.health, 3_000_000, h => ref h.boiler.electricKettleConstruction, h => ref h.dolphin.buildcostBoilerElectric),
        new(54, h => ref h.boiler.dieselKettle, 1, h => ref h.boiler.health, 3_000_000, h => ref h.boiler.dieselKettleConstruction, h => ref h.dolphin.buildcostBoilerDiesel),
        new(55, h => ref h.boiler.gasKettle, 1, h => ref h.boiler.health, 3_000_000, h => ref h.boiler.gasKettleConstruction, h => ref h.dolphin.buildcostBoilerGas),

        new(56, h => ref h.energy.switchSystem, 1, h => ref h.energy.healthSwitchSystem, 1_500_000, h => ref h.energy.switchSystemConstruction, h => ref h.dolphin.buildcostEnergySwitch),
        new(57, h => ref h.energy.controlSystem, 1, h => ref h.energy.healthControlSystem, 2_000_000, h => ref h.energy.controlSystemConstruction, h => ref h.dolphin.buildcostEnergyControl),
        new(58, h => ref h.energy.gasGenerator, 1, h => ref h.energy.healthGasGenerator, 3_000_000, h => ref h.energy.gasEnergyConstruction, h => ref h.dolphin.buildcostEnergyGas),

        new(59, h => ref h.staffarea.lockers, 1, h => ref h.staffarea.healthLockers, 800_000, h => ref h.staffarea.staffLockersConstruction, h => ref h.dolphin.buildcostStaffLockers),
        new(60, h => ref h.staffarea.cantine, 1, h => ref h.staffarea.healthCantine, 800_000, h => ref h.staffarea.staffCantineConstruction, h => ref h.dolphin.buildcostStaffCantine),
        new(61, h => ref h.staffarea.commonRoom, 1, h => ref h.staffarea.healthRoom, 800_000, h => ref h.staffarea.staffRoomConstruction, h => ref h.dolphin.buildcostStaffRoom),

        new(62, h => ref h.spa.massageroom, 1, h => ref h.spa.massageHealth, 600_000, h => ref h.spa.massageroomConstruction, h => ref h.dolphin.buildcostSpaMassageroom),
        new(63, h => ref h.spa.sauna, 1, h => ref h.spa.saunaHealth, 600_000, h => ref h.spa.saunaConstruction, h => ref h.dolphin.buildcostSpaSauna),
        new(64, h => ref h.spa.gym, 1, h => ref h.spa.gymHealth, 1_800_000, h => ref h.spa.gymConstruction, h => ref h.dolphin.buildcostSpaGym),
        new(65, h => ref h.spa.pool, 1, h => ref h.spa.poolHealth, 1_800_000, h => ref h.spa.poolConstruction, h => ref h.dolphin.buildcostSpaPool),

        new(66, h => ref h.fb.kitchen, 1, h => ref h.fb.kitchenHealth, 2_000_000, h => ref h.fb.kitchen1Construction, h => ref h.dolphin.buildcostKitchen1),
        new(66, h => ref h.fb.kitchen, 2, h => ref h.fb.kitchenHealth, 2_000_000, h => ref h.fb.kitchen2Construction, h => ref h.dolphin.buildcostKitchen2),
        new(66, h => ref h.fb.kitchen, 3, h => ref h.fb.kitchenHealth, 2_500_000, h => ref h.fb.kitchen3Construction, h => ref h.dolphin.buildcostKitchen3),

        new(67, h => ref h.fb.restLevel, 1, h => ref h.fb.restHealth, 1_000_000, h => ref h.fb.rest1Construction, h => ref h.dolphin.buildcostRest1),
        new(67, h => ref h.fb.restLevel, 2, h => ref h.fb.restHealth, 1_200_000, h => ref h.fb.rest2Construction, h => ref h.dolphin.buildcostRest2),
        new(67, h => ref h.fb.restLevel, 3, h => ref h.fb.restHealth, 1_400_000, h => ref h.fb.rest3Construction, h => ref h.dolphin.buildcostRest3),

        // The lobby's three venues are built one upon the other: the last one that stands counts
        new(68, h => ref h.lobby.cafe, 1, h => ref h.lobby.barHealth, 1_000_000, h => ref h.lobby.cafeConstruction, h => ref h.dolphin.buildcostCafe),
        new(68, h => ref h.lobby.bar, 1, h => ref h.lobby.barHealth, 1_000_000, h => ref h.lobby.barConstruction, h => ref h.dolphin.buildcostBar),
        new(68, h => ref h.lobby.cocktailbar, 1, h => ref h.lobby.barHealth, 1_500_000, h => ref h.lobby.cocktailbarConstruction, h => ref h.dolphin.buildcostCocktailbar),

        new(69, h => ref h.security.equipment, 1, h => ref h.security.equipmentHealth, 1_000_000, h => ref h.security.equipmentConstruction1, h => ref h.dolphin.buildcostSECequipment1),
        new(69, h => ref h.security.equipment, 2, h => ref h.security.equipmentHealth, 1_200_000, h => ref h.security.equipmentConstruction2, h => ref h.dolphin.buildcostSECequipment2),
        new(69, h => ref h.security.equipment, 3, h => ref h.security.equipmentHealth, 1_500_000, h => ref h.security.equipmentConstruction3, h => ref h.dolphin.buildcostSECequipment3),
    ];

    /// <summary>The facility as it stands now, or null when there is none.</summary>
    public static Facility? Find(HotelModel hotel, int id) => Array.FindLast(All, f => f.Id == id && f.Built(hotel) == f.Level);

    /// <summary>Everything that stands, in the order of the numbers.</summary>
    public static IEnumerable<Facility> Standing(HotelModel hotel) =>
        All.Select(f => f.Id).Distinct().Select(id => Find(hotel, id)).OfType<Facility>();

    /// <summary>Fresh from the builders: in full condition, ready after <paramref name="minutes"/>.</summary>
    public static void Renew(HotelModel hotel, int id, int minutes)
    {
        // The new level must already be written into the hotel before this call. Otherwise Find
        // returns the row of the old level, or null, and null fails on the next line.
        var facility = Find(hotel, id)!;
        // The call returns a reference, so this assigns the hotel's own field. A kitchen just
        // raised to level 3 gets 2,500,000, whatever condition level 2 was in.
        facility.Health(hotel) = facility.NominalHealth;
        // Each level has its own timer, so a restaurant at level 2 sets rest2Construction and
        // leaves the other two alone. The household row has no timer, and there the minutes are
        // ignored.
        if (facility.Timer != null) facility.Timer(hotel) = minutes;
    }
}
