namespace Brackenloft.Hotels;

/// <summary>What the manager can do to somebody's pay.</summary>
public static class Wages
{
    const int Least = 10_000;

    public static void Raise(Staff staff)
    {
        staff.salary = Saturated.Int((long)staff.salary + staff.basicSalary / 10);
        staff.motivation = 100;
    }

    public static void Standardize(Staff staff) => staff.salary = staff.StandardWage;

    public static void Lower(Staff staff)
    {
        staff.salary = Math.Max(Least, staff.salary - staff.basicSalary / 10);
        staff.motivation -= staff.motivation / 2;
    }

    /// <summary>Two wages, or less if a good personnel specialist does the talking.</summary>
    public static int Severance(HotelModel hotel, Staff staff) => Saturated.Int(2L * staff.salary / Math.Max(1, hotel.dolphin.hrLvl / 2));
}
