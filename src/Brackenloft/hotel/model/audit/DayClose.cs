/*
 * Ends the audit by turning the day's meters and budgets into costs, closing every ledger and
 * changing the cash by the difference. Run has to price the meters and spend the budgets first,
 * because Close adds up what the ledgers hold for the day and then books them. It also has to come
 * after the other audit steps, whose income and costs would otherwise miss the day.
 */
namespace Brackenloft.Hotels;

/// <summary>Closes the day's books and moves the money.</summary>
static class DayClose
{
    // Roubles a day by budget level
    static readonly int[] FrontOffice = [0, 250, 500, 1_000, 2_000, 4_000], Food = [0, 333, 667, 1_333, 2_667, 5_333];
    static readonly int[] Housekeeping = [0, 167, 329, 660, 1_320, 2_640], Personnel = [0, 117, 235, 470, 940, 1_960];
    static readonly int[] Maintenance = [0, 133, 266, 532, 1_064, 2_133];
    static readonly int[] Advertising = [0, 1_000, 3_333, 8_334], Loyalty = [0, 667, 1_667, 3_333], Transfer = [0, 3_333, 6_667, 16_667];

    public static void Run(HotelModel hotel)
    {
        var (dolphin, finance) = (hotel.dolphin, hotel.finance);
        PriceMeters(hotel);
        SpendBudgets(hotel);

        var income = Close(finance.Incomes, finance.inTOTAL);
        // The costs lie in two places, finance and misc, and are joined here so that one total
        // covers both.
        var costs = Close([.. finance.Costs, .. hotel.misc.Costs], finance.outTOTAL);
        finance.inALL = Saturated.Int((long)finance.inALL + income);
        finance.outALL = Saturated.Int((long)finance.outALL + costs);
        // The sum is reckoned in long and only then cut to int, so a very rich hotel stops at the
        // upper edge.
        dolphin.money = Saturated.Int((long)dolphin.money + income - costs);
        finance.auditDay = 0;
    }

    static int Close(Ledger[] lines, Ledger total)
    {
        foreach (var line in lines)
        {
            // The line must be added to the total before Book closes its day.
            total.Add(line.DayThis);
            line.Book();
        }
        total.Book();
        // The total has just been booked too, so the day's sum is now found in DayPrev.
        return total.DayPrev;
    }

    static void PriceMeters(HotelModel hotel)
    {
        var (dolphin, finance, energy, boiler) = (hotel.dolphin, hotel.finance, hotel.energy, hotel.boiler);
        finance.energy.DayThis = Price(energy.Meters, dolphin.energyCity, 100_000);
        finance.hotwater.DayThis = Price(boiler.HotMeters, dolphin.hotWaterCity, 1_000);
        finance.coldwater.DayThis = Price(boiler.ColdMeters, dolphin.coldWaterCity, 1_000);
    }

    static int Price(Ledger[] meters, int tariff, int units)
    {
        // The use has to be read before the meters are booked in the next step. A use of 288,000
        // at a tariff of 645 per 100,000 costs 1,857.
        var used = meters.Sum(m => (long)m.DayThis);
        foreach (var meter in meters) meter.Book();
        return Saturated.Int(used * tariff / units);
    }

    static void SpendBudgets(HotelModel hotel)
    {
        var (finance, misc) = (hotel.finance, hotel.misc);
        // The amounts are assigned, not added, so they replace whatever the day's slot held.
        finance.spentFO.DayThis = FrontOffice[finance.budgetFO];
        finance.spentFB.DayThis = hotel.fb.status != DepartmentStatus.None ? Food[finance.budgetFB] : 0;
        // Housekeeping spends its budget only while it works and engineering only with an
        // engineer, while an idle restaurant still pays for food.
        finance.spentHK.DayThis = hotel.hk.status == DepartmentStatus.Working ? Housekeeping[finance.budgetHK] : 0;
        finance.spentHR.DayThis = Personnel[finance.budgetHR];
        finance.spentEN.DayThis = hotel.engineering.engineers > 0 ? Maintenance[finance.budgetEN] : 0;
        misc.spentAds.DayThis = Advertising[misc.budgetAds];
        misc.spentLoyalty.DayThis = Loyalty[misc.budgetLoyalty];
        misc.spentTransfer.DayThis = Transfer[misc.budgetTransfer];
    }
}
