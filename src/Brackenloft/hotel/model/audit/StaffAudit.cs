/*
 * Takes the staff through their day: DailyAudit calls Learn, Motivate, CountNotice and PayWages in
 * that order. Crew averages and yourRate still come from the last DepartmentAudit.Recount, so
 * everybody reacts to yesterday's figures and the order of the staff list does not matter.
 * Motivate may leave a motivation outside 0 to 100; PayWages can take such values, and the Recount
 * that follows clamps them. The remarks gathered on the way are numbers kept in each person's log.
 */
namespace Brackenloft.Hotels;

/// <summary>A day in the life of the staff: they learn, grumble, give notice, are paid, and pocket a spoon or two.</summary>
static class StaffAudit
{
    // Remarks on the staff card
    const int WellPaid = 566, BadlyPaid = 567, NoLockers = 568, NoCanteen = 569, SearchedByFirm = 570, Watched = 573, TemptedByPay = 595;

    /// <summary>From whom a post learns, and how slowly.</summary>
    static readonly Dictionary<int, (int Mentor, int Divisor)[]> Mentors = new()
    {
        [Duty.Admin] = [(Duty.Fom, 10), (Duty.Admin, 15)],
        [Duty.Fom] = [(Duty.Admin, 10)],
        [Duty.Booker] = [(Duty.Fom, 10), (Duty.Booker, 15)],
        [Duty.Waiter] = [(Duty.Manager, 10), (Duty.Waiter, 15)],
        [Duty.Bartender] = [(Duty.Manager, 15), (Duty.Bartender, 10)],
        [Duty.Manager] = [(Duty.Waiter, 20), (Duty.Bartender, 20), (Duty.Chef, 20)],
        [Duty.Cook] = [(Duty.Chef, 10), (Duty.Cook, 15)],
        [Duty.Chef] = [(Duty.Cook, 10)],
        [Duty.Som] = [(Duty.Waiter, 25), (Duty.Bartender, 25)],
        [Duty.Maid] = [(Duty.Maid, 10), (Duty.Cleaner, 15)],
        [Duty.Cleaner] = [(Duty.Maid, 15), (Duty.Cleaner, 10)],
        [Duty.Conc] = [(Duty.Fom, 15), (Duty.Admin, 15)],
        [Duty.Bellboy] = [(Duty.Fom, 20), (Duty.Admin, 20), (Duty.Conc, 20)],
    };

    /// <summary>Every place on the payroll gains experience, vacant ones and candidates included.</summary>
    public static void Learn(HotelModel hotel)
    {
        hotel.CountSpecialist();
        var percent = hotel.finance.budgetHR switch { 0 => 20, 1 => 50, 2 => 80, 4 => 110, 5 => 120, _ => 100 };

        foreach (var staff in hotel.hotelstaff)
        {
            var gain = hotel.dice.Roll(72_000, 149_999);
            // Posts missing from the table, such as drivers and security, learn only by
            // themselves.
            foreach (var (mentor, divisor) in Mentors.GetValueOrDefault(staff.duty, []))
            {
                // The mentor must be a post with a crew. Entering a driver, doctor or personnel
                // specialist as mentor would fail here.
                var lead = Posts.Of(mentor).Crew!.Level(hotel) - staff.level;
                // Mentors build on each other. A level 4 booker with a gain of 100,000 gets 50,000
                // from a Fom average of 9, and then 150,000 * 3 / 15 = 30,000 from bookers
                // averaging 7.
                if (lead > 0) gain += gain * lead / divisor;
            }
            if (staff.duty is Duty.Engineer or Duty.Hr)
                gain += gain / 100 * staff.motivation switch { 100 => 20, > 90 => 15, > 80 => 10, _ => 0 };
            // One per cent for each person on the staff, so 40 people add about 40 per cent.
            if (staff.duty == Duty.Hr) gain += gain / 100 * hotel.dolphin.totalStaff;
            staff.Learn(gain / 100 * percent);
        }
    }

