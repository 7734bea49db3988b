/*
 * Holds the table of posts that can be filled and answers which of them a page shows. Recruiting
 * takes the chosen row: Duty and FemaleFrom shape the three candidates, and IsOpen is asked again
 * at the moment of hiring, after which the post's count goes up. IsOffered and IsOpen are separate
 * questions, so a button can stay visible while the post is full. Inside the record the name Duty
 * means the int property, which is why the rows write Hotels.Duty for the constants.
 */
namespace Brackenloft.Hotels;

/// <summary>A post that the manager can fill, with the page of its three candidates.</summary>
/// <param name="Key">The page.</param>
/// <param name="Parent">The page from which it is opened, and to which a hire leads back.</param>
/// <param name="FemaleFrom">Of a hundred candidates, those from this number on are women.</param>
/// <param name="IsOffered">Whether the department has any use for the post.</param>
/// <param name="IsOpen">Whether one more can be hired.</param>
public sealed record Vacancy(
    string Key, string Parent, string Button, int Caption, int Duty, int FemaleFrom, Predicate<HotelModel> IsOffered, Predicate<HotelModel> IsOpen)
{
    /// <summary>
    /// Candidates become women when a roll of 1 to 100 reaches FemaleFrom, so 101 is out of reach
    /// and leaves men only. By the same rule 41 gives women on 60 rolls of 100.
    /// </summary>
    const int Never = 101;

    // In the order of the menus
    public static readonly Vacancy[] All = [
        new("management_fo_hire_admin", "management_fo", "management_fo_hire_admin", 84, Hotels.Duty.Admin, 41,
            _ => true, h => h.fo.administrators < 2 * h.fo.receptionSize),
        new("management_fo_hire_fom", "management_fo", "management_fo_hire_fom", 85, Hotels.Duty.Fom, 41,
            h => h.fo.fomOffice == 1, h => h.fo is { fom: 0, fomOffice: 1 }),
        new("management_fo_hire_book", "management_fo", "management_fo_hire_book", 86, Hotels.Duty.Booker, 21,
            h => h.fo.bookOffice == 1, h => h.fo is { bookers: <= 2, bookOffice: 1 }),

        new("management_hire_waiter", "management_fb", "management_fb_hire_waiter", 89, Hotels.Duty.Waiter, 51,
            h => h.fb.restLevel >= 1, h => h.fb.waiters < 4 * h.fb.restLevel),
        new("management_hire_cook", "management_fb", "management_fb_hire_cook", 90, Hotels.Duty.Cook, 76,
            h => h.fb.kitchen >= 1, h => h.fb.cooks < 2 * h.fb.kitchen),
        new("management_hire_manager", "management_fb", "management_fb_hire_manager", 91, Hotels.Duty.Manager, 41,
            h => h.fb.restLevel >= 1, h => h.fb is { managers: 0, restLevel: >= 1 }),
        new("management_hire_chef", "management_fb", "management_fb_hire_chef", 92, Hotels.Duty.Chef, 91,
            h => h.fb.kitchen >= 1, h => h.fb is { chef: 0, kitchen: >= 1 }),
        new("management_hire_som", "management_fb", "management_fb_hire_som", 93, Hotels.Duty.Som, 51,
            h => h.fb.cave >= 1, h => h.fb is { sommelier: 0, cave: 1 }),
        new("management_hire_bar", "management_fb", "management_fb_hire_bar", 114, Hotels.Duty.Bartender, 81,
            h => h.lobby.cafe >= 1, h => h.lobby.cafe == 1 && h.lobby.bartenders < h.lobby.Places),

        new("management_hk_hire_maid", "management_hk", "management_hk_hire_maid", 100, Hotels.Duty.Maid, 4,
            h => h.hk.status != DepartmentStatus.None, h => h.hk.maids <= 5 && h.hk.status != DepartmentStatus.None),
        new("management_hk_hire_cleaner", "management_hk", "management_hk_hire_cleaner", 101, Hotels.Duty.Cleaner, 61,
            h => h.hk.laundry == 1 || h.hk.chemic == 1, HasPlaceForCleaner),

        new("management_hr_hire", "management_hr", "management_hr_hire", 108, Hotels.Duty.Hr, 6,
            h => h.dolphin.hrSpec == 0, h => h.dolphin.hrSpec < 1),
        new("management_en_hire", "management_en", "management_en_hire", 130, Hotels.Duty.Engineer, Never,
            _ => true, h => h.engineering.engineers < 1),
        new("special_con_hire", "special", "special_hire_con", 195, Hotels.Duty.Conc, 51,
            _ => true, h => h.misc.concierges < 1),
        new("special_bell_hire", "special", "special_hire_bell", 196, Hotels.Duty.Bellboy, Never,
            _ => true, h => h.misc.bellboys <= 1),
    ];

    /// <summary>
    /// Null when no row has exactly this key; upper and lower case count as different.
    /// </summary>
    public static Vacancy? Find(string key) => Array.Find(All, vacancy => vacancy.Key == key);

    /// <summary>
    /// Filters by IsOffered alone. With restLevel 1 and four waiters the waiter's post is still
    /// listed, but 4 &lt; 4 fails in IsOpen and recruit returns false.
    /// </summary>
    public static IEnumerable<Vacancy> OfferedOn(string page, HotelModel hotel) => All.Where(v => v.Parent == page && v.IsOffered(hotel));

    /// <summary>
    /// Two cleaners for each of laundry and chemic: both at 1 allow four, both at 0 allow none.
    /// Promotions uses the same test for maids who rise to cleaner, so a change here moves both
    /// limits.
    /// </summary>
    internal static bool HasPlaceForCleaner(HotelModel hotel) => hotel.hk.cleaners < 2 * (hotel.hk.laundry + hotel.hk.chemic);
}
