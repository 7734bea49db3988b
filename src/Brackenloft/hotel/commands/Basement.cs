/*
 * Builds the table of purchases for the basement. Opening makes the row that starts a department,
 * Equipment the row for one thing inside it, and Kettle copies an Equipment row and changes its
 * price and installation. Conditions and prices are lambdas, so they follow the hotel as it is
 * when they are called, not when the table is built.
 */
namespace Brackenloft.Hotels;

/// <summary>Five departments and what can be put into them.</summary>
static class Basement
{
    public static readonly Purchase[] Rows = [
        Opening("Building_hk", 19, Department.Housekeeping, h => h.dolphin.buildcostHK, 18),
        Opening("Building_boiler", 20, Department.BoilerRoom, h => h.dolphin.buildcostBoiler, 19),
        Opening("Building_energy", 21, Department.EnergyCentre, h => h.dolphin.buildcostEnergy, 20),
        Opening("Building_staff", 22, Department.StaffRooms, h => h.dolphin.buildcostStaffArea, 21),
        Opening("Building_spa", 23, Department.SpaRooms, h => h.dolphin.buildcostSpa, 22),

        // Name, button, caption, facility, minutes until it is ready, text
        Equipment("Building_hk_household", "hk_household", 29, 50, 0, 42),
        Equipment("Building_hk_laundry", "hk_laundry", 30, 51, 1_440, 44),
        Equipment("Building_hk_chemic", "hk_chemic", 31, 52, 3_000, 45),

        Kettle("Building_boiler_electric", "boil_electric", 32, 53, 46),
        Kettle("Building_boiler_diesel", "boil_diesel", 33, 54, 47),
        Kettle("Building_boiler_gas", "boil_gas", 34, 55, 48),

        Equipment("Building_energy_switch", "energy_switch", 35, 56, 2_880, 49),
        Equipment("Building_energy_control", "energy_control", 36, 57, 1_440, 50),
        Equipment("Building_energy_gas", "energy_gas", 37, 58, 1_440, 51),

        Equipment("Building_staff_lockers", "staff_lockers", 38, 59, 720, 52),
        Equipment("Building_staff_cantine", "staff_cantine", 39, 60, 720, 53),
        Equipment("Building_staff_room", "staff_room", 40, 61, 720, 54),

        Equipment("Building_spa_massage", "spa_massage", 41, 62, 1_440, 55),
        Equipment("Building_spa_sauna", "spa_sauna", 42, 63, 1_440, 56),
        Equipment("Building_spa_gym", "spa_gym", 43, 64, 4_200, 57),
        Equipment("Building_spa_pool", "spa_pool", 44, 65, 10_080, 58),
    ];

    /// <summary>
    /// Offered while the status is 0, which is also what Clear leaves after a demolition. The empty
    /// list means that no other work holds an opening up.
    /// </summary>
    static Purchase Opening(string name, int caption, Department department, Func<HotelModel, int> price, int entry) =>
        new(name, "b0", name, caption, h => department.Status(h) == 0, price, 5, [], entry, department.Open) { Opens = department };

    static Purchase Equipment(string name, string button, int caption, int id, int building, int entry)
    {
        // Id 63 lies between 62 and 65, so it belongs to the spa. An id outside the ranges makes
        // Single throw as soon as Rows is filled.
        var department = Department.With(id);
        var facility = department.Equipment.Single(f => f.Id == id);
        return new(name, department.Menu, button, caption,
            h => facility.Built(h) == 0 || department.ReplacesWorn && facility.Health(h) < 1,
            h => facility.Price(h), department.OrderMinutes, department.WorkBesides(facility), entry,
            h =>
            {
                // Counts as built from the order on; the minutes of building only go to Renew.
                facility.Built(h) = 1;
                Facilities.Renew(h, id, building);
            });
    }

    /// <summary>There is place for one: the new kettle replaces the old one, which is taken in part payment.</summary>
    static Purchase Kettle(string name, string button, int caption, int id, int entry)
    {
        // Kept under its own name because the changed Price and Install below still call the plain
        // ones.
        var purchase = Equipment(name, button, caption, id, 1_440, entry);
        return purchase with
        {
            Price = h => purchase.Price(h) - Kettles.TradeIn(h),
            Install = h =>
            {
                // Must come before Install, which sets the new kettle to 1. TradeIn values the
                // kettle that stands now, so the price has to be read before this.
                h.boiler.electricKettle = h.boiler.dieselKettle = h.boiler.gasKettle = 0;
                purchase.Install(h);
            },
        };
    }
}
