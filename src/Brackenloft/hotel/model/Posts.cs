/*
 * Ties each duty number to the hotel fields that hold its wage and crew figures, so that other
 * code can loop over the posts instead of naming every field. A Field takes the hotel and returns
 * a reference into it, so the result of a call can be read, assigned or incremented in place.
 * Posts.Of finds the entry for a duty, and its Crew leads on to head count, level and motivation.
 * DepartmentAudit.Recount writes the crew figures through these references, and StaffAudit reads
 * them at the next audit.
 */
namespace Brackenloft.Hotels;

/// <summary>A post and the pay of a newcomer; drivers, doctors and the personnel specialist have no crew.</summary>
public sealed record Post(int Duty, Field Wage, Crew? Crew = null)
{
    /// <summary>How many there are, as far as anybody counts them.</summary>
    public Field Count => Crew?.Count ?? (h => ref h.dolphin.hrSpec);
}

/// <summary>Where a department keeps the head count, average level and average motivation of one post.</summary>
public sealed record Crew(Field Count, Field Level, Field Motivation);

public static class Posts
{
    /// <summary>
    /// Of finds a post by its position, so the entries must stand in the order of their Duty
    /// numbers, from 1 and without gaps. An entry moved or dropped would give later duties the wage
    /// and crew of a neighbour.
    /// </summary>
    public static readonly Post[] All = [
        new(Duty.Admin, h => ref h.dolphin.wageAdmin,
            new(h => ref h.fo.administrators, h => ref h.fo.adminsLvl, h => ref h.fo.adminsMtv)),
        new(Duty.Fom, h => ref h.dolphin.wageFom,
            new(h => ref h.fo.fom, h => ref h.fo.fomLvl, h => ref h.fo.fomMtv)),
        new(Duty.Booker, h => ref h.dolphin.wageBooker,
            new(h => ref h.fo.bookers, h => ref h.fo.bookersLvl, h => ref h.fo.bookersMtv)),
        new(Duty.Waiter, h => ref h.dolphin.wageWaiter,
            new(h => ref h.fb.waiters, h => ref h.fb.waitersLvl, h => ref h.fb.waitersMtv)),
        new(Duty.Bartender, h => ref h.dolphin.wageBartender,
            new(h => ref h.lobby.bartenders, h => ref h.lobby.bartendersLvl, h => ref h.lobby.bartendersMtv)),
        new(Duty.Manager, h => ref h.dolphin.wageManager,
            new(h => ref h.fb.managers, h => ref h.fb.mgrLvl, h => ref h.fb.mgrMtv)),
        new(Duty.Cook, h => ref h.dolphin.wageCook,
            new(h => ref h.fb.cooks, h => ref h.fb.cooksLvl, h => ref h.fb.cooksMtv)),
        new(Duty.Chef, h => ref h.dolphin.wageChef,
            new(h => ref h.fb.chef, h => ref h.fb.chefLvl, h => ref h.fb.chefMtv)),
        new(Duty.Som, h => ref h.dolphin.wageSom,
            new(h => ref h.fb.sommelier, h => ref h.fb.somLvl, h => ref h.fb.somMtv)),
        new(Duty.Maid, h => ref h.dolphin.wageMaid,
            new(h => ref h.hk.maids, h => ref h.hk.maidsLvl, h => ref h.hk.maidsMtv)),
        new(Duty.Cleaner, h => ref h.dolphin.wageCleaner,
            new(h => ref h.hk.cleaners, h => ref h.hk.cleanersLvl, h => ref h.hk.cleanersMtv)),
        new(Duty.Engineer, h => ref h.dolphin.wageEngineer,
            new(h => ref h.engineering.engineers, h => ref h.engineering.engLvl, h => ref h.engineering.engMtv)),
        new(Duty.Driver, h => ref h.dolphin.wageDriver),
        new(Duty.Conc, h => ref h.dolphin.wageConc,
            new(h => ref h.misc.concierges, h => ref h.misc.concLvl, h => ref h.misc.concMtv)),
        new(Duty.Bellboy, h => ref h.dolphin.wageBellboy,
            new(h => ref h.misc.bellboys, h => ref h.misc.bellLvl, h => ref h.misc.bellMtv)),
        new(Duty.Sec, h => ref h.dolphin.wageSec,
            new(h => ref h.security.officers, h => ref h.security.secLvl, h => ref h.security.secMtv)),
        new(Duty.Doc, h => ref h.dolphin.wageDoc),
        new(Duty.Hr, h => ref h.dolphin.wageHr),
    ];

    /// <summary>
    /// Duty 1 gives All[0] and duty 18 gives All[17], the last entry. A duty of 0 or above 18
    /// throws, so Recount tests Employed before it asks.
    /// </summary>
    public static Post Of(int duty) => All[duty - 1];
}
