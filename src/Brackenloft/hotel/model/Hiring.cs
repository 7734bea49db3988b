/*
 * Creates the hotel for a manager who has just been taken on. Hire builds an empty model, has
 * createStartPackage fill the first staff and room slots, and then packs the result into the
 * game's state, so the filling must come before the saving.
 */
namespace Brackenloft.Hotels;

/// <summary>The hotel as a new manager finds it.</summary>
public static class Hiring
{
    /// <summary>The manager takes over: a fresh hotel, which owes nothing for the time before him.</summary>
    public static HotelModel Hire(gameMaster gm, IDice dice)
    {
        var hotel = new HotelModel(gm, dice);
        hotel.createStartPackage();
        gm.dolphinwork = true;
        // Besides packing the copy, this sets the hotel's clock to the world's and clears the
        // waiting time, so CatchUp finds nothing to live through.
        hotel.saveToGM();
        return hotel;
    }

    /// <summary>Two administrators and three plain rooms.</summary>
    public static void createStartPackage(this HotelModel hotel)
    {
        var dice = hotel.dice;
        // Staff.FirstNames and Staff.Surnames lie one past the names drawn for the second
        // administrator, so this name can't be drawn there; HotelCheck accepts both as the upper
        // ends.
        Take(hotel, 0, Staff.FirstNames, Staff.Surnames, level: 0, Staff.Forever);
        Take(hotel, 1, dice.Roll(0, Staff.FirstNames - 1), dice.Roll(0, Staff.Surnames - 1), level: 1, Staff.Staying);
        // Take leaves this count alone, so it has to match the number of calls above.
        hotel.fo.administrators = 2;

        var standart = RoomCategory.Of(1);
        foreach (var room in hotel.Rooms.Take(3))
        {
            room.floor = 2;
            room.category = standart.Number;
            room.health = standart.NominalHealth;
            room.cleanness = Room.Clean;
            room.Free();
            // Runs once per room, so floor 2 loses three times the area in all.
            hotel.dolphin.floor_2_freeSquare -= standart.Area;
        }
    }

    static void Take(HotelModel hotel, int slot, int name, int lastName, int level, int leaveTime)
    {
        var admin = hotel.hotelstaff[slot];
        admin.duty = Duty.Admin;
        admin.sex = 2;
        admin.name = name;
        admin.lastName = lastName;
        admin.exp = Staff.ExperienceOf(level);
        admin.level = level;
        admin.motivation = 100;
        admin.basicSalary = hotel.dolphin.wageAdmin;
        admin.salary = admin.StandardWage;
        admin.leaveTime = leaveTime;
    }
}