    public static void Motivate(HotelModel hotel)
    {
        foreach (var staff in hotel.hotelstaff)
        {
            // The log is emptied here, before the day's remarks go in. PayWages adds to it later,
            // so it must not run before this.
            staff.log.Clear();
            if (!staff.Employed) continue;
            staff.motivation = Motivation(hotel, staff);

            var odds = staff.motivation switch { >= 90 => 5_000, >= 80 => 1_000, >= 70 => 800, >= 60 => 500, >= 50 => 300, >= 40 => 200, >= 30 => 150, >= 20 => 100, >= 10 => 50, _ => 10 };
            // The unhappier somebody is, the likelier the 1: below 10 it is one number out of 1 to
            // 9. Someone already on notice still rolls, but his notice does not start again.
            if (hotel.dice.Roll(1, odds - 1) == 1 && staff.leaveTime == Staff.Staying) staff.leaveTime = Staff.Notice;
        }
    }

    /// <summary>Today's motivation, still free to leave the range of 0 to 100. Reckoned in tenths.</summary>
    static int Motivation(HotelModel hotel, Staff staff)
    {
        var tenths = 10 * staff.motivation + Pay(staff) + Comfort(hotel, staff);
        // Suspicion takes a percentage of the sum so far, so it has to come after pay and comfort
        // and before the influence of colleagues.
        tenths = Suspicion(hotel, staff, tenths);
        tenths += Company(hotel, staff);
        // hrLvl keeps the level of the last specialist after he has left
        if (hotel.dolphin.hrLvl >= 3) tenths += 10 * hotel.dolphin.hrLvl;
        // The manager's reputation scales the whole result. With 700 tenths and a yourRate of 800
        // the 6 per cent add 42, and 742 tenths become 74.
        return (tenths + tenths / 100 * ManagerPercent(hotel.dolphin.yourRate)) / 10;
    }

    static int Pay(Staff staff)
    {
        var standard = staff.StandardWage;
        if (staff.salary == standard || staff.salary <= 0 || standard <= 0) return 0;
        var generous = staff.salary > standard;
        staff.log.Add(generous ? WellPaid : BadlyPaid);
        // Any step off the standard costs or brings at least 150 tenths, and the distance adds to
        // it. With a standard of 20,000, a salary of 30,000 gives +225 and one of 10,000 gives
        // -300.
        return generous ? (int)(staff.salary * 150L / standard) : -(int)(standard * 150L / staff.salary);
    }

    static int Comfort(HotelModel hotel, Staff staff)
    {
        var area = hotel.staffarea;
        var tenths = 0;
        if (area is { lockers: 1, healthLockers: > 0 }) tenths += 30;
        else
        {
            // The better the employee, the more he minds what is lacking. Without lockers, canteen
            // and common room, level 5 loses 150 + 250 + 25 = 425 tenths.
            tenths -= 30 * staff.level;
            staff.log.Add(NoLockers);
        }
        if (area is { cantine: 1, healthCantine: > 0 }) tenths += 10 * hotel.finance.budgetFB;
        else
        {
            tenths -= 50 * staff.level;
            staff.log.Add(NoCanteen);
        }
        return tenths + (area is { commonRoom: 1, healthRoom: > 0 } ? 50 : -5 * staff.level);
    }

    static int Suspicion(HotelModel hotel, Staff staff, int tenths)
    {
        var security = hotel.security;
        // The remarks are numbered in a row, so a chop of 1 to 3 gives 570 to 572. Control begins
        // at level 2 with 573.
        if (security.chop > 0) staff.log.Add(SearchedByFirm + security.chop - 1);
        tenths -= tenths / 100 * security.chop switch { 1 => 2, 2 => 10, 3 => 15, _ => 0 };
        if (security.control > 1) staff.log.Add(Watched + security.control - 2);
        // The second cut works on what the first left: 1,000 tenths with chop and control both at
        // 3 fall to 850 and then to 730.
        return tenths - tenths / 100 * security.control switch { 2 => 5, 3 => 15, _ => 0 };
    }

