/*
 * Writes the pages on floors and rooms, housekeeping, staff area, spa, boiler room and energy
 * centre. The page methods return nothing: they append to the screen's text, so the order of calls
 * is the order on the page. A table is put in screen.Table instead, where a second call would
 * replace the first. Most labels are a base number plus a floor, category or running index into
 * the service lines, so the order of those lines and of the department and equipment lists must
 * stay in step with the arithmetic here.
 */
namespace Brackenloft.Hotels;

// The house from the roof to the basement.
public sealed partial class Report
{
    void Building()
    {
        for (var floor = 2; floor <= 4; floor++) Space(floor);
    }

    /// <summary>
    /// Writes free and total area as one figure pair. Floors 2 to 4 take labels 11 to 13; a number
    /// other than 2 or 3 gets the figures of floor 4, so callers must keep to that range.
    /// </summary>
    void Space(int floor)
    {
        var (free, all) = floor switch
        {
            2 => (hotel.dolphin.floor_2_freeSquare, hotel.dolphin.floor_2_square),
            3 => (hotel.dolphin.floor_3_freeSquare, hotel.dolphin.floor_3_square),
            _ => (hotel.dolphin.floor_4_freeSquare, hotel.dolphin.floor_4_square),
        };
        AppendLine(serv[9 + floor], $"{free}/{all}", serv[52]);
    }

    void BasementDepartments()
    {
        // The label advances for departments that are skipped too, so each keeps its own line: the
        // third in Department.All has 44 whether or not the first two exist.
        var name = 42;
        foreach (var department in Department.All)
        {
            if (department.Status(hotel) > 0) Line(name);
            name++;
        }
    }

    void Floor(int floor)
    {
        Space(floor);
        room_info_1(floor);
        Line(6 + floor, CountRooms(floor));
        CountCategories(floor);
        foreach (var category in RoomCategory.All)
        {
            // Category 1 is listed on every floor. A higher one needs as many stars as its number,
            // or a room of that kind already on the floor, so category 4 stays listed in a
            // three-star house that has such a room here.
            if (category.Number == 1 || hotel.dolphin.stars >= category.Number || counters(category, floor) > 0) Line(46 + category.Number);
        }
    }

    /// <summary>A floor's rooms with their condition, then those where work is going on.</summary>
    void room_info_1(int floor)
    {
        foreach (var room in hotel.Rooms.Where(r => r.floor == floor && r.status >= RoomStatus.Ready && r.construction <= 0))
        {
            AppendLine(NameOf(room));
            // Continues the line just written, so nothing may be appended between the room's name
            // and this call.
            Condition(70, words.Condition(room));
        }
        // No test of the time left is needed here, because Work writes nothing at zero or below.
        foreach (var room in hotel.Rooms.Where(r => r.floor == floor && r.category > 0)) Work(63 + room.category, room.construction);
    }

    public string NameOf(Room room) => $"{Words.Join(serv[69], $"{room.number}")} {serv[63 + room.category]}";

    /// <summary>
    /// Stands for the whole house. It must stay outside the real floors 2 to 4, or the counts below
    /// would stop filtering by that floor.
    /// </summary>
    const int AllFloors = 5;

    /// <summary>Rooms of a kind on a floor, those under construction or repair included.</summary>
    int counters(RoomCategory category, int floor) =>
        hotel.Rooms.Count(r => r.category == category.Number && (floor == AllFloors || r.floor == floor));

    /// <summary>
    /// Goes by status, whereas counters goes by category; a place counts here as soon as it is no
    /// longer Empty, construction included.
    /// </summary>
    int CountRooms(int floor) => hotel.Rooms.Count(r => r.status != RoomStatus.Empty && (floor == AllFloors || r.floor == floor));

    void CountCategories(int floor)
    {
        foreach (var category in RoomCategory.All)
        {
            if (counters(category, floor) is > 0 and var count) AppendLine($"{serv[63 + category.Number]} – {count}");
        }
    }

    // ---- Housekeeping

    /// <param name="tellsTwice">The building's page repeats the contract while there is no department.</param>
    void Housekeeping(bool tellsTwice)
    {
        var hk = hotel.hk;
        // A status outside 0 to 2 gives null, and Line then leaves the whole line out.
        Line(14, hk.status is >= 0 and <= 2 ? serv[15 + hk.status] : null);
        CleaningContract();
        if (hk.status != DepartmentStatus.None)
        {
            Conditions(Department.Housekeeping);
            Line(22, hk.maids);
            Crew(Duty.Maid);
            if (hk.cleaners > 0)
            {
                Line(23, hk.cleaners);
                Crew(Duty.Cleaner);
            }
        }
        else if (tellsTwice) Line(24, hk.outsource == 0 ? serv[16] : words.Contract(hk.outsource, 25));
        // Outside the branches above, so building time is told even while the department's status
        // is still None.
        Work(42, hk.hkConstruction);
        EquipmentWorks(Department.Housekeeping);

        room_info_2();
        Line(7, CountRooms(AllFloors));
        for (var floor = 2; floor <= 4; floor++) Line(6 + floor, CountRooms(floor));
        CountCategories(AllFloors);
    }

    void CleaningContract() => Line(24, words.Contract(hotel.hk.outsource, 25));

    /// <summary>Every room that stands, with its condition and how clean it is.</summary>
    void room_info_2() => Table(Columns(words: 3, 421, 440, 441, 442), hotel.Rooms.Where(r => r.status >= RoomStatus.Ready).Select(room =>
        new Row([$"{room.number}", serv[63 + room.category], words.Condition(room), $"{room.cleanness * 100 / Room.Clean} %"])));

