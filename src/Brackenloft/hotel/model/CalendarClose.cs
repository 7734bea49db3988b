/*
 * Closes the ledgers by week and by month and settles what depends on the closed figures. Month
 * works from the MonthPrev totals, so closing comes first in it, and PayDay reads the same totals
 * for the manager's bonus. Sums are made in long and brought back through Saturated.Int.
 */
namespace Brackenloft.Hotels;

/// <summary>What weeks and months bring: closed books, the owner's share, new budgets, the manager's pay.</summary>
public static class CalendarClose
{
    public static void Week(HotelModel hotel)
    {
        foreach (var ledger in AllLedgers(hotel)) ledger.CloseWeek();
    }

    public static void Month(HotelModel hotel)
    {
        var (dolphin, finance, misc) = (hotel.dolphin, hotel.finance, hotel.misc);
        foreach (var ledger in AllLedgers(hotel)) ledger.CloseMonth();

        // Last month's share joins the debt before the next line overwrites it.
        dolphin.vovanDebt = Saturated.Int((long)dolphin.vovanDebt + dolphin.vovanMoneyThisMonth);
        // Dividing first drops the remainder: an income of 12,345 at 10 per cent gives 123 * 10 =
        // 1,230.
        dolphin.vovanMoneyThisMonth = Saturated.Int((long)dolphin.vovanPercent * (finance.inTOTAL.MonthPrev / 100));

        finance.budgetFO = finance.budgetFOnextmonth;
        finance.budgetFB = finance.budgetFBnextmonth;
        finance.budgetHK = finance.budgetHKnextmonth;
        finance.budgetHR = finance.budgetHRnextmonth;
        finance.budgetEN = finance.budgetENnextmonth;
        misc.budgetAds = misc.budgetAdsNextmonth;
        misc.budgetLoyalty = misc.budgetLoyaltyNextmonth;
        misc.budgetTransfer = misc.budgetTransferNextmonth;
        misc.budgetConcierge = misc.budgetConciergeNextmonth;

        // What went missing counts among last month's costs, but not for the owner's share
        (finance.inventoryPrevMonth, finance.inventoryThisMonth) = (finance.inventoryThisMonth, 0);
        dolphin.money = Saturated.Int((long)dolphin.money - finance.inventoryPrevMonth);
        finance.outTOTAL.MonthPrev = Saturated.Int((long)finance.outTOTAL.MonthPrev + finance.inventoryPrevMonth);
    }

    public static void PayDay(HotelModel hotel)
    {
        const int wage = 30_000, advance = 20_000;
        var (dolphin, finance) = (hotel.dolphin, hotel.finance);

        var profit = (long)finance.inTOTAL.MonthPrev - finance.outTOTAL.MonthPrev;
        // After a month of losses the last bonus is paid once more
        if (profit > 0) dolphin.yourZPpercent = Saturated.Int(profit / 1_000);
        // The advance added here is the one left by the previous pay day; the new one is set only
        // afterwards. A profit of 120,000 makes a bonus of 120.
        dolphin.yourZP = Saturated.Int((long)dolphin.yourZP + dolphin.avans + wage + dolphin.yourZPpercent);
        dolphin.avans = advance;
    }

    /// <summary>
    /// Week and Month both walk this list, so a ledger left out of it is closed by neither.
    /// </summary>
    static IEnumerable<Ledger> AllLedgers(HotelModel hotel) => [
        .. hotel.finance.Incomes, hotel.finance.inTOTAL, .. hotel.finance.Costs, .. hotel.misc.Costs, hotel.finance.outTOTAL,
        .. hotel.energy.Meters, .. hotel.boiler.HotMeters, .. hotel.boiler.ColdMeters,
    ];
}
