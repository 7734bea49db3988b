namespace Brackenloft.Hotels;

/// <summary>
/// One walk over consecutive slots of a packed array. Saving and loading take the same walk,
/// so a field cannot be written to one slot and read from another.
/// </summary>
internal sealed class SlotWalk(int[] slots, int next, bool loading)
{
    public SlotWalk Int(ref int field)
    {
        if (loading) field = slots[next];
        else slots[next] = field;
        next++;
        return this;
    }

    // Ledgers lie in the array in several orders; each is a way of walking them.

    public void Mixed(params ReadOnlySpan<Ledger> ledgers)
    {
        foreach (var l in ledgers)
        {
            Int(ref l.DayPrev).Int(ref l.DayThis).Int(ref l.WeekPrev).Int(ref l.WeekThis).Int(ref l.MonthPrev).Int(ref l.MonthThis);
        }
    }

    public void Past(params ReadOnlySpan<Ledger> ledgers)
    {
        foreach (var l in ledgers) Int(ref l.DayPrev).Int(ref l.WeekPrev).Int(ref l.MonthPrev);
    }

    public void Running(params ReadOnlySpan<Ledger> ledgers)
    {
        foreach (var l in ledgers) Int(ref l.DayThis).Int(ref l.WeekThis).Int(ref l.MonthThis);
    }

    public void ByPeriod(ReadOnlySpan<Ledger> meters)
    {
        foreach (var m in meters) Int(ref m.DayThis);
        foreach (var m in meters) Int(ref m.DayPrev);
        foreach (var m in meters) Int(ref m.WeekThis);
        foreach (var m in meters) Int(ref m.WeekPrev);
        foreach (var m in meters) Int(ref m.MonthThis);
        foreach (var m in meters) Int(ref m.MonthPrev);
    }
}