    // ---- Staff area and spa, which say at once what there is

    void StaffAreaHeader() => BasementHeader(31, 32, Department.StaffRooms, none: 35);

    void SpaHeader() => BasementHeader(36, 37, Department.SpaRooms, none: 41);

    /// <summary>
    /// Facilities take consecutive texts from firstThing in the order of department.Equipment: for
    /// the spa, which starts at 37, the third facility has text 39. The "none" text appears only if
    /// every facility reports 0.
    /// </summary>
    void BasementHeader(int headline, int firstThing, Department department, int none)
    {
        Begin(star: "", texts[headline]);
        if (department.Equipment.All(facility => facility.Built(hotel) == 0)) AppendLine(texts[none]);
        foreach (var (i, facility) in department.Equipment.Index())
        {
            if (facility.Built(hotel) == 1) AppendLine(texts[firstThing + i]);
        }
        AppendLine($"{Ornament}\n{Money}");
    }

    // ---- Boiler room

    void BoilerHeader() => information_0(hotel.boiler switch { { electricKettle: 1 } => 24, { dieselKettle: 1 } => 25, { gasKettle: 1 } => 26, _ => 23 });

    void BoilerRoom()
    {
        var boiler = hotel.boiler;

        WaterTable();
        Conditions(Department.BoilerRoom);
        if (Department.BoilerRoom.Equipment.Any(kettle => kettle.Built(hotel) == 1 && kettle.Timer!(hotel) < 1)) Line(38, serv[boiler.health > 0 ? 16 : 17]);
        EquipmentWorks(Department.BoilerRoom);
        Work(43, boiler.boilerConstruction);
    }

    void WaterTable()
    {
        var boiler = hotel.boiler;
        (int Name, Ledger Cold, Ledger? Hot)[] users = [
            (398, boiler.cRM, boiler.hRM), (427, boiler.cFO, boiler.hFO), (399, boiler.cFB, boiler.hFB), (401, boiler.cLB, boiler.hLB),
            (428, boiler.cHK, boiler.hHK), (429, boiler.cSA, boiler.hSA), (404, boiler.cSPA, boiler.hSPA), (430, boiler.cSEC, boiler.hSEC),
            (431, boiler.cBO, null),
        ];
        // Seven columns: the name, then cold and hot for the closed day, week and month, which is
        // the order that SelectMany yields. A user without a hot meter shows n/a.
        Table(Columns(words: 1, 423, 579, 580, 581, 582, 583, 584), [
            Total(users.Select(u => u.Cold), users.Select(u => u.Hot)),
            .. users.Select(u => new Row([serv[u.Name], .. Periods.SelectMany(p => new[] { Meter(p(u.Cold)), u.Hot is { } hot ? Meter(p(hot)) : "<quiet>n/a</quiet>" })])),
        ]);

        // OfType drops the missing hot meter, and the cast to long keeps the sum from overflowing
        // int.
        Row Total(IEnumerable<Ledger> cold, IEnumerable<Ledger?> hot) => new([$"<b>{serv[405]}</b>", .. Periods.SelectMany(p => new[]
        {
            $"<b>{Meter(cold.Sum(m => (long)p(m)))}</b>", $"<b>{Meter(hot.OfType<Ledger>().Sum(m => (long)p(m)))}</b>",
        })]);
        // Division by 1,000 drops the remainder, and the total is summed before it. Two users of
        // 1,500 show 1 each under a total of 3, so rows need not add up to the total.
        string Meter(long litres) => Quantity(litres, unit: 426);
    }

    /// <summary>The closed day, week and month of a ledger.</summary>
    static readonly Func<Ledger, int>[] Periods = [m => m.DayPrev, m => m.WeekPrev, m => m.MonthPrev];

    /// <summary>In thousands of what the meters count.</summary>
    string Quantity(long counted, int unit) => $"{Numbers.Grouped(counted / 1_000, language)} {serv[unit]}";

    // ---- Energy centre

    void EnergyHeader() => information_0(hotel.energy switch { { gasGenerator: 1 } => 30, { controlSystem: 1 } => 29, { switchSystem: 1 } => 28, _ => 27 });

    /// <summary>
    /// Has one figure per period, hence four columns against seven for water.
    /// </summary>
    void EnergyCentre()
    {
        Conditions(Department.EnergyCentre);
        EquipmentWorks(Department.EnergyCentre);
        Work(44, hotel.energy.energyConstruction);

        var energy = hotel.energy;
        (int Name, Ledger Meter)[] users = [
            (398, energy.eRM), (427, energy.eFO), (399, energy.eFB), (401, energy.eLB), (428, energy.eHK), (429, energy.eSA),
            (404, energy.eSPA), (430, energy.eSEC), (431, energy.eBO), (445, energy.eCON),
        ];
        // The workshop has a meter of its own, which the total leaves out
        Table(Columns(words: 1, 423, 576, 577, 578), [
            new([$"<b>{serv[405]}</b>", .. Periods.Select(p => $"<b>{Quantity(users.Sum(u => (long)p(u.Meter)), unit: 444)}</b>")]),
            .. users.Append((Name: 446, Meter: energy.eEN)).Select(u => new Row([serv[u.Name], .. Periods.Select(p => Quantity(p(u.Meter), unit: 444))])),
        ]);
    }
}
