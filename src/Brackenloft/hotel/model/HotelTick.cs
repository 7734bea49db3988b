namespace Brackenloft.Hotels;

/// <summary>Moves the hotel on by the minutes that an action took.</summary>
public static class HotelTick
{
    const int MoneyLimit = 2_000_000_000;

    /// <summary>
    /// Daily, weekly and monthly phases run in the first call of their time; an earlier call must have armed them.
    /// Tells false when the owner has dismissed the manager; then nothing more may happen to the hotel.
    /// </summary>
    public static bool dolphinLife(this HotelModel hotel, int time, int hour, int day, int weekday, int month)
    {
        var (dolphin, fo, hk, finance) = (hotel.dolphin, hotel.fo, hotel.hk, hotel.finance);
        var someoneCleans = hk.maids > 0 || hk.outsource > 0;

        Phase(ref fo.bookcheck, hour >= 14, CheckIn.Run, hotel, rearm: hour <= 13);
        Phase(ref hk.dailyclean, hour >= 10 && someoneCleans, Cleaning.Run, hotel, rearm: hour <= 9);
        Phase(ref fo.reviews, hour >= 11, Reviews.Run, hotel, rearm: hour <= 10);
        Phase(ref fo.checkout, hour >= 11, Checkout.Run, hotel, rearm: hour <= 10);

        Upkeep(hotel, time);

        if (finance.auditDay == 1 && hour >= 8 && !DailyAudit.Run(hotel, month)) return false;
        if (hour <= 7) finance.auditDay = 1;

        Phase(ref finance.auditWeek, weekday == 1, CalendarClose.Week, hotel, rearm: weekday >= 2);
        Phase(ref finance.auditMonth, day == 1, CalendarClose.Month, hotel, rearm: day >= 3);
        Phase(ref dolphin.yourZPaudit, day == 2, CalendarClose.PayDay, hotel, rearm: day >= 3);

        dolphin.rating = Math.Clamp(dolphin.rating, 0, 1_000);
        dolphin.yourRate = Math.Clamp(dolphin.yourRate, 0, 1_000);
        dolphin.money = Math.Min(dolphin.money, MoneyLimit);
        return true;
    }

    static void Phase(ref int armed, bool due, Action<HotelModel> run, HotelModel hotel, bool rearm)
    {
        if (armed == 1 && due)
        {
            run(hotel);
            armed = 0;
        }
        if (rearm) armed = 1;
    }

    static void Upkeep(HotelModel hotel, int time)
    {
        hotel.CountGuests();
        hotel.dolphin.trainCooldown = Saturated.Int((long)hotel.dolphin.trainCooldown - time);
        hotel.dolphin.comissionCooldown = Saturated.Int((long)hotel.dolphin.comissionCooldown - time);
        foreach (var room in hotel.Rooms)
        {
            if (room.status is RoomStatus.Building or RoomStatus.Repair)
            {
                room.construction -= time;
                if (room.construction <= 0) room.FinishWork();
            }
            else room.construction = 0;
        }
        Timers.CountDown(hotel, time);
    }
}