    /// <summary>Colleagues pull everybody towards their own mood of yesterday.</summary>
    static int Company(HotelModel hotel, Staff staff)
    {
        return staff.duty switch
        {
            Duty.Admin => 2 * Pull(Duty.Admin) + Boss(Duty.Fom),
            Duty.Fom => Pull(Duty.Admin),
            Duty.Booker => 2 * Pull(Duty.Booker),
            Duty.Waiter => 2 * Pull(Duty.Waiter) + Boss(Duty.Manager),
            Duty.Bartender => 2 * Pull(Duty.Bartender) + Boss(Duty.Manager),
            Duty.Manager => PullIfAny(Duty.Waiter) + PullIfAny(Duty.Bartender),
            Duty.Cook => 2 * Pull(Duty.Cook) + Boss(Duty.Chef),
            Duty.Chef => Pull(Duty.Cook),
            Duty.Maid => 2 * Pull(Duty.Maid) + PullIfAny(Duty.Cleaner),
            Duty.Cleaner => PullIfAny(Duty.Maid) + 2 * Pull(Duty.Cleaner),
            _ => 0,
        };

        Crew CrewOf(int duty) => Posts.Of(duty).Crew!;
        // A distance in points is added as tenths, so a crew average of 80 pulls somebody at 60 up
        // by 20 tenths, or two points.
        int Pull(int duty) => CrewOf(duty).Motivation(hotel) - staff.motivation;
        int PullIfAny(int duty) => CrewOf(duty).Count(hotel) > 0 ? Pull(duty) : 0;

        // A master is worth following, a boss who knows less is not
        int Boss(int duty)
        {
            if (CrewOf(duty).Count(hotel) < 1) return 0;
            var lead = CrewOf(duty).Level(hotel) - staff.level;
            // A boss who leads by 5 levels adds 50 tenths and one who is a level behind takes 10
            // away; a lead of 0 to 3 changes nothing beyond the pull.
            return 2 * Pull(duty) + (lead is >= 4 or < 0 ? 10 * lead : 0);
        }
    }

    static int ManagerPercent(int yourRate) => yourRate switch { > 950 => 10, > 850 => 8, > 750 => 6, > 650 => 4, > 550 => 2, > 450 => 0, > 350 => -2, > 250 => -4, > 150 => -6, > 50 => -8, _ => -10 };

    public static void CountNotice(HotelModel hotel)
    {
        foreach (var staff in hotel.hotelstaff)
        {
            if (!staff.Employed) continue;
            staff.workTime = Saturated.Int((long)staff.workTime + Clock.Day);
            staff.workTimeTotal = Saturated.Int((long)staff.workTimeTotal + Clock.Day);
            // Only those on notice go on to the countdown. Motivate ran just before, so notice
            // given today already loses its first day here.
            if (staff.leaveTime > Staff.Notice) continue;
            staff.leaveTime -= Clock.Day;
            if (staff.leaveTime <= 0) staff.Leave();
        }
    }

    /// <summary>Wages by the day, and what the unhappy and the underpaid carry home.</summary>
    public static void PayWages(HotelModel hotel)
    {
        var temptation = 0L;
        foreach (var staff in hotel.hotelstaff)
        {
            if (!staff.Employed) continue;
            hotel.finance.salary.Add(staff.salary / 30);
            // Today's motivation is not clamped yet, but the outer cases catch it: above 100
            // counts as 0 and below 0 as 100.
            temptation += staff.motivation switch { > 90 => 0, > 80 => 10, > 70 => 20, > 60 => 40, > 50 => 50, > 40 => 60, > 30 => 70, > 20 => 80, > 10 => 90, _ => 100 };
            if (staff.salary <= 0 || staff.salary >= staff.StandardWage) continue;
            // The worse the pay, the greater the temptation: half the standard wage adds 200. The
            // check above also keeps a salary of 0 out of the division.
            temptation += staff.StandardWage * 100L / staff.salary;
            staff.log.Add(TemptedByPay);
        }

        // A roll of 50 with a temptation of 300 and an opportunity of 88 makes 150 * 88 = 13,200.
        var missing = hotel.dice.Roll(10, 100) * temptation / 100 * Opportunity(hotel.security);
        hotel.finance.inventoryThisMonth = Saturated.Int(hotel.finance.inventoryThisMonth + missing);
    }

    /// <summary>Per cent of the thefts that security lets happen.</summary>
    static int Opportunity(Security security)
    {
        // Equipment that has broken down prevents nothing, whatever its level.
        var equipment = security.equipmentHealth > 0 ? security.equipment : 0;
        var prevented = security.chop switch { 1 => 12, 2 => 22, 3 => 50, _ => 0 } + Prevented(security.control) + Prevented(equipment);
        // All three measures at level 3 prevent 50 + 33 + 33 = 116 per cent, so the result is held
        // at 0; a negative one would bring goods back.
        return Math.Max(0, 100 - prevented);

        static int Prevented(int level) => level switch { 1 => 12, 2 => 22, 3 => 33, _ => 0 };
    }
}
