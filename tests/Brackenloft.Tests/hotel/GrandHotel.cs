/*
 * Provides hotels for the other tests. Open hires a manager into the given gameMaster, then opens
 * the departments, builds facilities and rooms, and employs staff through Build, BuildRoom and
 * Employ. AtRandom starts from Open and scatters levels, health, guests and wages over the result.
 * Time links a hotel to its clock, so that passing minutes reach both the world and the hotel.
 */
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
        // Declared before it is assigned because the callback refers to it. The callback sees the
        // finished object as long as it first runs after the constructor has returned.
        HotelTime time = null!;
        return time = new HotelTime(hotel, minutes =>
        {
            // The clock moves first, so the world and then the hotel reckon with the new time.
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

        // Starts at slot 4, leaving the first three rooms as hiring made them. Slots divisible by
        // 15, such as 15 and 30, get category 2.
        for (var slot = 4; slot <= HotelModel.RoomSlots; slot++) BuildRoom(hotel, slot, category: slot % 15 == 0 ? 2 : 1);
        // Relies on the duties being consecutive numbers from Admin to Hr; each gets five people.
        for (var duty = Duty.Admin; duty <= Duty.Hr; duty++)
        {
            for (var i = 0; i < 5; i++) Employ(hotel, duty, level: 3);
        }
        return hotel;
    }

    public static void Build(HotelModel hotel, Facility facility)
    {
        // Built and Health hand back references, so these assignments write into the hotel's own
        // fields.
        facility.Built(hotel) = facility.Level;
        facility.Health(hotel) = facility.NominalHealth;
    }

    public static void BuildRoom(HotelModel hotel, int slot, int category)
    {
        var room = hotel.hotelroom[slot];
        room.floor = room.number / 100;
        // Set the category before the lines below, which look up health and building time by it.
        room.category = category;
        room.health = RoomCategory.Of(room).NominalHealth;
        room.status = RoomStatus.Building;
        room.construction = RoomCategory.Of(room).BuildingMinutes;
    }

    public static Staff Employ(HotelModel hotel, int duty, int level)
    {
        // Takes the first free place. If there is none, Find returns null and the next line
        // throws, as the exclamation mark only quiets the compiler.
        var staff = Array.Find(hotel.hotelstaff, s => s.duty == Duty.None)!;
        staff.duty = duty;
        staff.sex = 1;
        staff.exp = Staff.ExperienceOf(level);
        staff.level = level;
        staff.motivation = 100;
        staff.basicSalary = Posts.Of(duty).Wage(hotel);
        // StandardWage is read from the person, so duty, level and basic salary are filled in
        // beforehand.
        staff.salary = staff.StandardWage;
        staff.leaveTime = Staff.Staying;
        return staff;
    }

    /// <summary>Whatever years of good and bad luck may leave behind.</summary>
    public static HotelModel AtRandom(gameMaster gm, Random random)
    {
        // The hotel's dice are seeded from the same source, so one seed gives one hotel. Adding,
        // removing or moving a draw shifts those after it and changes the figures that
        // HotelDayTests compares.
        var hotel = Open(gm, TestDice.Fair(random.Next()));
        var (dolphin, fo, fb, lobby) = (hotel.dolphin, hotel.fo, hotel.fb, hotel.lobby);
        // Gives 0 to below - 1, so Roll(5) + 1 means 1 to 5.
        int Roll(int below) => random.Next(below);

        dolphin.stars = Roll(6);
        (dolphin.rating, dolphin.yourRate, dolphin.vovanMood, dolphin.hrLvl) = (Roll(1_001), Roll(1_001), Roll(100) + 1, Roll(11));
        (dolphin.yourZP, dolphin.vovanDebt, dolphin.elevator) = (Roll(2) * 40_000, Roll(2) * 100_000, Roll(2));
        // The second draw is made only when the first gives 0, so the number of draws differs from
        // seed to seed.
        if (Roll(4) == 0) dolphin.money = Roll(200_000);
        (fo.receptionSize, fo.fomOffice, fo.bookOffice, fo.priceLevel) = (Roll(3) + 1, Roll(2), Roll(2), Roll(5) + 1);
        (fb.status, fb.kitchen, fb.restLevel, fb.restRate, fb.priceLevel) = (Roll(3), Roll(4), Roll(4), Roll(3_001), Roll(5) + 1);
        (lobby.status, lobby.lounge, lobby.cafe, lobby.bar, lobby.cocktailbar, lobby.music) = (Roll(3), Roll(2), Roll(2), Roll(2), Roll(2), Roll(2));
        (hotel.hk.status, hotel.hk.outsource) = (Roll(3), Roll(4));
        (hotel.engineering.equipment, hotel.engineering.outsource) = (Roll(4), Roll(4));
        (hotel.security.equipment, hotel.security.chop, hotel.security.control) = (Roll(4), Roll(4), Roll(4));
        (hotel.finance.budgetFO, hotel.misc.budgetAds, hotel.misc.budgetAdsNextmonth) = (Roll(6), Roll(4), Roll(4));
        foreach (var facility in Facilities.All)
        {
            // Only first-level facilities with an id below Kitchen may be missing; the others stay
            // as Open built them.
            if (facility is { Level: 1, Id: < Facilities.Kitchen }) facility.Built(hotel) = Roll(2);
            // About half the facilities drop to zero health; the rest get a random value below
            // their nominal one.
            facility.Health(hotel) = Roll(2) * Roll(facility.NominalHealth);
            if (facility.Timer != null) facility.Timer(hotel) = Roll(4) == 0 ? Roll(9_000) : 0;
        }

        foreach (var room in hotel.Rooms.Where(room => room.status != RoomStatus.Empty))
        {
            room.category = Roll(5) + 1;
            // Health comes in sevenths of the nominal value, from none at 0 to full at 7. The
            // category is drawn first because the nominal value depends on it.
            room.health = Roll(8) * RoomCategory.Of(room).NominalHealth / 7;
            (room.status, room.construction, room.guests) = Roll(4) switch
            {
                0 => (RoomStatus.Repair, 2_000, Room.NoGuest),
                1 => (RoomStatus.Occupied, 0, Array.IndexOf([.. hotel.Rooms], room)),
                _ => (RoomStatus.Ready, 0, Room.NoGuest),
            };
            if (!room.Occupied) continue;
            // The guest's index is the room's position in Rooms, so no two rooms share a guest,
            // and each record points to the other.
            var guest = hotel.hotelguests[room.guests];
            (guest.room, guest.country, guest.rich, guest.pretentious, guest.days) = (room.number, Roll(9) + 1, Roll(5) + 1, Roll(5) + 1, Roll(9) + 1);
        }

        // Done after the loop, which would otherwise draw a new status for the manager's own room.
        var own = hotel.hotelroom[1];
        (own.status, own.construction, own.guests, dolphin.yourRoom) = (RoomStatus.PlayerRoom, 0, Room.Player, own.number);

        // About a quarter leave. The others are paid 9,000 below the standard wage, exactly that,
        // or 9,000 above.
        foreach (var person in hotel.hotelstaff.Where(person => person.Employed))
        {
            if (Roll(4) == 0)
            {
                person.Leave();
                continue;
            }
            (person.name, person.lastName, person.sex) = (Roll(Staff.FirstNames), Roll(Staff.Surnames), Roll(2) + 1);
            person.level = Roll(11);
            // Experience is derived from the level just drawn, so that the two agree.
            person.exp = Staff.ExperienceOf(person.level);
            (person.salary, person.motivation, person.workTimeTotal) = (person.StandardWage + (Roll(3) - 1) * 9_000, Roll(101), Roll(900_000));
            if (Roll(9) == 0) person.leaveTime = Roll(Staff.Notice);
        }
        return hotel;
    }
}
