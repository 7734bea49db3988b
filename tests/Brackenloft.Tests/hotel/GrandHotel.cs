using Brackenloft.Hotels;

namespace Brackenloft.Tests.Hotels;

/// <summary>A five-star hotel with everything in it, to see the rules at work.</summary>
static class GrandHotel
{
    public static gameMaster World() => new()
    {
        scene = 21, year = 2018, month = 1, day = 1, weekday = 1, hour = 6, parHunger = 1_000, parEnergy = 1_000,
    };

    /// <summary>The hotel's scene as far as time goes.</summary>
    public static HotelTime Time(HotelModel hotel, Action? autosave = null, Action? dismissed = null)
    {
        HotelTime time = null!;
        return time = new HotelTime(hotel, minutes =>
        {
            hotel.gm.minute += minutes;
            world.worldlife(hotel.gm, minutes);
            time.Live(minutes);
        }, autosave, dismissed);
    }

    public static HotelModel Open(gameMaster gm, IDice dice)
    {
        var hotel = Hiring.Hire(gm, dice);
        hotel.dolphin.stars = 5;
        hotel.dolphin.money = 1_000_000_000;
        hotel.fb.status = hotel.lobby.status = DepartmentStatus.Working;
        hotel.hk.status = hotel.staffarea.status = hotel.spa.status = hotel.energy.status = hotel.boiler.status = 1;
        hotel.fo.receptionSize = 3;
        hotel.fo.bookOffice = hotel.fo.fomOffice = hotel.fb.roomService = hotel.lobby.music = hotel.lobby.lounge = 1;
        hotel.engineering.outsource = 3;
        foreach (var facility in Facilities.All) Build(hotel, facility);

        for (var slot = 4; slot <= HotelModel.RoomSlots; slot++) BuildRoom(hotel, slot, category: slot % 15 == 0 ? 2 : 1);
        for (var duty = Duty.Admin; duty <= Duty.Hr; duty++)
        {
            for (var i = 0; i < 5; i++) Employ(hotel, duty, level: 3);
        }
        return hotel;
    }

    public static void Build(HotelModel hotel, Facility facility)
    {
        facility.Built(hotel) = facility.Level;
        facility.Health(hotel) = facility.NominalHealth;
    }

    public static void BuildRoom(HotelModel hotel, int slot, int category)
    {
        var room = hotel.hotelroom[slot];
        room.floor = room.number / 100;
        room.category = category;
        room.health = RoomCategory.Of(room).NominalHealth;
        room.status = RoomStatus.Building;
        room.construction = RoomCategory.Of(room).BuildingMinutes;
    }

    public static Staff Employ(HotelModel hotel, int duty, int level)
    {
        var staff = Array.Find(hotel.hotelstaff, s => s.duty == Duty.None)!;
        staff.duty = duty;
        staff.sex = 1;
        staff.exp = Staff.ExperienceOf(level);
        staff.level = level;
        staff.motivation = 100;
        staff.basicSalary = Posts.Of(duty).Wage(hotel);
        staff.salary = staff.StandardWage;
        staff.leaveTime = Staff.Staying;
        return staff;
    }
}
