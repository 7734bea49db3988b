namespace Brackenloft;

/// <summary>The calendar side of the job at the Silver Palace bar: two day shifts, two off, two nights, two off, and the pay.</summary>
public static class BarJob
{
    const int ShiftPay = 1500, MissedShiftsAllowed = 4;

    /// <summary>A work day counts as missed until its shift is worked.</summary>
    public static void NextDay(gameMaster gm)
    {
        gm.work_cycle = gm.work_cycle >= 8 ? 1 : gm.work_cycle + 1;
        if (gm.work_cycle is 1 or 2 or 5 or 6) gm.progul += 1;
    }

    public static void SetDayKind(gameMaster gm)
    {
        if (gm.work_cycle is < 0 or > 8) return;
        gm.shift_day = gm.work_cycle is 1 or 2;
        gm.shift_night = gm.work_cycle is 5 or 6;
        gm.day_off = gm.work_cycle is 3 or 4 or 7 or 8;
    }

    /// <summary>Line of the status texts that tells today's rota; 0 when there is none.</summary>
    public static int RotaLine(gameMaster gm) => gm.work_cycle switch
    {
        1 => Bands.Pick(gm.hour, (20, 91), (10, 96), (0, 86)),
        2 => Bands.Pick(gm.hour, (20, 97), (10, 96), (0, 87)),
        3 or 7 => 94,
        4 => 93,
        5 => gm.hour >= 22 ? 96 : 88,
        6 => gm.hour >= 22 ? 96 : 89,
        8 => 90,
        _ => 0,
    };

    /// <summary>Dismissal after five missed shifts, though never in the middle of one; then the monthly pay.</summary>
    public static void Settle(gameMaster gm)
    {
        if (gm.progul > MissedShiftsAllowed && gm.scene != SceneNumber.BarShift) Dismiss(gm);
        if (!gm.silverWork) return;

        if (gm.day > 26) gm.zp_raschet = true;
        if (!gm.zp_raschet) return;
        if (!gm.debitCardRub)
        {
            WorkOutSalary(gm); // waits at the pay desk
        }
        else if (gm.day <= 10)
        {
            WorkOutSalary(gm);
            gm.cardRub += gm.salary;
            gm.total_salary += gm.salary;
            gm.salary = 0;
        }
    }

    static void Dismiss(gameMaster gm)
    {
        gm.silverWork = gm.sobesed = gm.zp_raschet = false;
        gm.income = gm.salary = gm.shifts = gm.work_cycle = gm.progul = 0;
        gm.uval = 1;
        SetDayKind(gm);
    }

    static void WorkOutSalary(gameMaster gm)
    {
        gm.salary += gm.income / 100 * 2 + gm.shifts * ShiftPay;
        gm.total_income += gm.income;
        gm.income = gm.shifts = 0;

        gm.shtraf = gm.progul * ShiftPay;
        if (gm.salary < gm.shtraf)
        {
            gm.shtraf -= gm.salary;
            gm.salary = 0;
        }
        else
        {
            gm.salary -= gm.shtraf;
            gm.shtraf = gm.progul = 0;
        }

        var paidFines = Math.Min(gm.salary, gm.fines);
        gm.salary -= paidFines;
        gm.fines -= paidFines;
        gm.zp_raschet = false;
    }
}
