namespace Brackenloft.Hotels;

/// <summary>
/// The living hotel, from the moment its scene comes up until the scene is left.
/// Between visits it lies packed in the game's state.
/// </summary>
public sealed class HotelModel
{
    public const int RoomSlots = 45, StaffSlots = 301, GuestSlots = 301;

    public readonly gameMaster gm;
    public readonly IDice dice;

    public readonly Hotel dolphin = new();
    public readonly Hk hk = new();
    public readonly Boiler boiler = new();
    public readonly Energy energy = new();
    public readonly StaffArea staffarea = new();
    public readonly Spa spa = new();
    public readonly Fo fo = new();
    public readonly Fb fb = new();
    public readonly Lobby lobby = new();
    public readonly Finance finance = new();
    public readonly Engineering engineering = new();
    public readonly Security security = new();
    public readonly Misc misc = new();

    /// <summary>Rooms by slot; slot 0 is never used, so <see cref="Rooms"/> is what to walk over.</summary>
    public readonly Room[] hotelroom = new Room[RoomSlots + 1];
    /// <summary>Slot 0 is the first administrator, 297 to 299 wait for the candidates of an open hiring list.</summary>
    public readonly Staff[] hotelstaff = new Staff[StaffSlots];
    public readonly Guest[] hotelguests = new Guest[GuestSlots];

    /// <summary>The last fourteen daily ratings, in places 1 to 14; place 0 is the one written last.</summary>
    public int[] hotelRates = NewRates(), restRates = NewRates();

    public HotelModel(gameMaster gm, IDice dice)
    {
        this.gm = gm;
        this.dice = dice;
        for (var i = 0; i < hotelroom.Length; i++) hotelroom[i] = new Room(i);
        for (var i = 0; i < hotelstaff.Length; i++) hotelstaff[i] = new Staff();
        for (var i = 0; i < hotelguests.Length; i++) hotelguests[i] = new Guest();
    }

    /// <summary>Everybody who works here, with their places.</summary>
    public IEnumerable<(int Slot, Staff Person)> Payroll => hotelstaff.Index().Where(place => place.Item.Employed);

    public ArraySegment<Room> Rooms => new(hotelroom, 1, RoomSlots);

    /// <summary>The stars as screens put them before a place; empty before the first one.</summary>
    public string Star => dolphin.stars > 0 ? $"{dolphin.stars}* " : "";

    /// <summary>Health that everything loses in a day, by who looks after the house.</summary>
    public int DailyWear
    {
        get
        {
            const int day = Clock.Day;
            if (engineering.outsource > 0) return engineering.outsource switch { 1 => day, 2 => day * 100 / 150, _ => day * 100 / 200 };
            if (engineering.engineers < 1) return 3 * day;

            var level = Array.FindLast(hotelstaff, s => s.duty == Duty.Engineer)?.level ?? 0;
            var wear = day * 100 / (10 * level + 100);
            wear = wear * 100 / (30 * engineering.equipment + 100);
            return wear * 100 / finance.budgetEN switch { 0 => 50, 1 => 70, 2 => 90, 4 => 110, 5 => 120, _ => 100 };
        }
    }

    public void CountGuests() => dolphin.totalGuests = hotelguests.Count(g => g.Staying);

    /// <summary>Whether there is a personnel specialist.</summary>
    public void CountSpecialist() => dolphin.hrSpec = hotelstaff.Any(s => s.duty == Duty.Hr) ? 1 : 0;

    static int[] NewRates() => [1, .. Enumerable.Repeat(500, 14)];
}
