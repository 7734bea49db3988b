/*
 * Decides whether the hotel earns its next star. The constructor picks the Level for that star,
 * Run has Marks judge each entry on its list, and the helpers below read the hotel and give up to
 * about 100 each. An entry with 0 counts as missing and fails the whole inspection, however high
 * the total. Run changes nothing but the stars; Price, Minutes and Cooldown are for the caller to
 * apply.
 */
namespace Brackenloft.Hotels;

/// <param name="Marks">What was looked at, as service lines, with the marks for it.</param>
public sealed record Verdict(bool IsPassed, (int Name, int Marks)[] Marks, int Average);

/// <summary>The way to one more star. The lists grow with the stars; nothing on them may be missing.</summary>
public sealed class Inspection
{
    // What is looked at, as service lines
    const int Rooms = 523, Food = 524, StaffArea = 525, Reception = 533, Elevator = 534, RoomService = 535, Fom = 536, Boiler = 537, Laundry = 538,
        Security = 539, Manager = 540, Chef = 541, Bookers = 542, Lounge = 543, Music = 544, Bar = 545, Spa = 546, Bellboys = 547, Concierges = 548,
        Generator = 549, Budgets = 550, DryCleaning = 551, Housekeeping = 552;

    /// <summary>Minutes before the inspectors can be asked for again.</summary>
    public const int Cooldown = 14 * Clock.Day;

    /// <param name="Divisor">What the average is taken over.</param>
    sealed record Level(int Minutes, int PassMark, int Divisor, int[] List);

    /// <summary>
    /// The first entry is for the first star. Pass mark divided by divisor is the average asked
    /// for: 50 for the first three stars, then 1,330 / 19 = 70 and 1,840 / 23 = 80. A longer list
    /// therefore needs both numbers changed. The second star has five entries but divides by 6, as
    /// Run adds the number of rooms.
    /// </summary>
    static readonly Level[] Levels = [
        new(65, 150, 3, [Rooms, Food, StaffArea]),
        new(95, 300, 6, [Rooms, Food, StaffArea, Reception, Elevator]),
        new(185, 500, 10, [Rooms, Food, RoomService, StaffArea, Reception, Fom, Elevator, Boiler, Laundry, Security]),
        new(245, 1_330, 19, [
            Rooms, Food, RoomService, Manager, Chef, StaffArea, Reception, Fom, Bookers, Lounge, Music, Bar, Spa, Bellboys, Concierges,
            Elevator, Boiler, Laundry, Security,
        ]),
        new(300, 1_840, 23, [
            Rooms, Food, RoomService, Manager, Chef, StaffArea, Reception, Fom, Bookers, Lounge, Music, Bar, Spa, Bellboys, Concierges,
            Elevator, Boiler, Generator, Housekeeping, Laundry, DryCleaning, Security, Budgets,
        ]),
    ];

    readonly HotelModel hotel;
    readonly int star;
    readonly Level level;

    /// <summary>The inspection for the next star.</summary>
    public Inspection(HotelModel hotel)
    {
        (this.hotel, star) = (hotel, hotel.dolphin.stars + 1);
        // Valid for hotels with 0 to 4 stars; with five there is no further level and the index
        // would be out of range.
        level = Levels[star - 1];
    }

    public int Minutes => level.Minutes;

    /// <summary>
    /// 50,000 for the first star, 250,000 for the fifth. Read it before Run, which may raise the
    /// stars.
    /// </summary>
    public static int Price(HotelModel hotel) => 50_000 * (hotel.dolphin.stars + 1);

    /// <summary>Looks at everything on the list, and awards the star if it is deserved.</summary>
    public Verdict Run()
    {
        (int Name, int Marks)[] marks = [.. level.List.Select(name => (name, Marks(name)))];
        var total = marks.Sum(row => row.Marks);
        // The second inspection counts the rooms as well
        if (star == 2) total += StandingRooms.Length;

        // For the first star, rooms 90, food 80 and staff area 40 make 210, which passes 150 with
        // an average of 70. With 0 for the staff area the other 170 would not help, and the
        // average is given as 0.
        var isComplete = marks.All(row => row.Marks != 0);
        var isPassed = isComplete && total >= level.PassMark;
        if (isPassed) hotel.dolphin.stars = star;
        return new(isPassed, marks, isComplete ? total / level.Divisor : 0);
    }

    /// <summary>
    /// A name without an arm of its own is marked as the budgets, so a new entry needs one. Bookers
    /// are never 0: a hotel without them still gets 40 for the fourth star and 10 for the fifth.
    /// </summary>
    int Marks(int name)
    {
        var (fo, fb, lobby, hk, misc) = (hotel.fo, hotel.fb, hotel.lobby, hotel.hk, hotel.misc);
        return name switch
        {
            Rooms => RoomMarks(),
            Food => FoodMarks(),
            StaffArea => StaffAreaMarks(),
            Reception => ReceptionMarks(),
            Elevator => All(hotel.dolphin.elevator == 1),
            RoomService => All(fb is { status: DepartmentStatus.Working, roomService: 1 }),
            Fom => All(fo.fom == 1),
            Boiler => hotel.boiler switch { { electricKettle: 1 } => 50, { dieselKettle: 1 } => 80, { gasKettle: 1 } => 100, _ => 0 },
            Laundry => All(hk.laundry == 1 && (star == 5 ? hk.status == DepartmentStatus.Working : hk.cleaners > 0)),
            Security => SecurityMarks(hotel.security),
            Manager => All(fb.managers > 0),
            Chef => All(fb.chef == 1),
            Bookers => star == 4 ? 40 + 20 * fo.bookers : 10 + 30 * fo.bookers,
            Lounge => All(lobby.lounge == 1),
            Music => All(lobby.music == 1),
            Bar => 50 * lobby.bar + 50 * lobby.cocktailbar - (star == 5 && lobby.bartenders < 4 ? 20 : 0),
            Spa => SpaMarks(hotel.spa),
            Bellboys => All(misc.bellboys > 0),
            Concierges => All(misc.concierges > 0),
            Generator => All(hotel.energy.gasGenerator == 1),
            Housekeeping => HousekeepingMarks(),
            DryCleaning => All(hk is { chemic: 1, status: DepartmentStatus.Working }),
            _ => BudgetMarks(hotel.finance),
        };
    }

