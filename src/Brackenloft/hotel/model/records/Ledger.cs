namespace Brackenloft.Hotels;

/// <summary>One kind of income, cost or consumption: today so far, yesterday, and the same for weeks and months.</summary>
public sealed class Ledger
{
    public int DayThis, DayPrev, WeekThis, WeekPrev, MonthThis, MonthPrev;

    public void Add(long amount) => DayThis = Saturated.Int(DayThis + amount);

    public void Book()
    {
        DayPrev = DayThis;
        WeekThis = Saturated.Int((long)WeekThis + DayThis);
        MonthThis = Saturated.Int((long)MonthThis + DayThis);
        DayThis = 0;
    }

    public void CloseWeek() => (WeekPrev, WeekThis) = (WeekThis, 0);

    public void CloseMonth() => (MonthPrev, MonthThis) = (MonthThis, 0);
}
