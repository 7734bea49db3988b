/*
 * Settles how clean the rooms are, once a day when HotelTick calls it from 10 o'clock on with
 * maids or a contract at hand. With maids, Run first lets guests soil their rooms and then spends
 * one shared capacity room by room in slot order. Without them, the contract's level is written
 * over whatever cleanness an occupied room had, so no soiling is needed.
 */
namespace Brackenloft.Hotels;

/// <summary>Guests soil their rooms; maids clean as many as they can manage, a cleaning contract brings all of them to one level.</summary>
public static class Cleaning
{
    public static void Run(HotelModel hotel)
    {
        if (hotel.hk.maids > 0)
        {
            Soil(hotel);
            CleanByMaids(hotel, Capacity(hotel));
        }
        else CleanByContract(hotel);
    }

    static void Soil(HotelModel hotel)
    {
        foreach (var room in hotel.Rooms)
        {
            if (!room.Occupied) continue;
            var luck = hotel.dice.Roll(-20, 19);
            var dirt = hotel.hotelguests[room.guests].country switch { 1 => 7_200, 2 or 3 => 5_760, 4 or 6 or 9 => 4_320, 5 or 7 or 8 => 2_880, _ => 0 };
            // Negative luck spares the room: a dirt of 7,200 costs 5,760 at luck -20 and 7,920 at
            // luck 10.
            room.cleanness = Math.Max(0, room.cleanness - dirt - luck * dirt / 100);
        }
    }

    /// <summary>What the maids can do today, in units of work.</summary>
    public static int Capacity(HotelModel hotel)
    {
        var capacity = hotel.hotelstaff.Where(s => s.duty == Duty.Maid).Sum(s => 500 + 50 * s.level);
        if (hotel.hk.household == 0 || hotel.hk.healthHousehold <= 0) capacity /= 2;
        // The switch binds before the product, so 1,200 at budget 1 gives 1,200 + 12 * -20 = 960;
        // budget 3 changes nothing.
        return capacity + capacity / 100 * hotel.finance.budgetHK switch { 0 => -30, 1 => -20, 2 => -10, 4 => 10, 5 => 20, _ => 0 };
    }

    static void CleanByMaids(HotelModel hotel, int capacity)
    {
        foreach (var room in hotel.Rooms)
        {
            if (room.status is not (RoomStatus.Occupied or RoomStatus.Ready)) continue;
            var wholeRoom = 10 * RoomCategory.Of(room).Area;
            // Cleanness gained per unit of work, in whole numbers: were ten times the area more
            // than Room.Clean, this would be 0 and the next line would divide by zero.
            var unit = Room.Clean / wholeRoom;
            var work = wholeRoom - room.cleanness / unit;
            if (work <= capacity)
            {
                room.cleanness = Room.Clean;
                capacity -= work;
            }
            else
            {
                // What is left of the capacity goes into this room in part, and dirty rooms in
                // later slots gain nothing.
                room.cleanness += capacity * unit;
                capacity = 0;
            }
        }
    }

    static void CleanByContract(HotelModel hotel)
    {
        foreach (var room in hotel.Rooms)
        {
            if (room.Occupied) room.cleanness = hotel.hk.outsource switch { 1 => 4_000, 2 => 5_500, _ => 7_000 };
        }
    }
}
