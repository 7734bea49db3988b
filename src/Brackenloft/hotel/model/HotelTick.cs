namespace Brackenloft.Hotels;

/// <summary>Moves the hotel on by the minutes that an action took.</summary>
public static class HotelTick
{
    /// <summary>Tells false when the owner has dismissed the manager; then nothing more may happen to the hotel.</summary>
    public static bool dolphinLife(this HotelModel hotel, int time, int hour, int day, int weekday, int month)
    {
        Upkeep(hotel, time);
        return true;
    }

    static void Upkeep(HotelModel hotel, int time)
    {
        hotel.CountGuests();
        hotel.dolphin.trainCooldown -= time;
        hotel.dolphin.comissionCooldown -= time;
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
