namespace Brackenloft.Hotels;

/// <summary>Candidates come three at a time. They wait in the last places of the payroll until the next ones are asked for.</summary>
public sealed class Recruiting(HotelModel hotel)
{
    public const int FirstCandidate = 297, Candidates = 3;

    public void Invite(Vacancy vacancy)
    {
        for (var i = 0; i < Candidates; i++) vacancies(hotel.hotelstaff[FirstCandidate + i], vacancy);
    }

    void vacancies(Staff candidate, Vacancy vacancy)
    {
        var dice = hotel.dice;
        candidate.Leave();
        candidate.duty = Duty.Candidate;
        candidate.sex = dice.Roll(1, 100) >= vacancy.FemaleFrom ? 2 : 1;
        candidate.name = dice.Roll(0, Staff.FirstNames - 1);
        candidate.lastName = dice.Roll(0, Staff.Surnames - 1);
        // Nobody can judge people much better than himself
        candidate.level = Math.Min(10, dice.Roll(0, hotel.dolphin.hrLvl + 1));
        candidate.exp = Staff.ExperienceOf(candidate.level);
        candidate.motivation = 100;
        candidate.basicSalary = Posts.Of(vacancy.Duty).Wage(hotel);
        candidate.salary = candidate.StandardWage;
        candidate.leaveTime = Staff.Staying;
    }

    /// <param name="number">0 to 2.</param>
    /// <returns>False while there is no place for one more.</returns>
    public bool recruit(int number, Vacancy vacancy)
    {
        var (staff, candidate) = (hotel.hotelstaff, FirstCandidate + number);
        var place = Array.FindIndex(staff, s => s.duty == Duty.None);
        if (!vacancy.IsOpen(hotel) || place < 0) return false;

        (staff[place], staff[candidate]) = (staff[candidate], staff[place]);
        staff[place].duty = vacancy.Duty;
        Posts.Of(vacancy.Duty).Count(hotel)++;
        // An engineer of the hotel's own takes over from the firm
        if (vacancy.Duty == Duty.Engineer) hotel.engineering.outsource = 0;
        return true;
    }
}
