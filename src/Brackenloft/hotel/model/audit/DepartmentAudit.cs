/*
 * Rebuilds the crew and hotel averages from the staff list and then decides which departments
 * work. SetStatuses needs the new head counts, so Recount has to run first. The averages also last
 * until the next audit, where StaffAudit uses them for learning and mood.
 */
namespace Brackenloft.Hotels;

/// <summary>Counts the staff anew, and sees which departments can work today.</summary>
static class DepartmentAudit
{
    public static void Recount(HotelModel hotel)
    {
        var dolphin = hotel.dolphin;
        var crews = Posts.All.Select(p => p.Crew).OfType<Crew>().ToArray();
        // Each call returns a reference into the hotel, so this one chain clears all three fields
        // before the sums start.
        foreach (var crew in crews) crew.Count(hotel) = crew.Level(hotel) = crew.Motivation(hotel) = 0;
        dolphin.totalStaff = dolphin.totalLvl = dolphin.totalMtv = 0;

        foreach (var staff in hotel.hotelstaff)
        {
            // Posts feel enthusiasm beyond 100 and despair below 0, the hotel as a whole does not
            if (staff.Employed && Posts.Of(staff.duty).Crew is { } crew)
            {
                crew.Count(hotel)++;
                crew.Level(hotel) += staff.level;
                crew.Motivation(hotel) += staff.motivation;
            }
            if (staff.duty == Duty.Hr) (dolphin.hrLvl, dolphin.hrMtv) = (staff.level, staff.motivation);

            // The clamp stands between the two sums on purpose: a motivation of 120 counts as 120
            // for the crew and as 100 for the hotel. It also brings back into range what
            // StaffAudit.Motivate left outside it.
            staff.motivation = Math.Clamp(staff.motivation, 0, 100);
            if (!staff.Employed) continue;
            dolphin.totalStaff++;
            dolphin.totalLvl += staff.level;
            dolphin.totalMtv += staff.motivation;
        }

        foreach (var crew in crews)
        {
            // An empty crew is divided by 1 and keeps averages of 0. The head count itself is not
            // touched.
            var count = Math.Max(1, crew.Count(hotel));
            crew.Level(hotel) /= count;
            crew.Motivation(hotel) /= count;
        }
        var all = Math.Max(1, dolphin.totalStaff);
        dolphin.totalLvl /= all;
        dolphin.totalMtv /= all;
        // Runs from 0 to 1,000, since motivations were clamped above. StaffAudit.ManagerPercent
        // reads it at the next audit.
        dolphin.yourRate = 10 * dolphin.totalMtv;
    }

    public static void SetStatuses(HotelModel hotel)
    {
        var (hk, fb, lobby) = (hotel.hk, hotel.fb, hotel.lobby);

        // Housekeeping that does not exist yet stays at None; after that it only moves between
        // Working and Idle. Hired cleaners from a contract do instead of maids.
        if (hk.status != DepartmentStatus.None) hk.status = Working(hk.maids > 0 || hk.outsource > 0);

        var barWork = lobby.cafeConstruction > 0 || lobby.barConstruction > 0 || lobby.cocktailbarConstruction > 0;
        // Building work on a café or bar is enough to bring the department into being, but it
        // works only with a bartender and a bar in repair.
        if (barWork || lobby.status != DepartmentStatus.None) lobby.status = Working(lobby.bartenders > 0 && lobby.barHealth > 0);

        var restaurantWork = fb.kitchen1Construction > 0 || fb.kitchen2Construction > 0 || fb.kitchen3Construction > 0
            || fb.rest1Construction > 0 || fb.rest2Construction > 0 || fb.rest3Construction > 0;
        var begun = restaurantWork || fb.status != DepartmentStatus.None;
        // Both a kitchen and a dining room must be built and in repair; one without the other
        // leaves the restaurant idle.
        var complete = fb.kitchen > 0 && fb.restLevel > 0 && fb.kitchenHealth > 0 && fb.restHealth > 0;
        fb.status = Working(begun && complete && fb.waiters > 0 && fb.cooks > 0);
    }

    static int Working(bool can) => can ? DepartmentStatus.Working : DepartmentStatus.Idle;
}
