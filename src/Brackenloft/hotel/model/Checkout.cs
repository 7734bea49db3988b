namespace Brackenloft.Hotels;

/// <summary>A night has passed: the manager's own room is given back, and guests whose stay is over leave.</summary>
public static class Checkout
{
    public static void Run(HotelModel hotel)
    {
        if (hotel.dolphin.yourRoom > 0)
        {
            FreeRooms(hotel, Room.Player);
            hotel.dolphin.yourRoom = 0;
        }

        for (var i = 0; i < hotel.hotelguests.Length; i++)
        {
            var guest = hotel.hotelguests[i];
            if (--guest.days > 0) continue;
            FreeRooms(hotel, i);
            guest.Clear();
        }
    }

    static void FreeRooms(HotelModel hotel, int holder)
    {
        foreach (var room in hotel.Rooms)
        {
            if (room.guests == holder) room.Free();
        }
    }
}
