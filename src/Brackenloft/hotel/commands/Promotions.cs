namespace Brackenloft.Hotels;

/// <summary>A way up within a department.</summary>
/// <param name="IsOpen">Whether the better post is vacant.</param>
/// <param name="Entry">The text afterwards.</param>
public sealed record Career(int From, int To, Predicate<HotelModel> IsOpen, int Entry);

/// <summary>Experienced people can get a better post, in which they begin two levels lower.</summary>
public sealed class Promotions(HotelModel hotel)
{
    const int LeastLevel = 5, StepsBack = 2;

    static readonly Career[] Careers = [
        new(Duty.Admin, Duty.Fom, h => h.fo.fom == 0, 142),
        new(Duty.Waiter, Duty.Manager, h => h.fb.managers == 0, 143),
        new(Duty.Cook, Duty.Chef, h => h.fb.chef == 0, 144),
        new(Duty.Maid, Duty.Cleaner, Vacancy.HasPlaceForCleaner, 145),
    ];

    /// <summary>Null for somebody who cannot rise now.</summary>
    public Career? CareerOf(Staff staff) =>
        staff.level < LeastLevel ? null : Array.Find(Careers, career => career.From == staff.duty && career.IsOpen(hotel));

    public IEnumerable<Staff> Promotable => hotel.hotelstaff.Where(staff => CareerOf(staff) != null);

    public void promotion(Staff staff, Career career)
    {
        var post = Posts.Of(career.To);
        post.Count(hotel)++;
        staff.duty = career.To;
        staff.motivation = 100;
        staff.level -= StepsBack;
        staff.exp = Staff.ExperienceOf(staff.level);
        staff.basicSalary = post.Wage(hotel);
        staff.salary = staff.StandardWage;
        // Whoever was about to leave stays
        if (staff.leaveTime != Staff.Forever) staff.leaveTime = Staff.Staying;
        staff.workTime = 0;
    }
}
