namespace Brackenloft.Hotels;

/// <summary>The books: income, costs, and the budget levels of this month and the next.</summary>
public sealed class Finance
{
    // Arming flags of the audit and of the calendar's closings
    public int auditDay, auditWeek, auditMonth;

    // Rooms, restaurant, room service, lobby bar, laundry, dry cleaning, spa
    public readonly Ledger inFo = new(), inRe = new(), inRs = new(), inLb = new(), inLa = new(), inCh = new(), inSpa = new();
    public readonly Ledger inTOTAL = new();
    /// <summary>All income since the manager took over.</summary>
    public int inALL;
    public int wageLevel, motivationCalc;

    public readonly Ledger energy = new(), coldwater = new(), hotwater = new(), dieselKettle = new(), gasKettle = new();
    public readonly Ledger cantine = new(), music = new();

    // Budgets by department: the level in force, the level chosen for next month, the money spent
    public int budgetFO = 3, budgetFB = 3, budgetHK = 3, budgetHR = 3, budgetEN = 3;
    public int budgetFOnextmonth = 3, budgetFBnextmonth = 3, budgetHKnextmonth = 3, budgetHRnextmonth = 3, budgetENnextmonth = 3;
    public readonly Ledger spentFO = new(), spentFB = new(), spentHK = new(), spentHR = new(), spentEN = new();

    // Contracts: cleaning, laundry done outside, the security firm, maintenance
    public readonly Ledger outsourceHK = new(), outsourceLA = new(), outsourceSEC = new(), outsourceEN = new();
    public readonly Ledger salary = new();

    /// <summary>What went missing; charged when the month closes.</summary>
    public int inventoryPrevMonth, inventoryThisMonth;
    public readonly Ledger outTOTAL = new();
    public int outALL;

    /// <summary>The seven sources of income, without their total.</summary>
    public Ledger[] Incomes { get; }
    /// <summary>The costs kept here, without their total; four more are in <see cref="Misc"/>.</summary>
    public Ledger[] Costs { get; }

    public Finance()
    {
        Incomes = [inFo, inRe, inRs, inLb, inLa, inCh, inSpa];
        Costs = [
            energy, coldwater, hotwater, dieselKettle, gasKettle, cantine, music,
            outsourceHK, outsourceLA, outsourceSEC, outsourceEN,
            spentFO, spentFB, spentHK, spentHR, spentEN, salary,
        ];
    }

    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref auditDay).Int(ref auditWeek).Int(ref auditMonth);
        walk.Mixed(Incomes);
        walk.Mixed(inTOTAL);
        walk.Int(ref inALL).Int(ref wageLevel).Int(ref motivationCalc);
        walk.Past(energy, coldwater, hotwater, dieselKettle, gasKettle, cantine, music);
        walk.Running(energy, coldwater, hotwater, dieselKettle, gasKettle, cantine, music);
        walk.Int(ref budgetFO).Past(spentFO);
        walk.Int(ref budgetFB).Past(spentFB);
        walk.Int(ref budgetHK).Past(spentHK);
        walk.Int(ref budgetHR).Past(spentHR);
        walk.Int(ref budgetEN).Past(spentEN);
        walk.Running(spentFO, spentFB, spentHK, spentHR, spentEN);
        walk.Int(ref budgetFOnextmonth).Int(ref budgetFBnextmonth).Int(ref budgetHKnextmonth);
        walk.Int(ref budgetHRnextmonth).Int(ref budgetENnextmonth);
        walk.Past(outsourceHK, outsourceLA, outsourceSEC, outsourceEN);
        walk.Running(outsourceHK, outsourceLA, outsourceSEC, outsourceEN);
        walk.Past(salary);
        walk.Running(salary);
        walk.Int(ref inventoryPrevMonth).Int(ref inventoryThisMonth);
        walk.Mixed(outTOTAL);
        walk.Int(ref outALL);
    }
}