    static int All(bool isThere) => isThere ? 100 : 0;

    Room[] StandingRooms => [.. hotel.Rooms.Where(room => room.status >= RoomStatus.Ready)];

    /// <summary>The condition of all rooms, if there are enough of the kind that the star asks for.</summary>
    int RoomMarks()
    {
        var rooms = StandingRooms;
        // From the third star on it takes three rooms of category star - 1, but the average below
        // is over all standing rooms. Each case needs at least one room, which keeps the division
        // from meeting zero.
        var isEnough = star switch { 1 => rooms.Length >= 1, 2 => rooms.Length >= 5, _ => rooms.Count(room => room.category == star - 1) >= 3 };
        return isEnough ? rooms.Sum(Condition) / rooms.Length : 0;

        static int Condition(Room room) =>
            HotelWords.ConditionStep(room.health, RoomCategory.Of(room).NominalHealth) switch { 0 => 100, 1 => 90, 2 => 80, 3 => 50, 4 => 30, _ => 0 };
    }

    int FoodMarks()
    {
        var fb = hotel.fb;
        var isWorking = fb.status == DepartmentStatus.Working;
        // Without a working restaurant a working lobby will do, for 80 at the first star and 70 at
        // the second.
        if (star <= 2) return isWorking ? 100 : hotel.lobby.status == DepartmentStatus.Working ? star == 1 ? 80 : 70 : 0;

        var least = star == 3 ? 1 : 2;
        if (!isWorking || fb.kitchen < least || fb.restLevel < least) return 0;
        // Kitchen and restaurant at level 2 give 40 + 40 = 80 for the fourth star but 40 + 20 = 60
        // for the fifth, where a cave with a sommelier adds 20.
        var marks = 10 * (fb.restLevel + fb.kitchen);
        return star < 5 ? marks + 40 : marks + 20 + (fb is { cave: 1, sommelier: > 0 } ? 20 : 0);
    }

    int StaffAreaMarks()
    {
        // The weights add up to 100, except for the second star, where 90 is the most.
        var (lockers, cantine, commonRoom) = star switch { 1 => (50, 40, 10), 2 => (30, 50, 10), _ => (30, 50, 20) };
        var area = hotel.staffarea;
        return lockers * area.lockers + cantine * area.cantine + commonRoom * area.commonRoom;
    }

    int ReceptionMarks()
    {
        var marks = hotel.fo.receptionSize switch { 1 => 20, 2 => star == 2 ? 80 : 40, 3 => 100, _ => 0 };
        var (people, loss) = star switch { 2 => (2, 20), 3 => (4, 20), 4 => (5, 30), _ => (6, 30) };
        // For the second star, a reception of size 1 with one administrator gets 20 - 20 = 0 and
        // so fails everything.
        return hotel.fo.administrators < people ? marks - loss : marks;
    }

    int SecurityMarks(Security security)
    {
        // The fifth star adds levels instead of asking for a least one: 3 + 3 gives 198 / 2 = 99.
        // Multiplying first loses less to rounding.
        if (star == 5) return (security.equipment + security.chop) * 33 / 2;
        var least = star - 2;
        return All(security.equipment >= least && (security.officers >= least || security.chop >= least));
    }

    int SpaMarks(Spa spa)
    {
        // The massage room is never required; it only adds its 10.
        var isComplete = star == 4 ? spa.gym == 1 && (spa.sauna == 1 || spa.pool == 1) : spa is { gym: 1, sauna: 1, pool: 1 };
        return isComplete ? 10 * spa.massageroom + 20 * spa.sauna + 30 * spa.gym + 40 * spa.pool : 0;
    }

    int HousekeepingMarks()
    {
        if (hotel.hk.outsource != 0) return 30 * hotel.hk.outsource;
        var maids = hotel.hotelstaff.Where(staff => staff.duty == Duty.Maid).ToArray();
        // The average level is cut to a whole number before it is multiplied: maids of level 3, 4
        // and 4 give 11 / 3 = 3, so 30 marks.
        return maids.Length == 0 ? 0 : 10 * (maids.Sum(maid => maid.level) / maids.Length);
    }

    static int BudgetMarks(Finance finance)
    {
        // The three highest add up to 100. One budget of 0 only costs its own share; the entry is
        // 0 when all three are.
        return Marks(finance.budgetFO, 34) + Marks(finance.budgetFB, 33) + Marks(finance.budgetHK, 33);

        static int Marks(int budget, int most) => budget switch { 0 => 0, 1 => 5, 2 => 10, 3 => 20, 4 => 30, _ => most };
    }
}
